using BrindleCove.Engine;

namespace BrindleCove.Content.Kit;

/// <summary>A room that the player stands in.</summary>
public sealed class Background : Place
{
    internal Background(LevelScene level, int index, SceneObject item, SceneObject closeUps) : base(level, item) =>
        (Index, CloseUps) = (index, closeUps);

    public int Index { get; }

    internal override bool IsBackground => true;

    /// <summary>Holds the close-ups that open from here.</summary>
    internal SceneObject CloseUps { get; }
}
