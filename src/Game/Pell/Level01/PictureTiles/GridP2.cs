using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Puzzle_2;

/// <summary>The harbour painting in tiles: a tile beside the gap slides into it.</summary>
public sealed class GridP2 : NodeMover
{
    private double lastClickTime = double.NegativeInfinity;

    /// <summary>Seconds between two moves.</summary>
    public float clickDelay = 0.5f;

    /// <summary>How far a tile may be from the gap, from middle to middle.</summary>
    public float Distanse;

    public GridP2() => (Marker, Delay, SkipDelay) = ("Bg1PuzzleHasCompleted", 1, 1);

    public void ResetChildPositions() => ResetBoard();
    public void Skip1() => Skip();
    public void ButtonFalse() => IsStopped = true;
    public void ButtonTrue() => IsStopped = false;

    internal void Tap(Tile tile)
    {
        var gap = Enumerable.Range(0, Nodes.Count).First(place => On(place) is null);
        if (!IsReady || Clock.Seconds - lastClickTime < clickDelay || Vector2.Distance(PlaceOf(tile.At), PlaceOf(gap)) > Distanse)
            return;
        lastClickTime = Clock.Seconds;
        Go(tile, gap);
    }

    private Vector2 PlaceOf(int place) => Nodes[place].Object.LocalPosition;
}

/// <summary>A part of the picture.</summary>
public sealed class Tile : Token, IPressHandler
{
    public void Pressed(PointerEvent pointer) => Object.GetAbove<GridP2>()!.Tap(this);
}
