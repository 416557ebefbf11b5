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

    /// <summary>Green leather on walnut, from above: where a reader looks at what she has found.</summary>
    public static void ReadingTable(Painter p)
    {
        p.Planks(Whole, Material.Walnut.Lit(0.12f), 215, length: 4000);
        var leather = Whole.Shrink(64, 54);
        p.Form(leather, Material.Leather.Of(new(62, 106, 84)) with { Strength = 0.4f }, 22);
        using (var line = Paths.Box(leather.Shrink(18), 12))
            p.Line(line, Material.Brass.Color.Lit(-0.1f), 3);
        p.Lay(Finds.Pencil, 60, 640, 270, 8);
        p.Lay(Finds.Spectacles, 1150, 140, 96, -16);
        p.Lay(Finds.Bookmark, 1204, 800, 190, 12);
    }

    /// <summary>A bench under red light, and wool that is left from muffling things.</summary>
    public static void Bench(Painter p)
    {
        p.BlurredAround(DarkroomRoom.Ground, 960, 480, 1.5f);
        p.Fill(Whole, new SKColor(46, 10, 34).Fade(0.55f));
        p.TableGround(430, Material.Walnut.Lit(0.1f));
        foreach (var (i, x, y, size) in new[] { (0, 118f, 560f, 11f), (3, 1142, 540, 12), (1, 1206, 640, 13) })
            p.PutAt(DarkroomFurniture.WoolBall(i), x, y, size);
    }
}
