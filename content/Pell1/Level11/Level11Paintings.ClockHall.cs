using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

// The close-ups of the clock hall. Each background has its parts below it, the farthest first.
public static partial class Level11Paintings
{
    private static readonly VisitorsBook VisitorsBookView = new();
    private static readonly BreakfastClock BreakfastClockView = new();
    private static readonly LensCase LensCaseView = new();
    private static readonly Gallery GalleryView = new();
    private static readonly SkyOnTheFloor SkyOnTheFloorView = new();
    private static readonly Cabinet CabinetView = new();
    private static readonly Slate SlateView = new();
    private static readonly PedestalFoot PedestalFootView = new();

    /// <summary>Book, pen, cards, and a sign about loans.</summary>
    public static Painting VisitorsBook { get; } = VisitorsBookView.Background("visitors-book");

    public static Painting BookNote { get; } = VisitorsBookView.Part("book-note", SKRectI.Create(831, 454, 350, 259));

    /// <summary>Gears, egg cups, a toaster, and three jars on three small scales.</summary>
    public static Painting BreakfastClock { get; } = BreakfastClockView.Background("breakfast-clock");

    public static Painting MixedJars { get; } = BreakfastClockView.Part("mixed-jars", SKRectI.Create(263, 303, 834, 296));

    public static Painting JarsInTheirOrder { get; } = BreakfastClockView.Part("jars-in-their-order", SKRectI.Create(263, 303, 834, 296));

    public static Painting ClockJarBottom { get; } = BreakfastClockView.Part("clock-jar-bottom", SKRectI.Create(549, 646, 165, 165));

    public static Painting ClockDrawer { get; } = BreakfastClockView.Part("clock-drawer", SKRectI.Create(316, 598, 628, 242));

    /// <summary>It lies on a golden scale. A swallow guards the glass.</summary>
    public static Painting LensCase { get; } = LensCaseView.Background("lens-case");

    public static Painting CaseLens { get; } = LensCaseView.Part("case-lens", SKRectI.Create(479, 79, 307, 308));

    public static Painting CaseJarBottom { get; } = LensCaseView.Part("case-jar-bottom", SKRectI.Create(485, 87, 289, 289));

    public static Painting CasePane { get; } = LensCaseView.Part("case-pane", SKRectI.Create(86, -4, 1088, 838));

    /// <summary>A railing with a gap. The dome is near, and the floor is small.</summary>
    public static Painting Gallery { get; } = GalleryView.Background("gallery");

    public static Painting DragonflyInTheGap { get; } = GalleryView.Part("dragonfly-in-the-gap", SKRectI.Create(445, 535, 370, 226));

    /// <summary>Six pictures of light, each with its stars. They can be walked on.</summary>
    public static Painting SkyOnTheFloor { get; } = SkyOnTheFloorView.Background("sky-on-the-floor");

    /// <summary>Iron. Four wheels, and a picture of stars over each.</summary>
    public static Painting Cabinet { get; } = CabinetView.Background("cabinet");

    /// <summary>Four snails on a slate, and a hook behind it.</summary>
    public static Painting Slate { get; } = SlateView.Background("slate");

    public static Painting HookAlarmKey { get; } = SlateView.Part("hook-alarm-key", SKRectI.Create(457, 210, 329, 420));

    public static Painting SlateBoard { get; } = SlateView.Part("slate-board", SKRectI.Create(71, 27, 1140, 837));

    /// <summary>Red beams like bars. Before them a key switch, behind them a card holder and a white plate.</summary>
    public static Painting PedestalFoot { get; } = PedestalFootView.Background("pedestal-foot");

    public static Painting AlarmKeyInTheSwitch { get; } = PedestalFootView.Part("alarm-key-in-the-switch", SKRectI.Create(64, 362, 213, 246));

    public static Painting NamesOnThePlate { get; } = PedestalFootView.Part("names-on-the-plate", SKRectI.Create(564, 192, 532, 220));

    public static Painting NoteInItsHolder { get; } = PedestalFootView.Part("note-in-its-holder", SKRectI.Create(594, 534, 472, 272));

    public static Painting RedBars { get; } = PedestalFootView.Part("red-bars", SKRectI.Create(-4, -4, 1268, 868));
}
