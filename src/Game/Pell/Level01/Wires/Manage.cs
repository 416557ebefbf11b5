using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_3;

/// <summary>The wire board: a touch picks a wire, a second one plugs it in. A lamp burns where one wire, and the right one, ends.</summary>
public sealed class Manage : SlotBoard
{
    private const int PickClip = 1;

    /// <summary>One for each terminal.</summary>
    public List<Drawable> Lights = [];

    public Manage() => (Marker, StartsAnew) = ("BG3WireSolvingHasCompleted", false);

    public void canPlay(bool value) => IsStopped = !value;
    public void ResetGame() => ResetBoard();
    public void skip() => Skip();

    internal void Pick(BaseCursore source)
    {
        Play(PickClip);
        if (TryPick(source))
            source.IsPicked = true;
    }

    protected override void Changed()
    {
        for (var i = 0; i < Lights.Count; i++)
            Lights[i].Opacity = Pieces.FindAll(wire => wire.At == i && !wire.IsMoving) is [{ } only] && only.Answer == i ? 1 : 0;
    }

    protected override void LetGo()
    {
        (Picked as BaseCursore)?.IsPicked = false;
        base.LetGo();
    }
}
