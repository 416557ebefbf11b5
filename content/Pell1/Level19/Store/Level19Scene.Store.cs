namespace BrindleCove.Content.Pell1.Level19;

// The store: a cat lies on what is needed, and she is the only one who knows the code.
public sealed partial class Level19Scene
{
    private void Store()
    {
        Air(store, StoreSounds.Fridge);
        store.Way("back to the tools", tools, StoreRoom.WayBackAt.Left, StoreRoom.WayBackAt.Top, StoreRoom.WayBackAt.Width, StoreRoom.WayBackAt.Height);
        store.Area("fridge", StoreRoom.FridgeAt).Says(Line(70), "Pell_L19_NotAtWork");
        AtBrownCupboard();
        AtMedicineCabinet();
        AtToyBox();
        AtWatchmansHook();
        AtChest();
        TorchOnTheTable();
        AtSteelDoor();
        AtCat();
    }
}
