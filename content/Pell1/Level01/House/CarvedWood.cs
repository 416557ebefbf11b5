using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Wood as a modeller makes it: smooth clay, and a grain that is carved along each board with the same tool.</summary>
internal static class CarvedWood
{
    /// <summary>How far apart the lines are, and how long, in centimetres of a close-up.</summary>
    private const float Apart = 3.2f, Long = 34;

    /// <summary>The same colour without a printed grain.</summary>
    public static Material Smooth(this Material wood) => new(wood.Color, Grain.Plaster, 1, 0.2f) { IsMatt = true };

    /// <summary>A board whose grain runs along its longest side. The face towards the viewer is carved.</summary>
    /// <param name="tool">1 in a close-up; larger in a room, where finer lines would be lost.</param>
    public static void Board(this Clay c, Material wood, Vector3 at, Vector3 size, float round = 1, float tool = 1)
    {
        wood = wood.Smooth();
        c.Block(wood, at, size, round);
        var lies = size.X > size.Y;
        var (wide, length) = lies ? (size.Y, size.X) : (size.X, size.Y);
        var dice = new Dice(new SKRect(at.X, at.Y, size.X, size.Y));
        c.Carve(wood, wide, length, tool, dice, (across, along) =>
            at + (lies ? new Vector3(along, across, size.Z / 2) : new(across, along, size.Z / 2)));
    }

    /// <summary>The same for a board that lies, such as a table top: its upper side is carved.</summary>
    public static void Plank(this Clay c, Material wood, Vector3 at, Vector3 size, float round = 1, float tool = 1)
    {
        using (c.At(at.X, at.Y, at.Z, nod: -90))
            c.Board(wood, default, new(size.X, size.Z, size.Y), round, tool);
    }

    /// <summary>Carves lines into the lump that was made last.</summary>
    /// <param name="skin">Leads from a place on the flat board to its skin.</param>
    public static void Carve(this Clay c, Material wood, float wide, float length, float tool, Dice dice, Func<float, float, Vector3> skin)
    {
        const int steps = 7;
        var dark = wood.Lit(-0.3f);
        var lines = Math.Max(1, (int)(wide / (Apart * tool)));
        var parts = Math.Max(1, (int)MathF.Round(length / (Long * tool)));
        for (var line = 0; line < lines; line++)
            for (var part = 0; part < parts; part++)
            {
                var (from, to) = ((part + dice.Between(0.03f, 0.2f)) / parts, (part + dice.Between(0.72f, 0.98f)) / parts);
                var (bow, wave) = (dice.Between(-0.16f, 0.16f), dice.Between(0, MathF.Tau));
                var middle = (line + 0.5f + dice.Between(-0.2f, 0.2f)) / lines;
                c.Groove(dark, tool * dice.Between(0.16f, 0.26f), [.. Enumerable.Range(0, steps).Select(i => i / (steps - 1f)).Select(t =>
                    skin((middle - 0.5f) * wide + (MathF.Sin(wave + t * 4) * 0.18f + bow * t) * Apart * tool, (from + (to - from) * t - 0.5f) * length))]);
            }
    }

    /// <summary>The body of a barrel: staves, each with its own grain. The points are of the curve of its side, from foot to rim: how far from the axis, and y.</summary>
    public static void Staves(this Clay c, Material wood, Vector2 foot, Vector2 low, Vector2 high, Vector2 rim, int staves, float tool = 1)
    {
        const float Round = 0.8f;
        wood = wood.Smooth();
        c.Turned(wood, FormattableString.Invariant($"M0 {foot.Y}L{foot.X} {foot.Y}C{low.X} {low.Y} {high.X} {high.Y} {rim.X} {rim.Y}L0 {rim.Y}Z"), Round);
        var (step, wide, length) = (MathF.Tau / staves, MathF.Tau / staves * Side(0.5f).X, Vector2.Distance(foot, rim));
        for (var i = 0; i < staves; i++)
        {
            var (angle, (sin, cos)) = (i * step, MathF.SinCos((i + 0.5f) * step));
            c.Groove(wood.Lit(-0.5f), 0.36f * tool, [.. Enumerable.Range(-1, 10).Select(at => On(angle + step / 2, at / 8f)),
                new(sin * rim.X, rim.Y - Round, cos * rim.X), new(sin * (rim.X - 6), rim.Y - Round, cos * (rim.X - 6))]);
            c.Carve(wood, wide, length, tool, new Dice(new SKRect(i, foot.Y, staves, rim.Y)), (across, along) => On(angle + across / wide * step, along / length + 0.5f));
        }

        Vector3 On(float angle, float part)
        {
            // The lathe leaves its bodies a little thicker than their outline.
            var ((sin, cos), side) = (MathF.SinCos(angle), Side(part) + new Vector2(Round, 0));
            return new(sin * side.X, side.Y, cos * side.X);
        }

        Vector2 Side(float t) => (1 - t) * (1 - t) * (1 - t) * foot + 3 * t * (1 - t) * (1 - t) * low + 3 * t * t * (1 - t) * high + t * t * t * rim;
    }
}
