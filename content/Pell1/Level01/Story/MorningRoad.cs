using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The old car, as the next level paints it.</summary>
internal static class MorningRoad
{
    /// <summary>Two heads behind the front window.</summary>
    public static void Passengers(Painter p)
    {
        using var window = Paths.Parse("M420 -220C506 -222 552 -198 588 -154L420 -154Z");
        using (p.Inside(window))
            foreach (var (person, x) in new[] { (Cast.Aldous, 414f), (Cast.Velmira, 476) })
                using (p.At(x, -208, 0, 0.35f))
                    p.Head(person);
        p.Line(window, Material.Steel.Color.Lit(0.5f), 4.5f);
    }
}
