using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>The archive as it is seen from near: its wall of cells, its steel, and the signs that stand for guests.</summary>
internal static class ArchiveClay
{
    public static readonly Material Steel = new(new(112, 122, 152), Grain.Metal, 1, 0.4f, 0.3f), Ink = new(new(64, 80, 128), Grain.Wood, 1, 0.2f, 0.15f),
        Honey = new(new(182, 128, 88), Grain.Wood, 1, 0.2f, 0.15f), Card = new(new(226, 214, 186), Grain.Paper), Type = new(new(58, 46, 62), Grain.None), Walnut = new(new(112, 82, 92), Grain.Wood),
        Green = VillaThings.Glazed(new(44, 124, 88));

    /// <summary>Things that a guest can't be mistaken by. The tenth has a feather.</summary>
    private static readonly Sculpture[] Signs = [Finds.Acorn, Finds.Snail, Finds.Clover, Finds.Sunflower, Finds.WindingKey, Finds.Spoon, Finds.Shell, Finds.Anchor,
        Finds.TopHat, new(c => VillaThings.Feather(c, 0, -6, 0, turn: 6)), Finds.Bell, Finds.Umbrella, Finds.Candlestick, Finds.Hourglass, ClockBirds.Of("goose")];

    public const int Count = 15, Feather = 9;

    /// <summary>A sign on its ground, so large that it fits a place.</summary>
    public static void Sign(this Clay c, int number, float x, float y, float z, float size)
    {
        var box = Signs[number].Bounds;
        var scale = size / MathF.Max(box.Width, box.Height);
        using (c.At(x - box.MidX * scale, y - box.Bottom * scale, z, scale: scale))
            c.Put(Signs[number]);
    }

    /// <summary>Drawers like a honeycomb. Their middle is the place; a few have a label that somebody has typed.</summary>
    public static void Comb(this Clay c, float x, float y, float z, int columns, int rows, float size)
    {
        const string cell = "M0 -9.5L8.2 -4.75L8.2 4.75L0 9.5L-8.2 4.75L-8.2 -4.75Z";
        c.Block(Ink.Lit(-0.3f), new(x, y, z - 2), new(columns * size * 1.9f, rows * size * 1.7f, 2), 0.5f);
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < columns; i++)
                using (c.At(x + (i - (columns - 1) / 2f + row % 2 * 0.5f - 0.25f) * size * 1.74f, y + (row - (rows - 1) / 2f) * size * 1.51f, z, scale: size / 10))
                {
                    var m = Ink.Lit(((i * 5 + row * 3) % 7 - 3) * 0.025f);
                    c.Cut(m, cell, 3, 0.9f);
                    c.Ball(Material.Brass.Lit(-0.2f), new(0, 3, 1.8f), 0.9f);
                    if ((i * 3 + row * 5) % 4 == 0)
                        c.Block(Card.Lit(-0.3f), new(0, -2.4f, 1.6f), new(6, 2.4f, 0.5f), 0.2f);
                }
    }
}
