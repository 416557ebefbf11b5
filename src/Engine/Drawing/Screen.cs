using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>The drawing surface in pixels and in interface units.</summary>
public sealed class Screen
{
    public const float DesignWidth = 1920;
    public const float DesignHeight = 1080;

    /// <summary>Interface units in one world unit, as the main camera shows it.</summary>
    public const float UnitsPerWorld = 96;

    private const float SettlingSeconds = 0.2f;

    private float unrest;

    public int PixelWidth { get; private set; } = (int)DesignWidth;
    public int PixelHeight { get; private set; } = (int)DesignHeight;

    /// <summary>The game fills the display. Where there is a window it follows, and sets this when the player changes it there.</summary>
    public bool IsFull { get; set; }

    /// <summary>Pixels of one interface unit.</summary>
    public float PixelsPerUnit => Math.Min(PixelWidth / DesignWidth, PixelHeight / DesignHeight);

    /// <summary>The surface in interface units: never under 1920 × 1080.</summary>
    public Vector2 Size => new Vector2(PixelWidth, PixelHeight) / PixelsPerUnit;

    /// <summary>Half the height in world units that the main camera shows.</summary>
    public float HalfHeight => Math.Max(5.625f, 10f * PixelHeight / PixelWidth);

    /// <summary>From pixels, y down, to screen units with the origin at the bottom left.</summary>
    public Vector2 FromPixels(float x, float y) => new Vector2(x, PixelHeight - y) / PixelsPerUnit;

    /// <summary>A place in screen units lies on the surface.</summary>
    public bool Holds(Vector2 place) => place is { X: >= 0, Y: >= 0 } && place.X <= Size.X && place.Y <= Size.Y;

    /// <summary>
    /// What painted things are painted for: <see cref="PixelsPerUnit"/>, but while the player pulls at the window it stays, and their
    /// pictures are stretched meanwhile.
    /// </summary>
    internal float PaintScale { get; private set; } = 1;

    internal bool IsSettled => unrest <= 0;

    /// <param name="isRunning">The game is on the screen already: the player pulls at the window.</param>
    internal void Resize(int width, int height, bool isRunning)
    {
        PixelWidth = Math.Max(1, width);
        PixelHeight = Math.Max(1, height);
        if (isRunning)
            unrest = SettlingSeconds;
        else
            PaintScale = PixelsPerUnit;
    }

    /// <summary>True when the window has just come to rest at a new size.</summary>
    internal bool Settle(float seconds)
    {
        if (IsSettled)
            return false;
        unrest -= seconds;
        if (!IsSettled)
            return false;
        PaintScale = PixelsPerUnit;
        return true;
    }
}
