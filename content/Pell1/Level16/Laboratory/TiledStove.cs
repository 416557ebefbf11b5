/*
 * Builds the close view of a tiled stove on which a cold glove is laid and becomes a warm one.
 * AtTiledStove sets up the drop, keeps both gloves hidden at first and lets a clip change one into
 * the other. TiledStove models the tiles and supplies the two gloves as separate parts. WarmPlace,
 * the middle of the stove with its ledge, is a sculpture of its own that Build sets into a gap
 * left among the tiles.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtTiledStove(InteractionState way)
    {
        var stove = ZoomShot(41, laboratory.Area("tiled stove", 1128, 420, 142, 388).Says(Line(76)).Until(way), TiledStove.Ground);
        var cold = stove.Part(TiledStove.ColdOnTheTiles).Hidden();
        var lend = StepsIn(38, stove).Drop(ColdGlove, TiledStove.ColdOnTheTiles).Says(Line(74)).Sounds(HouseSounds.Cloth);
        var warm = stove.Collectable(WarmGlove, TiledStove.WarmOnTheTiles).Hidden();                      // over the place where it was put
        laboratory.FromAfar(1120, 525, width: 171, cold, warm);
        // The times overlap on purpose: the warm glove comes up from 1 to 2.4 and the cold one
        // fades from 2 to 2.5. The warm one is well visible before the cold one goes, so the spot
        // does not look empty in between.
        lend.Plays(2.6f, clip => clip.Appear(cold, until: 0.3f).Appear(warm, 1, 2.4f).Vanish(cold, 2, 2.5f));
    }
}

/// <summary>Warm tiles. One has a dent in the shape of a hand, from many evenings.</summary>
internal sealed class TiledStove() : SmallSet(LabLight.Cabin, centimetre: 11, above: 5, far: 220)
{
    private static readonly TiledStove View = new();
    public static Painting Ground { get; } = View.Background("tiled-stove");
    public static Painting ColdOnTheTiles { get; } = View.Part("cold-on-the-tiles");
    public static Painting WarmOnTheTiles { get; } = View.Part("warm-on-the-tiles");

    /// <summary>Where hands are warmed, and a ledge for tea. 100 wide.</summary>
    public static Sculpture WarmPlace { get; } = new(c =>
    {
        var tile = LabFurniture.Tile;
        c.Block(tile.Lit(0.03f), new(0, -1.4f, 1), new(45.4f, 45.4f, 4), 2.6f);
        var hand = Makings.Glaze(new(132, 172, 208));
        c.Ball(hand, new(0, 7.6f, 2.6f), new System.Numerics.Vector3(8.2f, 8.6f, 2.6f));
        // Four fingers fan out from the palm, with tips at x -9, -3, 3 and 9. The two middle ones
        // reach 4 higher.
        for (var i = 0; i < 4; i++)
            c.Rod(hand, 2.6f, 2.4f, 0.6f, new(-5 + i * 3.4f, 4, 2.6f), new(-9 + i * 6, -8 - (i is 1 or 2 ? 4 : 0), 2.8f));
        c.Rod(hand, 2.9f, 2.5f, 1, new(-5, 9, 2.6f), new(-14.4f, 3, 2.8f));
        c.Block(LabFurniture.Cream, new(0, 33, 7), new(100, 4, 18), 1.4f);
        using (c.At(-36, 31, 8, 20, scale: 0.7f))
            c.Put(Finds.Teapot);
        using (c.At(35, 31, 8, -20, scale: 0.9f))
            c.Put(Finds.Mug);
    });

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 1200, 560);

    protected override void Build(Set set)
    {
        Material tile = LabFurniture.Tile, blue = Makings.Glaze(new(58, 116, 196));
        set.Shape(c =>
        {
            c.Block(LabFurniture.Cream.Lit(-0.24f), new(0, 0, -8), new(96, 100, 14), 1);
            for (var row = 0; row < 4; row++)
                for (var column = 0; column < 4; column++)
                {
                    // Tiles stand 23 apart and are 22.2 wide, which leaves a joint of 0.8. Columns
                    // lie at -34.5, -11.5, 11.5 and 34.5, rows at -36, -13, 10 and 33.
                    var (x, y) = (column * 23 - 34.5f, row * 23 - 36);
                    // The four middle tiles are left out for WarmPlace. Together they would span
                    // 45.2, and its slab of 45.4 fills the gap. Change the spacing here and the
                    // slab must follow.
                    if (column is 1 or 2 && row is 1 or 2)
                        continue;
                    c.Block(tile.Lit((row + column) % 3 * 0.02f), new(x, y, 1), new(22.2f, 22.2f, 4), 2.2f);
                    // Flowers and dots alternate like a chessboard, beginning with a flower in the
                    // upper left corner.
                    if ((row + column) % 2 == 0)
                        c.Blossom(blue, Material.Brass, new(x, y, 3.4f), 6);
                    else
                        foreach (var (dx, dy) in new[] { (-7f, -7f), (7, -7), (-7, 7), (7, 7) })
                            c.Ball(blue, new(x + dx, y + dy, 3), new System.Numerics.Vector3(1.2f, 1.2f, 0.5f));
                }
        });
        set.Put(WarmPlace, 0, 0, 0);
        set.Shape(c => c.Block(LabFurniture.Cream, new(0, -50, 4), new(104, 6, 16), 2));
        // Both gloves have the same position, so the change from cold to warm happens without a
        // jump.
        set.Apart("cold-on-the-tiles", LabFinds.ColdGlove, 0, 20, 8);
        set.Apart("warm-on-the-tiles", LabFinds.WarmGlove, 0, 20, 8);
    }
}
