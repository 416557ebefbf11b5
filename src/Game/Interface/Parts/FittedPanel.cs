using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>On the field of a panel: the panel becomes as high as the rows in it.</summary>
public sealed class FittedPanel : Layout
{
    protected override void Arrange()
    {
        if (Object is { Parent: { } panel, Children: [{ Box: { } rows }, ..] })
            panel.AddBox().Height = rows.Height + 2 * SkinPainter.PanelFrame;
    }
}
