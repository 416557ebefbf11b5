/*
 * Paints the shed as a stage with depth: tin walls, a round ribbed roof, and furniture set at its
 * own distance from the back wall. Furnish drives it, from lamps and walls through the roof and
 * what hangs at the back to the cupboard, the bench and the lathe, with the light in the air last.
 * What the scene shows or hides by itself is set apart under a name, and the static paintings ask
 * for it by that name. Beams is shared by Barrel and Gleams, so that holes and shafts of light
 * agree.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Cool and dark. The door is a blazing white upright, and a hundred nail holes throw gold on everything.</summary>
internal sealed class ShedRoom : Room
{
    /// <summary>Where the round roof begins, and how high it is.</summary>
    private const float Springing = 330, Rise = 250;

    private static readonly SKColor Bottle = new(62, 104, 94), Gold = new(255, 206, 96);

    /// <summary>
    /// Comes before the paintings, which are asked of it as the type is set up. Drawing them also
    /// reads Beams and Turning, which get their values further down, so it can only work once the
    /// whole type has been initialised.
    /// </summary>
    private static readonly ShedRoom View = new();
    public static Painting Ground { get; } = View.Background("shed");
    public static Painting NozzleOnTheWall { get; } = View.Part("nozzle-on-the-wall");
    public static Painting JackBelowTheBench { get; } = View.Part("jack-below-the-bench");
    public static Painting CupboardOpen { get; } = View.Part("cupboard-open");
    /// <summary>As it lies in the open cupboard.</summary>
    public static Painting HandleInTheCupboard { get; } = View.Part("handle-in-the-cupboard");
    public static Painting Teapot { get; } = View.Part("teapot");

    /// <summary>
    /// The back wall ends at the springing line, and OnArch takes the roof's feet from Left and
    /// Right. A change of these numbers therefore moves the roof along with the walls.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 300, Ceiling: Springing, Right: 1540, Floor: 770) { Eye = new SKPoint(960, 470), Distance = 1200 };

    protected override Finish Finish { get; } = new(new SKColor(8, 44, 58), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.5f);

    /// <summary>
    /// Order matters for what is painted on the same surface: the barrel roof comes before the door
    /// and the trophies, so that it can't cover them.
    /// </summary>
    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(104, 130, 130), new(92, 112, 116));
        s.Lamp(1560, 560, 420, new(255, 236, 190), 1, reach: 560, size: 120);
        s.Lamp(700, 160, 500, new(255, 206, 110), 0.5f, reach: 700, size: 80);
        // Turns x 110 and 1430, as seen in the picture, into room measures at depth 570. The lamp
        // and the oil drum can then be placed by where they should appear.
        var corner = s.Stage.FromPicture(new SKRect(110, 0, 1430, 0), 570);
        s.Lamp(corner.Right - 50, 560, 980, new(255, 226, 170), 1, reach: 300, size: 80);         // so that iron isn't a hole
        s.Floor((p, r) => p.Planks(r, Material.Oak.Of(new(136, 116, 92)), 84, upright: true));
        s.LeftWall((p, r) => Tin(p, r));
        s.RightWall((p, r) => Tin(p, r));
        s.BackWall((p, r) => Tin(p, r));
        s.OnBack(p => Barrel(p, s.Stage));
        s.OnBack(Door);
        s.OnBack(HoseWall);
        // Set apart, because it leaves the wall when the player takes it in the close-up. HoseWall
        // leaves its shield empty for it.
        s.Apart("nozzle-on-the-wall", p => p.Put(new Prop(DesertThings.Nozzle), 720, 385, 52, Footing.Hanging));
        s.OnBack(Calendar);
        s.OnBack(BareNail);
        Cupboard(s);
        Bench(s);
        s.Apart("teapot",
            () => s.On(s.Stage.Facing(390), new SKRect(680, 480, 980, 720),
                p => p.Put(Finds.Teapot, 893, 619, 66)));
        Lathe(s);
        s.Furnish(Finds.OilDrum, corner.Left, 600, 20, centimetre: 2.8f);
        // Beams and dust float in front of the furniture, so they go into the air and not onto the
        // back wall.
        s.InAir(Gleams);
    }

    /// <summary>How wide a wave of the iron is.</summary>
    private const float Rib = 62;

    /// <summary>
    /// Fills any rectangle with upright ribs, beginning at its left edge. The three walls and the
    /// gable share it, so that the iron looks the same all over. A rectangle without width gets no
    /// ribs.
    /// </summary>
    private static void Tin(Painter p, SKRect r)
    {
        p.Shape(r, new(Bottle, Grain.None), depth: 0.4f);
        for (var x = r.Left; x < r.Right; x += Rib)       // few and round: the light lies on their left side
            using (var paint = new SKPaint())
            {
                // Both ends have the same dark tone, so neighbouring ribs meet without a seam, and
                // the brightest line lies 0.32 * 62, or about 20, from the left. The gradient
                // spans a whole rib even where the last one is cut short.
                paint.Shader = SKShader.CreateLinearGradient(new(x, 0), new(x + Rib, 0), [Bottle.Lit(-0.42f), Bottle.Lit(0.2f), Bottle.Lit(0.06f), Bottle.Lit(-0.42f)], [0, 0.32f, 0.6f, 1], SKShaderTileMode.Clamp);
                // Cuts the last rib at the edge. The gable is 1540 - 300 = 1240 wide and takes
                // exactly 20 ribs, but other widths need not come out even.
                p.Canvas.DrawRect(new SKRect(x, r.Top, MathF.Min(x + Rib, r.Right), r.Bottom), paint);
            }
    }

    /// <summary>Ribs, one before the other, and tin that runs with them.</summary>
    private static void Barrel(Painter p, Stage stage)
    {
        // The end wall under the roof. It repeats the ribs of the back wall from the same left
        // edge, so that they run on upwards without a break.
        using (var gable = Arch(stage, 0))
        {
            p.Blend(gable, new SKPoint(0, Springing - Rise), new SKPoint(0, Springing), Bottle.Lit(-0.3f), Bottle.Lit(-0.05f));
            using (p.Inside(gable))
                Tin(p, new SKRect(stage.Left, 0, stage.Right, Springing));
        }
        // The roof's feet at depth 760, well in front of the back wall. The outline goes from one
        // foot round the back arch to the other and then up to y -900, far above the picture, so
        // that no gap is left overhead.
        var (left, right) = (OnArch(stage, 0, 760), OnArch(stage, 1, 760));
        using (var vault = Paths.Polygon([left, .. Enumerable.Range(0, 61).Select(i => OnArch(stage, i / 60f, 0)), right,
            new(right.X, -900), new(left.X, -900)]))
        {
            p.Blend(vault, new SKPoint(0, -200), new SKPoint(0, Springing), Bottle.Lit(-0.1f), Bottle.Lit(-0.42f));
            using (p.Inside(vault))
                for (var i = 0; i < 26; i++)
                    foreach (var (off, light) in new[] { (0f, -0.5f), (0.3f, -0.2f), (0.6f, -0.02f) })
                        using (var wave = Paths.Polygon(OnArch(stage, (i + off) / 26, 0), OnArch(stage, (i + 1) / 26f, 0), OnArch(stage, (i + 1) / 26f, 760), OnArch(stage, (i + off) / 26, 760)))
                            p.Fill(wave, Bottle.Lit(light));
        }
        // Five ribs at depths 0 to 600, the farthest first, so that nearer ones cover those
        // behind. Scale makes their thickness grow with nearness.
        for (var i = 0; i < 5; i++)
        {
            var z = i * 150f;
            using var rib = Arch(stage, z, isOpen: true);
            var thick = 17 * stage.Scale(z);
            // From here the same curve is drawn four times: a soft shadow moved down, the rib
            // itself, then two thinner and lighter lines moved up. Together they make a flat line
            // look round and lit from above.
            using (p.At(0, thick * 0.9f))
                p.SoftLine(rib, new SKColor(8, 24, 30).Fade(0.8f), thick * 1.3f, 5);
            p.Line(rib, new(70, 92, 80), thick);
            using (p.At(0, -thick * 0.16f))
                p.Line(rib, new(126, 142, 108), thick * 0.56f);
            using (p.At(0, -thick * 0.26f))
                p.Line(rib, new(190, 194, 146), thick * 0.14f);
            // Seventeen rivets, from 0.1 to 0.9 of the arch, which leaves the feet free. The
            // pattern always matches and merely gives the point a name.
            for (var rivet = 2; rivet < 19; rivet++)
                if (OnArch(stage, rivet / 20f, z) is var at)
                    p.Ball(at.X, at.Y, thick * 0.2f, Material.Steel);
        }
        using var clip = p.Inside(new SKRect(0, 0, 1920, 420));
        p.Later(q =>
        {
            // Three holes for each beam. The first has no offset and lies where Gleams starts its
            // shaft: for the beam at x 400 with size 62 that is (590, 92 + 24.8 = 116.8). Change
            // the 190, 92 or 0.4 in both places.
            foreach (var (x, _, size) in Beams)
                foreach (var (aside, up, share) in new[] { (0f, 0f, 1f), (26, -16, 0.5f), (-18, -28, 0.4f) })
                {
                    var hole = new SKPoint(x + 190 + aside, 92 + up + size * 0.4f);
                    q.Glow(hole.X, hole.Y, 44 * share, Gold, 0.8f);
                    using var spot = Paths.Circle(hole.X, hole.Y, 6.4f * share);
                    q.Fill(spot, new(255, 244, 208));
                }
        });
    }

    /// <summary>Where the sun comes down through the roof, and how wide.</summary>
    private static readonly (float X, float Y, float Size)[] Beams =
        [(400, 640, 62), (640, 930, 90), (880, 1010, 110), (1316, 900, 70)];

    /// <summary>
    /// Sixty straight pieces stand in for the curve. It is closed from foot to foot when it is to
    /// be filled; the ribs ask for it open, or a line would run across between their feet.
    /// </summary>
    private static SKPath Arch(Stage stage, float z, bool isOpen = false) =>
        Paths.Make(b => b.AddPoly([.. Enumerable.Range(0, 61).Select(i => OnArch(stage, i / 60f, z))], !isOpen));

    /// <param name="along">0 is its left foot, 1 its right one.</param>
    private static SKPoint OnArch(Stage stage, float along, float z)
    {
        // Half a turn from left to right. At 0 the point is (300, 330), at 0.5 it is the crown at
        // (920, 330 - 250 = 80), and at 1 it is (1540, 330). InPicture then moves it to where it
        // is seen at depth z.
        var (sin, cos) = MathF.SinCos(along * MathF.PI);
        return stage.InPicture((stage.Left + stage.Right) / 2 - cos * (stage.Right - stage.Left) / 2, Springing - sin * Rise, z);
    }

    private static void Door(Painter p)
    {
        // Matches the area of the way out in Level06Scene.Shed.
        var gap = new SKRect(1546, 300, 1716, 840);
        // Shrinking by a negative amount widens, so the frame stands out 14 on each side. It goes
        // first, and the view of the yard covers its inside.
        p.Form(gap.Shrink(-14, -14), Material.Oak.Lit(-0.25f), 4);
        p.Glimpse(gap, ScrapyardRoom.Ground, x: 900, foot: 1000, size: 0.66f);
        p.Fill(gap, new SKColor(112, 74, 56).Fade(0.42f));
        p.Later(q =>
        {
            q.Glow(gap.MidX, gap.MidY, 420, new(255, 222, 160), 0.1f);
            // Starts as wide as the gap at its foot and slants to the left across the floor, so
            // the light on the boards seems to come in through the door.
            using var beam = Paths.Parse("M1546 840L1716 840L1500 1080L1020 1080Z");
            q.SoftFill(beam, new SKColor(255, 232, 170).Fade(0.35f), 20);
        });
    }

    /// <summary>Nozzles on shields, like the heads of stags.</summary>
    private static void HoseWall(Painter p)
    {
        // The shield at 720 gets no nozzle, since that one is set apart in Furnish. The test
        // relies on the 720 in this list, so change both together.
        foreach (var (x, y, size) in new[] { (640f, 400f, 0.8f), (720, 360, 1), (802, 404, 0.8f) })
            Trophy(p, x, y, size * 0.56f, x == 720 ? null : new Prop(DesertThings.OldNozzle));
        // Each coil is three ovals with one middle, every next one 3 narrower at the sides and 5
        // at top and bottom. The dark line of 13 under a coloured one of 8 leaves a rim of 2.5.
        foreach (var (x, y) in new[] { (430f, 400f), (520, 370) })
            for (var i = 0; i < 3; i++)
                using (var coil = Paths.Oval(Paths.Rect(x - 38 + i * 3, y - 58 + i * 5, 76 - i * 6, 130 - i * 10)))
                {
                    p.Line(coil, new(30, 36, 48), 13);
                    p.Line(coil, i == 1 ? new(176, 78, 62) : new(96, 118, 112), 8);
                }
    }

    /// <summary>
    /// Draws round its own origin, so place and scale are all a caller has to choose. At 0.56 the
    /// top edge of 128 comes out about 72 wide. Null leaves the shield bare.
    /// </summary>
    internal static void Trophy(Painter p, float x, float y, float scale, Prop? nozzle)
    {
        using var place = p.At(x, y, 0, scale);
        p.Form("M-64 -80L64 -80C70 0 50 60 0 92C-50 60 -70 0 -64 -80Z", Material.Mahogany.Lit(0.1f), 6, 8);
        p.Form(Paths.Rect(-36, 44, 72, 16), Material.Brass, 4);
        if (nozzle is not null)
            p.Put(nozzle, 0, 138, 188, Footing.Hanging);
    }

    /// <summary>Something hung here for years. Only its outline is left.</summary>
    private static void BareNail(Painter p)
    {
        p.Ball(584, 470, 4, Material.Steel);
        p.Line(Paths.Parse("M577 478L591 478L592 512L588 518L588 556L584 562L580 556L580 518L576 512Z"),
            new SKColor(206, 226, 206).Fade(0.7f), 2.6f);
    }

    private static void Calendar(Painter p)
    {
        var sheet = new SKRect(836, 380, 926, 510);
        p.Shadow(sheet, 6, 0.6f);
        p.Shape(sheet, Material.Parchment.Of(new(238, 230, 208)));
        p.Fill(new SKRect(842, 386, 920, 444), new(232, 190, 128));
        p.PutAt(DesertCars.Parked, 881, 438, 0.56f, Footing.Free);
        // Three weeks of seven days: the remainder picks the column, the whole division the row.
        // Day 20 falls in column 6 of row 2, at about (910, 486), still on the sheet.
        for (var i = 0; i < 21; i++)
            p.Fill(Paths.Rect(846 + i % 7 * 10.6f, 454 + i / 7 * 16, 7, 9), new SKColor(90, 80, 90).Fade(0.5f));
    }

    private static void Cupboard(Scenery s)
    {
        // Left, right and top come from the picture and are turned into room measures at depth 60.
        // The bottom is the floor itself, so that the box stands and doesn't float.
        var r = s.Stage.FromPicture(new SKRect(950, 350, 1200, 0), 60) with { Bottom = s.Stage.Floor };
        s.Add(new Box(r, 60, 60, Material.Mahogany.Of(new(118, 74, 56)))
        {
            OnFront = p =>
            {
                p.Panel(r.Shrink(14), Material.Mahogany.Of(new(142, 88, 62)), 6);
                Frame(p, r.MidX, r.Top + 160, 74);
                p.Knob(r.Right - 28, r.MidY + 50, 8);
            },
        });
        // Lies ready as a separate layer that covers the shut front when the puzzle's opening step
        // shows it. Its canvas is widened by 110 at the sides and 10 at top and bottom, since the
        // open leaf reaches 76 to the left and a little above and below the box.
        s.ApartBehind("cupboard-open", () => s.On(s.Stage.Facing(62), r.Shrink(-110, -10), p =>
        {
            var inside = r.Shrink(14);
            p.Fill(inside, new(40, 46, 56));
            // Three shelves at a quarter, half and three quarters of the height. The rows below
            // count the same quarters, so a thing in row 2 stands on the middle one.
            for (var i = 1; i < 4; i++)
                p.Form(Paths.Rect(inside.Left, inside.Top + i * inside.Height / 4, inside.Width, 9), Material.Oak, 2);
            // What is seen from near, on the same shelves.
            foreach (var (thing, x, row) in new[] { (Finds.Toolbox, 0.25f, 1), (Finds.Tin, 0.52f, 1), (Finds.Hammer, 0.8f, 1),
                (Finds.NutAndBolt, 0.14f, 2), (Finds.Thread, 0.88f, 2), (Finds.Clamp, 0.2f, 3), (Finds.LightBulb, 0.84f, 3) })
                p.Put(thing, inside.Left + x * inside.Width, inside.Top + row * inside.Height / 4, row == 2 ? 44 : 62);
            p.Hollow(inside, 20);
            // The outer edge is taller than the hinged one, by 18 at the top and 20 at the bottom,
            // which makes the leaf seem to swing towards the viewer.
            using var leaf = Paths.Parse($"M{r.Left + 14} {r.Top + 14}L{r.Left - 76} {r.Top - 4}"
                + $"L{r.Left - 76} {r.Bottom + 6}L{r.Left + 14} {r.Bottom - 14}Z");
            p.Form(leaf, Material.Mahogany.Of(new(142, 88, 62)), 4);
        }));
        // A layer apart from the open cupboard, so that it can go when the handle is taken. The
        // sum gives the middle of the inside, which is the height of the second shelf.
        s.Apart("handle-in-the-cupboard",
            () => s.On(s.Stage.Facing(62), r,
                p => p.Put(new Prop(DesertThings.JackHandle), r.MidX, r.Top + 14 + (r.Height - 28) / 2, 34, Footing.Free)));
    }

    /// <summary>An empty square that wants dominoes.</summary>
    internal static void Frame(Painter p, float x, float y, float half)
    {
        // Every measure is a share of half the side, so the square can be drawn at any size.
        p.Form(Paths.Rect(x - half, y - half, half * 2, half * 2), Material.Brass.Lit(-0.1f), half * 0.08f);
        p.Form(Paths.Rect(x - half * 0.92f, y - half * 0.92f, half * 1.84f, half * 1.84f),
            Material.Velvet.Of(new(36, 84, 74)), half * 0.05f);
        // The same eight places as on the door in the close-up; keep the two lists equal. Five
        // cells of 0.344 make 1.72, the width between the margins at 0.86. With half 74 a cell is
        // about 25 wide, and a hollow is slightly less than one cell by two, so a thin rim stays
        // between them.
        foreach (var (column, row, isUpright) in new[] { (1f, 0f, false), (3, 0, false), (4, 1, true), (4, 3, true),
            (2, 4, false), (0, 4, false), (0, 2, true), (0, 0, true) })
            p.Sink(Paths.Rect(x - half * 0.86f + column * half * 0.344f, y - half * 0.86f + row * half * 0.344f,
                half * (isUpright ? 0.33f : 0.67f), half * (isUpright ? 0.67f : 0.33f)),
                half * 0.04f, half * 0.04f);
        p.Form(Paths.Rect(x - half * 0.46f, y - half * 0.46f, half * 0.92f, half * 0.92f), Material.Brass, half * 0.05f);
    }

    private static void Bench(Scenery s)
    {
        const float z = 440;
        // The top is taken from the picture at the depth of the bench, and the legs reach down to
        // the floor. What follows is measured from this rectangle, so the bench moves with all
        // that lies on and under it.
        var r = s.Stage.FromPicture(new SKRect(190, 705, 945, 0), z) with { Bottom = s.Stage.Floor };
        // The dark below the bench lies 60 behind its front, so that the legs, the blanket and the
        // jack stand out before it.
        s.On(s.Stage.Facing(z - 60), new SKRect(r.Left, r.Top, r.Right, r.Bottom + 20),
            p =>
            {
                using var shade = Paths.Parse($"M{r.Left + 30} {r.Top}L{r.Right - 30} {r.Top}L{r.Right - 50} {r.Bottom - 24}L{r.Left + 50} {r.Bottom - 24}Z");
                p.SoftFill(shade, new SKColor(14, 28, 38).Fade(0.7f), 22);
            });
        foreach (var x in new[] { r.Left + 8, r.Right - 30 })
            s.On(s.Stage.Facing(z), Paths.Rect(x, r.Top, 30, r.Bottom - r.Top),
                p => p.Form(Paths.Rect(x, r.Top, 24, r.Bottom - r.Top), Material.Oak, 3, upright: true));
        s.Slab(r, z, 140, Material.Oak.Lit(0.08f), 20, Support.Painted);
        // Somebody green sleeps on the blanket below.
        var below = new SKRect(r.Left - 10, r.Top - 10, r.Right + 10, r.Bottom + 20);
        s.On(s.Stage.Facing(z), below, p => p.PutAt(DesertThings.Blanket.Seen(0, 14), r.Left + 122, r.Bottom, 2.9f));
        // Set apart from the blanket, which stays when the jack is taken.
        s.Apart("jack-below-the-bench",
            () => s.On(s.Stage.Facing(z), below, p => p.Put(DesertThings.JackOf(10), r.Left + 124, r.Bottom - 42, 44)));
        // Its own lamp, so that the work leads.
        s.PutIn(Furniture.HangingLamp, 686, 354, 380, hangs: true);
        // Placed under the hanging lamp at the same x, so that the light seems to come from it.
        // Move both together.
        s.Lamp(686, 400, 380, new(255, 214, 146), 1.5f, reach: 230, size: 40);
        s.InAir(p => p.Glow(566, 320, 260, Gold, 0.34f));
        // These stand at the height of the bench top and 40 to 60 behind its front edge. The
        // scene's areas for toolbox, hammer and clamp are fixed in the picture and don't follow.
        s.Stand(Finds.Toolbox, r.Left + 98, z - 60, 88, r.Top);
        s.Stand(new Prop(Finds.Hammer) { Turn = -24 }, r.Left + 184, z - 40, 66, r.Top);
        s.Stand(Finds.Clamp, r.Left + 276, z - 60, 78, r.Top);
        s.Stand(Finds.Lantern, r.Left + 322, z - 40, 96, r.Top);
    }

    private static void Lathe(Scenery s)
    {
        const float z = 470;
        // Takes the middle of the span from 1140 to 1530 as seen in the picture, the same span as
        // the lathe's area in the scene, and finds where that lies at depth 470.
        s.Furnish(Turning, s.Stage.FromPicture(new SKRect(1140, 640, 1530, 0), z).MidX, z, -8);
    }

    /// <summary>Her lathe. Something brass is in it.</summary>
    private static Sculpture Turning { get; } = new(c =>
    {
        Material iron = Material.Iron.Of(new(178, 84, 62)), steel = Material.Steel;
        // The floor is y 0 and up is negative. The two legs mirror each other and end at -40, just
        // inside the bed, which reaches from -49 to -41 with its rail on top.
        foreach (var x in new[] { -36f, 36 })
        {
            c.Cut(iron.Lit(-0.12f), x < 0 ? "M-46 0L-42 -40L-28 -40L-24 0Z" : "M24 0L28 -40L42 -40L46 0Z", 26, 2);
            c.Block(iron.Lit(-0.2f), new(x, -2, 0), new(26, 4, 32), 1);
        }
        c.Block(iron, new(0, -45, 0), new(104, 8, 24), 1.6f);
        c.Block(steel, new(6, -50, 5), new(86, 2.4f, 4), 0.6f);
        c.Block(iron.Lit(0.08f), new(-38, -62, 0), new(26, 30, 24), 4);
        c.Block(iron.Lit(0.05f), new(42, -57, 0), new(14, 18, 16), 3);
        // The work and the point that holds it share one axis at y -62. The brass begins at the
        // right side of the left block, grows thicker towards its end at 22, and there meets the
        // steel point that comes from the right block.
        c.Rod(Material.Brass, 3.4f, 3.4f, 0, new(-24, -62, 0), new(8, -62, 0));
        c.Rod(Material.Brass, 2, 4, 0, new(8, -62, 0), new(22, -62, 0));
        c.Rod(steel, 2, 0.7f, 0, new(36, -62, 0), new(22, -62, 0));
        foreach (var (x, y, z, size) in new[] { (-38f, -56f, 13f, 6f), (14, -46, 13, 5) })
            using (c.At(x, y, z))
            {
                c.Ring(steel, default, size, 0.9f);
                // Each rod runs right across the wheel, so three of them, 60 degrees apart, make
                // six spokes.
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 0, 0, 0, i * 60))
                        c.Rod(steel, 0.6f, 0.6f, 0, new(-size, 0, 0), new(size, 0, 0));
                c.Ball(Makings.Glaze(Makings.Red), new(size, 0, 2), 1.4f);
            }
        // Curls of brass along the bed, from x -14 to 26. The remainder spreads them over three
        // depths, 4, 7 and 10, so that they don't lie in a line.
        for (var i = 0; i < 9; i++)
            c.Ring(Material.Brass, new(-14 + i * 5, -49.6f, 4 + i % 3 * 3), 1.6f, 0.4f);
    });

    /// <summary>Few beams, each with its pool of light, and gold dust nowhere else.</summary>
    private static void Gleams(Painter p)
    {
        foreach (var (i, (x, y, size)) in Beams.Index())
        {
            // The index goes into the rectangle for the dice, so that beams don't ask with the
            // same one. The start is the same point as the first hole in Barrel.
            var (dice, top) = (p.Dice(new SKRect(i, 5, 9, 9)), new SKPoint(x + 190, 92 + size * 0.4f));
            // The shaft is 10 wide at the hole and twice the beam's size at the floor.
            using (var beam = Paths.Parse($"M{top.X - 5} {top.Y}L{top.X + 5} {top.Y}L{x + size} {y}L{x - size} {y}Z"))
                p.SoftFill(beam, Gold.Fade(0.26f), 7);
            // A circle of light seen at a slant: for size 62 it is 124 wide and about 35 high.
            using (var pool = Paths.Oval(new SKRect(x - size, y - size * 0.28f, x + size, y + size * 0.28f)))
                p.SoftFill(pool, new SKColor(255, 220, 136).Fade(0.3f), 9);
            for (var k = 0; k < 16; k++)
            {
                // How far down the shaft a speck floats, from a fifth of the way to the floor. The
                // sideways spread grows with it, so dust stays inside the light: for size 62,
                // halfway down, it strays at most 24.8 where the shaft reaches 33.5.
                var down = dice.Between(0.2f, 1);
                p.Glow(top.X + (x - top.X) * down + dice.Between(-1, 1) * size * down * 0.8f, top.Y + (y - top.Y) * down,
                    dice.Between(3, 8), Gold, 0.7f);
            }
        }
    }
}
