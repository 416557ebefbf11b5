using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>In this room somebody stands in the middle, and would seem to hold what was found: so it is shown beside him.</summary>
public sealed class ShowsFindsAt : Component
{
    /// <summary>From the middle of the screen.</summary>
    public Vector2 Place;
}

/// <summary>Lets a piece fly from its place to the middle of the screen before it is shown.</summary>
public sealed class NewInventoryObjectManager : InventoryObjectManager
{
    private const float FlightSeconds = 0.5f;

    /// <summary>Its picture is a small one: larger than that it would be blurred.</summary>
    private const float Largest = 1.4f;

    protected override void Present(InventoryObjectCollectable piece)
    {
        if (CollectableItemFrame.collectedItemImage is not { Object: var flying })
        {
            base.Present(piece);
            return;
        }
        var middle = Hub.BGs.ElementAtOrDefault(Hub.CurrentBGIndex)?.Get<ShowsFindsAt>()?.Place ?? Vector2.Zero;
        if (!piece.FromBG || piece.TriggerButton is null)
        {
            flying.LocalPosition = middle;
            base.Present(piece);
            return;
        }
        CollectableItemFrame.Show(piece);
        var start = piece.TriggerButton.Object;
        var size = start.Box is { } box ? Math.Max(box.Width, box.Height) : CollectableItemFrame.PictureSize;
        (flying.Position, flying.LocalScale) = (start.Position, new(Math.Min(size / CollectableItemFrame.PictureSize, Largest)));
        flying.MoveLocalTo(middle, FlightSeconds).With(Ease.Linear);
        flying.ScaleTo(1, FlightSeconds).With(Ease.Linear);
        After(FlightSeconds, () =>
        {
            flying.KillTweens();
            (flying.LocalPosition, flying.LocalScale) = (middle, Vector2.One);
            base.Present(piece);
        });
    }
}
