namespace BrindleCove.Content.Pell1.Level20;

// The pump house: four bath ducks with hats, and a stair full of water.
public sealed partial class Level20Scene
{
    private void PumpHouse()
    {
        Air(pumpHouse, MarshSounds.Drops);
        TheStair();
        AtGauges();
        AtHatLocker();
        AtPump();
        pumpHouse.Collectable(Glue, PumpRoom.Glue);
    }
}
