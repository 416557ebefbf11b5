using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Quorl's bowler, with its red ribbon: as he wears it, and as he signs what is his.</summary>
internal static class Bowlers
{
    private const string Outline = "M-44 0C-36 -8 -30 -6 -26 -8C-26 -34 -16 -42 0 -42C16 -42 26 -34 26 -8C30 -6 36 -8 44 0C30 6 -30 6 -44 0Z";

    public static Figure Hat { get; } = new(new SKRect(-92, -88, 92, 10), p =>
    {
        var felt = new Material(new(64, 52, 66), Grain.Cloth, 0.8f, 0.6f, 0.15f);
        p.Form(Paths.Parse(Outline, 0, 0, 2.05f), felt, 4, 4);
        p.Form("M-54 -18C-20 -10 20 -10 54 -18L54 -34C20 -26 -20 -26 -54 -34Z", Material.Velvet.Of(new(168, 52, 54)), 1.5f);
    });

    /// <summary>Painted on luggage.</summary>
    public static void Sign(Painter p, float x, float foot, float scale)
    {
        using var hat = Paths.Parse(Outline, x, foot, scale);
        p.Fill(hat, new(44, 34, 46));
        p.Line(x - 25 * scale, foot - 11 * scale, x + 25 * scale, foot - 11 * scale, new(180, 60, 60), 5 * scale);
    }
}
