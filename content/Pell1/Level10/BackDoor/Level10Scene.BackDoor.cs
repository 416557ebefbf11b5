using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level10;

// An iron door, and the teeth of its key.
public sealed partial class Level10Scene
{
    private Solving gloves = null!, heights = null!;

    private void BackDoor()
    {
        LeadsOn(backDoor.Way("back to the cellar", cellar, 90, 190, 270, 650), 90);
        Dust(backDoor, 500, 150, 900, 800);
        var mat = ZoomShot(43, backDoor.Area("doormat", 800, 746, 380, 74), DoormatView.Ground);
        var lift = Sequence(37, mat);
        var first = mat.Collectable(Tooth, DoormatView.Tooth).Hidden();
        var corner = mat.Part(DoormatView.Corner);
        lift.Click(corner).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(first.Holder.Object).Vanish(corner)).Hides(corner).Shows(first);
        backDoor.Collectable(Tooth, Level10Paintings.ToothOnTheLamp);

        var cabinet = ZoomShot(41, backDoor.Area("glove cabinet", 380, 386, 250, 380), GloveCabinet.Ground);
        var drawer = Sequence(26, cabinet);
        cabinet.Area("rubber glove", 170, 290, 320, 320).Says("Pell_L10_RubberGlove");
        var third = cabinet.Collectable(Tooth, GloveCabinet.Tooth).Hidden();
        var discs = cabinet.Group("gloves");
        gloves = Riddle(7, discs, new GloveBoard(), tips: 9);
        gloves.Manager.CanShowSolvingCanvas = true;
        cabinet.Greets(Play("Gloves"), of: discs);
        gloves.Manager.OnSolvingCompleted.Calls(script.BG6_SolvingOneCompleted);
        script.bg6Solving1Manager = gloves.Manager;
        drawer.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.7f, clip => clip.Show(third.Holder.Object).Vanish(discs)).Hides(discs).Shows(third);

        IronDoor();

        // All night he has been asked nicely.
        var button = backDoor.Part(Level10Paintings.ButtonInTheUmbrellaStand);
        var gives = backDoor.Part(Level10Paintings.ButtonGives).Talks().Says("Pell_L10_ButtonGave").Hidden();
        var fourth = backDoor.Collectable(Tooth, Level10Paintings.ToothInHisHand).Hidden();
        Sequence(36, backDoor.Group("asking Button")).Click(button.Talks()).Plays(0.7f, clip => clip.Fade(button.Object, 0, 0.3f, 0.5f).Appear(gives, 0.3f, 0.6f).Appear(fourth, 0.5f)).Hides(button).Shows(gives, fourth).Started.Calls(Hub.ShowAlphaText, Line(64));
    }

    private void IronDoor()
    {
        var boxInRoom = backDoor.Part(Level10Paintings.KeyBoxOpen).Hidden();
        var machineInRoom = backDoor.Part(Level10Paintings.MachineInTheClamp).Hidden();
        var door = ZoomShot(47, backDoor.Area("iron door", 650, 100, 670, 636), IronDoorView.Ground).Stays();
        Thing keyless = door.Group("no key yet");
        door.Greets(Line(59), of: keyless);
        door.Refuses("Pell_L10_BurstKey", OldKey);
        var clamp = Sequence(28, door);
        var box = Sequence(34, door);
        var cut = Sequence(27, door);
        var old = door.Collectable(OldKey, IronDoorView.OldKey).Hidden();
        var lid = door.Part(IronDoorView.KeyBox);
        box.Click(lid).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Show(old.Holder.Object).Vanish(lid)).Hides(lid).Shows(old, boxInRoom);
        var machine = door.Part(IronDoorView.Machine).Hidden();
        clamp.Drop(KeyMachine, IronDoorView.Clamp).Says(Line(60)).Sounds(HouseSounds.MetalClang).Plays(0.4f, clip => clip.Appear(machine)).Shows(machine, machineInRoom);

        var keys = ZoomShot(46, machine, MachineView.Ground);
        heights = Riddle(8, keys, new MachinePad(), tips: 11);
        heights.Manager.OnSolvingCompleted.Calls(script.BG6_SolvingTwoComplete);
        script.bg6Solving2Manager = heights.Manager;
        heights.Object.GetBelow<CodeBoard>(includeHidden: true)!.Refused.Calls(Hub.ShowAlphaText, "Pell_L10_WrongHeights");
        var unknown = keys.Area("heights unknown", 0, 0, 1260, 860).Says(Line(63));
        keys.Greets(Line(63), of: unknown).Greets(Play("Heights"));
        script.heightsUnknown = unknown.Object;

        var atWork = door.Part(IronDoorView.MachineAtWork).Hidden();
        var sparks = door.Part(IronDoorView.Sparks).Hidden();
        var key = door.Part(IronDoorView.NewKey).Hidden();
        cut.Automatic().Sounds(PensionSounds.Cutting).Plays(4.2f, clip =>
        {
            clip.Show(atWork.Object).Show(sparks.Object);
            for (var i = 0; i < 17; i++)
                clip.Fade(sparks.Object, i % 2 == 0 ? 1 : 0.2f, i * 0.19f, i * 0.19f + 0.12f).Turn(atWork.Object, i % 2 == 0 ? 0.8f : -0.8f, i * 0.19f, i * 0.19f + 0.18f);
            clip.Fade(sparks.Object, 0, 3.4f, 3.5f).Turn(atWork.Object, 0, 3.4f, 3.5f).Appear(key, 3.5f, 4.1f);
        }).Hides(sparks, keyless).Shows(atWork, key).Completed.Calls(Hub.ShowAlphaText, "Pell_L10_NewKey");
        var turn = cut.Click(key).Sounds(HouseSounds.KeyInLock).Plays(1, clip => clip.Turn(key.Object, -90, 0.1f, 0.8f, Ease.InOutSine).At(0.8f, Sound(HouseSounds.LockOpens).Play));
        turn.Started.Calls(script.ShowTaskThreeCompleted).Calls(Hub.ShowAlphaText, Line(65));
        turn.Completed.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, OldKey).Calls(Hub.ZoomShotManager!.CloseAllZoomShots).Calls(script.BG6_EndCutscenePlay);

        var leather = InnerPanel(2, OldKey, KeyPanel.Ground);
        var mend = Sequence(35, leather);
        var scale = leather.Part(KeyPanel.Scale).Hidden();
        var teeth = KeyPanel.Teeth.Select(tooth => leather.Part(tooth).Hidden()).ToList();
        var flap = leather.Part(KeyPanel.Flap);
        mend.Click(flap).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Vanish(flap)).Hides(flap).ThenNext().Completed.Calls(Hub.ShowAlphaText, Line(61));
        for (var i = 0; i < 4; i++)
        {
            var tooth = teeth[i];
            var fit = mend.Drop(Tooth, KeyPanel.Notch(i)).Later().Says(i < 3 ? "Pell_L10_TeethMissing" : Line(62)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(tooth)).Shows(tooth);
            if (i < 3)
                fit.ThenNext();
            else
                fit.Shows(scale).Started.Calls(script.BG6_SolvingClueViewed);
        }
    }
}
