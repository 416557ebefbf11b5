/*
 * Models the daisies and the half barrel they grow in. Tub sets staves in a ring, binds them with
 * hoops, fills in earth and plants seven tufts, which it gets from Daisies with a different kind
 * for each. Daisies throws dice that depend on kind alone, then builds blades first and flowers
 * after. Up is negative y.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What grows on Oriska's lawn because nobody told it not to.</summary>
internal static class MeadowThings
{
    private static readonly Material Petal = Makings.Glaze(new(232, 222, 226)), Blush = Makings.Glaze(new(236, 160, 178)),
        Heart = Makings.Glaze(new(240, 190, 80)), Blade = Makings.Glaze(new(104, 156, 94)) with { Gloss = 0.1f };

    /// <summary>Half a barrel full of them, at the edge of the drive.</summary>
    public static Sculpture Tub { get; } = new(c =>
    {
        var wood = Material.Oak.Lit(-0.1f);
        for (var i = 0; i < 18; i++)
        {
            // Staves stand 20 degrees apart and are turned by the same angle to face outwards. At
            // radius 21 each has about 7.3 of the circle to fill, so a width of 7.6 leaves no gap.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            using var stave = c.At(sin * 21, -12, cos * 21, i * 20);
            c.Block(wood.Lit(i % 3 * 0.06f), default, new(7.6f, 24, 3), 1);
        }
        foreach (var y in new[] { -5f, -18 })
            c.Hoop(Material.Iron.Lit(0.1f), y, 23, 1);
        c.Turned(new(new(92, 68, 62), Grain.Stone), "M0 -8L20 -8L20 -21L0 -22Z", 0.5f);
        for (var i = 0; i < 7; i++)
        {
            // Six tufts stand 60 degrees apart at radius 12; the seventh, i = 6, fills the middle.
            // They start at -21, the height of the earth.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            using var tuft = c.At(i == 6 ? 0 : sin * 12, -21, i == 6 ? 0 : cos * 12, i * 50, scale: 1.3f);
            c.Put(Daisies(i * 10));
        }
    });

    /// <summary>A tuft with a handful of daisies; each kind grows otherwise.</summary>
    public static Sculpture Daisies(int kind) => new(c =>
    {
        var dice = new Dice(new SKRect(kind, 0, kind + 9, 9));
        for (var i = 0; i < 22; i++)
        {
            // Throws are used up in sequence, so an added or removed one changes everything that
            // grows after it.
            var (x, z, lean) = (dice.Between(-9, 9), dice.Between(-5, 5), dice.Between(-3, 3));
            c.Rod(Blade.Lit(dice.Between(-0.2f, 0.16f)), 0.9f, 0.2f, 0, new(x, 0.4f, z), new(x + lean * 0.4f, -4, z), new(x + lean, -dice.Between(6, 9), z));
        }
        for (var i = 0; i < 5; i++)
        {
            var (x, z, high) = (i * 3.8f - 7.6f + dice.Between(-1, 1), dice.Between(-2, 6), dice.Between(7, 13));
            c.Rod(Blade, 0.4f, 0.4f, 0, new(x, 0, z), new(x + dice.Between(-1, 1), -high, z));
            using var bloom = c.At(x, -high, z + 0.6f, dice.Between(-24, 24), dice.Between(-50, -20));
            for (var petal = 0; petal < 8; petal++)
            {
                var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 8);
                // Petals are longest along their own direction: the first sits at (0, 1.8) and
                // measures 0.8 by 1.3. Kinds 0, 20, 40 and 60 are pale, 10, 30 and 50 pink.
                c.Ball(kind % 20 == 0 ? Petal : Blush, new(sin * 1.8f, cos * 1.8f, 0), new Vector3(0.8f + MathF.Abs(sin) * 0.5f, 0.8f + MathF.Abs(cos) * 0.5f, 0.5f));
            }
            c.Ball(Heart, new(0, 0, 0.4f), new Vector3(1, 1, 0.7f));
        }
    });
}
