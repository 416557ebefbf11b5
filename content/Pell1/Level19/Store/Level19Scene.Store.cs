namespace BrindleCove.Content.Pell1.Level19;

// The store: a cat lies on what is needed, and she is the only one who knows the code.
public sealed partial class Level19Scene
{
    private void Store()
    {
        Air(store, StoreSounds.Fridge);
        store.Way("back to the tools", tools, StoreRoom.WayBackAt.Left, StoreRoom.WayBackAt.Top, StoreRoom.WayBackAt.Width, StoreRoom.WayBackAt.Height);
        foreach (var (thing, x, y, width, height) in new[] { ("books", 253, 154, 380, 300), ("drawers", 1086, 154, 414, 300) })
            store.Area(thing, x, y, width, height).Says("Pell_L19_Files");
        Words(store, ("Ladder", 460, 159, 100, 657), ("Lampshades", 644, 591, 186, 70), ("Bowls", 1005, 947, 526, 123));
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
