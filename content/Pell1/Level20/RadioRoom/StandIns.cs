using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

// What the ticket hall, the tube post and the storm machine need of other rooms. This file goes when those rooms are here: their classes have these names.

internal abstract class RadioView(float x, float y, float centimetre, float above = 8, float far = 180) : SmallSet(ScreenRoom.Near, centimetre, above, far)
{
    protected override void Behind(Painter p)
    {
        p.Fill(Whole, new SkiaSharp.SKColor(34, 76, 66));
        p.Glow(x, y, 700, new(120, 190, 150), 0.1f);
    }
}

internal static class ScreenRoom
{
    public static readonly Mood Near = new(new(150, 184, 170), new(120, 148, 142), new(255, 212, 150), new(18, 46, 60), 0.9f);
}

internal static class RadioClay
{
    public static readonly Material
        Bakelite = Glaze(new(128, 68, 46)), Bottle = Glaze(new(52, 116, 94)), Ivory = Glaze(new(232, 222, 194)), Signal = Glaze(new(214, 62, 50)), Steel = Makings.Steel.Of(new(136, 160, 156));
}

internal static class RadioFinds
{
    public static Sculpture Patch { get; } = new(c =>
    {
        c.Turned(Glaze(new(206, 58, 50)).Lit(0.26f), "M0 0L5 0L5.4 -0.8L4.8 -1.4L0 -1.6Z", 0.3f);
        c.Hoop(Glaze(new(206, 58, 50)).Lit(-0.2f), -1.5f, 4, 0.24f);
    });
}

internal static class PlatformFinds
{
    public static Sculpture Globe { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L5.4 0L5.4 -2L6.2 -2.4L6.2 -4L0 -4Z", 0.4f);
        c.Ball(Material.Glass.Of(new(196, 222, 246)) with { Clear = 0.6f, Gloss = 1 }, new(0, -15, 0), 12);
    });
}

internal static class VaultClay
{
    public static Sculpture Valve { get; } = new(c =>
    {
        c.Turned(Glaze(new(70, 56, 96)), "M0 -1.6L3.3 -1.6L3.6 -4.6L0 -4.6Z", 0.4f);
        c.Turned(Material.Glass, "M0 -4.4L3 -4.4C4.4 -7 4.4 -11 2.4 -13L0.6 -14.4L0 -14.4Z", 0.3f);
    });
}

internal static class StationPlates
{
    public static Sculpture Reed { get; } = Of("reed");

    public static Sculpture Of(string sign) => new(c =>
    {
        using var up = c.At(0, -8, 0);
        Material blue = Glaze(new(56, 78, 108));
        c.Block(blue, default, new(30, 16, 1.4f), 1.6f);
        c.Block(Glaze(new(228, 226, 218)), new(0, 0, 0.5f), new(28, 14, 1.4f), 1.3f);
        c.Sign(blue, sign, new(0, 0, 1.2f), 11, 0.6f);
        foreach (var x in new[] { -11.6f, 11.6f })
            c.Ball(Brass, new(x, 0, 1.3f), 1.1f);
    });
}
