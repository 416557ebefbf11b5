/*
 * Gives each of the five senses one colour and one modelled sign, so that whatever carries a sign
 * looks the same wherever it is met. Badge lays the enamel disc and its brass rim and calls Sign
 * for the figure on it; Sign can also be used alone. Both move and scale the clay first, so the
 * numbers after that are parts of the size asked for, with y growing downwards and z towards the
 * viewer. The scope is given back when the method ends.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>Whoever is to wake must wake with all five.</summary>
internal enum Sense { Nose, Hand, Eye, Tongue, Ear }

/// <summary>The five signs of the laboratory: on flasks, doors, sockets and glasses they are always the same.</summary>
internal static class Senses
{
    /// <summary>
    /// In the order of the enum's values, which other code relies on when it matches a list to the
    /// senses by index.
    /// </summary>
    public static readonly Sense[] All = Enum.GetValues<Sense>();

    private static readonly Material Skin = Glaze(new(236, 186, 150)) with { Gloss = 0.2f }, Inside = Glaze(new(196, 112, 96)),
        Black = Glaze(new(44, 30, 40)), Snow = Glaze(new(232, 230, 222));

    /// <summary>
    /// The last arm serves Ear, and would also catch a value that is not in the enum, for which
    /// Sign draws nothing.
    /// </summary>
    public static SKColor Colour(this Sense sense) => sense switch
    {
        Sense.Nose => new(84, 178, 84),
        Sense.Hand => new(66, 128, 214),
        Sense.Eye => new(236, 186, 44),
        Sense.Tongue => new(214, 52, 44),
        _ => new(232, 118, 166),
    };

    /// <summary>A round enamel sign in a brass rim, which faces the viewer.</summary>
    /// <param name="size">Its radius.</param>
    public static void Badge(this Clay c, Sense sense, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Ball(Glaze(sense.Colour().Lit(-0.42f)), default, new Vector3(0.96f, 0.96f, 0.16f));
        c.Ring(Brass, default, 0.98f, 0.12f);
        // Scales multiply: on a badge of size 10 the figure gets 6.6 for half its height. It
        // stands at z 0.16, level with the front of the disc, or the enamel would swallow it.
        c.Sign(sense, new(0, 0, 0.16f), 0.66f);
    }

    /// <param name="size">Half of its height.</param>
    public static void Sign(this Clay c, Sense sense, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        switch (sense)
        {
            case Sense.Nose:
                // From the side, as people have it: two holes from the front are a pig's.
                c.Cut(Skin, "M-0.2 -0.98C0.02 -1.02 0.12 -0.78 0.26 -0.44C0.4 -0.1 0.9 0.04 0.94 0.42C0.96 0.78 0.56 0.84 0.3 0.8C0 0.94 -0.4 0.94 -0.62 0.74C-0.86 0.48 -0.66 0.1 -0.54 -0.24C-0.44 -0.54 -0.44 -0.94 -0.2 -0.98Z", 0.4f, 0.2f);
                c.Ball(Skin, new(0.4f, 0.4f, 0.04f), new Vector3(0.46f, 0.38f, 0.3f), join: 0.4f);
                c.Bend(Skin.Lit(-0.22f), 0.06f, 0.04f, 0, new(-0.14f, 0.16f, 0.21f), new(-0.34f, 0.22f, 0.21f), new(-0.42f, 0.42f, 0.21f), new(-0.34f, 0.6f, 0.21f), new(-0.2f, 0.68f, 0.21f));
                c.Ball(Black, new(0.12f, 0.62f, 0.24f), new Vector3(0.22f, 0.11f, 0.1f));
                break;
            case Sense.Hand:
                c.Block(Skin, new(0.04f, 0.36f, 0), new(0.96f, 0.96f, 0.34f), 0.16f);
                // Finger roots are 0.225 apart and tips 0.31, so the hand spreads: the first leans
                // from -0.3 to -0.44, the last from 0.375 to 0.49. The small array holds how high
                // each tip goes.
                for (var i = 0; i < 4; i++)
                    c.Rod(Skin, 0.14f, 0.13f, 0.03f, new(-0.3f + i * 0.225f, 0.1f, 0),
                        new(-0.44f + i * 0.31f, new[] { -0.6f, -0.84f, -0.82f, -0.54f }[i], 0));
                c.Bend(Skin, 0.17f, 0.14f, 0.06f, new(-0.3f, 0.6f, 0), new(-0.68f, 0.3f, 0), new(-0.88f, -0.06f, 0));
                c.Bend(Inside, 0.04f, 0.04f, 0, new(-0.26f, 0.3f, 0.17f), new(0.06f, 0.42f, 0.18f), new(0.4f, 0.26f, 0.17f));
                break;
            case Sense.Eye:
                c.Ball(Snow, new(0, 0.14f, 0), new Vector3(1.06f, 0.66f, 0.22f));
                // White, iris, pupil and glint each come further forward than the one before, with
                // middles at z 0, 0.14, 0.2 and 0.3, so that none is buried.
                c.Ball(Glaze(new(214, 140, 30)), new(0, 0.14f, 0.14f), new Vector3(0.44f, 0.46f, 0.14f));
                c.Ball(Black, new(0, 0.14f, 0.2f), new Vector3(0.23f, 0.25f, 0.12f));
                c.Ball(Snow, new(-0.14f, 0, 0.3f), 0.08f);
                c.Bend(Black, 0.09f, 0.09f, 0, new(-1.06f, 0.1f, 0.12f), new(-0.6f, -0.4f, 0.14f), new(0, -0.56f, 0.16f), new(0.6f, -0.4f, 0.14f), new(1.06f, 0.1f, 0.12f));
                // The square of i drops the outer lashes along the curve of the lid: roots at
                // -0.54 in the middle, then -0.47, then -0.26 at the corners.
                for (var i = -2; i <= 2; i++)
                    c.Rod(Black, 0.08f, 0.05f, 0, new(i * 0.36f, -0.54f + i * i * 0.07f, 0.12f), new(i * 0.5f, -0.94f + i * i * 0.1f, 0.12f));
                break;
            case Sense.Tongue:
                c.Cut(Black, "M-0.96 -0.72C-0.4 -0.86 0.4 -0.86 0.96 -0.72C0.96 0 0.5 0.3 0 0.3C-0.5 0.3 -0.96 0 -0.96 -0.72Z", 0.24f, 0.06f);
                c.Block(Snow, new(0, -0.6f, 0.08f), new(1.3f, 0.26f, 0.2f), 0.08f);
                // Hangs down to 0.96, well below the lip at 0.3, so it is seen to be put out.
                c.Ball(Glaze(new(238, 92, 98)), new(0, 0.26f, 0.14f), new Vector3(0.5f, 0.7f, 0.2f));
                c.Rod(Glaze(new(176, 44, 60)), 0.05f, 0.04f, 0, new(0, -0.26f, 0.32f), new(0, 0.48f, 0.32f));
                break;
            case Sense.Ear:
                c.Cut(Skin, "M-0.36 0.96C-0.84 0.86 -0.4 0.36 -0.56 0C-0.94 -0.64 -0.44 -1 0.06 -1C0.74 -1 0.9 -0.36 0.64 0.1C0.48 0.4 0.34 0.42 0.22 0.66C0.1 0.92 -0.1 1.02 -0.36 0.96Z", 0.34f, 0.12f);
                c.Bend(Inside, 0.1f, 0.1f, 0, new(-0.36f, -0.36f, 0.18f), new(-0.1f, -0.7f, 0.18f), new(0.34f, -0.6f, 0.18f), new(0.4f, -0.16f, 0.18f), new(0.1f, 0.2f, 0.18f), new(-0.04f, 0.5f, 0.18f));
                c.Bend(Inside, 0.08f, 0.09f, 0, new(0, -0.36f, 0.18f), new(0.12f, -0.1f, 0.18f), new(-0.16f, 0.1f, 0.18f));
                break;
        }
    }
}
