/*
 * Builds the props and painted pieces of one garden court. The sculptures are static properties,
 * each made once from a recipe that adds rods, blocks, bends and turned profiles to a Clay; the
 * methods taking a Painter draw straight to the scene or place such a sculpture there. In the
 * recipes height is negative y, so standing pieces have their foot at y = 0 and grow towards
 * minus, while larger z lies nearer the front. Iron and Party are shared, so a change to either
 * shows in more than one piece.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is found where the stone girl sleeps.</summary>
internal static class CourtThings
{
    /// <summary>
    /// Static initialisers run from top to bottom, so these two stay above the sculptures: they are
    /// then set whenever a recipe reads them.
    /// </summary>
    private static readonly Material Forged = Material.Iron.Of(new(96, 98, 112)),
        Straw = new(new(220, 182, 104), Grain.Cloth, 0.8f);

    /// <summary>A garden rake, upright on its handle.</summary>
    public static Sculpture Rake { get; } = new(c =>
    {
        c.Bend(Ash, 0.8f, 0.75f, 0, new(0, 0, 0), new(0.3f, -14, 0), new(0, -28, 0));
        // The collar runs from -26.4 to -29.4, covering the handle's end at -28 and reaching into
        // the head, so no gap shows at either joint.
        c.Rod(Forged, 1, 0.8f, 0, new(0, -26.4f, 0), new(0, -29.4f, 0));
        c.Block(Forged, new(0, -29.8f, 0), new(14, 1.3f, 1.3f), 0.5f);
        // Eight tines 1.9 apart run from x = -6.6 to 6.7, just inside the 14 wide head, whose ends
        // are at -7 and 7.
        for (var i = 0; i < 8; i++)
            c.Bend(Forged.Lit(0.1f), 0.42f, 0.25f, 0, new(i * 1.9f - 6.6f, -30, 0), new(i * 1.9f - 6.6f, -32.4f, 0.4f),
                new(i * 1.9f - 6.6f, -33.8f, 1.4f));
    });

    /// <summary>
    /// A matchbox pushed partly open: the tray ends at x = 8.6 and the sleeve at 7, so the tray and
    /// the match heads show on the right.
    /// </summary>
    public static Sculpture Matches { get; } = new(c =>
    {
        for (var i = 0; i < 4; i++)
        {
            // The remainder of i by 2 ends the sticks by turns at 10 and 9, both past the tray's
            // end, so the heads don't form a straight row.
            c.Rod(Oak.Lit(0.3f), 0.35f, 0.35f, 0, new(5, -8 + i * 1.8f, 0), new(10 - i % 2, -8.2f + i * 1.9f, 0.2f));
            c.Ball(Glaze(Red), new(10 - i % 2, -8.2f + i * 1.9f, 0.2f), new Vector3(0.9f, 0.7f, 0.7f));
        }
        c.Block(White, new(0.6f, -5.2f, 0), new(16, 8.4f, 2.6f), 0.3f);
        c.Block(Glaze(new(50, 94, 152)), new(-1, -5.2f, 0), new(16, 9.6f, 3.6f), 0.5f);
        // Slightly wider than the sleeve and set 0.1 forward, so that its faces don't coincide
        // with the sleeve's and it stays visible.
        c.Block(new(new(116, 76, 60), Grain.Stone, 0.4f), new(-1, -1, 0.1f), new(16.1f, 1.4f, 3.6f), 0.2f);
        c.Cut(White, "M-6.6 -9L4.6 -9L4.6 -2.4L-6.6 -2.4Z", 4.2f, 0.2f);
        using (c.At(-1, -3, 2.2f))
            c.Cut(Glaze(Apricot), "M0 0C-2.6 -1 -1.8 -3.4 0 -5.4C1.8 -3.4 2.6 -1 0 0Z", 0.8f, 0.2f);
    });

    /// <summary>Straw, with a grey veil.</summary>
    public static Sculpture Hat { get; } = new Sculpture(c =>
    {
        c.Turned(Straw, "M0 -14L8 -14L14.6 -13.2L15.4 -12.2L8 -13L0 -13Z", 0.4f);
        c.Turned(Straw, "M0 -13.4L7.6 -13.4L7.4 -18C6 -21.6 3 -22 0 -22Z", 0.5f, 0.5f);
        // The radius falls from 7 to 5.4 as the hoops climb, following the crown as it narrows.
        for (var i = 0; i < 3; i++)
            c.Hoop(Straw.Lit(-0.12f), -18.6f - i, 7 - i * 0.8f, 0.3f);
        c.Turned(Cloth(new(92, 118, 100)), "M0 -14L7.9 -14L7.8 -16.6L0 -16.6Z", 0.3f);
        c.Bow(Cloth(new(92, 118, 100)), new(5.6f, -15.2f, 6.2f), 2.8f, turn: 42);
        c.Garment(Cloth(new(150, 158, 162)) with { Clear = 0.62f }, 1.4f, 0, (new(0, -13, 0), 11.6f, 11),
            (new(0, -7, 0), 11.4f, 10.8f),
            (new(0, 0, 0), 13, 12));
    }).Seen(0, 12);

    /// <summary>Eight teeth and a square hole.</summary>
    public static Sculpture Cogwheel { get; } = new(c =>
    {
        // Moves the origin to the wheel's centre for the rest of the recipe. With an outer radius
        // of 10 the wheel then stands on y = 0 and is 20 high, which EightTeeth relies on.
        using var middle = c.At(0, -10, 0);
        c.Cut(Brass, Makings.Cog(8, 7.2f, 10), 2.6f, 0.45f);
        c.Ring(Brass.Lit(-0.2f), new(0, 0, 1.3f), 5.2f, 0.5f);
        c.Ball(Brass.Lit(0.1f), new(0, 0, 1), new Vector3(2.6f, 2.6f, 1.4f));
        c.Block(Dark, new(0, 0, 2), new(1.7f, 1.7f, 1.4f), 0.1f);
    });

    /// <summary>
    /// Centres the wheel on (x, y): a prop is placed by its foot, so the foot goes one radius below
    /// and the height is two. With y = 100 and radius 30 the foot is at 130 and the height 60.
    /// </summary>
    public static void EightTeeth(Painter p, float x, float y, float radius, float turn = 0) =>
        p.Put(new Prop(Cogwheel) { Turn = turn }, x, y + radius, radius * 2, Footing.Free);

    /// <summary>A small quilt of blue patches with stars, about (0, 0). Something lies below it.</summary>
    public static void Quilt(Painter p)
    {
        using var outline = Paths.Parse("M-232 -96C-150 -138 -60 -118 20 -126C110 -134 190 -122 236 -88"
            + "C222 -20 236 50 222 118C140 146 60 128 -20 136C-100 144 -180 140 -236 110C-222 40 -240 -30 -232 -96Z");
        p.Drape(outline, Material.Velvet.Of(new(70, 92, 148)), 16, "M-120 -30C-40 -60 40 -20 150 -40",
            "M-150 34C-60 10 60 50 170 20");
        // The patches reach past the wavy edge in places, so they are drawn only inside the
        // outline.
        using (p.Inside(outline))
            for (var i = 0; i < 12; i++)
            {
                // Four columns 118 apart and three rows 78 apart. The whole-number division picks
                // the row: i = 6 gives column 2, row 1, so (60, 6).
                var (x, y) = (-176 + i % 4 * 118f, -72 + i / 4 * 78f);
                // Column plus row being even gives a chequerboard. Each rectangle is exactly one
                // step wide and high, so neighbours meet without gaps.
                if ((i % 4 + i / 4) % 2 == 0)
                    p.Fill(Paths.Rect(x - 59, y - 39, 118, 78), new SKColor(206, 214, 232).Fade(0.32f));
                p.Star(x, y, 20, new(246, 226, 160));
            }
        // Drawn last, so the border covers the cut ends of the patches.
        p.Line(outline, new(176, 186, 214), 5);
    }

    /// <summary>Forged by hand; an eye for a rope above.</summary>
    public static Sculpture Hook { get; } = new(Iron);

    /// <summary>
    /// Shared by Hook and HookedRope, which sets its own position and scale first. The eye's centre
    /// is at y = -19, and the rope's cord is aimed at that point.
    /// </summary>
    private static void Iron(Clay c)
    {
        c.Ring(Forged, new(0, -19, 0), 2.6f, 0.95f);
        c.Bend(Forged, 1.3f, 1.4f, 0.4f, new(0, -16, 0), new(0, -11.4f, 0), new(3.8f, -9, 0),
            new(4.8f, -5.4f, 0), new(2.6f, -2, 0),
            new(-1.4f, -1.6f, 0), new(-4.2f, -4, 0), new(-4.6f, -6.6f, 0));
        // Starts just inside the end of the bend and is wider than it, 1.7 against 1.4, which
        // gives the tip its barb before it tapers to 0.3.
        c.Rod(Forged.Lit(0.1f), 1.7f, 0.3f, 0.3f, new(-4.6f, -6.4f, 0), new(-4.2f, -9.8f, 0));
    }

    /// <summary>The rope and the hook, tied.</summary>
    public static Sculpture HookedRope { get; } = new(c =>
    {
        TunnelThings.Coil(c);
        var cord = Hemp.Of(new(206, 172, 118));
        c.Bend(cord, 0.95f, 0.95f, 0, new(6, -16, 2), new(11, -19, 3), new(14, -16, 3.4f), new(14, -13, 3.4f));
        // Puts the hook's eye at the cord's end: 3.4 - 19 × 0.86 is about -12.9, and the cord
        // stops at -13. Change the scale and this height has to change too.
        using (c.At(14, 3.4f, 3.4f, roll: -8, scale: 0.86f))
            Iron(c);
        // Three turns of cord, tipped flat by the nod of 90 so that they wrap the upright end of
        // the rope just above the eye.
        for (var i = 0; i < 3; i++)
            using (c.At(14, -13.4f - i * 1.1f, 3.4f, nod: 90))
                c.Ring(cord.Lit(0.14f), default, 1.3f, 0.55f);
    });

    /// <summary>White enamel, and a small moon.</summary>
    public static Sculpture WhiteKey { get; } = new(c =>
    {
        TunnelThings.Key(c, new(new(206, 202, 186), Grain.Plaster, 1, 0.5f, 0.2f), (8.6f, 4), (5.6f, 3));
        // The crescent is drawn about 180 units high and shrunk by 0.021 to under 4, so its depth
        // of 60 is in those large units as well. Moon uses the same outline; change both to keep
        // the shapes alike.
        using (c.At(-6.8f, -4, 0.2f, scale: 0.021f))
            c.Cut(Material.Gilt,
                "M30 -88C-40 -110 -96 -54 -96 0C-96 54 -40 110 30 88C-18 66 -36 30 -36 0" + "C-36 -30 -18 -66 30 -88Z", 60, 8);
    });

    public static void Moon(Painter p, float x, float y, float radius, Material metal)
    {
        // The outline spans -96 to 30 across, so it is moved right by a fifth of the radius to sit
        // nearer x. At radius 50 it covers x - 38 to x + 25.
        using var moon =
            Paths.Parse("M30 -88C-40 -110 -96 -54 -96 0C-96 54 -40 110 30 88C-18 66 -36 30 -36 0C-36 -30 -18 -66 30 -88Z",
            x + radius * 0.2f, y, radius / 100);
        // The floor of 1 takes over below a radius of 25, so small moons keep some thickness.
        p.Form(moon, metal, MathF.Max(1, radius * 0.04f), radius * 0.04f);
    }

    /// <summary>The colours of a birthday.</summary>
    public static Material Party(int number) => Glaze((number % 4) switch
    {
        0 => new(226, 92, 98),
        1 => new(238, 190, 78),
        2 => new(84, 156, 200),
        _ => new(112, 182, 120),
    });

    /// <summary>A birthday candle that has burnt down.</summary>
    public static void Stub(Painter p, int number, float x, float foot, float width, float height) =>
        p.Put(Stubs[number % 4], x, foot + width * 0.1f, height + width * 0.3f, Footing.Free);

    /// <summary>
    /// One candle for each Party colour, built once and reused by Stub. Stub takes the remainder by
    /// 4, so number 6 gives the third; the number must not be negative, or the index falls outside
    /// the array.
    /// </summary>
    private static readonly Sculpture[] Stubs = [.. Enumerable.Range(0, 4).Select(number => new Sculpture(c =>
    {
        // The wide first points are wax pooled at the foot; the rim at -8.4 stands above the
        // middle at -7.7, leaving a melted hollow.
        c.Turned(Party(number), "M0 0L5.4 0L4.6 -0.9L2.9 -1.2L2.7 -8.4L0 -7.7Z", 0.4f);
        foreach (var high in new[] { -3f, -6 })
            c.Hoop(Glaze(new(236, 226, 206)), high, 2.8f, 0.6f);
        c.Rod(Dark, 0.3f, 0.25f, 0, new(0, -8.4f, 0), new(0.3f, -9.9f, 0));
    }))];

    /// <summary>Carved, and patient: it holds whatever is hung on its neck.</summary>
    public static Sculpture Swan { get; } = new(c =>
    {
        var stone = new Material(new(184, 186, 182), Grain.Plaster, 1, 0.2f, 0.1f);
        c.Ball(stone, new(3, -10, -2), new Vector3(21, 11, 9));
        c.Bend(stone, 6.4f, 3.6f, 5, new(-9, -15, -1), new(-14, -29, 0), new(-2, -41, 1), new(4, -53, 1),
            new(-3, -62, 1), new(-10, -59, 1));
        c.Ball(stone, new(-11, -58.4f, 1), new Vector3(5, 4, 3.8f), 1.6f);
        // Four overlapping feathers: each later one lies 0.3 further back, turns 5 degrees more
        // and is a little darker, so their edges stay distinct.
        foreach (var (i, (x, y, size)) in new[] { (12f, -15f, 1.3f), (15, -12, 1.1f), (8, -11, 1), (17, -8, 0.9f) }.Index())
            using (c.At(x, y, 6 - i * 0.3f, 0, 0, 64 + i * 5, size))
                c.Cut(stone.Lit(0.03f - i * 0.04f), "M0 5C-4 1 -4 -8 1 -15C5 -8 5 1 0 5Z", 2, 0.8f);
        c.Rod(new(new(190, 128, 92), Grain.Stone), 2.4f, 0.9f, 0, new(-14, -57.6f, 1), new(-21, -54.4f, 1));
        c.Ball(Dark, new(-12.4f, -59.8f, 4.4f), 0.8f);
    });

    /// <summary>A bowl on a foot, with a little rain and some wishes in it.</summary>
    public static Sculpture Fountain { get; } = new(c =>
    {
        var stone = new Material(new(178, 180, 176), Grain.Plaster, 1, 0.6f);
        c.Turned(stone, "M0 0L11 0L8 -4L6 -12L17 -19L22 -25L0 -25Z", 0.5f);
        // With cut set this profile hollows the bowl instead of adding to it. It runs up to -28,
        // past the rim at -25, so the top is left fully open.
        c.Turned(Enamel(new(72, 146, 168)), "M0 -17L14 -19L19.4 -25L20 -28L0 -28Z", 0.3f, cut: true);
        // The height of -18.8 rests the coins just above the sloping floor, which is at about
        // -18.1 eight units out. Deepen the bowl and they must move too.
        foreach (var (i, at) in Makings.Circle(9, 8, -18.8f).Index())
            c.Ball(i % 2 == 0 ? Brass : Material.Copper, at, new Vector3(1.2f, 0.5f, 1.2f));
    });

    /// <summary>Marble, and a cushion that somebody has plumped up.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        var marble = new Material(new(166, 168, 166), Grain.Plaster, 1, 0.5f, 0.3f);
        // The slab, the course below, the legs and their feet each overlap the next a little, so
        // no slit shows between them.
        c.Block(marble, new(0, -43, 0), new(104, 7, 32), 2);
        c.Block(marble.Lit(-0.1f), new(0, -37.6f, 0), new(98, 4, 28), 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(marble.Lit(-0.08f), new(side * 33, -20, 0), new(14, 34, 22), 3);
            c.Block(marble.Lit(-0.12f), new(side * 33, -2, 0), new(20, 4, 26), 1);
        }
        // Hairline cracks: thin dark bends laid at z = 16, the front face of the 32 deep slab.
        foreach (var (x, y, toX, toY) in new[] { (-50f, -45f, -36f, -40f), (24, -46, 33, -40) })
            c.Bend(marble.Lit(-0.4f), 0.16f, 0.1f, 0, new(x, y - 0.6f, 16),
                new((x + toX) / 2 + 2, y + 2, 16.1f), new(toX, toY, 16));
        // Ticking: blue and cream stripes from front to back, and a tassel at each corner.
        for (var i = -6; i <= 6; i++)
        {
            // Domes the cushion from side to side: 10.8 high at i = 0 and about 6.8 at i = ±6. The
            // divisor must stay above 36, the largest i × i, or the ends flatten and then the root
            // fails.
            var high = 4.4f + 6.4f * MathF.Sqrt(1 - i * i / 42f);
            // Each slice is turned to run front to back. Slices are 3.9 thick but 3.8 apart, so
            // they overlap slightly. The invariant format keeps a decimal point in the path, where
            // some cultures would write a comma.
            using (c.At(i * 3.8f, -46.4f, 0, turn: 90))
                c.Cut(Cloth(i % 2 == 0 ? new(70, 108, 152) : new(212, 198, 162)), FormattableString.Invariant(
                    $"M-12 0C-15 {-high * 0.2f} -14.6 {-high * 0.7f} -7 {-high * 0.94f}C-3 {-high} 3 {-high} 7 {-high * 0.94f}C14.6 {-high * 0.7f} 15 {-high * 0.2f} 12 0Z"),
                    3.9f, 0.1f, i == -6 ? 0 : 0.2f);
        }
        foreach (var (x, z) in new[] { (-25.4f, -13f), (25.4f, -13), (-25.4f, 13), (25.4f, 13) })
        {
            c.Ball(Brass, new(x, -50.6f, z), 1.5f);
            // Multiplying x spreads the threads outwards on either side, from 1.04 to 1.14 times
            // the corner, and they end just above the slab.
            for (var i = 0; i < 5; i++)
                c.Rod(Brass.Lit(i % 2 * 0.1f), 0.4f, 0.3f, 0, new(x * 1.03f, -50, z),
                    new(x * (1.04f + i * 0.025f), -46.6f, z + i % 2));
        }
    });

    /// <summary>Leans in from the right; each blossom has a twig of its own.</summary>
    public static Sculpture BlossomBranch { get; } = new Sculpture(c =>
    {
        var (bark, dice) = (new Material(new(98, 74, 70), Grain.Wood), new Dice(new SKRect(0, 0, 100, 60)));
        // The first way is the main bough, entering at x = 50; the other three start close to it,
        // so that they seem to grow from it.
        Vector3[][] ways =
        [
            [new(50, -18, 0), new(20, -7, 0), new(0, -12, 2), new(-28, 0, 0), new(-44, 5, 2), new(-57, 9, 3)],
            [new(12, -8, 1), new(2, 4, 3), new(-10, 12, 3), new(-20, 21, 2)],
            [new(-8, -9, 1), new(-16, -17, 2), new(-28, -19, 1), new(-37, -25, 0)],
            [new(38, -13, 1), new(29, 3, 3), new(26, 16, 3), new(27, 30, 2)],
        ];
        foreach (var (i, way) in ways.Index())
            c.Bend(bark, i == 0 ? 2.8f : 1.5f, 0.5f, i == 0 ? 0 : 1, way);
        foreach (var (branch, way) in ways.Index())
            for (var i = 0; i < (branch == 0 ? 22 : 13); i++)
            {
                // Picks a place along the way: the whole part is the segment, the rest the
                // distance along it. Taking off 1.01, not 1, keeps index + 1 in range even for a
                // draw of 1: six points give at most 4.99, so points 4 and 5.
                var t = dice.Between(0.1f, 1) * (way.Length - 1.01f);
                var from = Vector3.Lerp(way[(int)t], way[(int)t + 1], t % 1);
                // The z step is at least 1.6, so each twig leans forward and its blossom opens in
                // front of the bark. Draws come from one Dice in turn, so adding or moving one
                // alters those that follow.
                var to = from + new Vector3(dice.Between(-4.4f, 4.4f), dice.Between(-4.6f, 4), dice.Between(1.6f, 4));
                c.Rod(bark.Lit(0.1f), 0.34f, 0.26f, 0, from, to);
                c.Blossom(new(Petal.Lit(dice.Between(-0.12f, 0.14f)), Grain.Paper, 1, 0.3f, 0.16f), Glaze(new(196, 88, 108)),
                    to + new Vector3(0, 0, 0.5f), dice.Between(2.2f, 3.5f), 5,
                    dice.Between(-40, 40), dice.Between(-40, 30));
            }
    }).Seen(0, 0);
}
