using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>How barrels are made.</summary>
internal static class Cooperage
{
    /// <summary>The body of a barrel, with a joint between each two staves. The points are of the curve of its side, from foot to rim: how far from the axis, and y.</summary>
    public static void Staves(this Clay c, Material wood, Vector2 foot, Vector2 low, Vector2 high, Vector2 rim, int staves)
    {
        const float round = 0.8f;
        var thick = 0.2f + 0.16f * wood.Carved;
        c.Turned(wood, FormattableString.Invariant($"M0 {foot.Y}L{foot.X} {foot.Y}C{low.X} {low.Y} {high.X} {high.Y} {rim.X} {rim.Y}L0 {rim.Y}Z"), round);
        for (var i = 0; i < staves; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / staves);
            // The lathe leaves its bodies a little thicker than their outline.
            c.Groove(wood.Lit(-0.5f), thick, [.. Enumerable.Range(-1, 10).Select(at => Side(at / 8f) + new Vector2(round, 0)).Append(rim - new Vector2(0, round)).Append(rim - new Vector2(6, round))
                .Select(at => new Vector3(sin * at.X, at.Y, cos * at.X))]);
        }

        Vector2 Side(float t) => (1 - t) * (1 - t) * (1 - t) * foot + 3 * t * (1 - t) * (1 - t) * low + 3 * t * t * (1 - t) * high + t * t * t * rim;
    }
}
