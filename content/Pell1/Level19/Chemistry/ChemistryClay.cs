/*
 * Models the furniture and creatures of the chemistry room as sculptures, each built by a callback
 * that adds shapes to a Clay. Up is negative y, and positive z comes towards the viewer; standing
 * things have their foot at 0. Flask, Pair, Bottle, Slab and other helpers do the repeated work,
 * while Clear gives brews, glass and chalk figures their common colour numbers. Some pieces are
 * made to share one origin: HoodPeeps fits Hood, SpongeInTheSink fits Sink, and InHerWings fits
 * the goose. Moving a part of one therefore means moving its partner.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What stands in the chemistry room: an elephant that breathes in what smells, a goose who drives, and a clock for twelve mouths.</summary>
internal static class ChemistryClay
{
    /// <summary>From the foot of the hood to its worktop.</summary>
    public const float Worktop = 90;

    /// <summary>
    /// Static initialisers run from top to bottom, so these materials and Clear have to stay above
    /// the sculptures that use them.
    /// </summary>
    public static readonly Material
        Lilac = Glaze(new(152, 134, 190)), Pale = Glaze(new(206, 198, 214)), Skin = new(new(160, 154, 186), Grain.Leather, 1.6f, 0.5f, 0.2f), Slate = new(new(44, 62, 66), Grain.Stone, 0.5f, 0.5f),
        Chalk = new(new(226, 222, 214), Grain.Stone, 0.4f, 0.5f), Bone = Glaze(new(234, 222, 190)), Wood = Carpentry.Paint(124, 98, 148), Iron = Material.Iron.Lit(0.12f), Night = Glaze(new(44, 38, 70));

    /// <summary>The four clear colours: yellow, red, green, blue.</summary>
    public static readonly SKColor[] Clear = [new(250, 204, 54), new(236, 66, 70), new(76, 190, 92), new(62, 126, 236)];

    /// <summary>
    /// The colour wraps round, so a running number will do: 5 gives red, like 1. It must not be
    /// negative, since -1 % 4 is -1 and the lookup would throw.
    /// </summary>
    public static Material Brew(int colour, float glow = 0.4f) => new(Clear[colour % 4], Grain.None, 1, 0, 0.8f) { Glow = glow };

    /// <summary>The fume hood. It sleeps on its feet, and its trunk has a pillow. 180 wide with its ears, 215 high.</summary>
    public static Sculpture Hood { get; } = new(c =>
    {
        // Inside the using, foot and toes are measured from the leg's own place. The legs reach up
        // to -30 and the body begins at -24, so no gap shows between them.
        foreach (var (x, z) in new[] { (-46f, -16f), (46, -16), (-46, 20), (46, 20) })
            using (c.At(x, 0, z))
            {
                c.Turned(Skin, "M0 0L15 0L14 -26L0 -30Z", 3);
                // The outer toes sit 4 further back than the middle one, 13 against 17, and so
                // follow the round of the foot.
                for (var toe = -1; toe <= 1; toe++)
                    c.Ball(Pale.Lit(0.1f), new(toe * 9, -4, 17 - MathF.Abs(toe) * 4), new Vector3(3.6f, 3.8f, 2.4f));
            }
        c.Block(Skin, new(0, -56, 0), new(132, 64, 66), 16);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Skin.Lit(0.08f), new(side * 29, -56, 32), new(54, 44, 4), 4);
            c.Ball(Brass, new(side * 8, -58, 35.4f), 2.6f);
            c.Block(Skin.Lit(-0.04f), new(side * 60, -122, -2), new(13, 62, 58), 5);
        }
        // The slab is 5 thick round -89 and spans -86.5 to -91.5, which hides the upper edge of
        // the body at -88.
        c.Block(Steel.Lit(0.1f), new(0, -Worktop + 1, 1), new(136, 5, 70), 2);
        c.Block(Night, new(0, -122, -26), new(114, 66, 8), 2);
        c.Block(new(new(190, 236, 226), Grain.None) { Glow = 0.75f }, new(0, -148, -6), new(76, 2.6f, 8), 1);
        // The index serves as form and as colour: a round yellow flask, a conical red one and a
        // tall green one.
        foreach (var (i, x) in new[] { -36f, -14, 12 }.Index())
            using (c.At(x, -Worktop - 2, -8, scale: 1.3f))
                c.Put(Flask(i, i));
        // the head, with its eyes shut
        c.Ball(Skin, new(0, -176, -2), new Vector3(66, 34, 38));
        c.Ball(Skin, new(0, -166, 26), new Vector3(34, 24, 22), join: 10);
        // This piece ends at (36, -114, 65.6) with a thickness of 10.4. The long curve below
        // passes (38, -112, 66) while still 10.5 thick, so the two run into each other; move them
        // together.
        c.Rod(Skin, 12, (new(1, -164, 30), 17), (new(8, -150, 50), 16), (new(24, -129, 61), 12.6f), (new(36, -114, 65.6f), 10.4f));         // its trunk grows out of its face
        foreach (var side in AnimalParts.Sides)
        {
            using (c.At(side * 70, -196, -4, side * 24, 0, side * -12))
            {
                c.Ball(Skin.Lit(-0.06f), new(side * 5, 33, 0), new Vector3(25, 37, 4));
                c.Ball(Glaze(new(226, 150, 170)), new(side * 5, 34, 3.2f), new Vector3(17, 28, 2));
            }
            // Five points make one shut lid. The middle one aims 3 down and the outer ones 0.4 up,
            // since down is positive, so the line sags like a sleeping eye.
            Vector3[] lid = [.. new[] { -1f, -0.5f, 0, 0.5f, 1 }.Select(i => c.Skin(new(0, -168, 10), new(side * 27 + i * 10, 3 - i * i * 3.4f, 30)))];
            c.Bend(Night, 1.4f, 1.4f, 0, lid);
            // Lashes hang from both ends and the middle. They lean by -4, 0 and 4 to the side, so
            // they spread like a fan, and the middle one is longest.
            foreach (var i in new[] { 0, 2, 4 })
                c.Rod(Night, 0.7f, 0.4f, 0, lid[i], lid[i] + new Vector3((i - 2) * 2, 5 - MathF.Abs(i - 2) * 0.8f, 1.4f));
        }
        // The last points turn back on themselves to make the roll, and their z grows from 66 to
        // 73 so that its turns lie before one another instead of in one plane.
        var trunk = AnimalParts.Flow(new(2, -158, 42), new(12, -146, 58), new(38, -112, 66), new(58, -74, 62), new(66, -38, 60), new(80, -17, 62), new(102, -15, 66), new(119, -32, 68), new(113, -53, 70), new(96, -55, 71), new(89, -41, 72), new(98, -34, 73));
        // Full thickness holds for the first 40 percent of the points, then it shrinks evenly:
        // 7.92 at 70 percent and 5.34 at the tip.
        float Thick(int i) => 10.5f - MathF.Max(0, i / (trunk.Length - 1f) - 0.4f) * 8.6f;
        // Each piece ends as thick as the next begins, so there are no steps. The loop stops one
        // point early because it reads i + 1. Light and dark pieces alternate as folds.
        for (var i = 0; i + 1 < trunk.Length; i++)          // it sleeps rolled up
            c.Rod(Skin.Lit(i % 2 == 0 ? 0.05f : -0.14f), Thick(i), Thick(i + 1), i == 0 ? 0 : 0.4f, trunk[i], trunk[i + 1]);
        // The pillow's upper side is at -10, just under the lowest bend of the trunk at -15, whose
        // own thickness closes the distance.
        c.Block(Carpentry.Cloth(236, 190, 84), new(90, -5, 64), new(56, 10, 38), 5);
        foreach (var (x, z) in new[] { (63f, 46f), (117, 46), (63, 82), (117, 82) })
            c.Ball(Carpentry.Cloth(236, 84, 84), new(x, -4, z), 2.6f);
        // what it breathes in goes out through the ceiling
        c.Turned(new(0, -204, -16), Steel, "M0 0L20 0L17 -8L12 -12L12 -110L0 -110Z", 1);
        // These heights count from the floor, but the outline of the pipe counts from its foot at
        // -204. So -226 is 22 up the pipe, above the wide collar, which ends at 12.
        foreach (var y in new[] { -226f, -262, -298 })
            c.Hoop(Steel.Lit(0.16f), y, 12.4f, 1.6f, 0, -16);
    });

    /// <summary>One of its eyes, for a moment. In the same place.</summary>
    public static Sculpture HoodPeeps { get; } = new(c =>
    {
        // Measured from the hood's own origin, over the lid at x 27. The sculpture has to be
        // placed exactly where the hood is.
        c.Ball(AnimalParts.White, new(27, -165, 38), new Vector3(7.6f, 6.6f, 4.6f));
        c.Ball(AnimalParts.Black, new(24.6f, -163.6f, 42), new Vector3(3, 3.6f, 1.6f));
        // A piece of skin lies over the upper half of the eye. It reaches z 44.6, before the pupil
        // at 43.6, and down to about -164.8, so the eye looks only half awake.
        c.Ball(Skin, new(27, -169.6f, 38.6f), new Vector3(9.2f, 4.8f, 6));
    });

    /// <summary>A lathe with its axis elsewhere.</summary>
    public static void Turned(this Clay c, Vector3 foot, Material m, string outline, float round = 0.4f)
    {
        // The using ends with the method, so the caller goes on from its own origin.
        using (c.At(foot.X, foot.Y, foot.Z))
            c.Turned(m, outline, round);
    }

    /// <summary>Something in glass: round, conical, tall, or with a belly. 12 to 20 high, lit from behind.</summary>
    public static Sculpture Flask(int form, int colour) => new(c =>
    {
        // Form and colour wrap separately, so any of the four shapes can hold any of the four
        // colours. The glass takes a lighter shade of its brew.
        var (brew, glass) = (Brew(colour), Material.Glass.Of(Clear[colour % 4].Lit(0.4f)) with { Clear = 0.6f });
        // In the turned shapes the glass starts at the height where the brew stops, for instance
        // -9 in the cone. Change one outline and the other must follow, or a gap opens.
        if (form % 4 == 0)
        {
            c.Ball(brew, new(0, -6.4f, 0), new Vector3(5.6f, 5.6f, 5.6f));
            c.Turned(glass, "M0 -11L2 -11L1.8 -17.4L2.6 -18L0 -18Z", 0.2f);
        }
        else if (form % 4 == 1)
        {
            c.Turned(brew, "M0 0L6.4 0L3.2 -9L0 -9Z", 0.8f);
            c.Turned(glass, "M0 -9L3.2 -9L1.8 -13L1.8 -16L2.6 -16.6L0 -16.6Z", 0.2f);
        }
        else if (form % 4 == 2)
        {
            c.Turned(Steel, "M0 0L4.4 0L4.2 -1.4L0 -1.4Z", 0.3f);
            c.Turned(brew, "M0 -1.4L3 -1.4L3 -14L0 -14Z", 0.6f);
            c.Turned(glass, "M0 -14L3 -14L3 -20L3.6 -20.4L0 -20.4Z", 0.2f);
        }
        else
        {
            // The last form takes whatever remains after the other three, and is the one with a
            // cork.
            c.Turned(brew, "M0 0L4.6 0L5 -5C5 -8 2.6 -9 2.4 -11L0 -11Z", 0.6f);
            c.Turned(glass, "M0 -11L2.4 -11L2 -15L0 -15Z", 0.2f);
            c.Ball(Cork, new(0, -15.4f, 0), new Vector3(2.2f, 1.6f, 2.2f));
        }
    });

    /// <summary>Eight vessels on the sill: the street lamp shines through them. 112 wide.</summary>
    public static Sculpture LitGlasses { get; } = new(c =>
    {
        // Places run from -49 to 49 in steps of 14, so the row is centred. Forms repeat after
        // four, but i / 4 moves the colour on by one: the first round flask is yellow and the
        // second red. At i = 5 the sum is 4, which Flask wraps to yellow. Tall ones are scaled by
        // 2.1, the others by 1.35, 1.49 or 1.63.
        for (var i = 0; i < 8; i++)
            using (c.At(-49 + i * 14, 0, i % 2 * 2, scale: i % 4 == 2 ? 2.1f : 1.35f + i * 5 % 3 * 0.14f))
                c.Put(Flask(i, i * 3 % 4 + i / 4));
    });

    /// <summary>Chalk knows who likes whom. 92 wide, 66 high, hangs by its middle.</summary>
    public static Sculpture Blackboard { get; } = new(c =>
    {
        c.Block(Wood, new(0, 0, -1), new(94, 68, 3), 1.4f);
        // The face of the slate is at z 1.4. Chalk is drawn at 1.6, so it lies on the surface and
        // is not swallowed by it.
        c.Block(Slate, new(0, 0, 0.4f), new(86, 60, 2), 0.6f);
        c.Block(Wood.Lit(0.1f), new(0, 35, 3), new(88, 2.4f, 8), 0.8f);
        foreach (var (i, x) in new[] { -30f, -24, 6 }.Index())
            c.Rod(Glaze(Clear[i].Lit(0.3f)), 0.9f, 0.9f, 0, new(x, 33, 4), new(x + 4.4f, 33, 4.6f));
        c.Block(Carpentry.Cloth(236, 190, 84), new(30, 32, 4), new(10, 4, 5), 1);
        // Kinds are indices into Clear. Red and blue hold hands over a flame, green and yellow
        // over a cog; further down red and green turn away from each other, with a jagged line
        // between them.
        Pair(c, -21, -10, 1, 3);
        Flame(c, new(-21, -23, 1.6f));
        Pair(c, 21, -10, 2, 0);
        using (c.At(21, -23, 1.6f))
            c.Cut(Chalk, Cog(5, 2, 5, 0.04f), 0.5f, 0.2f);
        // who turns his back
        Bottle(c, new(-8, 16, 1.6f), 1, -1);
        Bottle(c, new(8, 16, 1.6f), 2, 1);
        c.Rod(Chalk, 0.4f, 0.4f, 0, new(0.6f, 8, 1.6f), new(-1.2f, 13, 1.6f), new(1.2f, 15, 1.6f), new(-0.6f, 21, 1.6f));
        c.Rod(Chalk, 0.34f, 0.34f, 0, new(-38, 4.6f, 1.6f), new(38, 4.2f, 1.6f));
    });

    /// <summary>
    /// Both outlines end on the point where they began, because a bend does not close itself here.
    /// </summary>
    private static void Flame(Clay c, Vector3 at)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        c.Bend(Chalk, 0.45f, 0.45f, 0, new(0, -6, 0), new(3.4f, -1, 0), new(2.6f, 3, 0), new(0, 4, 0), new(-2.6f, 3, 0), new(-3.4f, -1, 0), new(0, -6, 0));
        c.Bend(Chalk, 0.35f, 0.35f, 0, new(0, -1, 0), new(1.2f, 1.4f, 0), new(0, 2.6f, 0), new(-1.2f, 1.4f, 0), new(0, -1, 0));
    }

    /// <summary>Two that get on hold hands.</summary>
    private static void Pair(Clay c, float x, float y, int one, int other)
    {
        // The two stand 8.4 to either side of the middle, and their joined arms span the 7.2
        // between them. Both get 0 for turned, so they face the reader and smile.
        Bottle(c, new(x - 8.4f, y, 1.6f), one, 0);
        Bottle(c, new(x + 8.4f, y, 1.6f), other, 0);
        c.Bend(Chalk, 0.4f, 0.4f, 0, new(x - 3.6f, y + 1, 1.6f), new(x, y + 4, 1.6f), new(x + 3.6f, y + 1, 1.6f));
        c.Ball(Chalk, new(x, y + 3.8f, 1.6f), 0.9f);
    }

    /// <summary>Yellow triangle, red circle, green square, blue tall one.</summary>
    /// <param name="turned">To the left or to the right, with crossed arms; 0 looks at the reader and smiles.</param>
    private static void Bottle(Clay c, Vector3 at, int kind, int turned)
    {
        // Everything below is measured from the middle of the figure until the method returns.
        // Unlike in Brew the kind does not wrap, so only 0 to 3 will do.
        using var there = c.At(at.X, at.Y, at.Z);
        var chalk = Chalk.Of(Clear[kind].Lit(0.34f));
        if (kind == 1)
            c.Ring(chalk, default, 5.2f, 0.55f);
        else
        {
            // The first corner is repeated at the end to close the outline. These bodies end at y
            // 5 and the ring at 5.2, so the same legs, starting at 5.4, fit under all four.
            Vector3[] edge = kind switch
            {
                0 => [new(0, -6.4f, 0), new(6.2f, 5, 0), new(-6.2f, 5, 0), new(0, -6.4f, 0)],
                2 => [new(-5, -5, 0), new(5, -5, 0), new(5, 5, 0), new(-5, 5, 0), new(-5, -5, 0)],
                _ => [new(-3, -9, 0), new(3, -9, 0), new(3, 5, 0), new(-3, 5, 0), new(-3, -9, 0)],
            };
            c.Rod(chalk, 0.55f, 0.55f, 0, edge);
        }
        // The tall body reaches up to -9, so its face moves up by 4.
        var face = kind == 3 ? -4 : 0f;
        // Seen from the front there are two eyes, 1.6 either side of the middle. Seen from the
        // side the single pass draws one eye, 3 towards the way it looks.
        foreach (var side in turned == 0 ? AnimalParts.Sides : [1])
            c.Ball(Chalk, new(turned * 3 + side * (turned == 0 ? 1.6f : 0), face - 1, 0), 0.55f);
        if (turned == 0)
            c.Bend(Chalk, 0.3f, 0.3f, 0, new(-1.7f, face + 1.4f, 0), new(0, face + 2.5f, 0), new(1.7f, face + 1.4f, 0));
        else
        {
            // The brow drops by 0.8 towards the front, which makes the look a cross one.
            // Multiplying by turned mirrors it for the other direction.
            c.Rod(Chalk, 0.32f, 0.32f, 0, new(turned * 1.6f, face - 2.8f, 0), new(turned * 4, face - 2, 0));
            c.Rod(Chalk, 0.32f, 0.32f, 0, new(turned * 2, face + 2.4f, 0), new(turned * 4, face + 2, 0));
        }
        // Feet point outwards on a figure that faces the reader, and both the same way on one that
        // has turned.
        foreach (var side in AnimalParts.Sides)
            c.Rod(Chalk, 0.36f, 0.36f, 0, new(side * 1.7f, 5.4f, 0), new(side * 1.7f, 8.4f, 0), new(side * 1.7f + (turned == 0 ? side : turned) * 1.3f, 8.5f, 0));
    }

    /// <summary>What a goose is held up by. She has a bow tie, a driving licence, and both wings on the wheel. Looks at the viewer; 92 high with her plinth.</summary>
    public static Sculpture Goose { get; } = new(c => GooseWith(c, beak: 0));

    /// <summary>The same, and she means the car before her.</summary>
    public static Sculpture GooseHonks { get; } = new(c => GooseWith(c, beak: 22));

    /// <summary>
    /// Both geese come from here and differ only in the beak, so they can be exchanged in the same
    /// place without anything else moving.
    /// </summary>
    private static void GooseWith(Clay c, float beak)
    {
        c.Block(Material.Mahogany.Lit(0.1f), new(0, -4, 8), new(52, 8, 66), 2);
        c.Block(Material.Mahogany.Lit(0.2f), new(0, -10, 8), new(44, 5, 58), 1.6f);
        c.Block(Brass, new(0, -4, 41.6f), new(18, 5, 0.8f), 0.5f);
        // The origin goes up to the top of the plinth for the rest of the method. Heights below
        // are therefore 12 less than those counted from the floor.
        using var stands = c.At(0, -12, 0);
        c.Rod(Brass, 1, 1, 0, new(0, 0, -4), new(0, -30, -4));
        // spine, neck, tail
        Vector3[] spine = AnimalParts.Flow(new(0, -40, -32), new(0, -38, -20), new(0, -42, -4), new(0, -41, 9), new(0, -46, 18), new(0, -57, 20), new(0, -68, 15), new(0, -77, 16));
        c.Rod(Bone.Lit(-0.1f), 0.9f, 0.9f, 0, spine);
        foreach (var (i, joint) in spine.Index())
            if (i % 2 == 0)
                c.Ball(Bone, joint, new Vector3(2.4f, 1.9f, 1.9f));
        // Three tail bones start from one point near the end of the spine and spread 5 to either
        // side.
        for (var i = -1; i <= 1; i++)
            c.Rod(Bone, 1, 0.6f, 0, new(0, -40, -30), new(i * 5, -43, -40));
        for (var rib = 0; rib < 6; rib++)
        {
            // Six ribs stand 4.8 apart, from z -15 to 9. They are widest near the fourth, about
            // 10.9, and narrow to about 8 at both ends, which gives the chest its barrel shape.
            var (z, wide) = (-15 + rib * 4.8f, 11.4f - MathF.Abs(rib - 2.6f) * 1.3f);
            foreach (var side in AnimalParts.Sides)
                c.Bend(Bone, 1, 0.8f, 0, new(0, -41, z), new(side * wide * 0.8f, -38, z), new(side * wide, -29, z + 1), new(side * wide * 0.6f, -20, z + 2), new(0, -17, z + 2));
        }
        // The breastbone is cut flat and turned by 90 so that it runs along the body. It sits at
        // -17, where the two halves of each rib meet.
        using (c.At(0, -17, 2, 90))
            c.Cut(Bone, "M-14 -2L15 -2C13 6 4 9 -4 6Z", 1.4f, 0.6f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Bone, new(side * 6, -33, -12), new Vector3(3, 4, 4));
            c.Rod(Bone, 1.4f, 1.1f, 0, new(side * 7, -31, -11), new(side * 9, -18, -1), new(side * 8, -1.4f, -4));
            c.Ball(Bone, new(side * 9, -18, -1), 1.9f);
            for (var toe = -1; toe <= 1; toe++)
                c.Rod(Bone, 1, 0.7f, 0, new(side * 8, -1, -4), new(side * 8 + toe * 4.6f, -0.9f, 6));
            // wings on the wheel
            c.Rod(Bone, 1.5f, 1.1f, 0, new(side * 8, -40, 8), new(side * 21, -31, 6), new(side * 13.4f, -35, 29));
            c.Ball(Bone, new(side * 8, -40, 8), 2.2f);
            c.Ball(Bone, new(side * 21, -31, 6), 2);
            // Three feathers close like fingers round the rim. They start at the wing's end, and
            // each begins its grip 2.4 lower and 1.8 further inwards than the one before.
            for (var feather = 0; feather < 3; feather++)
                c.Rod(Bone, 0.8f, 0.5f, 0, new(side * 13.4f, -35, 29), new(side * (12.6f - feather * 1.8f), -38.4f + feather * 2.4f, 35 + feather * 0.4f));
        }
        using (c.At(0, -80, 18, 0, 4))
        {
            c.Ball(Bone, default, new Vector3(6, 6, 7.4f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(Night, new(side * 4, -0.8f, 3.8f), new Vector3(2.2f, 2.6f, 2.2f));
                c.Ball(Chalk, new(side * 4.5f, -1.2f, 5.5f), 0.6f);
            }
            // Sides serves here as up and down. The halves tilt in opposite directions, so a beak
            // of 22 opens them by 44 in all, and 0 leaves them level.
            foreach (var up in AnimalParts.Sides)
                using (c.At(0, 2.6f + up, 5, 0, up * beak))
                    c.Ball(Glaze(new(238, 174, 84)).Lit(up * -0.05f), new(0, 0, 6), new Vector3(3.6f, 1.5f, 7.4f));
        }
        c.Bow(Carpentry.Cloth(232, 72, 84), new(0, -51, 22.4f), 8);
        // the column of her car
        c.Rod(Iron, 1.9f, 1.5f, 0, new(0, 0, 36), new(0, -32, 34));
        // The ring sits at the foot of the column. The column leans back by 2 on its way up, so at
        // this height its middle is near z 35.7.
        c.Hoop(Brass, -5, 2.4f, 0.8f, 0, 35.8f);
    }

    /// <summary>Where her wheel is, and how it leans.</summary>
    public static readonly Vector3 WheelAt = new(0, -46.4f, 34.6f);
    /// <summary>
    /// WheelAt counts from the floor, plinth included: 46.4 is 34.4 above the plinth, close to the
    /// wing ends at 35. Move the wings in GooseWith and both values need another look.
    /// </summary>
    public const float WheelLeans = -14;

    /// <summary>A wheel in her wings, to be put where she stands.</summary>
    public static Sculpture InHerWings(Sculpture wheel) => new(c =>
    {
        // The wheel's own origin lands on WheelAt, so it should be modelled round its hub. Each
        // call makes a new sculpture.
        using (c.At(WheelAt.X, WheelAt.Y, WheelAt.Z, nod: WheelLeans))
            c.Put(wheel);
    });

    /// <summary>Twelve mouths round a dial; dust has it now. Faces the viewer, 72 across.</summary>
    public static Sculpture FeedingClock { get; } = new(c =>
    {
        // A lathe turns round an upright axis; the nod of 90 lays that axis towards the viewer.
        // Heights in the outlines become depth, so the dial's face at -2.6 lies at z 2.6, just
        // behind the mouths at 3.
        using (c.At(0, 0, 0, nod: 90))
        {
            c.Turned(Lilac, "M0 4L36 4L36 -5L31 -6L31 -2L0 -2Z", 1.2f);
            c.Turned(Pale, "M0 -1L31 -1L31 -2.6L0 -2.6Z", 0.4f);
        }
        c.Ring(Brass, new(0, 0, 5), 33.4f, 2);
        for (var i = 0; i < 12; i++)
        {
            // Sine for x and minus cosine for y start at the top and go clockwise: 0 is at twelve,
            // 3 is at (24, 0), at three. All needs at least twelve entries.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            using (c.At(sin * 24, -cos * 24, 3, scale: 0.56f))
                c.Put(TwelveMouths.All[i]);
        }
        // The three hands lie at z 4, 4.6 and 5, one before the other, and the knob covers the
        // point where they cross.
        c.Rod(Night, 1.4f, 0.8f, 0, new(0, 0, 4), new(-9, -7, 4));
        c.Rod(Glaze(Clear[1]), 1.1f, 0.6f, 0, new(0, 0, 4.6f), new(9, -13, 4.6f));
        c.Rod(Brass, 0.9f, 0.5f, 0, new(0, 0, 5), new(-4, 19, 5));
        c.Ball(Brass, new(0, 0, 5), 2.4f);
        c.Block(Lilac, new(0, 43, 1), new(34, 10, 12), 3);
        c.Turned(new(0, 50, 9), Brass, "M0 0L6 0L10 -5L8.6 -5L5 -1.4L0 -1.4Z");
    });

    /// <summary>Wall cupboards of the bench, white slab on lilac doors. Its top is 84 high.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        // Body and slab take their width from this number, 220 and 224.
        const int doors = 5;
        c.Block(Wood.Lit(-0.24f), new(0, -40, 0), new(doors * 44, 80, 44), 2);
        for (var i = 0; i < doors; i++)
        {
            // The 2 is the middle index of five doors and puts them from -88 to 88. Another number
            // of doors needs another middle here.
            var x = (i - 2) * 44;
            c.Block(Wood.Lit(i % 2 * 0.05f), new(x, -40, 22), new(41, 68, 3), 1.6f);
            c.Block(Wood.Lit(-0.1f), new(x, -40, 23.4f), new(30, 55, 1.4f), 1);
            c.Ball(Brass, new(x + 16, -44, 25), 2);
        }
        c.Block(Pale, new(0, -81, 2), new(doors * 44 + 4, 6, 54), 1.6f);
    });

    /// <summary>A dog, seen through: he has eaten a key. 52 wide, stands.</summary>
    public static Sculpture XRay { get; } = new(c =>
    {
        c.Block(Lilac, new(0, -20, 0), new(56, 40, 8), 2);
        // Depth decides what is seen: the lit plate comes forward to 4.6, the dark body to 5.2,
        // and the bones are at 5.4. A part moved back disappears in the one before it.
        c.Block(new(new(150, 200, 226), Grain.None) { Glow = 0.5f }, new(0, -20.6f, 3.6f), new(49, 32, 2), 0.8f);
        var dark = new Material(new(52, 84, 124), Grain.None);
        var white = new Material(new(240, 250, 252), Grain.None) { Glow = 0.4f };
        c.Ball(dark, new(-2, -20, 4.6f), new Vector3(14, 7, 0.6f));
        c.Ball(dark, new(14, -26, 4.6f), new Vector3(6.4f, 5.4f, 0.6f), join: 2);
        foreach (var x in new[] { -12f, -7, 5, 10 })
            c.Rod(dark, 1.8f, 1.6f, 1, new(x, -15, 4.6f), new(x, -7.4f, 4.6f));
        c.Bend(dark, 1.6f, 0.8f, 1, new(-14, -23, 4.6f), new(-19, -28, 4.6f), new(-18, -33, 4.6f));
        c.Rod(white, 0.6f, 0.6f, 0, new(-14, -24, 5.4f), new(8, -23.4f, 5.4f));
        for (var i = 0; i < 6; i++)
            c.Bend(white, 0.42f, 0.42f, 0, new(-7 + i * 2.6f, -23.6f, 5.4f), new(-6 + i * 2.6f, -19, 5.4f), new(-7.6f + i * 2.6f, -15.4f, 5.4f));
        // The key lies where the belly is, at z 5.6, a little before the ribs, so they do not hide
        // it. The ring is its bow, the bent rod its shank and bit.
        c.Ring(white, new(-9, -18.6f, 5.6f), 1.8f, 0.55f);
        c.Rod(white, 0.5f, 0.5f, 0, new(-7.2f, -18.6f, 5.6f), new(-1.6f, -18.6f, 5.6f), new(-1.6f, -16.8f, 5.6f));
    });

    /// <summary>Out of a ship: whoever built this room had one left over. 100 wide, 208 high.</summary>
    public static Sculpture PressureDoor { get; } = new(c => Leaf(c, isFramed: true));

    /// <summary>
    /// With a frame it is the whole doorway; without one only the leaf is made, in the same place,
    /// 10 above the floor.
    /// </summary>
    public static void Leaf(Clay c, bool isFramed)
    {
        if (isFramed)
        {
            Slab(c, Steel.Lit(-0.14f), 104, 208, 36, -2, 4);
            for (var i = 0; i < 18; i++)
            {
                // Rivets go round in steps of 20 degrees on an oval that is clamped to a
                // rectangle. At 80 degrees x would be 70.9 and becomes 47.4. Only those at 40
                // degrees from the upright, four in all, are drawn in by 0.8, from 46.3 to 37, to
                // stay on the rounded corners.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
                c.Ball(Steel.Lit(0.1f), new(Math.Clamp(sin * 72, -47.4f, 47.4f) * (MathF.Abs(cos) > 0.74f && MathF.Abs(sin) > 0.5f ? 0.8f : 1), -104 - Math.Clamp(cos * 130, -99, 99), 4.2f), 1.8f);
            }
        }
        var paint = Glaze(new(116, 186, 166));
        Slab(c, paint, 86, 188, 30, 4, 9);
        Slab(c, paint.Lit(0.1f), 70, 172, 24, 9, 11);
        c.Ring(Steel, new(0, -158, 11), 13, 2.4f);
        c.Ball(new(new(190, 240, 220), Grain.None, 1, 0, 0.8f) { Glow = 0.5f }, new(0, -158, 10), new Vector3(12, 12, 2));
        // The nod of 90 turns the lathe's axis to the viewer, so the wheel stands out from the
        // door by 20.
        using (c.At(0, -96, 0, nod: 90))
            c.Turned(Steel, "M0 -8L12 -8L10 -14L4 -15L4 -20L0 -20Z", 0.5f);
        foreach (var y in new[] { -52f, -148 })
        {
            c.Rod(Steel.Lit(-0.2f), 3.4f, 3.4f, 0, new(-46, y - 9, 9), new(-46, y + 9, 9));
            c.Block(Steel.Lit(-0.1f), new(-36, y, 10), new(20, 8, 2.4f), 1);
        }
    }

    private static void Slab(Clay c, Material m, float wide, float high, float corner, float back, float front)
    {
        // The middle is fixed at -104, half of the frame's 208, so slabs of different heights stay
        // centred on one another. Front must be greater than back, as their difference is the
        // thickness.
        using var there = c.At(0, -104, (back + front) / 2);
        // Control points at 0.45 of the corner bring the curve very near a quarter circle. The
        // corner should be at most half the shorter side, or the straight edges would run
        // backwards.
        var (x, y, r) = (wide / 2, high / 2, corner * 0.45f);
        // Invariant keeps the decimal point. In a culture with decimal commas the numbers would
        // otherwise break the path.
        c.Cut(m, FormattableString.Invariant($"M{-x} {corner - y}C{-x} {r - y} {r - x} {-y} {corner - x} {-y}L{x - corner} {-y}C{x - r} {-y} {x} {r - y} {x} {corner - y}L{x} {y - corner}C{x} {y - r} {x - r} {y} {x - corner} {y}L{corner - x} {y}C{r - x} {y} {-x} {y - r} {-x} {y - corner}Z"),
            front - back, 1);
    }

    /// <summary>All left hands. 40 wide, hangs on the wall.</summary>
    public static Sculpture GloveBox { get; } = new(c =>
    {
        c.Block(Wood.Lit(0.08f), new(0, -11, 0), new(46, 22, 24), 1.6f);
        // The cut takes away the upper 4 of the box and leaves a rim. The gloves lie partly in
        // that space, so they are added after it.
        c.Block(Wood.Lit(-0.4f), new(0, -21, 0), new(41, 6, 19), 1, cut: true);
        // The remainders mix the colours without leaving a byte: red falls from 230 to 118, green
        // stays within 90 to 210, and blue within 110 to 210. The tilt fans out from -28 to 28.
        for (var i = 0; i < 5; i++)
            ChemistryFinds.LeftHand(c, Carpentry.Cloth((byte)(230 - i * 28), (byte)(90 + i * 60 % 130), (byte)(110 + i * 50 % 120)), new(-16 + i * 8, -16 - i % 2 * 2, i % 2 * 5 - 2), i * 14 - 28, 0.8f);
        c.Block(Paper, new(0, -10, 12.4f), new(26, 8, 0.6f), 0.3f);
        c.Raise(Dark, "LOST", new(0, -10, 12.8f), 4.6f);
    });

    /// <summary>Round and white, with a huge sponge, a tap like a swan. Stands on the bench; 52 wide.</summary>
    public static Sculpture Sink { get; } = new(c =>
    {
        c.Ball(Chalk with { Gloss = 0.5f, Grain = Grain.None }, new(0, 0, 0), new Vector3(27, 12, 19));
        // The first cut removes what is above -6 and gives a level rim; the second hollows the
        // bowl down to 4. The tap rises through the space cut away, so it has to come afterwards.
        c.Block(Pale, new(0, -12, 0), new(60, 12, 42), 0.4f, cut: true);
        c.Ball(Pale.Lit(-0.12f), new(0, -5, 0), new Vector3(23, 9, 15.6f), cut: true);
        c.Bend(Steel.Lit(0.2f), 1.7f, 1.3f, 0, new(0, 0, -20), new(0, -22, -20), new(0, -30, -12), new(0, -26, -4), new(0, -21, -3));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Glaze(Clear[side < 0 ? 1 : 3]), new(side * 8, -7, -20), new Vector3(3, 2, 3));
    });

    /// <summary>
    /// Placed at the sink's own origin, it lies in the bowl and rises to -14.5, which is 8.5 above
    /// the rim.
    /// </summary>
    public static Sculpture SpongeInTheSink { get; } = new(c => c.Block(new(new(244, 206, 92), Grain.Stone, 0.5f), new(4, -9, 4), new(30, 11, 17), 3));
}
