/*
 * Furnishes the darkroom of the scene. Darkroom sets the dripping sound and the way back to the
 * treasury, then calls one builder after another for the fixtures; these share the fields of this
 * partial class, so their order counts. RedLamp adds the blinking lamp and also the talking spots
 * around it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level12;

// Red light, a photo as tall as a man, plates of all pages but one, and all that is loud, laid in wool.
public sealed partial class Level12Scene
{
    private const int PhotoFromNear = 7;

    private Thing photoOnWall = null!, magnifier = null!, notice = null!, bars = null!, lightOff = null!;
    private Solving strips = null!, plateLock = null!;

    private void Darkroom()
    {
        Air(darkroom, LibrarySounds.Drops);
        LeadsOn(darkroom.Way("back to the treasury", treasury, 196, 240, 60, 560), 90);
        darkroom.Area("old camera", 1410, 500, 140, 340).Says("Pell_L12_OldCamera").Sounds(InterfaceSounds.SmallClick);
        RedLamp();
        AtBookLift();
        AtPicture();
        AtProjector();
        // Has to run before AtPlateCabinet, which reads magnifier.Clicked; the field is null until
        // LookAtPhoto fills it.
        LookAtPhoto();
        AtPlateCabinet();
        AtBarredCupboard();
        AtPaddedCupboard();
        UnderTheHat();
        TheBell();
    }

    /// <summary>It blinks, then rests.</summary>
    private void RedLamp()
    {
        var lamp = darkroom.Part(DarkroomRoom.RedLamp).Sounds(InterfaceSounds.SmallClick).Says("Pell_L12_RedLamp");
        lamp.Clicked.Calls(script.redlightblink);
        (script.redlightblinktrigger, script.redlightoff) =
            (lamp.Object.Add<Animator>(), lamp.Object.AddChild("rest").Add<Animator>());
        var blink = script.redlightblinktrigger.Clip("1", 2.4f);
        // Four dips of 0.6 s fill the 2.4 s: for i = 3 the lamp dims to 0.35 from 1.8 to 2.1 and
        // is back at 1 by 2.4.
        for (var i = 0; i < 4; i++)
            blink.Fade(lamp, 0.35f, i * 0.6f, i * 0.6f + 0.3f).Fade(lamp, 1, i * 0.6f + 0.3f, i * 0.6f + 0.6f);
        // Brings the lamp back to full from wherever a blink left it.
        script.redlightoff.Clip("2", 0.4f).Fade(lamp, 1);
        darkroom.Area("doors below the baths", 290, 728, 552, 180).Says("Pell_L12_BelowTheBaths");
        darkroom.Area("three baths", 290, 674, 552, 54).Says("Pell_L12_Baths");
        TapDecoration(darkroom.Part(DarkroomRoom.WetPrints).Says("Pell_L12_Prints", "Pell_L12_Prints_2"), ShakeEffect.ShakeRotation,
            HouseSounds.Paper);
        darkroom.Area("prints on the line", 862, 90, 540, 90).Says("Pell_L12_Prints", "Pell_L12_Prints_2");
        darkroom.Area("cat", 1004, 880, 120, 146).Says("Pell_L12_Cat", "Pell_L12_Cat_2").Talks();
    }
}
