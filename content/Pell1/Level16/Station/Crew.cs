/*
 * Models eight people in clay, both lounging in deckchairs and marching with their soup. A number
 * from 0 to 7 is a person: Of makes the first seven from a row of looks and takes the last from
 * the kit's cook. The scenes with a chair, a plate or a pot start from Of, put the puppet in a
 * pose, and add what it holds. The private methods at the end are handed to the puppet and draw
 * from its pose and build, so that clothes follow the body.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Eight people who came for the ice, and stayed for the soup. The last one is the cook.</summary>
internal static class Crew
{
    /// <summary>
    /// One more than the rows of looks, because the cook has none. Of and Marching both take the
    /// highest number for the cook, so a new person needs a row as well as a higher Count.
    /// </summary>
    public const int Count = 8;

    private static readonly (SKColor Parka, SKColor Hat, SKColor Hair, float Girth, float Size, bool HasBeard)[] looks =
    [
        (new(222, 160, 52), new(58, 110, 150), new(168, 92, 52), 1.2f, 1, true), (new(70, 140, 150), new(224, 96, 74), new(72, 50, 46), 1, 0.94f, false),
        (new(188, 70, 82), new(238, 218, 170), new(206, 190, 170), 1.25f, 0.98f, true), (new(128, 104, 176), new(232, 178, 66), new(112, 62, 44), 1, 0.92f, false),
        (new(96, 150, 96), new(206, 74, 62), new(92, 62, 48), 1.35f, 0.9f, true), (new(224, 122, 66), new(86, 142, 158), new(226, 176, 92), 1, 1.02f, false),
        (new(76, 104, 160), new(242, 232, 208), new(214, 208, 202), 1.1f, 1.04f, true),
    ];

    /// <summary>
    /// From 7 on it is the cook, without whatever he has in Over; a negative number fails at the
    /// index. Girth goes to the coat and to the puppet alike, or a stout body would come through
    /// its parka.
    /// </summary>
    public static Puppet Of(int number) => number >= looks.Length ? Puppets.Cook with { Over = null } : new Puppet((c, j) => Parka(c, j, looks[number].Parka, looks[number].Girth), (c, him) => BobbleHat(c, him, number))
    {
        Sleeves = Cloth(looks[number].Parka), Legs = Cloth(new(74, 76, 100)), Hair = new(looks[number].Hair, Grain.Wood, 1, 0.8f), Girth = looks[number].Girth,
        Size = looks[number].Size, Shoes = new(new(196, 186, 170), Grain.Leather, 1, 0.5f, 0.1f), Over = Fur,
    };

    /// <summary>In deckchairs around the flagpole, with the pot in their middle. All look at the sun, away from the viewer.</summary>
    public static Sculpture AtTheFlagpole { get; } = new(c =>
    {
        for (var i = 0; i < Count; i++)
        {
            // Whole-number division makes two rows of four: number 0 sits at (-93, 0), number 3 at
            // (93, 0), and number 4 at (-73, 96). The turn runs from 166.5 to 193.5 degrees along
            // a row.
            var (x, z) = (i % 4 * 62 - 93 + i / 4 * 20, i / 4 * 96);
            using (c.At(x, 0, z, 180 + (i % 4 - 1.5f) * 9))
                c.Put(InADeckchair(i));
        }
        using (c.At(26, 0, -96, scale: 3.4f))
            c.Put(Finds.Pot);
    });

    public static Sculpture InADeckchair(int number) => new(c =>
    {
        c.Put(Furniture.DeckChair);
        c.Put(Of(number).In(Lounging));
    });

    /// <summary>
    /// Static fields are set in the order they are written, so this one comes after AtTheFlagpole.
    /// That holds only while a sculpture's lambda runs later than its construction.
    /// </summary>
    private static readonly Pose Lounging = new()
    {
        Hips = new(0, -36, 4), Lean = -26, LeftFoot = (new(-10, -8, 72), 0), RightFoot = (new(9, -10, 80), -24),
        LeftHand = new(-8, -70, 24), RightHand = new(9, -70, 24), Grip = 0.5f, Nod = 10, Face = Feeling.Glad,
    };

    /// <summary>Walks with a plate before him and a spoon in it, as to a picnic. The cook has the pot.</summary>
    /// <param name="isLast">He has thought of a chair.</param>
    public static Sculpture Marching(int number, bool left, bool isLast) => Of(number).In(Pose.Walking with
    {
        LeftFoot = left ? Pose.Walking.LeftFoot : (new(-7, -13, -19), 34), RightFoot = left ? Pose.Walking.RightFoot : (new(7, -8, 17), 0),
        LeftHand = isLast ? new(-16, -98, 16) : new(-11, -96, 27), RightHand = isLast ? new(16, -98, 16) : new(12, -96, 27), Grip = 0.6f, Nod = isLast ? -4 : 4,
    }, (c, _) =>
    {
        // The chair replaces the plate, hence the early return. It would replace the pot too, if
        // the cook were last.
        if (isLast)
        {
            using (c.At(0, -60, 24, 0, -6, 0, 0.86f))
            using (c.At(0, 48, 0, 0, 72))
                c.Put(Furniture.DeckChair);
            return;
        }
        using (c.At(0, number == Count - 1 ? -106 : -98, number == Count - 1 ? 42 : 36, scale: number == Count - 1 ? 2.3f : 1.5f))
            c.Put(number == Count - 1 ? Finds.Pot : Finds.Soup);
    });

    private static Material Cloth(SKColor colour) => new(colour, Grain.Cloth, 1.2f, 0.8f);

    /// <summary>
    /// Girth widens each ring but the first, so the collar is 8 for everyone. With a girth of 1.35
    /// the chest grows from 17 to 22.95.
    /// </summary>
    private static void Parka(Clay c, Pose j, SKColor colour, float girth) =>
        c.Garment(Cloth(colour), 0, 0, (j.Back(54), 8, 8), (j.Back(44), 17 * girth, 12.4f * girth), (j.Back(20), 17.4f * girth, 13.4f * girth), (j.Back(-5), 17 * girth, 13 * girth));

    /// <summary>Around the neck, and a row of toggles.</summary>
    private static void Fur(Clay c, Pose j)
    {
        Material fur = new(new(226, 214, 192), Grain.Cloth, 1, 1.6f);
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            // The first ball has no join, for what lies before it is the coat and not the collar.
            // Since y grows downwards, the collar hangs 5 below the neck in front and 1 behind.
            c.Ball(fur.Lit(i % 2 * -0.06f), j.Neck + new Vector3(sin * 10.4f, 3 + cos * 2, cos * 9 + 1), 4.4f, i == 0 ? 0 : 1.4f);
        }
        // Skin finds the front of the coat at each height, so the toggles lie on a stout belly as
        // on a thin one.
        foreach (var height in new[] { 32f, 20, 8 })
            c.Rod(Material.Oak.Lit(0.2f), 1.3f, 1.3f, 0, c.Skin(j.Back(height), Vector3.UnitZ) + new Vector3(-2.4f, 0, 0.6f), c.Skin(j.Back(height), Vector3.UnitZ) + new Vector3(2.4f, 0, 0.6f));
    }

    private static void BobbleHat(Clay c, Puppet him, int number)
    {
        var (_, hat, _, _, _, hasBeard) = looks[number];
        c.Ball(him.Hair, new(0, -2, -4), new Vector3(12.6f, 12, 10.6f));
        if (hasBeard)
        {
            c.Ball(him.Hair, new(0, 13, 5), new Vector3(11, 7, 8));
            c.Ball(him.Hair, new(0, 18, 6), new Vector3(7, 7, 6), join: 3);
            foreach (var side in new[] { -1, 1 })
                c.Bend(him.Hair.Lit(0.08f), 2.2f, 0.8f, 0, new(side * 0.8f, 6.6f, 13.6f), new(side * 5, 8, 13), new(side * 9, 8, 10));
        }
        else
            foreach (var side in new[] { -1, 1 })
                c.Bend(him.Hair, 3, 2, 0, new(side * 11, 0, 3), new(side * 13, 10, 4), new(side * 12, 22, 6));
        var wool = Cloth(hat);
        // This frame lasts to the end of the method. Hair and beard are laid before it and stay on
        // the head, while the hat rises by Jump and tilts by -4 for even numbers and 4 for odd
        // ones.
        using var on = c.At(0, -6 - him.Jump, -1, 0, 4, number % 2 * 8 - 4);
        c.Ball(wool, new(0, -4, 0), new Vector3(14.6f, 12.4f, 14.2f));
        for (var i = 0; i < 16; i++)
            using (c.At(0, 0, 0, i * 22.5f))
                c.Rod(wool.Lit(i % 2 * 0.14f - 0.04f), 2.5f, 2.5f, i == 0 ? 0 : 0.4f, new(0, 1.4f, 13.6f), new(0, -4, 13.8f));
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            c.Ball(Cloth(new(240, 232, 214)).Lit(i % 2 * -0.08f), new(sin * 2.6f, -18.4f + i % 2 * 1.6f, cos * 2.6f), 3.2f, i == 0 ? 0 : 0.8f);
        }
    }
}
