using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The cellar: the padlocked fuses, and the power. What gets the padlock off stands in two files of its own.
public sealed partial class Level01Scene
{
    private PushButton thinkButton = null!;
    private Thing stairsUp = null!, garageDoor = null!;
    private Solving wires = null!;

    private void Cellar()
    {
        stairsUp = LeadsOn(cellar.ByMoon.Way("stairs up", kitchen.Room, 200, 300, 170, 480), 0).Sounds(HouseSounds.Footstep1);
        stairsUp.Clicked.Calls(script.FloorChangeBTN);
        garageDoor = LeadsOn(cellar.ByLight.Way("garage door", garage, 1580, 330, 170, 520), -90).Sounds(HouseSounds.DoorOpen);
        garageDoor.Clicked.Calls(script.FloorChangeBTN);
        Biscuit();
        KeySide();
        CutterSide();
        script.IsselectedDynamicoptionHide = NoUse(cellar.ByLight.Group("first the locker"), zoom => $"Pell_L1_Later_{zoom}", 19, 20, 21, 22, 24, 27, 28, 29, 34);
        var locker = FuseLocker();
        WireBox(locker);
        MainSwitches(locker);

        script.BG3LightObject = Hook(cellar, Level01Paintings.CellarHook, Level01Paintings.CellarLamp, Level01Paintings.CellarBulb, script.BG3LightIsthere, script.BG3LightNotThere);
        cellar.Hang.Started.Calls(script.BG3LampOneHasDroppedFirst);
        cellar.Hang.Completed.Calls(script.BG3DroppedLamp);
        cellar.HungLamp.Clicked.Calls(script.BG3LampHasCollected);
        TapDecoration<TapandPlay_1>(cellar.ByLight.Part(Level01Paintings.CellarChain), ShakeEffect.ShakeRotation, HouseSounds.MetalClang);
        TapDecoration<TapandPlay_1>(cellar.ByLight.Part(Level01Paintings.CellarBucket), ShakeEffect.Shakeposition, HouseSounds.MetalClang);
    }

