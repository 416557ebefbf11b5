using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level08.Boards;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The court: a round door, and a stone girl who sleeps before it on a bed with wheels.
public sealed partial class Level08Scene
{
    private Solving keyHooks = null!;

    /// <summary>From then on only the bolt holds the lever.</summary>
    private Step beesLeave = null!;

    /// <summary>Says where the gears are once the bed stands aside.</summary>
    private Thing gearsInSight = null!;

    private void Court()
    {
        Air(court, GardenSounds.Birds, 0.7f);
        TapDecoration(court.Part(Level08Paintings.Swan), ShakeEffect.ShakeScale, HouseSounds.WaterDrop);
        court.Area("puddle", 470, 950, 310, 80).Sounds(HouseSounds.WaterDrop).Says("Pell_L8_Puddle");
        court.Area("blossom", 1420, 20, 500, 200).Says("Pell_L8_Blossom");
        IsThereFirst(court, Level08Paintings.MonkeyOnWall);
        var rake = court.Part(Level08Paintings.RakeInLeaves);
        court.Area("raked leaves", 214, 740, 232, 160).Says("Pell_L8_Leaves");
        var leaves = ZoomShot(10, court.Area("leaves", 214, 740, 232, 160), Level08Paintings.HeapOfLeavesCloseUp);
        leaves.Area("heap", 160, 170, 940, 640).Says("Pell_L8_Leaves");
        leaves.Collectable(Rake, Level08Paintings.LeavesRake).Hides(rake);
        var stubs = court.Area("eleven candles", 466, 430, 120, 158).Says(Line(34)).Hidden();
        var candles = ZoomShot(11, court.Area("candle niche", 466, 430, 120, 158), Level08Paintings.CandleNicheCloseUp);
        candles.Area("candles", 200, 480, 860, 230).Says(Line(34));
        candles.Collectable(Matches, Level08Paintings.NicheMatches).Hides(candles).Shows(stubs);
        var hat = court.Part(Level08Paintings.HatOnBench);
        court.Area("bench without a hat", 1476, 630, 250, 200).Says("Pell_L8_Cushion");
        var bench = ZoomShot(12, court.Area("garden bench", 1476, 630, 250, 200), Level08Paintings.MarbleBenchCloseUp);
        bench.Area("cushion", 240, 470, 780, 170).Says("Pell_L8_Cushion");
        bench.Collectable(Hat, Level08Paintings.BenchHat).Hides(hat);
        var cog = court.Part(Level08Paintings.CogwheelInFountain);
        var wishes = ZoomShot(14, court.Area("fountain", 1282, 652, 180, 118), Level08Paintings.DryFountainCloseUp);
        wishes.Area("coins", 200, 170, 860, 560).Says("Pell_L8_Coins");
        wishes.Collectable(Cogwheel, Level08Paintings.FountainCog).Hides(cog);
        SwanNiche();
        RoundDoor();
        Swarm();
        var (hollow, keyCase) = (Hollow(), KeyCase());
        var gearBox = GearBox();
        Bed(hollow, keyCase, gearBox);
    }

    private void SwanNiche()
    {
        var hook = court.Part(Level08Paintings.HookInNiche);
        var niche = ZoomShot(15, court.Area("niche", 640, 384, 100, 164).Hidden(), Level08Paintings.SwanNicheCloseUp);
        niche.Collectable(IronHook, Level08Paintings.NicheHook).Hides(hook);
        var (ivy, heap) = (court.Part(Level08Paintings.Ivy), court.Part(Level08Paintings.IvyHeap).Hidden());
        Sequence(9, ivy).Drop(Rake).Says(Line(27)).Sounds(HouseSounds.Cloth)
            .Plays(1.4f, clip => clip.Move(ivy.Object, ivy.Object.Box!.Offset - new Vector2(0, 160), 0.2f, 1.2f, Ease.InQuad).Vanish(ivy, 0.9f, 1.3f).Appear(heap, 0.8f, 1.2f)).Hides(ivy).Shows(niche, heap);
    }

    private void RoundDoor()
    {
        var door = court.Framed("round door", SKRectI.Create(826, 286, 308, 308)).Part(Level08Paintings.RoundDoor).Says(Line(35));
        var lever = court.Group("lever without bees");
        var onWall = SKRectI.Create(1126, 344, 132, 234);
        lever.Area("gears behind the bed", onWall).Says("Pell_L8_FreeLever");
        gearsInSight = lever.Area("gears in sight", onWall).Says("Pell_L8_LeverByGears").Hidden();
        var place = door.Object.Box!.Offset;
        Sequence(14, court.Group("round door rolls")).Automatic().Hides(door, lever).Shows(toOrchard)
            .Plays(4.6f, clip => clip.At(0.9f, Sound(GardenSounds.StoneRolls).Play).Move(door.Object, place + new Vector2(330, 0), 1, ease: Ease.InOutSine).Turn(door.Object, -126, 1, ease: Ease.InOutSine))
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L8_DoorRolls");
    }

