/*
 * Collects the pictures of the three rooms as static properties. Each comes from one of the views
 * at the top: Background gives a whole room, and Part gives one movable thing by its name, with
 * the rectangle it takes up in the room. Things that change have a picture for each state, and
 * those rectangles are matched so that a swap does not look like a jump. The properties are
 * initialised together, in the order written, as soon as the class is first used.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The pictures of level 2: rooms, close-ups, panels, cut-scenes and icons, in a file each.</summary>
public static partial class Level02Paintings
{
    /// <summary>
    /// The views must stay above the paintings in this same file: a painting initialised before its
    /// view would call it on null, and between files of a partial class the order is not defined.
    /// </summary>
    private static readonly Rooms.DriveRoom DriveView = new(), ArrivalView = new(isArriving: true);
    private static readonly Rooms.GarageRoom GarageView = new();
    /// <summary>
    /// One room in two states; a part belongs with the background that was made from the same view.
    /// </summary>
    private static readonly Rooms.SurgeryRoom SurgeryView = new(isAired: false), AiredView = new(isAired: true);

    public static Painting Surgery { get; } = SurgeryView.Background("surgery");
    public static Painting SurgeryAired { get; } = AiredView.Background("surgery-aired");

    public static Painting Garage { get; } = GarageView.Background("garage");

    public static Painting Drive { get; } = DriveView.Background("drive");
    public static Painting Arrival { get; } = ArrivalView.Background("arrival");
    /// <summary>
    /// Create takes left, top, width and height, unlike the constructor of SKRectI, which takes
    /// edges. The car thus ends at x = 1200 and y = 717.
    /// </summary>
    public static Painting ArrivingCar { get; } = ArrivalView.Part("arriving-car", SKRectI.Create(519, 500, 681, 217));
    /// <summary>
    /// Biscuit and door both lie within the rectangle of the car, so they have to be drawn over it
    /// to be seen.
    /// </summary>
    public static Painting ArrivingBiscuit { get; } = ArrivalView.Part("arriving-biscuit", SKRectI.Create(861, 506, 101, 85));
    public static Painting ArrivingDoor { get; } = ArrivalView.Part("arriving-door", SKRectI.Create(863, 563, 128, 32));
    public static Painting DriveGate { get; } = DriveView.Part("garage-gate", SKRectI.Create(779, 367, 464, 298));
    public static Painting DrivePump { get; } = DriveView.Part("drive-pump", SKRectI.Create(856, 702, 232, 121));
    public static Painting DriveSecateurs { get; } = DriveView.Part("drive-secateurs", SKRectI.Create(1170, 767, 137, 62));
    public static Painting DriveBiscuit { get; } = DriveView.Part("drive-biscuit", SKRectI.Create(465, 591, 167, 124));
    public static Painting DriveSleeper { get; } = DriveView.Part("drive-sleeper", SKRectI.Create(287, 613, 179, 78));
    public static Painting DriveHoney { get; } = DriveView.Part("drive-honey", SKRectI.Create(1559, 415, 71, 63));
    public static Painting DriveHook { get; } = DriveView.Part("coat-hook", SKRectI.Create(698, 480, 37, 56));
    public static Painting DriveLamp { get; } = DriveView.Part("night-bell-lamp", SKRectI.Create(1314, 430, 96, 96));
    /// <summary>
    /// This rectangle, up to x = 1668 and y = 832, encloses those of the doll, the counter in its
    /// three states and the ambulance, so the order of drawing decides what is seen there.
    /// </summary>
    public static Painting TyreRack { get; } = GarageView.Part("tyre-rack", SKRectI.Create(1168, 50, 500, 782));
    /// <summary>
    /// The same top and height as the rack in its first place, so it only moves sideways.
    /// </summary>
    public static Painting TyreRackAside { get; } = GarageView.Part("tyre-rack-aside", SKRectI.Create(1646, 50, 282, 782));
    public static Painting GarageFilm { get; } = GarageView.Part("garage-film", SKRectI.Create(681, 197, 122, 142));
    public static Painting GarageCable { get; } = GarageView.Part("garage-cable", SKRectI.Create(1013, 248, 125, 139));
    public static Painting GarageTorch { get; } = GarageView.Part("garage-torch", SKRectI.Create(634, 365, 118, 50));
    public static Painting GaragePencilCase { get; } = GarageView.Part("garage-pencil-case", SKRectI.Create(563, 519, 100, 53));
    public static Painting GarageNotepad { get; } = GarageView.Part("garage-notepad", SKRectI.Create(699, 476, 114, 103));
    /// <summary>
    /// Two poses of one doll, each cut to its own size: 41 high when flat and 123 when up. Show one
    /// at a time.
    /// </summary>
    public static Painting DollFlat { get; } = GarageView.Part("doll-flat", SKRectI.Create(1356, 259, 247, 41));
    public static Painting DollUp { get; } = GarageView.Part("doll-up", SKRectI.Create(1429, 191, 129, 123));
    /// <summary>
    /// Reaches past the counter on each side, 1338 to 1556 against 1342 to 1530, and so can cover
    /// it fully.
    /// </summary>
    public static Painting CounterSheet { get; } = GarageView.Part("counter-sheet", SKRectI.Create(1338, 432, 218, 332));
    public static Painting Counter { get; } = GarageView.Part("counter", SKRectI.Create(1342, 447, 188, 297));
    /// <summary>
    /// Larger than both pictures before it, so it needs a rectangle of its own and cannot borrow
    /// theirs.
    /// </summary>
    public static Painting CounterOpen { get; } = GarageView.Part("counter-open", SKRectI.Create(1260, 329, 352, 441));
    public static Painting GarageChart { get; } = GarageView.Part("garage-chart", SKRectI.Create(1540, 581, 197, 235));
    public static Painting GarageAmbulance { get; } = GarageView.Part("garage-ambulance", SKRectI.Create(1382, 709, 198, 101));
    /// <summary>
    /// Exactly the rectangle of the shut one, so the two can be swapped in place; change both or
    /// neither.
    /// </summary>
    public static Painting GarageAmbulanceOpen { get; } = GarageView.Part("garage-ambulance-open", SKRectI.Create(1382, 709, 198, 101));
    /// <summary>
    /// Belongs to the drive, although it is listed after the garage. It overlaps the gate from x =
    /// 973 to 1243.
    /// </summary>
    public static Painting DriveBicycle { get; } = DriveView.Part("drive-bicycle", SKRectI.Create(973, 540, 326, 184));
    public static Painting SurgeryTablet { get; } = SurgeryView.Part("surgery-tablet", SKRectI.Create(298, 539, 116, 73));
    public static Painting SurgeryPole { get; } = SurgeryView.Part("surgery-pole", SKRectI.Create(180, 375, 151, 430));
    public static Painting KettleBoils { get; } = SurgeryView.Part("kettle-boils", SKRectI.Create(352, 473, 178, 181));
    /// <summary>
    /// Overlaps the kettle by 31, from x = 499 to 530, so the order in which the two are drawn
    /// shows.
    /// </summary>
    public static Painting SurgeryCup { get; } = SurgeryView.Part("surgery-cup", SKRectI.Create(499, 553, 94, 86));
    public static Painting SurgeryNote { get; } = SurgeryView.Part("surgery-note", SKRectI.Create(674, 398, 98, 114));
    /// <summary>
    /// Both poses end at y = 801, and the upright one stays within the width of the flat one, so he
    /// keeps his place on the floor when he changes.
    /// </summary>
    public static Painting AldousFlat { get; } = SurgeryView.Part("aldous-flat", SKRectI.Create(625, 477, 554, 324));
    public static Painting AldousUpright { get; } = SurgeryView.Part("aldous-upright", SKRectI.Create(768, 385, 345, 416));
    public static Painting SurgeryBiscuit { get; } = SurgeryView.Part("surgery-biscuit", SKRectI.Create(605, 705, 241, 96));
    public static Painting SurgeryPedal { get; } = SurgeryView.Part("surgery-pedal", SKRectI.Create(983, 735, 100, 54));
    /// <summary>
    /// The only part taken from AiredView, so it goes with SurgeryAired and not with Surgery.
    /// </summary>
    public static Painting SurgeryCuckoo { get; } = AiredView.Part("surgery-cuckoo", SKRectI.Create(630, 100, 164, 236));
    /// <summary>
    /// Tray, cotton and needle stand in a row and overlap a little, by 17 and by 12, so moving one
    /// may cover its neighbour.
    /// </summary>
    public static Painting SurgeryTray { get; } = SurgeryView.Part("surgery-tray", SKRectI.Create(1075, 453, 167, 88));
    public static Painting SurgeryCotton { get; } = SurgeryView.Part("surgery-cotton", SKRectI.Create(1225, 461, 96, 78));
    public static Painting SurgeryNeedle { get; } = SurgeryView.Part("surgery-needle", SKRectI.Create(1309, 489, 151, 44));
}
