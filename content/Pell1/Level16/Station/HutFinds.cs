/*
 * Registers what is found on the ice and in the boiler hut, and models it in clay.
 * Level16Scene.Build calls HutItems first of its three item methods. Two pictures come from
 * elsewhere, the pedal and the guest's card; the others are sculptures of this class, built about
 * x = 0 with y growing downwards, so that heights are negative. Details such as seams, buttons and
 * checks are pressed on with Skin, which needs the body laid first. The talking box has two states
 * from one method, so they differ in its face and lamps and not in its shape.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void HutItems()
    {
        Item(Battery, HutFinds.Battery);
        Item(LongJohns, HutFinds.LongJohns);
        Item(Magnet, HutFinds.Magnet);
        Item(Scraper, HutFinds.Scraper, turn: 20);
        Item(IcePick, HutFinds.IcePick, turn: 20);
        Item(Pedal, Finds.PedalWithArm);
        Item(OvenGlove, HutFinds.OvenGlove);
        Item(Regulator, HutFinds.Regulator);
        Item(GuestCard, StationCards.Guest);
        Item(Box, HutFinds.Box);
        Item(WetWood, HutFinds.WetWood);
    }
}

/// <summary>What is found on the ice and in the boiler hut, in clay: the same in its room, from near, and in the bar.</summary>
internal static class HutFinds
{
    /// <summary>
    /// One set of materials for the whole class, and open to others. A change here shows in every
    /// sculpture that uses it: Wool, for one, is both the long johns and the string of the scraper.
    /// </summary>
    public static readonly Material
        Wool = new(new(206, 54, 50), Grain.Cloth, 1.2f, 1), Frost = new(new(222, 236, 244), Grain.Plaster, 1, 0.8f, 0.2f), Blue = Glaze(new(58, 122, 184)),
        Card = new(new(230, 224, 208), Grain.None, 1, 0, 0.25f), Case = Glaze(new(62, 70, 88)), Bark = new(new(122, 82, 58), Grain.Wood, 1, 1);

    /// <summary>Fat and red.</summary>
    public static Sculpture Battery { get; } = new(c =>
    {
        c.Turned(Steel, "M0 0L5 0L5 -17L0 -17Z", 0.4f);
        c.Turned(Glaze(new(206, 52, 46)), "M0 -1L5.3 -1L5.3 -12L0 -12Z", 0.3f);
        c.Turned(Brass, "M0 -12L5.3 -12L5.3 -16.2L0 -16.2Z", 0.3f);
        c.Turned(Steel.Lit(0.2f), "M0 -17L2 -17L2 -19L0 -19Z", 0.4f);
        // The flash is cut 11.6 deep through the whole battery, whose red shell measures 10.6
        // across. So it stands out by 0.5 in front, and by as much behind.
        c.Cut(Card, "M1.2 -11L-2.6 -5.8L-0.4 -5.8L-1.2 -2L2.6 -7.2L0.4 -7.2Z", 11.6f, 0.1f);
    });

    /// <summary>Stiff as a board, in the middle of a step, 96 high.</summary>
    public static Sculpture LongJohns { get; } = new(c =>
    {
        c.Rod(Wool, 10, 11, 0, new(-5, -86, 0), new(5, -86, 0));
        // The join of 6 melts hips and legs into one garment. The cuffs and the waistband have
        // none, and so keep an edge.
        c.Rod(Wool, 11, 11, 6, new(-6, -72, 0), new(6, -72, 0));
        c.Bend(Wool, 9.4f, 5.4f, 6, new(-6, -66, 0), new(-17, -42, 3), new(-37, -14, 4));
        c.Bend(Wool, 9.4f, 5.4f, 6, new(6, -66, 0), new(23, -46, 5), new(21, -12, 4));
        // Each cuff begins where its leg ends, at (-37, -14, 4) and (21, -12, 4). Move a leg and
        // its cuff must follow, and so must the hearts, the ice and the frost, which have their
        // own numbers.
        foreach (var (from, to) in new[] { (new Vector3(-37, -14, 4), new Vector3(-43, -6, 4)), (new(21, -12, 4), new(20.6f, -2, 4)) })
            c.Rod(Wool.Lit(-0.2f), 5.8f, 6, 0, from, to);
        c.Rod(Wool.Lit(-0.24f), 10.6f, 10.6f, 0, new(-6, -91, 0), new(6, -91, 0));
        // The flap, with its two buttons, and hearts that nobody is meant to see.
        foreach (var (from, to) in new[] { ((-12f, -80f), (12f, -80f)), ((-12, -80), (-9, -62)), ((12, -80), (9, -62)), ((-9, -62), (9, -62)) })
            c.Rod(Wool.Lit(-0.6f), 0.9f, 0.9f, 0, [.. Enumerable.Range(0, 7).Select(i => c.Skin(new(float.Lerp(from.Item1, to.Item1, i / 6f), float.Lerp(from.Item2, to.Item2, i / 6f), 0), Vector3.UnitZ))]);
        // Skin looks for the cloth from the given point towards the viewer, so a button needs only
        // x and y. It must come after the body, like the seam of the flap above, whose four sides
        // are each laid through seven such points.
        foreach (var x in new[] { -8f, 8 })
            c.Ball(Card, c.Skin(new(x, -77, 0), Vector3.UnitZ), new Vector3(2.6f, 2.6f, 1.4f));
        foreach (var (x, y) in new[] { (-15f, -48f), (-22, -34), (-33, -21), (16, -56), (23, -42), (21, -26) })
            c.Heart(Card, c.Skin(new(x, y, 3), Vector3.UnitZ), 3.4f);
        // What dripped is still there, and snow lies on it.
        foreach (var (x, y, length) in new[] { (-47f, -6f, 15f), (-41, -3, 10), (-33, -12, 13), (-24, -28, 12), (15, -2, 12), (21, 1, 17), (26, 0, 10) })
            c.Rod(StationLight.Ice.Lit(0.3f), 2, 0.3f, 0, new(x, y, 5), new(x, y + length, 5));
        c.Bend(Frost, 2.6f, 3, 0, new(-15, -99, 2), new(0, -101, 2), new(15, -99, 2));
        c.Bend(Frost, 1.4f, 2.4f, 0, new(-19, -62, 3), new(-27, -44, 4), new(-41, -20, 4));
        c.Bend(Frost, 2.4f, 1.2f, 0, new(20, -66, 3), new(30, -50, 5), new(30, -30, 4));
        // Two pegs of two jaws each. z * 2 + 2 puts the jaws at -1 and 5, one behind the
        // waistband's top and one before it.
        foreach (var x in new[] { -11f, 11 })
            foreach (var z in new[] { -1.5f, 1.5f })
                c.Block(Oak.Lit(0.3f), new(x, -100, z * 2 + 2), new(2.6f, 13, 2.2f), 0.7f);
    });

    /// <summary>On a string, for whatever is iron and wet.</summary>
    public static Sculpture Magnet { get; } = new(c =>
    {
        c.Bend(Glaze(Red), 2.5f, 2.5f, 0, new(-6, -7, 0), new(-6, -12, 0), new(-4, -17, 0), new(0, -19, 0), new(4, -17, 0), new(6, -12, 0), new(6, -7, 0));
        // The steel tips begin at -6.4, inside the red that ends at -7 with a round end of 2.5, so
        // no gap shows. They reach -2.6, and their radius of 2.6 brings them down to zero.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Steel.Lit(0.1f), 2.6f, 2.6f, 0, new(side * 6, -6.4f, 0), new(side * 6, -2.6f, 0));
        Material string_ = new(new(236, 214, 164), Grain.Cloth, 1, 0.7f);
        c.Hoop(string_, -21.4f, 2, 0.8f);
        c.Bend(string_, 0.8f, 0.8f, 0, new(0, -21, 0), new(2, -26, 0), new(9, -27, 1), new(12, -21, 1), new(9, -14, 3), new(14, -8, 3), new(16, -2, 2), new(9, -0.8f, 5), new(-2, -0.8f, 5), new(-10, -0.8f, 4));
    });

    /// <summary>A wooden grip, and a blade as wide as a hand.</summary>
    public static Sculpture Scraper { get; } = new(c =>
    {
        c.Cut(Glaze(new(236, 166, 60)), "M-8.4 -29L8.4 -29L7 -20.6C4 -19 3 -18 2.4 -15L-2.4 -15C-3 -18 -4 -19 -7 -20.6Z", 1.7f, 0.4f);
        // A little wider than the 16.8 of the grip's upper edge, so the steel shows at both ends.
        c.Block(Steel.Lit(0.2f), new(0, -29.6f, 0), new(17.4f, 3, 1), 0.3f);
        c.Rod(Oak.Lit(0.1f), 1.9f, 2.5f, 0, new(0, -16, 0), new(0, -8, 0), new(0, -2, 0));
        c.Ball(Oak.Lit(0.1f), new(0, -2, 0), 2.7f, join: 0.6f);
        c.Hoop(Brass, -15.4f, 2.1f, 0.6f);
        c.Bend(Wool, 0.5f, 0.5f, 0, new(0, 0, 1), new(4, 2, 1), new(6, -3, 1), new(2, -2.4f, 2));
    });

    /// <summary>Short and blue, and impatient with ice.</summary>
    public static Sculpture IcePick { get; } = new(c =>
    {
        c.Rod(Blue, 1.8f, 2.3f, 0, new(0, -27, 0), new(0, -2, 0));
        c.Ball(Blue.Lit(-0.2f), new(0, -2, 0), 2.8f);
        foreach (var y in new[] { -6f, -9, -12 })
            c.Hoop(Card, y, 2.2f, 0.5f);
        // The two numbers after the material are the thickness at the start and at the end: 2.3 at
        // the handle and 0.3 at the point.
        c.Bend(Steel.Lit(0.14f), 2.3f, 0.3f, 0, new(2, -27.4f, 0), new(-7, -28, 0), new(-17, -23, 0));
        c.Rod(Steel.Lit(0.14f), 2.3f, 2, 0.6f, new(0, -27.4f, 0), new(8, -28, 0));
        c.Block(Steel.Lit(0.14f), new(10, -28, 0), new(5, 6, 1.6f), 0.5f);
        c.Ball(Brass, new(0, -30, 0), 1.4f);
    });

    /// <summary>Checked, with a burnt thumb.</summary>
    public static Sculpture OvenGlove { get; } = new(c =>
    {
        Material wool = new(new(74, 132, 170), Grain.Cloth, 1, 0.8f), check = new(new(232, 222, 198), Grain.Cloth, 1, 0.8f), red = new(new(206, 70, 62), Grain.Cloth, 1, 0.8f);
        c.Ball(wool, new(0, -16, 0), new Vector3(7.4f, 11, 3));
        c.Ball(wool, new(0, -9, 0), new Vector3(6.8f, 8, 3.2f), join: 2);
        // Kept before the thumb is added, as Last changes with each shape. With palm given, Skin
        // lays the checks on the hand and can't catch the thumb instead.
        var palm = c.Last;
        c.Bend(wool, 3.4f, 2.8f, 2.4f, new(4, -7, 0), new(8.4f, -11, 0.4f), new(10.6f, -15, 0.6f));
        for (var i = -2; i <= 2; i++)
        {
            // Five lines along the hand, from x = -5.2 to 5.2, and below them five across it, from
            // y = -22 to -6. Each is a row of points on the palm, so the lines bend with the wool.
            c.Bend(check, 0.6f, 0.6f, 0, [.. Enumerable.Range(0, 6).Select(j => c.Skin(new(i * 2.6f, -4.4f - j * 4, 0), Vector3.UnitZ, palm))]);
            c.Bend(check, 0.6f, 0.6f, 0, [.. Enumerable.Range(0, 5).Select(j => c.Skin(new(j * 3 - 6, -14 + i * 4, 0), Vector3.UnitZ, palm))]);
        }
        c.Blush(wool, new(44, 36, 44, 240), new(10.8f, -16.6f, 2), 3);
        c.Rod(red, 3.6f, 3.6f, 0, new(-4.6f, -1.8f, 0), new(4.6f, -1.8f, 0));
        c.Ring(red, new(-8.4f, -1.4f, 0), 1.8f, 0.6f);
    });

    /// <summary>A brass knob with a needle. It lets nobody shout.</summary>
    public static Sculpture Regulator { get; } = new(c =>
    {
        using var stands = c.At(0, -9, 0);
        // Only the knob and its card are turned on a lathe and need to be tipped forward. The
        // frame closes here, so the notches, marks and needle below can be placed as on a clock
        // that faces the viewer.
        using (c.At(0, 0, 0, 0, 90))
        {
            c.Turned(Brass, "M0 2.4L9 2.4L9.4 1L9.4 -1.6L0 -1.6Z", 0.5f);
            c.Turned(Card, "M0 -1L7.6 -1L7.6 -2.2L0 -2.2Z", 0.2f);
        }
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            c.Ball(Brass.Lit(0.14f), new(sin * 9.3f, -cos * 9.3f, -0.4f), 1.1f);
        }
        for (var i = -4; i <= 4; i++)
        {
            // Nine marks, 0.42 radians apart, with i = 0 at the top, since -cos points upwards.
            // They reach about 96 degrees to either side, and the last two, 3 and 4, are red.
            var (sin, cos) = MathF.SinCos(i * 0.42f);
            c.Rod(i > 2 ? Glaze(Red) : Makings.Dark, 0.35f, 0.35f, 0, new(sin * 5, -cos * 5, 2.4f), new(sin * 6.6f, -cos * 6.6f, 2.4f));
        }
        // The needle points to (3, -5), about 0.54 radians right of the top. That is between the
        // marks 1 and 2, well short of red. Its z of 3.2 keeps it in front of the marks at 2.4.
        c.Rod(Glaze(Red), 0.8f, 0.25f, 0, new(0, 0, 3.2f), new(3, -5, 3.2f));
        c.Ball(Brass.Lit(0.1f), new(0, 0, 3), new Vector3(2.6f, 2.6f, 2));
    });

    /// <summary>The fitter's box, 18 wide and 15 high: two lamps, a small mouth. It talks to doors.</summary>
    public static Sculpture Box { get; } = new(c => FittersBox(c, isAwake: true));

    /// <summary>No battery, no conversation.</summary>
    public static Sculpture BoxAsleep { get; } = new(c => FittersBox(c, isAwake: false));

    /// <summary>
    /// Draws both states, so that Box and BoxAsleep can change places without a jump. What is
    /// shared is laid once, and isAwake chooses lamps, mouth and the tip of the aerial.
    /// </summary>
    private static void FittersBox(Clay c, bool isAwake)
    {
        c.Block(Case, new(0, -7.5f, 0), new(18, 15, 9), 2.2f);
        c.Block(Case.Lit(0.2f), new(0, -7.5f, 4), new(15, 12, 1.4f), 1);
        // Awake, the lamp glows by itself; asleep, it is plain glaze. The same material serves
        // both eyes, and the aerial too while the box is awake.
        var lamp = isAwake ? new Material(new(96, 240, 130), Grain.None, 1, 0, 0.5f) { Glow = 0.7f } : Glaze(new(70, 96, 84));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ring(Steel, new(side * 3.8f, -10, 4.8f), 2, 0.6f);
            if (isAwake)
                c.Ball(lamp, new(side * 3.8f, -10, 4.8f), new Vector3(1.8f, 1.8f, 1.2f));
            else
            {
                // Flatter and lower than the lamp that is awake, but both end at -8.2, so the eye
                // seems to close from above. The rod on it is the lid.
                c.Ball(lamp, new(side * 3.8f, -9.6f, 4.8f), new Vector3(1.8f, 1.4f, 1));
                c.Rod(Case.Lit(0.1f), 0.7f, 0.7f, 0, new(side * 3.8f - 1.8f, -10.2f, 5.8f), new(side * 3.8f + 1.8f, -10.2f, 5.8f));
            }
        }
        if (isAwake)
            c.Bend(Card, 0.6f, 0.6f, 0, new(-3, -5.4f, 5), new(0, -3.9f, 5.3f), new(3, -5.4f, 5));
        else
            c.Rod(Card.Lit(-0.3f), 0.5f, 0.5f, 0, new(-1.4f, -4.4f, 5), new(1.4f, -4.4f, 5));
        c.Rod(Steel, 0.5f, 0.4f, 0, new(6, -14, -2), new(8, -24, -2));
        // Asleep, the tip turns red and doesn't take the dull lamp.
        c.Ball(isAwake ? lamp : Glaze(Red), new(8, -24.4f, -2), 1.2f);
        c.Bend(Glaze(Mustard), 0.8f, 0.8f, 0, new(-9, -6, 0), new(-13, -7, 1), new(-13, -1, 3), new(-9, -0.8f, 5));
        c.Block(Brass, new(-8.4f, -0.8f, 5.4f), new(3, 1.4f, 2.2f), 0.3f);
    }

    /// <summary>Three logs, dripping.</summary>
    public static Sculpture WetWood { get; } = new(c =>
    {
        // The cut end is a thin disc of its own at the front of each log, smaller than the bark by
        // 0.7, so that the bark is seen as a ring around it.
        var cutEnd = new Material(new(226, 178, 116), Grain.Wood, 1, 0.5f, 0.4f);
        foreach (var (x, y, turn) in new[] { (-5.4f, -5f, 8f), (5.4f, -5, -6), (0.4f, -14, 3) })
            using (c.At(x, y, 0, turn, 90))
            {
                // The with makes a copy that shines, and leaves the shared Bark dry. Nod 90 brings
                // the log's upper end, at -12, to the front.
                c.Turned(Bark with { Gloss = 0.5f }, "M0 -12L5 -12L4.8 12L0 12Z", 0.5f);
                c.Turned(cutEnd, "M0 -12.7L4.3 -12.7L4.3 -12L0 -12Z", 0.2f);
                foreach (var radius in new[] { 3.2f, 1.8f })
                    c.Hoop(cutEnd.Lit(-0.26f), -12.8f, radius, 0.2f);
            }
        // The drops hang at z = 12.6, where the cut ends are. Each is nearly twice as high as
        // wide: size 1 gives 0.7 by 1.3.
        foreach (var (x, y, size) in new[] { (-9f, -1f, 1.3f), (-3, -10, 1), (4, -9.4f, 1.2f), (9.4f, -2, 1.4f), (0, -0.6f, 1) })
            c.Ball(Glass(new(140, 208, 240)), new(x, y, 12.6f), new Vector3(size * 0.7f, size * 1.3f, size * 0.7f));
    });
}
