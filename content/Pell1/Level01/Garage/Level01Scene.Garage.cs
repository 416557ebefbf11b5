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
        cellarDoor = LeadsOn(garage.Way("back to the cellar", cellar.Room, 220, 330, 170, 520), 90).Sounds(HouseSounds.DoorOpen);
        TapDecoration<TapandPlay_1>(garage.Part(Level01Paintings.GarageLadder), ShakeEffect.ShakeRotation, HouseSounds.DrawerShut);
        TapDecoration<TapandPlay_1>(garage.Part(Level01Paintings.GarageBell), ShakeEffect.ShakeScale, HouseSounds.ShipBell);
        TapDecoration<TapandPlay_1>(garage.Part(Level01Paintings.GarageBicycle).Says("Pell_L1_Inter_52"), ShakeEffect.Shakeposition, CarSounds.BicycleBell);

        var car = ZoomShot(36, garage.Area("car", 590, 530, 850, 280).Hidden(), Level01Paintings.CarDoor);
        dawn =
        [
            garage.Part(Level01Paintings.GarageDawn).Hidden(), car.Part(Level01Paintings.CarDoorDawn).Hidden(),
            garage.Part(Level01Paintings.GarageGrandfather).Talks().Says("Pell_L1_Inter_51").Hidden(),
        ];
        var cloth = garage.Part(Level01Paintings.CarCloth);
        Sequence(26, cloth).Click(cloth).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Move(cloth.Object, cloth.Object.Box!.Offset + new System.Numerics.Vector2(-260, -60)).Vanish(cloth, 0.3f)).Hides(cloth).Shows(car);

        var ignition = Sequence(29, car).Drop(CarKey, Level01Paintings.CarDoorKey).Says("Pell_L1_Inter_26").Sounds(HouseSounds.KeyInLock);
        var key = car.Part(Level01Paintings.CarDoorKey).Hidden();
        ignition.Plays(1, clip => clip.Appear(key, until: 0.3f)).Shows(key).ThenCloses(0).Started.Calls(script.ShowTaskFourCompleted);
    }
}
