/*
 * Builds the lock with eight enamel leaves, each of which can be lit or dark. Arrange puts a leaf,
 * its two looks and its answer at every place of the grid, and the button below asks the LeafLock
 * about the result. Place gives the positions for both the painted sockets and the leaves, and
 * Order decides which leaf hangs where.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Eight enamel leaves and a lock below them. Four are the right ones.</summary>
public sealed class LeafBoard : SolvingDesign
{
    /// <summary>As they stand on the cabinet, row by row.</summary>
    internal static readonly int[] Order = [1, 4, 3, 5, 0, 6, 2, 7];

    private static readonly Material Bark = new(new(160, 92, 62), Grain.Wood, 1, 0.6f);

    private static readonly Painting Plate = BoardPlate.Of("leaf-board-plate", GardenLight.Waterfall, p =>
    {
        var (plate, wood) = (new SKRect(60, 22, 1200, 838), new Material(new(255, 164, 92), Grain.Wood, 1, 0.4f));
        p.Shadow(plate.Shrink(6), 16, 0.6f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, wood.Lit(-0.1f), plate, 32, wood);
            plan.Screws(c, plate, 16, 10, 4.1f);
            plan.Swallow(c, Makings.Glaze(new(58, 132, 150)), 630, 96, 64);
            plan.Bend(c, Bark, 20, (630, 712, 1.4f), (622, 560, 1.6f), (634, 380, 1.4f), (630, 220, 1.2f));
            for (var i = 0; i < 8; i++)                    // all hang on one tree
            {
                // Branches leave the trunk at x = 630 towards their leaf, and the inner columns
                // fork 40 higher than the outer ones. Place 0 at (240, 240) forks at 380 and runs
                // by (540, 360) and (300, 350).
                var (fork, side) = (Place(i).Y + (i % 4 is 1 or 2 ? 100 : 140), Place(i).X < 630 ? -1 : 1);
                plan.Bend(c, Bark, 11, (630, fork, 1.4f), (630 + side * 90, fork - 20, 1.8f), (Place(i).X - side * 60, fork - 30, 1.6f), (Place(i).X, Place(i).Y, 1.4f));
            }
            for (var i = 0; i < 8; i++)
                plan.Socket(c, Makings.Glaze(new(96, 196, 194)), Place(i).X, Place(i).Y, 91, inside: Makings.Glaze(new(44, 112, 124)));
            plan.Socket(c, wood.Lit(0.1f), 630, 712, 84);
        });
    });

    private static readonly Painting Light = Knobs.Halo("leaf-board-light", 230, new(255, 240, 150));

    private static readonly Painting Dark = Cutout.Piece("leaf-board-dark", 240, 240, p =>
    {
        using var ring = Paths.Circle(120, 120, 108);
        p.Line(ring, new SKColor(60, 84, 92), 7);
    });

    /// <summary>
    /// Null until Arrange has run.
    /// </summary>
    public LeafLock Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<LeafLock>();
        (Board.Marker, Board.AudioManager, Board.WinSound) =
            (LevelManager_8.LeafBoardSolved, Audio(InterfaceSounds.SmallClick, HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        for (var i = 0; i < 8; i++)
        {
            var leaf = Put($"leaf {WaterfallThings.Leaves[Order[i]].Name}", LeafOf(Order[i]), Place(i), takesHits: true).Object;
            var cell = leaf.Add<CycleCell>();
            // The order matters: look 0 is dark and look 1 is light, and the answer below is given
            // in those numbers.
            cell.Looks = [Unlit($"dark {i}", Dark, Place(i)), Unlit($"light {i}", Light, Place(i))];
            // Leaves 0 to 3 have to be lit and 4 to 7 dark. With the present Order that makes 1,
            // 0, 1, 0 in both rows.
            cell.Answer = Order[i] < 4 ? 1 : 0;
            // The switch is given only its own leaf's cell, so a touch doesn't change the
            // neighbours.
            leaf.Add<CellSwitch>().Cells = [cell];
        }
        // Lighting the leaves is not enough by itself here: the lock is asked when this button is
        // clicked.
        Button(KeypadPaintings.LockButton, new(630, 712)).Clicked.Calls(Board.Ask);
        Put("padlock", KeypadPaintings.Padlock(isOpen: false), new(630, 712));
    }

    /// <summary>
    /// Four to a row: place 5 is column 1 of row 1, at (500, 486).
    /// </summary>
    private static SKPoint Place(int number) => new(240 + number % 4 * 260, 240 + number / 4 * 246);

    private static Painting LeafOf(int leaf) => Cutout.Piece($"leaf-board-{WaterfallThings.Leaves[leaf].Name}", 220, 220,
        p => WaterfallThings.EnamelLeaf(p, leaf, 110, 108, 176), brightness: 1);
}
