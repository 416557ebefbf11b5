using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>A level's best players, shown over it. A level without such a page shows none.</summary>
public abstract class GetTopInLeaderBoard : Component
{
    public abstract void Loadtop3Player();
}
