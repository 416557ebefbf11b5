using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What the library keeps behind its round door. Each is drawn from its upper left corner, large enough to be looked at
/// from near.</summary>
internal static class TreasuryThings
{
    private static readonly Material Brass = Material.Brass, Walnut = Material.Walnut;

    /// <summary>It wants to go home. It looks up, about (x, y), 100 long.</summary>
    public static void Beetle(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        foreach (var way in new[] { 1, -1 })
        {
            foreach (var (from, to) in new[] { (-14f, -30f), (6, 8), (24, 42) })
                p.Line(Paths.Parse($"M{way * 20} {from}L{way * 42} {(from + to) / 2}L{way * 50} {to}"), new(94, 58, 34), 6);
            p.Line(Paths.Parse($"M{way * 8} -46C{way * 12} -58 {way * 20} -62 {way * 24} -66"), new(94, 58, 34), 4);
        }
        using (var head = Paths.Circle(0, -36, 17))
            p.Form(head, Brass.Lit(-0.2f), 3, 3);
        using (var shell = Paths.Parse("M0 -30C34 -28 38 44 0 54C-38 44 -34 -28 0 -30Z"))
            p.Form(shell, Brass.Lit(0.1f), 5, 5);
        p.Line(0, -26, 0, 50, new(94, 58, 34), 4);
        foreach (var (dx, dy) in new[] { (-15f, -4f), (15, -4), (-14, 22), (14, 22) })
            p.Ball(dx, dy, 5, new(new(42, 120, 116), Grain.None, Gloss: 0.8f));
    }
}
