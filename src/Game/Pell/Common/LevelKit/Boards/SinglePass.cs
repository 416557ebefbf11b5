namespace Pell_Common.LevelKit;

/// <summary>One line through several places. Coming to one twice, or where no way leads, begins anew.</summary>
public abstract class SinglePass : StrokePath
{
    protected sealed override void Enter(int place)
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
