using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level06;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level07;

// What is told: a red window, nine screens, a meal, and a path in the mist.
public sealed partial class Level07Scene
{
    private void Story()
    {
        var night = Music(ClinicMusic.Night, fadeSeconds: 4);
        night.Hide();
        script.Silence = night;
        AllTasks(Level07Paintings.Tasks);
        script.TimingPanel = Opening("Pell_L7_Loc_0", Level06Paintings.Arrival, script.OnTimeLocation, Level06Paintings.ArrivalBoat);
        script.CutScene1 = RedWindow().Object;
        script.CutScene2 = NineScreens().Object;
        script.CutScene3 = Feeding().Object;
        script.CutScene4 = MorningPath().Object;
        script.Dialogues = Dialogues;
        Talks();
    }

    private void Talks()
    {
        var velmira = Person("Pell_Common_Velmira", Cast.Velmira);
        var pim = Person("Pell_L7_Char_Pim", ClinicPeople.Pim);
        var loudspeaker = Person("Pell_L7_Char_Voice", ClinicPeople.Loudspeaker, Voices.Of(Cast.Dorric, ""));
        Dialogue((velmira, Said(0)), (pim, Said(1)), (velmira, Said(2)), (pim, Said(11))).onTextCompleted.Calls(script.DialaugePanelOffBg3);
        Dialogue((pim, Said(3)), (velmira, Said(4)), (pim, Said(5)), (velmira, Said(6)), (pim, Said(7)), (pim, Said(8))).onTextCompleted.Calls(script.ThirdCutSceneOff);
        Dialogue((loudspeaker, Said(9)));
        Dialogue((loudspeaker, Said(10))).onTextCompleted.Calls(script.BG4Dialougepanel2off);
    }

    /// <summary>The boat glides past the green lamp, towards a house in which one window is red.</summary>
    private Place RedWindow()
    {
        var (river, clip) = CutScene(Level06Paintings.Arrival, 6.4f, script.FirstCutSceneOff);
        var boat = river.Part(Level06Paintings.ArrivalBoat);
        var place = boat.Object.Box!.Offset;
        river.Object.Box!.MovePivot(new(0.89f, 0.53f));       // the red window
        clip.Move(boat.Object, place + new Vector2(1500, 150), 0, 4.4f, Ease.InQuad).Scale(river.Object, 1, until: 2).Scale(river.Object, 3.4f, 2.4f, 6, Ease.InOutSine)
            .At(0.2f, Sound(Kit.Sound.Music.CutScene).Play).At(6.4f, script.FirstCutSceneOff);
        return river;
    }

    private Place NineScreens()
    {
        var (wall, clip) = CutScene(Level07Paintings.NineScreens, 6.6f, script.SecondCutSceneOff);
        for (var i = 0; i < Level07Paintings.Screens.Count; i++)
        {
            var (screen, at) = (wall.Part(Level07Paintings.Screens[i]).Hidden(), 0.8f + i * 0.4f + (i == 8 ? 0.5f : 0));
            clip.Appear(screen, at, at + 0.16f).At(at, Sound(HouseSounds.LampOn).Play);
        }
        clip.At(5.2f, Hub.ShowAlphaText, "Pell_L7_OneIsRed").At(6.6f, script.SecondCutSceneOff);
        return wall;
    }

    /// <summary>A beak that opens wider than the chick. Gulp.</summary>
    private Place Feeding()
    {
        var (hatch, clip) = CutScene(Level07Paintings.Feeding, 6.4f);
        var (full, hungry) = (hatch.Part(Level07Paintings.ChickFull).Hidden(), hatch.Part(Level07Paintings.ChickHungry));
        var syringe = hatch.Part(Level07Paintings.SyringeAtTheBeak);
        var key = hatch.Part(Level07Paintings.KeyOnTheSill).Hidden();
        var place = syringe.Object.Box!.Offset;
        clip.Move(syringe.Object, place - new Vector2(760, -120), until: 0).Move(syringe.Object, place, 0.8f, 2.2f, Ease.OutQuad)
            .At(2.6f, Sound(ClinicSounds.Gulp).Play).Vanish(hungry, 2.7f, 2.9f).Appear(full, 2.6f, 2.8f).Move(syringe.Object, place - new Vector2(760, -120), 3, 4, Ease.InQuad)
            .Scale(full.Object, new Vector2(1.08f, 0.92f), 3.3f, 3.5f).Scale(full.Object, Vector2.One, 3.5f, 3.8f).At(3.4f, Sound(ClinicSounds.Gulp).Play)
            .Move(key.Object, key.Object.Box!.Offset + new Vector2(420, 0), until: 0).Appear(key, 4.2f, 4.4f).Move(key.Object, key.Object.Box.Offset, 4.2f, 5.2f, Ease.OutQuad).At(4.3f, Sound(HouseSounds.MetalClang).Play)
            .At(6.2f, Dialogues.PlayDialogue, 1);
        return hatch;
    }

    private Place MorningPath()
    {
        var (path, clip) = CutScene(Level07Paintings.MorningPath, 7.4f);
        var (window, velmira) = (path.Part(Level07Paintings.RedWindow), path.Part(Level07Paintings.VelmiraInTheMist));
        var place = velmira.Object.Box!.Offset;
        velmira.Object.Box.MovePivot(new(0.5f, 0));
        clip.Move(velmira.Object, place + new Vector2(168, 236), 0.4f, 7, Ease.InOutSine).Scale(velmira.Object, 0.42f, 0.4f, 7, Ease.InOutSine).Vanish(window, 4.4f, 4.9f).At(4.4f, Sound(HouseSounds.LampOn).Play);
        for (var step = 0; step < 9; step++)
            clip.At(0.6f + step * 0.6f, Sound(step % 2 == 0 ? HouseSounds.Footstep1 : HouseSounds.Footstep2).Play);
        clip.At(7.2f, script.BG4LastCutDialougePanel);
        return path;
    }
}
