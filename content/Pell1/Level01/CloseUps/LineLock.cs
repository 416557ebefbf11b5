using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The plate of the line lock, nearer. Its board lies in the sunk field.</summary>
internal sealed class LineLock() : CloseUp(HouseLight.Kitchen)
{
    /// <summary>Where there is room for the board.</summary>
    public static readonly SKRect Field = new(110, 70, 1150, 790);

    private static readonly Material Iron = Material.Iron.Lit(0.2f);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, Material.Oak, 210, upright: true, length: 3000);
        p.SunkField(Field, Iron, Material.Iron.Lit(-0.3f));
    });

    /// <summary>The same lock as it is seen on the door: a plate with a grid of four squares.</summary>
    public static void Plate(Painter p, SKRect r)
    {
        p.SunkField(r, Iron, Material.Iron.Lit(-0.3f));
        var grid = r.Shrink(r.Width * 0.27f);
        for (var i = 0; i < 3; i++)
        {
            var at = grid.Width * i / 2;
            p.Line(grid.Left, grid.Top + at, grid.Right, grid.Top + at, Material.Brass.Color, 7);
            p.Line(grid.Left + at, grid.Top, grid.Left + at, grid.Bottom, Material.Brass.Color, 7);
        }
        for (var i = 0; i < 9; i++)
            p.Knob(grid.Left + i % 3 * grid.Width / 2, grid.Top + i / 3 * grid.Height / 2, 8);
    }
}
