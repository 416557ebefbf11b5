using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level02;

// The drive at sunrise: Grandfather's car, and all that it takes to get honey off a key.
public sealed partial class Level02Scene
{
    private Thing toGarage = null!;

    private void Drive()
    {
        drive.Area("sea", 1440, 250, 480, 200).Says(Line(55));
        drive.Area("front door", 560, 400, 110, 260).Says(Line(56));
        GarageDoor();
        Bicycle();
        CarWithSleeper();
        Boot();
        Roses();
        Hives();
        drive.Collectable(Pump, Level02Paintings.DrivePump);
        drive.Collectable(Secateurs, Level02Paintings.DriveSecateurs);
        NightBell();

        HookOfWireAndCane();
        TeaInTheStick();
        KeyInTheHoney();
        TapDecoration(drive.Part(Level02Paintings.DriveHook), ShakeEffect.ShakeRotation, HouseSounds.LockNotch);
    }

    private void GarageDoor()
    {
        toGarage = LeadsOn(drive.Way("to the garage", garage, 790, 372, 446, 288), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var door = ZoomShot(4, drive.Area("garage door", 790, 372, 446, 288), GarageLock.Ground);
        var gate = drive.Shutter(Level02Paintings.DriveGate);
        var key = door.Part(GarageLock.Key).Hidden();
        var unlock = Sequence(36, door).Drop(GarageKey, GarageLock.Keyhole).Says(Line(0)).Refuses(Refusal(0), CarKeys).Sounds(HouseSounds.KeyInLock)
            .Plays(0.9f, clip => clip.Appear(key, until: 0.2f).Turn(key.Object, -30, 0.4f, 0.7f)).Shows(key).ThenCloses(0.2f);
        door.Part(GarageLock.Keyhole);
        key.Object.MoveToFront();
        unlock.Started.Calls(script.PlayGraggeOpenAnimSave);
        unlock.Completed.Calls(script.PlayGraggeOpenAnim);
        Sequence(35, drive.Group("garage door rises")).Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.8f, clip => clip.Raise(gate).At(0.8f, Sound(HouseSounds.GearTurns).Play).At(1.6f, Sound(HouseSounds.MetalClang).Play))
            .Hides(gate, door).Shows(toGarage).Completed.Calls(Hub.ShowAlphaText, Line(52));
    }

    /// <summary>Nothing that the player has helps it; the pump is wanted elsewhere.</summary>
    private void Bicycle()
    {
        drive.Part(Level02Paintings.DriveBicycle);
        var tyre = drive.Area("bicycle", 1062, 548, 230, 142).Says(Line(51));
        LooseSequence(tyre).Drop(-1).Refuses(Refusal(2), Pump);
    }

    private void CarWithSleeper()
    {
        drive.Area("empty car", 280, 590, 352, 210).Says(Line(70));
        var asleep = drive.Area("Grandfather asleep", 280, 610, 200, 190).Says(Line(67));
        var sleeper = drive.Part(Level02Paintings.DriveSleeper);
        var biscuit = drive.Part(Level02Paintings.DriveBiscuit).Talks().Says(Line(50));
        script.InTheCar = [asleep.Object, sleeper.Object, biscuit.Object];
        TapDecoration(biscuit, ShakeEffect.Shakeposition, HouseSounds.Cloth);
        LooseSequence(biscuit).Drop(-1).Refuses(Refusal(5), StickyKey);
        var window = ZoomShot(0, drive.Area("car door", 280, 610, 200, 190), CarWindow.Ground);
        window.Area("sleeper", 480, 120, 360, 480).Says(Line(67));
        window.Collectable(CarKeys, CarWindow.Keys).Taken.Calls(Sound(HouseSounds.MetalClang).Play);
    }

    private void Boot()
    {
        var boot = ZoomShot(1, drive.Area("boot", 640, 650, 225, 150), CarBoot.Ground);
        var steps = Sequence(0, boot);
        var stick = boot.Collectable(Stick, CarBoot.Stick).Hidden();
        stick.Taken.Calls(Hub.ShowAlphaText, Line(54));
        var lid = boot.Shutter(CarBoot.Lid);
        var keyhole = boot.Part(CarBoot.Lock);
        steps.Drop(CarKeys, CarBoot.Lock).Says(Line(1)).Sounds(HouseSounds.KeyInLock)
            .Plays(1.4f, clip => clip.Show(stick.Holder.Object).Vanish(keyhole, 0.5f, 0.7f).Raise(lid, 0.6f).At(0.6f, Sound(HouseSounds.DoorOpen).Play))
            .Hides(lid, keyhole).Shows(stick);
    }

