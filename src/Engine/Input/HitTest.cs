using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>What lies under the pointer, and the camera that shows it.</summary>
internal readonly record struct Hit(Component Target, Camera Camera)
{
    /// <summary>Who hears of it: on a canvas the nearest handler at or above the element, else the collider's own object.</summary>
    public SceneObject? Handler<T>() where T : class
    {
        if (Target is Collider)
            return Target.Object.Handles<T>() ? Target.Object : null;
        for (var item = Target.Object; item is not null; item = item.Parent)
        {
            if (item.Handles<T>())
                return item;
        }
        return null;
    }
}

/// <summary>Finds what lies under a point, in drawing order from front to back, canvas elements and colliders alike.</summary>
internal sealed class HitTest(GameHost host)
{
    /// <summary>
    /// The topmost canvas element that takes hits, or collider whose object handles <typeparamref name="T"/>.
    /// </summary>
    public Hit? Top<T>(Vector2 screen) where T : class
    {
        var order = host.DrawOrder.Hits;
        Camera? camera = null;
        Vector2 world = default;
        for (var i = order.Count - 1; i >= 0; i--)
        {
            var item = order[i];
            if (item.Camera != camera)
            {
                camera = item.Camera;
                world = camera.ScreenToWorld(screen);
            }
            if (IsHit(item, world) && (item.Target is CanvasElement || item.Target.Object.Handles<T>()))
                return new Hit(item.Target, camera);
        }
        return null;
    }

    /// <summary>All canvas elements under a point, the topmost first.</summary>
    public List<CanvasElement> Elements(Vector2 screen)
    {
        var found = new List<CanvasElement>();
        var order = host.DrawOrder.Hits;
        for (var i = order.Count - 1; i >= 0; i--)
        {
            if (order[i].Target is CanvasElement element && IsHit(order[i], order[i].Camera.ScreenToWorld(screen)))
                found.Add(element);
        }
        return found;
    }

    private static bool IsHit(in HitItem item, Vector2 world)
    {
        if (item.Target is CanvasElement element ? !element.TakesHits || !element.IsHit(world) : !((Collider)item.Target).Contains(world))
            return false;
        foreach (var group in item.Groups)
        {
            if (group is { IsOn: true, TakesHits: false })
                return false;
        }
        for (var area = item.Clip; area is not null; area = area.Outer)
        {
            if (area.Object.Box is { } box && !box.Contains(world))
                return false;
        }
        return true;
    }
}
