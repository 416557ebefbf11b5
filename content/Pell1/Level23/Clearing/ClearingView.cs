using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A place of the clearing, seen from near, and the green dusk behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the clearing lies behind its middle.</param>
internal abstract class ClearingView(float x, float y, float centimetre, float above = 12, float far = 180, float nearer = 2.2f) : SmallSet(Light, centimetre, above, far)
{
    /// <summary>Firelight in a wood that is still green.</summary>
    public static readonly Mood Light = new(new(172, 188, 178), new(150, 162, 150), new(255, 214, 160), new(14, 46, 56), 0.9f);

    protected override void Behind(Painter p)
    {
        ClearingRoom.Behind(p, x, y, nearer);
        p.Fill(Whole, new SkiaSharp.SKColor(14, 52, 60).Fade(0.4f));
    }

    /// <summary>Moss with grass on it; the picture ends before it does.</summary>
    protected static void Meadow(Set set, float y, float wide, float deep, int tufts = 46, float high = 7) => set.Shape(c =>
    {
        c.Block(ClearingClay.Moss.Lit(0.16f), new(0, y + 20, 0), new(wide, 40, deep), 1);
        c.Grass(new(0, y, -deep * 0.46f), wide * 0.96f, deep * 0.06f, tufts * 2, high * 2);         // hides where it ends
        c.Grass(new(0, y, -deep * 0.26f), wide * 0.9f, deep * 0.3f, tufts, high * 1.2f);
        c.Grass(new(0, y, deep * 0.36f), wide * 0.9f, deep * 0.2f, tufts / 2, high);
    });
}
