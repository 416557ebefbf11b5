namespace BrindleCove.Content.Pell1.Level13;

// The store: a cabinet with five flasks, and what wakes the first of them.
public sealed partial class Level13Scene
{
    private void InStore()
    {
        store.Way("to the mixing room", mixing, 1570, 320, 180, 500);
        store.Part(StoreRoom.ButtonAtTheWindow).Touchable().Talks().Says(Line(49)).Refuses(Line(49));
        AtLabCoat();
        AtPlasterHead();
        AtCabinetOfSenses();
        AtTeaCorner();
        AtBakingShelf();
        AtOldLamps();
        store.Collectable(File, StoreRoom.FileOnThePile);
        AtSkullShelf();
        AtPartyBox();
    }
}
