using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_7;

/// <summary>Eight clips hold the grille of an air shaft. Each sings a note of its own and gives way, in any order.</summary>
public sealed class L7_TriangleSelectSolving : Board
{
    private const float SpringSeconds = 0.15f;

    public L7_TriangleSelectSolving() => Marker = "DynamicFalseBG2";

    internal void Press(CycleCell clip)
    {
        if (!IsReady || clip.At == clip.Answer)
            return;
        Play(Pieces.IndexOf(clip));
        Move(clip, clip.Answer, SpringSeconds);
    }
}

/// <summary>A clip, of which the look changes when it springs open.</summary>
public sealed class L7_Triangle : Component, IPressHandler
{
    public void Pressed(PointerEvent pointer) => Object.GetAbove<L7_TriangleSelectSolving>()!.Press(Object.Require<CycleCell>());
}
