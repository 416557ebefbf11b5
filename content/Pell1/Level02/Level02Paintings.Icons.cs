using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

// Things as the bar shows them, and the tasks on the telephone.
public static class Level02Paintings
{
    /// <summary>In the order of the items' numbers.</summary>
    public static IReadOnlyList<Painting> Icons { get; } =
    [
        ItemIcon.Of("pump-icon", Items.Pump),
        ItemIcon.Of("secateurs-icon", Items.Secateurs with { Turn = -30 }),
        ItemIcon.Of("honey-icon", Items.Honey),
        ItemIcon.Of("car-keys-icon", Items.CarKeys),
        ItemIcon.Of("wire-icon", Items.Wire),
        ItemIcon.Of("stick-icon", Items.Stick with { Turn = -42 }),
        ItemIcon.Of("cane-icon", Items.Cane with { Turn = -42 }),
        ItemIcon.Of("roll-icon", Items.Roll),
        ItemIcon.Of("notepad-icon", Items.Notepad),
        ItemIcon.Of("hook-icon", Items.Hook with { Turn = -42 }),
        ItemIcon.Of("tea-icon", Items.Tea),
        ItemIcon.Of("garage-key-icon", Items.GarageKey with { Turn = -42 }),
        ItemIcon.Of("pencil-case-icon", Items.PencilCase with { Turn = -18 }),
        ItemIcon.Of("pencil-icon", Items.Pencil with { Turn = -42 }),
        ItemIcon.Of("x-ray-icon", Items.XRay),
        ItemIcon.Of("battery-icon", Items.Battery),
        ItemIcon.Of("figure-icon", Items.Figure),
        ItemIcon.Of("eye-chart-icon", Items.EyeChart with { Turn = 30 }),
        ItemIcon.Of("tweezers-icon", Items.Tweezers with { Turn = -42 }),
        ItemIcon.Of("cable-icon", Items.Cable),
        ItemIcon.Of("screwdriver-icon", Items.Screwdriver with { Turn = 42 }),
        ItemIcon.Of("ticket-icon", Items.Ticket with { Turn = -14 }),
        ItemIcon.Of("tray-icon", Items.Tray),
        ItemIcon.Of("torch-icon", Items.Torch with { Turn = -36 }),
        ItemIcon.Of("phone-icon", Items.Phone),
        ItemIcon.Of("tablet-icon", Items.Tablet),
        ItemIcon.Of("biscuit-icon", Items.Biscuit),
        ItemIcon.Of("wind-up-key-icon", Items.WindUpKey with { Turn = -20 }),
        ItemIcon.Of("chest-icon", Items.Chest),
        ItemIcon.Of("note-icon", Items.Note with { Turn = -6 }),
        ItemIcon.Of("pole-icon", Items.Pole with { Turn = -42 }),
        ItemIcon.Of("cup-icon", Items.Cup),
        ItemIcon.Of("watch-key-icon", Items.WatchKey with { Turn = -30 }),
        ItemIcon.Of("pen-drive-icon", Items.PenDrive with { Turn = -36 }),
        ItemIcon.Of("drops-icon", Items.Drops),
        ItemIcon.Of("needle-icon", Items.Needle with { Turn = -42 }),
        ItemIcon.Of("jab-icon", Items.Jab with { Turn = -42 }),
        ItemIcon.Of("sticky-key-icon", Items.StickyKey with { Turn = -42 }),
        ItemIcon.Of("bandages-icon", Items.Bandages),
        ItemIcon.Of("clean-needle-icon", Items.CleanNeedle with { Turn = -42 }),
        ItemIcon.Of("cotton-icon", Items.Cotton),
        ItemIcon.Of("envelope-icon", Items.Envelope),
        ItemIcon.Of("album-icon", Items.Album),
    ];

    /// <summary>On the telephone, open and done.</summary>
    public static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("locked-task", "locked"), ItemIcon.Of("unlocked-task", "unlocked")),
        (ItemIcon.Of("no-phone-task", "mobile-phone-off"), ItemIcon.Of("phone-task", "mobile-phone")),
        (ItemIcon.Of("door-task", "door"), ItemIcon.Of("hospital-task", "hospital")),
        (ItemIcon.Of("syringe-task", "syringe"), ItemIcon.Of("envelope-task", "envelope")),
    ];
}
