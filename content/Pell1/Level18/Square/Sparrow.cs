/*
 * Models small birds from balls, rods and feathers, all through one recipe, `Of`, which takes
 * three materials and some switches for pose and mood. The ready-made birds are static properties,
 * each made once from it and then shared. Y grows downwards, so the feet are near zero and the
 * head is at -12; with no turn the bird faces +Z.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Small round birds: real ones in the bath, and those of brass on the kitchen's door.</summary>
internal static class Sparrow
{
    public static readonly Material Gold = new(new(250, 196, 92), Grain.None, 1, 0, 0.9f), Copper = new(new(228, 118, 84), Grain.None, 1, 0, 0.9f);

    private static readonly Material Brown = new(new(164, 108, 74), Grain.Cloth), Cream = new(new(238, 214, 182), Grain.Cloth), Cap = new(new(122, 68, 56), Grain.Cloth),
        Beak = new(new(246, 158, 66), Grain.None, 1, 0, 0.4f);

    /// <summary>
    /// Static initialisers run from top to bottom, so the materials must stay above the birds:
    /// placed below, they would still hold their default when `Of` receives them.
    /// </summary>
    public static Sculpture Brass { get; } = Of(Gold, Gold.Lit(0.14f), Copper);

    public static Sculpture Real { get; } = Of(Brown, Cream, Cap);

    /// <summary>Wings up, eyes shut: it is in the water.</summary>
    public static Sculpture Splashing { get; } = Of(Brown, Cream, Cap, isContent: true, wings: 46);

    public static Sculpture Asleep { get; } = Of(Brown, Cream, Cap, isContent: true);

    /// <param name="turn">Where it looks: 90 is to the right.</param>
    /// <param name="wings">How far they are lifted, in degrees.</param>
    /// <param name="crest">A tuft that stands up, for whoever sits at an end.</param>
    public static Sculpture Of(Material coat, Material belly, Material cap, float turn = 0, bool isContent = false, float wings = 0, bool crest = false, bool isCross = false) => new(c =>
    {
        // The body takes half the turn and the head all of it: at 90 the body stands at 45. The
        // head is placed after this scope has closed, so the two angles don't add up.
        using (c.At(0, 0, 0, turn * 0.5f))
        {
            c.Ball(coat, new(0, -5.4f, 0), isCross ? new Vector3(6.6f, 6.2f, 6.6f) : new Vector3(5.2f, 5.2f, 5.8f));
            c.Ball(belly, new(0, -4.6f, 2), isCross ? new Vector3(5.2f, 4.8f, 5.2f) : new Vector3(4, 4.2f, 4.4f));
            c.Feather(coat, new(0, -5, -4), new(0, -7, -14), new(0, 1, 0.1f), 2.2f);
            foreach (var side in AnimalParts.Sides)
            {
                // Folded wings already lean 6 degrees, and 46 gives 6 + 46 * 1.6 = 79.6.
                using (c.At(side * (isCross ? 5.8f : 4.6f), -7, 0, 0, 0, -side * (6 + wings * 1.6f)))
                    c.Ball(cap, new(side * 0.5f, 2.6f, -1), new Vector3(1.2f, 4, 3.6f));
                c.Bend(Beak, 0.5f, 0.4f, 0, new(side * 1.8f, -1, 1.4f), new(side * 1.8f, 0, 1.8f), new(side * 2, 0.3f, 5.6f));
            }
            if (isCross)        // all feathers on end
                for (var i = 0; i < 22; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * 2.4f);
                    // From 12 on the tufts point level or downwards; those that also point
                    // forwards, 13 and 21, are left out.
                    if (i > 11 && cos > 0.9f)       // but those of its belly
                        continue;
                    c.Tuft(coat.Lit(i % 2 * 0.1f), new(0, -5.4f, 0), new(sin, i / 11f - 1.1f, cos * 0.7f - 0.2f), new(sin * 2.4f, i / 9f - 1.8f, cos), 1.3f, 0);
                }
        }
        // From here to the end sizes are in fifths: a radius of 22 becomes 4.4.
        using var head = c.At(0, -12, 2, turn, scale: 0.2f);
        c.Ball(coat, default, new Vector3(22, 21, 21));
        c.Ball(cap, new(0, -9, -3.4f), new Vector3(20, 15, 20));
        c.Rod(Beak, 7.5f, 1.5f, 0, new(0, 4.6f, 18), new(0, 6, 34));
        if (isContent)
            c.ClosedEyes(0.86f, -4, 3.2f);
        else
            c.Eyes(0.72f, -2, 4.8f, AnimalParts.White, 1.3f);
        if (isCross)
            foreach (var side in AnimalParts.Sides)
                c.Rod(AnimalParts.Black, 2.2f, 2.2f, 0, c.Skin(new(0, -5, 0), new(side * 0.34f, 0, 1)), c.Skin(new(0, -13, 0), new(side * 1.1f, 0, 1)));
        if (crest)
            for (var i = -1; i <= 1; i++)
                c.Tuft(cap, default, new(i * 0.36f, -1, 0), new(i * 7.5f + 2, -14 + i * i * 3.5f, -3), 5.5f, 0);
    });
}
