using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level22;

// The fence: a bicycle whose owner was very careful, a hole that was sewn up, and a fuel pump for boats.
public sealed partial class Level22Scene
{
    /// <summary>The farthest places first: they lie behind each other.</summary>
    private void Fence()
    {
        AtNoticeBoard();
        AtSewnMesh();
        AtFuelPump();
        AtBicycle();
        InTheWheel();
        AtFishingStool();
        AtRowingBoat();
        fence.Collectable(Canister, FenceRoom.Canister);
        Air(fence, AirSounds.Wind, 0.5f);
    }

    private void FenceItems()
    {
        Item(Wheel, FenceFinds.Wheel);
        Item(Spoke, FenceFinds.Spoke, turn: 40);
        Item(Pliers, FenceFinds.Pliers, turn: 34);
        Item(Oar, FenceFinds.Oar, turn: 42);
        Item(Canister, FenceFinds.Canister);
        Item(FullCanister, FenceFinds.FullCanister);
    }
}
