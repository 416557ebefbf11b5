using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>Dials that turn by so many steps at a touch, and may take others along. A whole turn changes nothing.</summary>
public class DialBoard : StepTurner
{
    private const float Round = 360;

    internal void Push(Dial dial, int way)
    {
        if (!IsAtRest)
            return;
        foreach (var turned in dial.Takes.Prepend(dial))
            Turn(turned, way * dial.Push, clip: 0);
    }

    protected override bool CanTurn(TurnPiece piece, int steps) => true;

    protected override bool IsSolved() => Pieces.OfType<Dial>().All(dial => (dial.At - dial.Answer) * dial.StepDegrees % Round == 0);
}

public class Dial : TurnPiece, IPressHandler
{
    /// <summary>Steps clockwise for each touch.</summary>
    public int Push = 1;

    /// <summary>Dials that turn with it.</summary>
    public List<Dial> Takes = [];

    public void Pressed(PointerEvent pointer) => Turn();

    /// <summary>For buttons beside it.</summary>
    public void Turn() => Object.GetAbove<DialBoard>()!.Push(this, 1);

    public void TurnBack() => Object.GetAbove<DialBoard>()!.Push(this, -1);
}
