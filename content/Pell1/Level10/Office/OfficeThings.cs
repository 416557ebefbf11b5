using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What Aurora needs to keep a house.</summary>
internal static class OfficeThings
{
    /// <summary>More keys than rooms, each with its tag. They hang as swallows sit on a wire.</summary>
    public static Sculpture Keys { get; } = new(c =>
    {
        SKColor[] tags = [new(206, 82, 66), new(226, 170, 62), new(92, 150, 110), new(92, 132, 196), new(226, 214, 186)];
        var wood = PensionLight.DarkWood.Lit(0.14f);
        c.Block(wood, new(0, -24, 0), new(57, 48, 3), 1.2f);
        c.Block(Cloth(new(44, 68, 118)), new(0, -24, 1.4f), new(52, 43, 1.6f), 0.5f);
        for (var row = 0; row < 3; row++)
        {
            c.Block(wood.Lit(0.16f), new(0, -42.6f + row * 14, 2.6f), new(52, 1.5f, 1.6f), 0.5f);
            for (var i = 0; i < 7; i++)
            {
                if ((i * 3 + row * 5) % 11 == 4)
                    continue;       // out, or in bed
                using var key = c.At(i * 7.2f - 21.6f, -42 + row * 14, 3.6f, 0, 0, (i * 5 + row * 7) % 9 * 2.4f - 9);
                var brass = Brass.Lit((i + row) % 3 * 0.1f - 0.1f);
                c.Ball(Steel, default, 0.8f);
                c.Ring(brass, new(0, 1.8f, 0.3f), 1.5f, 0.42f);
                c.Rod(brass, 0.45f, 0.4f, 0.2f, new(0, 3.2f, 0.3f), new(0, 8.4f, 0.3f));
                foreach (var y in new[] { 6.8f, 8.2f })
                    c.Block(brass, new(0.9f, y, 0.3f), new(1.6f, 0.7f, 0.6f), 0.1f);
                using (c.At(-1.7f, 4.4f, 0.8f, nod: 90))
                    c.Turned(Glaze(tags[(i * 2 + row) % 5]), "M0 -0.3L1.5 -0.3L1.5 0.3L0 0.3Z", 0.15f);
            }
        }
    });

    /// <summary>A lamp for whoever does the books at night.</summary>
    public static Sculpture DeskLamp { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L9 0C8 -2 3 -2.4 1.4 -4L1.4 -4L0 -4Z", 0.6f);
        c.Rod(Brass, 1, 1, 0, new(0, -3, 0), new(0, -27, 0));
        c.Rod(new(new(96, 200, 120), Grain.None, 1, 0, 0.8f) { Glow = 0.4f }, 5.4f, 5.4f, 0, new(-9, -30, 3), new(9, -30, 3));
        c.Block(Brass, new(0, -23.6f, 3), new(30, 7, 14), 0.3f, cut: true);
        c.Rod(new(new(255, 250, 206), Grain.None) { Glow = 0.9f }, 1.8f, 1.8f, 0, new(-7, -27, 3), new(7, -27, 3));
        foreach (var side in new[] { -1, 1 })
            c.Ball(Brass, new(side * 14.4f, -30, 3), 1.4f);
    });
}
