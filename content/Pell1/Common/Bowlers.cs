using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Quorl's bowler, with its red ribbon: as he wears it, and as he signs what is his.</summary>
internal static class Bowlers
{
    private static readonly Material Ribbon = Makings.Cloth(new(168, 48, 50));

    private const string Outline = "M-44 0C-36 -8 -30 -6 -26 -8C-26 -34 -16 -42 0 -42C16 -42 26 -34 26 -8"
        + "C30 -6 36 -8 44 0C30 6 -30 6 -44 0Z";

    public static Sculpture Hat { get; } = new(c =>
    {
        var felt = new Material(new(58, 50, 66), Grain.Cloth, 1, 0.7f, 0.2f);
        c.Turned(felt, "M0 -1L12.6 -1L12.8 -7C12.4 -14.6 7 -17.4 0 -17.4Z", 0.6f);
        c.Turned(felt, "M0 -0.6L15 -0.6L19 -2.6L20 -4.4L20.6 -3.4L18.6 -0.6L14 0L0 0Z", 0.5f, join: 0.8f);
        c.Turned(Ribbon, "M0 -1.6L13.4 -1.6L13.4 -5.4L0 -5.4Z", 0.3f);
        c.Bow(Ribbon, new(-9.6f, -3.6f, 9.8f), 3.4f, turn: -44);
    });

    /// <summary>Embossed, about twice as wide as its size. It faces the viewer and stands on (0, 0).</summary>
    public static void BowlerSign(this Clay c, float size)
    {
        using var scaled = c.At(0, 0, 0, scale: size / 44);
        c.Cut(Makings.Dark, Outline, 10, 3);
        c.Cut(Ribbon, "M-27 -8L27 -8L27 -17L-27 -17Z", 14, 2);
    }

    /// <summary>Painted on luggage.</summary>
    public static void Sign(Painter p, float x, float foot, float scale)
    {
        using var hat = Paths.Parse(Outline, x, foot, scale);
        p.Fill(hat, new(44, 34, 46));
        p.Line(x - 25 * scale, foot - 11 * scale, x + 25 * scale, foot - 11 * scale, new(180, 60, 60), 5 * scale);
    }
}
