using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private void AtGreyDoor()
    {
        laboratory.Area("soup flap", LabRoom.DoorAt).Says(Line(17));
        var shut = laboratory.Part(LabRoom.DoorShut);
        var toFather = laboratory.Way("into Father's room", fathersRoom, LabRoom.DoorAt.Left, LabRoom.DoorAt.Top, LabRoom.DoorAt.Width, LabRoom.DoorAt.Height).Hidden();
        toFather.Clicked.Calls(script.VelmiraInBg5);
        var door = ZoomShot(28, Late(laboratory).Area("grey door", LabRoom.DoorAt), GreyDoorView.Ground).Greets(Line(24));
        door.Area("soup flap from near", GreyDoorView.FlapAt).Says("Pell_L24_Lab_Flap");
        var handle = AsInTheBar(door, Handle, GreyDoorView.HandleAt).Hidden();
        StepsIn(16, door).Drop(Handle, GreyDoorView.HoleAt).Says(Line(24)).Plays(1.7f, clip => clip.Appear(handle, 0, 0.2f).At(0.1f, Sound(HouseSounds.KeyInLock).Play).Turn(handle, 34, 0.6f, 0.9f).At(0.9f, Sound(HouseSounds.DoorOpen).Play)).Hides(door, shut).Shows(toFather).ThenCloses().Started.Says("Pell_L24_Lab_Thanks");
    }
}

/// <summary>Whoever is behind it can be given soup, but no hand.</summary>
internal sealed class GreyDoorView() : LabView(1590, 520, centimetre: 11.4f, above: 2, far: 170)
{
    private static readonly GreyDoorView View = new();
    public static Painting Ground { get; } = View.Background("grey-door");

    public static readonly SKRectI HoleAt = SKRectI.Create(830, 230, 240, 320), FlapAt = SKRectI.Create(330, 480, 480, 260), HandleAt = SKRectI.Create(830, 220, 220, 220);

    protected override void Build(Set set)
    {
        set.Put(LabClay.GreyDoorNear, -4, 86, -8);
    }
}
