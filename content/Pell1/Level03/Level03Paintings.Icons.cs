/*
 * Builds the small paintings for items, crate and bag pieces, and tasks by passing a name and a
 * thing to ItemIcon.Of. The things come from shared catalogues such as QuayThings and QuayPapers,
 * and some are given a turn on the way. The getters hold stored values: the initialisers run once,
 * as one group, when the class is initialised, and later reads return the same Painting. If one
 * initialiser throws, the class as a whole becomes unusable with a TypeInitializationException.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// Things as the bar shows them, what is searched for, and the tasks on the telephone.
public static class Level03Paintings
{
    /// <summary>
    /// The Prop wraps the shared thing and carries the turn, so QuayThings.Syringe is not altered.
    /// The full syringe below has the same -38; change both together, or the picture will tilt when
    /// one icon replaces the other.
    /// </summary>
    public static Painting SyringeIcon { get; } = ItemIcon.Of("syringe-icon", new Prop(QuayThings.Syringe) { Turn = -38 });
    public static Painting FullSyringeIcon { get; } = ItemIcon.Of("full-syringe-icon", new Prop(QuayThings.FullSyringe) { Turn = -38 });
    public static Painting SpiritIcon { get; } = ItemIcon.Of("spirit-icon", QuayThings.Spirit);
    public static Painting OldBagIcon { get; } = ItemIcon.Of("old-bag-icon", OldBagThings.Bag);
    public static Painting SteamerIcon { get; } = ItemIcon.Of("steamer-icon", SteamerPieces.Steamer);
    public static Painting TicklerIcon { get; } = ItemIcon.Of("tickler-icon", OldBagThings.Tickler);
    public static Painting StrapIcon { get; } = ItemIcon.Of("strap-icon", OldBagThings.Strap);
    public static Painting WheelIcon { get; } = ItemIcon.Of("wheel-icon", QuayThings.ShipsWheel);
    public static Painting SpannerIcon { get; } = ItemIcon.Of("spanner-icon", new Prop(Finds.Spanner) { Turn = 42 });
    public static Painting HandleIcon { get; } = ItemIcon.Of("handle-icon", new Prop(QuayThings.TelegraphHandle) { Turn = 38 });
    public static Painting TimeCardIcon { get; } = ItemIcon.Of("time-card-icon", new Prop(QuayThings.TimeCard) { Turn = 8 });
    public static Painting CoinIcon { get; } = ItemIcon.Of("coin-icon", QuayThings.Coin);
    public static Painting ScrewdriverIcon { get; } = ItemIcon.Of("screwdriver-icon", new Prop(Finds.Screwdriver) { Turn = 42 });
    public static Painting LastPageIcon { get; } = ItemIcon.Of("last-page-icon", ShredderMouth.LastPage);
    public static Painting StripsIcon { get; } = ItemIcon.Of("strips-icon", QuayPapers.Strips);
    public static Painting CableIcon { get; } = ItemIcon.Of("cable-icon", QuayThings.Cable);
    /// <summary>
    /// The argument is the share of a whole turn as a fraction: 0.5 here, 0.25 for the quarter, and
    /// 3 / 8 = 0.375 for the three eighths further down. Name and number are not checked against
    /// each other.
    /// </summary>
    public static Painting HalfTurnIcon { get; } = ItemIcon.Of("half-turn-icon", QuayThings.TurnButton(0.5f));
    public static Painting QuarterTurnIcon { get; } = ItemIcon.Of("quarter-turn-icon", QuayThings.TurnButton(0.25f));
    public static Painting HardDiskIcon { get; } = ItemIcon.Of("hard-disk-icon", QuayThings.HardDisk.Seen(-18, 56));
    public static Painting ThreeEighthsIcon { get; } = ItemIcon.Of("three-eighths-icon", QuayThings.TurnButton(0.375f));
    public static Painting MachineCardIcon { get; } = ItemIcon.Of("machine-card-icon", QuayThings.MachineCard);
    public static Painting AccessCardIcon { get; } =
        ItemIcon.Of("access-card-icon", new Prop(QuayThings.AccessCard) { Turn = -10 });
    public static Painting DeskKeyIcon { get; } = ItemIcon.Of("desk-key-icon", new Prop(QuayThings.DeskKey) { Turn = -40 });
    /// <summary>
    /// The with expression makes a turned copy and leaves QuayPapers.Slip as it is, which is why
    /// SlipTask can show the same slip without this turn.
    /// </summary>
    public static Painting SlipIcon { get; } = ItemIcon.Of("slip-icon", QuayPapers.Slip with { Turn = 10 });
    /// <summary>
    /// Turned by -32, while the full capsule has +32, so the two icons lean opposite ways and can
    /// be told apart by their tilt too.
    /// </summary>
    public static Painting CapsuleIcon { get; } = ItemIcon.Of("capsule-icon", new Prop(QuayThings.Capsule) { Turn = -32 });
    public static Painting OrderIcon { get; } = ItemIcon.Of("order-icon", QuayPapers.Order);
    public static Painting FullCapsuleIcon { get; } =
        ItemIcon.Of("full-capsule-icon", new Prop(QuayThings.FullCapsule) { Turn = 32 });
    public static Painting BillFolderIcon { get; } = ItemIcon.Of("bill-folder-icon", QuayThings.BillFolder);
    public static Painting TicketWalletIcon { get; } = ItemIcon.Of("ticket-wallet-icon", QuayPapers.Wallet);
    public static Painting TicketsIcon { get; } =
        ItemIcon.Of("tickets-icon", QuayPapers.Fan);
    public static Painting BillsIcon { get; } = ItemIcon.Of("bills-icon", QuayPapers.Bill(true) with { Turn = -6 });
    public static Painting GlassIcon { get; } = ItemIcon.Of("glass-icon", Finds.Magnifier);

    /// <summary>The pieces of the steamer, and those of the bag, in the order in which they are searched for.</summary>
    internal static IReadOnlyList<Painting> CrateIcons { get; } =
        [.. SteamerPieces.All.Select(piece => ItemIcon.Of($"crate-{piece.Name}-icon", piece.Thing))];
    /// <summary>
    /// The spread runs the query at once, so index i here belongs to OldBagThings.All[i], and
    /// reordering that list reorders the icons. The prefix keeps these names apart from the crate's
    /// even where two pieces share a Name; within one list, equal Names would give equal icon
    /// names.
    /// </summary>
    internal static IReadOnlyList<Painting> BagIcons { get; } =
        [.. OldBagThings.All.Select(piece => ItemIcon.Of($"bag-{piece.Name}-icon", piece.Thing))];

    // The tasks: open, and done

    public static Painting DoorTask { get; } = ItemIcon.Of("door-task",
        new Figure(new SKRect(0, 0, 96, 180), p => p.PlankDoor(new SKRect(0, 0, 96, 180), Material.Painted.Of(new(54, 96, 108)),
            Material.Iron, Material.Granite.Lit(-0.25f))));
    /// <summary>
    /// Same key and same turn as DeskKeyIcon, but under a name of its own; a new tilt has to be set
    /// in both places.
    /// </summary>
    public static Painting KeyTask { get; } = ItemIcon.Of("key-task", new Prop(QuayThings.DeskKey) { Turn = -40 });
    public static Painting FilesTask { get; } = ItemIcon.Of("files-task", Furniture.FilingCabinet.Whole());
    public static Painting SlipTask { get; } = ItemIcon.Of("slip-task", QuayPapers.Slip);
    public static Painting TicketTask { get; } = ItemIcon.Of("ticket-task", QuayPapers.Ticket(QuayPapers.House.GrandHotel, 2));
    /// <summary>
    /// Made from the same call as BillsIcon, Bill(true), but without the turn of -6.
    /// </summary>
    public static Painting HotelTask { get; } = ItemIcon.Of("hotel-task", QuayPapers.Bill(true));
}
