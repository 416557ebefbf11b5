using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

/// <summary>Flowers that wake one after the other. Once all are awake, the knob among them turns.</summary>
public sealed class FlowerLock : OrderBoard
{
    private bool isTurned;

    /// <summary>The knob was turned, and somebody still sleeps.</summary>
    public SceneEvent TooEarly = new();

    public void TurnKnob()
    {
        if (!IsAtRest)
            return;
        isTurned = Count == Order.Count;
        if (isTurned)
            Check();
        else
            TooEarly.Raise();
    }

    protected override bool IsSolved() => isTurned && base.IsSolved();

    protected override void LetGo()
    {
        base.LetGo();
        isTurned = false;
    }
}
