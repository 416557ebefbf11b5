/*
 * Builds the garage picture and the pieces in it that change during play. Furnish sets the light,
 * then goes from the shell through shelf, bench and waiting room to rack, car and the sunlit air
 * in front. Pieces that come, go or change are set apart under names that the static properties
 * ask for, so a name has to be the same in both places. Positions rest on the shared measures
 * Floor, Corner, Doorway and Bench, and on the planes of the Stage. Things with two states are
 * painted at one place, apart from the tyre rack, which rolls aside.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>A garage as tidy as a kitchen, the morning lying through it like a carpet. Behind its tyres waits a waiting
/// room.</summary>
internal sealed class GarageRoom : Room
{
    private const float Floor = 740, Corner = 1212;

    /// <summary>
    /// Doorway is measured on the left wall, so its left and right are depths into the room, 90 to
    /// 470, not places across the picture. Bench is an ordinary front view.
    /// </summary>
    private static readonly SKRect Doorway = new(90, 322, 470, Floor), Bench = new(424, 566, 812, Floor);
    private static readonly SKColor Neon = new(255, 96, 150), Sunlight = new(255, 186, 140);

    /// <summary>
    /// The initialisers of the paintings below use View, and static initialisers run in the order
    /// of the text, so it has to come before them.
    /// </summary>
    private static readonly GarageRoom View = new();
    public static Painting Ground { get; } = View.Background("garage");
    public static Painting TyreRack { get; } = View.Part("tyre-rack");
    public static Painting TyreRackAside { get; } = View.Part("tyre-rack-aside");
    public static Painting Film { get; } = View.Part("garage-film");
    public static Painting Cable { get; } = View.Part("garage-cable");
    /// <summary>The cable in the side of the car.</summary>
    public static Painting CarCable { get; } = View.Part("garage-car-cable");
    public static Painting Torch { get; } = View.Part("garage-torch");
    public static Painting ToolboxShut { get; } = View.Part("toolbox-in-the-garage");
    public static Painting ToolboxOpen { get; } = View.Part("toolbox-is-open");
    public static Painting PencilCase { get; } = View.Part("garage-pencil-case");
    public static Painting Notepad { get; } = View.Part("garage-notepad");
    public static Painting DollFlat { get; } = View.Part("doll-flat");
    public static Painting DollUp { get; } = View.Part("doll-up");
    public static Painting CounterSheet { get; } = View.Part("counter-sheet");
    public static Painting Counter { get; } = View.Part("counter");
    public static Painting CounterOpen { get; } = View.Part("counter-open");
    public static Painting EyeChart { get; } = View.Part("garage-chart");
    public static Painting Ambulance { get; } = View.Part("garage-ambulance");
    public static Painting AmbulanceOpen { get; } = View.Part("garage-ambulance-open");

    /// <summary>
    /// Uses the same Floor as the furniture; with a number of its own here, walls and things could
    /// end up standing at different heights.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 392, Ceiling: 96, Right: 1560, Floor: Floor) { Eye = new SKPoint(930, 400) };

    protected override Finish Finish { get; } =
        new(new SKColor(28, 32, 74), Contrast: 0.34f, Bloom: 0.34f, Corners: 0.45f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(84, 98, 140), new(82, 90, 126));
        // The warm light of the open gate: it hangs just inside the left wall, at a depth of 420,
        // within the range of the doorway.
        s.Lamp(430, 420, 420, new(255, 178, 120), 0.72f, reach: 560, size: 110);
        s.Lamp(1010, 60, 760, new(214, 226, 240), 0.22f, reach: 700, size: 120);
        // The pink light shares its x of 1392 with the ring on the wall of the waiting room, so it
        // seems to come from there.
        s.Lamp(1392, 330, 190, new(255, 150, 190), 0.4f, reach: 260, size: 60);
        s.Lamp(760, 600, 1000, new(255, 214, 186), 0.5f, reach: 520, size: 160);
        s.Lamp(1360, 430, 460, new(255, 206, 164), 0.9f, reach: 230, size: 60);         // on the rack

        Shell(s);
        Shelf(s);
        WorkBench(s);
        Machine(s);
        // Comes before the rack, which stands in front of it and conceals it until it is rolled
        // away.
        WaitingRoom(s);
        s.Apart("tyre-rack", () => Rack(s, 1150, 1524));
        // Both racks are 374 wide; this one stands 398 further right, beginning at 1548, so it
        // clears nearly all of the wall, which ends at 1560.
        s.Apart("tyre-rack-aside", () => Rack(s, 1548, 1922));
        SunOnTheFloor(s);
        s.Park(OriskasCar.Whole, 902, 450, 202, 3.9f);
        // Drawn after the car because it lies on its side. AtCarFlap keeps this part hidden until
        // the cable has been plugged in at the close view.
        s.Apart("garage-car-cable", () => s.InAir(p =>
        {
            p.Strand("M742 738C730 780 716 850 736 898C762 930 850 908 930 872", new(54, 50, 66), 9);
            using var socket = Paths.Oval(new SKRect(714, 702, 772, 758));
            p.Form(socket, SurgeryMaterials.Chrome, 5);
            // The plug goes over both the socket and the start of the cable at (742, 738), so the
            // cable seems to come out of it.
            using var plug = Paths.Oval(new SKRect(725, 712, 763, 749));
            p.Form(plug, Makings.Glaze(Makings.Mustard), 5);
        }));
        s.Furnish(WaitingThings.TyresInFront, 660, 800, 0, 1.9f);
        TowelWithTools(s);
        Morning(s);
        s.Motes(new SKRect(260, 300, 1100, 900), 60, new(255, 214, 180));
    }

    /// <summary>It is so flat that it only darkens its own edge.</summary>
    private static void TowelWithTools(Scenery s)
    {
        // Shadow and towel share these measures, so they move, turn and scale together.
        const float x = 1166, z = 560, turned = -14, centimetre = 2.6f;
        // The area has to hold the turned towel and its blur. At 2.6 per centimetre and 14 degrees
        // the towel reaches about 90 sideways and 57 in depth from its centre, well within 140 and
        // 90.
        s.On(s.Stage.FloorPlane, new SKRect(x - 140, z - 90, x + 140, z + 90), p =>
        {
            // The angle is negated because the plane of the floor and PutIn count turns in
            // opposite directions; with the same sign the shadow would lie crosswise under the
            // towel.
            using var place = p.At(x, z, -turned, centimetre);
            using var ground = Paths.Box(new SKRect(-32, -14.5f, 32, 14.5f));
            p.SoftFill(ground, Tone.Shade.Fade(0.6f), 1.6f);
        });
        s.PutIn(WaitingThings.ToolsOnTowel, x, Floor, z, centimetre, turned);
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) =>
        {
            p.Blocks(r, SurgeryMaterials.Cream.Lit(-0.1f), 92, 92, 3, 0, 0.03f, 2);
            // Each step of 184 covers two by two tiles of 92 and colours the two on one diagonal,
            // which gives a chequered floor. The coloured squares are 88 wide, 2 in from each
            // side, so the joints stay visible.
            for (var x = r.Left; x < r.Right; x += 184)
                for (var z = 0f; z < 900; z += 184)
                {
                    p.Shape(Paths.Rect(x + 2, z + 2, 88, 88), SurgeryMaterials.Mint.Lit(-0.14f), 2);
                    p.Shape(Paths.Rect(x + 94, z + 94, 88, 88), SurgeryMaterials.Mint.Lit(-0.14f), 2);
                }
        });
        s.Ceiling((p, r) => p.Planks(r, SurgeryMaterials.Cream.Lit(-0.12f) with { Grain = Grain.Wood }, 110, upright: true));
        s.Walls((p, r) =>
        {
            p.Shape(r, SurgeryMaterials.Cream, depth: 0.3f);
            var tiles = new SKRect(r.Left, 452, r.Right, Floor);
            p.Blocks(tiles, SurgeryMaterials.Mint, 46, 46, 2.4f, 0, 0.06f, 3);
            // Starts above the tiles and ends 2 below their upper edge, so the seam between wall
            // and tiles is covered.
            p.Form(new SKRect(r.Left, 440, r.Right, 454), SurgeryMaterials.PinkEnamel, 3);
            p.Form(new SKRect(r.Left, Floor - 20, r.Right, Floor), SurgeryMaterials.Chrome, 2);
        });
        // The frame is one solid plate that also fills the opening, so the view outside has to be
        // painted after it.
        s.On(s.Stage.LeftWall, new SKRect(40, 230, 560, Floor + 10), Gate);
        Outside(s);
    }

    /// <summary>The frame of the open gate, and its shutter rolled up.</summary>
    private static void Gate(Painter p)
    {
        p.Plate(new SKRect(Doorway.Left - 20, Doorway.Top - 54, Doorway.Right + 20, Floor), SurgeryMaterials.Chrome, 4, 3);
        for (var i = 0; i < 2; i++)
            p.Form(Paths.Rect(Doorway.Left, Doorway.Top - 34 + i * 18, Doorway.Width, 17), SurgeryMaterials.CreamEnamel, 5);
    }

    /// <summary>What is seen through it: the hives on their lawn, and the sun over the sea.</summary>
    private static void Outside(Scenery s)
    {
        // The point (1598, 800) in the picture of the drive is the one to be seen at the foot of
        // the gate.
        const float size = 0.75f, hives = 1598, lawn = 800;
        using var gate = Paths.Box(Doorway);
        // The opening is clipped in the perspective of the left wall, but the view is painted flat
        // in picture coordinates, so the landscape itself is not slanted.
        s.Through(s.Stage.LeftWall, gate, () => s.OnBack(p =>
        {
            var place = s.Stage.InPicture(s.Stage.Left, Doorway.Bottom, Doorway.MidX);
            // Puts the chosen point of the drive exactly at the foot of the doorway: at size 0.75
            // the copy starts 1198.5 to the left of that place and 600 above it. Changing the size
            // therefore keeps the point where it is.
            p.Copy(DriveRoom.Ground, place.X - hives * size, place.Y - lawn * size, size, gain: 0.76f);
            using var all = Paths.Box(new SKRect(0, 0, s.Stage.Left, 1080));
            p.Shining(all);
        }));
        // Has to follow the view, since it shades the edges of the opening on top of it.
        s.On(s.Stage.LeftWall, Doorway, p => p.Hollow(Doorway, 12));
    }

    private static void SunOnTheFloor(Scenery s) =>
        s.On(s.Stage.FloorPlane, new SKRect(392, 0, 1560, 760), p => p.Later(q =>
        {
            // In floor coordinates, x across and y into the depth. The light enters at the left
            // wall between depths 110 and 470, inside the doorway, and narrows towards x 1190.
            using var slab = Paths.Polygon(new(392, 110), new(392, 470), new(1190, 330), new(1190, 96));
            // Plus adds the light to what is already there, so the tiles remain visible through
            // it.
            using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, IsAntialias = true };
            // Three colours without positions are spread evenly, so 0.28 is reached halfway, at x
            // 791, and the light has almost gone at 1190.
            paint.Shader = SKShader.CreateLinearGradient(new SKPoint(392, 0), new SKPoint(1190, 0),
                [Sunlight.Fade(0.4f), Sunlight.Fade(0.28f), Sunlight.Fade(0.04f)], SKShaderTileMode.Clamp);
            q.Canvas.DrawPath(slab, paint);
        }));

    /// <summary>The sun in the air, over the car.</summary>
    private static void Morning(Scenery s)
    {
        s.InAir(p =>
        {
            using var shaft = Paths.Polygon(new(236, 330), new(236, 700), new(1010, 880), new(1180, 640), new(900, 470));
            using var paint =
                new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 26) };
            // The gradient reaches zero at x 1100 and is clamped there, while the shaft runs on to
            // 1180, so its far end fades out without an edge.
            paint.Shader = SKShader.CreateLinearGradient(new SKPoint(220, 0), new SKPoint(1100, 0),
                [Sunlight.Fade(0.2f), Sunlight.Fade(0.12f), Sunlight.Fade(0)], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(shaft, paint);
        });
    }

    /// <summary>A light box for films, a shelf, a cable on its hook.</summary>
    private static void Shelf(Scenery s)
    {
        s.OnBack(p =>
        {
            var box = new SKRect(664, 196, 806, 330);
            p.Plate(box, SurgeryMaterials.MintEnamel, 8, 4);
            var glass = box.Shrink(14, 12);
            p.Blend(glass, new(126, 138, 160), new(96, 104, 130));
            p.Hollow(glass, 8);
            foreach (var x in new[] { 690f, 780 })
                p.Form(Paths.Rect(x - 8, box.Top - 5, 16, 20), SurgeryMaterials.Chrome, 3);
            // The hook is centred on x 1074, where the cable is hung further down; the two have to
            // move together.
            p.Plate(new SKRect(1052, 222, 1096, 242), SurgeryMaterials.Chrome.Lit(-0.25f), 4, 3);
            p.Strand("M1074 238L1074 262C1074 274 1058 274 1058 260", SurgeryMaterials.Chrome.Color.Lit(-0.3f), 9);
        });
        // Its top at 404 is the height given to the jars, the torch and the radio, so moving the
        // shelf means changing those numbers too.
        s.Add(new Box(new SKRect(430, 404, 800, 418), 58, 58, SurgeryMaterials.CreamEnamel));
        s.Stand(Crockery.Jar(new(238, 170, 176), 0.8f, "game-icons:bandage-roll"), 612, 34, 74, 404);
        s.Stand(Crockery.Jar(new(244, 238, 226), 0.9f, "game-icons:medicines"), 776, 34, 74, 404);
        // Hangs at x 735, the middle of the light box, and is set apart because the film can be
        // taken away.
        s.Apart("garage-film", () => s.OnBack(p => p.Put(Items.XRay, 735, 322, 116, Footing.Hanging)));
        s.Apart("garage-cable", () => s.OnBack(p => p.Put(Items.Cable, 1074, 372, 116, Footing.Hanging)));
        s.Apart("garage-torch", () => s.Stand(Items.Torch with { Turn = -2 }, 690, 40, 32, 404));
        s.Stand(RadioBack.FromInFront, 500, 34, 84, 404);
    }

    private static void WorkBench(Scenery s)
    {
        s.Add(new Box(Bench, 96, 96, SurgeryMaterials.MintEnamel)
        {
            OnFront = p =>
            {
                p.Drawer(new SKRect(Bench.Left + 14, Bench.Top + 30, Bench.Left + 180, Bench.Top + 92),
                    SurgeryMaterials.CreamEnamel);
                // Two drawers of 84 with a gap of 8 follow the wide one and end 370 from the left,
                // within the bench's width of 388.
                for (var i = 0; i < 2; i++)
                    p.Drawer(new SKRect(Bench.Left + 194 + i * 92, Bench.Top + 30, Bench.Left + 278 + i * 92, Bench.Top + 92),
                        SurgeryMaterials.CreamEnamel);
                for (var i = 0; i < 3; i++)
                    p.Panel(Paths.Rect(Bench.Left + 14 + i * 122, Bench.Top + 104, 114, 60),
                        SurgeryMaterials.MintEnamel.Lit(0.06f), 6);
            },
        });
        // The worktop is 12 thick and juts out by 10 on both sides. The things on the bench stand
        // at Bench.Top - 12, its upper face, so a new thickness has to be carried through to them.
        s.Add(new Box(new SKRect(Bench.Left - 10, Bench.Top - 12, Bench.Right + 10, Bench.Top), 108, 108,
            SurgeryMaterials.CreamEnamel));
        // Shut and open toolbox get the same place, scale and turn, so exchanging one for the
        // other does not make it jump.
        s.Apart("toolbox-in-the-garage", () => s.PutIn(ShutToolbox.WithLock, 468, Bench.Top - 12, 56, 1.6f, 6));
        s.Apart("toolbox-is-open", () => s.PutIn(Toolbox.InTheGarage, 468, Bench.Top - 12, 56, 1.6f, 6));
        s.Apart("garage-pencil-case", () => s.Lay(Items.PencilCase, 628, 78, 34, Bench.Top - 12));
        s.Apart("garage-notepad", () => s.Stand(Items.Notepad with { Turn = -4 }, 740, 40, 74, Bench.Top - 12));
    }

    private static void Machine(Scenery s) => s.OnBack(p =>
    {
        p.PutAt(TicketMachine.InRoom.Seen(0, 4), 944, 410, 2.6f, Footing.Hanging);
    });

    /// <summary>What lies behind the tyres: pink paper, a pink ring of light, and patients who never complain.</summary>
    private static void WaitingRoom(Scenery s)
    {
        s.OnBack(p =>
        {
            var wall = new SKRect(Corner, 96, 1560, Floor);
            // Fifteen stripes of 24 make 360, slightly more than the 348 of the wall, so the last
            // one runs past the edge instead of leaving a gap.
            for (var i = 0; i < 15; i++)      // the same broad stripes as from near
                p.Shape(Paths.Rect(wall.Left + i * 24, wall.Top, 24, wall.Height), Material.Wallpaper.Of(new(168, 108, 142)).Lit(i % 2 == 0 ? 0.02f : -0.12f), depth: 0);
            p.Hollow(wall, 40, strength: 0.7f);
            p.Form(new SKRect(Corner - 14, 96, Corner, Floor), SurgeryMaterials.Chrome, 3, upright: true);
            using var ring = Paths.Circle(1392, 196, 54);
            p.Line(ring, new SKColor(255, 226, 236), 7);
            using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 9 };
            // GetFillPath turns the stroke into an outline, so the band of the ring shines and not
            // the whole disc inside it. At 9 it is a little wider than the painted line of 7.
            p.Shining(pen.GetFillPath(ring)!);
            p.Later(q =>
            {
                q.Glow(1392, 196, 190, Neon, 0.62f);
                using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, Style = SKPaintStyle.Stroke, StrokeWidth = 16,
                    Color = Neon.Fade(0.8f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
                q.Canvas.DrawCircle(1392, 196, 54, paint);
            });
        });
        s.Add(new Box(new SKRect(1362, 292, 1556, 306), 60, 60, SurgeryMaterials.CreamEnamel));
        s.Apart("doll-flat", () => s.Stand(PracticeDolls.Flat, 1464, 34, 56, 292));
        s.Apart("doll-up", () => s.Stand(PracticeDolls.Sitting, 1462, 34, 92, 292));
        s.Apart("counter-sheet", () => s.PutIn(WaitingThings.Covered, 1436, Floor, 16, 2.2f));
        s.Apart("counter", () => s.PutIn(WaitingThings.Counter, 1436, Floor, 16, 2.2f));
        // Drawn flat on the back wall, unlike the other two states of the counter. Its rectangle
        // is centred on 1436, the x they stand at, so the three line up.
        s.Apart("counter-open", () => s.OnBack(p => WaitingThings.TurnedWall(p, new SKRect(1352, 352, 1520, Floor))));
        // The soft shade on the floor goes down before the skeleton, whose feet stand near its
        // middle.
        s.On(s.Stage.FloorPlane, new SKRect(1210, 0, 1340, 130), p =>
        {
            using var ground = Paths.Oval(new SKRect(1222, 14, 1326, 104));
            p.SoftFill(ground, Tone.Shade.Fade(0.6f), 9);
        });
        s.PutIn(Skeletons.Standing, 1272, Floor, 50, 2.05f, 10);
        s.Apart("garage-chart", () => s.Stand(Items.EyeChart, 1524, 130, 130));
        // Closed and open ambulance share one place, so that one can replace the other.
        s.Apart("garage-ambulance", () => s.Stand(WaitingThings.Ambulance(isOpen: false), 1390, 190, 66));
        s.Apart("garage-ambulance-open", () => s.Stand(ToyAmbulance.Arrived, 1390, 190, 66));
    }

    /// <summary>A rack up to the ceiling. It rolls aside as it is, so it looks the same in both places.</summary>
    private static void Rack(Scenery s, float left, float right)
    {
        // The depth at which the rack faces the viewer. Shadow and rack are painted on this plane
        // in room measures, so the perspective comes from the plane and not from the numbers here.
        const float z = 250;
        s.On(s.Stage.Facing(z), new SKRect(left - 40, 60, right + 40, Floor + 30), p =>
        {
            using (var ground = Paths.Oval(new SKRect(left - 14, Floor - 12, right + 14, Floor + 12)))
                p.SoftFill(ground, Tone.Shade.Fade(0.8f), 6);
            // Centres the rack between its limits: x 1337 when it blocks the waiting room, 1735
            // when it is aside.
            p.PutAt(RackSeen, (left + right) / 2, Floor, 3);
        });
    }

    /// <summary>
    /// A single view from one angle serves both places of the rack, so that nothing but its
    /// position changes when it rolls.
    /// </summary>
    private static readonly Sculpture RackSeen = TyreRackThings.Rack.Seen(0, 3);
}
