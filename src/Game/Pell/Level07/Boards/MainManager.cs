using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_7;

/// <summary>
/// Tubes through which a capsule flies. Some have flaps; who passes a brass ring turns all of them over. A drum swings round
/// once, and blows the capsule on.
/// </summary>
public sealed class MainManager : NodeMover
{
    private const int DrumClip = 1;
    private const float SwingSeconds = 1, DrumSeconds = 0.6f;

    private List<TubeRing> rings = [];

    /// <summary>The stop in the drum, and where it blows the capsule.</summary>
    public int Drum, BehindDrum;

    /// <summary>What swings round with the capsule in it.</summary>
    public SceneObject DrumLook = null!;

    public MainManager() => Marker = "OnPuzzleCompletedBG4";

    protected override void Created()
    {
        rings = [.. Object.AllBelow<TubeRing>(includeHidden: true)];
        base.Created();
    }

    protected override bool CanGo(Piece piece, int from, int to) =>
        base.CanGo(piece, from, to) && !Pieces.OfType<TubeFlap>().Any(flap => flap.Tube.Joins(from, to) && !flap.IsOpen);

    protected override void Go(Piece piece, int node)
    {
        if (rings.Exists(ring => ring.Joins(piece.At, node)))
            foreach (var flap in Pieces.OfType<TubeFlap>().ToList())
                Move(flap, flap.At + 1, MoveSeconds);
        base.Go(piece, node);
    }

    protected override void Changed()
    {
        if (!IsReady || Pieces.OfType<Walker>().First() is not { IsMoving: false } capsule || capsule.At != Drum)
            return;
        Play(DrumClip);
        DrumLook.TurnBy(360, SwingSeconds).With(Ease.InOutSine);
        Move(capsule, BehindDrum, DrumSeconds).After(SwingSeconds);
    }
}

/// <summary>A tube between two stops. With a ring around it, it turns the flaps.</summary>
public class Tube : Component
{
    public int From, To;

    internal bool Joins(int one, int other) => (one == From && other == To) || (one == To && other == From);
}

/// <inheritdoc/>
public sealed class TubeRing : Tube;

/// <summary>Closes its tube at each second quarter of a turn.</summary>
public sealed class TubeFlap : TurnPiece
{
    public bool IsShutAtFirst;

    public TubeFlap() => (StepDegrees, StandsAnywhere) = (90, true);

    internal Tube Tube => Object.Require<Tube>();

    internal bool IsOpen => At % 2 == 0 != IsShutAtFirst;
}
