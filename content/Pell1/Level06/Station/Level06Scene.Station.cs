using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The filling station: a car without air, oil and water, and a pump that wants a coin.
public sealed partial class Level06Scene
{
    private Thing toScrapyard = null!;
    private Solving airLock = null!;

    private void Station()
    {
        Air(station, AirSounds.Wind, 0.6f);
        AtGate();
        var hubcap = station.Part(Level06Paintings.KioskHubcap);
        var kiosk = ZoomShot(1, station.Area("kiosk", 1400, 356, 230, 230), Level06Paintings.KioskCloseUp);
        kiosk.Area("telephone", 85, 558, 190, 177).Says("Pell_L6_Telephone");
        kiosk.Area("cap and coffee", 872, 631, 259, 139).Says("Pell_L6_Coffee");
        kiosk.Collectable(GateKey, Level06Paintings.KioskKey).Hides(hubcap);
        var (roadside, atPump) = CarAndDriver();

        var bonnet = AtBonnet(roadside);
        var air = AtAirCabinet();
        var wheel = AtFlatWheel(roadside, air);
        script.BG1EngineandAirHasFilled.Hides(bonnet, wheel, air);
        AtPump(atPump);
        station.Area("cactus", 1300, 716, 56, 84).Says("Pell_L6_Cactus");

        // Nothing else can be done here until the car is at the pump.
        var watching = station.Group("watching");
        script.BG1EngineandAirHasFilled.Shows(watching.Area("station", 0, 0, 1920, 1080).Says("Pell_L6_Watch").Hidden());
        Sequence(20, atPump.Group("engine")).Automatic().Hides(roadside, watching).Shows(atPump).Started.Calls(script.BG1CarAndCoinHasDone);
    }

    /// <summary>The car at the roadside, and where it goes once it purrs.</summary>
    private (Place Roadside, Place AtPump) CarAndDriver()
    {
        var airHose = station.Part(Level06Paintings.AirHoseOnItsHook);
        script.BG1SolvingHasCompleted.Hides(airHose);
        script.BG1EngineandAirHasFilled.Shows(airHose);
        var deckchair = station.Part(Level06Paintings.EmptyDeckchair).Hidden();
        var sleeper = station.Part(Level06Paintings.SleepingDriver).Says(Line(14), "Pell_L6_DriverSleeps").Talks();
        LooseSequence(sleeper).Drop(Coin).Later().Refuses(Line(14));

        var car = station.Group("car");
        var roadside = car.Group("at the roadside");
        var still = roadside.Part(Level06Paintings.Car);
        var running = roadside.Part(Level06Paintings.RunningCar).Hidden();
        roadside.Area("door", 560, 610, 390, 240).Says("Pell_L6_CarDoor");
        var atPump = car.Group("at the pump");
        atPump.Object.Hide();
        atPump.Part(Level06Paintings.CarAtThePump);
        atPump.Area("car at the pump", 640, 610, 530, 240).Says("Pell_L6_EmptyTank");
        atPump.Area("driver at the wheel", 806, 626, 130, 90).Says(Line(38)).Talks();

        var wakes = running.Object.Add<Animator>();
        wakes.Entry = "wakes";
        var clip = wakes.Clip("wakes", 4.6f).At(0.1f, Hub.AddCustomStringToSaveData, "CarmechTwoHasDone").At(0.1f, Sound(DesertSounds.Purr).Play)
            .At(1.2f, Sound(DesertSounds.Hoot).Play).At(2.4f, Sound(DesertSounds.Purr).Play).At(4.6f, script.BG1CarMovingandnextThimgs);
        var place = running.Object.Box!.Offset;
        for (var i = 0; i < 16; i++)
            clip.Move(running.Object, place + new Vector2(0, i % 2 * 3), i * 0.15f, (i + 1) * 0.15f);
        // She goes to the pump backwards, as she always does.
        clip.Move(running.Object, place + new Vector2(Level06Paintings.CarAtThePump.Place.X - Level06Paintings.RunningCar.Place.X, 0), 2.6f, 4.5f, Ease.InOutSine);
        script.BG1EngineandAirHasFilled.Hides(still, sleeper).Shows(running, deckchair);
        return (roadside, atPump);
    }

