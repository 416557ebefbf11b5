using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private ZoomShot AtCourseTable()
    {
        var table = ZoomShot(14, cabin.Area("course table", 1556, 340, 186, 300).Hidden(), CourseTable.Ground);
        var swing = StepsIn(24, table);
        harbours = table.Area("harbours", 150, 80, 960, 700).Hidden();
        var lid = table.Part(CourseTable.Lid);
        var lamps = table.Area("two red lamps", 150, 80, 960, 700).Says(Line(21));
        var handle = table.Part(CourseTable.Handle).Hidden();
        swing.Click(handle).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(lid).Vanish(handle)).Shows(harbours);
        (script.puzzlepannel, script.puzzlebtn, script.solvingopenbtn) = (lamps.Object, handle.Object, harbours.Object);
        var rails = new CourseBoard();
        var course = Puzzle(2, harbours, CourseTable.Ground, rails).Allows(40)
            .Tips("Pell_L5_Hint_Course", "Pell_L5_Hint_Course_2");
        course.Solved.Calls(script.HCShooting);
        rails.Board.Stranded.Calls(course.Manager.CallForReset);
        return table;
    }
}

/// <summary>A table of brass rails, under a lid with two lamps.</summary>
internal sealed class CourseTable() : CloseUp(ShipLight.Cabin)
{
    private static readonly SKRect Board = new(150, 80, 1110, 780);

    private static readonly CourseTable View = new();
    public static Painting Ground { get; } = View.Background("course-table");
    public static Painting Handle { get; } = View.Part("course-table-handle");
    public static Painting Lid { get; } = View.Part("course-table-lid");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(122, 94, 136)), 210, upright: true, length: 3000);
            p.Plate(Board.Shrink(-24), Material.Mahogany, 24, 10);
            p.Plate(Board, Material.Brass.Lit(-0.1f), 16, 7);
            for (var i = 0; i < 3; i++)
                p.Line(Board.Left + 110, Board.Top + 160 + i * 190, Board.Right - 110, Board.Top + 160 + i * 190,
                    new(92, 50, 40), 16);
            for (var i = 0; i < 12; i++)
                p.Ball(Board.Left + 130 + i % 4 * 232, Board.Top + 160 + i / 4 * 190, 36, ShipLight.Copper);
        });
        s.Apart("course-table-handle", p =>
        {
            p.Form(new SKRect(1010, 330, 1090, 560), Material.Steel, 30, upright: true);
            p.Ball(1050, 330, 46, new(new(176, 54, 46), Grain.None, Gloss: 0.5f));
        });
        s.Apart("course-table-lid", p =>
        {
            p.Plate(Board.Shrink(-16), ShipLight.Petrol, 20, 14);
            p.Panel(Board.Shrink(50), ShipLight.Petrol.Lit(0.1f), 16);
            foreach (var (x, sign) in new[] { (430f, "cartwheel"), (830, "ship-wheel") })
            {
                p.Ball(x, 330, 66, new(new(214, 62, 50), Grain.None, Gloss: 0.5f));
                p.Later(q => q.Glow(x, 330, 170, new(255, 84, 66), 0.6f));
                p.Engrave($"game-icons:{sign}", x, 540, 150, Material.Brass.Color, 0, 2);
            }
        });
    }
}
