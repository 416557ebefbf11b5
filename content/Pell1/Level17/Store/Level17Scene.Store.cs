using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level17;

// The store: all that one needs to catch a bird, and a bowl of honey that nobody should taste.
public sealed partial class Level17Scene
{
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
