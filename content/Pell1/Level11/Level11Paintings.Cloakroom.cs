using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// The close-ups of the cloakroom. Each background has its parts below it, the farthest first.
public static partial class Level11Paintings
{
    private static readonly FurCoat FurCoatView = new();
    private static readonly HatShelf HatShelfView = new();
    private static readonly UmbrellaStand UmbrellaStandView = new();
    private static readonly VioletBag VioletBagView = new();
    private static readonly WallSafe WallSafeView = new();
    private static readonly Portrait PortraitView = new();
    private static readonly CardReader CardReaderView = new();
    private static readonly CoatRail CoatRailView = new();

    /// <summary>A pocket as deep as a sack.</summary>
    public static Painting FurCoat { get; } = FurCoatView.Background("fur-coat");

    public static Painting PocketKnob { get; } = FurCoatView.Part("pocket-knob", SKRectI.Create(519, 316, 237, 147));

    /// <summary>Hats like sleeping cats.</summary>
    public static Painting HatShelf { get; } = HatShelfView.Background("hat-shelf");

    public static Painting ShelfBobbleHat { get; } = HatShelfView.Part("shelf-bobble-hat", SKRectI.Create(394, 385, 440, 479));

    /// <summary>A coat over something. Below it they stand in a row.</summary>
    public static Painting UmbrellaStand { get; } = UmbrellaStandView.Background("umbrella-stand");

    public static Painting CoatOverTheUmbrellas { get; } = UmbrellaStandView.Part("coat-over-the-umbrellas", SKRectI.Create(40, 20, 1199, 844));

    /// <summary>On its clasp five umbrellas without handles, and two empty holes.</summary>
    public static Painting VioletBag { get; } = VioletBagView.Background("violet-bag");

    public static Painting BagStethoscope { get; } = VioletBagView.Part("bag-stethoscope", SKRectI.Create(426, 72, 376, 336));

    public static Painting BagLid { get; } = VioletBagView.Part("bag-lid", SKRectI.Create(-4, -4, 1268, 412));

    public static Painting KnobForDown { get; } = VioletBagView.Part("knob-for-down", SKRectI.Create(394, 644, 152, 152));

    public static Painting KnobForUp { get; } = VioletBagView.Part("knob-for-up", SKRectI.Create(714, 644, 152, 152));

    /// <summary>A round black door without a number, worn bright in the middle.</summary>
    public static Painting WallSafe { get; } = WallSafeView.Background("wall-safe");

    public static Painting SafeTipBox { get; } = WallSafeView.Part("safe-tip-box", SKRectI.Create(404, 337, 555, 353));

    public static Painting SafeDoor { get; } = WallSafeView.Part("safe-door", SKRectI.Create(217, 42, 801, 776));

    public static Painting SafeKnob { get; } = WallSafeView.Part("safe-knob", SKRectI.Create(520, 320, 220, 220));

    public static Painting StethoscopeOnTheSafe { get; } = WallSafeView.Part("stethoscope-on-the-safe", SKRectI.Create(279, 116, 268, 469));

    /// <summary>The founder, painted at seven in the morning.</summary>
    public static Painting Portrait { get; } = PortraitView.Background("portrait");

    /// <summary>A slot and a red dot.</summary>
    public static Painting CardReader { get; } = CardReaderView.Background("card-reader");

    public static Painting CardInTheReader { get; } = CardReaderView.Part("card-in-the-reader", SKRectI.Create(530, 534, 200, 209));

    public static Painting ReaderGreen { get; } = CardReaderView.Part("reader-green", SKRectI.Create(459, 69, 342, 342));

    /// <summary>Four coats before a door, all on the wrong hook.</summary>
    public static Painting CoatRail { get; } = CoatRailView.Background("coat-rail");
}
