using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_5.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The lid of the toy box: pictures in strips on three rings. The outer ring carries the middle one, and that the inner
/// one.</summary>
public sealed class RingsBoard : PuzzleDesign
{
    private const int Strip = 60, Size = 680;

    private static readonly SKPoint Middle = new(560, 430);

    /// <summary>Radius of each ring, and its strips from the top, clockwise.</summary>
    private static readonly (int Radius, int[] Strips)[] Rings =
        [(324, [1, 0, 4, 5, 2, 3]), (226, [0, 4, 2, 1, 3, 5]), (134, [3, 0, 5, 2, 4, 1])];

    private static readonly Painting Plate = BoardPlate.Of("rings-board-plate", ShipLight.EngineRoom, p =>
    {
        var lid = Paths.Rect(170, 26, 990, 808);
        p.Shadow(lid.Shrink(6), 16, 0.7f, 60);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Makings.Glaze(new(214, 72, 58)), lid, 24);
            plan.Disc(c, Material.Brass.Lit(0.06f), Middle.X, Middle.Y, 366, 1, 4, 1);
            plan.Disc(c, Makings.Dark, Middle.X, Middle.Y, 334, 2, 9, 0.4f, cut: true);
            for (var i = 0; i < 4; i++)
                plan.Slab(c, Material.Brass.Lit(0.06f), Paths.Rect(980, 114 + i * 160, 144, 144), 1, 3.4f, 0.9f);
        });
        for (var i = 0; i < 4; i++)
        {
            p.Fill(Paths.Rect(996, 130 + i * 160, 112, 112), ToyPictures.Colours[i].Ground.Lit(-0.35f), 10);
            p.Enamel(i, 1052, 186 + i * 160, 92);
        }
    });

    /// <summary>Holds the strip that counts.</summary>
    private static readonly Painting Frame = Cutout.Piece("rings-board-frame", 420, 420, p =>
    {
        using var frame = Paths.Parse("M-166 -288A332 332 0 0 1 166 -288L29 -50L-29 -50Z", 210, 366);
        p.Line(frame, Material.Brass.Color.Lit(-0.3f), 13);
        p.Line(frame, new(255, 230, 160), 6);
    }, brightness: 1);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<new_Manager>();
        (board.AudioManager, board.WinSound) =
            (Audio(InterfaceSounds.SmallClick, InterfaceSounds.Star1), Use(InterfaceSounds.Star3));
        var rings = new List<Dial>();
        for (var i = 0; i < Rings.Length; i++)
        {
            var picture = Put($"ring {i}", Ring(i), Middle, takesHits: true);
            (picture.IsRound, picture.HitMargin) = (true, Rings[i].Radius - Size / 2);
            var ring = picture.Object.Add<Dial>();
            (ring.StepDegrees, ring.Push, ring.Answer) = (Strip, -1, StepsTo(3, i));
            rings.ForEach(outer => outer.Takes.Add(ring));
            rings.Add(ring);
        }
        Put("frame", Frame, new(Middle.X, Middle.Y - 156));
        board.boxSprite = Spot("middle", Middle);
        for (var i = 0; i < 4; i++)
            board.Wanted.Add(new()
            {
                Steps = [.. Enumerable.Range(0, Rings.Length).Select(ring => StepsTo(i, ring))],
                Middle = Put($"wanted {i}", Knob(i), new(50, 50), on: board.boxSprite),
                Done = Unlit($"done {i}", Lit(i), new(1052, 186 + i * 160)),
            });
        board.Count = Spot("count", Middle).Add<CycleCell>();
        board.Count.Answer = board.Wanted.Count;
    }

    /// <summary>Against the clock, until the picture stands at the top.</summary>
    private static int StepsTo(int picture, int ring) => -Array.IndexOf(Rings[ring].Strips, picture);

    private static Painting Ring(int number) => Cutout.Piece($"rings-board-ring-{number}", Size, Size, p =>
    {
        var (radius, strips) = Rings[number];
        using var disc = Paths.Circle(Size / 2f, Size / 2f, radius - 3);
        p.SoftFill(disc, new SKColor(20, 10, 34).Fade(0.85f), 12);        // each lies on the one before it
        using (p.Inside(disc))
            for (var i = 0; i < strips.Length; i++)
                using (p.At(Size / 2f, Size / 2f, i * Strip))
                using (var strip = Paths.Parse("M0 0L-240 -416L240 -416Z"))
                using (var wedge = strip.Op(Paths.Circle(0, 0, radius - 6), SKPathOp.Intersect)!)
                {
                    p.Sculpt(wedge, Makings.Glaze(ToyPictures.Colours[strips[i]].Ground), 4);
                    using (p.Inside(strip))
                        p.Enamel(strips[i], 0, -196, 262);
                }
        p.Line(disc, Material.Brass.Color.Lit(-0.3f), 13);
        p.Line(disc, Material.Brass.Color.Lit(0.2f), 7);
        p.Raise(disc, 5);
    }, brightness: 0.95f);

    private static Painting Knob(int number) => Cutout.Piece($"rings-board-wanted-{number}", 110, 110, p =>
    {
        p.Sculpt(55, 55, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
            {
                c.Turned(Material.Brass.Lit(0.1f), "M0 0L5 0L4.6 -1.2L0 -1.2Z", 0.3f);
                c.Turned(Makings.Glaze(ToyPictures.Colours[number].Ground), "M0 -1L4 -1L3.8 -1.6L0 -1.6Z", 0.2f);
            }
        });
        p.Enamel(number, 55, 55, 62);
    }, brightness: 0.95f);

    private static Painting Lit(int number) => Cutout.Piece($"rings-board-done-{number}", 136, 136, p =>
    {
        p.Fill(Paths.Rect(8, 8, 120, 120), ToyPictures.Colours[number].Ground, 12);
        p.Enamel(number, 68, 68, 98);
    }, brightness: 1);
}
