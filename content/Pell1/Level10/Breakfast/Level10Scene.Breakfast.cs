using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

// Then toast. The landlady locks it up.
public sealed partial class Level10Scene
{
    private static readonly Painting Tick = Cutout.Of("slate-tick", 56, 50, p => p.Line(Paths.Parse("M10 26L24 40L46 8"), new(150, 230, 160), 8), brightness: 1);

    private Thing toOffice = null!, feet = null!;
    private Solving sideboardLock = null!;

    private void AtBreakfast()
    {
        var slate = script.Object.Add<ToDoList>();
        breakfast.Area("slate", 1124, 160, 176, 240).Says(Line(20));
        foreach (var (tick, name) in TicksOnTheSlate(breakfast).Zip(["Bread", "Butter", "Jam"]))
        {
            tick.Hidden().Object.Name = name;
            slate.toDoList.Add(tick.Object);
        }
        breakfast.Area("stairs to the bed", 62, 170, 164, 660).Says(Line(21));
        breakfast.Area("shut office", 1710, 168, 164, 670).Says(Line(22));
        foreach (var (name, x, y, width, height) in new[] { ("plates on the wall", 735, 120, 300, 140), ("pile of plates", 950, 455, 110, 75), ("blue vase", 404, 458, 64, 76) })
            breakfast.Area(name, x, y, width, height).Says("Pell_L10_China");
        breakfast.Area("curtain", 1430, 130, 186, 640).Says("Pell_L10_Curtain");
        feet = breakfast.Part(Level10Paintings.FeetBelowTheCurtain);
        breakfast.Area("repairs", 398, 556, 162, 72).Says("Pell_L10_Repairs");
        Dust(breakfast, 500, 200, 900, 700);

        var window = ZoomShot(4, breakfast.Area("wet window", 402, 108, 312, 348), WindowSill.Ground);
        var lift = Sequence(39, window);
        var butter = window.Collectable(Butter, WindowSill.Butter).Hidden();
        butter.Taken.Calls(slate.AddObjectToList, 1);
        var sash = window.Part(WindowSill.Sash);
        window.Part(WindowSill.Lace);
        lift.Click(sash).Sounds(HouseSounds.DrawerOpen).Plays(0.9f, clip => clip.Show(butter.Holder.Object).Move(sash.Object, sash.Object.Box!.Offset + new Vector2(0, 560), until: 0.9f, ease: Ease.InOutSine).Fade(sash.Object, 0, 0.7f, 0.9f)).Hides(sash).Shows(butter)
            .Completed.Calls(Hub.ShowAlphaText, Line(13));
        breakfast.Area("forks", 562, 552, 488, 76).Says("Pell_L10_Forks");
        var cutlery = ZoomShot(6, breakfast.Area("cutlery", 562, 552, 488, 76), Cutlery.Ground);
        cutlery.Area("forks under blankets", 250, 170, 560, 460).Says("Pell_L10_Forks");
        cutlery.Collectable(Spoon, Cutlery.Spoon);

        var board = ZoomShot(9, breakfast.Area("bread board", 700, 430, 240, 96), BreadBoard.Ground);
        var uncover = Sequence(4, board);
        var (covered, inTin) = (breakfast.Part(Level10Paintings.BreadOnTheCounter), breakfast.Part(Level10Paintings.TinOnTheCounter));
        var (slices, glass) = (breakfast.Part(Level10Paintings.SlicesOnTheCounter).Hidden(), breakfast.Part(Level10Paintings.JarOnTheCounter).Hidden());
        var bread = board.Collectable(Bread, BreadBoard.Bread).Hidden().Hides(slices);
        bread.Taken.Calls(slate.AddObjectToList, 0);
        var jar = board.Collectable(JamJar, BreadBoard.Jar).Hidden().Hides(glass);
        var (cloth, tin) = (board.Part(BreadBoard.Cloth), board.Part(BreadBoard.Tin));
        uncover.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(bread.Holder.Object).Vanish(cloth)).Hides(cloth, covered).Shows(bread, slices);
        uncover.Click(tin).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(jar.Holder.Object).Vanish(tin)).Hides(tin, inTin).Shows(jar, glass);

        var plums = Container(1, JamJar, JamPanel.Ground);
        var open = Sequence(5, plums);
        var jam = Empties(JamJar, plums.Collectable(Jam, JamPanel.Jam).Hidden());
        jam.Taken.Calls(slate.AddObjectToList, 2);
        var rusty = plums.Part(JamPanel.Shut);
        open.Drop(Spoon, JamPanel.Lid).Says(Line(14)).Sounds(HouseSounds.MetalClang).Plays(0.8f, clip => clip.Show(jam.Holder.Object).Vanish(rusty, 0.3f)).Hides(rusty).Shows(jam);
        Toaster();
    }

    private static Thing[] TicksOnTheSlate(Place room) =>
        [.. Enumerable.Range(0, 3).Select(BreakfastRoom.TickAt).Select(place => room.Part(Tick, (int)place.X - 20, (int)place.Y - 25))];

    private void Toaster()
    {
        var sideboard = ZoomShot(12, breakfast.Area("sideboard", 1082, 462, 336, 300), SideboardView.Ground);
        var table = ZoomShot(10, breakfast.Area("laid table", 400, 606, 790, 270), LaidTable.Ground);
        var lift = Sequence(6, table);
        table.Area("eggs in hats", 40, 400, 1180, 340).Says("Pell_L10_Eggs");
        var napkin = table.Part(LaidTable.Napkin);
        var inTheRoom = breakfast.Part(Level10Paintings.NapkinOnTheTable);
        lift.Click(napkin).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(napkin)).Hides(napkin, inTheRoom).Started.Calls(script.BG2_SolvingClueViewed).Calls(Hub.ShowAlphaText, Line(15));

        var breakfastAtNight = Sequence(23, sideboard);
        var open = breakfast.Part(Level10Paintings.SideboardOpen).Hidden();
        var onShelf = breakfast.Part(Level10Paintings.ToastInTheSideboard).Hidden();
        var back = sideboard.Part(SideboardView.ToasterBack).Hidden();
        var toast = sideboard.Group("slice in the slots");
        toast.Object.Add<Group>();
        toast.Object.Hide();
        var slice = toast.Part(SideboardView.Toast).Object;
        var brown = toast.Part(SideboardView.Browned).Hidden();
        var toaster = sideboard.Part(SideboardView.Toaster).Hidden();
        var warm = sideboard.Area("warm toaster", SideboardView.Toaster.Area).Says("Pell_L10_Warm").Hidden();
        var plate = sideboard.Part(SideboardView.Plate).Hidden();
        var served = sideboard.Group("toast on its plate");
        served.Object.Add<Group>();
        served.Object.Hide();
        served.Part(SideboardView.Served);
        var spread = new[] { SideboardView.Buttered, SideboardView.Jammed }.Select(part => served.Part(part).Hidden()).ToList();
        var bites = SideboardView.Bites.Select(part => sideboard.Part(part).Hidden()).ToList();
        var doors = sideboard.Part(SideboardView.Doors).Says("Pell_L10_SideboardShut");
        var asFound = sideboard.Part(SideboardView.WheelsAsFound);
        var wheels = ZoomShot(13, sideboard.Area("lock of the sideboard", SideboardView.Lock), SideboardView.Ground);
        wheels.Part(SideboardView.Doors);
        wheels.Greets(Play("Hats"));
        var hats = new HatKeypad();
        sideboardLock = Riddle(2, wheels, hats).Tips(13, 2).Lacks("Pell_L10_NoCode_Hats").AsFound(asFound);
        sideboardLock.Manager.OnSolvingCompleted.Calls(script.BG2_SolvingComplete);
        (script.bg2_Solving, script.solvingBtn) = (hats.Board, wheels.Trigger.Object);

        breakfastAtNight.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(back.Object).Vanish(doors).Vanish(asFound)).Hides(doors, asFound).Shows(back, open).Completed.Calls(Hub.ShowAlphaText, Line(16));
        breakfastAtNight.Click(back).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Vanish(back).Appear(toaster).Appear(plate, 0.3f)).Hides(back).Shows(toaster, plate).ThenNext();
        // It goes down pale, comes up brown, jumps as high as it can, and lands on the plate.
        Vector2 Up(float height) => new(0, height);
        breakfastAtNight.Drop(Bread, SideboardView.Slots).Later().Says(Line(17)).SaysFirst(Line(16)).Sounds(HouseSounds.LockNotch).Plays(3.2f, clip =>
        {
            clip.Move(toast.Object, Up(120), until: 0).Appear(toast, 0, 0.1f).Move(toast.Object, Up(-200), 0.2f, 0.7f, Ease.InQuad).At(0.7f, Sound(HouseSounds.MetalClang).Play);
            for (var i = 0; i < 8; i++)
                clip.Turn(toaster.Object, i % 2 == 0 ? 0.8f : -0.8f, 0.9f + i * 0.12f, 1 + i * 0.12f);
            clip.Turn(toaster.Object, 0, 1.9f, 2).Appear(brown, 1.2f, 1.3f).At(2, Sound(PensionSounds.Toast).Play).Move(toast.Object, Up(130), 2, 2.3f).Turn(slice, 0, 2, 2.1f)
                .Move(toast.Object, SideboardView.ToThePlate, 2.4f, 2.9f, Ease.InQuad).Scale(toast.Object, SideboardView.OnThePlate, 2.4f, 2.9f).Appear(served, 2.9f, 2.95f).Vanish(toast, 2.95f, 3);
        }).Shows(served, onShelf, warm).ThenNext();
        breakfastAtNight.Drop(Butter, SideboardView.PlaceOfThePlate).Later().Says(Line(18)).SaysFirst(Line(17)).Refuses("Pell_L10_LidOn", JamJar).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Appear(spread[0])).Shows(spread[0]).ThenNext();
        // And a bite, at last. And another one.
        breakfastAtNight.Drop(Jam, SideboardView.PlaceOfThePlate).Later().Says(Line(19)).SaysFirst(Line(18)).Refuses("Pell_L10_LidOn", JamJar).Sounds(HouseSounds.Cloth)
            .Plays(5, clip => clip.Appear(spread[1], 0, 0.5f).Move(served.Object, Up(SideboardView.Lift), 0.9f, 1.5f, Ease.InOutSine).At(1.8f, Sound(PensionSounds.Bite).Play).Vanish(served, 1.8f, 1.85f).Appear(bites[0], 1.8f, 1.85f)
                .At(2.7f, Sound(PensionSounds.Bite).Play).Vanish(bites[0], 2.7f, 2.75f).Appear(bites[1], 2.7f, 2.75f).At(3.5f, Sound(PensionSounds.Bite).Play).Vanish(bites[1], 3.5f, 3.6f).At(3.6f, Hub.ShowAlphaText, "Pell_L10_Eaten"))
            .Shows(spread[1]).Hides(served, onShelf, table, sideboard).ThenCloses(0.2f).Started.Calls(script.ShowTaskOneCompleted);
    }

    /// <summary>What only matters when somebody looks for a stool and a screwdriver.</summary>
    private void Tools()
    {
        var room = breakfast.Group("long way");
        room.Object.Hide();
        script.optionBInBreakfastRoom = room.Object;
        room.Part(Level10Paintings.OfficeDoorOpen);
        toOffice = LeadsOn(room.Way("to the office", office, 1710, 168, 164, 670), -90);
        room.Area("chairs", 470, 640, 730, 240).Says("Pell_L10_Chairs");
        var curtain = ZoomShot(14, room.Area("curtain with feet", 1430, 130, 186, 640), CurtainView.Ground);
        curtain.Area("broom", 130, 330, 330, 480).Says("Pell_L10_WholeBroom");
        var aside = Sequence(41, curtain);
        var stool = curtain.Collectable(StepStool, CurtainView.Stool).Hides(feet);
        var cloth = curtain.Part(CurtainView.Cloth);
        aside.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(cloth)).Hides(cloth).Shows(stool);
        var drawer = ZoomShot(15, room.Area("repair drawer", 398, 552, 162, 76), RepairDrawer.Ground);
        drawer.Area("string and corks", 190, 200, 220, 460).AlsoTouchedAt(SKRectI.Create(860, 200, 220, 460)).Says("Pell_L10_Mending");
        var open = Sequence(11, drawer);
        var screwdriver = drawer.Collectable(Screwdriver, RepairDrawer.Screwdriver).Hidden();
        var tin = drawer.Part(RepairDrawer.Tin);
        open.Click(tin).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Show(screwdriver.Holder.Object).Vanish(tin)).Hides(tin).Shows(screwdriver);
    }
}
