using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level25;

// The expedition store, where a small girl once packed herself, and the control room, which has waited for her thumb.
public sealed partial class Level25Scene
{
    private void Store()
    {
        Air(store, AirSounds.Wind, 0.3f);
        store.Area("dawn", StoreRoom.SkylightAt).Says("Pell_L25_Dawn");
        store.Area("tower of trunks", StoreRoom.TowerAt).Says("Pell_L25_Giraffe");
        store.Area("snowshoes", StoreRoom.SnowshoesAt).Says("Pell_L25_Snowshoes");
        store.Area("four cups", StoreRoom.CupsAt).Says(Line(34));
        AtLargestTrunk();
        AtWinch();
        AtSmallTrunk();
    }

    private void ControlRoom()
    {
        Air(control, AirSounds.Wind, 0.3f);
        control.Area("thirty letters", Level25.ControlRoom.LettersAt).Says("Pell_L25_Letters");
        control.Area("chair", Level25.ControlRoom.ChairAt).Says("Pell_L25_Chair");
        AtRedBox();
        AtDesk();
    }

    private void UpstairsItems()
    {
        Item(Notes, UpstairsFinds.Notes, turn: 16);
        Item(Strap, UpstairsFinds.Strap, turn: 20);
        Item(EmptyGun, UpstairsFinds.FlareGun(isLoaded: false), turn: 14);
        Item(Book, UpstairsFinds.SelasBook, turn: 24);
        Item(Thumbprint, UpstairsFinds.Thumbprint, turn: 8);
        Item(Cake, ControlClay.Cake, turn: 10);
        Item(RedBox, UpstairsFinds.RedBox, turn: 14);
    }
}
