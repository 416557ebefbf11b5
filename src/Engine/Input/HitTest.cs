using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>What lies under the pointer, and the camera that shows it.</summary>
internal readonly record struct Hit(CanvasElement Target, Camera Camera)
{
    /// <summary>Who hears of it: the nearest handler at or above the element.</summary>
    public SceneObject? Handler<T>() where T : class
    {
        for (var item = Target.Object; item is not null; item = item.Parent)
        {
            if (item.Handles<T>())
                return item;
        }
        return null;
    }
}

/// <summary>Finds the canvas elements that take hits at a place on the screen, in drawing order from front to back.</summary>
internal sealed class HitTest(GameHost host)
{
    public Hit? Top(Vector2 screen)
    {
        var order = host.DrawOrder.Items;
        Camera? camera = null;
        Vector2 world = default;
        for (var i = order.Count - 1; i >= 0; i--)
        {
            var item = order[i];
            if (item.Drawable is not CanvasElement element)
                continue;
            if (item.Camera != camera)
            {
                camera = item.Camera;
                world = camera.ScreenToWorld(screen);
            }
            if (IsHit(element, item, world))
                return new Hit(element, camera);
        }
        return null;
    }

    /// <summary>All of them, the topmost first.</summary>
    public List<CanvasElement> Elements(Vector2 screen)
    {
        var found = new List<CanvasElement>();
        var order = host.DrawOrder.Items;
        for (var i = order.Count - 1; i >= 0; i--)
        {
            if (order[i].Drawable is CanvasElement element && IsHit(element, order[i], order[i].Camera.ScreenToWorld(screen)))
                found.Add(element);
        }
        return found;
    }

    private static bool IsHit(CanvasElement element, in DrawItem item, Vector2 world)
    {
        if (!element.TakesHits || !element.IsHit(world))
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
