using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtKiosk()
    {
        var hubcap = station.Part(StationRoom.KioskHubcap);
        var kiosk = ZoomShot(1, station.Area("kiosk", 1400, 356, 230, 230), Kiosk.Ground);
        kiosk.Area("telephone", 85, 558, 190, 177).Says("Pell_L6_Telephone");
        kiosk.Area("cap and coffee", 872, 631, 259, 139).Says("Pell_L6_Coffee");
        kiosk.Collectable(GateKey, Kiosk.Key).Hides(hubcap);
    }
}

/// <summary>Twenty empty hooks, and one key that nobody pockets.</summary>
internal sealed class Kiosk() : CloseUp(DesertLight.Noon)
{
    private static readonly Kiosk View = new();
    public static Painting Ground { get; } = View.Background("kiosk-close-up");
    public static Painting Key { get; } = View.Part("kiosk-key");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(96, 136, 142)), 84);
            p.Form(Paths.Rect(60, 70, 1140, 470), Material.Oak.Lit(0.1f), 10);
            for (var i = 0; i < 20; i++)
            {
                var (x, y) = (130 + i % 10 * 111f, 150 + i / 10 * 190f);
                p.Ball(x, y - 10, 10, Material.Brass);
                p.Line(Paths.Parse($"M{x} {y - 10}L{x} {y + 18}C{x} {y + 34} {x + 22} {y + 34} {x + 22} {y + 14}"),
                    Material.Brass.Color, 7);
            }
            p.Form(Paths.Rect(-10, 690, 1280, 190), Material.Oak.Lit(0.24f), 6);
            p.Put(Finds.Telephone, 190, 730, 170);
            p.Put(Finds.Mug, 1080, 736, 120);
            p.Put(new Prop(DesertThings.Cap), 950, 782, 90, Footing.Lying);
        });
        s.Apart("kiosk-key", p => p.Put(new Prop(DesertThings.GateKey), 574, 696, 470, Footing.Hanging));
    }
}
