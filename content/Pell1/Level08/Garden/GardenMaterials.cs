/*
 * Gathers the colours and materials that the garden's drawings share, so that one change here
 * reaches whatever is drawn with them. Enamel makes its material on request, because its colour
 * differs from piece to piece.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What the garden in the gorge is made of.</summary>
internal static class GardenMaterials
{
    public static readonly SKColor Fern = new(84, 132, 88), Moss = new(122, 150, 92), Petal = new(232, 166, 172),
        Honey = new(244, 196, 92), Apple = new(150, 186, 84);

    /// <summary>
    /// Chrome is a lightened copy of the shared steel: the with expression sets the gloss on that
    /// copy only.
    /// </summary>
    public static readonly Material
        Slate = new(new(92, 110, 126), Grain.Stone, 0.8f, 0.9f, 0.12f), Marble = new(new(226, 226, 218), Grain.Plaster, 1, 0.5f),
            Tar = new(new(58, 56, 66), Grain.Wood, 1, 0.8f),
        Ash = new(new(206, 170, 122), Grain.Wood), Chrome = Material.Steel.Lit(0.35f) with { Gloss = 1 },
        Rubber = new(new(44, 42, 52), Grain.None, Gloss: 0.25f),
        Hemp = new(new(206, 172, 118), Grain.Cloth), Tin = new(new(166, 178, 182), Grain.Metal, 1, 0.6f, 0.7f),
        Rust = new(new(162, 96, 62), Grain.Stone, 0.5f, 0.7f, 0.3f);

    public static Material Enamel(SKColor color) => new(color, Grain.None, Gloss: 0.35f);
}
