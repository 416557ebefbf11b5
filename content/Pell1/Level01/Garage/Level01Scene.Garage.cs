using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The garage: the old car under its cloth.
public sealed partial class Level01Scene
{
    private Thing cellarDoor = null!;

    private void Garage()
    {
        garage.Area("tools", 422, 190, 218, 258).Says("Pell_L1_Inter_45");
        garage.Area("gate", 710, 134, 780, 640).Says("Pell_L1_Inter_46");
        cellarDoor = LeadsOn(garage.Way("back to the cellar", cellar.Room, 220, 330, 170, 520), 90).Sounds(HouseSounds.DoorOpen);
        TapDecoration<TapandPlay_1>(garage.Part(GarageRoom.Ladder), ShakeEffect.ShakeRotation, HouseSounds.DrawerShut);
        TapDecoration<TapandPlay_1>(garage.Part(GarageRoom.Bell), ShakeEffect.ShakeScale, HouseSounds.ShipBell);
        TapDecoration<TapandPlay_1>(garage.Part(GarageRoom.Bicycle).Says("Pell_L1_Inter_52"), ShakeEffect.Shakeposition,
            CarSounds.BicycleBell);
        AtCar();
    }
}
