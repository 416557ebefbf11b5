using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The close-ups of the records. Each background has its parts below it, the farthest first.
public static partial class Level03Paintings
{
    private static readonly CloseUps.Draughts DraughtsView = new();
    private static readonly CloseUps.ForgottenCoat CoatView = new();
    private static readonly CloseUps.OfficeTelephone TelephoneView = new();
    private static readonly CloseUps.GumMachine GumMachineView = new();
    private static readonly CloseUps.NoticeBoard NoticeBoardView = new();
    private static readonly CloseUps.CardMachine CardMachineView = new();
    private static readonly CloseUps.MachinePanel MachinePanelView = new();
    private static readonly CloseUps.FlagChart FlagChartView = new();
    private static readonly CloseUps.SteelCabinet CabinetView = new();
    private static readonly CloseUps.FlagLock FlagLockView = new();
    private static readonly CloseUps.GlassDoor GlassDoorView = new();

    /// <summary>A lost game.</summary>
    public static Painting Draughts { get; } = DraughtsView.Background("draughts");

    /// <summary>A man of brass.</summary>
    public static Painting DraughtsButton { get; } = DraughtsView.Part("draughts-button", SKRectI.Create(525, 318, 102, 103));

    /// <summary>The forgotten coat.</summary>
    public static Painting Coat { get; } = CoatView.Background("coat");

    /// <summary>The brass button, sewn on.</summary>
    public static Painting CoatSewnButton { get; } = CoatView.Part("coat-sewn-button", SKRectI.Create(635, 505, 114, 114));

    /// <summary>The same, loose.</summary>
    public static Painting CoatButton { get; } = CoatView.Part("coat-button", SKRectI.Create(654, 535, 115, 115));

    /// <summary>The coin flap of the telephone.</summary>
    public static Painting Telephone { get; } = TelephoneView.Background("telephone");

    /// <summary>A coin that fell through.</summary>
    public static Painting TelephoneCoin { get; } = TelephoneView.Part("telephone-coin", SKRectI.Create(579, 610, 103, 104));

    /// <summary>The gum machine.</summary>
    public static Painting GumMachine { get; } = GumMachineView.Background("gum-machine");

    /// <summary>The last thing in its glass.</summary>
    public static Painting GumMachineInTheGlass { get; } = GumMachineView.Part("gum-machine-in-the-glass", SKRectI.Create(645, 365, 93, 93));

    /// <summary>The same, paid for.</summary>
    public static Painting GumMachineButton { get; } = GumMachineView.Part("gum-machine-button", SKRectI.Create(778, 678, 117, 118));

    /// <summary>The notice board.</summary>
    public static Painting NoticeBoard { get; } = NoticeBoardView.Background("notice-board");

    /// <summary>The caretaker's card.</summary>
    public static Painting NoticeCard { get; } = NoticeBoardView.Part("notice-card", SKRectI.Create(478, 412, 381, 354));

    /// <summary>The card machine.</summary>
    public static Painting CardMachine { get; } = CardMachineView.Background("card-machine");

    /// <summary>All its buttons and lamps.</summary>
    public static Painting CardMachineAwake { get; } = CardMachineView.Part("card-machine-awake", SKRectI.Create(360, 120, 480, 460));

    /// <summary>The access card in its tray.</summary>
    public static Painting CardMachineCard { get; } = CardMachineView.Part("card-machine-card", SKRectI.Create(507, 642, 249, 171));

    /// <summary>Three holes for three buttons.</summary>
    public static Painting MachinePanel { get; } = MachinePanelView.Background("machine-panel");

    /// <summary>The button for a half.</summary>
    public static Painting MachinePanelButton1 { get; } = MachinePanelView.Part("machine-panel-button-1", SKRectI.Create(176, 282, 204, 204));

    /// <summary>For a quarter.</summary>
    public static Painting MachinePanelButton2 { get; } = MachinePanelView.Part("machine-panel-button-2", SKRectI.Create(531, 281, 204, 204));

    /// <summary>For three eighths.</summary>
    public static Painting MachinePanelButton3 { get; } = MachinePanelView.Part("machine-panel-button-3", SKRectI.Create(882, 280, 204, 203));

    /// <summary>What starts the machine.</summary>
    public static Painting MachinePanelStart { get; } = MachinePanelView.Part("machine-panel-start", SKRectI.Create(481, 531, 307, 258));

    /// <summary>Ten flags and their figures.</summary>
    public static Painting FlagChart { get; } = FlagChartView.Background("flag-chart");

    /// <summary>The steel cabinet, open.</summary>
    public static Painting Cabinet { get; } = CabinetView.Background("cabinet");

    /// <summary>The desk key.</summary>
    public static Painting CabinetKey { get; } = CabinetView.Part("cabinet-key", SKRectI.Create(647, 559, 166, 90));

    /// <summary>Its door.</summary>
    public static Painting CabinetDoor { get; } = CabinetView.Part("cabinet-door", SKRectI.Create(-4, -4, 1268, 868));

    /// <summary>The flap over the flag lock.</summary>
    public static Painting CabinetFlap { get; } = CabinetView.Part("cabinet-flap", SKRectI.Create(621, 165, 502, 343));

    /// <summary>The access card in its slot.</summary>
    public static Painting CabinetCard { get; } = CabinetView.Part("cabinet-card", SKRectI.Create(231, 239, 217, 331));

    /// <summary>The flag lock.</summary>
    public static Painting FlagLock { get; } = FlagLockView.Background("flag-lock");

    /// <summary>The door to the ticket desk.</summary>
    public static Painting GlassDoor { get; } = GlassDoorView.Background("glass-door");
}
