using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The walls and floors of Oriska's house, as they stand behind the things of a close-up.</summary>
internal static class OriskasWalls
{
    private static readonly SKColor Neon = new(255, 96, 150);

    /// <summary>Mint tiles up to a pink rail, cream plaster above.</summary>
    /// <param name="rail">Its height.</param>
    /// <param name="foot">Where the tiles end.</param>
    public static void TiledWall(this Set set, float rail, float foot, float z, float wide, float tile = 9, float x = 0)
    {
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.Cream.Lit(-0.14f), new(x, rail - 60, z - 3), new(wide, 120, 4), 0.2f);
            c.Block(SurgeryMaterials.Cream.Lit(-0.34f), new(x, (rail + foot) / 2, z - 3), new(wide, foot - rail, 4), 0.2f);
            c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.06f), new(x, rail, z), new(wide, tile * 0.22f, 3), 0.6f);
            var rows = (int)MathF.Ceiling((foot - rail) / tile);
            c.Tiles((int)(wide / tile), rows, new(x, rail + tile * 0.11f + rows * tile / 2, z - 0.8f), new(tile, tile, 1.4f),
                (column, row) => SurgeryMaterials.MintEnamel.Lit((column * 7 + row * 5) % 6 * 0.02f - 0.14f),
                tile * 0.045f, 0.4f);
        });
    }

    /// <summary>The purple paper of the waiting room, in broad stripes.</summary>
    public static void PaperedWall(this Set set, float foot, float z, float wide, float stripe = 9, float x = 0) => set.Shape(c =>
    {
        for (var i = 0; i < wide / stripe; i++)
            c.Block(SurgeryMaterials.WaitingRoomPaper.Lit(i % 2 == 0 ? -0.1f : -0.24f),
                new(x - wide / 2 + (i + 0.5f) * stripe, foot - 75, z - 2),
                new(stripe + 0.1f, 150, 4), 0.1f);
        c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.24f), new(x, foot - 2.4f, z + 0.6f), new(wide, 5, 2), 0.6f);
    });

    /// <summary>The floor of the garage: cream and mint.</summary>
    public static void TiledFloor(this Set set, float y, float z, float wide, float deep, float tile = 16) => set.Shape(c =>
    {
        using (c.At(0, y + 0.7f, z, nod: 90))
            c.Tiles((int)(wide / tile), (int)(deep / tile), default, new(tile, tile, 1.4f),
                (column, row) => (column + row) % 2 == 0 ? SurgeryMaterials.CreamEnamel.Lit(-0.2f)
                    : SurgeryMaterials.MintEnamel.Lit(-0.22f),
                0.3f, 0.3f);
        c.Block(Makings.Dark, new(0, y + 2, z), new(wide, 1.6f, deep), 0.2f);        // no light from below
    });

    /// <summary>The pink ring of neon that lights the waiting room.</summary>
    public static void NeonRing(this Set set, float x, float y, float z, float radius) => set.Shape(c =>
    {
        c.Ring(Makings.Glaze(new(255, 150, 190)) with { Glow = 0.8f }, new(x, y, z), radius, radius * 0.1f);
        foreach (var side in new[] { -1, 1 })
            c.Block(SurgeryMaterials.Chrome, new(x + side * radius, y, z - 1), new(1.6f, 2.4f, 2.4f), 0.5f);
    });

    /// <summary>What the ring does to the air and the wall around it; its place is that of the picture.</summary>
    public static void NeonHalo(this Scenery s, float x, float y, float radius) => s.InAir(p =>
    {
        p.Glow(x, y, radius * 4.4f, Neon, 0.18f);
        foreach (var (wide, blur, color) in new[] { (0.34f, 0.16f, Neon.Fade(0.4f)), (0.08f, 0.03f, new SKColor(255, 232, 242).Fade(0.3f)) })
        {
            using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, Style = SKPaintStyle.Stroke, StrokeWidth = radius * wide,
                Color = color, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius * blur) };
            p.Canvas.DrawCircle(x, y, radius, paint);
        }
    });
}
