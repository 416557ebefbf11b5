using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private Solving waking = null!;

    private void InCradle()
    {
        var cradle = Container(6, Cradle, Blank.View("cradle-panel"));
        var fill = StepsIn(23, cradle);
        var mixed = Empties(Cradle, cradle.Collectable(MixedBase, Blank.Part("base", 1000, 400)).Hidden()).Shows(placeCard);
        mixed.Taken.Calls(script.BaseIsTaken).Says(Line(56));
        Action[] drops = [script.SolutionDrop_1, script.SolutionDrop_2, script.SolutionDrop_3, script.SolutionDrop_4, script.SolutionDrop_5];
        foreach (var (i, glass) in new[] { EarGlass, EyeGlass, NoseGlass, TongueGlass, HandGlass }.Index())
            fill.Drop(glass, Blank.Part($"cradle-socket-{i}", 150 + i * 160, 200)).Says(Line(29)).Started.Calls(drops[i]);

        waking = Lock(3, cradle, new WakingBoard(), script.SolutionMixingSolving, tips: 4);
        ((Thing)waking).Hidden();
        script.AllAsleep.Shows(waking);
        script.AllAwake.Hides(waking).Shows(mixed);
    }
}

/// <summary>Five glasses, asleep. They are woken in the order in which Inspector wakes up.</summary>
public sealed class WakingBoard : SolvingDesign
{
    /// <summary>Of ear, eye, nose, tongue and hand.</summary>
    private static readonly int[] Order = [2, 0, 4, 3, 1];

    protected override void Arrange()
    {
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order, board.TellsLate, board.WrongSeconds) = ("SolutionMixingSolving", [.. Order], true, 1.5f);
        board.AudioManager = Audio([.. Order.Select((_, glass) => Chimes.Notes[Array.IndexOf(Order, glass)]), InterfaceSounds.Refused]);
        for (var glass = 0; glass < Order.Length; glass++)
        {
            var key = Put($"glass {glass}", Blank.Part($"sleeping-glass-{glass}"), new(225 + glass * 160, 480), takesHits: true).Object.Add<OrderKey>();
            key.Right = Unlit($"awake {glass}", Blank.Part($"awake-glass-{glass}"), new(225 + glass * 160, 480));
        }
    }
}
