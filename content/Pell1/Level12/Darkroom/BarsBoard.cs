using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_12.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Six brass bars under nine screws. Three holes are free.</summary>
public sealed class BarsBoard : PuzzleDesign
{
    private const float Across = 172, Down = 156;

    private const int Thick = 74, Head = 78;

    /// <summary>Column and row of each hole, and whether a screw sits in it at first.</summary>
    private static readonly (int Column, int Row, bool HasScrew)[] Holes =
        [(0, 0, true), (4, 0, true), (5, 0, true), (4, 1, false), (2, 2, true), (3, 2, true), (5, 2, true), (2, 3, false),
            (3, 3, true), (4, 3, true), (0, 4, true), (5, 4, false)];

    private static readonly int[][] Bars = [[0, 10], [2, 6, 11], [4, 5, 7, 8], [1, 2], [5, 6], [8, 9]];

    private static readonly Painting Plate = BoardPlate.Of("bars-board-plate", Mood.Board, p => p.Sculpt((c, plan) =>
    {
        var wood = DarkroomFurniture.Wood;
        plan.Slab(c, wood.Lit(-0.14f), new SKRect(-60, -60, 1320, 920), -3, 0, 1);
        plan.Tray(c, wood, new SKRect(50, 16, 1210, 844), 34, wood.Lit(0.08f));
        for (var i = 0; i < Holes.Length; i++)
            plan.Socket(c, ClayPlates.Gold.Lit(-0.1f), Place(i).X, Place(i).Y, 20);
    }));

    private static readonly Painting Screw = Cutout.Piece("bars-board-screw", Head, Head,
        p => p.Screw(Head / 2f, Head / 2f - 2, 28, Material.Steel.Lit(0.14f)), brightness: 0.95f);

    private static readonly Painting Lifted = Knobs.Halo("bars-board-lifted", 74, new(255, 226, 150));

    /// <summary>All brass, but none polished on the same day.</summary>
    private static readonly SKColor[] Metals = [new(246, 186, 84), new(232, 158, 92), new(255, 212, 124)];

    public Controller Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Field.Add<ClipArea>();      // a bar that hangs by its last screw ends at the frame
        Board = Field.Add<Controller>();
        (Board.AudioManager, Board.WinSound) =
            (Audio(HouseSounds.LockNotch, HouseSounds.LockNotch, HouseSounds.MetalClang), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Holes.Length; i++)
            Touchable($"hole {i}", Place(i), 110, 110).Add<Slot>();
        for (var i = 0; i < Bars.Length; i++)
            LayBar(i);
        for (var i = 0; i < Holes.Length; i++)
        {
            if (!Holes[i].HasScrew)
                continue;
            var screw = Put($"screw {i}", Screw, Place(i), takesHits: true).Object.Add<Card>();
            (screw.Home, screw.Answer, screw.StandsAnywhere) = (i, i, true);
            Glows(screw, Lifted);
        }
    }

    /// <summary>The same in clay, before a door that faces the viewer.</summary>
    internal static void Relief(Clay c, Vector3 middle, float wide, float high)
    {
        Vector3 At(int hole) => middle + new Vector3((Holes[hole].Column / 5f - 0.5f) * wide, (Holes[hole].Row / 4f - 0.5f) * high, 0);
        foreach (var (i, holes) in Bars.Index())
        {
            Vector3[] ends = [.. holes.Select(At)];
            if (holes.Length == 4)
                ends = [ends[0], ends[0] with { Y = ends[3].Y }, ends[3], ends[3] with { Y = ends[0].Y }, ends[0]];
            for (var end = 1; end < ends.Length; end++)
                if (ends[end - 1] != ends[end])
                    c.Rod(Material.Brass.Lit(i % 3 * 0.06f - 0.1f), 3, 3, 0, ends[end - 1], ends[end]);
        }
        for (var hole = 0; hole < Holes.Length; hole++)
            if (Holes[hole].HasScrew)
                using (c.At(At(hole).X, At(hole).Y, At(hole).Z + 2.6f, roll: hole * 37))
                    c.Screw(default, 2.7f);
    }

    private void LayBar(int number)
    {
        var (holes, box) = (Bars[number], BoxOf(Bars[number]));
        var picture = Cutout.Piece($"bars-board-bar-{number}", (int)box.Width, (int)box.Height, p =>
        {
            foreach (var inset in new[] { 0, 11 })
            {
                using var outline = Paths.Make(b =>
                {
                    var r = new SKRect(6, 4, box.Width - 8, box.Height - 10).Shrink(inset);
                    b.AddRoundRect(r, 30 - inset, 30 - inset);
                    if (holes.Length == 4)
                        b.AddRoundRect(r.Shrink(Thick - 14 - 2 * inset), 10, 10);
                    foreach (var hole in holes)
                        b.AddCircle(Place(hole).X - box.Left, Place(hole).Y - box.Top, 15);
                }, SKPathFillType.EvenOdd);
                p.Form(outline, Makings.Glaze(Metals[number % 3]).Lit(inset * 0.012f), 4, inset > 0 ? 2 : 6, upright: box.Height > box.Width);
            }
        }, brightness: 1);
        var bar = Spot($"bar {number}", new(box.MidX, box.MidY));
        var image = Put("metal", picture, new(50, 50), on: bar);
        var still = Put("at rest", picture, new(50, 50), on: bar);
        still.Object.Hide();
        var rod = bar.Add<MetalRod>();
        rod.Pictures.AddRange([image, still]);
        rod.RodHolder.AddRange(holes);
        (Moving[number], Still[number]) = (image.Object, still.Object);
    }

    /// <summary>The bars, and a still picture of each for moments in which the puzzle rests.</summary>
    internal SceneObject[] Moving { get; } = new SceneObject[Bars.Length];

    internal SceneObject[] Still { get; } = new SceneObject[Bars.Length];

    private static SKRect BoxOf(int[] holes)
    {
        var places = holes.Select(Place).ToList();
        return new SKRect(places.Min(place => place.X) - Thick / 2f, places.Min(place => place.Y) - Thick / 2f,
            places.Max(place => place.X) + Thick / 2f, places.Max(place => place.Y) + Thick / 2f);
    }

    private static SKPoint Place(int hole) => new(630 + (Holes[hole].Column - 2.5f) * Across, 430 + (Holes[hole].Row - 2) * Down);
}
