using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>On the view that fills a panel: the panel becomes as high as the rows in it, but never higher than the screen.</summary>
public sealed class FittedPanel : Layout
{
    /// <summary>The title stands over the upper edge, and the panel in the middle.</summary>
    private const float Highest = Screen.DesignHeight - 84;

    protected override void Arrange()
    {
        if (Object is { Parent.Parent: { } panel, Children: [{ Box: { } rows }, ..] })
            panel.AddBox().Height = Math.Min(rows.Height + 2 * SkinPainter.PanelFrame, Highest);
    }
}
