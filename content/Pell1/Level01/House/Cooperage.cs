using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>How barrels are made.</summary>
internal static class Cooperage
{
    /// <summary>Wood without lines of its own, for what a lathe turns: its grain would run around.</summary>
    public static Material Turned(this Material wood) => new(wood.Color, Grain.Plaster, 1, 0.2f) { IsMatt = true };

    /// <summary>
    /// The body of a barrel: staves with a joint between each two, and the grain of each from foot to rim. The points are of the curve of its side: how far from the
    /// axis, and y.
    /// </summary>
    public static void Staves(this Clay c, Material wood, Vector2 foot, Vector2 low, Vector2 high, Vector2 rim, int staves)
    {
        const float round = 0.8f;           // the lathe leaves its bodies that much thicker than their outline
        const int lines = 3;
        var (body, knife, dice) = (wood.Turned(), 0.5f + wood.Carved * 0.5f, new Dice(new SKRect(foot.X, foot.Y, rim.X, rim.Y)));
        c.Turned(body, FormattableString.Invariant($"M0 {foot.Y}L{foot.X} {foot.Y}C{low.X} {low.Y} {high.X} {high.Y} {rim.X} {rim.Y}L0 {rim.Y}Z"), round);
        for (var i = 0; i < staves; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / staves);
            c.Groove(body.Lit(-0.5f), 0.36f * knife, [.. Enumerable.Range(-1, 10).Select(at => On(i + 0.5f, at / 8f)),
                new(sin * rim.X, rim.Y - round, cos * rim.X), new(sin * (rim.X - 6), rim.Y - round, cos * (rim.X - 6))]);
            for (var line = 0; line < lines; line++)
            {
                var (at, from, to, bow) = ((line + 0.5f + dice.Between(-0.2f, 0.2f)) / lines - 0.5f, dice.Between(0.02f, 0.4f), dice.Between(0.74f, 1), dice.Between(-0.07f, 0.07f));
                c.Groove(body.Lit(-0.32f), knife * dice.Between(0.2f, 0.3f), [.. Enumerable.Range(0, 7).Select(step => step / 6f)
                    .Select(t => On(i + at * 0.9f + MathF.Sin(t * 4 + line * 2) * 0.03f + bow * t, from + (to - from) * t))]);
            }
        }

        Vector3 On(float stave, float t)
        {
            var ((sin, cos), side) = (MathF.SinCos(stave * MathF.Tau / staves),
                (1 - t) * (1 - t) * (1 - t) * foot + 3 * t * (1 - t) * (1 - t) * low + 3 * t * t * (1 - t) * high + t * t * t * rim);
            return new(sin * (side.X + round), side.Y, cos * (side.X + round));
        }
    }
}
