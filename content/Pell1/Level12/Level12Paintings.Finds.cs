using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// Lost property, and whoever is missing in it.
public static partial class Level12Paintings
{
    private static readonly CloseUps.LostThings LostThingsView = new();

    /// <summary>The drawer from above, in lamplight: years of things that nobody came back for.</summary>
    public static Painting LostThings { get; } = LostThingsView.Background("lost-things");

    public static Painting LostSnowGlobe { get; } = LostThingsView.Part("lost-snow-globe", SKRectI.Create(706, 440, 119, 137));

    public static Painting LostNeedle { get; } = LostThingsView.Part("lost-needle", SKRectI.Create(897, 143, 331, 165));

    public static Painting LostMagnifier { get; } = LostThingsView.Part("lost-magnifier", SKRectI.Create(409, 329, 103, 170));

    public static Painting LostMouthOrgan { get; } = LostThingsView.Part("lost-mouth-organ", SKRectI.Create(1349, 382, 186, 104));

    public static Painting LostPeg { get; } = LostThingsView.Part("lost-peg", SKRectI.Create(1538, 382, 142, 128));

    public static Painting LostOperaGlasses { get; } = LostThingsView.Part("lost-opera-glasses", SKRectI.Create(219, 680, 168, 146));

    public static Painting LostPen { get; } = LostThingsView.Part("lost-pen", SKRectI.Create(520, 699, 175, 47));

    public static Painting LostKnife { get; } = LostThingsView.Part("lost-knife", SKRectI.Create(779, 731, 243, 146));

    public static Painting LostBattery { get; } = LostThingsView.Part("lost-battery", SKRectI.Create(1171, 701, 117, 101));

    public static Painting LostScissors { get; } = LostThingsView.Part("lost-scissors", SKRectI.Create(1385, 669, 167, 156));

    public static Painting LostBall { get; } = LostThingsView.Part("lost-ball", SKRectI.Create(753, 137, 92, 109));

    public static Painting LostFork { get; } = LostThingsView.Part("lost-fork", SKRectI.Create(1507, 701, 190, 91));

    public static Painting LostCoin { get; } = LostThingsView.Part("lost-coin", SKRectI.Create(975, 494, 73, 73));

    public static Painting ChinaWhale { get; } = LostThingsView.Part("china-whale", SKRectI.Create(913, 424, 198, 190));
}
