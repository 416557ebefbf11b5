using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_5.Solving_1;

/// <summary>The wires of the relay.</summary>
public sealed class Manage : CordBoard
{
    public Manage() => (Marker, StartsAnew) = ("On wire Solving Completed", false);
}
