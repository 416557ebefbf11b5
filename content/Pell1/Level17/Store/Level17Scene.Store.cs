/*
 * Gives the store its pictures for the item bar, its sound, its way back to the court and the
 * things that only talk, then hands over to the At methods for the places where there is more to
 * do.
 */
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

// The store: all that one needs to catch a bird, and a bowl of honey that nobody should taste.
public sealed partial class Level17Scene
{
    private void StoreBar()
    {
        // The keys are those that the places hand out, such as Pestle and Bamboo at the mortar;
        // here they only get their look in the bar.
        Item(GardenKnife, StoreClay.GardenKnife, turn: 30);
        Item(Pestle, StoreClay.Pestle, turn: 34);
        Item(Bamboo, StoreClay.Bamboo, turn: 20);
        Item(Net, StoreClay.BirdNet.Seen(0, 34));
        Item(Nuts, StoreClay.Nuts);
        Item(Cloth, StoreClay.CageCloth);
        Item(Notepad, StoreClay.Notepad, turn: -8);
        Item(Charcoal, StoreClay.Charcoal.Seen(-34, 34));
    }

    private void Store()
    {
        Air(store, CourtSounds.Cellar);
        store.Way("back to the court", court, 166, 290, 140, 510);
        var hat = store.Part(StoreRoom.Hat).AlsoTouchedAt(SKRectI.Create(516, 500, 160, 270)).Says(Line(46));
        TapDecoration(hat, ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        store.Area("backpack", 285, 804, 80, 92).Says("Pell_L17_Backpack");
        store.Area("red lantern", 644, 798, 66, 96).Says("Pell_L17_Lantern");
        store.Area("chalk squares", 700, 915, 370, 75).Says("Pell_L17_Hopscotch");
        store.Area(StoreRoom.FallenJar).Says("Pell_L17_FallenJar");
        AtToolWall();
        AtMortar();
        AtBeetleCabinet();
        AtFieldDesk();
        AtHoney();
        AtTowerDoor();
    }
}
