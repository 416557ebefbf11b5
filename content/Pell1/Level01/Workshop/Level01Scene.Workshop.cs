using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The workshop: a torn cable has locked Grandfather into his own strong room.
public sealed partial class Level01Scene
{
    private Thing workshopGate = null!, grandfather = null!;
    private Thing[] dawn = [];
    private Solving starLine = null!, housePath = null!, doorCode = null!;
    private InnerPanel dots = null!;
    private Step tape = null!;

    private void Workshop()
    {
        workshopGate = LeadsOn(workshop.Area("lift gate", 200, 300, 160, 480), 180, to: kitchen.Room);
        workshopGate.Clicked.Calls(script.liftOn_s[1].ChangeBackBG);
        OpenNotebook();
        MendCable(SteelDoor());
        KeyCabinet();
        TapDecoration<TapandPlay_1>(workshop.Part(Level01Paintings.WorkshopMantelClock), ShakeEffect.ShakeScale, HouseSounds.GearTurns);
        TapDecoration<TapandPlay_1>(workshop.Part(Level01Paintings.WorkshopHangingLamp), ShakeEffect.ShakeRotation, HouseSounds.MetalClang);
        workshop.Area("clocks", 680, 182, 330, 270).Says("Pell_L1_Inter_47").Sounds(FourNotes.Clock);       // over the light of the lamp
    }

