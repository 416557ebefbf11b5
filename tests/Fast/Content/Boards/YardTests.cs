/*
 * Plays the yard with a held pointer: past the three guards by tickling them, or standing in a
 * lane until the hearts are gone. WalkTo leads her to a place in the coordinates of the field, and
 * Until steps the game and fails after a limit. The tests read guards and hearts from the same
 * design that the stage was built from.
 */
using System.Numerics;
using BrindleCove.Content.Pell1.Level21;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_21;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The yard with its three guards, played by the pointer.</summary>
public sealed class YardTests : IDisposable
{
    private const float LongestRun = 90, Frame = 1 / 30f;

    private readonly Yard design = new();
    private readonly MiniGameStage stage;

    /// <summary>
    /// A field initialiser can't refer to another field of the object, so the stage is made here
    /// from the design the tests keep.
    /// </summary>
    public YardTests() => stage = new(design);

    private YardRun Run => design.Field.Require<YardRun>();

    private int Hearts => Run.Hearts.Count(heart => heart.Opacity == 1);

    private Vector2 Her => Run.Velmira.Object.LocalPosition;

    [Fact]
    public void WhoSendsHerFeatherFirstGetsThroughUnhurt()
    {
        foreach (var (lane, guard) in Run.Guards.Index())
        {
            WalkTo(Run.Baskets[lane]);
            Until(() => ComesNear(guard));
            // Leaves the basket for the lane of the guard, a little nearer the middle: an X of 500
            // becomes 430, and -500 becomes -430.
            WalkTo(Run.Baskets[lane] with { X = Run.Baskets[lane].X * 0.86f, Y = guard.Object.LocalPosition.Y });
            Until(() => Vector2.Distance(guard.Object.LocalPosition, Her) < 325);
            // Tries until his target is gone, with 1.3 seconds for a feather to arrive; three
            // misses fail the test.
            for (var feathers = 0; guard.Target.SelfShown; feathers++)        // the first may burst on his
            {
                Assert.True(feathers < 3, "He can't be tickled.");
                stage.Level.Hand.Click(guard.Target).Wait(1.3f);
            }
        }
        WalkTo(Run.Gate);
        Until(() => stage.Reports == 1);
        Assert.Equal(3, Hearts);
    }

    /// <param name="beside">How far from the way of the guard.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(45)]
    [InlineData(-50)]
    public void WhoStandsStillInALaneLosesHeartByHeart(float beside)
    {
        WalkTo(Run.Baskets[0]);
        stage.Level.Hand.Wait(20);
        Assert.Equal(3, Hearts);        // nobody sees her there

        WalkTo(new(300, Run.Guards[0].Object.LocalPosition.Y + beside));
        Until(() => Hearts == 2);
        // After one loss the next heart has to last at least 1.9 seconds, even though she is still
        // in his way.
        stage.Level.Hand.Wait(1.9f);
        Assert.Equal(2, Hearts);
        Until(() => stage.IsLost);
    }

    /// <summary>
    /// The product is positive when she is on the side his sight is turned to. With him at 100, her
    /// at -200 and a scale of -1 it is 300, so he comes near; with a scale of 1 it is -300 and he
    /// doesn't.
    /// </summary>
    private bool ComesNear(Guard guard) => MathF.Abs(guard.Object.LocalPosition.X - Her.X) < 420 && (Her.X - guard.Object.LocalPosition.X) * guard.Sight.Object.LocalScale.X > 0;

    private void WalkTo(Vector2 place)
    {
        stage.Level.Hand.MoveTo(Camera.Showing(design.Field)!.WorldToScreen(design.Field.LocalToWorld(place))).Press();
        // Near the gate the game may end the walk before she is within 6 units, so a report or a
        // distance below 60 is enough as well.
        Until(() => Vector2.Distance(Her, place) < 6 || stage.Reports > 0 || Vector2.Distance(Her, Run.Gate) < 60);
        stage.Level.Hand.Release();
    }

    private void Until(Func<bool> isSo)
    {
        for (var seconds = 0f; !isSo(); seconds += Frame)
        {
            Assert.True(seconds < LongestRun, "It never comes to that.");
            stage.Level.Hand.Wait(Frame);
        }
    }

    public void Dispose() => stage.Dispose();
}
