/*
 * Shows the mortar close by, where the player can take a pestle and a bundle of pegs that is good
 * for two uses. AtMortar makes the close view and hands over both finds, which Build sets apart
 * from the background so that they can go. Mortar and Cob are clay models that Build places, with
 * heights measured from Soil.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtMortar()
    {
        var mortar = ZoomShot(24, store.Area("mortar", 406, 800, 190, 135), MortarCorner.Ground).Refuses("Pell_L17_ForCorn", Nuts);
        mortar.Area("cobs", 52, 681, 287, 170).Says("Pell_L17_Cobs");
        store.FromAfar(331, 702, width: 374, mortar.Collectable(Pestle, MortarCorner.Pestle), mortar.Collectable(Bamboo, MortarCorner.Pegs, uses: 2));
    }
}

/// <summary>Where the maize became flour. It has been a while.</summary>
internal sealed class MortarCorner() : StoreView(540, 790, centimetre: 12, above: 26, far: 170)
{
    private const float Soil = 24;

    private static readonly MortarCorner View = new();
    public static Painting Ground { get; } = View.Background("mortar-corner");
    public static Painting Pestle { get; } = View.Part("pestle-in-the-mortar");
    public static Painting Pegs { get; } = View.Part("bundle-of-pegs");

    /// <summary>Stone, with a broad foot and a frog's face.</summary>
    public static Sculpture Mortar { get; } = new(c =>
    {
        var stone = CourtClay.Grey.Lit(-0.1f);
        c.Turned(stone.Lit(-0.1f), "M0 0L14 0L13.4 -2.4L10 -7L0 -7Z", 0.8f);
        c.Turned(stone, "M0 -5L11 -6C18 -10 20 -17 20 -25L0 -25Z", 1.4f);
        // Hollows the bowl from -11 up to -27, past the rim at -25, so that no skin of stone stays
        // across the mouth. The flour comes after, or the cut would take it too.
        c.Turned(stone.Lit(0.14f), "M0 -11L9 -13C14 -17 15.6 -21 16 -27L0 -27Z", 0.8f, cut: true);
        c.Ball(new(new(232, 196, 112), Grain.Stone, 1, 1.2f), new(0, -12, 0), new Vector3(11, 3.4f, 11));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(stone.Lit(0.08f), new(side * 8, -20, 17.4f), 3.6f);
            c.Ball(StoreClay.Hole, new(side * 8, -20, 20.4f), 1.4f);
        }
        c.Bend(StoreClay.Hole, 0.6f, 0.6f, 0, new(-8, -13, 18.4f), new(0, -10.4f, 19), new(8, -13, 18.4f));
    });

    protected override void Build(Set set)
    {
        Floor(set, Soil);
        set.Put(new(c => StoreClay.Jar(c, 0)), -54, Soil, -34, scale: 0.9f);
        set.Put(new(c => StoreClay.Jar(c, 3)), 60, Soil, -40, 30);
        set.Put(Mortar, -9, Soil, 0);
        foreach (var (x, z, turn) in new[] { (-38f, 14f, 30f), (-31, 21, -12) })
            set.Put(Cob, x, Soil, z, turn);
        // Remainders scatter the kernels the same way at every run: number 3 falls at x = 51 % 50
        // - 26 = -25 and z = 20 + 9 = 29.
        for (var i = 0; i < 12; i++)
            set.Put(new(c => c.Ball(new(new(238, 190, 84), Grain.None, 1, 0, 0.3f), new(0, -0.7f, 0), new Vector3(1, 0.8f, 1.1f))), i * 17 % 50 - 26, Soil, 20 + i * 7 % 12);
        // The hollow's floor is at Soil - 11 and the flour rises to about Soil - 15.4, so a foot
        // at Soil - 14 stands a little way in the flour.
        set.Apart("pestle-in-the-mortar", StoreClay.Pestle, -7, Soil - 14, 1, 0, 0, 24, 1.1f);
        set.Apart("bundle-of-pegs", StoreClay.Bamboo, 27, Soil, 9, 10, 14, 12, 1.1f);
    }

    private static Sculpture Cob { get; } = new(c =>
    {
        Material corn = new(new(242, 194, 80), Grain.None, 1, 0, 0.3f), husk = new(new(176, 184, 110), Grain.Leather);
        for (var row = 0; row < 9; row++)
            for (var i = 0; i < 8; i++)
            {
                // Odd rows are turned by 0.4, about half of the 0.785 between two kernels, so they
                // sit in the gaps. thick shrinks from 2.5 to about 1.48 at the ninth row, which
                // gives the cob its tip.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + row % 2 * 0.4f);
                var thick = 2.5f - row * row * 0.016f;
                c.Ball(corn.Lit((row + i) % 3 * 0.06f), new(row * 1.7f - 7, -2.8f + sin * thick, cos * thick), 1.05f);
            }
        foreach (var side in AnimalParts.Sides)
            c.Feather(husk, new(-9, -2.8f, 0), new(3, -2, side * 5), new(0, -1, side * 0.6f), 2.4f);
    });
}
