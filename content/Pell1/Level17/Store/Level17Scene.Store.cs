using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level17;

// The store: all that one needs to catch a bird, and a bowl of honey that nobody should taste.
public sealed partial class Level17Scene
{
    private void StoreBar()
    {
        Item(GardenKnife, StoreClay.GardenKnife, turn: 30);
        Item(Pestle, StoreClay.Pestle, turn: 34);
        Item(Bamboo, StoreClay.Bamboo, turn: 20);
        Item(Net, StoreClay.BirdNet);
        Item(Nuts, StoreClay.Nuts);
        Item(Cloth, StoreClay.CageCloth);
        Item(Notepad, StoreClay.Notepad, turn: -8);
        Item(Charcoal, StoreClay.Charcoal, turn: -24);
    }

    private void Store()
    {
        Air(store, CourtSounds.Cellar);
        store.Way("back to the court", court, 200, 320, 110, 520);
        var hat = store.Part(StoreRoom.Hat).Says(Line(46));
        TapDecoration(hat, ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        AtToolWall();
        AtMortar();
        AtBeetleCabinet();
        AtFieldDesk();
        AtHoney();
        AtTowerDoor();
    }
}
