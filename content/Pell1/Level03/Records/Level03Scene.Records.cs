using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

// The records: three buttons that lie about, a machine that wants patience, and a cabinet that speaks in flags.
public sealed partial class Level03Scene
{
    private Thing toDesk = null!, machineButton = null!;
    private Solving flagLock = null!;

    private void Records()
    {
        LeadsOn(records.Way("back to the computers", computers, 1395, 310, 165, 485), 0);
        records.Area("lantern", 665, 830, 105, 205).Says("Pell_L3_Lantern");
        records.Area("card box", 425, 870, 220, 200).Says("Pell_L3_CardBox");
        records.Area("crate with a feather", 1360, 770, 260, 250).Says("Pell_L3_FeatherCrate");
        AtDraughts();
        AtForgottenCoat();
        AtOfficeTelephone();
        AtGumMachine();
        AtNoticeBoard();
        AtCardMachine();
        AtFlagChart();
        AtSteelCabinet();
        AtGlassDoor();
    }
}
