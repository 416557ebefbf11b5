using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// Two pictures full of things, and eight wanted ones in each.
public static partial class Level03Paintings
{
    private static readonly InTheCrate InTheCrateView = new();
    private static readonly InTheBag InTheBagView = new();

    /// <summary>Wood wool, brass, and a steamer in pieces.</summary>
    public static Painting InTheCrate { get; } = InTheCrateView.Background("in-the-crate");

    public static Painting CrateHull { get; } = InTheCrateView.Part("crate-hull", SKRectI.Create(1034, 617, 446, 206));

    public static Painting CrateFunnel { get; } = InTheCrateView.Part("crate-funnel", SKRectI.Create(817, 286, 162, 122));

    public static Painting CrateMast { get; } = InTheCrateView.Part("crate-mast", SKRectI.Create(301, 241, 145, 176));

    public static Painting CrateAnchor { get; } = InTheCrateView.Part("crate-anchor", SKRectI.Create(1725, 450, 117, 150));

    public static Painting CrateWheelhouse { get; } = InTheCrateView.Part("crate-wheelhouse", SKRectI.Create(365, 754, 213, 161));

    public static Painting CratePropeller { get; } = InTheCrateView.Part("crate-propeller", SKRectI.Create(1220, 308, 120, 115));

    public static Painting CrateLifebuoy { get; } = InTheCrateView.Part("crate-lifebuoy", SKRectI.Create(602, 104, 120, 115));

    public static Painting CrateFlag { get; } = InTheCrateView.Part("crate-flag", SKRectI.Create(1617, 884, 125, 157));

    /// <summary>Grandfather's bag from above.</summary>
    public static Painting InTheBag { get; } = InTheBagView.Background("in-the-bag");

    public static Painting BagGrip { get; } = InTheBagView.Part("bag-grip", SKRectI.Create(812, 357, 141, 91));

    public static Painting BagBarrel { get; } = InTheBagView.Part("bag-barrel", SKRectI.Create(378, 200, 296, 185));

    public static Painting BagSpring { get; } = InTheBagView.Part("bag-spring", SKRectI.Create(928, 224, 184, 151));

    public static Painting BagFeathers { get; } = InTheBagView.Part("bag-feathers", SKRectI.Create(175, 764, 139, 162));

    public static Painting BagStrap { get; } = InTheBagView.Part("bag-strap", SKRectI.Create(1436, 592, 257, 193));

    public static Painting BagGlass { get; } = InTheBagView.Part("bag-glass", SKRectI.Create(479, 723, 160, 134));

    public static Painting BagLock { get; } = InTheBagView.Part("bag-lock", SKRectI.Create(1427, 413, 122, 140));

    public static Painting BagSandwich { get; } = InTheBagView.Part("bag-sandwich", SKRectI.Create(1630, 832, 172, 125));

    /// <summary>What is searched for in the crate, and in the bag.</summary>
    internal static IReadOnlyList<Painting> CrateThings { get; } = [CrateHull, CrateFunnel, CrateMast, CrateAnchor, CrateWheelhouse, CratePropeller, CrateLifebuoy, CrateFlag];

    internal static IReadOnlyList<Painting> BagThings { get; } = [BagGrip, BagBarrel, BagSpring, BagFeathers, BagStrap, BagGlass, BagLock, BagSandwich];
}
