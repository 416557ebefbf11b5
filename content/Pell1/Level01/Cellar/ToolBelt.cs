/*
 * Makes the close view of a tool belt from which the spanner can be taken. AtToolBelt opens the
 * view from a spot in the cellar, lets the pouches answer with a text and offers the spanner.
 * ToolBelt models belt, tools and pouches in Build, from the back to the front; y grows downwards
 * and z towards the viewer. The spanner is set apart under the name that View.Part asks for, so it
 * is a picture of its own.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtToolBelt(Place things)
    {
        var belt = ZoomShot(28, things.Area("tool belt", 620, 330, 110, 100), ToolBelt.Ground);
        belt.Area("pouches", 240, 290, 760, 330).Says("Pell_L1_Pouches");
        belt.Collectable(Spanner, ToolBelt.Spanner);
    }
}

/// <summary>A tool belt on two nails.</summary>
internal sealed class ToolBelt() : SmallSet(HouseLight.Cellar, centimetre: 10, above: 4, far: 220)
{
    private static readonly Material Leather = new(new(160, 96, 58), Grain.Leather, 1, 0.7f, 0.15f), Thread = Makings.Glaze(new(226, 204, 160));

    private static readonly ToolBelt View = new();
    public static Painting Ground { get; } = View.Background("tool-belt");
    public static Painting Spanner { get; } = View.Part("tool-belt-spanner");

    protected override void Build(Set set)
    {
        set.Bricks(-5);
        set.Shape(c =>
        {
            c.Cut(Leather, "M-47 -27C-29 -13 27 -13 47 -28L47 -18.6C27 -3.6 -29 -3.6 -47 -17.6Z", 1.6f, 0.6f);
            for (var i = 0; i < 26; i++)
            {
                var x = -44 + i * 3.5f;
                // The seam follows the curve of the belt: 2116 is 46 squared, so the sag is the
                // full 7.8 in the middle and runs out at 46 to either side. At x = -44 it is still
                // about 0.66.
                var sag = 7.8f * (1 - x * x / 2116);
                // Both edges get the same sag. A stitch is 1.9 long and the next begins after 3.5,
                // which leaves a gap of 1.6.
                foreach (var edge in new[] { -24.2f, -17.4f })
                    c.Rod(Thread, 0.22f, 0.22f, 0, new(x, edge + sag, 1), new(x + 1.9f, edge + sag, 1));
            }
            foreach (var x in new[] { -45f, 45 })
                c.Ball(Material.Iron.Lit(0.2f), new(x, -23.4f, 1.4f), new Vector3(2.4f, 2.4f, 1.6f));
            // The four sides of the buckle: each rod starts where the one before it ends, and the
            // last returns to the first corner.
            foreach (var (from, to) in new[] { ((34f, -27f), (41f, -29f)), ((41, -29), (42.6f, -17)), ((42.6f, -17), (35.6f, -15)), ((35.6f, -15), (34, -27)) })
                c.Rod(Material.Brass, 0.9f, 0.9f, 0, new(from.Item1, from.Item2, 1.8f), new(to.Item1, to.Item2, 1.8f));
            c.Rod(Material.Brass, 0.6f, 0.5f, 0, new(34.6f, -21.6f, 2.4f), new(42.4f, -23, 2.4f));
        });
        // The tools lie at z = 2 and the pouches reach forward to 5.6 and more, so the pouches
        // hide the lower ends.
        set.Put(Finds.Pencil, -31, -4, 2, roll: -9, scale: 0.8f);
        set.Put(Finds.Paintbrush, -21, -3, 2, roll: 7, scale: 0.8f);
        set.Put(Finds.Screwdriver, 27, -4, 2, roll: 5, scale: 0.72f);
        set.Shape(c =>
        {
            Pouch(c, -26.5f, 2.4f, 24, 30);
            Pouch(c, 27, -1.6f, 18, 23);
        });
        set.Apart("tool-belt-spanner", Finds.Spanner, -0.6f, 20, 2.4f, roll: -26, scale: 1.25f);
        set.Shape(c =>      // it holds the spanner by its neck
        {
            c.Cut(Leather.Lit(-0.08f), "M-6.6 -4.6L6.6 -4.6L7.2 1.6L-7.2 1.6Z", 1.4f, 0.5f);
            // The strap's back is at z = 4, in front of the spanner at 2.4. The two side pieces
            // reach from the belt to the strap and close the loop.
            c.Block(Leather.Lit(-0.04f), new(0, -1.6f, 4.6f), new(13.6f, 5.6f, 1.2f), 0.5f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(Leather.Lit(-0.1f), new(side * 6.4f, -1.6f, 2.4f), new(1.2f, 5.6f, 5), 0.5f);
                c.Ball(Material.Brass, new(side * 5, -1.6f, 5.2f), new Vector3(0.9f, 0.9f, 0.6f));
            }
        });
    }

    private static void Pouch(Clay c, float x, float top, float wide, float high)
    {
        c.Block(Leather.Lit(-0.1f), new(x, top + high / 2 - 6, 2.6f), new(wide, high, 6), 2.4f);
        // The flap is 2 wider than the pouch and comes forward to 6.8, against 5.6 for the body.
        // Stitches and button therefore sit at 6.9 and 7; further back they would sink into the
        // leather.
        c.Block(Leather.Lit(0.08f), new(x, top - 1.4f, 4), new(wide + 2, high * 0.42f, 5.6f), 1.8f);
        // Six stitches in shares of the width, so they fit both pouches: at a width of 24 they run
        // from -9.6 to about 9.1 around the middle.
        for (var i = 0; i < 6; i++)
            c.Rod(Thread, 0.2f, 0.2f, 0, new(x - wide * 0.4f + i * wide * 0.14f, top + high * 0.15f - 1.8f, 6.9f), new(x - wide * 0.32f + i * wide * 0.14f, top + high * 0.15f - 1.8f, 6.9f));
        c.Ball(Material.Brass, new(x, top + high * 0.1f - 1.4f, 7), new Vector3(1.3f, 1.3f, 0.8f));
    }
}
