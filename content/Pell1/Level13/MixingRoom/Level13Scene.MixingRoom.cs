using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level13;

// The mixing room: a clock that opens a door, a still, popcorn for a very small rat, and an organ full of salts.
public sealed partial class Level13Scene
{
    private void InMixingRoom()
    {
        Air(mixing, MixingSounds.Bubbling);
        LeadsOn(mixing.Way("back to the store", store, 166, 220, 122, 580), 90);
        mixing.Area("evening window", 360, 120, 190, 250).Says("Pell_L13_Evening");
        mixing.Area("raspberry lamp", 1466, 205, 190, 130).Says("Pell_L13_Summer");
        mixing.Area(MixingRoom.SevenBottles).Says(Line(48));
        TapDecoration(mixing.Part(MixingRoom.Kettle).Says("Pell_L13_Kettle"), ShakeEffect.ShakeScale, InterfaceSounds.WoodKnock);
        GlassFruits();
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

    /// <summary>Each sings as the sense of its colour.</summary>
    private void GlassFruits()
    {
        Sense[] asTheyWake = [Sense.Nose, Sense.Ear, Sense.Hand, Sense.Tongue, Sense.Eye];
        foreach (var (i, fruit) in MixingRoom.Fruits.Index())
            TapDecoration(mixing.Part(fruit).Refuses(i % 2 == 0 ? "Pell_L13_Fruit" : "Pell_L13_Fruit_2"), ShakeEffect.ShakeRotation, Chimes.Notes[Array.IndexOf(asTheyWake, MixingFurniture.SenseOf(i))]);
    }
}
