using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtGardenApron()
    {
        tunnel.Part(TunnelRoom.ApronFar);
        var (pincers, rags) = (tunnel.Part(TunnelRoom.PincersInApron), tunnel.Part(TunnelRoom.RagsInApron));
        var apron = ZoomShot(1, tunnel.Area("apron", 1246, 492, 110, 174).AlsoTouchedAt(SKRectI.Create(1246, 440, 76, 52)),
            GardenApron.Ground).Refuses("Pell_L8_ApronPockets");
        apron.Collectable(Pincers, GardenApron.ApronPincers, uses: 3).Hides(pincers);
        apron.Collectable(Rags, GardenApron.ApronRags).Hides(rags);
    }
}

/// <summary>Two pockets: pincers in one, rags in the other.</summary>
internal sealed class GardenApron() : CloseUp(GardenLight.Tunnel)
{
    private static readonly SKRect[] Pockets = [new(210, 430, 580, 800), new(680, 430, 1050, 800)];

    private static readonly GardenApron View = new();
    public static Painting Ground { get; } = View.Background("garden-apron-close-up");
    public static Painting ApronPincers { get; } = View.Part("apron-pincers");
    public static Painting ApronRags { get; } = View.Part("apron-rags");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Boards(Whole, Tar.Lit(0.1f), 9);
            p.Line(Paths.Parse("M430 120C500 20 560 -20 630 -40C700 -20 760 20 830 120"), Material.Leather.Color, 26);
            p.Drape("M390 90C540 140 720 140 870 90L900 300L1170 380L1150 900L110 900L90 380L360 300Z",
                Material.Leather.Of(new(176, 112, 70)), 26, "M630 160L630 400", "M180 420C200 560 190 700 200 860",
                "M1080 420C1064 560 1070 700 1062 860");
            foreach (var pocket in Pockets)
                Pocket(p, pocket);
            p.Swallow(630, 240, 70, new(92, 52, 38), 2);
        });
        s.Apart("apron-pincers", p =>
        {
            using (p.Inside(new SKRect(0, 0, 1260, Pockets[0].Top + 14)))
                p.Put(new Prop(TunnelThings.Pincers) { Turn = 8 }, 396, 690, 440, Footing.Free);
            Pocket(p, Pockets[0]);
        });
        s.Apart("apron-rags", p =>
        {
            using (p.Inside(new SKRect(0, 0, 1260, Pockets[1].Top + 14)))
                p.Put(new Prop(TunnelThings.Rags) { Turn = 184 }, 866, 590, 270, Footing.Free);
            Pocket(p, Pockets[1]);
        });
    }

    private static void Pocket(Painter p, SKRect r)
    {
        p.Form(r, Material.Leather.Of(new(156, 94, 58)), 26);
        using var seam = Paths.Box(r.Shrink(16), 18);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4,
            Color = new(236, 200, 140), PathEffect = SKPathEffect.CreateDash([14, 10], 0) };
        p.Canvas.DrawPath(seam, paint);
    }
}
