using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The six flags of the Silence: on her line, and on the wheels of a sea chest. They differ in pattern, not only in colour.</summary>
internal enum ShipFlag { Ball, Cross, Stripes, Checks, Half, Star }

internal static class ShipFlags
{
    private static readonly SKColor White = new(232, 224, 202), Red = new(198, 52, 46), Blue = new(48, 86, 150), Yellow = new(232, 184, 66), Black = new(48, 42, 58), Green = new(56, 126, 92);

    /// <summary>Of cloth, as wide as 24 and as high as 17 units, about its middle. It faces the viewer.</summary>
    public static void Flag(this Clay c, ShipFlag flag)
    {
        Material Of(SKColor colour) => Makings.Cloth(colour);
        void Patch(SKColor colour, float x, float y, float wide, float high, float z = 0.5f) => c.Block(Of(colour), new(x, y, z), new(wide, high, 1), 0.2f);
        c.Block(Of(flag switch { ShipFlag.Cross => Blue, ShipFlag.Checks or ShipFlag.Half => Yellow, ShipFlag.Star => Green, _ => White }), default, new(24, 17, 1.2f), 0.4f);
        switch (flag)
        {
            case ShipFlag.Ball:
                c.Ball(Of(Red), new(0, 0, 0.6f), new System.Numerics.Vector3(5.4f, 5.4f, 0.7f));
                break;
            case ShipFlag.Cross:
                Patch(White, 0, 0, 4.6f, 16.8f);
                Patch(White, 0, 0, 23.8f, 4.6f, 0.6f);
                break;
            case ShipFlag.Stripes:
                foreach (var y in new[] { -6.8f, 0, 6.8f })
                    Patch(Red, 0, y, 23.8f, 3.4f);
                break;
            case ShipFlag.Checks:
                for (var i = 0; i < 12; i++)
                    if ((i % 4 + i / 4) % 2 == 0)
                        Patch(Black, i % 4 * 6 - 9, i / 4 * 5.6f - 5.6f, 6, 5.6f);
                break;
            case ShipFlag.Half:
                Patch(Blue, 6, 0, 11.8f, 16.8f);
                break;
            case ShipFlag.Star:
                using (c.At(0, 0.4f, 0.6f))
                    c.Cut(Of(White), "M0 -7L1.9 -2.4L6.8 -2.2L3 0.9L4.3 5.7L0 3L-4.3 5.7L-3 0.9L-6.8 -2.2L-1.9 -2.4Z", 1, 0.2f);
                break;
        }
    }

    /// <summary>The same, for a wheel or a page.</summary>
    public static void Flag(this Painter p, ShipFlag flag, float x, float y, float wide) => p.PutAt(Looks[(int)flag], x, y, wide / 24, Footing.Lying);

    private static readonly Sculpture[] Looks = [.. Enum.GetValues<ShipFlag>().Select(flag => new Sculpture(c => c.Flag(flag)).Seen(0, 0))];
}
