using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>One step of a gift that follows the free one. It is there when it can be taken: after the step before it.</summary>
public sealed class GiftSlotView : Component
{
    public PushButton? ClaimButton;

    /// <summary>Adverts watched, of those that it takes.</summary>
    public Label? WatchedCountText;

    /// <param name="place">Its place in the track.</param>
    /// <param name="taken">Steps of the track that were taken, the free gift among them.</param>
    public void Show(GiftSlot slot, int place, int taken, int watched)
    {
        Object.SelfShown = taken == place + 1;
        WatchedCountText!.Object.SelfShown = slot.AdCount > 1;
        WatchedCountText.Text = $"{watched}/{slot.AdCount}";
    }
}
