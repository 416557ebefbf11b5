using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtBarometer()
    {
        var barometer = ZoomShot(21, gateHall.Area("barometer", GateHallRoom.Barometer), BarometerView.Ground).Greets(Line(38));
        var open = StepsIn(16, barometer);
        var wheel = barometer.Collectable(TapWheel, BarometerView.Wheel).Hidden();
        var ajar = barometer.Part(BarometerView.GlassOpen).Hidden();
        var shut = barometer.Part(BarometerView.GlassShut);
        gateHall.BehindFromAfar(shut, SKRectI.Create(288, 91, 680, 680), SKRectI.Create(542, 358, 86, 86), isRound: true, things: wheel);
        open.Click(shut).Sounds(InterfaceSounds.BrassLatch).Plays(0.6f, clip => clip.Show(wheel).Vanish(shut, 0.1f, 0.3f).Appear(ajar, 0.1f, 0.4f));
    }
}

/// <summary>All kinds of weather, from soup to soup.</summary>
internal sealed class BarometerView() : HallView(548, 420, centimetre: 13, above: 3, far: 260)
{
    private const float Radius = 25;

    private static readonly BarometerView View = new();
    public static Painting Ground { get; } = View.Background("barometer-near");
    public static Painting Wheel { get; } = View.Part("wheel-as-a-hand");
    public static Painting GlassShut { get; } = View.Part("barometer-glass-shut");
    public static Painting GlassOpen { get; } = View.Part("barometer-glass-open");

    protected override void Build(Set set)
    {
        Wall(set, -8);
        set.Shape(c =>
        {
            c.Cut(HallClay.Wood.Lit(-0.14f), "M-9 40C-14 34 -13 29 -12 25C-32 18 -36 -16 -22 -28C-12 -37 12 -37 22 -28C36 -16 32 18 12 25C13 29 14 34 9 40Z", 9, 2.4f);
            using (c.At(0, 0, 3.6f, 0, 90))
                c.Turned(HallClay.Clean, FormattableString.Invariant($"M0 -2L{Radius} -2L{Radius} 2.6L0 2.6Z"), 0.4f);
            SKColor[] soups = [new(236, 142, 58), new(206, 76, 60), new(126, 168, 84), new(232, 196, 96), new(150, 96, 140), new(226, 120, 60), new(236, 226, 196), new(112, 74, 50)];
            for (var i = 0; i < soups.Length; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / soups.Length);
                using var place = c.At(sin * 19, -cos * 19, 5.6f, scale: 0.42f);
                c.Cut(CellFurniture.Blue, "M-9 -2L9 -2C8 6 4 9 0 9C-4 9 -8 6 -9 -2Z", 2, 0.5f);
                c.Ball(Glaze(soups[i]), new(0, -2.4f, 1), new Vector3(8, 2.6f, 1.4f));
                foreach (var x in new[] { -3f, 3 })
                    c.Bend(Steel.Lit(0.1f), 0.6f, 0.4f, 0, new(x, -7, 0.6f), new(x + 1.4f, -10, 0.6f), new(x, -13, 0.6f));
            }
            for (var i = 0; i < 24; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
                c.Rod(Makings.Dark, 0.3f, 0.3f, 0, new(sin * 24, -cos * 24, 5.7f), new(sin * (i % 3 == 0 ? 21.6f : 22.8f), -cos * (i % 3 == 0 ? 21.6f : 22.8f), 5.7f));
            }
            c.Ball(Brass.Lit(-0.3f), new(0, 0, 5.4f), new Vector3(1.6f, 1.6f, 2));
            c.Ball(Brass, new(0, 33, 4), new Vector3(3, 3, 2));
        });
        var hand = new Sculpture(c =>
        {
            using (c.At(0, 9.8f, 7, scale: 1.4f))
                c.Put(HallFinds.TapWheel);
            using (c.At(0, 0, 7.4f))        // somebody has tied an arrow to it
                c.Cut(Makings.Dark, "M-1.2 -8L1.2 -8L0.9 -11L2.8 -11L0 -14.6L-2.8 -11L-0.9 -11Z", 1, 0.2f);
        });
        set.Apart("wheel-as-a-hand", new(c =>
        {
            using (c.At(0, 9.8f, 7, roll: 0, scale: 1.4f))
                c.Put(HallFinds.TapWheel);
        }), 0, 0, 0);
        set.Apart("barometer-glass-open", new(c =>
        {
            using var hinge = c.At(-Radius - 1, 0, 7, -104);
            Ring(c, Radius + 1);
        }), 0, 0, 0);
        set.Apart("barometer-glass-shut", new(c =>
        {
            using (c.At(0, 0, 0, roll: 22))
                c.Put(hand);
            using var hinge = c.At(-Radius - 1, 0, 8);
            Ring(c, Radius + 1);
        }), 0, 0, 0);
    }

    private static void Ring(Clay c, float x)
    {
        c.Ring(Brass, new(x, 0, 0), Radius + 0.6f, 2);
        c.Ball(Brass.Lit(0.1f), new(x + Radius + 2, 0, 1), 2.2f);
        foreach (var (from, length) in new[] { (-11f, 17f), (-5, 10) })        // the light that the glass catches
            c.Rod(Glass(new(236, 246, 250)) with { Clear = 0.5f }, 0.5f, 0.3f, 0, new(x + from, -4 - length / 2, 1), new(x + from + length * 0.6f, -4 - length, 1));
    }
}
