using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    /// <summary>They run along the water of the fountain, which would stand still without them.</summary>
    private Thing FallingDrops()
    {
        const float step = 0.08f;
        var drops = yard.Group("falling drops");
        var looks = Drops.Looks.Select(look => drops.Part(look, 1040, 625)).ToList();
        foreach (var look in looks.Skip(1))
            look.Hidden();
        var falls = drops.Object.Add<Animator>();
        falls.Entry = "falls";
        falls.Clip("falls", step * looks.Count).Looping().Hide(looks[^1], 0).Show(looks[0], 0).Frames(looks, step, step * looks.Count);
        Thing all = drops;
        return all.Hidden();
    }
}

internal static class Drops
{
    private const int Count = 4;

    /// <summary>Where the jets meet the water.</summary>
    private static readonly float[] Ends = [15, 21, 54, 100, 137, 147];

    /// <summary>Each a little further than the one before; the last leads on to the first.</summary>
    public static IReadOnlyList<Painting> Looks { get; } = [.. Enumerable.Range(0, Count).Select(look => Cutout.Of($"fountain-drops-{look}", 166, 126, p =>
    {
        const int perJet = 5;
        foreach (var (jet, end) in Ends.Index())
        {
            var late = jet * 0.37f % 1;
            for (var i = 0; i < perJet; i++)
            {
                var along = (i + (look / (float)Count + late) % 1) / perJet;
                var (from, to) = (At(end, along), At(end, MathF.Min(along + 0.07f, 1)));
                p.Line(from.X, from.Y, to.X, to.Y, new(246, 251, 255), 3.2f);
            }
            var grown = (look / (float)Count + late) % 1;
            using var ring = Paths.Oval(new SKRect(end - 4 - grown * 8, 114 - grown * 2.4f, end + 4 + grown * 8, 117 + grown * 2.4f));
            p.Line(ring, new SKColor(232, 244, 255).Fade(1 - grown), 1.6f);
        }
    }, brightness: 1))];

    /// <summary>Up, and down in a bow.</summary>
    private static SKPoint At(float end, float along) => new(80.5f + (end - 80.5f) * along, 48.5f - 175 * along + 243 * along * along);
}
