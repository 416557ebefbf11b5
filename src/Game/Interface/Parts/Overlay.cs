using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>What can lie over everything else, from back to front.</summary>
public enum Over { Page = 9, Loading, Question, PageChange, Shade }

public static class Overlay
{
    /// <summary>
    /// Makes an object a page over all scenes. It has a camera of its own: a level has several, and while scenes change there is none.
    /// </summary>
    public static SceneObject LyingOver(this SceneObject page, Over place)
    {
        page.Layer = (int)place;
        var camera = page.AddChild("camera").Add<Camera>();
        (camera.Order, camera.Layers) = ((int)place, 1u << (int)place);
        page.AddBox();
        page.Add<Canvas>().Camera = camera;
        return page;
    }
}
