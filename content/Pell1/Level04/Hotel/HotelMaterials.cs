/*
 * Holds the hotel's surfaces as shared values, so that close-ups and carried things match. Drawing
 * code takes a material as it stands or derives a variant from it on the spot with Lit or Of, so a
 * change to a base colour shifts its variants too.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What the Grand Hotel is made of: crimson silk in front, cream tiles behind, and gold leaf wherever a guest may
/// look.</summary>
internal static class HotelMaterials
{
    public static readonly Material Silk = new(new(172, 44, 54), Grain.Cloth, 1.2f, 0.5f) { Print = Prints.Pineapple };
    public static readonly Material Plush = new(new(168, 34, 46), Grain.Cloth, 0.7f, 0.8f);
    /// <summary>
    /// Some drawings take only its Color, for lines and lettering, and so show none of its grain or
    /// gloss.
    /// </summary>
    public static readonly Material Gold = new(new(218, 168, 82), Grain.Metal, 1, 0.3f, 0.85f);
    public static readonly Material Mahogany = new(new(140, 66, 46), Grain.Wood, 1, 0.4f);
    public static readonly Material PaleMarble = new(new(226, 208, 184), Grain.Stone, 1.4f, 0.5f);
    public static readonly Material RedMarble = new(new(142, 58, 56), Grain.Stone, 1.4f, 0.6f);
    public static readonly Material GreenMarble = new(new(43, 116, 96), Grain.Stone, 1.8f, 0.8f);
    public static readonly Material DarkMarble = new(new(22, 58, 56), Grain.Stone, 1.8f, 0.8f);
    public static readonly Material CreamTile = new(new(226, 208, 168), Grain.Plaster, 1, 0.3f);
    /// <summary>
    /// Gloss is given by name because the numbers before it keep their defaults.
    /// </summary>
    public static readonly Material Enamel = new(new(236, 226, 200), Grain.None, Gloss: 0.25f);
    public static readonly Material Leather = new(new(206, 128, 98), Grain.Leather, 1, 0.7f, 0.12f);
    public static readonly Material NightWood = new(new(81, 79, 124), Grain.Wood, 1, 0.35f);
    public static readonly Material Sage = new(new(150, 164, 146), Grain.Paper, 1, 0.5f) { Print = Prints.Pineapple };

    /// <summary>Behind the aquarium and the trophies.</summary>
    public static readonly Material LoungePaper = Material.Wallpaper.Of(new(76, 120, 175)) with { Print = Prints.Fish };
    public static readonly Material RoseCloth = new(new(188, 96, 104), Grain.Cloth, 1, 0.7f);
    /// <summary>
    /// Door 48 and the wardrobe are both built from this wood, lit up for panels and doors and down
    /// to -0.42 for the wardrobe's inside.
    /// </summary>
    public static readonly Material Cherry = new(new(164, 92, 64), Grain.Wood, 1, 0.4f);
}
