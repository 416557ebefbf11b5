/*
 * Lays out a puzzle of brass bars held by screws. Holes is the master table: its indices number
 * the slots and the screws, and Bars lists for each bar the holes it covers. Place turns a hole
 * into board units, and the plate, slots, bars and screws take their positions from it, so they
 * stay aligned. Arrange hands the pieces to the Controller, while LayBar fills Moving and Still
 * for the scene. Relief models the same tables in clay for views outside the puzzle.
 */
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
    /// <summary>
    /// Distance between neighbouring columns and rows, in board units.
    /// </summary>
    private const float Across = 172, Down = 156;

    /// <summary>
    /// Thick is the full width of a bar's picture, so half of it, 37, is the margin around the
    /// outermost holes.
    /// </summary>
    private const int Thick = 74, Head = 78;

    /// <summary>Column and row of each hole, and whether a screw sits in it at first.</summary>
    private static readonly (int Column, int Row, bool HasScrew)[] Holes =
        [(0, 0, true), (4, 0, true), (5, 0, true), (4, 1, false), (2, 2, true), (3, 2, true), (5, 2, true), (2, 3, false),
            (3, 3, true), (4, 3, true), (0, 4, true), (5, 4, false)];

    /// <summary>
    /// Numbers are indices into Holes, so a new hole in the middle of that table shifts them.
    /// Within a bar, holes go from left to right and top to bottom, which Forge relies on. Bars may
    /// share a hole: 2 belongs to bars 1 and 3. Hole 3 belongs to none, while 7 and 11 lie under
    /// bars but start without a screw.
    /// </summary>
    private static readonly int[][] Bars = [[0, 10], [2, 6, 11], [4, 5, 7, 8], [1, 2], [5, 6], [8, 9]];

    /// <summary>The cupboard's door. Behind the bars is its keyhole.</summary>
    private static readonly Painting Plate = BoardPlate.Of("bars-board-plate", Mood.Board, p =>
    {
        p.BlurredAround(DarkroomRoom.Ground, 1472, 420);
        p.Sculpt((c, plan) =>
        {
            Material wood = DarkroomFurniture.Wood with { Carved = 1 }, bronze = ClayPlates.Gold.Of(new(158, 100, 70));
            using var near = c.At(0, 0, 2.6f);          // where bars and screws are
            plan.Slab(c, wood.Lit(-0.06f), new(84, 6, 1176, 854), -9, 0, 2);
            plan.Slab(c, wood.Lit(-0.4f), new(136, 56, 1124, 804), -1.6f, 9, 1, cut: true);
            // i * 5 % 3 gives 0, 2, 1 and repeats, so neighbouring planks differ in shade. Planks
            // are 160 wide on a pitch of 163, which leaves a dark joint of 3.
            for (var i = 0; i < 6; i++)
                plan.Slab(c, wood.Lit(i * 5 % 3 * 0.05f - 0.12f), SKRect.Create(142 + i * 163, 62, 160, 736), -3, -0.2f, 0.8f);
            foreach (var y in new[] { 176f, 604 })
            {
                plan.Slab(c, bronze, new(60, y, 250, y + 60), -0.4f, 0.7f, 0.4f);
                plan.Hinge(c, bronze.Lit(0.1f), 78, y - 20, 100, 0.6f, 17);
            }
            foreach (var (x, y) in new[] { (84f, 6f), (1088, 6), (84, 766), (1088, 766) })
                plan.Slab(c, bronze, SKRect.Create(x, y, 88, 88), -2, 0.9f, 0.5f);
            plan.Screws(c, new(84, 6, 1176, 854), 30, 12, 1);
            plan.Slab(c, bronze.Lit(0.08f), new(862, 334, 990, 526), -0.6f, 0.8f, 0.5f);
            plan.Disc(c, Makings.Dark, 926, 484, 15, 0.6f, 1.1f, 0.1f);
            plan.Slab(c, Makings.Dark, new(919, 484, 933, 516), 0.6f, 1.1f, 0.1f);
            for (var i = 0; i < Holes.Length; i++)
                plan.Socket(c, ClayPlates.Gold, Place(i).X, Place(i).Y, 20, 0);
        });
    });

    private static readonly Painting Screw = Cutout.Piece("bars-board-screw", Head, Head,
        p => p.Screw(Head / 2f, Head / 2f - 2, 28, Material.Steel.Lit(0.14f)), brightness: 0.95f);

    private static readonly Painting Lifted = Knobs.Halo("bars-board-lifted", 74, new(255, 226, 150));

    /// <summary>All brass, but none polished on the same day.</summary>
    private static readonly Material[] Metals = [ClayPlates.Gold, ClayPlates.Gold.Of(new(232, 142, 92)), ClayPlates.Gold.Of(new(250, 222, 156))];

    /// <summary>
    /// Null until Arrange has run.
    /// </summary>
    public Controller Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Field.Add<ClipArea>();      // a bar that hangs by its last screw ends at the frame
        Board = Field.Add<Controller>();
        (Board.AudioManager, Board.WinSound) =
            (Audio(HouseSounds.LockNotch, HouseSounds.LockNotch, HouseSounds.MetalClang), Use(HouseSounds.LockOpens));
        // Slots are made for all holes, also the empty ones, in the order of the table.
        for (var i = 0; i < Holes.Length; i++)
            Touchable($"hole {i}", Place(i), 110, 110).Add<Slot>();
        for (var i = 0; i < Bars.Length; i++)
            LayBar(i);
        for (var i = 0; i < Holes.Length; i++)
        {
            if (!Holes[i].HasScrew)
                continue;
            // Home and Answer hold the hole's index, not a running count, so the numbers skip 3, 7
            // and 11.
            var screw = Put($"screw {i}", Screw, Place(i), takesHits: true).Object.Add<Card>();
            (screw.Home, screw.Answer, screw.StandsAnywhere) = (i, i, true);
            Glows(screw, Lifted);
        }
    }

    /// <summary>The same in clay, before a door that faces the viewer.</summary>
    internal static void Relief(Clay c, Vector3 middle, float wide, float high)
    {
        // Spreads the grid around the middle: column 0 lies at -wide / 2 and column 5 at +wide /
        // 2. The 5f and 4f are the highest column and row, and must follow the table if the grid
        // grows.
        Vector3 At(int hole) => middle + new Vector3((Holes[hole].Column / 5f - 0.5f) * wide, (Holes[hole].Row / 4f - 0.5f) * high, 0);
        foreach (var (i, holes) in Bars.Index())
        {
            Vector3[] ends = [.. holes.Select(At)];
            // Joining four holes in listed order would draw a diagonal from 5 to 7. The outline is
            // rebuilt from the first and last hole, which must be opposite corners: 4, 7, 8, 5 and
            // back to 4.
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
        // The picture is only as large as the bar's box, so hole positions are taken relative to
        // the box's corner. For bar 0 the box is 74 by 698 and the eyes lie at (37, 37) and (37,
        // 661).
        var (holes, box) = (Bars[number], BoxOf(Bars[number]));
        var picture = Cutout.Piece($"bars-board-bar-{number}", (int)box.Width, (int)box.Height,
            p => Forge(p, [.. holes.Select(hole => Place(hole) - box.Location)], Metals[number % 3]), brightness: 1);
        var bar = Spot($"bar {number}", new(box.MidX, box.MidY));
        var image = Put("metal", picture, new(50, 50), on: bar);
        var still = Put("at rest", picture, new(50, 50), on: bar);
        still.Object.Hide();
        var rod = bar.Add<MetalRod>();
        rod.Pictures.AddRange([image, still]);
        rod.RodHolder.AddRange(holes);
        (Moving[number], Still[number]) = (image.Object, still.Object);
    }

    /// <summary>An eye around each hole, and between two of them a bar with a groove.</summary>
    private static void Forge(Painter p, SKPoint[] eyes, Material metal)
    {
        // From each eye one bar goes right and one goes down, to the first match in listed order;
        // that is the nearest only while the holes are sorted. Holes 4, 5, 7, 8 give four bars, a
        // closed square. The rectangle between two eyes has no thickness, so a negative Shrink
        // widens it across while a positive one cuts back its ends.
        SKRect[] bars = [.. from eye in eyes
                            from isUpright in new[] { false, true }
                            from next in eyes.Where(next => isUpright ? next.X == eye.X && next.Y > eye.Y : next.Y == eye.Y && next.X > eye.X).Take(1)
                            select new SKRect(eye.X, eye.Y, next.X, next.Y).Shrink(isUpright ? -24 : 26, isUpright ? 26 : -24)];
        // Shadows come first for the whole bar, so that none falls on a piece already drawn.
        foreach (var bar in bars)
            p.Shadow(bar, 6, 0.5f, 6);
        p.Sculpt(0, 0, (c, plan) =>
        {
            foreach (var bar in bars)
            {
                plan.Slab(c, metal.Lit(-0.04f), bar, 0, 1.8f, 0.6f);
                plan.Slab(c, metal.Lit(-0.3f), bar.Shrink(14), 1.3f, 4, 0.3f, cut: true);
            }
            foreach (var eye in eyes)
            {
                plan.Disc(c, metal.Lit(0.04f), eye.X, eye.Y, 32, 0, 2.4f, 0.4f);
                plan.Disc(c, metal.Lit(-0.3f), eye.X, eye.Y, 16, -1, 4, 0.1f, cut: true);
            }
        });
    }

    /// <summary>The bars, and a still picture of each for moments in which the puzzle rests.</summary>
    internal SceneObject[] Moving { get; } = new SceneObject[Bars.Length];

    /// <summary>
    /// Filled by LayBar under the same bar number as Moving; entries are null before that. These
    /// pictures start hidden.
    /// </summary>
    internal SceneObject[] Still { get; } = new SceneObject[Bars.Length];

    private static SKRect BoxOf(int[] holes)
    {
        var places = holes.Select(Place).ToList();
        return new SKRect(places.Min(place => place.X) - Thick / 2f, places.Min(place => place.Y) - Thick / 2f,
            places.Max(place => place.X) + Thick / 2f, places.Max(place => place.Y) + Thick / 2f);
    }

    /// <summary>
    /// The middle of the grid, column 2.5 and row 2, lies at (630, 430). Hole 0 comes to (200, 118)
    /// and hole 11 to (1060, 742).
    /// </summary>
    private static SKPoint Place(int hole) => new(630 + (Holes[hole].Column - 2.5f) * Across, 430 + (Holes[hole].Row - 2) * Down);
}
