/*
 * Sets up what can be touched in the shed: the way out, things to remark on, three close-ups and
 * the teapot. The close-ups of bench and hose wall are wired here, and that of the cupboard in
 * AtDominoCupboard, which Shed calls and which fills the dominoes field.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level06;

// Under a roof with a hundred nail holes: what the limousine needs to give away its wheel.
public sealed partial class Level06Scene
{
    /// <summary>
    /// Null until Shed has run AtDominoCupboard, so nothing may use it earlier.
    /// </summary>
    private Puzzle dominoes = null!;

    private void Shed()
    {
        Air(shed, AirSounds.Hum, 0.3f);
        // The same rectangle as the gap that ShedRoom.Door paints; move both together.
        LeadsOn(shed.Way("out into the sun", scrapyard, 1546, 300, 170, 540), 0).Sounds(HouseSounds.Footstep2);
        Dust(shed, 300, 360, 1100, 500);
        shed.Area("two hoses", 380, 320, 180, 146).Says("Pell_L6_Hoses").Refuses("Pell_L6_HosesRetired", Nozzle);
        shed.Area("one hose", 1292, 320, 72, 146).Says("Pell_L6_Hoses").Refuses("Pell_L6_HosesRetired", Nozzle);
        shed.Area("toolbox", 284, 566, 190, 130).Says("Pell_L6_Toolbox");
        shed.Area("hammer and clamp", 490, 580, 170, 114).Says("Pell_L6_Hammer");
        shed.Area("outline on the wall", 566, 462, 36, 108).Says("Pell_L6_Outline");
        shed.Area("calendar", 836, 380, 90, 130).Says("Pell_L6_Calendar");
        shed.Area("lathe", 1140, 680, 390, 290).Says("Pell_L6_Lathe");
        // Each treasure exists twice, small in the room and large in its close-up. The large one
        // hides its small twin, or the room would still show what has been taken.
        var (curled, trophy) = (shed.Part(ShedRoom.JackBelowTheBench), shed.Part(ShedRoom.NozzleOnTheWall));
        ZoomShot(19, shed.Area("bench", 237, 725, 292, 227), UnderTheBench.Ground).Collectable(Jack, UnderTheBench.Jack)
            .Hides(curled);
        ZoomShot(20, shed.Area("hose wall", 606, 310, 226, 140), HoseWall.Ground).Collectable(Nozzle, HoseWall.HosesNozzle)
            .Hides(trophy);

        AtDominoCupboard();
        TapDecoration(shed.Part(ShedRoom.Teapot).Says("Pell_L6_Teapot"), ShakeEffect.Shakeposition, HouseSounds.GlassClink);
    }
}
