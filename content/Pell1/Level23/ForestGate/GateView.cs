using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A place before the forest gate, seen from near, by the light of lanterns.</summary>
/// <param name="x">With <paramref name="y"/>: which place before the gate lies behind its middle.</param>
internal abstract class GateView(float x, float y, float centimetre, float above = 12, float far = 180, float nearer = 2.2f) : SmallSet(Light, centimetre, above, far)
{
    public static readonly Mood Light = new(new(164, 146, 186), new(140, 120, 156), new(255, 206, 150), new(38, 18, 66), 0.95f);

    protected override void Behind(Painter p)
    {
        ForestGateRoom.Behind(p, x, y, nearer);
        p.Fill(Whole, new SKColor(44, 22, 74).Fade(0.36f));
    }

    protected static void Meadow(Set set, float y, float wide, float deep, float high = 7) => set.Shape(c =>
    {
        c.Block(ForestGateClay.Moss.Lit(0.1f), new(0, y + 20, 0), new(wide, 40, deep), 1);
        c.Grass(new(0, y, -deep * 0.46f), wide * 0.96f, deep * 0.06f, 130, high * 2, ForestGateClay.Leafy);
        c.Grass(new(0, y, -deep * 0.2f), wide * 0.9f, deep * 0.3f, 60, high * 1.2f, ForestGateClay.Leafy);
        c.Grass(new(0, y, deep * 0.36f), wide * 0.9f, deep * 0.2f, 30, high, ForestGateClay.Leafy);
    });
}
