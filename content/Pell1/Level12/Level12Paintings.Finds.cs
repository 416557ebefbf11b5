/*
 * Builds the pictures of the drawer once, as static properties: one view object gives the whole
 * scene through Background and each single thing through Part, from a name and a rectangle.
 * SKRectI.Create takes left, top, width and height, so the far edges are sums. The initialisers
 * run from top to bottom, and later reads return the stored Painting.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// Lost property, and whoever is missing in it.
public static partial class Level12Paintings
{
    /// <summary>
    /// Has to stand above the properties: an initialiser that ran before it would find the field
    /// unset, and the whole class would fail to load.
    /// </summary>
    private static readonly LostThings LostThingsView = new();

    /// <summary>The drawer from above, in lamplight: years of things that nobody came back for.</summary>
    public static Painting LostThings { get; } = LostThingsView.Background("lost-things");

    public static Painting LostSnowGlobe { get; } = LostThingsView.Part("lost-snow-globe", SKRectI.Create(626, 470, 99, 137));

    /// <summary>
    /// Second here but sixth in FindIcons, whose order the saves know; match the things by name,
    /// not by position.
    /// </summary>
    public static Painting LostNeedle { get; } = LostThingsView.Part("lost-needle", SKRectI.Create(934, 107, 118, 347));

    public static Painting LostMagnifier { get; } = LostThingsView.Part("lost-magnifier", SKRectI.Create(409, 329, 103, 170));

    public static Painting LostMouthOrgan { get; } = LostThingsView.Part("lost-mouth-organ", SKRectI.Create(1395, 342, 119, 174));

    public static Painting LostPeg { get; } = LostThingsView.Part("lost-peg", SKRectI.Create(1611, 503, 160, 76));

    public static Painting LostOperaGlasses { get; } = LostThingsView.Part("lost-opera-glasses", SKRectI.Create(219, 680, 168, 146));

    public static Painting LostPen { get; } = LostThingsView.Part("lost-pen", SKRectI.Create(1506, 627, 102, 117));

    public static Painting LostKnife { get; } = LostThingsView.Part("lost-knife", SKRectI.Create(1087, 585, 219, 128));

    public static Painting LostBattery { get; } = LostThingsView.Part("lost-battery", SKRectI.Create(1121, 751, 117, 102));

    public static Painting LostScissors { get; } = LostThingsView.Part("lost-scissors", SKRectI.Create(1315, 699, 166, 118));

    public static Painting LostBall { get; } = LostThingsView.Part("lost-ball", SKRectI.Create(306, 241, 78, 95));

    public static Painting LostFork { get; } = LostThingsView.Part("lost-fork", SKRectI.Create(1601, 741, 180, 57));

    public static Painting LostCoin { get; } = LostThingsView.Part("lost-coin", SKRectI.Create(975, 494, 73, 73));

    /// <summary>
    /// Reaches from 913 to 1111 and from 424 to 614, so the rectangle of the coin (975 to 1048, 494
    /// to 567) lies wholly inside it.
    /// </summary>
    public static Painting ChinaWhale { get; } = LostThingsView.Part("china-whale", SKRectI.Create(913, 424, 198, 190));
}
