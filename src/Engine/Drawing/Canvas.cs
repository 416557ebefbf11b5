using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// Holds interface elements. It covers the window of its camera, and everything on it is drawn as one thing
/// among the sprites, in tree order.
/// </summary>
[RunOrder(RunOrder.Engine - 10)]
public sealed class Canvas : Component, IScreenListener
{
    /// <summary>The camera that draws the canvas; none means the main camera of the scene.</summary>
    public Camera? Camera { get; set; }

    public int SortingLayer
    {
        get;
        set
        {
            field = value;
            Resort();
        }
    }

    public int Order
    {
        get;
        set
        {
            field = value;
            Resort();
        }
    }

    /// <summary>False for a canvas inside another that only sorts on its own and keeps its place.</summary>
    public bool FillsScreen { get; set; } = true;

    protected override void Created() => ScreenChanged();
    protected override void Enabled() => ScreenChanged();
    protected override void LateFrame() => ScreenChanged();

    /// <summary>Covers what the camera shows.</summary>
    public void ScreenChanged()
    {
        if (!FillsScreen || (Camera ?? Camera.Showing(Object)) is not { } camera)
            return;
        var size = Host.Screen.Size;
        var box = Object.AddBox();
        box.Pivot = new(0.5f);
        box.Size = size;
        Object.LocalScale = new Vector2(2 * camera.ShownHalfHeight / size.Y) / (Object.Parent?.Scale ?? Vector2.One);
        if (Object.Position != camera.Object.Position)
            Object.Position = camera.Object.Position;
    }

    private void Resort()
    {
        if (HasObject)
            Object.Scene?.StructureChanged();
    }
}
