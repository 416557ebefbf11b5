/*
 * Sculpts the counter and the sideboard once each, as static pieces which BreakfastRoom stands in
 * its scene.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What keeps the china and the toaster.</summary>
internal static class BreakfastFurniture
{
    private static readonly Material Navy = PensionLight.Navy.Of(new(70, 92, 150)), Mint = PensionLight.Mint;

    /// <summary>Four drawers, four doors, and room for a loaf.</summary>
    public static Sculpture Counter { get; } = new(c =>
    {
        // Four units with gaps of 1.4 take 4 * 66 + 3 * 1.4 = 268.2 of the 274, which leaves 2.9
        // at either end.
        const float wide = 274, deep = 38, each = 66;
        c.Block(Navy.Lit(-0.2f), new(0, -52, 0), new(wide, 104, deep), 2);
        c.Block(Navy.Lit(-0.1f), new(0, -4, 1), new(wide + 4, 8, deep + 4), 2);
        c.Block(PensionLight.Wood.Lit(0.26f), new(0, -105.4f, 1), new(wide + 10, 5.2f, deep + 9), 2.2f);
        for (var i = 0; i < 4; i++)
        {
            var x = (i - 1.5f) * (each + 1.4f);
            c.Drawer(Navy.Lit(0.1f), new(x, -88, deep / 2), each, 23, deep - 4, knobs: 2);
            // Even doors are set at their left edge and odd ones at their right, which makes two
            // pairs: the first starts at -134.1, the second at -0.7.
            c.Door(Navy.Lit(0.06f), new(x + (i % 2 == 0 ? -1 : 1) * each / 2, -10, deep / 2), i % 2 == 0 ? -1 : 1, each, 64, 0);
        }
    });

    /// <summary>Its lock counts nightcaps.</summary>
    public static Sculpture Sideboard { get; } = new(c =>
    {
        c.Cupboard(Mint, 118, 126, 40);
        c.Block(Brass, new(0, -70, 25), new(42, 22, 3), 2);
        // The hats stand at -13.5, -4.5, 4.5 and 13.5, a hair in front of the brass plate, whose
        // face is at 25 + 1.5 = 26.5.
        for (var i = 0; i < 4; i++)
            using (c.At(i * 9 - 13.5f, -64, 26.6f, scale: 0.7f))
                c.Put(Furnishings.EggHatOf(0));
    });
}
