using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtHopper()
    {
        var hopper = ZoomShot(3, engineRoom.Area("ballast hopper", 230, 590, 160, 190), Hopper.Ground);
        var pour = StepsIn(3, hopper, inOrder: true);
        var key = hopper.Collectable(CabinKey, Hopper.Key).Hidden();
        key.Taken.Says(Line(3));
        var sand = hopper.Part(Hopper.Sand);
        hopper.Collectable(Relay, Hopper.Relay);
        var latch = hopper.Part(Hopper.Latch);
        pour.Click(latch).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(latch));
        var lever = hopper.Part(Hopper.Lever).Hidden();
        var pull = pour.Drop(Lever, Hopper.Lever).Says(Line(2)).SaysFirst(Line(2))
            .Refuses(Line(75), Crank).Sounds(ShipSounds.SandRuns)
            .Plays(2.5f, clip => clip.Appear(lever, until: 0.3f).Show(key).Vanish(sand, 0.4f, 2.2f));
        Confirms(pull, 0);
        LooseWires();
    }
}

/// <summary>The ballast: a funnel full of sand, a latch, and a square shaft without its lever.</summary>
internal sealed class Hopper() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly SKRect Mouth = new(210, 90, 1050, 470);

    private static readonly Hopper View = new();
    public static Painting Ground { get; } = View.Background("hopper");
    public static Painting Key { get; } = View.Part("hopper-key");
    public static Painting Sand { get; } = View.Part("hopper-sand");
    public static Painting Relay { get; } = View.Part("hopper-relay");
    public static Painting Latch { get; } = View.Part("hopper-latch");
    public static Painting Lever { get; } = View.Part("hopper-lever");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Petrol);
            p.Form("M150 260L1110 260L840 900L420 900Z", Material.Brass.Lit(-0.1f), 10, 22);
            using (var rim = Paths.Oval(Mouth.Shrink(-34)))
                p.Form(rim, Material.Brass, 12, 14);
            using var inside = Paths.Oval(Mouth);
            p.Fill(inside, new(70, 54, 48));
            using (p.Inside(inside))
            {
                for (var i = 0; i < 12; i++)
                    p.Line(Mouth.Left + i * 80, Mouth.Top, Mouth.Left + 60 + i * 66, Mouth.Bottom,
                        Material.Steel.Color.Fade(0.6f), 6);
                for (var i = 0; i < 6; i++)
                    p.Line(Mouth.Left, Mouth.Top + 40 + i * 62, Mouth.Right, Mouth.Top + 40 + i * 62,
                        Material.Steel.Color.Fade(0.6f), 6);
            }
            p.Hollow(inside, 60);
            p.Ball(880, 640, 74, Material.Iron.Lit(0.1f));
            p.Form(new SKRect(856, 616, 904, 664), Material.Steel, 4);
        });
        s.Apart("hopper-key", p => p.Put(ShipThings.CabinKey with { Turn = 10 }, 620, 370, 130, Footing.Lying));
        s.Apart("hopper-sand", p =>
        {
            using var sand = Paths.Oval(Mouth.Shrink(4));
            p.Shape(sand, new(new(224, 188, 124), Grain.Stone, 0.7f));
            p.SoftFill(Paths.Oval(new SKRect(380, 150, 840, 330)), new SKColor(248, 220, 164).Fade(0.6f), 34);
            p.Hollow(sand, 44, 0.5f);
        });
        s.Apart("hopper-relay", p => p.Put(ShipThings.Relay with { Turn = -8 }, 330, 300, 190));
        s.Apart("hopper-latch", p =>
        {
            p.Form(new SKRect(330, 600, 560, 650), Material.Steel, 16);
            p.Ball(366, 625, 36, Material.Steel.Lit(0.06f));
        });
        s.Apart("hopper-lever", p => p.Put(ShipThings.Lever, 880, 690, 420, Footing.Free));
    }
}
