using System.Globalization;
using BrindleCove.Content.Pell1.Level14;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_14;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The run through the gorge, from its first step to the cages.</summary>
public sealed class SteamRunTests : IDisposable
{
    private const float FirstLook = 1.5f, FrameSeconds = 1 / 60f;

    /// <summary>Run to a place, or stand there until a second; ^ is a jump on the way.</summary>
    private const string Way = "640 ^ 1140 ^ 1380 ^ 1620 ^ 2030 until 8.3 2070 ^ 2300 ^ 2500 ^ 3080 ^ 3275 until 15.5 3435 ^ 3960 until 18.1 5235 ^ 6020";

    private readonly MiniGameStage stage = new(new SteamRun());
    private float time;

    private Manager Run => (Manager)stage.Rules;

    private float X => Run.Player.Object.LocalPosition.X;

    public SteamRunTests()
    {
        stage.Level.Hand.Wait(FirstLook - 0.1f);
        while (X == 90 && time < 0.2f)
            Frame(Key.Right);
        time = FrameSeconds;
    }

    [Fact]
    public void WhoKnowsTheWayIsNeverTickled()
    {
        Play(Way);
        Assert.Equal((true, 3), (stage.IsWon, stage.Hearts));
        stage.Level.Hand.Wait(5);
        Assert.Equal(1, stage.Reports);
    }

    private void Play(string way)
    {
        var words = way.Split(' ');
        for (var i = 0; i < words.Length; i++)
        {
            if (words[i] == "^")
                Jump();
            else if (words[i] == "until")
                Until(() => time >= Number(words[i]), null, i++);
            else
                Until(() => X >= Number(words[i]) || stage.IsWon, Key.Right, i);
        }

        void Until(Func<bool> isDone, Key? key, int _)
        {
            for (var begin = time; !isDone(); Assert.True(time < begin + 20, $"She is stuck at {X}."))
                Frame(key);
        }
    }

    private void Jump()
    {
        stage.Level.Host.Input.KeyPressed(Key.Up, default);
        var before = Run.Player.Object.LocalPosition.Y;
        do
            before = MathF.Min(before, Run.Player.Object.LocalPosition.Y);
        while (Leap() <= before + 8);
        stage.Level.Host.Input.KeyReleased(Key.Up);
    }

    private float Leap()
    {
        Frame(Key.Right);
        return Run.Player.Object.LocalPosition.Y;
    }

    private void Frame(Key? key)
    {
        var input = stage.Level.Host.Input;
        if (key is { } held)
            input.KeyPressed(held, default);
        else
            input.KeyReleased(Key.Right);
        stage.Level.Hand.Frame();
        time += FrameSeconds;
    }

    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    public void Dispose() => stage.Dispose();
}
