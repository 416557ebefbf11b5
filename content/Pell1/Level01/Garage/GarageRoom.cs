using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The garage of Harrow House: moonlight through the gate, one old car.</summary>
internal sealed class GarageRoom : Room
{
    private const int Panes = 5;
    private const float CarX = 1006, CarZ = 150, CarScale = 5.2f, CarTurn = 10;

    private static readonly Material Steel = Material.Steel.Of(new(150, 158, 156)), Wood = Material.Oak.Lit(-0.1f);
    private static readonly SKRect Gate = new(724, 150, 1476, 760), Glass = Gate.Cell(1, 1, 5, 3);
    private static readonly Beam Moonlight =
        new([.. Enumerable.Range(0, Panes).Select(i => Glass.Cell(i, Panes, 1, 12).Shrink(6))],
        Vector3.Normalize(new(-0.16f, 0.62f, 0.77f)), new SKColor(170, 190, 250), 0.8f);

    /// <summary>He can't wait: one hand in his side, Father's lock in the other.</summary>
    private static readonly Pose Waiting = Pose.Standing with
    {
        LeftHand = new(-17, -88, 6), LeftElbow = new(-44, -104, -4), RightHand = new(19, -112, 22), Grip = 0.7f,
        Look = 24, Tilt = 6, Face = Feeling.Calm,
    };

    private static readonly GarageRoom View = new();
    public static Painting Ground { get; } = View.Background("garage");
    /// <summary>The first light behind the panes of the gate.</summary>
    public static Painting FirstLight { get; } = View.Part("garage-dawn");
    /// <summary>The ladder on the wall. It swings about the middle of its upper edge.</summary>
    public static Painting Ladder { get; } = View.Part("garage-ladder");
    /// <summary>The bell by the door. It can be struck.</summary>
    public static Painting Bell { get; } = View.Part("garage-bell");
    /// <summary>The bicycle before the tyres. Its bell rings.</summary>
    public static Painting Bicycle { get; } = View.Part("garage-bicycle");
    /// <summary>Grandfather, who waits until they can leave.</summary>
    public static Painting Grandfather { get; } = View.Part("garage-grandfather");
    /// <summary>The heart tonic in a flask, on the workbench.</summary>
    public static Painting Tonic { get; } = View.Part("garage-tonic");
    /// <summary>The dust sheet over the car.</summary>
    public static Painting CarCloth { get; } = View.Part("car-cloth");

    protected override Stage Stage { get; } =
        new(Left: 396, Ceiling: 60, Right: 1640, Floor: 760) { Eye = new SKPoint(960, 410) };

