using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>One step of a gift that follows the free one. Its turn comes when the step before it was taken.</summary>
public sealed class GiftSlotView : Component
{
    private const float Faded = 0.4f;

    public PushButton? ClaimButton;
    public SceneObject? Locked, Claimed;

    /// <summary>Symbols and figures on it.</summary>
    public Group? Face;

    /// <summary>Adverts watched, of those that it takes.</summary>
    public Label? WatchedCountText;

    /// <param name="place">Its place in the track.</param>
    /// <param name="taken">Steps of the track that were taken, the free gift among them.</param>
    public void Show(GiftSlot slot, int place, int taken, int watched)
    {
        var isOpen = taken == place + 1;
        (ClaimButton!.IsInteractable, Locked!.SelfShown, Claimed!.SelfShown) = (isOpen, taken <= place, taken > place + 1);
        Face!.Opacity = isOpen ? 1 : Faded;
        WatchedCountText!.Text = $"{(isOpen ? watched : Claimed.SelfShown ? slot.AdCount : 0)}/{slot.AdCount}";
    }
}
