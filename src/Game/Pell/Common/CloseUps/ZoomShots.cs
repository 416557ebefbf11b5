using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A close-up of one spot of a background.</summary>
public sealed class ZoomShots : CloseUp
{
    /// <summary>Where the view shrinks back to; without one, to its trigger.</summary>
    public SceneObject? OriginTransform;

    /// <summary>The same as a place in the world, noted when the view opens.</summary>
    [Runtime] public Vector2 OriginTransformPosition;

    /// <summary>The player was here since the level was opened.</summary>
    [Runtime] public bool WasSeen;

    public SceneObject? ZoomShotObject;
    public SceneEvent OnZoomShotOpened = new();
    public SceneEvent OnZoomShotClosed = new();

    internal override SceneObject? Content => ZoomShotObject;
    internal override SceneEvent Closed => OnZoomShotClosed;
}

public sealed class ZoomShotFramePanel : CloseUpFrame
{
    public SceneObject? framePanel;

    /// <summary>Covers the background while a zoom shot is open.</summary>
    public SceneObject? backgroundBlurPanel;

    internal override void SetShown(bool shown)
    {
        framePanel?.SelfShown = shown;
        backgroundBlurPanel?.SelfShown = shown;
    }
}
