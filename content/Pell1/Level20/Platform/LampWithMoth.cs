using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>Somebody sleeps in it, so nobody has switched it on for years.</summary>
    private void AtLamp()
    {
        var afar = platform.Part(PlatformRoom.Globe);
        var lamp = ZoomShot(21, platform.Area("lamp", PlatformRoom.Globe.Area).AlsoTouchedAt(SKRectI.Create(272, 333, 84, 110), SKRectI.Create(294, 443, 42, 390)), LampWithMoth.Ground);
        var wake = StepsIn(32, lamp);
        var globe = lamp.Collectable(GlassGlobe, LampWithMoth.Globe).Hides(afar).Hidden();
        var around = lamp.Part(LampWithMoth.Globe);
        var asleep = lamp.Part(LampWithMoth.Asleep);
        var air = lamp.Framed("where she flies");
        var (up, down) = (air.Part(LampWithMoth.Flies[0]).Hidden(), air.Part(LampWithMoth.Flies[1]).Hidden());
        wake.Click(asleep).Sounds(PlatformSounds.Flutter).Plays(2.6f, clip =>
        {
            clip.Hide(asleep, 0.2f).Show(up, 0.2f);
            for (var (beat, time) = (0, 0.3f); time < 2.4f; beat++, time += 0.1f)
                clip.Hide(beat % 2 == 0 ? up : down, time).Show(beat % 2 == 0 ? down : up, time);
            foreach (var moth in new[] { up, down })
                clip.Shift(moth, 0, 0, 0, 0.3f).Shift(moth, 40, 210, 0.3f, 0.9f, Ease.InOutSine).Shift(moth, 260, 150, 0.9f, 1.5f, Ease.InOutSine).Shift(moth, 900, 460, 1.5f, 2.4f, Ease.InQuad);
            clip.Hide(up, 2.42f).Hide(down, 2.42f);
        }).Hides(around).Shows(globe).Started.Says(Line(22));
    }
}

/// <summary>A glass globe with a furry moth in it, and a card for whoever means to switch on the light.</summary>
internal sealed class LampWithMoth() : PlatformNear(330, 330, centimetre: 12.6f, above: 4)
{
    private const float Top = 3;

    private static readonly LampWithMoth View = new();
    public static Painting Ground { get; } = View.Background("lamp-with-a-moth");
    public static Painting Globe { get; } = View.Part("glass-globe");
    public static Painting Asleep { get; } = View.Part("moth-asleep");
    public static Painting[] Flies { get; } = [View.Part("moth-wings-up"), View.Part("moth-wings-down")];

    protected override Painting Room => PlatformRoom.WithoutLamp;

    protected override void Build(Set set)
    {
        set.Put(PlatformClay.LampPost, 0, Top + 223, 0);
        set.Shape(c =>
        {
            using var card = c.At(0, Top + 17, 9, roll: -4);
            c.Block(Paper.Lit(0.12f), default, new(25, 10, 0.7f), 0.3f);
            c.Raise(PlatformClay.Black, "SHE SLEEPS", new(0, 0.4f, 0.5f), 3.6f, 0.3f, Writing.OldHand);
            c.Bend(Cloth(Red), 0.4f, 0.4f, 0, new(-11, -3.6f, 0.6f), new(0, -9, -3), new(11, -3.6f, 0.6f));
        });
        set.Apart("glass-globe", PlatformFinds.Globe, 0, Top + 2, 0, scale: 1.25f);
        set.Apart("moth-asleep", Moth(-1), 0, Top - 4.6f, 3, scale: 0.72f);
        set.Apart("moth-wings-up", Moth(1), 0, Top - 8, 16, scale: 0.8f);
        set.Apart("moth-wings-down", Moth(0), 0, Top - 8, 16, scale: 0.8f);
    }

    /// <summary>Furry, with a scarf of her own. Wings: -1 folded, 0 low, 1 high.</summary>
    private static Sculpture Moth(int wings) => new(c =>
    {
        Material fur = Cloth(new(216, 218, 232)), wing = Cloth(new(112, 138, 186)), spot = Cloth(new(62, 66, 112));
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 2, -6, -1.4f, side * (wings < 0 ? 48 : 8), 0, side * (wings < 0 ? 26 : wings == 0 ? 14 : -24), 1.3f))
            {
                c.Ball(wing, new(side * 6.4f, -1.6f, 0), new Vector3(7, 4.2f, 0.8f));
                c.Ball(wing.Lit(0.1f), new(side * 4.6f, 3, 0), new Vector3(4.6f, 3.6f, 0.8f), join: 1);
                for (var i = 0; i < 4; i++)        // in bands, like old wallpaper
                    c.Bend(i % 2 == 0 ? spot : fur, 0.45f, 0.3f, 0, new(side * (4.4f + i * 2.2f), -4.8f + i * 0.4f, 0.7f), new(side * (5.6f + i * 2.2f), -1.4f, 0.9f), new(side * (4 + i * 1.9f), 3.6f - i * 0.9f, 0.8f));
            }
        c.Ball(fur.Lit(-0.06f), new(0, -3.4f, 0), new Vector3(4.4f, 5.4f, 3.2f));
        foreach (var (y, wide) in new[] { (-5.4f, 4.2f), (-3, 4.5f), (-0.6f, 3.9f) })          // banded, and as round as a pear
            c.Ball(spot.Lit(0.16f), new(0, y, 0.1f), new Vector3(wide, 0.62f, 3.3f));
        c.Ball(fur, new(0, -10.4f, 1.4f), new Vector3(2.7f, 2.5f, 2.4f));
        for (var i = 0; i < 26; i++)        // a collar of fur, in all directions
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Tuft(Cloth(new(238, 190, 120)).Lit(i % 3 * 0.06f), new(sin * 2, -7.8f, cos * 1.4f), new(sin, 0.3f, cos), new(sin * 2.6f, 1.6f + i % 3 * 0.5f, cos * 2), 1.2f, 0);
        }
        foreach (var side in AnimalParts.Sides)
        {
            if (wings < 0)
                c.Bend(spot, 0.26f, 0.26f, 0, new(side * 1.3f - 0.8f, -10.6f, 3.8f), new(side * 1.3f, -10, 4), new(side * 1.3f + 0.8f, -10.6f, 3.8f));
            else
                c.Ball(AnimalParts.Black, new(side * 1.5f, -11, 3.2f), new Vector3(1, 1.2f, 0.9f));
            for (var i = 0; i < 6; i++)
                c.Rod(spot, 0.3f, 0.18f, 0, new(side * (0.9f + i * 0.6f), -12.6f - i * 0.6f, 1.4f), new(side * (2 + i * 0.6f), -13.8f - i * 0.5f, 1.6f));
            c.Bend(spot, 0.3f, 0.24f, 0, new(side * 0.8f, -12.4f, 1.4f), new(side * 2.4f, -14.6f, 1.4f), new(side * 5, -16, 1.4f));
        }
    });
}
