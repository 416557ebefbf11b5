using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A touch on a board that is seen small opens it. It counts: the board is touched at the same place.</summary>
public sealed class FirstTouch : Component, IClickHandler
{
    /// <summary>Until the board is on the screen.</summary>
    private const float Seconds = 0.05f;

    public SceneObject? CloseUp, Board;

    /// <summary>Where the small board has its middle in the close-up, and how large it is there.</summary>
    public Vector2 Middle, Size;

    /// <summary>Where moves are counted, nobody spends one before he has seen the board.</summary>
    public PuzzleChallengeScript? Limits;

    public void Clicked(PointerEvent pointer)
    {
        if (Limits!.TotalMoves > 0)
            return;
        var pressed = Camera.Showing(CloseUp!)!.ScreenToWorld(pointer.PressPosition);       // who drags means what lies there
        var place = (CloseUp!.WorldToLocal(pressed) - Middle) / Size;
        After(Seconds, () => Host.Pointer.Touch(Board!, place));
    }
}
