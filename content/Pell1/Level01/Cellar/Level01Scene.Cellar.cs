/*
 * Puts the cellar together: its ways out, the things that only speak, two ways to get the padlock
 * off, the fuse locker and the lamp on its hook. The order in Cellar() matters, because zoom shots
 * such as 29 from AtGramophone have to exist before Zoom(...) looks them up by number. NoUse lays
 * talking covers over such shots. KeySide() and CutterSide() fill the script's two lists
 * crosswise: the things of one side go into the list named after the other.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The cellar: the padlocked fuses, two ways to get the padlock off, and the power.
public sealed partial class Level01Scene
{
    private const int CutterSideSteps = 80;

    /// <summary>
    /// These are null until the scene is built: stairsUp and garageDoor are set at the start of
    /// Cellar(), padlockToThinkAbout only in Think, by way of AtFuseLocker. Code that runs earlier
    /// must not use them.
    /// </summary>
    private Thing stairsUp = null!, garageDoor = null!, dogAsleep = null!, dogFed = null!, lampsButton = null!, padlockToThinkAbout = null!;
    private Solving wires = null!, signStrips = null!;

    private void Cellar()
    {
        stairsUp = LeadsOn(cellar.ByMoon.Way("stairs up", kitchen.Room, 200, 300, 170, 480), 0).Sounds(HouseSounds.Footstep1);
        stairsUp.Clicked.Calls(script.FloorChangeBTN);
        garageDoor = LeadsOn(cellar.ByMoon.Way("garage door", garage, 1580, 330, 170, 520), -90).Sounds(HouseSounds.DoorOpen);
        garageDoor.Clicked.Calls(script.FloorChangeBTN);
        Biscuit();
        KeySide();
        CutterSide();
        cellar.ByLight.Area("chest doors", 590, 632, 200, 133).Says("Pell_L1_ChestDoors");
        cellar.ByLight.Area("jam", 598, 436, 176, 82).Says("Pell_L1_Jam");
        cellar.ByLight.Area("vent", 762, 244, 172, 106).Says("Pell_L1_Vent");
        cellar.ByLight.Area("pressure gauge", 1434, 312, 74, 74).Says("Pell_L1_Gauge");
        cellar.ByLight.Area("stopcock", 1430, 430, 80, 78).Says("Pell_L1_Stopcock");
        cellar.ByLight.Area("night-light", 206, 750, 176, 182).Says("Pell_L1_NightLight");
        cellar.ByLight.Area(CellarRoom.Bone).Says("Pell_L1_Bone");
        cellar.ByLight.Area("ball", 1174, 934, 62, 64).Says("Pell_L1_Ball");
        script.IsselectedDynamicoptionHide = NoUse(cellar.ByLight.Group("first the locker"), zoom => $"Pell_L1_Padlock_{zoom}",
            [19, 20, 21, 22, 24, 27, 28, 29, 34], script.DecideAtThePadlock);
        // Has to follow the line that makes the covers, since it gathers their words. Hidden ones
        // count too.
        script.WordsBeforeChoice = [.. script.IsselectedDynamicoptionHide.AllBelow<OnClickShowText>(includeHidden: true)];
        foreach (var zoom in new[] { 19, 21, 22, 28, 29, 34 })
            Zoom(zoom).Trigger.SaysAfterwards($"Pell_L1_NoUse_{zoom}");
        Zoom(20).Trigger.SaysAfterwards("Pell_L1_SmallBolts");
        // AtWireBox and AtMainSwitches both need the shot that this returns; the latter hides it
        // when the wires are solved.
        var locker = AtFuseLocker();
        AtWireBox(locker);
        AtMainSwitches(locker);

        script.BG3LightObject = Hook(cellar, CellarRoom.Hook, CellarRoom.Lamp, CellarRoom.Bulb, script.BG3LightIsthere,
            script.BG3LightNotThere);
        cellar.Hang.Started.Calls(script.BG3LampOneHasDroppedFirst);
        cellar.Hang.Completed.Calls(script.BG3DroppedLamp);
        cellar.HungLamp.Clicked.Calls(script.BG3LampHasCollected);
        cellar.Hang.Completed.Calls(script.FindBiscuit);
        dogFed.Object.MoveToFront();          // he sits before the barrel
        TapDecoration<TapandPlay_1>(cellar.ByLight.Part(CellarRoom.Chain).Says("Pell_L1_Chain"), ShakeEffect.ShakeRotation, HouseSounds.MetalClang);
        TapDecoration<TapandPlay_1>(cellar.ByLight.Part(CellarRoom.Bucket).Says("Pell_L1_Duck"), ShakeEffect.Shakeposition, HouseSounds.MetalClang);
    }

    /// <summary>One way to get the padlock off: its key, in a brass box with three bolts. Biscuit lies on the third
    /// one.</summary>
    private void KeySide()
    {
        var answers = cellar.ByLight.Group("nothing that cuts");
        var things = cellar.ByLight.Group("key things");
        AtWallNiche(things);
        AtCoalScuttle(things);
        AtToolDrawer(things);
        AtDogBasket(things);
        // This assigns a new list where the other lines add to one, so KeySide() must run before
        // CutterSide(), or the answers added there would be lost.
        script.CutterWay = [things];
        script.KeySideWay.Add(NoUse(answers, zoom => $"Pell_L1_NoUse_{zoom}", [19, 20, 24]));
        // NoUse returns the group it was given, so these two covers are in KeySideWay as well,
        // though the result is dropped here. They borrow the words of 24.
        NoUse(answers, _ => "Pell_L1_NoUse_24", [21, 22]);
        OpenFoodTin();
        BrassBoxWithKey();
    }

    /// <summary>The other way: a saw, in a steel case that lies in the drain.</summary>
    private void CutterSide()
    {
        var answers = cellar.ByLight.Group("no key");
        var things = cellar.ByLight.Group("cutter things");
        AtToolBelt(things);
        AtGramophone(things);
        MegaphoneWithMagnet();
        AtDrain(things);
        SteelCaseWithSaw();
        script.KeySideWay.Add(things);
        script.CutterWay.Add(NoUse(answers, zoom => zoom is 34 ? "Pell_L1_TooBigForAKey" : $"Pell_L1_NoUse_{zoom}", [28, 29, 34]));
    }

    /// <summary>What isn't wanted yet, or only on the other way, says so instead of being opened.</summary>
    private SceneObject NoUse(Place answers, Func<int, string> text, int[] zooms, Action? touched = null)
    {
        foreach (var zoom in zooms)
        {
            var thing = Zoom(zoom).Trigger.Object;
            // The size of 1 by 1 is only provisional: the next line gives the cover the size and
            // offset of the shot's own trigger, so it fits wherever that was laid.
            var answer = answers.Area($"no use {zoom}", 0, 0, 1, 1).Says(text(zoom));
            (answer.Object.Box!.Size, answer.Object.Box.Offset) = (thing.Box!.Size, thing.Box.Offset);
            if (touched is not null)
                answer.Clicked.Calls(touched);
        }
        return answers;
    }
}
