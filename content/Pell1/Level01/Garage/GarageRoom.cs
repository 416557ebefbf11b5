/*
 * Builds the garage from lamps, clay, furniture and painted pieces, and offers its background and
 * movable parts as static paintings. Furnish sets the lights, then calls Shell for walls, floor
 * and gate and Tools for the bench corner, and places the car and the other things itself. One
 * static view supplies every painting, each found by the name its piece was given in Apart or
 * ApartBehind. The gate's rectangle ties together the clay, the moonlight and the night and dawn
 * seen through the glass.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The garage of Harrow House: moonlight through the gate, one old car.</summary>
internal sealed class GarageRoom : Room
{
    private const int Panes = 5;
    /// <summary>
    /// The car and its sheet share these four values; a change made to only one of them would leave
    /// the sheet beside the car.
    /// </summary>
    private const float CarX = 1006, CarZ = 150, CarScale = 5.2f, CarTurn = 10;

    /// <summary>
    /// Glass is the second of the gate's five rows, the one that GarageClay.BackWall leaves open.
    /// It is computed from Gate, and Moonlight from Glass, so the three must stay in this order.
    /// </summary>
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

    /// <summary>
    /// This must come after the static values that Furnish uses and before the paintings taken from
    /// it, because static fields are set in the order of the text.
    /// </summary>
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

    /// <summary>
    /// The floor at 760 is also the lower edge of the gate and of the workbench's rectangle; these
    /// have to move together.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 396, Ceiling: 60, Right: 1640, Floor: 760) { Eye = new SKPoint(960, 410) };

    protected override Finish Finish { get; } = new(new SKColor(30, 34, 88), Grain: HouseLight.Grain);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(72, 82, 140), new(62, 68, 116));
        s.Lamp(1100, 300, 80, new(150, 176, 246), 0.7f, reach: 380, size: 120);
        // a lamp at the cellar door, outside the picture
        s.Lamp(560, 150, 420, new(255, 206, 140), 0.7f, reach: 340, size: 40);
        s.Lamp(1040, 240, 900, new(150, 164, 220), 0.26f, reach: 640, size: 100);
        // the lantern on the floor
        s.Lamp(730, 660, 630, new(255, 176, 92), 3.4f, reach: 400, size: 14);
        // on bicycle, drum and ladder
        s.Lamp(1440, 500, 560, new(255, 206, 150), 0.6f, reach: 230, size: 60);
        // The same beam serves the shafts further down, so the light on things and the light in
        // the air come from the same panes.
        s.Beam(Moonlight);

        Shell(s);
        Tools(s);
        s.Tyres(1556, 110, 3);
        s.Apart("garage-bicycle", () => s.Stand(Finds.Bicycle, 1530, 250, 150));
        s.Park(Machines.RedCarWith(Seats), CarX, CarZ, CarTurn, CarScale);
        // The sheet is a piece apart over a car that already stands there, so taking it away
        // uncovers the car without a second picture.
        s.Apart("car-cloth", () => s.Furnish(CarSheet.Sheet, CarX, CarZ, CarTurn, CarScale));
        s.Apart("garage-grandfather",
            () => s.Furnish(Puppets.Grandfather.In(Waiting, WithLock), 520, 250, 24));
        s.Stand(Finds.OilDrum, 1420, 330, 170);
        s.Stand(Finds.OilCan, 1330, 560, 84);
        s.Stand(HouseFinds.Lamp, 730, 600, 92);
        s.Stand(Finds.Toolbox, 1190, 620, 84);
        // This glow is placed in the picture and not in the room: the lantern stands at x 730 in
        // the room but appears near 574. If it moves, its lamp, this glow and the scene's lantern
        // area must follow.
        s.InAir(p => p.Glow(574, 906, 250, new(255, 170, 84), 0.5f));
        s.Shafts(Moonlight, 0.1f);
        s.Motes(new SKRect(500, 300, 1500, 900), 16, new(190, 205, 255));
    }

    private static void Shell(Scenery s)
    {
        var stage = s.Stage;
        // Night is part of the background, and dawn is a part of its own behind the gate. Both
        // paint the same panes, so showing dawn covers the night.
        s.OnBack(Night);
        s.ApartBehind("garage-dawn", () => s.OnBack(Dawn));
        s.Lay(GarageClay.BackWall(stage, Gate, Panes));
        s.Floor((p, r) =>
        {
            p.Bricked(r, GarageClay.Slab, 270, 200, odd: 999);
            // The pit is laid within the floor's painting, so its rectangle is measured on the
            // floor: x from 640 to 1120, depth from 400 to 560.
            p.Lay(GarageClay.Pit(new(640, 400, 1120, 560)));
        });
        s.LeftWall((p, r) => p.Bricked(r, GarageClay.Brick, 86, 38));
        s.RightWall((p, r) => p.Bricked(r, GarageClay.Brick, 86, 38));
        s.BeamedCeiling(Material.Oak.Lit(-0.2f), 5);
        s.Lay(CellarClay.GreenDoor(stage, stage.Left, new(46, 346, 300, stage.Floor)));
    }

    private static void Tools(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Pegs(new(424, 190, 640, 450), Material.Oak.Lit(-0.06f));
            p.Put(Items.Spanner with { Turn = 20 }, 470, 314, 104, Footing.Hanging);
            p.Put(Items.Screwdriver, 528, 310, 100, Footing.Hanging);
            p.Put(new Prop(Finds.Hammer) { Turn = -45 }, 580, 306, 78, Footing.Hanging);
            p.Put(Items.Hacksaw, 484, 396, 56, Footing.Hanging);
            BareNail(p, 528, 400);
        });
        // The rectangle is the measure for this corner: its middle, x 560, places the bench, and
        // its top, 566, is the height on which the drum and the flask stand.
        var bench = new SKRect(430, 566, 690, 760);
        s.Furnish(HouseFurniture.Workbench, bench.MidX, 50, 10, centimetre: 2.12f);
        s.Stand(Finds.OilDrum, 520, 46, 62, bench.Top);
        // The flask has a narrow sheet of its own, 44 from the wall. Its foot is at the bench top,
        // and the sheet reaches 10 below that.
        s.Apart("garage-tonic", () => s.On(s.Stage.Facing(44), new SKRect(600, bench.Top - 90, 692, bench.Top + 10),
            p => p.Flask(646, bench.Top, 66, Stove.Red, 0.57f)));
        s.Apart("garage-bell", () => s.OnBack(p =>
        {
            p.Strand("M670 240L670 268", Material.Iron.Color, 5);
            p.Put(Finds.Bell, 670, 318, 54, Footing.Hanging);
        }));
        // Hung from its upper edge, the ladder turns about that edge when the scene shakes its
        // rotation.
        s.Apart("garage-ladder", () => s.PutIn(GarageClay.Ladder(new(1526, 214, 1596, 590)), 0, 0, 0, 1, hangs: true));
    }

    /// <summary>Each tool has its outline there. Somebody has borrowed the saw.</summary>
    private static void BareNail(Painter p, float x, float y)
    {
        // The saw's outline is drawn in a moved, tilted and enlarged space that ends with this
        // statement, so the rivet below is again measured on the board: for 528, 400 it sits at
        // 541, 418.
        using (p.At(x + 26, y + 26, -14, 1.5f))
        using (var saw = Paths.Parse("M4 -13L36 -6L36 -1L0 -1C-4 1 -11 -2 -12 -8C-12 -13 -5 -17 4 -13Z"))
            p.Line(saw, new SKColor(240, 226, 190).Fade(0.75f), 1.3f);
        p.Rivet(x + 13, y + 18, 4, Material.Steel);
    }

    /// <summary>
    /// Shared with CarDoor, so that the car has the same seats from afar and from near.
    /// </summary>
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
        // The place is read from the pose, so the lock follows the hand when the pose is changed;
        // the added 4 brings it in front of the fist.
        var held = pose.Fist(1);
        using (c.At(held.X, held.Y, held.Z + 4, 0, -16, 0, 1.4f))
            c.Put(Keepsakes.FathersLock);
    }

    private static void Night(Painter p)
    {
        Through(p, new(22, 30, 62), new(34, 54, 112), new(120, 136, 180));
        // Rain is added after the view, on each pane, and belongs to the night alone.
        for (var i = 0; i < Panes; i++)
            p.RainOnGlass(Pane(i));
    }

    private static void Dawn(Painter p)
    {
        Through(p, new(66, 46, 84), new(92, 104, 168), new(214, 140, 140), new(255, 196, 130));
        p.Later(q => q.Glow(Glass.MidX, Glass.MidY, 420, new(255, 170, 110), 0.3f));
    }

    /// <summary>
    /// Night, dawn and rain all ask here for their panes, so they agree on the edges. Moonlight
    /// cuts its own, with a wider gap.
    /// </summary>
    private static SKRect Pane(int number) => Glass.Cell(number, Panes, 1, 3);

    /// <summary>What is seen through the panes of the gate.</summary>
    private static void Through(Painter p, SKColor firs, params SKColor[] sky)
    {
        for (var i = 0; i < Panes; i++)
        {
            var pane = Pane(i);
            p.Blend(pane, sky);
            // The firs are confined to their pane, since a row of trees would otherwise run over
            // the bars beside it.
            using (p.Inside(pane))
                p.Firs(pane.Left, pane.Right, pane.Bottom, pane.Height * 0.5f, firs, p.Dice(pane));
            // The path is released at the end of each turn of the loop, after the shine has been
            // painted with it.
            using var glass = Paths.Box(pane);
            p.Shining(glass);
            p.Hollow(pane, 7);
        }
    }
}
