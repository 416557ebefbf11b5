using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>What moves in the gorge besides her.</summary>
internal static class RunThings
{
    public const int CloudGrowth = 18;

    private const int CloudSize = 132;

    /// <summary>Steam from the ground up, larger and larger.</summary>
    public static Painting[] Clouds { get; } = [.. Enumerable.Range(1, 3).Select(size => Cutout.Of($"run-cloud-{size}", CloudSize, CloudSize, p =>
        p.PutAt(GorgeClay.Cloud.Seen(size * 100, 0), CloudSize / 2f, CloudSize / 2f, size * CloudGrowth / 11f, Footing.Free), brightness: 1))];

    public static Painting Vent { get; } = Cutout.Of("run-vent", 170, 60, p => p.PutAt(GorgeClay.Vent.Seen(0, 24), 85, 42, 2.1f, Footing.Free), brightness: 1);

    public static Painting SmallVent { get; } = Cutout.Of("run-small-vent", 120, 46, p => p.PutAt(GorgeClay.Vent.Seen(0, 24), 60, 34, 1.5f, Footing.Free), brightness: 1);

    public static Painting Stone { get; } = Cutout.Of("run-stone", 120, 70, p => p.PutAt(GorgeClay.Boulder, 60, 70, 2.5f, Footing.Free), brightness: 1);

    public static Painting Pebble { get; } = Cutout.Of("run-pebble", 20, 20, p => p.Ball(10, 10, 6, new(new(170, 100, 104), Grain.Stone)), brightness: 1);

    public static Painting Dust { get; } = Cutout.Of("run-dust", 80, 80, p => p.PutAt(GorgeClay.Cloud.Seen(40, 0), 40, 40, 2, Footing.Free), brightness: 0.9f);

    public static Painting Thread { get; } = Cutout.Of("run-thread", 24, 120, p =>
    {
        p.Line(12, 0, 12, 104, new(236, 226, 204), 2.4f);
        using var knot = Paths.Circle(12, 106, 5);
        p.Form(knot, new(new(226, 206, 170), Grain.Cloth), 1.4f);
    }, brightness: 1);

    public static Painting HerShadow { get; } = Cutout.Of("run-her-shadow", 90, 24, p =>
    {
        using var shadow = Paths.Oval(new SKRect(12, 6, 78, 18));
        p.SoftFill(shadow, new SKColor(50, 20, 60).Fade(0.66f), 4);
    }, brightness: 1);

    public static Painting Shadow { get; } = Cutout.Of("run-shadow", 130, 34, p =>
    {
        using var shadow = Paths.Oval(new SKRect(14, 8, 116, 26));
        p.SoftFill(shadow, new SKColor(50, 20, 60).Fade(0.72f), 5);
    }, brightness: 1);

    /// <summary>It sits, and waves to and fro.</summary>
    public static Painting[] Marmots { get; } = [Marmot(0, Kit.Marmot.AtTheRim, 0), Marmot(1, Kit.Marmot.Waving, -7), Marmot(2, Kit.Marmot.Waving, 7)];

    private static Painting Marmot(int number, Sculpture marmot, float turn) => Cutout.Of($"run-marmot-{number}", 110, 110, p =>
    {
        using var tilted = p.At(55, 108, turn);
        p.PutAt(marmot.Seen(-20), 0, 0, 1.6f, Footing.Free);
    }, brightness: 1);
}
