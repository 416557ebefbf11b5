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
        Organ();
        switches.Area(SwitchVault.Toolbox).Says("Pell_L22_Toolbox");
        AtApron();
        AtFingerSafe();
        AtJunctionBox();
        AtFuseCabinet();
        AtChargingShelf();
        AtCableDuct();
        AtKitchenTimers();
    }

    /// <summary>Two manuals of eight levers. They play.</summary>
    private void Organ()
    {
        switches.Area("organ pipes", 560, 90, 800, 250).Says("Pell_L22_Organ", "Pell_L22_Organ_1");
        switches.Area("supper", 1240, 690, 270, 290).Says("Pell_L22_Supper", "Pell_L22_Supper_1");
        foreach (var (i, pipe) in SwitchSounds.Pipes.Index())
            switches.Area($"lever {i}", (i < 8 ? 590 : 974) + i * 31, 556, 31, 90).Sounds(pipe).Refuses($"Pell_L22_Levers_{i % 2}");
    }
}
