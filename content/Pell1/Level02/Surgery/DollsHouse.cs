using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtDollsHouse()
    {
        var house = ZoomShot(33, surgery.Area("doll's house", 1448, 400, 226, 330), DollsHouse.Ground);
        house.Opened.Calls(script.DollsHouseOpened);
        var steps = StepsIn(19, house);
        var rest = house.Area("what stays in the cupboard", 230, 240, 800, 460).Says(Line(76)).Hidden();
        var chest = house.Collectable(Chest, DollsHouse.Chest).Hidden();
        var shut = house.Part(DollsHouse.Shut);
        var hospital = house.Group("figures of the game");
        var figures = DollsHouse.Figures.Select(figure => hospital.Part(figure).Hidden()).ToList();
        var won = hospital.Part(DollsHouse.Won).Hidden();
        var places = ZoomShot(34, house.Area("game", 410, 390, 440, 360), GamePlaces.Ground);
        var ready = house.Area("game with its figures", 410, 390, 440, 360).Hidden();
        steps.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Show(chest).Vanish(shut, 0.4f).Vanish(hospital, 0.4f))
            .Hides(ready).Shows(rest);

        var drops = StepsIn(31, places);
        for (var i = 0; i < GamePlaces.Figures.Count; i++)
        {
            var figure = places.Part(GamePlaces.Figures[i]).Hidden();
            drops.Drop(Figure, GamePlaces.Figures[i]).Says(Line(39)).Sounds(InterfaceSounds.WoodKnock)
                .Plays(0.4f, clip => clip.Appear(figure)).Shows(figures[i])
                .Started.Calls(Hub.AddCustomStringToSaveData, $"PuzzlePiece{i + 1}").Calls(script.PuzzlePiecesDrop);
        }
        var board = new RevolvingDoors();
        doors = Puzzle(2, ready, ToolboxLock.Ground, board)
            .Tips("Pell_L2_Hint_Doors", "Pell_L2_Hint_Doors_2", TipPages.DoorsFree, TipPages.DoorsPaid);
        doors.Says(board.Board.Blocked, Line(79));
        doors.Manager.HintUniqueID = 171;
        doors.Solved.Calls(script.Puzzle2Completed);
        (script.puzzle_2, script.PuzzleZoomOpenButton) = (doors.Manager, places.Trigger.Object);
        (script.PuzzleOpenButton, script.OnTheirPlaces, script.InTheHospital) =
            ([ready], [.. figures.Select(figure => figure.Object)], won.Object);
        DropsInTheChest();
    }
}

/// <summary>The cupboard like a doll's house. Father's game is its lock; the medicine stands behind it.</summary>
internal sealed class DollsHouse() : CloseUp(SurgeryLight.Surgery)
{
    private static readonly SKRect Front = new(190, 200, 1070, 900);

    private static readonly DollsHouse View = new();
    public static Painting Ground { get; } = View.Background("dolls-house");
    public static Painting Chest { get; } = View.Part("dolls-house-chest");
    public static Painting Shut { get; } = View.Part("dolls-house-shut");

