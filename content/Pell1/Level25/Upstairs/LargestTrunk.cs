/*
 * Lets the player look at the largest trunk from near and take one strap off it. The scene method
 * ties the close view to the store, and LargestTrunk paints that view, with the strap as a
 * separate picture that can vanish.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

using static BrindleCove.Content.Pell1.Level25.StoreClay;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>It has carried all the others for years. One strap less won't bring it down.</summary>
    private void AtLargestTrunk()
    {
        // The strap as seen from across the room. Taking the near one hides this too, so both
        // views agree.
        var afar = store.Part(StoreRoom.TowersStrap);
        var trunk = ZoomShot(22, store.Area("largest trunk", StoreRoom.LargestAt), LargestTrunk.Ground).Greets("Pell_L25_Stickers");
        trunk.Collectable(Strap, LargestTrunk.Strap).Hides(afar).Taken.Says("Pell_L25_StrapTaken");
    }
}

/// <summary>Its front, with a label for each mountain.</summary>
internal sealed class LargestTrunk() : StoreNear(380, 800, centimetre: 10, above: 10, far: 220)
{
    private static readonly LargestTrunk View = new();
    public static Painting Ground { get; } = View.Background("largest-trunk-near");
    public static Painting Strap { get; } = View.Part("strap-of-the-trunk");

    protected override void Build(Set set)
    {
        const float floor = 32;
        set.Reach = 14;
        set.Boards(Wood, 0, floor, 20, 220, 150, 4, 7);
        set.Put(new(c =>
        {
            // Built without straps, because the one that can be taken is a part of its own; a
            // strap painted here would stay behind.
            Trunk(c, StoreClay.Camel, 122, 66, 66, hasStraps: false);
            Stickers(c);
        }), 0, floor, -18);
        set.Put(Finds.Boot, -68, floor, 18, 30, scale: 1.1f);
        set.Put(Finds.Compass, 58, floor, 28, -20, scale: 1.1f);
        set.Put(Finds.Lantern, 71, floor, 2, 10, scale: 1.1f);
        // It has the same origin as the trunk, so its numbers are measured on the trunk. Move one
        // and the other must follow.
        set.Apart("strap-of-the-trunk", new(c =>
        {
            c.Block(UpstairsFinds.Leather.Lit(0.08f), new(3, -33, 34), new(9, 66, 2.4f), 0.9f);
            c.Block(UpstairsFinds.Leather.Lit(0.08f), new(3, -67, 16), new(9, 2.4f, 38), 0.9f);
            c.Block(Makings.Brass, new(3, -40, 35.6f), new(14, 12, 2), 1.2f);
            c.Block(UpstairsFinds.Leather.Lit(0.16f), new(3, -38, 36.6f), new(8, 16, 1.4f), 0.6f);
            c.Rod(Makings.Brass.Lit(0.2f), 0.8f, 0.8f, 0, new(3, -45, 38), new(3, -34, 38));
            // The holes sit at -26, -21, -16 and -11, at 35.2, the front face of the leather.
            for (var hole = 0; hole < 4; hole++)
                c.Ball(Makings.Dark, new(3, -26 + hole * 5, 35.2f), new Vector3(1, 1, 0.4f));
        }), 0, floor, -18);
    }
}
