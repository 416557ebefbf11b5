using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A carved clock with a cuckoo; its dial is at (0, 0).</summary>
internal static class CuckooClocks
{
    /// <param name="isOpen">The bird looks out.</param>
    public static void CuckooClock(this Painter p, float hour, bool isOpen)
    {
        var wood = Material.Walnut.Lit(0.06f);
        foreach (var (x, y) in new[] { (-22f, 178f), (20, 214) })
        {
            p.Line(x, 70, x, y - 30, Material.Brass.Color.Lit(-0.1f), 3);
            p.Form($"M{x - 9} {y - 34}L{x + 9} {y - 34}L{x + 12} {y}L{x} {y + 8}L{x - 12} {y}Z", Material.Iron.Lit(0.3f), 2, 2);
        }
        p.Form("M-66 -64L66 -64L74 70L0 96L-74 70Z", wood, 4, 10, upright: true);
        p.Form("M0 -152L104 -60L92 -46L0 -124L-92 -46L-104 -60Z", wood.Lit(0.12f), 4, 6);
        var hatch = new SKRect(-20, -102, 20, -56);
        p.Fill(hatch, isOpen ? Tone.Shade.Lit(0.06f) : wood.Color.Lit(-0.4f), 4);
        if (!isOpen)
            p.Form(hatch.Shrink(4), wood.Lit(0.1f), 3);
        if (isOpen)
        {
            foreach (var side in new[] { -1, 1 })
                p.Form($"M{side * 20} -102L{side * 38} -108L{side * 38} -52L{side * 20} -56Z", wood.Lit(0.16f), 2, 3);
            using (var bird = Paths.Oval(new SKRect(-15, -92, 15, -56)))
                p.Form(bird, new Material(new(110, 156, 186), Grain.Wood, 0.6f, 0.6f), 2, 4);
            p.Form("M-6 -80L6 -80L0 -66Z", new Material(new(240, 170, 70), Grain.Wood), 1, 2);
        }
        p.ClockFace(0, 6, 50, hour, Material.Brass, new SKColor(246, 232, 198));
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, turn) in new[] { (66f, -38f, 20f), (72, 20, 70), (50, 74, 130) })
                using (p.In(SKMatrix.CreateScale(side, 1)))
                    p.Leaf(x, y, 40, turn, new(116, 82, 50));
    }
}
