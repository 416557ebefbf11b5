using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The headboard. Somebody slept here, and counted.</summary>
internal sealed class Headboard() : CloseUp(HotelLight.Room)
{
    public static Painting Ground { get; } = new Headboard().Background("headboard");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(new SKRect(0, -100, Width, 300), HotelMaterials.Sage, 190);
        p.Form("M-20 140C300 20 960 20 1280 140L1280 900L-20 900Z", HotelMaterials.Cherry.Lit(0.1f), 14);
        p.Panel(new SKRect(60, 170, 1200, 690), HotelMaterials.Cherry.Lit(0.16f), 18);
        Scratches.Paint(p, new SKRect(220, 206, 1120, 656), new(92, 42, 30));
        foreach (var (left, right) in new[] { (-60f, 600f), (650, 1320) })
        {
            using var pillow = Paths.Parse($"M{left} 780C{left + 20} 700 {right - 20} 700 {right} 780L{right} 900L{left} 900Z");
            p.Form(pillow, Material.Linen.Lit(0.5f), 12, 16);
        }
    });
}
