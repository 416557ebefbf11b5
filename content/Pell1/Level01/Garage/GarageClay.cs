/*
 * Builds the back wall, the pit and the ladder of the garage as clay, each measured from a
 * rectangle the caller gives. GarageRoom lays the results in its shell and on its wall. The gate
 * is left open in one row, so that the sky painted behind it can be seen.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The shell of the garage, laid out by the pixels of its walls.</summary>
internal static class GarageClay
{
    public static readonly Material Brick = CellarClay.Brick.Of(new(134, 98, 98)), Slab = CellarClay.Stone.Of(new(112, 122, 148));

    private static readonly Material Steel = new(new(140, 150, 164), Grain.Plaster, 1, 0.2f, 0.3f), Rail = Steel.Lit(-0.34f), Wood = Material.Oak.Lit(-0.06f) with { Carved = 6 };

    /// <summary>Bricks, and the gate with its row of glass.</summary>
    public static Sculpture BackWall(Stage stage, SKRect gate, int panes) => new(c =>
    {
        c.Reach = 60;
        c.Bricked(Brick, new(stage.Left - 14, stage.Ceiling, stage.Right + 14, stage.Floor + 8), 86, 38, holes: gate);       // the side walls and the floor cover its edges
        c.Framed(Rail, gate, 20, -6, 24, 9);
        // Cells count along the rows. With 5 panes there are 25, and numbers 5 to 9 give 1 when
        // divided by 5: that second row stays open for the glass, and GarageRoom.Glass must name
        // the same row.
        for (var i = 0; i < panes * 5; i++)
        {
            var cell = gate.Cell(i, panes, 5, 3);
            if (i / panes == 1)
                continue;
            // The dice start from the cell, so a panel's shade comes from its place and not from
            // the order of drawing.
            var shade = new Dice(cell).Between(-0.05f, 0.05f);
            c.Board(Steel.Lit(shade - 0.1f), cell.Shrink(-1), -14, 4, 8, lean: 0.2f);
            c.Board(Steel.Lit(shade + 0.06f), cell.Shrink(17), -4, 9, 6, lean: 0.4f);
        }
        // Only the four inner bars are set here, while the upright bars below include both outer
        // edges. For a gate from 150 to 760 the first bar is centred on 272.
        for (var row = 1; row < 5; row++)
            c.Board(Rail, new(gate.Left - 4, gate.Top + gate.Height * row / 5 - 7, gate.Right + 4, gate.Top + gate.Height * row / 5 + 7), -10, 11, 5, lean: 0.08f);
        for (var column = 0; column <= panes; column++)
            c.Board(Rail, new(gate.Left + gate.Width * column / panes - 6, gate.Top, gate.Left + gate.Width * column / panes + 6, gate.Bottom), -10, 8, 5, lean: 0.08f);
        c.Bend(Material.Brass, 6, 6, 0, new(gate.MidX - 34, gate.Bottom - 42, 8), new(gate.MidX - 30, gate.Bottom - 42, 24), new(gate.MidX + 30, gate.Bottom - 42, 24), new(gate.MidX + 34, gate.Bottom - 42, 8));
    });

    /// <summary>Where one stands below a car: a frame of iron, and planks over it.</summary>
    public static Sculpture Pit(SKRect place) => new(c =>
    {
        c.Reach = 40;
        c.Board(Makings.Dark, place, -14, -10, 1, lean: 0);
        c.Framed(CellarClay.Iron, place, 13, -6, 7, 5);
        // The product and remainder run 0, 1, 2, 3 and begin again, so the shades go from -0.16 to
        // -0.01 in steps of 0.05.
        for (var i = 0; i < 9; i++)
            c.Board(Wood.Lit(i * 5 % 4 * 0.05f - 0.16f), place.Cell(i, 9, 1, 5), -12, 4, 6, lean: 0.6f);
    });

    /// <summary>On two nails, for whoever changes the lamp.</summary>
    public static Sculpture Ladder(SKRect place) => new(c =>
    {
        var (left, right) = (place.Left + 7, place.Right - 7);
        // Each rung's right end is 1 to 3 lower than its left. The last rung is 362 below the top,
        // so the place must be taller than that.
        for (var i = 0; i < 11; i++)
            c.Rod(Wood.Lit(0.06f), 4.4f, 4.4f, 0, new(left, place.Top + 22 + i * 34, 12), new(right, place.Top + 23 + i * 34 + i % 3, 12));
        foreach (var x in new[] { left, right })
        {
            c.Board(Wood.Lit(0.12f), Paths.Rect(x - 7, place.Top, 14, place.Height), 5, 20, 6, lean: 0.4f);
            c.Ball(Material.Steel, new(x, place.Top + 9, 21), 4.4f);
        }
    });
}
