/*
 * Sets up the told parts of the level: the opening, five cutscenes and the talks, and hands them
 * to the script that plays them. Each cutscene method builds a place and its clip, puts pictures,
 * sounds and moves on the clip by seconds, and returns the place. Near the end of its clip each
 * calls back into the script or starts a talk, and that is how the story goes on. Story is the
 * entry, and only it calls the others here, apart from what they do for one another.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level06;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level07;

// What is told: a red window, nine screens, a meal, and a path in the mist.
public sealed partial class Level07Scene
{
    private void Story()
    {
        // The piece is hidden as soon as it is made and handed over as Silence, so the script
        // decides when it is heard.
        var night = Music(ClinicMusic.Night, fadeSeconds: 4);
        night.Hide();
        script.Silence = night;
        AllTasks(Level07Paintings.Tasks);
        script.TimingPanel = Opening("Pell_L7_Loc_0", Arrival.Ground, script.OnTimeLocation, Arrival.Boat);
        script.CutScene1 = RedWindow();
        script.CutScene2 = ScreensLightUp();
        script.CutScene3 = PimIsFed();
        script.ShaftScene = ThroughTheShaft();
        script.CutScene4 = OutIntoTheMist();
        script.Dialogues = Dialogues;
        Talks();
    }

    private void Talks()
    {
        var velmira = Person("Pell_Common_Velmira", Cast.Velmira);
        var pim = Person("Pell_L7_Char_Pim", ClinicPeople.Pim);
        var loudspeaker = Person("Pell_L7_Char_Voice", ClinicPeople.Loudspeaker, Voices.Of(Cast.Dorric, ""));
        Dialogue((velmira, Said(0)), (pim.Worried, Said(1)), (velmira.Glad, Said(2)), (pim.Worried, Said(11)))
            .onTextCompleted.Calls(script.DialaugePanelOffBg3);
        Talk(3, pim.Surprised, velmira.Glad, pim, velmira.Surprised, pim, pim.Glad).Calls(script.ThirdCutSceneOff);
        Dialogue((loudspeaker, Said(9)));
        Dialogue((loudspeaker, Said(10)), (velmira.Glad, Said(12)), (velmira, Said(13)))
            .onTextCompleted.Calls(script.BG4Dialougepanel2off);
    }

    /// <summary>The boat touches the quay, below a house in which one window is red. She goes up, and a door opens.</summary>
    private Place RedWindow()
    {
        var (river, clip) = CutScene(Arrival.Ground, 8.2f);
        var boat = river.Part(Arrival.Boat);
        // Scaling goes about the pivot, so it must lie on the window before the clip enlarges the
        // picture.
        river.Object.Box!.MovePivot(new(0.89f, 0.53f));       // the red window
        // The steps with only an until hold the picture still up to 2.6, and the next ones start
        // from there. It is black from 7.5, so the door at 7.2 is heard as the dark closes in, and
        // the script is called at 8.1, just before the clip ends.
        clip.Shift(boat, 56, 0, 0, 2.2f, Ease.OutQuad)
            .At(1.9f, Sound(InterfaceSounds.WoodKnock).Play)
            .Shift(river, 0, 0, until: 2.6f).Shift(river, -627, -36, 2.6f, 6.2f, Ease.InOutSine)
            .Scale(river, 1, until: 2.6f).Scale(river, 4, 2.6f, 6.2f, Ease.InOutSine)
            .Fade(Black, 1, 6.8f, 7.5f).Fade(Black, 0, 8.1f, 8.1f)
            .At(0.2f, Sound(Kit.Sound.Music.CutScene).Play).At(7.2f, Sound(HouseSounds.DoorOpen).Play)
            .At(8.1f, script.FirstCutSceneOff);
        // Seven steps, from 3 to 6.3 seconds, while the view moves in.
        Footsteps(clip, Enumerable.Range(0, 7).Select(step => 3 + step * 0.55f));      // up the steps, and in
        return river;
    }

    /// <summary>
    /// Lights the screens one after another and ends with a line of text.
    /// </summary>
    private Place ScreensLightUp()
    {
        var (wall, clip) = CutScene(NineScreens.Ground, 6.6f);
        for (var i = 0; i < NineScreens.Screens.Count; i++)
        {
            // A screen comes every 0.4 seconds, the eighth at 3.6. The ninth, number 8, waits half
            // a second longer and comes at 4.5 instead of 4, which sets it apart before the text
            // at 5.2.
            var (screen, at) = (wall.Part(NineScreens.Screens[i]).Hidden(), 0.8f + i * 0.4f + (i == 8 ? 0.5f : 0));
            clip.Appear(screen, at, at + 0.16f).At(at, Sound(HouseSounds.LampOn).Play);
        }
        clip.At(5.2f, Hub.ShowAlphaText, "Pell_L7_OneIsRed").At(6.6f, script.SecondCutSceneOff);
        return wall;
    }

    /// <summary>A beak that opens wider than the chick. Gulp.</summary>
    private Place PimIsFed()
    {
        var (hatch, clip) = CutScene(Feeding.Ground, 6.4f);
        hatch.Part(Feeding.PimAtTheHatch);
        var (full, hungry) = (hatch.Part(Feeding.ChickFull).Hidden(), hatch.Part(Feeding.ChickHungry));
        var (syringe, empty) = (hatch.Part(Feeding.SyringeAtTheBeak), hatch.Part(Feeding.EmptySyringe).Hidden());
        var key = hatch.Part(Feeding.KeyOnTheRail).Hidden();
        // Taken before the clip moves anything: this is where the syringe meets the beak, and both
        // syringes are measured from it.
        var place = syringe.Object.Box!.Offset;
        // The full syringe starts 760 to the left and arrives at 2.2. The empty one is held at the
        // same spot until 3, so the two change over unseen, and then leaves. The full chick
        // appears from 2.6, before the hungry one begins to go at 2.7, so there is no moment
        // without a chick.
        clip.Move(syringe, place - new Vector2(760, -120), until: 0).Move(syringe, place, 0.8f, 2.2f, Ease.OutQuad)
            .At(2.6f, Sound(ClinicSounds.Gulp).Play).Vanish(hungry, 2.7f, 2.9f).Appear(full, 2.6f, 2.8f)
            .Vanish(syringe, 2.7f, 3).Appear(empty, 2.6f, 2.9f).Move(empty, place, until: 3)
            .Move(empty, place - new Vector2(960, -150), 3, 4, Ease.InQuad)
            .Scale(full, new Vector2(1.08f, 0.92f), 3.3f, 3.5f).Scale(full, Vector2.One, 3.5f, 3.8f)
            .At(3.4f, Sound(ClinicSounds.Gulp).Play)
            .Appear(key, 4.4f, 4.5f).At(4.5f, Sound(HouseSounds.MetalClang).Play).At(6.2f, Dialogues.PlayDialogue, 1);
        // The middle of the upper edge becomes the pivot, so the key swings from its hook.
        key.Object.Box!.MovePivot(new(0.5f, 1));
        // Pim hangs it up, above his words.
        foreach (var (angle, until) in new[] { (13f, 4.4f), (-9, 4.9f), (6, 5.3f), (-3, 5.7f), (0, 6) })
            clip.Turn(key, angle, until: until, ease: Ease.InOutSine);
        return hatch;
    }

    /// <summary>Seam after seam comes nearer, and then a red light.</summary>
    private Place ThroughTheShaft()
    {
        const float Seconds = 4.6f;
        var (shaft, clip) = CutScene(InTheShaft.Ground, Seconds);
        // The seams follow 0.9 seconds apart. The first would begin at -0.6, so there is one on
        // its way when the scene opens.
        for (var seam = 0; seam < 3; seam++)
            Nearer(shaft.Part(InTheShaft.ShaftSeam), 0.17f, 2.4f, seam * 0.9f - 0.6f, seam * 0.9f + 2.2f);
        Nearer(shaft.Part(InTheShaft.ShaftEnd), 0.54f, 2.6f, 0, 4.2f);
        for (var knee = 0; knee < 5; knee++)
            clip.At(0.4f + knee * 0.8f, Sound(knee % 2 == 0 ? HouseSounds.Footstep1 : HouseSounds.Cloth).Play);
        clip.At(Seconds - 0.1f, script.LeaveTheShaft);
        return shaft;

        // What stands in the shaft grows about its far end.
        void Nearer(Thing thing, float from, float to, float begins, float ends)
        {
            // The pivot is a fraction of the box, so the shaft's middle has to be found within it.
            // A box 400 wide at 900 with its pivot at 0.5 has its left edge at 700, and 960 then
            // lies at 260 / 400 = 0.65. Heights count downwards as negative numbers.
            var box = thing.Object.Box!;
            var (middle, place) = (new Vector2(960, -540), box.Offset);
            box.MovePivot(new((middle.X - place.X + box.Pivot.X * box.Width) / box.Width,
                (middle.Y - place.Y + box.Pivot.Y * box.Height) / box.Height));
            // A clip has no time before 0, so a begin of -0.6 becomes 0 and the seam simply has
            // 2.2 seconds to grow.
            clip.Scale(thing, from, until: MathF.Max(0, begins))
                .Scale(thing, to, MathF.Max(0, begins), ends, Ease.InQuad);
        }
    }

    /// <summary>She leaves the clinic behind her, and stops before the open gate.</summary>
    private Place OutIntoTheMist()
    {
        var (path, clip) = CutScene(MorningPath.Ground, 6);
        var window = path.Part(MorningPath.RedWindow);
        var velmira = path.Framed("her way").Part(MorningPath.VelmiraInTheMist).Object;
        var (start, stop) = (MorningPath.Start, MorningPath.Stop);
        // The painted area ends at 1240 and her feet are at 1150, so the pivot lies 90 above the
        // lower edge. Scaling about it keeps her feet on the path.
        velmira.Box!.MovePivot(new(0.5f, (MorningPath.VelmiraInTheMist.Area.Bottom - start.Y) / velmira.Box.Height));       // her feet
        // She goes 230 to the right and 220 up. Her size follows her distance from the horizon:
        // (930 - 470) / (1150 - 470) is about 0.68.
        clip.Shift(velmira, stop.X - start.X, start.Y - stop.Y, 0.3f, 4.2f, Ease.OutQuad)
            .Scale(velmira, (stop.Y - MorningPath.Horizon) / (start.Y - MorningPath.Horizon), 0.3f, 4.2f, Ease.OutQuad)
            .Vanish(window, 3, 3.5f).At(3, Sound(HouseSounds.LampOn).Play);
        foreach (var step in new[] { 0.6f, 1.2f, 1.8f, 2.4f, 3.1f, 3.9f })
            clip.At(step, Sound(HouseSounds.Footstep1).Play);
        clip.At(5.4f, script.BG4LastCutDialougePanel);
        return path;
    }
}
