using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_7;

/// <summary>The key cabinet: the house is drawn in one stroke. Going back over a line takes it away.</summary>
public sealed class Manager : StrokePath
{
    public Manager() => Marker = "BG4SolvingCarkeyHasCompleted";

    public void canClick(bool value) => IsStopped = !value;

    protected override void Enter(int place)
    {
        if (Between(Tip, place) is { } segment)
            Follow(segment, place);
    }
}
