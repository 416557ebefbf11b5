using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A lock like an election: a jar for each soup, and a bean for each vote.</summary>
internal static class BallotJars
{
    public const int Wide = 150;

    private const float Shelf = 600;

    private static readonly SKColor[] Flags = [new(206, 78, 66), new(240, 196, 96), new(96, 160, 142), new(232, 222, 200)];

    private static readonly Material Wall = Glaze(new(78, 96, 148)) with { Gloss = 0.1f };

    /// <param name="soups">What is voted for, from the left.</param>
    public static Painting Of(string name, params string[] soups) => BoardPlate.Of(name, FenceView.Light, p =>
    {
        p.Shadow(new SKRect(100, 84, 1160, 770), 18, 0.7f);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Wall.Lit(-0.4f), new(104, 76, 1156, 770), 0, 1, 0.8f);
            for (var i = 0; i < 10; i++)
                plan.Slab(c, Wall.Lit(i * 5 % 4 * 0.03f - 0.05f), SKRect.Create(110 + i * 104, 82, 100, 524), 0.4f, 1.8f, 0.6f);
            for (var i = 0; i < 14; i++)                // somebody takes it for a feast
                using (plan.From(c, 126 + i * 77.5f, 104 + MathF.Sin(i * 0.48f) * 14, 2.4f))
                    c.Cut(Cloth(Flags[i % 4]), "M-3.2 0L3.2 0L0 6.4Z", 0.6f, 0.2f);
            plan.Bend(c, Cloth(new(236, 226, 204)), 4, [.. Enumerable.Range(0, 14).Select(i => (126 + i * 77.5f, 102 + MathF.Sin(i * 0.48f) * 14, 3f))]);
            for (var i = 0; i < soups.Length; i++)
                c.Emblem(soups[i], plan.At(Keypad.Wheel(i, soups.Length).X, 226, 2.4f), 7.4f, new(250, 238, 206));
            Wheel(c, plan, Keypad.Lock(soups.Length));
            for (var i = 0; i < 10; i++)                // a tablecloth, as for any feast
                plan.Slab(c, Cloth(i % 2 == 0 ? new(214, 92, 80) : new(236, 224, 200)), SKRect.Create(110 + i * 104, Shelf + 6, 104, 150 + i * 3 % 4 * 5), 1, 3.6f + i % 2 * 0.3f, 1.2f);
            plan.Slab(c, Cloth(new(236, 224, 200)), new(88, Shelf - 6, 1172, Shelf + 20), 0, 7, 0.9f);
        });
    });

    /// <summary>What all this is about: one with spokes.</summary>
    private static void Wheel(Clay c, Elevation plan, SKPoint at)
    {
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            plan.Bend(c, Steel.Lit(0.2f), 4, (at.X, at.Y, 2.6f), (at.X + sin * 116, at.Y + cos * 116, 2.6f));
        }
        c.Ring(Makings.Dark, plan.At(at.X, at.Y, 2.8f), 12, 1.5f);
        c.Ring(Steel.Lit(0.1f), plan.At(at.X, at.Y, 2.8f), 10.6f, 0.5f);
        plan.Socket(c, Brass.Lit(0.1f), at.X, at.Y, 75, z: 3);
    }

    /// <summary>From none to nine.</summary>
    public static IReadOnlyList<Painting> Votes { get; } = [.. Enumerable.Range(0, 10).Select(beans => Cutout.Of($"votes-{beans}", Wide, KeypadPaintings.Height, p =>
    {
        p.PutAt(new Sculpture(c =>
        {
            for (var i = 0; i < beans; i++)
                using (c.At((i % 3 - 1) * 3 + i / 3 % 2 * 0.5f, -1.9f - i / 3 * 2.9f, i % 2 * 0.6f, roll: i * 67 % 90 - 45))
                    c.Ball(Glaze(i % 3 == 1 ? new(236, 214, 170) : i % 3 == 0 ? new(196, 76, 62) : new(232, 168, 84)), default, new Vector3(1.75f, 1.3f, 1.2f));
            c.Turned(Material.Glass with { Clear = 0.82f }, "M0 0L5.2 0L5.5 -1L5.5 -10.6L4.8 -12L0 -12Z", 0.4f);
            c.Hoop(Material.Glass.Lit(0.3f), -12.4f, 5, 0.5f);
        }).Seen(0, 8), Wide / 2f, KeypadPaintings.Height - 8, 12, Footing.Free);
        p.Sculpt(Wide / 2f, 32, (c, _) => c.Block(Makings.Paper.Lit(0.2f), default, new(6.6f, 5.2f, 0.5f), 0.3f));
        p.Text($"{beans}", Wide / 2f, 50, 50, new SKColor(62, 44, 62));
    }, brightness: 0.95f))];
}
