/*
 * Fills the workshop with its clickable areas and calls the methods that set up its puzzles.
 * Things needed by several of them are kept in fields, which stay null or empty until a method
 * fills them: OpenNotebook sets dots and starLine, AtKeyCabinet sets housePath.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The workshop: a torn cable has locked Grandfather into his own strong room.
public sealed partial class Level01Scene
{
    private Thing workshopGate = null!, grandfather = null!;
    private Thing[] dawn = [];
    private Solving starLine = null!, housePath = null!, doorCode = null!;
    private InnerPanel dots = null!;
    private Step tape = null!;

    private void Workshop()
    {
        // Reads kitchen.Room at once, so the kitchen has to be there before this method runs.
        workshopGate = LeadsOn(workshop.Area("lift gate", 200, 300, 160, 480), 180, to: kitchen.Room);
        workshopGate.Clicked.Calls(script.liftOn_s[1].ChangeBackBG);
        workshop.Area("long-case clock", 1488, 250, 138, 562).Says("Pell_L1_LongCase").Sounds(FourNotes.Clock);
        workshop.Area("clock shelf", 740, 500, 226, 310).Says("Pell_L1_ClockShelf");
        workshop.Area("desk lamp", 606, 500, 106, 134).Says("Pell_L1_DeskLamp");
        workshop.Area("cookbook", 880, 484, 82, 44).Says("Pell_L1_Cookbook");
        workshop.Area("half a clock", 920, 842, 250, 130).Says("Pell_L1_HalfAClock");
        AtDeskDrawer();
        OpenNotebook();
        // The steel door is set up first, because its result is what the torn cable is given.
        AtTornCable(AtSteelDoor());
        // Reads grandfather and dawn as it runs, so it must not move ahead of whatever fills them.
        AtKeyCabinet();
        TapDecoration<TapandPlay_1>(workshop.Part(WorkshopRoom.MantelClock).Says("Pell_L1_WeddingClock"), ShakeEffect.ShakeScale, HouseSounds.GearTurns);
        TapDecoration<TapandPlay_1>(workshop.Part(WorkshopRoom.HangingLamp).Says("Pell_L1_WorkshopLamp"), ShakeEffect.ShakeRotation, HouseSounds.MetalClang);
        // Over the light of the lamp.
        workshop.Area("clocks", 680, 182, 330, 270).Says("Pell_L1_Inter_47").Sounds(FourNotes.Clock);
    }
}
