using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The attic: whatever was put away well. Wires, gloves, a crank in parts, and the valve wheel of the stove.
public sealed partial class Level01Scene
{
    private Puzzle rings = null!;
    private Thing searchButton = null!, ringsButton = null!, atticGate = null!;

    private void Attic()
    {
        atticGate = LeadsOn(attic.ByMoon.Area("lift gate", 1590, 360, 150, 480), 180, to: kitchen.Room);
        atticGate.Clicked.Calls(script.liftOn_s[0].ChangeBackBG);
        var cupboard = JunkCupboard();
        Trunk();
        Workbench();
        RadioWithWires();
        DollWithKey();
        RustyClamp();
        RingCabinet();
        CrankInParts();
        JunkSearch(cupboard);

        script.BG2LightObject = Hook(attic, Level01Paintings.AtticHook, Level01Paintings.AtticLamp, Level01Paintings.AtticBulb, script.BG2LightIsthere, script.BG2LightNotThere);
        attic.Hang.Started.Calls(script.BG2LampOneHasDroppedFirst);
        attic.Hang.Completed.Calls(script.BG2DroppedLamp);
        attic.HungLamp.Clicked.Calls(script.BG2LampHasCollected);
        TapDecoration<TapandPlay_1>(attic.ByLight.Part(Level01Paintings.AtticSpider), ShakeEffect.ShakeRotation, HouseSounds.Cloth);
        TapDecoration<TapandPlay_1>(attic.ByLight.Part(Level01Paintings.AtticTeddyBear), ShakeEffect.ShakeScale, HouseSounds.Cloth);
    }

    // ---- what stands around

