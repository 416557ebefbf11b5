/*
 * Paints a lock whose wheels are houses in a street. Of draws the fixed board, with one house for
 * each sign and a tower for the lock, and takes their places from Keypad.Wheel and Keypad.Lock so
 * that the drawing follows the keypad's layout. Stacks holds the pictures for the wheels, ten in a
 * row for each house, so house 2 with three things is entry 23. House and Stack share Wide, which
 * makes the lit opening exactly as wide as the picture that belongs in it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A lock like a street in the city of tins. In each house one kind of thing is stacked, and its gable says which.</summary>
internal static class StackedStreet
{
    public const int Wide = 126;

    private const float Ground = 600;

    /// <summary>
    /// Of takes these by house number without wrapping, so a street has at most four signs unless a
    /// colour is added.
    /// </summary>
    private static readonly SKColor[] Fronts = [new(206, 88, 70), new(226, 166, 72), new(86, 148, 132), new(150, 108, 164)];

    /// <param name="signs">What is stacked in each house.</param>
    public static Painting Of(string name, params string[] signs) => BoardPlate.Of(name, StoreView.Light, p =>
    {
        p.Shadow(new SKRect(160, 250, 1120, 760), 20, 0.7f);
        p.Sculpt((c, plan) =>
        {
            // The last argument is 0, 16, 0, 16 along the street, so every second gable is higher
            // and the roofs don't form one line.
            for (var i = 0; i < signs.Length; i++)
                House(c, plan, Keypad.Wheel(i, signs.Length).X, Glaze(Fronts[i]) with { Gloss = 0.1f }, signs[i], i % 2 * 16);
            Tower(c, plan, Keypad.Lock(signs.Length));
            plan.Slab(c, Steel.Lit(-0.2f), new(120, 704, 1150, 770), 0, 6, 1.4f);
            // Fifteen stones of 64 with gaps of 4 run from 128 to 1144, just inside the kerb drawn
            // before them. i * 5 % 4 gives the shades 0, 1, 2, 3 in turn.
            for (var i = 0; i < 15; i++)
                plan.Slab(c, Steel.Of(new(150, 150, 166)).Lit(i * 5 % 4 * 0.04f), SKRect.Create(128 + i * 68, 708, 64, 40), 4, 6.8f, 0.8f);
        });
    });

    private static void House(Clay c, Elevation plan, float x, Material front, string sign, float up)
    {
        plan.Slab(c, front, new(x - 80, 250, x + 80, 720), 0, 3, 0.6f);
        using (plan.From(c, x, 262, 1.5f))
        {
            // The peak lies at -11.6, or at -13.2 where up is 16. The path is written with the
            // invariant culture, because a decimal comma would break its numbers.
            c.Cut(front.Lit(0.05f), FormattableString.Invariant($"M-8 0L8 0L0 {-11.6f - up / 10}Z"), 3, 0.5f);
            foreach (var side in AnimalParts.Sides)                     // its roof, a little too wide
                c.Rod(Steel.Of(new(112, 96, 122)), 0.9f, 0.9f, 0, new(side * 9, 1, 1), new(0, -12.4f - up / 10, 1));
        }
        c.Emblem(sign, plan.At(x, 226, 3.4f), 5.6f, new(252, 240, 206));
        plan.Slab(c, Cream, new(x - Wide / 2f - 10, 348, x + Wide / 2f + 10, Ground + 10), 2, 5, 0.7f);
        // This opening is cut into the cream frame, which reaches 10 farther on both sides, so the
        // frame has to be there first.
        plan.Slab(c, Lit, new(x - Wide / 2f, 360, x + Wide / 2f, Ground - 4), 3.4f, 9, 0.3f, cut: true);
        plan.Slab(c, Cream.Lit(-0.12f), new(x - Wide / 2f - 16, Ground - 2, x + Wide / 2f + 16, Ground + 12), 2, 6, 0.6f);
    }

    private static readonly Material Cream = Glaze(new(232, 218, 186)) with { Gloss = 0.1f }, Lit = new(new(246, 208, 136), Grain.None);

    /// <summary>The town hall. Its clock can be pressed.</summary>
    private static void Tower(Clay c, Elevation plan, SKPoint at)
    {
        var blue = Glaze(new(78, 112, 164)) with { Gloss = 0.1f };
        plan.Slab(c, blue, new(at.X - 116, 330, at.X + 116, 720), 0, 3.4f, 0.8f);
        using (plan.From(c, at.X, 340, 1.7f))
            c.Cut(Glaze(new(196, 84, 68)), "M-13.4 0L13.4 0C8 -4 4 -11 0 -22C-4 -11 -8 -4 -13.4 0Z", 4, 0.8f);
        c.Ball(Brass, plan.At(at.X, 112, 2), 1.3f);
        // The socket takes both coordinates from the keypad's lock, while the rest of the tower
        // follows only at.X and keeps fixed heights.
        plan.Socket(c, Brass.Lit(0.1f), at.X, at.Y, 75, z: 3);
        foreach (var side in AnimalParts.Sides)
            plan.Slab(c, Lit with { Glow = 0.3f }, SKRect.Create(at.X + side * 62 - 22, 612, 44, 62), 3, 4.2f, 0.5f);
        plan.Slab(c, SwitchClay.Wood, SKRect.Create(at.X - 26, 624, 52, 84), 3, 4.6f, 0.6f);
    }

    /// <summary>Ten for each house, from none to nine things.</summary>
    public static IReadOnlyList<Painting> Stacks { get; } = [.. Enumerable.Range(0, 40).Select(i => Stack(i / 10, i % 10))];

    /// <param name="house">Pillows, tins, eggs or jars.</param>
    private static Painting Stack(int house, int high) => Cutout.Of($"stack-{house}-{high}", Wide, KeypadPaintings.Height, p =>
    {
        // An empty house gets no sculpture at all, only the numeral 0 below.
        if (high > 0)
            p.Sculpt(Wide / 2f, KeypadPaintings.Height - 4, (c, _) =>
            {
                // Each thing stands 2.02 above the last. The sideways shift is -0.5, 0 or 0.5 and
                // the turn runs from -20 to 19, both worked out from i, so a pile looks careless
                // but comes out the same each time. Thing 1 of house 0 is shifted by 0 and turned
                // by 11.
                for (var i = 0; i < high; i++)
                    using (c.At((i * 7 + house) % 3 * 0.5f - 0.5f, i * -2.02f, 0, i * 31 % 40 - 20))
                        Thing(c, house, i);
            }, centimetre: 9.4f);
        p.Text($"{high}", Wide / 2f, 38, 48, new SKColor(70, 44, 52));
    }, brightness: 0.95f);

    /// <summary>
    /// Builds one thing upwards from y = 0. Each kind is about 2 high, which is why one step in
    /// Stack suits them all; a taller kind would sink into its neighbour. The number only varies
    /// the colour.
    /// </summary>
    private static void Thing(Clay c, int house, int number)
    {
        switch (house)
        {
            case 0:
                var linen = Cloth(number % 2 == 0 ? new(232, 226, 214) : new(150, 180, 214));
                c.Ball(linen, new(0, -1, 0), new Vector3(4.8f, 1.05f, 3));
                foreach (var side in AnimalParts.Sides)
                    c.Ball(linen, new(side * 4.4f, -1, 0), new Vector3(0.9f, 0.5f, 1.6f), 0.6f);
                break;
            case 1:
                c.Turned(Steel, "M0 0L3.7 0L3.7 -1.9L0 -1.9Z", 0.15f);
                c.Turned(Glaze(SoupTins.Kinds[number % 3]), "M0 -0.45L3.8 -0.45L3.8 -1.5L0 -1.5Z", 0.1f);
                break;
            case 2:
                c.Ball(Glaze(number % 2 == 0 ? new(226, 178, 136) : new(232, 214, 190)), new(0, -1, 0), new Vector3(1.9f, 1.06f, 1.2f));
                break;
            default:
                c.Turned(Glaze(number % 2 == 0 ? new(190, 62, 74) : new(232, 150, 60)), "M0 0L3 0L3 -1.4L0 -1.4Z", 0.2f);
                c.Turned(Brass, "M0 -1.35L2.7 -1.35L2.7 -1.95L0 -1.95Z", 0.1f);
                break;
        }
    }
}
