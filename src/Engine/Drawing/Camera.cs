using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Shows a part of the world. Several are drawn in their order, each with its own layers and canvases.</summary>
[RunOrder(RunOrder.Engine)]
public sealed class Camera : Component
{
    /// <summary>Half the height shown, in world units; 0 follows the window's shape and shows the whole scene.</summary>
    public float HalfHeight
    {
        get;
        set
        {
            field = value;
            if (HasObject)
                Object.Scene?.Host.Scenes.ScreenChanged();
        }
    }

    /// <summary>Cameras with a higher number draw over the others.</summary>
    public int Order { get; set => Set(ref field, value); }

    /// <summary>One bit a layer.</summary>
    public uint Layers { get; set => Set(ref field, value); } = uint.MaxValue;

    /// <summary>Half the height shown now, in world units.</summary>
    public float ShownHalfHeight => HalfHeight > 0 ? HalfHeight : Host.Screen.HalfHeight;

    public bool Sees(SceneObject item) => (Layers >> item.Layer & 1) == 1;

    /// <summary>From screen units (origin bottom left) to the world.</summary>
    public Vector2 ScreenToWorld(Vector2 screen) =>
        Object.Position + (screen - Host.Screen.Size / 2) * (2 * ShownHalfHeight / Host.Screen.Size.Y);

    public Vector2 WorldToScreen(Vector2 world) =>
        (world - Object.Position) * (Host.Screen.Size.Y / (2 * ShownHalfHeight)) + Host.Screen.Size / 2;

    /// <summary>A place on the screen as a share of it, 0 to 1.</summary>
    public Vector2 WorldToViewport(Vector2 world) => WorldToScreen(world) / Host.Screen.Size;

    /// <summary>From the world to the pixels of the surface.</summary>
    internal Matrix3x2 ToPixels
    {
        get
        {
            var scale = Host.Screen.PixelHeight / (2 * ShownHalfHeight);
            var centre = Object.Position;
            return new(scale, 0, 0, -scale,
                Host.Screen.PixelWidth / 2f - centre.X * scale,
                Host.Screen.PixelHeight / 2f + centre.Y * scale);
        }
    }

    /// <summary>The camera that shows an object: one of its own scene first.</summary>
    public static Camera? Showing(SceneObject item) => item.Host.DrawOrder.CameraFor(item);

    private void Set<T>(ref T field, T value)
    {
        field = value;
        if (HasObject)
            Object.Scene?.StructureChanged();
    }
}
