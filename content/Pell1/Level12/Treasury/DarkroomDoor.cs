/*
 * Sets up the door to the darkroom, which opens in two ordered steps: first the key, then the
 * knocker. AtDarkroomDoor creates the way onward hidden and shows it only when the knocker has
 * been used, together with the open door in the treasury. DarkroomDoor paints the door, the
 * knocker and the key.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtDarkroomDoor()
    {
        var open = treasury.Part(TreasuryRoom.DarkroomDoorOpen).Hidden();
        toDarkroom = LeadsOn(treasury.Way("into the darkroom", darkroom, 1572, 300, 170, 520), -90).Hidden();
        var door = ZoomShot(25, treasury.Area("door without a handle", 1566, 300, 190, 540), DarkroomDoor.Ground);
        door.Area("red light", 500, 90, 260, 260).Says("Pell_L12_RedLight");
        var enter = StepsIn(21, door, inOrder: true);
        // The same picture twice: the first only answers with a line, the second can be knocked
        // with. The key's step swaps them, so knocking waits for the key and nothing seems to
        // move.
        var (still, knocker) =
            (door.Part(DarkroomDoor.KnockerInFelt).Says("Pell_L12_Knocker"), door.Part(DarkroomDoor.KnockerInFelt).Hidden());
        var key = door.Part(DarkroomDoor.KeyInTheDarkroomDoor).Hidden();
        // The turning point belongs to the key's painted place; if the key moves in Build, this
        // has to follow.
        TurnsAbout(key, DarkroomDoor.KeyInTheDarkroomDoor, new(884, 490));
        enter.Drop(DarkroomKey, SKRectI.Create(760, 340, 280, 300)).Says(Line(19))
            .Refuses("Pell_L12_WrongKey", DrawerKey, CupboardKey, GlassKey).Sounds(HouseSounds.KeyInLock)
            .Plays(1.2f, clip => clip.Appear(key, until: 0.2f).Turn(key, -90, 0.4f, 1))
            .Hides(still).Shows(knocker).Completed.Says(Line(42));
        // The knocker drops by 0.2 s and is back at 0.3 s. ShowTaskTwoCompleted hangs on Started,
        // so it is called before the clip ends.
        enter.Click(knocker).Sounds(HouseSounds.Footstep1)
            .Plays(0.8f, clip => clip.Shift(knocker, 0, 30, until: 0.2f)
                .Shift(knocker, 0, 0, 0.2f, 0.3f))
            .Hides(door).Shows(toDarkroom, open).ThenCloses().Started.Calls(script.ShowTaskTwoCompleted);
    }
}

/// <summary>A door without a handle. Its knocker wears felt.</summary>
internal sealed class DarkroomDoor() : SmallSet(LibraryLight.Treasury, centimetre: 12, above: 3, far: 150)
{
    private static readonly DarkroomDoor View = new();
    public static Painting Ground { get; } = View.Background("darkroom-door");
    public static Painting KnockerInFelt { get; } = View.Part("knocker-in-felt");
    public static Painting KeyInTheDarkroomDoor { get; } = View.Part("key-in-the-darkroom-door");

    protected override void Behind(Painter p) => LibraryGrounds.Treasury(p);

    protected override void Build(Set set)
    {
        set.Put(LibraryFurniture.QuietDoor, 0, 112, -4);
        set.Apart("knocker-in-felt", LibraryFurniture.Knocker, 0, 9, 0);
        set.Apart("key-in-the-darkroom-door", LibraryFurniture.KeyInDoor, 21, 11, 0);
    }
}
