using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A place at the end of the land, seen from near, and the morning behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the marsh lies behind its middle.</param>
internal abstract class MarshView(float x, float y, float centimetre, float above = 12, float far = 180, float nearer = 2.2f) : SmallSet(Light, centimetre, above, far)
{
    /// <summary>Silver, with a little rose in it.</summary>
    public static readonly Mood Light = new(new(180, 180, 204), new(152, 142, 168), new(255, 222, 200), new(58, 50, 108), 0.95f);

    /// <summary>The room without what is seen from near.</summary>
    protected virtual Painting Room => MarshRoom.Ground;

    protected override void Behind(Painter p)
    {
        p.BlurredAround(Room, x, y, nearer);
        p.Fill(Whole, new SKColor(58, 62, 116).Fade(0.42f));      // what is near is lighter than the morning
    }
}

/// <summary>Two boards over two fish crates. Whoever works here looks at the sun.</summary>
internal abstract class DriftTable() : MarshView(860, 420, centimetre: 14, above: 32, far: 170)
{
    /// <summary>How far below the middle of the picture the boards lie.</summary>
    protected const float Top = 14;

    protected abstract void Lay(Set set);

    protected sealed override void Build(Set set)
    {
        set.Boards(MarshClay.Grey.Lit(-0.06f) with { Carved = 1 }, 0, Top, 2, 150, 78, 4, 4);
        set.Shape(c =>
        {
            foreach (var (x, z) in new[] { (-66f, -24f), (-66, 22), (67, -20), (66, 26) })
                c.Ball(MarshClay.Rust, new(x, Top - 0.2f, z), new Vector3(1.5f, 0.8f, 1.5f));
        });
        set.Put(Finds.Shell, -46, Top, -22, 30, scale: 0.7f);
        set.Put(Finds.Binoculars, 47, Top, -20, 30, scale: 0.8f);
        Lay(set);
    }
}
