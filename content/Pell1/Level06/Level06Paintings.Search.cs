using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The hold of the old coach, and ten things in it.
public static partial class Level06Paintings
{
    private static readonly LostProperty LostView = new();

    /// <summary>Somebody may come back for all this.</summary>
    public static Painting LostProperty { get; } = LostView.Background("lost-property");

    public static Painting LostWateringCan { get; } = LostView.Part("lost-watering-can", SKRectI.Create(1184, 175, 197, 147));

    public static Painting LostBolt { get; } = LostView.Part("lost-bolt", SKRectI.Create(1074, 818, 84, 107));

    public static Painting LostCutter { get; } = LostView.Part("lost-cutter", SKRectI.Create(160, 524, 169, 92));

    public static Painting LostScrewdriver { get; } = LostView.Part("lost-screwdriver", SKRectI.Create(1115, 448, 101, 171));

    public static Painting LostMittens { get; } = LostView.Part("lost-mittens", SKRectI.Create(803, 221, 151, 104));

    public static Painting LostCorkscrew { get; } = LostView.Part("lost-corkscrew", SKRectI.Create(1463, 486, 88, 124));

    public static Painting LostPurse { get; } = LostView.Part("lost-purse", SKRectI.Create(845, 808, 138, 114));

    public static Painting LostHairDryer { get; } = LostView.Part("lost-hair-dryer", SKRectI.Create(253, 191, 157, 141));

    public static Painting LostWhisk { get; } = LostView.Part("lost-whisk", SKRectI.Create(636, 749, 123, 169));

    public static Painting LostFan { get; } = LostView.Part("lost-fan", SKRectI.Create(599, 462, 152, 153));

    /// <summary>In the order of the list.</summary>
    internal static IReadOnlyList<Painting> LostThings { get; } = [LostWateringCan, LostBolt, LostCutter, LostScrewdriver, LostMittens, LostCorkscrew, LostPurse, LostHairDryer, LostWhisk, LostFan];

    internal static IReadOnlyList<Painting> LostIcons { get; } = [.. Level06.LostProperty.Wanted.Select(thing => ItemIcon.Of($"lost-{thing.Name}-icon", thing.Thing))];
}
