using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_12.Puzzle_2;

/// <summary>A cell of the owl's board. Whoever sits on an empty one looks round.</summary>
public sealed class Box : Node, IClickHandler, IHoverHandler
{
    /// <summary>Cells in a row, and rows.</summary>
    public const int Side = 7;

    public static readonly IReadOnlyList<(int Right, int Down)> Directions = [(1, 0), (-1, 0), (0, -1), (0, 1), (-1, -1), (1, -1), (-1, 1), (1, 1)];

    public int Column, Row;

    private Manager Game => Object.GetAbove<Manager>()!;

    public void Clicked(PointerEvent pointer) => Game.Sit(this);
    public void PointerEntered(PointerEvent pointer) => Game.Preview(this);
    public void PointerLeft(PointerEvent pointer) => Game.Preview(null);
}

/// <summary>A bead. It lies on its cell until somebody takes it.</summary>
public sealed class Ball : Piece
{
    public const int Taken = 1;

    public bool IsGreen;

    /// <summary>Its cell, counted row by row.</summary>
    public int Cell;

    public Drawable Picture = null!;

    internal bool IsTaken => At == Taken;

    protected override void Stand() => (Picture.Opacity, Object.LocalScale) = (IsTaken ? 0 : 1, new(1));

    protected override Tween Travel(float seconds)
    {
        var isTaken = IsTaken;
        return this.Change(0, 1, seconds, share => (Picture.Opacity, Object.LocalScale) = (isTaken ? 1 - share : share, new(isTaken ? 1 + share * 0.7f : share)));
    }
}
