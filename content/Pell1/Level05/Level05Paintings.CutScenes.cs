using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

// The pictures of the cut-scenes.
public static partial class Level05Paintings
{
    private static readonly AboveTheClouds AboveTheCloudsView = new();
    private static readonly Landing LandingView = new();

    /// <summary>Before sunrise.</summary>
    public static Painting AboveTheClouds { get; } = AboveTheCloudsView.Background("above-the-clouds");

    public static Painting PatienceMast { get; } = AboveTheCloudsView.Part("patience-mast", SKRectI.Create(1516, 326, 128, 648));

    public static Painting PatienceShip { get; } = AboveTheCloudsView.Part("patience-ship", SKRectI.Create(100, 86, 1437, 771));

    public static Painting PatienceClouds { get; } = AboveTheCloudsView.Part("patience-clouds", SKRectI.Create(-4, 754, 1928, 330));

    /// <summary>A desert.</summary>
    public static Painting Landing { get; } = LandingView.Background("landing");

    public static Painting LandingShip { get; } = LandingView.Part("landing-ship", SKRectI.Create(356, 174, 1335, 811));

    public static Painting LandingSand { get; } = LandingView.Part("landing-sand", SKRectI.Create(-4, 687, 1928, 397));

    public static Painting LandingLoudspeaker { get; } = LandingView.Part("landing-loudspeaker", SKRectI.Create(272, 774, 338, 214));

    public static Painting LandingWheelShadow { get; } = LandingView.Part("landing-wheel-shadow", SKRectI.Create(1200, 910, 260, 70));

    public static Painting LandingWheel { get; } = LandingView.Part("landing-wheel", SKRectI.Create(1229, 812, 150, 151));
}
