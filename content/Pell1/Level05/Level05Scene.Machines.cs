using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

// What has to run before a door opens: the engine, the post that charges a ball, the signal lamp, and three switches.
public sealed partial class Level05Scene
{
    private Step solder = null!, doors = null!;

    /// <summary>The cup of the charging post, and what lies over it until the engine runs.</summary>
    private Thing cup = null!, asleep = null!;

    private void Engine()
    {
        var still = engineRoom.Part(Level05Paintings.Flywheel);
        var running = Running();
        var ready = engineRoom.Part(Level05Paintings.GreenLamp).Hidden();
        var engine = ZoomShot(7, engineRoom.Area("engine", 332, 426, 336, 350), Level05Paintings.Engine);
        var (wheel, cog) = (engine.Part(Level05Paintings.EngineFlywheel), engine.Part(Level05Paintings.EngineCog));
        var free = Sequence(7, engine, inOrder: true);
        var mend = Sequence(13, engine);
        var (red, green) = (engine.Part(Level05Paintings.EngineRed), engine.Part(Level05Paintings.EngineGreen).Hidden());
        var (screw, tape) = (engine.Part(Level05Paintings.EngineScrew).Hidden(), engine.Part(Level05Paintings.EngineTape).Hidden());

        var scarf = engine.Part(Level05Paintings.EngineScarf);
        var stuck = engine.Area("stuck flywheel", 142, 60, 510, 540).Says(Line(77)).Hidden();
        var pull = engine.Area("end of the scarf", 660, 160, 454, 354).Hidden();
        var chain = engine.Part(Level05Paintings.EngineChain);
        var soot = engine.Part(Level05Paintings.EngineSoot);
        free.Drop(Brush, Level05Paintings.EngineSoot).Says(Line(6)).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Vanish(soot)).Hides(soot).Started.Calls(script.brushclt);
        free.Drop(BoltCutter, Level05Paintings.EngineChain).Says(Line(7)).SaysFirst(Line(6)).Sounds(HouseSounds.MetalClang).Plays(0.7f, clip => clip.Vanish(chain))
            .Hides(chain).Shows(pull, stuck).Started.Calls(script.chaincut);

