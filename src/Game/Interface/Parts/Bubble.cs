using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>A few words on a small dark sheet beside what they are about. It is as large as they need and takes no clicks.</summary>
public sealed class Bubble : Layout
{
    private const float Widest = 620, Margin = 24;

    private static readonly Vector2 edges = new(44, 28);

    public Label? Text { get; set; }

    /// <summary>Lays it at a place of its canvas, or as near as the window allows.</summary>
    public void MoveTo(Vector2 place) => Object.LocalPosition = InWindow(place);

    public Vector2 InWindow(Vector2 place)
    {
        var room = (Host.Screen.Size - Box.Size) / 2 - new Vector2(Margin);
        return Vector2.Clamp(place, -room, room);
    }

    protected override void Arrange() => Box.Size = Text!.SizeIn(Widest) + edges + Vector2.One;
}
