/*
 * Sets up the attic: the areas that answer a click with a line, the puzzles and finds, the hook
 * for the lamp and the toys that move when tapped. Attic() works down one list and leaves the
 * larger corners to methods such as AtRingCabinet and RadioWithWires. Some results are handed on,
 * so the sequence matters: the two door areas go to AtTrunk and AtWorkbench, and the cupboard goes
 * to JunkSearch. Progress is reported to the shared script object through Calls.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The attic: whatever was put away well. Wires, gloves, a crank in parts, and the valve wheel of the stove.
public sealed partial class Level01Scene
{
    /// <summary>
    /// Null until Attic() has run, which sets the gate itself and gets rings and ringsButton filled
    /// by AtRingCabinet. Code that reads them has to run later.
    /// </summary>
    private Puzzle rings = null!;
    private Thing searchButton = null!, ringsButton = null!, atticGate = null!;

    private void Attic()
    {
        atticGate = LeadsOn(attic.ByMoon.Area("lift gate", 1590, 360, 150, 480), 180, to: kitchen.Room);
        // The receiver is looked up now and not at the click, so liftOn_s must already hold its
        // first entry when the attic is wired.
        atticGate.Clicked.Calls(script.liftOn_s[0].ChangeBackBG);
        attic.ByLight.Area("books", 160, 450, 125, 430).Says("Pell_L1_Inter_44");
        attic.ByLight.Area("tools", 680, 400, 220, 120).Says("Pell_L1_Inter_45").Refuses("Pell_L1_RustyTools", OilCan);
        attic.ByLight.Area("sailboat", 1175, 210, 75, 95).Says("Pell_L1_Sailboat");
        attic.ByLight.Area("round window", 395, 262, 172, 165).Says("Pell_L1_RoundWindow");
        attic.ByLight.Area("portrait", 420, 612, 140, 128).Says("Pell_L1_Portrait");
        attic.ByLight.Area("dressmaker's dummy", 562, 596, 74, 145).Says("Pell_L1_Dummy");
        attic.ByLight.Area("sledge", 1360, 354, 208, 108).Says("Pell_L1_Sledge");
        var cupboard = AtJunkCupboard();
        // Below the suitcases and the plank, which answer for themselves.
        var blocked = JunkDoors("blocked doors").Says("Pell_L1_Blocked");
        var barred = JunkDoors("barred doors").Says("Pell_L1_Inter_34");
        AtTrunk(blocked);
        AtWorkbench(barred);
        RadioWithWires();
        DollWithKey();
        RustyClamp();
        AtRingCabinet();
        CrankInParts();
        JunkSearch(cupboard);

        script.BG2LightObject = Hook(attic, AtticRoom.Hook, AtticRoom.Lamp, AtticRoom.Bulb, script.BG2LightIsthere,
            script.BG2LightNotThere);
        attic.Hang.Started.Calls(script.BG2LampOneHasDroppedFirst);
        attic.Hang.Completed.Calls(script.BG2DroppedLamp);
        attic.HungLamp.Clicked.Calls(script.BG2LampHasCollected);
        TapDecoration<TapandPlay_1>(attic.ByLight.Part(AtticRoom.Spider).Says("Pell_L1_Spider"), ShakeEffect.ShakeRotation, HouseSounds.Cloth);
        TapDecoration<TapandPlay_1>(attic.ByLight.Part(AtticRoom.TeddyBear).Says("Pell_L1_Teddy"), ShakeEffect.ShakeScale, HouseSounds.Cloth);
        var horse = attic.ByLight.Part(AtticRoom.RockingHorse).Says("Pell_L1_RockingHorse");
        TapDecoration<TapandPlay_1>(horse, ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        // Fetches the component that TapDecoration was asked for one line up, so it has to follow
        // that call.
        var rocking = horse.Object.Require<TapandPlay_1>();
        (rocking.swingAngle, rocking.swingDuration) = (4, 0.8f);
        // Over the shadow of the horse.
        attic.ByLight.Area("toolbox", 684, 716, 108, 80).Says("Pell_L1_Toolbox");
        attic.ByLight.Area("firewood", 860, 740, 70, 62).Says("Pell_L1_Firewood");
    }
}
