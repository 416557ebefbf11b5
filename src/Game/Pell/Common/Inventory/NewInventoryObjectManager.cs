using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Lets a piece fly from its place to the middle of the screen before it is shown.</summary>
public sealed class NewInventoryObjectManager : InventoryObjectManager
{
    private const float FlightSeconds = 0.5f;

    protected override void Present(InventoryObjectCollectable piece)
    {
        if (!piece.FromBG || piece.TriggerButton is null || CollectableItemFrame.collectedItemImage is not { } picture)
        {
            base.Present(piece);
            return;
        }
        CollectableItemFrame.Show(piece);
        var (flying, start) = (picture.Object, piece.TriggerButton.Object);
        var size = start.Box is { } box ? Math.Max(box.Width, box.Height) : CollectableItemFrame.PictureSize;
        (flying.Position, flying.LocalScale) = (start.Position, new(size / CollectableItemFrame.PictureSize));
        flying.MoveTo(Vector2.Zero, FlightSeconds).With(Ease.Linear);
        flying.ScaleTo(1, FlightSeconds).With(Ease.Linear);
        After(FlightSeconds, () =>
        {
            flying.KillTweens();
            (flying.LocalPosition, flying.LocalScale) = (Vector2.Zero, Vector2.One);
            base.Present(piece);
        });
    }
}
