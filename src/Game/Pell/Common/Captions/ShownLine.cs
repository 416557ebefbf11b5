using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>A line that is up. It stays as long as a slow reader needs, and while the pointer rests on its frame.</summary>
internal sealed class ShownLine(LocalizeText text)
{
    /// <summary>How often to look whether the pointer has gone.</summary>
    public const float Glance = 0.2f;

    /// <summary>Nobody reads a line for longer: he has only left his pointer there.</summary>
    private const float LongestHold = 12;

    private readonly double since = text.Clock.Seconds;

    // Who has just clicked there doesn't hold the line.
    private readonly Vector2 pointer = text.Host.Pointer.Position;

    /// <summary>Seconds that it has been up.</summary>
    public float Age => (float)(text.Clock.Seconds - since);

    /// <summary>Seconds that the reader still needs.</summary>
    public float Left => Math.Max(0, Pace.ToRead(text.TextUI?.Text ?? "") - Age);

    public bool IsHeld => Age < LongestHold && text.Host.Pointer is { IsInWindow: true } now && now.Position != pointer
        && Camera.Showing(Frame) is { } camera && Frame.Box?.Contains(camera.ScreenToWorld(now.Position)) == true;

    private SceneObject Frame
    {
        get
        {
            for (var item = text.Object; item is not null; item = item.Parent)
                if (item.Get<Skin>() is not null)
                    return item;
            return text.Object;
        }
    }
}
