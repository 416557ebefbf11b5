/*
 * Builds the store under the roof as one wide painting, with the parts that change or can be
 * touched painted separately, and supplies the rectangles for clicks. Build places the clay, Light
 * and Air add the dawn, and Place turns centimetres into pixels for the touch areas. View.Part
 * goes with set.Apart and View.Detail with set.Named, by equal names. Many positions stand both in
 * Build and in a rectangle or a patch of light, so a thing that moves has to be moved in each of
 * them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level25.StoreClay;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Under the roof: a skylight full of pink dawn, a tower of trunks like a tired giraffe, and in the column of light a very small one.</summary>
internal sealed class StoreRoom() : WideSet(Centimetre, above: 0, Far)
{
    /// <summary>
    /// Centimetre is the scale in pixels at z 0 and Far the distance of the eye, so a thing at
    /// depth z is drawn at 2.4 * 760 / (760 - z). y counts downwards from the picture's middle: the
    /// floor is at 160, the eaves at -40.
    /// </summary>
    private const float Centimetre = 2.4f, Far = 760, Floor = 160, Back = -170, Eaves = -40, Slope = 36, Skylight = 94;

    /// <summary>
    /// Comes first because the paintings below call it while the class is initialised.
    /// </summary>
    private static readonly StoreRoom View = new();
    public static Painting Ground { get; } = View.Background("expedition-store");
    public static Painting LampLit { get; } = View.Part("lamp-of-the-winch");
    public static Painting Belt { get; } = View.Part("strap-round-the-wheels");
    public static Painting Brake { get; } = View.Part("brake-of-the-winch");
    public static Painting GateShut { get; } = View.Part("gate-of-the-lift");
    public static Painting GateOpen { get; } = View.Part("gate-folded-away");
    public static Painting TowersEyes { get; } = View.Part("tower-opens-his-eyes");
    public static Painting Rucksack { get; } = View.Detail("rucksack-with-names");
    public static Painting Mats { get; } = View.Detail("mats-rolled-up");
    public static Painting Boat { get; } = View.Detail("boat-under-the-roof");
    public static Painting Crate { get; } = View.Detail("crate-by-the-lift");
    public static Painting Globe { get; } = View.Detail("globe-with-a-house");
    public static Painting SmallTrunkShut { get; } = View.Part("small-trunk-is-shut");
    public static Painting SmallTrunkOpen { get; } = View.Part("small-trunk-is-open");
    public static Painting TowersStrap { get; } = View.Part("strap-of-the-largest-trunk");

    /// <summary>Where things are to be touched.</summary>
    public static readonly SKRectI
        LargestAt = Place(-272, Floor, -36, 132, 70), TowerAt = Place(-240, Floor - 76, -70, 150, 270), SmallAt = Place(-92, Floor, 84, 84, 60), CupsAt = Place(CupsX, CupsY + 36, Back + 6, 136, 50),
        WinchAt = Place(WinchX, Floor, WinchZ + 20, 170, 142), LiftAt = Place(LiftX, Floor, Back + 20, LiftWide + 20, LiftHigh + 8), SkylightAt = Place(SkyX, -64, -94, 180, 150), SnowshoesAt = Place(-152, Floor - 10, Back + 12, 60, 130);

    /// <summary>Where the close-up of the winch would lie, and its width.</summary>
    public static (int X, int Y, int Wide) WinchFromAfar
    {
        get
        {
            // Finds where the close-up must lie for its winch to cover the one in the room. near
            // is the close-up's pixels per centimetre, size the room's at 23 before the winch,
            // about 2.18. Their ratio shrinks the picture, and subtracting the shrunken foot
            // brings both feet together.
            var (foot, near) = (WinchNear.PixelOf(0, 0), WinchNear.PixelOf(1, 0).X - WinchNear.PixelOf(0, 0).X);
            var size = Centimetre * Far / (Far - WinchZ - 23);
            return ((int)(960 + WinchX * size - foot.X * size / near), (int)(540 + Floor * size - foot.Y * size / near), (int)(CloseUp.Width * size / near));
        }
    }

    /// <summary>
    /// The touch areas and Build both read these, so cups, winch and lift keep their rectangles
    /// when they move. Tower and small trunk have plain numbers in both places.
    /// </summary>
    private const float SkyX = 34, CupsX = 22, CupsY = -6, WinchX = 130, WinchZ = -100, LiftX = 306;

    protected override Finish Finish { get; } = new(new SKColor(70, 32, 78), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.3f);

    /// <summary>What a thing fills, by the middle of its foot.</summary>
    private static SKRectI Place(float x, float foot, float z, float wide, float high)
    {
        // z has to stay below Far. The small trunk at -92, 160, 84 with 84 by 60 gets size 2.698,
        // and so a rectangle at 598, 809 of 226 by 161, fractions cut off.
        var size = Centimetre * Far / (Far - z);
        return SKRectI.Create((int)(960 + (x - wide / 2) * size), (int)(540 + (foot - high) * size), (int)(wide * size), (int)(high * size));
    }

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(98, 92, 146), new(80, 72, 110));
        s.Lamp(900, 80, 380, new(255, 186, 150), 2.1f, reach: 900, size: 120);
        s.Lamp(230, 760, 420, new(140, 158, 236), 0.6f, reach: 620, size: 160);
        // This lamp stands at the lift: LiftX at its depth comes to about 1571 pixels.
        s.Lamp(1580, 520, 260, new(255, 190, 110), 0.7f, reach: 420, size: 50);
        // The sky that shows through the skylight: a gradient, four soft clouds and the light over
        // them.
        s.OnBack(p =>
        {
            p.Blend(Whole, new(126, 128, 206), new(238, 146, 164), new(255, 196, 158), new(255, 216, 176));
            foreach (var (x, y, wide, high) in new[] { (930f, 190f, 250f, 26f), (1120, 240, 300, 34), (980, 300, 330, 30), (1150, 130, 170, 18) })
                using (var cloud = Paths.Oval(Paths.Rect(x - wide / 2, y - high / 2, wide, high)))
                    p.SoftFill(cloud, new SKColor(255, 232, 214).Fade(0.62f), 12);
            Lit(p, Whole, 0.95f);
        });
        // The lids are painted apart and so miss the light laid on the back above. Keep both
        // strengths at 0.95, or a lid stands out from its trunk.
        foreach (var lid in new[] { "small-trunk-is-shut", "small-trunk-is-open" })         // as light as its trunk
            s.Apart(lid, p => Lit(p, Whole, 0.95f));
    }

    protected override void Build(Set set)
    {
        set.Reach = 28;
        set.Shape(Boards);
        set.Shape(Wall);
        set.Shape(Roof);
        set.Shape(c =>
        {
            // The posts reach from 162 up to -42, just past the eaves, and stand below three of
            // the rafters in Roof, at the same x.
            foreach (var (x, z) in new[] { (-420f, Back + 12), (216, Back + 10), (410, Back + 12) })
                c.Block(Wood.Lit(-0.22f), new(x, Floor - 100, z), new(17, 204, 15), 2);
        });
        set.Put(Snowshoe, -166, Floor - 22, Back + 8, roll: -5);
        set.Put(Snowshoe, -130, Floor - 18, Back + 10, roll: 7);
        set.Put(ButterflyNet(new(236, 226, 200)), -208, Floor, Back + 24, 0, roll: 5);
        set.Put(ButterflyNet(new(246, 178, 120)), -96, Floor, Back + 24, 0, roll: -3);
        set.Put(CupBoard, CupsX, CupsY, Back + 6);
        set.Named("mats-rolled-up", Rolls, 4, Floor, Back + 34);
        set.Named("boat-under-the-roof", Canoe, 286, -148, -50, 7, roll: -3);
        set.Put(Rug, -80, Floor, 62);
        set.Put(Tower, -272, Floor, -70, 6);
        // Same place and turn as the tower, since the open eyes are modelled in the tower's own
        // frame.
        set.Apart("tower-opens-his-eyes", StoreClay.TowersEyes, -272, Floor, -70, 6);
        // Turned by 10, not 6: the lowest trunk is itself turned by 4 within the tower, and the
        // strap has to follow it.
        set.Apart("strap-of-the-largest-trunk", TrunkStrap, -272, Floor, -70, 10);
        set.Named("rucksack-with-names", Finds.Backpack, -186, Floor, -6, 26, scale: 1.5f);
        set.Named("globe-with-a-house", Finds.Globe, -360, Floor, 30, 10, scale: 1.7f);
        // The body belongs to the ground, the two lids are swapped over it. The three share place
        // and turn so that the hinge fits.
        set.Put(SmallTrunk.Body, -92, Floor, 60, -8);
        set.Apart("small-trunk-is-shut", SmallTrunk.Shut, -92, Floor, 60, -8);
        set.Apart("small-trunk-is-open", SmallTrunk.Open, -92, Floor, 60, -8);
        set.Put(WinchAsFound, WinchX, Floor, WinchZ);
        // The wheel is modelled around its axle and not its foot, so the axle's place is added to
        // that of the winch. Belt, brake and lamp are modelled from the winch's foot.
        set.Put(BigWheel, WinchX + WheelX, Floor + WheelY, WinchZ + 12);
        set.Apart("strap-round-the-wheels", StoreClay.Belt, WinchX, Floor, WinchZ + 14);
        set.Apart("brake-of-the-winch", StoreClay.Brake, WinchX, Floor, WinchZ + 4);
        set.Apart("lamp-of-the-winch", StoreClay.LampLit, WinchX, Floor, WinchZ);
        set.Put(Lift, LiftX, Floor, Back + 16);
        set.Apart("gate-folded-away", Gate(isOpen: true), LiftX, Floor, Back + 16);
        set.Apart("gate-of-the-lift", Gate(isOpen: false), LiftX, Floor, Back + 16);
        set.Named("crate-by-the-lift", Furniture.Crate.Whole(), 330, Floor, 60, -16, scale: 0.8f);
        set.Put(Finds.Binoculars, 322, Floor - 42, 60, 30, scale: 1.6f);
    }

    /// <summary>Around the lowest trunk of the tower.</summary>
    private static Sculpture TrunkStrap { get; } = new(c =>
    {
        // 71 deep and 69 high, a little more than the trunk's 66, so that it lies outside body and
        // lid.
        c.Block(UpstairsFinds.Leather.Lit(0.08f), new(6, -33, 0), new(10, 69, 71), 1.4f);
        c.Block(Makings.Brass, new(6, -40, 36), new(14, 11, 2.4f), 1.4f);
    });

    public static readonly Material Sage = new(new(134, 156, 126), Grain.Wood, 1, 0.7f);

    private static void Boards(Clay c)
    {
        for (var i = 0; i < 21; i++)
            for (var row = 0; row < 2; row++)
                c.Block(Wood.Lit(i * 7 % 5 * 0.03f - 0.02f) with { IsMatt = true }, new(-525 + (i + 0.5f) * 50, Floor + 5, Back + (row * 2 + 1) * 130 - i % 2 * 40), new(49.6f, 10, 260), 1.2f);
    }

    /// <summary>
    /// Thirty boards from x -493 to 493, then skirting and eaves beam in three lengths. Shaft
    /// follows each block, with half that block's width, to open the way to the lift.
    /// </summary>
    private static void Wall(Clay c)
    {
        for (var i = 0; i < 30; i++)
        {
            c.Block(Sage.Lit(i * 5 % 7 * 0.024f - 0.06f), new(-493 + i * 34, Floor - 100, Back - 6), new(33.6f, 204, 12), 0.9f);
            Shaft(c, -493 + i * 34, 17);
        }
        for (var part = 0; part < 3; part++)
        {
            c.Block(Wood.Lit(-0.22f), new(part * 330 - 330, Floor - 6, Back + 2), new(330, 12, 5), 1);
            Shaft(c, part * 330 - 330, 165);
            c.Block(Wood.Lit(-0.22f), new(part * 330 - 330, Eaves + 2, Back + 5), new(330, 15, 17), 2);
            Shaft(c, part * 330 - 330, 165);
        }
    }

    /// <summary>Where the lift stands, a wall has a hole.</summary>
    private static void Shaft(Clay c, float x, float half)
    {
        // Cuts if the block reaches the opening, which spans 242 to 370. Of the boards that is
        // true for x 255 to 357, four of them, and of the long pieces for the one at 330.
        if (MathF.Abs(x - LiftX) < LiftWide / 2 + half)
            c.Block(Wood.Lit(-0.3f), new(LiftX, Floor - LiftHigh / 2, Back), new(LiftWide, LiftHigh, 60), 1, cut: true);
    }

    private static void Roof(Clay c)
    {
        // The frame is hinged on the upper edge of the back wall and tilted, so in this method y
        // runs along the slope and negative is up the roof.
        using var slope = c.At(0, Eaves, Back, nod: Slope);
        const float middle = -124, high = 27;
        for (var row = 0; row < 11; row++)
            for (var part = 0; part < 4; part++)
            {
                var y = -(row + 0.5f) * high;
                c.Block(Wood.Lit((row * 3 + part * 5) % 7 * 0.02f - 0.1f), new(part * 330 - 500 + row % 2 * 24, y, -6), new(329.4f, high - 0.4f, 10), 0.9f);
                // Rows 0 to 8 come near enough to the round window. It spans x -60 to 128, which
                // the planks of parts 1 and 2 cover. The depth of 700 makes the cutter almost a
                // straight tube.
                if (MathF.Abs(y - middle) < Skylight + high && part is 1 or 2)
                    c.Ball(Wood, new(SkyX, middle, -6), new Vector3(Skylight, Skylight, 700), cut: true);
            }
        foreach (var x in new[] { -420f, -250, 216, 410 })
            c.Block(Wood.Lit(-0.22f), new(x, -150, 5), new(15, 300, 14), 2);
        // Placed within the slope's frame, so the window tilts with the roof; the two are undone
        // in reverse order at the end. Its outer ring runs over the cut edges of the planks.
        using var window = c.At(SkyX, middle, 1);
        c.Ring(Wood.Lit(-0.1f), default, Skylight + 4, 6.5f);
        c.Ring(Makings.Brass, new(0, 0, 4), Skylight - 1, 2);
        c.Rod(Makings.Brass.Lit(-0.1f), 2, 2, 0, new(-Skylight, 0, 0), new(Skylight, 0, 0));
        c.Rod(Makings.Brass.Lit(-0.1f), 2, 2, 0, new(0, -Skylight, 0), new(0, Skylight, 0));
        c.Bend(Makings.Brass, 1.6f, 1.4f, 0, new(0, Skylight - 2, 5), new(0, Skylight + 8, 12), new(0, Skylight + 22, 10));
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // These are pixels of the finished picture, not centimetres: the beam widens and leans
            // to the left from the skylight to the floor.
            using var beam = Paths.Polygon(new(860, 220), new(1226, 220), new(980, 1000), new(470, 1000));
            p.SoftFill(beam, new SKColor(255, 206, 184).Fade(0.3f), 30);
            var patch = new SKRect(440, 900, 1040, 1050);          // the window lies on the boards, with its cross
            using var pool = Paths.Oval(patch);
            // Three areas side by side that leave out 598 to 834 above 968, where the small trunk
            // stands. If it moves, they have to move too. They don't overlap, so no spot is
            // brightened twice.
            foreach (var around in new[] { new SKRect(400, 880, 598, 1080), new(598, 968, 834, 1080), new(834, 880, 1080, 1080) })          // not on the trunk
                for (var i = 0; i < 4; i++)
                    using (p.Inside(around))
                    using (p.Inside(patch.Cell(i, 2, 2, 12)))
                        p.SoftFill(pool, new SKColor(255, 190, 140).Fade(0.36f), 3);
        });
        s.Motes(new SKRect(560, 260, 1180, 960), 110, new(255, 226, 200));
    }
}