    private ZoomShot JunkCupboard()
    {
        var cupboard = ZoomShot(10, JunkDoors("junk cupboard"), Level01Paintings.JunkCupboard);
        var doors = Sequence(10, cupboard, inOrder: true);
        var open = cupboard.Part(Level01Paintings.JunkCupboardOpen).Hidden();
        var padlock = cupboard.Part(Level01Paintings.JunkCupboardLock);
        var cobwebs = cupboard.Part(Level01Paintings.JunkCupboardCobwebs);
        var lens = cupboard.Part(Level01Paintings.JunkCupboardLens).Hidden();
        searchButton = cupboard.Over(Level01Paintings.JunkCupboardLens).Hidden();

        doors.Click(cobwebs).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(cobwebs)).Hides(cobwebs);
        doors.Drop(IronKey, Level01Paintings.JunkCupboardLock).Says("Pell_L1_Inter_8").Sounds(HouseSounds.KeyInLock)
            .Plays(1.6f, clip => clip.Vanish(padlock, 0.7f, 1).Appear(open, 1).Appear(lens, 1.2f).At(1, Sound(HouseSounds.DoorOpen).Play))
            .Hides(padlock).Shows(open, lens, searchButton);
        script.HiddenGameCompleted.Hides(lens, searchButton);
        return cupboard;
    }

    /// <summary>Suitcases stand before them, and a plank bars them. Both must go first.</summary>
    private Thing JunkDoors(string name) => attic.ByLight.Area(name, 1010, 300, 290, 560);

    private void Trunk()
    {
        var blocked = JunkDoors("blocked doors").Says("Pell_L1_Inter_33");
        var suitcases = attic.ByLight.Part(Level01Paintings.AtticSuitcases).Says("Pell_L1_Inter_33");
        var trunk = ZoomShot(13, attic.ByLight.Area("trunk", 300, 740, 300, 190).Hidden(), Level01Paintings.Trunk).Hides(suitcases, blocked);
        attic.ByLight.Collectable(Gloves, Level01Paintings.AtticGloves).Shows(trunk);
        Reads(40, trunk.Area("letter", 510, 20, 220, 160), "Pell_L1_Letter_Trunk");
        var doll = trunk.Collectable(NestingDoll, Level01Paintings.TrunkDoll);
        doll.Below(trunk.Collectable(Radio, Level01Paintings.TrunkRadio));
        doll.Taken.Calls(Hub.ShowAlphaText, "Pell_L1_Suitcases");
    }

    private void Workbench()
    {
        var bench = ZoomShot(16, attic.ByLight.Area("workbench", 640, 600, 330, 220).Hidden(), Level01Paintings.Workbench);
        var barred = JunkDoors("barred doors").Says("Pell_L1_Inter_34");
        var plank = attic.ByLight.Part(Level01Paintings.AtticPlank).Says("Pell_L1_Inter_34");
        var boxes = attic.ByLight.Part(Level01Paintings.AtticHatBoxes);
        var view = ZoomShot(15, attic.ByLight.Area("hat boxes", 700, 470, 180, 130), Level01Paintings.HatBoxes);
        view.Hides(boxes, view).Shows(bench).Collectable(TinBox, Level01Paintings.HatBoxesTinBox);

        var plankEnd = bench.Part(Level01Paintings.WorkbenchPlank);
        bench.Collectable(Clamp, Level01Paintings.WorkbenchClamp).Hides(plank, plankEnd, barred).Taken.Calls(Sound(HouseSounds.DrawerShut).Play);
    }

    private void RingCabinet()
    {
        var heap = attic.ByLight.Part(Level01Paintings.AtticHeap).Says("Pell_L1_Inter_35");
        var cabinet = ZoomShot(17, attic.ByLight.Area("ring cabinet", 1350, 540, 210, 300).Hidden(), Level01Paintings.RingCabinet);
        script.HiddenGameCompleted.Hides(heap).Shows(cabinet);

        var wheel = cabinet.Collectable(HandWheel, Level01Paintings.RingCabinetHandWheel).Hidden();
        var cloth = cabinet.Part(Level01Paintings.RingCabinetCloth).Hidden();
        var door = cabinet.Part(Level01Paintings.RingCabinetDoor);
        var steps = Sequence(9, cabinet);
        steps.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(cloth.Object).Vanish(door)).Hides(door).Shows(cloth);
        steps.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(wheel.Holder.Object).Vanish(cloth)).Hides(cloth).Shows(wheel);

        ringsButton = cabinet.Over(Level01Paintings.RingCabinetDoor);
        rings = Puzzle(1, ringsButton, Level01Paintings.RingCabinet, new RingLock()).Tips("Pell_L1_Hint_Rings", "Pell_L1_Hint_Rings_2", PuzzleTips.Flaps, PuzzleTips.RingSteps);
        rings.Manager.HintUniqueID = 148;
        rings.Manager.OnPuzzleOpened.Calls(script.OpenPuzzleTutorialCanvasDelayed);
        rings.Manager.OnPuzzleCompleted.Calls(script.BG2CompletedPuzzle);
        script.Puzzle2Button.Hides(ringsButton);
    }

    private void JunkSearch(ZoomShot cupboard)
    {
        var search = Search(1, "HiddenGameHasCompleted", searchButton, Level01Paintings.JunkShelves);
        search.Group(
            (Level01Paintings.JunkGlue, Level01Paintings.GlueIcon, "GlueHasCollected"), (Level01Paintings.JunkSpyglass, Level01Paintings.SpyglassIcon, "ScopeCollected"),
            (Level01Paintings.JunkString, Level01Paintings.StringIcon, "ThreadHasCollected"), (Level01Paintings.JunkPaste, Level01Paintings.PasteIcon, "PasteHasCollected"));
        search.Group(
            (Level01Paintings.JunkValveWheel, Level01Paintings.ValveWheelIcon, "ValvuIsCollected"), (Level01Paintings.JunkClay, Level01Paintings.ClayIcon, "ClayHasCollected"),
            (Level01Paintings.JunkTape, Level01Paintings.TapeIcon, "TapHasCollected"), (Level01Paintings.JunkTag, Level01Paintings.TagIcon, "TagHasCollected"));
        search.Completed.Calls(script.BG2HiddengamePlayCompleted).Calls(Hub.ZoomShotManager!.CloseCurrentZoomShot, 0f);
        TellsOf(search.Completed, kitchen.Room, "Pell_L1_Inter_2");
        script.HiddenMangerA = search.Manager;
        Gift(ValveWheel);

        var openInRoom = attic.ByLight.Part(Level01Paintings.AtticCupboardOpen).Hidden();
        var spyglass = attic.ByLight.Part(Level01Paintings.AtticSpyglass).Hidden();
        Telescope(spyglass);
        script.HiddenGameCompleted.Hides(cupboard).Shows(openInRoom, spyglass);
    }

    // ---- what the things from here hold

    private void RadioWithWires()
    {
        var radio = InnerPanel(2, Radio, Level01Paintings.RadioPanel).ThenClosesPanel();
        Collectable[] wires =
        [
            radio.Collectable(BlueWire, Level01Paintings.RadioPanelBlue), radio.Collectable(RedWire, Level01Paintings.RadioPanelRed),
            radio.Collectable(CyanWire, Level01Paintings.RadioPanelCyan), radio.Collectable(GreenWire, Level01Paintings.RadioPanelGreen),
        ];
        foreach (var wire in wires)
            wire.Hidden().Taken.Calls(script.WireCollectCountAdd);
        var back = radio.Part(Level01Paintings.RadioPanelBack);
        Thing[] inside = [.. wires];
        Sequence(30, radio).Click(back).OrWith(Screwdriver).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.5f, clip =>
            {
                foreach (var wire in inside)
                    clip.Show(wire.Object);
                clip.Vanish(back);
            })
            .Hides(back).Shows(inside);
    }

    private void DollWithKey()
    {
        var doll = Container(1, NestingDoll, Level01Paintings.DollPanel);
        var key = Empties(NestingDoll, doll.Collectable(IronKey, Level01Paintings.DollPanelKey).Hidden());
        var upperHalf = doll.Part(Level01Paintings.DollPanelTopAside).Hidden();
        var shut = doll.Part(Level01Paintings.DollPanelShut);
        Sequence(5, doll).Click(shut).Sounds(HouseSounds.DrawerShut)
            .Plays(0.5f, clip => clip.Show(key.Holder.Object).Vanish(shut).Appear(upperHalf)).Hides(shut).Shows(upperHalf, key);
    }

    private void RustyClamp()
    {
        var clamp = Container(7, Clamp, Level01Paintings.ClampPanel);
        var oil = Sequence(6, clamp).Drop(OilCan, Level01Paintings.ClampPanelStuck).Says("Pell_L1_Inter_6").Sounds(HouseSounds.WaterDrop);
        var rod = Empties(Clamp, clamp.Collectable(SteelRod, Level01Paintings.ClampPanelRod).Hidden());
        var stuck = clamp.Part(Level01Paintings.ClampPanelStuck);
        oil.Plays(1, clip => clip.Vanish(stuck, 0.4f).Appear(rod, 0.4f).At(0.5f, Sound(HouseSounds.GearTurns).Play)).Hides(stuck).Shows(rod);
    }

    private void CrankInParts()
    {
        var panel = Container(8, HandWheel, Level01Paintings.HandWheelPanel);
        var steps = Sequence(8, panel, inOrder: true);
        var crank = Empties(HandWheel, panel.Collectable(Crank, Level01Paintings.HandWheelPanelCrank).Hidden());
        var wheel = panel.Part(Level01Paintings.HandWheelPanelWheel);
        var rod = panel.Part(Level01Paintings.HandWheelPanelRod).Hidden();
        var nut = panel.Part(Level01Paintings.HandWheelPanelNut).Hidden();
        steps.Drop(SteelRod, Level01Paintings.HandWheelPanelWheel).Says("Pell_L1_Inter_36").Sounds(HouseSounds.MetalClang)
            .Plays(0.6f, clip => clip.Appear(rod).Appear(nut, 0.4f)).Shows(rod, nut);
        steps.Click(nut).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Spin(nut.Object, 360, 0, 0.8f).Appear(crank, 0.7f)).Hides(wheel, rod, nut).Shows(crank);
    }
}
