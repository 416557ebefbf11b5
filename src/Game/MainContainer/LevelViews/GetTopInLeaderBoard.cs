using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>The best three players of a level.</summary>
public sealed class GetTopInLeaderBoard : Component
{
    public void Loadtop3Player() { }
}
