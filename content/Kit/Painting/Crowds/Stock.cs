using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// What stands at the back of a full shelf, quiet and in any colour, so that other things hide before it. Nobody looks for it. Give each its
/// word: <c>Stock.Tin(green, cream).Called("green-tin")</c>.
/// </summary>
public static class Stock
{
    /// <summary>With a lid and a band around it.</summary>
    public static Sculpture Box(SKColor colour, SKColor band, float wide = 22, float high = 16) => new(c =>
    {
        Material card = new(colour, Grain.Paper), ribbon = new(band, Grain.Cloth);
        c.Block(card, new(0, -high / 2, 0), new(wide, high, 16), 0.8f);
        c.Block(card.Lit(0.1f), new(0, -high, 0), new(wide + 1.4f, 4, 17.4f), 0.8f);
        c.Block(ribbon, new(wide * 0.2f, -high / 2 - 1, 0), new(2.6f, high + 2.6f, 18), 0.5f);
    });

    /// <summary>Round, for hats. 26 wide.</summary>
    public static Sculpture Hatbox(SKColor colour, SKColor band) => new(c =>
    {
        Material card = new(colour, Grain.Paper), ribbon = new(band, Grain.Cloth);
        c.Turned(card, "M0 0L12.4 0L12.4 -15L0 -15Z", 0.8f);
        c.Turned(card.Lit(0.12f), "M0 -13L13.2 -13L13.2 -18L0 -18.4Z", 0.8f);
        c.Turned(ribbon, "M0 -3L12.8 -3L12.8 -5.4L0 -5.4Z", 0.3f);
        c.Bend(ribbon, 0.7f, 0.7f, 0, new(-11, -14, 7), new(-5, -5, 13), new(5, -5, 13), new(11, -14, 7));
    });

    /// <summary>For tea, with a label. 18 high.</summary>
    public static Sculpture Tin(SKColor colour, SKColor label) => new(c =>
    {
        var tin = new Material(colour, Grain.Metal, 1, 0.3f, 0.5f);
        c.Block(tin, new(0, -8, 0), new(13, 16, 11), 1.6f);
        c.Turned(tin.Lit(0.1f), "M0 -15.6L4.6 -15.6L4.6 -18L0 -18.6Z", 0.5f);
        c.Block(new(label, Grain.Paper), new(0, -8, 5.4f), new(9, 8, 0.8f), 0.6f);
    });

    /// <summary>Full of whatever has that colour, with cloth over its lid. 19 high.</summary>
    public static Sculpture Jar(SKColor inside, SKColor cloth) => new(c =>
    {
        c.Turned(new(inside, Grain.None, 1, 0, 0.9f), "M0 0L6.2 0L7 -1.4L7 -12L5.6 -14.6L0 -14.6Z", 0.6f);
        c.Garment(new(cloth, Grain.Cloth), 0.9f, 0, (new(0, -17.4f, 0), 4, 4), (new(0, -16.6f, 0), 6, 6), (new(0, -12.6f, 0), 7.8f, 7.8f));
        c.Block(new(new(236, 226, 200), Grain.Paper), new(0, -6, 6.7f), new(7, 5.4f, 0.8f), 0.4f);
    });

    /// <summary>With a cork. 30 high.</summary>
    public static Sculpture Bottle(SKColor glass, SKColor label) => new(c =>
    {
        c.Turned(new(glass, Grain.None, 1, 0, 0.9f), "M0 0L5 0L5.6 -1L5.6 -15C5.4 -19 2.2 -19 2 -23L2 -27L0 -27Z", 0.5f);
        c.Turned(new(new(196, 150, 100), Grain.Plaster), "M0 -26L1.6 -26L1.9 -30L0 -30Z", 0.4f);
        c.Turned(new(label, Grain.Paper), "M0 -5L5.8 -5L5.8 -12L0 -12Z", 0.2f);
    });

    /// <summary>Side by side, the last one leaning. 22 high.</summary>
    public static Sculpture Books(params IReadOnlyList<SKColor> backs) => new(c =>
    {
        var x = backs.Count * -2.2f;
        foreach (var (i, colour) in backs.Index())
        {
            var (thick, high) = (3.4f + i * 7 % 3 * 0.8f, 18 + i * 5 % 4 * 1.3f);
            using (c.At(x + thick / 2 + (i == backs.Count - 1 ? 3 : 0), 0, 0, roll: i == backs.Count - 1 ? -13 : 0))
            {
                var cover = new Material(colour, Grain.Leather);
                c.Block(new(new(236, 224, 196), Grain.Paper), new(0, -high / 2, -0.6f), new(thick - 1, high - 1, 12), 0.2f);
                foreach (var side in new[] { -1, 1 })
                    c.Block(cover, new(side * (thick / 2 - 0.3f), -high / 2, 0), new(0.7f, high, 13), 0.3f);
                c.Block(cover, new(0, -high / 2, 6.2f), new(thick, high, 1), 0.5f);
                foreach (var y in new[] { 0.2f, 0.78f })
                    c.Block(Material.Brass, new(0, -high * y, 6.6f), new(thick - 0.6f, 0.7f, 0.5f), 0.2f);
            }
            x += thick + 0.2f;
        }
    });
}
