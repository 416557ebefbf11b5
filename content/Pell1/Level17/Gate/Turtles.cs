using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_17;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A green pond from above. On each shell stands a number, on the arch behind it all twelve in a row. The next one shines.</summary>
public sealed class Turtles : MiniGameDesign
{
    private const int Size = 170;

    /// <summary>Row by row, from the far bank.</summary>
    private static readonly int[] Numbers = [7, 2, 11, 4, 9, 12, 1, 6, 3, 8, 5, 10];

    public override Painting Heart => Blank.Part("dry-sock", width: 64, height: 64);

    public override int HeartCount => 4;

    protected override void Arrange()
    {
        var game = Field.Add<TurtleGame>();
        (game.AudioManager, game.WinSound) = (Audio(InterfaceSounds.Refused, InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        foreach (var (i, number) in Numbers.Index())
        {
            var (middle, onTheArch) = (new SKPoint(Size / 2f, Size / 2f), new SKPoint(80 + (number - 1) * 100, 90));
            var turtle = Touchable($"turtle {number}", new(225 + i % 4 * 270, 270 + i / 4 * 210), Size, Size).Add<Turtle>();
            turtle.Number = number;
            turtle.Trodden = Unlit("trodden", Blank.Part("trodden-shell", width: Size, height: Size), middle, turtle.Object);
            turtle.Shell = Put("shell", Number(number, Size), middle, on: turtle.Object);
            turtle.Wanted = Unlit($"{number} comes next", Blank.Part("next-number", width: 96, height: 96), onTheArch);
            Put($"{number} on the arch", Number(number, 90), onTheArch);
            game.Turtles.Add(turtle);
        }
    }

    private static Painting Number(int number, int size) =>
        Cutout.Of($"shell-{number}-{size}", size, size, p => p.ShellNumber(number, size / 2f, size / 2f, size * 0.65f, new(240, 230, 190)));
}

public sealed partial class Level17Scene
{
    private void AtPond()
    {
        var turtles = MiniGame(1, pond, Blank.View("pond-ground"), new Turtles()).Tips("Pell_L17_Hint_Turtles", "Pell_L17_Hint_Turtles_2");
        turtles.Manager.OnMiniGameCompleted.Calls(script.MiniGameCeompleted);
        var steps = gate.Group("dry steps").Hidden();
        steps.Part(GateRoom.TurtleSteps);
        steps.Way("into the hall", hall, 1260, 380, 260, 420);
        (script.miniGameOpenBtn, script.nextBg1to2Btn) = (pond.Object, steps.Object);
    }
}
