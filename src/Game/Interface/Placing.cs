using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>A corner, an edge or the middle of what a thing stands in. Start and end follow the language.</summary>
public enum Side { TopStart, Top, TopEnd, Start, Middle, End, BottomStart, Bottom, BottomEnd }

/// <summary>Puts things in their places. Each call returns the thing, so that they line up.</summary>
public static class Placing
{
    /// <summary>Hangs a thing on a side of its parent, so many units inwards; in the middle of an axis x counts to the end and y up.</summary>
    public static SceneObject At(this SceneObject item, Side side, float x, float y, float width, float height)
    {
        var (column, row) = ((int)side % 3, (int)side / 3);
        var anchor = new Vector2(column / 2f, 1 - row / 2f);
        var box = item.AddBox().Anchor(anchor.X, anchor.Y);
        // The pivot stays in the middle, where things turn and grow.
        box.SizeDelta = new(width, height);
        box.Offset = new(
            column == 1 ? x : (1 - column) * (x + width / 2),
            row == 1 ? y : (row - 1) * (y + height / 2));
        return item;
    }

    /// <summary>For things in stacks and grids, which only need a size.</summary>
    public static SceneObject Sized(this SceneObject item, float width, float height)
    {
        item.AddBox().Anchor(0.5f, 0.5f).SizeDelta = new(width, height);
        return item;
    }

    /// <summary>Covers the parent up to a margin.</summary>
    public static SceneObject Filling(this SceneObject item, float margin = 0)
    {
        item.AddBox().Stretch(margin);
        return item;
    }

    /// <summary>Takes its share of the free room in a stack.</summary>
    public static SceneObject Sharing(this SceneObject item, float share = 1)
    {
        item.GetOrAdd<LayoutItem>().Share = share;
        return item;
    }

    /// <summary>Stands in a stack without being arranged by it.</summary>
    public static SceneObject Free(this SceneObject item)
    {
        item.GetOrAdd<LayoutItem>().IsFree = true;
        return item;
    }

    public static T At<T>(this T part, Side side, float x, float y, float width, float height) where T : Component =>
        With(part, part.Object.At(side, x, y, width, height));

    public static T Sized<T>(this T part, float width, float height) where T : Component => With(part, part.Object.Sized(width, height));

    public static T Filling<T>(this T part, float margin = 0) where T : Component => With(part, part.Object.Filling(margin));

    public static T Sharing<T>(this T part, float share = 1) where T : Component => With(part, part.Object.Sharing(share));

    public static T Free<T>(this T part) where T : Component => With(part, part.Object.Free());

    /// <summary>A new child with a box and one component.</summary>
    public static T Put<T>(this SceneObject parent, string name) where T : Component, new()
    {
        var child = parent.AddChild(FreeName(parent, name));
        child.AddBox();
        return child.Add<T>();
    }

    // Scenes find the things of a template by their path.
    private static string FreeName(SceneObject parent, string name)
    {
        var free = name;
        for (var number = 2; parent.Child(free) is not null; number++)
            free = $"{name} {number}";
        return free;
    }

    private static T With<T>(T part, SceneObject _) => part;
}
