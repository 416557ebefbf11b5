/*
 * Sets up the computer room: the remarks on its furniture, the disk under the mug, the doors and
 * the panel for the printed slip. Computers runs through them once and hands the larger pieces to
 * AtToolBox, AtCompassDoor and AtRack, which share the fields here.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The computers: who travels to the Grand Hotel every month?
public sealed partial class Level03Scene
{
    /// <summary>
    /// Filled in along the way and null before that: AtCompassDoor sets toPrintRoom and compasses,
    /// and Monitor sets rightName and printButton.
    /// </summary>
    private Thing toPrintRoom = null!, toRecords = null!, compasses = null!, rightName = null!, printButton = null!;
    private Solving rackLock = null!;

    private void Computers()
    {
        LeadsOn(computers.Way("back to the hall", hall, 1290, 290, 170, 500), 0);
        foreach (var x in new[] { 497, 617, 737 })
            computers.Area("tape cabinet", x, 205, 108, 370).Says("Pell_L3_Tapes");
        computers.Area("desk drawers", 710, 640, 105, 75).Says("Pell_L3_DeskDrawers");
        computers.Area("open book", 600, 590, 100, 55).Says("Pell_L3_Manual");
        computers.Area("cable reel", 0, 715, 345, 320).AlsoTouchedAt(SKRectI.Create(300, 880, 140, 85)).Says("Pell_L3_Reel");
        AtToolBox();
        var mug = computers.Part(ComputerRoom.MugAlone).Hidden();
        computers.Collectable(HardDisk, ComputerRoom.MugDisk).Shows(mug).Taken.Says(Line(24));
        AtCompassDoor();

        var ajar = computers.Part(ComputerRoom.RecordsDoorOpen).Hidden();
        var shut = computers.Area("shut door to the records", 1560, 250, 225, 540).Says("Pell_L3_RedDot");
        // Must be set before AtRack, which passes it on to be shown when the slip is taken.
        toRecords = LeadsOn(computers.Way("to the records", records, 1560, 250, 225, 540), 0).Hidden();
        AtRack(ajar, shut);
        computers.Area("swivel chair", 822, 592, 190, 330).Says("Pell_L3_Chair");

        var slip = InnerPanel(3, Slip, SheetPanel.Counter);
        script.SlipOrder = slip.Part(SheetPanel.Slip);
        Letter(slip.Part(SheetPanel.TornSlip), "Pell_L3_Slip", by: TextStyles.Typewriter);
        slip.Opened.Calls(script.ReadSlip);
    }
}
