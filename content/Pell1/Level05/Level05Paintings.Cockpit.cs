using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

// The close-ups of the cockpit. Each background has its parts below it, the farthest first.
public static partial class Level05Paintings
{
    private static readonly HoodedStand HoodedStandView = new();
    private static readonly LogCase LogCaseView = new();
    private static readonly Tray TrayView = new();
    private static readonly MicroscopeView MicroscopeView = new();
    private static readonly Crystals CrystalsView = new();
    private static readonly Glint GlintBehindTheFootView = new();
    private static readonly HoneyCabinet HoneyCabinetView = new();

    /// <summary>A stand before the sky.</summary>
    public static Painting HoodedStand { get; } = HoodedStandView.Background("hooded-stand");

    public static Painting HoodedStandHood { get; } = HoodedStandView.Part("hooded-stand-hood", SKRectI.Create(124, 69, 1048, 795));

    /// <summary>The little scale.</summary>
    public static Painting LogCase { get; } = LogCaseView.Background("log-case");

    public static Painting LogCasePage { get; } = LogCaseView.Part("log-case-page", SKRectI.Create(203, 158, 866, 485));

    public static Painting LogCaseGlass { get; } = LogCaseView.Part("log-case-glass", SKRectI.Create(162, 99, 936, 569));

    /// <summary>Cotton wool.</summary>
    public static Painting Tray { get; } = TrayView.Background("tray");

    public static Painting TraySlide { get; } = TrayView.Part("tray-slide", SKRectI.Create(157, 335, 553, 288));

    public static Painting TrayEyepiece { get; } = TrayView.Part("tray-eyepiece", SKRectI.Create(730, 310, 255, 225));

    /// <summary>The microscope.</summary>
    public static Painting Microscope { get; } = MicroscopeView.Background("microscope");

    public static Painting MicroscopeEyepiece { get; } = MicroscopeView.Part("microscope-eyepiece", SKRectI.Create(672, -3, 108, 132));

    public static Painting MicroscopeSlide { get; } = MicroscopeView.Part("microscope-slide", SKRectI.Create(480, 523, 223, 82));

    public static Painting MicroscopeKey { get; } = MicroscopeView.Part("microscope-key", SKRectI.Create(700, 320, 200, 160));

    public static Painting MicroscopeLamp { get; } = MicroscopeView.Part("microscope-lamp", SKRectI.Create(666, 526, 428, 338));

    /// <summary>Honey from very near.</summary>
    public static Painting Crystals { get; } = CrystalsView.Background("crystals");

    /// <summary>Behind the foot of the microscope.</summary>
    public static Painting GlintBehindTheFoot { get; } = GlintBehindTheFootView.Background("glint-behind-the-foot");

    public static Painting GlintKey { get; } = GlintBehindTheFootView.Part("glint-key", SKRectI.Create(609, 439, 327, 268));

    /// <summary>Honey, for science.</summary>
    public static Painting HoneyCabinet { get; } = HoneyCabinetView.Background("honey-cabinet");

    public static Painting Honey1 { get; } = HoneyCabinetView.Part("honey-1", SKRectI.Create(108, 519, 221, 345));

    public static Painting Honey2 { get; } = HoneyCabinetView.Part("honey-2", SKRectI.Create(397, 519, 218, 345));

    public static Painting Honey3 { get; } = HoneyCabinetView.Part("honey-3", SKRectI.Create(666, 519, 248, 345));

    public static Painting Honey4 { get; } = HoneyCabinetView.Part("honey-4", SKRectI.Create(932, 519, 285, 345));

    public static Painting HoneyDoor { get; } = HoneyCabinetView.Part("honey-door", SKRectI.Create(-4, -4, 1268, 868));
}
