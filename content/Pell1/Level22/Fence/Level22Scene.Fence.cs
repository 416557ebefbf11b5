using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level22;

// The fence: a bicycle whose owner was very careful, a hole that was sewn up, and a fuel pump for boats.
public sealed partial class Level22Scene
{
    private void Fence()
    {
        AtNoticeBoard();
        AtBicycle();
        InTheWheel();
        AtFishingStool();
        AtRowingBoat();
        AtSewnMesh();
        AtFuelPump();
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
