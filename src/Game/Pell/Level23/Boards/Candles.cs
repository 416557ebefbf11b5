using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_23;

/// <summary>A candle of the goods chest. Touched, it burns with all before it; the last one that burns goes out.</summary>
public sealed class CakeCandle : Component, IPressHandler
{
    /// <summary>Which cake it stands on, from 0, and where, from 1.</summary>
    public int Cake, Number;

    public void Pressed(PointerEvent pointer)
    {
        var chest = Object.GetAbove<BaseNumberSolving>()!;
        var burning = chest.ObjButtons[Cake].thisObjects.currentIndex;
        chest.TurnByHand(Cake, (burning == Number ? Number - 1 : Number) - burning);
    }
}
