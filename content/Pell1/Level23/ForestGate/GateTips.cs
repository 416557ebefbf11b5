using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What the pages of help show about the gate: the wreath, and its flowers one after the other.</summary>
internal static class GateTips
{
    private const float Size = 0.8f;

    public static Painting Wreath { get; } = Page("tip-wreath", p => p.Copy(WreathNear.Ground, 0, 0, Size));

    public static Painting InOrder { get; } = Page("tip-four-flowers", p =>
    {
        p.Copy(GateLockNear.Ground, 0, 0, Size);
        foreach (var (window, flower) in FlowerDial.Wreath.Index())
            p.PutAt(GateFlowers.Of(flower), FlowerDial.Window(window).X * Size, FlowerDial.Window(window).Y * Size, 4.6f * Size, Footing.Free);
    });

    private static Painting Page(string name, Action<Painter> draw) => Cutout.Of(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), draw, brightness: 0.8f);
}
