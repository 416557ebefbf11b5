/*
 * Shapes the small things found on the platform and ties them to the scene's items. PlatformItems
 * hands Item a sculpture for each of them, and a sculpture is a lambda that sets shapes on a Clay,
 * with y growing downwards, so that what stands up has negative y. Both states of the cap go
 * through Hat, and a luggage tag goes through Tag, which makes the card and string and calls back
 * for the sign. The materials are static and shared between the sculptures of a class.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>
    /// The cap goes in chilled; WarmCap is not among these. Where no turn is given, Item's own
    /// default holds.
    /// </summary>
    private void PlatformItems()
    {
        Item(Cap, PlatformFinds.Cap, turn: -8);
        Item(GlassGlobe, PlatformFinds.Globe);
        Item(Roster, PlatformFinds.Roster, turn: 8);
        Item(RedGlass, PlatformFinds.RedGlass);
        Item(GorillaTag, LuggageTags.Gorilla, turn: 12);
        Item(Rasp, PlatformFinds.Rasp, turn: 38);
        Item(DoorKey, PlatformFinds.DoorKey, turn: 36);
        Item(SquareKey, PlatformFinds.SquareKey, turn: 30);
        Item(Ticket, PlatformFinds.Ticket, turn: -10);
    }
}

/// <summary>What is found on the platform.</summary>
internal static class PlatformFinds
{
    /// <summary>
    /// Static initialisers run from top to bottom, so the materials stay above the sculptures: a
    /// lambda that ran during initialisation would otherwise find them unset.
    /// </summary>
    private static readonly Material Blue = Cloth(new(70, 96, 172)), Peak = Glaze(new(42, 44, 74)), Gold = Brass.Lit(0.1f), Frost = new(new(228, 238, 250), Grain.Stone, 1, 0.6f), Iron = new(new(126, 134, 160), Grain.Metal, 1, 0.7f, 0.5f),
        Ink = new(new(48, 46, 80), Grain.None), Sorry = new(new(226, 70, 76), Grain.None);

    /// <summary>Blue, with an M of brass. It comes chilled. 30 wide.</summary>
    public static Sculpture Cap { get; } = new(c => Hat(c, isChilled: true));

    /// <summary>Thawed.</summary>
    public static Sculpture WarmCap { get; } = new(c => Hat(c, isChilled: false));

    private static void Hat(Clay c, bool isChilled)
    {
        // The outline is turned about the upright axis: x is the distance from it, y the height.
        // The crown below starts at -5, inside this band's top at -6, so no gap shows between
        // them.
        c.Turned(Blue.Lit(-0.12f), "M0 0L15.4 0L15.8 -6L0 -6Z", 0.8f);
        c.Hoop(Glaze(new(222, 92, 96)), -3, 15.9f, 0.9f);
        c.Turned(Blue, "M0 -5L16 -6L19.4 -11L17 -13.4L0 -14.4Z", 1.4f);
        // Only the peak is tilted: the frame ends with this statement, and the badge after it is
        // placed upright again.
        using (c.At(0, 0.4f, 12, nod: 30))
            c.Ball(Peak, default, new Vector3(13, 1.4f, 10));
        c.Ball(Gold, new(0, -7, 18.6f), new Vector3(4.4f, 4.2f, 1.4f));
        c.Raise(Peak, "M", new(0, -6.8f, 19.8f), 5, 0.5f);
        if (isChilled)        // snow on its crown, and an icicle or two
        {
            // Thirteen lumps from x -15 to 15, in three heights by turns (-12.8, -13.8, -13.3).
            // The root bends the row around the front: z is about 9.1 at the ends and 16.4 in the
            // middle. At i = 0 it is 110 - 108 = 2, so with more lumps Max would be what keeps the
            // root from going negative.
            for (var i = 0; i < 13; i++)
                c.Ball(Frost, new(i * 2.5f - 15, -12.8f - i * 5 % 3 * 0.5f, 8 + MathF.Sqrt(MathF.Max(0, 110 - (i - 6) * (i - 6) * 3)) * 0.8f), new Vector3(2.2f, 1.5f, 2), i == 0 ? 0 : 0.8f);
            foreach (var (x, low) in new[] { (-12f, -5f), (-9.6f, -7.4f), (11.4f, -6) })
                c.Rod(Frost, 0.9f, 0.2f, 0, new(x, -11.4f, 14.4f), new(x, low, 14.6f));
        }
    }

    /// <summary>Clear as water. 24 across.</summary>
    public static Sculpture Globe { get; } = new(c =>
    {
        // The fitting reaches up to -4 and the glass, 12 in radius about -15, comes down to -3, so
        // the globe sits in its collar.
        c.Turned(Gold, "M0 0L5.4 0L5.4 -2L6.2 -2.4L6.2 -4L0 -4Z", 0.4f);
        c.Ball(Material.Glass.Of(new(196, 222, 246)) with { Clear = 0.6f, Gloss = 1 }, new(0, -15, 0), 12);
        c.Bend(new(new(250, 250, 255), Grain.None), 0.7f, 0.4f, 0, new(-8.4f, -18, 8), new(-6.6f, -22, 7.8f), new(-2.6f, -24.4f, 7));
    });

    /// <summary>Once somebody's plan for the day. Now mostly red.</summary>
    public static Sculpture Roster { get; } = new(c =>
    {
        c.Block(Paper.Lit(0.12f), new(0, -13, 0), new(20, 26, 0.7f), 0.3f);
        c.Block(Steel, new(0, -25, 0.6f), new(8, 3, 1.4f), 0.6f);
        // Two by two: i % 2 picks the column (x -4 or 4), and the whole-number i / 2 the row (y
        // -9.4 or -0.4).
        for (var i = 0; i < 4; i++)
            using (c.At(i % 2 * 8 - 4, i / 2 * 9 - 9.4f, -0.4f, scale: 0.34f))
                c.Put(Engines.Scribbled);
        // Eight wavy lines of nine points each, 2.6 apart, from -21.4 down to -3.2. Adding i to
        // the sine shifts each wave against the last, so they look scrawled and not ruled. At z
        // 1.6 they lie in front of the sheet.
        for (var i = 0; i < 8; i++)
            c.Bend(Sorry, 0.42f, 0.42f, 0, [.. Enumerable.Range(0, 9).Select(at => new Vector3(at * 2.1f - 8.4f, -21.4f + i * 2.6f + MathF.Sin(at * 2.2f + i) * 0.9f, 1.6f))]);
    });

    /// <summary>Whoever looks through it sees no red.</summary>
    public static Sculpture RedGlass { get; } = new(c =>
    {
        c.Ring(Iron, new(0, -9, 0), 8.4f, 0.8f);
        c.Bend(Iron, 0.9f, 0.9f, 0, new(-6, -4, -2.4f), new(0, -8, -2.4f), new(6, -14, -2.4f));             // seen through it: the clip that holds it
        c.Ball(new(new(244, 58, 74), Grain.None, 1, 0, 1) { Glow = 0.1f, Clear = 0.5f }, new(0, -9, 0), new Vector3(7.8f, 7.8f, 0.8f));
        c.Rod(new(new(255, 206, 210), Grain.None), 0.5f, 0.4f, 0, new(-4.4f, -8, 0.9f), new(0, -14.4f, 0.8f));
        c.Rod(new(new(255, 206, 210), Grain.None), 0.3f, 0.3f, 0, new(-2, -7, 0.9f), new(2, -13, 0.8f));
    });

    /// <summary>Its teeth are worse than they look. 30 long.</summary>
    public static Sculpture Rasp { get; } = new(c =>
    {
        c.Turned(Glaze(new(236, 178, 74)), "M0 0C2.6 0 3 -2 2.7 -5C2.4 -7 1.9 -9 2 -11L0 -11Z", 0.4f);
        c.Hoop(Gold, -10.6f, 2.1f, 0.6f);
        c.Block(Iron, new(0, -20, 0), new(4.6f, 19, 1.4f), 0.6f);
        // Odd rows move 0.4 sideways, so the teeth don't stand in straight files. Nine rows run
        // from -12.6 to -27.8, within the blade's -10.5 to -29.5; a tenth would sit at its very
        // tip.
        for (var row = 0; row < 9; row++)
            for (var i = 0; i < 3; i++)
                c.Ball(Iron.Lit(0.34f), new(i * 1.4f - 1.4f + row % 2 * 0.4f, -12.6f - row * 1.9f, 0.8f), new Vector3(0.5f, 0.6f, 0.5f));
    });

    /// <summary>As long as a hand, and older.</summary>
    public static Sculpture DoorKey { get; } = new(c =>
    {
        c.Rod(Iron, 1.1f, 1.1f, 0, new(0, 0, 0), new(0, -17, 0));
        c.Block(Iron, new(2.6f, -2.4f, 0), new(4, 4, 1.2f), 0.3f);
        // Cut out, not added. It is 2 deep where the bit is 1.2, so the hole goes right through.
        c.Block(Iron, new(2.8f, -2.4f, 0), new(1.4f, 1.4f, 2), 0.1f, cut: true);
        foreach (var y in new[] { -13.4f, -16 })
            c.Hoop(Gold, y, 1.3f, 0.5f);
        foreach (var (x, y) in new[] { (-2.6f, -19.4f), (2.6f, -19.4f), (0, -23) })
            c.Ring(Iron, new(x, y, 0), 2.5f, 0.85f);
    });

    /// <summary>A socket on a ring. All conductors have one.</summary>
    public static Sculpture SquareKey { get; } = new(c =>
    {
        c.Block(Gold, new(0, -3, 0), new(4.6f, 7, 4.6f), 0.5f);
        // The socket's hole is a dark block, not a cut. It comes 0.5 below the gold, so that the
        // two faces don't coincide.
        c.Block(Peak, new(0, 0, 0), new(2.8f, 2, 2.8f), 0.1f);
        c.Rod(Gold, 1.3f, 1.3f, 0, new(0, -6, 0), new(0, -13, 0));
        c.Rod(Gold, 1.5f, 1.5f, 0, new(-5.4f, -13, 0), new(5.4f, -13, 0));
        c.Ring(Gold, new(0, -17, 0), 3.2f, 0.7f);
        c.Bend(Cloth(new(222, 92, 96)), 0.7f, 0.6f, 0, new(0, -19.6f, 0.6f), new(3, -21.4f, 0.8f), new(7, -18, 0.6f), new(8, -13, 0.4f));
    });

    /// <summary>On it a bun and a scarf: it knows for whom it is. 20 wide.</summary>
    public static Sculpture Ticket { get; } = new(c =>
    {
        Material card = new(new(246, 196, 150), Grain.Paper, 1, 0.6f);
        c.Block(card, new(0, -6, 0), new(21, 12, 0.7f), 0.5f);
        c.Block(Glaze(new(222, 92, 96)), new(0, -11, 0.2f), new(21, 1.6f, 0.7f), 0.2f);
        // Inside this frame the bun and scarf are placed about their own middle; the arrow after
        // it is back in the card's measures.
        using (c.At(-5.6f, -5.4f, 0.5f))
        {
            c.Ball(Ink, new(0, -2.4f, 0), new Vector3(1.1f, 1, 0.4f));
            c.Ball(Ink, new(0, -0.4f, 0), new Vector3(1.8f, 1.8f, 0.4f));
            c.Bend(Sorry, 0.9f, 0.7f, 0, new(-2.4f, 1.6f, 0.3f), new(0, 2.4f, 0.5f), new(2.4f, 1.6f, 0.3f), new(3.6f, 3.8f, 0.3f));
        }
        c.Rod(Ink, 0.4f, 0.4f, 0, new(0, -6, 0.6f), new(7, -6, 0.6f));
        c.Rod(Ink, 0.4f, 0.4f, 0, new(4.8f, -8, 0.6f), new(7, -6, 0.6f), new(4.8f, -4, 0.6f));
        // A bite out of each short end. The centre, 10.6, lies just outside the card's edge at
        // 10.5, so about half of the ball cuts.
        foreach (var side in AnimalParts.Sides)
            c.Ball(card, new(side * 10.6f, -6, 0), new Vector3(1.4f, 1.4f, 2), cut: true);
    });
}

/// <summary>Cardboard on a string. Three travellers have one each.</summary>
internal static class LuggageTags
{
    /// <summary>
    /// Kept above Gorilla for the order of initialisation: Tag uses Card and String.
    /// </summary>
    private static readonly Material Card = new(new(232, 196, 138), Grain.Paper, 1, 0.9f), Ink = new(new(62, 52, 78), Grain.None), String = Cloth(new(196, 90, 84));

    /// <summary>The gorilla's: a lamp is drawn on it.</summary>
    public static Sculpture Gorilla { get; } = Tag(c =>
    {
        Material light = new(new(250, 180, 62), Grain.None);
        for (var i = 0; i < 3; i++)
            c.Block(Ink, new(0, 3.4f + i * 1.2f, 0), new(3 - i * 0.5f, 0.8f, 0.5f), 0.2f);
        c.Ball(light, new(0, -1.4f, 0.1f), new Vector3(3.4f, 3.4f, 0.5f));
        c.Block(light, new(0, 1.6f, 0.1f), new(3, 3, 0.9f), 0.4f, 1);
        // Five rays about the lamp's centre at (0, -1.4), 0.6 radians apart, from 4.8 to 5.8 away.
        // Minus cos points up: i = 0 gives a ray from -6.2 to -7.2, straight over the lamp.
        for (var i = -2; i <= 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.6f);
            c.Rod(light, 0.34f, 0.34f, 0, new(sin * 4.8f, -1.4f - cos * 4.8f, 0.1f), new(sin * 5.8f, -1.4f - cos * 5.8f, 0.1f));
        }
    });

    /// <summary>19 high. Its sign is drawn about the middle of the card.</summary>
    public static Sculpture Tag(Action<Clay> sign) => new(c =>
    {
        c.Cut(Card, "M-7 0L7 0L7 -14L3.6 -18L-3.6 -18L-7 -14Z", 0.9f, 0.5f);
        c.Ring(String.Lit(0.1f), new(0, -15.4f, 0.5f), 1.3f, 0.4f);
        // Moves the origin to the card's middle and just in front of its face, so a sign needs to
        // know nothing of the card's size. Signs should stay within about 7 to either side.
        using (c.At(0, -6.8f, 0.6f))
            sign(c);
        c.Bend(String, 0.4f, 0.4f, 0, new(0, -15.6f, 0.8f), new(-2, -19.6f, 0.6f), new(0.4f, -23, 0), new(2, -19.4f, -0.4f), new(0.2f, -15.6f, -0.4f));
    });
}
