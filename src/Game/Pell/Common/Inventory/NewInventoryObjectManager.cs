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
        picture.Object.Position = piece.TriggerButton.Object.Position;
        picture.Object.MoveTo(Vector2.Zero, FlightSeconds).With(Ease.Linear);
        After(FlightSeconds, () =>
        {
            picture.Object.KillTweens();
            picture.Object.LocalPosition = Vector2.Zero;
            base.Present(piece);
        });
    }
}
