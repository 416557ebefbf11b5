using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A lock like the counter of a soup kitchen: bowls of glass under an awning, and above each the stool whose guest eats from it.</summary>
internal static class SoupCounter
{
    public const int Wide = 150;

    private const float Top = 596;

    private static readonly Material Wall = Glaze(new(70, 132, 150)), Awning = Cloth(new(206, 78, 62)), Cream = Cloth(new(238, 222, 188));

    /// <summary>Stools from above: round, square, a star, a moon.</summary>
    private static readonly string[] Seats = ["M-40 0C-40 -26 40 -26 40 0C40 26 -40 26 -40 0Z", "M-38 -22L38 -22L38 22L-38 22Z", "M0 -42L11 -15L41 -13L17 6L26 34L0 18L-26 34L-17 6L-41 -13L-11 -15Z", "M14 -38C-52 -40 -52 40 14 38C-16 22 -16 -22 14 -38Z"];

    public static Painting Of(string name, int bowls) => BoardPlate.Of(name, StoreView.Light, p =>
    {
        p.Shadow(new SKRect(96, 100, 1164, 770), 18, 0.7f);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Wall.Lit(-0.45f), new(106, 110, 1154, 760), 0, 1, 0.6f);
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 10; i++)
                    plan.Slab(c, Wall.Lit((i * 5 + row * 3) % 7 * 0.03f - 0.1f), SKRect.Create(112 + i * 104, 112 + row * 100, 100, 96), 0.4f, 1.6f, 0.5f);
            for (var i = 0; i < 12; i++)
            {
                var cloth = i % 2 == 0 ? Awning : Cream;
                plan.Slab(c, cloth, SKRect.Create(84 + i * 91, 62, 91, 74), 1, 5, 0.8f);
                plan.Disc(c, cloth, 129.5f + i * 91, 136, 45, 1.4f, 5, 0.6f);
            }
            plan.Slab(c, SwitchClay.Wood.Lit(-0.12f), new(112, Top + 8, 1148, 776), 0, 3, 0.8f);
            for (var i = 0; i < 6; i++)
                plan.Slab(c, SwitchClay.Wood.Lit(i % 2 * 0.06f), SKRect.Create(124 + i * 170, Top + 26, 162, 138), 2, 3.8f, 0.6f);
            plan.Slab(c, SwitchClay.Wood.Lit(0.14f), new(88, Top - 6, 1172, Top + 20), 0, 7, 0.9f);
            Kettle(c, plan, Keypad.Lock(bowls));
        });
        for (var i = 0; i < bowls; i++)
            Stool(p, Seats[i], Keypad.Wheel(i, bowls).X, 220);
    });

    private static void Stool(Painter p, string seat, float x, float y)
    {
        foreach (var (legX, legY) in new[] { (-30f, 30f), (30, 30), (0, 40) })
            p.Sculpt(x, y, (c, _) => c.Rod(SwitchClay.Wood.Lit(-0.3f), 0.6f, 0.5f, 0, new(legX * 0.05f, -0.4f, 0), new(legX * 0.11f, legY * 0.11f, 0)));
        using var top = Paths.Parse(seat, x, y - 8);
        p.Sculpt(top, SwitchClay.Wood.Lit(0.2f), 4);
    }

    /// <summary>Whoever presses its belly asks for soup.</summary>
    private static void Kettle(Clay c, Elevation plan, SKPoint at)
    {
        foreach (var side in AnimalParts.Sides)
            plan.Bend(c, Brass, 11, (at.X + side * 112, at.Y - 50, 3), (at.X + side * 146, at.Y - 46, 3), (at.X + side * 146, at.Y + 4, 3), (at.X + side * 112, at.Y + 8, 3));
        plan.Slab(c, Glaze(new(214, 92, 70)), new(at.X - 118, at.Y - 96, at.X + 118, Top - 6), 0.6f, 4, 3);
        plan.Slab(c, Glaze(new(214, 92, 70)).Lit(0.1f), new(at.X - 126, at.Y - 116, at.X + 126, at.Y - 88), 1, 5, 1.2f);
        plan.Disc(c, Brass, at.X, at.Y - 132, 20, 2, 4.4f, 0.6f);
        plan.Socket(c, Brass.Lit(0.1f), at.X, at.Y, 75, z: 3.6f);
    }

    /// <summary>From empty to full.</summary>
    public static IReadOnlyList<Painting> Bowls { get; } = [.. Enumerable.Range(0, 4).Select(Bowl)];

    /// <param name="thirds">How much soup is in it.</param>
    private static Painting Bowl(int thirds) => Cutout.Of($"bowl-{thirds}", Wide, KeypadPaintings.Height, p => p.PutAt(new Sculpture(c =>
    {
        c.Turned(Cream with { Grain = Grain.None }, "M0 0L5 0L4.6 -0.8L0 -0.8Z", 0.2f);
        var (level, wide) = (1.4f + thirds * 2.5f, 3.1f + thirds * 0.75f);
        if (thirds > 0)
        {
            c.Turned(GateFinds.PeaSoup, FormattableString.Invariant($"M0 -1.2L2.8 -1.2L{wide} {-level}L0 {-level}Z"), 0.2f);
            for (var i = 0; i < 5; i++)
                c.Ball(i % 2 == 0 ? GateFinds.Pea : Glaze(new(236, 138, 62)), new(i * 1.3f - 2.6f, -level - 0.3f, i % 3 * 0.8f), 0.6f);
        }
        if (thirds == 3)
            c.Steam(new(new(240, 240, 232), Grain.None) { Clear = 0.5f }, new(0, -11, 0), 1.2f, 6, 1);
        c.Turned(Material.Glass with { Clear = 0.8f }, "M0 -0.8L3.2 -0.8L5.9 -10L0 -10Z", 0.3f);
        c.Hoop(Material.Glass.Lit(0.3f), -10, 6, 0.36f);
    }).Seen(0, 10), Wide / 2f, KeypadPaintings.Height - 8, 11, Footing.Free), brightness: 0.95f);
}
