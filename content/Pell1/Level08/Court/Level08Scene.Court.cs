/*
 * Wires up the court. Court first gives the small things their sounds and lines, then lets one
 * method after another set up the niches, the round door, the bees and the close-ups. Key case and
 * gear box start hidden and are passed with the hollow to Bed, which reveals all three once the
 * bed has rolled aside. Steps, things and the riddle that several methods need are kept in fields,
 * so the order of the calls in Court matters.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The court: a round door, and a stone girl who sleeps before it on a bed with wheels.
public sealed partial class Level08Scene
{
    /// <summary>
    /// Filled by AtKeyCase; null before that.
    /// </summary>
    private Solving keyHooks = null!;

    /// <summary>From then on only the bolt holds the lever.</summary>
    private Step beesLeave = null!;

    /// <summary>The ladder at the tree, seen through the round door.</summary>
    private Thing ladderFromCourt = null!;

    /// <summary>Says where the gears are once the bed stands aside.</summary>
    private Thing gearsInSight = null!;

    private void Court()
    {
        Air(court, GardenSounds.Birds, 0.7f);
        TapDecoration(court.Part(CourtRoom.SwanFar).Says("Pell_L8_Swan"), ShakeEffect.ShakeScale, HouseSounds.WaterDrop);
        court.Area("puddle", 470, 950, 310, 80).Sounds(HouseSounds.WaterDrop).Says("Pell_L8_Puddle");
        court.Area("blossom", 1420, 20, 500, 200).Says("Pell_L8_Blossom");
        court.Area("teddy", 1370, 850, 110, 130).Says("Pell_L8_Teddy");
        court.Area("open book", 1482, 890, 120, 104).Says("Pell_L8_Book").Sounds(HouseSounds.Paper);
        court.Area("rose tree", 1630, 440, 200, 260).Says("Pell_L8_RoseTree");
        IsThereFirst(court, CourtRoom.MonkeyOnWall);
        AtHeapOfLeaves();
        AtCandleNiche();
        AtMarbleBench();
        AtDryFountain();
        AtSwanNiche();
        // Has to come before Bed, which reveals gearsInSight, a field that is set in here.
        RoundDoor();
        Swarm();
        // The tuple is evaluated from left to right. The key case must exist before AtGearBox,
        // which asks for zoom 18, and beesLeave must be set by then too.
        var (hollow, keyCase) = (Hollow(), AtKeyCase());
        var gearBox = AtGearBox();
        Bed(hollow, keyCase, gearBox);
    }

    private void RoundDoor()
    {
        ladderFromCourt = court.Part(CourtRoom.LadderInOrchard).Hidden();
        var door = court.Framed("round door", SKRectI.Create(826, 286, 308, 308)).Part(CourtRoom.RoundDoorFar).Says(Line(35));
        // Both lines about the lever sit in this group, so hiding it when the door rolls silences
        // whichever is showing.
        var lever = court.Group("lever without bees");
        var onWall = SKRectI.Create(1126, 344, 132, 234);
        lever.Area("gears behind the bed", onWall).Says("Pell_L8_FreeLever");
        gearsInSight = lever.Area("gears in sight", onWall).Says("Pell_L8_LeverByGears").Hidden();
        // The door has a radius of 154, so rolling 330 without slipping takes about 123 degrees,
        // close to the 126 here. Shift and turn share start and easing; if one changes alone, the
        // door seems to slide.
        StepsOn(14, court.Group("round door rolls")).Automatic().Hides(door, lever).Shows(toOrchard)
            .Plays(4.6f, clip => clip.At(0.9f, Sound(GardenSounds.StoneRolls).Play)
                .Shift(door, 330, 0, 1, ease: Ease.InOutSine)
                .Turn(door, -126, 1, ease: Ease.InOutSine))
            .Completed.Says("Pell_L8_DoorRolls");
    }

    /// <summary>She doesn't even turn over.</summary>
    private void Bed(ZoomShot hollow, ZoomShot keyCase, ZoomShot gearBox)
    {
        var yard = court.Framed("bed on its rails");
        var aside = yard.Part(CourtRoom.BedAside).Says(Line(26)).Hidden();
        var before = yard.Part(CourtRoom.BedFar);
        var rope = yard.Part(CourtRoom.RopeToTunnel).Says("Pell_L8_RopeToMotor").Hidden();
        var roll = StepsOn(15, before);
        // Tying the rope also swaps what the other views show: nothingToPull goes, and ropeFar and
        // ropeNear come.
        roll.Drop(HookedRope).Later().Says(Line(25)).SaysFirst(Line(25)).Sounds(HouseSounds.MetalClang)
            .Plays(0.7f, clip => clip.Appear(rope))
            .Hides(nothingToPull).Shows(ropeFar, ropeNear).TellsOf(tunnel, "Pell_L8_Tied")
            .Started.Calls(script.BikeAndStatueMove);
        // Follows the rope in the same sequence. The rope fades while the bed is already moving,
        // and the chirp at 3.5 waits until the bed has stopped at 3.4. The picture of the bed
        // aside then stands in for the one that moved.
        roll.Automatic().Says("Pell_L8_RopeToMotor").Sounds(GardenSounds.StoneRolls).Hides(before, rope, ropeFar, ropeNear)
            .Shows(aside, gearBox, hollow, keyCase, gearsInSight)
            .Plays(4.6f, clip => clip.Vanish(rope, 0.5f, 1.2f)
                .Shift(before, -420, 0, 0.3f, 3.4f, Ease.InOutSine)
                .At(3.5f, Sound(GardenSounds.Chirp).Play))
            .Completed.Says(Line(26));
    }
}
