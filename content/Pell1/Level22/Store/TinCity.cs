/*
 * Builds the store as one set and offers it as pictures: a background, and separate parts for what
 * can change. Light and Air work in picture coordinates, Build in set coordinates, where y grows
 * downwards to Floor and z grows from Back towards the viewer. Build puts the hall, the way back
 * and the city in place, then the furniture, and names each changeable thing with Apart; the
 * static paintings fetch those by the same names through View. Nothing here decides which parts
 * are shown.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>Towers of soup, and a street between them. At its end a lamp stands on the ground, and throws the whole city onto the ceiling.</summary>
internal sealed class TinCity() : WideSet(centimetre: 2.5f, above: 9, far: 900)
{
    /// <summary>
    /// Dusk is above the 0.6 at which TinClay.Tower stops drawing signs, so towers given this value
    /// have blank labels.
    /// </summary>
    private const float Floor = 134, Back = -170, LiftX = 176, LiftZ = -104, Dusk = 0.74f;

    /// <summary>Beside the fork-lift, where there is room.</summary>
    private static readonly Vector3 Battery = new(-66, 0, 62);

    /// <summary>
    /// Static fields are set in the order of the text, so View has to stand above the paintings
    /// that call it, and Battery above View. Each name given to Part must match one given to Apart
    /// in Build.
    /// </summary>
    private static readonly TinCity View = new();
    public static Painting Ground { get; } = View.Background("store");
    public static Painting Peas { get; } = View.Part("sack-of-peas");
    public static Painting CageLock { get; } = View.Part("lock-of-the-cage");
    public static Painting OilCan { get; } = View.Part("oil-can-in-the-cage");
    public static Painting Lead { get; } = View.Part("lead-at-the-fork-lift");
    public static Painting Driver { get; } = View.Part("peas-at-the-wheel");
    public static Painting Load { get; } = View.Part("load-before-the-door");
    /// <summary>
    /// Load and LoadUp are the same sculpture at two heights, as TinUp and TinDown are. Showing
    /// both of a pair would show the thing twice.
    /// </summary>
    public static Painting LoadUp { get; } = View.Part("load-up");
    public static Painting TinUp { get; } = View.Part("big-tin-up");
    public static Painting Lid { get; } = View.Part("lid-on-the-barrel");
    public static Painting TinDown { get; } = View.Part("big-tin-down");

    /// <summary>Where they are to be touched. Their shadows reach farther.</summary>
    public static readonly SKRectI
        WayBackAt = SKRectI.Create(170, 300, 120, 500), KeysAt = SKRectI.Create(272, 392, 106, 122), LockerAt = SKRectI.Create(388, 430, 156, 360), HoistAt = SKRectI.Create(700, 180, 200, 260),
        PostAt = SKRectI.Create(838, 480, 86, 330), BarrelAt = SKRectI.Create(900, 740, 190, 230), CageAt = SKRectI.Create(930, 470, 130, 130), TableAt = SKRectI.Create(1076, 610, 138, 192), LiftAt = SKRectI.Create(1214, 416, 274, 394),
        DoorAt = SKRectI.Create(1470, 320, 290, 440);

    protected override Finish Finish { get; } = new(new SKColor(30, 40, 70), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.44f, Grain: 2.6f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(100, 110, 140), new(84, 92, 122));
        // This lamp and the one over the fork-lift have their visible light in Air, with a ray or
        // cone and a glow at nearly the same points. Move them together.
        s.Lamp(800, 690, 20, new(255, 226, 170), 1.3f, reach: 560, size: 60);
        s.Lamp(800, 560, 300, new(226, 220, 220), 0.5f, reach: 330, size: 80);
        s.Lamp(900, 260, 700, new(190, 208, 255), 0.44f, reach: 1300, size: 200);
        s.Lamp(1350, 330, 160, new(255, 204, 120), 2, reach: 620, size: 60);          // over the fork-lift
        s.OnBack(p => p.Fill(Whole, new(22, 28, 44)));
    }

    /// <summary>
    /// Put and Shape make what stays, Apart what can come and go. Positions of things that belong
    /// together are written out on each line, so moving one means moving its partners.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Hall);
        set.Shape(WayBack);
        set.Shape(City);
        set.Put(TinClay.KeyCabinet, -300, Floor - 150, Back + 6);
        set.Put(TinClay.Locker, -226, Floor, Back + 40, 6);
        set.Put(TinClay.Signpost, -122, Floor, Back + 70, 8);
        set.Put(TinClay.Cage, 18, Floor - 92, Back + 74, -6);
        // The lock is modelled around the cage's own origin, so it needs exactly the cage's
        // position and turn. The barrel's lid depends on its barrel in the same way, scale
        // included.
        set.Apart("lock-of-the-cage", TinClay.CageLock, 18, Floor - 92, Back + 74, -6);
        // The cage stands at Floor - 92 and its bottom plate is 4 thick, so the can stands at
        // Floor - 96.
        set.Apart("oil-can-in-the-cage", Finds.OilCan, 11, Floor - 96, Back + 74, -14, scale: 1.5f);
        set.Put(TinClay.LiftDoor, 82, Floor, Back + 76, -10);
        set.Put(TinClay.Doorway, 316, Floor, Back + 4);
        set.Put(TinClay.ForkLift, LiftX, Floor, LiftZ);
        set.Put(Furniture.HangingLamp, LiftX - 6, Floor - 212, LiftZ + 40, scale: 1.7f);
        // Battery is measured from the fork-lift. Lead gets the same offset and is placed at the
        // lift itself, so the cable still meets the battery if either is moved.
        set.Put(TinClay.Battery, LiftX + Battery.X, Floor, LiftZ + Battery.Z);
        set.Apart("lead-at-the-fork-lift", TinClay.Lead(Battery), LiftX, Floor, LiftZ);
        // The seat's top is 76.5 above the lift's foot, so at 76 the sack sits slightly in the
        // cushion.
        set.Apart("peas-at-the-wheel", StoreFinds.Peas, LiftX - 12, Floor - 76, LiftZ + 5, scale: 0.86f);
        set.Apart("load-before-the-door", TinClay.Load, LiftX, Floor, LiftZ);
        set.Apart("load-up", TinClay.Load, LiftX, Floor - 152, LiftZ);
        set.Apart("big-tin-up", TinClay.HangingTin, -76, Floor - 196, Back + 66, 8);
        // Lowered by 192 from where it hung. It has the same x as the street lamp and stands
        // nearer to the viewer, so it comes before the light.
        set.Apart("big-tin-down", TinClay.HangingTin, -76, Floor - 4, Back + 66, 8);
        set.Put(TinClay.HoistPost, -34, Floor, Back + 84);
        set.Put(TinClay.Barrel, 14, Floor, 112, 10, scale: 1.1f);
        set.Apart("lid-on-the-barrel", TinClay.BarrelLid, 14, Floor, 112, 10, scale: 1.1f);
        set.Shape(c =>                                  // some have moved to the suburbs
        {
            foreach (var (i, tins) in new[] { 2, 4, 3 }.Index())                // and some stand beside whoever looks
                c.Tower(i * TinClay.Wide - 232, Floor, 350, tins, i, 0.5f);
            foreach (var (i, tins) in new[] { 4, 5, 4, 3 }.Index())             // nearer than anything else
                c.Tower(56 + i * (TinClay.Wide + 0.6f), Floor, 400 + i % 2 * 10, tins, i + 1, 0.55f);
            c.Tower(214, Floor, 134, 2, 1, 0.4f);
            c.Tower(237, Floor, 128, 1, 2, 0.4f);
            // One tin lying on its side. Its rim has a radius of 10.8, hence the height, and the
            // 11 puts roughly the middle of its 23 at the turning point.
            using (c.At(168, Floor - 10.8f, 150, 34, 0, 90))
                c.Tower(0, 11, 0, 1, 0);
        });
        set.Apart("sack-of-peas", StoreFinds.Peas, -186, Floor, 66, 14, scale: 1.3f);
    }

    private static void Hall(Clay c)
    {
        Material flag = new(new(118, 126, 150), Grain.Stone, 1, 0.6f) { IsMatt = true }, plaster = new(new(104, 118, 152), Grain.Plaster, 1, 0.5f);
        // Flagstones with joints of 0.8, every second row shifted by 24, their tops level with
        // Floor. The 80 keeps the sum positive for negative x, since % would otherwise give
        // negative shades: x = -7, z = 0 gives 45 % 7 = 3.
        for (var z = 0; z < 8; z++)
            for (var x = -7; x < 7; x++)
                c.Block(flag.Lit((x * 5 + z * 3 + 80) % 7 * 0.02f - 0.07f), new(x * 72 + 36 + z % 2 * 24, Floor + 10, Back + 30 + z * 60), new(71.2f, 20, 59.2f), 1);
        c.Block(plaster, new(0, Floor - 170, Back - 12), new(1000, 380, 12), 1);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 5; i++)
                c.Block(plaster.Lit(i % 2 * 0.03f - 0.1f), new(side * 452, Floor - 170, Back + 20 + i * 60), new(12, 380, 59.6f), 1);
        for (var i = 0; i < 4; i++)
            c.Block(TinClay.Blue.Lit(-0.3f), new(0, Floor - 350, Back + 20 + i * 74), new(960, 16, 14), 2);
        // White stripes that rise only 0.65 above the floor.
        for (var i = 0; i < 5; i++)                             // who goes on foot
            c.Block(new Material(new(226, 224, 214), Grain.None) { IsMatt = true }, new(-128 + i * 26, Floor - 0.2f, -14), new(14, 0.9f, 54), 0.3f);
    }

    /// <summary>Two quarters, and each house has another roof.</summary>
    private static void City(Clay c)
    {
        // Leaving out 11 to 14 keeps the wall free at the end of the street. The first four have
        // only 3 tins, 69 high, because the key cabinet hangs there with its lower edge at 124.
        // The others get 4 to 10: i = 4 gives 4, i = 5 gives 9.
        for (var i = 0; i < 26; i++)                            // farther away, who counts them?
            if (i is < 11 or > 14)
                Farther(c, -336 + i * 23.4f, i < 4 ? 3 : 4 + (i * 5 + i / 3) % 7);
        // The tins in each tower from left to right. The calls to Roof repeat some of these counts
        // and positions, so change them together.
        int[] left = [9, 11, 7], right = [8, 12, 10, 6, 9];
        foreach (var (i, tins) in left.Index())
            c.Tower(-182 + i * TinClay.Wide, Floor, Back + 16, tins, i, Dusk);
        foreach (var (i, tins) in new[] { 5, 7 }.Index())
            c.Tower(-172 + i * TinClay.Wide, Floor, Back + 40, tins, i + 2, Dusk);
        foreach (var (i, tins) in right.Index())
            c.Tower(-16 + i * TinClay.Wide, Floor, Back + 16, tins, i + 1, Dusk);
        // These three carry the cage: 4 tins of 23 are 92, the height at which Build puts it.
        for (var i = 0; i < 3; i++)
            c.Tower(-4 + i * TinClay.Wide, Floor, Back + 74, 4, i * 2, Dusk);
        for (var i = 0; i < 2; i++)
            c.Tower(64 + i * TinClay.Wide, Floor, Back + 42, 5 + i, i + 1, Dusk);
        // The second tower on the left, with its 11 tins. The bell stands on the second on the
        // right, the weathercock on the fifth.
        Roof(c, -182 + TinClay.Wide, 11, Finds.Lighthouse, 1.1f);
        Roof(c, -16 + TinClay.Wide, 12, Finds.Bell, 1.1f);
        Roof(c, -16 + 4 * TinClay.Wide, 9, Finds.WeatherCock, 1);
        c.Block(Makings.Steel.Lit(-0.2f), new(-76, Floor - 4, Back + 8), new(34, 8, 16), 2);             // the lamp at the end of the street
        c.Ball(Makings.Steel.Lit(-0.2f), new(-76, Floor - 26, Back + 6), new Vector3(21, 21, 11));
        // The bright ball reaches 2 farther forward than its housing, so only a steel rim stays
        // visible around it.
        c.Ball(TinClay.Shine, new(-76, Floor - 26, Back + 13), new Vector3(17.6f, 17.6f, 6));
        // The middle bar is 3 longer at both ends, to follow the round of the lamp.
        for (var i = 0; i < 3; i++)                             // a grille, so that nobody parks in it
            c.Rod(Makings.Steel.Lit(-0.4f), 1.2f, 1.2f, 0, new(-88 + i * 12, Floor - 44 + i % 2 * -3, Back + 20), new(-88 + i * 12, Floor - 8 + i % 2 * 3, Back + 20));
        using (c.At(-76, Floor - 26, Back + 18))
            c.Ring(Makings.Steel.Lit(-0.3f), default, 19, 2.4f);
    }

    /// <summary>
    /// A simpler tower for the last row: one steel body and one path with a band for each tin,
    /// without turns or labels. The 23 here and in Roof is the height of a tin in TinClay.Tower and
    /// has to stay equal to it.
    /// </summary>
    private static void Farther(Clay c, float x, int tins)
    {
        using var tower = c.At(x, Floor, Back + 2);
        c.Turned(new(new(82, 96, 138), Grain.Metal, 1, 0.4f), FormattableString.Invariant($"M0 0L10 0L10 {-tins * 23}L0 {-tins * 23}Z"), 0.6f);
        c.Turned(Makings.Glaze(tins % 2 == 0 ? new(96, 100, 146) : new(88, 108, 146)), string.Concat(Enumerable.Range(0, tins).Select(tin => FormattableString.Invariant($"M0 {-tin * 23 - 4}L10.8 {-tin * 23 - 4}L10.8 {-tin * 23 - 19}L0 {-tin * 23 - 19}Z"))), 0.3f);
    }

    private static void Roof(Clay c, float x, int tins, Sculpture what, float size)
    {
        using (c.At(x, Floor - tins * 23, Back + 16, scale: size))
            c.Put(what);
    }

    /// <summary>Back to the switches.</summary>
    private static void WayBack(Clay c)
    {
        using var door = c.At(-366, Floor, -80, 50);
        c.Block(SwitchClay.Ivory.Lit(-0.2f), new(0, -108, 0), new(124, 222, 14), 3);
        c.Block(new(new(42, 84, 70), Grain.None), new(0, -104, 4), new(100, 208, 14), 2);
        for (var i = 0; i < 7; i++)
        {
            // Centre and height change together so that the lower end stays at -90 and only the
            // top rises. For i = 2 the height is 66 and the centre -123, so the top is at -156,
            // where the ivory cap sits.
            c.Block(SwitchClay.Tube, new(-36 + i * 12, -110 - i % 4 * 6.5f, 12), new(9.6f, 40 + i % 4 * 13, 8), 1);
            c.Block(SwitchClay.Ivory, new(-36 + i * 12, -131 - i % 4 * 13, 12), new(11, 4, 9.4f), 0.8f);
        }
        c.Block(SwitchClay.Enamel, new(0, -44, 12), new(92, 88, 4), 2);
        for (var i = 0; i < 6; i++)
            c.Ball(SwitchClay.Pilot, new(-34 + i * 13.6f, -76, 14), 2.2f);
    }

    /// <summary>The lamp throws the shadows of the towers upwards, as those of a city in a film.</summary>
    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            foreach (var (x, wide, high) in new[] { (470f, 70f, 250f), (610, 60, 200), (930, 66, 180), (1060, 90, 230), (1200, 60, 260) })
            {
                // Shadows lean away from the lamp at x = 800, the more the farther off they are:
                // 470 leans by -148.5, 1200 by 180. At the upper edge they are also half as wide
                // again, as if thrown from below.
                var lean = (x - 800) * 0.45f;
                using var shadow = Paths.Polygon(new(x + lean, 0), new(x + lean + wide * 1.5f, 0), new(x + wide, high), new(x, high));
                p.SoftFill(shadow, new SKColor(16, 22, 44).Fade(0.26f), 12);
            }
        });
        s.InAir(p =>
        {
            // Both beams widen from their lamp downwards. The ray grows from 50 to 510 across, and
            // the wide blur hides its straight edges.
            using (var ray = Paths.Polygon(new(780, 690), new(830, 690), new(1050, 1000), new(540, 1000)))
                p.SoftFill(ray, new SKColor(210, 222, 255).Fade(0.18f), 34);
            p.Glow(803, 690, 330, new(198, 214, 255), 0.12f);
            using (var cone = Paths.Polygon(new(1290, 322), new(1442, 322), new(1650, 850), new(1070, 850)))
                p.SoftFill(cone, new SKColor(255, 206, 120).Fade(0.1f), 30);
            p.Glow(1364, 326, 260, new(255, 206, 120), 0.26f);
        });
        s.Motes(new SKRect(460, 240, 1460, 940), 60, new(232, 238, 255));
    }
}