    private void AtGate()
    {
        var guard = station.Part(Level06Paintings.Lizard);
        var open = station.Part(Level06Paintings.GateOpen).Hidden();
        toScrapyard = LeadsOn(station.Way("into the scrapyard", scrapyard, 215, 330, 190, 330), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var gate = ZoomShot(0, station.Area("gate", 215, 330, 190, 330), Level06Paintings.GateCloseUp);
        gate.Area("hubcap on the gate", 885, 348, 256, 257).Says("Pell_L6_GateHubcap");
        var unlock = Sequence(0, gate, inOrder: true);
        var padlock = SKRectI.Create(470, 400, 330, 350);
        var lizard = gate.Part(Level06Paintings.GateLizard).Says(Line(0));
        var away = lizard.Object.Box!.Offset + new Vector2(720, 60);
        unlock.Click(lizard).Sounds(HouseSounds.Cloth).Plays(1, clip => clip.Move(lizard.Object, away, 0.1f, 0.9f, Ease.InQuad).Vanish(lizard, 0.7f, 1)).Hides(lizard, guard);
        unlock.Drop(GateKey, padlock).Says(Line(1)).Sounds(HouseSounds.LockOpens).Hides(gate).Shows(open, toScrapyard).ThenCloses();
    }

    private ZoomShot AtBonnet(Place car)
    {
        var up = car.Part(Level06Paintings.OpenBonnet).Hidden();
        var steam = car.Part(Level06Paintings.Steam);
        var rises = steam.Object.Add<Animator>();
        rises.Entry = "rises";
        rises.Clip("rises", 3.2f).Looping().Fade(steam.Object, 0.55f, until: 1.6f, ease: Ease.InOutSine).Fade(steam.Object, 1, ease: Ease.InOutSine);
        car.Area("lock on the mirror", 626, 632, 58, 60).Says(Line(15));

        var bonnet = ZoomShot(2, station.Area("bonnet", 430, 676, 170, 84), Level06Paintings.BonnetCloseUp);
        var sweep = Sequence(1, bonnet);
        var open = bonnet.Group("open");
        open.Object.Hide();
        open.Part(Level06Paintings.BonnetUp);
        var (oldFan, newFan) = (open.Part(Level06Paintings.BonnetOldFan), open.Part(Level06Paintings.BonnetNewFan).Hidden());
        open.Part(Level06Paintings.BonnetCaps);
        var sand = bonnet.Part(Level06Paintings.BonnetSand);
        var engine = ZoomShot(3, bonnet.Area("engine", 180, 236, 900, 176).Hidden(), Level06Paintings.EngineCloseUp);
        sweep.Drop(Brush, SKRectI.Create(470, 340, 320, 150)).Says(Line(2)).Sounds(HouseSounds.Cloth).Plays(1, clip => clip.Vanish(sand, 0.1f, 0.6f).Appear(open, 0.6f, 1))
            .Hides(sand).Shows(open, engine, up);
        var cooled = car.Area("cool engine", 430, 676, 170, 84).Says("Pell_L6_EngineWell").Hidden();
        AtEngine(engine, oldFan, newFan).Hides(bonnet, steam, up).Shows(cooled);
        return bonnet;
    }

    /// <summary>Returns the step that ends the repair.</summary>
    /// <param name="oldSmall">The fans as they are seen below the bonnet.</param>
    private Step AtEngine(ZoomShot engine, Thing oldSmall, Thing newSmall)
    {
        var repair = Sequence(3, engine, inOrder: true);
        var (fan, oilHole, waterHole) = (SKRectI.Create(150, 220, 420, 420), SKRectI.Create(710, 240, 180, 180), SKRectI.Create(950, 240, 180, 180));
        var oldFan = engine.Part(Level06Paintings.EngineOldFan);
        var looseFan = engine.Part(Level06Paintings.EngineLooseFan).Hidden();
        var newFan = engine.Part(Level06Paintings.EngineNewFan).Hidden();
        var oil = engine.Part(Level06Paintings.EngineOilIn).Hidden();
        var water = engine.Part(Level06Paintings.EngineWaterIn).Hidden();
        var caps = engine.Part(Level06Paintings.EngineCaps);
        var capsOff = engine.Part(Level06Paintings.EngineCapsOff).Hidden();
        var openCaps = engine.Area("caps", 710, 240, 420, 180).Hidden();
        var capsWait = engine.Area("caps before the fan", 710, 240, 420, 180).Says("Pell_L6_FanFirst");
        var closeCaps = engine.Area("caps to put back", 710, 590, 370, 200).Hidden();
        repair.Drop(Spanner, fan).Says(Line(3)).Sounds(HouseSounds.GearTurns).Hides(oldFan).Shows(looseFan);
        repair.Click(looseFan).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Vanish(looseFan)).Hides(looseFan, oldSmall);
        repair.Drop(EngineFan, fan).Says(Line(4)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(newFan)).Hides(capsWait).Shows(newFan, openCaps, newSmall);
        repair.Click(openCaps).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Vanish(caps, 0, 0.3f).Appear(capsOff, 0.3f)).Hides(caps, openCaps).Shows(capsOff)
            .Started.Calls(script.BG1EngineCapsHasopened);
        repair.Drop(Oil, oilHole).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(oil)).Shows(oil).Started.Calls(script.BG1DroppedAlloils);
        repair.Drop(Water, waterHole).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(water)).Shows(water).Started.Calls(script.BG1DroppedAlloils);
        var close = repair.Click(closeCaps).Later().Sounds(HouseSounds.LockOpens).Hides(capsOff, closeCaps).Shows(caps);
        close.Started.Calls(script.BG1Carmechshowearrly);
        close.Completed.Calls(script.BG1EngineHasFixedandAirHasFilled).Calls(Hub.ZoomShotManager!.CloseAllZoomShots, 0.6f);
        script.CloseCapsInEngineZS = closeCaps.Object;
        return close;
    }

    /// <summary>The old wheel comes off by one drag of the jack: the player has done all that before, at the limousine.</summary>
    private ZoomShot AtFlatWheel(Place car, ZoomShot air)
    {
        var noWheelYet = station.Area("air cabinet without a wheel", 955, 425, 130, 230).Says(Line(10));
        var onTheJack = station.Area("air cabinet while she stands on the jack", 955, 425, 130, 230).Says("Pell_L6_OnTheJack").Hidden();
        var flat = car.Part(Level06Paintings.FlatWheel);
        var (bare, round, jackedUp) = (car.Part(Level06Paintings.BareHub).Hidden(), car.Part(Level06Paintings.PinkWheel).Hidden(), car.Part(Level06Paintings.JackUnderTheCar).Hidden());
        var soft = SoftWheel(car);
        var arch = ZoomShot(4, station.Area("flat wheel", 476, 766, 130, 96), Level06Paintings.FlatWheelCloseUp);
        var change = Sequence(4, arch, inOrder: true);
        var (sill, hub) = (SKRectI.Create(800, 560, 380, 270), SKRectI.Create(230, 290, 480, 480));
        var body = arch.Framed("beside the car").Group("car");
        body.Part(Level06Paintings.WheelBody);
        var tyre = body.Part(Level06Paintings.WheelFlat);
        var looseTyre = body.Part(Level06Paintings.WheelLoose).Hidden();
        var newTyre = body.Part(Level06Paintings.WheelNew).Hidden();
        var saggingTyre = body.Part(Level06Paintings.WheelSoft).Hidden();
        var jack = arch.Part(Level06Paintings.WheelJack).Hidden();
        var handle = arch.Part(Level06Paintings.WheelHandle).Hidden();
        var letDown = arch.Area("handle to turn", 900, 630, 300, 190).Hidden();
        var rolls = looseTyre.Object.Box!.Offset;
        change.Drop(Jack, sill).Later().Says(Line(6)).SaysFirst("Pell_L6_WheelFirst").Refuses("Pell_L6_JackFirst", JackHandle, Wrench)
            .Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(jack)).Shows(jack).ThenNext().Started.Calls(Hub.AddCustomStringToSaveData, "IsjockeyDraggedBG1");
        change.Automatic().Sounds(HouseSounds.GearTurns).Plays(1.5f, clip => Lifts(clip, body, jack, handle)).Shows(handle).ThenNext()
            .Started.Calls(Hub.AddCustomStringToSaveData, "JockeyRodHasDroppedBg1").Calls(script.UseJackHandle);
        change.Automatic().Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Vanish(tyre, 0.4f).Appear(looseTyre, 0.4f)).Hides(tyre).Shows(looseTyre).ThenNext()
            .Started.Calls(script.UseWrench).Calls(Hub.ShowAlphaText, Line(8));
        change.Automatic().Sounds(HouseSounds.MetalClang).Plays(1, clip => clip.Move(looseTyre.Object, rolls - new Vector2(900, 0), ease: Ease.InQuad).Spin(looseTyre.Object, 200, 0, ease: Ease.InQuad).Vanish(looseTyre, 0.7f))
            .Hides(looseTyre, flat).Shows(bare, jackedUp);
        change.Drop(Wheel, hub).Says(Line(9)).SaysFirst("Pell_L6_JackFirst").Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Appear(newTyre)).Hides(noWheelYet)
            .Shows(newTyre, letDown, onTheJack, round);
        change.Click(letDown).Says("Pell_L6_OnTheJack").Sounds(DesertSounds.Sigh).Plays(1.8f, clip => LetsDown(clip, body, jack, handle).Vanish(newTyre, 0.9f, 1.5f).Appear(saggingTyre, 0.8f, 1.4f))
            .Hides(arch, onTheJack, bare, round, jackedUp).Shows(air, soft).ThenCloses(1.4f).Completed.Calls(Hub.ShowAlphaText, "Pell_L6_WantsAir");
        return arch;
    }

    /// <summary>The limousine's wheel: round, but soft. It swells once the hose has given it air.</summary>
    private Thing SoftWheel(Place car)
    {
        var group = car.Group("wheel from the limousine");
        group.Object.Hide();
        var round = group.Part(Level06Paintings.PinkWheel).Hidden();
        var soft = group.Part(Level06Paintings.SoftWheel).Says("Pell_L6_WantsAir");
        Sequence(23, group).Automatic().Sounds(DesertSounds.Sigh).Plays(1.6f, clip => clip.Vanish(soft, 0.5f, 1.3f).Appear(round, 0.2f, 1)).Hides(soft).Shows(round)
            .Completed.Calls(script.BG1EngineHasFixedandAirHasFilled);
        var hose = car.Part(Level06Paintings.AirHose).Hidden();
        script.BG1SolvingHasCompleted.Shows(hose);
        script.BG1EngineandAirHasFilled.Hides(hose, group);
        return group;
    }

    /// <summary>The handle turns, and the car rises with whatever hangs on it.</summary>
    private static void Lifts(AnimationClip clip, Place car, Thing jack, Thing handle)
    {
        jack.Object.Box!.MovePivot(new(0.5f, 0));
        TurnsAbout(handle, Level06Paintings.WheelHandle, WheelArch.Screw);
        clip.Appear(handle, 0, 0.2f).Tilt(handle.Object, new Vector2(1080, 0), 0.3f, ease: Ease.Linear).Scale(jack.Object, new Vector2(1, 1 + WheelArch.Lift / WheelArch.JackHeight), 0.3f, ease: Ease.InOutSine)
            .Move(handle.Object, handle.Object.Box!.Offset + new Vector2(0, WheelArch.Lift / 2), 0.3f, ease: Ease.InOutSine)
            .Move(car.Object, car.Object.Box!.Offset + new Vector2(0, WheelArch.Lift), 0.3f, ease: Ease.InOutSine);
    }

    private static AnimationClip LetsDown(AnimationClip clip, Place car, Thing jack, Thing handle) => clip.Tilt(handle.Object, Vector2.Zero, 0, 0.9f, Ease.Linear)
        .Move(handle.Object, handle.Object.Box!.Offset, 0, 0.9f, Ease.InOutSine).Scale(jack.Object, Vector2.One, 0, 0.9f, Ease.InOutSine).Move(car.Object, car.Object.Box!.Offset, 0, 0.9f, Ease.InOutSine);

    private ZoomShot AtAirCabinet()
    {
        var cabinet = ZoomShot(5, station.Area("air cabinet", 955, 425, 130, 230).Hidden(), Level06Paintings.AirCabinetCloseUp);
        var inflate = Sequence(5, cabinet);
        var (rises, full) = (cabinet.Part(Level06Paintings.AirGaugeRises).Hidden(), cabinet.Part(Level06Paintings.AirGaugeFull).Hidden());
        var lever = cabinet.Part(Level06Paintings.AirLever).Hidden();
        TurnsAbout(lever, Level06Paintings.AirLever, AirCabinet.Pivot);
        var pull = inflate.Click(lever).Sounds(DesertSounds.Sigh).Hides(cabinet)
            .Plays(1.7f, clip => clip.Turn(lever.Object, -84, 0, 0.4f, Ease.InQuad).Appear(rises, 0.4f, 0.9f).Appear(full, 0.9f, 1.5f));
        pull.Started.Calls(script.BG1CarmechShowEarly2);
        pull.Completed.Calls(script.FillTheWheel).Calls(Hub.ZoomShotManager!.CloseAllZoomShots, 0.3f);

        var door = cabinet.Group("door");
        door.Part(Level06Paintings.AirDoor);
        var plate = ZoomShot(6, door.Area("lock", 710, 260, 320, 290), Level06Paintings.AirLockCloseUp);
        var table = ZoomShot(7, door.Area("enamel table", 250, 180, 350, 480), Level06Paintings.EnamelTableCloseUp);
        cabinet.Opened.Calls(script.SeeTable);
        table.Opened.Calls(script.BG1SolvingHintHasViewd);
        var keypad = new AirKeypad();
        airLock = Riddle(1, plate, keypad).Tips(0, 0).Lacks("Pell_L6_NoCode");
        keypad.Board.OnSideClueViewed.Calls(script.BG1SolvingSideHintHasViewd);
        keypad.Board.OnCompleted.Calls(script.BG1SolvingOneHasComplted);
        script.BG1numberSolving = keypad.Board;
        script.BG1SolvingHasCompleted.Hides(door).Shows(lever);
        return cabinet;
    }

    /// <summary>Lets a part turn about a point of its picture.</summary>
    private static void TurnsAbout(Thing part, Painting painting, SKPoint pivot) => part.Object.Box!.MovePivot(
        new((pivot.X - painting.Place.X) / painting.Width, 1 - (pivot.Y - painting.Place.Y) / painting.Height));

    private void AtPump(Place atPump)
    {
        var inTheTank = atPump.Part(Level06Paintings.HoseInTheTank).Hidden();
        var pump = ZoomShot(8, station.Area("petrol pump", 1166, 412, 156, 390), Level06Paintings.PetrolPumpCloseUp);
        var fill = Sequence(6, pump);
        var drums = Enumerable.Range(0, PetrolPump.Digits).Select(i => pump.Shutter(PetrolPump.Drum, PetrolPump.Digit(i))).ToArray();
        var beside = pump.Framed("beside the pump");
        var (hose, hoseOut) = (beside.Part(Level06Paintings.PumpHose), beside.Part(Level06Paintings.PumpHoseOut).Hidden());
        var end = beside.Part(Level06Paintings.PumpHoseEnd);
        var nozzle = beside.Part(Level06Paintings.PumpNozzle).Hidden();
        var flap = pump.Part(Level06Paintings.PumpFlap);
        pump.Part(Level06Paintings.PumpLeverOff).Says(Line(13));
        var (slot, hanging) = (SKRectI.Create(740, 470, 220, 330), SKRectI.Create(90, 300, 260, 320));
        var onlyTheCar = pump.Group("without a car");
        onlyTheCar.Object.Hide();
        onlyTheCar.Area("lever", slot).Says("Pell_L6_NowTheCar");
        onlyTheCar.Area("nozzle", hanging).Says("Pell_L6_NowTheCar");
        var ready = pump.Group("ready");
        ready.Object.Hide();
        ready.Part(Level06Paintings.PumpSlot);
        var lever = ready.Part(Level06Paintings.PumpLever).AlsoTouchedAt(slot, hanging);
        pump.Opened.Calls(script.SeePump);
        fill.Drop(Nozzle, hanging).Says(Line(11)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(nozzle)).Shows(nozzle)
            .Started.Calls(script.BG1CarAndCoinHasDone);
        fill.Click(flap).Sounds(HouseSounds.DrawerOpen).Plays(0.4f, clip => clip.Vanish(flap)).Hides(flap).ThenNext();
        fill.Drop(Coin, SKRectI.Create(440, 470, 210, 180)).Later().Says(Line(12)).Sounds(InterfaceSounds.Coins).Started.Calls(script.BG1CarAndCoinHasDone);
        var pull = fill.Click(lever).Hides(pump).Shows(inTheTank).ThenCloses(0.3f).Plays(3.6f, clip =>
        {
            foreach (var thing in new[] { nozzle, end })
                clip.Move(thing.Object, thing.Object.Box!.Offset + new Vector2(-420, -120), 0, 0.7f, Ease.InOutSine);
            clip.Vanish(hose, 0.1f, 0.4f).Appear(hoseOut, 0.2f, 0.6f).Move(lever.Object, lever.Object.Box!.Offset - new Vector2(0, 190), 0.7f, 1, Ease.InQuad);
            clip.At(0.9f, Sound(DesertSounds.Pump).Play);
            Counts(clip, drums[3].Object, 38);
            Counts(clip, drums[2].Object, 3);
        });
        pull.Started.Calls(Hub.AddCustomStringToSaveData, "ShowTasktwohasCompleted").Calls(cutScenes.BG1CarpetrollFilledAndGoNextBG).Calls(Hub.ShowAlphaText, Line(36));
        Music(pull);
        (script.PumbBTNShow, script.OnlyTheCarLacks) = (ready.Object, onlyTheCar.Object);
    }
    /// <summary>A drum of the counter runs on by so many digits.</summary>
    private static void Counts(AnimationClip clip, SceneObject drum, int digits)
    {
        const float from = 1, seconds = 2.4f;
        var zero = drum.Box!.Offset;
        for (var done = 0; done < digits; done += 10)
        {
            var (begins, ends) = (from + seconds * done / digits, Math.Min(done + 10, digits));
            clip.Move(drum, zero, begins, begins).Move(drum, zero + new Vector2(0, (ends - done) * PetrolPump.DigitHeight), begins, from + seconds * ends / digits, Ease.Linear);
        }
    }

    /// <summary>The heat is over once the car drives on.</summary>
    private void Music(Step driveOn)
    {
        var (heat, evening) = (Music(DesertMusic.Heat, fadeSeconds: 3), Music(DesertMusic.Evening, fadeSeconds: 3));
        evening.Hide();
        driveOn.Record.InteractionState.objectsToHide.Add(heat);
        driveOn.Record.InteractionState.objectsToShow.Add(evening);
    }
}
