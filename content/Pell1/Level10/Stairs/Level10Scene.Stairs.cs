using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

// A trap for a waiter.
public sealed partial class Level10Scene
{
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
        stairs.Area("stairs after the fall", 110, 430, 580, 454).Says("Pell_L10_AfterTheFall");
        var trap = stairs.Group("trap");
        var flights = trap.Area("flights of stairs", 110, 430, 580, 454).AlsoTouchedAt(SKRectI.Create(110, 150, 390, 280))
            .Says("Pell_L10_Flights");
        var post = trap.Area("post of the stairs", 640, 616, 130, 464).Says("Pell_L10_Flights");
        var stick = trap.Part(StairsRoom.StickAcrossTheStairs).Hidden();
        var line = trap.Part(StairsRoom.LineAcrossTheStairs).Hidden();
        var sprung = stairs.Part(StairsRoom.SprungTrap).Hidden();
        var bell = stairs.Area("bell", 660, 496, 110, 120).SaysAfterwards("Pell_L10_BellRang");
        var noLine = stairs.Area("bell without a line", 660, 496, 110, 120).Says(Line(38));
        var noStick = stairs.Area("bell without a stick", 660, 496, 110, 120).Says(Line(39));
        // Wherever on the stairs it is laid, it is meant for his feet.
        var lay = StepsOn(30, trap.Spot("step", 360, 750, 330, 134), inOrder: true).AlsoOn(flights).AlsoOn(post).AlsoOn(down).AlsoOn(noStick)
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
