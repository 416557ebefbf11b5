/*
 * Builds what the level tells and connects it to the level's script: music, opening,
 * conversations, three cut-scenes, papers and tasks. Story runs the steps in order. Speech comes
 * before the scenes because it returns the clip whose methods they call from their timelines;
 * pictures and talk thus hand over to each other, as a timeline ends by calling for the next text.
 * Each scene method makes a stage, stores it in the script and gives it an Animator whose Entry
 * names its opening clip.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// What is told: the opening, three cut-scenes and what is said in them, and the four tasks.
public sealed partial class Level01Scene
{
    private void Story()
    {
        // Both pieces are made at once, but the warm one starts hidden; TurnOnAllLights gets one
        // to hide and the other to show, so the music changes with the light.
        var dark = Music(Kit.Sound.Music.DarkHouse, fadeSeconds: 2);
        var warm = Music(Kit.Sound.Music.WarmHouse, fadeSeconds: 2);
        warm.Hide();
        script.TurnOnAllLights.objectsToHide.Add(dark);
        script.TurnOnAllLights.objectsToShow.Add(warm);

        script.TextCutscene = Opening("Pell_L1_Start_0", FrontDoor.OnSunday, script.OnStartCutsceneTextEnded);
        var speech = Speech();
        AtTheFrontDoor(speech);
        BehindTheSteelDoor(speech);
        IntoTheMorning(speech);
        script.MidDialog = Paper("Pell_L1_Mid_0", script.CloseText);
        script.Warmed = Paper("Pell_L1_Warm", script.CloseWarmed);
        script.WarmedByTonic = Paper("Pell_L1_WarmTonic", script.CloseWarmed);
        Tasks();
    }

    private void Tasks()
    {
        AllTasks(
            (Level01Paintings.RecipeTask, Level01Paintings.TonicTask), (Level01Paintings.CandleTask, Level01Paintings.BulbTask),
            (Level01Paintings.DoorTask, Level01Paintings.GrandfatherTask), (Level01Paintings.KeyTask, Level01Paintings.CarTask));
        // The third cut-scene hangs on the task manager, which must exist by now; its event for
        // all tasks shown is what starts the drive home.
        Hub.TaskManager!.OnAllTaskShown.Calls(script.OnCutscene3Started);
    }

    /// <summary>All conversations, on the panel that levels share.</summary>
    private L1_CutsceneClip Speech()
    {
        var (velmira, mum, aldous) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_Common_Mom", Cast.Mum, isUnseen: true),
            Person("Pell_Common_Aldous", Cast.Aldous));
        var lines = script.Object.AddChild("speech").Add<L1_Cutscene>();
        lines.levelManager_1 = script;
        // The position in this list is the number in the text key: 26 entries for Pell_L1_Dia_0 to
        // Pell_L1_Dia_25. An entry put in or taken out moves the later speakers to other texts.
        Speaker[] speak =
        [
            velmira.Worried, mum, velmira, mum,
            velmira.Glad, velmira.Surprised, velmira, velmira, velmira.Stern,
            velmira.Glad, aldous.Glad, velmira.Worried, aldous.Stern, velmira.Surprised, aldous, velmira.Stern, aldous.Surprised,
            velmira.Worried, aldous, velmira.Glad,
            velmira, aldous.Glad, velmira.Surprised, aldous,
            aldous.Stern, velmira.Glad,
        ];
        // Each of these talks has two speakers, so the starting numbers go up by two.
        Talk("Ask", 0, aldous.Glad, velmira.Glad);
        Talk("Ask", 2, velmira, aldous.Glad);
        Talk("Ask", 4, aldous.Stern, velmira.Glad);
        script.Dialogues = Dialogues;
        foreach (var (line, who) in speak.Index())
        {
            // Names, faces and texts are parallel lists and must grow together, one entry each per
            // line.
            lines.Names.Add(who.Name);
            lines.Faces.Add(who.Portrait);
            lines.texts.Add($"Pell_L1_Dia_{line}");
        }
        (lines.DialoguePanel, lines.CharName, lines.Dialog) =
            (Dialogues.dialoguePanel, Dialogues.charNameText, Dialogues.dialogueText);
        (lines.NextButton, lines.BackButton, lines.SkipButton, lines.CloseButton) =
            (Dialogues.nextDialogueBtn, Dialogues.previousDialogueBtn, Dialogues.skipBtn, Dialogues.closeBtn);
        lines.audioManager = lines.Object.Add<AudioManager>();
        lines.audioManager.IsVoiceOver = true;
        lines.TurnOnThatObject = Sparkle(workshop, 1075, 385).Hidden();
        // Sits on the same object as the lines and holds both them and the script, so that
        // timelines have one place to call.
        var calls = lines.Object.Add<L1_CutsceneClip>();
        (calls.levelManager_1, calls.l1_Cutscene) = (script, lines);
        return calls;
    }

    private void AtTheFrontDoor(L1_CutsceneClip speech)
    {
        script.CutSceneaudioManager = script.Object.AddChild("rain").Add<AudioManager>();
        script.CutSceneaudioManager.AudioClips.Add(Use(AirSounds.Rain));
        script.CutSceneaudioManager.audioSource = script.CutSceneaudioManager.Object.Add<AudioSource>();
        (script.CutSceneaudioManager.audioSource.Loops, script.CutSceneaudioManager.audioSource.FadeSeconds) = (true, 1);

        var house = Stage(FrontDoor.Ground);
        script.Cutscene1 = house;
        var entering = house.Part(FrontDoor.VelmiraEntering).Hidden();
        var shut = house.Part(FrontDoor.Shut);
        var calling = house.Part(FrontDoor.VelmiraCalling);
        var rain = Rain(house);
        speech.HideThings = [rain, shut];

        var arrives = house.Object.Add<Animator>();
        arrives.Entry = "arrives";
        // The first text is called at 1.5, when the clip and its fade from black are over.
        FromBlack(arrives.Clip("arrives", 1.5f), 1.5f).At(0.2f, Sound(HouseSounds.Thunder).Play).At(1.5f, speech.ShowFirstText);

        // A second Animator on a child, without an Entry: its clips wait for the conversation,
        // which receives it here, while the one on the house plays the arrival.
        var velmira = speech.l1_Cutscene.animator = house.Object.AddChild("actors").Add<Animator>();
        var speaks = velmira.Clip("0", 5);
        // One nod a second: in round 2 she moves by 5 from 2.0 to 2.4 and is back at 2.9. The last
        // ends at 4.9, so the clip closes in the pose in which it began.
        for (var i = 0; i < 5; i++)
            speaks.Shift(calling, 0, 5, i, i + 0.4f, Ease.InOutSine)
                .Shift(calling, 0, 0, i + 0.4f, i + 0.9f, Ease.InOutSine);
        // The door fades by 1.0 while the entering figure comes in from 0.8, so the two overlap.
        // Black is full at 2.5; behind it the house fades out by 2.6, and then the black lifts.
        // Moving one of these times alone would let the change be seen.
        velmira.Clip("1", 3.4f)
            .Vanish(calling, until: 0.6f).Vanish(shut, 0.3f, 1).Appear(entering, 0.8f, 1.4f)
            .Scale(entering, 0.86f, 1.4f, 2.6f, Ease.InQuad)
            .Fade(Black, 1, 1.9f, 2.5f).Fade(house, 0, 2.5f, 2.6f).Fade(Black, 0, 2.6f)
            .At(0.3f, Sound(HouseSounds.DoorOpen).Play).At(1.4f, Sound(HouseSounds.Footstep1).Play)
            .At(1.9f, Sound(HouseSounds.Footstep2).Play)
            .At(2.4f, Sound(HouseSounds.DoorShut).Play).At(2.5f, speech.HideObject).At(3.4f, speech.ShowSecondText);
    }

    private void BehindTheSteelDoor(L1_CutsceneClip speech)
    {
        var room = Stage(StrongRoom.Ground);
        script.Cutscene2 = room;
        var dark = room.Part(StrongRoom.Darkness);
        room.Part(StrongRoomDoorway.Frame);
        // One part for each angle of the door, from shut to open. The shut one starts visible and
        // the others hidden, ready for Frames to go through them.
        Thing[] door = [.. StrongRoomDoorway.Door.Select((look, i) => i == 0 ? room.Part(look) : room.Part(look).Hidden())];
        var opens = room.Object.Add<Animator>();
        opens.Entry = "opens";
        // The door swings from 1.1 to 3.8 and the clang falls just before its end. The darkness
        // starts to go at 1.6, once the door is moving, and is gone at 4.4.
        FromBlack(opens.Clip("opens", 6), 0.8f).Frames(door, 1.1f, 3.8f).Vanish(dark, 1.6f, 4.4f)
            .At(0.3f, Sound(Kit.Sound.Music.CutScene).Play).At(0.8f, Sound(HouseSounds.DoorOpen).Play)
            .At(3.7f, Sound(HouseSounds.MetalClang).Play)
            .At(6, speech.ShowThirdText);
    }

    private void IntoTheMorning(L1_CutsceneClip speech)
    {
        var road = Stage(HarbourRoad.Ground);
        script.Cutscene3 = road;
        var mountainLight = road.Part(HarbourRoad.MountainLight);
        var car = road.Part(HarbourRoad.Car);
        var leaves = road.Object.Add<Animator>();
        leaves.Entry = "leaves";
        // The steps with until: 0 set the start: car 1400 to the left, light out. Without them the
        // car would stand in its final place until 0.8 and the light would burn before its first
        // blink.
        var clip = FromBlack(leaves.Clip("leaves", 9), 1).Shift(car, -1400, 0, until: 0)
            .Shift(car, 0, 0, 0.8f, 4.8f, Ease.OutQuad)
            .Fade(mountainLight, 0, until: 0)
            .At(0.1f, Sound(CarSounds.DrivesOff).Play).At(0.3f, Sound(Kit.Sound.Music.CutScene).Play)
            .At(9, speech.ShowLastText);
        // Blinks are 0.9 apart: the first rises from 5.0 to 5.2, after the car has stopped at 4.8,
        // and the last is out at 8.4, before the last text at 9. More blinks would need a longer
        // clip.
        for (var blink = 0; blink < 4; blink++)
            clip.Fade(mountainLight, 1, 5 + blink * 0.9f, 5.2f + blink * 0.9f)
                .Fade(mountainLight, 0, 5.5f + blink * 0.9f, 5.7f + blink * 0.9f);
    }
}
