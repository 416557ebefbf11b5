using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A close-up that pops up over the scene: of a thing in the bar, or of a spot.</summary>
public sealed class InnerPanels : CloseUp
{
    public SceneObject? InnerPanel;

    /// <summary>The hint that opening the panel answers.</summary>
    public int InnerPanelHintID = -1;

    /// <summary>The thing in the bar whose slot the panel grows from.</summary>
    public int InventoryObjectUniqueID = -1;

    public bool ShowAnimation;
    public SceneEvent OnInnerPanelOpened = new();
    public SceneEvent OnInnerPanelClosed = new();

    internal override SceneObject? Content => InnerPanel;
    internal override SceneEvent Closed => OnInnerPanelClosed;
}

public sealed class InnerPanelFrame : CloseUpFrame
{
    public SceneObject? innerPanelFrame;

    internal override void SetShown(bool shown) => innerPanelFrame?.SelfShown = shown;
}
