using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level06;

// The landing stage below the camp: the boat waits here for its motor.
public sealed partial class Level06Scene
{
    private Puzzle fish = null!;

    /// <summary>The boat once it is down: at the jetty, and seen behind the motor, which waits for it.</summary>
    private Thing boatAtJetty = null!, boatBehindMotor = null!, noBoat = null!;

    private void Landing()
    {
        Air(landing, AirSounds.Sea, 0.5f);
        LeadsOn(landing.Way("up to the camp", camp, 216, 400, 140, 400), 0).Sounds(HouseSounds.Footstep2);
        TapDecoration(landing.Part(LandingRoom.HeronOnAPost).Says(Line(30)), ShakeEffect.ShakeScale, DesertSounds.Oar);
        landing.Area("lantern", 1496, 256, 100, 570).Says(Line(33));
        AtBreadBoard();
        AtLocker();
        AtMotor();
        AtBoat();
    }
}