    protected override Finish Finish { get; } = new(new SKColor(30, 34, 88));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(116, 124, 160), new(98, 100, 128));
        s.Lamp(1100, 300, 80, new(150, 176, 246), 0.7f, reach: 380, size: 120);
        // a lamp at the cellar door, outside the picture
        s.Lamp(560, 150, 420, new(255, 206, 140), 0.85f, reach: 380, size: 40);
        s.Lamp(1040, 240, 900, new(150, 164, 220), 0.26f, reach: 640, size: 100);
        // the lantern on the floor
        s.Lamp(730, 680, 630, new(255, 190, 112), 0.85f, reach: 300, size: 14);
        s.Beam(Moonlight);

        Shell(s);
        Tools(s);
        s.ApartBehind("garage-dawn", () => s.OnBack(Dawn));
        s.Tyres(1556, 110, 3);
        s.Apart("garage-bicycle", () => s.Stand(Finds.Bicycle, 1530, 250, 150));
        s.Park(Machines.RedCarWith(Seats), CarX, CarZ, CarTurn, CarScale);
        s.Apart("car-cloth", () => s.Furnish(CarSheet.Sheet, CarX, CarZ, CarTurn, CarScale));
        s.Apart("garage-grandfather",
            () => s.Furnish(Puppets.Grandfather.In(Waiting, WithLock), 520, 250, 24));
        s.Stand(Finds.OilDrum, 1420, 330, 170);
        s.Stand(Finds.OilCan, 1330, 560, 84);
        s.Stand(HouseFinds.Lamp, 730, 600, 92);
        s.Stand(Finds.Toolbox, 1190, 620, 84);
        s.Shafts(Moonlight, 0.1f);
        s.Motes(new SKRect(500, 300, 1500, 900), 40, new(190, 205, 255));
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) =>
        {
            p.Bricked(r, CellarClay.Stone.Of(new(108, 116, 138)), 250, 190);
            Pit(p, new(640, 400, 1120, 560));
            using var oil = Paths.Oval(new SKRect(780, 300, 980, 380));
            p.SoftFill(oil, Tone.Shade.Fade(0.4f), 20);
        });
        s.Walls((p, r) => p.Bricked(r, CellarClay.Brick.Of(new(142, 98, 88)), 74, 34));
        s.BeamedCeiling(Wood, 5);
        s.On(s.Stage.LeftWall, new SKRect(0, 200, 420, 760),
            p => p.Lay(new Sculpture(c => c.PlankDoor(new SKRect(46, 346, 300, 760), Material.Painted.Of(new(96, 132, 106)),
                Wood with { Carved = 6 }, CellarClay.Iron))));
        s.OnBack(p => p.GarageGate(Gate, Steel, Panes));
        s.Lay(new Sculpture(Panels));
    }

    /// <summary>The gate folds up in rows of thick panels. The second row is of glass.</summary>
    private static void Panels(Clay c)
    {
        var (paint, iron) = (new Material(new(122, 146, 158), Grain.Plaster, 1, 0.3f, 0.15f), CellarClay.Iron.Lit(-0.1f));
        c.Reach = 40;
        for (var i = 0; i < Panes * 5; i++)
        {
            if (i / Panes == 1)
                continue;
            var cell = Gate.Cell(i, Panes, 5, 3);
            c.Board(paint.Lit(new Dice(cell).Between(-0.05f, 0.03f)), cell, -6, 5, 7);
            c.Board(paint.Lit(-0.14f), cell.Shrink(16), 2, 6, 2, lean: 0);
            c.Board(paint.Lit(0.06f), cell.Shrink(21), 3, 10, 8);
        }
        foreach (var x in new[] { Gate.Left - 22, Gate.Right })
            c.Board(iron, Paths.Rect(x, Gate.Top - 8, 22, Gate.Height + 8), -6, 16, 7, lean: 0.1f);
        c.Board(iron.Lit(0.06f), new(Gate.Left - 30, Gate.Top - 28, Gate.Right + 30, Gate.Top), -6, 24, 9, lean: 0.2f);
    }

    /// <summary>Where one stands below a car: a frame of iron, and planks over it.</summary>
    private static void Pit(Painter p, SKRect r)
    {
        p.Shadow(r.Shrink(-12), 8);
        p.Plate(r.Shrink(-12), Material.Iron.Lit(0.1f), 4, 5);
        p.Fill(r, Tone.Shade);
        for (var i = 0; i < 9; i++)
        {
            var board = r.Cell(i, 9, 1, 5);
            p.Lay(new Sculpture(c => c.Board(Material.Oak.Lit(-0.24f + i * 5 % 4 * 0.05f) with { Carved = 6 }, board, -8, 6, 7, lean: 0.8f)));
        }
    }

    private static void Tools(Scenery s)
    {
        s.OnBack(p =>
        {
            var board = new SKRect(424, 190, 640, 450);
            p.Pegs(board, Wood);
            p.Put(Items.Spanner with { Turn = 20 }, 470, 314, 104, Footing.Hanging);
            p.Put(Items.Screwdriver, 528, 310, 100, Footing.Hanging);
            p.Put(new Prop(Finds.Hammer) { Turn = -45 }, 580, 306, 78, Footing.Hanging);
            p.Put(Items.Hacksaw, 484, 396, 56, Footing.Hanging);
            BareNail(p, 528, 400);
        });
        var bench = new SKRect(430, 566, 690, 760);
        s.Furnish(HouseFurniture.Workbench, bench.MidX, 50, 10, centimetre: 2.12f);
        s.Stand(Finds.OilDrum, 520, 46, 62, bench.Top);
        s.Apart("garage-tonic", () => s.On(s.Stage.Facing(44), new SKRect(600, bench.Top - 90, 692, bench.Top + 10),
            p => p.Flask(646, bench.Top, 66, Stove.Red, 0.57f)));
        s.Apart("garage-bell", () => s.OnBack(p =>
        {
            p.Strand("M670 240L670 268", Material.Iron.Color, 5);
            p.Put(Finds.Bell, 670, 318, 54, Footing.Hanging);
        }));
        s.Apart("garage-ladder", () => s.OnBack(p =>
        {
            p.Ladder(new SKRect(1526, 214, 1596, 590), Wood);
            p.Rivet(1536, 222, 5, Material.Steel);
            p.Rivet(1586, 222, 5, Material.Steel);
        }));
    }

    /// <summary>Each tool has its outline there. Somebody has borrowed the saw.</summary>
    private static void BareNail(Painter p, float x, float y)
    {
        using (p.At(x + 26, y + 26, -14, 1.5f))
        using (var saw = Paths.Parse("M4 -13L36 -6L36 -1L0 -1C-4 1 -11 -2 -12 -8C-12 -13 -5 -17 4 -13Z"))
            p.Line(saw, new SKColor(240, 226, 190).Fade(0.75f), 1.3f);
        p.Rivet(x + 13, y + 18, 4, Material.Steel);
    }

    public static void Seats(Clay c)
    {
        var leather = Material.Leather.Lit(0.2f);
        foreach (var x in new[] { -22f, 0 })
        {
            c.Block(leather, new(x, -27, 0), new(14, 6, 34), 2.4f);
            c.Block(leather, new(x - 7, -37, 0), new(5, 20, 34), 2.2f);
        }
    }

    private static void WithLock(Clay c, Pose pose)
    {
        var held = pose.Fist(1);
        using (c.At(held.X, held.Y, held.Z + 4, 0, -16, 0, 1.4f))
            c.Put(Keepsakes.FathersLock);
    }

    private static void Dawn(Painter p)
    {
        for (var i = 0; i < Panes; i++)
        {
            var pane = Glass.Cell(i, Panes, 1, 3);
            p.Blend(pane, new(92, 104, 168), new(214, 140, 140), new(255, 196, 130));
            using (p.Inside(pane))
                p.Firs(pane.Left, pane.Right, pane.Bottom, pane.Height * 0.5f, new(66, 46, 84), p.Dice(pane));
            using var glass = Paths.Box(pane);
            p.Shining(glass);
            p.Hollow(pane, 7);
            p.Sink(pane, 3);
        }
        p.Later(q => q.Glow(Glass.MidX, Glass.MidY, 420, new(255, 170, 110), 0.3f));
    }
}
