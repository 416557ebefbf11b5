using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What is seen behind things that are looked at from near: the walls of the four rooms.</summary>
internal static class LibraryGrounds
{
    private static readonly SKRect Whole = new(0, 0, CloseUp.Width, CloseUp.Height);

    /// <summary>Books on walnut, in the shade.</summary>
    public static void ReadingRoom(Painter p) => Books(p, Material.Walnut, Tone.Shade.Fade(0.42f));

    /// <summary>The same on reddish wood, by lantern light.</summary>
    public static void Stacks(Painter p) => Books(p, Material.Mahogany, new SKColor(58, 12, 30).Fade(0.5f));

    private static void Books(Painter p, Material wood, SKColor shade)
    {
        p.Shape(Whole, wood.Lit(-0.4f));
        for (var i = 0; i < 3; i++)
        {
            var r = Paths.Rect(0, i * 290 - 10, CloseUp.Width, 268);
            p.Blend(r, new(26, 18, 30), new(64, 42, 40));
            p.Row(r);
            p.Moulding(Paths.Rect(-10, r.Bottom, CloseUp.Width + 20, 24), wood.Lit(0.06f));
        }
        p.Fill(Whole, shade);
    }

    /// <summary>Blue stone in a net of silver.</summary>
    public static void Treasury(Painter p)
    {
        p.Blocks(Whole, Material.Painted.Of(new(54, 66, 124)) with { Grain = Grain.Stone }, 420, 430, 9, shift: 0, vary: 0.07f);
        foreach (var x in new[] { 0f, 420, 840, 1260 })
            p.Fill(Paths.Rect(x - 5, 0, 10, CloseUp.Height), LibraryLight.Silver.Color.Fade(0.6f));
        foreach (var y in new[] { 0f, 430, 860 })
            p.Fill(Paths.Rect(0, y - 5, CloseUp.Width, 10), LibraryLight.Silver.Color.Fade(0.6f));
    }

    /// <summary>Plaster, and below it tiles that can be wiped.</summary>
    public static void Darkroom(Painter p)
    {
        p.Shape(Whole, Material.Plaster.Of(new(176, 138, 134)), depth: 0.4f);
        p.Blocks(new SKRect(0, 610, CloseUp.Width, CloseUp.Height), Material.Tile.Of(new(200, 164, 160)), 180, 130, 8);
        p.Moulding(new SKRect(-10, 580, CloseUp.Width + 10, 616), LibraryLight.Copper.Lit(-0.2f));
    }

    /// <summary>A table top that runs to the viewer, in the lower part of the view.</summary>
    public static void Table(Painter p, float top, Material wood) =>
        p.FloorGround(new SKRect(0, top, CloseUp.Width, CloseUp.Height), 300,
            (q, r) => q.Planks(r, wood, 90, length: 2000), 1.3f);
}
