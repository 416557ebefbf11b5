namespace BrindleCove.Content.Pell1.Level16;

// The ice front, at midnight: a red door, and nobody who opens it. Smoke would.
public sealed partial class Level16Scene
{
    private void IceFront()
    {
        front.Way("to the boiler hut", hut, 1590, 440, 200, 330);
        front.Area("flag", 448, 110, 160, 150).Says("Pell_L16_Flag");
        front.Area("letter box", 1058, 530, 84, 130).Says(Line(46));
        AtDiningRoom();
        AtSnowman();
        AtWashingLine();
        AtIceHole();
        AtSledge();
        AtWoodpile();
        AtRedDoor();
        Air(front, StationSounds.IceWind);
        Steam(front, 1740, 130, 150, 130);
    }
}
