/*
 * Builds the level's told scenes and hands them to the script. Story runs once through the rooms'
 * sound, then makes the opening, four further cutscenes and the end; each method returns the stage
 * it has built. A scene is a stage with layered parts and an Animator, whose clips hide, move and
 * fade those parts and call dialogues, sounds and the script's end methods at set seconds. Where a
 * scene talks, control passes from clip to dialogue and back through Calls.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level10;

// What is told: a wet street, a folded pullover, a grey film, a soft fall, and a visit at an unusual hour.
public sealed partial class Level10Scene
{
    private void Story()
    {
        // Three rooms share the sleepy piece and three the one on tiptoe. Each player is made a
        // child of its room.
        foreach (var (room, piece) in new[] { (bedroom, PensionMusic.Sleepy), (breakfast, PensionMusic.Sleepy),
            (office, PensionMusic.Sleepy), (stairs, PensionMusic.OnTiptoe), (cellar, PensionMusic.OnTiptoe),
            (backDoor, PensionMusic.OnTiptoe) })
            Music(piece, fadeSeconds: 2).SetParent(room, keepPlace: false);
        // The rain is full in the bedroom, at breakfast and at the back door, and fainter further
        // inside, down to 0.3 in the cellar.
        foreach (var (room, volume) in new[] { (bedroom, 1f), (breakfast, 1), (office, 0.6f), (stairs, 0.4f), (cellar, 0.3f),
            (backDoor, 1) })
            Air(room, AirSounds.Rain, volume);
        var velmira = Person("Pell_Common_Velmira", Cast.Velmira);
        script.startBlockTextObject = Opening("Pell_L10_Start_0", OneRoomLeft.Ground, script.StartTextBlock);
        script.startCutSceneGameObject = InTheRain();
        // This has to run before AtAnUnusualHour. PlayDialogue takes numbers, and 0 to 3 follow
        // the order in which the dialogues are made: two here, two at the end.
        script.bg2_Cutscene = HaveYouEaten(velmira);
        script.bg3_Cutscene = Film();
        script.thiefAttackSceneGameObject = ComingMadam();
        script.bg6_endCutscene = AtAnUnusualHour(velmira);
        AllTasks(Level10Paintings.Tasks);
    }

    private static Animator Plays(Place stage, string entry)
    {
        var animator = stage.Object.Add<Animator>();
        // The clip of this name is the one the scene begins with; others are started by Play.
        animator.Entry = entry;
        return animator;
    }

    /// <summary>She runs in. Behind the hedge a bowler rises, looks up, and sinks.</summary>
    private Place InTheRain()
    {
        var street = Stage(HouseFront.Ground);
        Rain(street.Framed("street", new(0, 0, 1920, 1080)));
        // Parts are laid one over the other in the order they are made. The shut door comes after
        // the runner and her suitcase and covers them; the hedge comes after the hat and hides it.
        var open = street.Part(HouseFront.DoorOpen).Hidden();
        var suitcase = street.Part(HouseFront.Suitcase).Object;
        var runs = HouseFront.Velmira.Select(step => street.Part(step).Hidden()).ToList();
        var shut = street.Part(HouseFront.DoorShut).Hidden();
        var hat = street.Part(HouseFront.Bowler).Object;
        street.Part(HouseFront.Hedge);
        // The drawn places, read before the clip moves anything. Move takes a full offset, so it
        // needs them; Shift counts from the drawn place, and 0, 0 brings a part home. Here y grows
        // upwards, unlike in the paintings.
        var (up, stands) = (hat.Box!.Offset, suitcase.Box!.Offset);
        var clip = FromBlack(Plays(street, "arrives").Clip("arrives", 8), 0.8f).At(0.1f, Sound(Kit.Sound.Music.CutScene).Play);
        // The three steps travel together, because Walk changes which of them is seen. They start
        // 640 to the right, reach their drawn place at 2.4, then climb 122 to the door by 3.3 and
        // shrink to 0.7. There Walk ends and step 1 is left standing until the shut door covers
        // her at 3.85.
        foreach (var step in runs)
            clip.Shift(step, 640, -60, until: 0).Shift(step, 0, 0, 0.3f, 2.4f, Ease.Linear)
                .Shift(step, 0, 122, 2.5f, 3.3f, Ease.Linear).Scale(step, 0.7f, 2.5f, 3.3f, Ease.Linear);
        // She takes her suitcase in with her, and the door shuts behind them.
        clip.Walk(runs, 0, 3.3f).Show(runs[1], 3.3f)
            .At(0.6f, Sound(PensionSounds.Steps).Play).At(2.2f, Sound(HouseSounds.DoorOpen).Play).Appear(open, 2.2f, 2.4f)
            .Move(suitcase, stands + new Vector2(-92, 16), 2.9f, 3.5f, Ease.InOutSine).Scale(suitcase, 0.8f, 2.9f, 3.5f)
            .Appear(shut, 3.7f, 3.85f).Hide(open, 3.72f).Hide(runs[1], 3.85f).Hide(suitcase, 3.85f)
            .At(3.75f, Sound(HouseSounds.DoorShut).Play)
            .Move(hat, up - new Vector2(0, 260), until: 0).Move(hat, up, 4.4f, 5.5f, Ease.InOutSine)
            .Move(hat, up - new Vector2(0, 260), 6.4f, 7.4f, Ease.InOutSine).At(8, script.StartCutSceneEnded);
        return street;
    }

    private Place HaveYouEaten(Speaker velmira)
    {
        var mum = Person("Pell_Common_Mom", Cast.Mum, portrait: BedsideCall.MumsTelephone);
        var bedside = Stage(BedsideCall.Ground);
        var startled = bedside.Part(BedsideCall.Startled).Hidden();
        var lamplight = bedside.Part(BedsideCall.Lamp).Hidden();
        // It has its own Animator, so it goes on blinking whichever clip of the call is playing.
        Blinks(bedside.Part(BedsideCall.GreenLamp));
        var calls = Plays(bedside, "rings");
        Talk("Call", 0, mum, velmira, mum, velmira, mum).Calls(calls.Play, "looks");
        Talk("Call", 5, velmira.Surprised, mum, velmira.Worried, mum, velmira.Stern).Calls(calls.Play, "listens");
        FromBlack(calls.Clip("rings", 2.4f), 0.8f).At(0.4f, Sound(HouseSounds.Telephone).Play)
            .At(2.3f, Dialogues.PlayDialogue, 0);
        calls.Clip("looks", 1.9f).Appear(lamplight, 0, 1.2f).Appear(startled, 0.9f, 1).At(1.8f, Dialogues.PlayDialogue, 1);

        // An ear at the office door, a click, and it gives in.
        var below = bedside.Group("at the office door").Hidden();
        // The groups that Appear fades in get this component first, here as in the cellar, at the
        // front door and at the car.
        below.Object.Add<Group>();
        below.Part(BreakfastRoom.Ground);
        below.Part(BreakfastRoom.WindowPushedUp);
        below.Part(BreakfastRoom.SideboardOpen);
        below.Part(BreakfastRoom.FeetBelowTheCurtain);
        TicksOnTheSlate(below);
        // Made before her, so that she stands in front of the open door when she slips in.
        var open = below.Part(BreakfastRoom.OfficeDoorOpen).Hidden();
        var her = below.Part(BreakfastRoom.VelmiraListens).Object;
        // She waits 300 to the left until the room has begun to show, leans to the door for the
        // clicks, straightens, and goes in once it is open. The script is told at 5.9, after she
        // has faded at 5.6.
        calls.Clip("listens", 6).Shift(her, -300, 0, until: 0).Appear(below, 0, 0.6f)
            .Shift(her, 0, 0, 0.4f, 1.5f, Ease.InOutSine).Turn(her, -5, 1.5f, 1.9f, Ease.InOutSine)
            .At(2.2f, Sound(HouseSounds.LockNotch).Play).At(2.8f, Sound(HouseSounds.LockNotch).Play)
            .At(1.7f, Hub.ShowAlphaText, "Pell_L10_Listens").At(3.5f, Sound(HouseSounds.LockOpens).Play)
            .Turn(her, 0, 3.6f, 3.9f).At(4, Sound(HouseSounds.DoorOpen).Play).Appear(open, 4, 4.4f)
            .Shift(her, 190, 0, 4.6f, 5.6f, Ease.InOutSine).Fade(her, 0, 5, 5.6f)
            .At(5.9f, script.BG2_CutsceneEnded);
        return bedside;
    }

    /// <summary>Now and then, green: somebody is told where she is.</summary>
    private static void Blinks(SceneObject lamp)
    {
        var blinks = lamp.Add<Animator>();
        blinks.Entry = "blinks";
        // Lit until 0.5, dark from 0.6 to 1.7, then round again: a short flash in 1.8 seconds.
        blinks.Clip("blinks", 1.8f).Looping().Fade(lamp, 1, until: 0).Fade(lamp, 1, 0.4f, 0.4f).Fade(lamp, 0, 0.5f, 0.6f)
            .Fade(lamp, 0, 1.6f, 1.7f);
    }

    private const float StillSeconds = 3.4f;

    /// <summary>A still for each line. What is said stays at its edge: the picture is the proof.</summary>
    private Place Film()
    {
        var corridor = Stage(CorridorFilm.Ground);
        // ToList matters: Select is lazy, and going through it twice, for the count and for the
        // loop, would lay the parts twice.
        var stills = CorridorFilm.Stills.Select(still => corridor.Part(still).Hidden()).ToList();
        // Seven stills of 3.4 seconds make 23.8; the clip is a little longer.
        var end = stills.Count * StillSeconds;
        var clip = FromBlack(Plays(corridor, "film").Clip("film", end + 0.2f), 0.5f);
        foreach (var (i, still) in stills.Index())
        {
            // The third still, for example, starts at 6.8, clicks at 6.9, has its text at 7.2 and
            // is gone at 10.2, just as the fourth begins. No two overlap, so their scan lines
            // don't add up.
            var start = i * StillSeconds;
            clip.Appear(still, start, start + 0.05f).At(start + 0.1f, Sound(HouseSounds.LockNotch).Play)
                .At(start + 0.4f, Hub.ShowAlphaText, $"Pell_L10_Film_{i}");
            // The last one stays until the script takes over.
            if (i < stills.Count - 1)
                clip.Vanish(still, start + StillSeconds - 0.05f, start + StillSeconds);
        }
        clip.At(end, script.BG3_CutSceneFinished);
        return corridor;
    }

    /// <summary>Silence, quick soft steps, a hat that grows on the wall. Then the view goes where he lands.</summary>
    private Place ComingMadam()
    {
        var landing = Stage(StairsRoom.Ground);
        landing.Part(StairsRoom.HangingLantern);
        landing.Part(StairsRoom.WashingOnTheFloor);
        landing.Part(StairsRoom.LinenCupboardOpen);
        // The landing keeps to what openBag does: the full bag gives way to the empty one here
        // too.
        openBag.Hides(landing.Part(StairsRoom.LaundryBag)).Shows(landing.Part(StairsRoom.LaundryBagEmpty).Hidden());
        var shadow = landing.Part(StairsRoom.ShadowWithAHat).Hidden().Object;
        // Stick and line in one group, so that the jolt and the fading take both.
        var trap = landing.Group("trap");
        trap.Part(StairsRoom.StickAcrossTheStairs);
        trap.Part(StairsRoom.LineAcrossTheStairs);
        var sprung = landing.Part(StairsRoom.SprungTrap).Hidden();
        var below = landing.Group("cellar").Hidden();
        below.Object.Add<Group>();
        below.Part(CellarRoom.Ground);
        below.Part(CellarRoom.ShoeRackInPlace);
        var basket = below.Part(CellarRoom.BasketBeforeTheHat).Object;
        var hat = below.Part(CellarRoom.HatThatFalls).Object;
        var (wall, rest, top) = (shadow.Box!.Offset, basket.Box!.Offset, hat.Box!.Offset);

        // The shadow starts low and at half size and grows to 1.1 while it climbs to its drawn
        // place. At 4.2 the trap jerks, the shadow tips over, and the sprung trap fades in as the
        // set one fades out. The cellar then covers the landing, and the basket drops from 1000
        // above, faster and faster, to land at 6.3 with the sound of cloth.
        var falls = Plays(landing, "falls").Clip("falls", 11).At(1.4f, Hub.ShowAlphaText, Line(66))
            .At(1.8f, Sound(PensionSounds.Steps).Play).At(3, Sound(PensionSounds.Steps).Play)
            .Move(shadow, wall + new Vector2(70, -170), until: 0).Scale(shadow, 0.5f, until: 0).Show(shadow)
            .Fade(shadow, 0, until: 0).Fade(shadow, 1, 1.8f, 2.4f).Move(shadow, wall, 1.8f, 4.2f, Ease.Linear)
            .Scale(shadow, 1.1f, 1.8f, 4.2f, Ease.Linear)
            .At(4.2f, Sound(PensionSounds.Tumble).Play).Turn(trap, 0.6f, 4.1f, 4.2f).Turn(trap, 0, 4.2f, 4.3f)
            .Turn(shadow, -50, 4.2f, 4.6f).Fade(shadow, 0, 4.4f, 4.7f).Vanish(trap, 4.4f, 4.6f).Appear(sprung, 4.4f, 4.6f)
            .Appear(below, 5.4f, 6).Move(basket, rest + new Vector2(0, 1000), until: 0)
            .Move(basket, rest, 5.7f, 6.3f, Ease.InQuad).At(6.3f, Sound(HouseSounds.Cloth).Play);
        // It rocks from side to side and dies down: 4, -3.36, 2.72, -2.08, 1.44, -0.8 degrees. The
        // last swing ends at 7.26, before the basket is set straight at 7.3.
        for (var i = 0; i < 6; i++)
            falls.Turn(basket, (i % 2 == 0 ? 4 : -4) * (1 - i * 0.16f), 6.3f + i * 0.16f, 6.46f + i * 0.16f, Ease.InOutSine);
        // The hat comes down last, and lands on top.
        falls.Turn(basket, 0, 7.3f, 7.4f).Move(hat, top + new Vector2(0, 760), until: 0).Move(hat, top, 7, 8.4f, Ease.InQuad)
            .Turn(hat, -300, until: 0).Turn(hat, 0, 7, 8.4f, Ease.Linear)
            .At(8.4f, Sound(InterfaceSounds.WoodKnock).Play).At(8.7f, Hub.ShowAlphaText, Line(67))
            .At(11, script.BG5_ThiefAttackCutsceneEnded);
        return landing;
    }

    private Place AtAnUnusualHour(Speaker velmira)
    {
        var quorl = Person("Pell_L23_Quorl_1", Cast.Quorl);
        var door = Stage(AtTheIronDoor.Ground);
        Rain(door.Framed("night", new(604, 170, 1316, 940)));
        var goes = AtTheIronDoor.VelmiraGoes.Select(step => door.Part(step).Hidden()).ToList();
        var her = door.Part(AtTheIronDoor.Velmira);
        var thanks = door.Part(AtTheIronDoor.VelmiraWithFile).Hidden();
        // The same painting twice. The first is hidden when he lifts his hat, the second shown
        // when he has given the file away, so each is switched once.
        var (waits, keeps) = (door.Part(AtTheIronDoor.Quorl), door.Part(AtTheIronDoor.Quorl).Hidden());
        var (lifts, gives) = (door.Part(AtTheIronDoor.LiftsHisHat).Hidden(), door.Part(AtTheIronDoor.GivesFile).Hidden());
        var front = door.Group("front door").Hidden();
        front.Object.Add<Group>();
        front.Part(HouseFront.Ground);
        // Made before the hedge, so that he runs behind it.
        var waiter = HouseFront.Waiter.Select(step => front.Part(step).Hidden()).ToList();
        front.Part(HouseFront.Hedge);
        var car = AtTheCar(door);

        // The place in this array is also the number of the text, 0 to 9. Lines cuts a stretch out
        // of it, and from plus count must not exceed ten. Text 10 belongs to the car and has no
        // speaker.
        Speaker[] ending = [quorl, velmira.Surprised, quorl.Glad, velmira.Stern, quorl.Worried, velmira.Surprised, quorl,
            quorl.Worried, velmira.Stern, quorl.Glad];
        (Speaker, string)[] Lines(int from, int count) =>
            [.. Enumerable.Range(from, count).Select(line => (ending[line], $"Pell_L10_End_{line}"))];
        var ends = Plays(door, "opens");
        // These are dialogues 2 and 3. The first line is split off because the hat has to be
        // lifted between it and the other nine.
        Dialogue(Lines(0, 1)).onTextCompleted.Calls(ends.Play, "hat");
        Dialogue(Lines(1, 9)).onTextCompleted.Calls(ends.Play, "goes");
        FromBlack(ends.Clip("opens", 1.8f), 0.8f).At(0.1f, Sound(HouseSounds.DoorOpen).Play)
            .At(0.3f, Sound(Kit.Sound.Music.CutScene).Play).At(1.7f, Dialogues.PlayDialogue, 2);
        // The file was under his hat. It stayed dry.
        ends.Clip("hat", 5).Show(lifts, 0.4f).Hide(waits, 0.4f).At(0.3f, Sound(HouseSounds.Cloth).Play)
            .Show(gives, 2.2f).Hide(lifts, 2.2f).At(2.1f, Sound(HouseSounds.Paper).Play)
            .Show(thanks, 3.6f).Hide(her, 3.6f).Show(keeps, 3.6f).Hide(gives, 3.6f)
            .At(3.5f, Sound(HouseSounds.Paper).Play).At(4.9f, Dialogues.PlayDialogue, 3);
        // The car still waits at the front door. It gets a cup, and no file.
        var leaves = ends.Clip("goes", 17).Vanish(thanks, 0.3f, 0.5f);
        // The walking steps hold their place until 0.6, while the standing picture fades out from
        // 0.3 to 0.5. Then they go off, shrinking, and are gone at 2.9, before the front door
        // fades in at 3.
        foreach (var step in goes)
            leaves.Shift(step, 0, 0, until: 0.6f).Shift(step, 90, 60, 0.6f, 2.8f, Ease.InOutSine)
                .Scale(step, 0.66f, 0.6f, 2.8f, Ease.InOutSine)
                .Fade(step, 0, 2.2f, 2.9f);
        // He starts 330 to the left, arrives at 6.6 and then stands on step 1.
        foreach (var step in waiter)
            leaves.Shift(step, -330, 0, until: 0).Shift(step, 0, 0, 4, 6.6f, Ease.Linear);
        // The car's clip starts at 7 and lasts 9.8 seconds. Its fade to black is over at 16.6 by
        // this clock, so the script is told at 17, when the picture is dark.
        leaves.Walk(goes, 0.4f, 2.9f).At(0.4f, Sound(HouseSounds.Footstep1).Play).At(1.2f, Sound(HouseSounds.Footstep2).Play)
            .Appear(front, 3, 3.8f).Walk(waiter, 3, 6.6f).Show(waiter[1], 6.6f)
            .At(4.4f, Sound(PensionSounds.Steps).Play).At(7, car.Play, "opens")
            .At(17, script.BG6_CutsceneEnded);
        return door;
    }

    /// <summary>Its window goes down, a hand takes the cup, and the window goes up. Nobody says thank you.</summary>
    private Animator AtTheCar(Place stage)
    {
        var car = stage.Group("at the car").Hidden();
        car.Object.Add<Group>();
        car.Part(CarWindow.Ground);
        // The frame clips the glass to the opening. Without it the lowered pane would be seen over
        // the door.
        var opening = car.Framed("window", CarWindow.Opening);
        var glass = opening.Part(CarWindow.Glass).Object;
        car.Part(CarWindow.Serves);
        var cup = car.Part(CarWindow.FullCup);
        // Laid after the waiter and the cup, so the hand comes in front of them. This frame is
        // wider than the window and lets the arm reach out as far as the tray.
        var outside = car.Framed("before the car", CarWindow.Reach);
        var (hand, takes) = (outside.Part(CarWindow.Hand), outside.Part(CarWindow.TakesCup).Hidden());
        var shut = glass.Box!.Offset;
        // By its full height, 470, so nothing of the pane is left in the opening.
        var down = new Vector2(0, -CarWindow.Opening.Height);

        // The Animator sits on a group of its own, apart from the pictures, which are hidden until
        // the clip brings them in.
        var opens = Plays(stage.Group("car"), "");
        // The hand waits 1000 to the left, outside its frame, and reaches the cup at 4.4. At 4.7
        // the hand and the standing cup are exchanged for the hand that holds it, which is drawn
        // at the same spot. It lifts by 30 and draws back far enough for the cup to leave the
        // frame, and the glass starts to rise at 6.6, after it has gone at 6.4.
        opens.Clip("opens", 9.8f).Shift(hand, -1000, 0, until: 0).Appear(car, 0, 0.6f)
            .At(1, Hub.ShowAlphaText, "Pell_L10_End_10").At(1.6f, Sound(HouseSounds.GearTurns).Play)
            .Move(glass, shut + down, 1.6f, 3, Ease.InOutSine)
            .Shift(hand, 0, 0, 3.2f, 4.4f, Ease.InOutSine).At(4.5f, Sound(HouseSounds.GlassClink).Play)
            .Show(takes, 4.7f).Hide(hand, 4.7f).Hide(cup, 4.7f).Shift(takes, 0, 30, 4.7f, 5.1f, Ease.InOutSine)
            .Shift(takes, -1100, 20, 5.1f, 6.4f, Ease.InOutSine)
            .At(6.6f, Sound(HouseSounds.GearTurns).Play).Move(glass, shut, 6.6f, 7.8f, Ease.InOutSine).Fade(Black, 1, 8.8f, 9.6f);
        return opens;
    }
}
