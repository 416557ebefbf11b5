/*
 * Builds the puzzle in which five fish discs are turned by buttons until each one faces right. The
 * Fish table holds start, step and goal; Arrange reads it to give every fish a disc, a dial and a
 * button, and Plate paints the board with a ring under each disc. The locker's drawings take their
 * headings from the same table, so a changed start also shows on the locker door.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_6.Puzzle_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Five fish on plates. In Velmira's bath they all swam home.</summary>
public sealed class FishSwimHome : PuzzleDesign
{
    private const int Size = 208;
    private const float ButtonBelow = 152;

    /// <summary>In twelfths of a turn, clockwise from nose up: the start, one press, and where the fish looks right.</summary>
    internal static readonly (int Start, int Push, int Home)[] Fish =
        [(6, 3, 15), (7, 4, 15), (11, 2, 15), (9, -3, 3), (11, -4, 3)];

    private static Painting Plate { get; } = BoardPlate.Of("fish-home-plate", DesertLight.Dusk, p =>
    {
        var plate = Paths.Rect(36, 34, 1188, 790);
        p.Shadow(plate, 14, 0.7f, 30);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 8;
            var (boat, water) = (Makings.Glaze(new(250, 206, 140)) with { Gloss = 0.2f }, Makings.Glaze(new(46, 150, 196)) with { Gloss = 0.3f });
            plan.Tray(c, boat, plate, 28, boat.Lit(0.1f));
            plan.Slab(c, water, new SKRect(64, 222, 1196, 796), 0.6f, 12, 0.8f, cut: true);
            plan.Screws(c, plate, 14, 8, 4.2f);
            // One wave before the other, and each runs to the right.
            for (var row = 0; row < 9; row++)
                for (var i = 0; i < 8; i++)
                {
                    // Odd rows shift by 72, about half the spacing of 146. Starts from 1110 on are
                    // dropped, so the eighth wave (x 1114 or 1186) falls away and the seventh ends
                    // at 1118 at most, inside the water's edge at 1196.
                    var (x, y) = (92 + i * 146 + row % 2 * 72, 262 + row * 62f);
                    if (x < 1110)
                        plan.Bend(c, row % 3 == 0 ? water.Lit(0.5f) : water.Lit(0.24f), 5, (x, y, 0.7f), (x + 26, y - 12, 1), (x + 52, y, 0.7f), (x + 78, y + 4, 0.6f));
                }
            // A child has made them, all alike.
            for (var i = 0; i < 5; i++)
                using (plan.From(c, 330 + i * 132, 142, 2))
                {
                    c.Ball(Makings.Glaze(new(244, 118, 62)), default, new System.Numerics.Vector3(4, 2, 0.9f));
                    c.Cut(Makings.Glaze(new(244, 118, 62)), "M-3 0L-6 -2.2L-5.2 0L-6 2.2Z", 1, 0.3f, join: 0.4f);
                    c.Ball(Makings.Dark, new(2.4f, -0.5f, 0.9f), 0.36f);
                }
            using (plan.From(c, 1050, 142, 1.8f, roll: 38, scale: 0.08f))
                c.Cut(Makings.Glaze(Makings.Navy), Engraving.SwallowOutline, 14, 2);
            // Place serves the rings here and the discs in Arrange, which keeps them together:
            // fish 2 lies highest at (630, 372), fish 0 and 4 lowest at y 508.
            for (var i = 0; i < Fish.Length; i++)
                plan.Disc(c, boat.Lit(-0.1f), Place(i).X, Place(i).Y, 112, 0.4f, 1.8f, 0.5f);
            using (plan.From(c, 1124, 742, 1.8f))
                c.Cut(Makings.Glaze(new(255, 214, 80)), "M-5 -1.3L1 -1.3L1 -3L5 0L1 3L1 1.3L-5 1.3Z", 2, 0.5f);
        });
    });

    /// <summary>
    /// Painted nose up, because the dial supplies the heading. A radius of 98 around 104 leaves 6
    /// to spare on each side.
    /// </summary>
    private static readonly Painting Disk =
        Cutout.Piece("fish-home-disk", Size, Size, p => Locker.Plate(p, Size / 2f, Size / 2f, 98, 0), brightness: 0.95f);

    internal static Painting Ground { get; } = BoardPlate.Of("fish-home-ground", DesertLight.Dusk,
        p => p.Planks(new SKRect(0, 0, 1260, 860), Material.Oak.Of(new(196, 150, 186)) with { Strength = 0.4f }, 172, length: 4000));

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<Manager>();
        (board.AudioManager, board.WinSound) = (Audio(DesertSounds.Oar), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Fish.Length; i++)
        {
            var picture = Put($"fish {i}", Disk, Place(i), takesHits: true);
            picture.IsRound = true;
            // Dial.Home takes the table's Start, and Dial.Answer takes its Home. Answers are not
            // reduced to one turn: fish 0 goes 6, 9, 12, 15 in three presses, and fish 3 goes 9,
            // 6, 3 in two. Keep Home a whole number of pushes away from Start.
            var dial = picture.Object.Add<Dial>();
            (dial.StepDegrees, dial.Push, dial.Home, dial.Answer) = (30, Fish[i].Push, Fish[i].Start, Fish[i].Home);
            Button(Knobs.Turning($"fish-home-{i}", 92, Knobs.Claret, isClockwise: Fish[i].Push > 0),
                new(Place(i).X, Place(i).Y + ButtonBelow))
                .Clicked.Calls(dial.Turn);
        }
    }

    /// <summary>In an arc, like a shoal.</summary>
    private static SKPoint Place(int fish) => new(630 + (fish - 2) * 226, 372 + (fish - 2) * (fish - 2) * 34);
}
