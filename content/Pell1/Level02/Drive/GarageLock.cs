using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtGarageDoor()
    {
        toGarage = LeadsOn(drive.Way("to the garage", garage, 790, 372, 446, 288), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var door = ZoomShot(4, drive.Area("garage door", 790, 372, 446, 288), GarageLock.Ground);
        var gate = drive.Shutter(DriveRoom.GarageGate);
        var key = door.Part(GarageLock.Key).Hidden();
        var unlock = StepsIn(36, door).Drop(GarageKey, GarageLock.Keyhole).Says(Line(0)).Refuses(Refusal(0), CarKeys)
            .Sounds(HouseSounds.KeyInLock)
            .Plays(0.9f, clip => clip.Appear(key, until: 0.2f).Turn(key, -30, 0.4f, 0.7f)).ThenCloses(0.2f);
        door.Part(GarageLock.Keyhole);
        key.Object.MoveToFront();
        unlock.Started.Calls(script.PlayGraggeOpenAnimSave);
        unlock.Completed.Calls(script.PlayGraggeOpenAnim);
        StepsOn(35, drive.Group("garage door rises")).Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.8f, clip => clip.Raise(gate).At(0.8f, Sound(HouseSounds.GearTurns).Play)
                .At(1.6f, Sound(HouseSounds.MetalClang).Play))
            .Hides(gate, door).Shows(toGarage).Completed.Says(Line(52));
    }
}

/// <summary>The lock of the garage, with Father's swallow on its plate.</summary>
internal sealed class GarageLock() : CloseUp(SurgeryLight.Dawn)
{
    private static readonly GarageLock View = new();
    public static Painting Ground { get; } = View.Background("garage-lock");
    public static Painting Keyhole { get; } = View.Part("garage-lock-keyhole");
    public static Painting Key { get; } = View.Part("garage-lock-key");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            foreach (var y in new[] { -290f, 130, 550 })
            {
                var board = new SKRect(-40, y, 1300, y + 408);
                p.Shape(board, SurgeryMaterials.Cream, 10, depth: 0.6f);
                p.Raise(board, 9, 10);
                p.Sink(board.Shrink(60, 50), 6, 10);
            }
            var plate = new SKRect(330, 170, 930, 500);
            p.Plate(plate, SurgeryMaterials.Chrome, 150, 8);
            p.Sink(plate.Shrink(22), 4, 130);
            foreach (var x in new[] { 400f, 860 })
                p.Screw(x, plate.MidY, 18, Material.Steel);
            p.Swallow(560, 338, 34, Material.Brass.Color, 3);
            p.Handle(630, 640, 480, SurgeryMaterials.Chrome);
        });
        s.Apart("garage-lock-keyhole", p => p.Keyhole(690, 335, 82, Material.Brass));
        s.Apart("garage-lock-key", p => p.Put(Items.GarageKey with { Turn = 180 }, 800, 380, 96, Footing.Hanging));
    }
}
