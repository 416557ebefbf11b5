namespace BrindleCove.Content.Pell1.Level13;

// The store: a cabinet with five flasks, and what wakes the first of them.
public sealed partial class Level13Scene
{
    private void InStore()
    {
        store.Way("to the mixing room", mixing, 1560, 300, 190, 540);
        store.Area("Button at the window", 300, 140, 120, 110).Talks().Says(Line(49)).Refuses(Line(49));
        AtLabCoat();
        AtPlasterHead();
        AtCabinetOfSenses();
        AtTeaCorner();
        AtBakingShelf();
        AtOldLamps();
        store.Collectable(File, Blank.Part("file", 720, 740, 150, 100));
        AtSkullShelf();
        AtPartyBox();
    }
}
