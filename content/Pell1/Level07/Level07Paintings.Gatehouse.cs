/*
 * Names the paintings of the gatehouse's close-ups, from the wool basket to the sheep picture,
 * with a rectangle for each part. Every close-up has one private view object, declared above the
 * properties that ask it for a background or a part, because static fields are set from top to
 * bottom. Reader, PorterWindow and SheepPicture are also classes of this namespace with paintings
 * of their own; the scene methods that build those close-ups read the classes, not these
 * properties.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The close-ups of the gatehouse. Each background has its parts below it, the farthest first.
public static partial class Level07Paintings
{
    private static readonly CloseUps.Basket BasketView = new();
    private static readonly CloseUps.EarBox EarBoxView = new();
    /// <summary>
    /// The CloseUps prefix is needed: without it, Reader would mean the class of this namespace.
    /// The same holds for PorterWindow and SheepPicture.
    /// </summary>
    private static readonly CloseUps.Reader ReaderView = new();
    private static readonly CloseUps.DrippingTap TapView = new();
    private static readonly CloseUps.PorterWindow PorterWindowView = new();
    private static readonly CloseUps.SheepPicture SheepPictureView = new();

    /// <summary>Wool in four colours.</summary>
    public static Painting Basket { get; } = BasketView.Background("basket");

    public static Painting BasketWool { get; } = BasketView.Part("basket-wool", SKRectI.Create(489, 299, 340, 264));

    /// <summary>Wheels behind a shutter.</summary>
    public static Painting EarBox { get; } = EarBoxView.Background("ear-box");

    /// <summary>
    /// The index is the ear's place from left to right and must match BoxEarDown, so that one
    /// number picks both states of an ear.
    /// </summary>
    internal static IReadOnlyList<Painting> BoxEarUp { get; } =
    [
        EarBoxView.Part("box-ear-up-0", SKRectI.Create(257, 79, 136, 195)),
        EarBoxView.Part("box-ear-up-1", SKRectI.Create(472, 74, 135, 195)),
        EarBoxView.Part("box-ear-up-2", SKRectI.Create(672, 74, 136, 195)),
        EarBoxView.Part("box-ear-up-3", SKRectI.Create(872, 74, 136, 195)),
    ];

    /// <summary>
    /// Folded ears are about 107 high instead of 195 and start roughly 110 lower, so each needs its
    /// own rectangle.
    /// </summary>
    internal static IReadOnlyList<Painting> BoxEarDown { get; } =
    [
        EarBoxView.Part("box-ear-down-0", SKRectI.Create(262, 182, 155, 107)),
        EarBoxView.Part("box-ear-down-1", SKRectI.Create(466, 189, 154, 107)),
        EarBoxView.Part("box-ear-down-2", SKRectI.Create(669, 190, 153, 106)),
        EarBoxView.Part("box-ear-down-3", SKRectI.Create(869, 190, 153, 107)),
    ];

    public static Painting EarShutter { get; } = EarBoxView.Part("ear-shutter", SKRectI.Create(288, 384, 684, 408));

    /// <summary>A slot, as thin as a card.</summary>
    public static Painting Reader { get; } = ReaderView.Background("reader");

    public static Painting ReaderCard { get; } = ReaderView.Part("reader-card", SKRectI.Create(420, 325, 427, 174));

    /// <summary>
    /// Covers the card from y = 406 down to its end at 499, because it comes after it.
    /// </summary>
    public static Painting ReaderFlap { get; } = ReaderView.Part("reader-flap", SKRectI.Create(356, 406, 548, 172));

    /// <summary>A tap over a stone sink.</summary>
    public static Painting Tap { get; } = TapView.Background("tap");

    public static Painting TapDrop { get; } = TapView.Part("tap-drop", SKRectI.Create(662, 417, 48, 72));

    /// <summary>
    /// Encloses the whole rectangle of the drop and lies in front, so the wool hides the drop.
    /// </summary>
    public static Painting TapWool { get; } = TapView.Part("tap-wool", SKRectI.Create(588, 388, 172, 358));

    /// <summary>Frosted glass, and a slot below it.</summary>
    public static Painting PorterWindow { get; } = PorterWindowView.Background("porter-window");

    public static Painting PorterAsleep { get; } = PorterWindowView.Part("porter-asleep", SKRectI.Create(301, 104, 658, 500));

    /// <summary>
    /// Narrower than the sleeper, but both end at y = 604, so he stays on one level when the two
    /// are swapped.
    /// </summary>
    public static Painting PorterTurned { get; } = PorterWindowView.Part("porter-turned", SKRectI.Create(320, 124, 601, 480));

    /// <summary>
    /// Its centre is (630, 348), the point where the glass has its hole.
    /// </summary>
    public static Painting SpeakingRing { get; } = PorterWindowView.Part("speaking-ring", SKRectI.Create(552, 270, 156, 156));

    public static Painting PorterBreath { get; } = PorterWindowView.Part("porter-breath", SKRectI.Create(802, 92, 212, 218));

    public static Painting PortersCard { get; } = PorterWindowView.Part("porters-card", SKRectI.Create(781, 639, 254, 177));

    public static Painting TicklingFeather { get; } = PorterWindowView.Part("tickling-feather", SKRectI.Create(670, 259, 229, 123));

    /// <summary>
    /// Reaches 4 above and 4 below the pane, which runs from 60 to 600.
    /// </summary>
    public static Painting PorterSneezes { get; } = PorterWindowView.Part("porter-sneezes", SKRectI.Create(292, 56, 627, 548));

    /// <summary>A meadow of wool, and a fence.</summary>
    public static Painting SheepPicture { get; } = SheepPictureView.Background("sheep-picture");

    /// <summary>
    /// All three kinds share one rectangle, so the same path of offsets fits each of them.
    /// </summary>
    internal static IReadOnlyList<Painting> FeltSheep { get; } =
    [
        SheepPictureView.Part("felt-sheep-0", SKRectI.Create(127, 479, 247, 165)),
        SheepPictureView.Part("felt-sheep-1", SKRectI.Create(127, 479, 247, 165)),
        SheepPictureView.Part("felt-sheep-2", SKRectI.Create(127, 479, 247, 165)),
    ];

    public static Painting SheepCord { get; } = SheepPictureView.Part("sheep-cord", SKRectI.Create(1050, 46, 128, 628));
}
