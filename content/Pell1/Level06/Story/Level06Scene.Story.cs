/*
 * Builds the told part of the level: pictures, talks, the boat game and the change of music. Story
 * wires it up, and after that events carry it on: a clip calls cutScenes or calls at set seconds,
 * and a finished talk calls the method that follows it. Each picture method creates its scene,
 * puts its parts in their starting places and returns the Place that Story stores in cutScenes.
 * Times within a clip are seconds from its start, and a step with until: 0 sets a starting value.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_6;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// What is told: the fare, the drive and its one question, three tasks, and the boat that leaves.
public sealed partial class Level06Scene
{
    /// <summary>Between two pictures.</summary>
    private static readonly Painting Night = Cutout.Of("between-two-pictures", 1920, 1080,
        p => p.Fill(new SKRect(0, 0, 1920, 1080), Tone.Shade));

    private void Story()
    {
        AllTasks(Level06Paintings.Tasks);
        cutScenes.blackcanvas = Opening("Pell_L6_Start_0", RoadSide.Ground, cutScenes.BlackcanavsEnded);
        // Added and linked to cutScenes before anything else, because the talks and the first
        // three pictures below hook their events to its methods.
        var calls = cutScenes.Object.Add<CutsceneClipL_6>();
        calls.CutsceneL_6 = cutScenes;
        Talks(calls);
        var edges = Stage(Night);      // no glimpse of the station between two pictures
        // The position in this array is not the order of the tale: Night is at index 3 and
        // DriverWakes comes last, at 7. Keep the places when adding a picture. DriverWakes also
        // sets cutScenes.AwakeDriver while the array is being filled.
        cutScenes.CutscneScenes = [Road(calls), BreaksDown(calls), ThroughDunes(calls), edges,
            OnTheBackSeat(), BoatRunsDown(), Arrives(), DriverWakes()];
        BoatGame();
    }

    private void Talks(CutsceneClipL_6 calls)
    {
        var velmira = Person("Pell_Common_Velmira", Cast.Velmira);
        var driver = Person("Pell_L6_Char_Driver", Cast.Driver);
        cutScenes.Dialogues = Dialogues;
        Speaker[] deal = [velmira, driver.Stern, velmira.Surprised, driver.Glad, velmira.Worried, driver, velmira.Surprised,
            driver.Glad];
        Dialogue([.. deal.Select((who, line) => (who, $"Pell_L6_Dia_{line}"))]).onTextCompleted.Calls(cutScenes.Skipped);
        Talk("Start", 1, velmira, velmira).Calls(cutScenes.StartingtextCloseAll);
        Speaker[] drive = [velmira, driver.Glad, velmira, driver, driver, driver, velmira.Glad, driver.Stern, velmira,
            driver.Surprised, driver.Glad];
        var ride = Dialogue([.. drive.Select((who, line) => (who, $"Pell_L6_Ride_{line}"))]);
        ride.onTextCompleted.Calls(calls.OnCutsceneThreehasEnded);
        ride.dialogueAudios = [null!, null!, null!, null!, Use(FourNotes.Whistled)];
        Talk("End", 0, velmira).Calls(script.LeaveTheRiver);
        Talk("Wake", 0, driver, velmira.Glad).Calls(cutScenes.DriverLaughs);
        Talk("Wake", 2, driver.Glad, driver).Calls(cutScenes.DriverGetsUp);
    }

    /// <summary>Two coins, and questions cost extra.</summary>
    private Place Road(CutsceneClipL_6 calls)
    {
        var (road, clip) = CutScene(RoadSide.Ground, 2);
        road.Part(RoadSide.Driver);
        var velmira = road.Part(RoadSide.Velmira);
        // Velmira starts 140 to the left and walks to her painted place; the text opens at 1.5,
        // the moment she stands still.
        clip.Shift(velmira, -140, 0, until: 0).Shift(velmira, 0, 0, 0.2f, 1.5f, Ease.OutQuad)
            .At(0.3f, Sound(HouseSounds.Footstep1).Play).At(0.8f, Sound(HouseSounds.Footstep2).Play)
            .At(1.5f, calls.ShowFirsttext);
        return road;
    }

    /// <summary>Smoke, a bang, and a hubcap that is first at the filling station.</summary>
    private Place BreaksDown(CutsceneClipL_6 calls)
    {
        var (road, clip) = CutScene(Breakdown.Ground, 7);
        var smoke = road.Part(Breakdown.Smoke);
        var car = road.Part(Breakdown.Car);
        var hubcap = road.Part(Breakdown.Hubcap).Hidden();
        // Car and smoke get the same shifts, so the smoke stays with the car. Until the bang at 3
        // it covers 940 pixels in 2.8 seconds, about 336 a second. OutQuad starts at twice its
        // average, 2 * 280 / 1.6 = 350, so the car rolls out without a visible jerk.
        foreach (var (thing, until) in new[] { (car, 4.6f), (smoke, 4.6f) })
        {
            clip.Shift(thing, 1100, 0, until: 0)
                .Shift(thing, 160, 0, 0.2f, 3, Ease.Linear)
                .Shift(thing, -120, 0, 3, until, Ease.OutQuad);
        }
        // Without the pivot in the middle, the 900 degrees below would swing the hubcap around
        // another point instead of spinning it on the spot.
        hubcap.Object.Box!.MovePivot(new(0.5f, 0.5f));
        clip.Fade(smoke, 0.25f, until: 0).Fade(smoke, 1, 1, 3).Show(hubcap, 3)
            .Shift(hubcap, 40, 0, until: 0)
            .Shift(hubcap, -430, 0, 3, 5.6f, Ease.OutQuad)
            .Turn(hubcap, 900, 3, 5.6f, Ease.OutQuad)
            .At(0.2f, Sound(DesertSounds.Purr).Play).At(3, Sound(DesertSounds.Bang).Play)
            .At(5.4f, Sound(DesertSounds.Hubcaps).Play).At(7, calls.OnScneTwoHasCompleted);
        return road;
    }

    /// <summary>"Wake me when she purrs." One ear was awake all the time.</summary>
    private Place DriverWakes()
    {
        var (shade, clip) = CutScene(Waking.Ground, 4);
        Trembles(shade.Part(Waking.Car));
        var (asleep, listens) = (shade.Part(Waking.Asleep), shade.Part(Waking.Listens).Hidden());
        var awake = shade.Part(Waking.Awake).Hidden();
        // Asleep and listens are swapped at the same 2.6, just after the second purr, so there is
        // no moment with both or neither.
        clip.At(0.1f, Sound(DesertSounds.Purr).Play).At(2.4f, Sound(DesertSounds.Purr).Play)
            .Show(listens, 2.6f).Hide(asleep, 2.6f).At(3.6f, cutScenes.ShowWakingWords);
        // The pivot is at the bottom, so the stretching below moves the head while the feet stay
        // on the ground.
        awake.Object.Box!.MovePivot(new(0.5f, 0));
        // The laugh has its own animator and so its own clock. Awake is still hidden when this
        // method ends; it is handed over as cutScenes.AwakeDriver.
        var laughs = awake.Object.Add<Animator>();
        laughs.Entry = "laughs";
        laughs.Clip("laughs", 1.2f).Hide(listens, 0).Scale(awake, new Vector2(1, 0.97f), until: 0)
            .Scale(awake, new Vector2(1, 1.02f), 0, 0.2f).Scale(awake, new Vector2(1, 0.99f), 0.2f, 0.4f).Scale(awake, new Vector2(1, 1.01f), 0.4f, 0.6f)
            .Scale(awake, Vector2.One, 0.6f, 0.8f).At(1, cutScenes.ShowFirstOrders);
        cutScenes.AwakeDriver = awake;
        return shade;
    }

    /// <summary>A small car in large dunes.</summary>
    private Place ThroughDunes(CutsceneClipL_6 calls)
    {
        var (dunes, clip) = CutScene(Dunes.Ground, 7);
        var car = dunes.Part(Dunes.Car);
        // The first shift of the clip puts the car 420 to the right, and it then crosses 1180
        // pixels at an even pace. The string goes into the save data, so a new spelling wouldn't
        // match what a save already holds.
        clip.Shift(car, 420, -20, until: 0)
            .Shift(car, -760, -24, 0, 7, Ease.Linear)
            .At(0, Hub.AddCustomStringToSaveData, "BG1CutscneHasStarted3").At(0.2f, Sound(DesertSounds.Purr).Play)
            .At(7, calls.OnCutscneThreeHasStarted);
        return dunes;
    }

    /// <summary>One question is paid for. The other one is Velmira's own.</summary>
    private Place OnTheBackSeat()
    {
        var (car, clip) = CutScene(InTheCar.Ground, 2);
        var padlock = car.Part(InTheCar.TinyLock);
        // The pivot is at the top, where the cord is tied, so the lock swings like a pendulum.
        padlock.Object.Box!.MovePivot(new(0.5f, 1));
        var swings = padlock.Object.Add<Animator>();
        swings.Entry = "swings";
        // Starts and ends at 0 degrees, so the loop closes without a jump. The glint has an
        // animator of its own because it repeats every 6 seconds and not every 3.2.
        swings.Clip("swings", 3.2f).Looping().Turn(padlock, 7, until: 0.8f, ease: Ease.InOutSine)
            .Turn(padlock, -7, until: 2.4f, ease: Ease.InOutSine)
            .Turn(padlock, 0, until: 3.2f, ease: Ease.InOutSine);
        var shine = car.Part(InTheCar.TinyLockShines);
        var glints = shine.Object.Add<Animator>();
        glints.Entry = "glints";
        glints.Clip("glints", 6).Looping().Fade(shine, 0, until: 0).Fade(shine, 1, 4.4f, 4.8f)
            .Fade(shine, 0, 4.8f, 5.6f);
        clip.At(0.8f, cutScenes.ShowDriveText);
        return car;
    }

    /// <summary>What the winch was for: the boat runs down the slip, into the river, and floats.</summary>
    private Place BoatRunsDown()
    {
        var (slip, clip) = CutScene(Launch.Ground, 6);
        var boat = slip.Part(Launch.Boat);
        var splash = slip.Part(Launch.Splash);
        boat.Object.Box!.MovePivot(new(0.5f, 0.5f));
        splash.Object.Box!.MovePivot(new(0.5f, 0));
        // About 30.6 degrees. It is negated below because here y counts upwards and in the
        // painting downwards. The shifts follow the same slope: from (-1060, 647) to (-210, 143)
        // the boat, painted at (1130, 946), goes from (70, 299) to (920, 803), about 28 above the
        // rail all the way.
        var steep = MathF.Atan2(Launch.Foot.Y - Launch.Top.Y, Launch.Foot.X - Launch.Top.X) * 180 / MathF.PI;
        clip.Fade(splash, 0, until: 0).Scale(splash, 0.3f, until: 0)
            .Turn(boat, -steep, until: 0).Shift(boat, -1060, 647, until: 0)
            .Shift(boat, -210, 143, 0.9f, 2.5f, Ease.InQuad)
            .Shift(boat, 60, -34, 2.5f, 2.9f, Ease.OutQuad)
            .Turn(boat, 6, 2.5f, 3, Ease.OutQuad).Turn(boat, 0, 3, 3.6f, Ease.InOutSine)
            .Fade(splash, 1, 2.45f, 2.6f).Scale(splash, 1.15f, 2.45f, 3).Fade(splash, 0, 3, 3.7f)
            .At(0.9f, Sound(DesertSounds.Rolling).Play).At(2.45f, Sound(DesertSounds.Splash).Play)
            .At(3.4f, Hub.ShowAlphaText, "Pell_L6_Afloat").At(6, cutScenes.BoatIsDown);
        // Goes on from the dip of -34 at 2.9: the boat rises to 16, and each swing is smaller than
        // the last until it rests at 0.
        foreach (var (depth, until) in new[] { (16f, 3.4f), (-6, 4.1f), (4, 4.8f), (0, 5.5f) })
            clip.Shift(boat, 60, depth, until: until, ease: Ease.InOutSine);
        return slip;
    }

    /// <summary>A white post with a green lamp. Somebody is up.</summary>
    private Place Arrives()
    {
        var (river, clip) = CutScene(Arrival.Ground, 4.6f);
        var boat = river.Part(Arrival.Boat);
        clip.Shift(boat, -980, -40, until: 0).Shift(boat, 0, 0, 0, 4.4f, Ease.OutQuad)
            .At(0.1f, Sound(DesertSounds.Purr).Play).At(4.5f, cutScenes.ShowLastWords);
        return river;
    }

    /// <summary>It opens by itself, and nothing would open it again: so it can't be closed.</summary>
    private void BoatGame()
    {
        var boat = MiniGame(1, opensFrom: null, RiverRun.River, new RiverRun())
            .Tips("Pell_L6_Hint_Boat", "Pell_L6_Hint_Boat_2", TipPages.Boat, TipPages.BoatInTheMiddle).Manager;
        boat.OnMiniGameOpened.Calls(script.OnMinigameHasStarted);
        boat.OnMiniGameCompleted.Calls(script.BG5MiniGameHasCompleted);
        // With opensFrom null no object in the scene opens the game, so the script gets the
        // manager.
        script.MiniGameManager = boat;
    }

    /// <summary>The heat is over once the car drives on.</summary>
    private void Music(Step driveOn)
    {
        var (heat, evening) = (Music(DesertMusic.Heat, fadeSeconds: 3), Music(DesertMusic.Evening, fadeSeconds: 3));
        evening.Hide();
        // Both pieces exist from the start, with Evening hidden. The swap belongs to the
        // interaction state of the step passed in, so it happens with that step and not at a set
        // time.
        driveOn.Record.InteractionState.objectsToHide.Add(heat);
        driveOn.Record.InteractionState.objectsToShow.Add(evening);
    }
}
