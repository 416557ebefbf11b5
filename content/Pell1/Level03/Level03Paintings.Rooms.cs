using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The rooms. Each background has its parts below it, the farthest first.
public static partial class Level03Paintings
{
    private static readonly YardRoom YardView = new();
    private static readonly PassageRoom PassageView = new();
    private static readonly HallRoom HallView = new();
    private static readonly PrintRoom PrintView = new();
    private static readonly ComputerRoom ComputerView = new();
    private static readonly RecordsRoom RecordsView = new();
    private static readonly TicketDeskRoom TicketDeskView = new();

    /// <summary>Quay 9 in the last blue of the evening.</summary>
    public static Painting Yard { get; } = YardView.Background("yard");

    /// <summary>The piano before the door.</summary>
    public static Painting Piano { get; } = YardView.Part("piano", SKRectI.Create(1031, 554, 475, 347));

    /// <summary>There it stays.</summary>
    public static Painting PianoInTheAir { get; } = YardView.Part("piano-in-the-air", SKRectI.Create(632, 21, 246, 279));

    /// <summary>The way in.</summary>
    public static Painting DoorOpen { get; } = YardView.Part("door-open", SKRectI.Create(1094, 334, 352, 460));

    /// <summary>It was here first.</summary>
    public static Painting Gull { get; } = YardView.Part("gull", SKRectI.Create(1514, 836, 105, 98));

    /// <summary>Grandfather's bag.</summary>
    public static Painting OldBag { get; } = YardView.Part("old-bag", SKRectI.Create(399, 756, 197, 154));

    /// <summary>He keeps an eye on the bag.</summary>
    public static Painting Biscuit { get; } = YardView.Part("biscuit", SKRectI.Create(596, 803, 269, 106));

    /// <summary>Two removal men and a piano.</summary>
    public static Painting MenWithPiano { get; } = YardView.Part("men-with-piano", SKRectI.Create(1001, 567, 627, 291));

    /// <summary>One with a box.</summary>
    public static Painting MenWithBox { get; } = YardView.Part("men-with-box", SKRectI.Create(1156, 593, 270, 264));

    /// <summary>Velmira, who has got out of the car.</summary>
    public static Painting VelmiraArrives { get; } = YardView.Part("velmira-arrives", SKRectI.Create(534, 434, 141, 477));

    /// <summary>The watchmen's passage.</summary>
    public static Painting Passage { get; } = PassageView.Background("passage");

    /// <summary>The door of the tool locker.</summary>
    public static Painting LockerDoor { get; } = PassageView.Part("locker-door", SKRectI.Create(549, 512, 174, 280));

    /// <summary>Where the watchmen hang their caps.</summary>
    public static Painting CapsOnWheel { get; } = PassageView.Part("caps-on-a-wheel", SKRectI.Create(125, 211, 398, 334));

    /// <summary>Two watchmen at its end.</summary>
    public static Painting SilhouettesFar { get; } = PassageView.Part("silhouettes-far", SKRectI.Create(813, 491, 181, 213));

    /// <summary>Both behind the frosted glass.</summary>
    public static Painting LaughingSilhouettes { get; } = PassageView.Part("laughing-silhouettes", SKRectI.Create(1553, 470, 348, 480));

    /// <summary>Two leaves with light behind them.</summary>
    public static Painting SwingDoor { get; } = PassageView.Part("swing-door", SKRectI.Create(326, -4, 1488, 1088));

    /// <summary>The hall with the sea chart.</summary>
    public static Painting Hall { get; } = HallView.Background("hall");

    /// <summary>The lamps on the chart.</summary>
    public static Painting SeaMarks { get; } = HallView.Part("sea-marks", SKRectI.Create(659, 169, 612, 372));

    /// <summary>The steamer at sea.</summary>
    public static Painting ChartSteamer { get; } = HallView.Part("chart-steamer", SKRectI.Create(648, 267, 107, 64));

    /// <summary>The wheel on its post.</summary>
    public static Painting BridgeWheel { get; } = HallView.Part("bridge-wheel", SKRectI.Create(889, 576, 202, 203));

    /// <summary>The handle on the telegraph.</summary>
    public static Painting TelegraphHandle { get; } = HallView.Part("telegraph-handle", SKRectI.Create(1196, 571, 65, 100));

    /// <summary>The wall has opened.</summary>
    public static Painting ChartParted { get; } = HallView.Part("chart-parted", SKRectI.Create(846, 162, 288, 632));

