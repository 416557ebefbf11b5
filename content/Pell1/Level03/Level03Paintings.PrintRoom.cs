using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The close-ups of the print room. Each background has its parts below it, the farthest first.
public static partial class Level03Paintings
{
    private static readonly CloseUps.Shredder ShredderView = new();
    private static readonly CloseUps.ShredderMouth ShredderMouthView = new();
    private static readonly CloseUps.TapedBox TapedBoxView = new();
    private static readonly CloseUps.ShortLeg ShortLegView = new();

    /// <summary>The shredder with its bin open.</summary>
    public static Painting Shredder { get; } = ShredderView.Background("shredder");

    /// <summary>The last page, in strips.</summary>
    public static Painting ShredderStrips { get; } = ShredderView.Part("shredder-strips", SKRectI.Create(345, 512, 582, 256));

    /// <summary>The window of the bin.</summary>
    public static Painting ShredderBin { get; } = ShredderView.Part("shredder-bin", SKRectI.Create(326, 416, 608, 448));

    /// <summary>The page that hangs from its mouth.</summary>
    public static Painting ShredderPage { get; } = ShredderView.Part("shredder-page", SKRectI.Create(464, -4, 337, 185));

    /// <summary>Its rollers.</summary>
    public static Painting ShredderMouth { get; } = ShredderMouthView.Background("shredder-mouth");

    /// <summary>The last page, half eaten.</summary>
    public static Painting ShredderMouthPage { get; } = ShredderMouthView.Part("shredder-mouth-page", SKRectI.Create(290, 35, 702, 653));

    /// <summary>The box, open.</summary>
    public static Painting TapedBox { get; } = TapedBoxView.Background("taped-box");

    /// <summary>The cable.</summary>
    public static Painting TapedBoxCable { get; } = TapedBoxView.Part("taped-box-cable", SKRectI.Create(541, 352, 384, 309));

    /// <summary>A hard disk on the cable.</summary>
    public static Painting TapedBoxDisk { get; } = TapedBoxView.Part("taped-box-disk", SKRectI.Create(380, 268, 485, 204));

    /// <summary>Its lid under three layers of tape.</summary>
    public static Painting TapedBoxLid { get; } = TapedBoxView.Part("taped-box-lid", SKRectI.Create(119, 69, 1015, 722));

    /// <summary>Below the table of the press.</summary>
    public static Painting ShortLeg { get; } = ShortLegView.Background("short-leg");

    /// <summary>The disk under the leg.</summary>
    public static Painting ShortLegDisk { get; } = ShortLegView.Part("short-leg-disk", SKRectI.Create(392, 614, 516, 171));

    /// <summary>The folded page instead.</summary>
    public static Painting ShortLegPage { get; } = ShortLegView.Part("short-leg-page", SKRectI.Create(453, 633, 365, 97));

    /// <summary>The short leg.</summary>
    public static Painting ShortLegLeg { get; } = ShortLegView.Part("short-leg-leg", SKRectI.Create(486, 56, 288, 598));
}
