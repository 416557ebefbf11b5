using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_6.Puzzle_3;

/// <summary>Five plates with a fish on each: all want to swim the same way. Each button turns its plate by an angle of its own.</summary>
public sealed class Manager : DialBoard
{
    private const int StepsRound = 12;

    public Manager() => Marker = "BG5Puzzle3HasCompletedFun";

    protected override bool IsSolved() => Pieces.Select(fish => (fish.At % StepsRound + StepsRound) % StepsRound).Distinct().Count() == 1;
}
