using BrindleCove.Content.Kit;
using Pell_Common.LevelKit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtBeeVilla()
    {
        var (house, noBell) = (orchard.Part(OrchardRoom.BeeHouse), orchard.Part(OrchardRoom.BeeHouseWithoutBell).Hidden());
        var villa = ZoomShot(23, orchard.Area("bee house", 420, 430, 200, 260), BeeVillaNear.Ground);
        foreach (var window in new[] { 110, 890 })
            villa.Area($"window at {window}", window, 80, 260, 250).Says("Pell_L8_BeeWindow");
        villa.Area("bees at the door", 200, 380, 760, 420).Says("Pell_L8_BeesAtDoor");
        TapDecoration(villa.Part(BeeVillaNear.VillaFlap).Says("Pell_L8_BeeDoor"), ShakeEffect.ShakeRotation, GardenSounds.Hum);
        villa.Collectable(Knob, BeeVillaNear.VillaKnob).Hides(house).Shows(noBell);
    }
}

/// <summary>A house for bees, with curtains. Its door bell is a brass knob.</summary>
internal sealed class BeeVillaNear() : CloseUp(GardenLight.Orchard)
{
    public static readonly SKRectI Flap = SKRectI.Create(500, 380, 220, 340);

    private static readonly BeeVillaNear View = new();
    public static Painting Ground { get; } = View.Background("bee-villa-near-close-up");
    public static Painting VillaFlap { get; } = View.Part("villa-flap");
    public static Painting VillaKnob { get; } = View.Part("villa-knob");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var paint = new Material(new(166, 206, 230), Grain.Wood, 1, 0.6f);
            p.Planks(Whole, paint, 82);
            foreach (var x in new[] { 110f, 890 })
            {
                p.Form(Paths.Rect(x, 80, 260, 250), Enamel(new(250, 246, 232)), 16);
                p.Blend(Paths.Rect(x + 28, 108, 204, 194), new(255, 222, 130), new(244, 170, 76));
                p.Form(Paths.Rect(x + 122, 108, 14, 194), Enamel(new(250, 246, 232)), 3);
                p.Form($"M{x + 28} 108L{x + 100} 108C{x + 80} 200 {x + 50} 250 {x + 28} 270ZM{x + 232} 108L{x + 160} 108"
                    + $"C{x + 180} 200 {x + 210} 250 {x + 232} 270Z",
                    new(new(238, 150, 160), Grain.Cloth), 3);
            }
            using (var frame = Paths.Arch(new SKRect(460, 330, 800, 800), 170))
                p.Form(frame, Enamel(new(250, 246, 232)), 12, 12);
            using (var door = Paths.Arch(new SKRect(500, 372, 760, 790), 130))
            {
                p.Fill(door, new(70, 46, 40));
                p.Hollow(door, 40);
            }
            p.Form(Paths.Rect(-10, 780, 1280, 90), Ash.Lit(0.05f), 8);
            foreach (var (x, y, turn) in new[] { (560f, 730f, 0f), (690, 690, 20), (360, 760, 180),
                (900, 740, -14), (250, 420, 30) })
                OrchardThings.Bee(p, x, y, 62, turn);
        });
        s.Apart("villa-flap", p =>
        {
            using var leaf = Paths.Arch(new SKRect(514, 386, 746, 660), 116);
            p.Form(leaf, new(new(92, 132, 160), Grain.Wood), 8, 6);
        });
        s.Apart("villa-knob", p => p.Put(OrchardThings.Knob, 900, 640, 150, Footing.Hanging));
    }
}
