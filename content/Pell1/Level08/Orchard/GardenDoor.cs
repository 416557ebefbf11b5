/*
 * Stages the orchard's green door in two close views: the door, where the knob goes on its thread,
 * and the plate of six flowers, which holds the riddle. Putting the knob on reveals the plate and
 * the knob in the far view. The opening step shifts the leaf away and swaps the orchard's shut
 * door for the open one. GardenDoor and FlowerPlate paint the two views, with FlowerBoard giving
 * the order and places of the flowers.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtGardenDoor()
    {
        var ajar = orchard.Part(OrchardRoom.GardenDoorOpen).Hidden();
        var (shut, knobFar) = (orchard.Part(OrchardRoom.GardenDoorFar), orchard.Part(OrchardRoom.KnobOnDoor).Hidden());
        var door = ZoomShot(20, orchard.Area("garden door", 1504, 370, 180, 400), GardenDoor.Ground)
            .Refuses("Pell_L8_SheetHasTold", Sheet);
        var open = StepsIn(16, door);
        var leaf = door.Framed("door").Group("leaf");
        leaf.Part(GardenDoor.DoorLeaf);
        var knob = leaf.Part(GardenDoor.DoorKnob).Hidden();
        // The plate covers 300 to 960 by 130 to 720, and with it the whole thread. It stays hidden
        // until the knob is on, which leaves the thread free for the drop.
        var plate = ZoomShot(34, door.Area("flower plate", 300, 130, 660, 590).Hidden(), FlowerPlate.Ground)
            .Refuses("Pell_L8_SheetHasTold", Sheet);
        open.Drop(Knob, GardenDoor.Thread).Says(Line(42)).Sounds(HouseSounds.GearTurns)
            .Plays(0.6f, clip => clip.Appear(knob))
            .Shows(knobFar, plate);
        // The knob lies in the group leaf, so one shift by 1270 carries both. The far shut door
        // and its knob go together, or the knob would hang in the open doorway.
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(1.3f, clip => clip
                .Shift(leaf, 1270, 0, 0.3f, ease: Ease.InOutSine))
            .Hides(door, shut, knobFar).Shows(ajar).ThenCloses();
        var lockOfFlowers = new FlowerBoard();
        // The riddle is kept in the field flowers, which the whole scene class shares, so code
        // that reads it has to run after this method.
        flowers = Riddle(2, plate, lockOfFlowers, tips: 2);
        plate.Greets("Pell_L8_How_Flowers");
        lockOfFlowers.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L8_WrongFlowers");
        lockOfFlowers.Board.TooEarly.Calls(Hub.ShowAlphaText, "Pell_L8_S4_FH");
        flowers.Solved.Calls(script.Bg3SolvingDoorOpenAnim);
        Unknown(flowers, plate, 43);
        script.bg3SolvingPanalBtn = plate.Trigger.Object;
    }
}

/// <summary>A green door. Round the thread of a missing knob stand six enamel flowers.</summary>
internal sealed class GardenDoor() : CloseUp(GardenLight.Orchard)
{
    /// <summary>
    /// Its centre is (630, 430), close to the painted ring at (630, 426). It reaches 130 from
    /// there, short of the flower centres at 200.
    /// </summary>
    public static readonly SKRectI Thread = SKRectI.Create(500, 300, 260, 260);

    private static readonly GardenDoor View = new();
    public static Painting Ground { get; } = View.Background("garden-door-close-up");
    public static Painting DoorLeaf { get; } = View.Part("door-leaf");
    public static Painting DoorKnob { get; } = View.Part("door-knob");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(126, 196, 200), new(50, 116, 130));
            for (var i = 0; i < 14; i++)
                using (p.At(50 + i * 92, 880, i % 3 - 1))
                    WaterfallThings.Stick(p, 34 + i % 4 * 10, 920, new SKColor(58, 112, 84).Lit(i % 3 * 0.14f));
            p.Mist(Whole, 0.3f, new(220, 250, 246));
        });
        s.Apart("door-leaf", p =>
        {
            p.Boards(Whole, new(new(62, 116, 84), Grain.Wood, 1, 0.7f), 8, 10, 66, 790);
            p.Plate(new SKRect(320, 116, 940, 736), Material.Brass.Lit(-0.1f), 310, 9);
            for (var i = 0; i < 6; i++)
                OrchardThings.PutFlower(p, FlowerBoard.Around[i], FlowerBoard.Place(i, 630, 426, 200).X,
                    FlowerBoard.Place(i, 630, 426, 200).Y, 122);
            p.MetalRing(630, 426, 40, 22, Material.Steel);
            p.Fill(Paths.Circle(630, 426, 22), Tone.Shade);
        });
        s.Apart("door-knob", p => p.Put(OrchardThings.Knob, 630, 500, 148, Footing.Hanging));
    }
}

/// <summary>The flowers on the door, very near.</summary>
internal sealed class FlowerPlate() : CloseUp(GardenLight.Orchard)
{
    private static readonly FlowerPlate View = new();
    public static Painting Ground { get; } = View.Background("flower-plate-close-up");

    protected override void Arrange(Scenery s) =>
        s.OnBack(p => p.Boards(Whole, new(new(62, 116, 84), Grain.Wood, 1, 0.7f), 8));
}
