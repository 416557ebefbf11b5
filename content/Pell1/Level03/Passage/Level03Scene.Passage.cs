using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The watchmen's passage. What lies behind the swing door comes as one.
public sealed partial class Level03Scene
{
    private Thing pushPlate = null!, corner = null!, lamps = null!;

    private void Passage()
    {
        var lockerInRoom = passage.Part(Level03Paintings.LockerDoor);
        var hanging = passage.Part(Level03Paintings.CapsOnWheel);
        var inside = passage.Group("behind the swing door");
        inside.Object.Hide();
        LeadsOn(inside.Way("to the hall", hall, 820, 410, 175, 280), 0);
        var laughing = inside.Part(Level03Paintings.LaughingSilhouettes);
        TapDecoration(laughing.Says(Line(13)), ShakeEffect.Shakeposition, QuaySounds.Giggle);
        TapDecoration(inside.Area("soup pot", 1265, 655, 150, 115).Says("Pell_L3_Pot"), ShakeEffect.Shakeposition, HouseSounds.MetalClang);
        inside.Area("dark tide map", 1015, 280, 145, 170).Says(Line(18));
        script.image = ZoomShot(9, inside.Area("tide map", 1015, 280, 145, 170), Level03Paintings.TideMap).Trigger.Object;
        script.image.Require<Image>().TakesHits = false;
        TimeClock(inside, lockerInRoom);
        CapRack(inside, hanging);
        LampCabinet(inside);
        SwingDoor(inside);
        LeadsOn(passage.Way("out to the yard", yard, 250, 940, 300, 140), 180);
    }

    private void TimeClock(Place inside, Thing lockerInRoom)
    {
        var clock = ZoomShot(6, inside.Area("time clock", 545, 255, 180, 550), Level03Paintings.TimeClock);
        var punch = Sequence(5, clock);
        var spanner = clock.Collectable(Spanner, Level03Paintings.TimeClockSpanner).Hidden();
        var card = clock.Part(Level03Paintings.TimeClockCard).Hidden();
        var locker = clock.Part(Level03Paintings.TimeClockDoor);
        punch.Drop(TimeCard, SKRectI.Create(120, 480, 430, 180)).Says(Line(15)).Sounds(HouseSounds.LockNotch)
            .Plays(1, clip => clip.Appear(card, until: 0.3f).At(0.5f, Sound(HouseSounds.ShipBell).Play)).Shows(card).ThenNext().Started.Calls(script.PlayAnimationCard);
        punch.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.7f, clip => clip.Show(spanner.Holder.Object).Vanish(locker)).Hides(locker, lockerInRoom).Shows(spanner)
            .Completed.Calls(Hub.ShowAlphaText, Line(16));
    }

    private void CapRack(Place inside, Thing hanging)
    {
        var rack = ZoomShot(5, inside.Area("cap rack", 200, 225, 315, 290), Level03Paintings.CapRack);
        var undo = Sequence(9, rack);
        var held = rack.Part(Level03Paintings.CapRackWheel);
        var wheel = rack.Collectable(Wheel, Level03Paintings.CapRackWheel).Hidden().Hides(hanging);
        var caps = rack.Part(Level03Paintings.CapRackCaps);
        undo.Drop(Spanner, SKRectI.Create(510, 310, 240, 240)).Says(Line(14)).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Vanish(caps, 0.2f))
            .Hides(caps, held).Shows(wheel);
    }

    /// <summary>Its beams run along a cable to the sea marks next door.</summary>
    private void LampCabinet(Place inside)
    {
        var cabinet = ZoomShot(4, inside.Area("lamp cabinet", 1235, 215, 240, 450), Level03Paintings.LampCabinet);
        var fit = Sequence(7, cabinet);
        var lens = cabinet.Part(Level03Paintings.LampCabinetLens).Hidden();
        lamps = cabinet.Area("lamps", 130, 80, 1000, 700).Hidden();
        fit.Drop(Glass, Level03Paintings.LampCabinetLens).Says(Line(17)).Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(lens)).Shows(lens, lamps)
            .Started.Calls(Hub.AddCustomStringToSaveData, "PuzzleClick");
        var buoys = Puzzle(1, lamps, Level03Paintings.LampCabinet, new LampBoard()).Tips("Pell_L3_Tip_0", "Pell_L3_Tip_1").AgainstTheClock(240, script.AskedAtLamps);
        buoys.Manager.OnPuzzleCompleted.Calls(script.PuzzleCompletedBG2);
        script.Challenge = buoys.Limits;
        Sequence(27, passage.Group("cable of lights")).Automatic().Sounds(HouseSounds.LampOn).Hides(cabinet).ThenCloses().TellsOf(hall, "Pell_L3_News_0")
            .Started.Calls(script.Onraycasting);
    }

    private void SwingDoor(Place inside)
    {
        var watch = passage.Group("two watchmen");
        watch.Object.Hide();
        watch.Part(Level03Paintings.SilhouettesFar);
        corner = watch.Area("corner", 760, 330, 400, 420).Says(Line(12));
        var closed = passage.Group("closed swing door");
        var leaves = closed.Part(Level03Paintings.SwingDoor);
        pushPlate = closed.Area("swing door", 330, 0, 1480, 1080).Says(Line(11));
        pushPlate.Clicked.Calls(script.DoorAnimationMiniGame);
        var game = Watchmen();
        Sequence(26, passage.Group("swing door")).Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Vanish(leaves)).Hides(closed).Shows(watch)
            .Completed.Calls(game);
        script.WatchIsGone.Hides(watch).Shows(inside);
    }
}
