/*
 * Paints the round test room and the pieces that can be laid over it. Furnish sets the light, then
 * the shell and the door, then the furniture from corner to corner; what may come and go is put in
 * with Apart, under the name by which a Painting above asks for it through View.Part. A piece that
 * changes is placed with the same numbers as what it covers or belongs to, so such pairs have to
 * be changed together. Dorric is seen only as a shadow, which Shadow lays on the linen from a
 * dressed puppet.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>Round and low like the inside of a cake tin. One raspberry lamp hangs over a table that is laid for somebody very small.</summary>
internal sealed class TestRoom : Room
{
    /// <summary>
    /// Heights in the picture at which the wall begins and ends. Foot is also the floor of the
    /// Stage, so wall and floor meet without a gap.
    /// </summary>
    private const float Rim = 118, Foot = 716;

    private static readonly Material Tin = Material.Painted.Of(new(42, 104, 110)) with { Gloss = 0.4f };

    /// <summary>
    /// Static initialisers run in textual order: Tin is ready here, but the poses further down are
    /// not yet set while the paintings are being made. Furnish reads those poses, so it must not
    /// run before the initialisers are through.
    /// </summary>
    private static readonly TestRoom View = new();
    /// <summary>
    /// The names passed to Part have to match those in the Apart calls letter for letter, as no
    /// constant ties them together.
    /// </summary>
    public static Painting Ground { get; } = View.Background("test-room");
    public static Painting HangingLamp { get; } = View.Part("hanging-lamp");
    public static Painting BoxWithCockerel { get; } = View.Part("box-with-cockerel");
    public static Painting BarWithHisGlass { get; } = View.Part("bar-with-his-glass");
    public static Painting RegisterShut { get; } = View.Part("register-on-the-table");
    public static Painting JamTube { get; } = View.Part("jam-tube-in-the-rack");
    public static Painting SunShining { get; } = View.Part("sun-shining");
    public static Painting DorricStands { get; } = View.Part("dorric-stands");
    public static Painting DorricWaves { get; } = View.Part("dorric-waves");
    public static Painting DorricHushes { get; } = View.Part("dorric-hushes");

    // For the last words.
    public static Painting VelmiraWithTheNote { get; } = View.Part("velmira-with-the-note");
    public static Painting VelmiraIsTapped { get; } = View.Part("velmira-is-tapped");
    public static Painting ButtonOnTheLamp { get; } = View.Part("button-on-the-lamp");
    public static Painting ButtonLeaps { get; } = View.Part("button-leaps");
    public static Painting InspectorClimbs { get; } = View.Part("inspector-climbs");
    public static Painting DorricInSocks { get; } = View.Part("dorric-in-socks");
    public static Painting DorricWithInspector { get; } = View.Part("dorric-with-inspector");

    /// <summary>What lies behind a close-up: the room around that place of it, out of focus.</summary>
    public static void Behind(Painter p, float x, float y, float scale = 2.6f) =>
        p.BlurredAround(Ground, x, y, scale);

    /// <summary>
    /// Makes a new RoundWall at each read, which is why Shell keeps one in a local and passes it on
    /// to Floor.
    /// </summary>
    private RoundWall Wall => new(Stage, 960, 860);

    /// <summary>
    /// Reaches beyond the picture, which is 1920 wide, by 200 on either side; its middle, 960, is
    /// where the eye is.
    /// </summary>
    protected override Stage Stage { get; } = new(Left: -200, Ceiling: -300, Right: 2120, Floor: Foot) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(6, 26, 52), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.3f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(170, 206, 232), new(164, 188, 218));
        s.LightAll(new(214, 230, 250), 0.25f);
        s.Lamp(960, 470, 640, new(255, 146, 156), 0.9f, reach: 420, size: 60);
        s.Lamp(960, 250, 900, new(255, 190, 190), 0.5f, reach: 800, size: 160);
        s.Lamp(260, 560, 420, new(126, 178, 255), 0.5f, reach: 330, size: 80);
        s.Lamp(1010, 380, 1120, new(255, 206, 200), 0.62f, reach: 520, size: 140);

        // Shell fills the whole picture, so it has to come before the door, or it would paint the
        // door over.
        s.OnBack(Shell);
        s.OnBack(WayBack);
        Chairs(s);
        s.StandIn(new SKRect(396, 340, 584, 790), TestFurniture.Computer, 24);
        // Kept in a variable because the glow is measured from it: its centre is at x 695 and y
        // 250 + 140 = 390. Move the lamp by this rectangle and the light goes along.
        var sun = new SKRect(600, 250, 790, 780);
        s.StandIn(sun, TestFurniture.SunLamp, 22);
        s.Apart("sun-shining", p => p.Later(q =>
        {
            // Three glows round one centre, the widest the weakest, so the light falls off softly.
            foreach (var (radius, strength) in new[] { (60f, 1f), (130, 0.8f), (300, 0.4f) })
                q.Glow(sun.MidX, sun.Top + 140, radius, new(255, 226, 140), strength);
        }));
        InspectorsCorner(s);
        DorricsCorner(s);
        // TheTable works out its cloth from the same rectangle, written out again there; the two
        // must stay equal.
        s.StandIn(new SKRect(700, 610, 1180, 900), Furniture.RoundTable);
        TheTable(s);
        s.Apart("hanging-lamp", () => s.HangIn(new SKRect(844, 68, 1036, 356), LabThings.BerryLamp(Furniture.RaspberryLampAtNight), 540));
        s.InAir(p => p.Glow(940, 366, 300, new(255, 70, 110), 0.24f));
        s.StandIn(new SKRect(410, 830, 560, 990), Furniture.Stool, 12);
        s.StandIn(new SKRect(380, 600, 600, 845), TestFurniture.Phonograph, 20);
        s.StandIn(new SKRect(570, 916, 730, 1000), TestFurniture.BoxOfCylinders(hasCockerel: false), 14);
        // The same rectangle and turn as the box without the cockerel, so that the full one covers
        // it exactly.
        s.Apart("box-with-cockerel", () => s.StandIn(new SKRect(570, 916, 730, 1000), TestFurniture.BoxOfCylinders(hasCockerel: true), 14));
        s.StandIn(new SKRect(1120, 880, 1280, 996), TestFurniture.BoxOfLight, -16);
        s.Motes(new SKRect(600, 300, 1300, 900), 46, new(255, 180, 190));
        LastWords.Furnish(s);
    }

    /// <summary>Somebody very small lives in the wall. He has a bar of his own.</summary>
    private static void InspectorsCorner(Scenery s)
    {
        s.StandIn(new SKRect(1180, 620, 1284, 748), TestFurniture.SmallDoor, -10);
        s.StandIn(new SKRect(1290, 646, 1380, 760), TestFurniture.Larder, -16);
        s.HangIn(new SKRect(1200, 470, 1370, 522), TestFurniture.SmallBar(hasGlass: false), 40);
        // Placed like the empty bar above. The bottles coincide, and the glass is the only
        // difference to be seen.
        s.Apart("bar-with-his-glass", () => s.HangIn(new SKRect(1200, 470, 1370, 522), TestFurniture.SmallBar(hasGlass: true), 40));
    }

    private static void TheTable(Scenery s)
    {
        const float cloth = 76;
        // Turns the rectangle of the round table into stage measures at depth 574. Depth counts
        // from the back wall, so a larger z is nearer to the viewer: the plate, at z + 18 units,
        // lies in front, and the chair, at z - 12 units, behind the register.
        var (table, z) = (s.Stage.FromPicture(new SKRect(700, 610, 1180, 900), 574), 574f);
        // One unit is a 77th of the table's height. Places and scales are all multiples of it, so
        // the small things keep their proportion if the table grows. The cloth lies 76 units above
        // the floor.
        var unit = table.Height / 77;
        var top = s.Stage.Floor - cloth * unit;
        s.PutIn(TableThings.RegisterOpen, table.MidX - 20 * unit, top, z, unit * 0.4f, 14);
        // Has the position, scale and turn of the open register, or the cover would not sit on it.
        s.Apart("register-on-the-table", () => s.PutIn(TableThings.RegisterCover, table.MidX - 20 * unit, top, z, unit * 0.4f, 14));
        s.PutIn(TableThings.Chair, table.MidX - 3 * unit, top, z - 12 * unit, unit * 0.46f, -8);
        s.PutIn(TableThings.Bell, table.MidX + 20 * unit, top, z - 6 * unit, unit * 0.42f, -16);
        s.PutIn(TableThings.Plate, table.MidX - 2 * unit, top, z + 18 * unit, unit * 0.42f);
    }

    /// <summary>Fluted sides, a rolled rim, and a lid with rings.</summary>
    private void Shell(Painter p)
    {
        var wall = Wall;
        p.Fill(SKRect.Create(1920, 1080), new(18, 46, 60));
        // Radii of the rings in the lid as parts of the wall's radius, from the middle outwards.
        // Neighbours share a number, so the bands touch; the steps get smaller towards the rim.
        float[] lid = [0.02f, 0.34f, 0.62f, 0.86f, 1];
        for (var ring = 0; ring < 4; ring++)
            using (var band = Over(lid[ring], lid[ring + 1]))
            {
                p.Shape(band, Tin.Lit(-0.32f + ring % 2 * 0.1f), depth: 0.1f);
                p.Line(band, new SKColor(10, 30, 44).Fade(0.6f), 3);
            }
        // Fifty flutes of 3 degrees. Each is 0.02 wider than its step, so that no thin line of
        // background shows between two.
        for (var turn = -75; turn < 75; turn += 3)
        {
            using var flute = wall.Field(turn, turn + 3.02f, Rim, Foot);
            // The square keeps the middle bright and darkens the sides late: 0 at turn 0, 0.048 at
            // 30 degrees and 0.3 at 75.
            var dark = 0.3f * MathF.Pow(MathF.Abs(turn) / 75f, 2);
            var r = flute.Bounds;
            p.Shape(flute, Tin.Lit(-dark), depth: 0.1f);
            // Dark at both edges and bright between them, which makes a flat strip look round.
            p.Blend(flute, new SKPoint(r.Left, 0), new SKPoint(r.Right, 0), new SKColor(4, 24, 36).Fade(0.62f), SKColors.White.Fade(0.1f), new SKColor(4, 24, 36).Fade(0.5f));
        }
        // Painted after the flutes to cover their ends. The rolled rim goes from 108 to 134, the
        // thin strip from 670 to 679 and the skirting from 680 to 716, which is Foot.
        foreach (var (top, high, metal) in new[] { (Rim - 10, 26f, Material.Brass.Lit(-0.1f)), (Foot - 46, 9, Material.Brass.Lit(-0.16f)), (Foot - 36, 36, LabLight.DeepTeal) })
            using (var band = wall.Field(-75, 75, top, top + high))
            {
                p.Shadow(band, 7, 0.6f);
                p.Shape(band, metal, depth: 0.2f);
                p.Raise(band, 3);
            }
        Floor(p, wall);

        // Runs along the outer edge from -90 to 90 degrees and back along the inner one from 90 to
        // -90. Without the minus sign in the second half the outline would cross itself.
        SKPath Over(float inner, float outer) => Paths.Polygon([
            .. Enumerable.Range(-15, 31).Select(i => Under(i * 6, outer)), .. Enumerable.Range(-15, 31).Select(i => Under(-i * 6, inner))]);
        // A point of the lid at the height of Rim: the sine gives the way to the side, and the
        // cosine the depth, which is 0 where the lid meets the back wall straight ahead.
        SKPoint Under(float degrees, float reach)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return Stage.InPicture(960 + wall.Radius * reach * sin, Rim, MathF.Min(wall.Radius * (1 - reach * cos), 1300));
        }
    }

    /// <summary>Cream and teal in turns, like the icing of a cake that nobody may eat.</summary>
    private static void Floor(Painter p, RoundWall wall)
    {
        float[] rings = [0, 0.22f, 0.42f, 0.62f, 0.82f, 1];
        for (var ring = 0; ring < 5; ring++)
            for (var turn = -180; turn < 180; turn += 15)
                using (var slab = wall.Ring(turn, turn + 15, rings[ring], rings[ring + 1]))
                {
                    // Ring and slab number together give the chequer: ring 0 at -180 has 0 - 12 +
                    // 24 = 12 and is light, ring 1 beside it has 13 and is dark. A ring has 24
                    // slabs, an even number, so the pattern also closes where 165 meets -180.
                    var light = (ring + turn / 15 + 24) % 2 == 0;
                    p.Shape(slab, light ? Material.Tile.Of(new(176, 186, 178)) : Material.Tile.Of(new(46, 98, 106)), depth: 0.1f);
                    p.Line(slab, new SKColor(12, 34, 46).Fade(0.7f), 2.4f);
                }
    }

    /// <summary>The iron door from within: blue evening behind it.</summary>
    private void WayBack(Painter p)
    {
        // One degree wider than the opening on each side and 16 higher, and painted first: what
        // the opening leaves uncovered is the frame.
        using (var frame = Wall.Field(-47, -35.5f, 250, Foot))
            p.Form(frame, Material.Brass.Lit(-0.2f), 6);
        using var way = Wall.Field(-46, -36.5f, 266, Foot);
        // Holds the blurred picture of the mixing room within the doorway; the clip ends with this
        // one statement.
        using (p.Inside(way))
            p.Blurred(MixingRoom.Ground, -495, 130, 0.7f, 3.4f);         // out of focus, the still would be a pink ball
        p.Shining(way, 0.5f);
        p.Hollow(way, 22);
        // Taken out as plain numbers, because the path is disposed at the end of this method and
        // the glow may be painted after that.
        var middle = new SKPoint(way.Bounds.MidX, way.Bounds.MidY);
        p.Later(q => q.Glow(middle.X, middle.Y + 60, 260, new(130, 170, 255), 0.3f));
    }

    private void Chairs(Scenery s)
    {
        // The turns start at -27, clear of the door frame, which ends at -35.5. The index chooses
        // the colour of the chair.
        foreach (var (i, turn) in new[] { -27f, -20, -12, -4, 4, 12, 20 }.Index())
        {
            var at = Wall.At(turn, 300);
            s.HangIn(SKRect.Create(at.X - 36, at.Y - 100, 72, 176), TestFurniture.FoldedChair(i), 20);
        }
    }

    /// <summary>He stands behind linen and light, and lifts a hand. Strictly speaking, he can't do more.</summary>
    private static void DorricsCorner(Scenery s)
    {
        // The shadows are cut and placed by this same rectangle, so the screen can be moved here
        // alone; the boots below it have their own numbers and would stay behind.
        var screen = new SKRect(1430, 290, 1800, 860);
        s.HangIn(new SKRect(1268, 262, 1374, 366), Furniture.SpeakingTube.Whole(1), 14);
        s.Furnish(TestFurniture.Puddle, 1426, 430);
        s.StandIn(new SKRect(1596, 774, 1746, 856), TestFurniture.Boots, -8);
        s.StandIn(screen, TestFurniture.Screen, -8);
        s.Apart("dorric-stands", p => Shadow(p, screen, Puppets.Dorric.In(Sorry, OpenHand)));
        s.Apart("dorric-waves", p => Shadow(p, screen, Puppets.Dorric.In(Waving, OpenHand)));
        s.Apart("dorric-hushes", p => Shadow(p, screen, Puppets.Dorric.In(Hush, (c, pose) =>
        {
            // Dressed comes first here too; then a single finger is set on the closed fist, 13
            // straight up from it.
            Dressed(c, pose);
            var hand = pose.Fist(-1);
            c.Rod(TableThings.Ink, 1.7f, 1.3f, 0, hand, new(hand.X, hand.Y - 13, hand.Z));
        })));
        s.Furnish(TestFurniture.Breakfast, 1236, 590, -12, 2.4f);
        // Repeats the numbers of Breakfast, since the tube is modelled from the tray's origin.
        s.Apart("jam-tube-in-the-rack", () => s.Furnish(TestFurniture.JamInTheRack, 1236, 590, -12, 2.4f));
    }

    private static readonly Pose Waving = Pose.Standing with { LeftHand = new(-38, -166, 14), LeftGrip = 0, Tilt = -8, Look = -20, Lean = 4 };

    private static readonly Pose Sorry = Pose.Standing with { LeftHand = new(-34, -132, 14), LeftGrip = 0.1f, Tilt = 9, Look = -20, Nod = 6 };

    /// <summary>He may not say it.</summary>
    private static readonly Pose Hush = Pose.Standing with { LeftHand = new(-25, -136, 6), LeftGrip = 0.9f, Look = -86 };

    /// <summary>Five fingers, well apart: a shadow has no other way to show them.</summary>
    private static void OpenHand(Clay c, Pose pose)
    {
        // The coat has to be put on here, as this method is the whole of what the puppet is given
        // to wear.
        Dressed(c, pose);
        var hand = pose.Fist(-1);
        c.Ball(TableThings.Ink, hand, new Vector3(5, 5.6f, 3));
        for (var i = 0; i < 5; i++)
        {
            // The fingers stand 0.42 apart, about 24 degrees, from -0.72 to 0.96, with 0 pointing
            // straight up. The last one leans out furthest and is shorter, 12 against 16: the
            // thumb.
            var (sin, cos) = MathF.SinCos(i * 0.42f - 0.72f);
            c.Rod(TableThings.Ink, 1.9f, 1.5f, 0, hand, hand + new Vector3(sin, -cos, 0) * (i == 4 ? 12 : 16));
        }
    }

    /// <summary>His laboratory coat reaches to his shins, with a high collar and wide cuffs, and his trousers are wide: a shadow would lose them.</summary>
    private static void Dressed(Clay c, Pose pose)
    {
        c.Garment(TableThings.Ink, 0, 0, (pose.Back(14), 15, 11), (pose.Hips, 18, 13), (new(0, -31, 0), 26, 17));
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(TableThings.Ink, 8, 9, 0, new(side * 9, -40, 0), new(side * 10, -8, 0));
            c.Bend(TableThings.Ink, 6, 2.4f, 0, pose.Neck + new Vector3(side * 4, 8, 0), pose.Neck + new Vector3(side * 10, 4, 0), pose.Neck + new Vector3(side * 14, -3, 0));
        }
        // The way from the wrist to the fist, used as a measure along the arm. As hand - sleeve is
        // the wrist itself, the cuff lies between 0.6 and 1.6 such lengths behind it and follows
        // the arm in any pose.
        var (hand, sleeve) = (pose.Fist(-1), pose.Fist(-1) - pose.LeftHand);
        c.Rod(TableThings.Ink, 7.4f, 8, 0, hand - sleeve * 2.6f, hand - sleeve * 1.6f);
    }

    /// <summary>What a lamp throws on the linen from behind.</summary>
    private static void Shadow(Painter p, SKRect screen, Sculpture who)
    {
        // The matrix throws the puppet's colours away: red, green and blue become 0.28, 0.09 and
        // 0.2 whatever they were, and 0.82 of the opacity is kept. The blur softens the outline.
        using var dark = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0.28f, 0, 0, 0, 0, 0.09f, 0, 0, 0, 0, 0.2f, 0, 0, 0, 0.82f, 0]),
            ImageFilter = SKImageFilter.CreateBlur(3, 3),
        };
        // The linen ends above the floor: 0.14 is PanelFoot over PanelTop, 26 / 186. Here that is
        // 860 - 80 = 780, so the shadow stops there and the boots show below it.
        using var linen = Paths.Box(new(screen.Left, screen.Top, screen.Right, screen.Bottom - screen.Height * 0.14f));
        using (p.Inside(linen))
        {
            // The filter works on the finished layer at Restore, not on each shape, so limbs that
            // overlap do not get darker where they cross.
            p.Canvas.SaveLayer(dark);
            p.PutAt(who.Seen(0, 2), screen.MidX + 44, screen.Bottom - 4, 2.96f, Footing.Free);
            p.Canvas.Restore();
        }
    }
}
