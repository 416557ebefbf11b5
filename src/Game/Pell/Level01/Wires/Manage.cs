using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_3;

/// <summary>The wire board.</summary>
public sealed class Manage : CordBoard
{
    public Manage() => (Marker, StartsAnew) = ("BG3WireSolvingHasCompleted", false);

    public void canPlay(bool value) => IsStopped = !value;
    public void ResetGame() => ResetBoard();
    public void skip() => Skip();
}