    /// <summary>A padlock, behind it two empty holders under power, below them the wire box.</summary>
    private ZoomShot FuseLocker()
    {
        var padlockInRoom = cellar.ByLight.Part(Level01Paintings.CellarPadlock);
        var locker = ZoomShot(18, cellar.ByLight.Area("fuse locker", 1120, 260, 220, 320), Level01Paintings.FuseLocker);
        var steps = Sequence(13, locker);
        var gloves = locker.Part(Level01Paintings.FuseLockerGloves).Hidden();
        var shut = locker.Part(Level01Paintings.FuseLockerDoor);
        var open = locker.Part(Level01Paintings.FuseLockerDoorOpen).Hidden();
        var door = locker.Over(Level01Paintings.FuseLockerDoor).Hidden();
        var padlock = locker.Part(Level01Paintings.FuseLockerPadlock);

        foreach (var (tool, sound) in new[] { (PadlockKey, HouseSounds.KeyInLock), (Hacksaw, HouseSounds.MetalClang) })
            steps.Drop(tool, Level01Paintings.FuseLockerPadlock).Says("Pell_L1_Inter_9").Sounds(sound)
                .Plays(1.2f, clip => clip.Turn(padlock.Object, -14, 0.6f, 0.8f).Vanish(padlock, 0.9f))
                .Hides(padlock, padlockInRoom).Shows(door)
                .Started.Calls(script.BG3FuseLockerHasBeenUnlocked).Calls(script.DynamicDone);
        steps.Click(door).Later().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Vanish(shut).Appear(open))
            .Hides(shut, door).Shows(open)
            .Started.Calls(script.TurnonHandComeout).Calls(Hub.AddCustomStringToSaveData, "HandCameout");
        steps.Drop(Gloves, Level01Paintings.FuseLockerGloves).Later().Says("Pell_L1_Inter_11").Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(gloves)).Shows(gloves)
            .Started.Calls(script.BG3_GloveHasDropped);
        steps.Steps[^1].WrongItem.Calls(Remark().ShowTextWhileElectricShock).Calls(Sound(HouseSounds.Sparks).Play);
        FuseIn(Level01Paintings.FuseLockerFuse1).Started.Calls(script.Fuse1HasDrop).Calls(script.BG3WireSolvingWillbeEnable);
        FuseIn(Level01Paintings.FuseLockerFuse2).Hides(gloves).Started.Calls(script.BG3WireSolvingWillbeEnable);
        Think(locker);
        return locker;

        Step FuseIn(Painting holder)
        {
            var fuse = locker.Part(holder).Hidden();
            return steps.Drop(Fuse, holder).Later().Says("Pell_L1_Inter_11").Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(fuse)).Shows(fuse);
        }
    }

    /// <summary>Leads to the choice.</summary>
    private void Think(ZoomShot locker)
    {
        thinkButton = locker.Object.Button("Pell_L1_Choice_0", plate: Plate.Main).At(Side.Bottom, 0, 40, 620, 96);
        thinkButton.Object.Localized();
        thinkButton.Clicked.Calls(script.ShowDynamicPopUp);
        script.ClickbiteBTNinDyanmic = thinkButton.Object;
        script.dynamicGameplayManager = Choice("Pell_L1_Choice_0", "Pell_L1_Choice_A", "Pell_L1_Choice_B");
        script.dynamicGameplayManager.OnOptionA.Calls(script.KeySideWayGoing);
        script.dynamicGameplayManager.OnOptionB.Calls(script.CutterSideGoing);
    }

    /// <summary>Four wires, and a board on which they are to be joined.</summary>
    private void WireBox(ZoomShot locker)
    {
        var lid = Level01.FuseLocker.WireBoxLid;
        var box = ZoomShot(14, locker.Area("wire box", (int)lid.Left, (int)lid.Top, (int)lid.Width, (int)lid.Height).Hidden(), Level01Paintings.WireBox);
        script.SolvingBTNOpen = box.Trigger.Object;
        var clamps = Sequence(23, box);
        foreach (var (wire, look) in new[]
        {
            (BlueWire, Level01Paintings.WireBoxBlue), (RedWire, Level01Paintings.WireBoxRed), (CyanWire, Level01Paintings.WireBoxCyan), (GreenWire, Level01Paintings.WireBoxGreen),
        })
        {
            var fitted = box.Part(look).Hidden();
            clamps.Drop(wire, look).Says("Pell_L1_Inter_12").Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(fitted)).Shows(fitted)
                .Started.Calls(script.BG3WireDrag);
        }

        var ready = box.Part(Level01Paintings.WireBoxBoardReady).Hidden();
        var view = ZoomShot(38, box.Over(Level01Paintings.WireBoxBoardReady).Hidden(), Level01Paintings.WireBoard);
        view.Opened.Calls(rules.OnHintObjectSolved, 163);
        script.BGwireAllDragged.Shows(ready, view);
        wires = Riddle(4, view, new WireBoard(), tips: 5);
        wires.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "Bg3WireSolvingSideHintHasViewd");
        wires.Manager.OnSolvingCompleted.Calls(script.BG3WireSolvingHasCompleted);
        script.solvingManager3WireSolving = rules.BG3WireSolving = wires.Manager;
        script.MainSolvingCanavas = wires.Object;
    }

    private void MainSwitches(ZoomShot locker)
    {
        var (openInRoom, upInRoom) = (cellar.ByLight.Part(Level01Paintings.CellarLockerOpen).Hidden(), cellar.ByLight.Part(Level01Paintings.CellarSwitchesUp).Hidden());
        var switches = ZoomShot(23, cellar.ByLight.Area("main switches", 1120, 260, 220, 320).Hidden(), Level01Paintings.MainSwitches);
        switches.Opened.Calls(script.TurnOnGlow);
        var steps = Sequence(12, switches);
        foreach (var up in new[] { Level01Paintings.MainSwitchesUp1, Level01Paintings.MainSwitchesUp2, Level01Paintings.MainSwitchesUp3, Level01Paintings.MainSwitchesUp4 })
        {
            var lever = switches.Over(up);
            var raised = switches.Part(up).Hidden();
            steps.Click(lever).Says("Pell_L1_Inter_28").Sounds(HouseSounds.LampOn).Plays(0.3f, clip => clip.Appear(raised)).Hides(lever).Shows(raised)
                .Started.Calls(script.AllSwitchTurnOnAllThingsWillBeWork);
        }
        script.BG3WireSolvingHaCompleted.Hides(locker).Shows(openInRoom, switches);
        script.TurnOnAllLights.Hides(locker, switches).Shows(upInRoom);
    }

    private TextShowingInAnimation_1 Remark()
    {
        var remark = script.Object.GetOrAdd<TextShowingInAnimation_1>();
        remark.levelManager = Hub;
        return remark;
    }
}
