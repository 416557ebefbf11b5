using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_15.Solving_2;

/// <summary>
/// Notes of felt on five lines. Each sounds where it comes to rest, and once all are right the cabinet whispers the song. Clip 1 and those
/// that follow belong to the places, the lowest first.
/// </summary>
public sealed class Manager : UnitStepMover
{
    private const float Pause = 0.6f, Beat = 0.42f, Patience = 1.4f;

    /// <summary>A whole tune was laid, and it isn't the song.</summary>
    public SceneEvent Misheard = new();

    public Manager() => (Delay, SkipDelay) = (3, 3);

    protected override void Created()
    {
        base.Created();
        Won.Add(Whisper);
        Moved.Add(() =>
        {
            Cancel(Listen);
            After(Patience, Listen);
        });
    }

    protected override void Landed(StepPiece piece) => Play(1 + piece.At - piece.Lowest);

    /// <summary>Nobody has touched a note for a while.</summary>
    private void Listen()
    {
        if (!IsAtRest || Pieces.Exists(note => note.At == note.Home))
            return;
        Whisper();
        Misheard.Raise();
    }

    private void Whisper()
    {
        foreach (var (i, note) in Pieces.Cast<Draggable>().Index())
            After(Pause + i * Beat, () =>
            {
                Landed(note);
                note.Hop();
            });
    }
}

/// <summary>A note on its track. From the middle line up its stem points down, as in print.</summary>
public sealed class Draggable : StepPiece
{
    private const float Height = 16, HopSeconds = 0.13f;

    private float Turned => At >= 0 ? 180 : 0;

    internal void Hop() => Jolt(() => Object.MoveLocalTo(Object.LocalPosition + new Vector2(0, Height), HopSeconds).BackAndForth(2));

    protected override void Stand()
    {
        base.Stand();
        Object.LocalAngle = Turned;
    }

    protected override Tween Travel(float seconds) => Object.Sequence().Along(base.Travel(seconds)).Along(Object.TurnTo(Turned, seconds));
}
