using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level13;

// The mixing room: a clock that opens a door, a still, popcorn for a very small rat, and an organ full of salts.
public sealed partial class Level13Scene
{
    private void InMixingRoom()
    {
        LeadsOn(mixing.Way("back to the store", store, 166, 220, 122, 580), 90);
        mixing.Area(MixingRoom.SevenBottles).Says(Line(48));
        TapDecoration(mixing.Part(MixingRoom.Kettle), ShakeEffect.ShakeScale, InterfaceSounds.WoodKnock);
        AtClock();
        AtGlassRods();
        mixing.Collectable(LampGlass, MixingRoom.LampGlass);
        AtPans();
        AtChilliPlant();
        AtStill();
        AtPopcornStand();
        AtInspectorsBed();
        AtSilverCups();
        AtSaltOrgan();
        AtWarmer();
        AtBear();
        AtIceBucket();
    }
}