    /// <summary>The small figures on their places, and where they stand when the game is won.</summary>
    public static IReadOnlyList<Painting> Figures { get; } =
        [.. Enumerable.Range(0, 3).Select(i => View.Part($"dolls-house-figure-{i + 1}"))];
    public static Painting Won { get; } = View.Part("dolls-house-won");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, SurgeryMaterials.Mint, 180, 150, 7, 0, 0.06f, 8);
            p.Hollow(Whole, 90, strength: 0.6f);
            p.Plate(Front, SurgeryMaterials.CreamEnamel, 6, 8);
            var inside = Front.Shrink(40);
            p.Shape(inside, SurgeryMaterials.Pink.Lit(-0.3f));
            p.Hollow(inside, 80);
            p.Form(new SKRect(230, 690, 1030, 726), SurgeryMaterials.CreamEnamel, 6);
            p.Put(Finds.Capsules, 330, 690, 84);
            p.Put(Finds.Thermometer, 930, 690, 170);
            p.Put(Finds.Lotion, 850, 690, 150);
            Roof(p);
        });
        s.Apart("dolls-house-chest", p => p.Put(Items.Chest, 600, 692, 310));
        s.Apart("dolls-house-shut", p =>
        {
            foreach (var (door, knob) in new[] { (new SKRect(206, 216, 628, 900), 596f),
                (new SKRect(632, 216, 1054, 900), 664f) })
            {
                p.Form(door, SurgeryMaterials.CreamEnamel.Lit(-0.02f), 6);
                p.Sink(door.Shrink(24), 5, 6);
                p.Knob(knob, 800, 18, Material.Brass);
            }
            p.Plate(new SKRect(410, 390, 850, 750), Material.Oak, 20, 8);
            for (var i = 0; i < 9; i++)
            {
                var room = Room(i);
                p.Shape(room, (i % 2 == 0 ? SurgeryMaterials.Mint : SurgeryMaterials.Pink).Lit(-0.1f), 8);
                p.Sink(room, 4, 8);
                if (i == 2)
                    p.Engrave("game-icons:bed", room.MidX, room.MidY, 60, new(90, 60, 80), depth: 0);
                if (i < 6)
                    continue;
                using var hole = Paths.Circle(room.MidX, room.MidY, 27);
                p.Fill(hole, Tone.Shade.Lit(0.1f));
                p.Line(hole, Patients.Rings[i - 6], 7);
            }
        });
        for (var i = 0; i < 3; i++)
        {
            var number = i;
            s.Apart($"dolls-house-figure-{i + 1}", p => Figure(p, number, 6 + number));
        }
        s.Apart("dolls-house-won", p =>
        {
            foreach (var (number, room) in RevolvingDoors.Won.Select((room, number) => (number, room))
                .OrderBy(figure => figure.room))
                Figure(p, number, room);
        });
    }

    private static SKRect Room(int number) => new SKRect(440, 416, 820, 724).Cell(number, 3, 3, 10);

    private static void Figure(Painter p, int number, int room) =>
        p.Put(new Prop(Patients.Of(Patients.Rings[number])), Room(room).MidX, Room(room).Bottom - 6, 92);

    private static void Roof(Painter p)
    {
        using var roof = Paths.Polygon(new(90, 214), new(330, -40), new(930, -40), new(1170, 214));
        p.Shadow(roof, 16);
        p.Shape(roof, SurgeryMaterials.PinkEnamel);
        using (p.Inside(roof))
            for (var y = 10; y < 210; y += 50)
            {
                p.Line(80, y, 1180, y, Tone.Shade.Fade(0.35f), 6);
                for (var x = 90 + y % 100; x < 1180; x += 100)
                    p.Line(x, y, x, y + 50, Tone.Shade.Fade(0.25f), 5);
            }
        p.Raise(roof, 8);
        p.Swallow(630, 116, 120, Material.Brass.Color, 4);
    }
}

/// <summary>Father's game from near: three places at its foot, each with a ring round it. Whoever is put there wears the
/// ring.</summary>
internal sealed class GamePlaces() : CloseUp(SurgeryLight.Surgery)
{
    private static readonly GamePlaces View = new();
    public static Painting Ground { get; } = View.Background("game-places");
    public static IReadOnlyList<Painting> Figures { get; } =
    [
        View.Part("game-places-figure-1"), View.Part("game-places-figure-2"), View.Part("game-places-figure-3"),
    ];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.CreamEnamel);
            p.Plate(new SKRect(90, -30, 1170, 810), Material.Oak, 26, 10);
            for (var i = 0; i < 6; i++)
            {
                Floor(p, i);
                if (i < 3)
                    continue;
                using var hole = Paths.Oval(new SKRect(Room(i).MidX - 92, 610, Room(i).MidX + 92, 690));
                p.Fill(hole, Tone.Shade.Lit(0.1f));
                p.Sink(hole, 6);
                p.Line(hole, Patients.Rings[i - 3], 14);
            }
            p.Swallow(630, 786, 34, Material.Brass.Color, 2);
        });
        for (var i = 0; i < 3; i++)
        {
            var number = i;
            s.Apart($"game-places-figure-{i + 1}", p =>
            {
                Floor(p, 3 + number);
                p.Put(new Prop(Patients.Of(Patients.Rings[number])), Room(3 + number).MidX, 690, 330);
            });
        }
    }

    private static SKRect Room(int number) => new SKRect(140, -20, 1120, 760).Cell(number, 3, 2, 24);

    /// <summary>These are the two lower rows of nine rooms.</summary>
    private static void Floor(Painter p, int number)
    {
        var room = Room(number);
        p.Shape(room, (number % 2 == 1 ? SurgeryMaterials.Mint : SurgeryMaterials.Pink).Lit(-0.08f), 14);
        p.Hollow(room, 30, 14, 0.7f);
        p.Sink(room, 6, 14);
    }
}