    private void Roses()
    {
        var roses = ZoomShot(2, drive.Area("roses", 204, 290, 200, 310), RoseTrellis.Ground);
        var cutting = Sequence(1, roses);
        var bound = roses.Part(RoseTrellis.Cane);
        var coiled = roses.Part(RoseTrellis.Wire);
        var (cane, wire) = (roses.Collectable(Cane, RoseTrellis.Cane).Hidden(), roses.Collectable(Wire, RoseTrellis.Wire).Hidden());
        var ties = roses.Part(RoseTrellis.String);
        cutting.Drop(Secateurs, RoseTrellis.String).Says(Line(2)).Sounds(InterfaceSounds.SmallClick)
            .Plays(0.8f, clip => clip.At(0.3f, Sound(InterfaceSounds.SmallClick).Play).Vanish(ties, 0.3f)).Hides(ties, bound, coiled).Shows(wire, cane);
    }

    private void Hives()
    {
        var jarInRoom = drive.Part(Level02Paintings.DriveHoney);
        var hives = ZoomShot(3, drive.Area("hives", 1435, 420, 330, 260), HiveRoof.Ground);
        var fishing = Sequence(2, hives);
        var far = hives.Part(HiveRoof.FarJar);
        var jar = hives.Collectable(Honey, HiveRoof.Jar).Hidden().Hides(jarInRoom);
        var hook = hives.Part(HiveRoof.Hook).Hidden();
        fishing.Drop(Hook, HiveRoof.FarJar).Says(Line(3)).Refuses(Refusal(1), Tea).Sounds(HouseSounds.Cloth)
            .Plays(1.8f, clip => clip.Appear(hook, until: 0.3f).Vanish(far, 0.9f, 1.3f).Appear(jar, 1, 1.5f).Vanish(hook, 1.4f).At(1.2f, Sound(HouseSounds.GlassClink).Play))
            .Hides(far, hook).Shows(jar);
    }

    // ---- what the things from here make

    private void HookOfWireAndCane()
    {
        var panel = Container(0, Wire, WirePanel.Ground);
        var bend = Sequence(6, panel).Drop(Cane, WirePanel.Wire).Says(Line(4)).Sounds(HouseSounds.GearTurns);
        var loop = panel.Part(WirePanel.Wire);
        var cane = panel.Part(WirePanel.Cane).Hidden();
        var hook = Empties(Wire, panel.Collectable(Hook, WirePanel.Hook).Hidden());
        bend.Plays(1.1f, clip => clip.Appear(cane, until: 0.3f).Vanish(loop, 0.5f, 0.9f).Vanish(cane, 0.6f, 0.9f).Appear(hook, 0.6f)).Hides(loop, cane).Shows(hook);
    }

    private void TeaInTheStick()
    {
        var panel = Container(1, Stick, StickPanel.Ground);
        var steps = Sequence(9, panel);
        var tea = Empties(Stick, panel.Collectable(Tea, StickPanel.Tea, uses: 2).Hidden());
        var knob = panel.Part(StickPanel.Knob);
        steps.Click(knob).Sounds(HouseSounds.GearTurns)
            .Plays(1.2f, clip => clip.Spin(knob.Object, 300, 0, 0.7f).Vanish(knob, 0.5f, 0.8f).Appear(tea, 0.7f).At(0.7f, Sound(HouseSounds.WaterDrop).Play)).Hides(knob).Shows(tea);
    }

    /// <summary>Tea melts the honey, and the rest of it rinses the key.</summary>
    private void KeyInTheHoney()
    {
        var jar = Container(2, Honey, HoneyPanel.Ground);
        var melt = Sequence(11, jar).Drop(Tea, HoneyPanel.Jar).Says(Line(5)).Sounds(HouseSounds.WaterDrop);
        var set = jar.Part(HoneyPanel.Jar);
        var runny = jar.Part(HoneyPanel.Runny).Hidden();
        var sticky = Empties(Honey, jar.Collectable(StickyKey, HoneyPanel.Key).Hidden());
        melt.Plays(1.4f, clip => clip.Vanish(set, 0.4f, 1).Appear(runny, 0.4f, 1).Appear(sticky, 0.9f)).Hides(set).Shows(runny, sticky);

        var saucer = Container(3, StickyKey, StickyKeyPanel.Ground);
        var rinse = Sequence(12, saucer).Drop(Tea, StickyKeyPanel.Sticky).Says(Line(6)).Sounds(HouseSounds.WaterDrop);
        var coated = saucer.Part(StickyKeyPanel.Sticky);
        var key = Empties(StickyKey, saucer.Collectable(GarageKey, StickyKeyPanel.Clean).Hidden());
        rinse.Plays(1.1f, clip => clip.Vanish(coated, 0.3f).Appear(key, 0.3f)).Hides(coated).Shows(key);
        key.Taken.Calls(Hub.ShowAlphaText, Line(7));
    }
}
