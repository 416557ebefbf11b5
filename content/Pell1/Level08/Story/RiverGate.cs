/*
 * Models and paints the gate by the river as one background and two separate figures, the monkey
 * and Velmira. Light sets the lamps and paints sky and water behind, Build places ground, path,
 * trees, walls and gate leaves, and Air lays mist, glow and beams into the picture. Build works in
 * set measures, with y growing downwards and z towards the viewer, and takes its places from the
 * same four constants; Light and Air use fixed picture coordinates. The background is also
 * painted, blurred, behind Theft and Trade, so a change here shows there too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A bank in the mist, and an iron gate with the morning behind it. On its post sits somebody who likes brass.</summary>
internal sealed class RiverGate() : WideSet(centimetre: 2.6f, above: 5, far: 900)
{
    /// <summary>
    /// Soil is the height of the ground, Gate the middle of the way, Half the distance from there
    /// to either post and High the height of a post. The posts therefore stand at x 30 and 154.
    /// With y growing downwards, Soil - High is the top of their stones.
    /// </summary>
    private const float Soil = 96, Gate = 92, Half = 62, High = 168;

    private static readonly SKColor Haze = new(196, 212, 216), Rock = new(128, 136, 146);

    private static readonly Material Forged = Material.Iron.Lit(0.12f);

    /// <summary>
    /// Has to stand above the paintings: static initialisers run in the order of the text, and each
    /// painting is asked from View. The names given to Part have to match those given to set.Apart
    /// in Build.
    /// </summary>
    private static readonly RiverGate View = new();
    public static Painting Ground { get; } = View.Background("river-gate");
    public static Painting MonkeyAtTheGate { get; } = View.Part("monkey-at-the-gate");
    public static Painting VelmiraAtTheGate { get; } = View.Part("velmira-at-the-gate");

    protected override Finish Finish { get; } = new(new SKColor(18, 34, 66), Contrast: 0.22f, Bloom: 0.5f, Corners: 0.5f, Grain: 2.2f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(132, 152, 186), new(104, 122, 152));
        s.Lamp(1240, 300, 330, new(255, 208, 134), 1.5f, reach: 900, size: 80);
        s.Lamp(-900, -1400, 1500, new(206, 226, 255), 0.5f, reach: 6000, size: 200);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 700), new(120, 152, 178), new(196, 212, 214), new(255, 232, 190));
            Lit(p, Whole, 0.8f);
            p.FeltSea(new SKRect(-20, 596, 1000, 1090), new(168, 198, 200), new(44, 104, 128), 10);
            p.Later(q => q.Glow(1200, 470, 620, new(255, 214, 140), 0.55f));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(c =>
        {
            Material grass = new(new(92, 124, 92), Grain.Cloth, 1.6f, 1.2f) { IsMatt = true };
            // A block is given by its middle, so 40 high at Soil + 20 puts its upper face exactly
            // at Soil. The bank's left edge lies at 340 - 490 = -150.
            c.Block(grass, new(340, Soil + 20, -120), new(980, 40, 1200), 5);
            c.Block(grass.Of(new(150, 174, 164)), new(-500, Soil + 16, -1060), new(2400, 36, 800), 5);       // the other side
            // Stones along that edge, x from -146 to -168. The remainders make size, place and
            // shade look irregular and yet come out the same each time.
            for (var i = 0; i < 34; i++)
                c.Ball(new(Rock.Lit(i * 5 % 7 * 0.05f - 0.44f), Grain.Stone, 1, 0.8f) { IsMatt = true }, new(-146 - i * 11 % 23, Soil + 7, 420 - i * 26), new Vector3(9 + i * 5 % 14, 6 + i * 3 % 5 * 2, 8 + i * 7 % 9));
        });
        set.Shape(c =>
        {
            // Flat stones, two and two, as they were carried up from the river.
            var dice = new Dice(new SKRect(5, 1, 6, 1));
            // Rows are 44 apart and side * 11 pushes the two stones of a row 22 apart in depth,
            // half a row, so left and right alternate.
            for (var z = -470f; z < 440; z += 44)
                foreach (var side in new[] { -1, 1 })
                    c.Ball(new(new SKColor(206, 196, 176).Lit(dice.Between(-0.12f, 0.08f)), Grain.Stone, 1, 0.4f) { IsMatt = true },
                        new(Gate + side * dice.Between(23, 29), Soil, z + side * 11), new Vector3(dice.Between(23, 28), 3.6f, dice.Between(18, 22)));
        });
        set.Shape(c =>
        {
            // What grows between them and along the way.
            var dice = new Dice(new SKRect(7, 1, 8, 1));
            for (var i = 0; i < 46; i++)
            {
                // Even i gives -1, odd i gives 1, so tufts alternate between the sides. From 56
                // outwards they begin about where the widest flat stone ends, 29 + 28 = 57.
                var at = new Vector3(Gate + (i % 2 * 2 - 1) * dice.Between(56, 76), Soil, dice.Between(-380, 400));
                for (var blade = 0; blade < 4; blade++)
                    c.Feather(new(new SKColor(112, 160, 92).Lit(dice.Between(-0.14f, 0.14f)), Grain.None) { IsMatt = true }, at, at + new Vector3(blade * 5 - 8, dice.Between(-15, -8), 2), Vector3.UnitZ, 1.9f);
                // Each i divisible by 4 is even, so the blossoms stand only on the left: twelve of
                // them, pale and pink in turn.
                if (i % 4 == 0)
                    c.Blossom(Makings.Glaze(i % 8 == 0 ? new(250, 232, 238) : new(246, 170, 190)), Makings.Glaze(new(250, 206, 90)), at + new Vector3(10, -9, 6), 5, 5);
            }
        });
        Firs(set);
        Walls(set);
        Leaves(set);
        // x serves three times: as place, as the last argument of Put and, through the remainder,
        // for the bush itself. A remainder keeps its sign, so -122 gives -3 + 8 = 5 and 330 gives
        // 1 + 8 = 9. Moving a bush sideways changes its look as well.
        foreach (var (x, z, size) in new[] { (-122f, 60f, 34f), (6, 4, 30), (196, 10, 36), (262, 90, 44), (330, 30, 34), (-100, -60, 26), (236, 210, 48), (10, 250, 40), (300, 300, 56) })
            set.Put(GardenClay.FernBush(size, (int)x % 7 + 8), x, Soil, z, x);
        foreach (var (x, z, size) in new[] { (-16f, 170f, 1.7f), (-34, 186, 1.2f), (206, 150, 1.5f) })
            set.Put(Finds.Toadstool, x, Soil, z, x, scale: size);
        // The capstone is 10 high around -High - 4, so its upper face is at Soil - High - 9.
        // Lantern and monkey both stand on that height, one on each post.
        set.Put(Finds.Lantern, Gate + Half, Soil - High - 9, -40, -14, scale: 1.5f);
        set.Apart("monkey-at-the-gate", Thief.Asks, Gate - Half, Soil - High - 9, -36, -62, scale: 1.2f);
        set.Apart("velmira-at-the-gate", Puppets.Velmira.In(Pose.Standing with
        {
            LeftHand = new(-12, -112, 34), LeftGrip = 0.4f, RightHand = new(10, -106, 34), RightGrip = 0.4f, Nod = 10, Look = 8,
        }, (c, pose) =>
        {
            // The lock is placed from the finished pose, midway between the fists in x, so it
            // follows when the hands are moved. Height and depth come from one fist only.
            using var palm = c.At((pose.Fist(1).X + pose.Fist(-1).X) / 2, pose.Fist(1).Y - 6, pose.Fist(1).Z + 3, -50, scale: 1.9f);
            c.Put(FathersLock.Shut);
        }), -66, Soil, 40, 58);
    }

    /// <summary>The farther, the more of the mist.</summary>
    private static void Firs(Set set)
    {
        var dice = new Dice(new SKRect(3, 1, 4, 1));
        // The second number is the share of Haze mixed into the green: 0.86 in the farthest row,
        // 0.42 in the nearest.
        foreach (var (z, share) in new[] { (-900f, 0.86f), (-640, 0.66f), (-400, 0.42f) })
            set.Shape(c =>
            {
                for (var x = -760f; x < 820; x += dice.Between(74, 120))
                {
                    var size = dice.Between(1.7f, 2.7f);
                    // Keeps x 26 to 158 free in each row for the way, and in the nearest row also
                    // all that lies left of -190.
                    if (MathF.Abs(x - Gate) < 66 || (z > -500 && x < -190))
                        continue;                                  // the way leads on
                    var green = new Material(new SKColor(48, 78, 82).Mix(Haze, share), Grain.Cloth) { IsMatt = true };
                    // Four turned skirts make a fir. Each sits 26 * size higher and is 0.19
                    // smaller than the one below, so the scales run 1, 0.81, 0.62, 0.43.
                    for (var i = 0; i < 4; i++)
                        using (c.At(x, Soil - (14 + i * 26) * size, z, i * 40, 0, i % 2 * 3 - 1.5f, size * (1 - i * 0.19f)))
                            c.Turned(green.Lit(i * 0.04f), "M0 0L28 0C31 -2 30 -5 27 -8L6 -46L0 -52Z", 3);
                }
            });
    }

    private static void Walls(Set set)
    {
        // The walls end where the posts begin: -48 + 60 = 12 on the left and 342 - 170 = 172 on
        // the right, as the posts are 36 wide. A new width needs a new middle.
        set.Put(GardenClay.StoneWall(120, 66, Rock, 13, 1), Gate - Half - 78, Soil, -50);
        set.Put(GardenClay.StoneWall(340, 74, Rock, 13, 2), Gate + Half + 188, Soil, -50);
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })
                using (c.At(Gate + side * Half, Soil, -40))
                {
                    // Six stones, 28 apart, come to 168, which is High. Changing one without the
                    // other would lift the capstone off or sink it in.
                    for (var i = 0; i < 6; i++)
                        using (c.At(0, -14 - i * 28, 0, i * 37 % 7 - 3))
                            c.Block(new(Rock.Lit((i * 5 + side) % 4 * 0.05f - 0.04f), Grain.Stone, 1, 0.9f), default, new(36 - i % 2 * 2, 27.4f, 36), 3);
                    c.Block(new(Rock.Lit(0.2f), Grain.Stone, 1, 0.8f), new(0, -High - 4, 0), new(48, 10, 46), 3);
                    for (var i = 0; i < 5; i++)
                        c.Ball(GardenClay.Moss.Lit(i % 3 * 0.08f - 0.1f), new(side * 14 - i * side * 3, -High - 9, 16), new Vector3(5, 2 + i % 2, 6), i == 0 ? 0 : 1.4f);
                }
            // Over the way an arch of iron, and a swallow in it.
            foreach (var rise in new[] { 0, 13 })
                c.Bend(Forged, 2, 2, 0, [.. Enumerable.Range(0, 9).Select(i => new Vector3(Gate - Half + 18 + i * (Half - 18) / 4f, Soil - High + 12 - rise - MathF.Sin(i * MathF.PI / 8) * 40, -40))]);
            // Sits at the crown of the upper iron bow, which rises to Soil - High - 41. The bows
            // span x 48 to 136, between the inner faces of the posts.
            using (c.At(Gate, Soil - High - 42, -38, scale: 0.34f))
                c.Cut(Material.Brass, Engraving.SwallowOutline, 10, 2);
        });
    }

    /// <summary>Both leaves stand open, away from the viewer.</summary>
    private static void Leaves(Set set) => set.Shape(c =>
    {
        // Each leaf hangs just inside its post, 43 from the middle. Multiplying by side mirrors
        // place, turn and bars, so both leaves swing to the same side of the gate.
        foreach (var side in new[] { -1, 1 })
            using (c.At(Gate + side * (Half - 19), Soil, -44, side * 62))
            {
                foreach (var y in new[] { -18f, -112 })
                    c.Block(Forged, new(side * -22, y, 0), new(44, 4.6f, 2.6f), 0.8f);
                for (var i = 0; i < 6; i++)
                {
                    // The bars grow by 3 towards the free end, from 124 to 139, so the leaves are
                    // highest where they would meet.
                    var top = -124 - i * 3f;
                    c.Rod(Forged, 1.3f, 1.3f, 0, new(side * (-2 - i * 8), -4, 0), new(side * (-2 - i * 8), top, 0));
                    using (c.At(side * (-2 - i * 8), top, 0))
                        c.Cut(Forged.Lit(0.1f), "M0 -11L3.4 -3L0 2L-3.4 -3Z", 1.8f, 0.4f);
                }
            }
    });

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Mist(new SKRect(-200, 520, 2100, 640), 0.12f);
        // A wide soft glow and a small bright one on the same centre. The numbers are not taken
        // from Gate or Half, so they stay behind if the gate is moved.
        p.Glow(1348, 288, 300, new(255, 180, 90), 0.6f);
        p.Glow(1348, 288, 50, new(255, 236, 180), 0.9f);
        // Each beam starts 40 wide at y 470, the height of the glow in Light, and opens to twice
        // its third number at the bottom, so 120 gives 240.
        foreach (var (from, to, wide) in new[] { (1150f, 760f, 120f), (1200, 1000, 90), (1240, 1330, 110) })
            using (var beam = Paths.Polygon(new(from, 470), new(from + 40, 470), new(to + wide, 1080), new(to - wide, 1080)))
                p.SoftFill(beam, new SKColor(255, 226, 160).Fade(0.1f), 22);
    });
}
