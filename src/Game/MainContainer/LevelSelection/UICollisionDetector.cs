/*
 * Compares the listed items with its own box after each frame's updates and scales them as they
 * enter or leave. The set remembers which are enlarged.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Makes things a little larger while they lie in its own box.</summary>
public sealed class UICollisionDetector : Component
{
    private const float ScaleSeconds = 0.2f, Large = 1.05f;

    private readonly HashSet<SceneObject> overlapping = [];

    public List<SceneObject> imagesToCheck = [];

    protected override void LateFrame()
    {
        if (Pace.IsCalm(Host))
            return;
        foreach (var item in imagesToCheck)
        {
            // Add and Remove succeed only when membership changes, so each crossing starts one
            // scaling instead of restarting it every frame.
            if (IsOverlapping(item) && overlapping.Add(item))
                item.ScaleTo(Large, ScaleSeconds);
            else if (!IsOverlapping(item) && overlapping.Remove(item))
                item.ScaleTo(1, ScaleSeconds);
        }
    }

    /// <summary>Edges that only touch don't overlap.</summary>
    public bool IsOverlapping(SceneObject item)
    {
        // A hidden item counts as outside, so an enlarged one shrinks back.
        if (item is not { IsShown: true, Box: { } other } || Object.Box is not { } own)
            return false;
        var (min, max) = (Object.WorldToLocal(item.LocalToWorld(other.Min)), Object.WorldToLocal(item.LocalToWorld(other.Max)));
        return min.X < own.Max.X && own.Min.X < max.X && min.Y < own.Max.Y && own.Min.Y < max.Y;
    }
}
