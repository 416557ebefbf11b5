using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A lock like a kitchen range: four pots below a hood, and something sticks out of each.</summary>
internal static class SoupRange
{
    public const int Wide = 156;

    private const float Hob = 598;

    private static readonly Material Enamel = Glaze(new(126, 164, 176)) with { Gloss = 0.1f }, Iron = new(new(74, 70, 84), Grain.Stone, 1, 0.4f), Flame = new(new(255, 178, 84), Grain.None) { Glow = 0.3f };

    public static Painting Of(string name, int pots) => BoardPlate.Of(name, GateView.Evening, p =>
    {
        p.Shadow(new SKRect(110, 90, 1150, 770), 18, 0.7f);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Enamel.Lit(-0.4f), new(110, 150, 1150, 620), 0, 1, 0.6f);
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 9; i++)
                    plan.Slab(c, Enamel.Lit((i * 5 + row * 3) % 7 * 0.025f - 0.16f), SKRect.Create(115 + i * 115, 158 + row * 89, 111, 85), 0.4f, 1.6f, 0.5f);
            Hood(c, plan);
            plan.Slab(c, Glaze(new(196, 84, 66)) with { Gloss = 0.15f }, new(104, Hob + 10, 1156, 790), 0, 4, 1.2f);
            for (var i = 0; i < 4; i++)
            {
                plan.Slab(c, Iron, SKRect.Create(126 + i * 256, 690, 240, 84), 3, 4.8f, 0.8f);
                plan.Slab(c, Flame, SKRect.Create(150 + i * 256, 716, 192, 34), 4, 5.2f, 0.5f);
                plan.Bend(c, Brass, 7, (166 + i * 256, 700, 5), (176 + i * 256, 700, 7), (316 + i * 256, 700, 7), (326 + i * 256, 700, 5));
            }
            plan.Slab(c, Iron, new(92, Hob - 4, 1168, Hob + 18), 0, 8, 0.8f);
            for (var i = 0; i < pots; i++)
                plan.Slab(c, Flame, SKRect.Create(Keypad.Wheel(i, pots).X - 52, Hob - 10, 104, 10), 4, 7, 0.4f);
            Boiler(c, plan, Keypad.Lock(pots));
        });
        foreach (var (i, tool) in new[] { Finds.Ladle, Finds.Spoon, Finds.Colander, Finds.TinOpener }.Index())
            p.Fit(tool, Keypad.Wheel(i, pots).X, 238, 88);
    });

    private static void Hood(Clay c, Elevation plan)
    {
        var steel = Glaze(new(84, 104, 136)) with { Gloss = 0.2f };
        using (plan.From(c, 630, 166, 3))
            c.Cut(steel, "M-54 0L54 0L38 -10L-38 -10Z", 6, 1);
        plan.Slab(c, steel.Lit(0.14f), new(84, 152, 1176, 182), 0, 8, 1);
        for (var i = 0; i < 12; i++)
            c.Ball(Brass, plan.At(128 + i * 91, 167, 8), 0.55f);
        plan.Bend(c, Brass, 5, (120, 200, 3), (860, 200, 3));
    }

    /// <summary>What is pressed to try it.</summary>
    private static void Boiler(Clay c, Elevation plan, SKPoint at)
    {
        plan.Slab(c, Brass.Lit(-0.1f), new(at.X - 30, 176, at.X + 30, 380), 1, 4, 1.4f);
        plan.Slab(c, Glaze(new(222, 196, 132)) with { Gloss = 0.15f }, new(at.X - 122, at.Y - 118, at.X + 122, Hob), 0.6f, 4.4f, 3);
        foreach (var y in new[] { at.Y - 100, Hob - 18 })
            plan.Slab(c, Brass, new(at.X - 126, y - 8, at.X + 126, y + 8), 1, 5, 0.6f);
        plan.Socket(c, Brass.Lit(0.1f), at.X, at.Y, 75, z: 3.8f);
    }

    /// <summary>Six for each pot, one for each vegetable.</summary>
    public static IReadOnlyList<Painting> Pots { get; } = [.. Enumerable.Range(0, 24).Select(i => Pot(i / 6, (Vegetable)(i % 6)))];

    private static Painting Pot(int number, Vegetable inside) => Cutout.Of($"pot-{number}-{inside}".ToLowerInvariant(), Wide, KeypadPaintings.Height, p => p.PutAt(new Sculpture(c =>
    {
        c.Put(RecipeSign.Pot(number));
        using (c.At(0, -19.4f, 0.6f, roll: inside == Vegetable.Garlic ? 0 : 90, scale: 1.3f))
            c.Put(Vegetables.Of(inside));
    }).Seen(0, 10), Wide / 2f, KeypadPaintings.Height - 12, 6.1f, Footing.Free), brightness: 0.95f);
}
