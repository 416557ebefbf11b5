/*
 * Builds a rack of shelves and fills it with tyres and odd things. Rows count from the top: 0 is
 * the highest on which things stand, 3 the lowest, and -1 is the board that closes the rack above.
 * Put and Tyre take a row and get its height from Foot, as the shelves do, so contents and boards
 * move together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The rack before the waiting room: tyres for ten cars, and what else found room.</summary>
internal static class TyreRackThings
{
    private const float Wide = 121, High = 201;

    public static Sculpture Rack { get; } = new(c =>
    {
        var steel = SurgeryMaterials.Chrome.Lit(-0.1f);
        c.Block(SurgeryMaterials.Mint.Lit(-0.45f), new(0, -High / 2 - 3, -20), new(Wide, High - 8, 2), 0.6f);
        foreach (var x in new[] { -Wide / 2, Wide / 2 })
            foreach (var z in new[] { -18f, 18 })
            {
                c.Rod(steel, 1.9f, 1.9f, 0, new(x, -7, z), new(x, -High - 4, z));
                c.Ball(SurgeryMaterials.Rubber, new(x, -3.6f, z), new Vector3(3.6f, 3.6f, 2));
            }
        for (var row = -1; row < 4; row++)
            c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.12f), new(0, Foot(row) + 1.6f, 0), new(Wide + 2, 3.2f, 39), 1);

        foreach (var x in new[] { -50f, -39, -28, -17, -6 })
            Tyre(c, x, 0, 62);
        Put(c, Furniture.FirstAid.Shut, 30, 0, 0, -8, 0.82f);
        Put(c, Furniture.FirstAid.Body, 30, 0, 0, -8, 0.82f);

        Put(c, Finds.Tin, -48, 1, 4, 20, 1.5f);
        Put(c, Finds.Bucket, -27, 1, 2, -20, 1);
        foreach (var x in new[] { -4f, 7, 18 })
            Tyre(c, x, 1, -64);
        Put(c, Finds.Globe, 43, 1, 0, 30, 0.9f);

        foreach (var x in new[] { -50f, -39 })
            Tyre(c, x, 2, 60);
        Put(c, Finds.Lantern, -20, 2, 2, 20, 1.1f);
        Put(c, Dog.EmptyBasket, 20, 2, 0, 0, 0.78f);
        using (c.At(17, Foot(2) - 13, 4, roll: -24))
            c.Put(Finds.Bone);

        foreach (var x in new[] { -49f, -38, -27 })
            Tyre(c, x, 3, 66);
        Put(c, Finds.Accordion, 5, 3, 2, -14, 0.9f);
        Tyre(c, 44, 3, -16);
    });

    /// <summary>
    /// Gives the upper face of a shelf: -156, -107.6, -59.2 and -10.8 for rows 0 to 3. The boards
    /// are 3.2 thick and centred 1.6 lower, so a thing placed at this height stands on them.
    /// </summary>
    private static float Foot(int row) => -High + 45 + row * 48.4f;

    private static void Put(Clay c, Sculpture thing, float x, int row, float z, float turn, float scale)
    {
        using (c.At(x, Foot(row), z, turn, scale: scale))
            c.Put(thing);
    }

    private static void Tyre(Clay c, float x, int row, float turn)
    {
        // The nod of 90 stands the tyre on its edge. Its bulge has a radius of 19, or 13.3 after
        // scaling, and with the tread about 13.7, so the lift of 13.6 brings it down onto the
        // shelf.
        using var there = c.At(x, Foot(row) - 13.6f, 0, turn, 90, scale: 0.7f);
        c.Turned(SurgeryMaterials.Rubber.Lit(0.2f), "M9.6 5.4L16 6C20 5 20 -5 16 -6L9.6 -5.4Z", 1);
        for (var tread = 0; tread < 20; tread++)
        {
            var (sin, cos) = MathF.SinCos(tread * MathF.Tau / 20);
            c.Rod(SurgeryMaterials.Rubber.Lit(-0.2f), 0.6f, 0.6f, 0, new(sin * 19, -3.6f, cos * 19), new(sin * 19, 3.6f, cos * 19));
        }
    }
}
