using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_4;
using ShakeEffect = Pell_Common.LevelKit.ShakeEffect;

namespace BrindleCove.Content.Pell1.Level04;

// The kitchen passage: the cook's mother, six orders, a leak, and the way up for soup.
public sealed partial class Level04Scene
{
    private Thing apron = null!, orders = null!, mainSwitch = null!;
    private Puzzle shafts = null!;

    private void Kitchen()
    {
        LeadsOn(kitchen.Way("back to the lift", lifts, 160, 262, 164, 620), 90).Sounds(HotelSounds.Whirr);
        CooksMother();
        Ladder();

        var sink = ZoomShot(22, kitchen.Area("sink", 496, 500, 264, 300), SinkFull.Ground);
        var drains = Sequence(13, sink);
        var foamInRoom = kitchen.Part(KitchenPassage.Foam);
        var wrench = sink.Collectable(Wrench, SinkFull.Wrench).Hidden();
        var foam = sink.Part(SinkFull.Foam).Says(Line(17));
        var plug = sink.Part(SinkFull.Plug);
        drains.Click(plug).Sounds(HouseSounds.WaterDrop).Plays(1.5f, clip => clip.Show(wrench.Holder.Object).Vanish(plug, until: 0.3f).Vanish(foam, 0.3f, 1.4f).At(0.6f, Sound(HotelSounds.Splash).Play))
            .Hides(plug, foam, foamInRoom).Shows(wrench);

        Pipe();
        UpWithTheSoup();
    }

    /// <summary>She lets nobody through. Whoever feeds six guests may have a look at the jam.</summary>
    private void CooksMother()
    {
        var orderless = kitchen.Area("hatch", 1000, 316, 180, 186).Says(Line(15));
        var spike = kitchen.Part(KitchenPassage.Orders).Hidden();
        orders = kitchen.Area("orders", 1000, 316, 180, 186).Hidden();
        var pantry = Preserves();
        var wool = kitchen.Part(KitchenPassage.Wool).Says("Pell_L4_Wool").Hidden();
        TapDecoration(wool, ShakeEffect.ShakeRotation, HouseSounds.Cloth);
        var mother = kitchen.Part(KitchenPassage.Mother);
        var refuses = kitchen.Area("cook's mother", 1170, 396, 250, 450).Says("Pell_L4_Granny_0").Talks().Sounds(HotelSounds.Needles);
        var waits = kitchen.Area("cook's mother with orders", 1170, 396, 250, 450).Says("Pell_L4_Granny_1").Talks().Sounds(HotelSounds.Needles).Hidden();
        apron = kitchen.Part(KitchenPassage.Apron);
        Sequence(11, kitchen.Group("hook")).Click(apron).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Vanish(apron).Appear(spike)).Hides(apron, orderless, refuses).Shows(orders, spike, waits)
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L4_Granny_1");

