using BrindleCove.Engine;
using Pell_Common.Pell_Level_1.Solving_2;

namespace Pell_Common.Pell_Level_1;

/// <summary>Lets the star line rest while a page lies over it.</summary>
public sealed class Manage : Component
{
    public DragButton Board = null!;

    public void canClick(bool value) => Board.IsStopped = !value;
}
