/*
 * Sets up the breakfast room: the slate with its three ticks, the things that only speak, and the
 * close-ups where bread, butter, jam and toast are found or made. Breakfast has to make the slate
 * first, because the window, the bread board and the jam jar are handed it to report to. Tools
 * adds a second way through the room, kept hidden in one group.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_10;

namespace BrindleCove.Content.Pell1.Level10;

// Then toast. The landlady locks it up.
public sealed partial class Level10Scene
{
    private static readonly Painting Tick = Cutout.Of("slate-tick", 56, 50,
        p => p.Line(Paths.Parse("M10 26L24 40L46 8"), new(150, 230, 160), 8), brightness: 1);

    /// <summary>
    /// Null until the set-up has run: Breakfast fills feet, AtSideboard the lock, and Tools
    /// toOffice.
    /// </summary>
    private Thing toOffice = null!, feet = null!;
    private Solving sideboardLock = null!;

    private void Breakfast()
    {
        var slate = script.Object.Add<ToDoList>();
        breakfast.Area("slate", 1124, 160, 176, 240).Says(Line(20));
        // The order counts: butter and jam report themselves to the slate by index, as 1 and 2.
        // Zip would silently drop a tick without a name.
        foreach (var (tick, name) in TicksOnTheSlate(breakfast).Zip(["Bread", "Butter", "Jam"]))
        {
            tick.Hidden().Object.Name = name;
            slate.toDoList.Add(tick);
        }
        breakfast.Area("stairs to the bed", 62, 170, 164, 660).Says(Line(21));
        breakfast.Area("shut office", 1710, 168, 164, 670).Says(Line(22));
        foreach (var (name, x, y, width, height) in new[] { ("plates on the wall", 716, 180, 312, 128),
            ("pile of plates", 950, 455, 110, 62), ("doors of the counter", 396, 570, 652, 66) })
            breakfast.Area(name, x, y, width, height).Says("Pell_L10_China");
        breakfast.Area("blue vase", 404, 458, 64, 76).Says("Pell_L10_Vase");
        breakfast.Area("curtain", 1430, 130, 186, 640).Says("Pell_L10_Curtain");
        feet = breakfast.Part(BreakfastRoom.FeetBelowTheCurtain);
        breakfast.Area("the dachshund's bed", 1290, 876, 290, 130).Says("Pell_L10_DogsBed");
        breakfast.Area("repairs", BreakfastRoom.RepairDrawer).Says("Pell_L10_Repairs");
        Dust(breakfast, 500, 200, 900, 700);

        AtWindow(slate);
        AtCutlery();
        AtBreadBoard(slate);
        OpenJam(slate);
        AtSideboard();
    }

    private static Thing[] TicksOnTheSlate(Place room) =>
        [.. Enumerable.Range(0, 3).Select(BreakfastRoom.TickAt)
            .Select(place => room.Part(Tick, (int)place.X - 20, (int)place.Y - 25))];

    /// <summary>What only matters when somebody looks for a stool and a screwdriver.</summary>
    private void Tools()
    {
        // Whatever is only for this way goes into the group, so the script needs just this one
        // object to bring it all out.
        var room = breakfast.Group("long way").Hidden();
        script.optionBInBreakfastRoom = room;
        room.Part(BreakfastRoom.OfficeDoorOpen);
        toOffice = LeadsOn(room.Way("to the office", office, 1710, 168, 164, 670), -90);
        AtCurtain(room, room.Area("chairs", 380, 660, 830, 280).Says("Pell_L10_Chairs"));
        AtRepairDrawer(room);
    }
}
