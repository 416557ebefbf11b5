/*
 * Checks how a SceneEvent treats its listeners while it runs, and that runaway chains of button
 * clicks end in an exception. The first test changes the list between and during calls, the second
 * links buttons into a ring.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

public sealed class SceneEventTests
{
    [Fact]
    public void ListenersRunInTheirOrderAndChangesCountFromTheNextCall()
    {
        var log = new List<string>();
        var happened = new SceneEvent();
        happened.Add(A);
        happened.Add(B);
        happened.Add(A);
        Raise("a", "b", "a");
        Raise("a", "b", "a", "c");
        // Takes out the first A and leaves the second. B, A and two Cs remain, one C added by each
        // earlier call.
        happened.Remove(A);
        Raise("b", "a", "c", "c");
        happened.RemoveAll();
        Assert.False(happened.HasListeners);
        Raise();

        void A() => log.Add("a");
        void C() => log.Add("c");
        void B()
        {
            log.Add("b");
            happened.Add(C);
        }

        void Raise(params string[] expected)
        {
            log.Clear();
            happened.Raise();
            Assert.Equal(expected, log);
        }
    }

    /// <summary>Without an end to it, the program would have none but its own.</summary>
    [Fact]
    public void ButtonsThatPressEachOtherAreStopped()
    {
        using var host = new GameHost(new() { IsTest = true });
        var room = host.Scenes.Open("room");
        var buttons = Enumerable.Range(0, 40).Select(i => room.AddRoot($"{i}").Add<PushButton>()).ToArray();
        // Each click presses the next button twice, so button i would be pressed 2^i times, and
        // the last one leads back to the first.
        for (var i = 0; i < buttons.Length; i++)
            buttons[i].Clicked.Calls(buttons[(i + 1) % buttons.Length].Press).Calls(buttons[(i + 1) % buttons.Length].Press);
        Assert.Throws<InvalidOperationException>(buttons[0].Press);

        buttons[^1].Clicked.AuthoredCalls.Clear();          // there is an end, behind a million million clicks
        host.Step(0.1);
        Assert.Throws<InvalidOperationException>(buttons[0].Press);
    }
}
