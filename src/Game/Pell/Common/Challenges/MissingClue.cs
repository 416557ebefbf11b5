using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// Lies over a riddle as long as the player lacks a clue, and says so. Who knows more than Velmira may try it all the same:
/// hints still lead to the clue.
/// </summary>
public sealed class MissingClue : Component
{
    /// <summary>Until the words were read. The riddle itself has something to say, too.</summary>
    private const float Patience = 2.5f;

    public SolvingManager? Solving;

    protected override void Started() => Object.Require<PushButton>().Clicked.Add(() =>
    {
        Object.Hide();
        After(Patience, Solving!.Try);
        TouchBelow(Host.Pointer);
    });

    /// <summary>The touch was meant for the riddle: its first one counts, too.</summary>
    private void TouchBelow(Pointer pointer)
    {
        if (pointer.ElementsAt(pointer.Position) is [{ Object: var piece }, ..] && piece.IsInside(Solving!.Object))
            pointer.Touch(piece, piece.WorldToLocal(Camera.Showing(piece)!.ScreenToWorld(pointer.Position)));
    }
}
