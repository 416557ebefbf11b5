using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Hollows with real depth: open cupboards, hearths, alcoves, windows. Paint them after the surface that they are cut into.</summary>
public static class Recesses
{
    /// <summary>Opens a hole in a surface that faces the viewer and lines it with a material.</summary>
    /// <param name="depth">How far the hole goes in.</param>
    /// <param name="contents">What stands in it.</param>
    public static void Recess(this Scenery s, SKRect hole, float z, float depth, Material lining, Action? contents = null)
    {
        using var path = Paths.Box(hole);
        s.Recess(s.Stage.Facing(z), path, new Solid(new Vector3(hole.Left, hole.Top, z - depth), new Vector3(hole.Right, hole.Bottom, z)), lining, contents);
    }

    /// <summary>Opens a hole of any outline in a plane and lines the space behind it.</summary>
    public static void Recess(this Scenery s, Plane plane, SKPath hole, Solid space, Material lining, Action? contents = null) =>
        s.Through(plane, hole, () =>
        {
            var (low, high, eye) = (space.Low, space.High, s.Stage.Eye);
            Line(s, s.Stage.Facing(low.Z), new SKRect(low.X, low.Y, high.X, high.Y), lining.Lit(-0.32f));
            if (eye.Y > low.Y)
                Line(s, s.Stage.Level(low.Y), new SKRect(low.X, low.Z, high.X, high.Z), lining.Lit(-0.5f));
            if (eye.X > low.X)
                Line(s, s.Stage.Side(low.X), new SKRect(low.Z, low.Y, high.Z, high.Y), lining.Lit(-0.2f));
            if (eye.X < high.X)
                Line(s, s.Stage.Side(high.X), new SKRect(low.Z, low.Y, high.Z, high.Y), lining.Lit(-0.2f));
            if (eye.Y < high.Y)
                Line(s, s.Stage.Level(high.Y), new SKRect(low.X, low.Z, high.X, high.Z), lining.Lit(-0.1f));
            contents?.Invoke();
        });

    private static void Line(Scenery s, Plane plane, SKRect area, Material m) => s.On(plane, area, p =>
    {
        p.Shape(area, m, depth: 0);
        p.Hollow(area, MathF.Min(area.Width, area.Height) * 0.16f, strength: 0.8f);
    });
}