    /// <summary>The vault with the hand press.</summary>
    public static Painting PrintRoom { get; } = PrintView.Background("print-room");

    /// <summary>The page in the shredder.</summary>
    public static Painting HangingPage { get; } = PrintView.Part("hanging-page", SKRectI.Create(302, 503, 121, 117));

    /// <summary>The shredder without its strips.</summary>
    public static Painting EmptyBin { get; } = PrintView.Part("empty-bin", SKRectI.Create(290, 680, 149, 134));

    /// <summary>The box without its tape.</summary>
    public static Painting OpenBox { get; } = PrintView.Part("open-box", SKRectI.Create(1203, 686, 320, 213));

    /// <summary>A hard disk helps the short leg of the table.</summary>
    public static Painting DiskUnderLeg { get; } = PrintView.Part("disk-under-leg", SKRectI.Create(710, 845, 112, 50));

    /// <summary>Folded paper does it as well.</summary>
    public static Painting PageUnderLeg { get; } = PrintView.Part("page-under-leg", SKRectI.Create(716, 847, 100, 48));

    /// <summary>The computers behind the harbour.</summary>
    public static Painting Computers { get; } = ComputerView.Background("computers");

    /// <summary>A mug on a hard disk.</summary>
    public static Painting MugDisk { get; } = ComputerView.Part("mug-disk", SKRectI.Create(589, 605, 148, 109));

    /// <summary>The mug.</summary>
    public static Painting Mug { get; } = ComputerView.Part("mug", SKRectI.Create(605, 626, 115, 84));

    /// <summary>The steel door to the print room, ajar.</summary>
    public static Painting CompassDoorAjar { get; } = ComputerView.Part("compass-door-ajar", SKRectI.Create(220, 200, 300, 620));

    /// <summary>The computer is awake.</summary>
    public static Painting MonitorOn { get; } = ComputerView.Part("monitor-on", SKRectI.Create(640, 0, 800, 640));

    /// <summary>The disks in their bays.</summary>
    public static Painting DiskInBay1 { get; } = ComputerView.Part("disk-in-bay-1", SKRectI.Create(971, 454, 140, 48));

    /// <summary>The second.</summary>
    public static Painting DiskInBay2 { get; } = ComputerView.Part("disk-in-bay-2", SKRectI.Create(971, 516, 140, 48));

    /// <summary>The third.</summary>
    public static Painting DiskInBay3 { get; } = ComputerView.Part("disk-in-bay-3", SKRectI.Create(971, 578, 140, 48));

    /// <summary>The door to the records, ajar.</summary>
    public static Painting RecordsDoorOpen { get; } = ComputerView.Part("records-door-open", SKRectI.Create(1495, 236, 312, 576));

    /// <summary>A wide hat and a square bag.</summary>
    public static Painting OriskaInTheDoor { get; } = ComputerView.Part("oriska-in-the-door", SKRectI.Create(1286, 413, 203, 386));

    /// <summary>The records under the roof.</summary>
    public static Painting Records { get; } = RecordsView.Background("records");

    /// <summary>The door to the ticket desk, open.</summary>
    public static Painting GlassDoorOpen { get; } = RecordsView.Part("glass-door-open", SKRectI.Create(1549, 387, 274, 433));

    /// <summary>The booking hall.</summary>
    public static Painting TicketDesk { get; } = TicketDeskView.Background("ticket-desk");

    /// <summary>One post capsule is left on the shelf.</summary>
    public static Painting LastCapsule { get; } = TicketDeskView.Part("last-capsule", SKRectI.Create(440, 435, 60, 50));

    /// <summary>A bell to ring.</summary>
    public static Painting Bell { get; } = TicketDeskView.Part("bell", SKRectI.Create(948, 565, 96, 93));

    /// <summary>The drawer that sprang open.</summary>
    public static Painting OpenDrawer { get; } = TicketDeskView.Part("open-drawer", SKRectI.Create(689, 692, 228, 93));

    /// <summary>The wallet in it.</summary>
    public static Painting TicketWallet { get; } = TicketDeskView.Part("ticket-wallet", SKRectI.Create(730, 644, 139, 94));

    /// <summary>Velmira looks out.</summary>
    public static Painting VelmiraAtTheWindow { get; } = TicketDeskView.Part("velmira-at-the-window", SKRectI.Create(804, 324, 145, 491));
}
