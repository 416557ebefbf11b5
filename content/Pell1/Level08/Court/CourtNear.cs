/*
 * Shared base for close views of the court, with its lighting, its plaster and stone, and two
 * helpers that add shapes to a Set. A subclass calls Niche for a wall with an arched opening and
 * Petals for whatever level place it has built.
 */
using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A place of the court from near: white walls, moss, and what the blossom has let fall.</summary>
internal abstract class CourtNear(float centimetre, float above = 10, float far = 220)
    : SmallSet(GardenLight.Court, centimetre, above, far)
{
    protected static readonly Material White = new(new(174, 172, 166), Grain.Plaster, 1, 0.7f),
        Stone = new(new(150, 154, 152), Grain.Stone, 0.8f, 0.7f, 0.1f);

    protected static readonly SKColor Ivy = new(74, 116, 78);

    /// <summary>Petals on whatever is level at that height.</summary>
    protected static void Petals(Set set, float y, float wide, float deep, int count, float z = 0) => set.Shape(c =>
    {
        // The remainders scatter petals over wide by deep without rows and give the same picture
        // each time. With wide 96 and deep 60, petal 0 lies at (-28.8, -6) and petal 1 at (30.5,
        // 18.8).
        for (var i = 0; i < count; i++)
            using (c.At(wide * ((i * 0.618f + 0.2f) % 1 - 0.5f), y, z + deep * ((i * 0.414f + 0.4f) % 1 - 0.5f),
                i * 50, i % 3 * 8 - 8))
                c.Ball(new(Petal.Lit(i % 3 * 0.08f - 0.06f), Grain.Paper), default, new Vector3(1.1f, 0.22f, 0.8f));
    });

    /// <summary>A wall with an arched niche in it. The middle of its foot is at (0, y).</summary>
    protected static void Niche(Set set, float y, float wide, float high) => set.Shape(c =>
    {
        // Here wide is half the opening, and high should not be less than it, or the straight
        // sides would run below the foot. For 38 and 54 they rise to -16, and the curve tops out
        // near -53.
        var arch = string.Create(CultureInfo.InvariantCulture, $"M{-wide} 0L{-wide} {wide - high}"
            + $"C{-wide} {-high - wide * 0.3f} {wide} {-high - wide * 0.3f} {wide} {wide - high}L{wide} 0Z");
        using (c.At(0, y, 0))
        {
            c.Block(White, new(0, -20, -7), new(150, 130, 14), 0.5f);
            c.Cut(White, arch, 40, 0.3f, 0.6f, cut: true);
            c.Block(White.Lit(-0.3f), new(0, -20, -18), new(150, 130, 3), 0.5f);
            // Fifteen stones, 12.4 degrees apart from -86.8 to 86.8, follow the curve around (0,
            // wide - high), just outside the opening.
            for (var i = 0; i < 15; i++)
            {
                var turn = (i - 7) * 12.4f;
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                using (c.At(sin * (wide + 2.6f), wide - high - cos * (wide + 2.6f) * 0.98f, 0.4f, 0, 0, turn))
                    c.Block(Stone.Lit(i * 5 % 3 * 0.05f - 0.08f), default, new(wide * 0.24f, 6, 4), 0.8f);
            }
        }
    });
}
