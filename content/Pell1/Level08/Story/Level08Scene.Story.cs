/*
 * Stages the theft at the gate, the monkey on its tunnel ledge and two cutscenes. Story builds it
 * all: Monkey lays four steps on the ledge, the first of which plays the clip from TakesTheLock,
 * while LearnsToCount and ShowsTheVilla each return a stage that is stored in the script. Control
 * then passes through callbacks: the last ledge step calls CuttSceneFirst, the end of the trade
 * calls CuttSceneSecond, and the end of the villa calls OnLevelCompleted. Offsets in the clips
 * count upwards, so a negative y starts below the resting place, while the paintings count y
 * downwards.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level08;

// What is told: a lock is taken, and a trade.
public sealed partial class Level08Scene
{
    /// <summary>
    /// Both the end of the theft clip and the moment from which the ledge step times the monkey's
    /// climb. The times inside TakesTheLock are plain numbers up to 4.3 s, and its last fade starts
    /// at TheftSeconds - 0.5, so a value under 4.8 would cut into the leap.
    /// </summary>
    private const float TheftSeconds = 5;

    private void Story()
    {
        Music(GardenMusic.Mist, fadeSeconds: 2);
        AllTasks((Level08Paintings.MonkeyTask, Level08Paintings.LockTask));
        script.starting = Opening("Pell_L8_Start_0", RiverGate.Ground, script.LockIsTaken, RiverGate.MonkeyAtTheGate,
            RiverGate.VelmiraAtTheGate);
        Monkey();
        (script.cuttScene1, script.cuttScene2) = (LearnsToCount().Object, ShowsTheVilla().Object);
    }

    private void Monkey()
    {
        var ledge = tunnel.Group("ledge");
        var inBasket = tunnel.Part(TunnelRoom.MonkeyInBasket).Hidden();
        // Both poses are parts of the ledge group, so hiding the group takes away whichever is
        // showing.
        script.MonkeyIsDown.Hides(ledge, loadedTray).Shows(inBasket);
        var (sits, asks) = (Faster(ledge.Part(TunnelRoom.MonkeyOnLedge)).Hidden(), ledge.Part(TunnelRoom.MonkeyAsks).Hidden());
        TapDecoration(sits, ShakeEffect.ShakeScale, GardenSounds.Chatter);
        // With the pivot at the bottom middle, the turns below rock the monkey about its seat
        // instead of about its centre.
        sits.Object.Box!.MovePivot(new(0.5f, 0));
        var monkey = StepsOn(29, ledge);
        // The theft fills 0 to 5 s. Then sits appears 560 left of and 620 below its place, leaps
        // three times, ends the third 70 too high and drops to 0, 0 by 7.4 s, inside the clip's
        // 7.8 s. Hub.TaskManager is read while the step is built, not when the clip ends, so it
        // has to be set before Story runs.
        var (theft, taken) = TakesTheLock();
        // From the path over the suitcase and the gate up to where nobody follows.
        monkey.Automatic().Sounds(GardenSounds.Chatter).Hides(theft).Shows(sits)
            .Plays(TheftSeconds + 2.8f, clip => taken(clip).Shift(sits, -560, -620, until: 0)
                .Appear(sits, TheftSeconds, TheftSeconds + 0.1f)
                .Shift(sits, -420, -470, TheftSeconds + 0.3f, TheftSeconds + 0.8f, Ease.OutQuad)
                .Turn(sits, -14, TheftSeconds + 0.3f, TheftSeconds + 0.8f)
                .Shift(sits, -230, -100, TheftSeconds + 0.9f, TheftSeconds + 1.5f, Ease.OutQuad)
                .Turn(sits, 12, TheftSeconds + 0.9f, TheftSeconds + 1.5f)
                .Shift(sits, -40, 70, TheftSeconds + 1.6f, TheftSeconds + 2.1f, Ease.OutQuad)
                .Turn(sits, 0, TheftSeconds + 1.6f, TheftSeconds + 2.2f)
                .Shift(sits, 0, 0, TheftSeconds + 2.1f, TheftSeconds + 2.4f, Ease.InQuad))
            .Completed.Calls(Hub.TaskManager!.JustShowTask);
        // The poses cross over within 0.2 s at either end. The two steps after this one only turn
        // sits, so it has to be back in view by the end.
        monkey.Automatic().Sounds(GardenSounds.Chatter)
            .Plays(3, clip => clip.Vanish(sits, 0, 0.2f).Appear(asks, 0, 0.2f).Vanish(asks, 2.6f, 2.8f)
                .Fade(sits, 1, 2.6f, 2.8f));
        // This step and the next both finish on a turn to 0, because the monkey stays in view and
        // would otherwise keep its tilt.
        monkey.Automatic()
            .Plays(1.6f, clip => clip.Turn(sits, -16, until: 0.5f, ease: Ease.InOutSine)
                .Turn(sits, 0, 1, ease: Ease.InOutSine));
        monkey.Automatic().Sounds(GardenSounds.Chatter)
            .Plays(1.8f, clip => clip.Turn(sits, -14, until: 0.5f, ease: Ease.InOutSine)
                .Turn(sits, 8, 0.8f, 1.2f, Ease.InOutSine).Turn(sits, 0, 1.4f))
            .Completed.Calls(script.CuttSceneFirst);
    }

    /// <summary>A small hand takes the lock out of a large one, and is gone with it.</summary>
    private (Place Stage, Func<AnimationClip, AnimationClip> Taken) TakesTheLock()
    {
        var stage = Stage(Theft.Ground);
        var (sits, reaches, hasIt) = (stage.Part(Theft.TheftMonkey), stage.Part(Theft.TheftMonkeyReaches).Hidden(),
            stage.Part(Theft.TheftMonkeyHasIt).Hidden());
        var leaps = stage.Part(Theft.TheftMonkeyLeaps).Hidden();
        var brass = stage.Part(Theft.TheftLock);
        // Resting offsets, read before a clip moves anything: Move is given whole offsets, so its
        // targets are built on these.
        var (far, held, leaves) = (reaches.Object.Box!.Offset, brass.Object.Box!.Offset, leaps.Object.Box!.Offset);
        // The reach, 92 to the left and 20 down. The hand goes to far + near and back to far; in
        // the same 2.1 to 2.5 s, with the same easing, the lock goes to held - near, 92 right and
        // 20 up, so it seems to hang on the hand.
        var near = new Vector2(-92, -20);
        // Handed back unplayed, so that the ledge step can append the climb to the same clip.
        return (stage, clip => clip.Appear(stage, until: 0)
            .Vanish(sits, 1.2f, 1.3f).Appear(reaches, 1.2f, 1.3f).Move(reaches, far + near, 1.3f, 1.8f, Ease.InOutSine)
            .Move(reaches, far, 2.1f, 2.5f, Ease.InQuad).Move(brass, held - near, 2.1f, 2.5f, Ease.InQuad)
            .At(2.1f, Sound(HouseSounds.MetalClang).Play)
            .Vanish(reaches, 2.6f, 2.7f).Vanish(brass, 2.6f, 2.7f).Appear(hasIt, 2.6f, 2.7f)
            .At(2.8f, Sound(GardenSounds.Chatter).Play)
            .Vanish(hasIt, 3.66f, 3.74f).Appear(leaps, 3.66f, 3.74f)
            .Move(leaps, leaves + new Vector2(260, 260), 3.7f, 4, Ease.OutQuad)
            .Move(leaps, leaves + new Vector2(900, 100), 4, 4.3f, Ease.InQuad)
            .Fade(stage, 0, TheftSeconds - 0.5f, TheftSeconds));
    }

    /// <summary>One peach, one lock. It only has to learn how to count.</summary>
    private Place LearnsToCount()
    {
        var stage = Stage(Trade.Ground);
        var (sits, asks, wonders) = (stage.Part(Trade.TradeMonkey), stage.Part(Trade.TradeMonkeyAsks).Hidden(),
            stage.Part(Trade.TradeMonkeyWonders).Hidden());
        var button = stage.Part(Trade.TradeButton);
        var (full, leaves) = (stage.Part(Trade.TradeBasket), stage.Part(Trade.TradeMonkeyInTheBasket).Hidden());
        var (pebble, spoon) = (stage.Part(Trade.TradePebble).Hidden(), stage.Part(Trade.TradeSpoon).Hidden());
        // The second picture of this cutscene. It hangs under the same stage, so the closing fade
        // of the stage takes it along.
        var below = stage.Group("below").Hidden();
        below.Part(Handover.Ground);
        var givenBack = below.Part(Handover.HandoverLock).Object;
        var (comes, paw) = (full.Object.Box!.Offset, givenBack.Box!.Offset);
        // The basket starts 620 below its place and is drawn up. The change of picture hides in
        // the black, which is full from 20.6 to 21 s: below has appeared by 20.7 s, when
        // ButtonComesDown is called. Moving either out of that gap would show the swap.
        StepsOn(35, stage).Automatic()
            .Plays(29, clip => FromBlack(clip, 0.8f).At(0.1f, Sound(Kit.Sound.Music.CutScene).Play)
                .Move(full, comes - new Vector2(0, 620), until: 0).Move(full, comes, 0.6f, 2.8f, Ease.InOutSine)
                .At(0.6f, Sound(GardenSounds.Pulley).Play).At(3, Hub.ShowAlphaText, Said(0))
                .Vanish(sits, 6.6f, 6.8f).Appear(asks, 6.6f, 6.8f).Appear(pebble, 6.8f, 7)
                .At(6.8f, Sound(InterfaceSounds.WoodKnock).Play).At(7.2f, Hub.ShowAlphaText, Said(1))
                .Vanish(pebble, 9.8f, 10).Appear(spoon, 10, 10.2f).At(10, Sound(HouseSounds.GlassClink).Play)
                .At(10.4f, Hub.ShowAlphaText, Said(2))
                .Vanish(asks, 13, 13.2f).Vanish(spoon, 13, 13.2f).Appear(wonders, 13, 13.2f).At(13.4f, Hub.ShowAlphaText, Said(3))
                .At(15.4f, Sound(GardenSounds.Chatter).Play).Vanish(wonders, 16, 16.3f).Vanish(button, 16, 16.2f).Vanish(full, 16, 16.3f)
                .Appear(leaves, 16, 16.3f)
                .At(16.8f, Sound(GardenSounds.Pulley).Play)
                .Shift(leaves, 0, -700, 16.8f, 20, Ease.InOutSine)
                .At(17, Hub.ShowAlphaText, Said(4))
                .Fade(Black, 1, 20, 20.6f).At(20.7f, script.ButtonComesDown).Appear(below, 20.65f, 20.7f)
                .Fade(Black, 0, 21, 21.6f)
                .At(22.4f, Sound(GardenSounds.Chatter).Play)
                .Move(givenBack, paw + new Vector2(-60, 10), 22.8f, 23.4f, Ease.InOutSine)
                .Move(givenBack, paw + new Vector2(-172, -52), 23.4f, 24.2f, Ease.InOutSine)
                .At(24.2f, Sound(HouseSounds.MetalClang).Play).At(24.6f, Hub.ShowAlphaText, "Pell_L8_LockBack")
                .Fade(stage, 0, 28, 28.9f))
            .Completed.Calls(script.CuttSceneSecond);
        return stage;
    }

    /// <summary>It knows who lives up there, and points.</summary>
    private Place ShowsTheVilla()
    {
        var stage = Stage(VillaSteps.Ground);
        var mist = stage.Part(VillaSteps.StepsMist);
        var (climbs, points) = (stage.Part(VillaSteps.StepsVelmira), stage.Part(VillaSteps.StepsMonkeyPoints).Hidden());
        climbs.Object.Box!.MovePivot(new(0.5f, 0));
        // Said goes on at 5, where the trade stopped at 4. The mist opens only after the pointing
        // figure has come at 11 s, so the gesture leads to the villa. The black is full at 17.8 s
        // and is not lifted here before OnLevelCompleted is called.
        StepsOn(36, stage).Automatic()
            .Plays(18, clip => FromBlack(clip, 0.8f).At(0.6f, Hub.ShowAlphaText, Said(5)).At(6, Hub.ShowAlphaText, Said(6))
                .Shift(climbs, 0, 12, 0, 4).Vanish(climbs, 11, 11.2f)
                .Appear(points, 11, 11.2f).At(11, Sound(GardenSounds.Chatter).Play)
                .Vanish(mist, 11.4f, 13.6f).At(12.6f, Hub.ShowAlphaText, Said(7)).Fade(Black, 1, 17, 17.8f))
            .Completed.Calls(script.OnLevelCompleted);
        return stage;
    }
}
