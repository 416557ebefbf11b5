using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private ZoomShot AtVan()
    {
        var bonnetUp = yard.Part(YardRoom.VanBonnetOpen).Hidden();
        var van = ZoomShot(8, yard.Area("van", 196, 420, 350, 400), Van.Ground);
        var engine = StepsIn(4, van, inOrder: true);
        var battery = van.Part(Van.BatteryInTheVan).Hidden();
        var open = van.Part(Van.OpenBonnet).Hidden();
        var bonnet = van.Part(Van.Bonnet).Touchable();
        bonnet.Clicked.Calls(script.BG1CarbannetSound);
        engine.AlsoOn(bonnet);
        engine.Drop(Crowbar, Van.Bonnet.Area).Says(Remark(6)).Sounds(HouseSounds.MetalClang)
            .Plays(0.7f, clip => clip.Vanish(bonnet).Appear(open, 0.2f));
        script.StuckSound = van.Object.AddChild("stuck bonnet").Add<Pell_Common.AudioManager>();
        script.StuckSound.AudioClips.Add(Use(MuseumSounds.Stuck));
        engine.Drop(BigBattery, SKRectI.Create(320, 400, 360, 260)).Later().Says(Remark(7)).SaysFirst("Pell_L11_BatteryWaits")
            .Sounds(InterfaceSounds.BrassLatch).Plays(0.7f, clip => clip.Appear(battery)).Shows(bonnetUp)
            .ThenCloses(0.1f).Started.Calls(script.BG1BatteryHasDroppedCount).Calls(script.BG1ManAttaking);
        return van;
    }
}

/// <summary>Its bonnet is stuck, and proud of it.</summary>
internal sealed class Van() : CloseUp(MuseumLight.Yard)
{
    private static readonly SKRect Hole = new(290, 200, 970, 700);

    private static readonly Van View = new();
    public static Painting Ground { get; } = View.Background("van");
    public static Painting BatteryInTheVan { get; } = View.Part("battery-in-the-van");
    public static Painting OpenBonnet { get; } = View.Part("open-bonnet");
    public static Painting Bonnet { get; } = View.Part("bonnet");

    protected override void Arrange(Scenery s)
    {
        var cream = new Material(new(230, 216, 184), Grain.Metal, 1, 0.3f, 0.2f);
        s.OnBack(p =>
        {
            p.Shape(Whole, cream);
            foreach (var x in new[] { 110f, 1150 })
            {
                p.Ball(x, 470, 150, Material.Steel.Lit(0.15f));
                p.Ball(x, 470, 118, new(new(196, 214, 240), Grain.None, Gloss: 0.7f));
            }
            p.Fill(Hole, new(40, 38, 54), 30);
            p.Hollow(Hole, 60, 30);
            p.Form(new SKRect(330, 470, 660, 650), Material.Iron.Lit(0.1f), 14);      // an empty tray
            p.Fill(new SKRect(352, 490, 638, 630), new(24, 24, 38), 8);
            p.Strand("M640 500C700 440 720 420 760 430", new(196, 58, 52), 16);
            p.Form("M740 380L800 380L940 300L940 560L800 480L740 480Z", Material.Brass, 10, 14);       // the horn
            p.Form(new SKRect(-20, 740, 1280, 900), Material.Steel.Lit(0.1f), 20);
        });
        s.Apart("battery-in-the-van", p => p.Put(MuseumThings.BigBattery, 495, 640, 240, Footing.Lying));
        s.Apart("open-bonnet", p =>
        {
            using var lid = Paths.Polygon(new(270, 190), new(990, 190), new(1060, 10), new(200, 10));
            p.Form(lid, cream.Lit(-0.1f), 10, 20);
        });
        s.Apart("bonnet", p => YardRoom.Bonnet(p, Hole.Shrink(-34)));
    }
}
