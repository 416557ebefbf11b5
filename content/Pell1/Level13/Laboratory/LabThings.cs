/*
 * Models the things of the cellar as Sculptures, each from a builder that sets simple shapes on a
 * Clay. Fixed things are properties made once; those that depend on a colour, a label or a pose
 * are methods that make a new Sculpture at each call. Things stand with their foot near y = 0 and
 * rise into negative y, with z towards the viewer; a thing easier to draw round its middle is
 * first lifted by c.At. Private helpers give the shapes that several things share, and compound
 * things put finished ones into a moved or scaled frame. Sockets and SaltScales are read by the
 * builders, so a change there changes the models too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What can be carried through Dorric's cellar, besides <see cref="LabGlass"/>.</summary>
internal static class LabThings
{
    /// <summary>
    /// Bare colours, to be wrapped in Glaze, Glass or a Material where they are used.
    /// LabLight.Raspberry is a finished Material of a slightly darker red.
    /// </summary>
    public static readonly SKColor Raspberry = new(222, 48, 104), Petrol = new(42, 112, 118);

    /// <summary>
    /// Soot also serves as ink: it draws the goggles, the scales of the recipe and the face on the
    /// vinegar.
    /// </summary>
    public static readonly Material Silver = Steel.Of(new(206, 214, 222)), Soot = new(new(52, 40, 40), Grain.Stone, 1, 0.6f);

    /// <summary>A raspberry with a rim of brass, large leaves, and its bulb out of sight.</summary>
    public static Sculpture BerryLamp(Sculpture raspberry) => new(c =>
    {
        // The berry is put in and cut before the rim is added. The rim runs down to -6, past the
        // cut at -7, and so covers the raw edge; cut afterwards, it would lose that part.
        c.Put(raspberry);
        c.CutBelow(-7);
        c.Turned(Brass, "M25 -9.4L31.4 -9.4L31.4 -6L25 -6Z", 0.7f);
        for (var i = 0; i < 7; i++)
        {
            // The half step leaves a gap at the front: the first leaf stands at about 26 degrees,
            // its neighbour at -26, and the fourth at 180, straight behind.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 7);
            c.Bend(Green, 3.6f, 0.9f, 0, new(0, -39, 0), new(sin * 13, -42, cos * 13), new(sin * 26, -31, cos * 26));
        }
    });

    /// <summary>The glasses of the cradle, from the left.</summary>
    public static readonly Sense[] Sockets = [Sense.Ear, Sense.Eye, Sense.Nose, Sense.Tongue, Sense.Hand];

    /// <summary>What the recipe shows: as much of one salt as of two others together.</summary>
    public static readonly (Salt One, Salt[] Others)[] SaltScales = [(Salt.Lavender, [Salt.Pine, Salt.Pine]), (Salt.Mint, [Salt.Pine, Salt.Lemon]), (Salt.Pine, [Salt.Lemon, Salt.Lemon])];

    /// <summary>How they lie in a full glass, from the bottom: each salt, and the line up to which it reaches.</summary>
    public static readonly (Salt Salt, int Until)[] SaltLayers = [(Salt.Pine, 2), (Salt.Lavender, 6), (Salt.Lemon, 7), (Salt.Mint, 10)];

    /// <summary>A hammock of brass for five glasses. It is never quite still.</summary>
    public static Sculpture Cradle { get; } = new(c =>
    {
        // Each side is built once and mirrored by its sign; the nested loop does the same for
        // front and back.
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var z in new[] { -7, 7 })
            {
                c.Rod(Brass, 1.3f, 1.1f, 0, new(side * 27, -27, 0), new(side * 29, -1, z));
                // The brace ends at x = 22, y = -20 and z = 4.9, where the rails of the hammock
                // begin at z = 5. Move one and the other must follow.
                c.Bend(Brass.Lit(-0.1f), 0.8f, 0.8f, 0, new(side * 27, -27, 0), new(side * 25, -23, z * 0.4f), new(side * 22, -20, z * 0.7f));
            }
            c.Ball(Brass, new(side * 27, -28.4f, 0), 2.3f);
            // The runner is lowest in the middle, and its ends at z = 13 and -13 rise by 2.8, so
            // the cradle tips to the front and back, not sideways.
            c.Bend(Walnut.Lit(0.1f), 1.5f, 1.5f, 0, new(side * 29, -3.6f, -13), new(side * 29, -1.2f, -6), new(side * 29, -0.8f, 0), new(side * 29, -1.2f, 6), new(side * 29, -3.6f, 13));            // on these it rocks
        }
        // The rails sag from -20 at the ends to -12.6 in the middle. Socket follows a similar
        // curve a little higher, which keeps the dishes on the rails.
        foreach (var z in new[] { -5, 5 })
            c.Bend(Brass, 0.9f, 0.9f, 0, new(-22, -20, z), new(-12, -14.4f, z * 0.86f), new(0, -12.6f, z * 0.86f), new(12, -14.4f, z * 0.86f), new(22, -20, z));
        for (var i = 0; i < Sockets.Length; i++)
        {
            // The dish is set one unit lower than the socket and its floor is one unit thick, so
            // the top of the floor lies just at the height that Socket gives.
            var at = Socket(i);
            using (c.At(at.X, at.Y + 1, 0))
                c.Turned(Brass.Lit(0.06f), "M0 0L3.6 0L4.7 -2L4.1 -2L3.6 -1L0 -1Z", 0.3f);
            c.Rod(Brass, 0.4f, 0.4f, 0, new(at.X, at.Y + 1, 4.4f), new(at.X, at.Y + 4.4f, 5.8f));
            // The badge comes from Sockets, so the order of that array decides which sense is
            // shown under which glass.
            c.Badge(Sockets[i], new(at.X, at.Y + 7.4f, 6), 4);
        }
    });

    /// <summary>What it is for shows in the bar.</summary>
    public static Sculpture CradleWithGlasses { get; } = new(c =>
    {
        // Cradle is declared above this property. Static initialisers run from top to bottom, so
        // it is set whenever this builder runs; keep that order.
        c.Put(Cradle);
        for (var i = 0; i < Sockets.Length; i++)
        {
            var at = Socket(i);
            // The place is the origin of the frame, so the glass shrinks towards the point on
            // which it stands and does not lift off its dish.
            using (c.At(at.X, at.Y, 0, scale: 0.94f))
                c.Put(LabGlass.EmptyGlass);
        }
    });

    /// <summary>Where a glass stands.</summary>
    public static Vector3 Socket(int number)
    {
        // Number 2 is the middle, and numbers run from 0 to 4 without a check. Number 0 gives x =
        // -18.8 and y = about -18.4, number 2 gives 0 and -14: the outer glasses hang higher. With
        // more sockets, both the 2 and the frame of the cradle must change.
        var x = (number - 2) * 9.4f;
        return new(x, -14 - x * x * 0.0125f, 0);
    }

    /// <summary>It was in the room when something went off.</summary>
    public static Sculpture Notebook { get; } = new(c =>
    {
        // The book is drawn round its middle. Its covers reach 10.8 up and down, so a lift of 11
        // sets it just above the ground; the frame lasts to the end of the builder.
        using var up = c.At(0, -11, 0);
        var cover = new Material(Petrol, Grain.Leather, 1, 0.6f, 0.2f);
        c.Block(Paper.Lit(0.08f), new(0.4f, 0, 0), new(14.6f, 20, 2.6f), 0.2f);
        c.Cut(cover.Lit(-0.2f), "M-8 -10.8L8 -10.8L8 10.8L-8 10.8Z", 0.5f);
        // The front cover has a bitten corner at the upper right, where the back cover is whole,
        // so the paper shows through.
        using (c.At(0, 0, 1.6f))
            c.Cut(cover, "M-8 -10.8L3.4 -10.8L3.8 -9.4L5 -9L5.4 -7.4L7 -6.8L6.8 -5.4L8 -4.6L8 10.8L-8 10.8Z", 0.9f, 0.3f);
        // These blots of soot follow the ragged edge of the cover by hand. If its outline changes,
        // they must move with it.
        foreach (var (x, y, size) in new[] { (3.6f, -10.2f, 0.9f), (4.9f, -8.9f, 1), (6.2f, -7, 1), (7.2f, -5.4f, 0.9f) })
            c.Ball(Soot, new(x, y, 1.7f), new Vector3(size, size, 0.7f));
        c.Rod(cover.Lit(-0.3f), 0.5f, 0.5f, 0, new(-6.2f, -10.6f, 2), new(-6.2f, 10.6f, 2));
        c.Block(Paper.Lit(0.1f), new(0.8f, 1.4f, 2.1f), new(9, 7, 0.4f), 0.3f);
        c.Ring(Soot, new(-1.2f, 1.2f, 2.4f), 1.7f, 0.36f);                                 // goggles: it is his
        c.Ring(Soot, new(2.8f, 1.2f, 2.4f), 1.7f, 0.36f);
        c.Rod(Soot, 0.3f, 0.3f, 0, new(0.5f, 1, 2.4f), new(1.1f, 1, 2.4f));
        // A pencil beside the book: the next rod carries on from its end at y = 7 and narrows from
        // 0.7 to 0.1, so its point is down.
        c.Rod(Glaze(Raspberry), 0.7f, 0.7f, 0, new(8.6f, -6, 1), new(8.6f, 7, 1));
        c.Rod(Paper, 0.7f, 0.1f, 0, new(8.6f, 7, 1), new(8.6f, 9.2f, 1));
    });

    /// <summary>Its tag is a tiny tongue.</summary>
    public static Sculpture CabinetKey { get; } = new(c =>
    {
        c.Ring(Brass, new(0, -10.6f, 0), 2.4f, 0.75f);
        c.Ball(Brass, new(0, -7.4f, 0), new Vector3(1.3f, 0.7f, 1.3f));
        c.Rod(Brass, 0.8f, 0.7f, 0, new(0, -8, 0), new(0, -0.6f, 0));
        // The two bits differ in length, 2.8 and 2.2, and both start inside the shaft, which
        // leaves no gap.
        c.Block(Brass, new(1.8f, -1.3f, 0), new(2.8f, 1.4f, 0.9f), 0.3f);
        c.Block(Brass, new(1.5f, -3.7f, 0), new(2.2f, 1.5f, 0.9f), 0.3f);
        // The string starts at the ring and ends at y = -7, a little inside the tongue, whose top
        // is at -7.4.
        c.Bend(new(new(236, 220, 180), Grain.Cloth), 0.24f, 0.24f, 0, new(-2, -10, 0.6f), new(-4, -9, 1), new(-4.8f, -7, 0.8f));
        c.Ball(Glaze(new(232, 84, 96)), new(-4.8f, -4.8f, 0.8f), new Vector3(1.7f, 2.6f, 0.7f));
        // The groove lies at z = 1.5, which is the front of the tongue: its middle at 0.8 and half
        // its depth of 0.7.
        c.Rod(Glaze(new(176, 44, 60)), 0.18f, 0.14f, 0, new(-4.8f, -6.6f, 1.5f), new(-4.8f, -4, 1.5f));
    });

    /// <summary>For stirring: pink glass, round at both ends.</summary>
    public static Sculpture Rod { get; } = new(c =>
    {
        // The lower end is at -1.2 and the radius is 1.1, so the rounded tip stays 0.1 above the
        // ground.
        c.Rod(new(new(240, 84, 136), Grain.None, 1, 0, 1) { Clear = 0.16f }, 1.1f, 1.1f, 0, new(0, -1.2f, 0), new(0, -22, 0));
        c.Rod(Glaze(new(250, 236, 240)), 0.24f, 0.24f, 0, new(-0.5f, -3, 0.9f), new(-0.5f, -20, 0.9f));
    });

    /// <summary>A prize, or bought as one. Inspector says: a prize.</summary>
    public static Sculpture Cup { get; } = new(Silverware);

    /// <summary>Four layers of crystals, and cold.</summary>
    public static Sculpture ColdSalts { get; } = new(c => Salts(c, isWarm: false));

    /// <summary>
    /// The same cup and the same draws of the dice as ColdSalts; steam takes the place of the
    /// frost.
    /// </summary>
    public static Sculpture WarmSalts { get; } = new(c => Salts(c, isWarm: true));

    public static Sculpture Matches { get; } = new(c =>
    {
        // The tray reaches to x = 7.6 and the sleeve only to 3.1, so the box stands open to the
        // right and the matches show.
        c.Block(Paper.Lit(0.06f), new(2.6f, -1.6f, 0), new(10, 2.5f, 6), 0.2f);
        for (var i = 0; i < 5; i++)
        {
            // Five matches lie 1.1 apart; taking off 2.2 centres them, from z = -2.2 to 2.2.
            c.Rod(Oak.Lit(0.4f), 0.32f, 0.32f, 0, new(3, -3.2f, i * 1.1f - 2.2f), new(7, -3.2f, i * 1.1f - 2.2f));
            c.Ball(Glaze(Raspberry), new(7.1f, -3.2f, i * 1.1f - 2.2f), new Vector3(0.7f, 0.55f, 0.55f));
        }
        c.Block(Glaze(Petrol.Lit(0.14f)), new(-1.6f, -1.9f, 0), new(9.4f, 3.6f, 7), 0.3f);
        c.Block(Soot, new(-1.6f, -1.9f, 3.5f), new(8.6f, 2, 0.3f), 0.1f);
        // The flame is made to face the viewer, so the frame is tipped by -90 to lay it flat on
        // the top of the sleeve, which is at -3.7.
        using (c.At(-1.6f, -3.8f, 0, 0, -90))
            c.Flame(new(0, 0, 0.1f), 2.3f);
    });

    public static Sculpture Chillies { get; } = new(c =>
    {
        // The outer two roll apart by 24 and -22 degrees, and the one with x = 0 comes forward by
        // 1.4, so it hangs in front of them. Its tip, 14.6 below the knot at -15, almost meets the
        // ground.
        foreach (var (x, turn, length) in new[] { (-3.4f, 24f, 0.9f), (3.4f, -22, 0.92f), (0, 2, 1) })
            using (c.At(x * 0.3f, -15, x == 0 ? 1.4f : 0, roll: turn, scale: length))
            {
                c.Bend(Glass(new(226, 40, 36)), 2, 0.24f, 0, new(0, 2, 0), new(0, 7, 0), new(0.6f, 11.6f, 0), new(2, 14.6f, 0));
                c.Ball(Green, new(0, 0.6f, 0), new Vector3(1.9f, 1.1f, 1.9f));
            }
        c.Bend(Green, 0.7f, 0.6f, 0, new(0, -14.6f, 0.6f), new(0, -17.6f, 0.6f), new(1.6f, -19.4f, 0.4f));
        c.Leaf(Green, new(0.4f, -17, 1), 5, roll: 70);
    });

    /// <summary>Lamp spirit, in a violet bottle.</summary>
    public static Sculpture Spirit { get; } = new(c =>
    {
        Bottle(c, Glass(new(128, 74, 190)), Cork);
        // The radius 5.4 clears the body of the bottle, which stays under 4.9, and the flame at z
        // = 5.5 lies just on the paper. All who use Bottle with this label rely on these numbers.
        c.Label(5.4f, -2.8f, -10);
        c.Flame(new(0, -6.2f, 5.5f), 2.6f);
    });

    /// <summary>Tea, in something with lines on it.</summary>
    public static Sculpture TeaGlass { get; } = new(c =>
    {
        // The tea has radius 4.4 in a glass of 5 and ends at -7 under a rim at -11, so it touches
        // neither the outside nor the top.
        c.Turned(Glaze(new(178, 92, 34)), "M0 -0.6L4.4 -0.6L4.4 -7L0 -7Z", 0.3f);
        c.Turned(LabGlass.Clear, "M0 0L5 0L5 -11L0 -11Z", 0.4f);
        c.Hoop(LabGlass.Clear with { Clear = 0.3f }, -11, 4.9f, 0.3f);
        // Even lines are long and odd ones short, 1.8 apart, at z = 5.1 so that they lie on the
        // outside of the glass.
        for (var i = 0; i < 5; i++)
            c.Rod(Glaze(Cream), 0.16f, 0.16f, 0, new(-1.4f, -1.8f - i * 1.8f, 5.1f), new(i % 2 == 0 ? 1.4f : 0.2f, -1.8f - i * 1.8f, 5.1f));
        c.Rod(Silver, 0.3f, 0.3f, 0, new(0, -6, 0), new(4, -16, -1));
    });

    /// <summary>
    /// Popper puts this one in again at a smaller scale, so a change of shape shows there too.
    /// </summary>
    public static Sculpture Lid { get; } = new(PanLid);

    /// <summary>Brown with seven years of tea.</summary>
    public static Sculpture Strainer { get; } = new(c => Sieve(c, withHandle: true));

    /// <summary>Open at both ends.</summary>
    public static Sculpture LampGlass { get; } = new(Chimney);

    /// <summary>The glass with a floor.</summary>
    public static Sculpture HalfPopper { get; } = new(c =>
    {
        Sieve(c, withHandle: true);
        // Opened after the sieve, so it lifts the glass alone. At -1.6 the basket is wider than
        // the glass, whose foot has radius 3.6, and its rim at -3.6 holds it.
        using var on = c.At(0, -1.6f, 0);
        Chimney(c);
    });

    /// <summary>Lamp glass, strainer and lid: nobody would guess.</summary>
    public static Sculpture Popper { get; } = new(c =>
    {
        c.Put(HalfPopper);
        // The glass of HalfPopper ends at -1.6 - 21 = -22.6, so the lid at -22.4 overlaps it by
        // 0.2. Scaled, its radius is about 5.2, enough to cover the opening of 3.2.
        using var on = c.At(0, -22.4f, 0, scale: 0.62f);
        c.Put(Lid);
    });

    /// <summary>A tiny sack, tied with string.</summary>
    public static Sculpture Corn { get; } = new(c =>
    {
        var jute = new Material(new(184, 132, 78), Grain.Cloth, 1.8f);
        // Sack and collar are two pieces that meet at -10.6 with the same neck, 2.2 by 2; the
        // string goes round that seam and hides it. Keep the three heights equal.
        c.Garment(jute, 0.5f, 0, (new(0, -10.6f, 0), 2.2f, 2), (new(0, -8.6f, 0), 4.6f, 4), (new(0, -4, 0), 5.6f, 5), (new(0, -0.6f, 0), 4.6f, 4.2f));
        c.Garment(jute.Lit(0.06f), 0.8f, 0, (new(0, -13.6f, 0), 4, 3.6f), (new(0, -10.6f, 0), 2.2f, 2));
        c.Hoop(Glaze(Raspberry), -10.6f, 2.2f, 0.5f);
        var corn = Glaze(new(246, 186, 48));
        // The first three grains look out of the mouth of the sack, the other three lie on the
        // ground in front.
        foreach (var (x, y, z) in new[] { (-1.6f, -13.8f, 1.2f), (1.2f, -14, 1.6f), (0, -14.8f, 0), (-6, -0.8f, 4), (6.4f, -0.8f, 3), (4.4f, -0.8f, 5.4f) })
            c.Ball(corn, new(x, y, z), new Vector3(1.2f, 1, 1));
        using var cob = c.At(0, -4.8f, 5.1f);
        c.Ball(corn, default, new Vector3(1.5f, 2.5f, 0.7f));
        foreach (var side in new[] { -1, 1 })
            c.Leaf(Green, new(side * 0.6f, 3, 0.3f), 4, roll: side * 34);
    });

    /// <summary>Still warm.</summary>
    public static Sculpture Popcorn { get; } = new(c =>
    {
        using (c.At(0, 0, 0))
            for (var i = 0; i < 12; i++)
            {
                // Twelve stripes in two colours stand in a ring that widens from 4.2 to 6 towards
                // the top. An even count is needed, or two of one colour would meet.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                c.Rod(i % 2 == 0 ? Glaze(new(214, 46, 52)) : Glaze(new(236, 228, 212)), 1.5f, 1.9f, i == 0 ? 0 : 0.1f,
                    new(sin * 4.2f, -1.4f, cos * 3.6f), new(sin * 6, -13, cos * 5));
            }
        c.Turned(Glaze(new(236, 228, 212)), "M0 0L4.6 0L6 -12L0 -12Z", 0.4f);
        var dice = new Dice(new SKRect(1, 3, 9, 4));
        for (var i = 0; i < 30; i++)
        {
            // The square root spreads the corn evenly over the round opening: a draw of 0.25 gives
            // half the radius, and half the radius holds a quarter of the area. Without it the
            // corn would crowd in the middle.
            var (turn, far) = (dice.Between(0, MathF.Tau), MathF.Sqrt(dice.Between(0, 1)) * 5.8f);
            // Corn near the middle lies higher, by up to 5.8 * 0.7 = 4.06, which makes a heap. The
            // dice are thrown in the order turn, distance, height; one more throw shifts all that
            // follow.
            Popped(c, new(MathF.Sin(turn) * far, -13.4f - (5.8f - far) * 0.7f - dice.Between(0, 1.2f), MathF.Cos(turn) * far * 0.86f), 1.5f);
        }
        Popped(c, new(8.4f, -1, 4), 1.3f);
    });

    /// <summary>One popped corn.</summary>
    public static void Popped(Clay c, Vector3 at, float size)
    {
        var white = new Material(new(238, 226, 196), Grain.None, 1, 0, 0.1f);
        // Offsets, radii and the join are multiples of size, so a corn keeps its shape at any
        // size. The three lobes melt into this core; the yellow spot is added without a join and
        // stays sharp.
        c.Ball(white, at, size * 0.74f);
        foreach (var (x, y, z) in new[] { (0.6f, -0.3f, 0.3f), (-0.6f, -0.2f, 0.4f), (0, 0.5f, 0.5f) })
            c.Ball(white, at + new Vector3(x, y, z) * size, size * 0.52f, join: size * 0.1f);
        c.Ball(Glaze(new(226, 162, 62)), at + new Vector3(0, 0, size * 0.8f), size * 0.26f);
    }

    /// <summary>Secret: an eye crossed out twice. A leaf of lettuce looks out.</summary>
    public static Sculpture File { get; } = new(c =>
    {
        using var up = c.At(0, -11, 0);
        var card = new Material(new(214, 168, 104), Grain.Paper);
        // The tab rises from -11 to -13.4 on the left. From here the layers go forward in z: card,
        // lettuce and papers, then the front cover at 2.2, so each one hides part of the last.
        c.Cut(card.Lit(-0.16f), "M-15 11L15 11L15 -11L2 -11L0.6 -13.4L-9.6 -13.4L-11 -11L-15 -11Z", 0.8f, 0.3f);
        foreach (var (x, y) in new[] { (-10f, -11.6f), (-4, -12.6f), (4.6f, -12.2f), (10, -11.4f) })
            c.Ball(Green.Lit(x * 0.01f), new(x, y + 1, 1), new Vector3(3.6f, 2.2f, 0.7f));
        c.Block(Paper.Lit(0.12f), new(3.4f, -1, 1), new(25, 21.4f, 0.5f), 0.2f);
        c.Block(Paper, new(1, 0, 1.5f), new(28.6f, 20, 0.5f), 0.2f);
        using (c.At(0, 1.6f, 2.2f))
        {
            c.Block(card, default, new(30, 21, 0.9f), 0.4f);
            c.Sign(Sense.Eye, new(0, -0.6f, 0.8f), 5.6f);
            // The sign changes both ends in x but not in y, so the two strokes mirror each other
            // and cross over the eye.
            foreach (var side in new[] { -1, 1 })
                c.Rod(Glaze(new(206, 36, 44)), 0.8f, 0.8f, 0, new(side * -8, -6.4f, 2.4f), new(side * 8, 6.4f, 2.4f));
            c.Blush(card, new(120, 70, 30, 110), new(11, 8, 0.4f), 4);
        }
        foreach (var (x, y) in new[] { (13f, 10.6f), (10, 11.4f), (15.4f, 8), (-12, 11) })
            c.Ball(Crust, new(x, y, 3.6f), 0.7f);
    });

    /// <summary>A strip of paper from the computer, with three level scales.</summary>
    public static Sculpture Recipe { get; } = new(c =>
    {
        using var up = c.At(0, -11, 0);
        c.Cut(Paper.Lit(0.1f), "M-6 11L6 11L6 -10L5 -11L4 -10L3 -11L2 -10L1 -11L0 -10L-1 -11L-2 -10L-3 -11L-4 -10L-5 -11L-6 -10Z", 0.5f, 0.1f);
        // One row for each scale, at y = -4.8, 1.2 and 7.2. A fourth would start at 13.2, below
        // the paper, which ends at 11.
        foreach (var (i, (one, others)) in SaltScales.Index())
        {
            var y = -4.8f + i * 6;
            c.Ball(Glaze(one.Colour()), new(-3, y - 1.4f, 0.5f), new Vector3(1.4f, 1.6f, 0.5f));
            // Draws two grains on the right, so each entry of SaltScales needs at least two
            // others; a third would not be shown. The first row is one large Lavender against two
            // smaller Pine.
            for (var other = 0; other < 2; other++)
                c.Ball(Glaze(others[other].Colour()), new(1.6f + other * 2.4f, y - 1.2f, 0.5f), new Vector3(1.1f, 1.3f, 0.5f));
            c.Rod(Soot, 0.26f, 0.26f, 0, new(-4.6f, y + 0.5f, 0.7f), new(5, y + 0.5f, 0.7f));
            c.Rod(Soot, 0.4f, 0.7f, 0, new(0, y + 0.6f, 0.6f), new(0, y + 2, 0.6f));
        }
    });

    public static Sculpture Soda { get; } = new(c =>
    {
        c.Turned(Glaze(new(70, 130, 206)), "M0 0L5.4 0L5.4 -12L0 -12Z", 0.4f);
        c.Wrap(Glaze(Cream), -9.6f, -2.4f);
        c.Hoop(Silver, -12, 5.5f, 0.5f);
        c.Ball(Glaze(new(232, 232, 228)) with { Gloss = 0 }, new(0, -12, 0), new Vector3(5, 2.4f, 5));
        c.Rod(Silver, 0.5f, 0.5f, 0, new(1.4f, -12, 0), new(4.4f, -19, 0));
        c.Ball(Silver, new(4.9f, -20.2f, 0), new Vector3(1, 1.7f, 0.5f));
        // With size 2.6 the cake reaches from -3.4 to about -8.4 and so keeps inside the cream
        // band, which runs from -2.4 to -9.6.
        c.Cupcake(new(0, -3.4f, 5.8f), 2.6f);
    });

    public static Sculpture Vinegar { get; } = new(c =>
    {
        Bottle(c, Glass(new(142, 72, 34)), Glaze(new(206, 60, 48)));
        c.Label(5.4f, -2.8f, -10);
        using var lemon = c.At(0, -6.2f, 5.5f, roll: -20);                                   // a face that has tasted it
        c.Ball(Glaze(new(240, 204, 66)), default, new Vector3(2.7f, 2.2f, 0.6f));
        // Each eye is a bent stroke whose corner points to the nose, squeezed shut; the mouth goes
        // up and down in a zigzag.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Soot, 0.2f, 0.2f, 0, new(side * 1.5f, -1, 0.6f), new(side * 0.6f, -0.5f, 0.7f), new(side * 1.5f, -0.1f, 0.6f));
        c.Bend(Soot, 0.2f, 0.2f, 0, new(-1, 1.1f, 0.6f), new(-0.4f, 0.7f, 0.6f), new(0.2f, 1.1f, 0.6f), new(0.9f, 0.7f, 0.6f));
    });

    /// <summary>Flat, and pale green even in the dark.</summary>
    public static Sculpture GlowPowder { get; } = new(c =>
    {
        // One glowing material for the powder and for the sign on the lid, so that both shine
        // alike.
        var light = new Material(new(164, 240, 150), Grain.Stone, 1, 0.4f) { Glow = 0.7f };
        c.Turned(Silver.Lit(-0.1f), "M0 0L7 0L7 -3.6L0 -3.6Z", 0.4f);
        c.Turned(light, "M0 -3L6.3 -3L5 -4.3L0 -4.9Z", 0.3f);
        // From here to the end all is drawn in the frame of the lid, which leans behind the tin.
        // The inner frame tips by -90 more, so that the sign lies on the flat face of the lid at
        // -1.4.
        using var lid = c.At(4.4f, -4.6f, -4.6f, 12, 62);
        c.Turned(Silver, "M0 0L7.3 0L7.3 -1.4L0 -1.4Z", 0.4f);
        using (c.At(0, -1.5f, 0, 0, -90))
        {
            c.Ring(light, default, 4.6f, 0.4f);
            c.Rod(light, 0.5f, 0.4f, 0, default, new(0, -3.2f, 0));
            c.Rod(light, 0.5f, 0.4f, 0, default, new(2, 1, 0));
        }
    });

    public static Sculpture Bulb { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L1.8 0L2.6 -1.4L2.6 -5L0 -5Z", 0.3f);
        for (var i = 0; i < 3; i++)
            c.Hoop(Brass.Lit(0.1f), -1.7f - i * 1.2f, 2.6f, 0.4f);
        // The wire starts and ends at y = -5, the top of the brass, and so seems to come out of
        // it; its highest points stay well inside the glass.
        c.Bend(Glaze(new(230, 120, 40)), 0.26f, 0.26f, 0, new(-1.2f, -5, 0), new(-1.6f, -11, 0), new(-0.8f, -12.6f, 0), new(0, -11, 0), new(0.8f, -12.6f, 0), new(1.6f, -11, 0), new(1.2f, -5, 0));
        c.Turned(new Material(new(255, 240, 186), Grain.None, 1, 0, 0.8f) { Clear = 0.14f }, "M0 -4.8L2.5 -4.8C3 -7.6 7 -9 7 -13.4C7 -17.8 3.6 -20.2 0 -20.2Z", 0.3f);
    });

    /// <summary>Thick in the middle, with a thin rim that fits the sun lamp.</summary>
    public static Sculpture Lens { get; } = new Sculpture(c =>
    {
        // The rim reaches 7.4 + 0.7 = 8.1 from the middle, so this lift leaves it 0.5 above the
        // ground.
        using var up = c.At(0, -8.6f, 0);
        c.Ring(Brass, default, 7.4f, 0.7f);
        c.Ball(new(new(166, 214, 240), Grain.None, 1, 0, 1) { Clear = 0.4f }, default, new Vector3(7, 7, 3.4f));
        // The streak of light has z near 2.6, because it must follow the bulge of the glass: at x
        // = -4.4 the surface is there, and not at the full 3.4.
        c.Bend(Glaze(new(236, 238, 236)), 0.5f, 0.3f, 0, new(-4.4f, 0, 2.7f), new(-3.6f, -3, 2.6f), new(-1.2f, -4.6f, 2.5f));
    }).Seen(-52, 10);

    /// <summary>A wax cylinder. Its label says who sings, and when.</summary>
    public static Sculpture Cylinder { get; } = WaxCylinder(c =>
    {
        // Bird and dial share the width: the bird takes about -4.9 to 1, the dial 1.5 to 4.9, so
        // both stay within the 5 units that WaxCylinder allows.
        c.Cockerel(new(-2, 0, 0), 2.7f);
        c.Dial(new(3.2f, -0.8f, 0.2f), 1.7f, Glaze(new(206, 60, 48)), 0.5f, 0);
    });

    /// <param name="label">What is drawn on its label, 5 units to each side.</param>
    public static Sculpture WaxCylinder(Action<Clay> label, SKColor? wax = null) => new(c =>
    {
        // Without a colour the wax is brown; the hollow and the rings are shades of the same
        // material, so they follow any colour that is given.
        var brown = new Material(wax ?? new(132, 78, 50), Grain.None, 1, 0, 0.4f);
        c.Turned(brown, "M0 0L5.8 0L5.8 -13L0 -13Z", 0.5f);
        // The hollow is 2 deep, from the top at -13 to -11. The cutting shape goes on to -14, so
        // no thin skin is left over the opening.
        c.Turned(brown.Lit(-0.3f), "M0 -11L4.2 -11L4.2 -14L0 -14Z", 0.2f, cut: true);
        // Two rings near the foot, at -1.2 and -2.2, and two near the top, at -10.8 and -11.8,
        // which leaves the label free.
        for (var i = 0; i < 4; i++)
            c.Hoop(brown.Lit(0.16f), i < 2 ? -1.2f - i : -10.8f - (i - 2), 5.8f, 0.2f);
        c.Label(6.4f, -2.8f, -10);
        // The origin is the middle of the label, since -6.4 is halfway between -2.8 and -10, and
        // it lies just in front of the paper. The frame closes after the label is drawn.
        using (c.At(0, -6.4f, 6.6f))
            label(c);
    });

    /// <summary>The only one without a skull.</summary>
    public static Sculpture Syrup { get; } = new(c =>
    {
        Bottle(c, Glass(Raspberry), Cork);
        c.Label(5.4f, -1.4f, -11.2f);
        c.Ball(Glaze(Raspberry.Lit(-0.3f)), new(0, -5.4f, 5.3f), new Vector3(2.7f, 2.9f, 0.7f));
        // Rows of 3, 4, 3 and 2 drops make the berry. Each row is centred: four drops lie at
        // -2.25, -0.75, 0.75 and 2.25. The 2f matters, as whole numbers would push the even rows
        // aside.
        foreach (var (y, count) in new[] { (-7.4f, 3), (-6, 4), (-4.6f, 3), (-3.3f, 2) })
            for (var i = 0; i < count; i++)
                c.Ball(Glaze(Raspberry.Lit(i % 2 * 0.12f)), new((i - (count - 1) / 2f) * 1.5f, y, 5.8f), new Vector3(0.95f, 0.9f, 0.7f));
        foreach (var roll in new[] { -80, -30, 30, 80 })
            c.Leaf(Green, new(0, -8.2f, 6.4f), 2, roll: roll);
        foreach (var (x, z) in new[] { (-5.4f, 4.4f), (5.6f, 4) })
            using (c.At(x, 0, z))
            {
                // i / 4 is a whole number on purpose: it gives three layers of four drops, with
                // radius 1.7, 1.2 and 0.7 and each 1.1 higher, so the berry narrows to the top.
                for (var i = 0; i < 12; i++)
                    c.Ball(Glaze(Raspberry.Lit(i % 2 * 0.12f)), new(MathF.Sin(i * 2.1f) * (1.7f - i / 4 * 0.5f), -1 - i / 4 * 1.1f, MathF.Cos(i * 2.1f) * (1.7f - i / 4 * 0.5f)), 0.9f);
                c.Leaf(Green, new(0, -4, 0.4f), 2.4f, roll: x * 12);
            }
    });

    public static Sculpture SkullBottle(SKColor colour) => new(c =>
    {
        Bottle(c, Glass(colour), Cork);
        c.Label(5.4f, -2.8f, -10);
        // Same label and same z as on the bottle of spirit, so the skull sits in the middle of the
        // paper.
        c.Skull(new(0, -6.4f, 5.5f), 2.7f);
    });

    /// <summary>A siphon, with a skull among bubbles.</summary>
    public static Sculpture SodaWater { get; } = new(c =>
    {
        c.Turned(Glass(new(116, 196, 214)), "M0 0L5 0C5.8 -2 5.8 -10 5 -13C4 -15.4 2.2 -16 2.2 -17.4L0 -17.4Z", 0.4f);
        c.Turned(Silver, "M0 -17L2.6 -17L2.2 -21L0 -21Z", 0.4f);
        c.Bend(Silver, 0.8f, 0.6f, 0, new(0, -19.4f, 0), new(4.4f, -20, 0), new(5.6f, -17.4f, 0));
        c.Bend(Silver, 0.6f, 0.7f, 0, new(0, -20.6f, 0), new(-3, -21.8f, 0), new(-5.6f, -19.6f, 0));
        c.Skull(new(0, -6.4f, 5.6f), 2);
        // Bubbles further from the middle are set back by a tenth of x, to follow the round glass.
        // The places are chosen by hand to go round the skull.
        foreach (var (x, y, size) in new[] { (-3.8f, -11, 0.7f), (-3.6f, -3.6f, 0.9f), (3.8f, -4.4f, 0.7f), (3.4f, -11.6f, 0.9f), (0.4f, -11.4f, 1.1f), (-1.4f, -14, 0.7f), (1.8f, -13.2f, 0.8f), (-2.2f, -9.4f, 0.8f), (2.6f, -9, 0.7f), (-1.8f, -2, 0.8f), (1.6f, -2.2f, 1) })
            c.Ball(Glaze(new(224, 236, 236)), new(x, y, 4.3f - MathF.Abs(x) * 0.1f), size);
    });

    public static Sculpture Knife { get; } = new(c =>
    {
        // The blade starts at -9, inside the brass collar from -8.4 to -9.8, which hides where it
        // meets the handle.
        c.Cut(Silver, "M-1 -9L1.3 -9L1.3 -17C1 -20 0 -21.4 -1 -22.4Z", 0.5f, 0.12f);
        c.Turned(Brass, "M0 -8.4L1.5 -8.4L1.5 -9.8L0 -9.8Z", 0.2f);
        c.Turned(Glaze(new(84, 160, 74)), "M0 0L1.2 0C2 -1 1.9 -4 1.4 -6L1.5 -8.6L0 -8.6Z", 0.3f);
        foreach (var y in new[] { -2.2f, -5.8f })
            c.Ball(Brass, new(0, y, 1.4f), 0.4f);
    });

    /// <summary>All five in one bulb. It is met again on the mountain.</summary>
    public static Sculpture MixedBase => WakingDrops.Raspberry;

    /// <summary>For two-handed eaters.</summary>
    public static Sculpture Fork { get; } = new(c =>
    {
        c.Rod(Silver, 0.9f, 0.7f, 0, new(0, 0, 0), new(0, -16, 0));
        c.Block(Silver, new(0, -17.4f, 0), new(5.4f, 3, 1.2f), 0.6f);
        // Subtracting 2.1 centres the three prongs. They start at -18, inside the block that ends
        // at -18.9, so no gap shows.
        for (var i = 0; i < 3; i++)
            c.Rod(Silver, 0.6f, 0.4f, 0, new(i * 2.1f - 2.1f, -18, 0), new(i * 2.1f - 2.1f, -25, 0));
    });

    /// <summary>For drinks, and for very light rain.</summary>
    public static Sculpture PaperUmbrella { get; } = new(c =>
    {
        c.Rod(Oak.Lit(0.3f), 0.32f, 0.3f, 0, new(0, 0, 0), new(0, -15.4f, 0));
        for (var i = 0; i < 12; i++)
            using (c.At(0, -14.6f, 0, i * 30))
            using (c.At(0, 0, 0, 0, 66))
                c.Cut(i % 2 == 0 ? Glaze(new(236, 92, 80)) : Glaze(new(244, 204, 120)), "M0 0L-2.3 8.4L2.3 8.4Z", 0.4f, 0.1f);
        c.Ball(Glaze(new(84, 160, 150)), new(0, -15.2f, 0), new Vector3(0.9f, 0.8f, 0.9f));
    });

    public static Sculpture BowTie { get; } = new(c =>
    {
        var silk = new Material(new(214, 40, 52), Grain.Cloth, 1, 0.5f, 0.2f);
        using var up = c.At(0, -4.4f, 0);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(silk, new(side * 5, 0, 0), new Vector3(4.6f, 4.2f, 1.9f));
            c.Ball(silk, new(side * 2, 0, 0), new Vector3(3, 1.9f, 1.5f), join: 1.4f);
            // The dots are mirrored with the loop, and z falls from 1.7 to about 1.36 as x grows,
            // to stay on the curve of the silk.
            foreach (var (x, y) in new[] { (4.4f, -1.8f), (6.8f, 0.2f), (4.6f, 2) })
                c.Ball(Glaze(new(240, 226, 206)), new(side * x, y, 1.7f - (x - 4.4f) * 0.14f), 0.6f);
        }
        c.Ball(silk.Lit(0.08f), new(0, 0, 1), new Vector3(1.5f, 1.9f, 1.5f));
    });

    /// <summary>Inspector in his dotted bow tie. It sits below his chin, clear of his teeth.</summary>
    /// <param name="with">What he holds.</param>
    public static Sculpture OnDuty(RatPose pose, Action<Clay>? with = null) => Animals.InspectorIn(pose with { HasTie = false }, c =>
    {
        // The roll is the outer frame, so the tie swings with the body and not about itself.
        // HasTie is off in the pose, or he would wear two. BowTie lifts itself by 4.4, scaled to
        // 2.64, so its knot is at about -18.
        using (c.At(0, 0, 0, roll: pose.Swing))
        using (c.At(0, -15.4f, 6.6f, scale: 0.6f))
            c.Put(BowTie);
        // Called after both frames are closed: what he holds does not inherit the roll or the
        // scale of the tie. Null means empty hands.
        with?.Invoke(c);
    });

    /// <summary>
    /// Foot at 0, neck up to -18. The stopper starts at -17, one unit inside the neck, so it looks
    /// pushed in. Labels and emblems are set to the width of this body; a wider one would swallow
    /// them.
    /// </summary>
    private static void Bottle(Clay c, Material glass, Material stopper)
    {
        c.Turned(glass, "M0 0L4.4 0C4.9 -1 4.9 -10 4.6 -11.4C4 -13.6 1.9 -13.6 1.8 -15.4L1.8 -18L0 -18Z", 0.4f);
        c.Hoop(glass.Lit(0.1f), -17.6f, 1.9f, 0.5f);
        c.Turned(stopper, "M0 -17L1.5 -17L2 -20.6L0 -20.6Z", 0.4f);
        c.Rod(Glaze(new(238, 236, 230)), 0.24f, 0.2f, 0, new(-4, -10.6f, 2.4f), new(-4.1f, -4, 2.4f));
    }

    /// <summary>
    /// The hollow is cut out of the bowl before rim, handles and paw are added, so that it cannot
    /// bite into them. Its shape goes one unit above the rim to open the top, and leaves a floor
    /// 1.4 thick.
    /// </summary>
    private static void Silverware(Clay c)
    {
        c.Turned(Silver, "M0 0L4.4 0L4 -1.2L1.2 -2.4L0.9 -5L2.4 -6.4L0 -6.4Z", 0.3f);
        c.Turned(Silver, "M0 -6L2.6 -6C5 -7.4 5.6 -10 5.8 -15L0 -15Z", 0.4f);
        c.Turned(Silver.Lit(-0.34f), "M0 -7.4L2.4 -7.4C4.4 -8.6 4.9 -11 5.1 -16L0 -16Z", 0.2f, cut: true);
        c.Hoop(Silver.Lit(0.1f), -15, 5.6f, 0.42f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Silver, 0.6f, 0.5f, 0, new(side * 5.4f, -13.4f, 0), new(side * 9, -13.4f, 0), new(side * 8.4f, -9.4f, 0), new(side * 4.4f, -8.4f, 0));
        c.Paw(Glaze(Raspberry), new(0, -11, 5.7f), 2.3f);
    }

    private static void Salts(Clay c, bool isWarm)
    {
        Silverware(c);
        // Made anew at each call from the same rectangle, for the warm cup as for the cold one, so
        // both throw in the same order.
        var dice = new Dice(new SKRect(4, 1, 3, 2));
        for (var i = 0; i < 46; i++)
        {
            // The root spreads the crystals evenly over the opening, and 4.9 keeps their middles
            // inside the inner wall of 5.1.
            var (turn, far) = (dice.Between(0, MathF.Tau), MathF.Sqrt(dice.Between(0, 1)) * 4.9f);
            // i % 4 goes through the values of Salt in turn, so the 46 crystals are 12 Lavender,
            // 12 Lemon, 11 Mint and 11 Pine. A fifth salt would not appear until the 4 is changed.
            using (c.At(MathF.Sin(turn) * far, -14.6f - (4.9f - far) * 0.8f, MathF.Cos(turn) * far, dice.Between(0, 90), dice.Between(0, 60)))
                c.Cut(Glaze(((Salt)(i % 4)).Colour()), "M-0.7 0.8L0.7 0.8L0.8 -1.4L0 -2.8L-0.8 -1.4Z", 1.2f, 0.12f);
        }
        // Seven beads go round the front of the rim: the middle one at x = 0 is foremost with z =
        // 5.2, the outer ones at 4.5 to each side go back to 2.5.
        for (var i = 0; !isWarm && i < 7; i++)        // frost
            c.Ball(Glaze(new(226, 240, 248)), new(i * 1.5f - 4.5f, -14.6f + i % 3 * 0.9f, 5.2f - MathF.Abs(i - 3) * 0.9f), 0.8f);
        if (isWarm)
            c.Steam(LabGlass.Vapour(new(214, 240, 208)), new(0, -20, 0), 2, 8, 0.5f);
    }

    private static void PanLid(Clay c)
    {
        c.Turned(Silver.Lit(-0.05f), "M0 0L8.4 0L8 -1.2C5 -3 3 -3.6 0 -3.8Z", 0.3f);
        c.Hoop(Silver.Lit(0.1f), -0.6f, 8.4f, 0.5f);
        // The ends of the grip are sunk into the dome at y = -2.8, so it looks fastened and not
        // laid on.
        c.Bend(Glaze(new(44, 42, 52)), 0.7f, 0.7f, 0, new(-3, -2.8f, 0), new(-2.8f, -6, 0), new(2.8f, -6, 0), new(3, -2.8f, 0));
    }

    private static void Sieve(Clay c, bool withHandle)
    {
        // The frame is at the rim, -3.6, and each wire runs inward and 3.7 down, to meet the
        // others at the bottom. Twelve steps of 30 degrees go once round.
        for (var i = 0; i < 12; i++)        // one sees through
            using (c.At(0, -3.6f, 0, i * 30))
                c.Bend(Silver, 0.2f, 0.2f, 0, new(0, 0, 5.1f), new(0, 2.4f, 3.7f), new(0, 3.7f, 0));
        // The radii follow the curve of the wires, narrower towards the bottom, so the hoops touch
        // them. Change both together.
        foreach (var (y, radius) in new[] { (-2.2f, 4.7f), (-1, 3.5f), (-0.2f, 1.8f) })
            c.Hoop(Silver, y, radius, 0.2f);
        c.Ball(Glaze(new(110, 62, 34)), new(0, -0.6f, 0), new Vector3(1.7f, 0.6f, 1.7f));        // tea of seven years
        c.Hoop(Silver.Lit(0.1f), -3.6f, 5.2f, 0.6f);
        if (!withHandle)
            return;
        c.Bend(Silver.Lit(0.1f), 0.6f, 0.6f, 0, new(5.4f, -3.6f, 0), new(9, -4, 0), new(13, -4.8f, 0));
        c.Ring(Silver.Lit(0.1f), new(14.2f, -5, 0), 1.2f, 0.4f);
    }

    /// <summary>
    /// Height 21 and foot 3.6 are what HalfPopper and Popper count on when they set the glass in
    /// the sieve and the lid on top. The two hoops thicken the rims.
    /// </summary>
    private static void Chimney(Clay c)
    {
        c.Turned(LabGlass.Clear with { Clear = 0.62f }, "M0 0L3.6 0L3.7 -2.4C5.6 -4 5.6 -8 4 -11L3.2 -21L0 -21Z", 0.4f);
        c.Hoop(LabGlass.Clear with { Clear = 0.1f }, -0.4f, 3.6f, 0.4f);
        c.Hoop(LabGlass.Clear with { Clear = 0.1f }, -20.8f, 3.3f, 0.4f);
        c.Bend(Glaze(new(236, 240, 238)), 0.26f, 0.2f, 0, new(-3, -12, 1.6f), new(-4.2f, -8, 1.9f), new(-4.3f, -5, 1.7f));
    }
}
