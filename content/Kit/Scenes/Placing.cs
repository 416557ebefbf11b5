using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Puts things into a painted room by the pixels of its painting: x to the right, y down, from the upper left corner.</summary>
public static class Placing
{
    /// <summary>A new object below this one that covers an area of the painting.</summary>
    public static SceneObject Area(this SceneObject room, string name, SKRectI area)
    {
        var item = room.AddChild(name);
        var box = item.AddBox().Anchor(0, 1);
        box.Size = new(area.Width, area.Height);
        box.Offset = new(area.Left + area.Width / 2f, -area.Top - area.Height / 2f);
        return item;
    }

    /// <summary>A new object with a picture at its own place in the room it was painted for.</summary>
    public static SceneObject Painted(this SceneObject room, string name, Painting painting, Picture picture)
    {
        var item = room.Area(name, painting.Area);
        item.Add<Image>().Picture = picture;
        return item;
    }
}
