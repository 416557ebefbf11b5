using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Beds and other soft furniture.</summary>
public static class Beds
{
    /// <summary>A bed whose foot is nearest to the viewer. r is the foot board; the head board stands at the back.</summary>
    public static void Bed(this Scenery s, SKRect r, float z, float length, Material wood, Material blanket)
    {
        var (head, mattress) = (r.Top - r.Height * 0.9f, r.Top - r.Height * 0.16f);
        s.Add(new Box(new SKRect(r.Left, head, r.Right, r.Bottom), z - length + 14, 14, wood)
        {
            OnFront = p => p.Panel(new SKRect(r.Left + 16, head + 16, r.Right - 16, mattress), wood, 8),
        });
        var body = new SKRect(r.Left + 10, mattress, r.Right - 10, r.Bottom - r.Height * 0.2f);
        s.Add(new Box(body, z - 10, length - 24, blanket)
        {
            OnTop = p =>
            {
                var back = z - length + 14;
                p.Shape(new SKRect(body.Left, back, body.Right, back + length * 0.3f), Material.Linen.Lit(0.2f));
                for (var i = 0; i < 2; i++)
                {
                    var pillow = new SKRect(body.Left + 14, back + 8, body.Right - 14, back + length * 0.24f).Cell(i, 2, 1, 12);
                    p.Shadow(pillow, 7, radius: 14);
                    p.Shape(pillow, Material.Linen.Lit(0.45f), 14);
                    p.Raise(pillow, 4, 14);
                }
                var fold = new SKRect(body.Left, back + length * 0.28f, body.Right, back + length * 0.36f);
                p.Shadow(fold, 5);
                p.Shape(fold, blanket.Lit(0.3f));
            },
        });
        s.Add(new Box(r, z, 14, wood) { OnFront = p => p.Panel(r.Shrink(16, 12), wood, 8) });
    }

    /// <summary>A deep armchair that faces the viewer; x is its middle.</summary>
    public static void Armchair(this Scenery s, float x, float z, float width, Material cover)
    {
        var (floor, arm) = (s.Stage.Floor, width * 0.2f);
        var (seat, top) = (floor - width * 0.42f, floor - width * 1.12f);
        var back = new SKRect(x - width * 0.42f, top, x + width * 0.42f, floor - width * 0.1f);
        s.Blocks(back, z - width * 0.5f, width * 0.24f);
        s.On(s.Stage.Facing(z - width * 0.5f), back.Shrink(-24), p =>
        {
            p.Shape(back, cover, width * 0.16f);
            p.Raise(back, 5, width * 0.16f);
            for (var i = 0; i < 9; i++)
                p.Knob(back.Left + back.Width * (0.22f + i % 3 * 0.28f), back.Top + back.Height * (0.16f + i / 3 * 0.16f), width * 0.018f, cover.Lit(-0.2f));
        });
        s.Add(new Box(new SKRect(x - width * 0.36f, seat, x + width * 0.36f, floor - width * 0.1f), z, width * 0.6f, cover.Lit(0.05f)));
        foreach (var left in new[] { x - width / 2, x + width / 2 - arm })
        {
            var side = new SKRect(left, floor - width * 0.66f, left + arm, floor - width * 0.06f);
            s.Add(new Box(side, z + 6, width * 0.62f, cover) { OnFront = p => p.Sink(side.Shrink(arm * 0.2f), 2, arm * 0.3f) });
            s.Add(new Box(new SKRect(side.MidX - 6, side.Bottom, side.MidX + 6, floor), z, 12, Material.Walnut));
        }
    }
}
