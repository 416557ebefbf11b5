/*
 * Sets up the back stairs: what can be looked at there, the way down to the cellar, and then one
 * puzzle after another. BackStairs is the entry, and the order of its calls counts, since Trap
 * uses the way down that is stored just before. Trap lets a broomstick, a washing line and the
 * bell follow each other, and clears it all away once the thief has been hit.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level10;

// A trap for a waiter.
public sealed partial class Level10Scene
{
    /// <summary>
    /// Empty until BackStairs and the methods it calls have run, in spite of the null! that quiets
    /// the compiler.
    /// </summary>
    private Step openBag = null!;
    private Solving linenLock = null!;
    private Thing laundry = null!, down = null!;

    private void BackStairs()
    {
        stairs.Area("laundry cart", 1520, 560, 400, 400).Says("Pell_L10_Cart");
        stairs.Area("office door", 1740, 150, 170, 660).Says(Line(45));
        Dust(stairs, 500, 100, 1000, 700);
        TapDecoration(stairs.Part(StairsRoom.HangingLantern).Says("Pell_L10_PaperLantern"),
            ShakeEffect.ShakeRotation, HouseSounds.Paper);
        down = LeadsOn(stairs.Way("down to the cellar", cellar, 220, 886, 440, 184), 180);

        AtBroomCupboard();
        AtLinenCupboard();
        AtWashing();
        Trap();
        AtLaundryBag();
    }

    private void Trap()
    {
        stairs.Area("portrait", 290, 230, 258, 300).Says("Pell_L10_Portrait");
        // Covers the same rectangle as the stairs inside the trap group, but belongs to the stairs
        // themselves. It remains to answer when the group is hidden.
        stairs.Area("stairs after the fall", 110, 590, 560, 290).Says("Pell_L10_AfterTheFall");
        // Whatever is made through this group disappears with it in a single Hides at the end.
        var trap = stairs.Group("trap");
        var flights = trap.Area("stairs", 110, 590, 560, 290).Says("Pell_L10_Flights");
        var post = trap.Area("post of the stairs", 570, 570, 170, 370).Says("Pell_L10_Flights");
        var stick = trap.Part(StairsRoom.StickAcrossTheStairs).Hidden();
        var line = trap.Part(StairsRoom.LineAcrossTheStairs).Hidden();
        var sprung = stairs.Part(StairsRoom.SprungTrap).Hidden();
        // Three areas share the bell's rectangle. The broomstick takes noStick away, the washing
        // line takes noLine, and only then is the bell itself left to be rung as the third step.
        var bell = stairs.Area("bell", 650, 490, 110, 110).SaysAfterwards("Pell_L10_BellRang");
        var noLine = stairs.Area("bell without a line", 650, 490, 110, 110).Says(Line(38));
        var noStick = stairs.Area("bell without a stick", 650, 490, 110, 110).Says(Line(39));
        // Wherever on the stairs it is laid, it is meant for his feet.
        var lay = StepsOn(30, trap.Spot("step", 440, 780, 260, 180), inOrder: true).AlsoOn(flights).AlsoOn(post).AlsoOn(down).AlsoOn(noStick)
            .AlsoOn(noLine);
        lay.Drop(Broomstick).Says(Line(37)).Sounds(InterfaceSounds.WoodKnock).Plays(0.4f, clip => clip.Appear(stick))
            .Hides(noStick);
        lay.Drop(WashingLine).Says(Line(38)).SaysFirst("Pell_L10_StickFirst").Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Appear(line)).Hides(noLine);
        lay.Click(bell).Says("Pell_L10_TrapReady").Sounds(HouseSounds.ShipBell)
            .Started.Calls(script.BG4_Check_StrickRopeCollected);
        script.afterHitThief.Hides(trap).Shows(sprung);
    }
}
