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
        foreach (var item in objectsToHide.ToArray())
        {
            if (item.Exists())
                item.Hide();
        }
        foreach (var item in objectsToShow.ToArray())
        {
            if (item.Exists())
                item.Show();
        }
    }
}

/// <summary>What follows when a close-up, an inner panel or an animation step is done.</summary>
public enum DoNextOnComplete { Nothing, CloseZS, OpenZS, CloseIP, OpenIP, CanDoNextAnim }