        var game = MiniGame(1, orders, OrderBoard.Ground, new OrderBoard()).Tips("Pell_L4_Hint_Orders", "Pell_L4_Hint_Orders_2", TipPages.Orders, TipPages.OrdersMore);
        game.Says(game.Object.GetBelow<OrderGame>(includeHidden: true)!.Faded, "Pell_L4_Order_ByHeart");
        game.Manager.OnMiniGameCompleted.Calls(script.MiniGameCompleteReward);
        script.OrdersAreDone.Hides(refuses, waits, orders, spike);
        script.MotherIsGone.Hides(mother).Shows(wool, pantry);
        script.Mother = RollsAway(mother);
    }

    /// <summary>An armchair on castors: she looks away at some length.</summary>
    private Animator RollsAway(Thing mother)
    {
        var leaves = mother.Object.Add<Animator>();
        var place = mother.Object.Box!.Offset;
        mother.Object.Box.MovePivot(new(0.5f, 0));
        leaves.Clip("rolls away", LevelManager_4.MotherLeaves).Turn(mother.Object, 3, 0.2f, 0.5f, Ease.InOutSine).Turn(mother.Object, -2, 0.5f, 0.9f, Ease.InOutSine)
            .Move(mother.Object, place + new Vector2(800, 0), 0.7f, LevelManager_4.MotherLeaves, Ease.InQuad).At(0.7f, Sound(HotelSounds.Whirr).Play);
        return leaves;
    }

    private ZoomShot Preserves()
    {
        var openInRoom = kitchen.Part(KitchenPassage.PantryOpen).Hidden();
        var pantry = ZoomShot(23, kitchen.Area("pantry", 1180, 306, 236, 480).Hidden(), Pantry.Ground);
        var preserves = Sequence(15, pantry);
        var jar = pantry.Part(Pantry.Jar);
        var open = pantry.Part(Pantry.JarOpen).Hidden();
        var ring = pantry.Collectable(RubberRing, Pantry.Ring).Hidden();
        var lid = pantry.Over(Pantry.Jar).Hidden();
        var doors = pantry.Part(Pantry.Doors);
        preserves.Drop(PantryKey, Pantry.Padlock).Says(Line(18)).Sounds(HouseSounds.KeyInLock).Plays(1, clip => clip.Vanish(doors, 0.5f).At(0.5f, Sound(HouseSounds.DoorOpen).Play)).Hides(doors).Shows(lid, openInRoom);
        preserves.Click(lid).Sounds(HouseSounds.GlassClink).Plays(0.6f, clip => clip.Vanish(jar, until: 0.3f).Appear(open, until: 0.3f).Appear(ring, 0.2f)).Hides(jar, lid).Shows(open, ring);
        return pantry;
    }

    private void Ladder()
    {
        var atWall = kitchen.Part(KitchenPassage.LadderAtWall);
        var noodlesInRoom = kitchen.Part(KitchenPassage.Noodles);
        var placed = kitchen.Part(KitchenPassage.LadderUnderPipe).Hidden();
        var outOfReach = kitchen.Area("dripping pipe", 770, 150, 250, 130).Says(Line(19));
        var pipe = ZoomShot(17, kitchen.Area("pipe", 770, 150, 250, 500).Hidden(), LeakingPipe.Ground);
        var ladder = ZoomShot(20, kitchen.Area("ladder", 376, 262, 122, 546), NoodleLadder.Ground);
        var frees = Sequence(12, ladder);
        var rungs = ladder.Part(NoodleLadder.Ladder);
        var free = ladder.Over(NoodleLadder.Ladder).Hidden();
        var noodles = ladder.Part(NoodleLadder.Noodles);
        frees.Click(noodles).Says(Line(16)).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(noodles)).Hides(noodles, noodlesInRoom).Shows(free);
        frees.Click(free).Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Vanish(rungs)).Hides(free, rungs, ladder, atWall, outOfReach).Shows(placed, pipe).ThenCloses(0.1f);
    }

    private void Pipe()
    {
        var puddle = kitchen.Part(KitchenPassage.Puddle);
        var drop = Drips();
        var pipe = Zoom(17);
        var mends = Sequence(16, pipe, inOrder: true);
        var drops = pipe.Group("drops");
        drops.Part(LeakingPipe.Wet);
        Falls(drops.Part(LeakingPipe.Drop), LeakingPipe.Fall, 1.4f);
        var ring = pipe.Part(LeakingPipe.Ring).Hidden();
        var loose = pipe.Part(LeakingPipe.Loose);
        var tight = pipe.Part(LeakingPipe.Tight).Hidden();
        var wrench = pipe.Part(LeakingPipe.Wrench).Hidden();
        mends.Drop(RubberRing, LeakingPipe.Joint).Says(Line(20)).Sounds(HouseSounds.Cloth).Plays(0.4f, clip => clip.Appear(ring)).Shows(ring);
        mends.Drop(Wrench, LeakingPipe.Joint).Says(Line(21)).SaysFirst(Line(20)).Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.Appear(wrench, until: 0.2f).Vanish(loose, 0.4f, 0.9f).Appear(tight, 0.4f, 0.9f).Fade(drops.Object, 0, 0.9f, 1.2f).Vanish(wrench, 1.1f, 1.5f))
            .Hides(loose, drops, pipe).Shows(tight).ThenCloses().Started.Calls(script.BG3_StopWaterLeak);
        script.PipeIsDry.Hides(puddle, drop);
    }

    /// <summary>A drop every other second, into the puddle.</summary>
    private Thing Drips()
    {
        var drop = kitchen.Part(KitchenPassage.Drop, 882, 222);
        Falls(drop, 566, 2.2f);
        return drop;
    }

    /// <summary>It gathers, falls, and gathers again.</summary>
    private void Falls(Thing drop, int depth, float seconds)
    {
        var falls = drop.Object.Add<Animator>();
        falls.Entry = "falls";
        var pipe = drop.Object.Box!.Offset;
        var ground = 0.6f + MathF.Sqrt(depth / 566f) * 0.7f;
        falls.Clip("falls", seconds).Looping().Fade(drop.Object, 0, until: 0).Move(drop.Object, pipe, until: 0).Fade(drop.Object, 1, 0.2f, 0.5f).Move(drop.Object, pipe - new Vector2(0, depth), 0.6f, ground, Ease.InQuad)
            .Fade(drop.Object, 0, ground, ground + 0.02f).At(ground, Sound(HouseSounds.WaterDrop).Play);
    }

    private void UpWithTheSoup()
    {
        var wet = kitchen.Area("dumb waiter without power", 1482, 226, 240, 450).Says(Line(22));
        var power = kitchen.Part(KitchenPassage.Power).Hidden();
        var up = LeadsOn(kitchen.Way("up with the soup", lounge, 1482, 322, 208, 352), 0).Sounds(HotelSounds.Whirr).Hidden();
        var hatch = ZoomShot(15, kitchen.Area("dumb waiter", 1482, 226, 240, 450).Hidden(), DumbWaiter.Ground);
        script.PipeIsDry.Hides(wet).Shows(power, hatch);
        var arrives = Sequence(14, hatch);
        var on = Sequence(17, hatch);
        var car = hatch.Part(DumbWaiter.Car).Hidden();
        var file = hatch.Collectable(File, DumbWaiter.File).Hidden();
        var shutter = hatch.Part(DumbWaiter.Shutter).Says(Line(23));
        var lit = hatch.Part(DumbWaiter.SwitchOn).Hidden();
        var steering = hatch.Part(DumbWaiter.Steering).Hidden();
        mainSwitch = hatch.Part(DumbWaiter.SwitchOff);
        on.Click(mainSwitch).Sounds(HouseSounds.LampOn).Plays(0.6f, clip => clip.Vanish(mainSwitch, until: 0.1f).Appear(lit, until: 0.1f).Appear(steering, 0.2f)).Hides(mainSwitch).Shows(lit, steering)
            .Completed.Calls(Hub.ShowAlphaText, Line(23));
        arrives.Automatic().Sounds(HotelSounds.Whirr).Plays(1.6f, clip => clip.Show(car.Object).Vanish(shutter, 0.8f).Appear(file, 1)).Hides(shutter, steering).Shows(car, file);
        script.Puzzle2Button = steering.Object;
        shafts = Puzzle(2, steering, CardLock.Ground, new HatchBoard()).Tips("Pell_L4_Hint_Hatch", "Pell_L4_Hint_Hatch_2", TipPages.Hatch, TipPages.HatchMore);
        shafts.Says(shafts.Manager.OnPuzzleOpened, "Pell_L4_Shafts");
        shafts.Manager.OnPuzzleCompleted.Calls(script.BG3_PuzzleCompleted);

        var papers = InnerPanel(0, File, FilePanel.Ground);
        var untie = Sequence(19, papers);
        var ribbon = papers.Part(FilePanel.Ribbon);
        untie.Click(ribbon).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Vanish(ribbon)).Hides(ribbon).Shows(up).ThenClosesPanel(0.2f).Completed.Calls(script.AfterSeenVillainFile);
    }
}
