using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>What six keepers have thrown into one crate. Six things in it are wanted.</summary>
internal sealed class CrateView : Room
{
    /// <summary>The wanted things in the order of the list, the first three before the others.</summary>
    public static IReadOnlyList<(string Name, Prop Prop, float X, float Y, float Height, float Turn)> Wanted { get; } =
    [
        ("sponge", "sponge", 1236, 884, 78, 14),
        ("yarn", "yarn", 706, 330, 84, 0),
        ("compass", "compass", 1560, 560, 88, 0),
        ("soap", "soap", 452, 660, 72, -20),
        ("bell", "bell", 1004, 486, 84, 24),
        ("weight", new Prop(Weights.Weight) { Saturation = 0.9f }, 1392, 300, 116, -64),
    ];

    private static readonly SKRect Inside = new(190, 60, 1730, 960);

    private static readonly (string Thing, float X, float Y, float Height, float Turn)[] junk =
    [
        ("fishing-pole", 420, 420, 330, 30), ("accordion", 520, 300, 190, -12), ("globe-showing-europe-africa", 900, 300, 210, 0),
        ("violin", 1190, 390, 290, 38),
        ("telescope", 1560, 330, 230, -20), ("drum", 350, 640, 190, 0), ("umbrella", 640, 520, 230, 160),
        ("trumpet", 770, 440, 170, -34), ("top-hat", 1130, 540, 150, 12),
        ("camera", 1330, 520, 150, -8), ("ice-skate", 1640, 520, 170, 16), ("hammer", 540, 700, 170, -50),
        ("abacus", 760, 700, 180, 8), ("toolbox", 1010, 740, 180, 0),
        ("balance-scale", 1260, 740, 200, 0), ("basket", 1520, 760, 210, 0), ("broom", 300, 860, 260, 66),
        ("goggles", 480, 850, 110, 10), ("maracas", 660, 900, 170, 20),
        ("bucket", 880, 900, 170, -6), ("wrench", 1090, 900, 150, 72), ("lady-beetle", 1400, 900, 40, 0),
        ("kite", 1620, 900, 190, 24), ("paintbrush", 1330, 880, 150, -70),
        ("boomerang", 990, 610, 110, 40), ("nut-and-bolt", 590, 600, 70, 0), ("scissors", 1440, 640, 130, 110),
        ("locked", 800, 590, 84, -10), ("spoon", 1180, 640, 120, 60),
        ("thread", 270, 500, 76, 20), ("magnet", 1660, 680, 96, -30), ("lobster", 260, 740, 120, -16),
        ("hook", 1090, 330, 90, 0), ("yo-yo", 580, 880, 84, 0),
    ];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(44, 32, 88), Contrast: 0.24f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 138, 168), new(130, 114, 140));
        s.Lamp(620, 60, 700, new(255, 210, 150), 0.95f, reach: 1100, size: 80);
        s.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1920, 1080), Material.Oak.Lit(-0.12f), 150);
            p.Planks(Inside, Material.Oak.Lit(-0.5f), 120, upright: true);
            p.Hollow(Inside, 120);
            foreach (var (thing, x, y, height, turn) in junk)
                p.Put(new Prop(thing) { Turn = turn }, x, y, height, Footing.Lying);
        });
        foreach (var (name, prop, x, y, height, turn) in Wanted)
            s.Apart(name, () => s.OnBack(p => p.Put(prop with { Turn = turn }, x, y, height, Footing.Lying)));
    }
}
