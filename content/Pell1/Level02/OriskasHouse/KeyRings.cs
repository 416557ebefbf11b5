using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Keys: one fits the boot, one the garage, one a toy, one a watch.</summary>
internal static class KeyRings
{
    /// <summary>The same key in a toy, seen from its end: two wings that turn.</summary>
    public static void WindUpInPlace(Painter p, float x, float y)
    {
        var metal = Material.Steel.Lit(0.2f) with { Gloss = 0.8f };
        using var place = p.At(x, y, -24);
        foreach (var side in new[] { -1, 1 })
            using (var wing = Paths.Parse("M6 -9C30 -44 84 -40 86 0C84 40 30 44 6 9Z", scaleX: side, scaleY: 1))
            {
                p.Shadow(wing, 9, 0.7f);
                p.Form(wing, metal, 4, 2);
                using var hole = Paths.Circle(side * 54, 0, 13);
                p.Fill(hole, Tone.Shade);
                p.Sink(hole, 2);
            }
        p.Knob(0, 0, 17, metal);
    }
}