    /// <summary>The star chart knows the way through its dots; behind them is the number of the steel door.</summary>
    private void OpenNotebook()
    {
        var drawer = ZoomShot(35, workshop.Area("desk drawer", 430, 620, 260, 190), Level01Paintings.DeskDrawer);
        Reads(42, drawer.Area("letter", 215, 185, 300, 230), "Pell_L1_Letter_Drawer");
        drawer.Collectable(Notebook, Level01Paintings.DeskDrawerNotebook);
        var book = InnerPanel(4, Notebook, Level01Paintings.NotebookPanel);
        var steps = Sequence(7, book);
        var lockPlate = book.Area("unknown way", 300, 150, 660, 560).Says("Pell_L1_Inter_22");
        var plate = book.Area("dots", 300, 150, 660, 560).Hidden();
        var page = book.Part(Level01Paintings.NotebookPanelPage).Hidden();
        steps.Automatic().Sounds(InterfaceSounds.PageTurn).Plays(0.7f, clip => clip.Appear(page)).Hides(plate, lockPlate).Shows(page)
            .Started.Calls(script.BG4NumberSolvingClueHasViwed);

        var chart = ZoomShot(8, workshop.Area("star chart", 420, 170, 230, 190), Level01Paintings.StarChart).Shows(plate);
        chart.Opened.Calls(script.BG4pattern1SolvingCluehasVied);
        script.textChanger = lockPlate.Object.Get<OnClickShowText>()!;

        dots = InnerPanel(5, plate, Level01Paintings.NotebookLockPanel);
        starLine = Riddle(5, dots, new StarLine(), tips: 7);
        starLine.Manager.CanShowSolvingCanvas = true;
        starLine.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "BG4SolvingInnerSideHintHasViewd");
        starLine.Manager.OnSolvingCompleted.Calls(script.BG4InnerSolvingHaCompleted);
        script.BG4PatternOneSolving = rules.BG4patternSolving1 = starLine.Manager;
    }

    private ZoomShot SteelDoor()
    {
        var openInRoom = workshop.Part(Level01Paintings.WorkshopSteelDoorOpen).Hidden();
        var door = ZoomShot(32, workshop.Area("steel door", 1180, 250, 270, 560).Hidden(), Level01Paintings.SteelDoor);
        grandfather = workshop.Part(Level01Paintings.WorkshopGrandfather).Talks().Says("Pell_L1_Inter_50").Hidden();
        var steps = Sequence(28, door);
        var view = ZoomShot(33, door.Area("keypad", 930, 300, 270, 220), Level01Paintings.WorkshopWall);
        var keypad = new DoorKeypad();
        doorCode = Riddle(7, view, keypad).Lacks("Pell_L1_NoCode_Clocks").AsFound(door.Part(Level01Paintings.SteelDoorDigits));
        doorCode.Manager.OnSolvingCompleted.Calls(script.Bg4SolvingHasCompleted);
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, "BG4NumSolvingHasSideHintViewd");
        script.SolvingBG4 = rules.Bg4NumSolvnig = keypad.Board;

        var wheel = door.Part(Level01Paintings.SteelDoorWheel);
        steps.Automatic().Sounds(HouseSounds.GearTurns).Plays(1.4f, clip => clip.Spin(wheel.Object, 180, 0, 1.1f).At(1, Sound(HouseSounds.LockOpens).Play))
            .Hides(view).Shows(openInRoom, grandfather).ThenCloses(0).Completed.Calls(script.OnCutscene2Started);
        return door;
    }

    /// <summary>Plug out, gloves on, then something from the bag that insulates.</summary>
    private void MendCable(ZoomShot door)
    {
        var deadLock = workshop.Area("dead lock", 1180, 250, 270, 560).Says("Pell_L1_Inter_25");
        var (tornInRoom, sparksInRoom) = (workshop.Part(Level01Paintings.WorkshopCableTorn), workshop.Part(Level01Paintings.WorkshopSparks));
        var mendedInRoom = workshop.Part(Level01Paintings.WorkshopCableMended).Hidden();
        var cable = ZoomShot(31, workshop.Area("torn cable", 1010, 560, 150, 180), Level01Paintings.TornCable);
        cable.Opened.Calls(script.BG4IsWireZoomBagAccse, true);
        cable.Closed.Calls(script.BG4IsWireZoomBagAccse, false);

        var steps = Sequence(24, cable, inOrder: true);
        var (plugIn, plugOut) = (cable.Part(Level01Paintings.TornCablePlugIn), cable.Part(Level01Paintings.TornCablePlugOut).Hidden());
        var (torn, mended) = (cable.Part(Level01Paintings.TornCableTorn), cable.Part(Level01Paintings.TornCableMended).Hidden());
        var (sparks, gloves) = (cable.Part(Level01Paintings.TornCableSparks), cable.Part(Level01Paintings.TornCableGloves).Hidden());
        plugIn.Object.Box!.MovePivot(new(0.28f, 0.68f));        // hints point at the plug, not at its cable
        Flickers(sparks);
        Flickers(sparksInRoom);

        steps.Click(plugIn).Says("Pell_L1_Inter_23").Sounds(HouseSounds.Sparks).Plays(0.4f, clip => clip.Vanish(plugIn).Appear(plugOut))
            .Hides(plugIn, sparks, sparksInRoom).Shows(plugOut);
        steps.Drop(Gloves, Level01Paintings.TornCableGloves).Says("Pell_L1_Inter_37").Sounds(HouseSounds.Cloth).Plays(0.4f, clip => clip.Appear(gloves)).Shows(gloves)
            .Started.Calls(script.BG4SafteyGlovesgasDragged);

        var ends = cable.Over(Level01Paintings.TornCableTorn);
        var things = BagSequence(ends);
        tape = things.Drop(Tape).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(torn).Appear(mended))
            .Hides(torn, tornInRoom, cable, deadLock).Shows(mended, mendedInRoom, door);
        tape.Started.Calls(script.HTapeDragged);
        Use(Glue, script.HClueDragged);
        Use(String, script.HNoolDragged);
        things.Drop(Paste).Sounds(InterfaceSounds.Refused).Started.Calls(script.HPasteDragged);
        Use(Tag, script.HTagDragged);
        Use(Clay, script.HClayDragged);
        ends.Says("Pell_L1_Inter_24").Object.Require<OnClickShowText>().CanShowText = false;     // not before the gloves are on
        script.hiddenObjectItemPlayAnimation = ends.Object.Get<HiddenObjectItemPlayAnimation>()!;
        script.hiddenObjectItemPlayAnimation.IsOn = false;

        void Use(int thing, Action used) => things.Drop(thing).Sounds(InterfaceSounds.Refused).Started.Calls(used).Calls(Remark().ShowWrongtextShow);
    }

    private void KeyCabinet()
    {
        var openInRoom = workshop.Part(Level01Paintings.WorkshopKeyCabinetOpen).Hidden();
        var cabinet = ZoomShot(30, workshop.Area("key cabinet", 1010, 300, 130, 170).Says("Pell_L1_Inter_27"), Level01Paintings.KeyCabinet).Shows(openInRoom);
        cabinet.Record.CanClick = false;
        var steps = Sequence(27, cabinet);
        var key = cabinet.Collectable(CarKey, Level01Paintings.KeyCabinetCarKey).Hidden();
        key.Hides(grandfather).Shows(dawn).Taken.Calls(script.IsCarKeyHasCollected);
        var door = cabinet.Part(Level01Paintings.KeyCabinetDoor);
        var sign = cabinet.Part(Level01Paintings.KeyCabinetSign);
        var view = ZoomShot(37, cabinet.Over(Level01Paintings.KeyCabinetDoor), Level01Paintings.WorkshopWall);
        steps.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(key.Holder.Object).Vanish(door)).Hides(door, sign, view).Shows(key);

        housePath = Riddle(6, view, new HousePath(), tips: 9).AsFound(sign);
        housePath.Manager.CanShowSolvingCanvas = true;
        housePath.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "BGInnerSolvingCarSideHintHasViewd");
        housePath.Manager.OnSolvingCompleted.Calls(script.BG4SolvingCarkeyHasCompleted);
        script.BG4PatternTwoSolving = rules.BG4CarpatterSolving = housePath.Manager;
    }
}