    private void Swarm()
    {
        var pear = court.Part(Level08Paintings.Swarm);
        var view = ZoomShot(16, court.Area("swarm", 1126, 344, 134, 234), Level08Paintings.BeeSwarmCloseUp);
        var smoke = Sequence(11, view, inOrder: true);
        var bees = view.Part(Level08Paintings.SwarmBees);
        var cloud = view.Part(Level08Paintings.SwarmSmoke).Hidden();
        var veil = view.Part(Level08Paintings.SwarmVeil).Hidden();
        var hanging = SKRectI.Create(400, 120, 500, 670);
        smoke.Drop(Hat, hanging).Says(Line(29)).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Appear(veil)).Shows(veil);
        var gone = smoke.Drop(Smoker, hanging).Says(Line(30)).SaysFirst(Line(29)).Sounds(GardenSounds.Hum).Plays(2.2f, clip => clip.Appear(cloud, 0.1f, 0.8f)
            .Move(bees.Object, bees.Object.Box!.Offset + new Vector2(760, 340), 0.8f, ease: Ease.InQuad).Scale(bees.Object, new Vector2(0.5f), 0.8f).Vanish(bees, 1.5f)).Hides(view, pear).ThenCloses(0.2f);
        beesLeave = gone;
        gone.Started.Calls(script.Bg2AfterBottleFireAnimToDragLiver);
        gone.Completed.Calls(Hub.ShowAlphaText, "Pell_L8_Queue").Calls(SingleFile().Play, "leave");
    }

    /// <summary>The bees fly off over the wall, one behind the other.</summary>
    private Animator SingleFile()
    {
        const int Bees = 18;
        var file = court.Group("bees in single file").Object.Add<Animator>();
        var clip = file.Clip("leave", Bees * 0.2f + 3);
        for (var i = 0; i < Bees; i++)
        {
            var bee = new Place(this, file.Object).Part(Level08Paintings.BeeOnItsWay).Hidden();
            var (from, starts) = (bee.Object.Box!.Offset, 0.4f + i * 0.2f);
            clip.Appear(bee, starts, starts + 0.1f).Move(bee.Object, from + new Vector2(150, 96), starts, starts + 0.7f, Ease.Linear)
                .Move(bee.Object, from + new Vector2(330, 90), starts + 0.7f, starts + 1.3f, Ease.Linear).Move(bee.Object, from + new Vector2(620, 330), starts + 1.3f, starts + 2.3f, Ease.Linear)
                .Vanish(bee, starts + 2, starts + 2.3f);
        }
        return file;
    }

    private ZoomShot Hollow()
    {
        var quiltFar = court.Part(Level08Paintings.QuiltInHollow);
        var hollow = ZoomShot(17, court.Area("hollow", 850, 800, 132, 78).Hidden(), Level08Paintings.BelowTheBedCloseUp);
        var wake = Sequence(39, hollow);
        var key = hollow.Collectable(WhiteKey, Level08Paintings.HollowKey).Hidden();
        var quilt = hollow.Part(Level08Paintings.HollowQuilt);
        wake.Click(quilt).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Show(key.Holder.Object).Move(quilt.Object, quilt.Object.Box!.Offset + new Vector2(90, -330), ease: Ease.InOutSine).Vanish(quilt, 0.6f))
            .Hides(quilt, quiltFar).Shows(key).Completed.Calls(Hub.ShowAlphaText, "Pell_L8_KeyInBed");
        return hollow;
    }

    /// <summary>Once its keyhole has turned, five hooks wait for keys.</summary>
    private ZoomShot KeyCase()
    {
        var swung = court.Part(Level08Paintings.KeyCaseOpen).Hidden();
        var keyCase = ZoomShot(18, court.Area("key case", 1010, 800, 156, 80).Hidden(), Level08Paintings.KeyCaseCloseUp);
        var turn = Sequence(12, keyCase);
        keyCase.Part(Level08Paintings.CasePlate);
        var key = keyCase.Part(Level08Paintings.CaseWhiteKey).Hidden();
        turn.Drop(WhiteKey, CloseUps.KeyCase.Keyhole).Says(Line(31)).Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Appear(key, until: 0.3f).Turn(key.Object, 90, 0.4f, 0.8f)).Shows(key, swung)
            .Started.Calls(script.Bg2InnerPannelKepDrop).Calls(script.Bg2KeySolvingAfterKeyDrag);
        var open = court.Area("open key case", 1010, 800, 156, 80).Hidden();
        var hooks = InnerPanel(8, open, Level08Paintings.Velvet);
        keyHooks = Riddle(1, hooks, new HookBoard(), tips: 0);
        hooks.Opened.Calls(Hub.ShowAlphaText, "Pell_L8_How_Hooks");
        keyHooks.Manager.OnSolvingCompleted.Calls(script.Bg2SolvingCompleted);
        (script.keySolvingManagerBg2, script.bg2SolvingPanalBtn) = (keyHooks.Manager, open.Object);
        return keyCase;
    }

    /// <summary>Its lever is held by a bolt and by bees, and needs a cogwheel.</summary>
    private ZoomShot GearBox()
    {
        var box = ZoomShot(13, court.Area("gear box", 1138, 600, 106, 150).Hidden(), Level08Paintings.GearBoxCloseUp);
        var gears = Sequence(13, box);
        box.Area("wheels", 80, 250, 800, 540).Says("Pell_L8_Wheels");
        var (shut, open) = (box.Part(Level08Paintings.GearBoltShut).Says("Pell_L8_MoonBolt"), box.Part(Level08Paintings.GearBoltOpen).Says("Pell_L8_BoltIsOpen").Hidden());
        var cog = box.Part(Level08Paintings.GearCog).Hidden();
        var lever = box.Part(Level08Paintings.GearLever);
        TurnsAbout(lever, Level08Paintings.GearLever, CloseUps.GearBox.Pivot);
        var place = SKRectI.Create(950, 260, 170, 420);
        var free = box.Group("free lever");
        var pull = free.Area("lever", place).Hidden();
        free.Object.Hide();
        var held = box.Group("held lever");
        held.Area("by bolt and bees", place).Says(Line(33));
        var (byBolt, byBees) = (held.Area("by the bolt", place).Says("Pell_L8_HeldByBolt").Hidden(), held.Area("by the bees", place).Says("Pell_L8_HeldByBees").Hidden());
        beesLeave.Shows(byBolt);
        var noCog = free.Area("lever without a cogwheel", place).Says(Line(32));
        gears.Automatic().Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Vanish(shut).Appear(open, 0.1f)).Hides(shut).Shows(open, byBees);
        var pin = gears.Drop(Cogwheel, SKRectI.Create(420, 380, 280, 280));
        pin.Says(Line(32)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(cog)).Hides(noCog, pin).Shows(cog, pull);
        gears.Click(pull).Sounds(HouseSounds.GearTurns).Hides(pull).Plays(1.4f, clip => clip.Turn(lever.Object, 60, until: 0.4f, ease: Ease.InQuad).Spin(cog.Object, 300, 0.3f))
            .Completed.Calls(script.Bg2LiverTurnDoorOpenAnim);
        (script.bg2WheelZoomShortBtn, script.Bg2LiverTurnOnBtn, script.heldLever) = (box.Trigger.Object, free.Object, held.Object);

        var (bolt, back) = (court.Part(Level08Paintings.OuterBolt), court.Part(Level08Paintings.OuterBoltOpen).Hidden());
        Sequence(37, court.Group("outer bolt slides")).Automatic().Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Move(bolt.Object, bolt.Object.Box!.Offset + new Vector2(42, 0), 0.1f)).Hides(bolt, Zoom(18)).Shows(back).ThenOpens(box);
        return box;
    }

    /// <summary>She doesn't even turn over.</summary>
    private void Bed(ZoomShot hollow, ZoomShot keyCase, ZoomShot gearBox)
    {
        var yard = court.Framed("bed on its rails");
        var aside = yard.Part(Level08Paintings.BedAside).Says(Line(26)).Hidden();
        var before = yard.Part(Level08Paintings.Bed);
        var rope = yard.Part(Level08Paintings.RopeToTunnel).Says("Pell_L8_RopeToMotor").Hidden();
        var roll = Sequence(15, before);
        roll.Drop(HookedRope).Later().Says(Line(25)).SaysFirst(Line(25)).Sounds(HouseSounds.MetalClang).Plays(0.7f, clip => clip.Appear(rope)).Hides(nothingToPull).Shows(rope, ropeFar, ropeNear)
            .TellsOf(tunnel, "Pell_L8_Tied").Started.Calls(script.BikeAndStatueMove);
        var stands = before.Object.Box!.Offset;
        roll.Automatic().Says("Pell_L8_RopeToMotor").Sounds(GardenSounds.StoneRolls).Hides(before, rope, ropeFar, ropeNear).Shows(aside, gearBox, hollow, keyCase, gearsInSight)
            .Plays(4.6f, clip => clip.Vanish(rope, 0.5f, 1.2f).Move(before.Object, stands + new Vector2(-420, 0), 0.3f, 3.4f, Ease.InOutSine).At(3.5f, Sound(GardenSounds.Chirp).Play))
            .Completed.Calls(Hub.ShowAlphaText, Line(26));
    }
}
