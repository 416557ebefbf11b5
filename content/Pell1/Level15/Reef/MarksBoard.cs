using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_15;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Marks on a kitchen door: below each knob a cake, and the more candles, the higher the knob.</summary>
public sealed class MarksBoard : PuzzleDesign
{
    private const int Step = 74, Lowest = 604;

    internal static readonly Painting Knob = Cutout.Of("mark-knob", 116, 116, p => p.PutAt(new Sculpture(c =>
    {
        c.Ball(ReefClay.Brass.Lit(0.12f), default, new System.Numerics.Vector3(7, 7, 5));
        c.Ring(ReefClay.Brass.Lit(0.3f), new(0, 0, 1.4f), 6.7f, 0.6f);
        using var sign = c.At(0, 0.4f, 4.6f, scale: 0.09f);
        c.Cut(ReefClay.Brass.Lit(-0.55f), Engraving.SwallowOutline, 12, 1);
    }).Seen(0, 0), 58, 58, 6.6f, Footing.Free), brightness: 1);

    /// <summary>Where the knob of a rod rests at first.</summary>
    internal static SKPoint Place(int rod) => new(230 + rod * 200, Lowest);

    protected override void Arrange()
    {
        Put(MarksPlate.Ground);
        var board = Field.Add<UnitStepMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.Step, board.StepSeconds) = (LevelManager_15.MarksBoardSolved, Audio(InterfaceSounds.BrassLatch), Use(HouseSounds.LockOpens), new(0, Step), 0.25f);
        foreach (var (i, candles) in MarksDoor.Candles.Index())
        {
            var knob = Put("knob", Knob, new(50, 50), takesHits: true, on: Spot($"rod {i}", Place(i))).Object.Add<StepPiece>();
            (knob.Highest, knob.Answer) = (MarksDoor.Candles.Length - 1, candles - 1);
        }
    }
}

/// <summary>The brass door from straight in front.</summary>
internal sealed class MarksPlate() : SmallSet(ReefLight.Water, Centimetre, above: 0, far: 3000)
{
    private const float Centimetre = 10;

    private static readonly MarksPlate View = new();
    public static Painting Ground { get; } = View.Background("marks-on-a-door");

    protected override void Behind(Painter p) => p.Shape(Whole, ReefClay.Rock);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(ReefClay.Brass.Of(new(178, 140, 78)), new(0, 0, -6), new(122, 83, 8), 3);
            c.Block(ReefClay.Patina.Of(new(86, 148, 136)), new(0, 0, -3.4f), new(114, 75, 6), 2);
            foreach (var x in new[] { -57.6f, 57.6f })
                for (var i = 0; i < 7; i++)
                    c.Ball(ReefClay.Brass.Lit(0.2f), new(x, -36 + i * 12, -2), 1.2f);
            for (var i = 0; i < 5; i++)
            {
                var x = (MarksBoard.Place(i).X - 630) / Centimetre;
                c.Block(ReefClay.Brass.Lit(-0.5f), new(x, 2.6f, -0.6f), new(3.6f, 40, 1.4f), 1.6f);
                c.Rod(ReefClay.Brass.Lit(0.1f), 0.8f, 0.8f, 0, new(x, -16.4f, 1), new(x, 21.6f, 1));
                for (var mark = 0; mark < 5; mark++)
                    c.Block(ReefClay.Brass.Lit(0.3f), new(x + 7.6f, (604 - mark * 74 - 430) / Centimetre, -0.2f), new(mark == 4 ? 4.4f : 3, 0.6f, 0.8f), 0.2f);
                using var cake = c.At(x, 35, 0, scale: 1.12f);
                MarksDoor.Cake(c, MarksDoor.Candles[i]);
            }
            for (var i = 0; i < 18; i++)
                c.Ball(i % 3 == 0 ? ReefClay.Pink : ReefClay.Sand.Lit(0.2f), new(i < 9 ? -60 + i % 4 * 1.4f : 60 - i % 4 * 1.4f, -40 + i % 9 * 10, 0), 1 + i % 4 * 0.5f);
        });
        set.Put(ReefClay.Kelp(4, 60, 100, 3), -57, 44, 6, scale: 0.26f);
        set.Put(ReefClay.Kelp(3, 46, 80, 5), 58, 44, 6, scale: 0.26f);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // Scratched: a dark groove, and below it the edge that catches light.
        for (var i = 0; i < 5; i++)
        {
            var (x, tall) = (230f + i * 196, 66f + i * 19);
            MarksDoor.Child(p, x + 2, 208, tall, new(226, 255, 236, 170), 4.6f);
            MarksDoor.Child(p, x, 206, tall, new(18, 46, 56, 245), 4.4f);
            for (var candle = 0; candle <= i; candle++)
            {
                var at = x + 46 + candle * 13;
                p.Line(at, 206, at, 180, new(246, 240, 214), 5);
                p.Glow(at, 171, 9, new(255, 176, 70), 1);
            }
        }
        p.Line(170, 209, 1120, 209, new(18, 46, 56, 220), 4);
        ReefLight.Rays(p, new(300, -260), 1300, 8, 0.1f, 1.2f);
    });
}
