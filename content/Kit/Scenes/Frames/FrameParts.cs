using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Kit;

/// <summary>What the templates of levels are put together with.</summary>
internal static class FrameParts
{
    /// <summary>A canvas over the whole window.</summary>
    public static SceneObject Canvas(this SceneObject parent, string name, LevelLayer layer)
    {
        var canvas = parent.AddChild(name);
        canvas.AddBox();
        canvas.Add<Canvas>().Order = (int)layer;
        return canvas;
    }

    /// <summary>The wood around a close-up, to be laid over its picture.</summary>
    public static SceneObject AddWood(this SceneObject parent)
    {
        const float wood = 44;
        var frame = parent.AddChild("wood");
        frame.AddBox().Size = new(CloseUp.Width + wood, CloseUp.Height + wood);
        frame.Add<Skin>().Kind = Skins.OpenPanel;
        return frame;
    }
}
