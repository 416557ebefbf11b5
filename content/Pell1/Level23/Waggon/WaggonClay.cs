/*
 * Models the waggon's furniture as sculptures that the room and the close-ups share. In them y
 * grows downwards, so heights are negative; 0 is the floor for standing pieces, while the mirror,
 * the socket and the costumes have a 0 of their own. At opens a local frame, given as place, turn,
 * tilt, roll and size with angles in degrees, and the frame ends with its using block. Heights and
 * hat pegs are public because the close-ups place finds by them. Static initialisers run from top
 * to bottom, so a piece that is put into another stands above it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>The furniture of a waggon in which everybody becomes somebody else. The same pieces stand in the room and in the close-ups.</summary>
internal static class WaggonClay
{
    public static readonly Material
        Rose = Glaze(new(216, 112, 134)), Blush = Glaze(new(232, 180, 178)), Cream = Glaze(new(232, 214, 180)), Peacock = Glaze(new(36, 128, 138)), Deep = Glaze(new(26, 76, 96)),
        Velvet = Cloth(new(122, 42, 78)), Silver = new(new(72, 104, 136), Grain.None, 1, 0, 0.3f),
        Lit = new(new(255, 226, 160), Grain.None) { Glow = 1 }, Out = Glaze(new(112, 104, 112));

    /// <summary>How high the steamer, the sewing table and the dressing table are.</summary>
    public const float SteamerTop = 70, SewingTop = 72, DresserTop = 72;

    /// <summary>The middle of the mirror above the dressing table, and its radius.</summary>
    public const float MirrorHigh = 60, MirrorRadius = 52;

    /// <summary>With a feather that has opinions. 28 wide.</summary>
    public static Sculpture PlumeHat { get; } = new(c =>
    {
        // Turned spins half an outline round the upright axis: in the path, x is the distance from
        // the axis and y the height. This brim reaches from 0 to 14, which makes the 28.
        c.Turned(Velvet.Lit(0.1f), "M0 -1L14 -1L14 0L0 0Z", 0.4f);
        c.Turned(Velvet.Lit(0.1f), "M0 -1L8.4 -1L7.6 -8L0 -9.6Z", 1, join: 1);
        c.Turned(Brass, "M0 -1.4L8.7 -1.4L8.6 -3.2L0 -3.2Z", 0.2f);
        c.Feather(Peacock.Lit(0.1f), new(5, -3, 5), new(15, -21, 2), Vector3.UnitZ, 3);
        c.Feather(Blush, new(4, -3, 6), new(8, -23, 4), Vector3.UnitZ, 2.4f);
        c.Ball(Brass, new(5, -3.4f, 6.6f), 1.6f);
    });

    /// <summary>Straw, with a flat top: a table that can be worn.</summary>
    private static Sculpture Boater { get; } = new(c =>
    {
        Material straw = new(new(232, 196, 122), Grain.Wood, 1, 0.5f);
        c.Turned(straw, "M0 -1L14.6 -1L14.6 0.4L0 0.4Z", 0.5f);
        // The crown ends at -11.4, and HatStandView lays the face paint by that height; a taller
        // crown would swallow the tin.
        c.Turned(straw, "M0 -1L9.4 -1L9.2 -11L0 -11.4Z", 0.6f, join: 0.4f);
        c.Turned(Peacock, "M0 -1.6L10.6 -1.6L10.4 -5.6L0 -5.6Z", 0.2f);
        c.Bow(Peacock.Lit(0.08f), new(8, -3.6f, 7), 3.6f, 0, 48);
    });

    /// <summary>Where hats hang, the first one with a flat top.</summary>
    public static readonly (float X, float Y, float Z)[] HatPegs = [(-13, -98, 8), (14, -112, 4), (-12, -134, 0), (13, -142, 0)];

    /// <summary>Hats that have lost their shape get it back here, with tea afterwards. 88 wide.</summary>
    public static Sculpture Steamer { get; } = new(c =>
    {
        c.Block(Cream, new(0, -34, 0), new(84, 60, 38), 3);
        // The plate is 4 thick with its middle at -68, so SteamerTop is its upper face. Drum,
        // pipes and hats are measured from there.
        c.Block(Peacock, new(0, -SteamerTop + 2, 0), new(90, 4, 44), 1.4f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Rose, new(side * 20.4f, -33, 19), new(37, 50, 2.4f), 1.6f);
            c.Ball(Brass, new(side * 5, -34, 21.4f), 1.9f);
            foreach (var z in new[] { -14, 14 })
                c.Ball(Brass, new(side * 36, -3, z), 4);
        }
        // The roll of 90 degrees lays the drum on its side, along x.
        using (c.At(0, -SteamerTop - 11, -12, 0, 0, 90))
            c.Turned(Brass, "M0 -36L8 -36L9.6 -33L9.6 33L8 36L0 36Z", 0.8f);
        foreach (var x in new[] { -26f, 0, 26 })
        {
            // Each pipe starts inside the drum, whose back is at -90.6, and ends at -99, 1 inside
            // the hat that is put at -98.
            c.Rod(Brass, 1.8f, 1.8f, 0, new(x, -SteamerTop - 18, -12), new(x, -SteamerTop - 29, -12));
            PlatformFinds.Curls(c, new(x + 12, -SteamerTop - 35, -8), 1.5f);
        }
        using (c.At(-26, -SteamerTop - 28, -12, 24, 0, -6, 1.1f))
            c.Put(Finds.TopHat);
        using (c.At(0, -SteamerTop - 28, -12, 0, 0, 4, 1))
            c.Put(PlumeHat);
        using (c.At(26, -SteamerTop - 28, -12, -14, 0, 7, 1.1f))
            c.Put(Finds.Bowler);
        // The drum's axis is at z -12 and its radius is 9.6, so its front is at -2.4; the dial at
        // -1.6 sits just before it.
        c.Dial(new(0, -SteamerTop - 11, -1.6f), 5.4f, Brass.Lit(0.1f), 0.8f, 0.1f);
    });

    /// <summary>Striped like sweets. 34 wide, 22 high without its lid.</summary>
    public static Sculpture HatBox { get; } = new(c =>
    {
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            // SinCos counts in radians and the turn in degrees, but both go a twenty-fourth of the
            // circle, so the staves face outwards: stave 6 stands at x 16, turned by 90. A stave
            // is 4.5 wide and its share of the circle about 4.2, so no gap shows. An even number
            // keeps two of one colour from meeting where the ring closes.
            using (c.At(sin * 16, 0, cos * 16, i * 15))
                c.Block(i % 2 == 0 ? Rose : Cream, new(0, -10.5f, 0), new(4.5f, 21, 1.8f), 0.5f);
        }
        c.Turned(Velvet, "M0 0L16 0L16 -4L0 -4Z", 0.3f);
    });

    /// <summary>It lies on the box; its ribbon goes all round.</summary>
    public static Sculpture HatBoxLid { get; } = new(c =>
    {
        // Modelled from the foot of the box and not from its own rim, so box and lid are put at
        // the same place. The rim hangs down to -18, 3 below the top of the staves.
        c.Turned(Peacock, "M0 -25L18 -25L18.4 -24L18.4 -18L17 -18L0 -22Z", 0.6f);
        foreach (var turn in new[] { 0f, 90 })
            using (c.At(0, 0, 0, turn))
            {
                c.Block(Brass.Of(new(240, 196, 96)), new(0, -25.2f, 0), new(37.4f, 0.9f, 3.4f), 0.3f);
                // These bands reach down to -0.5, yet they belong to the lid, so the ribbon leaves
                // the box together with it.
                foreach (var side in AnimalParts.Sides)
                    c.Block(Brass.Of(new(240, 196, 96)), new(side * 18.5f, -13, 0), new(0.9f, 25, 3.4f), 0.3f);
            }
        using (c.At(0, -28.4f, 1, 0, -50))
            c.Bow(Brass.Of(new(240, 196, 96)), default, 10);
    });

    /// <summary>Everybody's second head. 162 high; the face paint lies at its lowest hat.</summary>
    public static Sculpture HatStand { get; } = new(c =>
    {
        c.Rod(Walnut, 2.4f, 1.8f, 0, new(0, -4, 0), new(0, -156, 0));
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120 + 30))
                c.Bend(Walnut, 2, 1.4f, 0, new(0, -14, 0), new(0, -5, 10), new(0, -1.6f, 21));
        // An arm leaves the stem 6 below its peg, runs out almost level for seven tenths of the
        // way and then rises: for peg 0 from (0, -92, 0) by (-9.1, -93, 5.6) to (-13, -98, 8).
        foreach (var (x, y, z) in HatPegs)
            c.Bend(Walnut, 1.2f, 1.2f, 0, new(0, y + 6, 0), new(x * 0.7f, y + 5, z * 0.7f), new(x, y, z));
        c.Ball(Brass, new(0, -158, 0), 3.4f);
        // Zip pairs pegs and hats by their order and stops at the shorter list, so a fifth peg
        // would get an arm but no hat. The straw hat has to stay first, because the face paint
        // lies on it.
        foreach (var ((x, y, z), (hat, turn, size)) in HatPegs.Zip([(Boater, 20f, 1.15f), (PlumeHat, -20, 1.15f), (Finds.Bowler, 0, 1.2f), (Finds.Cap, 30, 1.2f)]))
            using (c.At(x, y, z, turn, 0, 0, size))
                c.Put(hat);
    });

    /// <summary>Two pedals, one needle, and a song. 66 wide.</summary>
    public static Sculpture SewingTable { get; } = new(c =>
    {
        c.Block(Walnut, new(0, -SewingTop + 2, 0), new(66, 4, 36), 1.2f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Deep, 1.6f, 1.6f, 0, new(side * 26, -SewingTop + 4, 10), new(side * 20, -40, 8), new(side * 26, -16, 8), new(side * 29, 0, 12));
            c.Bend(Deep, 1.6f, 1.6f, 0, new(side * 26, -SewingTop + 4, -10), new(side * 20, -40, -8), new(side * 26, -16, -8), new(side * 29, 0, -12));
            c.Rod(Deep, 1.2f, 1.2f, 0, new(side * 24, -16, -8), new(side * 24, -16, 8));
        }
        c.Ring(Deep, new(14, -30, 2), 13, 1.6f);
        // Six spokes, 60 degrees apart and as long as the wheel's radius of 13; they change
        // together with the ring.
        for (var i = 0; i < 6; i++)
            using (c.At(14, -30, 2, 0, 0, i * 60))
                c.Rod(Deep, 0.7f, 0.7f, 0, default, new(0, -13, 0));
        c.Block(Brass, new(-6, -12, 6), new(26, 2, 14), 0.8f);
        // Inside this frame y 0 is the table top, so the machine follows SewingTop by itself.
        using (c.At(-6, -SewingTop, -4))
        {
            c.Block(Deep, new(0, -2, 0), new(40, 4, 15), 1.4f);
            c.Rod(Deep, 4.4f, 4, 0, new(15, -3, 0), new(15, -20, 0));
            c.Rod(Deep, 4.2f, 3.6f, 2, new(15, -20, 0), new(-13, -21, 0));
            c.Rod(Deep, 3.6f, 2.4f, 1.4f, new(-13, -21, 0), new(-13, -12, 0));
            c.Rod(Steel, 0.5f, 0.3f, 0, new(-13, -12, 0), new(-13, -4, 0));
            using (c.At(20.6f, -19, 0, 90))
                c.Ring(Brass, default, 6, 1.2f);
            c.Raise(Brass, "SINGS", new(1, -20.6f, 4), 4, 0.5f);
            // A cone of thread.
            var thread = Cloth(new(236, 190, 96));
            c.Rod(Oak, 0.8f, 0.6f, 0, new(4, -24, 0), new(4, -33, 0));
            // A tilt of 90 degrees lays a ring flat, and 3 more or less by turns makes it look
            // wound. The radius shrinks from 2.7 to 1.1, which gives the cone.
            for (var i = 0; i < 9; i++)
                using (c.At(4, -25 - i * 0.8f, 0, 0, 90 + (i % 2 * 2 - 1) * 3))
                    c.Ring(thread.Lit(i % 2 * -0.12f), default, 2.7f - i * 0.2f, 0.56f);
            c.Bend(thread, 0.22f, 0.22f, 0, new(3, -31, 0.6f), new(-4, -28, 1), new(-12, -24, 1));
        }
        // Cover counts from the floor and takes off SewingTop itself. Called inside the frame
        // above, it would raise the cloth twice.
        c.Cover(Blush);
    });

    /// <summary>A dress that has waited under the needle since last year.</summary>
    private static void Cover(this Clay c, Material cloth)
    {
        c.Block(cloth, new(-24, -SewingTop - 1, 6), new(20, 2, 24), 0.9f);
        // Six folds fall over the front edge at z 18. They are 3.6 apart above and 4 below, so the
        // skirt widens, and their hems end at -50 and -48 by turns. The first has no fold before
        // it to join.
        for (var i = 0; i < 6; i++)
            c.Rod(cloth.Lit(i % 2 * 0.07f - 0.03f), 2.2f, 2.9f, i == 0 ? 0 : 1.2f, new(-32 + i * 3.6f, -SewingTop - 0.6f, 18), new(-33 + i * 4, -SewingTop + 22 + i % 2 * 2, 20));
    }

    /// <summary>Left ones above, right ones below. 72 wide, 40 high.</summary>
    public static Sculpture ShoeRack { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Cream, new(side * 35, -20, 0), new(3, 40, 24), 1);
        foreach (var y in new[] { -3f, -22 })
            c.Block(Rose, new(0, y + 1, 0), new(68, 2.4f, 24), 0.7f);
        // Both rows stand 0.8 clear of their shelves. Nothing stands at x 0 on the upper one: that
        // is where ShoeRackView puts the pair to be found.
        foreach (var (thing, x, y, turn, size) in new[] { (Finds.Boot, -24f, -4f, 30f, 0.7f), (Finds.HighHeel, -4, -4, 20, 0.72f), (Finds.RollerSkate, 20, -4, 24, 0.7f), (Finds.Shoe, -23, -23, 24, 0.74f), (Finds.RunningShoe, 23, -23, 24, 0.74f) })
            using (c.At(x, y, 1, turn, 0, 0, size))
                c.Put(thing);
    });

    /// <summary>It has been everywhere, and kept a sticker of each. 78 wide; open it shows a lining of stars.</summary>
    public static Fitted Trunk { get; } = new(c =>
    {
        c.Block(Peacock, new(0, -17, 0), new(78, 34, 44), 2);
        // The cut leaves walls 3.5 thick and a floor of 4, and reaches 4 above the rim so that the
        // top is open. It comes after the body and before the lining, which lies within the hollow
        // and would otherwise be cut away too.
        c.Block(Velvet, new(0, -21, 0), new(71, 34, 37), 1, cut: true);
        c.Block(Velvet, new(0, -8, 0), new(72, 9, 38), 1);
        foreach (var x in new[] { -30f, 30 })
            c.Block(Brass, new(x, -17, 22), new(5, 35, 2), 0.7f);
        foreach (var (i, (x, y, roll, sign)) in new[] { (-16f, -20f, -8f, "palm-tree"), (-2, -12, 7, "polar-bear"), (14, -21, 12, "lighthouse") }.Index())
            using (c.At(x, y, 22.4f, 0, 0, roll))
            {
                c.Block(i == 1 ? Makings.White : Glaze(i == 0 ? Mustard : Pink), default, new(13, 12, 0.8f), i == 1 ? 0.3f : 0.4f);
                c.Sign(Deep, sign, new(0, 0, 0.5f), 9, 0.4f);
            }
    }, (c, open) =>
    {
        // The frame sits on the hinge at the upper back edge, and the lid is drawn forward from
        // it, so the tilt swings it up. 0 is shut, 0.5 tilts by 54 degrees and 1 by 108.
        using (c.At(0, -34, -21, 0, -108 * open))
        {
            c.Block(Peacock.Lit(0.06f), new(0, -6, 21), new(80, 13, 46), 3);
            // Shut, the hollow faces down into the trunk, where it can't be seen.
            if (open > 0)
                c.Block(Velvet, new(0, -1, 21), new(71, 6, 37), 1, cut: true);
            foreach (var x in new[] { -30f, 30 })
                c.Block(Brass, new(x, -6, 21), new(5, 14, 47.4f), 1);
            c.Block(Brass, new(0, 0, 44.6f), new(11, 10, 2), 0.9f);
        }
    });

    /// <summary>Eight hollows in velvet, each for one thing: whoever leaves here has used them all. 112 wide.</summary>
    public static Sculpture Dresser { get; } = new(c =>
    {
        c.Block(Cream, new(0, -36, -2), new(104, 62, 38), 3);
        foreach (var side in AnimalParts.Sides)
            foreach (var z in new[] { -14, 12 })
                c.Ball(Brass, new(side * 46, -3, z), 4.4f);
        c.Block(Rose, new(0, -DresserTop + 2, 0), new(112, 4, 46), 1.6f);
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 3; i++)
            {
                // Six drawers: their middles are 33.6 apart for a width of 31.6, and 27 apart for
                // a height of 24, which leaves gaps of 2 and 3.
                c.Block(Blush, new(i * 33.6f - 33.6f, -52 + row * 27, 17.4f), new(31.6f, 24, 2.4f), 1.4f);
                c.Ball(Brass, new(i * 33.6f - 33.6f, -52 + row * 27, 19.6f), 2);
            }
    });

    /// <summary>Round, with twelve bulbs, and one of them has retired. 0 is its middle.</summary>
    public static Sculpture Mirror { get; } = new(c =>
    {
        // Turned makes a lying disc; the tilt of 90 degrees stands it up to face the room.
        using (c.At(0, 0, -1, 0, 90))
            c.Turned(Silver, "M0 0L50 0L50 -2L0 -2Z", 0.3f);
        c.Ring(Rose, default, MirrorRadius, 6.6f);
        c.Ring(Brass, new(0, 0, 3.4f), MirrorRadius - 6.4f, 1);
        for (var i = 0; i < 12; i++)
        {
            var at = BulbAt(i);
            c.Ball(Brass, at with { Z = 5.6f }, new Vector3(4.4f, 4.4f, 2));
            // The dead bulb has its brass fitting like the others, but no glowing glass.
            if (i != DeadBulb)
                c.Ball(Lit, at, 4);
        }
        // A gleam is a rod sunk into the glass by its own radius, so both come forward to z 1.7:
        // the one of 3 lies at -1.3, the one of 1.3 at 0.4.
        foreach (var (x, wide) in new[] { (-16f, 3f), (-5, 1.3f) })
            c.Rod(Silver.Lit(0.16f), wide, wide, 0, new(x - 13, 20, 1.7f - wide), new(x + 10, -28, 1.7f - wide));
    });

    /// <summary>Who sits before it, painted into its glass: she throws no shadow there, and ends at its frame.</summary>
    public static void Reflect(Painter p, SKRect glass, Action<Clay, Pose>? wears)
    {
        // Built anew at each call, because what she wears may differ. The frame lifts her by the
        // height of her neck, so the neck is at 0 and is the point that PutAt places.
        var bust = new Sculpture(c =>
        {
            var neck = Pose.Standing.Neck.Y;
            using (c.At(0, -neck, 0))
                c.Put(Puppets.Velmira.In(Pose.Standing with { Face = Feeling.Glad, Tilt = 4 }, (clay, pose) =>
                {
                    // The clothes come before the cut, so that they end with her, 64 below the
                    // neck. Null means nothing extra to wear.
                    wears?.Invoke(clay, pose);
                    clay.CutBelow(neck + 64);
                }));
        });
        using var round = Paths.Oval(glass);
        // In a glass 100 wide and high, the neck lies 24 below the middle and the scale is 0.79.
        // The cut is then about 51 lower still, well past the rim at 50, so the oval hides it.
        using (p.Inside(round))
            p.PutAt(bust.Seen(0, 0), glass.MidX, glass.MidY + glass.Height * 0.24f, glass.Width * 0.0079f, Footing.Free);
    }

    /// <summary>
    /// Counted as in BulbAt, so it sits at one o'clock, near (26, -45).
    /// </summary>
    public const int DeadBulb = 1;

    /// <summary>
    /// Hours go round as on a clock, from 0 at the top: 3 gives (52, 0, 9.4). The place is measured
    /// from the mirror's middle, so whoever uses it in a room adds MirrorHigh or the like.
    /// </summary>
    public static Vector3 BulbAt(int hour)
    {
        var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
        return new(sin * MirrorRadius, -cos * MirrorRadius, 9.4f);
    }

    /// <summary>Nobody in particular. 134 to its neck.</summary>
    public static Sculpture Dummy { get; } = new(c =>
    {
        c.Rod(Walnut, 2, 2, 0, new(0, -4, 0), new(0, -80, 0));
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120))
                c.Bend(Walnut, 1.8f, 1.3f, 0, new(0, -14, 0), new(0, -5, 9), new(0, -1.6f, 18));
        // Rings from the neck down, each a middle, half a width and half a depth. The last is at
        // -76 and so covers the end of the pole at -80.
        c.Garment(Cloth(new(92, 138, 150)), 0, 0, (new(0, -137, 0), 5, 5), (new(0, -131, 0), 7, 6.4f), (new(0, -125, 0), 14.6f, 9), (new(0, -110, 0), 14.6f, 11.6f), (new(0, -94, 0), 11, 9.4f), (new(0, -76, 0), 16, 13));
        c.Ball(Walnut, new(0, -139, 0), new Vector3(4.4f, 3, 4.4f));
        // The seam keeps about 0.6 before the cloth: 12.2 where the chest is 11.6 deep, 10 where
        // the waist is 9.4. A new figure needs a new seam.
        c.Bend(Rose, 0.5f, 0.5f, 0, new(0, -130, 7.6f), new(0, -110, 12.2f), new(0, -94, 10), new(0, -78, 13.4f));
    });

    /// <summary>
    /// The cape alone, raised to the neck of Dummy; put both at the same place to see it worn.
    /// </summary>
    public static Sculpture DressedDummy { get; } = new(c =>
    {
        using (c.At(0, -133, 0))
            c.Put(BallDress.Cape);
    });

    /// <summary>One of many, seen edgewise on its rail. It hangs from 0.</summary>
    public static void Costume(Clay c, Material m, Material trim, float length)
    {
        c.Bend(Brass, 0.5f, 0.5f, 0, new(0, 0, 0), new(0, -2.6f, 1.6f), new(0, -1, 3), new(0, 3, 0));
        // Downwards is positive here, as it hangs. The waist is at 0.42 of the length and must
        // come below the shoulders at 9, so a length under about 22 would fold it over. A length
        // of 100 puts the waist at 42 and the trim from 95 to 101.
        c.Garment(m, 1.8f, 0, (new(0, 4, 0), 2.4f, 5), (new(0, 9, 0), 4.4f, 15), (new(0, length * 0.42f, 0), 4, 11), (new(0, length, 0), 7.6f, 18));
        c.Garment(trim, 1.8f, 0, (new(0, length - 5, 0), 7.5f, 18), (new(0, length + 1, 0), 8, 18.6f));
    }

    /// <summary>A socket, a shelf, and what somebody's aunt has crocheted for it. 0 is the middle of the shelf's top.</summary>
    public static Sculpture Socket { get; } = new(c =>
    {
        c.Block(Walnut, new(0, 1.4f, 2), new(46, 2.8f, 18), 0.8f);
        // A path is text and can't be multiplied by side, so the mirrored bracket is written out.
        foreach (var side in AnimalParts.Sides)
            c.Cut(Walnut, side < 0 ? "M-17 3L-14.6 3L-14.6 12L-17 9Z" : "M14.6 3L17 3L17 9L14.6 12Z", 12, 0.4f);
        c.Block(Cream, new(0, 0, 2), new(34, 1, 18), 0.4f);
        for (var i = 0; i < 9; i++)
            c.Ring(Cream, new(i * 4 - 16, 2.6f, 11.4f), 2, 0.7f);
        using (c.At(-15, -17, -6))
        {
            c.Block(Cream.Lit(0.04f), default, new(12, 12, 3), 1.6f);
            using (c.At(0, 0, 1.6f, 0, 90))
                c.Turned(Cream.Lit(-0.2f), "M0 0L4.6 0L4.6 -0.8L0 -0.8Z", 0.2f);
            foreach (var side in AnimalParts.Sides)
                c.Ball(Dark, new(side * 1.8f, 0, 2.2f), 0.8f);
        }
    });

    /// <summary>What the socket had waited for, with the same 0.</summary>
    public static Sculpture PluggedIn { get; } = new(c =>
    {
        // Placed to fit the plate in Socket, whose front is at z -4.5: the plug begins at -4.8, a
        // little inside. If the plate moves, plug, light and cable move too.
        c.Block(Cream.Lit(0.06f), new(-15, -16.9f, -2.4f), new(5.3f, 6, 4.8f), 1.3f);
        c.Ball(Green, new(-15, -17.7f, 0.2f), 0.6f);
        c.Bend(Cream, 0.65f, 0.65f, 0, new(-15, -14.2f, -1.6f), new(-15.3f, -7.3f, 2.4f), new(-11.3f, -1.3f, 4.8f), new(-6.5f, -1.1f, 4), new(-4.8f, -1.9f, 2.4f));
    });

    /// <summary>Curls for a queen, on a wooden egg that never complains.</summary>
    public static Sculpture Wig { get; } = new(c =>
    {
        c.Turned(Walnut, "M0 0L9 0L8 -3L3 -4L3 -10L0 -10Z", 0.6f);
        c.Ball(Peacock, new(0, -21, 0), new Vector3(9.4f, 12, 9.8f));
        c.Hoop(Brass, -14.6f, 8, 0.6f);
        for (var i = 0; i < 46; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var high = i / 46f;
            var spread = MathF.Sqrt(1 - high * high * 0.86f);
            // Leaves out curls that are low and in front, so the face stays free: curl 0 is
            // skipped, curl 1 lies behind and stays. From curl 20 on, high is past 0.42 and
            // nothing is skipped.
            if (cos * spread > 0.5f && high < 0.42f)
                continue;
            c.Ball(Rose.Lit(i % 4 * 0.05f), new(sin * spread * 12, -18 - high * 22, cos * spread * 11 - 1), 3.9f);
        }
    });
}
