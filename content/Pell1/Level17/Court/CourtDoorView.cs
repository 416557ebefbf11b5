using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_17;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private Solving courtLock = null!;

    private void AtCourtDoor()
    {
        var shut = court.Part(CourtRoom.Door);
        var intoStore = court.Way("into the store", store, 1300, 350, 170, 336).Hidden();
        var door = ZoomShot(22, court.Area("door", 1250, 346, 290, 340), CourtDoorView.Ground);
        var opens = StepsIn(16, door);
        var leaf = door.Part(CourtDoorView.Leaf);
        var signs = new SignKeypad();
        courtLock = Riddle(0, door, signs, tips: 0).Lacks("Pell_L17_NoSigns").Recalls("Pell_L17_Recalls_Signs");
        signs.Board.OnCompleted.Calls(script.Bg3SolvingCompleteDoorOpen);
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.8f, clip => clip.Shift(leaf, 900, 0, 0.3f, 1.6f, Ease.InOutSine).Vanish(leaf, 1.6f, 1.7f)).Hides(courtLock, door, shut).Shows(intoStore).ThenCloses(1);
    }
}

/// <summary>The door from near. Behind it: cool air, and jars with hats.</summary>
internal sealed class CourtDoorView() : CourtView(1370, 500, centimetre: 8, above: 2, far: 320)
{
    private const float Step = 120;

    private static readonly CourtDoorView View = new();
    public static Painting Ground { get; } = View.Background("court-door");
    public static Painting Leaf { get; } = View.Part("leaf-of-the-court-door");

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Put(CourtDoor.Frame, 0, Step, -20, scale: 1.05f);
        set.Apart("leaf-of-the-court-door", CourtDoor.Leaf, 0, Step, -20, scale: 1.05f);
    }
}

/// <summary>Above each wheel an animal. On the floor of the pool each has its sign.</summary>
public sealed class SignKeypad() : Keypad("2507", LevelManager_17.SignKeypadSolved, hint: 56)
{
    protected override Painting Plate { get; } = PlateOf("animals-plate", CourtView.Noon, Material.Brass, CourtDoor.Queue.Length, (p, i, x, y) =>
        p.Sculpt(x, y, (c, _) => c.Sign(CourtDoor.Colours[i], CourtDoor.Queue[i], default, 8.8f, 1.4f)), floor: new(44, 92, 130), relief: "sun-priest", body: KeypadBody.Crest);

    protected override IReadOnlyList<Painting> Faces { get; } =
        KeypadPaintings.Signs("pool-sign", "sun", "moon", "curled-leaf", "drop", "spiral-shell", "flowers", "feather", "eye-of-horus", "stairs");
}
