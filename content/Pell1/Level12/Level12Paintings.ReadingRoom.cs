using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// The close-ups of the reading room. Each background has its parts below it, the farthest first.
public static partial class Level12Paintings
{
    private static readonly Umbrellas UmbrellasView = new();
    private static readonly LostProperty LostPropertyView = new();
    private static readonly PigeonholesView PigeonholesView = new();
    private static readonly FernView FernView = new();
    private static readonly CocoaView CocoaView = new();
    private static readonly EightBooks EightBooksView = new();

    /// <summary>Three shut umbrellas, and an open one that has caught the morning.</summary>
    public static Painting UmbrellaStand { get; } = UmbrellasView.Background("umbrella-stand");

    public static Painting UmbrellaFull { get; } = UmbrellasView.Part("umbrella-full", SKRectI.Create(366, 218, 534, 358));

    /// <summary>The drawer of the counter.</summary>
    public static Painting LostProperty { get; } = LostPropertyView.Background("lost-property");

    public static Painting LostPropertyOpen { get; } = LostPropertyView.Part("lost-property-open", SKRectI.Create(-4, -4, 1268, 868));

    /// <summary>Forty holes.</summary>
    public static Painting Pigeonholes { get; } = PigeonholesView.Background("pigeonholes");

    public static Painting EnvelopeForWhoeverTidies { get; } = PigeonholesView.Part("envelope-for-whoever-tidies", SKRectI.Create(510, 405, 239, 159));

    /// <summary>A thirsty fern in a brass pot.</summary>
    public static Painting Fern { get; } = FernView.Background("fern");

    public static Painting FernLeavesUp { get; } = FernView.Part("fern-leaves-up", SKRectI.Create(221, 52, 838, 524));

    public static Painting KeyOnTheMoss { get; } = FernView.Part("key-on-the-moss", SKRectI.Create(543, 419, 196, 88));

    public static Painting FernLeavesDown { get; } = FernView.Part("fern-leaves-down", SKRectI.Create(267, 427, 684, 388));

    /// <summary>A machine that has been told to be quiet.</summary>
    public static Painting CocoaMachine { get; } = CocoaView.Background("cocoa-machine");

    public static Painting CocoaDoorOpen { get; } = CocoaView.Part("cocoa-door-open", SKRectI.Create(488, 438, 300, 364));

    public static Painting CupOfCocoa { get; } = CocoaView.Part("cup-of-cocoa", SKRectI.Create(531, 517, 240, 270));

    public static Painting CoinInTheSlot { get; } = CocoaView.Part("coin-in-the-slot", SKRectI.Create(780, 273, 80, 80));

    /// <summary>An empty board of a shelf.</summary>
    public static Painting EightBooks { get; } = EightBooksView.Background("eight-books");

    public static Painting CardBesideTheBooks { get; } = EightBooksView.Part("card-beside-the-books", SKRectI.Create(1026, 181, 226, 171));
}
