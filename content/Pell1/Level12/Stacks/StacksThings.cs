using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What stands between the books. Each is drawn from its upper left corner, large enough to be looked at from
/// near.</summary>
internal static class StacksThings
{
    /// <summary>Of the round door.</summary>
    public static readonly Material Bronze = Material.Copper.Of(new(168, 122, 72));


    /// <summary>A flat map of the world about (0, 0), with a radius of 100. It can be turned.</summary>
    public static void GlobeMap(Painter p)
    {
        using var sea = Paths.Circle(0, 0, 100);
        p.Fill(sea, new(255, 222, 150));
        using (p.Inside(sea))
            p.Print("game-icons:earth-africa-europe", 0, 0, 204, new(86, 176, 184));
        p.Hollow(sea, 30, 0.6f);
        p.Line(sea, new(30, 74, 90), 4);
    }

    /// <summary>A round bronze door, 440 wide and high. An owl looks out of it.</summary>
    public static void RoundDoor(Painter p)
    {
        using (var frame = Paths.Circle(220, 220, 218))
            p.Form(frame, Material.Iron.Lit(0.1f), 8, 10);
        for (var i = 0; i < 16; i++)
            p.Rivet(220 + MathF.Cos(i / 16f * MathF.Tau) * 204, 220 + MathF.Sin(i / 16f * MathF.Tau) * 204, 7, Bronze);
        RoundLeaf(p);
    }

    /// <summary>What swings in its frame.</summary>
    public static void RoundLeaf(Painter p)
    {
        using (var leaf = Paths.Circle(220, 220, 190))
        {
            p.Form(leaf, Bronze, 8, 6);
            p.Hollow(leaf, 16, 0.5f);
        }
        foreach (var radius in new[] { 158f, 98 })
            p.Sink(Paths.Circle(220, 220, radius), 6);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 8f * MathF.Tau);
            p.Engrave("game-icons:open-book", 220 + cos * 129, 220 + sin * 129, 42, new(76, 44, 34), depth: 3);
        }
        p.Engrave("game-icons:owl", 220, 220, 150, new(76, 44, 34), depth: 4);
    }
}
