/*
 * Builds the plate cabinet, its number lock and the bell's foot behind it. AtPlateCabinet ties the
 * wheels' view, the keypad and the clues into one riddle; it needs secondCorner, magnifier and
 * photoOnWall to be set beforehand. When the lock gives way, its front vanishes and the foot can
 * be taken. PlatesView paints the cabinet and two states of the lock, and PlateKeypad is the
 * keypad that is played.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_12;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtPlateCabinet()
    {
        var open = darkroom.Part(DarkroomRoom.PlatesOpen).Hidden();
        var cabinet = ZoomShot(28, darkroom.Area("plate cabinet", 1166, 464, 196, 358), PlatesView.Ground);
        var slide = StepsIn(27, cabinet);
        var foot = cabinet.Collectable(Bell, PlatesView.FootInSlotFour).Hidden();
        // front carries the solved digits and asFound the zeros, both in the same rectangle. With
        // asFound hidden, it is the right number that is seen on the lock as it vanishes.
        var front = cabinet.Part(PlatesView.LockOnThePlates);
        var asFound = cabinet.Part(PlatesView.PlateWheelsAsFound);
        var wheels = ZoomShot(31, cabinet.Area("plate lock", PlatesView.Lock), PlatesView.Ground);
        wheels.Greets(Line(41)).Refuses("Pell_L12_FromMe", Book, Photo);
        slide.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(1.1f, clip => clip.Show(foot).Vanish(front, 0.3f))
            .Hides(wheels, asFound).Shows(open).Started.Says(Line(33));
        var keypad = new PlateKeypad();
        plateLock = Riddle(3, wheels, keypad).Tips(7, 3).LacksParts("Pell_L12_NoCode_Plate", "Pell_L12_NoCode_Photo").AsFound(asFound);
        plateLock.Clue(secondCorner.Clicked).KnownAs("Finalsolvingclueviewed_1");
        plateLock.Clue(magnifier.Clicked).ReadFrom(photoOnWall).KnownAs("Finalsolvingclueviewed_2");       // on the wall it is as tall as a man
        keypad.Board.OnCompleted.Calls(script.AftercompletedFinalNumSolving);
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, LevelManager_12.PlateKeypadNoted);
        script.Finalsolving = keypad.Board;
    }
}

/// <summary>All pages were photographed. Plate by plate they stand in their slots.</summary>
internal sealed class PlatesView() : SmallSet(LibraryLight.Darkroom, centimetre: 13, above: 6, far: 150)
{
    /// <summary>The drawer with the wheels.</summary>
    public static readonly SKRectI Lock = SKRectI.Create(190, 230, 880, 450);

    private static readonly PlatesView View = new();
    public static Painting Ground { get; } = View.Background("plates");
    public static Painting FootInSlotFour { get; } = View.Part("foot-in-slot-four");
    public static Painting PlateWheelsAsFound { get; } = View.Part("plate-wheels-as-found");
    public static Painting LockOnThePlates { get; } = View.Part("lock-on-the-plates");

    protected override void Build(Set set)
    {
        set.Put(DarkroomFurniture.PlateRack, 0, 19, -16);
        set.Apart("foot-in-slot-four", LibraryFinds.BellFoot, 24, 13, -6, scale: 0.56f);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("lock-on-the-plates",
            p => DarkroomThings.PlateLock(p, SKRect.Create(Lock.Location, Lock.Size), PlateKeypad.Code));
        s.Apart("plate-wheels-as-found", p => DarkroomThings.PlateLock(p, SKRect.Create(Lock.Location, Lock.Size)));
    }
}

/// <summary>The lock of the plate cabinet: who came along, and how many days it is to their animals.</summary>
public sealed class PlateKeypad() : Keypad(Code, LevelManager_12.PlateKeypadSolved, hint: 133)
{
    /// <summary>
    /// Needs four digits: PlateLock reads one for each wheel, as in '7' - '0' = 7, and a shorter
    /// text would throw there.
    /// </summary>
    internal const string Code = "7395";

    /// <summary>
    /// Initializers of a derived class run before the base constructor, so Plate is already filled
    /// when Keypad's constructor runs.
    /// </summary>
    protected override Painting Plate { get; } = PlateOf(
        "plate-keypad-plate", Mood.Board, ClayPlates.Gold, wheels: 4, (p, i, x, y) =>
    {
        // i picks whose hat is worn, so the wheels keep the order in which ThreeFriends counts its
        // wearers.
        p.Plaque(x, y, Makings.White, c => c.Fit(new Sculpture(worn => ThreeFriends.Worn(worn, i, default, 8.6f, Makings.Dark)).Seen(0, 0), 9), 124);
        // This drawing runs for each wheel, but the swallow belongs to the plate as a whole;
        // without the check it would be painted again with each wheel.
        if (i == 0)
            p.Swallow(Lock(4).X, 660, 60, new(90, 50, 40), 2);
    }, floor: new(126, 54, 60), relief: "photo-camera", body: KeypadBody.Ticket);
}
