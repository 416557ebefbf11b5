/*
 * Paints the booking hall behind the ticket desk and publishes its movable parts as separate
 * pictures. Furnish goes from lamps, floor and walls to the arches and the harbour view, then to
 * the tube, the counter and the light in the air; later layers rely on earlier ones being there.
 * Things that change in play, such as bell, levers, drawer and wallet, are made apart under names
 * that the static properties look up. The helpers share a few rectangles, so that shelf, drawer
 * and window line up wherever they are used.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>An old booking hall with three arches. Through the tall window burns the 9, and before it hangs a piano.</summary>
internal sealed class TicketDeskRoom : Room
{
    /// <summary>
    /// Depth at which the counter stands. Things on it are given relative to this: bell 170,
    /// lantern 150, note 180, and the wallet in front at 270.
    /// </summary>
    private const float CounterZ = 210;

    private static readonly Material Oxblood = Material.Tile.Of(new(142, 50, 48)),
        Cream = Material.Tile.Of(new(222, 208, 178)), Wood = Material.Mahogany;
    /// <summary>
    /// Both are in picture coordinates. Window covers the same area as the scene's clickable
    /// window, 640 to 1170 by 130 to 540, so moving one means moving the other.
    /// </summary>
    private static readonly SKRect Window = new(640, 130, 1170, 540), CapsuleShelf = new(334, 376, 556, 540);

    private static readonly Sculpture AtTheWindow = Puppets.Velmira.In(Pose.Standing with
    {
        RightHand = new(22, -143, 9), RightGrip = 0.7f, LeftHand = new(-24, -84, -2), Nod = -10,
    });

    /// <summary>
    /// Stands after the materials, rectangles and figure that the drawing uses and before the
    /// pictures that are read from it. Static initialisers run in this order, so keep it.
    /// </summary>
    private static readonly TicketDeskRoom View = new();
    public static Painting Ground { get; } = View.Background("ticket-desk");
    public static Painting LastCapsule { get; } = View.Part("last-capsule");
    public static Painting Bell { get; } = View.Part("bell");
    public static Painting LeverUp { get; } = View.Part("post-lever-up");
    public static Painting LeverDown { get; } = View.Part("post-lever-down");
    public static Painting OpenDrawer { get; } = View.Part("open-drawer");
    public static Painting TicketWallet { get; } = View.Part("ticket-wallet");
    public static Painting VelmiraAtTheWindow { get; } = View.Part("velmira-at-the-window");

    protected override Stage Stage { get; } =
        new(Left: 210, Ceiling: 20, Right: 1710, Floor: 780) { Eye = new SKPoint(960, 440) };

    protected override Finish Finish { get; } = new(new SKColor(66, 20, 62), Bloom: 0.45f);

    /// <summary>
    /// Turns the counter's edges in the picture into room coordinates at its depth. The 0 is just a
    /// filler: the bottom is replaced by the floor, so the counter reaches down to it.
    /// </summary>
    private SKRect Counter => Stage.FromPicture(new SKRect(540, 664, 1250, 0), CounterZ) with { Bottom = Stage.Floor };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(66, 66, 124), new(66, 62, 112));
        s.Lamp(905, 330, 240, new(255, 172, 120), 0.36f, reach: 460, size: 140);
        s.Lamp(430, 440, 260, new(255, 190, 130), 0.7f, reach: 210, size: 60);         // on the capsules
        s.Lamp(1130, 520, 330, new(255, 206, 136), 2.3f, reach: 360, size: 24);
        s.Lamp(1000, 560, 560, new(255, 206, 140), 0.7f, reach: 420, size: 60);
        s.Lamp(1400, 520, 760, new(255, 206, 150), 0.55f, reach: 240, size: 50);

        s.Floor((p, r) =>
        {
            // Fifteen tiles on a grid of 100 span the 1500 between the side walls. Each is 98
            // wide, which leaves a joint of 2, and the parity of x + z gives the chequered
            // pattern.
            for (var x = 0; x < 15; x++)
                for (var z = 0; z < 9; z++)
                    p.Shape(Paths.Rect(r.Left + x * 100, z * 100, 98, 98),
                        (x + z) % 2 == 0 ? Cream.Lit(-0.32f) : Oxblood.Lit(-0.16f), 1, depth: 0.4f);
        });
        s.Ceiling((p, r) => p.Shape(r, Cream.Lit(-0.3f)));
        s.Walls((p, r) =>
        {
            p.Blocks(r, Cream, 52, 52, 3, shift: 0, vary: 0.06f);
            // Painted over the cream tiles from 560 down. The brass moulding, from 546 to 566,
            // then covers the seam.
            p.Blocks(new SKRect(r.Left, 560, r.Right, r.Bottom), Oxblood, 52, 52, 3, shift: 0, vary: 0.08f);
            p.Moulding(new SKRect(r.Left, 546, r.Right, 566), Material.Brass.Lit(-0.1f));
        });
        s.On(s.Stage.LeftWall, new SKRect(40, 260, 420, 780),
            p => p.Door(new SKRect(80, 360, 280, 780), Wood, rise: 40, panels: 2));
        s.OnBack(p =>
        {
            // The arches come first because harbour and shelf are painted into their niches: the
            // window lies within the middle one, the capsule shelf within the left one.
            foreach (var arch in new[] { new SKRect(270, 110, 590, 560), new SKRect(610, 70, 1200, 560),
                new SKRect(1226, 110, 1546, 560) })
                Arch(p, arch);
            Harbour(p);
            Capsules(p);
        });
        s.PutIn(Furniture.StationClock, 430, 330, 12, 2.2f, hangs: true);
        // Uses the same Hole as the shelf, so the ball of radius 16 sits in the middle of the
        // seventh hole, whose radius is 19.
        s.Apart("last-capsule", () => s.OnBack(p => p.Ball(Hole(6).MidX, Hole(6).MidY, 16, Material.Brass)));
        Tube(s);
        s.ApartBehind("velmira-at-the-window",
            () => s.Furnish(AtTheWindow, 672, 60, 158, centimetre: 2.5f));
        Desk(s);
        MoonOnTheFloor(s);
        s.Furnish(Furniture.Bench, 1590, 230, -38);
        s.Furnish(OfficeMachines.Queue, 470, 420, 10, centimetre: 1.9f);
        s.Furnish(OfficeMachines.Trolley, 1480, 560, -28, centimetre: 1.8f);
        s.InAir(p =>
        {
            using var moon = Paths.Polygon(new(660, 300), new(1150, 300), new(1010, 960), new(380, 960));
            p.SoftFill(moon, new SKColor(150, 176, 255).Fade(0.11f), 30);
            // The position is fixed in picture coordinates and does not follow Counter; if the
            // lantern moves, this glow must be moved by hand.
            p.Glow(1176, 596, 200, new(255, 190, 110), 0.6f);          // the lantern on the counter
        });
        s.Motes(new SKRect(400, 180, 1500, 900), 50, new(255, 206, 170));
    }

    /// <summary>The tall window, bars and all, before the counter.</summary>
    private static void MoonOnTheFloor(Scenery s) => s.LightOnFloor(new(120, 152, 255), 0.66f, 4, [.. Enumerable.Range(0, 6).Select(i =>
    {
        // Six patches, three across and two deep, match the panes that the window's bars make.
        // Number 4, for instance, is column 1, row 1.
        var (column, row) = (i % 3, i / 3);
        // Rows are 150 deep with 15 between them: 260 to 410, then 425 to 575.
        var (far, near) = (260 + row * 165f, 410 + row * 165f);
        // Patches are 152 wide with gaps of 14 for the bars. Each step in depth shifts x left by
        // 0.42, so the first patch starts at 600 on its far edge and at 537 on its near one, which
        // gives the slant.
        SKPoint At(float across, float z) => new(600 + (column + across) * 166 + across * -14 - (z - 260) * 0.42f, z);
        return (SKPoint[])[At(0, far), At(1, far), At(1, near), At(0, near)];
    })]);

    private static void Arch(Painter p, SKRect r)
    {
        // Shrinking by -24 enlarges the rectangle, so a band of the rim stays visible around the
        // niche painted over it.
        using var rim = Paths.Arch(r.Shrink(-24), r.Width * 0.4f);
        p.Shadow(rim, 8, 0.6f);
        p.Shape(rim, Oxblood);
        p.Raise(rim, 4);
        using var niche = Paths.Arch(r, r.Width * 0.36f);
        // The tiles are rectangular, so they are clipped to the arch; the hollow edge is drawn
        // after the clip has ended.
        using (p.Inside(niche))
            p.Blocks(r, Cream.Lit(-0.22f), 52, 52, 3, shift: 0, vary: 0.05f);
        p.Hollow(niche, 26);
    }

    /// <summary>Night over the quay.</summary>
    private static void Harbour(Painter p)
    {
        using var view = Paths.Arch(Window, 190);
        // Sky, water and sign are painted as plain rectangles and shapes, and this clip keeps them
        // within the arched pane.
        using (p.Inside(view))
        {
            p.Blend(Window, new(14, 22, 62), new(30, 46, 104), new(62, 76, 136));
            p.Stars(Window with { Bottom = 420 }, 60, p.Dice(Window));
            p.Moon(706, 226, 34, new(150, 176, 255));
            p.Clouds(new SKRect(Window.Left, 230, Window.Right, 420), 7, new(70, 84, 146, 130), 260, p.Dice(Window));
            Water(p);
            p.Text("9", 1060, 400, 210, QuayMaterials.Neon, by: Writing.Sign);
            // The same figure again in a pale tone at 0.3 opacity lightens the neon without hiding
            // its colour.
            p.Text("9", 1060, 400, 210, new SKColor(255, 214, 150).Fade(0.3f), by: Writing.Sign);
        }
        p.Shining(view, 0.9f);
        p.Later(q => q.Glow(1060, 330, 190, QuayMaterials.Neon, 0.55f));
        // The clip is opened a second time so that the piano is drawn after the shine on the
        // glass. The rope starts at y = 60, above the window's top at 130, so its upper end is cut
        // off and it seems to hang from beyond the frame.
        using (p.Inside(view))
        {
            p.Line(846, 60, 846, 236, new(34, 30, 52), 5);
            foreach (var x in new[] { 780f, 912 })
                p.Line(846, 232, x, 320, new(34, 30, 52), 4);
            p.Put(new Prop(GrandPiano.Whole.Seen(-8, 4)) { Turn = -3 }, 846, 428, 132, Footing.Free);
        }
        // These two bars and the crossbar below divide the window into three by two panes;
        // MoonOnTheFloor repeats that number.
        foreach (var x in new[] { 800f, 1010 })
            p.Form(Paths.Rect(x - 6, Window.Top, 12, Window.Height), Wood.Lit(-0.1f), 2, upright: true);
        p.Form(Paths.Rect(Window.Left, 420, Window.Width, 12), Wood.Lit(-0.1f), 2);
        p.Line(view, Wood.Color.Lit(-0.1f), 14);
        p.Form(Paths.Rect(Window.Left - 24, Window.Bottom - 4, Window.Width + 48, 20), Cream.Lit(-0.4f), 3);
    }

    /// <summary>Ships asleep at the other side, and on the water what shines above it.</summary>
    private static void Water(Painter p)
    {
        // Waterline for ships, water and reflections alike. It lies just under the crossbar, which
        // ends at 432.
        const float shore = 440;
        var (dice, far) = (p.Dice(Window, 1), new SKColor(22, 30, 74));
        foreach (var (x, high) in new[] { (668f, 96f), (716, 130), (946, 110), (1130, 124) })
        {
            p.Line(x, shore, x, shore - high, far, 4);
            p.Line(x - 20, shore - high * 0.7f, x + 20, shore - high * 0.7f, far, 2.4f);
            foreach (var side in new[] { -1, 1 })
                p.Line(x, shore - high, x + side * 30, shore, far, 1.2f);
            using var hull = Paths.Parse("M-46 -13C-30 -8 30 -8 48 -16L36 3L-36 3Z", x, shore);
            p.Fill(hull, far);
        }
        p.Blend(new SKRect(Window.Left, shore, Window.Right, Window.Bottom), new(66, 88, 150), new(38, 54, 112), new(24, 34, 80));
        // The first two x values are those of the moon and the 9 in Harbour, so a reflection must
        // move with its light.
        foreach (var (x, light) in new[] { (706f, new SKColor(214, 226, 255)), (1060, QuayMaterials.Neon), (880, new SKColor(255, 214, 140)) })
            for (var i = 0; i < 15; i++)
            {
                // Streaks run from y = 444 to about 536, just short of the window's bottom at 540.
                // Their greatest half width grows from 15 to about 37, so the reflection widens
                // towards the viewer.
                var (y, half) = (shore + 4 + i * 6.6f, dice.Between(8, 15 + i * 1.6f));
                var at = x + dice.Between(-9, 9);
                // The light at 880 is picked out by its x and dimmed to 0.4, which turns 0.25 to
                // 0.75 into 0.1 to 0.3. Changing that x in the list means changing it here.
                p.Line(at - half, y, at + half, y, light.Fade(dice.Between(0.25f, 0.75f) * (x == 880 ? 0.4f : 1)), 2.6f);
            }
    }

    /// <summary>A shelf with holes for post capsules.</summary>
    private static void Capsules(Painter p)
    {
        var r = CapsuleShelf;
        p.Plate(r, Wood, 4, 5);
        for (var i = 0; i < 12; i++)
        {
            var cell = Hole(i);
            using var hole = Paths.Circle(cell.MidX, cell.MidY, 19);
            p.Fill(hole, Tone.Shade.Lit(0.08f));
            p.Hollow(hole, 6);
            p.Line(hole, Material.Brass.Color, 3);
        }
        QuayMaterials.Tag(p, r.Left + 20, r.Bottom + 4, -8);
    }

    /// <summary>
    /// Gives the cell for numbers 0 to 11. Shelf and last capsule both use it, so a new layout here
    /// keeps them together.
    /// </summary>
    private static SKRect Hole(int number) => CapsuleShelf.Shrink(14).Cell(number, 4, 3, 8);

    private static void Tube(Scenery s)
    {
        // Tube and levers are drawn on the same plane and area, so their coordinates can be
        // compared directly.
        var area = new SKRect(1260, -20, 1540, 800);
        s.On(s.Stage.Facing(20), area, p =>
        {
            OfficeMachines.PostTube(p, new SKRect(1306, 40, 1480, 700), Material.Brass);
            p.Form(Paths.Rect(1478, 548, 16, 86), Material.Steel, 4, upright: true);
        });
        // Both knobs sit on x = 1486, the middle of the steel slot, near its ends at 548 and 634.
        // They are separate pictures because the scene shows one at a time.
        foreach (var (name, y) in new[] { ("post-lever-up", 556f), ("post-lever-down", 626) })
            s.Apart(name, () => s.On(s.Stage.Facing(20), area, p => p.Ball(1486, y, 13, new Material(new(176, 50, 44), Grain.None, Gloss: 0.5f))));
    }

    private void Desk(Scenery s)
    {
        var r = Counter;
        var counter = new OfficeCounter(r, CounterZ, 130, Wood, Wood.Lit(0.14f));
        // The closed front gets the same rectangle as the drawer opened below, so the open picture
        // fits over it.
        counter.Stand(s, 4, c => { }, DrawerFront(r), new(r.Right - 240, r.Top + 20, r.Right - 60, r.Top + 78));
        // Of the converted rectangle just Left is read, so its zeros do not matter: it turns
        // picture x = 994 into room coordinates at the bell's own depth.
        s.Apart("bell",
            () => s.Stand(Finds.DeskBell, s.Stage.FromPicture(new SKRect(994, 0, 0, 0), CounterZ - 40).Left, CounterZ - 40,
                62, r.Top - 16));
        s.PutIn(Furniture.StormLantern, r.Right - 54, r.Top - 16, CounterZ - 60);
        s.On(s.Stage.Facing(CounterZ - 30), new SKRect(r.Left, r.Top - 90, r.Left + 260, r.Top), p =>
        {
            // Its lower edge comes to 16 above the counter's top, the same height at which bell
            // and lantern stand.
            var note = Paths.Rect(r.Left + 190, r.Top - 66, 70, 50);
            p.Shadow(note, 3);
            p.Shape(note, Material.Parchment, depth: 0.4f);
            p.Line(note.Left + 10, note.Top + 18, note.Right - 10, note.Top + 18, Tone.Shade.Fade(0.6f), 3);
            p.Line(note.Left + 16, note.Top + 30, note.Right - 16, note.Top + 30, Tone.Shade.Fade(0.6f), 3);
        });
        s.Apart("open-drawer", () => counter.Open(s, DrawerFront(r)));
        // Placed from the same drawer front, but 90 in front of the note's plane. Shrinking by -60
        // enlarges the drawing area on all sides, which leaves room for the wallet beyond the
        // drawer's edge.
        s.Apart("ticket-wallet", () => s.On(s.Stage.Facing(CounterZ + 60), DrawerFront(r).Shrink(-60), p =>
            p.Put(QuayPapers.Wallet, DrawerFront(r).MidX, DrawerFront(r).Top + 16, 62)));
    }

    /// <summary>
    /// Measured from the counter's corner, 170 wide and 58 high, so the drawer moves along with the
    /// counter.
    /// </summary>
    private static SKRect DrawerFront(SKRect counter) =>
        new(counter.Left + 150, counter.Top + 20, counter.Left + 320, counter.Top + 78);
}
