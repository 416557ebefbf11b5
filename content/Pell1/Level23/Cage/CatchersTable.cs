/*
 * Shows the catchers' table from near and lets the player take the boat hook from it.
 * AtCatchersTable opens the zoom, adds four places that only speak, and makes the hook
 * collectable; CatchersTable models the picture. The hook is built apart from the background, so
 * that it can leave the table when taken, and FromAfar gives it a place in the cage as well.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    private void AtCatchersTable()
    {
        var table = ZoomShot(18, cage.Area("table", 400, 640, 290, 196), CatchersTable.Ground);
        // The x goes into the area's name, so the two cups stay distinct while both say the same
        // line.
        foreach (var (what, x, y, wide) in new[] { ("Cup", 270, 345, 120), ("Cup", 812, 336, 124), ("Sandwich", 626, 336, 138), ("Glasses", 750, 500, 138) })
            table.Area($"{what} at {x}", x, y, wide, 110).Says($"Pell_L23_Catchers_{what}");
        cage.FromAfar(383, 545, width: 315, table.Collectable(BoatHook, CatchersTable.BoatHook));
    }
}

/// <summary>Three mugs, one hand of cards that nobody wanted to lose, and a hook for boats that never see any.</summary>
internal sealed class CatchersTable() : CageView(640, 380, centimetre: 9, above: 22, far: 260)
{
    /// <summary>
    /// Height of the table top; what stands on it is measured from here, and the forest floor lies
    /// 72 below, since larger means lower.
    /// </summary>
    private const float Top = 8;

    private static readonly CatchersTable View = new();
    public static Painting Ground { get; } = View.Background("catchers-table");
    public static Painting BoatHook { get; } = View.Part("boat-hook-on-the-table");

    protected override void Build(Set set)
    {
        set.Reach = 20;
        Forest(set, Top + 72, 300, 220);
        set.Put(CageClay.Table, 0, Top + 73, 0);
        set.Put(CageClay.TinMug, -36, Top, -14, 40, scale: 1.2f);
        set.Put(CageClay.TinMug, 30, Top, -17, 150, scale: 1.2f);
        set.Put(CageClay.PlayingCards, -24, Top - 0.4f, 14, 10, scale: 1.2f);
        set.Put(Finds.Sandwich, 6, Top, -14, 30, scale: 0.9f);
        set.Put(CageClay.LitLantern, 45, Top, 14, 20);
        set.Put(Finds.Spectacles, 22, Top, 18, 20, scale: 0.8f);
        set.Apart("boat-hook-on-the-table", Set.Lying(CageFinds.BoatHook, 82), -1, Top, 2, scale: 0.84f);
    }

    /// <summary>The lantern reaches as far as the cards. Below the table it is night.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Blend(new SKRect(0, 600, 1260, 860), new SKColor(14, 22, 70).Fade(0), new SKColor(14, 22, 70).Fade(0.62f), new SKColor(14, 22, 70).Fade(0.8f));
        p.Glow(1060, 446, 330, new(255, 186, 90), 0.5f);
    });
}
