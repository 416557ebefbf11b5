using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// What the things of the bar show when they are looked at.
public static partial class Level11Paintings
{
    private static readonly ThingPanel VelvetView = new();

    /// <summary>Dark velvet: they lie on it.</summary>
    public static Painting Velvet { get; } = VelvetView.Background("velvet");

    public static Painting PanelBurner { get; } = VelvetView.Part("panel-burner", SKRectI.Create(280, 268, 617, 511));

    public static Painting PanelSpoonOfWax { get; } = VelvetView.Part("panel-spoon-of-wax", SKRectI.Create(430, 246, 520, 129));

    /// <summary>Its wheels dressed like the founder.</summary>
    public static Painting PanelTipBox { get; } = VelvetView.Part("panel-tip-box", SKRectI.Create(163, 165, 948, 602));

    public static Painting PanelTipBoxAsFound { get; } = VelvetView.Part("panel-tip-box-as-found", SKRectI.Create(163, 165, 948, 602));

    public static Painting PanelTinOpen { get; } = VelvetView.Part("panel-tin-open", SKRectI.Create(196, 126, 868, 638));

    public static Painting PanelStaffCard { get; } = VelvetView.Part("panel-staff-card", SKRectI.Create(366, 272, 536, 376));

    public static Painting PanelCardFront { get; } = VelvetView.Part("panel-card-front", SKRectI.Create(386, 66, 488, 728));

    public static Painting PanelCardBack { get; } = VelvetView.Part("panel-card-back", SKRectI.Create(326, 46, 608, 768));

    public static Painting PanelDrawingFolded { get; } = VelvetView.Part("panel-drawing-folded", SKRectI.Create(318, 203, 650, 517));

    public static Painting PanelFourSwallows { get; } = VelvetView.Part("panel-four-swallows", SKRectI.Create(136, 40, 1004, 804));

    public static Painting PanelHat { get; } = VelvetView.Part("panel-hat", SKRectI.Create(196, 100, 658, 712));

    public static Painting PanelBobble { get; } = VelvetView.Part("panel-bobble", SKRectI.Create(366, 92, 308, 308));

    public static Painting PanelWool { get; } = VelvetView.Part("panel-wool", SKRectI.Create(373, 131, 718, 660));

    public static Painting PanelKnob { get; } = VelvetView.Part("panel-knob", SKRectI.Create(770, 385, 248, 277));

    public static Painting PanelMirror { get; } = VelvetView.Part("panel-mirror", SKRectI.Create(150, 190, 960, 480));

    public static Painting PanelNailFile { get; } = VelvetView.Part("panel-nail-file", SKRectI.Create(232, 307, 314, 254));

    public static Painting PanelCarBelly { get; } = VelvetView.Part("panel-car-belly", SKRectI.Create(84, 146, 1110, 648));

    internal static IReadOnlyList<Painting> PanelBatteries { get; } =
    [
        VelvetView.Part("panel-battery-1", SKRectI.Create(413, 320, 178, 317)),
        VelvetView.Part("panel-battery-2", SKRectI.Create(675, 319, 178, 316)),
    ];

    public static Painting PanelCarLid { get; } = VelvetView.Part("panel-car-lid", SKRectI.Create(376, 262, 525, 445));

    public static Painting PanelToyCar { get; } = VelvetView.Part("panel-toy-car", SKRectI.Create(203, 218, 871, 496));

    public static Painting PanelBody { get; } = VelvetView.Part("panel-body", SKRectI.Create(543, 129, 188, 704));

    internal static IReadOnlyList<Painting> PanelWings { get; } =
    [
        VelvetView.Part("panel-wing-1", SKRectI.Create(53, 164, 535, 237)),
        VelvetView.Part("panel-wing-2", SKRectI.Create(677, 159, 540, 236)),
        VelvetView.Part("panel-wing-3", SKRectI.Create(176, 383, 412, 154)),
        VelvetView.Part("panel-wing-4", SKRectI.Create(673, 378, 417, 154)),
    ];

    public static Painting PanelOpenBack { get; } = VelvetView.Part("panel-open-back", SKRectI.Create(578, 325, 104, 123));

    public static Painting PanelMainspring { get; } = VelvetView.Part("panel-mainspring", SKRectI.Create(587, 339, 83, 95));

    public static Painting PanelBackFlap { get; } = VelvetView.Part("panel-back-flap", SKRectI.Create(573, 321, 118, 136));

    public static Painting PanelWaxInTheEye { get; } = VelvetView.Part("panel-wax-in-the-eye", SKRectI.Create(578, 167, 104, 104));

    public static Painting PanelDragonfly { get; } = VelvetView.Part("panel-dragonfly", SKRectI.Create(53, 129, 1164, 704));
}
