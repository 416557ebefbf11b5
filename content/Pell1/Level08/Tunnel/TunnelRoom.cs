/*
 * Paints the far view of the tunnel as one background and a set of separate pictures that can be
 * shown or hidden over it. Furnish hands its steps to the Scenery, through OnBack for the
 * background and Apart for a named piece, and the static properties ask the shared View for the
 * results by the same names. The solid masonry comes from TunnelYard, which takes Hole and Ledge
 * from here, so that flat paint and modelled stone meet. Later strokes cover earlier ones, which
 * makes the order in Furnish and in each drawing method part of the picture.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Early morning after rain: one heavy block of slate with a black hole in it, and a golden sun that has just come over its
/// rim.</summary>
internal sealed class TunnelRoom : OpenAir
{
    /// <summary>
    /// Left, top, right and bottom: 240 wide, 436 high, with its middle at x 714. The gate in
    /// TunnelYard hangs on the right edge, but the stone arch there and the 714 in Tunnel are
    /// written out as plain numbers and have to be moved along with it.
    /// </summary>
    public static readonly SKRect Hole = new(594, 336, 834, 772);

    /// <summary>Where the monkey sits.</summary>
    public static readonly SKPoint Ledge = new(1070, 292);

    private static readonly SKColor White = new(222, 230, 230), Morning = new(255, 228, 190);

    /// <summary>
    /// ClosedCleft and Stair both draw their arch from this rectangle, so the stair covers the
    /// closed arch edge to edge.
    /// </summary>
    private static readonly SKRect Cleft = new(1694, 552, 1804, 758);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// call on it.
    /// </summary>
    private static readonly TunnelRoom View = new();
    public static Painting Ground { get; } = View.Background("tunnel");
    /// <summary>
    /// The name has to match the one given to Apart in Furnish letter for letter, and the compiler
    /// can't check the pair. The same holds for the parts below.
    /// </summary>
    public static Painting StairToWaterfall { get; } = View.Part("stair-to-the-waterfall");
    public static Painting GateOpen { get; } = View.Part("gate-open");
    public static Painting RopeEndAtGate { get; } = View.Part("rope-end-at-the-gate");
    public static Painting GateShut { get; } = View.Part("gate-shut");
    public static Painting TrayAtLedge { get; } = View.Part("tray-at-the-ledge");
    public static Painting TrayBelow { get; } = View.Part("tray-below");
    public static Painting TrayLoaded { get; } = View.Part("tray-loaded");
    public static Painting PeachOnTray { get; } = View.Part("peach-on-the-tray");
    public static Painting BasketOnTray { get; } = View.Part("basket-on-the-tray");
    public static Painting MonkeyInBasket { get; } = View.Part("monkey-in-the-basket");
    public static Painting WinchOpen { get; } = View.Part("winch-open");
    public static Painting MonkeyOnLedge { get; } = View.Part("monkey-on-the-ledge");
    public static Painting MonkeyAsks { get; } = View.Part("monkey-asks");
    public static Painting LanternFar { get; } = View.Part("lantern");
    public static Painting LiftLever { get; } = View.Part("lift-lever");
    public static Painting RopeFromMotor { get; } = View.Part("rope-from-the-motor");
    public static Painting ApronFar { get; } = View.Part("apron");
    public static Painting PincersInApron { get; } = View.Part("pincers-in-the-apron");
    public static Painting RagsInApron { get; } = View.Part("rags-in-the-apron");
    public static Painting ShedOpen { get; } = View.Part("shed-open");
    public static Painting KeyInBirdHouse { get; } = View.Part("key-in-the-bird-house");
    public static Painting WildVineFar { get; } = View.Part("vine");
    public static Painting VineCut { get; } = View.Part("vine-cut");
    public static Painting BucketFar { get; } = View.Part("bucket");
    public static Painting TeapotAtGate { get; } = View.Part("teapot-at-the-gate");
    public static Painting MotorWheel { get; } = View.Part("motor-wheel");
    public static Painting MotorExhaust { get; } = View.Part("motor-exhaust");
    public static Painting MotorTarpaulin { get; } = View.Part("motor-tarpaulin");
    public static Painting SuitcaseOpen { get; } = View.Part("suitcase-open");

    protected override Finish Finish { get; } = new(new SKColor(18, 34, 66), Contrast: 0.26f, Bloom: 0.5f, Corners: 0.5f, Grain: 1.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(116, 136, 182), new(92, 108, 152));
        s.Lamp(1330, 60, 460, new(255, 190, 108), 1.25f, reach: 900, size: 90);
        s.Lamp(Ledge.X - 20, Ledge.Y - 70, 170, new(255, 214, 140), 2.4f, reach: 300, size: 60);         // who sits there sits in the sun
        s.Lamp(1360, 430, 150, new(255, 176, 84), 1.1f, reach: 300, size: 22);
        s.Lamp(800, 560, 400, new(255, 186, 104), 1.3f, reach: 520, size: 80);         // where the sunbeam falls
        s.OnBack(Sky);
        // The wall goes over the sky and leaves it in sight only on the right, above the falling
        // rim. It has no gap for the tunnel: the hole is painted onto it by Tunnel, which
        // therefore has to come later.
        s.OnBack(TunnelYard.Ground);
        s.OnBack(p => p.SoftFill(Paths.Parse("M1214 792L1572 792L1596 838L1186 838Z"), Tone.Shade.Fade(0.5f), 12));       // of the shed
        s.OnBack(Rim);
        s.OnBack(Tunnel);
        s.Apart("stair-to-the-waterfall", Stair);
        s.OnBack(ClosedCleft);
        s.OnBack(Chalk);
        s.Apart("gate-open", TunnelYard.Gate(-116));
        s.Apart("gate-shut", p =>
        {
            // Gate gives back a painting action, which is run here at once so that the rope comes
            // to lie on top of the shut leaf.
            TunnelYard.Gate(0)(p);
            p.Put(new Prop(TunnelThings.Rope), 714, 610, 96, Footing.Hanging);
        });
        s.Apart("rope-end-at-the-gate",
            p => p.Strand("M868 600C852 606 846 630 854 660C858 676 850 690 854 704", Hemp.Color.Lit(0.2f), 7));
        // The ropes belong to the background, so they stay where they are whichever tray is shown
        // on them.
        s.OnBack(TeaLift);
        s.Apart("tray-at-the-ledge", p => Tray(p, 316));
        s.Apart("tray-below", p => Tray(p, 744));
        s.Apart("tray-loaded", p =>
        {
            // The basket goes first and the tray covers its foot. For the monkey in the basket it
            // is the other way round, and the basket overlaps the tray.
            p.Put(WaterfallThings.BasketWithPeach, 1186, 742, 80, Footing.Free);
            Tray(p, 744);
        });
        s.Apart("peach-on-the-tray", p => p.Put(OrchardThings.Peach, 1166, 746, 30, Footing.Free));
        s.Apart("basket-on-the-tray", p => p.Put(WaterfallThings.Basket, 1196, 748, 62, Footing.Free));
        s.Apart("monkey-in-the-basket", p =>
        {
            Tray(p, 744);
            p.Put(WaterfallThings.BasketWith(Thief.Sits), 1186, 746, 132, Footing.Free);
        });
        s.Apart("winch-open", p =>
        {
            // Below its sign the shaft, the drum and the lever.
            var (works, shaft) = (new SKRect(1018, 536, 1128, 630), new SKRect(1024, 544, 1056, 622));
            // These boards go first because they have to cover the brass plate and its tiles,
            // which TunnelYard puts on the same box. The shaft, drum and lever are then drawn on
            // the boards.
            p.Boards(works, Ash.Of(new(164, 108, 74)), 3);
            p.Fill(shaft, new(38, 44, 62), 3);
            foreach (var x in new[] { 1032f, 1048 })
                p.Line(x, 544, x, 622, Hemp.Color, 2);
            p.MetalRing(1081, 584, 17, 5, Material.Brass);
            p.Ball(1081, 584, 6, Material.Steel);
            p.Line(1114, 608, 1114, 572, Material.Steel.Color, 5);
            p.Form(Paths.Rect(1103, 564, 22, 8), Enamel(new(198, 60, 56)), 3);
            p.Hollow(works, 6);
        });
        // Both poses are placed from Ledge and have the same size of 3.3, so one can take the
        // place of the other without a change of scale.
        s.Apart("monkey-on-the-ledge", Thief.Far(Thief.OnTheLedge, Ledge.X, Ledge.Y + 3, 3.3f, Morning, Footing.Hanging));
        s.Apart("monkey-asks", Thief.Far(Thief.Asks, Ledge.X, Ledge.Y + 4, 3.3f, Morning));
        s.OnBack(OnShed);
        s.Apart("lantern", Lantern);
        s.Apart("lift-lever", p =>
        {
            // The stem stands at x 1284, the middle of the dark slot from 1258 to 1310 that
            // TeaLift draws in the iron plate.
            p.Strand("M1284 806L1284 752", Material.Steel.Color, 13);
            p.Strand("M1262 704L1266 732L1284 754L1302 732L1306 704", Material.Steel.Color, 8);
            p.Form(Paths.Rect(1252, 692, 64, 18), Enamel(new(206, 54, 48)), 8);
        });
        s.Apart("apron", Apron);
        s.Apart("pincers-in-the-apron", p =>
        {
            // The clip ends at y 598, just below the upper edge of the apron's pockets at 596.
            // Whatever of the pincers lies lower is cut off, so they seem to be stuck in the
            // pocket.
            using var clip = p.Inside(new SKRect(1240, 540, 1360, 598));
            p.Put(new Prop(TunnelThings.Pincers) { Turn = 8 }, 1279, 622, 60, Footing.Free);
        });
        // From y 583 to 598 and between x 1307 and 1335, so the rags peep out of the right pocket,
        // which begins at 1302.
        s.Apart("rags-in-the-apron", p => p.Form(Paths.Rect(1307, 583, 28, 15), Hemp.Of(new(196, 150, 98)), 4));
        s.Apart("shed-open", OpenShed);
        s.Apart("key-in-the-bird-house", p => p.Put(new Prop(TunnelThings.ShedKey), 1618, 404, 15, Footing.Free));
        s.Apart("vine", WildVine);
        s.Apart("vine-cut", p =>
        {
            // The three pieces span the same 560 to 880 as the uncut vine and share its 60
            // strands. Only the middle one is shorter, 90 instead of 280: even its longest strand
            // ends near 120 + 26 + 90 = 236, well above the top of the hole at 336.
            Curtain(p, new(560, 120, 664, 400), 20);
            Curtain(p, new(664, 120, 786, 210), 22);
            Curtain(p, new(786, 120, 880, 400), 18);
        });
        s.Apart("bucket", Bucket);
        s.Apart("teapot-at-the-gate", p => p.Put(TunnelThings.Teapot(), 862, 806, 50));
        // The remains stay in the background, while wheel, exhaust and tarpaulin are laid over
        // them one by one.
        s.OnBack(Motor(GardenMotor.Remains));
        s.Apart("motor-wheel", Motor(GardenMotor.WheelOnly));
        s.Apart("motor-exhaust", Motor(GardenMotor.ExhaustOnly));
        s.Apart("motor-tarpaulin", Motor(GardenMotor.TarpaulinOnly));
        s.Apart("rope-from-the-motor", p => p.Strand("M546 770C600 764 650 744 712 640", Hemp.Color.Lit(0.1f), 8));
        s.Apart("suitcase-open", TunnelYard.OpenSuitcase);
        s.OnBack(WetFeet);
        s.OnBack(p =>
        {
            p.PutAt(TunnelThings.PeachStones, 936, 886, 4.4f);
        });
        s.OnBack(p => p.Mist(new SKRect(-100, 690, 2020, 870), 0.2f, White));
        s.InAir(Sunbeam);
        s.OnBack(p => p.PutAt(GardenClay.FernBush(20, 6).Seen(30, 12), 236, 1100, 5.6f, Footing.Free));
    }

    /// <summary>
    /// One place and one scale for all pieces of the motor, so that a part painted by itself falls
    /// exactly where it belongs on the remains.
    /// </summary>
    private static Action<Painter> Motor(Sculpture part) => p => p.PutAt(part, 380, 832, 4.7f);

    /// <summary>
    /// Works from far to near: the gradient, a pale ridge, a darker one, the trees, and then mist
    /// over them. The sun is drawn after the mist, which would otherwise dull it.
    /// </summary>
    private static void Sky(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, 640);
        p.Blend(sky, new(150, 176, 196), new(226, 206, 176), new(246, 206, 150));
        Ridge(p, new(182, 198, 204), new(204, 214, 214), 640, (900, 190), (1180, 120), (1380, 170), (1600, 70), (1920, 140));
        Ridge(p, new(156, 176, 184), new(196, 208, 208), 640, (1100, 260), (1320, 210), (1500, 260), (1740, 190), (1920, 240));
        // Remainders of i vary the trees without dice, so the row comes out the same each time.
        // For i = 5 the tree stands at x 1230 + 240 + 18 = 1488 and y 268 + 12 = 280, with a scale
        // of 0.8 + 0.48 = 1.28.
        for (var i = 0; i < 15; i++)
            using (var tree = Paths.Parse("M0 0L-9 0L-16 -26L-9 -26L-13 -52L0 -86L13 -52L9 -26L16 -26L9 0Z",
                1230 + i * 48 + i % 3 * 9, 268 + i % 4 * 12, 0.8f + i % 3 * 0.24f))
                p.Fill(tree, new SKColor(132, 156, 162).Fade(0.7f));
        p.Mist(new SKRect(1000, 120, 1940, 380), 0.5f);
        using (var sun = Paths.Circle(1580, 168, 54))
            p.Fill(sun, new(255, 250, 232));
        Lit(p, sky, 0.84f);
        p.Later(q => q.Glow(1580, 168, 420, new(255, 196, 110), 0.55f));
    }

    /// <summary>Ferns where the wall ends, and a few in its gaps.</summary>
    private static void Rim(Painter p)
    {
        // 5 to 7 are left out, x 1546 to 1678, which keeps the rim bare around the bird house at
        // 1618.
        foreach (var i in new[] { 0, 1, 2, 3, 4, 8, 9, 10 })
        {
            var x = 1216 + i * 66;
            // TunnelYard.Rim gives the height of the wall's edge at x, so the ferns follow it if
            // its points are moved. For i = 2 the fern stands at x 1348, 46 + 16 = 62 below the
            // edge, at a scale of 3.
            p.PutAt(GardenClay.FernBush(20, i % 4 + 4).Seen(i * 40), x, TunnelYard.Rim(x) + 46 + i % 3 * 8, 2.2f + i % 4 * 0.4f, Footing.Free);
        }
        foreach (var (x, y, size) in new[] { (470f, 250f, 3f), (1000, 724, 2.4f), (300, 420, 2.6f) })
            p.PutAt(GardenClay.FernBush(20, (int)size + 2).Seen(x), x, y, size, Footing.Hanging);
        p.Mist(new SKRect(-200, 540, 2100, 790), 0.24f, White);
    }

    /// <summary>Ring behind ring, as somebody built it.</summary>
    private static readonly Sculpture Rings = new Sculpture(c =>
    {
        // Five arches, each 46 further back than the last, from -46 to -230. The shade rises with
        // the distance from -0.13 to 0.15, so the rings grow lighter towards the far end.
        for (var i = 1; i < 6; i++)
            using (c.At(0, 0, i * -46))
                c.Arch(new SKColor(92, 108, 128).Lit(i * 0.07f - 0.2f), 50, 102, 8);
    }).SeenFrom(new(0, -44, 150), 0);

    /// <summary>
    /// Fills the arch, then works inside a clip of the same shape, so that neither the rings nor
    /// the light on the floor can spill onto the wall. The path has to live as long as the clip,
    /// hence the nested using blocks.
    /// </summary>
    private static void Tunnel(Painter p)
    {
        using (var hole = Paths.Arch(Hole, Hole.Width / 2))
        {
            p.Blend(hole, new SKPoint(0, Hole.Top), new SKPoint(0, Hole.Bottom), new(12, 14, 30),
                new(20, 24, 42), new(38, 48, 66));
            using (p.Inside(hole))
            {
                // The rings stand on the bottom edge of the hole and share the middle line x 714
                // with the far opening, which runs from 698 to 730.
                p.PutAt(Rings, 714, Hole.Bottom, 4, Footing.Free);
                // Far off, another garden.
                using var end = Paths.Arch(new SKRect(698, 574, 730, 634), 16);
                p.Fill(end, new(226, 232, 222));
                p.Shining(end);
                // The light on the floor begins at the foot of the far opening, y 634, and widens
                // from 24 to 110 by the time it reaches the bottom of the hole at 772.
                p.SoftFill(Paths.Parse("M702 634L726 634L770 772L660 772Z"), new SKColor(196, 214, 220).Fade(0.32f), 7);
                p.Later(q => q.Glow(714, 604, 80, new(220, 236, 230), 0.6f));
            }
        }
        // Drawn after the clip has been closed, since at y 316 it lies above the hole and would be
        // cut away inside it.
        p.Swallow(714, 316, 30, new(50, 62, 80), 2);
    }

    /// <summary>Animals on their way to bed, and a table for a party.</summary>
    private static void Chalk(Painter p)
    {
        // Moves the origin for this one drawing; the using puts it back when the method ends.
        using var place = p.At(442, 512);
        ChalkWall.Small(p);
    }

    private static void TeaLift(Painter p)
    {
        // The same two x values are used in Tray, whose cords begin on these ropes. A tray at y
        // needs y - 58 to lie between 112 and 716: 316 gives 258, and 744 gives 686.
        foreach (var x in new[] { 1160f, 1212 })
            p.Strand($"M{x} 112L{x} 716", Hemp.Color.Lit(0.1f), 5);
        p.Form(Paths.Rect(1096, 92, 152, 22), Ash.Lit(-0.1f), 6);       // it hangs from a beam
        foreach (var x in new[] { 1160f, 1212 })
            p.Ball(x, 114, 11, Material.Iron.Lit(0.2f));
        // Basket and peach are the pictures on the pale plate of the winch box in TunnelYard, not
        // things to be picked up, and so they belong to the background.
        p.Put(WaterfallThings.Basket, 1050, 526, 30, Footing.Free);
        p.Put(new Prop(OrchardThings.Peach), 1096, 526, 32, Footing.Free);
        p.Strand("M1140 556C1150 556 1154 540 1158 520", Hemp.Color, 5);
        // A lever that lifts.
        p.Form(Paths.Rect(1246, 786, 76, 36), Material.Iron.Lit(0.1f), 6);
        p.Fill(Paths.Rect(1258, 792, 52, 9), new(30, 32, 44), 4);
    }

    /// <summary>
    /// The height of the tray comes from y alone. The cords spread from the ropes at 1160 and 1212
    /// to 1136 and 1238, which are the two ends of the inner oval, and the brass drawn afterwards
    /// covers part of them.
    /// </summary>
    private static void Tray(Painter p, float y)
    {
        foreach (var (x, to) in new[] { (1160f, 1136f), (1212, 1238) })
            p.Line(x, y - 58, to, y, Hemp.Color.Lit(0.2f), 4);
        using var tray = Paths.Oval(Paths.Rect(1122, y - 12, 130, 32));
        p.Shadow(tray, 9, 0.6f);
        p.Form(tray, Material.Brass.Lit(0.05f), 5);
        using var well = Paths.Oval(Paths.Rect(1136, y - 7, 102, 20));
        p.Shape(well, Ash.Lit(0.1f));
        p.Sink(well, 3);
    }

    private static void OnShed(Painter p)
    {
        p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 1510, 640, 54, Footing.Hanging);
        // The hook for the apron, whose loop has its highest point at 1300, 450. It is part of the
        // background and remains when the apron is gone.
        p.Line(1300, 434, 1300, 450, Material.Steel.Color, 6);
    }

    /// <summary>
    /// Lies over the closed door and the padlock that OnShed has put into the background, so
    /// nothing there needs to be hidden.
    /// </summary>
    private static void OpenShed(Painter p)
    {
        var inside = Paths.Rect(1384, 440, 144, 350);
        // The inside is the painting of the bench at about a third of its size, cut to the
        // doorway. Of its width only the strip from (1384 - 1230) / 0.335, about 460, to about 890
        // is seen.
        using (p.Inside(inside))
            p.Copy(ShedBench.Ground, 1230, 436, 0.335f);
        p.Hollow(inside, 22);
        p.Later(q => q.Glow(1456, 560, 110, new(255, 180, 90), 0.4f));
        p.Form("M1528 440L1584 420L1584 812L1528 790Z", Tar.Of(new(112, 94, 90)), 4, 6);
    }

    private static void Lantern(Painter p)
    {
        // The hook ends at y 414, and the lantern, 76 high with its foot at 486, begins at 410, so
        // the two overlap a little.
        p.Line(1352, 398, 1352, 414, Material.Iron.Color.Lit(0.2f), 4);
        p.Put(new Prop(Lanterns.Storm(Material.Brass, true)), 1352, 486, 76, Footing.Hanging);
        p.Later(q =>
        {
            q.Glow(1352, 462, 150, new(255, 170, 80), 0.6f);
            q.Glow(1352, 462, 26, new(255, 226, 160), 0.9f);
        });
    }

    /// <summary>
    /// The loop is drawn first so that the leather hides its ends. The pockets at y 596 are what
    /// the pincers and the rags are fitted to.
    /// </summary>
    private static void Apron(Painter p)
    {
        p.Line(Paths.Parse("M1276 500C1284 462 1292 450 1300 450C1308 450 1316 462 1324 500"), Material.Leather.Color, 6);
        p.Drape("M1270 494C1290 506 1312 506 1330 494L1334 556L1350 572L1344 660C1320 668 1280 668 1254 660L1250 572"
            + "L1266 556Z",
            Material.Leather.Of(new(172, 108, 66)), 6, "M1300 510L1300 570");
        foreach (var x in new[] { 1260f, 1302 })
            p.Form(Paths.Rect(x, 596, 38, 44), Material.Leather.Of(new(150, 90, 56)), 4);
    }

    /// <summary>Behind the shed an arch, and water in it as long as nobody has turned the sluice.</summary>
    private static void ClosedCleft(Painter p)
    {
        using var cleft = Paths.Arch(Cleft, Cleft.Width / 2);
        p.Blend(cleft, new SKPoint(0, Cleft.Top), new SKPoint(0, Cleft.Bottom), new(40, 66, 84), new(116, 168, 184));
        var dice = p.Dice(Cleft);
        using (p.Inside(cleft))
        {
            // 26 streaks of falling water, each beginning up to 60 below the top and ending at the
            // bottom edge. The arch clips them, as the upper corners of the rectangle lie outside
            // its curve.
            for (var i = 0; i < 26; i++)
            {
                var x = dice.Between(Cleft.Left, Cleft.Right);
                p.SoftLine(Paths.Parse($"M{x} {Cleft.Top + dice.Between(0, 60)}L{x + 2} {Cleft.Bottom}"),
                    new SKColor(214, 240, 244).Fade(dice.Between(0.2f, 0.7f)), dice.Between(2, 8), 2);
            }
            p.Mist(new SKRect(Cleft.Left - 40, Cleft.Bottom - 60, Cleft.Right + 40, Cleft.Bottom + 30), 0.9f, White);
        }
        p.Hollow(cleft, 14);
    }

    private static void Stair(Painter p)
    {
        using var cleft = Paths.Arch(Cleft, Cleft.Width / 2);
        p.Fill(cleft, new(30, 42, 60));
        using (p.Inside(cleft))
        {
            // Counts down so that the far steps are drawn first and the near ones cover their
            // lower edges. Step i is 110 - 8i wide and lies 24i higher: step 0 has the full 110,
            // step 8 only 46. A height of 25 against a rise of 24 leaves no gap between them.
            for (var i = 8; i >= 0; i--)
                p.Form(Paths.Rect(Cleft.Left + i * 4, Cleft.Bottom - 22 - i * 24, Cleft.Width - i * 8, 25),
                    Slate.Of(new SKColor(142, 160, 170).Lit(i * 0.05f)), 3);
            p.Later(q => q.Glow(Cleft.MidX, 590, 70, new(200, 240, 236), 0.7f));
        }
        p.Hollow(cleft, 14);
    }

    private static void WildVine(Painter p)
    {
        Curtain(p, new(560, 120, 880, 400), 60);
        p.Strand("M640 130C660 200 620 260 650 330C670 370 640 400 652 430", new(140, 112, 70), 12);
    }

    /// <summary>
    /// Hangs the strands at even distances across r, shaken by up to 5 to each side. The last
    /// factor of the length is 1 at the left edge and falls to 0.55 in the middle, so the curtain
    /// is open like an arch. With 60 strands, number 0 has 1 and number 30 has 0.55. For zero
    /// strands nothing is drawn.
    /// </summary>
    private static void Curtain(Painter p, SKRect r, int strands)
    {
        var dice = p.Dice(r);
        for (var i = 0; i < strands; i++)
        {
            var x = r.Left + r.Width * i / strands;
            p.Vine(x + dice.Between(-5, 5), r.Top + dice.Between(-14, 26),
                r.Height * dice.Between(0.35f, 1) * (0.55f + 0.45f * MathF.Abs(2f * i / strands - 1)),
                Fern.Lit(dice.Between(-0.25f, 0.16f)), 11);
        }
    }

    private static void Bucket(Painter p)
    {
        p.Line(550, 404, 550, 448, Hemp.Color, 4);
        p.Line(Paths.Parse("M528 480C530 440 570 440 572 480"), Material.Steel.Color, 4);
        p.Form("M524 478L576 478L568 528L532 528Z", GardenMaterials.Tin, 4, 5);
        // The water comes after the body because its oval, y 472 to 484, has to cover the straight
        // upper edge at 478.
        using var mouth = Paths.Oval(Paths.Rect(524, 472, 52, 12));
        p.Fill(mouth, new(150, 190, 206));
        p.Raise(mouth, 2);
    }

    /// <summary>Somebody small has come from the waterfall, and had breakfast.</summary>
    private static void WetFeet(Painter p)
    {
        var wet = new SKColor(40, 34, 52).Fade(0.5f);
        for (var i = 0; i < 11; i++)
        {
            // Eleven prints go from right to left, and every second one lies 22 lower, as left and
            // right foot. They begin at 1660, 872 and end at about 1070, 888, before the peach
            // stones at 936.
            var (x, y) = (1660 - i * 59f, 872 + MathF.Sin(i * 0.3f) * 110 + i % 2 * 22);
            // Halves the height so that the print lies flat on the ground. It has to enclose the
            // turn below: the other way round, the foot would be squeezed along its own length and
            // then turned.
            using var way = p.In(new SKMatrix(1, 0, x, 0, 0.5f, y, 0, 0, 1));
            using (p.At(0, 0, -96 - i * 4))
            {
                p.SoftFill(Paths.Oval(new SKRect(-9, -12, 9, 16)), wet, 1.6f);
                foreach (var (toe, up) in new[] { (-10f, -18f), (-3, -24), (5, -23), (12, -10) })
                    p.SoftFill(Paths.Oval(new SKRect(toe - 4, up - 6, toe + 4, up + 5)), wet, 1.2f);
            }
        }
    }

    /// <summary>It comes over the rim and falls on the way in.</summary>
    private static void Sunbeam(Painter p)
    {
        foreach (var (from, wide, to, strength) in new[] { (1240f, 70f, 470f, 0.4f), (1180, 40, 400, 0.26f) })
        {
            // Each beam is narrow at the rim and 3.4 times as wide at the bottom. The left edge of
            // the first crosses y 560 at about x 805, close to the lamp that Furnish sets at 800,
            // 560.
            using var beam = Paths.Polygon(new(from, 40), new(from + wide, 90), new(to + wide * 3.4f, 960), new(to, 960));
            // Plus adds the light to what is already there, so where the two beams overlap it is
            // brighter.
            using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 18) };
            paint.Shader = SKShader.CreateLinearGradient(new(from, 60), new(to + 60, 960),
                [new SKColor(255, 232, 180).Fade(strength), new SKColor(255, 220, 160).Fade(strength * 0.8f), new SKColor(255, 220, 160).Fade(0)],
                [0, 0.7f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(beam, paint);
        }
    }
}
