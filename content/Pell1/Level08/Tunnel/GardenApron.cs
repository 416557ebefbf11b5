/*
 * Sets the apron's close-up into the tunnel and paints it. AtGardenApron ties two things to take,
 * pincers and rags, to their small twins in the room, so that taking one hides its twin there.
 * GardenApron paints the ground with both pockets empty, and each thing as a picture of its own to
 * lie over it. A thing's picture brings the front of its pocket along, so ground and parts share
 * Pockets and Pocket to stay in line.
 */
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
    /// <summary>
    /// The order counts: Arrange puts the pincers into the first and the rags into the second.
    /// </summary>
    private static readonly SKRect[] Pockets = [new(210, 430, 580, 800), new(680, 430, 1050, 800)];

    /// <summary>
    /// Has to stand above the paintings: static initialisers run from top to bottom, and those
    /// below call it.
    /// </summary>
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
            const string cut = "M390 90C540 140 720 140 870 90C872 210 900 290 1170 380L1150 900L110 900L90 380C360 290 388 210 390 90Z";
            using (var hem = Paths.Parse(cut))
            {
                p.Shadow(hem, 26, 0.8f);
                p.Line(hem, new(112, 64, 44), 26);
                p.Line(hem, new(150, 92, 60), 14);
            }
            p.Drape(cut, new(new(170, 106, 66), Grain.Cloth, 0.6f, 0.3f), 26, "M630 300C622 480 640 660 626 860", "M480 150C470 260 400 330 330 400", "M790 150C800 260 870 330 940 400",
                "M150 420C172 560 160 700 172 860", "M1110 420C1094 560 1100 700 1092 860");
            foreach (var pocket in Pockets)
                Pocket(p, pocket);
            p.Swallow(630, 240, 70, new(92, 52, 38), 2);
        });
        s.Apart("apron-pincers", p =>
        {
            // Only what is above y 444 gets painted: the pocket's top at 430, and 14 more. The
            // pocket painted afterwards covers those 14, so the pincers seem to stick in it.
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
