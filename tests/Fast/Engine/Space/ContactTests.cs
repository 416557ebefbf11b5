/*
 * Moves one box past two triggers and a solid wall and compares what both sides are told in each
 * frame. The objects come from Make, which gives each an Ear, and all ears write to one shared
 * log, with + and - for triggers and * and / for touches. A case is a list of actions; after each,
 * one step must bring the expected entries and a second step none. The order of entries within a
 * frame is part of the expectation.
 */
using System.Numerics;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What begins and ends when things move, appear and go: a piece among two nodes and a wall.</summary>
public sealed class ContactTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly List<string> log = [];
    private readonly SceneObject piece;

    private sealed class Ear(List<string> log) : Component, ITriggerListener, ITouchListener
    {
        public void TriggerEntered(Collider other) => log.Add($"{Object.Name}+{other.Object.Name}");
        public void TriggerLeft(Collider other) => log.Add($"{Object.Name}-{other.Object.Name}");
        /// <summary>
        /// The mean x of the contact places follows the @, rounded to one digit: the piece at 5 and
        /// the wall at 6, each one wide, meet at 5.5.
        /// </summary>
        public void TouchBegan(Collider other, IReadOnlyList<Vector2> places) =>
            log.Add(FormattableString.Invariant($"{Object.Name}*{other.Object.Name}@{places.Average(place => place.X):0.#}"));
        public void TouchEnded(Collider other) => log.Add($"{Object.Name}/{other.Object.Name}");
    }

    public ContactTests()
    {
        piece = Make("piece", 0);
        piece.Get<BoxCollider>()!.IsMoving = true;
        var one = Make("one", 2);
        var two = Make("two", 3);
        // Only these two become triggers; the wall stays solid and is reported through touches.
        one.Get<BoxCollider>()!.IsTrigger = two.Get<BoxCollider>()!.IsTrigger = true;
        host.Scenes.Open("test", piece, one, two, Make("wall", 6));
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// At 1 the piece only shares the edge at 1.5 with one, which is no entry, whereas the shared
    /// edge at 5.5 does count as touching the wall. The jump to 9 passes everything unnoticed,
    /// while a swept move to 4.8 enters and leaves both triggers on its way. An object that is
    /// hidden or destroyed hears nothing of the parting, one whose collider is switched off does.
    /// With the clock's scale at 0 leaving is still told, but entering waits for the resume.
    /// </summary>
    [Theory]
    [InlineData("to 1", "")]
    [InlineData("to 1.5", "piece+one one+piece")]
    [InlineData("to 2, to 3", "piece+one one+piece | piece-one one-piece piece+two two+piece")]
    [InlineData("to 2, hide piece", "piece+one one+piece | one-piece")]
    [InlineData("to 2, hide one", "piece+one one+piece | piece-one")]
    [InlineData("to 2, switch off one", "piece+one one+piece | piece-one one-piece")]
    [InlineData("to 2, destroy one", "piece+one one+piece | piece-one")]
    [InlineData("to 2, blink one", "piece+one one+piece | piece-one one-piece piece+one one+piece")]
    [InlineData("to 2, pause, to 3, resume", "piece+one one+piece |  | piece-one one-piece | piece+two two+piece")]
    [InlineData("to 5, to 4", "piece*wall@5.5 wall*piece@5.5 | piece/wall wall/piece")]
    [InlineData("to 9", "")]
    [InlineData("sweep, to 4.8", " | piece+one one+piece piece+two two+piece piece-one one-piece piece-two two-piece")]
    public void BothSidesHearItOnceAFrame(string actions, string expected)
    {
        host.Step(0.02);
        var frames = new List<string>();
        foreach (var action in actions.Split(", "))
        {
            Do(action);
            host.Step(0.02);
            frames.Add(string.Join(' ', log));
            log.Clear();
            // Nothing has changed since the last step, so a contact that goes on must not be told
            // again.
            host.Step(0.02);
            Assert.Empty(log);
        }
        Assert.Equal(expected, string.Join(" | ", frames));
    }

    [Fact]
    public void AnOverlapAtTheOpeningBeginsButNotWithAPartOfItself()
    {
        var other = Make("other", 2);
        other.Get<BoxCollider>()!.IsMoving = true;
        // With keepPlace false the -0.7 counts from other, so the part stands at 1.3 and overlaps
        // it from 1.5 to 1.8 without an entry in the log. Other and slot overlap from 1.9 to 2.5,
        // with 2.2 as the middle.
        Make("part", -0.7f).SetParent(other, keepPlace: false);
        host.Scenes.Open("on top", other, Make("slot", 2.4f));
        host.Step(0.02);
        Assert.Equal(["other*slot@2.2", "slot*other@2.2"], log);
    }

    private void Do(string action)
    {
        var words = action.Split(' ');
        // Null for moves, pause, resume and sweep, whose last word names no object; those cases
        // don't use it.
        var target = host.Scenes.FindNamed(words[^1]);
        switch (string.Join(' ', words[..^1]))
        {
            case "to": piece.Position = new(float.Parse(words[1]), 0); break;
            case "hide": target!.Hide(); break;
            case "destroy": target!.Destroy(); break;
            case "switch off": target!.Get<Collider>()!.IsOn = false; break;
            // Both happen before the next step, and that one step still reports a leaving and a
            // new entry.
            case "blink": target!.Hide(); target.Show(); break;
            case "" when action == "pause": host.Clock.Scale = 0; break;
            case "" when action == "resume": host.Clock.Scale = 1; break;
            case "" when action == "sweep": piece.Get<Collider>()!.IsSwept = true; break;
            default: throw new ArgumentException(action);
        }
    }

    private SceneObject Make(string name, float x)
    {
        var item = new SceneObject(name) { LocalPosition = new(x, 0) };
        item.Add<BoxCollider>().Extent = Vector2.One;
        item.Add(new Ear(log));
        return item;
    }
}
