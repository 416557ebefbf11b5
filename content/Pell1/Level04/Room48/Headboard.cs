/*
 * Paints the headboard's close-up in one pass from back to front: wallpaper, wood, scratches, then
 * two linen shapes at the lower edge. Later strokes cover earlier ones, so the order matters.
 */
using System.Numerics;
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
        p.Form(new SKRect(60, 170, 1200, 690), HotelMaterials.Cherry.Lit(-0.16f), 18);
        // Inset by 20 on each side, this lighter panel leaves the darker one showing as a frame.
        p.Form(new SKRect(80, 190, 1180, 670), HotelMaterials.Cherry.Lit(0.16f), 12);
        // The scratches' rectangle lies within the light panel, and they must follow it or be
        // painted over.
        Scratches.Paint(p, new SKRect(220, 206, 1120, 656), new(92, 42, 30));
        p.Sculpt((c, plan) =>
        {
            var linen = Makings.Cloth(new(228, 214, 196));
            foreach (var (x, lean) in new[] { (286f, -2f), (974, 3) })
                using (plan.From(c, x, 900, 5, roll: lean))
                {
                    c.Ball(linen, default, new Vector3(30, 14, 9));
                    foreach (var side in new[] { -1, 1 })
                        c.Ball(linen, new(side * 26, -7, 0), new Vector3(5, 4.4f, 4), join: 7);
                }
        });
    });
}
