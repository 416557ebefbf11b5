/*
 * Drives the runner through the gorge by timed scripts of keys, and in one test by the pointer.
 * Play splits a script into words and hands them to Go and Jump, which both advance the game
 * through Frame. Frame also advances the time field, the clock that the "until" words refer to.
 * Waits made directly with the hand leave that clock as it is, so a script with seconds in it has
 * to run before them.
 */
using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Pell1.Level14;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_14;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The run through the gorge, from its first step to the cages.</summary>
public sealed class SteamRunTests : IDisposable
{
    private const float FrameSeconds = 1 / 60f, Start = 90, LowSteam = 1250;

    /// <summary>Run to a place, or stand there until a second; ^ is a jump on the way.</summary>
    private const string Way = "640 ^ 1140 ^ 1380 ^ 1620 ^ 2030 until 8.3 2070 ^ 2300 ^ 2500 ^ 3080 ^ 3275 until 15.5 3435 ^ 3960 until 18.1 5235 ^ 6020",
        IntoSteam = "640 ^ 1140 until 5";

    private readonly MiniGameStage stage = new(new SteamRun());
    private float time;

    /// <summary>She may run as soon as the player has looked round.</summary>
    public SteamRunTests()
    {
        // Frames pass without a step until she may run, and they must not count. When X first
        // changes, one frame of running is over, so the clock begins at 1/60 and the seconds in
        // the scripts count from her first step.
        while (X == Start)
            Frame(Key.Right);
        time = FrameSeconds;
    }

    private Manager Run => (Manager)stage.Rules;

    private Vector2 Place => Run.Player.Object.LocalPosition;

    private float X => Place.X;

    [Fact]
    public void WhoKnowsTheWayIsNeverTickled()
    {
        Play(Way);
        // Hearts and marker are settled at the win, but the report comes later, within the five
        // seconds below.
        Assert.Equal((true, 3, 0), (stage.IsWon, stage.Hearts, stage.Reports));     // stored at once: whoever leaves now has won, too
        Assert.All(Run.Ground.Stones, stone => Assert.Equal((true, 0), (stone.Stone.Object.LocalPosition.Y < 200, stone.Dust[0].Opacity)));       // nothing stands still in the air while she cheers
        stage.Level.Hand.Wait(5);
        Assert.Equal(1, stage.Reports);
    }

    [Fact]
    public void AHitCostsOneSipAndDoesntStopHer()
    {
        Play("450 until 2");
        Assert.Equal(3, stage.Hearts);      // nobody has warned her
        Play(IntoSteam);
        // Measures her speed through the hit: from about 1140 to 1400 are 260 units, which at 290
        // a second take some 0.9 seconds. A stop or a push back would drop the result below 280.
        var before = (X, time);
        Play("1400");
        Assert.Equal(2, stage.Hearts);
        Assert.InRange((X - before.X) / (time - before.time), 280, 300);
    }

    [Fact]
    public void WhoHasNoSipLeftCanGoOnOrStartOverOrSkip()
    {
        // The script becomes "640 ^ 1140 until 5 1250", which ends inside the steam where she then
        // stays.
        Play($"{IntoSteam} {LowSteam}");
        SitUntilLost();
        stage.Press(stage.Game.OutOfMovesBuyWithHintButton);
        Assert.Equal((1, false), (stage.Hearts, stage.IsLost));
        // Going on leaves her where she lost, within ten units; starting over puts her exactly at
        // Start.
        Assert.InRange(X, LowSteam - 10, LowSteam + 10);

        SitUntilLost();
        stage.Press(stage.Game.ResetButtons[1]);
        Assert.Equal((3, Start), (stage.Hearts, X));

        stage.Rules.Skip();
        Assert.True(stage.IsWon);
    }

    [Fact]
    public void AFallenStoneIsAStep()
    {
        Play("640 ^ 1140 ^ 1380 ^ 1620 ^ 2030 until 8.3 2070 ^ 2340 until 11 2370 ^ 2425 until 12.4 ^ 2640");
        // An exact height of 190 shows that she stands on something; in mid-jump it would hardly
        // be met.
        Assert.Equal((190, 3), (Place.Y, stage.Hearts));
    }

