using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// The close-ups of the stacks. Each background has its parts below it, the farthest first.
public static partial class Level12Paintings
{
    private static readonly Picnic PicnicView = new();
    private static readonly Cards CardsView = new();
    private static readonly LadderFoot LadderFootView = new();
    private static readonly OwlTable OwlTableView = new();
    private static readonly ReadersDesk ReadersDeskView = new();
    private static readonly CupboardView CupboardView = new();

    /// <summary>Cheese under glass, a book face down, and a corkscrew.</summary>
    public static Painting PicnicBasket { get; } = PicnicView.Background("picnic-basket");

    public static Painting CorkscrewInTheBasket { get; } = PicnicView.Part("corkscrew-in-the-basket", SKRectI.Create(538, 213, 249, 313));

    /// <summary>Cards with names, and one with nobody's.</summary>
    public static Painting CardDrawer { get; } = CardsView.Background("card-drawer");

    public static Painting CardOfNobody { get; } = CardsView.Part("card-of-nobody", SKRectI.Create(416, 351, 454, 327));

    /// <summary>One wheel, and one bare axle.</summary>
    public static Painting LadderFoot { get; } = LadderFootView.Background("ladder-foot");

    public static Painting WheelOnItsAxle { get; } = LadderFootView.Part("wheel-on-its-axle", SKRectI.Create(756, 558, 224, 224));

    public static Painting PoleThatCameAlong { get; } = LadderFootView.Part("pole-that-came-along", SKRectI.Create(523, 30, 235, 761));

    /// <summary>A brass owl with a date stamp in one claw.</summary>
    public static Painting OwlTable { get; } = OwlTableView.Background("owl-table");

    public static Painting OwlItself { get; } = OwlTableView.Part("owl-itself", SKRectI.Create(438, 40, 387, 563));

    public static Painting OwlWithStamp { get; } = OwlTableView.Part("owl-with-stamp", SKRectI.Create(796, 367, 132, 201));

    public static Painting BeadsOfTheOwl { get; } = OwlTableView.Part("beads-of-the-owl", SKRectI.Create(271, 594, 728, 262));

    public static Painting BeadsLeftOver { get; } = OwlTableView.Part("beads-left-over", SKRectI.Create(271, 594, 728, 262));

    public static Painting StampHandedOver { get; } = OwlTableView.Part("stamp-handed-over", SKRectI.Create(534, 549, 209, 307));

    /// <summary>Readers only: a slot for their card, a pad for the stamp, and behind it a round door.</summary>
    public static Painting ReadersDesk { get; } = ReadersDeskView.Background("readers-desk");

    public static Painting CardInTheSlot { get; } = ReadersDeskView.Part("card-in-the-slot", SKRectI.Create(726, 560, 311, 200));

    public static Painting CardStamped { get; } = ReadersDeskView.Part("card-stamped", SKRectI.Create(726, 560, 311, 200));

    public static Painting GateFree { get; } = ReadersDeskView.Part("gate-free", SKRectI.Create(219, 0, 715, 494));

    /// <summary>A narrow door.</summary>
    public static Painting Cupboard { get; } = CupboardView.Background("cupboard");

    public static Painting TubeInTheCupboard { get; } = CupboardView.Part("tube-in-the-cupboard", SKRectI.Create(667, 223, 349, 585));

    public static Painting HookInTheCupboard { get; } = CupboardView.Part("hook-in-the-cupboard", SKRectI.Create(337, 172, 171, 290));

    public static Painting CupboardLeaf { get; } = CupboardView.Part("cupboard-leaf", SKRectI.Create(257, 51, 754, 813));
}
