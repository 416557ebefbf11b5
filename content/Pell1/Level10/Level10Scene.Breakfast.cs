/*
 * Sets up the breakfast room and its close-ups: gather bread, butter and jam, find the clue under
 * the napkin, open the sideboard and make toast. BreakfastRoom places the areas and the three
 * finds, and ends by calling Toaster, which builds the lock and the steps behind it. Tools fills a
 * hidden group with a second set of areas and the way to the office. The numbers given to Sequence
 * are those the hints use with Step, so they must agree. The lock is kept in a field because the
 * hints need it as well.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level10.Boards;
using BrindleCove.Content.Pell1.Level10.CloseUps;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_10;

namespace BrindleCove.Content.Pell1.Level10;

// Then toast. The landlady locks it up.
public sealed partial class Level10Scene
{
    /// <summary>
    /// One cutout serves all three entries of the slate.
    /// </summary>
    private static readonly Painting Tick = Cutout.Of("slate-tick", 56, 50, p => p.Line(Paths.Parse("M10 26L24 40L46 8"), new(150, 230, 160), 8), brightness: 1);

    private Thing toOffice = null!;
    private Solving sideboardLock = null!;

    private void BreakfastRoom()
    {
        var slate = script.Object.Add<ToDoList>();
        breakfast.Area("slate", 1124, 160, 176, 240).Says(Line(20));
        // The order counts: bread is 0, butter 1 and jam 2, and each find passes its own number to
        // AddObjectToList when it is taken.
        foreach (var (i, name) in new[] { "Bread", "Butter", "Jam" }.Index())
        {
            var place = Rooms.BreakfastRoom.TickAt(i);
            // The tick is 56 by 50, so minus 25 centres it in height, while minus 20 leaves it 8
            // to the right of the middle.
            var entry = breakfast.Part(Tick, (int)place.X - 20, (int)place.Y - 25).Hidden().Object;
            entry.Name = name;
            slate.toDoList.Add(entry);
        }
        breakfast.Area("stairs to the bed", 62, 170, 164, 660).Says(Line(21));
        breakfast.Area("shut office", 1710, 168, 164, 670).Says(Line(22));
        foreach (var (name, x, y, width, height) in new[] { ("plates on the wall", 735, 120, 300, 140), ("pile of plates", 950, 455, 110, 75), ("blue vase", 404, 458, 64, 76) })
            breakfast.Area(name, x, y, width, height).Says("Pell_L10_China");
        breakfast.Area("curtain", 1430, 130, 186, 610).Says("Pell_L10_Curtain");
        breakfast.Area("repairs", 398, 556, 162, 72).Says("Pell_L10_Repairs");
        Dust(breakfast, 500, 200, 900, 700);

        var window = ZoomShot(4, breakfast.Area("wet window", 402, 108, 312, 348), WindowSill.Ground);
        var lift = Sequence(39, window);
        // Hidden until the sash is up, so that it cannot be taken through the shut window.
        var butter = window.Collectable(Butter, WindowSill.Butter).Hidden();
        butter.Taken.Calls(slate.AddObjectToList, 1);
        var sash = window.Part(WindowSill.Sash);
        // The clip shows the butter at its very start, so it is there behind the rising sash. The
        // sash travels 560 in 0.9 seconds and fades during the last 0.2.
        lift.Click(sash).Sounds(HouseSounds.DrawerOpen).Plays(0.9f, clip => clip.Show(butter.Holder.Object).Move(sash.Object, sash.Object.Box!.Offset + new Vector2(0, 560), until: 0.9f, ease: Ease.InOutSine).Fade(sash.Object, 0, 0.7f, 0.9f)).Hides(sash).Shows(butter)
            .Completed.Calls(Hub.ShowAlphaText, Line(13));
        ZoomShot(6, breakfast.Area("cutlery", 562, 552, 488, 76), Cutlery.Ground).Collectable(Spoon, Cutlery.Spoon);

        var board = ZoomShot(9, breakfast.Area("bread board", 700, 430, 240, 96), BreadBoard.Ground);
        var uncover = Sequence(4, board);
        // The loaf is painted twice, on the board and small in the room; taking it hides the small
        // one too.
        var bread = board.Collectable(Bread, BreadBoard.Bread).Hidden().Hides(breakfast.Part(Level10Paintings.BreadOnTheCounter));
        bread.Taken.Calls(slate.AddObjectToList, 0);
        var jar = board.Collectable(JamJar, BreadBoard.Jar).Hidden().Hides(breakfast.Part(Level10Paintings.TinOnTheCounter));
        var (cloth, tin) = (board.Part(BreadBoard.Cloth), board.Part(BreadBoard.Tin));
        // The order of these two calls numbers the steps: the cloth is Step(4, 0) in the hints,
        // the tin Step(4, 1).
        uncover.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(bread.Holder.Object).Vanish(cloth)).Hides(cloth).Shows(bread);
        uncover.Click(tin).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(jar.Holder.Object).Vanish(tin)).Hides(tin).Shows(jar);

        var plums = Container(1, JamJar, JamPanel.Ground);
        var open = Sequence(5, plums);
        var jam = Empties(JamJar, plums.Collectable(Jam, JamPanel.Jam).Hidden());
        jam.Taken.Calls(slate.AddObjectToList, 2);
        var rusty = plums.Part(JamPanel.Shut);
        // The spoon is dropped on the lid, and the jam is shown behind it before the lid has
        // vanished.
        open.Drop(Spoon, JamPanel.Lid).Says(Line(14)).Sounds(HouseSounds.MetalClang).Plays(0.8f, clip => clip.Show(jam.Holder.Object).Vanish(rusty, 0.3f)).Hides(rusty).Shows(jam);
        Toaster();
    }

    private void Toaster()
    {
        var sideboard = ZoomShot(12, breakfast.Area("sideboard", 1082, 462, 336, 300), SideboardView.Ground);
        var table = ZoomShot(10, breakfast.Area("laid table", 400, 606, 790, 270), LaidTable.Ground);
        var lift = Sequence(6, table);
        var napkin = table.Part(LaidTable.Napkin);
        var inTheRoom = breakfast.Part(Level10Paintings.NapkinOnTheTable);
        // The napkin goes from the close-up and from the room at once. Started is used here, so
        // the script hears of the clue as soon as the click counts and not after the clip.
        lift.Click(napkin).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(napkin)).Hides(napkin, inTheRoom).Started.Calls(script.BG2_SolvingClueViewed).Calls(Hub.ShowAlphaText, Line(15));

        // Five steps: 0 doors, 1 toaster, 2 bread, 3 butter, 4 jam. The hints use these places, so
        // a step put in between shifts them.
        var breakfastAtNight = Sequence(23, sideboard);
        var open = breakfast.Part(Level10Paintings.SideboardOpen).Hidden();
        var back = sideboard.Part(SideboardView.ToasterBack).Hidden();
        // Slice, browning and spreads lie in one group, so that a single move carries them
        // together. The group is hidden as a whole; browning and spreads are hidden once more by
        // themselves, and come out one at a time.
        var toast = sideboard.Group("toast");
        toast.Object.Add<Group>();
        toast.Object.Hide();
        var slice = toast.Part(SideboardView.Toast).Object;
        var brown = toast.Part(SideboardView.Browned).Hidden();
        var spread = new[] { SideboardView.Buttered, SideboardView.Jammed }.Select(part => toast.Part(part).Hidden()).ToList();
        var bitten = sideboard.Part(SideboardView.Bitten).Hidden();
        // Added after the toast, so it lies in front and the slice can sink behind it. The doors
        // come last and cover everything.
        var toaster = sideboard.Part(SideboardView.Toaster).Hidden();
        var doors = sideboard.Part(SideboardView.Doors);
        // The lock's close-up repeats the ground and the doors of the sideboard.
        var plate = ZoomShot(13, sideboard.Area("lock of the sideboard", SideboardView.Lock), SideboardView.Ground);
        plate.Part(SideboardView.Doors);
        plate.Opened.Calls(Hub.ShowAlphaText, Play("Hats"));
        var hats = new HatKeypad();
        sideboardLock = Riddle(2, plate, hats).Tips(13, 2).Lacks("Pell_L10_NoCode_Hats");
        sideboardLock.Manager.OnSolvingCompleted.Calls(script.BG2_SolvingComplete);
        (script.bg2_Solving, script.solvingBtn) = (hats.Board, plate.Trigger.Object);

        // No click starts this step, so it has no hint. It also shows the open sideboard in the
        // room.
        breakfastAtNight.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(back.Object).Vanish(doors)).Hides(doors).Shows(back, open).Completed.Calls(Hub.ShowAlphaText, Line(16));
        breakfastAtNight.Click(back).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Vanish(back).Appear(toaster)).Hides(back).Shows(toaster).ThenNext();
        // It goes down pale, comes up brown, jumps as high as it can, and is caught.
        Vector2 Up(float height) => new(0, height);
        // The slice starts 120 up and is down at -220 after 0.7 seconds. The toaster then shakes
        // eight times, 0.12 apart, the last ending at 1.84. Browning appears at 1.2, while the
        // slice is down. At 2 it jumps to 110, and by 2.8 it has settled at 0, inside the 3
        // seconds of the clip.
        breakfastAtNight.Drop(Bread, SideboardView.Slots).Later().Says(Line(17)).SaysFirst(Line(16)).Sounds(HouseSounds.LockNotch).Plays(3, clip =>
        {
            clip.Move(toast.Object, Up(120), until: 0).Appear(toast, 0, 0.1f).Move(toast.Object, Up(-220), 0.2f, 0.7f, Ease.InQuad).At(0.7f, Sound(HouseSounds.MetalClang).Play);
            for (var i = 0; i < 8; i++)
                clip.Turn(toaster.Object, i % 2 == 0 ? 0.8f : -0.8f, 0.9f + i * 0.12f, 1 + i * 0.12f);
            clip.Turn(toaster.Object, 0, 1.9f, 2).Appear(brown, 1.2f, 1.3f).At(2, Sound(PensionSounds.Toast).Play).Move(toast.Object, Up(110), 2, 2.3f).Turn(slice, 0, 2, 2.1f).Move(toast.Object, default, 2.4f, 2.8f, Ease.InQuad);
        }).Shows(toast, brown).ThenNext();
        // A jar that is still shut gets its own refusal instead of counting as a spread.
        breakfastAtNight.Drop(Butter, SideboardView.Slots).Later().Says(Line(18)).SaysFirst(Line(17)).Refuses("Pell_L10_LidOn", JamJar).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Appear(spread[0])).Shows(spread[0]).ThenNext();
        // And a bite, at last.
        breakfastAtNight.Drop(Jam, SideboardView.Slots).Later().Says(Line(19)).SaysFirst(Line(18)).Refuses("Pell_L10_LidOn", JamJar).Sounds(HouseSounds.Cloth)
            .Plays(3, clip => clip.Appear(spread[1], 0, 0.5f).Move(toast.Object, Up(SideboardView.Lift), 0.9f, 1.5f, Ease.InOutSine).At(1.8f, Sound(PensionSounds.Bite).Play).Vanish(toast, 1.8f, 1.85f).Appear(bitten, 1.8f, 1.85f))
            .Shows(spread[1], bitten).Hides(toast, table, sideboard).ThenCloses(0.2f).Started.Calls(script.ShowTaskOneCompleted);
    }

    /// <summary>What only matters when somebody looks for a stool and a screwdriver.</summary>
    private void Tools()
    {
        var room = breakfast.Group("long way");
        room.Object.Hide();
        // The script gets the whole group, so one switch brings the open door, the feet and the
        // new areas together.
        script.optionBInBreakfastRoom = room.Object;
        room.Part(Level10Paintings.OfficeDoorOpen);
        // Covers exactly the area of the shut office, and is kept in a field for use outside this
        // method.
        toOffice = LeadsOn(room.Way("to the office", office, 1710, 168, 164, 670), -90);
        room.Area("chairs", 470, 640, 730, 240).Says("Pell_L10_Chairs");
        var feet = room.Part(Level10Paintings.FeetBelowTheCurtain);
        // Reaches down to 770, 30 farther than the plain curtain, to take in the feet, which end
        // at 755.
        var curtain = ZoomShot(14, room.Area("curtain with feet", 1430, 130, 186, 640), CurtainView.Ground);
        var aside = Sequence(41, curtain);
        var stool = curtain.Collectable(StepStool, CurtainView.Stool).Hides(feet);
        var cloth = curtain.Part(CurtainView.Cloth);
        aside.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(cloth)).Hides(cloth).Shows(stool);
        var drawer = ZoomShot(15, room.Area("repair drawer", 398, 552, 162, 76), RepairDrawer.Ground);
        var open = Sequence(11, drawer);
        var screwdriver = drawer.Collectable(Screwdriver, RepairDrawer.Screwdriver).Hidden();
        var tin = drawer.Part(RepairDrawer.Tin);
        open.Click(tin).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Show(screwdriver.Holder.Object).Vanish(tin)).Hides(tin).Shows(screwdriver);
    }
}