    [Fact]
    public void SheDoesntStandOnAir()
    {
        Play("640 ^ 1012");
        Assert.Equal(90, Place.Y);
        Frame(null);
        stage.Level.Hand.Wait(1);
        // She was stopped at 1012 or beyond, yet a second later is left of 1000 at the same
        // height: moved back onto the ledge instead of falling.
        Assert.Equal((true, 90), (X < 1000, Place.Y));
    }

    [Fact]
    public void NothingMovesInAPause()
    {
        Play("640 ^ 1140 ^ 1380 ^ 1620 ^ 1990");
        // Releases the right key, so that she isn't still being told to run when the pause ends.
        Frame(null);
        stage.Press(stage.Game.PauseButton);
        var before = Places();
        stage.Level.Hand.Wait(10);
        Assert.Equal(before, Places());
        stage.Press(stage.Game.PausePanel!.CloseButton);
        Assert.NotEqual(before, Places());
    }

    [Fact]
    public void SheRunsToWhereThePlayerHoldsAndJumpsAtAFlickOrATouchAboveHer()
    {
        Frame(null);
        var hand = stage.Level.Hand;
        // Holding at a height of 60 makes her run without a jump. Raising the held pointer by 200
        // is the flick that makes her leap.
        Point(500, 60).Press().Wait(2);
        Assert.Equal((true, 0), (MathF.Abs(X - 500) < 50, Place.Y));
        Point(500, 260).Wait(0.2f);
        Assert.True(Place.Y > 60);
        Point(500, 60).Wait(1).Release().Wait(0.2f);
        Assert.Equal(0, Place.Y);

        var before = X;
        // A short touch at 300 does both: she leaps and heads left, ending more than 60 units from
        // where she was.
        Point(300, 300).Press().Release().Wait(0.2f);
        Assert.True(Place.Y > 60);
        hand.Wait(1);
        Assert.Equal((true, 0), (X < before - 60, Place.Y));
    }

    /// <summary>To a place in the gorge.</summary>
    private Playthrough.Hand Point(float x, float high) => stage.Level.Hand.PointAt(Run.Guide.Stage.LocalToWorld(new(x, high)));

    /// <summary>
    /// Hidden things are included, so steam or stones moving unseen during a pause would be noticed
    /// too. A new list is made per call, and the lists are compared place by place.
    /// </summary>
    private List<Vector2> Places() => [.. Run.Object.AllBelow<Drawable>(includeHidden: true).Select(thing => thing.Object.Position)];

    private void SitUntilLost()
    {
        for (var begin = time; !stage.IsLost; Frame(null))
            Assert.True(time < begin + 20, "Steam does her no harm.");
    }

    private void Play(string way)
    {
        // "until" changes the meaning of the one word after it: in "2030 until 8.3 2070" she runs
        // to 2030, stands until second 8.3 and runs on to 2070.
        var isWaiting = false;
        foreach (var word in way.Split(' '))
        {
            if (word == "^")
                Jump();
            else if (word != "until")
                Go(float.Parse(word, CultureInfo.InvariantCulture), isWaiting);
            isWaiting = word == "until";
        }
    }

    private void Go(float goal, bool isWaiting)
    {
        // The goal is a second when waiting and a place when running. A win ends it early, since
        // she may never reach the last number then.
        for (var begin = time; !stage.IsWon && (isWaiting ? time : X) < goal; Frame(isWaiting ? null : Key.Right))
            Assert.True(time < begin + 20, $"She is stuck at {X}.");
    }

    private void Jump()
    {
        stage.Level.Host.Input.KeyPressed(Key.Up, default);
        // Up stays down until she has risen 8 above the lowest height seen. The lowest follows her
        // down, so a jump asked for in the air works too: falling from 120 to 90, she has jumped
        // at 98.
        for (var lowest = Place.Y; Place.Y < lowest + 8; lowest = MathF.Min(lowest, Place.Y))
            Frame(Key.Right);
        stage.Level.Host.Input.KeyReleased(Key.Up);
    }

    /// <summary>
    /// Null lets go of the right key; Jump releases the up key itself.
    /// </summary>
    private void Frame(Key? held)
    {
        if (held is { } key)
            stage.Level.Host.Input.KeyPressed(key, default);
        else
            stage.Level.Host.Input.KeyReleased(Key.Right);
        stage.Level.Hand.Frame();
        time += FrameSeconds;
    }

    public void Dispose() => stage.Dispose();
}
