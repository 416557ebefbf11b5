using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Those of the ponds, which fly south. The alarm of the villa is <see cref="Animals.Goose"/>.</summary>
internal static class Geese
{
    /// <summary>On the wing, seen from above, its bill at the top.</summary>
    public static Sculpture Flying { get; } = new(c =>
    {
        var (white, grey, orange) = (Glazed(250, 248, 240), Glazed(188, 190, 208), Glazed(246, 146, 48));
        foreach (var side in AnimalParts.Sides)
        {
            for (var i = 0; i < 5; i++)        // feathers, the outermost the longest
                c.Rod(i % 2 == 0 ? grey : grey.Lit(0.16f), 0.7f, 0.34f, 0, new(side * (1.4f + i * 0.75f), -1.4f, 0.2f), new(side * (1.9f + i * 0.98f), 2.3f - i * 0.52f, 0));
            c.Bend(white, 1, 0.55f, 0, new(side * 0.8f, -0.8f, 0.7f), new(side * 2.9f, -2.2f, 0.8f), new(side * 5.5f, -0.6f, 0.5f));
        }
        c.Cut(white.Lit(-0.06f), "M-0.7 3L-1.4 5L0 4.5L1.4 5L0.7 3Z", 0.7f, 0.2f);
        c.Ball(white, new(0, 0.9f, 0.8f), new Vector3(1.6f, 3, 1.3f));
        c.Bend(white, 0.9f, 0.62f, 0.5f, new(0, -1, 1.1f), new(0.1f, -2.6f, 1.2f), new(0, -3.9f, 1.3f));
        c.Ball(white, new(0, -4.2f, 1.4f), new Vector3(0.95f, 1.1f, 0.95f), join: 0.2f);
        c.Rod(orange, 0.56f, 0.24f, 0, new(0, -5, 1.4f), new(0, -6.2f, 1.3f));
        c.Rod(Glazed(214, 50, 48), 0.86f, 0.86f, 0, new(-0.12f, -2.4f, 1.25f), new(0.12f, -2.4f, 1.25f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Makings.Dark, new(side * 0.6f, -4.5f, 2), 0.22f);
    });

    private static Material Glazed(byte red, byte green, byte blue) => VillaThings.Glazed(new(red, green, blue));
}
