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
        microscope.Area("magnifier", 1010, 330, 210, 480).Says(Line(125));
        var look = StepsIn(26, microscope, inOrder: true);
        var tube = microscope.Part(Microscope.Eyepiece).Hidden();
        var slide = microscope.Part(Microscope.Slide).Hidden();
        var lamp = microscope.Part(Microscope.Lamp).Hidden();
        cockpit.FromAfar(1178, 466, width: 410, tube);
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
internal sealed class Microscope() : SmallSet(ShipLight.Cockpit, centimetre: 38, above: 11, far: 74)
{
    private static readonly Microscope View = new();
    public static Painting Ground { get; } = View.Background("microscope");
    public static Painting Eyepiece { get; } = View.Part("microscope-eyepiece");
    public static Painting Slide { get; } = View.Part("microscope-slide");
    public static Painting Key { get; } = View.Part("microscope-key");
    public static Painting Lamp { get; } = View.Part("microscope-lamp");

    protected override void Behind(Painter p) => p.Beyond(CockpitRoom.WithoutMicroscope, -2100, -900, 2.2f);

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak, 0, 9.6f, -4, 64, 34, 2, 4);
        set.Shape(c =>
        {
            var felt = Makings.Cloth(new(62, 112, 112));
            c.Block(felt, new(0.6f, 9.6f, -0.4f), new(22, 0.5f, 13), 0.2f);
            foreach (var z in new[] { -6.6f, 5.8f })
                c.Stitches(Makings.Paper, 26, new(-10, 9.3f, z), new(11.2f, 9.3f, z), 0.06f);
        });
        set.Put(ShipFittings.Microscope, 0.4f, 9.6f, 0, scale: 0.82f);
        set.Put(Finds.Magnifier, 11, 9.6f, 3, turn: 30, scale: 0.34f);
        set.Put(Finds.Hourglass, -9.6f, 9.6f, -7, scale: 0.4f);
        set.Put(Finds.Books, -11.4f, 9.6f, 4, turn: 24, scale: 0.24f);
        set.Shape(c =>
        {
            c.Bend(Makings.Glaze(new(52, 52, 62)), 0.22f, 0.22f, 0, new(6.4f, 8.8f, 0), new(9, 9.4f, -3),
                new(13, 9.4f, -2), new(22, 9.4f, -6));
            using (c.At(6.4f, 8, 2.4f, 0, 40))
                c.Turned(Material.Brass, "M0 1.4L1 1.4L1.2 -0.6L0 -0.6Z", 0.15f);
        });
        set.Apart("microscope-eyepiece", ShipThings.Eyepiece.Sculpture!, 2.6f, -9, 0, roll: 16, scale: 0.27f);
        set.Apart("microscope-slide", ShipThings.HoneySlide.Sculpture!, -0.5f, 2.5f, 0.8f, nod: -74, scale: 0.25f);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("microscope-key", p =>
            p.Put(new Prop(Keys.Old(new(new(255, 216, 100), Grain.None, Gloss: 0.6f))) { Turn = 22 }, 800, 420,
                56, Footing.Free));
        s.Apart("microscope-lamp", p =>
        {
            p.Ball(873, 735, 34, new(new(255, 240, 190), Grain.None));
            p.Later(q => q.Glow(873, 720, 280, new(255, 236, 170), 0.7f));
        });
    }
}
