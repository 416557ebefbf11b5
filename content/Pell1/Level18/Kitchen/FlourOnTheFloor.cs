/*
 * Models the spilt flour with its burst bag and three sets of tracks, and opens the close-up in
 * which they can be studied. That close-up gives nothing to collect; it only has a text for
 * refusing. Drift and Bag are sculptures of their own because the kitchen sets them on its floor
 * as well as Build in the close-up. The tracks are made by Goose, Cat and Boot, which all lay
 * their print through Print, and the layer each passes decides who lies on top.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtFlour() => ZoomShot(17, kitchen.Area("flour on the floor", FeedKitchen.Flour), FlourOnTheFloor.Ground).Refuses("Pell_L18_EnoughTracks");
}

/// <summary>A bag has burst, and three have walked through it: first a goose, then a cat, then a boot. What lies on top came last.</summary>
internal sealed class FlourOnTheFloor() : SmallSet(ZooLight.Kitchen, centimetre: 8.6f, above: 66, far: 190)
{
    /// <summary>
    /// The names are set from left to right, so White has to come first: the other three are made
    /// from it.
    /// </summary>
    private static readonly Material White = KitchenClay.Flour.Of(new(200, 206, 222)), Pressed = White.Of(new(142, 106, 84)), Flake = White.Of(new(214, 160, 84)), Rim = White.Lit(0.1f);

    private static readonly FlourOnTheFloor View = new();
    public static Painting Ground { get; } = View.Background("flour-on-the-floor");

    /// <summary>130 wide and 76 deep, flat on its ground.</summary>
    public static Sculpture Drift { get; } = new(c =>
    {
        // Each lump is turned by the golden angle from the last, and the square root spaces them
        // evenly over the area. The factor far goes from 0.14 to 0.99, so the lumps shrink from
        // about 18 wide in the middle to 14 at the rim, and the drift thins out.
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var far = MathF.Sqrt((i + 0.5f) / 26);
            c.Ball(White, new(sin * far * 54, 0.6f, cos * far * 30), new Vector3(19 - far * 5, 2.6f, 14 - far * 4), i == 0 ? 0 : 2.4f);
        }
        // Remainders scatter the oats without chance, so they lie the same each time. Number 4
        // lies at 212 % 150 - 75 = -13 and 124 % 84 - 42 = -2.
        for (var i = 0; i < 30; i++)          // oats lie about, too
            using (c.At(i * 53 % 150 - 75, -0.6f, i * 31 % 84 - 42, i * 67))
                c.Ball(Flake.Lit(i % 3 * 0.08f - 0.08f), default, new Vector3(2.3f, 0.8f, 1.2f));
        // Each crosses those before it, and its rim lies on theirs.
        for (var step = 0; step < 6; step++)
            Goose(c, -49 + step * 18, 11 - step * 3.6f + step % 2 * 8, 78);
        // The turn follows the walk. A step goes 8.6 to the right and 4.6 towards the viewer,
        // about 28 degrees past 90, hence 118. The odd steps are set 5 nearer, as left and right
        // paws alternate.
        for (var step = 0; step < 9; step++)
            Cat(c, -37 + step * 8.6f, -23 + step * 4.6f + step % 2 * 5, 118);
        for (var step = 0; step < 2; step++)
            Boot(c, 8 + step * 17, 19 - step * 33, 16);
    });

    /// <summary>It lies on its side, and its mouth is to the right.</summary>
    public static Sculpture Bag { get; } = new(c =>
    {
        Material paper = new(new(216, 196, 158), Grain.Paper, 1, 0.5f), band = new(new(70, 120, 172), Grain.Paper);
        c.Block(paper, new(-20, -10, 0), new(40, 20, 30), 4);
        c.Block(paper.Lit(0.06f), new(2, -8.6f, 0), new(12, 17, 31), 2.4f, join: 2);
        // This block is taken away, not added. It reaches from 1 to 11 while the collar ends at 8,
        // so the mouth breaks through on the right and keeps a wall around it.
        c.Block(White, new(6, -8, 0), new(10, 13, 27), 2, cut: true);
        c.Block(band, new(-33, -10, 0), new(8, 20.8f, 30.8f), 4);
        c.Raise(band, "FLOUR", new(-14.6f, -7, 15), 6.2f);
        // The lying bag is 20 high, so -20 is its upper side, and the tilt of -90 lays the letters
        // flat on it.
        using (c.At(-13, -20, 3, 0, -90))
            c.Raise(band, "FLOUR", default, 8.6f);
        c.Ball(White, new(4, -3, 0), new Vector3(12, 5, 12));
        c.Ball(White, new(15, -0.6f, 1), new Vector3(14, 3, 14), join: 4);
    });

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 900, 860, 3);

    protected override void Build(Set set)
    {
        set.Stones(KitchenClay.FloorTile, 0, 8, -8, 250, 190, 30);
        // Its upper side is at 10, below the stones, so that the joints between them show
        // something dark.
        set.Shape(c => c.Block(KitchenClay.FloorTile.Lit(-0.3f), new(0, 12, 0), new(300, 4, 240), 1));
        set.Put(Drift, 0, 8.6f, 0);
        set.Put(Bag, -46, 8.6f, -26, -24);
        set.Put(Finds.Broom, 62, 8, 22, 20, -84, 40, 1.5f);                         // somebody meant well
    }

    /// <summary>Three toes with skin between them.</summary>
    private static void Goose(Clay c, float x, float z, float turn)
    {
        // The placing holds until the method returns and is then undone. Without the using, the
        // next print would be set relative to this one.
        using var there = Print(c, x, z, turn, 0);
        // The rim is larger but only 0.9 thick; the pressed shape within it is 1.3 thick and so
        // stays visible.
        c.Cut(Rim, "M0 7C-2 4 -7.6 -1 -8.4 -7C-5 -6 -3 -7 0 -9.6C3 -7 5 -6 8.4 -7C7.6 -1 2 4 0 7Z", 0.9f, 0.3f);
        c.Cut(Pressed, "M0 5C-1.6 3 -6 -1 -6.8 -5.4C-4 -4.6 -2.4 -5.4 0 -7.6C2.4 -5.4 4 -4.6 6.8 -5.4C6 -1 1.6 3 0 5Z", 1.3f, 0.2f);
        foreach (var toe in new[] { -5.6f, 0, 5.6f })
            c.Rod(Pressed.Lit(-0.24f), 0.8f, 0.6f, 0, new(0, 4, 0.7f), new(toe, toe == 0 ? -7 : -4.8f, 0.7f));
    }

    private static void Cat(Clay c, float x, float z, float turn)
    {
        using var there = Print(c, x, z, turn, 1);
        c.Ball(Rim, new(0, -0.6f, 0), new Vector3(4.8f, 5, 0.8f));
        c.Ball(Pressed.Lit(-0.16f), new(0, 1, 0.7f), new Vector3(2.3f, 1.8f, 0.5f));
        foreach (var (left, up) in new[] { (-2.9f, -1.4f), (-1.1f, -3.4f), (1.1f, -3.4f), (2.9f, -1.4f) })
            c.Ball(Pressed.Lit(-0.16f), new(left, up, 0.7f), new Vector3(0.85f, 1.1f, 0.5f));
    }

    /// <summary>Size 46, with a star in its heel.</summary>
    private static void Boot(Clay c, float x, float z, float turn)
    {
        // Layer 2 lies at -2.4 - 1.5 = -3.9, above the cat's -3.15 and the goose's -2.4. Print
        // also tilts by -90, so the upright drawing lies flat.
        using var there = Print(c, x, z, turn, 2);
        c.Cut(Rim, "M0 -16C5.6 -16 7.4 -11 7 -6C6.6 -1 5 1 5.2 5C6 12 4 15 0 15C-4 15 -6 12 -5.2 5C-5 1 -6.6 -1 -7 -6C-7.4 -11 -5.6 -16 0 -16Z", 1.4f, 0.4f);
        c.Cut(Pressed.Lit(-0.06f), "M0 -14.4C4.4 -14.4 5.8 -10 5.6 -6C5.2 -1.6 3.6 0.6 3.8 3.6L-3.8 3.6C-3.6 0.6 -5.2 -1.6 -5.6 -6C-5.8 -10 -4.4 -14.4 0 -14.4Z", 1.9f, 0.3f);
        c.Cut(Pressed.Lit(-0.06f), "M-3.8 5.4L3.8 5.4C4.4 11 3 13.4 0 13.4C-3 13.4 -4.4 11 -3.8 5.4Z", 1.9f, 0.3f);
        // Five ridges bent towards the toes. The middle one reaches 4 to each side and the
        // outermost 3.4, to stay within the sole.
        for (var i = 0; i < 5; i++)
            c.Bend(Rim, 0.6f, 0.6f, 0, new(-4 + MathF.Abs(i - 2) * 0.3f, -11.4f + i * 3, 1), new(0, -12.6f + i * 3, 1), new(4 - MathF.Abs(i - 2) * 0.3f, -11.4f + i * 3, 1));
        // The heel goes from 5.4 to 13.4, so 9.4 is its middle. At 2.6 the star is thicker than
        // the heel's 1.9 and stands out of it.
        using (c.At(0, 9.4f, 0))
            c.Cut(Rim, Makings.Cog(5, 1, 2.6f, 0.02f), 2.6f, 0.1f);
    }

    /// <param name="turn">Where the toes point: 0 is away from the viewer, 90 to the right.</param>
    /// <param name="layer">Who came later lies higher.</param>
    private static Clay.Restore Print(Clay c, float x, float z, float turn, int layer) => c.At(x, -2.4f - layer * 0.75f, z, -turn, -90);
}
