using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_5.Puzzle_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Three airships on brass rails go to three harbours with flags. Into the siding at the right leads a way, and none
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
        p.Shadow(frame.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Material.Mahogany.Lit(0.1f), frame, 44, new(new(126, 178, 222), Grain.Plaster, 1, 0.3f));
            plan.Screws(c, frame, 22, 11, 4.2f);
            foreach (var (x, y, size) in new[] { (470f, 316f, 1.2f), (268, 330, 1), (920, 420, 0.9f), (300, 540, 1.3f), (560, 560, 0.9f), (800, 560, 1), (1050, 250, 1), (940, 160, 0.7f) })
                Cloud(c, plan, x, y, size);
            foreach (var (from, to) in Rails.Ways)
                Rail(c, plan, Rails.Places[from], Rails.Places[to], isOneWay: !Rails.Ways.Contains((to, from)));
            foreach (var (x, y) in Rails.Places.Select(place => (place.X, place.Y)))
                plan.Socket(c, Material.Brass.Lit(0.1f), x, y, 25, 2.6f, Makings.Glaze(new(92, 54, 84)));
            foreach (var flag in "ABC")
                Flag(c, plan, Rails.PlaceOf(flag).X, Rails.PlaceOf(flag).Y);
        });
    });

    private static void Cloud(Clay c, Elevation plan, float x, float y, float size)
    {
        using var place = plan.From(c, x, y, 1.4f, scale: size);
        foreach (var (i, (across, up, radius)) in new[] { (-5.4f, 0.6f, 2.6f), (-1.8f, -0.8f, 3.8f), (2.4f, -0.2f, 3.2f), (5.8f, 0.9f, 2.2f) }.Index())
            c.Ball(Makings.Cloth(new(244, 230, 232)), new(across, up, 0), new Vector3(radius, radius * 0.74f, 1.1f), i == 0 ? 0 : 0.8f);
    }

    private static void Rail(Clay c, Elevation plan, SKPoint from, SKPoint to, bool isOneWay)
    {
        plan.Rail(c, Material.Brass, from, to, 9, 30);
        if (!isOneWay)
            return;
        using var head = plan.From(c, (from.X + to.X) / 2, (from.Y + to.Y) / 2, 3, roll: MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
        c.Cut(Makings.Glaze(new(214, 62, 48)), "M2.6 0L-1.9 -2.4L-1 0L-1.9 2.4Z", 1.2f, 0.3f);
    }

    private static void Flag(Clay c, Elevation plan, float x, float y)
    {
        using var place = plan.From(c, x, y, 2.4f);
        c.Rod(Material.Brass.Lit(0.14f), 0.45f, 0.45f, 0, new(0, -3.4f, 0), new(0, -10.6f, 0));
        c.Ball(Material.Brass.Lit(0.2f), new(0, -10.8f, 0), 0.8f);
        c.Cut(Makings.Cloth(new(222, 52, 44)), "M0.3 -10.4C2.6 -11.2 4.2 -9.4 7.4 -10.2L5.8 -8L7.6 -5.8C4.4 -5.2 2.6 -6.8 0.3 -5.8Z", 0.9f, 0.3f);
    }

    /// <summary>Little airships. They look alike, for any of them may take any flag.</summary>
    private static readonly Painting Counter = Cutout.Piece("course-board-counter", 116, 104, p => p.Sculpt(56, 50, (c, _) =>
    {
        var (hull, belly) = (Makings.Glaze(new(70, 126, 178)), Makings.Glaze(new(240, 226, 196)));
        c.Ball(hull, new(-0.4f, -0.8f, 0), new Vector3(4.5f, 2.5f, 2.5f));
        c.Ball(belly, new(-0.8f, -0.2f, 0.3f), new Vector3(3.9f, 2.2f, 2.5f), join: 0.2f);
        c.Rod(hull, 1.2f, 0.6f, 0.6f, new(3, -0.9f, 0), new(4.7f, -1.1f, 0));
        foreach (var side in AnimalParts.Sides)
            using (c.At(4.2f, -1, 0.3f, roll: side * 38))
                c.Cut(Makings.Glaze(new(222, 74, 56)), side < 0 ? "M0 0.7C1.4 0.6 2.4 -0.8 2 -2.4C0.6 -2 -0.4 -1 -0.6 0Z" : "M0 -0.7C1.4 -0.6 2.4 0.8 2 2.4C0.6 2 -0.4 1 -0.6 0Z", 0.8f, 0.25f);
        c.Block(Makings.Glaze(new(222, 74, 56)), new(-0.8f, 2.8f, 0.6f), new(3.8f, 1.5f, 1.9f), 0.5f);
        foreach (var x in new[] { -1.9f, -0.8f, 0.3f })
            c.Ball(Makings.Glaze(new(255, 226, 140)), new(x, 2.8f, 1.5f), 0.36f);
        c.Ball(Makings.Dark, new(-3, -1.2f, 2), 0.42f);
    }, 11.4f), brightness: 1);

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
