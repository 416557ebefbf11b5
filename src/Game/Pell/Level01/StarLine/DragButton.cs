using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_2;

/// <summary>Father's breakfast game: one line through seven stars. Coming to a star twice, or where no way leads, begins anew.</summary>
public sealed class DragButton : StrokePath
{
    public DragButton() => Marker = "BG4InnerSolvingHaCompleted";

    protected override void Enter(int place)
    {
        if (Between(Tip, place) is not { } segment || IsReached(place))
        {
            StartOver();
            return;
        }
        Follow(segment, place);
        Check();
    }

    private bool IsReached(int place) => place == Cursor!.Home || Drawn.Any(segment => segment.From == Nodes[place] || segment.To == Nodes[place]);
}
