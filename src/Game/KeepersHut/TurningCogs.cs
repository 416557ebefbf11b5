using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Game.KeepersHut;

/// <summary>Cogs whose marks must all point up. Each takes its right neighbour along.</summary>
public sealed class TurningCogs : StepTurner
{
    private const int Quarters = 4;

    public TurningCogs() => Marker = KeepersHutLevel.ClockworkRuns;

    internal void Push(Cog cog)
    {
        if (!IsReady || Pieces.Exists(other => other.IsMoving))
            return;
        foreach (var turned in Pieces.SkipWhile(other => other != cog).Take(2))
            Turn((Cog)turned, 1, clip: 0);
    }

    protected override bool CanTurn(TurnPiece piece, int steps) => true;

    protected override bool IsSolved() => Pieces.TrueForAll(cog => cog.At % Quarters == 0);
}

/// <summary>Counts quarter turns.</summary>
public sealed class Cog : TurnPiece, IPressHandler
{
    public void Pressed(PointerEvent pointer) => Object.GetAbove<TurningCogs>()!.Push(this);
}
