using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level13;

// The test room: Dorric is glued to its floor, and a table is laid for somebody very small.
public sealed partial class Level13Scene
{
    private void InTestRoom()
    {
        test.Way("back to the mixing room", mixing, 200, 300, 150, 540);
        test.Area("Dorric", 1430, 210, 280, 420).Talks().Says(Line(44), Line(45), Line(46)).Refuses(Line(44));
        StepsOn(26, test.Group("Dorric waves")).Automatic().Started.Says(Line(43));
        TapDecoration(test.Part(Blank.Part("hanging-lamp", 900, 130, 130, 170)), ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        test.Collectable(JamTube, Blank.Part("jam-tube", 1390, 640, 110, 90));
        AtLarder();
        AtCylinders();
        AtBoxOfLight();
        AtSunLamp();
        AtPhonograph();
        AtComputer();
        AtTastingTable();
        AtSmallDoor();
        AtSmallBar();
        TheTasting();
    }
}
