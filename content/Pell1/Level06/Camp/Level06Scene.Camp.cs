/*
 * Sets up what can be heard and clicked in the camp: the fire's sound, the way to the landing
 * stage, the goat, the sign and the tent, then calls AtCampKitchen and AtTentPole for the rest.
 */
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level06;

// The camp where the road ends, and a boat on its slip.
public sealed partial class Level06Scene
{
    private void Camp()
    {
        Air(camp, AirSounds.Fire, 0.4f);
        LeadsOn(camp.Way("down to the landing stage", landing, 1536, 640, 230, 240), 180).Sounds(HouseSounds.Footstep1);
        TapDecoration(camp.Part(CampRoom.GoatByTheTent).Says(Line(29)), ShakeEffect.Shakeposition, DesertSounds.GoatBell);
        camp.Area("road sign", 1364, 420, 194, 240).Says(Line(32));
        camp.Area("tent", 560, 380, 400, 344).Says("Pell_L6_Tent");

        AtCampKitchen();
        AtTentPole();
    }
}
