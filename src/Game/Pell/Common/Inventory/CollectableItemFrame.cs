/*
 * Puts a collected piece's picture and text key on one canvas, which stays up until Hide is
 * called; the next piece overwrites the last.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Shows what was just collected.</summary>
public sealed class CollectableItemFrame
{
    public const float PictureSize = 200;

    public SceneObject? collectedItemFrameCanvas;
    public Image? collectedItemImage;
    public LocalizeText? collectedItemText;

    /// <summary>
    /// A null part is skipped: without a text, the picture still shows.
    /// </summary>
    public void Show(InventoryObjectCollectable piece)
    {
        collectedItemFrameCanvas?.Show();
        collectedItemImage?.Show(piece.Sprite, PictureSize);
        collectedItemText?.LocalizationKey = piece.LocalizationText;
    }

    public void Hide() => collectedItemFrameCanvas?.Hide();
}
