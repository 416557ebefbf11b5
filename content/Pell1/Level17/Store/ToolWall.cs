/*
 * Sets up the close look at the wall of tools: the scene part opens it from the store and adds the
 * places to look at and the knife, and ToolWall models it. Tools is one sculpture for both sizes,
 * put into this near view and into the far one of the store, so a change to Outlines or Nail shows
 * in both.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtToolWall()
    {
        var wall = ZoomShot(23, store.Area("tool wall", 345, 395, 180, 190), ToolWall.Ground);
        wall.Area("outlines", 150, 70, 900, 620).Says("Pell_L17_Outlines");
        wall.Area("small hand", 843, 571, 132, 139).Says("Pell_L17_SmallHand");
        store.FromAfar(310, 385, width: 318, wall.Collectable(GardenKnife, ToolWall.Knife, uses: 2));
    }
}

/// <summary>Each tool has its outline in chalk, so that it finds home. Low down somebody has drawn a hand, which never was a tool.</summary>
internal sealed class ToolWall() : StoreView(440, 380, centimetre: 9, above: 2, far: 260)
{
    /// <summary>
    /// The word hand is a special case: Tools compares it to give gold instead of chalk, and no
    /// nail.
    /// </summary>
    private static readonly (string Sign, float X, float Y, float Size)[] Outlines =
        [("claw-hammer", -38, -20, 27), ("hand-saw", -5, -27, 30), ("trowel", -38, 16, 26), ("gardening-shears", 31, -20, 28), ("hand", 32, 24, 15)];

    private static readonly Vector3 Nail = new(-2, 2, 0);

    private static readonly ToolWall View = new();
    public static Painting Ground { get; } = View.Background("tool-wall");
    public static Painting Knife { get; } = View.Part("garden-knife-on-its-nail");

    /// <summary>About their middle; the wall is z = 0.</summary>
    public static Sculpture Tools { get; } = new(c =>
    {
        Material chalk = new(new(226, 206, 180), Grain.Stone, 1, 0.9f);
        c.Block(StoreClay.Wood, new(0, -40, 2), new(104, 5, 5), 1);
        foreach (var (sign, x, y, size) in Outlines)
        {
            c.Sign(sign == "hand" ? StoreClay.Gold : chalk, sign, new(x, y, 0.2f), size, 0.9f);
            if (sign != "hand")
                c.Rod(Material.Steel, 0.6f, 0.8f, 0, new(x, y - size * 0.3f, 0), new(x, y - size * 0.3f - 0.6f, 5));
        }
        using (c.At(Nail.X, Nail.Y - 1, 0.2f, roll: 172, scale: 1.15f))          // wider than the knife that hangs before it
            c.Cut(chalk, "M-3.6 1.8L3.6 1.8L3.4 -12C4.6 -20 3.6 -28 -2.2 -33C-7 -36.4 -14.6 -35 -16.4 -27.4L-9.8 -26.8C-6.8 -26.6 -6 -24 -5.4 -21C-4.6 -18 -3.8 -16 -3.6 -12Z", 0.9f, 0.3f);
        c.Rod(Material.Steel, 0.6f, 0.8f, 0, Nail, Nail + new Vector3(0, -0.6f, 6));
    });

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Squaring the row keeps the remainder positive, so row -1 shifts by 24 to the same
            // side as row 1.
            for (var row = -2; row < 3; row++)
                for (var i = -2; i < 3; i++)
                    c.Block(StoreClay.Wall.Lit((i * 3 + row * 5 + 30) % 7 * 0.024f - 0.06f), new(i * 62 + row * row % 2 * 24, row * 36, -14), new(61.2f, 35.2f, 24), 1.8f);
        });
        // The front face of the blocks lies at -14 + 12 = -2, which is where the z = 0 of Tools
        // has to go.
        set.Put(Tools, 0, 0, -2);
        set.Put(Finds.Scarf, 52, -36, 2, scale: 0.7f);
        // Takes the same nail, roll and scale as the chalk shape in Tools, so that the knife hangs
        // within its outline.
        set.Apart("garden-knife-on-its-nail", StoreClay.GardenKnife, Nail.X, Nail.Y - 1, 3, roll: 172, scale: 1.15f);
    }
}
