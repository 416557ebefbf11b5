/*
 * Builds the corridor as one lit set and takes from it the backgrounds and the loose pieces that a
 * scene can show and hide. Build makes the fixed shell from small methods that share Floor,
 * Ceiling and Back, and adds furniture from CorridorClay under names. What a property asks for as
 * a Part is set Apart in Build, and what it asks for as a Detail is Named there, with the same
 * spelling. Light and Air work in the picture's coordinates, the shapes in the set's.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>It runs round the dome like the inside of a ship. One bulb hangs over a table that was laid seven years ago, and nobody ever sat there.</summary>
internal sealed class CorridorRoom() : WideSet(Centimetre, above: 7, far: 900)
{
    /// <summary>
    /// Y grows downwards, so the room is 166 + 214 = 380 high. Back is the z of the wall, and
    /// greater z is nearer to the viewer.
    /// </summary>
    private const float Centimetre = 1.95f, Floor = 166, Ceiling = -214, Back = -96;

    private static readonly Material Rib = new(new(150, 104, 84), Grain.Wood, 1, 0.5f) { Carved = 2.7f };

    private static readonly CorridorRoom View = new();
    public static Painting Ground { get; } = View.Background("corridor");
    public static Painting WithoutTable { get; } = View.Background("corridor-without-its-table", without: "birthday-table");
    public static Painting Bench { get; } = View.Detail("guards-bench");
    public static Painting Trolley { get; } = View.Detail("soup-trolley");
    public static Painting Carrier { get; } = View.Part("soup-carrier-on-its-shelf");
    public static Painting CarrierOpen { get; } = View.Part("soup-carrier-without-its-lid");
    public static Painting Table { get; } = View.Detail("birthday-table");
    public static Painting Cabinet { get; } = View.Part("red-cabinet-shut");
    public static Painting CabinetOpen { get; } = View.Part("red-cabinet-open");
    public static Painting Brooms { get; } = View.Part("brooms-shut");
    public static Painting BroomsHum { get; } = View.Part("brooms-with-a-green-light");
    public static Painting BroomsOpen { get; } = View.Part("brooms-open");
    public static Painting Door { get; } = View.Part("laboratory-shut");

    protected override Finish Finish { get; } = new(new SKColor(24, 26, 78), Contrast: 0.2f, Bloom: 0.56f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(104, 112, 158), new(88, 88, 128));
        // The bulb's light. In Air the glow and the top of the cone are centred on the same x of
        // 996, while Bulb has its place in the set's units, so moving the bulb means changing all
        // of them.
        s.Lamp(996, 240, 290, new(255, 208, 140), 1.15f, reach: 900, size: 60);
        s.Lamp(330, 380, 40, new(120, 168, 255), 0.5f, reach: 640, size: 90);
        s.OnBack(p => p.Fill(Whole, new(26, 28, 62)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Boards);
        set.Shape(Wall);
        set.Shape(Tunnel);
        set.Shape(Ribs);
        set.Named("guards-bench", CorridorClay.GuardsBench, -322, Floor, 52, 24);
        set.Named("soup-trolley", CorridorClay.SoupTrolley(hasLid: true), -168, Floor, 12, 8);
        set.Shape(c => c.Block(CorridorClay.Ink, new(-92, -16, Back + 18), new(50, 4, 34), 1.2f));
        set.Apart("soup-carrier-without-its-lid", CorridorClay.SoupCarrier(CorridorClay.Packed), -92, -18, Back + 20, scale: 1.4f);
        // Stands exactly where the one above stands: the two are states of one thing, and a scene
        // has to show one at a time. The same goes for the cabinets and the three broom cupboards.
        set.Apart("soup-carrier-on-its-shelf", CorridorClay.SoupCarrier(0, 0, 0, 0), -92, -18, Back + 20, scale: 1.4f);
        set.Apart("red-cabinet-open", CorridorClay.RedCabinet, 24, -84, Back + 4, scale: 1.15f);
        set.Apart("red-cabinet-shut", CorridorClay.RedCabinetShut, 24, -84, Back + 4, scale: 1.15f);
        set.Named("birthday-table", CorridorClay.BirthdayTable, 24, Floor, 64, scale: 1.22f);
        set.Apart("brooms-open", CorridorClay.BroomCupboard(0.9f, isLit: false), 186, Floor, Back + 30);
        set.Apart("brooms-with-a-green-light", CorridorClay.BroomCupboard(0, isLit: true), 186, Floor, Back + 30);
        set.Apart("brooms-shut", CorridorClay.BroomCupboard(0, isLit: false), 186, Floor, Back + 30);
        // The open door belongs to the fixed shell. The shut one below is a piece of its own at
        // the place AtLaboratory gives, and covers it until it is hidden, so both places must move
        // together.
        set.Shape(OpenDoor);
        set.Apart("laboratory-shut", CorridorClay.LaboratoryDoor, 338, Floor, Back + 12);
        set.Shape(Garlands);
        set.Shape(Fallen);
        set.Shape(Bulb);
    }

    private static void Boards(Clay c)
    {
        Material board = new(new(142, 96, 74), Grain.Wood, 1, 0.5f) { Carved = 2.7f, IsMatt = true };
        // Boards are 39.2 wide at every 40, which leaves a joint of 0.8. The remainder by 7 runs
        // 0, 5, 3, 1, 6, 4, 2, so the shades look mixed but come out alike at each build.
        for (var i = 0; i < 30; i++)
            c.Block(board.Lit(i * 5 % 7 * 0.03f - 0.12f), new(i * 40 - 520, Floor + 6, -180), new(39.2f, 12, 1180), 0.8f);
        c.Block(CorridorClay.Ink, new(24, Floor - 0.6f, 86), new(430, 2, 150), 1);
        c.Block(CorridorClay.Raspberry, new(24, Floor - 1, 86), new(412, 2, 134), 1);
        c.Block(CorridorClay.Ink.Lit(0.05f), new(24, Floor - 1.5f, 86), new(400, 2, 124), 1);
    }

    /// <summary>The dome's own side: it has no windows, for he looks at one thing only.</summary>
    private static void Wall(Clay c)
    {
        for (var i = 0; i < 15; i++)
        {
            var x = i * 52 - 112f;
            c.Block(CorridorClay.Cream.Lit(i * 3 % 4 * 0.015f - 0.05f), new(x, -80, Back - 4), new(51.4f, 460, 8), 0.8f);
            // The doorway is cut again after each piece that may cross it: here the plaster, then
            // the panelling, and at last the rail.
            Hole(c, x);
            c.Block(CorridorClay.Ink.Lit(i * 3 % 4 * 0.03f - 0.08f), new(x, Floor - 44, Back), new(50.6f, 88, 8), 1.4f);
            Hole(c, x);
        }
        c.Rod(CorridorClay.Raspberry, 3.4f, 3.4f, 0, new(-138, Floor - 92, Back + 4), new(640, Floor - 92, Back + 4));
        Hole(c, 338);
        for (var i = 0; i < 3; i++)        // round a mast, the wall bends away
            c.Rod(Rib.Lit(i * -0.06f), 11 - i * 2, 10 - i * 2, 0, new(-138 - i * 9, Floor, Back + 6 - i * 14), new(-138 - i * 9, Ceiling - 26, Back + 6 - i * 14));
    }

    /// <summary>Behind the laboratory's door there is no wall.</summary>
    private static void Hole(Clay c, float x)
    {
        // Only the panels at 304, 356 and 408 pass, as the doorway spans 284 to 392. Those at 252
        // and 460 end before they reach it. For the rail 338 is given, the door's own x, so that
        // it is cut as well.
        if (x is < 260 or > 440)
            return;
        using (AtLaboratory(c))
            Doorway.Hole(c, 108, 206);
    }

    /// <summary>
    /// The caller must hold this in a using, or all that is shaped afterwards stays moved to the
    /// door.
    /// </summary>
    private static Clay.Restore AtLaboratory(Clay c) => c.At(338, Floor, Back + 12);

    /// <summary>Behind the guards' door: street lamps of glass, on a bench as white as a harbour wall.</summary>
    private static void OpenDoor(Clay c)
    {
        using var door = AtLaboratory(c);
        Doorway.Frame(c, CorridorClay.Ink.Lit(-0.1f), 96, 198, deep: 22, thick: 8);
        foreach (var side in AnimalParts.Sides)             // as thick as the wall of an observatory
            c.Block(CorridorClay.Ink.Lit(-0.2f), new(side * 52, -99, -48), new(7, 200, 72), 0.6f);
        c.Block(CorridorClay.Ink.Lit(-0.3f), new(0, -200, -48), new(108, 4, 72), 0.6f);
        c.Block(CorridorClay.Ink.Lit(-0.2f) with { IsMatt = true }, new(0, 0.8f, -45), new(104, 5, 86), 0.6f);
        using (c.At(0, 0, -80))
        {
            Doorway.Room(c, LabClay.Wall with { Glow = 0.16f }, LabClay.Tile, wide: 284, high: 204, deep: 190, left: -64);
            using (c.At(76, 0, -140))
            {
                c.Put(LabClay.Bench);
                using var top = c.At(0, -LabClay.BenchHigh, 0);
                c.Put(LabClay.GlassTown);
                for (var i = 0; i < 4; i++)
                    using (c.At(i * 40 - 66, 0, 18, scale: 1.4f))
                        c.Put(LabClay.StreetLamp);
            }
        }
        using var leaf = c.At(-47, 0, -8, 74);
        c.Block(CorridorClay.Steel, new(46, -99, 0), new(92, 194, 5), 1.4f);
        c.Bolts(CorridorClay.Steel.Lit(0.2f), new(46, -99, 3), 80, 182, 1.8f);
    }

    /// <summary>Its outer side: it bends away behind the dome, with a moon in each porthole.</summary>
    private static void Tunnel(Clay c)
    {
        Material moon = new(new(172, 204, 255), Grain.None) { Glow = 0.55f };
        for (var i = -2; i < 5; i++)
        {
            // Bend gives x and, as Y, the depth. Up to rib 0 the x stays at -404; then 1 gives
            // -387, 2 gives -336 and 5 gives 21, while each rib lies 124 further away.
            var (from, to) = (Bend(i), Bend(i + 1));
            var along = to - from;
            // The piece is centred between its two ends and turned along them. From -2 to -1 the
            // way is straight back, (0, -124), which gives 90; the last one, (153, -124), gives
            // about 39.
            using var wall = c.At((from.X + to.X) / 2, 0, (from.Y + to.Y) / 2, 90 - MathF.Atan2(along.X, -along.Y) * 180 / MathF.PI);
            // The extra 8 lets neighbours overlap by 4 at each end, so no gap opens where the wall
            // bends.
            c.Block(CorridorClay.Cream.Lit(-0.1f - i * 0.02f), new(0, -80, -6), new(along.Length() + 8, 500, 8), 0.8f);
            c.Block(CorridorClay.Ink.Lit(-0.1f), new(0, Floor - 44, -2), new(along.Length() + 8, 88, 8), 1.2f);
            c.Rod(CorridorClay.Raspberry, 3, 3, 0, new(-along.Length() / 2 - 4, Floor - 92, 1), new(along.Length() / 2 + 4, Floor - 92, 1));
            c.Ring(Makings.Brass, new(0, -64, 0), 35, 5);
            c.Ball(new(new(34, 52, 108), Grain.None) { Glow = 0.12f }, new(0, -64, -1), new Vector3(33, 33, 2.4f));
            c.Ball(moon, new(7, -72, 1), new Vector3(13, 13, 1.4f));
        }
    }

    /// <summary>Where the outer wall is after so many ribs: to the right, and towards the viewer.</summary>
    private static Vector2 Bend(int rib) => new(-404 + MathF.Max(0, rib) * rib * 17f, Back + 20 - rib * 124f);

    /// <summary>Of a ship that somebody turned over and lives under.</summary>
    private static void Ribs(Clay c)
    {
        for (var i = 0; i < 5; i++)
            Arch(c, Rib.Lit(-i * 0.04f), Bend(i).X + 154, Bend(i).Y - 30, 134, 9);
        Arch(c, Rib, 8, 70, 404, 14);
        for (var i = 0; i < 12; i++)
            c.Block(Rib.Lit(i % 2 * 0.05f - 0.16f), new(0, Ceiling - 34, Back - 140 + i * 30), new(1060, 8, 29), 1);
        for (var i = 0; i < 3; i++)
            c.Rod(Rib, 7, 7, 0, new(128 + i * 154, Floor, Back + 6), new(128 + i * 154, Ceiling + 24, Back + 6), new(92 + i * 154, Ceiling - 26, Back + 60));
    }

    /// <summary>
    /// Nine points mirrored about middle: the feet stand half away from it, the sides bulge 4
    /// beyond that at -60, and the crown is 22 above Ceiling.
    /// </summary>
    private static void Arch(Clay c, Material wood, float middle, float z, float half, float thick) => c.Bend(wood, thick, thick, 0,
        new(middle - half, Floor, z), new(middle - half - 4, -60, z), new(middle - half * 0.86f, Ceiling + 34, z), new(middle - half * 0.5f, Ceiling - 8, z), new(middle, Ceiling - 22, z),
        new(middle + half * 0.5f, Ceiling - 8, z), new(middle + half * 0.86f, Ceiling + 34, z), new(middle + half + 4, -60, z), new(middle + half, Floor, z));

    /// <summary>Paper chains, glued by somebody who had never glued one.</summary>
    private static void Garlands(Clay c)
    {
        foreach (var (from, to, deep) in new[] { (-400f, -20f, 58f), (60, 410, 52) })
        {
            const int links = 27;
            for (var i = 0; i < links; i++)
            {
                var t = i / (links - 1f);
                // The sag is 0 at both ends and exactly deep at t = 0.5, so the first chain hangs
                // by 58. Links take turns at 0 and 74 degrees, as if they went through each other,
                // and the roll from 25 to -25 follows the slope.
                using (c.At(from + (to - from) * t, Ceiling + 4 + deep * 4 * t * (1 - t), 40, i % 2 * 74, 0, (t - 0.5f) * -50))
                    c.Ring(i % 3 == 0 ? CorridorClay.Linen : i % 3 == 1 ? CorridorClay.Raspberry : CorridorClay.Gold, default, 9.6f, 1.9f);
            }
        }
    }

    /// <summary>Confetti, and nearer than anything else a hat that nobody has worn.</summary>
    private static void Fallen(Clay c)
    {
        Material[] papers = [CorridorClay.Raspberry, CorridorClay.Gold, CorridorClay.Linen, Makings.Glaze(new(92, 170, 190))];
        // The fractions of multiples of 0.618 and 0.367 spread the paper without chance, so each
        // build scatters it alike. For i = 1 that is x 74.7 and z 124.4.
        for (var i = 0; i < 46; i++)        // confetti, swept together once a year and thrown again
            c.Ball(papers[i % 4], new(24 + (i * 0.618f % 1 - 0.5f) * 430, Floor - 2, 40 + i * 0.367f % 1 * 230), new Vector3(2.6f, 0.7f, 2.2f));
        using var hat = c.At(-122, 88, 480, roll: 16);
        c.Turned(CorridorClay.Gold with { Grain = Grain.Paper }, "M0 0L18 0L1 -42L0 -42Z", 0.5f);
        // Each hoop is 11 higher and 4.5 tighter, as the cone itself narrows by 17 in 42, and so
        // stays just outside the paper.
        for (var i = 0; i < 3; i++)
            c.Hoop(CorridorClay.Raspberry, -8 - i * 11, 15.6f - i * 4.5f, 1.5f);
        c.Ball(CorridorClay.Linen, new(0, -44, 0), 5);
    }

    private static void Bulb(Clay c)
    {
        c.Rod(Makings.Dark, 1.2f, 1.2f, 0, new(18, Ceiling - 30, 30), new(18, -188, 30));
        c.Rod(Makings.Brass, 3.4f, 4, 0, new(18, -188, 30), new(18, -176, 30));
        // Half its height is 11.6, so the top at -176.6 just enters the brass that ends at -176.
        c.Ball(new(new(255, 232, 176), Grain.None) { Glow = 1 }, new(18, -165, 30), new Vector3(9.4f, 11.6f, 9.4f));
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(996, 216, 330, new(255, 206, 130), 0.34f);
        using var cone = Paths.Polygon(new(940, 240), new(1052, 240), new(1330, 900), new(690, 900));
        p.SoftFill(cone, new SKColor(255, 214, 150).Fade(0.08f), 50);
    });
}
