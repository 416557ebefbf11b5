/*
 * Opens a close view of a crate in the hall and starts a search for hidden things from it. AtCrate
 * makes the shot, the area over its wood wool and the search behind that area, then gives script
 * the search's manager, a call on completion and the hidden area of the emptied crate. The Crate
 * class models the ground of the shot: tiles, box, wool and the steamer pieces stuck in it.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCrate()
    {
        var crate = ZoomShot(8, hall.Area("crate", 1410, 682, 320, 190), Crate.Ground);
        // It has the same rectangle as the full crate's area, so it can take over that place.
        // Change both together.
        script.EmptyCrate = hall.Area("empty crate", 1410, 682, 320, 190).Says("Pell_L3_EmptyCrate").Hidden();
        woodWool = crate.Area("wood wool", 70, 60, 1120, 740);
        var search = Search(1, LevelManager_3.CrateSearched, woodWool, InTheCrate.Ground);
        EightThings(search, InTheCrate.Things, Level03Paintings.CrateIcons);
        search.Group(InTheCrate.View, ("crate-desk-bell", "CrateBell"), ("crate-bottle-post", "CrateBottle"),
            ("crate-knot", "CrateKnot"), ("crate-gear", "CrateGear"), ("crate-post-horn", "CrateHorn"));
        search.Riddle("crate-bottle-post", "Pell_L3_Find_3");
        search.Riddle("crate-knot", "Pell_L3_Find_4");
        search.Riddle("crate-post-horn", "Pell_L3_Find_5");
        search.NextTime(new InTheCrate(visit: 2));
        search.Completed.Calls(script.HiddenObjectsCollected);
        script.HiddenManager = search.Manager;
    }
}

/// <summary>The open crate. Brass shines through the wood wool.</summary>
internal sealed class Crate() : SmallSet(QuayLight.Hall, centimetre: 9.6f, above: 42, far: 170)
{
    private static readonly Crate View = new();
    public static Painting Ground { get; } = View.Background("crate");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Granite.Of(new(50, 58, 92)));

    protected override void Build(Set set)
    {
        var (oak, wool) = (Material.Oak.Of(new(178, 124, 78)), new Material(new(232, 192, 120), Grain.None));
        set.Shape(c =>
        {
            // An even sum of row and column gives a light tile, an odd one a dark tile. Row 2,
            // column 3 is dark and lies at x -18, z -108. Tiles of 35.4 on a step of 36 leave a
            // joint of 0.6.
            for (var row = 0; row < 8; row++)
                for (var i = 0; i < 8; i++)
                    c.Block(new((row + i) % 2 == 0 ? new(170, 164, 156) : new(68, 78, 114), Grain.Stone, 1, 0.4f, 0.3f),
                        new(i * 36 - 126, 36, row * 36 - 180), new(35.4f, 4, 35.4f), 0.8f);
        });
        set.Box(oak, 0, 33, 0, 92, 56, 40, 3, oak.Lit(-0.3f));
        set.Shape(c =>
        {
            foreach (var x in new[] { -40f, 40 })
                c.Block(oak.Lit(0.12f), new(x, 14, 33), new(8, 42, 3), 0.8f);
            c.Raise(new(new(92, 52, 50), Grain.None), "QUAY 9", new(0, 21, 31.4f), 15, 0.3f);
            var dice = new Dice(new SKRect(0, 0, 92, 56));
            // Only the top is filled: the middles of the strands keep between -4 and 3 in height,
            // and within 41 and 24 of the centre, just inside walls that stand 46 and 28 away.
            for (var i = 0; i < 300; i++)
                using (c.At(dice.Between(-41, 41), dice.Between(-4, 3), dice.Between(-24, 24),
                    dice.Between(0, 360), dice.Between(-24, 24)))
                    c.Bend(wool.Lit(dice.Between(-0.25f, 0.08f)), 0.5f, 0.4f, 0, new(-8, 1, 0), new(-3, -1.4f, 2.4f),
                        new(2, -0.4f, -2), new(8, 1, 1));
        });
        // Heights from -2 to 0 put the pieces in the middle of the wool, so strands lie both over
        // and under them.
        set.Put(SteamerPieces.Funnel, -20, 0, 2, 0, 20, 52, 1.3f);
        set.Put(SteamerPieces.Propeller, 18, -1, -8, 20, -50, 0, 1.4f);
        set.Put(SteamerPieces.Wheelhouse, 6, 0, 13, -24, -20, 8, 1.3f);
        set.Put(Finds.Telescope, 27, -2, 10, 40, scale: 0.9f);
        set.Put(Finds.Lantern, -32, -1, -12, 14, -30, 0, 0.9f);
        set.Shape(c =>
        {
            // The lid leans behind it.
            using (c.At(34, 34, -52, -12, -18))
                for (var i = 0; i < 5; i++)
                    c.Block(oak.Lit(i % 2 * -0.08f), new(0, -6 - i * 11.6f, 0), new(96, 11, 2.6f), 0.7f);
        });
    }
}
