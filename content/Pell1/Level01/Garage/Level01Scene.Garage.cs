/*
 * Gives the garage its touchable areas with their spoken lines, the way back to the cellar and
 * three decorations that shake and sound when tapped. Garage does this first and then calls AtCar
 * for the steps at the car. The places garage and cellar must exist before it runs.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The garage: the old car under its cloth.
public sealed partial class Level01Scene
{
    /// <summary>
    /// Null until Garage has run, although the type does not say so.
    /// </summary>
    private Thing cellarDoor = null!;

    /// <summary>What Grandfather brings along.</summary>
    private Place forTheJourney = null!;

    private void Garage()
    {
        garage.Area("tools", 422, 190, 218, 258).Says("Pell_L1_GarageTools");
        garage.Area("gate", 710, 134, 780, 640).Says("Pell_L1_Inter_46");
        garage.Area("suitcase", 850, 306, 166, 88).Says("Pell_L1_CarSuitcase");
        garage.Area("pit", 426, 880, 810, 93).Says("Pell_L1_Pit");
        garage.Area("lantern", 530, 838, 96, 158).Says("Pell_L1_GarageLantern");
        garage.Area("toolbox on the floor", 1243, 860, 218, 148).Says("Pell_L1_GarageToolbox");
        garage.Area("toolbox under the bench", 438, 668, 94, 64).Says("Pell_L1_Toolbox");
        garage.Area("oil can", 1476, 832, 146, 140).Says("Pell_L1_GarageOil");
        cellarDoor = LeadsOn(garage.Way("back to the cellar", cellar.Room, 220, 330, 170, 520), 90).Sounds(HouseSounds.DoorOpen);
        // The kind of shake suits the part: the ladder hangs from its upper edge and so is turned.
        TapDecoration<TapandPlay_1>(garage.Part(GarageRoom.Ladder).Says("Pell_L1_Ladder"), ShakeEffect.ShakeRotation, HouseSounds.DrawerShut);
        TapDecoration<TapandPlay_1>(garage.Part(GarageRoom.Bell).Says("Pell_L1_GarageBell"), ShakeEffect.ShakeScale, HouseSounds.ShipBell);
        TapDecoration<TapandPlay_1>(garage.Part(GarageRoom.Bicycle).Says("Pell_L1_Inter_52"), ShakeEffect.Shakeposition,
            CarSounds.BicycleBell);
        // The car's areas overlap the gate's: x 710 to 1382 and y 392 to 774 belong to both.
        AtCar();
    }
}
