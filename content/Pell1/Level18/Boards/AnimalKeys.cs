/*
 * Sets up a keypad puzzle in which four of six animal keys must be pressed in the right order. The
 * place of a name in Animals is its number throughout: for the answer, the click sounds and the
 * key positions.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>The children's bank. On its screen four friends at one table, in a heap; below it six animals. Who is up first?</summary>
public sealed class AnimalKeys : SolvingDesign
{
    private static readonly string[] Animals = ["penguin", "lion", "tortoise", "elephant", "flamingo", "giraffe"];

    protected override void Arrange()
    {
        Put(Blank.View("four-friends-at-breakfast"));
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.TellsLate, board.WinSound) = ("aftercompletedAtmSolving", true, Use(HouseSounds.LockOpens));
        // Gives 3, 0, 5, 2. A name missing from Animals would become -1, which matches no key.
        board.Order = [.. new[] { "elephant", "penguin", "giraffe", "tortoise" }.Select(animal => Array.IndexOf(Animals, animal))];
        // One click per animal comes first, which puts the refusal at index 6.
        board.AudioManager = Audio([.. Animals.Select(_ => InterfaceSounds.SmallClick), InterfaceSounds.Refused]);
        foreach (var (i, animal) in Animals.Index())
        {
            var key = Put(animal, Blank.Part(animal), new(330 + i % 3 * 300, 420 + i / 3 * 200), takesHits: true);
            key.Object.Add<OrderKey>().Right = Unlit("pressed", Blank.Part("pressed", width: 60, height: 60), new(75, 75), key.Object);
        }
    }
}
