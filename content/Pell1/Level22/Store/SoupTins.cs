using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>Soup for thirty guards, and for whoever the fort is there for. 9 wide and 11 high.</summary>
internal static class SoupTins
{
    /// <summary>Tomato, pea, and noodle.</summary>
    public static readonly SKColor[] Kinds = [new(214, 66, 52), new(112, 164, 78), new(238, 184, 74)];

    public static readonly string[] Signs = ["tomato", "peas", "bowl-of-rice"];

    private static readonly Sculpture[] Tins = [.. Kinds.Select((colour, kind) => new Sculpture(c =>
    {
        c.Turned(Steel, "M0 0L4.4 0L4.4 -0.8L4.1 -1.2L4.1 -9.8L4.4 -10.2L4.4 -11L3.6 -11L3.6 -10.6L0 -10.6Z", 0.2f);
        c.Turned(Glaze(colour), "M0 -1.6L4.45 -1.6L4.45 -9.4L0 -9.4Z", 0.15f);
        c.Block(White, new(0, -5.5f, 3.9f), new(5.4f, 5.2f, 1.7f), 0.8f);
        c.Sign(Glaze(colour.Lit(-0.34f)), Signs[kind], new(0, -5.5f, 4.8f), 3.8f, 0.4f);
    }))];

    public static Sculpture Tin(int kind) => Tins[kind % Tins.Length];
}
