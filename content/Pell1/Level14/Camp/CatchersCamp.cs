/*
 * Renders the whole camp from one set, as a background and as separate pictures to lay over it.
 * Light places the lamps and paints the sky, Build puts the things on the ground, and Air adds
 * sunlight and shadows painted flat. Named marks something in the set for Detail, and Apart makes
 * a picture of its own for Part, so the names in Build and Air have to match those of the static
 * pictures. Ground also serves CampGround, blurred, as the distance behind the near views.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Three o'clock. A truck like a loaf of bread stands before the only road, and three men sleep in its shade.</summary>
internal sealed class CatchersCamp() : WideSet(centimetre: 1.9f, above: 9, far: 1150)
{
    /// <summary>How far below the middle of the picture the ground lies.</summary>
    private const float Soil = 130;

    /// <summary>
    /// Moves the disc, its glow and the lamp between the cliffs together. The light and shadows in
    /// Air are fixed outlines and don't follow.
    /// </summary>
    private static readonly SKPoint Sun = new(926, 208);

    private static readonly CatchersCamp View = new();
    public static Painting Ground { get; } = View.Background("camp");
    public static Painting Truck { get; } = View.Part("truck-before-the-gorge");
    public static Painting Shadow { get; } = View.Part("shade-of-the-truck");
    public static Painting PalmLeaf { get; } = View.Part("palm-leaf");
    public static Painting ThreeCatchers { get; } = View.Part("three-catchers");
    public static Painting[] ToTheTent { get; } = [View.Part("to-the-tent-0"), View.Part("to-the-tent-1")];
    public static Painting EmptyDeckchairs { get; } = View.Part("empty-deckchairs");
    public static Painting ThreeInTheTent { get; } = View.Part("three-in-the-tent");
    public static Painting NetOnTheTent { get; } = View.Part("net-on-the-tent");
    public static Painting TentFront { get; } = View.Part("tent-front");
    public static Painting StrawHeap { get; } = View.Part("straw-heap");
    public static Painting StrongboxOpen { get; } = View.Part("strongbox-open-from-afar");
    public static Painting FlagOnTheLedge { get; } = View.Part("flag-on-the-ledge");
    public static Painting MissedMarmot { get; } = View.Detail("marmot-they-missed");
    public static Painting LarderShut { get; } = View.Part("larder-shut");
    public static Painting LarderAjar { get; } = View.Part("larder-ajar");
    public static Painting LarderLit { get; } = View.Part("larder-lit");

    protected override Finish Finish { get; } = new(new SKColor(66, 40, 104), Contrast: 0.16f, Bloom: 0.46f, Corners: 0.3f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(104, 114, 190), new(104, 90, 146));
        s.Lamp(2600, -9000, -3800, new(255, 220, 156), 1.4f, reach: 28000, size: 300);
        s.Lamp(Sun.X, 330, 240, new(255, 232, 190), 1.5f, reach: 300, size: 200);                       // between the cliffs
        s.Lamp(760, 660, 320, new(255, 206, 146), 2.6f, reach: 400, size: 260);       // the sand throws light into three sleeping faces
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 640), new(150, 184, 200), new(204, 210, 200), new(238, 214, 176));
            Lit(p, Whole, 0.8f);
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 420, new(255, 240, 206), 0.6f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 44);
                q.Fill(sun, SKColors.White);
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(c =>
        {
            // The slabs overlap by 20 in depth, from -60 to -80 and from -600 to -620, so that no
            // crack opens between them. With a height of 60 and the middle at Soil + 30, their
            // tops lie at Soil.
            foreach (var (from, to, wide) in new[] { (430f, -80f, 1120f), (-60, -620, 1620), (-600, -1500, 2500) })        // as wide as the picture
                c.Block(CampFurniture.Dust, new(0, Soil + 30, (from + to) / 2), new(wide, 60, from - to), 0.05f, from > 400 ? 0 : 0.01f);
        });
        Cliffs(set);
        // The tower under it starts at Soil + 10 and is 232 high, so its top is at Soil - 222 and
        // the pole is sunk 8 into it. Whoever changes that tower in Cliffs must move the flag.
        set.Apart("flag-on-the-ledge", CampFurniture.Flag, -478, Soil - 214, -590);
        set.Put(Tents.Store, 250, Soil, -190, turn: -10);
        set.Apart("tent-front", Tents.StoreFront, 250, Soil, -190, turn: -10);
        set.Put(Tents.Sleeping, 490, Soil, -230, turn: -20);
        set.Apart("three-in-the-tent", CatcherMen.InTheTent, 490, Soil, -210, turn: -20);
        set.Apart("net-on-the-tent", Tents.Net, 490, Soil, -230, turn: -20);
        set.Put(CampFurniture.Strongbox, -336, Soil, 40, 16);
        // A hundredth larger than the shut box at the same place, so that it covers its edges.
        set.Apart("strongbox-open-from-afar", CampFurniture.StrongboxOpen, -336, Soil, 40, 16, scale: 1.01f);
        set.Apart("straw-heap", CampFurniture.Straw, -340, Soil, 20);
        set.Put(CampFurniture.Larder, 430, Soil, 60, turn: -16);
        set.Apart("larder-shut", CampFurniture.LarderDoor, 430, Soil, 60, turn: -16);
        foreach (var (name, isLit) in new[] { ("larder-ajar", false), ("larder-lit", true) })
            set.Apart(name, new(c =>
            {
                c.Put(CampFurniture.LarderInside(isLit));
                // The inner shift brings the hinge at x = 40 to the origin, and the outer one
                // turns the door and carries it back. So the hinge stays at x = 40, while the far
                // edge, 80 away, ends only 8.4 beside it. Without the inner shift the door would
                // turn round its middle.
                using (c.At(40, 0, 22, turn: 84))
                using (c.At(-40, 0, 0))
                    c.Put(CampFurniture.LarderDoor);
            }), 430, Soil, 60, turn: -16);
        set.Put(CampFurniture.NoticeBoard, 300, Soil, 90, turn: -8, scale: 0.9f);
        set.Put(CampFurniture.Fire, 150, Soil, 120, scale: 0.9f);
        // Hangs on the chain by numbers alone: at a scale of 0.9 the handle's top is 39.6 above
        // the kettle's foot, so 73.6 above the soil, and the chain ends at 75.6.
        set.Put(CampFurniture.Kettle, 150, Soil - 34, 120, scale: 0.9f);
        set.Put(CampFurniture.SoupTable, 40, Soil, 60, turn: 6, scale: 0.8f);
        // The table is scaled by 0.8, so the bowls stand 41.6 above the soil, at y = 88.4.
        for (var i = 0; i < 3; i++)
            set.Put(Finds.ColdSoup, 6 + i * 34, Soil + CampFurniture.TableTop * 0.8f, 64 + i % 2 * 10, i * 70, scale: 1.1f);
        // i / 2 picks the pair and i % 2 the boot in it: the pairs begin at x = -190, -146 and
        // -102, with 17 between the two boots. The remainders make them stand untidily.
        for (var i = 0; i < 6; i++)
            set.Put(Finds.Boot, -190 + i / 2 * 44 + i % 2 * 17, Soil, 128 + i * 5 % 12, 74 + i * 29 % 40, scale: 1.05f);
        set.Apart("three-catchers", CatcherMen.InARow, -130, Soil, 30);
        set.Apart("empty-deckchairs", CatcherMen.EmptyChairs, -130, Soil, 30);
        for (var step = 0; step < 2; step++)
            set.Apart($"to-the-tent-{step}", CatcherMen.Shuffling(step), -130, Soil, 172);        // before their boots
        Tracks(set);
        set.Put(Finds.Cards, -96, Soil, 212, 30, -84, scale: 1.4f);
        set.Put(CampFurniture.Cactus, -486, Soil, -260, scale: 1.5f);
        // Right before the viewer sits one with fur that they haven't seen.
        set.Named("marmot-they-missed", Marmot.AtTheRim, -228, Soil - 4, 394, 28, scale: 1.25f);
        // Both rocks stand nearer to the viewer than the marmot, at z = 426 and 430 against 394,
        // and so hide the lower part of him.
        set.Shape(c =>
        {
            c.Block(new(CampFurniture.Rock.Lit(0.1f), Grain.Stone, 1.3f), new(-240, Soil - 14, 426), new(104, 46, 34), 12);
            c.Block(new(CampFurniture.Rock.Lit(-0.04f), Grain.Stone, 1.3f), new(-300, Soil - 8, 430), new(60, 50, 44), 12);
        });
        set.Put(Finds.Bucket, 224, Soil, 150, scale: 1.3f);
        set.Put(Finds.Firewood, 98, Soil, 190, 24, scale: 1.3f);
        set.Apart("palm-leaf", Set.Lying(CatcherFinds.PalmLeaf, 66), -222, Soil, 226, scale: 3.4f);
        set.Apart("truck-before-the-gorge", Machines.ParkedTruck, -79, Soil, -230, turn: -46, scale: 2.9f);
    }

    /// <summary>Where it came from: two bands of tread.</summary>
    private static void Tracks(Set set) => set.Shape(c =>
    {
        foreach (var side in new[] { -26, 26 })
            for (var i = 0; i < 44; i++)
            {
                // The square bends the track more and more to the left: its middle runs from x =
                // 40, z = -100 to x = -385, z = 416 at i = 43.
                var (x, z) = (40 + side - i * i * 0.23f, -100 + i * 12f);
                using (c.At(x, Soil - 0.2f, z, i * 2.2f - 4))
                    c.Block(CampFurniture.Dust.Lit(-0.16f), default, new(17, 1.4f, 7), 0.6f);
            }
    });

    protected override void Air(Scenery s)
    {
        // The sun stands low in the gorge, and all shadows come from there.
        s.InAir(p =>
        {
            // What comes between the cliffs lies on the sand.
            foreach (var narrower in new[] { 0, 110 })
            {
                // The second area is narrower and lies over the first, so the light is stronger in
                // the middle than at its borders.
                using var sand = Paths.Polygon(new(600 + narrower, 904), new(1150 - narrower, 896), new(1440 - narrower * 2, 1120), new(440 + narrower * 2, 1120));
                p.SoftFill(sand, new SKColor(255, 214, 130).Fade(0.24f), 24);
            }
            // Lays an upright outline on the ground as a shadow: -0.43 flips it towards the viewer
            // and shortens it, and 0.64 slants it. Its foot comes to (212, 676), and a tip at y =
            // -250 to y = 783.5, 160 farther left.
            using (p.In(new SKMatrix(1, 0.64f, 212, 0, -0.43f, 676, 0, 0, 1)))
                Shade(p, "M-28 0L-28 -110L-44 -112C-80 -114 -88 -130 -88 -150L-88 -206C-86 -226 -62 -226 -60 -206L-58 -150L-28 -146L-24 -250C-20 -274 20 -274 24 -250L28 -106L58 -110L58 -190C60 -208 84 -208 86 -190L86 -106C84 -84 70 -74 28 -70L28 0Z", Dusk, 3);
            Shade(p, "M1160 736L1560 746L1700 1090L1640 1090Z", Dusk.Fade(0.3f), 6);
            Shade(p, "M1010 818L1150 816L1206 872L1022 876Z", Dusk.Fade(0.2f), 9);
        });
        s.Apart("shade-of-the-truck", p =>
        {
            // A loaf and a cab.
            using var place = p.At(-30, 0);
            using var truck = Paths.Parse("M622 620L486 800C470 836 486 862 524 868L806 898C838 900 852 888 856 866L866 834L1010 848C1050 850 1064 840 1062 818L1056 790L1150 776C1180 770 1186 756 1176 738L1126 650Z");
            // Above y = 740 the shade fades out until it is gone at 610; below, it is even. The
            // two clips meet at 740 without overlapping, as the half-clear Dusk would otherwise
            // lie there twice and show as a dark band.
            using (p.Inside(new SKRect(0, 0, 1920, 740)))
                p.Blend(truck, new SKPoint(0, 610), new SKPoint(0, 740), Dusk.Fade(0), Dusk);
            using (p.Inside(new SKRect(0, 740, 1920, 1080)))
                p.SoftFill(truck, Dusk, 2);
        });
    }

    private static readonly SKColor Dusk = new SKColor(74, 34, 74).Fade(0.42f);

    /// <summary>
    /// The towers at x = -290 and 160 leave the gorge open between them, from about -185 to 45, and
    /// the truck at -79 stands before it.
    /// </summary>
    private static void Cliffs(Set set)
    {
        var rock = CampFurniture.Rock;
        (float X, float Z, float Wide, float High, int Number, float Slender)[] towers =
        [
            (-250, -980, 300, 330, 41, 0.9f), (200, -1000, 320, 380, 44, 0.9f),
            (-790, -560, 360, 330, 3, 0.8f), (-500, -600, 300, 232, 8, 0.86f), (-290, -560, 210, 440, 5, 0.8f),
            (160, -580, 230, 420, 12, 0.8f), (380, -620, 320, 460, 21, 0.8f), (700, -560, 380, 400, 26, 0.84f),
        ];
        // Towers farther back than -900 are mixed with a paler tint, as haze would do. The bases
        // lie 10 below the soil, so that no gap shows at the foot.
        foreach (var (x, z, wide, high, number, slender) in towers)
            set.Shape(c => c.Tower(z < -900 ? rock.Mix(new(214, 150, 150), 0.5f) : rock, new(x, Soil + 10, z), new(wide, high, 200), number, slender, 0.5f));
        set.Shape(c =>
        {
            c.Rubble(rock.Lit(0.06f), new(-330, Soil, -420), 80, 12);
            c.Rubble(rock.Lit(0.06f), new(170, Soil, -440), 70, 10);
        });
    }
}
