/*
 * Leads a MiniGameFlow through three levels with words for deeds. The flow is given a frame put
 * together by hand and a callback that notes each level it lays, so a row can state the whole road
 * as digits. Lamps and the reached level are kept by the bridge on the frame, which outlives the
 * flow.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Toys;
using BrindleCove.Tests.Game.MainContainer;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>The road through the levels of a toy that has three.</summary>
public sealed class MiniGameFlowTests : IDisposable
{
    private readonly ShellGame game = new();
    private readonly ToyFrame frame;
    private readonly List<int> laid = [];

    public MiniGameFlowTests()
    {
        var toy = new SceneObject("toy");
        var bridge = toy.Add<EarnedCoinsPuzzleManager>();
        bridge.CurrentPuzzleName = "Toy";
        frame = toy.Add<ToyFrame>();
        (frame.Bridge, frame.Lamps, frame.LevelText, frame.HomeButton, frame.Aim) =
            (bridge, toy.Add<PayLamps>(), toy.Add<Label>(), toy.Add<PushButton>(), toy.AddChild("aim"));
        game.Host.Scenes.Open("toy", toy);
    }

    public void Dispose() => game.Dispose();

    /// <summary>Each level begins with all lamps, also after a skip; only one that was left goes on with those that it had.</summary>
    [Theory]
    [InlineData("", "0", 3, 0)]
    [InlineData("again", "00", 2, 0)]
    [InlineData("again again again", "0000", 1, 0)]
    [InlineData("again next", "001", 3, 1)]
    [InlineData("again skip", "001", 3, 0)]
    [InlineData("again leave", "000", 2, 0)]
    [InlineData("next again skip leave", "01121", 2, 1)]
    [InlineData("next next next", "0120", 3, 0)]
    [InlineData("next skip skip", "0120", 3, 1)]
    [InlineData("fail", "0", 2, 0)]
    [InlineData("fail again", "00", 2, 0)]
    [InlineData("fail go-on", "0", 3, 0)]
    [InlineData("fail reveal go-on", "0", 1, 0)]
    public void LevelsFollowEachOther(string deeds, string levels, int prize, int saved)
    {
        // For "next again skip leave" it lays 0, 1, 1, 2 and then 1 again: skipping saves nothing,
        // so the return leads to level 1 with the two lamps it had.
        var flow = new MiniGameFlow(frame, 3, laid.Add);
        flow.Begin();
        foreach (var deed in deeds.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Leaving is played as a new flow on the old frame; what it still knows must come from
            // the bridge.
            if (deed == "leave")
                flow = new(frame, 3, laid.Add);
            (deed switch { "again" => (Action)flow.Again, "skip" => flow.Skip, "leave" => flow.Begin, "fail" => flow.Fail, "go-on" => flow.GoOn, "reveal" => flow.Reveal, _ => flow.Next })();
        }
        Assert.Equal((levels, prize, saved), (string.Concat(laid), flow.Prize, frame.Bridge!.GetCurrentEarnedCoinsPuzzleState()));
        // The aim is explained on the first level alone, also when the road comes round to it
        // again.
        Assert.Equal(laid[^1] == 0, frame.Aim!.SelfShown);
    }
}
