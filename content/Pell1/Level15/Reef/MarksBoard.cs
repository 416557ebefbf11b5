/*
 * Builds the puzzle of five knobs on rods and the picture it lies on. Arrange puts the painted
 * ground, then one knob for each entry of MarksDoor.Candles with its start, its answer and its
 * flames, and last ties the knobs together by Links. MarksPlate reads Place and Links too when it
 * models the slots and swallows, so that picture and moving pieces agree. MarksBoard counts in
 * pixels from the picture's corner, MarksPlate in units of ten pixels from the point (630, 430).
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_15;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>
/// Marks on a kitchen door: below each knob a cake, and the more candles, the higher the knob. Some take others along, as the swallows
/// between them show.
/// </summary>
public sealed class MarksBoard : PuzzleDesign
{
    /// <summary>
    /// In pixels: the five places of a knob lie at 604, 530, 456, 382 and 308. CandlesY is about
    /// where the wicks end: the cakes stand at 35 and their wicks rise 9.2 * 1.12 above that, so
    /// 430 + 24.7 * 10 = 677.
    /// </summary>
    private const int Step = 74, Lowest = 604, CandlesY = 676;

    /// <summary>Steps from the lowest place. The fourth knob was put on just now.</summary>
    internal static readonly int[] AtFirst = [4, 2, 1, 0, 0];

    /// <summary>Who takes whom along, upwards or the other way.</summary>
    internal static readonly (int Knob, int Follower, bool GoesBack)[] Links = [(1, 0, false), (1, 2, false), (3, 2, false), (4, 3, true)];

    internal static readonly Painting Knob = Cutout.Piece("mark-knob", 116, 116, p => p.PutAt(new Sculpture(c =>
    {
        c.Ball(ReefClay.Brass.Lit(0.12f), default, new System.Numerics.Vector3(7, 7, 5));
        c.Ring(ReefClay.Brass.Lit(0.3f), new(0, 0, 1.4f), 6.7f, 0.6f);
        using var sign = c.At(0, 0.4f, 4.6f, scale: 0.09f);
        c.Cut(ReefClay.Brass.Lit(-0.55f), Engraving.SwallowOutline, 12, 1);
    }).Seen(0, 0), 58, 58, 6.6f, Footing.Free), brightness: 1);

    /// <summary>Where a rod begins.</summary>
    internal static SKPoint Place(int rod) => new(230 + rod * 200, Lowest);

    /// <summary>
    /// The steps are taken off because y grows downwards in the picture: rod 0 starts at 604 - 4 *
    /// 74 = 308.
    /// </summary>
    internal static SKPoint PlaceAtFirst(int rod) => Place(rod) - new SKPoint(0, AtFirst[rod] * Step);

    /// <summary>The flames of a cake. They burn while its knob is right.</summary>
    private static Painting Flames(int candles) => Cutout.Piece($"flames-{candles}", 220, 140, p =>
    {
        for (var i = 0; i < candles; i++)
        {
            // The 11.2 is the cake's scale on the plate, 1.12, times ten pixels to the unit, so
            // each flame meets its wick. Three candles give 86.5, 110 and 133.5; if the cake's
            // scale changes, this must follow.
            var x = 110 + (i - (candles - 1) / 2f) * MarksDoor.BetweenCandles * 11.2f;
            p.Later(q => q.Glow(x, 70, 62, new(255, 186, 84), 0.5f));
            using var flame = Paths.Parse("M0 -22C9 -8 9 6 0 9C-9 6 -9 -8 0 -22Z", x, 72);
            p.Fill(flame, new(255, 196, 84));
            using var heart = Paths.Parse("M0 -9C4 -3 4 5 0 7C-4 5 -4 -3 0 -9Z", x, 72);
            p.Fill(heart, new(255, 246, 206));
            p.Shining(flame, 1);
        }
    }, brightness: 1);

    protected override void Arrange()
    {
        Put(MarksPlate.Ground);
        // The board gets its Step before the knobs are made, since their first positions are
        // reckoned from it.
        var board = Field.Add<UnitStepMover>();
        (board.Marker, board.Delay, board.AudioManager, board.WinSound, board.Step, board.StepSeconds) = (LevelManager_15.MarksBoardSolved, 1, Audio(InterfaceSounds.BrassLatch), Use(HouseSounds.LockOpens), new(0, Step), 0.25f);
        var knobs = MarksDoor.Candles.Select((candles, i) =>
        {
            // The answer counts from zero, so one candle means the lowest place: 3, 5, 1, 4, 2
            // become 2, 4, 0, 3, 1. None of these equals the knob's start in AtFirst.
            var knob = Put("knob", Knob, new(50, 50), takesHits: true, on: Spot($"rod {i}", Place(i))).Object.Add<StepPiece>();
            (knob.Highest, knob.Home, knob.Answer) = (MarksDoor.Candles.Length - 1, AtFirst[i], candles - 1);
            knob.Object.LocalPosition = AtFirst[i] * board.Step;       // the door shows it before the board is opened
            knob.RightShine = Unlit($"flames {i}", Flames(candles), new(Place(i).X, CandlesY));
            return knob;
        }).ToList();
        // This waits until the list is full, as a link may point to a later knob (1 to 2) or an
        // earlier one (1 to 0). Links hold one way only: knob 1 takes 0 and 2 along, but they
        // don't take it.
        foreach (var (knob, follower, goesBack) in Links)
            (goesBack ? knobs[knob].TurnsBack : knobs[knob].Takes).Add(knobs[follower]);
    }
}

/// <summary>The brass door from straight in front.</summary>
internal sealed class MarksPlate() : SmallSet(ReefLight.Water, Centimetre, above: 0, far: 3000)
{
    private const float Centimetre = 10;

    /// <summary>
    /// Must stay above Ground: static members are set in textual order, and Ground calls View.
    /// </summary>
    private static readonly MarksPlate View = new();
    public static Painting Ground { get; } = View.Background("marks-on-a-door");

    protected override void Behind(Painter p) => p.Shape(Whole, ReefClay.Rock);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(ReefClay.Brass.Of(new(226, 174, 90)), new(0, 0, -6), new(122, 83, 8), 3);
            c.Block(ReefClay.Patina.Of(new(96, 166, 154)), new(0, 0, -3.4f), new(114, 75, 6), 2);
            foreach (var x in new[] { -57.6f, 57.6f })
                for (var i = 0; i < 7; i++)
                    c.Ball(ReefClay.Brass.Lit(0.2f), new(x, -36 + i * 12, -2), 1.2f);
            for (var i = 0; i < 5; i++)
            {
                // Gives -40, -20, 0, 20 and 40 for the five rods.
                var x = (MarksBoard.Place(i).X - 630) / Centimetre;
                c.Block(ReefClay.Brass.Lit(-0.5f), new(x, 2.6f, -0.6f), new(3.6f, 40, 1.4f), 1.6f);
                // The knob's places reach from 17.4 up to -12.2 in these units, and the rod goes
                // 4.2 past both ends.
                c.Rod(ReefClay.Brass.Lit(0.1f), 0.8f, 0.8f, 0, new(x, -16.4f, 1), new(x, 21.6f, 1));
                // A notch for each place of the knob, the topmost one wider. 604 and 74 are Lowest
                // and Step again, so they have to change together.
                for (var mark = 0; mark < 5; mark++)
                    c.Block(ReefClay.Brass.Lit(0.3f), new(x + 7.6f, (604 - mark * 74 - 430) / Centimetre, -0.2f), new(mark == 4 ? 4.4f : 3, 0.6f, 0.8f), 0.2f);
                using var cake = c.At(x, 35, 0, scale: 1.12f);
                MarksDoor.Cake(c, MarksDoor.Candles[i]);
            }
            // From the knob that pulls to the one that follows: up, or down if it goes the other way.
            foreach (var (knob, follower, goesBack) in MarksBoard.Links)
            {
                // Plus one to the right, minus one to the left, which holds while links join
                // neighbours. Link 1 to 2 rolls the swallow by 50, and 4 to 3, which goes back, by
                // -130.
                var way = follower - knob;
                using (c.At(((MarksBoard.Place(knob).X + MarksBoard.Place(follower).X) / 2 - 630) / Centimetre, (655 - 430) / Centimetre, -0.2f, roll: way * (goesBack ? 130 : 50), scale: 0.094f))
                    c.Cut(ReefClay.Brass.Lit(0.4f), Engraving.SwallowOutline, 14, 3);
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
            // Each child is 19 taller than the last, from 66 to 142, and has one candle more, from
            // one to five: the rule that the knobs follow.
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
