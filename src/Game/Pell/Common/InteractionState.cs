using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Swaps objects when a step of a level is done.</summary>
public sealed class InteractionState
{
    public List<SceneObject> objectsToHide = [];
    public List<SceneObject> objectsToShow = [];

    /// <summary>All hides come before all shows: an object in both lists ends up shown.</summary>
    public void SetInteractionState()
    {
        SetShown(objectsToHide, false);
        SetShown(objectsToShow, true);
    }

    /// <summary>The other way round, for steps that can be undone.</summary>
    public void Revert()
    {
        SetShown(objectsToShow, false);
        SetShown(objectsToHide, true);
    }

    private static void SetShown(List<SceneObject> objects, bool value)
    {
        foreach (var item in objects.ToArray())
        {
            if (item.Exists())
                item.SelfShown = value;
        }
    }
}

/// <summary>What follows when a close-up, an inner panel or an animation step is done.</summary>
public enum DoNextOnComplete { Nothing, CloseZS, OpenZS, CloseIP, OpenIP, CanDoNextAnim }
