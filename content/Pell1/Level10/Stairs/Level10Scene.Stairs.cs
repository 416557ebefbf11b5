using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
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
        stairs.Area("office door", 1740, 150, 170, 660).Says(Line(45));
        Dust(stairs, 500, 100, 1000, 700);
        TapDecoration(stairs.Part(Level10Paintings.PaperLantern), ShakeEffect.ShakeRotation, HouseSounds.Paper);
        down = LeadsOn(stairs.Way("down to the cellar", cellar, 220, 886, 440, 184), 180);

        var closet = ZoomShot(25, stairs.Area("broom cupboard", 1338, 296, 126, 420), BroomCupboard.Ground);
        closet.Area("soap and sponge", 230, 480, 230, 230).Says("Pell_L10_Soap");
        var move = Sequence(24, closet);
        var behind = closet.Part(BroomCupboard.Stick);
        var stick = closet.Collectable(Broomstick, BroomCupboard.Stick).Hidden();
        var bucket = closet.Framed("cupboard").Part(BroomCupboard.Bucket).AlsoTouchedAt(SKRectI.Create(690, 12, 150, 310));
        move.Click(bucket).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(stick.Holder.Object).Hide(behind.Object).Move(bucket.Object, bucket.Object.Box!.Offset + new Vector2(820, -60), until: 0.6f, ease: Ease.InQuad)).Hides(bucket, behind).Shows(stick);

        ZoomShot(27, stairs.Area("corridor", 756, 346, 560, 390), CorridorView.Ground).Greets(Line(40)).Opened.Calls(script.BG4_SolvingClueViwed);
        var cupboard = ZoomShot(26, stairs.Area("linen cupboard", 1470, 200, 212, 520), LinenCupboard.Ground);
        var open = Sequence(13, cupboard);
        var shears = cupboard.Collectable(Shears, LinenCupboard.Shears, uses: 2).Hidden();
        var doors = cupboard.Part(LinenCupboard.Doors);
        var plate = ZoomShot(28, cupboard.Area("lock of the cupboard", LinenCupboard.Lock), LinenCupboard.Ground);
        var asFound = cupboard.Part(LinenCupboard.WheelsAsFound);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(shears.Holder.Object).Vanish(doors).Vanish(asFound)).Hides(plate, doors, asFound).Shows(shears);
        plate.Part(LinenCupboard.Doors);
        plate.Greets(Play("Shoes"));
        var shoes = new ShoeKeypad();
        linenLock = Riddle(4, plate, shoes).Tips(14, 5).Lacks("Pell_L10_NoCode_Shoes").AsFound(asFound);
        linenLock.Manager.OnSolvingCompleted.Calls(script.BG4_SolvingComplete);
        script.bg4_Solving = shoes.Board;

        var flags = stairs.Part(Level10Paintings.Washing);
        var coil = stairs.Part(Level10Paintings.LineOnItsPeg).Hidden();
        var heap = stairs.Part(Level10Paintings.WashingOnTheFloor).Says("Pell_L10_Heap").Hidden();
        var washing = ZoomShot(29, stairs.Area("washing", 745, 80, 710, 200), WashingView.Ground);
        var cut = Sequence(29, washing);
        var line = washing.Collectable(WashingLine, WashingView.Line).Hidden();
        line.Hides(coil).Taken.Calls(Hub.ShowAlphaText, Line(43));
        var fallen = washing.Part(WashingView.Fallen).Hidden();
        var knot = washing.Part(WashingView.Knot);
        var socks = washing.Area("socks", 0, 150, 780, 420).Says("Pell_L10_Socks");
        cut.Drop(Shears, SKRectI.Create(820, 120, 300, 440)).Says(Line(42)).Sounds(PensionSounds.Snip).Plays(0.9f, clip => clip.Show(line.Holder.Object).Vanish(knot, 0.3f).Appear(fallen, 0.5f)).Hides(knot, socks, flags).Shows(line, fallen, heap, coil);
        Trap();
        Laundry();
    }

    private void Trap()
    {
        stairs.Area("stairs after the fall", 110, 430, 580, 454).Says("Pell_L10_AfterTheFall");
        var trap = stairs.Group("trap");
        var flights = trap.Area("flights of stairs", 110, 430, 580, 454).AlsoTouchedAt(SKRectI.Create(110, 150, 390, 280)).Says("Pell_L10_Flights");
        var stick = trap.Part(Level10Paintings.StickAcrossTheStairs).Hidden();
        var line = trap.Part(Level10Paintings.LineAcrossTheStairs).Hidden();
        var sprung = stairs.Part(Level10Paintings.SprungTrap).Hidden();
        var bell = stairs.Area("bell", 660, 496, 110, 120);
        var noLine = stairs.Area("bell without a line", 660, 496, 110, 120).Says(Line(38));
        var noStick = stairs.Area("bell without a stick", 660, 496, 110, 120).Says(Line(39));
        // Wherever on the stairs it is laid, it is meant for his feet.
        var lay = Sequence(30, trap.Spot("step", 360, 750, 330, 134), inOrder: true).AlsoOn(flights).AlsoOn(down).AlsoOn(noStick).AlsoOn(noLine);
        lay.Drop(Broomstick).Says(Line(37)).Sounds(InterfaceSounds.WoodKnock).Plays(0.4f, clip => clip.Appear(stick)).Hides(noStick).Shows(stick);
        lay.Drop(WashingLine).Says(Line(38)).SaysFirst("Pell_L10_StickFirst").Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Appear(line)).Hides(noLine).Shows(line);
        lay.Click(bell).Sounds(HouseSounds.ShipBell).Started.Calls(script.BG4_Check_StrickRopeCollected);
        script.afterHitThief.Hides(trap).Shows(sprung);
    }

    private void Laundry()
    {
        var full = stairs.Part(Level10Paintings.LaundryBag);
        var empty = stairs.Part(Level10Paintings.LaundryBagEmpty).Hidden();
        var bag = ZoomShot(31, stairs.Area("laundry bag", 1250, 690, 250, 250), LaundryBagView.Ground);
        var open = Sequence(25, bag);
        laundry = bag.Part(LaundryBagView.Open).Hidden();
        var shut = bag.Part(LaundryBagView.Shut);
        openBag = open.Drop(Shears, SKRectI.Create(440, 60, 400, 300)).Says(Line(41)).Sounds(PensionSounds.Snip).Plays(0.9f, clip => clip.Vanish(shut, 0.3f).Appear(laundry, 0.3f)).Hides(shut, full).Shows(laundry, empty);
        var search = Search(1, "Hidded Gameplay Custom Complete", laundry, EmptiedBag.Ground);
        foreach (var group in Enumerable.Range(0, 8).Chunk(4))
            search.Group([.. group.Select(thing => (EmptiedBag.Things[thing], EmptiedBag.Icons[thing], $"{thing}"))]);
        search.Completed.Calls(script.AfterCompleteHiddenGameplay).Calls(Hub.ShowAlphaText, Line(44));
        script.hiddenGameManager = search.Manager;
    }
}
