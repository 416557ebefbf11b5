using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_3;

/// <summary>The source of a coloured wire, which runs from here to the terminal that it counts.</summary>
public sealed class BaseCursore : Piece, IPressHandler
{
    private Vector2 end;

    public Cord? Wire;

    /// <summary>What is at the wire's loose end.</summary>
    public SceneObject? Plug;

    /// <summary>Shines while the wire is picked.</summary>
    public Drawable? Glow;

    internal bool IsPicked { set => Glow?.Opacity = value ? 1 : 0; }

    private Manage Manager => (Manage)Board;

    public void Pressed(PointerEvent pointer) => Manager.Pick(this);

    protected override void Stand() => Run(Manager.Nodes[At].Object.LocalPosition);

    protected override Tween Travel(float seconds)
    {
        var (from, to) = (end, Manager.Nodes[At].Object.LocalPosition);
        return this.Change(0, 1, seconds, share => Run(Vector2.Lerp(from, to, share))).With(Ease.InOutSine);
    }

    private void Run(Vector2 to)
    {
        end = to;
        Wire?.Span(Object.LocalPosition, to);
        Plug?.LocalPosition = to;
    }
}

/// <summary>A terminal, where any number of wires may end.</summary>
public sealed class Base : Node, IPressHandler
{
    public void Pressed(PointerEvent pointer) => Object.GetAbove<Manage>()!.TryPut(this);
}
