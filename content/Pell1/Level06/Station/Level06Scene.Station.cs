/*
 * Assembles the filling station and carries the car through its states. Station calls one builder
 * for each spot, passing on the places and close-ups that later ones need, then adds the plain
 * remarks. CarAndDriver makes every picture of car and driver at once and lets the script's
 * signals swap them: parked, purring, driving, and at last at the pump. The steps report back to
 * the script, which raises those signals.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level06;

// The filling station: a car without air, oil and water, and a pump that wants a coin.
public sealed partial class Level06Scene
{
    /// <summary>
    /// Set by AtGate, so it is null until Station has run that far.
    /// </summary>
    private Thing toScrapyard = null!;
    private Solving airLock = null!;
    /// <summary>
    /// Set by CarAndDriver, and null before that.
    /// </summary>
    private Step wake = null!;

    private void Station()
    {
        Air(station, AirSounds.Wind, 0.6f);
        AtGate();
        AtKiosk();
        // This comes before the bonnet, wheel and pump, since they hang their parts on the two
        // places it returns.
        var (roadside, atPump) = CarAndDriver();

        var bonnet = AtBonnet(roadside);
        var air = AtAirCabinet();
        var wheel = AtFlatWheel(roadside, air);
        // Once engine and tyre are done, the three close-ups have no more use, and the car they
        // show is about to leave.
        script.BG1EngineandAirHasFilled.Hides(bonnet, wheel, air);
        AtPump(atPump);
        station.Area("tyres", 18, 865, 442, 205).Says("Pell_L6_Tyres");
        station.Area("small wheel", 470, 940, 130, 130).Says("Pell_L6_SmallWheel").Refuses("Pell_L6_SmallWheel");
        station.Area("pink car in the dunes", 465, 560, 110, 60).Says("Pell_L6_FarCar");
        station.Area("prickly pear", 1060, 850, 270, 230).Says("Pell_L6_PricklyPear");
        station.Area("cactus", 1300, 716, 56, 84).Says("Pell_L6_Cactus");
        station.Area("signpost", 650, 350, 200, 240).Says("Pell_L6_Signpost");
        TapDecoration(station.Part(StationRoom.Tumbleweed).Says("Pell_L6_Tumbleweed"), ShakeEffect.ShakeRotation, HouseSounds.Cloth);

        // Nothing else can be done here until the car is at the pump.
        var watching = station.Group("watching");
        // The area covers the whole 1920 by 1080 view, so while she drives, a tap anywhere gets
        // the same remark.
        script.DriverGetsUp.Shows(watching.Area("station", 0, 0, 1920, 1080).Says("Pell_L6_Watch").Hidden());
        // The car's arrival makes the same script call as the nozzle and the coin in AtPump, so it
        // counts as one of the pump's conditions.
        StepsOn(20, atPump.Group("engine")).Automatic().Hides(roadside, watching).Shows(atPump)
            .Started.Calls(script.BG1CarAndCoinHasDone);
    }

    /// <summary>The car at the roadside, and where it goes once it purrs.</summary>
    private (Place Roadside, Place AtPump) CarAndDriver()
    {
        var airHose = station.Part(StationRoom.AirHoseOnItsHook);
        script.BG1SolvingHasCompleted.Hides(airHose);
        script.BG1EngineandAirHasFilled.Shows(airHose);
        var deckchair = station.Part(StationRoom.EmptyDeckchair).Hidden();
        var sleeper = station.Part(StationRoom.SleepingDriver).Says(Line(14), "Pell_L6_DriverSleeps").Talks();
        LooseSequence(sleeper).Drop(Coin).Later().Refuses("Pell_L6_Hers", Purse).Refuses(Line(14));

        var car = station.Group("car");
        var roadside = car.Group("at the roadside");
        // Parked, purring and running are one car in three states. Two signals below pass it on,
        // and hiding the whole roadside place ends the last.
        var still = roadside.Part(StationRoom.ParkedCar);
        var running = roadside.Part(StationRoom.RunningCar).Hidden();
        var purring = roadside.Group("purring").Hidden();
        Air(purring, DesertSounds.Purr, 0.5f);
        Trembles(purring.Part(StationRoom.PurringCar));
        roadside.Area("door", 560, 610, 390, 240).Says("Pell_L6_CarDoor");
        var atPump = car.Group("at the pump").Hidden();
        atPump.Part(StationRoom.CarAtThePump);
        atPump.Area("car at the pump", 640, 610, 530, 240).Says("Pell_L6_EmptyTank");
        atPump.Area("driver at the wheel", 806, 626, 130, 90).Says(Line(38)).Talks();

        var drives = running.Object.Add<Animator>();
        drives.Entry = "drives";
        // The clip lasts 4.6 s: purr and hoot while she stands, a second purr at 2.4 s, and the
        // drive from 2.6 to 4.5 s. Its length comes from the two paintings' places, so she stops
        // where the car at the pump is drawn.
        var clip = drives.Clip("drives", 4.6f).At(0.1f, Hub.AddCustomStringToSaveData, "CarmechTwoHasDone")
            .At(0.1f, Sound(DesertSounds.Purr).Play)
            .At(1.2f, Sound(DesertSounds.Hoot).Play).At(2.4f, Sound(DesertSounds.Purr).Play);
        // Sixteen jolts of 0.15 s fill 2.4 s, alternating between 0 and 3. The last ends at 3, and
        // the drive brings the height back to 0.
        for (var i = 0; i < 16; i++)
            clip.Shift(running, 0, i % 2 * 3, i * 0.15f, (i + 1) * 0.15f);
        // She goes to the pump backwards, as she always does.
        clip.Shift(running, StationRoom.CarAtThePump.Place.X - StationRoom.RunningCar.Place.X, 0, 2.6f, 4.5f, Ease.InOutSine);
        var waits = station.Group("waits for her car");
        // A second picture of the sleeper takes over when the car is ready, because this one can
        // be clicked awake while the first takes only talk and offers.
        var wakes = waits.Part(StationRoom.SleepingDriver).Talks().Hidden();
        wake = StepsOn(24, waits).Click(wakes).Refuses("Pell_L6_WakeHer");
        wake.Started.Calls(script.WakeDriver);
        script.BG1EngineandAirHasFilled.Hides(still, sleeper).Shows(purring, wakes);
        script.DriverGetsUp.Hides(purring, waits).Shows(running, deckchair);
        return (roadside, atPump);
    }

    /// <summary>
    /// The second half returns the car to 0, so the loop closes without a jump.
    /// </summary>
    private static void Trembles(Thing car) => Always(car, 0.3f).Shift(car, 0, 3, 0, 0.15f).Shift(car, 0, 0, 0.15f, 0.3f);
}
