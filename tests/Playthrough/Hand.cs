using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Playthrough;

/// <summary>A mouse on a screen whose places are pixels from its upper left corner.</summary>
public interface IMouse
{
    void MoveTo(float x, float y);
    void Press();
    void Release();
}

/// <summary>
/// Plays the mouse: what it does goes through the same queue as the window's reports, and the game runs on meanwhile.
/// </summary>
/// <param name="step">Runs the game for some seconds, for who also draws or measures it.</param>
public sealed class Hand(GameHost host, Action<float>? step = null)
{
    private const float FrameSeconds = 1 / 60f;

    /// <summary>Frames that a drag takes on its way.</summary>
    private const int DragFrames = 8;

    /// <summary>Is told each deed of the mouse before the game hears of it.</summary>
    public IMouse? Follower { get; set; }

    /// <summary>Where the pointer is, in screen units.</summary>
    public Vector2 Position { get; private set; }

    public Hand PointAt(SceneObject item) => MoveTo(ScreenPlace(item));

    /// <summary>Points at a place in the world, as the main camera of the newest scene shows it.</summary>
    public Hand PointAt(Vector2 world) => MoveTo(MainCamera.WorldToScreen(world));

    /// <summary>Moves by screen units.</summary>
    public Hand MoveBy(float x, float y) => MoveTo(Position + new Vector2(x, y));

    public Hand MoveTo(Vector2 screen)
    {
        Position = screen;
        var unit = host.Screen.PixelsPerUnit;
        var (x, y) = (screen.X * unit, host.Screen.PixelHeight - screen.Y * unit);
        Follower?.MoveTo(x, y);
        host.Input.PointerMoved(x, y);
        return Frame();
    }

    public Hand Press()
    {
        Follower?.Press();
        host.Input.PointerPressed();
        return Frame();
    }

    public Hand Release()
    {
        Follower?.Release();
        host.Input.PointerReleased();
        return Frame();
    }

    public Hand Click(SceneObject item) => PointAt(item).Press().Release();
    public Hand Click(Vector2 world) => PointAt(world).Press().Release();

    /// <summary>Takes an object to another and lets it go there.</summary>
    public Hand Drag(SceneObject item, SceneObject to) => PointAt(item).Press().DragOver(to).Release();

    public Hand Drag(SceneObject item, Vector2 toWorld) => PointAt(item).Press().DragTo(MainCamera.WorldToScreen(toWorld)).Release();

    public Hand DragOver(SceneObject item) => DragTo(ScreenPlace(item));

    /// <summary>Moves over several frames, as a hand does.</summary>
    public Hand DragTo(Vector2 screen)
    {
        var from = Position;
        for (var i = 1; i <= DragFrames; i++)
            MoveTo(Vector2.Lerp(from, screen, i / (float)DragFrames));
        return this;
    }

    public Hand Wheel(float notches)
    {
        host.Input.Wheel(notches);
        return Frame();
    }

    public Hand RightClick()
    {
        host.Input.WentBack();
        return Frame();
    }

    /// <summary>Presses and releases a key.</summary>
    public Hand Tap(Key key, Modifiers modifiers = Modifiers.None)
    {
        host.Input.KeyPressed(key, modifiers);
        Frame();
        host.Input.KeyReleased(key);
        return Frame();
    }

    public Hand Type(string text)
    {
        host.Input.TextTyped(text);
        return Frame();
    }

    /// <summary>Lets the game run.</summary>
    public Hand Wait(float seconds)
    {
        for (var left = seconds; left > 0; left -= FrameSeconds)
            Frame();
        return this;
    }

    public Hand Frame()
    {
        if (step is null)
            host.Step(FrameSeconds);
        else
            step(FrameSeconds);
        return this;
    }

    private Camera MainCamera => host.Scenes.Find<Camera>(host.Scenes.Active)
        ?? throw new InvalidOperationException("No camera shows the scene.");

    private static Vector2 ScreenPlace(SceneObject item)
    {
        var camera = Camera.Showing(item) ?? throw new InvalidOperationException($"No camera shows '{item.Path}'.");
        return camera.WorldToScreen(Middle(item));
    }

    private static Vector2 Middle(SceneObject item)
    {
        if (item.Box is { } box)
            return box.Centre;
        var (min, max) = item.Get<Drawable>()?.Bounds ?? default;
        return item.LocalToWorld((min + max) / 2);
    }
}
