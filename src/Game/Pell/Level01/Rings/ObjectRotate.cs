using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Puzzle_1;

/// <summary>
/// The ring cabinet: three rings hold the key, each by a lug that must be turned away, and three flaps stand in their way. A track has
/// twelve slots. The lugs begin in slot 0, the flaps lie across slot 1: each on its own ring's track, or turned over, on the next outer one.
/// </summary>
public sealed class ObjectRotate : StepTurner
{
    private const int Slots = 12, FlapSlot = 1;
    private const int ButtonClip = 0, FlapClip = 1, RingClip = 2;
    private const float KeySeconds = 0.8f;

    /// <summary>From the outermost to the innermost.</summary>
    public List<InteractRotater> rotaterList = [];

    /// <summary>In the order of the rings that they block.</summary>
    public List<InteractButton> interactButtonList = [];

    public PulledKey? keyObject;

    /// <summary>A ring was to turn, and a flap is in its way; or it stands at its end, as a ring makes one turn only.</summary>
    public SceneEvent Held = new(), Ends = new();

    /// <summary>A flap was to turn over, and its neighbour or a lug is in its way.</summary>
    public SceneEvent FlapHeld = new();

    public ObjectRotate() => Marker = "BG2CompletedPuzzle";

    /// <summary>No ring holds the key any more.</summary>
    private bool IsKeyFree => rotaterList.TrueForAll(ring => ring.At != 0);

    public void ForwardRotate(int ring) => Rotate(rotaterList[ring], 1);
    public void BackWardRotate(int ring) => Rotate(rotaterList[ring], -1);
    public void RestartPuzzle() => ResetBoard();
    public void SkipPuzzle() => Skip();
    public void StopThePuzzle() => IsStopped = true;
    public void ContinuePuzzle() => IsStopped = false;

    public void InteractWithKey()
    {
        if (!IsReady || keyObject!.IsMoving)
            return;
        if (IsKeyFree)
            Move(keyObject, 1, KeySeconds);
        else
            keyObject.Rattle();
    }

    internal void Flip(InteractButton flap)
    {
        if (!IsReady || flap.IsMoving)
            return;
        var way = flap.At == 0 ? 1 : -1;
        if (!CanTurn(flap, way))
            FlapHeld.Raise();
        Turn(flap, way, FlapClip);
    }

    protected override void Changed() => keyObject!.IsFree = IsKeyFree;

    protected override bool IsSolved() => keyObject!.At == 1;

    protected override bool CanTurn(TurnPiece piece, int steps)
    {
        var to = piece.At + steps;
        if (piece is InteractButton flap)
            return TrackUnder(flap, to) is var track && (track < 0 || rotaterList[track].At != FlapSlot && !HasFlap(track));
        return to is >= 0 and < Slots && (to != FlapSlot || !HasFlap(rotaterList.IndexOf((InteractRotater)piece)));
    }

    /// <summary>Goes one step, as something may be in the way of the next. Returns how many are left.</summary>
    internal int Rotate(InteractRotater ring, int steps)
    {
        if (!IsReady)
            return 0;
        if (rotaterList.Exists(other => other.IsMoving))
            return steps;
        Play(ButtonClip);
        var step = Math.Sign(steps);
        var isFree = CanTurn(ring, step);
        Turn(ring, step, RingClip);
        if (!isFree)
            (ring.At + step is >= 0 and < Slots ? Held : Ends).Raise();
        return isFree ? steps - step : 0;
    }

    /// <summary>-1 is outside all rings.</summary>
    private int TrackUnder(InteractButton flap, int at) => interactButtonList.IndexOf(flap) - at;

    private bool HasFlap(int track) => interactButtonList.Exists(flap => TrackUnder(flap, flap.At) == track);
}

/// <summary>A ring, by its number of steps forward.</summary>
public sealed class InteractRotater : TurnPiece
{
    protected override void Created() => StepGrip.Turn(Object, steps => ((ObjectRotate)Board).Rotate(this, steps), StepDegrees);
}

/// <summary>A flap between two tracks: 0 lies on the inner one, 1 on the outer one.</summary>
public sealed class InteractButton : TurnPiece, IPressHandler
{
    public void Pressed(PointerEvent pointer) => Object.GetAbove<ObjectRotate>()!.Flip(this);
}
