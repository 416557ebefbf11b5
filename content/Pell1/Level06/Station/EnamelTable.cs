/*
 * Holds the air figures that the cabinet's riddle rests on, and paints them as an enamel table.
 * Table lays the vehicles out in a grid, each on a bracket above a dial, and Dial points the
 * needle at the figure. Vehicles and Wanted are also read by the small door in AirCabinet and by
 * AirKeypad, so all three follow one list.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>It tells how much air each vehicle takes.</summary>
internal sealed class EnamelTable() : CloseUp(DesertLight.Noon)
{
    /// <summary>
    /// The order counts: Wanted points into it by index, and both grids are filled in it. Air has
    /// to be from 0 to 9 to have a figure on the dial.
    /// </summary>
    public static readonly (Sculpture Look, int Air)[] Vehicles =
        [(StationThings.Scooter, 3), (Finds.ToyCar, 2), (StationThings.Tractor, 1), (StationThings.Lorry, 7), (Finds.Bicycle, 4),
            (Finds.Bus, 8)];

    /// <summary>Those above the wheels of the lock.</summary>
    public static readonly int[] Wanted = [5, 1, 4, 2];

    private static readonly EnamelTable View = new();
    public static Painting Ground { get; } = View.Background("enamel-table-close-up");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, DesertThings.Enamel(new(206, 62, 50)));
        Table(p, new SKRect(150, 40, 1110, 820));
    });

    /// <summary>Two rows of three where it is wide, three of two where it is narrow.</summary>
    internal static void Table(Painter p, SKRect r)
    {
        var (columns, rows) = r.Width > r.Height ? (3, 2) : (2, 3);
        p.Shadow(r, 10, 0.6f, 20);
        p.Form(r, DesertThings.Enamel(DesertCars.Cream.Lit(-0.16f)), r.Width * 0.03f);
        p.Sink(r.Shrink(r.Width * 0.02f), 3, r.Width * 0.02f);
        for (var i = 0; i < Vehicles.Length; i++)
        {
            var cell = r.Shrink(r.Width * 0.05f).Cell(i, columns, rows, r.Width * 0.03f);
            // The smaller limit wins, so dial and bracket fit the cell in either layout. The dial
            // takes up two radii from the bottom, and the shelf at 2.3 leaves a gap of 0.3 above
            // it.
            var radius = MathF.Min(cell.Width * 0.36f, cell.Height * 0.27f);
            // Each stands on a bracket, as its driver would see it from the road.
            var (vehicle, shelf) = (Vehicles[i].Look.Seen(-28, 12), cell.Bottom - radius * 2.3f);
            p.Form(Paths.Rect(cell.MidX - radius * 1.3f, shelf, radius * 2.6f, radius * 0.13f), Material.Brass, radius * 0.05f);
            // A vehicle is 1.5 radii high, unless that would make it wider than 2.3; then its
            // width decides, and it stays on the bracket of 2.6.
            p.Put(vehicle, cell.MidX, shelf, MathF.Min(radius * 1.5f, vehicle.High(radius * 2.3f / vehicle.Bounds.Width)));
            Dial(p, cell.MidX, cell.Bottom - radius, radius, Vehicles[i].Air);
        }
    }

    /// <summary>Ten figures round a needle.</summary>
    private static void Dial(Painter p, float x, float y, float radius, int value)
    {
        p.Ball(x, y, radius, Material.Steel);
        using (var face = Paths.Circle(x, y, radius * 0.92f))
        {
            p.Fill(face, new(250, 246, 232));
            p.Sink(face, radius * 0.04f);
        }
        for (var i = 0; i < 10; i++)
        {
            // The figures are 0.58 radians apart about 4.5, so 0 and 9 stand 2.61 to the left and
            // right of the top, with a gap between them at the bottom.
            var (sin, cos) = MathF.SinCos((i - 4.5f) * 0.58f);
            p.Text($"{i}", x + sin * radius * 0.7f, y - cos * radius * 0.7f + radius * 0.1f, radius * 0.3f, new(48, 44, 70));
        }
        // The same angle as for the figures, in degrees here: 8 gives 116. The needle is drawn for
        // a radius of 100 and scaled; its tip at 54 stops short of the figures at 70.
        using (p.At(x, y, (value - 4.5f) * 0.58f * 180 / MathF.PI, radius / 100))
            p.Form("M-7 14L0 -54L7 14Z", DesertThings.Enamel(new(206, 46, 44)), 1, 3);
        p.Ball(x, y, radius * 0.11f, Material.Brass);
    }
}
