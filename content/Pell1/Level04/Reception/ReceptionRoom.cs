/*
 * Paints the reception in two states, today and on its opening day, chosen by isLongAgo. The
 * static View gives today's background and the loose parts, such as shutter, cloth and bag, which
 * can be shown, hidden or moved on their own; a second room gives the picture of the past. Furnish
 * sets the light, then goes from shell and wall through the bay to the counter and the things in
 * front, calling the painters and sculptures below. Stage.FromPicture turns picture coordinates
 * into those of a plane at some depth, which keeps painted things under their click areas.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Red plush and gold leaf under a dome of glass. The noon sun falls on a round carpet, and nobody is at the
/// desk.</summary>
/// <param name="isLongAgo">The day on which it opened. Somebody was at the desk.</param>
internal sealed class ReceptionRoom(bool isLongAgo = false) : Room
{
    /// <summary>
    /// Depth counts towards the viewer: the counter stands 200 in front of the wall at 0, and the
    /// back of the bay lies 84 behind it.
    /// </summary>
    private const float Floor = 800, CounterZ = 200, BayZ = -84;

    public static readonly SKRect Bay = new(764, 214, 1396, 620), Picture = new(530, 196, 722, 434);
    private static readonly SKRect Door = new(1492, 262, 1702, Floor);
    /// <summary>
    /// Both lie in flat planes, so their Y is depth and not height. That is why the sun lamp takes
    /// Dome.Y as its third figure.
    /// </summary>
    private static readonly SKPoint Dome = new(1000, 330), Carpet = new(1000, 420);
    private static readonly SKColor Sun = new(255, 226, 158), Outside = new(196, 220, 255);

    /// <summary>
    /// Has to stand above the paintings taken from it, since static initialisers run in the order
    /// written. The name of each part must match an Apart in Furnish or in a method that it calls.
    /// </summary>
    private static readonly ReceptionRoom View = new();
    public static Painting Ground { get; } = View.Background("reception");
    public static Painting Shutter { get; } = View.Part("reception-shutter");
    public static Painting ShutterBox { get; } = View.Part("reception-shutter-box");
    public static Painting Cloth { get; } = View.Part("reception-cloth");
    /// <summary>On the picture below the cloth.</summary>
    public static Painting Dust { get; } = View.Part("reception-dust");
    /// <summary>The brooms behind the key rack.</summary>
    public static Painting RackOpen { get; } = View.Part("reception-rack-open");
    public static Painting CardsOpen { get; } = View.Part("reception-cards-open");
    public static Painting BagShut { get; } = View.Part("reception-bag-shut");
    public static Painting BagOpen { get; } = View.Part("reception-bag-open");
    /// <summary>
    /// The past is painted whole by a room of its own. The present needs Ground and Cloth, because
    /// the cloth is a loose part and the background alone would show the picture bare.
    /// </summary>
    public static ThenAndNow ThenAndNow { get; } = new("reception", new(240, 30), 1240,
        [new ReceptionRoom(isLongAgo: true).Background("reception-long-ago")], [Ground, Cloth]);

    protected override Stage Stage { get; } =
        new(Left: 250, Ceiling: 128, Right: 1760, Floor: Floor) { Eye = new SKPoint(1000, 410) };

    protected override Finish Finish { get; } =
        new(new SKColor(92, 20, 48), Contrast: 0.26f, Bloom: 0.5f, Corners: 0.6f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(118, 98, 122), new(108, 86, 108));
        s.Lamp(1000, 380, 860, new(255, 226, 190), 0.6f, reach: 420, size: 90);
        s.Lamp(Dome.X, 150, Dome.Y, Sun, 1.7f, reach: 460, size: 160);
        s.Lamp(300, 480, 260, Outside, 0.55f, reach: 280, size: 80);
        s.Lamp(1080, 250, -20, new(255, 206, 136), 0.5f, reach: 260, size: 40);

        Shell(s);
        RevolvingDoor(s);
        s.OnBack(WallOfSilk);
        BehindTheCounter(s);
        s.Apart("reception-shutter",
            () => s.OnBack(p =>
            {
                p.Slats(Bay with { Top = Bay.Top + 14, Bottom = 588 }, new(new(44, 98, 92), Grain.Metal, 1, 0.3f, 0.4f), 24);
                Crown(p, Bay.MidX, 402, 7, HotelMaterials.Gold.Color.Fade(0.9f));
                var gap = new SKRect(Bay.Left + 8, 579, Bay.Right - 8, 587);          // behind it somebody has left the light on
                p.Fill(gap, new(255, 232, 176));
                p.Shining(Paths.Box(gap));
                p.Later(q => q.SoftFill(Paths.Box(gap.Shrink(0, -6)), new SKColor(255, 206, 120).Fade(0.5f), 8));
            }));
        // Kept apart from the shutter, so that the box stays on the wall when the shutter goes up.
        s.Apart("reception-shutter-box", () => s.OnBack(p => p.RollerBox(Bay with { Bottom = 560 }, HotelMaterials.Gold)));
        s.Apart("reception-dust", () => s.OnBack(p =>
        {
            // The frame is 20 wide, so shrinking by 20 keeps the dust on the glass. With an alpha
            // of 246 to 250 out of 255 it all but hides the photo.
            var glass = Picture.Shrink(20);
            p.Blend(glass, new(176, 160, 142, 246), new(150, 134, 122, 250));
            p.Dust(glass, 1);
        }));
        s.Apart("reception-cloth", () => s.OnBack(p =>
        {
            // 4 larger than the frame on each side, or gold would show round the edge.
            DeskThings.Cloth(p, Picture.Shrink(-4));
            DeskThings.Cord(p, Picture.Shrink(-4));
        }));
        Counter(s);
        s.Stand(new Prop(isLongAgo ? BareTrolley : Trolley), 516, 330, 306);
        foreach (var (name, isOpen) in new[] { ("reception-bag-shut", false), ("reception-bag-open", true) })
            s.Apart(name, () => s.PutIn(ToiletBag.InRoom(isOpen), 480, 624, 336, 1.5f, 8));
        if (isLongAgo)
            s.PutIn(Animals.Poodle, 516, Floor - 22, 336, 2.6f, 30);
        s.PutIn(Critter.GreyCat.SittingAnd(asleep: true), 1246, Floor, 396, 2.5f, -28);          // where the sun is, there is the cat
        Sunbeams(s);
        s.Lamp(1330, 330, 1060, new(255, 236, 200), 1.3f, reach: 300, size: 80);
        // Reaches to x 2090 and y 1230, beyond the right wall at 1760 and the floor line at 800.
        // The flowers are close to the eye, hence the blur.
        s.OutOfFocus(1.2f, () => s.StandIn(new SKRect(1684, 420, 2090, 1230), Flowers, 20));
        s.Motes(new SKRect(560, 140, 1440, 960), 110, Sun);
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) =>
        {
            // Tiles of 91 on a grid of 92 leave a joint of 1. Seventeen of them make 1564, enough
            // for the 1510 between the walls.
            for (var x = 0; x < 17; x++)
                for (var z = 0; z < 9; z++)
                    p.Shape(Paths.Rect(r.Left + x * 92, z * 92, 91, 91),
                        (x + z) % 2 == 0 ? HotelMaterials.PaleMarble : HotelMaterials.RedMarble, 0, depth: 0.2f);
            RoundCarpet(p);
        });
        s.Ceiling((p, r) =>
        {
            p.Shape(r, HotelMaterials.PaleMarble.Lit(-0.12f), depth: 0.2f);
            for (var i = 0; i < 9; i++)
                p.Line(r.Left + i * 190, 0, r.Left + i * 190, 700, HotelMaterials.Gold.Color, 12);
            GlassDome(p);
        });
        s.Walls((p, r) =>
        {
            p.Papered(r, HotelMaterials.Silk, 74);
            p.Wainscot(new SKRect(r.Left, 618, r.Right, r.Bottom), HotelMaterials.Mahogany, 150);
            // Runs from 606 to 624 and covers the seam at 618, where silk and wainscot meet.
            p.Moulding(new SKRect(r.Left, 606, r.Right, 624), HotelMaterials.Gold);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 34), HotelMaterials.Gold);
        });
    }

    private static void GlassDome(Painter p)
    {
        using var rim = Paths.Oval(Paths.Rect(Dome.X - 390, Dome.Y - 270, 780, 540));
        using var glass = Paths.Oval(Paths.Rect(Dome.X - 362, Dome.Y - 246, 724, 492));
        p.Form(rim, HotelMaterials.Gold, 8);
        p.Blend(glass, new SKPoint(0, 80), new SKPoint(0, 560), new(255, 246, 214), new(255, 232, 168), new(206, 230, 255));
        p.Shining(glass);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            // The ribs run to 366 and 250, which is 4 past the glass, so that their ends lie on
            // the rim and leave no gap.
            p.Line(Dome.X, Dome.Y, Dome.X + cos * 366, Dome.Y + sin * 250, HotelMaterials.Gold.Color.Lit(-0.35f), 9);
        }
        foreach (var share in new[] { 0.34f, 0.68f })
            using (var ring = Paths.Oval(Paths.Rect(Dome.X - 362 * share, Dome.Y - 246 * share, 724 * share, 492 * share)))
                p.Line(ring, HotelMaterials.Gold.Color.Lit(-0.35f), 8);
    }

    private static void RoundCarpet(Painter p)
    {
        foreach (var (share, m) in new[] { (1f, HotelMaterials.Gold), (0.97f, HotelMaterials.Plush), (0.8f, HotelMaterials.Gold),
            (0.78f, HotelMaterials.Plush.Lit(-0.3f)), (0.6f, HotelMaterials.Gold), (0.585f, HotelMaterials.Plush.Lit(0.06f)) })
            using (var ring = Paths.Oval(Paths.Rect(Carpet.X - 400 * share, Carpet.Y - 176 * share, 800 * share, 352 * share)))
                p.Shape(ring, m with { Gloss = 0, Grain = Grain.Cloth }, depth: 0);
        for (var i = 0; i < 24; i++)
        {
            // 276 of 400 is 0.69, which puts the dots in the dark band between 0.6 and 0.78.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            using var leaf = Paths.Circle(Carpet.X + cos * 276, Carpet.Y + sin * 121, 13);
            p.Fill(leaf, HotelMaterials.Gold.Color.Fade(0.8f));
        }
        Crown(p, Carpet.X, Carpet.Y, 5, HotelMaterials.Gold.Color.Fade(0.85f));
        p.Later(DomeOnCarpet);
    }

    /// <summary>The sun lays the dome on the floor, ribs and all.</summary>
    private static void DomeOnCarpet(Painter p)
    {
        // Pairs of inner and outer edge, which is why the loop goes in twos. The gaps, 0.32 to
        // 0.36 and 0.66 to 0.7, are the shadows of the dome's rings at 0.34 and 0.68.
        float[] rings = [0.05f, 0.32f, 0.36f, 0.66f, 0.7f, 1];
        for (var ring = 0; ring < 6; ring += 2)
            for (var i = 0; i < 16; i++)
            {
                // Here turn goes from 0 to 1 across one of the sixteen panes, and share from the
                // middle to the edge. The 60 and 16 push the light off the centre of the carpet,
                // as a slanting sun does.
                SKPoint At(float turn, float share)
                {
                    var (sin, cos) = MathF.SinCos((i + turn) * MathF.Tau / 16);
                    return new(Carpet.X + 60 + cos * 360 * share, Carpet.Y + 16 + sin * 168 * share);
                }
                // The same turn covers more ground further out. Dividing by the outer edge keeps
                // the rib's shadow equally wide there: 0.03 at share 1 and about 0.094 at share
                // 0.32, which times 0.32 is 0.03 again.
                var gap = 0.03f / rings[ring + 1];
                // Out along the inner edge and back along the outer one, or the outline would
                // cross itself. The points at 0.5 bend the pane to follow the curve.
                using var pane = Paths.Polygon(At(gap, rings[ring]), At(0.5f, rings[ring]), At(1 - gap, rings[ring]), At(1 - gap, rings[ring + 1]), At(0.5f, rings[ring + 1]), At(gap, rings[ring + 1]));
                p.SoftFill(pane, Sun.Fade(0.36f), 2);
            }
    }

    /// <summary>The same as on the counter, flat.</summary>
    private static void Crown(Painter p, float x, float y, float size, SKColor colour)
    {
        using var place = p.At(x, y, 0, size);
        p.Fill(Paths.Parse("M-12 8L-14 -6L-7 0L0 -10L7 0L14 -6L12 8Z"), colour);
        foreach (var at in new[] { -14f, 0, 14 })
            p.Fill(Paths.Circle(at, at == 0 ? -12.4f : -8.4f, 1.7f), colour);
    }

    /// <summary>Glass and brass, and the white light of the square in it.</summary>
    private static void RevolvingDoor(Scenery s) => s.On(s.Stage.LeftWall, new SKRect(20, 180, 420, Floor), p =>
    {
        var r = new SKRect(70, 250, 350, Floor);
        p.Form(r.Shrink(-16, -26), HotelMaterials.Mahogany, 6);
        p.Blend(r, new(232, 242, 255), new(178, 206, 244), new(250, 232, 206));
        using (var glass = Paths.Box(r))
            p.Shining(glass, 0.95f);
        foreach (var x in new[] { r.Left, r.Left + 74, r.MidX - 9, r.Right - 92, r.Right - 18 })
            p.Form(Paths.Rect(x, r.Top, 18, r.Height), HotelMaterials.Gold, 4, upright: true);
        foreach (var y in new[] { r.Top, r.Top + 330, r.Bottom - 40 })
            p.Form(Paths.Rect(r.Left, y, r.Width, 18), HotelMaterials.Gold, 4);
        p.Later(q => q.Glow(r.MidX, r.MidY, 380, Outside, 0.28f));
    });

    private void WallOfSilk(Painter p)
    {
        // The pillars end at 162 + 444 = 606, where the gold moulding starts. They stand beside
        // the picture, the bay and the door.
        foreach (var x in new[] { 470f, 742, 1396, 1446, 1712 })
        {
            p.Form(Paths.Rect(x - 11, 162, 22, 444), HotelMaterials.Gold.Lit(-0.04f), 4, upright: true);
            p.Form(Paths.Rect(x - 17, 162, 34, 20), HotelMaterials.Gold, 5);
        }
        if (isLongAgo)
            p.PutAt(Furniture.SunMirror, Picture.MidX, Picture.MidY + 90, 3, Footing.Hanging);
        else
            DeskThings.Photo(p, p.Frame(Picture, HotelMaterials.Gold, 20));
        SwingDoor(p);
    }

    /// <summary>Behind its glass lies the green of the lift hall.</summary>
    private static void SwingDoor(Painter p)
    {
        p.Form(Door.Shrink(-14, -14) with { Bottom = Floor }, HotelMaterials.Gold.Lit(-0.1f), 6);
        p.Form(Door, HotelMaterials.Mahogany, 3, upright: true);
        foreach (var leaf in new[] { new SKRect(Door.Left + 6, Door.Top + 8, Door.MidX - 3, Door.Bottom),
            new SKRect(Door.MidX + 3, Door.Top + 8, Door.Right - 6, Door.Bottom) })
        {
            p.Form(leaf, HotelMaterials.Mahogany.Lit(0.08f), 4, upright: true);
            using var glass = Paths.Arch(new SKRect(leaf.Left + 16, leaf.Top + 24, leaf.Right - 16, leaf.Bottom - 120), 30);
            p.Blend(glass, new SKPoint(0, leaf.Top), new SKPoint(0, leaf.Bottom), new(66, 152, 116),
                new(150, 190, 110), new(32, 84, 74));
            p.Shining(glass, 0.8f);
            p.Hollow(glass, 12, 0.7f);
            p.Sink(glass, 3);
            p.Panel(new SKRect(leaf.Left + 16, leaf.Bottom - 100, leaf.Right - 16, leaf.Bottom - 20),
                HotelMaterials.Mahogany.Lit(0.1f), 6);
        }
        foreach (var x in new[] { Door.MidX - 15, Door.MidX + 8 })
            p.Form(Paths.Rect(x, 500, 7, 92), HotelMaterials.Gold.Lit(0.1f), 3, upright: true);
        // The plate with its slot and red light is centred at x 1446, on the pillar that
        // WallOfSilk painted just before.
        p.Plate(Paths.Rect(1424, 466, 44, 76), HotelMaterials.Gold, 6);
        p.Fill(Paths.Rect(1431, 496, 30, 6), Tone.Shade, 2);
        p.Ball(1446, 524, 5, new(new(236, 84, 64), Grain.None));
        p.Later(q => q.Glow(1446, 524, 26, new(255, 90, 60), 0.7f));
    }

    /// <summary>Keys, a computer, cards and a press, in warm lamplight.</summary>
    private void BehindTheCounter(Scenery s)
    {
        s.OnBack(p => p.Plate(Bay.Shrink(-18, -18), HotelMaterials.Gold, 8, 4));
        s.Recess(Bay, 0, 90, HotelMaterials.Mahogany, () =>
        {
            s.On(Stage.Facing(BayZ), Bay, p =>
            {
                p.Shape(Bay, HotelMaterials.Mahogany.Lit(-0.06f), depth: 0.3f);
                p.Hollow(Bay, 40, strength: 0.7f);
                // FromPicture finds the place on the back wall that is seen at 776 to 976 by 236
                // to 436. AtKeyRack has its click area there, so change both together.
                DeskThings.KeyRack(p, Stage.FromPicture(new SKRect(776, 236, 976, 436), BayZ), hasKeys: true);
                // Unlike a for loop, foreach gives each turn an x of its own, so a glow that is
                // drawn later still finds its lamp.
                foreach (var x in new[] { 1020f, 1190 })
                {
                    p.Form(Paths.Rect(x - 8, 262, 16, 44), HotelMaterials.Gold, 4);
                    using var shade = Paths.Parse("M-16 -30L16 -30L30 6L-30 6Z", x, 268);
                    p.Fill(shade, new(255, 214, 142));
                    p.Shining(shade);
                    p.Later(q => q.Glow(x, 256, 120, new(255, 196, 110), 0.55f));
                }
            });
            s.Add(new Box(new SKRect(Bay.Left, 562, Bay.Right, 640), -6, 80, HotelMaterials.Mahogany.Lit(0.1f)));
            if (isLongAgo)
                s.Stand(Finds.Typewriter, 1110, -40, 110, 562);
            else
                s.Stand(new Prop(DeskThings.Computer), 1110, -40, 158, 562);
            s.Stand(new Prop(DeskThings.CardCabinet(isOpen: false)), 1308, -70, 208, 458);
            s.Add(new Box(new SKRect(1222, 458, 1394, 466), -30, 50, HotelMaterials.Gold));
            s.Stand(new Prop(DeskThings.CardPress), 1304, -36, 90, 562);
        });
        s.Apart("reception-rack-open", () => s.On(Stage.Facing(BayZ), Bay, p =>
        {
            var r = Stage.FromPicture(new SKRect(776, 236, 976, 436), BayZ);
            // At a scale of r.Width / 858, a stretch of the close-up 858 wide fills this place.
            // The offsets 0.234 and 0.014 skip about 201 units at the left and 12 at the top, so
            // the cut shows 31 more on each side than the closed rack, which goes from 232 to
            // 1028.
            using (p.Inside(r))
                p.Copy(KeyRackView.Ground, r.Left - r.Width * 0.234f, r.Top - r.Width * 0.014f, r.Width / 858);
            p.Sink(r, 4);
        }));
        // Same place and size as the closed cabinet above. With other figures it would seem to
        // jump when it opens.
        s.Apart("reception-cards-open", () => s.Stand(new Prop(DeskThings.CardCabinet(isOpen: true)), 1308, -70, 208, 458));
    }

    private void Counter(Scenery s)
    {
        // The bottom goes in as 0 and is then replaced by Floor, since only the left, top and
        // right edges are looked up in the picture.
        var r = Stage.FromPicture(new SKRect(650, 606, 1436, 0), CounterZ) with { Bottom = Floor };
        if (isLongAgo)
            s.Furnish(Puppets.Watchman.Standing, 1000, 60, 0, 2.5f);
        s.Furnish(isLongAgo ? FirstCounter : CounterOfMarble, r.MidX, CounterZ - 34, centimetre: r.Width / 300);
        // Only the x of this rect counts. 712 is the middle of the bell's click area, 654 + 116 /
        // 2.
        s.Stand(isLongAgo ? YoungDirector : Finds.DeskBell, Stage.FromPicture(new SKRect(712, 0, 712, 0), CounterZ - 26).Left, CounterZ - 26, isLongAgo ? 84 : 52, r.Top - 15);
    }

    /// <summary>Fresh every day. Nobody has seen who brings them.</summary>
    private static Sculpture Flowers { get; } = new(c =>
    {
        var blue = Makings.Glaze(new(44, 96, 142));
        c.Turned(blue, "M0 0L13 0L11 -4C21 -16 21 -42 10 -56L14 -64L0 -64Z", 1);
        foreach (var (y, wide) in new[] { (-4f, 12f), (-56, 11) })
            c.Hoop(HotelMaterials.Gold, y, wide, 1.3f);
        for (var i = 0; i < 22; i++)
        {
            // 2.4 radians is about 137.5 degrees, the golden angle, which scatters the leaves all
            // round without rows.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Leaf(Makings.Glaze(new(70, 140, 88)).Lit(i % 3 * 0.08f - 0.1f), new(cos * 13, -66 - i % 4 * 9, sin * 13), 26, i * 137.5f, 0, cos * (66 - i % 4 * 12));
        }
        SKColor[] heads = [new(250, 234, 206), new(116, 162, 226), new(250, 182, 120), new(250, 234, 206), new(240, 140, 150)];
        for (var i = 0; i < 19; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The square root spreads the heads evenly over the round bunch; without it they would
            // crowd in the middle. It goes from 0.16 to 0.99, and the outer heads sit further
            // back.
            var aside = MathF.Sqrt((i + 0.5f) / 19);
            c.Blossom(Makings.Glaze(heads[i % 5]), Makings.Glaze(new(196, 126, 46)),
                new(cos * aside * 38, -98 + sin * aside * 30, 30 - aside * 22 + i % 3 * 2), 13 - i % 3 * 1.6f, 7, cos * aside * 34, sin * aside * 30);
        }
    });

    /// <summary>Five crowns, in case a guest forgets where he is.</summary>
    private static Sculpture CounterOfMarble { get; } = new(c => Counter(c, crowns: 5));

    /// <summary>The last crown came later. The hotel awarded it to itself.</summary>
    private static Sculpture FirstCounter { get; } = new(c => Counter(c, crowns: 4));

    /// <summary>A grouper begins small.</summary>
    private static Sculpture YoungDirector { get; } = new(c =>
    {
        var skin = Makings.Glaze(new(196, 132, 76));
        c.Ball(skin, new(0, -8, 0), new Vector3(4.6f, 2.8f, 1.8f));
        c.Cut(skin.Lit(-0.2f), "M3.6 -8L8 -11.4L8 -4.6Z", 0.8f, 0.3f);
        c.Cut(skin.Lit(-0.2f), "M-2 -10L0 -13L3 -10Z", 0.8f, 0.3f);
        c.Ball(Makings.White, new(-2.8f, -8.8f, 1.5f), 0.8f);
        c.Ball(Makings.Dark, new(-3, -8.8f, 2.1f), 0.4f);
        c.Turned(HotelMaterials.Gold, "M0 0L6 0L5 -1.6L0 -1.6Z", 0.3f);
        c.Turned(Material.Glass, "M0 -1.6L5 -1.6C11 -4 11.6 -13 6.6 -17L7.4 -18L0 -18Z", 0.3f);
    });

    private static void Counter(Clay c, int crowns)
    {
        var (wood, gold) = (HotelMaterials.Mahogany.Of(new(168, 82, 56)) with { Gloss = 0.2f }, new Material(new(232, 184, 96), Grain.None, Gloss: 0.5f));
        // Height 0 is the floor and up is negative: the marble top is centred at -100.4 and
        // reaches -103.7.
        c.Block(wood.Lit(-0.1f), new(0, -49, 0), new(296, 98, 24), 2);
        c.Block(gold, new(0, -4, 1), new(302, 8, 28), 2);
        c.Block(gold, new(0, -94, 1), new(300, 4, 26), 1.4f);
        c.Block(HotelMaterials.PaleMarble, new(0, -100.4f, 1), new(312, 6.6f, 34), 2.6f);
        for (var i = 0; i < 5; i++)
            using (c.At((i - 2) * 59, -50, 12))
            {
                c.Block(wood.Lit(-0.2f), default, new(53, 78, 2), 1.4f);
                c.Block(wood.Lit(0.08f), new(0, 0, 1), new(45, 70, 3), 2.2f);
                // Panels go from left to right, so with four crowns the one at the right end stays
                // plain.
                if (i >= crowns)
                    continue;
                c.Cut(gold, "M-12 8L-14 -6L-7 0L0 -10L7 0L14 -6L12 8Z", 8, 0.7f);
                foreach (var x in new[] { -14f, 0, 14 })
                    c.Ball(gold, new(x, x == 0 ? -11 : -7, 3.4f), 1.7f);
            }
        // Five panels take six rods. The 2.5 in place of 2 puts them beside the panels, from
        // -147.5 to 147.5.
        for (var i = 0; i < 6; i++)
            c.Rod(gold, 2.2f, 2.2f, 0, new((i - 2.5f) * 59, -8, 13), new((i - 2.5f) * 59, -93, 13));
    }

    /// <summary>A birdcage of brass, piled high. On top lies a crocodile that was a toilet bag too soon.</summary>
    private static Figure Trolley { get; } = new(new SKRect(0, 0, 300, 420), p => PaintTrolley(p, isLaden: true));

    private static Figure BareTrolley { get; } = new(new SKRect(0, 0, 300, 420), p => PaintTrolley(p, isLaden: false));

    private static void PaintTrolley(Painter p, bool isLaden)
    {
        using (var bow = Paths.Parse("M22 380L22 120C22 40 80 12 150 12C220 12 278 40 278 120L278 380"))
        {
            p.Line(bow, HotelMaterials.Gold.Color.Lit(-0.5f), 15);
            p.Line(bow, HotelMaterials.Gold.Color.Lit(0.2f), 8);
        }
        p.Ball(150, 12, 12, HotelMaterials.Gold);
        // Comes after the bow and before the floor of the trolley. The trunk stands at 374 and the
        // plush starts at 372, so it covers the foot and the pile seems to rest in it.
        if (isLaden)
            Pile(p);
        p.Form(Paths.Rect(8, 372, 284, 22), HotelMaterials.Plush, 5);
        p.Form(Paths.Rect(4, 386, 292, 12), HotelMaterials.Gold, 5);
        foreach (var x in new[] { 36f, 264 })
        {
            p.Ball(x, 406, 14, new(new(52, 46, 56), Grain.None));
            p.Ball(x, 406, 6, HotelMaterials.Gold);
        }
    }

    private static void Pile(Painter p)
    {
        Lay(Luggage.Trunk, 150, 374, 220);
        Lay(Luggage.Suitcase, 138, 296, 196);
        Lay(Luggage.VanityCase, 96, 226, 104);
        // The first box is 54 high with its lid, and 226 - 54 = 172 is the foot of the second,
        // which stands on it.
        foreach (var (x, foot, color) in new[] { (202f, 226f, new SKColor(226, 150, 120)), (198, 172, new(112, 150, 176)) })
        {
            p.Form(Paths.Rect(x - 40, foot - 46, 80, 46), new(color, Grain.Paper), 4, upright: true);
            p.Form(Paths.Rect(x - 44, foot - 54, 88, 16), new(color.Lit(0.16f), Grain.Paper), 5);
        }

        void Lay(Figure piece, float x, float foot, float width)
        {
            // The width is given and the height follows, with foot as the line on which the piece
            // stands. Bounds.Left and Bounds.Top are not counted in, so a piece has to start at
            // (0, 0) to land where it should.
            var scale = width / piece.Bounds.Width;
            using var place = p.At(x - width / 2, foot - piece.Bounds.Height * scale, 0, scale);
            piece.Draw(p);
        }
    }

    private void Sunbeams(Scenery s) => s.InAir(p =>
    {
        using var paint =
            new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
        // Strong at the top and nearly gone at 1000. With Plus the colour is added to what lies
        // below, so the beams can only brighten it.
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 1000),
            [Sun.Fade(0.42f), Sun.Fade(0.2f), Sun.Fade(0.02f)], SKShaderTileMode.Clamp);
        foreach (var (top, width, foot, spread) in new[] { (730f, 90f, 560f, 170f), (890, 70, 820, 130),
            (1030, 100, 1050, 190), (1210, 70, 1330, 140) })
        {
            using var shaft = Paths.Polygon(new(top, -20), new(top + width, -20), new(foot + spread, 1000), new(foot, 1000));
            p.Canvas.DrawPath(shaft, paint);
        }
        p.Glow(1000, 930, 420, Sun, 0.2f);
    });
}
