/*
 * Models and lights the forest clearing and offers it as a background plus separately named
 * pictures that can be shown, hidden or swapped. One private instance, View, serves every picture;
 * Light, Build and Air are overrides that supply lamps and distant wood, the modelled things, and
 * glow and steam. Most things are placed by a point in the 1920 wide picture, which Lens.On turns
 * into a spot on the ground, while heights are counted from Soil with negative y as up. Several
 * places, such as the fire, the lantern and the two front birches, are written out in more than
 * one method and must be moved in all of them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Green dusk in a ring of birches. Herbs hang over a cooking fire, and well away from it hangs the cook.</summary>
internal sealed class ClearingRoom() : WideSet(Centimetre, Above, Far)
{
    private const float Centimetre = 1.9f, Above = 7, Far = 1000;

    /// <summary>How far below the middle of the picture the ground lies.</summary>
    private const float Soil = 140;

    /// <summary>Where the branch is that everything hangs from.</summary>
    private const float Branch = -236;

    /// <summary>
    /// Used both as the scale of the caught Ilo and to work out how far below the branch he is
    /// placed, so a change here leaves the top of the net where the rope ends.
    /// </summary>
    private const float CaughtSize = 1.24f;

    /// <summary>Where the sky is seen: behind the net.</summary>
    private const float Hole = 1370;

    /// <summary>
    /// Built from the same three numbers as the base class, plus the ground height. If they
    /// differed, picture points would no longer land where the set is seen.
    /// </summary>
    private static StageLens Lens => new(Centimetre, Above, Far, Soil);

    /// <summary>
    /// Must stay above the pictures: static members are set from top to bottom, and each picture
    /// below is asked of this instance.
    /// </summary>
    private static readonly ClearingRoom View = new();
    public static Painting Ground { get; } = View.Background("clearing");
    /// <summary>
    /// The names here and below must match, letter for letter, those given to Apart in Build's
    /// helpers or in Air. Renaming one means renaming both.
    /// </summary>
    public static Painting IloInNet { get; } = View.Part("ilo-in-the-net");
    public static Painting RopeToNet { get; } = View.Part("rope-to-the-net");
    public static Painting Ilo { get; } = View.Part("ilo-at-the-fire");
    public static Painting FallenNet { get; } = View.Part("net-on-the-grass");
    public static Painting Hen { get; } = View.Part("hen");

    /// <summary>They pass behind the lantern, so a box that is found would begin there.</summary>
    public static Painting Strands { get; } = View.Part("strands-across-the-clearing", SKRectI.Create(360, 430, 1290, 290));
    public static Painting Hook { get; } = View.Part("hook-in-the-post");
    public static Painting Fireflies { get; } = View.Part("fireflies");
    public static Painting Bowl { get; } = View.Part("bowl-on-the-stump");
    public static Painting Flour { get; } = View.Part("flour-beside-the-sack");
    public static Painting Herbs { get; } = View.Part("sage-on-the-line");
    public static Painting ChestLid { get; } = View.Part("chest-lid-shut");
    public static Painting ChestOpen { get; } = View.Part("chest-lid-open");
    public static Painting Milk { get; } = View.Part("milk-in-the-brook");
    /// <summary>
    /// Asked for as a Detail because Build registers the brook with Named, where the pictures
    /// around it come from Apart.
    /// </summary>
    public static Painting Water { get; } = View.Detail("brook");
    public static Painting WinchLid { get; } = View.Part("winch-lid-shut");
    public static Painting LanternLight { get; } = View.Part("lantern-light");

    protected override Finish Finish { get; } = new(new SKColor(12, 40, 52), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.4f);

    /// <summary>
    /// A blurred backdrop for close views, taken from the finished background around the given
    /// picture point.
    /// </summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(122, 156, 156), new(92, 118, 122));
        s.Lamp(1140, -900, 1500, new(206, 240, 206), 0.62f, reach: 4200, size: 400);
        // The x of 915 is that of the fire in Kitchen, and 588 in the next lamp is that of the
        // lantern in RopeWalk. Neither is derived, so moving fire or lantern means moving its
        // lamp.
        s.Lamp(915, 700, 330, new(255, 162, 76), 1.15f, reach: 620, size: 70);
        s.Lamp(588, 400, 150, new(255, 196, 110), 0.5f, reach: 260, size: 40);
        s.OnBack(p =>
        {
            // The sky goes down first, since the trunks and crowns of Wood are painted over it.
            p.Blend(new SKRect(0, 0, 1920, 640), new(120, 168, 160), new(156, 196, 166), new(198, 214, 160), new(96, 136, 110));
            Wood(p);
            Lit(p, Whole, 0.8f);
            // Lies in the gap that Wood leaves around Hole, so the net hangs against the brightest
            // part of the sky.
            p.Later(q => q.Glow(Hole, 230, 420, new(226, 246, 190), 0.3f));
        });
    }

    /// <summary>Trunks behind trunks, each row paler.</summary>
    private static void Wood(Painter p)
    {
        // One run of dice serves all rows. Adding, dropping or reordering a draw, or skipping
        // other trunks by moving Hole, shifts every value drawn afterwards.
        var dice = p.Dice(Whole);
        for (var row = 0; row < 4; row++)
        {
            // Rows are painted from far to near: row 0 is the pale tone, row 3 is 88 percent of
            // the way to the dark one. Trunks also grow wider and their edges sharper with each
            // row.
            var tone = new SKColor(142, 184, 158).Mix(new(34, 74, 76), row / 3.4f);
            for (var i = 0; i < 17; i++)
            {
                var x = i * 118 + dice.Between(-44, 44);
                var wide = 7 + row * 5 + dice.Between(0, 6);
                // Keeps trunks out of the opening. The gap narrows from 150 either side in the
                // farthest row to 78 in the nearest, so nearer trunks frame it.
                if (MathF.Abs(x - Hole) < 150 - row * 24)
                    continue;
                using var trunk = Paths.Polygon(new(x - wide, 640), new(x + dice.Between(-16, 16) - wide * 0.6f, -10), new(x + wide * 0.6f, -10), new(x + wide, 640));
                p.SoftFill(trunk, tone, 3 - row * 0.6f);
            }
            for (var i = 0; i < 26; i++)
            {
                var (x, y) = (i * 76f + dice.Between(-40, 40), 40 + row * 20 + dice.Between(-60, 60));
                // 0 at the opening, 1 from 420 away. Crowns near the opening are raised by up to
                // 90, which lets more sky through behind the net.
                var open = Math.Clamp(MathF.Abs(x - Hole) / 420, 0, 1);
                using var crown = Paths.Oval(Paths.Rect(x - 90, y - 190 + open * 90, 180, 130));
                p.SoftFill(crown, tone.Fade(0.85f), 10);
                using var bush = Paths.Oval(Paths.Rect(x - 70, 560 - row * 6 + dice.Between(-16, 16), 140, 90));
                p.SoftFill(bush, tone, 8);
            }
        }
    }

    /// <summary>
    /// Shape and Put add things that have no name of their own; whatever has to be shown or hidden
    /// alone goes through Apart, under the name its Painting asks for.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Floor);
        Trees(set);
        set.Named("brook", new(Brook), 0, 0, 0);
        set.Shape(Crowns);
        RopeWalk(set);
        Kitchen(set);
        Caught(set);
        Undergrowth(set);
    }

    private static void Floor(Clay c)
    {
        // Three slabs from near to far, each wider since more of the ground is seen at a distance.
        // They overlap by 20 in depth, so no seam opens between them. Centred 30 below Soil and 60
        // thick, they have their top exactly at Soil.
        foreach (var (from, to, wide) in new[] { (420f, 60f, 1100f), (80, -420, 1500), (-400, -900, 2100) })
            c.Block(ClearingClay.Moss, new(0, Soil + 30, (from + to) / 2), new(wide, 60, from - to), 0.05f);
        foreach (var (px, py, wide, high) in new[] { (300f, 600f, 150f, 26f), (700, 580, 190, 22), (1240, 584, 180, 24), (1640, 610, 170, 34), (1800, 900, 120, 26), (120, 830, 110, 30) })
        {
            var (x, z) = Lens.On(px, py);
            c.Ball(ClearingClay.Moss.Lit(0.05f), new(x, Soil + 6, z), new Vector3(wide, high, 70));
        }
        // The fire's own spot, written again in Kitchen.
        var (fx, fz) = Lens.On(915, 838);        // bare earth around the fire
        c.Ball(ClearingClay.Moss.Of(new(122, 122, 82)), new(fx, Soil + 2, fz), new Vector3(104, 4, 66));
        for (var i = 0; i < 9; i++)         // the way to the cliff
        {
            // Each stone goes 44 to the left and 17 up in the picture, from (560, 770) to (208,
            // 634), and up in the picture means farther away.
            var (x, z) = Lens.On(560 - i * 44, 770 - i * 17);
            c.Ball(ClearingClay.Stone.Lit(i % 3 * 0.06f), new(x, Soil, z), new Vector3(19, 2.6f, 12));
        }
    }

    private static void Trees(Set set)
    {
        // The back row. The index serves as the trunk's number and also as its turn, 31 degrees
        // more each time, so neighbours do not look alike.
        foreach (var (i, (px, py, thick, lean)) in new[] { (118f, 640f, 15f, -30f), (286, 590, 12, 40), (432, 566, 11, -10), (650, 560, 11, 24), (806, 552, 10, -20), (1096, 552, 9, 20), (1224, 560, 11, -24), (1390, 566, 11, 20), (1540, 580, 12, -30), (1720, 600, 13, 30), (1850, 650, 15, -20) }.Index())
        {
            var (x, z) = Lens.On(px, py);
            set.Put(ClearingClay.Trunk(760, thick, lean, i), x, Soil, z, i * 31);
        }
        // The two front birches carry things: Kitchen ties the twine to both, and Caught fixes the
        // branch and the winch box to the one at 1214. Both repeat these picture points. Their
        // numbers, 21 and 22, keep clear of the back row's 0 to 10.
        foreach (var (px, py, lean, number) in new[] { (1214f, 706f, 22f, 21), (1006, 684, -16, 22) })
        {
            var (x, z) = Lens.On(px, py);
            set.Put(ClearingClay.Trunk(620, 17, lean, number), x, Soil, z);
        }
    }

    private static void Crowns(Clay c)
    {
        foreach (var (i, px) in new[] { 40f, 200, 370, 540, 730, 880, 1110, 1300, 1470, 1630, 1800, 1900 }.Index())       // bushes where the wood begins
        {
            // As 7 and 12 share no factor, the remainder gives each of the twelve bushes a
            // different offset from 0 to 11, and they do not stand in a line.
            var (x, z) = Lens.On(px, 552 + i * 7 % 12);
            c.Leaves(ClearingClay.Leafy.Lit(-0.1f - i % 3 * 0.06f), new(x, Soil - 12, z), new(96, 50 + i * 37 % 40, 46), 110, 14);
        }
        (float Px, float Py, float Z, float Wide, float High)[] crowns =
        [
            (60, 60, -120, 150, 84), (300, 10, -180, 150, 70), (560, -10, -260, 150, 60), (1420, -6, -240, 150, 62), (1660, 20, -180, 150, 74), (1880, 80, -120, 130, 90), (820, -46, -260, 130, 40),
        ];
        foreach (var (px, py, z, wide, high) in crowns)
        {
            // Crowns hang in the air, so Lens.On, which finds ground, is no use here. This undoes
            // the perspective by hand: at z -120 one unit is 1.9 * 1000 / 1120, about 1.7 pixels,
            // so picture x 60 becomes (60 - 960) / 1.7, about -530. The 0.12 per unit of depth
            // makes up for the downward view and belongs with Above.
            var size = Centimetre * Far / (Far - z);
            c.Leaves(ClearingClay.Leafy.Lit(-0.16f), new((px - 960) / size, (py - 540) / size - z * 0.12f, z), new(wide, high, 50), 300, 11);
        }
    }

    /// <summary>From behind the birches past the stones to the viewer.</summary>
    private static void Brook(Clay c)
    {
        (float X, float Y, float Wide)[] course = [(236, 792, 24), (318, 826, 32), (400, 860, 40), (478, 900, 48), (540, 950, 56), (580, 1010, 64), (596, 1090, 72)];
        // Five steps for each of the six stretches between the seven points. Sample 12 is stretch
        // 2 at 0.4, so x is 400 + 78 * 0.4 = 431.2. Sample 30 would start a seventh stretch; the
        // cap at 5 makes it the end of the last one, t = 1, and keeps k + 1 inside the array. Wide
        // is half the width, with a small wave so the banks are not straight.
        var shores = Enumerable.Range(0, 31).Select(i =>
        {
            var (k, t) = (Math.Min(i / 5, 5), i / 5f - Math.Min(i / 5, 5));
            var (from, to) = (course[k], course[k + 1]);
            var (x, z) = Lens.On(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t);
            return (x, z, Wide: from.Wide + (to.Wide - from.Wide) * t + MathF.Sin(i * 1.3f) * 3);
        }).ToList();
        // Down the left bank and back up the right, which gives one outline that does not cross
        // itself. AsEnumerable is needed: on a List, plain Reverse turns the list round in place
        // and returns nothing.
        var outline = shores.Select(at => (at.x - at.Wide, at.z)).Concat(shores.AsEnumerable().Reverse().Select(at => (at.x + at.Wide, at.z)));
        // The outline is drawn flat, with depth as its second number, and Lying lays it on the
        // ground. Its numbers are written in the invariant culture because a decimal comma would
        // break the path.
        using (c.Lying(0, Soil - 2, 0))
            c.Cut(ClearingClay.Water, "M" + string.Join('L', outline.Select(at => FormattableString.Invariant($"{at.Item1:0.0} {at.z:0.0}"))) + "Z", 5, 2);
        for (var i = 0; i < 20; i++)        // where it runs
        {
            var t = i / 19f;
            // The square root bends the line like the course: quickly to the right at first, then
            // down towards the viewer. The fraction of i * 0.618 spreads the ripples across the
            // water, and the spread widens with the brook.
            var (x, z) = Lens.On(300 + 290 * MathF.Sqrt(t) + (i * 0.618f % 1 - 0.5f) * (40 + 120 * t), 826 + 226 * t);
            c.Ball(ClearingClay.Water.Lit(0.16f + i % 3 * 0.1f), new(x, Soil - 4.4f, z), new Vector3(6 + i % 4 * 3, 0.5f, 1));
        }
        for (var i = 0; i < 15; i++)
        {
            // -1 or 1 by turns, so the stones alternate between the left and right banks.
            var side = i % 2 * 2 - 1;
            var t = i / 14f;
            var (x, z) = Lens.On(250 + 350 * MathF.Sqrt(t) + side * (50 + t * 70), 806 + 230 * t - side * 12);
            c.Ball(ClearingClay.Stone.Lit(i * 5 % 7 * 0.04f - 0.12f), new(x, Soil - 3, z), new Vector3(9 + i * 7 % 5 * 2, 7, 8));
        }
    }

    /// <summary>A post at one end, a machine at the other, and nothing between them.</summary>
    private static void RopeWalk(Set set)
    {
        // The feet of post and machine. The hook and strands below are worked out from these, so
        // they follow if either is moved.
        var (px, pz) = Lens.On(372, 700);
        var (mx, mz) = Lens.On(1610, 752);
        set.Shape(c =>
        {
            c.Rod(ClearingClay.Wood, 10, 9, 0, new(px, Soil + 6, pz), new(px + 2, Soil - 214, pz));
            c.Ball(ClearingClay.Wood.Lit(0.2f), new(px + 2, Soil - 216, pz), new Vector3(11, 5, 11));
            c.Ball(Makings.Dark, new(px + 9, Soil - 150, pz + 4), 3.4f);
            foreach (var y in new[] { -176f, -120, -60 })
                c.Ball(Makings.Dark, new(px + 4, Soil + y, pz + 8), 2.4f);
        });
        set.Put(ClearingClay.RopeMachine, mx, Soil, mz, -64, scale: 1.12f);
        var (lx, lz) = Lens.On(588, 762);
        set.Put(ClearingClay.LanternPost, lx, Soil, lz, 14, scale: 1.1f);
        // Level with the dark hole in the post. Both the hook and the strands start from here in
        // the set's own coordinates, which is why they are put at 0, 0, 0.
        var from = new Vector3(px + 18, Soil - 150, pz + 4);
        set.Apart("hook-in-the-post", new(c => c.Bend(Material.Iron.Lit(0.2f), 2.4f, 2, 0, from - new Vector3(12, 0, 0), from, from + new Vector3(8, -5, 0), from + new Vector3(12, 3, 0), from + new Vector3(5, 9, 0))), 0, 0, 0);
        set.Apart("strands-across-the-clearing", new(c =>
        {
            for (var strand = 0; strand < 3; strand++)
            {
                // The strands leave the hook together and arrive at the machine 15 apart in height
                // and 4 in depth.
                var to = new Vector3(mx - 18, Soil - 96 + strand * 15 - 14, mz + 8 - strand * 4);
                for (var part = 0; part < 10; part++)
                    c.Rod(ClearingClay.Bast.Lit(strand * 0.06f - 0.06f), 2.6f, 2.6f, 0, At(part / 10f), At((part + 1) / 10f));

                // A straight line plus a sag that is 0 at both ends and greatest in the middle,
                // where 4 * t * (1 - t) is 1: 20, 25 and 30 for the three strands. Neighbouring
                // pieces share their end points, so ten straight rods read as one curve.
                Vector3 At(float t) => Vector3.Lerp(from + new Vector3(8, 0, 0), to, t) + new Vector3(0, (20 + strand * 5) * 4 * t * (1 - t), 0);
            }
        }), 0, 0, 0);
    }

    private static void Kitchen(Set set)
    {
        var (x, z) = Lens.On(915, 838);
        set.Put(ClearingClay.Fire, x, Soil, z, 12);
        set.Put(ClearingClay.Cauldron, x, Soil - 16, z - 2, 10, scale: 1.2f);
        (x, z) = Lens.On(676, 862);
        set.Put(ClearingClay.Stump, x, Soil, z);
        // Both bowls stand 31 above the ground, on top of the stump. This one is the bear's and
        // stays; the other is a picture of its own.
        set.Put(ClearingClay.BearsBowl, x - 8, Soil - 31, z - 6, 20);
        set.Apart("bowl-on-the-stump", ClearingFinds.WoodenBowl, x + 17, Soil - 31, z + 13);
        (x, z) = Lens.On(1134, 874);
        set.Put(ClearingClay.FlourSack, x, Soil, z, -10, scale: 1.5f);
        set.Apart("flour-beside-the-sack", ClearingFinds.Flour, x + 42, Soil, z + 22, -14, scale: 1.1f);
        (x, z) = Lens.On(1430, 900);
        set.Put(ClearingClay.Chest, x, Soil, z, -18);
        // Both lids take the chest's own place and turn. They are two states of one thing, so all
        // three lines must be moved together.
        set.Apart("chest-lid-shut", ClearingClay.ChestLid, x, Soil, z, -18);
        set.Apart("chest-lid-open", ClearingClay.ChestLidUp, x, Soil, z, -18);
        (x, z) = Lens.On(850, 984);
        set.Apart("hen", ClearingClay.Hen, x, Soil, z, -10, scale: 1.2f);
        (x, z) = Lens.On(742, 762);
        set.Put(ClearingClay.Log, x, Soil, z, -8);
        set.Apart("ilo-at-the-fire", ClearingClay.IloSits, x - 8, Soil + 4, z + 4, 24, scale: 1.06f);
        (x, z) = Lens.On(462, 892);
        // Stands 8 below the ground line, in the bed of the brook. The stone at -33 rests on the
        // lid of a can that ends a little above -30, and goes with it as one picture.
        set.Apart("milk-in-the-brook", new(c =>
        {
            c.Put(ClearingFinds.Milk);
            c.Ball(ClearingClay.Stone.Lit(0.06f), new(0, -33, 0), new Vector3(13, 5, 10));
        }), x, Soil + 8, z, scale: 1.1f);
        // The two front birches, at the same picture points as in Trees.
        var ((ax, az), (bx, bz)) = (Lens.On(1006, 684), Lens.On(1214, 706));
        var (from, to) = (new Vector3(ax + 12, Soil - 262, az + 10), new Vector3(bx - 14, Soil - 272, bz + 10));
        var middle = Vector3.Lerp(from, to, 0.5f) + new Vector3(0, 16, 0);
        set.Shape(c => c.Bend(ClearingClay.Twine, 1.2f, 1.2f, 0, from, middle, to));
        for (var i = 0; i < 4; i++)
        {
            var t = 0.16f + i * 0.23f;
            // Mixing twice by the same t gives a point on the quadratic curve with middle as its
            // control point, so the bunches follow the sag instead of the straight line. They hang
            // at t 0.16, 0.39, 0.62 and 0.85.
            var at = Vector3.Lerp(Vector3.Lerp(from, middle, t), Vector3.Lerp(middle, to, t), t);
            // Bunch 1, the sage, is a picture of its own and hangs straight. The others belong to
            // the scene and are tilted by -6, -2 and 7 degrees.
            if (i == 1)
                set.Apart("sage-on-the-line", ClearingFinds.Bunch(i), at.X, at.Y, at.Z + 2, scale: 1.7f);
            else
                set.Put(ClearingFinds.Bunch(i), at.X, at.Y, at.Z + 2, 0, 0, i * 9 % 14 - 6, 1.7f);
        }
    }

    /// <summary>He hangs from a branch; his rope runs over it to a green box, and both can be seen from where one stands.</summary>
    private static void Caught(Set set)
    {
        // The birch at 1214 from Trees; branch, box, lid and rope are all measured from it.
        var (bx, bz) = Lens.On(1214, 706);
        // Given directly in the set and not through Lens.On, because he hangs in the air and has
        // no spot on the ground.
        var (x, z) = (230f, -70f);
        var top = new Vector3(x, Branch, z);
        set.Shape(c =>
        {
            c.Bend(ClearingClay.Birch.Lit(-0.1f), 12, 5, 0, new(bx + 8, Branch + 50, bz), new(bx + 36, Branch + 10, bz + 10), top + new Vector3(-20, -4, -4), top + new Vector3(60, 4, 8), top + new Vector3(130, -16, 12));
            foreach (var at in new[] { -26f, 40, 92 })
                c.Bend(ClearingClay.Birch.Lit(-0.16f), 3, 1.2f, 0, top + new Vector3(at, 0, 4), top + new Vector3(at + 14, -22, 12), top + new Vector3(at + 34, -34, 16));
            using (c.At(bx + 2, Soil - 62, bz + 15))
                c.Put(ClearingClay.WinchBox);
        });
        // Same place as the box above, which is part of the scene; only the lid is separate.
        set.Apart("winch-lid-shut", ClearingClay.WinchLid, bx + 2, Soil - 62, bz + 15);
        set.Apart("rope-to-the-net", new(c =>
        {
            // From the box up along the trunk, over the branch at the ring, and down to 24 below
            // Branch. That is 2 past the top of the net, so rope and net meet without a gap.
            c.Rod(ClearingClay.Twine, 2, 2, 0, new(bx + 2, Soil - 120, bz + 26), new(bx + 6, Branch + 40, bz + 22), new(bx + 34, Branch - 4, bz + 20), top + new Vector3(-6, -11, 10), top + new Vector3(0, -8, 12), top + new Vector3(0, 24, 8));
            c.Ring(Makings.Steel, top + new Vector3(0, -2, 2), 12, 2);
        }), 0, 0, 0);
        set.Apart("ilo-in-the-net", new(c =>
        {
            c.Put(ClearingClay.IloInNet);
            // Ilo and net share one picture, so they are shown and hidden together. The height
            // counts from the foot of the net: its scaled height plus 22 below the branch puts its
            // top at Branch + 22 whatever the scale.
            c.Put(ClearingClay.Net);
        }), x, Branch + 22 + ClearingClay.NetHigh * CaughtSize, z, 8, scale: CaughtSize);
        var (fx, fz) = Lens.On(1000, 912);
        set.Apart("net-on-the-grass", ClearingClay.FallenNet, fx, Soil, fz, 20, scale: 1.2f);
    }

    private static void Undergrowth(Set set)
    {
        // Picture points again, each with its size. The index gives every fern its own number.
        foreach (var (i, (px, py, size)) in new[] { (180f, 700f, 70f), (470, 640, 54), (640, 660, 44), (1100, 640, 40), (1300, 660, 46), (1500, 660, 60), (1770, 720, 84), (60, 960, 92), (300, 1010, 60), (1700, 990, 84), (1860, 1060, 100), (1120, 1076, 40) }.Index())
        {
            var (x, z) = Lens.On(px, py);
            set.Put(ClearingClay.FernBush(size, i), x, Soil, z);
        }
        set.Shape(c =>
        {
            foreach (var (px, py, wide, count, high) in new[] { (330f, 740f, 240f, 40, 15f), (740, 700, 360, 40, 13), (1160, 780, 300, 34, 14), (1500, 830, 260, 40, 15), (1090, 990, 300, 50, 14), (1620, 1000, 200, 40, 16), (1290, 1010, 240, 40, 15) })
            {
                var (x, z) = Lens.On(px, py);
                c.Grass(new(x, Soil, z), wide, 70, count, high);
            }
        });
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // Air works in picture coordinates, not in those of the set. This glow lies over the
            // fire at x 915 and does not follow if the fire is moved.
            p.Glow(915, 780, 300, new(255, 146, 60), 0.22f);
            for (var i = 0; i < 6; i++)         // steam
            {
                // Six puffs rise 36 at a time from y 640 to 460, growing wider and fading from 0.2
                // to 0.075.
                using var puff = Paths.Oval(Paths.Rect(880 + MathF.Sin(i * 1.5f) * 26, 640 - i * 36, 60 + i * 9, 46 + i * 5));
                p.SoftFill(puff, new SKColor(236, 240, 220).Fade(0.2f - i * 0.025f), 14);
            }
        });
        s.Apart("lantern-light", p => p.Later(q =>
        {
            // The lantern post's ground point from RopeWalk, raised by 146 and turned back into a
            // picture point, so the flame sits where the lantern is seen. Moving the post means
            // changing the pair here too.
            var (x, z) = Lens.On(588, 762);
            var at = Lens.Seen(x, Soil - 146, z);
            q.Flame(at.X, at.Y + 12, 26, halo: 4);
        }));
        s.Apart("fireflies", p => p.Later(q =>
        {
            for (var i = 0; i < 17; i++)
            {
                // Fractions of two unrelated steps scatter the fireflies evenly without dice,
                // within x 560 to 860 and y 250 to 460. Number 1 lands at about (745, 409).
                var (x, y) = (560 + i * 0.618f % 1 * 300, 250 + i * 0.7549f % 1 * 210);
                q.Glow(x, y, 15 + i % 3 * 5, new(226, 255, 120), 0.7f);
                using var spark = Paths.Circle(x, y, 2.6f);
                q.Fill(spark, new(252, 255, 210));
            }
        }));
    }
}
