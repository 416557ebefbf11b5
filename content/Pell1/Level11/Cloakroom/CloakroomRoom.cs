/*
 * Paints the cloakroom twice, once lit and once dark, and gives the scene loose pieces it can show
 * or hide over the lit picture. Both views run the same Furnish: lights first, then the shell,
 * then the furniture, with isLit choosing the lamps, the mirror and whether a changeable piece is
 * kept apart. A loose piece is found by name, so the string given to Movable, Apart or Named must
 * equal the one in the matching Part or Detail property. Hooks is shared by index with the coat
 * close-up and the coat puzzle, so its order binds them too.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Coats in a row, like guests who have fallen asleep standing. A mirror with bulbs doubles them, once there is
/// light.</summary>
internal sealed class CloakroomRoom(bool isLit) : Room
{
    private static readonly Material Plum = MuseumLight.Plum, Brass = Material.Brass,
        Wood = Material.Mahogany.Of(new(116, 60, 66));
    private static readonly SKColor Bulb = new(255, 226, 178), Glow = new(255, 64, 54);
    private static readonly SKRect Doors = new(1210, 346, 1502, 770);

    /// <summary>Loden, cape, oilskin and uniform: who owns which hook.</summary>
    internal static readonly (SKColor Cloth, string Sign)[] Hooks =
        [(new(74, 122, 84), "oak-leaf"), (new(196, 52, 58), "rose"), (new(236, 190, 66), "anchor"),
            (new(66, 98, 170), "pocket-watch")];

    /// <summary>
    /// Static initialisers run from top to bottom, so both views must be made before the properties
    /// below that call them; further down they would still be null at that moment. The materials
    /// and colours above are likewise ready before either view exists.
    /// </summary>
    private static readonly CloakroomRoom View = new(isLit: true), DarkCloakroomView = new(isLit: false);
    /// <summary>Coats that sleep standing.</summary>
    public static Painting Ground { get; } = View.Background("cloakroom");
    /// <summary>The same before there is light: a red dot in a keyhole.</summary>
    public static Painting InTheDark { get; } = DarkCloakroomView.Background("cloakroom-in-the-dark");
    /// <summary>
    /// Loose pieces come from the lit view, because in the dark one Movable paints its piece
    /// straight into the background and leaves nothing apart to fetch.
    /// </summary>
    public static Painting ShutDoubleDoor { get; } = View.Part("double-door");
    public static Painting SafeOpen { get; } = View.Part("safe-open");
    public static Painting HatOnTheShelf { get; } = View.Part("hat-on-the-shelf");
    public static Painting CoatsBeforeTheDoor { get; } = View.Part("coats-before-the-door");
    public static Painting CoatsOnTheirHooks { get; } = View.Part("coats-at-home");
    public static Painting BagOpen { get; } = View.Part("bag-open");
    public static Painting CoatOverTheStand { get; } = View.Part("coat-over-the-stand");
    public static Painting GreenDot { get; } = View.Part("green-dot");
    public static Painting Seat { get; } = View.Detail("seat");
    public static Painting HatBox { get; } = View.Part("hat-box");

    /// <summary>
    /// The floor at 770 is also the bottom of the double door and of the gap to the workshop, both
    /// written out as numbers; raise one and the others must follow.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 350, Ceiling: 24, Right: 1680, Floor: 770) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(new SKColor(70, 22, 80), Contrast: 0.16f, Bloom: 0.55f, Corners: 0.3f);

    protected override void Furnish(Scenery s)
    {
        if (isLit)
        {
            s.Ambient = (new(172, 142, 184), new(160, 130, 172));
            s.LightAll(new(255, 222, 226), 0.56f);
            s.Lamp(1018, 610, 250, Bulb, 1.9f, reach: 480, size: 70);
            s.Lamp(420, 240, 260, new(150, 140, 230), 0.4f, reach: 420, size: 80);
            s.Lamp(1080, 230, 760, Bulb, 0.9f, reach: 640, size: 120);
        }
        else
        {
            s.Ambient = (new(158, 130, 202), new(138, 112, 178));
            // This lamp shares the point 1420, 620 with the glow at the end of Furnish: the lamp
            // tints what is near, the glow draws the red dot itself. Move them together.
            s.Lamp(1420, 620, 70, Glow, 1.3f, reach: 200, size: 14);
            s.Lamp(270, 560, 340, new(170, 214, 190), 1, reach: 420, size: 60);
            s.Lamp(900, 240, 700, new(176, 176, 255), 0.5f, reach: 620, size: 140);
        }
        Shell(s);
        s.OnBack(p =>
        {
            p.Line(560, 352, 950, 352, Brass.Color, 9);
            SKColor[] cloth = [new(56, 44, 76), new(80, 60, 66), new(46, 56, 78)];
            // The turns come out as -2, 2, -2 and the coats hang at 594, 648 and 702, so
            // neighbours lean different ways.
            for (var i = 0; i < 3; i++)       // they sleep
                p.Put(new Prop(Coats.Of(cloth[i])) { Turn = i % 2 * 4 - 2 }, 594 + i * 54, 640,
                    288, Footing.Hanging);
            Founder.Portrait(p, Founder.InTheCloakroom, 16);
        });
        // The shut safe belongs to the background and the open one is laid over it later. Both
        // need the same place and depth, or the shut one would peep out from behind.
        s.PutIn(CloakroomPieces.Safe(isOpen: false), 845, 500, 10, hangs: true);
        s.Apart("safe-open", () => s.PutIn(CloakroomPieces.Safe(isOpen: true), 845, 500, 10, hangs: true));
        Hats(s);
        DoubleDoor(s);
        Furs(s);
        Counter(s);
        Mirror(s);
        UmbrellaStand(s);
        Reader(s);
        s.Furnish(Furniture.SeaChest.Whole(0), 1600, 120, turned: -24, centimetre: 1.9f);
        s.Rug(new SKRect(640, 250, 1330, 590), new(44, 84, 96), new(222, 176, 96), Prints.Star);
        // Only Left is read from the result, so the zeros in the rectangle do not matter: picture
        // position 1150 is turned into a place on the stage at depth 380. Seat and hat box both
        // use it, which keeps the box on its seat.
        var seat = s.Stage.FromPicture(new SKRect(1150, 0, 0, 0), 380).Left;
        s.Named("seat", () => s.Furnish(CloakroomPieces.Seat, seat, 380, centimetre: 1.8f));
        Movable(s, "hat-box", () => s.PutIn(CloakroomPieces.HatBox, seat, s.Stage.Floor, 380, 1.8f));
        s.Furnish(LeftBehind, s.Stage.FromPicture(new SKRect(420, 0, 0, 0), 470).Left, 470, turned: 24, centimetre: 2.7f);
        s.OnBack(p => p.PutAt(Coats.Of(new(84, 64, 120), weave: 0.2f).Seen(48), -40, 1290, 9, Footing.Free));
        if (isLit)
            s.Motes(new SKRect(380, 160, 1650, 900), 50, new(255, 230, 214));
        else
            s.InAir(p => p.Glow(1420, 620, 150, Glow, 0.8f));
    }

    /// <summary>Somebody wanted to leave, and then stayed for another clock.</summary>
    private static Sculpture LeftBehind { get; } = new(c =>
    {
        c.Put(Finds.Suitcase);
        c.Cover(new(below => below.Block(Wood, new(7, -22, 0), new(25, 10, 15), 2)), Makings.Cloth(new(206, 150, 84)), Makings.Cloth(new(134, 84, 60)), foot: -3, folds: 2);
        using (c.At(-34, 0, 12, -20))
            c.Put(Finds.Bowler);
    });

    /// <summary>In the dark nothing changes yet.</summary>
    private void Movable(Scenery s, string name, Action furnish)
    {
        // In the light the piece is left out of the background and can be fetched by its name. In
        // the dark it is painted where it stands, so the dark picture is whole by itself.
        if (isLit)
            s.Apart(name, furnish);
        else
            furnish();
    }

    private void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Chequered(r, 96, Material.Granite.Of(new(184, 160, 164)), Material.Granite.Of(new(100, 58, 96))));
        s.Ceiling((p, r) => p.Planks(r, Plum.Lit(-0.4f), 130));
        s.Walls((p, r) =>
        {
            p.Draped(new(r.Left, r.Top, r.Right, 650), Plum.Lit(0.02f));
            // The brass rail stops at 900 on a wall whose rectangle begins at 0, and runs the full
            // width on the others.
            p.Lay(new(c => c.Board(Brass, new(r.Left, 92, r.Left == 0 ? 900 : r.Right, 112), 0, 16, 8, lean: 0)));
            p.Panelled(new(r.Left, 628, r.Right, r.Bottom), Wood, 170);
        });
        s.On(s.Stage.LeftWall, new SKRect(30, 240, 340, 770), p =>
        {
            var gap = new SKRect(70, 330, 286, 770);
            // Negative shrinking makes the plate 16 wider and 18 higher on each side than the gap.
            // It is painted first, so the view through the gap covers its middle and only a frame
            // is left.
            p.Plate(gap.Shrink(-16, -18), Material.Iron.Of(new(116, 104, 126)), 4, 4);
            using var open = Paths.Box(gap);
            // The workshop picture is shrunk to 0.6 and shifted so that its point 1100, 900 meets
            // the middle of the gap's lower edge: 178 - 660 = -482 across and 770 - 540 = 230
            // down. The clip cuts off the rest.
            using (p.Inside(open))
                p.Copy(WorkshopRoom.Ground, gap.MidX - 1100 * 0.6f, gap.Bottom - 900 * 0.6f, 0.6f);
            p.Shining(open, 0.65f);
            p.Hollow(gap, 30);
        });
    }

    private void Hats(Scenery s)
    {
        s.Add(new Box(new SKRect(392, 300, 700, 314), 50, 50, Wood));
        s.On(s.Stage.Facing(30), new SKRect(380, 150, 730, 320), p =>
        {
            p.Put(Finds.TopHat, 440, 302, 74);
            p.Put(Founder.SunHat, 636, 304, 48);
        });
        // The bobble hat can be taken, so it is kept out of the background. Its plane at 34 lies a
        // little before the other hats at 30.
        Movable(s, "hat-on-the-shelf",
            () => s.On(s.Stage.Facing(34), new SKRect(380, 150, 730, 320),
                p => p.Put(new Prop(MuseumThings.BobbleHat), 534, 302, 74)));
    }

    private static void Furs(Scenery s) => s.On(s.Stage.Facing(70), new SKRect(330, 360, 600, 790), p =>
        p.Put(Coats.Of(new(74, 118, 122), isFur: true), 460, 752, 356, Footing.Hanging));

    private static void Counter(Scenery s)
    {
        // The counter's height times its scale gives top = 82.125, which lifts the bag from the
        // floor at 770 to 687.875. Another scale for the counter would leave the bag floating or
        // sunk.
        const float x = 850, z = 90, top = 36.5f * 2.25f;
        s.Furnish(CloakroomPieces.Counter, x, z);
        s.PutIn(CloakroomPieces.Bag(isOpen: false), x, s.Stage.Floor - top, z, turned: 10);
        // The open bag repeats the place and turn of the shut one, because it is laid over it.
        s.Apart("bag-open", () => s.PutIn(CloakroomPieces.Bag(isOpen: true), x, s.Stage.Floor - top, z, turned: 10));
    }

    /// <summary>It stands in the room and shows it once more.</summary>
    private void Mirror(Scenery s) => s.Furnish(CloakroomPieces.Mirror(isLit), 1028, 100, turned: -8, centimetre: 1.7f);

    /// <summary>Something stands below a coat.</summary>
    private void UmbrellaStand(Scenery s)
    {
        const float z = 170;
        // The picture rectangle is carried to depth 170 and its lower edge then set on the floor,
        // so the stand cannot hover through rounding or perspective. Its scale follows the width,
        // r.Width / 54.
        var r = s.Stage.FromPicture(new SKRect(574, 640, 690, 834), z) with { Bottom = s.Stage.Floor };
        s.Furnish(CloakroomPieces.UmbrellaStand, r.MidX, z - 20, 8, r.Width / 54);
        // The coat hangs in a plane at 173 while the stand is at 150, so it falls before the
        // stand. The area is widened by 70 and heightened by 260 on each side, since the coat is
        // 110 taller than r.
        Movable(s, "coat-over-the-stand", () => s.On(s.Stage.Facing(z + 3), r.Shrink(-70, -260), p =>
            p.Put(Coats.LeftOver, r.MidX, r.Bottom - 4,
                r.Height + 110, Footing.Hanging)));
    }

    /// <summary>Which handles point up.</summary>
    internal static readonly bool[] HandlesUp = [false, true, false, false, true];

    /// <summary>
    /// Entry i goes with HandlesUp[i]. Umbrella looks both up by one number, so the arrays need the
    /// same length, and a number outside 0 to 4 throws.
    /// </summary>
    internal static readonly SKColor[] Cloth = [new(84, 130, 190), new(206, 72, 76), new(232, 184, 84), new(96, 160, 120), new(170, 104, 176)];

    /// <summary>
    /// The umbrella is size * 200 high and its foot is set size * 100 below the middle, so it stays
    /// centred there whether upright or turned by 180.
    /// </summary>
    internal static void Umbrella(Painter p, int number, SKPoint middle, float size) =>
        p.Put(new Prop(MuseumClay.Umbrella(Cloth[number])) { Turn = HandlesUp[number] ? 0 : 180 }, middle.X, middle.Y + size * 100, size * 200, Footing.Free);

    private void DoubleDoor(Scenery s)
    {
        s.OnBack(p =>
        {
            using var open = Paths.Box(Doors);
            // The hall's point 960, 850 is brought to the middle of the threshold at scale 0.52:
            // 1356 - 499.2 = 856.8 across and 770 - 442 = 328 down.
            using (p.Inside(open))
                p.Copy(ClockHallRoom.Ground, Doors.MidX - 960 * 0.52f, Doors.Bottom - 850 * 0.52f, 0.52f);
            p.Fill(open, new SKColor(24, 26, 74).Fade(0.34f));       // so bright it is only for those who stand in it
            p.Shining(open, 0.3f);
            p.Hollow(Doors, 24);
        });
        s.PutIn(CloakroomPieces.DoorFrame, Doors.MidX, Doors.Bottom, 8, hangs: true);
        // The frame stays in the lit background and only the leaves come away, to uncover the hall
        // painted behind them. Both use the same point and depth so that they fit.
        Movable(s, "double-door", () => s.PutIn(CloakroomPieces.DoubleDoor, Doors.MidX, Doors.Bottom, 8, hangs: true));
        // The rail's ends are counted from the middle of the door and divided by 2.25 to get the
        // piece's own units: (1172 - 14 - 1356) / 2.25 = -88 and (1534 + 46 - 1356) / 2.25 is
        // about 99.6. They follow when the home hooks are moved.
        s.PutIn(CloakroomPieces.Rail((HomeLeft - 14 - Doors.MidX) / 2.25f, (HomeRight + 46 - Doors.MidX) / 2.25f), Doors.MidX, 219, Rail, hangs: true);
        Movable(s, "coats-before-the-door", () => HangingCoats(s, 72, 1246, 58));
        // These coats are set apart in both views, so neither background shows them on their own
        // hooks. The scene swaps them for the coats before the door.
        s.Apart("coats-at-home", () =>
        {
            CoatsAtHome(s, HomeLeft, 0);
            CoatsAtHome(s, HomeRight, 2);
        });
    }

    /// <summary>How far before the wall the ring of rail hangs, and where its outer hooks begin.</summary>
    private const float Rail = 60, HomeLeft = 1172, HomeRight = 1534;

    /// <summary>Two beside the door, seen from the side.</summary>
    private static void CoatsAtHome(Scenery s, float x, int first) =>
        s.On(s.Stage.Facing(Rail + 2), new SKRect(1040, 180, 1680, 720), p =>
    {
        // Takes two neighbours from Hooks, so first may be 2 at most. The calls with 0 and 2 hang
        // the coats at 1172, 1204, 1534 and 1566.
        for (var i = 0; i < 2; i++)
        {
            p.Line(x + i * 32, 219, x + i * 32, 284, Material.Steel.Color, 5);
            // The origin is moved to the hook before the width is halved, and the coat is then put
            // at 0. Halving first would also halve the distance from the picture's edge and pull
            // the coat off its hook.
            using (p.At(x + i * 32, 0))
            using (p.In(SKMatrix.CreateScale(0.5f, 1)))
                p.Put(new Prop(Coats.Of(Hooks[first + i].Cloth)), 0, 606, 330, Footing.Hanging);
        }
    });

    private static void HangingCoats(Scenery s, float z, float x, float step) =>
        s.On(s.Stage.Facing(z), new SKRect(1120, 200, 1640, 720), p =>
    {
        // With x = 1246 and step = 58 the coats hang at 1246, 1304, 1362 and 1420, across the
        // door.
        for (var i = 0; i < Hooks.Length; i++)
        {
            p.Line(x + i * step, 222, x + i * step, 272, Material.Steel.Color, 5);
            p.Put(new Prop(Coats.Of(Hooks[i].Cloth)), x + i * step, 652, 384, Footing.Hanging);
        }
    });

    private static void Reader(Scenery s)
    {
        var r = new SKRect(1610, 484, 1672, 596);
        s.OnBack(p =>
        {
            p.Plate(r, MuseumLight.Enamel, 8, 4);
            p.Fill(Paths.Rect(r.Left + 12, r.Top + 62, r.Width - 24, 9), Tone.Shade, 3);
            Dot(p, r.MidX, r.Top + 30, new(255, 74, 60));
        });
        // The green dot has the same centre and radius as the red one painted on the plate, so it
        // covers it fully when shown.
        s.Apart("green-dot", p => Dot(p, r.MidX, r.Top + 30, new(110, 236, 120)));
    }

    internal static void Dot(Painter p, float x, float y, SKColor colour, float radius = 9)
    {
        // The steel ball is a third larger and goes first, which leaves a rim: 12.15 against 9 at
        // the usual radius.
        p.Ball(x, y, radius * 1.35f, Material.Steel);
        p.Ball(x, y, radius, new(colour, Grain.None, Gloss: 0.5f));
        p.Shining(Paths.Circle(x, y, radius), 0.8f);
        // The halo, four times the radius, is put off until later, so it is not painted in turn
        // with the balls.
        p.Later(q => q.Glow(x, y, radius * 4, colour, 0.6f));
    }
}
