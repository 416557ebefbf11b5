using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Makes a button lead to the toys.</summary>
public sealed class CupboardDoor : Component
{
    protected override void Created() => Object.Require<PushButton>().Clicked.Add(() => EarnedCoinsMainMenu.Open(Host));
}
