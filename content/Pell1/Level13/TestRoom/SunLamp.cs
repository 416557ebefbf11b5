/*
 * Runs the sun lamp: a bulb and a lens together make a beam, and a dark glass held in the beam
 * becomes a collectable eye. AtSunLamp keeps the stray light in one group and the beam in another
 * that depends on both earlier steps. SunLamp models the solid parts in Build, all through Add so
 * that they share one pose, and paints the light flat in Air, in coordinates of the picture.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    /// <summary>It has never seen light. Now it drinks it.</summary>
    private void AtSunLamp()
    {
        var shining = test.Part(TestRoom.SunShining).Hidden();
        var lamp = ZoomShot(19, test.Area("sun lamp", 560, 250, 180, 290), SunLamp.Ground);
        var shine = StepsIn(9, lamp);
        // The lens step hides this group, not the light inside it. Should the lens go in first,
        // the bulb's clip fades the light in within a group that is already hidden.
        var loose = lamp.Group("light without a lens");
        var everywhere = loose.Part(SunLamp.Everywhere).Hidden();
        var (bulb, lens) = (lamp.Part(SunLamp.Bulb).Hidden(), lamp.Part(SunLamp.Lens).Hidden());
        var lit = shine.Drop(Bulb, SunLamp.Socket).Says(Line(13)).Sounds(HouseSounds.LampOn).Plays(1, clip => clip.Appear(bulb, until: 0.2f).Appear(everywhere, 0.4f, 0.9f)).Shows(shining);
        var gathered = shine.Drop(Lens, SunLamp.Ring).Says(Line(14)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(lens, until: 0.2f)).Hides(loose);
        // This depends on both steps, the bulb lit and the lens in its ring. The beam and the
        // place for the dark glass belong to it, so neither is there sooner.
        var focus = Once(lamp, lit, gathered);
        var beam = focus.Part(SunLamp.Beam);
        var dark = lamp.Part(SunLamp.DarkEye).Hidden();
        var awake = lamp.Collectable(EyeGlass, SunLamp.Awake).Hidden();
        // The beam dims to 0.4 twice and is full again at 2.4 seconds. The eye is shown then,
        // under or over a dark glass that takes until 2.7 to fade, so the holder never looks
        // empty.
        shine.Drop(DarkGlass, focus.Spot("place in the beam", SunLamp.Holder)).Says(Line(15)).SaysFirst("Pell_L13_NoBeam").Sounds(LabSounds.DrinksLight)
            .Plays(3.4f, clip => clip.Appear(dark, until: 0.2f).Fade(beam, 0.4f, 0.5f, 0.9f).Fade(beam, 1, 1, 1.3f).Fade(beam, 0.4f, 1.4f, 1.8f).Fade(beam, 1, 1.9f, 2.4f)
                .Show(awake, 2.4f).Vanish(dark, 2.4f, 2.7f));
    }
}

/// <summary>A sun as big as a drum, with a ring for a lens, and a place for whoever wants to see it.</summary>
internal sealed class SunLamp() : SmallSet(LabLight.TestRoom, centimetre: 9, above: 5, far: 230)
{
    private static readonly SkiaSharp.SKColor Light = new(255, 226, 140);

    /// <summary>
    /// Axis is the height of the middle of the light; ToRing and ToGlass are distances along the
    /// beam. Bench and the loose parts use the same three, so they move together.
    /// </summary>
    private const float Axis = TestFurniture.Sun, ToRing = 52, ToGlass = 92;

    private static readonly SunLamp View = new();
    public static Painting Ground { get; } = View.Background("sun-lamp");
    public static Painting Everywhere { get; } = View.Part("light-everywhere");
    public static Painting Bulb { get; } = View.Part("bulb-in-the-sun");
    public static Painting Beam { get; } = View.Part("beam-of-the-sun");
    public static Painting Lens { get; } = View.Part("lens-in-its-ring");
    public static Painting DarkEye { get; } = View.Part("dark-glass-in-the-beam");
    public static Painting Awake { get; } = View.Part("eye-that-has-seen-light");

    /// <summary>
    /// The targets lie side by side, at x 80 to 520, 520 to 770 and 780 to 1160, and do not
    /// overlap, so a drop meets one of them.
    /// </summary>
    public static readonly SkiaSharp.SKRectI Socket = SkiaSharp.SKRectI.Create(80, 130, 440, 600), Ring = SkiaSharp.SKRectI.Create(520, 200, 250, 460),
        Holder = SkiaSharp.SKRectI.Create(780, 200, 380, 500);

    protected override void Behind(Painter p) => TestRoom.Behind(p, 1130, 440, 2.2f);

    protected override void Build(Set set)
    {
        Add(set, null, c =>
        {
            c.Put(TestFurniture.SunLamp);
            Bench(c);
        });
        Add(set, "bulb-in-the-sun", c =>
        {
            // Tipped by 90 degrees, so that the upright bulb lies along the beam.
            using var drum = c.At(0, Axis, -8, 0, 90);
            c.Ball(new(new(255, 236, 170), Grain.None, 1, 0, 1) { Glow = 0.9f }, new(0, -13, 0), 8);
            c.Put(LabThings.Bulb);
        });
        Add(set, "lens-in-its-ring", c =>
        {
            using var ring = c.At(0, Axis + 8.6f, ToRing);
            c.Put(LabThings.Lens);
        });
        Add(set, "dark-glass-in-the-beam", c => Stand(c, LabGlass.DarkEye));
        Add(set, "eye-that-has-seen-light", c => Stand(c, LabGlass.Eye));
    }

    /// <summary>
    /// These positions are measured in the finished picture and do not follow the model. If the
    /// pose in Add or the view changes, the glows and paths must be moved by hand.
    /// </summary>
    protected override void Air(Scenery s)
    {
        s.Apart("light-everywhere", p => p.Later(q =>
        {
            foreach (var (radius, strength) in new[] { (170f, 1f), (400, 0.8f), (950, 0.6f) })
                q.Glow(370, 404, radius, Light, strength);
        }));
        s.Apart("beam-of-the-sun", p => p.Later(q =>
        {
            q.Glow(370, 404, 190, Light, 0.8f);
            // The wide cone narrows from the lamp to the lens near x 600, and two thin strips
            // carry on to the glass. Where they overlap the light adds up.
            foreach (var (way, strength) in new[] { ("M410 165L602 384L602 452L356 636C300 560 330 230 410 165Z", 0.42f), ("M596 386L850 412L850 446L596 452Z", 0.8f), ("M596 402L860 422L860 438L596 434Z", 0.8f) })
                using (var beam = Paths.Parse(way))
                    q.SoftFill(beam, Light.Fade(strength), 9);
            q.Glow(872, 424, 130, Light, 0.6f);
        }));
    }

    /// <summary>All of it looks the same way.</summary>
    private static void Add(Set set, string? name, Action<Clay> shape)
    {
        // One pose for the lamp and its parts; a part placed otherwise would miss its socket or
        // ring. Lengths shrink with it: the 92 to the glass becomes about 72.
        const float x = -38, y = 96, z = -16, turn = 62, scale = 0.78f;
        // Without a name the shape becomes part of the background; with one it is a part that can
        // be shown and hidden.
        if (name is null)
            set.Put(new(shape), x, y, z, turn, scale: scale);
        else
            set.Apart(name, new(shape), x, y, z, turn, scale: scale);
    }

    /// <summary>A rail with a ring and a little table.</summary>
    private static void Bench(Clay c)
    {
        var gold = Brass.Lit(0.1f);
        c.Rod(gold, 1.8f, 1.8f, 0, new(0, Axis + 46, 0), new(0, Axis + 46, ToGlass + 8));
        c.Ball(gold, new(0, Axis + 46, ToGlass + 9), 3);
        c.Rod(LabLight.Teal, 2, 2.6f, 0, new(0, Axis + 46, ToGlass), new(0, 0, ToGlass));
        c.Rod(gold, 1.4f, 1.4f, 0, new(0, Axis + 46, ToRing), new(0, Axis + 11, ToRing));
        c.Ring(gold, new(0, Axis, ToRing - 1.4f), 10.4f, 1.4f);
        // The stalk ends at Axis + 10, where the table begins. The table is 2 thick, so its top
        // lies at Axis + 8, the height at which Stand sets the glass.
        c.Rod(gold, 1.4f, 1.4f, 0, new(0, Axis + 46, ToGlass), new(0, Axis + 10, ToGlass));
        using var table = c.At(0, Axis + 10, ToGlass);
        c.Turned(gold, "M0 0L10 0L11 -2L0 -2Z", 0.5f);
    }

    private static void Stand(Clay c, Sculpture glass)
    {
        // Dark glass and finished eye both come through here, so they cover each other exactly
        // when one replaces the other. The turn of -54 undoes most of the 62 in Add and leaves 8.
        using var table = c.At(0, Axis + 8, ToGlass, -54, scale: 2);
        c.Put(glass);
    }
}
