using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A lock like the place below the canteen's pipe: it drips, and four rubber gloves hold out a finger.</summary>
internal static class DrippingPipe
{
    public const int Wide = 162;

    private const float Bench = 600, Pipe = 112;

    private static readonly Material Wall = Glaze(new(58, 104, 112)) with { Gloss = 0.1f }, Copper = Glaze(new(208, 132, 86)) with { Gloss = 0.3f }, Soup = Glaze(new(126, 182, 52)), Rubber = Glaze(new(232, 220, 196)) with { Gloss = 0.2f };

    public static Painting Of(string name, int taps) => BoardPlate.Of(name, SwitchView.Light, p =>
    {
        p.Shadow(new SKRect(100, 84, 1160, 770), 18, 0.7f);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Wall.Lit(-0.4f), new(104, 80, 1156, 770), 0, 1, 0.8f);
            for (var i = 0; i < 10; i++)
                plan.Slab(c, Wall.Lit(i * 5 % 4 * 0.03f - 0.04f), SKRect.Create(110 + i * 104, 86, 100, 520), 0.4f, 1.8f, 0.6f);
            var button = Keypad.Lock(taps);
            plan.Bend(c, Copper, 21, (60, Pipe, 3.4f), (button.X - 50, Pipe, 3.4f), (button.X - 8, Pipe + 12, 3.4f), (button.X, Pipe + 54, 3.4f), (button.X, button.Y, 3.4f));
            for (var tap = 0; tap < taps; tap++)
                Tap(c, plan, Keypad.Wheel(tap, taps).X, tap + 1);
            plan.Disc(c, Copper, button.X, button.Y, 122, 1, 4.6f, 1);
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.2f);
                c.Ball(Brass, plan.At(button.X + sin * 110, button.Y + cos * 110, 4.6f), 0.7f);
            }
            plan.Socket(c, Brass.Lit(0.1f), button.X, button.Y, 75, z: 4.2f);
            plan.Slab(c, SwitchClay.Wood.Lit(-0.14f), new(110, Bench + 10, 1150, 784), 0, 3, 0.8f);
            for (var i = 0; i < 5; i++)
                plan.Slab(c, SwitchClay.Wood.Lit(i % 2 * 0.06f), SKRect.Create(122 + i * 204, Bench + 28, 196, 142), 2, 3.8f, 0.6f);
            plan.Slab(c, SwitchClay.Wood.Lit(0.14f), new(88, Bench - 6, 1172, Bench + 20), 0, 7, 0.9f);
            plan.Slab(c, Soup, new(880, Bench - 12, 1086, Bench - 3), 3, 7, 0.4f);              // nobody is under the last drop
        });
    });

    /// <summary>Below it hang as many drops as its number.</summary>
    private static void Tap(Clay c, Elevation plan, float x, int number)
    {
        plan.Slab(c, Brass, new(x - 30, Pipe - 28, x + 30, Pipe + 28), 2, 6, 1);
        plan.Slab(c, Brass.Lit(0.1f), new(x - 14, Pipe + 20, x + 14, Pipe + 56), 2.4f, 5.4f, 1);
        plan.Slab(c, Glaze(Red), new(x - 34, Pipe - 52, x + 34, Pipe - 36), 3, 5, 0.7f);
        for (var drop = 0; drop < number; drop++)
        {
            var column = number == 1 || number == 3 && drop == 2 ? 0 : drop % 2 * 2 - 1;
            using (plan.From(c, x + column * 22, Pipe + 84 + drop / 2 * 42, 3))
                c.Cut(Soup, "M0 -2C0.8 -0.8 1.6 0.1 1.6 1C1.6 2.9 -1.6 2.9 -1.6 1C-1.6 0.1 -0.8 -0.8 0 -2Z", 2, 0.5f);
        }
    }

    /// <summary>One for each finger, from the thumb on.</summary>
    public static IReadOnlyList<Painting> Hands { get; } = [.. SoupyHand.Fingers.Select((_, finger) => Cutout.Of($"glove-{finger}", Wide, KeypadPaintings.Height, p => p.Sculpt(Wide / 2f, 148, (c, _) =>
    {
        const float size = 0.136f;
        c.Turned(Glaze(Red), "M0 8.4L4.9 8.4L4.7 6L0 6Z", 0.5f);
        c.Rod(Rubber, 3.6f, 4.2f, 0, new(0, 6.4f, 0), new(0, 2, 0));
        c.Ball(Rubber, new(0, 0.8f, 0), new Vector3(4.4f, 4.4f, 2.4f), join: 1);
        foreach (var (i, (root, tip)) in SoupyHand.Fingers.Index())
            if (i != finger)
                c.Rod(Rubber, 1.15f, 1, 0.8f, new(root.X * size, root.Y * size, 0), new(tip.X * size * 0.94f, tip.Y * size * 0.94f, 0.4f));
        var (from, to) = SoupyHand.Fingers[finger];
        c.Rod(Soup, 1.4f, 1.4f, 0, new(from.X * size, from.Y * size, 0.6f), new(to.X * size, to.Y * size, 1));
    }), brightness: 0.95f))];
}
