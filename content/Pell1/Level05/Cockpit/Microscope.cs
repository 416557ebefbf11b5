using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtMicroscope()
    {
        var (glint, sparkle) = AtGlint();
        var microscope = ZoomShot(26, cockpit.Area("microscope", 1330, 500, 128, 224), Microscope.Ground);
        var look = StepsIn(26, microscope, inOrder: true);
        var tube = microscope.Part(Microscope.Eyepiece).Hidden();
        var slide = microscope.Part(Microscope.Slide).Hidden();
        var lamp = microscope.Part(Microscope.Lamp).Hidden();
        look.Drop(Eyepiece, Microscope.Eyepiece).Says(Line(37)).Sounds(HouseSounds.LockNotch)
            .Plays(0.6f, clip => clip.Appear(tube));
        var light = look.Drop(HoneySlide, SKRectI.Create(430, 470, 330, 190)).Says(Line(38)).SaysFirst(Line(37))
            .Sounds(HouseSounds.GlassClink);
        var crystals = ZoomShot(29, microscope.Area("eyepiece, tube and slide", 400, 0, 440, 700).Hidden(), Crystals.Ground);
        crystals.Greets(Line(51));
        crystals.Closed.Calls(script.TellOfTheTinyKey);
        var falls = microscope.Framed("what falls out").Part(Microscope.Key).Hidden();
        light.Plays(2, clip => clip.Appear(slide, until: 0.3f).Appear(lamp, 0.4f, 0.9f).Appear(falls, 0.9f, 1.1f)
                .Shift(falls, 90, -620, 1.2f, 1.8f, Ease.InQuad)
                .Turn(falls, -200, 1.2f, 1.8f).Vanish(falls, 1.7f, 1.8f)
                .At(1.8f, Sound(InterfaceSounds.Coins).Play))
            .Shows(glint, sparkle, crystals).Started.Calls(script.MicroscopeOn);
    }
}

/// <summary>The microscope. Its tube is empty, and so is its stage.</summary>
internal sealed class Microscope() : CloseUp(ShipLight.Cockpit)
{
    private static readonly Microscope View = new();
    public static Painting Ground { get; } = View.Background("microscope");
    public static Painting Eyepiece { get; } = View.Part("microscope-eyepiece");
    public static Painting Slide { get; } = View.Part("microscope-slide");
    public static Painting Key { get; } = View.Part("microscope-key");
    public static Painting Lamp { get; } = View.Part("microscope-lamp");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            HoodedStand.BeforeTheSky(p);
            p.Put(ShipFittings.Microscope, 640, 840, 790);
            p.Ball(880, 760, 30, new(new(90, 84, 80), Grain.None, Gloss: 0.4f));
        });
        s.Apart("microscope-eyepiece", p => p.Put(ShipThings.Eyepiece with { Turn = 16 }, 720, 124, 120, Footing.Free));
        s.Apart("microscope-slide", p => p.Put(ShipThings.HoneySlide, 590, 598, 70, Footing.Free));
        s.Apart("microscope-key",
            p => p.Put(new Prop(Keys.Old(new(new(255, 216, 100), Grain.None, Gloss: 0.6f))) { Turn = 22 }, 800, 420,
                56, Footing.Free));
        s.Apart("microscope-lamp", p =>
        {
            p.Ball(880, 760, 30, new(new(255, 240, 190), Grain.None));
            p.Later(q => q.Glow(880, 740, 260, new(255, 236, 170), 0.7f));
        });
    }
}