        var bearing = mend.Drop(Screw, SKRectI.Create(130, 640, 190, 200)).Later().Says(Line(11)).SaysFirst(Line(7)).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => clip.Appear(screw)).Shows(screw);
        var hose = mend.Drop(Tape, SKRectI.Create(540, 670, 210, 180)).Later().Says(Line(12)).SaysFirst(Line(7)).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Appear(tape)).Shows(tape);
        bearing.Thing.Hidden();
        hose.Thing.Hidden();

        var (sleeping, mended) = (CableBoxSays(15), CableBoxSays(78).Hidden());
        var box = CableBox(out var fuse);
        var gone = free.Click(pull).Sounds(ShipSounds.ScarfPulled).Plays(2.6f, clip =>
        {
            for (var tug = 1; tug <= 4; tug++)
                clip.Move(scarf.Object, scarf.Object.Box!.Offset + new Vector2(54 * tug, 22 * tug), 0.5f * tug - 0.4f, 0.5f * tug - 0.1f, Ease.OutQuad);
            clip.Vanish(scarf, 2.1f, 2.5f);
        })
            .Hides(scarf, pull, stuck, sleeping).Shows(box, bearing, hose).ThenCloses();
        gone.Started.Calls(script.engineclear).Calls(script.indicatelightprocesses).Calls(script.RepairEngineHint);
        gone.Completed.Calls(Hub.ShowAlphaText, Line(8));

        var starter = engine.Area("starter", 940, 460, 260, 330);
        var start = mend.Click(starter).Sounds(ShipSounds.EngineStarts)
            .Plays(2.4f, clip => clip.Spin(wheel.Object, -500, 0.6f, 2.4f, Ease.InQuad).Spin(cog.Object, 1100, 0.6f, 2.4f, Ease.InQuad).Appear(running, 1.4f))
            .Hides(starter, asleep, still).Shows(running, cup).ThenCloses();
        start.Started.Calls(script.EngineRuns);
        start.Completed.Calls(script.ShakeTheRoom);
        Confirms(start, 1);
        fuse.Hides(Cover("no fuse", 66)).Shows(mended);
        bearing.Hides(Cover("no screw", 11));
        hose.Hides(Cover("no air", 12));

        script.display = red.Object;
        (script.greenlight, script.greenlightindicate) = (green.Object, ready.Object);

        // What can be seen of it from outside, before and after its time.
        Thing CableBoxSays(int line) => engineRoom.Area($"cable box, line {line}", 742, 566, 104, 140).Says(Line(line));

        // One of three that lie over the starter.
        Thing Cover(string name, int line) => engine.Area(name, 940, 460, 260, 330).Says(Line(line));
    }

    /// <summary>Amber lamps, a wheel that turns, and steam.</summary>
    private Thing Running()
    {
        var running = engineRoom.Group("engine runs");
        running.Part(Level05Paintings.EngineRunning);
        var wheel = running.Part(Level05Paintings.Flywheel).Object;
        var turns = wheel.Add<Animator>();
        turns.Entry = "turns";
        turns.Clip("turns", 3).Looping().Spin(wheel, -360);
        Steam(running, 522, 486, 50, 10);
        return ((Thing)running).Hidden();
    }

    /// <param name="fuse">Gives the starter its current.</param>
    private ZoomShot CableBox(out Step fuse)
    {
        var box = ZoomShot(8, engineRoom.Area("cable box", 742, 566, 104, 140).Hidden(), Level05Paintings.CableBox);
        box.Opened.Calls(script.hiddenObjectOnOpenZS);
        box.Closed.Calls(script.hiddenObjectOncloseZS);
        var (prise, press) = (Sequence(10, box), Sequence(30, box));
        var torn = box.Part(Level05Paintings.CableTorn);
        var whole = box.Part(Level05Paintings.CableWhole).Hidden();
        var cable = box.Spot("torn cable", 330, 300, 480, 270).Hidden();
        box.Part(Level05Paintings.CableFuse);
        var dead = box.Area("fuse without current", 789, 551, 258, 198).Says(Line(92)).Hidden();
        var live = box.Area("fuse", 789, 551, 258, 198).Hidden();
        var lid = box.Part(Level05Paintings.CableLid);
        prise.Drop(LetterOpener, Level05Paintings.CableLid).Says(Line(9)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Vanish(lid))
            .Hides(lid).Shows(cable, dead).Started.Calls(script.hiddenplayanimation);

        var tools = BagSequence(cable);
        Action[] used = [script.slot1_drag, script.stabler, script.clay, script.sprayfire, script.cluegun];
        for (var tool = Drill; tool < SolderingIron; tool++)
        {
            var wrong = tools.Drop(tool);
            wrong.Started.Calls(used[tool]);
            wrong.Completed.Calls(Hub.ShowAlphaText, Line(60 + tool));
        }
        solder = tools.Drop(SolderingIron).Sounds(HouseSounds.Sparks).Plays(0.9f, clip => clip.Vanish(torn, 0.4f).Appear(whole, 0.4f)).Hides(cable, torn, dead).Shows(whole, live);
        solder.Started.Calls(script.hiddengamehintOnCompleted);
        solder.Completed.Calls(Hub.ShowAlphaText, Line(65));
        cable.Says(Line(10));
        script.hiddenObjectItemPlay = cable.Object.Require<HiddenObjectItemPlayAnimation>();

        fuse = press.Click(live).Sounds(HouseSounds.LampOn).Hides(live, box).ThenCloses();
        fuse.Started.Calls(script.EngineHint);
        return box;
    }

    private void ChargingPost()
    {
        var post = ZoomShot(9, engineRoom.Area("charging post", 1380, 548, 118, 230), Level05Paintings.ChargingPost);
        var charge = Sequence(9, post);
        var card = post.Part(Level05Paintings.ChargingPostCard).Hidden();
        var ball = post.Part(Level05Paintings.ChargingPostBall).Hidden();
        var insert = charge.Drop(Card, SKRectI.Create(160, 60, 400, 270)).Says(Line(13)).Sounds(HouseSounds.LockNotch);
        var open = post.Group("behind the flap");
        open.Object.Hide();
        cup = open.Over(Level05Paintings.ChargingPostBall).Hidden();
        var glows = charge.Drop(GlassBall, cup).Later().Says(Line(14));
        var glowing = post.Collectable(GlowingBall, Level05Paintings.ChargingPostGlowing).Hidden();
        glows.Sounds(HouseSounds.Sparks).Plays(1.5f, clip => clip.Appear(ball, until: 0.3f).Appear(glowing, 0.7f, 1.4f).Vanish(ball, 1.3f, 1.5f)).Shows(glowing);
        asleep = post.Area("no charge", 650, 350, 420, 420).Says(Line(15));
        var shut = post.Area("shut flap", 650, 350, 420, 420).Says(Line(13));
        var flap = post.Part(Level05Paintings.ChargingPostFlap);
        insert.Plays(0.8f, clip => clip.Appear(card, until: 0.3f).Vanish(flap, 0.3f)).Hides(flap, shut).Shows(card, open, engineRoom.Part(Level05Paintings.CardInThePost).Hidden()).Started.Calls(script.asscescard);
        InnerPanel(2, post.Area("plate", 150, 470, 430, 270), Level05Paintings.Velvet).Part(Level05Paintings.PlatePanelPlate);
    }

    private void Lamp()
    {
        var sky = engineRoom.Group("open roof");
        sky.Object.Hide();
        sky.Part(Level05Paintings.Sunshaft);
        var (folded, halfway) = (sky.Part(Level05Paintings.LampFolded), sky.Part(Level05Paintings.LampUnfolded).Hidden());
        var white = engineRoom.Area("canvas wall", 1150, 330, 188, 298).Says(Line(71));
        var shadows = engineRoom.Part(Level05Paintings.ShadowTheatre).Hidden();

        var leaning = engineRoom.Part(Level05Paintings.LadderUnderTheLamp).Hidden();
        var plays = sky.Area("lamp that plays", 1160, 100, 150, 236).Says(Line(80)).Hidden();
        var shines = sky.Part(Level05Paintings.LampLit).Hidden();

        var lamp = ZoomShot(5, sky.Area("signal lamp", 1160, 100, 150, 236), Level05Paintings.SignalLamp);
        var unlace = Sequence(5, lamp);
        var climb = Sequence(14, lamp, inOrder: true);
        var (ladder, slide, light) = (lamp.Part(Level05Paintings.SignalLampLadder).Hidden(), lamp.Part(Level05Paintings.SignalLampSlide).Hidden(), lamp.Part(Level05Paintings.SignalLampLit).Hidden());
        var free = lamp.Group("without its canvas");
        free.Object.Hide();
        var up = climb.Drop(Ladder, free.Over(Level05Paintings.SignalLampLadder)).Later().Says(Line(18)).Sounds(InterfaceSounds.WoodKnock).Plays(0.8f, clip => clip.Appear(ladder)).Shows(ladder, leaning);
        var theatre = climb.Drop(ShadowSlide, free.Spot("slot", 880, 430, 300, 240)).Says(Line(19)).SaysFirst(Line(18)).Sounds(HouseSounds.LampOn)
            .Plays(2, clip => clip.Appear(slide, until: 0.4f).Appear(light, 0.6f, 1.6f)).Hides(white, lamp, leaning).Shows(slide, light, shadows, shines, plays).ThenCloses(1);
        free.Area("lamp within reach", 0, 0, 1260, 860).Says(Line(19));
        up.Hides(free.Area("lamp too high", 0, 0, 1260, 860).Says(Line(18)));
        theatre.Started.Calls(script.CenterDoorClueView);
        theatre.Completed.Calls(Hub.ShowAlphaText, Line(49));
        var withoutCurrent = lamp.Group("without current");
        var arm = withoutCurrent.Area("folded arm", 0, 0, 1260, 860).Says(Line(17)).Hidden();
        script.LampUnfolds.Hides(folded, withoutCurrent).Shows(halfway);
        var canvas = lamp.Part(Level05Paintings.SignalLampCanvas);
        unlace.Drop(LetterOpener, Level05Paintings.SignalLampCanvas).Says(Line(16)).Sounds(HouseSounds.Cloth).Plays(1, clip => clip.Vanish(canvas)).Hides(canvas).Shows(arm, free);

        engineRoom.Area("winch that has done its work", 718, 200, 112, 186).Says(Line(79));
        var winch = ZoomShot(6, engineRoom.Area("roof winch", 718, 200, 112, 186), Level05Paintings.Winch);
        var crank = winch.Part(Level05Paintings.WinchCrank).Hidden();
        Sequence(2, winch).Drop(Crank, Level05Paintings.WinchCrank).Says(Line(5)).Refuses(Line(76), Lever).Sounds(ShipSounds.RoofOpens).Plays(2, clip => clip.Appear(crank, until: 0.3f).Turn(crank.Object, -360, 0.4f, 2))
            .Hides(winch).Shows(crank, sky, engineRoom.Part(Level05Paintings.CrankOnTheWinch).Hidden()).ThenCloses();
    }

    /// <summary>Light, propellers, doors: each switch lifts the guard of the next one.</summary>
    private void Switchboard()
    {
        var open = engineRoom.Part(Level05Paintings.SwitchboardOpen).Hidden();
        var allOn = engineRoom.Part(Level05Paintings.SwitchboardOn).Says(Line(81)).Hidden();
        var board = ZoomShot(15, engineRoom.Area("switchboard", 1352, 236, 118, 178).Hidden(), Level05Paintings.Switches);
        var flip = Sequence(15, board, inOrder: true);
        Painting[] on = [Level05Paintings.SwitchOn1, Level05Paintings.SwitchOn2, Level05Paintings.SwitchOn3];
        Painting[] off = [Level05Paintings.SwitchOff1, Level05Paintings.SwitchOff2, Level05Paintings.SwitchOff3];
        Thing?[] guards = [null, board.Part(Level05Paintings.SwitchGuard2).Says(Line(91)), board.Part(Level05Paintings.SwitchGuard3).Says(Line(91))];
        var steps = new List<Step>();
        for (var i = 0; i < on.Length; i++)
        {
            var (up, down) = (board.Part(on[i]).Hidden(), board.Part(off[i]));
            guards[i]?.Object.MoveToFront();
            var step = flip.Click(down).Sounds(HouseSounds.LampOn).Hides(down).Shows(up);
            if (i + 1 < on.Length && guards[i + 1] is { } next)
                step.Plays(0.6f, clip => clip.Vanish(next, 0.2f)).Hides(next);
            steps.Add(step);
        }
        steps[0].Says(Line(57));
        Confirms(steps[1], 3);
        doors = steps[2].Hides(board).Shows(allOn).ThenCloses();
        doors.Started.Calls(script.ShowTaskOneHasComplted);

        var flap = engineRoom.Area("flap of the switchboard", 1352, 236, 118, 178).Says(Line(22));
        Sequence(17, engineRoom.Group("course is set")).Automatic().Sounds(HouseSounds.LockOpens).Hides(flap).Shows(board, open);
    }
}
