using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_5.Puzzle_2;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Three counters on brass rails go to three harbours with flags. Into the siding at the right leads a way, and none
/// leads out.</summary>
public sealed class CourseBoard : PuzzleDesign
{
    /// <summary>Counters a, b, c, and the flag that belongs to each in the solution.</summary>
    private static readonly WayMap Rails = new(new(214, 210), across: 208, down: 220, """
        B - o - A - C
                v   |
                o - o   o
                |       ^
        a - b - o - c > o
        """);

    internal static readonly Painting Plate = BoardPlate.Of("course-board-plate", ShipLight.Cabin, p =>
    {
        var frame = Paths.Rect(100, 50, 1060, 760);
        p.Plate(frame, Material.Mahogany, 34, 8);
        p.Rivets(frame, 26, 8, Material.Brass);
        var sky = frame.Shrink(44);
        p.Shape(sky, new Material(new(176, 206, 226), Grain.Paper, 1, 0.8f, 0.2f), 20);
        using (p.Inside(Paths.Box(sky)))
            p.Clouds(sky.Shrink(50), 9, new(248, 236, 232, 190), 260, p.Dice(sky));
        p.Hollow(sky, 16);
        p.Ways(Rails, Material.Brass, 20, 34);
        foreach (var flag in "ABC")
        {
            var (x, y) = (Rails.PlaceOf(flag).X, Rails.PlaceOf(flag).Y);
            p.Form(Paths.Rect(x - 4, y - 128, 8, 92), Material.Brass, 3, upright: true);
            using var cloth = Paths.Parse("M4 -126L66 -108L4 -84Z", x, y);
            p.Form(cloth, new(new(206, 44, 40), Grain.Cloth), 2, 4);
        }
    });

    /// <summary>They look alike, for any of them may take any flag.</summary>
    private static readonly Painting Counter = Knobs.Sign("course-board-counter", 104, new(46, 110, 150), "zeppelin", 0.8f);

    public MaanagerLevel_5Puzzle Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<MaanagerLevel_5Puzzle>();
        (Board.AudioManager, Board.WinSound) = (Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.ShipBell));
        Nodes(Rails, light: Knobs.Halo("course-board-open", 60, new(255, 226, 150)));
        for (var i = 0; i < 3; i++)
        {
            var start = (char)('a' + i);
            var counter = Put($"counter {i}", Counter, Rails.PlaceOf(start), takesHits: true).Object.Add<Walker>();
            (counter.Home, counter.Answer) = (Rails.Find(start), Rails.Find(char.ToUpperInvariant(start)));
            Glows(counter, Knobs.Halo("course-board-picked", 104, new(255, 204, 112)));
        }
    }
}
