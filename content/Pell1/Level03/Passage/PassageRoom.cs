/*
 * Paints the passage in perspective, as one background and seven parts that a scene can show or
 * hide. Furnish is the way in: it sets the lamps, then has the shell, the two sides and the nearer
 * things painted. Each name given to View.Part returns in an s.Apart call, in Furnish or in
 * RightSide, and the two must stay the same. On the side walls the first coordinate is depth, 0 at
 * the back and growing towards the viewer, and the second is height, with larger numbers lower
 * down.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The watchmen's passage: deep, narrow, bottle green. Small lamps lead to the hall, and it smells of soup.</summary>
internal sealed class PassageRoom : Room
{
    /// <summary>As far as the walls are seen.</summary>
    private const float Near = 446;

    private static readonly Material Green = Material.Painted.Of(new(58, 96, 78)),
        Cream = Material.Plaster.Of(new(168, 162, 128));
    /// <summary>
    /// X is depth along the left wall and Y is height. The nail, the wheel and its shadow all start
    /// from this point, so moving it moves them together.
    /// </summary>
    private static readonly SKPoint Wheel = new(334, 444);      // hidden by the swing door
    /// <summary>
    /// Lies on the right wall, so left and right are depths. RightSide paints the case here, and
    /// Lighthouse measures its places from it.
    /// </summary>
    private static readonly SKRect Cabinet = new(86, 352, 286, 560);
    private static readonly SKColor LampLight = new(255, 222, 150), Steam = new(255, 226, 178);

    /// <summary>A watchman's shadow from the side: cap, nose and chin. His mouth is behind the pipe, if he has one.</summary>
    private const string Head = "M-18 3C-21 -9 -9 -15 3 -15C14 -15 18 -9 18 -2L31 2C33 5 27 7.5 18 6.5L16 11C18 14 24.6 16 25 19.5C25 23 20 23.4 16.4 23"
            + "C17.6 25.6 17.6 28 16.8 30C18 37 13 42 8 43L10 62L-18 62L-17 40C-22 36 -20 18 -18 3Z",
        Shoulders = "M-22 42C-26 44 -26 50 -24 54C-31 58 -32 68 -32 82L-33 140L30 140L28 80C27 66 24 58 16 55C18 51 17 47 12 46L4 53L-12 52Z",
        Pipe = "M14 25L29 28L29 21L40 21L39 33C38 38 30 38 28.6 32L14 28.6Z",
        PipeHand = "M28 36C34 31 44 34 44 41C44 47 41 51 40 54C43 68 44 84 38 98L20 112L20 60C29 56 30 52 27 48C24 44 24 39 28 36Z";

    /// <summary>
    /// Must come before the paintings, which call it while the class is initialised. The sculptures
    /// further down are still null at that moment, so Furnish can use them only once initialisation
    /// is over.
    /// </summary>
    private static readonly PassageRoom View = new();
    public static Painting Ground { get; } = View.Background("passage");
    public static Painting LockerDoor { get; } = View.Part("locker-door");
    /// <summary>The lens on the middle lighthouse.</summary>
    public static Painting Lens { get; } = View.Part("passage-lens");
    public static Painting CapsOnWheel { get; } = View.Part("caps-on-a-wheel");
    public static Painting BareWheel { get; } = View.Part("bare-wheel");
    /// <summary>Two watchmen at the end of the passage.</summary>
    public static Painting SilhouettesFar { get; } = View.Part("silhouettes-far");
    /// <summary>Both, once they can laugh.</summary>
    public static Painting LaughingSilhouettes { get; } = View.Part("laughing-silhouettes");
    public static Painting SwingDoorShut { get; } = View.Part("swing-door");

    /// <summary>
    /// The back wall is 400 wide and 454 high. The planes that face the viewer use the same numbers
    /// at whatever depth they stand: GreenLamp, for example, starts its cord at 236, the ceiling.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 790, Ceiling: 236, Right: 1190, Floor: 690) { Eye = new SKPoint(960, 470), Distance = 520, Detail = 3 };

    protected override Finish Finish { get; } = new(new SKColor(16, 52, 66));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(64, 80, 98), new(58, 68, 88));
        // Light only. The lamps one can see are painted further down at the same three depths, so
        // both lists have to change together.
        foreach (var z in new[] { 60f, 220, 340 })
            s.Lamp(960, 300, z, LampLight, 1.15f, reach: 120, size: 14);
        s.Lamp(1140, 500, 356, new(255, 200, 112), 1.7f, reach: 260, size: 40);       // through the frosted glass
        s.Lamp(1110, 560, 360, new(255, 186, 120), 0.7f, reach: 110, size: 20);

        Shell(s);
        // Two patches of light cross the floor from the right wall to the left, each point given
        // as x and depth. They start 44 wide and end 58 wide, with a gap that grows from 8 to 10,
        // and they slant towards the back: the first goes from 296-340 to 186-244.
        s.LightOnFloor(new(255, 178, 84), 0.6f, 5, [[new(1186, 296), new(1186, 340), new(800, 244), new(800, 186)], [new(1186, 348), new(1186, 392), new(800, 312), new(800, 254)]]);
        s.On(s.Stage.LeftWall, new SKRect(290, 400, Near, 690), p => p.Later(q => q.Glow(350, 610, 90, new(255, 178, 84), 0.5f)));
        LeftSide(s);
        RightSide(s);
        foreach (var z in new[] { 60f, 220, 340 })
            s.On(s.Stage.Facing(z), new SKRect(900, 230, 1020, 330), GreenLamp);
        Soup(s);
        // Uses the same depth, height and scale as the clock's slot in LeftSide, so the door fits
        // the locker. As a part of its own it can vanish while the open slot stays in the
        // background.
        s.Apart("locker-door", () => OnLeftWall(s, OfficeMachines.TimeClock.Shut, 216, 608, 3.7f));
        // Both looks of the wheel take the same place, scale and shadow, so changing one for the
        // other moves nothing. The shadow comes first, to lie under the wheel.
        foreach (var (name, look) in new[] { ("caps-on-a-wheel", CapRack.Hung), ("bare-wheel", CapRack.Bare) })
            s.Apart(name, () =>
            {
                s.On(s.Stage.LeftWall, new SKRect(230, 340, 446, 690), WheelShadow);
                OnLeftWall(s, look, Wheel.X, Wheel.Y, 1.12f);
            });
        s.Apart("silhouettes-far", () => s.On(s.Stage.Facing(20), new SKRect(780, 360, 1060, 700), Watchmen));
        s.Apart("swing-door", () =>
        {
            // At depth 480 this lamp is nearer than the door at 378, so it lights the side that
            // the viewer sees.
            s.Lamp(985, 350, 480, LampLight, 1.5f, reach: 150, size: 20);
            // The area runs from 760 to 1220, 30 past the passage on either side, which leaves no
            // gap beside the door.
            s.On(s.Stage.Facing(378), new SKRect(760, 200, 1220, 720), SwingDoor);
        });
        // At depth 430 it stands in front of the swing door.
        s.On(s.Stage.Facing(430), new SKRect(760, 400, 840, 600), p => p.PutAt(Furniture.UmbrellaBoot.Seen(20, 6), 803, 594, 1.08f));
        s.Motes(new SKRect(600, 260, 1500, 900), 40, Steam);
    }

    private static void Shell(Scenery s)
    {
        var stage = s.Stage;
        s.On(stage.FloorPlane, new SKRect(stage.Left, 0, stage.Right, Near), p =>
        {
            // Sixteen tiles of 25 fill the width of 400. Each is drawn 24.4 wide, which leaves a
            // joint of 0.6. Row plus column decides the colour: row 0, column 0 is light, and both
            // of its neighbours, with a sum of 1, are dark.
            for (var z = 0f; z < Near; z += 25)
                for (var i = 0; i < 16; i++)
                    p.Shape(Paths.Rect(stage.Left + i * 25, z, 24.4f, 24.4f),
                        Material.Tile.Of(((int)(z / 25) + i) % 2 == 0 ? new(172, 168, 148) : new(64, 74, 74)), depth: 0.4f);
        });
        s.On(stage.CeilingPlane, new SKRect(stage.Left, 0, stage.Right, Near),
            p => p.Shape(new SKRect(stage.Left, 0, stage.Right, Near), Cream.Lit(-0.3f)));
        // The side walls are measured in depth, from 0 to Near, and the back wall in x, from Left
        // to Right. Wall needs only the rectangle, so one method serves all three.
        foreach (var (plane, wall) in new[]
        {
            (stage.LeftWall, new SKRect(0, stage.Ceiling, Near, stage.Floor)),
            (stage.RightWall, new SKRect(0, stage.Ceiling, Near, stage.Floor)),
            (stage.BackWall, new SKRect(stage.Left, stage.Ceiling, stage.Right, stage.Floor)),
        })
            s.On(plane, wall, p => Wall(p, wall));
        // Comes after the walls, because the door and the map lie on top of the panelling.
        s.OnBack(p =>
        {
            p.Door(new SKRect(836, 432, 978, 690), Green.Lit(0.14f), panels: 2);
            using var glass = Paths.Box(new SKRect(862, 456, 952, 556), 4);
            p.Fill(glass, new(70, 112, 150));
            p.Shining(glass, 0.6f);
            p.Hollow(glass, 5);
            // The scene's touch area for the map, 1015, 280, 145 by 170, is nearly this rectangle.
            // If the map moves, that area has to follow.
            TideMap(p, new SKRect(1016, 282, 1154, 452));
        });
    }

    private static void Wall(Painter p, SKRect r)
    {
        p.Shape(r, Cream);
        var lower = new SKRect(r.Left, 450, r.Right, r.Bottom);
        p.Shape(lower, Green);
        // A panel every 46, each 38 wide, leaves 8 between them.
        for (var x = lower.Left + 14; x < lower.Right; x += 46)
            p.Panel(new SKRect(x, 466, x + 38, 668), Green.Lit(0.05f), 3);
        // Reaches six above and six below 450, and so covers the seam between plaster and green
        // paint.
        p.Moulding(new SKRect(r.Left, 444, r.Right, 456), Material.Brass);
    }

    private static void TideMap(Painter p, SKRect r)
    {
        var map = p.Frame(r, Material.Brass.Lit(-0.1f), 8);
        p.Shape(map, Material.Parchment.Of(new(150, 176, 186)));
        // Each wave runs from -10 to 150, wider than the whole frame of 138, so it is clipped to
        // the sheet. The five start 24, 50, 76, 102 and 128 below the sheet's top.
        using (p.Inside(map))
            for (var i = 0; i < 5; i++)
                p.Line(Paths.Parse("M-10 0C20 -14 40 12 70 0C100 -12 120 10 150 -2", map.Left, map.Top + 24 + i * 26),
                    new SKColor(60, 92, 122).Fade(0.6f), 2);
        p.Engrave("game-icons:lighthouse", map.Right - 26, map.Bottom - 30, 34, new(120, 72, 50), depth: 0);
    }

    /// <summary>The time clock with its tool locker, and the nail that holds a ship's wheel.</summary>
    private static void LeftSide(Scenery s)
    {
        // The shadow goes down before the clock that covers most of it. Its middle is at depth
        // 228, 12 nearer than the clock, so it shows along one side.
        s.On(s.Stage.LeftWall, new SKRect(130, 340, 440, 690), p =>
        {
            using (var shadow = Paths.Box(new SKRect(155, 388, 301, 634)))
                p.SoftFill(shadow, Tone.Shade.Fade(0.6f), 9);
            p.Ball(Wheel.X, Wheel.Y, 7, Material.Brass);
        });
        OnLeftWall(s, ClockOnItsFoot, 216, s.Stage.Floor, 3.7f);
        OnLeftWall(s, OfficeMachines.TimeClockSlot, 216, 608, 3.7f);
        OnLeftWall(s, BenchForBoots, 330, s.Stage.Floor, 1.2f);
        // Notices and oilskin share depth 402. Both hang from their given point, the coat 60 lower
        // than the board.
        s.On(s.Stage.LeftWall, new SKRect(370, 330, 440, 640), p =>
        {
            p.PutAt(Notices, 402, 408, 1, Footing.Hanging);
            p.PutAt(Oilskin, 402, 468, 1.15f, Footing.Hanging);
        });
    }

    /// <summary>Here they change their shoes.</summary>
    private static Sculpture BenchForBoots { get; } = new(c =>
    {
        var oak = Material.Oak.Of(new(168, 108, 66));
        foreach (var x in new[] { -27f, 27 })
            c.Block(oak.Lit(-0.1f), new(x, -18, 15), new(5, 36, 22), 1.4f);
        // Up is negative here. The seat is 5 thick around -38, so its top is at -40.5, where the
        // lantern and the newspaper are put. The boots stand at 0, on the floor.
        c.Block(oak, new(0, -38, 15), new(68, 5, 28), 1.8f);
        c.Put(Finds.Lantern, -20, -40.5f, 15, 20);
        c.Put(Finds.Newspaper, 12, -40.5f, 15, 12);
        c.Put(Finds.Boot, -6, 0, 16, 30);
        c.Put(Finds.Boot, 10, 0, 18, 50);
    });

    /// <summary>Duties, a tide table, and a cat that somebody misses.</summary>
    private static Sculpture Notices { get; } = new(c =>
    {
        c.Block(Material.Walnut.Lit(0.14f), new(0, 0, 1), new(40, 56, 2.4f), 1);
        c.Block(new(new(196, 146, 98), Grain.Stone, 0.6f, 1), new(0, 0, 1.8f), new(35, 51, 2), 0.4f);
        // Each tuple is one sheet: its centre, width, height, tilt and colour.
        foreach (var (x, y, wide, high, roll, colour) in new[] { (-8f, -12f, 14f, 19f, -4f, new SKColor(222, 214, 188)), (8, -13, 13, 15, 5, new(140, 182, 190)),
            (-8, 12, 13, 17, 4, new(226, 158, 104)), (8, 10, 14, 22, -3, new(222, 214, 188)) })
            using (c.At(x, y, 3, 0, 0, roll))
            {
                c.Block(Material.Parchment.Of(colour), default, new(wide, high, 0.8f), 0.3f);
                // Four strokes stand in for writing, spaced by the height of the sheet: on one 19
                // high they lie at about -3.8, -0.6, 2.7 and 5.9. The remainder shifts every other
                // stroke by 1, so that they look uneven.
                for (var line = 0; line < 4; line++)
                    c.Block(Makings.Dark, new(line % 2 - 1, high * (line * 0.17f - 0.2f), 0.4f), new(wide * 0.6f, 0.9f, 0.4f), 0.1f);
                c.Ball(Makings.Glaze(Makings.Red), new(0, -high / 2 + 1.8f, 0.8f), 1.2f);
            }
    });

    /// <summary>For nights with rain, on its hook.</summary>
    private static Sculpture Oilskin { get; } = new(c =>
    {
        var yellow = Makings.Glaze(new(190, 142, 70));
        c.Rod(Material.Brass, 1.2f, 1.2f, 0, new(0, -3, 0), new(0, -3, 8));
        c.Ball(Material.Brass, new(0, -3, 8), 2.2f);
        c.Garment(yellow, 2.4f, 0, (new(0, 0, 5), 5, 4), (new(0, 9, 5), 13, 5.6f), (new(0, 40, 6), 14, 6.6f), (new(0, 94, 6), 18, 8));
        // Taken before the sleeves are added, since Last would then be a sleeve. The seam and the
        // buttons are set on the skin of this body, and so follow its folds if the garment's shape
        // changes.
        var body = c.Last;
        foreach (var side in new[] { -1, 1 })
            c.Bend(yellow.Lit(0.06f), 5.4f, 5, 0, new(side * 11, 12, 6), new(side * 15.4f, 36, 8), new(side * 14.6f, 62, 9));
        c.Bend(yellow.Lit(-0.4f), 0.5f, 0.5f, 0, [.. new[] { 12f, 34, 60, 88 }.Select(y => c.Skin(new(1, y, 4), Vector3.UnitZ, body))]);
        foreach (var y in new[] { 20f, 38, 56 })
            c.Ball(Material.Walnut, c.Skin(new(3.4f, y, 4), Vector3.UnitZ, body), new Vector3(2.4f, 1.2f, 1.2f));
    });

    /// <summary>As tall as a watchman, so it stands on the floor.</summary>
    private static Sculpture ClockOnItsFoot { get; } = new(c =>
    {
        // The foot's height puts the clock level with its slot and door: 22.16 at scale 3.7 is 82,
        // and 82 above the floor at 690 is 608, the height given for both. Change one of these
        // numbers and the others must change too.
        const float high = 22.16f;
        var oak = Material.Oak.Of(new(150, 98, 60));
        c.Block(oak, new(0, -high / 2, 5), new(35, high, 11), 1);
        c.Block(oak.Lit(0.15f), new(0, -high / 2, 10.4f), new(27, high - 9, 1.6f), 0.7f);
        c.Block(oak.Lit(-0.2f), new(0, -2, 6), new(40, 4, 14), 1);
        using (c.At(0, -high, 0))
            c.Put(OfficeMachines.TimeClock.Body);
    });

    /// <summary>What hangs there looks across the passage, and is seen from the side.</summary>
    private static void OnLeftWall(Scenery s, Sculpture thing, float z, float y, float centimetre) =>
        s.PutIn(thing, s.Stage.Left, y, z, centimetre, turned: 90);

    /// <summary>
    /// Shifted 7 along and 13 down from the wheel, as if the light came from above. The four
    /// strokes cross the whole wheel at 8, 53, 98 and 143 degrees, which gives eight spoke ends,
    /// each 12 beyond the rim of 26.
    /// </summary>
    private static void WheelShadow(Painter p)
    {
        using var place = p.At(Wheel.X + 7, Wheel.Y + 13);
        using var rim = Paths.Circle(0, 0, 26);
        p.SoftLine(rim, Tone.Shade.Fade(0.8f), 8, 3);
        for (var i = 0; i < 4; i++)
            using (p.At(0, 0, i * 45 + 8))
            using (var spoke = Paths.Parse("M0 -38L0 38"))
                p.SoftLine(spoke, Tone.Shade.Fade(0.7f), 4, 2);
        foreach (var (x, y) in new[] { (31f, -4f), (-4, -31), (-31, 4) })
            using (var cap = Paths.Oval(new SKRect(x - 14, y - 7, x + 14, y + 7)))
                p.SoftFill(cap, Tone.Shade.Fade(0.8f), 3);
    }

    /// <summary>The cabinet with the brass lamps, and frosted glass with warm light behind it.</summary>
    private static void RightSide(Scenery s)
    {
        s.On(s.Stage.RightWall, new SKRect(70, 320, 440, 690), p =>
        {
            p.Shadow(Cabinet, 7, 0.8f);
            p.Plate(Cabinet, Material.Brass.Lit(-0.16f), 5, 4);
            var glass = Cabinet.Shrink(13);
            p.Blend(glass, new(38, 66, 74), new(20, 38, 50));
            // The middle lighthouse is painted without a lens, because the background shows the
            // cabinet before the lens is found.
            for (var i = 0; i < 3; i++)
                Lighthouse(p, i, hasLens: i != 1);
            p.Hollow(glass, 10);

            var room = new SKRect(318, 386, 394, 690);
            // A negative shrink makes the rectangle larger, so the frame stands 6 outside the
            // opening.
            p.Plate(room.Shrink(-6), Green.Lit(0.12f), 2, 3);
            using var pane = Paths.Box(new SKRect(room.Left, room.Top, room.Right, 590));
            p.Blend(pane, new SKPoint(0, room.Top), new SKPoint(0, 590), new(255, 222, 150), new(236, 168, 96));
            p.Shining(pane, 0.92f);
            for (var x = room.Left + 8; x < room.Right; x += 9)
                p.Line(x, room.Top, x, 590, SKColors.White.Fade(0.16f), 2.5f);
            p.Hollow(pane, 6);
            p.Panel(new SKRect(room.Left + 4, 600, room.Right - 4, 682), Green, 3);
            p.Later(q => q.Glow(room.MidX, 490, 110, new(255, 196, 110), 0.45f));
        });
        // Paints the whole middle lighthouse again, not the lens alone. It goes through the same
        // method and number, so it lies exactly over the one without.
        s.Apart("passage-lens", () => s.On(s.Stage.RightWall, Cabinet, p => Lighthouse(p, 1, hasLens: true)));
        s.Apart("laughing-silhouettes", () => s.On(s.Stage.RightWall, new SKRect(310, 380, 400, 600), p =>
        {
            // Repeats the frosted pane of RightSide, 1 shorter at top and bottom, and must move
            // with it. The clip is needed: shoulders reach 140 down, which at 1.15 from 446 ends
            // at 607, below the pane's edge at 589.
            using var pane = Paths.Box(new SKRect(318, 387, 394, 589));
            using (p.Inside(pane))
                foreach (var (x, y, wide, back) in new[] { (333f, 446f, 0.56f, 9f), (380, 436, -0.56f, 14) })
                    Laughing(p, x, y, wide, 1.15f, back);
            p.Shining(pane, 0.92f);
        }));
    }

    /// <summary>The shadow of a watchman who has just heard a good one.</summary>
    /// <param name="wide">Below 0 he looks to the left, and has no pipe.</param>
    private static void Laughing(Painter p, float x, float y, float wide, float high, float back)
    {
        // The sign of wide does two things: above 0 it adds pipe and hand, and in the scaling
        // below a negative value mirrors the man. With 0.56 at x 333 and -0.56 at x 380, noses 31
        // out from the middle land near 350 and 363 before the tilt, so the two face each other.
        // Pipe can be joined to Head as text because each outline starts with its own M and closes
        // with Z.
        using var head = Paths.Parse(wide > 0 ? Head + Pipe : Head);
        using var hand = Paths.Parse(PipeHand);
        using var shoulders = Paths.Parse(Shoulders);
        // Without a pipe the shoulders are joined with themselves, which changes nothing but still
        // gives a new path for the steps below.
        using var body = shoulders.Op(wide > 0 ? hand : shoulders, SKPathOp.Union);
        // Only the head tilts, around a point in the neck, so this has to come before head and
        // body are joined.
        head.Transform(SKMatrix.CreateRotationDegrees(-back, -4, 50));
        // One joined outline is filled once. Separate fills at 0.92 would show darker patches
        // where head and body overlap.
        using var man = head.Op(body, SKPathOp.Union);
        man.Transform(SKMatrix.CreateScaleTranslation(wide, high, x, y));
        p.SoftFill(man, new SKColor(44, 48, 78).Fade(0.92f), 0.6f);
    }

    private static void Lighthouse(Painter p, int number, bool hasLens)
    {
        var glass = Cabinet.Shrink(13);
        p.Put(QuayThings.Lighthouse(hasLens), glass.Left + glass.Width * (0.2f + number * 0.3f), glass.Bottom - 10, 118);
    }

    /// <summary>
    /// Drawn once in fixed numbers and used at three depths. Its x of 960 is also the eye's, so the
    /// lamps hang in one upright line, one behind the other.
    /// </summary>
    private static void GreenLamp(Painter p)
    {
        p.Line(960, 236, 960, 268, Tone.Shade, 2);
        using (var shade = Paths.Parse("M-5 -14L5 -14L24 6L-24 6Z", 960, 282))
            p.Form(shade, new Material(new(52, 128, 84), Grain.None, Gloss: 0.5f), 1.5f, 3);
        using var bulb = Paths.Oval(new SKRect(944, 285, 976, 292));
        p.Fill(bulb, LampLight.Lit(0.5f));
        p.Shining(bulb);
        p.Later(q => q.Glow(960, 294, 52, LampLight, 0.6f));
    }

    /// <summary>A small stove by the wall: the watchmen's only subject.</summary>
    private static void Soup(Scenery s)
    {
        s.Stand(OfficeMachines.SoupStove.Seen(-30, 24), 1136, 280, 142);
        s.InAir(p =>
        {
            // Three plumes rise from 716, a point within the scene's soup pot area. Their bends
            // sit at 0.3 and 0.6 of the height: the middle one, 250 high, bends at 641 and 566 and
            // ends at 466.
            foreach (var (dx, height) in new[] { (-22f, 190f), (0, 250), (26, 170) })
                p.SoftLine(Paths.Parse($"M{1365 + dx} 716"
                    + $"C{1330 + dx} {716 - height * 0.3f} {1410 + dx} {716 - height * 0.6f} {1370 + dx} {716 - height}"),
                    Steam.Fade(0.16f), 34, 18);
        });
    }

    private static void Watchmen(Painter p)
    {
        p.PutAt(Workmen.Watching.Seen(24, 4), 872, 690, 1.12f);
        p.PutAt(Puppets.Watchman.Standing.Seen(-34, 4), 948, 688, 1.02f);
    }

    /// <summary>Two leaves with portholes, light and voices behind them.</summary>
    private static void SwingDoor(Painter p)
    {
        // The leaves are centred on 990, halfway between the side walls. The portholes are painted
        // over them, at 889 and 1091, so a change in scale or place here has to be carried over to
        // those numbers.
        p.PutAt(OfficeMachines.SwingDoors.Seen(0, 2), 990, 692, 2.27f, Footing.Free);
        foreach (var side in new[] { -1, 1 })
        {
            var x = 990 + side * 101f;
            using var port = Paths.Circle(x, 428, 37.5f);
            p.Blend(port, new SKPoint(0, 390), new SKPoint(0, 470), new(255, 230, 168), new(226, 162, 92));
            using (p.Inside(port))
            {
                if (side > 0)          // their lamp
                {
                    p.Line(x + 13, 380, x + 13, 404, new SKColor(92, 70, 50).Fade(0.8f), 2);
                    p.SoftFill(Paths.Parse("M-5 -10L5 -10L17 7L-17 7Z", x + 13, 410), new SKColor(66, 112, 78).Fade(0.9f), 1.4f);
                }
                // The left man is larger and has the pipe; the right one is mirrored and smaller,
                // under the lamp. Both look towards the middle of the door.
                if (side < 0)
                    Laughing(p, x - 3, 411, 0.86f, 0.86f, 6);
                else
                    Laughing(p, x - 11, 428, -0.66f, 0.66f, 14);
            }
            p.Shining(port, 0.9f);
            p.Hollow(port, 6);
            // Uses only x, which belongs to this turn of the loop, and makes its own path, because
            // port is disposed when the turn ends. The light widens from 68 below the porthole to
            // 124 at the floor.
            p.Later(q =>
            {
                q.Glow(x, 430, 80, LampLight, 0.3f);
                using var fall = Paths.Polygon(new(x - 34, 470), new(x + 34, 470), new(x + 62, 690), new(x - 62, 690));       // down the door
                q.SoftFill(fall, LampLight.Fade(0.1f), 14);
            });
        }
    }
}
