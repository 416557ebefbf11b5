using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level22;

// The switch room: a soupy hand, six fuses, five kitchen timers, and a roller door without current.
public sealed partial class Level22Scene
{
    private void SwitchRoom()
    {
        Air(switches, AirSounds.Hum);
        Air(switches, AirSounds.Clock, 0.4f);
        switches.Way("back to the laser gate", gate, SwitchVault.WayBackAt.Left, SwitchVault.WayBackAt.Top, SwitchVault.WayBackAt.Width, SwitchVault.WayBackAt.Height);
        AtApron();
        AtFingerSafe();
        AtJunctionBox();
        AtFuseCabinet();
        AtChargingShelf();
        AtCableDuct();
        AtKitchenTimers();
    }
}
