/*
 * Plays the clips of one small chest and checks the events and the pose they leave. MakeChest
 * builds the object, and the constructor writes it as a scene and reads it back, so the clips and
 * their bound methods have to survive that trip. The tests then drive the Animator by name and
 * move time on with host.Step, while Script collects the events in its log. Pose sums up the
 * state, the lid and the key in one line.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Clips of a chest: which events come, what can be seen, and in which state it is after each frame.</summary>
public sealed class AnimatorTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly List<string> warnings = [];
    private readonly SceneObject chest;

    public sealed class Script : Component
    {
        [Runtime]
        public List<string> Log { get; } = [];

        /// <summary>
        /// Clips call this method with a word and Opened without one, so both kinds of binding go
        /// through the scene file.
        /// </summary>
        public void Say(string what) => Log.Add(what);
        public void Opened() => Log.Add("opened");
    }

    public AnimatorTests()
    {
        host.Log.Written += warnings.Add;
        ComponentTypes.Allow(typeof(Script).Assembly);

        // Everything runs on what a scene file gives back.
        host.Scenes.Open("test", SceneReader.Read(SceneWriter.Write([MakeChest()]), _ => null!, _ => []).Build(host));
        // The chest has to be looked up, because the object from MakeChest was only the source of
        // the scene and is not the one that the host steps.
        chest = host.Scenes.FindNamed("chest")!;
    }

    public void Dispose() => host.Dispose();

    /// <summary>Nobody could see it turn, and the game would never come out of its first frame.</summary>
    [Theory]
    [InlineData(1e-9f, 1)]
    [InlineData(0.1f, 1e12f)]
    public void AClipThatTurnsTooFastEnds(float length, float speed)
    {
        var animator = chest.Get<Animator>()!;
        animator.Speed = speed;
        // In one step of 0.1 seconds the first case would turn 100 million times and the second a
        // million million times, with an event at each start. The animator has to give up after a
        // limited number and stop.
        animator.Clip("mad", length).Looping().At(0, chest.Get<Script>()!.Opened);
        animator.Play("mad");
        host.Step(0.1);
        Assert.InRange(chest.Get<Script>()!.Log.Count, 1, 200);
        Assert.False(animator.IsPlaying);
    }

    /// <summary>
    /// Each number is a frame in seconds, and bars part the events of the frames. Hiding drops a
    /// playing clip and puts the chest back to rest, while switching the animator off only holds
    /// its place. In the row that changes from Open to Run, the lid is at 3 after 0.3 seconds; Run
    /// leads from there to 1, so halfway it is at 2. A looping Run starts each turn from the first
    /// place again, which gives 0.5 halfway through the third.
    /// </summary>
    [Theory]
    [InlineData("open, 0.1, 0.1, 0.1, 0.1", "start | creak half | late | opened", "Open x=4 angle=350 key")]
    [InlineData("open, 0.05", "start", "Open x=1 angle=355")]
    [InlineData("open, fast, 0.1", "start creak half late opened", "Open x=4 angle=350 key")]
    [InlineData("open, stop, 0.1, go, 0.1", " | start", "Open x=2 angle=350")]
    [InlineData("open, pause, 0.1", "", "Open x=0 angle=0")]
    [InlineData("jump, 0.1, 0.1", " | ", "Open x=4 angle=350 key")]
    [InlineData("half", "", "Open x=4 angle=350 key")]
    [InlineData("open, 0.1, hide, show, 0.1, 0.1", "start |  | ", "Idle x=0 angle=0")]
    [InlineData("hide, open, show, 0.1", "", "Idle x=0 angle=0")]
    [InlineData("hide, jump, show, 0.1", "", "Open x=4 angle=350 key")]
    [InlineData("open, off, 0.1, on, 0.1", " | start", "Open x=2 angle=350")]
    [InlineData("open, 0.1, 0.1, 0.1, run, 0.05", "start | creak half | late | step", "Run x=2 angle=350 key")]
    [InlineData("run, 0.1, 0.1, 0.05", "step | step | step", "Run x=0.5 angle=0")]
    [InlineData("run, 0.05, stand, 0.1", "step | ", "Idle x=0.5 angle=0")]
    [InlineData("fly", "", "Idle x=0 angle=0")]
    public void EventsComeOnceAndThePoseIsRight(string actions, string events, string pose)
    {
        var log = chest.Get<Script>()!.Log;
        var frames = new List<string>();
        foreach (var action in actions.Split(", "))
        {
            if (float.TryParse(action, out var seconds))
            {
                host.Step(seconds);
                frames.Add(string.Join(' ', log));
                // Emptied after each frame, so an event that came twice would show up in a later
                // frame.
                log.Clear();
            }
            else
                Do(action, chest.Get<Animator>()!);
        }
        Assert.Equal(events, string.Join(" | ", frames));
        Assert.Equal(pose, Pose());
        // Only the unknown clip may warn; it also leaves the state at Idle.
        Assert.Equal(actions == "fly", warnings.Count > 0);
    }

    private void Do(string action, Animator animator)
    {
        switch (action)
        {
            case "open": animator.Play("Open"); break;
            case "fly": animator.Play("Fly"); break;
            case "jump": animator.JumpToEnd("Open"); break;
            // Shows two moments of the clip without playing it, so the second must fully replace
            // the first.
            case "half": animator.ShowAt("Open", 0.5f); animator.ShowAt("Open", 1); break;
            case "run": animator.Play("Run"); break;
            // MakeChest defines no clip called Idle, yet this is no mistake like Fly: it ends Run
            // and leaves the lid where it was.
            case "stand": animator.Play("Idle"); break;
            case "fast": animator.Speed = 4; break;
            case "stop": animator.Speed = 0; break;
            case "go": animator.Speed = 1; break;
            case "off": animator.IsOn = false; break;
            case "on": animator.IsOn = true; break;
            case "hide": chest.Hide(); break;
            case "show": chest.Show(); break;
            // Stops the game's clock, so not even the event at 0 comes.
            case "pause": host.Clock.Scale = 0; break;
            default: throw new ArgumentException(action);
        }
    }

    private string Pose()
    {
        var lid = chest.Child("lid")!;
        var key = chest.Child("key")!.SelfShown ? " key" : "";
        // The invariant culture keeps the decimal point that the expected texts have.
        return FormattableString.Invariant(
            $"{chest.Get<Animator>()!.CurrentState} x={lid.LocalPosition.X:0.##} angle={lid.LocalAngle:0.##}{key}");
    }

    private static SceneObject MakeChest()
    {
        var made = new SceneObject("chest");
        var lid = made.AddChild("lid");
        var key = made.AddChild("key");
        // Hidden at first, so the pose shows whether the clip has reached 0.3 seconds.
        key.Hide();
        var script = made.Add<Script>();
        var animator = made.Add<Animator>();
        // The lid rests at 2 between the two moves. The turn to 350 goes the short way, backwards
        // through 355. The event at the end is added first, yet events must come in the order of
        // their times.
        animator.Clip("Open", 0.4f)
            .Move(lid, new(2, 0), until: 0.1f, ease: Ease.Linear)
            .Move(lid, new(4, 0), from: 0.2f, ease: Ease.Linear)
            .Turn(lid, 350, until: 0.1f, ease: Ease.Linear)
            .Show(key, at: 0.3f)
            .At(0.4f, script.Opened)
            .At(0, script.Say, "start")
            .At(0.15f, script.Say, "creak")
            .At(0.2f, script.Say, "half")
            .At(0.25f, script.Say, "late");
        animator.Clip("Run", 0.1f).Looping()
            .Move(lid, new(1, 0), ease: Ease.Linear)
            .At(0.05f, script.Say, "step");
        return made;
    }
}
