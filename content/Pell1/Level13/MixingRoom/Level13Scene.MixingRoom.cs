using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level13;

// The mixing room: a clock that opens a door, a still, popcorn for a very small rat, and an organ full of salts.
public sealed partial class Level13Scene
{
    private void InMixingRoom()
    {
        mixing.Way("back to the store", store, 200, 320, 140, 520);
        mixing.Area("seven bottles", 600, 190, 240, 110).Says(Line(48));
        TapDecoration(mixing.Part(Blank.Part("copper-kettle", 1060, 740, 90, 100)), ShakeEffect.ShakeScale, InterfaceSounds.WoodKnock);
        AtClock();
        AtGlassRods();
        mixing.Collectable(LampGlass, Blank.Part("lamp-glass", 510, 460, 70, 190));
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
