using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The close-ups of the attic. Each background has its parts below it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly Trunk TrunkView = new();
    private static readonly HatBoxes HatBoxesView = new();
    private static readonly Workbench WorkbenchView = new();
    private static readonly JunkCupboard JunkCupboardView = new();
    private static readonly RingCabinet RingCabinetView = new();

    // Z13

    /// <summary>The open trunk: blankets.</summary>
    public static Painting Trunk { get; } = TrunkView.Background("trunk");

    /// <summary>The nesting doll, under the radio.</summary>
    public static Painting TrunkDoll { get; } = TrunkView.Part("trunk-doll", SKRectI.Create(598, 409, 271, 201));

    /// <summary>The radio, lying on the doll.</summary>
    public static Painting TrunkRadio { get; } = TrunkView.Part("trunk-radio", SKRectI.Create(471, 349, 397, 302));

    // Z15

    /// <summary>Three hat boxes; the nearest is open.</summary>
    public static Painting HatBoxes { get; } = HatBoxesView.Background("hat-boxes");

    /// <summary>The tin box in the open one.</summary>
    public static Painting HatBoxesTinBox { get; } = HatBoxesView.Part("hat-boxes-tin-box", SKRectI.Create(461, 381, 308, 235));

    // Z16

    /// <summary>The workbench: tools, and the plank that bars the cupboard.</summary>
    public static Painting Workbench { get; } = WorkbenchView.Background("workbench");

    /// <summary>The end of the plank.</summary>
    public static Painting WorkbenchPlank { get; } = WorkbenchView.Part("workbench-plank", SKRectI.Create(478, 488, 782, 170));

    /// <summary>The clamp that holds it.</summary>
    public static Painting WorkbenchClamp { get; } = WorkbenchView.Part("workbench-clamp", SKRectI.Create(483, 484, 221, 291));

    // Z10

    /// <summary>The junk cupboard, shut.</summary>
    public static Painting JunkCupboard { get; } = JunkCupboardView.Background("junk-cupboard");

    /// <summary>The iron lock that joins the doors.</summary>
    public static Painting JunkCupboardLock { get; } = JunkCupboardView.Part("junk-cupboard-lock", SKRectI.Create(480, 300, 317, 277));

    /// <summary>Cobwebs over the lock.</summary>
    public static Painting JunkCupboardCobwebs { get; } = JunkCupboardView.Part("junk-cupboard-cobwebs", SKRectI.Create(335, 125, 595, 577));

    /// <summary>The doors open: a heap of junk.</summary>
    public static Painting JunkCupboardOpen { get; } = JunkCupboardView.Part("junk-cupboard-open", SKRectI.Create(0, 0, 1260, 860));

    /// <summary>The lens that starts the search.</summary>
    public static Painting JunkCupboardLens { get; } = JunkCupboardView.Part("junk-cupboard-lens", SKRectI.Create(356, 170, 460, 460));

    // Z17

    /// <summary>The lacquered cabinet, open and empty.</summary>
    public static Painting RingCabinet { get; } = RingCabinetView.Background("ring-cabinet");

    /// <summary>The brass wheel under the cloth.</summary>
    public static Painting RingCabinetHandWheel { get; } = RingCabinetView.Part("ring-cabinet-hand-wheel", SKRectI.Create(479, 426, 359, 323));

    /// <summary>The cloth over the wheel.</summary>
    public static Painting RingCabinetCloth { get; } = RingCabinetView.Part("ring-cabinet-cloth", SKRectI.Create(381, 375, 516, 382));

    /// <summary>The shut door with its three rings.</summary>
    public static Painting RingCabinetDoor { get; } = RingCabinetView.Part("ring-cabinet-door", SKRectI.Create(278, 58, 705, 705));
}
