/*
 * Paints the control room as one background and a separate picture for each thing that can change,
 * all from one private instance. Furnish sets the lamps, wall, screens, fittings and furniture,
 * and registers each changeable thing under a name. The static paintings ask for those same names
 * and pass through Lens, so a name has to be changed in both places. Places are written in picture
 * coordinates from before Lens enlarges them, and whatever stands away from the back wall is
 * converted through the Stage first.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Round and dark like the inside of a drum. Eight screens show empty rooms, and one a red dot.</summary>
internal sealed class ControlRoom : Room
{
    /// <summary>
    /// Painting and hit areas can share these rectangles. They are measured before Lens is applied,
    /// so anything laid over the finished paintings has to go through Lens.On as well.
    /// </summary>
    public static readonly SKRect Shelf = new(276, 196, 496, 308), Terminal = new(466, 436, 562, 640),
        Drawer = new(462, 654, 566, 716), Shaft = new(1128, 672, 1272, 790),
        LockerDoor = new(1312, 316, 1478, 812), WardDoor = new(1546, 262, 1752, 862);

    private static readonly Material Shadow = Material.Tile.Of(new(52, 92, 104));

    /// <summary>The paint of the door that looks.</summary>
    internal static readonly Material Watchful = ClinicLight.Enamelled(new(176, 146, 92));

    /// <summary>The night watch sits near his screens.</summary>
    public static readonly Closer Lens = new(new(960, 440), 1.12f);

    /// <summary>
    /// Static initialisers run in the order they are written. Lens and View must stay above the
    /// paintings, which would otherwise read them while still unset.
    /// </summary>
    private static readonly ControlRoom View = new();
    public static Painting Ground { get; } = Lens.On(View.Background("control-room"));
    public static Painting Headphones { get; } = Lens.On(View.Part("headphones"));
    public static Painting DrawerOpen { get; } = Lens.On(View.Part("drawer-open"));
    public static Painting SoupListInTheDrawer { get; } = Lens.On(View.Part("soup-list-in-the-drawer"));
    public static Painting SlotsReady { get; } = Lens.On(View.Part("slots-ready"));
    public static Painting CardOnTheDesk { get; } = Lens.On(View.Part("card-on-the-desk"));
    public static Painting PlanOnTheComputer { get; } = Lens.On(View.Part("plan-on-the-computer"));
    public static Painting ShaftOpen { get; } = Lens.On(View.Part("shaft-open"));
    public static Painting ChairBelowTheShelf { get; } = Lens.On(View.Part("chair-below-the-shelf"));
    public static Painting ChairOnTheLocker { get; } = Lens.On(View.Part("chair-on-the-locker"));
    public static Painting CaseBeforeTheDoor { get; } = Lens.On(View.Part("case-before-the-door"));
    public static Painting LockerOpen { get; } = Lens.On(View.Part("locker-open"));
    public static Painting CoatInTheLocker { get; } = Lens.On(View.Part("coat-in-the-locker"));
    public static Painting CoatAside { get; } = Lens.On(View.Part("coat-aside"));
    public static Painting EyeAsleep { get; } = Lens.On(View.Part("eye-asleep"));
    public static Painting WardDoorOpen { get; } = Lens.On(View.Part("ward-door-open"));
    /// <summary>
    /// The part's name differs from the property's here: Workplace registers it as
    /// "tied-telephone".
    /// </summary>
    public static Painting TelephoneFar { get; } = Lens.On(View.Part("tied-telephone"));
    public static Painting RecorderUnderItsCosy { get; } = Lens.On(View.Part("recorder-under-its-cosy"));

    /// <summary>
    /// Built anew at each call from the Stage, so a painter that needs it often should keep it in a
    /// local, as Walls does.
    /// </summary>
    private RoundWall Drum => new(Stage, 960, 820);

    protected override Stage Stage { get; } =
        new(Left: -200, Ceiling: -300, Right: 2120, Floor: 800) { Eye = new SKPoint(960, 440) };

    protected override Finish Finish { get; } = new(new SKColor(4, 22, 58), Contrast: 0.26f, Bloom: 0.7f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(156, 172, 188), new(146, 162, 182));
        s.Lamp(946, 270, 230, new(186, 246, 228), 0.9f, reach: 560, size: 260);
        s.Lamp(960, 560, 860, new(255, 214, 160), 0.5f, reach: 700, size: 160);
        s.Lamp(990, 590, 470, new(255, 186, 100), 0.9f, reach: 330, size: 60);         // on the desk
        s.Lamp(1480, 560, 640, new(255, 226, 190), 0.5f, reach: 420, size: 90);
        s.Lamp(380, 420, 420, new(255, 216, 160), 0.6f, reach: 420, size: 90);

        s.OnBack(Walls);
        for (var i = 0; i < 9; i++)
        {
            // A for loop has one variable for all its turns. Without this copy, a painter that
            // runs after the loop would see 9, and every screen would land in the empty place
            // right of the lower row.
            var number = i;
            s.OnBack(p => Monitor(p, number));
        }
        s.OnBack(p =>
        {
            HighShelf(p);
            Slots(p);
            Grille(p, Shaft);
            p.Hook(1206, 548, 16);
        });
        // The hook belongs to the background and the headphones are apart, so the hook stays on
        // the wall when they are gone.
        s.Apart("headphones",
            p => p.Put(Finds.Headphones, 1206, 638, 78, Footing.Hanging));
        s.Apart("drawer-open", p =>
        {
            p.Fill(Drawer.Shrink(4), new(20, 30, 44), 4);
            // The open front is 10 wider on each side than the closed drawer and lies about 30
            // lower, so it seems to have come forward. The dark inside shows only in the strip
            // above it.
            p.Form(new SKRect(Drawer.Left - 10, Drawer.Top + 30, Drawer.Right + 10, Drawer.Bottom + 34),
                ClinicLight.Steel.Lit(0.1f), 5);
            p.Handle(Drawer.MidX, Drawer.Bottom + 4, 44, Material.Brass);
        });
        s.Apart("soup-list-in-the-drawer",
            p => p.Put(ClinicItems.SoupList with { Turn = -6 }, Drawer.MidX, Drawer.Top + 46, 74, Footing.Lying));
        // Paints the very same slots over the amber ones, with green lamps. Using the one
        // rectangle keeps both states in line.
        s.Apart("slots-ready", p => TwoSlots(p, Terminal, new(120, 250, 160)));
        s.Apart("shaft-open", p =>
        {
            p.Fill(Shaft, new(12, 24, 40), 8);
            p.Hollow(Shaft, 26, 8);
            // The flap hangs from the lower edge: it starts 4 above the bottom of the shaft, at
            // 786, and reaches down to 826.
            p.Form(Paths.Rect(Shaft.Left + 4, Shaft.Bottom - 4, Shaft.Width - 8, 40), ClinicLight.Steel, 5);
            p.Later(q => q.Glow(Shaft.MidX, Shaft.MidY, 90, new(170, 220, 255), 0.35f));
        });
        Locker(s);
        Door(s);
        s.RagRug(new SKRect(660, 480, 1260, 800), new(50, 100, 98), new(146, 98, 62), new(40, 78, 88), new(148, 142, 118));
        s.ApartBehind("chair-below-the-shelf", () => s.Stand(new Prop(ClinicItems.StandingChair), At(420, 230), 230, 220));
        Workplace(s);
        // The plane at 150 lies 30 nearer to the viewer than the locker at 120, so the chair hangs
        // in front of its door.
        s.Apart("chair-on-the-locker",
            () => s.On(s.Stage.Facing(150), new SKRect(1180, 460, 1500, 860),
                p => p.Put(ClinicItems.FoldingChair with { Turn = -7 }, At(1386, 150), s.Stage.Floor - 6, 236, Footing.Hanging)));
        s.Apart("case-before-the-door", () => s.Stand(ClinicItems.MusicCase, At(1640, 190), 190, 106));
        s.Motes(new SKRect(300, 160, 1600, 900), 40, new(180, 250, 230));
    }

    /// <summary>The x of a place in the picture, at a distance from the back wall.</summary>
    private float At(float x, float z) => Stage.FromPicture(new SKRect(x, 0, x, 0), z).Left;

    /// <summary>
    /// Lays tiles in rings of 6 degrees by 60 units, from 72 degrees left to 72 right. Seventeen
    /// rows from -220 end at 800, the floor of the Stage.
    /// </summary>
    private void Walls(Painter p)
    {
        var drum = Drum;
        p.Fill(SKRect.Create(1920, 1080), new(22, 40, 58));
        for (var row = 0; row < 17; row++)
            for (var turn = -72; turn < 72; turn += 6)
            {
                var top = -220 + row * 60f;
                // Odd rows are turned by 3 degrees, half a tile, so the joints are staggered.
                // Leaving 0.2 degrees at either side and 2 units above and below keeps the dark
                // ground visible as grout.
                using var tile = drum.Field(turn + 0.2f + row % 2 * 3, turn + 5.8f + row % 2 * 3, top + 2, top + 58);
                p.Shape(tile,
                    Shadow.Lit(p.Dice(tile.Bounds).Between(-0.12f, 0.04f) - 0.26f * MathF.Pow(MathF.Abs(turn) / 72f, 2)),
                    depth: 0.3f);
                p.Raise(tile, 1.6f, 0.6f);
            }
        // The uppermost band, from 86 to 101, is also the rail from which Monitor hangs the
        // screens.
        foreach (var y in new[] { 86f, 470, 772 })
            using (var band = drum.Field(-72, 72, y, y + 15))
            {
                p.Shadow(band, 6, 0.6f);
                p.Blend(band, new SKPoint(0, band.Bounds.Top), new SKPoint(0, band.Bounds.Bottom),
                    ClinicLight.Mint.Color.Lit(0.1f), ClinicLight.Mint.Color.Lit(-0.5f));
            }
        Floor(p, drum);
    }

    /// <summary>Polished: the screens lie in it.</summary>
    private static void Floor(Painter p, RoundWall drum)
    {
        // Five radii as shares of the whole floor bound four rings. The outer rings are narrower.
        float[] rings = [0, 0.3f, 0.55f, 0.78f, 1];
        for (var ring = 0; ring < 4; ring++)
            for (var turn = -180; turn < 180; turn += 15)
                using (var slab = drum.Ring(turn, turn + 15, rings[ring], rings[ring + 1]))
                {
                    // Ring and slab number together make a chequered floor. Turn runs below zero,
                    // where the remainder can be -1, so the test is against 0 and not 1. The
                    // pattern also meets correctly behind, as slabs -12 and 11 differ in parity.
                    p.Shape(slab, ClinicLight.Slab.Lit((ring + turn / 15) % 2 == 0 ? -0.3f : -0.12f), depth: 0.1f);
                    p.Line(slab, new SKColor(12, 24, 40).Fade(0.7f), 2.4f);
                }
        // What is drawn later makes its own paths, because paths held by a using outside may be
        // disposed of by then.
        p.Later(q =>
        {
            using (var pool = Paths.Oval(new SKRect(420, 800, 1500, 1060)))
                q.SoftFill(pool, ClinicLight.Screen.Fade(0.16f), 60);
            // Stops before number 8, the red screen, which would otherwise leave a pale green
            // reflection.
            for (var i = 0; i < 8; i++)
            {
                var (x, y) = (PlaceOf(i).X, PlaceOf(i).Y);
                // The higher a screen hangs, the nearer its reflection lies: the upper row at y
                // 250 falls at about 948, the lower at 373 at about 872. Across, the reflections
                // spread from the middle by 1.18.
                var depth = 812 + (470 - y) * 0.62f;
                using var mirrored =
                    Paths.Oval(new SKRect(960 + (x - 960) * 1.18f - 50, depth - 22, 960 + (x - 960) * 1.18f + 50, depth + 34));
                q.SoftFill(mirrored, ClinicLight.Screen.Fade(0.24f), 14);
            }
        });
    }

    /// <summary>Five over four.</summary>
    private static SKPoint PlaceOf(int monitor) => monitor < 5 ? new(656 + monitor * 146, 250)
        : new(729 + (monitor - 5) * 146, 373);

    private static void Monitor(Painter p, int number)
    {
        var (x, y) = (PlaceOf(number).X, PlaceOf(number).Y);
        // The rod ends at 92, inside the rail. Lower screens sit half a step, 73, beside the upper
        // ones, so their rods pass through the gaps: rims of radius 67.1 at a pitch of 146 leave
        // almost 12, and a rod is 9 wide.
        p.Line(x, y - 60, x, 92, Material.Iron.Color, 9);          // all hang from one rail
        Screen(p, x, y, 66, number);
    }

    /// <summary>A round screen. The last one of nine shows a small bed in red light.</summary>
    internal static void Screen(Painter p, float x, float y, float radius, int number)
    {
        // Everything below is drawn around 0, 0 for a radius of 60 and scaled to the one asked
        // for. At 66 the factor is 1.1.
        using var place = p.At(x, y, 0, radius / 60);
        using (var rim = Paths.Circle(0, 0, 61))
            p.Shadow(rim, 8, 0.7f);
        p.Ball(0, 0, 61, Material.Brass.Lit(-0.1f));
        using var glass = Paths.Circle(0, 0, 50);
        var isRed = number == 8;
        if (isRed)
            p.Blend(glass, new SKPoint(0, -50), new SKPoint(0, 50), new(34, 42, 56), new(22, 28, 42));
        else
            p.Blend(glass, new SKPoint(0, -50), new SKPoint(0, 50), new(216, 255, 240), new(132, 212, 190));
        using (p.Inside(glass))
        {
            var line = isRed ? new SKColor(120, 70, 80) : new SKColor(60, 130, 122);
            // Shifts the far wall by -9, 0 or 9, depending on the number, so neighbouring rooms
            // look filmed from different sides.
            var lean = (number % 3 - 1) * 9;
            // A rectangle for the far wall, with four lines from its corners to the front. These
            // end outside the glass of radius 50 and rely on the clip around them.
            using (var corner = Paths.Parse($"M{-24 + lean} -22L{22 + lean} -22L{22 + lean} 16L{-24 + lean} 16Z"
                + $"M{-24 + lean} -22L-60 -54M{22 + lean} -22L60 -54M{-24 + lean} 16L-60 46M{22 + lean} 16L60 46"))
                p.Line(corner, line.Fade(0.75f), 2.6f);
            if (isRed)
            {
                // The bed and its lamp do not follow the lean, so the glow below has to keep the
                // lamp's own 22, -2.
                p.Fill(Paths.Rect(-16, 6, 30, 13), new(196, 110, 104), 3);
                p.Fill(Paths.Circle(22, -2, 7), ClinicLight.Red);
                p.Later(q => q.Glow(22, -2, 44, ClinicLight.Red, 1));
            }
            else if (number % 2 == 0)
            {
                p.Fill(Paths.Rect(-12 + lean, -16, 12, 20), line.Fade(0.35f));
            }
            else
            {
                p.Line(-30, -30 + number, -30, 20, line.Fade(0.5f), 3);
            }
            // Twenty faint lines, 5 apart, go over the picture last and lie on everything in it.
            for (var row = -48; row < 50; row += 5)
                p.Line(-50, row, 50, row, new SKColor(20, 60, 66).Fade(0.14f), 1.6f);
        }
        p.Shining(glass, isRed ? 0.85f : 0.92f);
        p.Hollow(glass, 8, 0.7f);
        if (!isRed)
            p.Later(q => q.Glow(0, 0, 110, ClinicLight.Screen, 0.22f));
    }

    private static void HighShelf(Painter p)
    {
        p.Form(new SKRect(Shelf.Left, Shelf.Bottom - 16, Shelf.Right, Shelf.Bottom), Material.Oak, 4);
        foreach (var x in new[] { Shelf.Left + 26, Shelf.Right - 38 })
            p.Form($"M{x} {Shelf.Bottom}L{x + 13} {Shelf.Bottom}L{x + 13} {Shelf.Bottom + 40}Z", Material.Brass, 2, 2);
        // One unit below the board's upper edge, so the books and the box overlap the wood and no
        // gap shows.
        var top = Shelf.Bottom - 15;
        p.Row(new SKRect(Shelf.Left + 10, top - 82, Shelf.Left + 84, top), 1);
        CardBox(p, new SKRect(Shelf.Left + 96, top - 58, Shelf.Left + 196, top));
    }

    internal static void CardBox(Painter p, SKRect r)
    {
        // Measures are hundredths of the width, so the box keeps its shape at any size. The height
        // is the caller's: below about 38 units the brass plate would hang out.
        var unit = r.Width / 100;
        // Cards go from back to front, each 5 further right and 2 lower, and stand out by 14, 12,
        // 10 and 8 units. The box is drawn afterwards and hides their lower ends, for which it
        // must be at least 32 units high.
        for (var i = 0; i < 4; i++)
            p.Form(Paths.Rect(r.Left + (10 + i * 5) * unit, r.Top - (14 - i * 2) * unit, 66 * unit, 40 * unit),
                Material.Parchment.Lit(-0.06f * i), 3 * unit);
        p.Form(r, Material.Oak.Lit(0.1f), 5 * unit);
        p.Plate(Paths.Rect(r.Left + 30 * unit, r.Top + 18 * unit, 40 * unit, 20 * unit), Material.Brass, 3 * unit, 1.5f * unit);
    }

    private static void Slots(Painter p)
    {
        TwoSlots(p, Terminal, new(255, 196, 96));
        // A negative Shrink widens, here by 5 on every side for a frame around the drawer.
        p.Plate(Drawer.Shrink(-5), ClinicLight.Steel.Lit(-0.2f), 6, 3);
        p.Drawer(Drawer, ClinicLight.Steel);
    }

    /// <summary>Slots for two people, far apart.</summary>
    private static void TwoSlots(Painter p, SKRect r, SKColor lamp)
    {
        // Widths and lamps follow the width of the plate, but the two slots are spread over its
        // height. On Terminal they begin at about 491 and 585, each with its lamp some 25 above.
        var unit = r.Width / 100;
        p.Plate(r, ClinicLight.Steel, 9 * unit, 4 * unit);
        for (var i = 0; i < 2; i++)
        {
            var y = r.Top + r.Height * (0.27f + i * 0.46f);
            p.Fill(Paths.Rect(r.Left + 14 * unit, y, 72 * unit, 11 * unit), Tone.Shade, 3 * unit);
            p.Ball(r.MidX, y - 26 * unit, 9 * unit, new(lamp.Lit(-0.08f), Grain.None, Gloss: 0.5f));
            p.Later(q => q.Glow(r.MidX, y - 26 * unit, 36 * unit, lamp, 0.5f));
        }
    }

    /// <summary>A grille with a flap.</summary>
    internal static void Grille(Painter p, SKRect r)
    {
        // The frame grows with the width of the opening. For Shaft, 144 wide, it stands out 8.64
        // on each side.
        p.Plate(r.Shrink(-r.Width * 0.06f), ClinicLight.Steel.Lit(-0.16f), r.Width * 0.06f, r.Width * 0.03f);
        p.Fill(r, new(14, 28, 44), 6);
        p.Slats(r, ClinicLight.Steel, r.Height / 7);
    }

    /// <summary>
    /// The closed locker always stands in the room; the open one and the two coats are parts that
    /// take the same place. Both lockers must keep the same rectangle and depth, or the door would
    /// jump.
    /// </summary>
    private void Locker(Scenery s)
    {
        const float z = 120;
        // The picture rectangle is converted to the locker's depth, and its lower edge is then set
        // on the floor.
        var r = s.Stage.FromPicture(LockerDoor, z) with { Bottom = s.Stage.Floor };
        s.StandIn(LockerDoor, ClinicClay.Locker(isOpen: false), -14);
        s.Apart("locker-open", () => s.StandIn(LockerDoor, ClinicClay.Locker(isOpen: true), -14));
        // The same coat in two states: hanging 8 left of the middle at full width, or pushed 36 to
        // the right and squeezed to half.
        foreach (var (name, aside, width) in new[] { ("coat-in-the-locker", -8f, 1f), ("coat-aside", 36, 0.5f) })
            s.Apart(name, () => s.On(s.Stage.Facing(z + 2), r.Shrink(-60), p =>
            {
                // The coat is put at x 0 because this matrix moves it to its place. Scaling
                // therefore works around the coat's own middle and does not shift it.
                using (p.In(SKMatrix.CreateScaleTranslation(width, 1, r.MidX + aside, 0)))
                    p.Put(new Prop(Clothes.Coat(new(new(96, 124, 132), Grain.Cloth))), 0, r.Top + 312, 250, Footing.Hanging);
            }));
    }

    /// <summary>
    /// The frame and the waking door are always there. Sleeping and open are separate parts, and
    /// the open one repaints the whole doorway with the room beyond it.
    /// </summary>
    private void Door(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(new SKRect(WardDoor.Left - 24, WardDoor.Top - 24, WardDoor.Right + 24, WardDoor.Bottom + 4),
                ClinicLight.Steel.Lit(-0.24f), 10, 5);
        });
        s.HangIn(WardDoor, ClinicClay.EyeDoor(isAsleep: false), 6);
        s.Apart("eye-asleep", () => s.HangIn(WardDoor, ClinicClay.EyeDoor(isAsleep: true), 6));
        s.Apart("ward-door-open", p =>
        {
            using var way = Paths.Box(WardDoor);
            p.Blend(way, new SKPoint(0, WardDoor.Top), new SKPoint(0, WardDoor.Bottom), new(74, 104, 158),
                new(186, 214, 236), new(82, 112, 160));
            // Floor lines run from 66 apart at the threshold to 30 apart further in, which gives
            // depth. The first begins 60 left of the doorway, so they need the clip.
            using (p.Inside(way))
                for (var i = 0; i < 5; i++)
                    p.Line(Paths.Parse($"M{WardDoor.Left - 60 + i * 66} {WardDoor.Bottom}"
                        + $"L{WardDoor.Left + 40 + i * 30} {WardDoor.Bottom - 170}"),
                        new SKColor(240, 250, 255).Fade(0.6f), 16);
            p.Fill(Paths.Circle(WardDoor.MidX + 10, WardDoor.MidY + 96, 9), ClinicLight.Red);
            p.Shining(way, 0.85f);
            p.Hollow(way, 18);
            // The opened door seen from its edge, a strip of 36 in the colour of its face.
            p.Form(new SKRect(WardDoor.Right - 36, WardDoor.Top, WardDoor.Right, WardDoor.Bottom), Watchful,
                5, upright: true);
            p.Later(q =>
            {
                // Has to share its centre with the red dot painted above.
                q.Glow(WardDoor.MidX + 10, WardDoor.MidY + 96, 60, ClinicLight.Red, 0.9f);
                q.Glow(WardDoor.MidX, WardDoor.MidY, 260, new(150, 190, 255), 0.3f);
            });
        });
    }

    /// <summary>A desk with a warm lamp: something under a cosy, a computer, and a telephone that is tied to a pillow.</summary>
    private void Workplace(Scenery s)
    {
        // Distance from the back wall; larger is nearer to the viewer. Things on the desk are
        // given as offsets from it: lamps 44 behind, the card 20 before.
        const float z = 428, centimetre = 1.72f;
        // The height of the desk top, at the same scale as the desk itself. If the scale changed
        // in only one of them, all that lies here would float or sink.
        var on = s.Stage.Floor - ClinicFittings.DeskHigh * centimetre;
        s.Furnish(ControlDesk.Whole, At(838, z), z, centimetre: centimetre);
        s.PutIn(Furniture.JointedLamp, At(1046, z - 44), on, z - 44, 2.5f, turned: 200);
        s.OnBack(p => p.Later(q => q.Glow(1016, 650, 240, new(255, 180, 100), 0.6f)));
        s.PutIn(ControlDesk.Computer(knowsThePlan: false), At(858, z), on, z, 3.9f, turned: 8);
        // Same place, size and turn as the computer above, so only the screen seems to change.
        s.Apart("plan-on-the-computer",
            () => s.PutIn(ControlDesk.Computer(knowsThePlan: true), At(858, z), on, z, 3.9f, turned: 8));
        s.Apart("card-on-the-desk", () => s.Lay(ClinicItems.PorterCard with { Turn = 12 }, At(776, z), z + 20, 29, on));
        s.Apart("tied-telephone", () => s.Stand(new Prop(TiedTelephone), At(1024, z), z + 10, 65, on));
        s.PutIn(ControlDesk.NightLamp, At(602, z - 44), on, z - 44, 2.4f);
        s.PutIn(Finds.Mug, At(722, z + 16), on, z + 16, 1.7f, -20);
        s.Apart("recorder-under-its-cosy", () => s.Stand(new Prop(Cosy), At(666, z), z, 88, on));
        s.Furnish(Furniture.SwivelChair, At(310, 530), 530, 214, 1.6f);
    }

    /// <summary>Somebody has knitted it for a case.</summary>
    internal static Sculpture Cosy { get; } = new(c =>
    {
        const float high = 27, wide = 19;
        Material straw = Makings.Cloth(new(214, 190, 134)), green = Makings.Cloth(new(74, 138, 128));
        // A dark core, 1 smaller all round, shows between the stitches where one would otherwise
        // look through.
        c.Ball(straw.Lit(-0.4f), new(0, 0, 0), new Vector3(wide - 1, high - 1, wide * 0.62f - 1));
        // 27 / 2.8 gives 9 whole rows.
        var rows = (int)(high / 2.8f);
        for (var row = 0; row < rows; row++)
        {
            // The half width of a dome at this height, as a share of the full one. Row 0 has
            // almost 1 and row 8 about 0.36. Adding 0.4 keeps row below rows, so the root never
            // reaches zero.
            var share = MathF.Sqrt(1 - MathF.Pow((row + 0.4f) / rows, 2));
            // Stitches get fewer towards the top, from 17 in the lowest row to 7 in the highest,
            // as i runs up to and including count.
            var (y, count) = (-high * (row + 0.4f) / rows, Math.Max(6, (int)(share * 17)));
            for (var i = 0; i <= count; i++)          // only what looks at the viewer
            {
                // From -1.8 to 1.8 radians around the front, a little more than half the way
                // round.
                var (sin, cos) = MathF.SinCos((i / (float)count - 0.5f) * 3.6f);
                c.Ball(row % 5 is 1 or 2 ? green : straw.Lit(i % 2 * 0.05f),
                    new(sin * wide * share, y, cos * wide * 0.62f * share), new Vector3(2.5f, 1.9f, 1.5f));
            }
        }
        // Up is negative, so this takes away the lower half of the core and leaves a flat foot.
        c.CutBelow(0);
        // The bobble: 2.4 radians between balls scatter them around, and their heights run from
        // -31 to -27.
        for (var i = 0; i < 12; i++)
            c.Ball(green.Lit(i % 3 * 0.06f),
                new(MathF.Sin(i * 2.4f) * 2.2f, -high - 2 + i % 5 - 2, MathF.Cos(i * 2.4f) * 2.2f), 1.5f);
    });

    /// <summary>It may ring, but softly.</summary>
    private static readonly Sculpture TiedTelephone = new(c =>
    {
        using (c.At(0, 0, 0, scale: 0.9f))
            c.Put(WardThings.Pillow);
        using (c.At(1, -5, 0, turn: -10, scale: 1.05f))
            c.Put(Finds.Telephone);
        // Each band rises from the front of the pillow, crosses the telephone at its highest point
        // and goes down behind it.
        foreach (var x in new[] { -8f, 9 })
            c.Bend(Makings.Cloth(new(204, 168, 104)), 0.9f, 0.9f, 0, new(x, -1, 13), new(x, -14, 11),
                new(x + 1, -23, 2), new(x, -14, -10));
    });
}
