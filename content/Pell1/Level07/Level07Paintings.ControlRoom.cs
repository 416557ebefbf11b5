/*
 * Names the paintings of the control room's close-ups and gives each part its rectangle. A private
 * view object stands for each close-up; its background and parts are asked from it by name and
 * kept in static properties. The views must stay above the paintings that use them and in this
 * same part of the class, since static fields are set in the order of the text and no order is
 * promised between the parts of a partial class. EyeLids has one painting more than Lids, because
 * it counts from 0 up to Lids itself.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The close-ups of the control room. Each background has its parts below it, the farthest first.
public static partial class Level07Paintings
{
    private static readonly CloseUps.TwoSlots TwoSlotsView = new();
    private static readonly CloseUps.HighShelf HighShelfView = new();
    private static readonly CloseUps.LockerInside LockerView = new();
    private static readonly CloseUps.Screen ScreenView = new();
    private static readonly CloseUps.DeskCorner DeskCornerView = new();
    private static readonly CloseUps.EyeDoor EyeDoorView = new();
    private static readonly CloseUps.GrilleView GrilleView = new();

    /// <summary>Two slots, for two people.</summary>
    public static Painting TwoSlots { get; } = TwoSlotsView.Background("two-slots");

    /// <summary>
    /// The four numbers are left, top, width and height, so this card ends at x = 455 and y = 634.
    /// </summary>
    public static Painting LeftCard { get; } = TwoSlotsView.Part("left-card", SKRectI.Create(122, 359, 333, 275));

    public static Painting RightCard { get; } = TwoSlotsView.Part("right-card", SKRectI.Create(807, 357, 333, 277));

    /// <summary>Dust, and books about sleep.</summary>
    public static Painting HighShelf { get; } = HighShelfView.Background("high-shelf");

    public static Painting ShelfCard { get; } = HighShelfView.Part("shelf-card", SKRectI.Create(630, 157, 422, 325));

    /// <summary>
    /// Comes after the card and overlaps it from y = 317 to 482, so the box hides the card's lower
    /// part.
    /// </summary>
    public static Painting ShelfBox { get; } = HighShelfView.Part("shelf-box", SKRectI.Create(516, 317, 568, 391));

    /// <summary>The locker, open.</summary>
    public static Painting Locker { get; } = LockerView.Background("locker");

    public static Painting LockerSong { get; } = LockerView.Part("locker-song", SKRectI.Create(486, 424, 319, 376));

    /// <summary>
    /// Lies wholly within the rectangle of the song, and after it, so it is in front.
    /// </summary>
    public static Painting LockerHandle { get; } = LockerView.Part("locker-handle", SKRectI.Create(538, 503, 207, 192));

    /// <summary>
    /// Reaches from 382 to 910 and covers both the song and the handle while it hangs here.
    /// </summary>
    public static Painting LockerCoat { get; } = LockerView.Part("locker-coat", SKRectI.Create(382, 64, 528, 800));

    /// <summary>
    /// Begins at 822, just right of the song's edge at 805, so the song and the handle are free
    /// once the coat is aside.
    /// </summary>
    public static Painting LockerCoatAside { get; } = LockerView.Part("locker-coat-aside", SKRectI.Create(822, 57, 303, 807));

    /// <summary>
    /// The last and nearest part: its rectangle takes in all the others of the locker. It starts at
    /// -4, so a part may reach a little over the edge of the picture.
    /// </summary>
    public static Painting LockerDoor { get; } = LockerView.Part("locker-door", SKRectI.Create(56, -4, 1148, 868));

    /// <summary>A plan of the house.</summary>
    public static Painting Screen { get; } = ScreenView.Background("screen");

    /// <summary>A corner of the desk.</summary>
    public static Painting DeskCorner { get; } = DeskCornerView.Background("desk-corner");

    public static Painting DeskRecorder { get; } = DeskCornerView.Part("desk-recorder", SKRectI.Create(386, 414, 551, 398));

    /// <summary>
    /// Larger than the recorder on every side, so it hides it completely until it is taken off.
    /// </summary>
    public static Painting DeskCosy { get; } = DeskCornerView.Part("desk-cosy", SKRectI.Create(276, 260, 749, 604));

    /// <summary>A slot, an axle and a latch.</summary>
    public static Painting EyeDoor { get; } = EyeDoorView.Background("eye-door");

    /// <summary>Its lid sinks.</summary>
    internal static IReadOnlyList<Painting> EyeLids { get; } = [.. Enumerable.Range(0, CloseUps.EyeDoor.Lids + 1).Select(lid => EyeDoorView.Part($"eye-lid-{lid}", SKRectI.Create(318, 95, 624, 376)))];

    public static Painting DoorRoll { get; } = EyeDoorView.Part("door-roll", SKRectI.Create(427, 600, 416, 178));

    public static Painting DoorHandle { get; } = EyeDoorView.Part("door-handle", SKRectI.Create(949, 435, 281, 260));

    public static Painting DoorLatch { get; } = EyeDoorView.Part("door-latch", SKRectI.Create(118, 635, 306, 92));

    /// <summary>
    /// Overlaps the handle's rectangle between y = 435 and 469, and lies in front of it there.
    /// </summary>
    public static Painting DoorNotes { get; } = EyeDoorView.Part("door-notes", SKRectI.Create(881, 116, 293, 353));

    /// <summary>A grille without its clips.</summary>
    public static Painting Grille { get; } = GrilleView.Background("grille");

    /// <summary>
    /// Declared down here but still above its first use, which is all the order of static fields
    /// asks for.
    /// </summary>
    private static readonly CloseUps.BehindTheEye BehindTheEyeView = new();

    /// <summary>In the air shaft, behind a door that looks.</summary>
    public static Painting BehindTheEye { get; } = BehindTheEyeView.Background("behind-the-eye");

    public static Painting SeamsOfTheShaft { get; } = BehindTheEyeView.Part("seams-of-the-shaft", SKRectI.Create(0, 0, 1260, 860));

    public static Painting EyeLooksAway { get; } = BehindTheEyeView.Part("eye-looks-away", SKRectI.Create(876, 292, 388, 308));

    /// <summary>
    /// Two higher than the eye that looks away but with the same left edge, width and bottom (600),
    /// so one can replace the other without a jump.
    /// </summary>
    public static Painting EyeLooksRound { get; } = BehindTheEyeView.Part("eye-looks-round", SKRectI.Create(876, 290, 388, 310));
}
