/*
 * Builds and lights a cliff above a meadow and the sea under a low sun, and offers it as a
 * background and eight separate parts, all drawn from one shared View. Light paints sky, sea and
 * sun by pixel, Build stands the solid things in front, and Air adds glows. Two kinds of numbers
 * are mixed: pixels of a picture 1920 wide, and set units, where up is negative y. Lens takes a
 * pixel to a spot on the ground, and Place takes one to a point at a chosen depth.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level23.CliffClay;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>The mountain leans over its own foot and frowns at the sun. From its brow hangs a hook, and below that a long drop of nothing.</summary>
internal sealed class CliffRoom() : WideSet(centimetre: 2, above: Above, far: Far)
{
    /// <summary>
    /// Above is a tilt in degrees and Far the viewing distance, as Place uses them. Level is the y
    /// of the ground in set units, but Horizon is a row of pixels.
    /// </summary>
    private const float Above = 5, Far = 1150, Level = 130, Horizon = 340;

    /// <summary>How far away the face of the cliff is.</summary>
    private const float Face = -300;

    private static readonly SKPoint Sun = new(330, 322);

    /// <summary>
    /// Has the same values as the base constructor, so that things stood by pixel land where the
    /// set shows them. The 2 is also written out in the constructor call and in Place, and all
    /// three must change together.
    /// </summary>
    private static StageLens Lens => new(Centimetre: 2, Above, Far, Level);

    /// <summary>
    /// Has to stay above the paintings: static initialisers run in the order of the text, and those
    /// below call methods on View, which would still be null.
    /// </summary>
    private static readonly CliffRoom View = new();
    public static Painting Ground { get; } = View.Background("cliff");
    /// <summary>
    /// The name has to match an apart name in Build, here and for each part below.
    /// </summary>
    public static Painting Parcel { get; } = View.Part("parcel-in-the-grass");
    public static Painting YoungNettles { get; } = View.Part("young-nettles-afar");
    public static Painting Mushrooms { get; } = View.Part("chanterelles-afar");
    public static Painting Rods { get; } = View.Part("hair-from-afar");
    public static Painting BearWaits { get; } = View.Part("bear-at-the-hoist");
    public static Painting NoFloor { get; } = View.Part("basket-without-a-floor");
    public static Painting WithFloor { get; } = View.Part("basket-with-a-floor");
    public static Painting Rope { get; } = View.Part("rope-at-the-hoist");

    /// <summary>
    /// In pixels, round the stump that Build stands at 404, 888. If the stump moves, this has to
    /// move too.
    /// </summary>
    public static SKRectI StumpAt { get; } = SKRectI.Create(300, 762, 206, 148);

    protected override Finish Finish { get; } = new(new SKColor(70, 34, 88), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.36f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 132, 168), new(140, 104, 128));
        // The strong warm lamp is far out on the left, the side where the sun is painted. The weak
        // violet one comes from the right and reaches what the first leaves dark.
        s.Lamp(-3600, -1300, 100, new(255, 166, 88), 1.35f, reach: 16000, size: 300);
        s.Lamp(3000, -2400, 2600, new(150, 140, 230), 0.3f, reach: 16000, size: 500);
        // Painted from back to front: the sea goes over the bottom of the clouds' sky, and the
        // ridge over the right side of the sea.
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Horizon), new(104, 50, 104), new(186, 64, 92), new(238, 110, 80), new(255, 186, 104));
            p.Clouds(new SKRect(0, 60, 1300, 240), 7, new(255, 176, 130, 110), 420, p.Dice(Whole));
            Sea(p);
            Ridge(p, new(96, 66, 100), new(54, 66, 74), 700, (790, 640), (900, 520), (1040, 452), (1300, 420), (1920, 330));
            Lit(p, Whole, 0.85f);
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 380, new(255, 150, 80), 0.5f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 58);
                // The disc reaches from row 264 to 380. What is below the horizon at 340 is cut
                // away, which leaves 76 of its 116 pixels.
                using var half = sun.Op(Paths.Box(new SKRect(0, 0, 1920, Horizon)), SKPathOp.Intersect);
                q.Fill(half, new(255, 232, 176));
            });
        });
    }

    private static void Sea(Painter p)
    {
        p.Blend(new SKRect(0, Horizon, 1920, 760), new(244, 150, 108), new(170, 84, 110), new(96, 62, 116));
        var dice = p.Dice(new SKRect(0, Horizon, 1920, 700));
        for (var i = 0; i < 360; i++)
        {
            // The power crowds the waves towards the horizon: a draw of 0.5 gives 0.354, which is
            // row 460 and not the middle. Width and swell grow with the same depth, so near waves
            // are the big ones.
            var depth = MathF.Pow(dice.Between(0, 1), 1.5f);
            var (x, y, half) = (dice.Between(0, 1100), Horizon + 3 + depth * 330, 8 + depth * 70 * dice.Between(0.5f, 1));
            using var wave = Paths.Parse($"M{-half} 0Q0 {-1 - depth * 4} {half} 0Q0 {1 + depth * 4} {-half} 0Z", x, y);
            p.Fill(wave, (i % 3 == 0 ? new SKColor(92, 48, 104) : new SKColor(255, 170, 130)).Fade(0.34f));
        }
        for (var i = 0; i < 170; i++)        // the sun on the waves
        {
            var depth = MathF.Pow(dice.Between(0, 1), 1.3f);
            var half = 5 + depth * 34 * dice.Between(0.3f, 1);
            // The sum of two draws is more often near 0 than far from it, so the glitter is
            // thickest right under the sun. It strays at most 40 pixels at the horizon and 200 at
            // the bottom.
            using var glint = Paths.Parse($"M{-half} 0Q0 {-1.4f - depth * 3} {half} 0Q0 {1.4f + depth * 3} {-half} 0Z", Sun.X + (dice.Between(-1, 1) + dice.Between(-1, 1)) * (20 + depth * 80), Horizon + 4 + depth * 320);
            p.Fill(glint, new SKColor(255, 226, 160).Fade(0.85f));
        }
        p.PutAt(Machines.SoupBoatWaiting.Seen(-60, 4), 590, 372, 0.42f, Footing.Free);       // she goes home, and whistles
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Meadow);
        set.Shape(Cliff);
        set.Shape(Beam);
        Wood(set);
        Lens.Stand(set, CliffClay.Boat, 318, 700, 24, 0.92f);
        Lens.Stand(set, FelledLime, 600, 690, -10, 0.8f);
        Lens.Stand(set, Pollard, 880, 720);
        // Same foot, turn and scale as the pollard it belongs to, so move both together.
        Lens.Stand(set, Hair, 880, 720, apart: "hair-from-afar");
        Lens.Stand(set, Stump, 404, 888, 0, 0.78f);
        Lens.Stand(set, Grindstone, 676, 868, -34, 0.86f);
        // Both baskets share pixel, turn and scale, so one can take the other's place without a
        // jump. RopeFromAfar starts from the same pixel.
        Lens.Stand(set, BasketWithoutFloor, 1180, 800, 10, 0.95f, "basket-without-a-floor");
        Lens.Stand(set, BasketOnGrass, 1180, 800, 10, 0.95f, "basket-with-a-floor");
        // It is shaped in set coordinates already, so it goes to the origin and not through Lens.
        set.Apart("rope-at-the-hoist", new(RopeFromAfar), 0, 0, 0);
        foreach (var (i, (x, y, size)) in new[] { (1690f, 872f, 44f), (1810, 800, 52), (1600, 846, 34), (1118, 700, 30), (930, 716, 26), (980, 676, 24), (1880, 930, 60), (230, 930, 44), (1120, 660, 26) }.Index())
            Lens.Stand(set, Bracken(size, i), x, y, i * 30);
        // The class name is needed, because Parcel alone would mean the painting above.
        Lens.Stand(set, CliffFinds.Parcel, 1028, 912, -24, 1.25f, "parcel-in-the-grass");
        Lens.Stand(set, Nettles, 1530, 900);
        Lens.Stand(set, CliffFinds.Nettles, 1496, 930, scale: 1.1f, apart: "young-nettles-afar");
        Lens.Stand(set, RedOne, 852, 905, scale: 1.65f);
        Lens.Stand(set, Chanterelles, 846, 912, scale: 1.5f, apart: "chanterelles-afar");
        Lens.Stand(set, Bear.Sitting, 1398, 806, -22, apart: "bear-at-the-hoist");
    }

    /// <summary>Moss as far as the beach. Two paths have been trodden through it, and somebody has come up from the water.</summary>
    private static void Meadow(Clay c)
    {
        // Each slab is 60 thick and centred 30 under Level, so its top lies just on the ground.
        // The extra 14 in depth makes neighbours overlap and leaves no gap. The left edge steps in
        // from -640 to -90 towards the back, where the water is.
        foreach (var (i, (left, right, from, to)) in new[] { (-640f, 640f, 430f, -60f), (-560, 760, -60, -170), (-170, 900, -170, -330), (-90, 1000, -330, -620) }.Index())
            c.Block(Turf, new((left + right) / 2, Level + 30, (from + to) / 2), new(right - left, 60, from - to + 14), 0.05f, i == 0 ? 0 : 0.01f);
        c.Block(Turf, new(0, Level + 30, 470), new(760, 60, 84), 0.05f, 0.01f);
        // Keeping only what follows the decimal point spreads the mounds evenly without dice:
        // mound 1 lies at x 125, z 68. Their middles are 3 under the ground, so only the crowns
        // show.
        for (var i = 0; i < 46; i++)
            c.Ball(Turf, new(i * 0.618f % 1 * 1060 - 530, Level + 3, i * 0.367f % 1 * 540 - 130), new Vector3(44 + i % 4 * 18, 5 + i % 3 * 2, 26), 1);
        for (var i = 0; i < 20; i++)        // where it ends
        {
            // The first ten follow the back edge of the second slab, the other ten the left edges
            // of the slabs behind it, and cover the straight corners.
            var (x, z) = i < 10 ? (-600 + i * 44f, -166f) : (-176 + (i - 10) * 9f, -190 - (i - 10) * 40f);
            c.Ball(Turf, new(x, Level + 4, z), new Vector3(38, 9, 22 + i % 3 * 6), 3);
        }
        for (var i = 0; i < 60; i++)
            c.Blush(Turf, i % 2 == 0 ? new(150, 146, 74, 150) : new(72, 92, 70, 170), new(i * 0.7549f % 1 * 1080 - 540, Level, i * 0.5698f % 1 * 560 - 180), 30 + i % 3 * 12);
        foreach (var way in new[] { new[] { (960f, 1070f), (1010, 960), (1050, 860), (1060, 780), (1044, 720), (1040, 680), (1046, 650) }, [(1010, 960), (1180, 900), (1380, 880), (1560, 850), (1680, 806), (1720, 760), (1730, 720)], [(1010, 960), (780, 920), (560, 860), (240, 790), (130, 760)] })
            for (var i = 0; i < way.Length - 1; i++)
                for (var step = 0; step < 11; step++)
                {
                    // Goes between waypoints in pixels and only then down to the ground, so the
                    // marks are evenly spaced in the picture. Step 5 of the first leg is pixel
                    // 982.7, 1020. There is no step 11, since the next leg begins there.
                    var (x, z) = Lens.On(way[i].Item1 + (way[i + 1].Item1 - way[i].Item1) * step / 11, way[i].Item2 + (way[i + 1].Item2 - way[i].Item2) * step / 11);
                    c.Blush(Turf, new(206, 160, 108, 200), new(x, Level, z), 19 + step % 3 * 3);
                }
        for (var i = 0; i < 110; i++)
        {
            // 110 tufts make thirteen full clumps of eight and a last one of six.
            var clump = i / 8;        // it grows in company
            // The clump gives the middle and i % 8 a place along 119 pixels. i * 5 % 8 deals the
            // rows as 0, 5, 2, 7, 4, 1, 6, 3, so the tufts don't stand in a line. The root draws
            // the clumps towards the foreground.
            var (px, py) = (200 + clump * 0.618f % 1 * 1560 + (i % 8 - 3.5f) * 17, 724 + MathF.Sqrt(clump * 0.367f % 1) * 320 + i * 5 % 8 * 5);
            var (x, z) = Lens.On(px, py);
            if (MathF.Abs(px - 1040) > 60)
                Grass(c, new(x, Level, z), 9 + i % 4 * 4, i, 5);
            if (i % 4 == 0)                 // on Midsummer Eve everything is in flower
            {
                c.Rod(Frond, 0.9f, 0.8f, 0, new(x + 12, Level, z), new(x + 13, Level - 11, z));
                c.Ball(new(i % 8 == 0 ? new(255, 226, 190) : new(236, 120, 130), Grain.None), new(x + 13, Level - 12, z), new Vector3(2.3f, 1.6f, 2.3f));
            }
        }
        foreach (var (i, (px, py)) in new[] { (250f, 790f), (506, 760), (540, 970), (800, 770), (760, 1010), (1330, 956), (1300, 720) }.Index())
        {
            var (x, z) = Lens.On(px, py);
            using (c.At(x, Level, z))
                c.Put(Boulder(10 + i % 3 * 6, i));
        }
    }

    /// <summary>Layer upon layer, as wool sacks lie on a cart: a brow, a hollow eye, a chin.</summary>
    private static void Cliff(Clay c)
    {
        (float Y, float Left, float Right, float High)[] profile =
        [
            (756, 1330, 1640, 34), (704, 1396, 1630, 34), (650, 1440, 1640, 36), (590, 1462, 1656, 42), (524, 1446, 1684, 42), (462, 1406, 1730, 38), (408, 1350, 1800, 32),
            (348, 1290, 1900, 44), (280, 1236, 1990, 44), (212, 1206, 1990, 42), (150, 1214, 1990, 38), (94, 1256, 1990, 36),
        ];
        var (dice, tufts) = (new Dice(new SKRect(4, 8, 15, 16)), new List<(Vector3 At, int Number)>());
        // The courses are laid from the foot upwards. Their left end draws back to 1462 in row 3
        // and comes out to 1206 in row 9, and that makes the overhang.
        foreach (var (row, (py, left, right, high)) in profile.Index())
        {
            var (from, to) = (Place(left, py, Face), Place(right, py, Face));
            for (var (x, i) = (from.X, 0); x < to.X - 20; i++)
            {
                // More than 20 is always left here, so a stone is at least 40 wide and ends at
                // most 20 past the course: with 100 left and a draw of 150 it becomes 120. The
                // loop goes on only because x grows by this width at the end.
                var wide = MathF.Min(dice.Between(46, 170), to.X - x + 20);
                var (stone, thick) = (Granite.Lit(dice.Between(-0.13f, 0.08f)), high * dice.Between(0.94f, 1.3f));
                using (c.At(x + wide / 2, from.Y + dice.Between(-5, 5) + MathF.Sin((x - from.X) / 90 + row * 0.2f) * 6, Face - 70 + dice.Between(-30, 26), dice.Between(-12, 12), dice.Between(-6, 6), dice.Between(-7, 5)))
                {
                    // The extra 12 pushes each stone 6 into its neighbours, so the joints stay
                    // closed although the stones are turned and shifted.
                    c.Block(stone, default, new(wide + 12, thick, 190), thick * 0.36f, i == 0 ? 0 : 5);
                    c.Block(stone, new(wide * dice.Between(-0.3f, 0.3f), dice.Between(-10, 10), dice.Between(4, 16)), new(wide * dice.Between(0.4f, 0.7f), thick * 0.9f, 180), thick * 0.3f, 9);
                }
                // Every fifth stone gets grass, and the row shifts the count so that tufts don't
                // stand above each other: stones 1 and 6 in row 0, 4 and 9 in row 1.
                if ((i + row * 2) % 5 == 1)
                    tufts.Add((new(x + wide * 0.4f, from.Y - high * 0.4f, Face + 32), i + row));
                x += wide;
            }
        }
        foreach (var (at, number) in tufts)
            Grass(c, at, 17, number, 6);
        var brow = Place(1500, 72, Face);
        for (var i = 0; i < 12; i++)
            c.Ball(Turf.Lit(i % 3 * 0.04f), brow + new Vector3(i * 42 - 150, 4 + i % 3 * 3, 0), new Vector3(36, 14, 84), i == 0 ? 0 : 10);
        for (var i = 0; i < 14; i++)          // up there stands a whole wood
            using (c.At(brow.X + i * 32 - 152, brow.Y - 6, brow.Z + i % 3 * 24, scale: 0.22f + i * 5 % 4 * 0.035f))
                c.Put(Fir(i));
    }

    /// <summary>It has grown grey up there. A wheel hung here, and a rope: now there is a hook.</summary>
    private static void Beam(Clay c)
    {
        // The root is 60 behind the face, so the beam seems to grow out of the rock, and the end
        // is 130 in front of it.
        var (root, end) = (Place(1400, 190, Face - 60), Place(1140, 206, Face + 130));
        // The frame's y axis follows the beam, so its length is the block's second measure.
        using (c.Along(Vector3.Lerp(root, end, 0.5f), end - root, Vector3.UnitZ))
            c.Block(Grey.Lit(-0.14f), default, new(15, (end - root).Length(), 15), 1);
        using (c.Along(Vector3.Lerp(root, end, 0.85f), end - root, Vector3.UnitZ))
            c.Block(Iron, default, new(18, 9, 18), 0.6f);
        // The same 0.85 as the iron band, so change both. The points below are added along the
        // set's own axes, not the beam's, and so the hook hangs plumb.
        var hook = Vector3.Lerp(root, end, 0.85f);
        c.Bend(Iron, 2.8f, 2.2f, 0, hook, hook + new Vector3(0, 30, 0), hook + new Vector3(0, 44, 0), hook + new Vector3(9, 55, 0), hook + new Vector3(19, 47, 0), hook + new Vector3(18, 37, 0));
    }

    /// <summary>From the basket up to the wheel, and down again to where somebody strong could sit.</summary>
    private static void RopeFromAfar(Clay c)
    {
        // The first pixel is where Build stands the baskets; move them together. Each piece of
        // rope begins at the point and thickness where the last one ended, and must go on doing so
        // or the rope shows a break.
        var ((x, z), top, (px, pz)) = (Lens.On(1180, 800), Place(1206, 300, Face + 124), Lens.On(1290, 820));
        c.Rod(Hemp, 2, 1.8f, 0, new(x, Level - 165, z), top + new Vector3(-7, 0, 0));
        c.Bend(Hemp, 1.8f, 1.8f, 0, top + new Vector3(-7, 0, 0), top + new Vector3(0, -8, 0), top + new Vector3(7, 0, 0));
        c.Rod(Hemp, 1.8f, 2, 0, top + new Vector3(7, 0, 0), new(px, Level - 30, pz));
        // From the second point on it is only 2 or 3 above Level, so the loose end lies on the
        // grass.
        c.Bend(Hemp, 2, 2, 0, new(px, Level - 30, pz), new(px + 2, Level - 3, pz + 4), new(px + 20, Level - 2, pz + 22), new(px - 6, Level - 2, pz + 34));
    }

    /// <summary>Right, birches and the glow of somebody's fire; in the middle a way under dark firs. Each has its sign.</summary>
    private static void Wood(Set set)
    {
        // The last fir stands at 1990, past the picture's edge at 1920, so only what reaches to
        // the left of that can show.
        foreach (var (i, (px, py, scale)) in new[] { (1140f, 640f, 1.3f), (1050, 604, 1.4f), (976, 664, 1.5f), (1120, 668, 1.4f), (920, 640, 1.2f), (1990, 850, 2.1f) }.Index())
            Lens.Stand(set, Fir(i), px, py, i * 24, scale);
        foreach (var (i, (px, py)) in new[] { (1676f, 742f), (1812, 752), (1862, 730), (1700, 700), (1790, 694) }.Index())
            Lens.Stand(set, Birch(i), px, py);
        Lens.Stand(set, Signpost("snowflake-2", 1), 968, 728, 8);
        Lens.Stand(set, Signpost("oak-leaf", 1), 1604, 812, 8);
    }

    /// <summary>
    /// These are pixels and don't follow when things are moved: the first glow is among the birches
    /// of Wood, the second among its firs, and the row of four lies along the brow that Cliff sets
    /// at 1500, 72.
    /// </summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(1726, 650, 150, new(255, 170, 90), 0.5f);
        p.Glow(1046, 610, 70, new(255, 214, 120), 0.4f);
        foreach (var (x, y) in new[] { (1420f, 52f), (1500, 46), (1584, 54), (1660, 48) })       // somebody dances up there
            p.Glow(x, y, 16, new(255, 196, 110), 0.9f);
    });

    /// <summary>Where a pixel lies on a plane that is so far away.</summary>
    private static Vector3 Place(float px, float py, float z)
    {
        var (sin, cos) = MathF.SinCos(Above * MathF.PI / 180);
        var y = 0f;
        // The height depends on the viewing distance, and that depends on the height, so it starts
        // from 0 and is put back in until it settles. Within the picture each round leaves about a
        // fiftieth of the error. Pixel 1500, 72 at Face gives -269.7, then -264.9, and stays near
        // -265.
        for (var round = 0; round < 6; round++)
            y = ((py - 540) * (Far - z * cos + y * sin) / (2 * Far) - z * sin) / cos;
        // Needs the settled y, because the sideways scale hangs on the same distance. With y and z
        // at 0 it is 2 pixels to the unit; in the example above x comes to about 335.
        return new((px - 960) * (Far - z * cos + y * sin) / (2 * Far), y, z);
    }
}
