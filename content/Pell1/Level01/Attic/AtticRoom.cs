/*
 * Builds an attic as one scene and gives out its pictures: the whole room, the room at night, and
 * single things that can come, go or change. Furnish sets the lights and then calls one method for
 * each group of furniture. What has to be a picture of its own is wrapped in Apart under a name,
 * and the properties ask View.Part for the same name, so both must be changed together. Places are
 * in picture units; z is the distance from the back wall towards the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The attic of Harrow House: rafters, dust, and stars in a round window.</summary>
internal sealed class AtticRoom : Room
{
    /// <summary>
    /// Eaves is the height at which both slopes of the roof meet the side walls, 270 below the
    /// ceiling. The tie beam is given it too.
    /// </summary>
    private const float Bench = 606, CupboardZ = 50, Eaves = 330;

    private static readonly Material Wood = HouseMaterials.AtticWood;
    /// <summary>
    /// Moonbeam, window lamp, glass and frame all take their place from this point and move with
    /// it. It has to stand above Moonlight, which reads it while the static fields are being set.
    /// </summary>
    private static readonly SKPoint Window = new(480, 350);
    private static readonly Beam Moonlight = new(Windows.Panes(SKRect.Create(Window.X - 60, Window.Y - 60, 120, 120), 2, 2),
        Vector3.Normalize(new(0.94f, 1, 1)), new SKColor(150, 174, 240), 1.7f);

    /// <summary>The sheet over the ring cabinet. With the hat it looks like a ghost who wants to go out.</summary>
    private static readonly Sculpture Covered = new(c =>
    {
        c.Cut(BedSheet.Linen, "M-25 -74L25 -74L30 4L-30 4Z", 16, 3);
        // Each fold runs from its own height down to y 2 and forward from z 6 to 10.8, spreading
        // outwards like the sheet. The different heights keep them from looking like a row of
        // pleats.
        foreach (var (top, high, foot) in new[] { (-23f, 70f, -27f), (-16, 52, -18), (-9, 66, -10), (0, 40, -1), (6, 70, 8), (22, 70, 27) })
            c.Fold(new(top, -high, 6), new(foot, 2, 10.8f));
        // The ends at -30 and 30 are the lower corners of the sheet cut above.
        c.Hem(-30, 30, at: 15, wide: 13, high: 26);
        using (c.At(-6, -74, 0, turn: 20, roll: -5))
            c.Put(Finds.Bowler);
    });

    /// <summary>
    /// It hangs head down: the head is at y -2.6, below the body at -9.
    /// </summary>
    private static readonly Sculpture LongLegs = new(c =>
    {
        var fur = new Material(new(74, 60, 84), Grain.Cloth, 1, 1.4f);
        c.Ball(fur, new(0, -9, 0), new Vector3(5.4f, 6, 5.4f));
        c.Ball(fur.Lit(0.08f), new(0, -2.6f, 1), 3.4f, join: 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(new(SKColors.White, Grain.None), new(side * 1.4f, -2, 3.8f), 1.2f);
            c.Ball(new(new(30, 24, 34), Grain.None), new(side * 1.3f, -1.8f, 4.8f), 0.6f);
            // Four legs on each side. Each starts 1 higher than the last, and its foot ends 4.4
            // higher and a little nearer: from (11, 0) for the first to (8.6, -13.2) for the
            // fourth.
            for (var i = 0; i < 4; i++)
                c.Bend(fur.Lit(-0.1f), 0.8f, 0.45f, 0, new(side * 2, -4 - i, 0), new(side * 8, -9 - i * 2.6f, 1),
                    new(side * (11 - i * 0.8f), 0 - i * 4.4f, 1));
        }
    });

    /// <summary>
    /// Has to stay below the materials, beam and sculptures and above the pictures. Static fields
    /// are set in the order of the text, and each picture calls View at once.
    /// </summary>
    private static readonly AtticRoom View = new();
    public static Painting Ground { get; } = View.Background("attic");
    /// <summary>Night in the attic. The moon shows the hook, the lift and the rocking horse.</summary>
    public static Painting Night { get; } =
        View.Dark("attic-dark", places: [Paths.Rect(900, 130, 90, 90), Paths.Rect(780, 770, 320, 270)], ways: [Paths.Rect(1590, 360, 150, 480)], moon: 1.05f);
    /// <summary>The hook on the beam, empty.</summary>
    public static Painting Hook { get; } = View.Part("attic-hook");
    /// <summary>The hook with the lamp on it.</summary>
    public static Painting Lamp { get; } = View.Part("attic-lamp");
    /// <summary>The electric lamp, alight.</summary>
    public static Painting Bulb { get; } = View.Part("attic-bulb");
    /// <summary>The heap under a sheet that hides the ring cabinet.</summary>
    public static Painting Heap { get; } = View.Part("attic-heap");
    /// <summary>The spyglass on its stand.</summary>
    public static Painting Spyglass { get; } = View.Part("attic-spyglass");
    /// <summary>The junk cupboard with its doors open.</summary>
    public static Painting CupboardOpen { get; } = View.Part("attic-cupboard-open");
    /// <summary>The teddy bear. It can be boxed.</summary>
    public static Painting TeddyBear { get; } = View.Part("attic-teddy-bear");
    /// <summary>The suitcases before the junk cupboard, until there is room for them in the trunk.</summary>
    public static Painting Suitcases { get; } = View.Part("attic-suitcases");
    /// <summary>The plank that holds the junk cupboard shut; its end is clamped to the workbench.</summary>
    public static Painting Plank { get; } = View.Part("attic-plank");
    /// <summary>The hat boxes on the workbench.</summary>
    public static Painting BoxesOnTheBench { get; } = View.Part("attic-hat-boxes");
    /// <summary>The rubber gloves on the lid of the trunk.</summary>
    public static Painting Gloves { get; } = View.Part("attic-gloves");
    /// <summary>
    /// Covers the shut door, which LacqueredCabinet paints as part of the room itself.
    /// </summary>
    public static Painting RingCabinetOpen { get; } = View.Part("attic-ring-cabinet-open");
    /// <summary>The rocking horse. It hops.</summary>
    public static Painting RockingHorse { get; } = View.Part("attic-rocking-horse");
    /// <summary>The spider on its thread. It swings about the middle of its upper edge.</summary>
    public static Painting Spider { get; } = View.Part("attic-spider");

    /// <summary>
    /// The edges of the back wall, 1336 wide and 780 high. The roof is worked out from them and the
    /// furniture is stood on Floor, but many places are plain numbers and won't follow if an edge
    /// is moved.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 250, Ceiling: 60, Right: 1586, Floor: 840) { Eye = new SKPoint(960, 430) };

    /// <summary>
    /// Measured in the picture and carried back to the depth of the cupboard. The foot is then set
    /// to the floor, so that it stands there whatever the conversion gives. Top is where the teddy
    /// bear and the sailboat get their height.
    /// </summary>
    private SKRect Cupboard => Stage.FromPicture(Paths.Rect(1018, 322, 274, 500), CupboardZ) with { Bottom = Stage.Floor };

    protected override Finish Finish { get; } = new(new SKColor(50, 36, 96), Contrast: 0.14f, Corners: 0.6f, Grain: HouseLight.Grain);

    protected override void Furnish(Scenery s)
    {
        // A bluish light for the whole room, so that what the warm lamps don't reach looks like
        // night.
        s.Ambient = (new(84, 92, 150), new(84, 84, 124));
        // The lamp hook, the bulb and the upper glow repeat its x of 945. If one is moved alone,
        // the light no longer comes from the lamp that is seen.
        s.Lamp(945, 320, 260, new(255, 196, 116), 3.9f, reach: 430, size: 30);
        s.Lamp(930, 300, 70, new(255, 186, 104), 1.9f, reach: 170, size: 30);           // on the wall behind it
        s.Lamp(470, 560, 330, new(255, 206, 136), 1f, reach: 210, size: 60);          // on trunk, books and dummy
        s.Lamp(1400, 470, 250, new(255, 206, 136), 0.9f, reach: 200, size: 60);         // on the sledge and the heap
        s.Lamp(Window.X, Window.Y, 40, new(130, 156, 236), 1.1f, reach: 300, size: 60);
        // At z 720 it is nearer to the viewer than the horse at 490, and so lights the side that
        // is seen.
        s.Lamp(880, 640, 720, new(255, 214, 160), 1.6f, reach: 240, size: 70);          // on the rocking horse
        s.Beam(Moonlight);

        Shell(s);
        LacqueredCabinet(s);
        JunkCupboard(s);
        Workbench(s);
        Luggage(s);

        s.TieBeam(132, Wood.Lit(0.06f), braces: false, Eaves);
        s.LampHook("attic", new SKPoint(945, 130), 195);
        // Painted on the plane at 195, the depth that the lamp hook is given too. Another depth
        // would shift the bulb against its hook.
        s.Apart("attic-bulb",
            () => s.On(Stage.Facing(195), new SKRect(700, 60, 1200, 500), p => p.Bulb(945, 170, 80, new(255, 214, 150))));
        s.Apart("attic-spider", () => s.On(Stage.Facing(200), new SKRect(600, 100, 760, 420), p =>
        {
            // Thread and spider share x 690 and must be moved together.
            p.Line(690, 172, 690, 300, SKColors.White.Fade(0.4f), 1.4f);
            p.Put(LongLegs, 690, 334, 42, Footing.Free);
        }));
        s.InAir(p =>
        {
            p.Glow(945, 310, 360, new(255, 180, 100), 0.2f);
            p.Glow(950, 900, 420, new(255, 180, 100), 0.16f);
        });
        s.Motes(new SKRect(420, 260, 1400, 900), 60, new(255, 226, 170));
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Boarded(r, Wood.Lit(0.06f), 90));
        s.Walls((p, r) => p.Boarded(r, HouseMaterials.AtticWall, 80, 900));
        s.On(s.Stage.RightWall, new SKRect(0, 300, 420, 840), p => p.Lay(new Sculpture(c => c.LiftGate(new SKRect(34, 396, 270, 840), Wood with { Carved = 6 }))));
        s.Furnish(HouseFurniture.Bookcase, 290, 210, 90, centimetre: 2.4f);
        s.OnBack(p =>
        {
            // Only the glass is painted here, 74 in radius; its frame is modelled further down and
            // laid over it.
            p.RoundWindow(Window.X, Window.Y, 74, Wood.Lit(0.1f), (q, r) =>
            {
                q.Night(r, new SKPoint(0.7f, 0.3f));
                q.RainOnGlass(r);
            });
            // Each frame is moved so that its middle is the origin, and turned about it. The
            // first, 100 by 150, is therefore drawn from (-50, -75).
            foreach (var (frame, turn) in new[] { (new SKRect(560, 640, 660, 790), -6f), (new SKRect(420, 620, 560, 790), 5) })
                using (p.At(frame.MidX, frame.MidY, turn))
                    DustyPicture(p, SKRect.Create(-frame.Width / 2, -frame.Height / 2, frame.Width, frame.Height));
            p.Cobweb(252, 330, 150, 0, 90, 7, 0.5f);
        });
        // The bars run 78 each way, past the glass at 74, so that their ends vanish in the ring.
        // They part the window into 2 by 2 panes, as Moonlight does for the patch it throws.
        s.Lay(new Sculpture(c =>
        {
            var frame = Wood.Lit(0.1f) with { Carved = 6 };
            c.Reach = 30;
            c.Ring(frame, new(Window.X, Window.Y, 4), 82, 13);
            c.Rod(frame.Lit(-0.1f), 6, 6, 0, new(Window.X, Window.Y - 78, 2), new(Window.X + 1, Window.Y + 78, 2));
            c.Rod(frame.Lit(-0.1f), 6, 6, 0, new(Window.X - 78, Window.Y + 1, 3), new(Window.X + 78, Window.Y, 3));
        }));
        Roof(s);
        // The tops of the two sills, 446 and 462, are also the heights at which the telescope and
        // the sledge are stood. Change them in pairs.
        s.Sill(new SKRect(420, 446, 540, 458), 40, Wood);
        s.Sill(new SKRect(1356, 462, 1560, 474), 40, Wood);
        s.Stand(Finds.Sled, 1450, 24, 104, 462);
        s.Apart("attic-spyglass", () => s.Stand(Finds.Telescope, 480, 26, 50, 446));
    }

    /// <summary>Boards and rafters from both side walls up to the ridge.</summary>
    private static void Roof(Scenery s)
    {
        // The ridge is midway between the walls, at x 918 on the ceiling.
        var ridge = new SKPoint((s.Stage.Left + s.Stage.Right) / 2, s.Stage.Ceiling);
        foreach (var wall in new[] { s.Stage.Left, s.Stage.Right })
        {
            var foot = new SKPoint(wall, Eaves);
            // On a slope x runs from the eaves to the ridge and y into the depth. The width is the
            // true length of the slope: 668 across and 270 up give about 720.
            var area = new SKRect(0, 0, SKPoint.Distance(foot, ridge), 900);
            s.On(s.Stage.Slope(foot, ridge), area, p =>
            {
                p.Boarded(area, Wood.Lit(-0.2f), 74, 900);
                p.Lay(new Sculpture(c =>
                {
                    // Six rafters, at 30, 200 and so on to 880. They go 10 past both ends, so that
                    // no gap shows at wall or ridge.
                    for (var z = 30f; z < area.Bottom; z += 170)
                        c.Board(Wood.Lit(-0.04f) with { Carved = 6 }, new(-10, z, area.Right + 10, z + 36), 0, 26, 9, lean: 0.3f);
                }));
            });
        }
    }

    private static void DustyPicture(Painter p, SKRect r)
    {
        // Frame gives back the space inside it, so the picture and its film of dust keep off the
        // gilt.
        var canvas = p.Frame(r, Material.Gilt.Lit(-0.3f), 12);
        p.Dusk(canvas, 0.4f);
        p.Fill(canvas, new SKColor(112, 92, 84).Fade(0.55f));
    }

    private void LacqueredCabinet(Scenery s)
    {
        var lacquer = Material.Mahogany.Of(new(104, 32, 32));
        // Everything about this cabinet is placed by body: case, door, open inside and sheet. Move
        // it here and they stay together.
        var body = Stage.FromPicture(Paths.Rect(1358, 560, 194, 260), 40) with { Bottom = Stage.Floor };
        s.Blocks(body, 40, 40);
        s.Lay(new Sculpture(c =>
        {
            var smooth = lacquer with { Grain = Grain.None, Gloss = 0.3f };
            c.Reach = 50;
            c.Board(smooth, body, 0, 34, 6);
            c.Framed(smooth.Lit(0.08f), body.Shrink(18), 17, 0, 41, 7);
            c.Board(smooth.Lit(0.14f), new(body.Left - 14, body.Top - 16, body.Right + 14, body.Top), 0, 52, 8);
            foreach (var x in new[] { body.Left + 18, body.Right - 18 })
                c.Ball(Material.Brass, new(x, body.Bottom - 5, 38), 9);
        }));
        // The scale fits the door to the width between the margins of 18; its height follows from
        // its own proportions.
        s.On(Stage.Facing(36), body, p => p.Copy(RingCabinet.Door, body.Left + 18, body.Top + 20, (body.Width - 36) / RingCabinet.Door.Width));
        // Shrinking by -60 makes the area larger, since the open leaf reaches 26 beyond the left
        // side of the cabinet.
        s.Apart("attic-ring-cabinet-open", () => s.On(Stage.Facing(40), body.Shrink(-60), p =>
        {
            var inside = new SKRect(body.Left + 18, body.Top + 20, body.Right - 18, body.Bottom - 14);
            p.Shape(inside, RingCabinet.Silk.Lit(0.1f));
            p.Hollow(inside, 20);
            // Keeps the close-up to the upper part of the opening. It has to end before the leaf
            // is drawn, which lies outside.
            using (p.Inside(inside with { Bottom = inside.Top + inside.Width * 0.94f }))
            {
                // Brings the opening of the close-up to the width of this one, then shifts the
                // picture so that their upper left corners meet. If the opening were 300 wide and
                // began at 100, and this one were 150 wide, the scale would be 0.5 and the picture
                // would start 50 further left.
                var scale = inside.Width / RingCabinet.Opening.Width;
                p.Copy(RingCabinet.Ground, inside.Left - RingCabinet.Opening.Left * scale, inside.Top - RingCabinet.Opening.Top * scale, scale);
            }
            p.Sink(inside, 4);
            // The outer edge is 16 higher and lower than the hinge side, as it swings towards the
            // viewer.
            using var leaf = Paths.Polygon(new(inside.Left + 2, inside.Top), new(inside.Left - 44, inside.Top - 16),
                new(inside.Left - 44, inside.Bottom + 16), new(inside.Left + 2, inside.Bottom));
            p.Form(leaf, lacquer.Lit(0.06f), 3, 8);
        }));
        s.Apart("attic-heap", () => s.Furnish(Covered, body.MidX, 36, centimetre: 4));
    }

    private void JunkCupboard(Scenery s)
    {
        s.Furnish(HouseFurniture.JunkCupboard.Whole(), Cupboard.MidX, 46, -5, centimetre: 2.26f);
        // The open cupboard is the same model with the same place, turn and scale as the shut one
        // above. They must stay equal, or it jumps when it opens.
        s.Apart("attic-cupboard-open", () => s.Furnish(HouseFurniture.JunkCupboard.Whole(0.9f), Cupboard.MidX, 46, -5, centimetre: 2.26f));
        s.Apart("attic-teddy-bear", () => s.Stand(Finds.Teddy, 1100, 40, 84, Cupboard.Top - 16));
        s.Stand(Finds.Sailboat, 1206, 40, 92, Cupboard.Top - 16);
    }

    private void Workbench(Scenery s)
    {
        // Only the middle of this is used, to place the bench. The 0 is a filler, as the foot is
        // set to the floor afterwards.
        var bench = Stage.FromPicture(new SKRect(652, Bench + 16, 958, 0), 70) with { Bottom = Stage.Floor };
        s.OnBack(p =>
        {
            p.Pegs(new SKRect(680, 400, 900, 520), Wood.Lit(0.1f));
            p.Put(Finds.Hammer, 712, 498, 80, Footing.Hanging);
            p.Put(Items.Spanner, 752, 500, 84, Footing.Hanging);
            p.Put(Items.Hacksaw, 822, 486, 62, Footing.Hanging);
        });
        s.Furnish(HouseFurniture.Workbench, bench.MidX, 58, 4, centimetre: 2.58f);
        // The third box stands on the left one, so its height of 528 depends on the first box's
        // size and foot at 594.
        s.Apart("attic-hat-boxes", () => s.On(Stage.Facing(50), new SKRect(640, 400, 960, 640), p =>
        {
            p.Put(HouseFinds.HatBox(new(126, 158, 148), new(232, 220, 188)), 752, 594, 74);
            p.Put(HouseFinds.HatBox(new(190, 120, 130), new(244, 222, 200)), 844, 594, 82);
            p.Put(HouseFinds.HatBox(new(222, 190, 134), new(244, 222, 200)), 754, 528, 56);
        }));
        // The plane at 96 is in front of both bench (58) and cupboard (46), so the plank lies
        // across the two. Its shadow is painted first, or it would darken the plank.
        s.Apart("attic-plank", () => s.On(Stage.Facing(96), new SKRect(860, 480, 1320, 700), p =>
        {
            var plank = new SKRect(880, 566, 1268, 596);
            p.Shadow(plank, 12);
            p.Planks(plank, Wood.Lit(0.24f), 30, length: 2000);
            p.Raise(plank, 3);
            p.Put(Items.Clamp, 906, 636, 92, Footing.Hanging);
        }));
    }

    private void Luggage(Scenery s)
    {
        // At z 130 they stand in front of the plank as well as the cupboard.
        s.Apart("attic-suitcases", () => s.Furnish(HouseFurniture.Suitcases, 1128, 130, -8, centimetre: 2.4f));
        s.Furnish(HouseFurniture.Dummy, 612, 60, 16, centimetre: 1.9f);
        var trunk = Stage.FromPicture(new SKRect(306, 752, 596, 930), 200) with { Bottom = Stage.Floor };
        s.Furnish(HouseFurniture.Trunk, trunk.MidX, 150, 12, centimetre: 2.4f);
        s.Apart("attic-rocking-horse", () => s.Furnish(HouseFurniture.RockingHorse, 940, 490, -16, centimetre: 1.84f));
        // The copy is turned without changing the gloves that others use. Their height comes from
        // the top of the trunk, so they follow it.
        s.Apart("attic-gloves", () => s.Lay(Items.Gloves with { Turn = 96 }, 500, 170, 58, trunk.Top + 40));
    }
}
