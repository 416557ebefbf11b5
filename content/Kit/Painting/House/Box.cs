using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A box in the room, the body of all furniture. Its front faces the viewer.</summary>
/// <param name="Front">The front, in coordinates of the back wall.</param>
/// <param name="Z">Distance of the front from the back wall.</param>
/// <param name="Depth">From the front to the back.</param>
public sealed record Box(SKRect Front, float Z, float Depth, Material Material)
{
    public float Back => Z - Depth;

    /// <summary>What is painted on the front, in the coordinates (x, y).</summary>
    public Action<Painter>? OnFront { get; init; }

    /// <summary>What is painted on the side that is seen, in the coordinates (z, y).</summary>
    public Action<Painter>? OnSide { get; init; }

    /// <summary>What is painted on the upper or lower face, whichever is seen, in the coordinates (x, z).</summary>
    public Action<Painter>? OnTop { get; init; }
}

public static class Boxes
{
    /// <summary>Room for shadows, knobs and mouldings that stand out from a face.</summary>
    private const float Margin = 24;

    /// <summary>Stands a box in the room; whichever of its sides the viewer sees are painted, and it throws a shadow.</summary>
    public static void Add(this Scenery s, Box box)
    {
        var (r, eye) = (box.Front, s.Stage.Eye);
        s.Blocks(r, box.Z, box.Depth);
        if (s.IsApart && r.Bottom == s.Stage.Floor)
            s.ShadeFloor(new SKRect(r.Left, box.Back, r.Right, box.Z));
        if (eye.X < r.Left || eye.X > r.Right)
        {
            var side = new SKRect(box.Back, r.Top, box.Z, r.Bottom);
            s.On(s.Stage.Side(eye.X < r.Left ? r.Left : r.Right), side, p => Face(p, side, box.Material.Lit(-0.04f), upright: true, box.OnSide));
        }
        if (eye.Y < r.Top || eye.Y > r.Bottom)
        {
            var top = new SKRect(r.Left, box.Back, r.Right, box.Z);
            s.On(s.Stage.Level(eye.Y < r.Top ? r.Top : r.Bottom), top, p => Face(p, top, box.Material.Lit(0.06f), upright: false, box.OnTop));
        }
        s.On(s.Stage.Facing(box.Z), r.Shrink(-Margin), p => Face(p, r, box.Material, upright: false, box.OnFront));
    }

    private static void ShadeFloor(this Scenery s, SKRect ground) => s.On(s.Stage.FloorPlane, ground.Shrink(-40), p =>
    {
        using var dark = new SKPaint { Color = Tone.Shade.Fade(0.6f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10) };
        p.Canvas.DrawRect(ground.Shrink(-4), dark);
    });

    private static void Face(Painter p, SKRect r, Material m, bool upright, Action<Painter>? details)
    {
        p.Shape(r, m, upright: upright, depth: 0.3f);
        p.Raise(r, 2, strength: 0.7f);
        details?.Invoke(p);
    }
}
