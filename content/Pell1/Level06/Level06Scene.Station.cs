/*
 * Builds the filling station, from the locked gate to the car driving on. Station makes the car
 * first and hands its roadside group to Bonnet and FlatWheel, so that what they add there
 * disappears with it. Engine and air cabinet each end in Finishes, which reports to the script;
 * the script's BG1EngineandAirHasFilled event then removes the three close-ups and starts the car.
 * Once the car is at the pump, nozzle, coin and lever complete the room. Several hidden things are
 * shown by the script and not by a step, so they are handed over to it or tied to its events.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level06.Boards;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The filling station: a car without air, oil and water, and a pump that wants a coin.
public sealed partial class Level06Scene
{
    /// <summary>
    /// Set in Gate; the way stays hidden until the padlock is open.
    /// </summary>
    private Thing toScrapyard = null!;
    /// <summary>
    /// Set in AirCabinet and read by AllHints for hint 26.
    /// </summary>
    private Solving airLock = null!;

    private void Station()
    {
        Air(station, AirSounds.Wind, 0.6f);
        Gate();
        var hubcap = station.Part(Level06Paintings.KioskHubcap);
        var kiosk = ZoomShot(1, station.Area("kiosk", 1400, 356, 230, 230), Level06Paintings.KioskCloseUp);
        kiosk.Area("telephone", 85, 558, 190, 177).Says("Pell_L6_Telephone");
        kiosk.Area("cap and coffee", 872, 631, 259, 139).Says("Pell_L6_Coffee");
        // The hubcap in the station view goes together with the key taken in the close-up.
        kiosk.Collectable(GateKey, Level06Paintings.KioskKey).Hides(hubcap);
        var (roadside, atPump) = CarAndDriver();

        var bonnet = Bonnet(roadside);
        var air = AirCabinet();
        // The cabinet has to exist before the wheel, whose last step shows it.
        var wheel = FlatWheel(roadside, air);
        script.BG1EngineandAirHasFilled.Hides(bonnet, wheel, air);
        Pump();
        station.Area("cactus", 1300, 716, 56, 84).Says("Pell_L6_Cactus");

        // Nothing else can be done here until the car is at the pump.
        var watching = station.Group("watching");
        // The area covers the whole 1920 by 1080 picture and is made after everything else in the
        // room. The same event that starts the car brings it up, and the step below takes it away.
        script.BG1EngineandAirHasFilled.Shows(watching.Area("station", 0, 0, 1920, 1080).Hidden());
        // Swaps the roadside for the pump without a tap or an item. It calls the same script
        // method as the nozzle and the coin do in Pump.
        Sequence(20, atPump.Group("engine")).Automatic().Hides(roadside, watching).Shows(atPump).Started.Calls(script.BG1CarAndCoinHasDone);
    }

    /// <summary>The car at the roadside, and where it goes once it purrs.</summary>
    private (Place Roadside, Place AtPump) CarAndDriver()
    {
        var deckchair = station.Part(Level06Paintings.EmptyDeckchair).Hidden();
        var sleeper = station.Part(Level06Paintings.SleepingDriver).Says(Line(14)).Talks();
        // The coin only gets the sleeper's usual line here; its real place is the slot in Pump.
        LooseSequence(sleeper).Drop(Coin).Later().Says(Line(14));

        var car = station.Group("car");
        var roadside = car.Group("at the roadside");
        var still = roadside.Part(Level06Paintings.Car);
        var running = roadside.Part(Level06Paintings.RunningCar).Hidden();
        var atPump = car.Group("at the pump");
        // Hidden as a whole, so the car and the driver's talking area appear together when
        // Station's last step shows the group.
        atPump.Object.Hide();
        atPump.Part(Level06Paintings.CarAtThePump);
        atPump.Area("driver at the wheel", 806, 626, 130, 90).Says(Line(38)).Talks();

        // The animator sits on the running car, which is hidden until engine and air are both
        // done.
        var wakes = running.Object.Add<Animator>();
        wakes.Entry = "wakes";
        // Purr and saved string come at 0.1 s, the hoot halfway, and the script moves on at 2.4 s,
        // the very end of the clip.
        var clip = wakes.Clip("wakes", 2.4f).At(0.1f, Hub.AddCustomStringToSaveData, "CarmechTwoHasDone").At(0.1f, Sound(DesertSounds.Purr).Play)
            .At(1.2f, Sound(DesertSounds.Hoot).Play).At(2.4f, script.BG1CarMovingandnextThimgs);
        var place = running.Object.Box!.Offset;
        // Sixteen moves of 0.15 s fill the 2.4 s exactly, so count, step and clip length must
        // change together. The offset is 0 for even i and 3 for odd i, measured from the place
        // read before the loop, so the shaking does not add up and carry the car away.
        for (var i = 0; i < 16; i++)
            clip.Move(running.Object, place + new Vector2(0, i % 2 * 3), i * 0.15f, (i + 1) * 0.15f);
        script.BG1EngineandAirHasFilled.Hides(still, sleeper).Shows(running, deckchair);
        return (roadside, atPump);
    }

    private void Gate()
    {
        var guard = station.Part(Level06Paintings.Lizard);
        var open = station.Part(Level06Paintings.GateOpen).Hidden();
        // The way has the same rectangle as the gate's close-up below. The last step hides the
        // gate as it shows the way, so the two do not compete for a tap.
        toScrapyard = LeadsOn(station.Way("into the scrapyard", scrapyard, 215, 330, 190, 330), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var gate = ZoomShot(0, station.Area("gate", 215, 330, 190, 330), Level06Paintings.GateCloseUp);
        gate.Area("hubcap on the gate", 885, 348, 256, 257).Says("Pell_L6_GateHubcap");
        var unlock = Sequence(0, gate, inOrder: true);
        var padlock = SKRectI.Create(470, 400, 330, 350);
        var lizard = gate.Part(Level06Paintings.GateLizard).Says(Line(0));
        // The lizard's target, counted from where it stands: 720 across and 60 down. It starts to
        // fade at 0.7 s and arrives at 0.9 s, so it is still running as it vanishes.
        var away = lizard.Object.Box!.Offset + new Vector2(720, 60);
        // The lizard is drawn in the close-up and as guard in the station view, and both go at
        // once.
        unlock.Click(lizard).Sounds(HouseSounds.Cloth).Plays(1, clip => clip.Move(lizard.Object, away, 0.1f, 0.9f, Ease.InQuad).Vanish(lizard, 0.7f, 1)).Hides(lizard, guard);
        unlock.Drop(GateKey, padlock).Says(Line(1)).Sounds(HouseSounds.LockOpens).Hides(gate).Shows(open, toScrapyard).ThenCloses();
    }

    /// <summary>
    /// Builds the bonnet and, inside it, the engine. The open bonnet and the steam belong to the
    /// car in the station view, so they are passed on to Engine, whose last step clears them.
    /// </summary>
    private ZoomShot Bonnet(Place car)
    {
        var up = car.Part(Level06Paintings.OpenBonnet).Hidden();
        var steam = car.Part(Level06Paintings.Steam);
        var rises = steam.Object.Add<Animator>();
        rises.Entry = "rises";
        // Down to 0.55 by 1.6 s and back to 1 by 3.2 s, so the loop joins without a jump.
        rises.Clip("rises", 3.2f).Looping().Fade(steam.Object, 0.55f, until: 1.6f, ease: Ease.InOutSine).Fade(steam.Object, 1, ease: Ease.InOutSine);
        car.Area("lock on the mirror", 626, 632, 58, 60).Says(Line(15));

        var bonnet = ZoomShot(2, station.Area("bonnet", 430, 676, 170, 84), Level06Paintings.BonnetCloseUp);
        var sweep = Sequence(1, bonnet);
        var open = bonnet.Part(Level06Paintings.BonnetUp).Hidden();
        var sand = bonnet.Part(Level06Paintings.BonnetSand);
        var engine = ZoomShot(3, bonnet.Area("engine", 204, 290, 852, 160).Hidden(), Level06Paintings.EngineCloseUp);
        // The sand is gone at 0.6 s, just as the open bonnet begins to appear. The engine's area
        // is shown only here, so the engine cannot be reached before the sweeping.
        sweep.Drop(Brush, SKRectI.Create(470, 340, 320, 150)).Says(Line(2)).Sounds(HouseSounds.Cloth).Plays(1, clip => clip.Vanish(sand, 0.1f, 0.6f).Appear(open, 0.6f, 1))
            .Hides(sand).Shows(open, engine, up);
        Engine(engine, bonnet, steam, up);
        return bonnet;
    }

    private void Engine(ZoomShot engine, ZoomShot bonnet, Thing steam, Thing up)
    {
        var repair = Sequence(3, engine, inOrder: true);
        // The places where items are dropped; spanner and new fan share the first.
        var (fan, oilHole, waterHole) = (SKRectI.Create(150, 220, 420, 420), SKRectI.Create(710, 240, 180, 180), SKRectI.Create(950, 240, 180, 180));
        var oldFan = engine.Part(Level06Paintings.EngineOldFan);
        var looseFan = engine.Part(Level06Paintings.EngineLooseFan).Hidden();
        var newFan = engine.Part(Level06Paintings.EngineNewFan).Hidden();
        var oil = engine.Part(Level06Paintings.EngineOilIn).Hidden();
        var water = engine.Part(Level06Paintings.EngineWaterIn).Hidden();
        var caps = engine.Part(Level06Paintings.EngineCaps);
        var capsOff = engine.Part(Level06Paintings.EngineCapsOff).Hidden();
        // This area runs from 710 to 1130 and so covers both the oil hole (710 to 890) and the
        // water hole (950 to 1130). It has to be hidden once the caps are off, or it would lie
        // over them.
        var openCaps = engine.Area("caps", 710, 240, 420, 180).Hidden();
        var closeCaps = engine.Area("caps to put back", 710, 590, 370, 200).Hidden();
        repair.Drop(Spanner, fan).Says(Line(3)).Sounds(HouseSounds.GearTurns).Hides(oldFan).Shows(looseFan);
        repair.Click(looseFan).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Vanish(looseFan)).Hides(looseFan);
        repair.Drop(EngineFan, fan).Says(Line(4)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(newFan)).Shows(newFan, openCaps);
        repair.Click(openCaps).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Vanish(caps, 0, 0.3f).Appear(capsOff, 0.3f)).Hides(caps, openCaps).Shows(capsOff)
            .Started.Calls(script.BG1EngineCapsHasopened);
        // Oil and water call the same script method, and no step here shows the area for closing
        // the caps. The script gets that area at the end of this method.
        repair.Drop(Oil, oilHole).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(oil)).Shows(oil).Started.Calls(script.BG1DroppedAlloils);
        repair.Drop(Water, waterHole).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(water)).Shows(water).Started.Calls(script.BG1DroppedAlloils);
        // Ends the repair and, through Finishes, counts for the engine's half of the car.
        Finishes(repair.Click(closeCaps).Later().Sounds(HouseSounds.LockOpens).Hides(bonnet, steam, up, capsOff, closeCaps).Shows(caps)).Started.Calls(script.BG1Carmechshowearrly);
        script.CloseCapsInEngineZS = closeCaps.Object;
    }

    /// <summary>Engine or air is right: the car runs when both are.</summary>
    private Step Finishes(Step step)
    {
        // The script hears of it first; the close-ups follow 0.6 s later. The step is handed back
        // so that the caller can go on chaining.
        step.Completed.Calls(script.BG1EngineHasFixedandAirHasFilled).Calls(Hub.ZoomShotManager!.CloseAllZoomShots, 0.6f);
        return step;
    }

    private ZoomShot FlatWheel(Place car, ZoomShot air)
    {
        // Three things share this rectangle in turn: this line until the new wheel is on, the next
        // one while the car stands on the jack, and then the cabinet itself once the car is let
        // down.
        var noWheelYet = station.Area("air cabinet without a wheel", 955, 425, 130, 230).Says(Line(10));
        var onTheJack = station.Area("air cabinet while she stands on the jack", 955, 425, 130, 230).Says("Pell_L6_OnTheJack").Hidden();
        var flat = car.Part(Level06Paintings.FlatWheel);
        var arch = ZoomShot(4, station.Area("flat wheel", 476, 766, 130, 96), Level06Paintings.FlatWheelCloseUp);
        var change = Sequence(4, arch, inOrder: true);
        // Jack and handle go to the sill, wrench and new wheel to the hub.
        var (sill, hub) = (SKRectI.Create(800, 560, 380, 270), SKRectI.Create(230, 290, 480, 480));
        var jack = arch.Part(Level06Paintings.WheelJack).Hidden();
        var tyre = arch.Part(Level06Paintings.WheelFlat);
        var looseTyre = arch.Part(Level06Paintings.WheelLoose).Hidden();
        var newTyre = arch.Part(Level06Paintings.WheelNew).Hidden();
        var handle = arch.Part(Level06Paintings.WheelHandle).Hidden();
        var letDown = arch.Area("handle to turn", 900, 630, 300, 190).Hidden();
        change.Drop(Jack, sill).Later().Says(Line(6)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(jack)).Shows(jack)
            .Started.Calls(Hub.AddCustomStringToSaveData, "IsjockeyDraggedBG1");
        change.Drop(JackHandle, sill).Says(Line(7)).Sounds(HouseSounds.GearTurns).Plays(0.5f, clip => clip.Appear(handle)).Shows(handle)
            .Started.Calls(Hub.AddCustomStringToSaveData, "JockeyRodHasDroppedBg1");
        change.Drop(Wrench, hub).Says(Line(8)).Sounds(HouseSounds.GearTurns).Hides(tyre).Shows(looseTyre);
        change.Click(looseTyre).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Vanish(looseTyre)).Hides(looseTyre);
        // The handle can be turned only from here on, since its area was hidden until the new
        // wheel sits.
        change.Drop(Wheel, hub).Says(Line(9)).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Appear(newTyre)).Hides(noWheelYet).Shows(newTyre, letDown, onTheJack);
        change.Click(letDown).Says("Pell_L6_OnTheJack").Sounds(DesertSounds.Sigh).Hides(arch, flat, onTheJack).Shows(air).ThenCloses();
        return arch;
    }

    private ZoomShot AirCabinet()
    {
        // Hidden until FlatWheel lets the car down.
        var cabinet = ZoomShot(5, station.Area("air cabinet", 955, 425, 130, 230).Hidden(), Level06Paintings.AirCabinetCloseUp);
        var inflate = Sequence(5, cabinet);
        // The lever waits behind the door, which the solved lock removes.
        var lever = cabinet.Part(Level06Paintings.AirLever).Hidden();
        Finishes(inflate.Click(lever).Sounds(DesertSounds.Sigh).Hides(cabinet)).Started.Calls(script.BG1CarmechShowEarly2);

        // Lock and table hang on the door's group, so both disappear with it.
        var door = cabinet.Group("door");
        door.Part(Level06Paintings.AirDoor);
        var plate = ZoomShot(6, door.Area("lock", 710, 260, 320, 290), Level06Paintings.AirLockCloseUp);
        var table = ZoomShot(7, door.Area("enamel table", 250, 180, 350, 480), Level06Paintings.EnamelTableCloseUp);
        cabinet.Opened.Calls(script.SeeTable);
        table.Opened.Calls(script.BG1SolvingHintHasViewd);
        var keypad = new AirKeypad();
        airLock = Riddle(1, plate, keypad).Tips(0, 0);
        keypad.Board.OnSideClueViewed.Calls(script.BG1SolvingSideHintHasViewd);
        // The board reports to the script, and BG1SolvingHasCompleted below comes back from it to
        // open the door. The script holds the board too, so both sides must speak of the same one.
        keypad.Board.OnCompleted.Calls(script.BG1SolvingOneHasComplted);
        script.BG1numberSolving = keypad.Board;
        script.BG1SolvingHasCompleted.Hides(door).Shows(lever);
        return cabinet;
    }

    private void Pump()
    {
        var pump = ZoomShot(8, station.Area("petrol pump", 1166, 412, 156, 390), Level06Paintings.PetrolPumpCloseUp);
        var fill = Sequence(6, pump);
        var nozzle = pump.Part(Level06Paintings.PumpNozzle).Hidden();
        var flap = pump.Part(Level06Paintings.PumpFlap);
        pump.Part(Level06Paintings.PumpLeverOff).Says(Line(13));
        var lever = pump.Part(Level06Paintings.PumpLever).Hidden();
        // Nozzle, coin and the car's arrival all call this method, so the script hears of each, in
        // whatever order they come.
        fill.Drop(Nozzle, SKRectI.Create(90, 300, 260, 320)).Says(Line(11)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(nozzle)).Shows(nozzle)
            .Started.Calls(script.BG1CarAndCoinHasDone);
        fill.Click(flap).Sounds(HouseSounds.DrawerOpen).Plays(0.4f, clip => clip.Vanish(flap)).Hides(flap).ThenNext();
        fill.Drop(Coin, SKRectI.Create(440, 470, 210, 180)).Later().Says(Line(12)).Sounds(InterfaceSounds.Coins).Started.Calls(script.BG1CarAndCoinHasDone);
        var pull = fill.Click(lever).Sounds(DesertSounds.Pump).Hides(pump).ThenCloses(1.2f);
        pull.Started.Calls(Hub.AddCustomStringToSaveData, "ShowTasktwohasCompleted").Calls(cutScenes.BG1CarpetrollFilledAndGoNextBG).Calls(Hub.ShowAlphaText, Line(36));
        Music(pull);
        // No step shows the lever; the script gets it here.
        script.PumbBTNShow = lever.Object;
    }

    /// <summary>The heat is over once the car drives on.</summary>
    private void Music(Step driveOn)
    {
        // These calls go to another overload, which makes the music; this method only takes a
        // step.
        var (heat, evening) = (Music(DesertMusic.Heat, fadeSeconds: 3), Music(DesertMusic.Evening, fadeSeconds: 3));
        evening.Hide();
        // The two pieces of music go straight into the step's own lists, so heat ends and evening
        // begins with the pull of the lever.
        driveOn.Record.InteractionState.objectsToHide.Add(heat);
        driveOn.Record.InteractionState.objectsToShow.Add(evening);
    }
}
