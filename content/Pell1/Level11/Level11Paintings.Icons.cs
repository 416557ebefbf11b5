using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level11;

// Things as the bar and the telephone show them.
public static class Level11Paintings
{
    /// <summary>By the numbers that saves know.</summary>
    internal static IReadOnlyList<Painting> Icons { get; } =
    [
        ItemIcon.Of("shears-icon", new(MuseumThings.Shears) { Turn = 24 }),
        ItemIcon.Of("spanner-icon", MuseumThings.Spanner with { Turn = 38 }),
        ItemIcon.Of("crowbar-icon", new(MuseumThings.Crowbar) { Turn = 34 }),
        ItemIcon.Of("big-battery-icon", MuseumThings.BigBattery),
        ItemIcon.Of("nail-file-icon", new(MuseumThings.NailFile) { Turn = -42 }),
        ItemIcon.Of("battery-icon", MuseumThings.Battery with { Turn = 24 }),
        ItemIcon.Of("toy-car-icon", MuseumThings.ToyCar),
        ItemIcon.Of("key-on-cork-icon", new(MuseumThings.KeyOnCork) { Turn = -24 }),
        ItemIcon.Of("fuse-icon", new(MuseumThings.FuseOnThread) { Turn = 30 }),
        ItemIcon.Of("suction-cup-icon", new(MuseumThings.SuctionCup) { Turn = -14 }),
        ItemIcon.Of("spring-icon", MuseumThings.Spring),
        ItemIcon.Of("night-card-icon", new(MuseumThings.NightCard) { Turn = -8 }),
        ItemIcon.Of("wax-icon", new(MuseumThings.Wax) { Turn = -38 }),
        ItemIcon.Of("burner-icon", MuseumThings.Burner),
        ItemIcon.Of("drawing-icon", new(MuseumThings.FoldedDrawing) { Turn = -8 }),
        ItemIcon.Of("spoon-of-wax-icon", new(MuseumThings.SpoonOfWax) { Turn = -30 }),
        ItemIcon.Of("wing-1-icon", new(Dragonfly.Wing(0)) { Turn = 10 }),
        ItemIcon.Of("wing-2-icon", new(Dragonfly.Wing(1)) { Turn = -10 }),
        ItemIcon.Of("wing-3-icon", new(Dragonfly.Wing(2)) { Turn = 24 }),
        ItemIcon.Of("wing-4-icon", new(Dragonfly.Wing(3)) { Turn = -24 }),
        ItemIcon.Of("body-icon", new(Dragonfly.Whole(wings: 0, hasEye: false)) { Turn = 30 }),
        ItemIcon.Of("jar-bottom-icon", MuseumThings.JarBottom),
        ItemIcon.Of("lens-icon", Lenses.Borrowed()),
        ItemIcon.Of("dragonfly-icon", Dragonfly.Whole()),
        ItemIcon.Of("bobble-hat-icon", MuseumThings.BobbleHat),
        ItemIcon.Of("stethoscope-icon", MuseumThings.Stethoscope),
        ItemIcon.Of("tip-box-icon", MuseumThings.TipBox),
        ItemIcon.Of("staff-card-icon", new(MuseumThings.StaffCard) { Turn = -8 }),
        ItemIcon.Of("alarm-key-icon", MuseumThings.AlarmKey),
        ItemIcon.Of("knob-icon", new(MuseumThings.Knob) { Turn = 14 }),
        ItemIcon.Of("my-note-icon", new(MuseumThings.MyNote) { Turn = -8 }),
        ItemIcon.Of("empty-toy-car-icon", new(MuseumThings.ToyCar) { Flip = true }),
        ItemIcon.Of("mirror-icon", MuseumThings.PocketMirror),
    ];

    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("lens-task", Lenses.Borrowed(hasLabel: false)), ItemIcon.Of("borrowed-task", Lenses.Borrowed())),
        (ItemIcon.Of("pencil-task", new("fountain-pen")), ItemIcon.Of("note-task", MuseumThings.MyNote)),
    ];
}
