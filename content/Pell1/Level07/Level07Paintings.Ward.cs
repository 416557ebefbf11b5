using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The close-ups of the ward. Each background has its parts below it, the farthest first.
public static partial class Level07Paintings
{
    private static readonly CloseUps.SmallBed SmallBedView = new();
    private static readonly CloseUps.LampView LampView = new();
    private static readonly CloseUps.CrayonWall CrayonWallView = new();
    private static readonly CloseUps.GateTeeth GateTeethView = new();
    private static readonly CloseUps.Pantry PantryView = new();
    private static readonly CloseUps.Larder LarderView = new();

    /// <summary>The only bed.</summary>
    public static Painting SmallBed { get; } = SmallBedView.Background("small-bed");

    public static Painting BedKey { get; } = SmallBedView.Part("bed-key", SKRectI.Create(542, 297, 189, 148));

    public static Painting BedPillow { get; } = SmallBedView.Part("bed-pillow", SKRectI.Create(194, 116, 892, 489));

    /// <summary>The little lighthouse.</summary>
    public static Painting Lamp { get; } = LampView.Background("lamp");

    public static Painting LampKey { get; } = LampView.Part("lamp-key", SKRectI.Create(506, 648, 256, 145));

    public static Painting LampLit { get; } = LampView.Part("lamp-lit", SKRectI.Create(-4, -4, 1268, 816));

    /// <summary>Red and green crayon on tiles.</summary>
    public static Painting CrayonWall { get; } = CrayonWallView.Background("crayon-wall");

    public static Painting UpperInRed { get; } = CrayonWallView.Part("upper-in-red", SKRectI.Create(-4, -4, 1268, 490));

    public static Painting LowerInRed { get; } = CrayonWallView.Part("lower-in-red", SKRectI.Create(-4, 374, 1268, 490));

    /// <summary>Four bars like teeth.</summary>
    public static Painting GateTeeth { get; } = GateTeethView.Background("gate-teeth");

    /// <summary>The pantry, open.</summary>
    public static Painting Pantry { get; } = PantryView.Background("pantry");

    public static Painting PantrySyringe { get; } = PantryView.Part("pantry-syringe", SKRectI.Create(501, 677, 274, 85));

    public static Painting PantryDoors { get; } = PantryView.Part("pantry-doors", SKRectI.Create(-4, -4, 1268, 868));

    /// <summary>Three deep shelves.</summary>
    public static Painting Larder { get; } = LarderView.Background("larder");

    public static Painting FindOats { get; } = LarderView.Part("find-oats", SKRectI.Create(420, 127, 279, 208));

    public static Painting FindScales { get; } = LarderView.Part("find-scales", SKRectI.Create(1178, 154, 246, 176));

    public static Painting FindEgg { get; } = LarderView.Part("find-egg", SKRectI.Create(857, 213, 113, 103));

    public static Painting FindPear { get; } = LarderView.Part("find-pear", SKRectI.Create(320, 474, 130, 136));

    public static Painting FindBottle { get; } = LarderView.Part("find-bottle", SKRectI.Create(703, 457, 172, 156));

    public static Painting FindSpoon { get; } = LarderView.Part("find-spoon", SKRectI.Create(1309, 506, 96, 96));

    public static Painting FindBowl { get; } = LarderView.Part("find-bowl", SKRectI.Create(561, 760, 179, 137));

    public static Painting FindCarrot { get; } = LarderView.Part("find-carrot", SKRectI.Create(1040, 792, 136, 136));

    public static Painting FindFork { get; } = LarderView.Part("find-fork", SKRectI.Create(1452, 831, 89, 90));
}
