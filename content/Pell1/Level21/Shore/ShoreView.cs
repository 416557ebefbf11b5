using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A place of the shore, seen from near: sand in the noon, and the rest of it out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class ShoreView(float x, float y, float centimetre, float above, float far) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(186, 190, 216), new(172, 164, 186), new(255, 226, 178), new(62, 58, 118));

    protected override void Behind(Painter p)
    {
        ShoreRoom.Behind(p, x, y);
        p.Recede(Whole, new SKColor(96, 108, 160), 0.2f);
    }

    /// <summary>Sand with its waves, a shell here and there.</summary>
    /// <param name="level">How far below the middle of the picture it lies.</param>
    protected static void Beach(Set set, float level, float wide, float deep, float middle = 0) => set.Shape(c =>
    {
        c.Block(ShoreClay.Sand, new(0, level + 10, middle), new(wide, 20, deep), 2);
        for (var i = 0; i < 15; i++)
        {
            var at = i * 0.618f % 1 - 0.5f;
            c.Ball(ShoreClay.Sand, new(at * wide * 0.9f, level + 1, middle + (i * 0.367f % 1 - 0.5f) * deep * 0.86f), new Vector3(wide * 0.09f, 1.6f + i % 3 * 0.8f, deep * 0.08f), 1.6f);
        }
        for (var i = 0; i < 9; i++)         // where it ends are dunes
            c.Ball(ShoreClay.Sand, new((i / 8f - 0.5f) * wide, level + 3, middle - deep / 2 + 4), new Vector3(wide * 0.1f, 6 + i * 5 % 4 * 1.7f, 12), 5);
        for (var i = 0; i < 14; i++)
            c.Ball(i % 3 == 0 ? ShoreClay.Chalk : ShoreClay.Stone, new((i * 0.618f % 1 - 0.5f) * wide * 0.7f, level - 0.6f, middle + (i * 0.41f % 1 - 0.4f) * deep * 0.8f), new Vector3(1.4f, 0.9f, 1.1f) * (0.7f + i % 3 * 0.3f));
    });
}

/// <summary>A thing of the shore on a spread towel.</summary>
internal abstract class ShoreTowel() : ShoreView(900, 930, centimetre: 14, above: 48, far: 170)
{
    /// <summary>How far below the middle of the picture it lies.</summary>
    protected const float Top = 10;

    protected abstract void Lay(Set set);

    protected sealed override void Build(Set set)
    {
        Beach(set, Top + 3, 260, 190, -30);
        set.Shape(c =>
        {
            for (var i = 0; i < 11; i++)
                c.Block(Makings.Cloth(i % 2 == 0 ? new(236, 228, 210) : new(92, 148, 196)), new(-40 + i * 8, Top + 0.8f, 0), new(8.4f, 1.8f, 56 + i % 3), 0.7f, i == 0 ? 0 : 0.3f);
        });
        set.Put(Finds.Shell, -52, Top + 2, -20, 30);
        set.Put(Finds.Lotion, 50, Top + 2, -18, -20, scale: 0.8f);
        Lay(set);
    }
}
