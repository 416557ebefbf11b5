/*
 * Wires up the test room: the way back, the plain areas, the lamp and a tube to collect, and then
 * each corner through its own method of this partial class. InTestRoom calls those methods in
 * turn, and they share the scene's test room and script, so both must exist before it runs.
 */
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level13;

// The test room: Dorric is glued to its floor, and a table is laid for somebody very small.
public sealed partial class Level13Scene
{
    private void InTestRoom()
    {
        LeadsOn(test.Way("back to the mixing room", mixing, 198, 222, 198, 546), 90);
        test.Area("folded chairs", 500, 200, 790, 170).Says("Pell_L13_Chairs");
        BehindTheScreen();
        test.Area("speaking tube", 1284, 204, 98, 194).Says(Line(80)).Refuses("Pell_L13_Cough", CleanTube, PinkFlask);
        TapDecoration(test.Part(TestRoom.HangingLamp).Refuses("Pell_L13_ItSwings").Refuses("Pell_L13_ItBlinks", DarkGlass), ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        test.Collectable(JamTube, TestRoom.JamTube);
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
        AtHerPlace();
    }

    /// <summary>A shadow, a voice, and boots in a puddle.</summary>
    private void BehindTheScreen()
    {
        var (stands, waves) = (test.Part(TestRoom.DorricStands), test.Part(TestRoom.DorricWaves).Hidden());
        // The refusal for MixedBase has its own line; the last one names no item and covers the
        // rest.
        var dorric = test.Area("Dorric", 1390, 300, 470, 470).Talks().Says(Line(44), Line(45), Line(46)).Refuses(Line(78), MixedBase).Refuses(Line(44));
        dorric.AlsoTouchedAt(SkiaSharp.SKRectI.Create(1540, 770, 180, 120));
        StepsOn(26, test.Group("Dorric waves")).Automatic().Plays(2.4f, clip =>
        {
            // Each wave swaps the two pictures for 0.35 seconds: at 0.2, 0.9 and 1.6, and back at
            // 0.55, 1.25 and 1.95. The last swap shows the standing picture, so he rests in it
            // when the clip ends.
            for (var wave = 0; wave < 3; wave++)
                clip.Hide(stands, 0.2f + wave * 0.7f).Show(waves, 0.2f + wave * 0.7f).Hide(waves, 0.55f + wave * 0.7f).Show(stands, 0.55f + wave * 0.7f);
        }).Started.Says(Line(43));
    }
}
