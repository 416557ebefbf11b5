/*
 * Builds a board of four touchable plates in a row, where each plate cycles through the same foods
 * and is given the position of the one it has to show.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Four plates, engraved from small to large. A touch changes what lies on them.</summary>
public sealed class FridgePlates : SolvingDesign
{
    private static readonly string[] Food = ["egg", "fish", "leaf", "fruit"];

    protected override void Arrange()
    {
        Put(Blank.View("four-plates"));
        var board = Field.Add<CycleCells>();
        (board.Marker, board.AudioManager, board.WinSound) = ("aftercompletedFridgesolving", Audio(InterfaceSounds.SmallClick, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        foreach (var (i, answer) in new[] { "fruit", "fish", "egg", "leaf" }.Index())
        {
            var plate = Touchable($"plate {i}", new(250 + i * 250, 430), 200, 200).Add<CycleCell>();
            plate.Looks = [.. Food.Select(food => Put(food, Blank.Part(food), new(100, 100), on: plate.Object))];
            // The answer is a position in Looks, which follows the order of Food: fruit gives 3,
            // fish 1, egg 0, leaf 2. A name that is missing from Food would give -1, the position
            // of no look.
            plate.Answer = Array.IndexOf(Food, answer);
            plate.Object.Add<CellSwitch>().Cells = [plate];
        }
    }
}
