using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// The close-ups of the workshop. Each background has its parts below it, the farthest first.
public static partial class Level11Paintings
{
    private static readonly Springs SpringsView = new();
    private static readonly Workbench WorkbenchView = new();
    private static readonly LetterTray LetterTrayView = new();
    private static readonly KettleCorner KettleCornerView = new();
    private static readonly LocksmithsShelf LocksmithsShelfView = new();
    private static readonly TallClock TallClockView = new();
    private static readonly LightPanel LightPanelView = new();
    private static readonly PlanOnItsHook PlanOnItsHookView = new();
    private static readonly DragonflyCase DragonflyCaseView = new();

    /// <summary>From pea to plate. One fits a hand.</summary>
    public static Painting Springs { get; } = SpringsView.Background("springs");

    public static Painting WallMainspring { get; } = SpringsView.Part("wall-mainspring", SKRectI.Create(454, 191, 340, 357));

    /// <summary>A drawer with a handle of bone.</summary>
    public static Painting Workbench { get; } = WorkbenchView.Background("workbench");

    public static Painting DrawerCup { get; } = WorkbenchView.Part("drawer-cup", SKRectI.Create(312, 307, 276, 370));

    public static Painting DrawerNightCard { get; } = WorkbenchView.Part("drawer-night-card", SKRectI.Create(690, 305, 290, 359));

    public static Painting DrawerFront { get; } = WorkbenchView.Part("drawer-front", SKRectI.Create(-4, -4, 1268, 868));

    /// <summary>Letters to a museum that answers late.</summary>
    public static Painting LetterTray { get; } = LetterTrayView.Background("letter-tray");

    public static Painting TrayWax { get; } = LetterTrayView.Part("tray-wax", SKRectI.Create(444, 556, 429, 176));

    /// <summary>A kettle, asleep. Beside it stands a small flame.</summary>
    public static Painting KettleCorner { get; } = KettleCornerView.Background("kettle-corner");

    public static Painting CornerBurner { get; } = KettleCornerView.Part("corner-burner", SKRectI.Create(685, 394, 579, 422));

    /// <summary>Locks without a keyhole, a tiny swallow on each, and a paper between them.</summary>
    public static Painting LocksmithsShelf { get; } = LocksmithsShelfView.Background("locksmiths-shelf");

    public static Painting ShelfDrawing { get; } = LocksmithsShelfView.Part("shelf-drawing", SKRectI.Create(584, 515, 373, 311));

    /// <summary>It ticks all the same.</summary>
    public static Painting TallClock { get; } = TallClockView.Background("tall-clock");

    public static Painting ClockFuse { get; } = TallClockView.Part("clock-fuse", SKRectI.Create(540, 51, 228, 693));

    /// <summary>Enamel: a coat hanger, four windows, a little clock over each.</summary>
    public static Painting LightPanel { get; } = LightPanelView.Background("light-panel");

    /// <summary>The plan of the breakfast clock.</summary>
    public static Painting PlanOnItsHook { get; } = PlanOnItsHookView.Background("plan-on-its-hook");

    public static Painting RolledPlan { get; } = PlanOnItsHookView.Part("rolled-plan", SKRectI.Create(496, 71, 274, 748));

    public static Painting BreakfastPlan { get; } = PlanOnItsHookView.Part("breakfast-plan", SKRectI.Create(136, 51, 1006, 806));

    /// <summary>Velvet under heavy glass: a brass body, and four wings beside it like leaves.</summary>
    public static Painting DragonflyCase { get; } = DragonflyCaseView.Background("dragonfly-case");

    internal static IReadOnlyList<Painting> CaseWings { get; } =
    [
        DragonflyCaseView.Part("case-wing-1", SKRectI.Create(166, 191, 364, 135)),
        DragonflyCaseView.Part("case-wing-2", SKRectI.Create(732, 190, 364, 135)),
        DragonflyCaseView.Part("case-wing-3", SKRectI.Create(205, 457, 285, 114)),
        DragonflyCaseView.Part("case-wing-4", SKRectI.Create(772, 457, 284, 113)),
    ];

    public static Painting CaseBody { get; } = DragonflyCaseView.Part("case-body", SKRectI.Create(551, 93, 172, 608));

    public static Painting CaseDome { get; } = DragonflyCaseView.Part("case-dome", SKRectI.Create(33, -4, 1194, 868));
}
