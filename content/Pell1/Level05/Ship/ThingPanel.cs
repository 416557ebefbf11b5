using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Things of the bar on velvet: relay, coin tin, cord and laptop.</summary>
internal sealed class ThingPanel : ItemPanel
{
    private static readonly ThingPanel View = new();
    public static Painting Ground { get; } = View.Background("velvet");
    public static Painting RelayLid { get; } = View.Part("relay-panel-lid");
    public static Painting TinOpen { get; } = View.Part("tin-panel-open");
    public static Painting TinCrank { get; } = View.Part("tin-panel-crank");
    public static Painting TinShut { get; } = View.Part("tin-panel-shut");
    public static Painting Cord { get; } = View.Part("cord-panel-cord");
    public static Painting Plate { get; } = View.Part("plate-panel-plate");
    public static Painting Laptop { get; } = View.Part("laptop-panel-laptop");
    public static Painting LaptopDrive { get; } = View.Part("laptop-panel-drive");
    public static Painting LaptopAnswer { get; } = View.Part("laptop-panel-answer");
    public static Painting LaptopScreen { get; } = View.Part("laptop-panel-screen");

    protected override void Arrange(Scenery s)
    {
        s.Apart("relay-panel-lid", p =>
        {
            var lid = new SKRect(170, 90, 1090, 770);
            p.Plate(lid, ShipLight.Petrol.Lit(0.24f), 44, 14);
            p.Plate(new SKRect(330, 210, 930, 650), Material.Brass, 28, 8);
            p.Engrave("game-icons:power-lightning", 630, 430, 300, new(74, 38, 38), 0, 3);
            foreach (var (x, y) in new[] { (230f, 150f), (1030, 150), (230, 710), (1030, 710) })
                p.Screw(x, y, 26, Material.Steel, x / 10);
        });
        s.Apart("tin-panel-open", p =>
        {
            p.Form(new SKRect(250, 280, 1010, 790), ShipLight.Petrol.Lit(0.16f), 44);
            var inside = new SKRect(300, 240, 960, 420);
            p.Fill(inside, new(32, 40, 56), 30);
            p.Hollow(inside, 40, 30);
        });
        s.Apart("tin-panel-crank", p => p.Put(ShipThings.Crank with { Turn = -6 }, 630, 470, 280, Footing.Lying));
        s.Apart("tin-panel-shut", p => p.Put(ShipThings.CoinTin, 630, 800, 660, Footing.Lying));
        s.Apart("cord-panel-cord", p => p.Put(ShipThings.Cord, 630, 800, 700, Footing.Lying));
        s.Apart("plate-panel-plate", p => ChargingPost.Plate(p, new SKRect(130, 230, 1130, 630)));
        s.Apart("laptop-panel-laptop", p =>
        {
            p.Form("M210 60L1050 60L1064 600L196 600Z", Material.Iron.Lit(0.24f), 20, 22);
            p.Fill(new SKRect(260, 106, 1000, 560), new(26, 44, 60), 12);
            p.Form("M140 600L1120 600L1190 810L70 810Z", Material.Iron.Lit(0.34f), 20, 18);
            for (var i = 0; i < 36; i++)
                p.Form(Paths.Rect(230 + i % 12 * 68, 640 + i / 12 * 44, 56, 34), Material.Iron.Lit(-0.1f), 6);
            p.Fill(new SKRect(90, 700, 176, 734), Tone.Shade, 6);
        });
        s.Apart("laptop-panel-drive", p =>
        {
            using var outside = Paths.Box(new SKRect(0, 600, 128, 860));
            using (p.Inside(outside))
                p.Put(ShipThings.PenDrive, 98, 742, 50, Footing.Lying);
        });
        s.Apart("laptop-panel-answer", p => p.Put(ShipThings.Answer, 124, 752, 66, Footing.Lying));
        s.Apart("laptop-panel-screen", p =>
        {
            using var screen = Paths.Box(new SKRect(260, 106, 1000, 560), 12);
            p.Blend(screen, new SKPoint(0, 106), new SKPoint(0, 560), new(48, 128, 148), new(26, 80, 104));
            p.Engrave("game-icons:ship-wheel", 630, 300, 190, new(180, 240, 240), 0, 0);
            p.Engrave("game-icons:position-marker", 630, 480, 80, new(255, 214, 140), 0, 0);
            p.Shining(screen, 0.85f);
        });
    }
}
