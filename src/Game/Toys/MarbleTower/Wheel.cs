using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Toys.MarbleTower;

namespace Pell_Common.Pell_Extra_3;

/// <summary>A bowl. A touch on one side opens its lip there, a touch on the marble chooses the bowl.</summary>
public sealed class Wheel : Component, IPressHandler
{
    private const float Seconds = 0.15f, HalfMarble = MarbleRun.Radius * Manager.Unit;

    private float offset;

    public Manager? manager;

    /// <summary>Its lips: left, right.</summary>
    public List<Gate> Gates = [];

    /// <summary>The warm rim of the chosen bowl.</summary>
    public Image? Rim;

    public void Pressed(PointerEvent pointer)
    {
        var x = Object.WorldToLocal(pointer.World).X;
        if (MathF.Abs(x) < HalfMarble)
            manager!.Touch(this);
        else
            manager!.Open(this, x < 0 ? 0 : 1);
    }

    public void onGlow() => Rim!.FadeTo(1, Seconds);

    public void offGlow() => Rim!.FadeTo(0, Seconds);

    /// <summary>With its lips, which hang in front of the marbles.</summary>
    internal void Glide(float to)
    {
        if (to == offset)
            return;
        foreach (var part in new[] { Object, Gates[0].Object, Gates[1].Object })
            part.LocalPosition += new Vector2(to - offset, 0);
        offset = to;
    }

    internal void resetWheel(int bowl, TowerStage stage)
    {
        Glide(0);
        var isThere = bowl < stage.Bowls;
        Object.SelfShown = isThere;
        for (var side = 0; side < 2; side++)
            Gates[side].resetGate(isThere, stage.Locks.Contains(2 * bowl + side));
    }
}
