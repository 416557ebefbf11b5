using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private ZoomShot AtCourseTable()
    {
        var table = ZoomShot(14, cabin.Area("course table", 1556, 340, 186, 300).Hidden(), CourseTable.Ground);
        table.Trigger.SaysAfterwards(Line(143));
        var swing = StepsIn(24, table);
        table.Part(CourseBoard.Plate);
        var counters = table.Group("counters");
        var countersInRoom = cabin.Group("counters of the course");
        harbours = table.Area("harbours", 150, 80, 960, 700).Refuses(Line(142)).Hidden();
        var (lid, lidInRoom) = (table.Part(CourseTable.Lid), cabin.Part(CabinRoom.CourseLid));
        var (engineLamp, cardLamp) = (table.Part(CourseTable.EngineLamp).Hidden(), table.Part(CourseTable.CardLamp).Hidden());
        var (engineLampInRoom, cardLampInRoom) = (cabin.Part(CabinRoom.EngineLamp).Hidden(), cabin.Part(CabinRoom.CardLamp).Hidden());
        engineFree.Shows(engineLamp, engineLampInRoom);
        cardAccepted.Shows(cardLamp, cardLampInRoom);
        var lamps = table.Area("two lamps", 150, 80, 960, 700).Says(Line(21));
        var handle = table.Part(CourseTable.Handle).Hidden();
        swing.Click(handle).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Vanish(lid).Vanish(engineLamp).Vanish(cardLamp).Vanish(handle))
            .Hides(lidInRoom, engineLampInRoom, cardLampInRoom).Shows(harbours);
        (script.puzzlepannel, script.puzzlebtn, script.solvingopenbtn) = (lamps.Object, handle.Object, harbours.Object);
        var course = Puzzle(2, harbours, CourseTable.Ground, new CourseBoard()).Allows(40)
            .Tips("Pell_L5_Hint_Course", "Pell_L5_Hint_Course_2");
        course.Solved.Calls(script.HCShooting);
        counters.FromAfar(0, 0, CloseUp.Width, course);
        countersInRoom.FromAfar(1538, 393, width: 221, course);
        return table;
    }
}

/// <summary>A table of brass rails, under a lid with two lamps.</summary>
internal sealed class CourseTable() : SmallSet(ShipLight.Cabin, centimetre: 14, above: 3, far: 150)
{
    private static readonly CourseTable View = new();
    public static Painting Ground { get; } = View.Background("course-table");
    public static Painting Handle { get; } = View.Part("course-table-handle");
    public static Painting Lid { get; } = View.Part("course-table-lid");
    /// <summary>Nothing holds the engine any more.</summary>
    public static Painting EngineLamp { get; } = View.Part("course-table-engine-lamp");
    /// <summary>The captain's card was accepted.</summary>
    public static Painting CardLamp { get; } = View.Part("course-table-card-lamp");

    protected override void Build(Set set)
    {
        set.Wall(Material.Painted.Of(new(122, 94, 136)) with { Carved = 1 }, 0, 50, -10, 190, 130, 11);
        set.Shape(c =>
        {
            c.WallCase(Material.Mahogany with { Carved = 1 }, new(new(150, 178, 196), Grain.Paper, 1, 0.6f), 0, 0, 70, 50, 6, 3);
            for (var row = 0; row < 3; row++)
            {
                c.Rod(Material.Brass, 0.9f, 0.9f, 0, new(-27, -13 + row * 13, -3), new(27, -13 + row * 13, -3));
                for (var i = 0; i < 4; i++)
                    using (c.At(-24 + i * 16, -13 + row * 13, -3, 0, 90))
                        c.Turned(ShipLight.Copper, "M0 1L3 1L2.6 -1.6L0 -1.6Z", 0.4f);
            }
            c.Rod(Material.Brass, 0.9f, 0.9f, 0, new(8, -13, -3.4f), new(8, 13, -3.4f));
        });
        set.Apart("course-table-handle", new(c =>
        {
            c.Block(Material.Steel, new(0, 4, 0), new(6, 15, 3), 1);
            c.Rod(Material.Steel.Lit(0.1f), 1.3f, 1.3f, 0, new(0, 4, 1), new(0, -4, 7));
            c.Ball(Makings.Glaze(new(176, 54, 46)), new(0, -6, 8.4f), 3.4f);
        }), 30, 1, 7);
        set.Apart("course-table-lid", new(c =>
        {
            var petrol = ShipLight.NearPetrol.Lit(0.14f);
            c.Upright(petrol, default, new(77, 57, 3), 1.4f);
            c.Upright(petrol.Lit(-0.26f), new(0, 0, 0.8f), new(66, 46, 1.8f), 0.7f);
            c.Upright(petrol.Lit(0.1f), new(0, 0, 1), new(62, 42, 2.4f), 1);
            c.Screws(0, 0, 1.8f, 71, 51, 1);
            foreach (var (x, sign) in new[] { (-14.3f, Sign.Flywheel), (14.3f, Sign.Helm) })
            {
                using (c.At(x, -8, 2, 0, 90))
                    c.Turned(Material.Brass, "M4.4 0L6.6 0L6 -2L4.4 -2Z", 0.4f);
                c.Ball(new(new(226, 62, 48), Grain.None) { Glow = 0.7f }, new(x, -8, 2), new Vector3(4.6f, 4.6f, 4));
                using (c.At(x, 10, 3, scale: 1.05f))
                    c.Badge(sign, Makings.Glaze(new(96, 62, 78)));
            }
        }), 0, 0, 4);
        foreach (var (name, x) in new[] { ("engine", -14.3f), ("card", 14.3f) })
            set.Apart($"course-table-{name}-lamp", new(c =>
                c.Ball(new(new(96, 214, 112), Grain.None) { Glow = 0.7f }, default, new Vector3(4.7f, 4.7f, 4.1f))), x, -8, 6);
    }
}
