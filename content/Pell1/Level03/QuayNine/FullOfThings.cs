using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>A picture full of things that lie on each other, seen from above.</summary>
internal abstract class FullOfThings(Mood mood) : Room
{
    protected sealed override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(mood.Shadows, Contrast: 0.2f, Bloom: 0.35f, Corners: 0.4f);

    protected sealed override void Furnish(Scenery s)
    {
        s.Ambient = (mood.Above.Lit(0.1f), mood.Below.Lit(0.1f));
        s.Lamp(620, 160, 700, mood.Lamp, 1, reach: 1500, size: 90);
        Fill(s);
    }

    protected abstract void Fill(Scenery s);

    /// <summary>Things that nobody looks for: what, its middle, how high, how it is turned.</summary>
    protected static void Heap(Scenery s, SKColor? tint,
        params (string Icon, float X, float Y, float Height, float Turn)[] things) =>
        s.OnBack(p =>
    {
        foreach (var (icon, x, y, height, turn) in things)
            p.Put(new Prop(icon) { Turn = turn, Tint = tint }, x, y + height / 2, height, Footing.Lying);
    });

    protected static void Wanted(Scenery s, string name, Prop thing, float x, float y, float height, float turn) =>
        s.ApartBehind(name, () => s.OnBack(p => p.Put(thing with { Turn = turn }, x, y + height / 2, height, Footing.Lying)));
}
