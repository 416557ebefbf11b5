/*
 * Cuts the inspection panels out of a few shared views: Background takes a name alone, while Part
 * also takes a rectangle given as left, top, width and height. Static initialisers run from top to
 * bottom within a file, so the view fields must stay above the properties that use them, and the
 * two tuples of arrays must stay below the paintings they gather. Moved up, they would read null.
 * C# fixes no such order between the files of a partial class, so an initialiser here should not
 * depend on one elsewhere.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// What the things of the bar show when they are looked at.
public static partial class Level03Paintings
{
    /// <summary>
    /// Gives the velvet as its background and the bag, open or shut, as parts, so these three
    /// paintings change together when the view does.
    /// </summary>
    private static readonly Panels.BagPanel BagPanelView = new();
    /// <summary>
    /// Shared by the caretaker's card, both states of the slip, the whole page and the outline on
    /// the rack; a change to this view can reach all five.
    /// </summary>
    private static readonly Panels.SheetPanel SheetPanelView = new();
    /// <summary>
    /// Supplies both states of the capsule. Their rectangles end at the same height, 249 + 376 =
    /// 625 and 236 + 389 = 625, so the capsule keeps its footing when it opens or shuts.
    /// </summary>
    private static readonly Panels.CapsulePanel CapsulePanelView = new();
    private static readonly Panels.WalletPanel WalletPanelView = new();
    private static readonly Panels.FolderPanel FolderPanelView = new();

    /// <summary>Dark velvet: most things lie on it.</summary>
    public static Painting Velvet { get; } = BagPanelView.Background("velvet");

    /// <summary>The bag, open.</summary>
    public static Painting BagPanelOpen { get; } = BagPanelView.Part("bag-panel-open", SKRectI.Create(151, 120, 984, 744));

    /// <summary>The bag as it came from the car.</summary>
    public static Painting BagPanelShut { get; } = BagPanelView.Part("bag-panel-shut", SKRectI.Create(176, 84, 934, 760));

    /// <summary>The caretaker's card; the game writes its words.</summary>
    public static Painting CardPanelSheet { get; } = SheetPanelView.Part("card-panel-sheet", SKRectI.Create(347, 51, 585, 786));

    /// <summary>The slip in one piece.</summary>
    public static Painting SlipPanelSheet { get; } = SheetPanelView.Part("slip-panel-sheet", SKRectI.Create(348, 30, 585, 705));

    /// <summary>Its upper half.</summary>
    public static Painting SlipPanelTorn { get; } = SheetPanelView.Part("slip-panel-torn", SKRectI.Create(349, 28, 585, 567));

    /// <summary>The capsule, open.</summary>
    public static Painting CapsulePanelOpen { get; } = CapsulePanelView.Part("capsule-panel-open", SKRectI.Create(143, 249, 941, 376));

    /// <summary>The capsule, shut.</summary>
    public static Painting CapsulePanelShut { get; } = CapsulePanelView.Part("capsule-panel-shut", SKRectI.Create(200, 236, 855, 389));

    /// <summary>Three places for three tickets.</summary>
    public static Painting WalletPanel { get; } = WalletPanelView.Background("wallet-panel");

    /// <summary>
    /// The open tickets form the upper row, and neighbouring rectangles overlap: this one ends at x
    /// = 41 + 259 = 300, while the next begins at 276. A point between the two lies in both, so a
    /// rectangle alone does not tell which ticket is there.
    /// </summary>
    public static Painting WalletTicket0 { get; } = WalletPanelView.Part("wallet-ticket-0", SKRectI.Create(41, 48, 259, 396));

    public static Painting WalletTicket1 { get; } = WalletPanelView.Part("wallet-ticket-1", SKRectI.Create(276, 51, 256, 397));

    public static Painting WalletTicket2 { get; } = WalletPanelView.Part("wallet-ticket-2", SKRectI.Create(508, 48, 257, 396));

    public static Painting WalletTicket3 { get; } = WalletPanelView.Part("wallet-ticket-3", SKRectI.Create(736, 47, 257, 397));

    public static Painting WalletTicket4 { get; } = WalletPanelView.Part("wallet-ticket-4", SKRectI.Create(964, 47, 258, 397));

    /// <summary>
    /// Each rolled ticket begins 74 to the right of its open one, here 115 - 41, and lies wholly
    /// within that rectangle. Move the two together, or the ticket will jump when it unrolls.
    /// </summary>
    public static Painting WalletRolled0 { get; } = WalletPanelView.Part("wallet-rolled-0", SKRectI.Create(115, 87, 107, 310));

    public static Painting WalletRolled1 { get; } = WalletPanelView.Part("wallet-rolled-1", SKRectI.Create(350, 88, 107, 312));

    public static Painting WalletRolled2 { get; } = WalletPanelView.Part("wallet-rolled-2", SKRectI.Create(582, 87, 107, 310));

    public static Painting WalletRolled3 { get; } = WalletPanelView.Part("wallet-rolled-3", SKRectI.Create(810, 87, 108, 310));

    public static Painting WalletRolled4 { get; } = WalletPanelView.Part("wallet-rolled-4", SKRectI.Create(1038, 87, 108, 310));

    /// <summary>
    /// The kept tickets are the lower row, about three quarters of the open size (192 of 259 wide).
    /// They start at y = 513, below the open ones, which end at 448 at the latest, and they do not
    /// overlap one another.
    /// </summary>
    public static Painting WalletKept0 { get; } = WalletPanelView.Part("wallet-kept-0", SKRectI.Create(258, 513, 192, 299));

    public static Painting WalletKept1 { get; } = WalletPanelView.Part("wallet-kept-1", SKRectI.Create(536, 513, 193, 298));

    public static Painting WalletKept2 { get; } = WalletPanelView.Part("wallet-kept-2", SKRectI.Create(813, 512, 194, 298));

    /// <summary>Three places for three bills.</summary>
    public static Painting FolderPanel { get; } = FolderPanelView.Background("folder-panel");

    /// <summary>
    /// Unlike the tickets, the open bills stand clear of each other: this one ends at x = 63 + 267
    /// = 330 and the next begins at 359.
    /// </summary>
    public static Painting FolderBill0 { get; } = FolderPanelView.Part("folder-bill-0", SKRectI.Create(63, 59, 267, 370));

    public static Painting FolderBill1 { get; } = FolderPanelView.Part("folder-bill-1", SKRectI.Create(359, 60, 267, 371));

    public static Painting FolderBill2 { get; } = FolderPanelView.Part("folder-bill-2", SKRectI.Create(646, 58, 267, 370));

    public static Painting FolderBill3 { get; } = FolderPanelView.Part("folder-bill-3", SKRectI.Create(931, 58, 267, 370));

    /// <summary>
    /// A folded bill covers the middle of its open one, here y 145 to 348 within 59 to 429, so both
    /// states share one place in the row.
    /// </summary>
    public static Painting FolderFolded0 { get; } = FolderPanelView.Part("folder-folded-0", SKRectI.Create(74, 145, 261, 203));

    public static Painting FolderFolded1 { get; } = FolderPanelView.Part("folder-folded-1", SKRectI.Create(364, 146, 259, 202));

    public static Painting FolderFolded2 { get; } = FolderPanelView.Part("folder-folded-2", SKRectI.Create(650, 145, 259, 202));

    public static Painting FolderFolded3 { get; } = FolderPanelView.Part("folder-folded-3", SKRectI.Create(935, 145, 259, 202));

    /// <summary>
    /// Three places below the four bills: they begin at y = 515, and the open bills end by 431.
    /// </summary>
    public static Painting FolderKept0 { get; } = FolderPanelView.Part("folder-kept-0", SKRectI.Create(248, 515, 211, 291));

    public static Painting FolderKept1 { get; } = FolderPanelView.Part("folder-kept-1", SKRectI.Create(527, 515, 210, 291));

    public static Painting FolderKept2 { get; } = FolderPanelView.Part("folder-kept-2", SKRectI.Create(805, 514, 210, 291));

    /// <summary>The shredded page in one piece.</summary>
    public static Painting WholePage { get; } = SheetPanelView.Part("whole-page", SKRectI.Create(243, 112, 788, 658));

    /// <summary>What is drawn across the strips.</summary>
    public static Painting RackOutline { get; } = SheetPanelView.Part("rack-outline", SKRectI.Create(23, 323, 164, 184));

    /// <summary>Tickets and bills: closed, open, and those that are kept.</summary>
    internal static (Painting[] Closed, Painting[] Open, Painting[] Kept) WalletPapers { get; } =
        ([WalletRolled0, WalletRolled1, WalletRolled2, WalletRolled3, WalletRolled4], [WalletTicket0, WalletTicket1, WalletTicket2, WalletTicket3, WalletTicket4], [WalletKept0, WalletKept1, WalletKept2]);

    /// <summary>
    /// Closed[i] and Open[i] are two states of the same bill, so both lists must keep one order and
    /// one length. Kept is shorter, three against four here and three against five for the tickets,
    /// so an index that fits the others can be out of range there. The arrays are built once and
    /// shared: writing to an element changes it for every reader.
    /// </summary>
    internal static (Painting[] Closed, Painting[] Open, Painting[] Kept) FolderPapers { get; } =
        ([FolderFolded0, FolderFolded1, FolderFolded2, FolderFolded3], [FolderBill0, FolderBill1, FolderBill2, FolderBill3], [FolderKept0, FolderKept1, FolderKept2]);
}
