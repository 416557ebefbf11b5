/*
 * Paints the backdrop for standing things in three parts of the house. Each method blurs its
 * room's ground, then calls Top, which shades the wall above Edge and lays the table's boards
 * below it; props come after Top, or the boards would cover them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Where things from the bag are looked at that stand: one table in each part of the house, and its wall behind.</summary>
internal static class TableTops
{
    private const float Edge = 548;

    /// <summary>It is still night there.</summary>
    public static void Kitchen(Painter p)
    {
        p.BlurredAround(KitchenRoom.Ground, 1000, 580, 2);
        p.Fill(new SKRect(0, 0, CloseUp.Width, Edge), new SKColor(12, 20, 78).Fade(0.56f));
        Top(p, HouseMaterials.KitchenWood.Lit(0.06f));
        p.Put(Finds.EggCup, 170, 676, 170);
        p.Put(Finds.Mug, 1090, 664, 196);
        // The night wash on the table comes last, so that it tints the cup and the mug too where
        // they stand below the edge, and is weaker than the one on the wall.
        p.Fill(new SKRect(0, Edge, CloseUp.Width, CloseUp.Height), new SKColor(12, 20, 78).Fade(0.24f));
    }

    public static void Attic(Painter p)
    {
        p.BlurredAround(AtticRoom.Ground, 760, 440, 2);
        Top(p, Material.Oak.Lit(-0.16f));
    }

    public static void Cellar(Painter p)
    {
        p.BlurredAround(CellarRoom.Ground, 960, 420, 2);
        Top(p, Material.Oak.Lit(-0.3f));
        p.Put(Finds.Onion, 180, 690, 180);
        p.Put(Finds.Potato, 1096, 680, 170);
    }

    private static void Top(Painter p, Material wood)
    {
        p.Fill(new SKRect(0, 0, CloseUp.Width, Edge), Tone.Shade.Fade(0.36f));
        p.FloorGround(new SKRect(0, Edge, CloseUp.Width, CloseUp.Height), 300, (q, r) => q.Boarded(r with { Left = -20 }, wood, 90, 4000, upright: false), 1.3f);
    }
}
