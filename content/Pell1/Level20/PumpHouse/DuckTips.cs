using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What the pages of help show about the locker with the hats: where the ducks are, and then themselves.</summary>
internal static class DuckTips
{
    private const float Size = 0.8f;

    public static Painting Where { get; } = Page("tip-where-ducks-swim", p => p.Copy(PumpRoom.Ground, -590, -700, 1.85f));

    public static Painting Whose { get; } = Page("tip-whose-duck", p =>
    {
        foreach (var layer in new[] { GaugeGlasses.Ground }.Concat(GaugeGlasses.Ducks))
            p.Copy(layer, layer.Area.Left * Size, layer.Area.Top * Size, Size);
    });

    private static Painting Page(string name, Action<Painter> draw) => Cutout.Of(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), draw, brightness: 0.8f);
}
