using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level08.Boards;
using BrindleCove.Content.Pell1.Level08.CloseUps;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The tunnel: a shed full of spares, a gate with a rope, and a garden motor that wants to pull.
public sealed partial class Level08Scene
{
    private Thing tiles = null!, search = null!, ropeFar = null!, ropeNear = null!;
    private Puzzle suitcase = null!;

    /// <summary>Covers the motor's keyhole until a rope leads to the bed.</summary>
    private Place nothingToPull = null!;

    private void Tunnel()
    {
        Air(tunnel, GardenSounds.Morning, 0.6f);
        tunnel.Area("iron sheet", 1690, 570, 120, 232).Says("Pell_L8_IronSheet");
        foreach (var (x, y, width) in new[] { (844, 896, 330), (310, 974, 230), (1280, 980, 276) })
            tunnel.Area($"puddle at {x}", x, y, width, 60).Sounds(HouseSounds.WaterDrop).Says("Pell_L8_WetPuddle");
        tunnel.Area("peach stones", 860, 824, 160, 66).Says(Line(4));
        TapDecoration(tunnel.Part(Level08Paintings.Lantern).Says("Pell_L8_Lantern", "Pell_L8_Lantern_2").Refuses("Pell_L8_LanternBurns", Matches), ShakeEffect.ShakeRotation, HouseSounds.GlassClink);
        TapDecoration(tunnel.Part(Level08Paintings.Bucket).Says("Pell_L8_Bucket"), ShakeEffect.ShakeRotation, HouseSounds.WaterDrop);
        var inHouse = tunnel.Part(Level08Paintings.KeyInBirdHouse);
        var house = ZoomShot(0, tunnel.Area("bird house", 1552, 300, 132, 156), Level08Paintings.BirdHouseCloseUp);
        house.Area("small bed", 250, 200, 260, 170).Says("Pell_L8_SmallBed");
        house.Area("picture of the sea", 784, 200, 212, 142).Says("Pell_L8_SmallPicture");
        house.Collectable(ShedKey, Level08Paintings.BirdKey).Hides(inHouse);

        tunnel.Part(Level08Paintings.Apron);
        var (pincers, rags) = (tunnel.Part(Level08Paintings.PincersInApron), tunnel.Part(Level08Paintings.RagsInApron));
        var apron = ZoomShot(1, tunnel.Area("apron", 1246, 492, 110, 174).AlsoTouchedAt(SKRectI.Create(1246, 440, 76, 52)), Level08Paintings.GardenApronCloseUp);
        apron.Collectable(Pincers, Level08Paintings.ApronPincers, uses: 3).Hides(pincers);
        apron.Collectable(Rags, Level08Paintings.ApronRags).Hides(rags);
        Suitcase();
        Shed();
        GreaseGunPanel();
        TunnelWall();
        RopePanel();
        TeapotPanel();
        Motor();
        CutVine();
        TeaLift();
    }

    private void Suitcase()
    {
        var emptied = tunnel.Part(Level08Paintings.SuitcaseOpen).Hidden();
        var view = ZoomShot(2, tunnel.Area("suitcase", 560, 796, 204, 100), Level08Paintings.SuitcaseCloseUp);
        var open = Sequence(2, view);
        view.Area("label", 810, 130, 220, 110).Says("Pell_L8_CaseLabel");
        var key = view.Collectable(MotorKey, Level08Paintings.CaseKey).Hidden();
        var hammer = view.Collectable(Hammer, Level08Paintings.CaseHammer).Hidden();
        var shut = view.Framed("lid");
        var lid = shut.Part(Level08Paintings.CaseLid);
        tiles = shut.Area("tiles", SKRectI.Create(390, 130, 480, 570));
        open.Automatic().Sounds(InterfaceSounds.BrassLatch).Plays(0.8f, clip => clip.Show(key.Holder.Object).Show(hammer.Holder.Object)
            .Move(lid.Object, lid.Object.Box!.Offset + new Vector2(0, 880), 0.1f, ease: Ease.InQuad)).Hides(lid).Shows(key, hammer, emptied);
        suitcase = Puzzle(1, tiles, Level08Paintings.SuitcaseCloseUp, new GearBoard()).Tips("Pell_L8_Hint_Case", "Pell_L8_Hint_Case_2", GardenTips.Gear, GardenTips.FirstAcross);
        suitcase.Says(suitcase.Manager.OnPuzzleOpened, "Pell_L8_How_Case").Manager.OnPuzzleCompleted.Calls(script.Bg1SuitCase1stPuzzleCompleted);
        script.puzzle1Trigger = tiles.Object;
    }

    /// <summary>The search hands over what the motor lacks.</summary>
    private void Shed()
    {
        Gift(Spanner, uses: 2);
        Gift(GreaseGun);
        Gift(FrontWheel);
        Gift(ExhaustPipe);
        var ajar = tunnel.Part(Level08Paintings.ShedOpen).Hidden();
        tunnel.Area("searched shed", 1374, 430, 164, 362).Says("Pell_L8_Shed");
        var shed = ZoomShot(3, tunnel.Area("shed", 1374, 430, 164, 362), Level08Paintings.ShedDoorCloseUp);
        var unlock = Sequence(0, shed);
        search = shed.Area("bench", 170, 60, 920, 740).Hidden();
        var door = shed.Framed("door").Part(Level08Paintings.ShedDoor);
        unlock.Drop(ShedKey, SKRectI.Create(760, 340, 340, 380)).Says(Line(5)).Sounds(HouseSounds.LockOpens)
            .Plays(0.9f, clip => clip.Move(door.Object, door.Object.Box!.Offset + new Vector2(-1130, 0), 0.3f, ease: Ease.InQuad)).Hides(door).Shows(search, ajar);
        var finds = Search(1, "Pell_L8_HG_Done", search, Level08Paintings.ShedBench);
        finds.Group(Finds(0, LevelManager_8.FirstFinds));
        finds.Group(Finds(6, LevelManager_8.SecondFinds));
        finds.Completed.Calls(script.AddAllobejctintheinventory).Calls(Hub.ShowAlphaText, "Pell_L8_Spares");
        (script.hiddenGameManager, script.hiddenObjectBtn, script.hiddenObjectBgTriggerBtn) = (finds.Manager, search.Object, shed.Trigger.Object);
    }

    private static (Painting, Painting, string)[] Finds(int first, string[] markers) =>
        [.. markers.Select((marker, i) => (Level08Paintings.Spares[first + i], Level08Paintings.SpareIcons[first + i], marker))];

    private void GreaseGunPanel()
    {
        var panel = Container(2, GreaseGun, Level08Paintings.Velvet);
        var unscrew = Sequence(7, panel);
        var gun = panel.Part(Level08Paintings.PanelGun);
        var ready = Empties(GreaseGun, panel.Collectable(Grease, Level08Paintings.PanelGun).Hidden());
        var cap = panel.Part(Level08Paintings.PanelCap);
        unscrew.Drop(Spanner, Level08Paintings.PanelCap).Says(Line(19)).Sounds(HouseSounds.GearTurns).Plays(0.7f, clip => clip.Spin(cap.Object, -200, until: 0.5f).Vanish(cap, 0.3f)).Hides(cap, gun).Shows(ready);
    }

    /// <summary>Chalk drawings, and a gate that a teapot keeps open. On its back hangs a rope.</summary>
    private void TunnelWall()
    {
        var (openFar, shutFar, potFar) = (tunnel.Part(Level08Paintings.GateOpen), tunnel.Part(Level08Paintings.GateShut).Hidden(), tunnel.Part(Level08Paintings.TeapotAtGate));
        var gate = tunnel.Area("gate", 842, 336, 112, 484).AlsoTouchedAt(SKRectI.Create(366, 420, 154, 200));
        var wall = ZoomShot(6, gate, Level08Paintings.TunnelWallCloseUp).Stays();
        shutFar.Clicked.Calls(gate.Button!.Press);
        wall.Opened.Calls(script.Bg1SolvingClueviewed);
        wall.Area("drawings", CloseUps.TunnelWall.Drawings).Says(Line(7));
        var shut = Sequence(1, wall);
        var (open, end, endFar) = (wall.Part(Level08Paintings.WallGateOpen), wall.Part(Level08Paintings.WallRopeEnd), tunnel.Part(Level08Paintings.RopeEndAtGate));
        var blocked = wall.Area("blocked gate", 866, 0, 394, 860).Says(Line(6));
        var leaf = wall.Area("gate leaf", 866, 0, 394, 860).Hidden();
        var shutGate = wall.Part(Level08Paintings.WallGateShut).Hidden();
        var rope = wall.Collectable(Rope, Level08Paintings.WallRope).Hidden();
        wall.Collectable(Teapot, Level08Paintings.WallTeapot).Hides(blocked, potFar).Shows(leaf).Taken.Calls(Hub.ShowAlphaText, "Pell_L8_GateFree");
        shut.Click(leaf).Sounds(HouseSounds.DoorShut).Plays(0.6f, clip => clip.Appear(shutGate, until: 0.4f).Appear(rope, until: 0.4f)).Hides(leaf).Started.Calls(script.CloseTunnel);
        rope.Taken.Calls(script.OpenTunnel).Calls(Hub.ShowAlphaText, "Pell_L8_GateSwings");
        script.GateShuts.Hides(open, openFar, end, endFar, toCourt).Shows(shutGate, shutFar, rope);
        script.GateOpens.Hides(shutGate, shutFar, end, endFar).Shows(open, openFar, toCourt);
    }

    private void RopePanel()
    {
        var panel = Container(0, Rope, Level08Paintings.Velvet);
        var knot = Sequence(10, panel);
        var loose = panel.Part(Level08Paintings.PanelRope);
        var hooked = Empties(Rope, panel.Collectable(HookedRope, Level08Paintings.PanelHookedRope).Hidden());
        knot.Drop(IronHook, Level08Paintings.PanelRope).Says(Line(28)).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Vanish(loose)).Hides(loose).Shows(hooked);
        hooked.Taken.Calls(script.BikeAndStatueMove);
    }

    /// <summary>First something rattles in it, later it smokes.</summary>
    private void TeapotPanel()
    {
        var panel = Container(1, Teapot, Level08Paintings.Velvet);
        var fill = Sequence(5, panel, inOrder: true);
        var whole = panel.Group("pot");
        whole.Part(Level08Paintings.PanelPot);
        var (ball, rags) = (whole.Part(Level08Paintings.PanelBall).Hidden(), whole.Part(Level08Paintings.PanelRags).Hidden());
        var plug = panel.Collectable(SparkPlug, Level08Paintings.PanelPlug).Hidden();
        var smoke = panel.Part(Level08Paintings.PanelSmoke).Hidden();
        var (lid, beside) = (panel.Part(Level08Paintings.PanelLid), panel.Part(Level08Paintings.PanelLidBeside).Hidden());
        var putBack = panel.Area("lid to put back", Level08Paintings.PanelLidBeside.Area).Hidden();
        var smoker = Empties(Teapot, panel.Collectable(Smoker, Level08Paintings.PanelSmoker).Hidden());
        fill.Drop(Pincers, Panels.BarPanels.Mouth).Says(Line(15)).Refuses("Pell_L8_Dent", Hammer).Refuses("Pell_L8_GreasedLid", GreaseGun, Grease).Sounds(GardenSounds.Squeak).Plays(0.6f, clip => clip.Vanish(lid, 0.2f).Appear(beside, 0.2f)).Hides(lid).Shows(plug, beside);
        fill.Drop(HornBall, Panels.BarPanels.Stump).Says(Line(16)).Sounds(HouseSounds.Cloth).Plays(0.4f, clip => clip.Appear(ball)).Shows(ball);
        fill.Drop(Rags, Panels.BarPanels.Mouth).Says(Line(17)).SaysFirst(Line(16)).Sounds(HouseSounds.Cloth).Plays(0.4f, clip => clip.Appear(rags)).Shows(rags, putBack);
        fill.Click(putBack).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Vanish(beside, until: 0.3f).Appear(lid, 0.3f)).Hides(putBack, beside, rags).Shows(lid);
        fill.Drop(Matches, Panels.BarPanels.Spout).Says(Line(18)).SaysFirst(Line(17)).Sounds(HouseSounds.Sparks).Plays(1.4f, clip => clip.Appear(smoke, 0.3f, 1))
            .Hides(whole, lid, smoke).Shows(smoker);
        NotTogether(Teapot, HornBall, Line(16));
    }

    private void CutVine()
    {
        var (whole, rest) = (tunnel.Part(Level08Paintings.WildVine), tunnel.Part(Level08Paintings.VineCut).Hidden());
        var vine = ZoomShot(7, tunnel.Area("wild vine", 560, 110, 320, 190).AlsoTouchedAt(SKRectI.Create(596, 300, 96, 130)), Level08Paintings.WildVineCloseUp);
        var cut = Sequence(30, vine);
        var coil = vine.Collectable(Vine, Level08Paintings.VineCoil).Hidden();
        var stem = vine.Part(Level08Paintings.VineStem);
        cut.Drop(Shears, Level08Paintings.VineStem).Says("Pell_L8_Vine").Refuses(Line(8), Pincers).Refuses("Pell_L8_VineKnife", CheeseKnife).Sounds(GardenSounds.Snip).Plays(0.8f, clip => clip.Vanish(stem, 0.2f)).Hides(stem, whole).Shows(coil, rest);
    }

    private void Motor()
    {
        var (wheelFar, pipeFar) = (tunnel.Part(Level08Paintings.MotorWheel).Hidden(), tunnel.Part(Level08Paintings.MotorExhaust).Hidden());
        ropeFar = tunnel.Part(Level08Paintings.RopeFromMotor).Hidden();
        var coverFar = tunnel.Part(Level08Paintings.MotorTarpaulin);
        var view = ZoomShot(5, tunnel.Area("motor", 214, 600, 344, 226), Level08Paintings.GardenMotorNearCloseUp).Stays();
        var machine = view.Framed("machine");
        var steps = Sequence(3, machine.Group("steps of the motor"), inOrder: true);
        machine.Area("engine", GardenMotorNear.At(new(440, 350, 680, 545))).Says("Pell_L8_Engine");
        machine.Area("saddle", GardenMotorNear.At(new(590, 200, 790, 290))).Says("Pell_L8_Saddle");
        machine.Area("handlebars", GardenMotorNear.At(new(160, 90, 350, 240))).Says("Pell_L8_Handlebars");
        ropeNear = machine.Part(Level08Paintings.NearRope).Says("Pell_L8_RopeToBed").Hidden();
        var (wheel, pipe, chain, plug, key) = (machine.Part(Level08Paintings.NearWheel).Hidden(), machine.Part(Level08Paintings.NearExhaust).Hidden(),
            machine.Part(Level08Paintings.NearChain).Hidden(), machine.Part(Level08Paintings.NearPlug).Hidden(), machine.Part(Level08Paintings.NearKey).Hidden());
        var (drill, hook) = (machine.Part(Level08Paintings.NearLeverDrill), machine.Part(Level08Paintings.NearLeverHook).Hidden());
        var wedge = machine.Part(Level08Paintings.NearWedge);
        machine.Area("signs", GardenMotorNear.At(new(840, 290, 990, 500))).Says("Pell_L8_WhatItDoes");
        var pull = machine.Area("lever", GardenMotorNear.At(new(840, 290, 990, 500))).Hidden();
        var (fork, exhaust, links, socket, keyhole) = (Hole("fork", Things.GardenMotor.Fork), Hole("exhaust", Things.GardenMotor.Exhaust), Hole("chain", Things.GardenMotor.Chain), Hole("socket", Things.GardenMotor.Plug), Hole("keyhole", Things.GardenMotor.Key));
        var (noWheel, noPipe, dry, noPlug) = (Lacks("empty fork", Things.GardenMotor.Fork, 9), Lacks("no exhaust", Things.GardenMotor.Exhaust, 10), Lacks("dry chain", Things.GardenMotor.Chain, 11), Lacks("no plug", Things.GardenMotor.Plug, 12));
        dry.Refuses("Pell_L8_TightGun", GreaseGun);
        var stays = machine.Over(Level08Paintings.NearWedge).Says("Pell_L8_WedgeHolds");
        var kick = machine.Over(Level08Paintings.NearWedge).Hidden();
        machine.Area("keyhole without a key", GardenMotorNear.At(Things.GardenMotor.Key)).Says("Pell_L8_KeyLast");
        nothingToPull = view.Group("nothing to pull");
        var ready = nothingToPull.Area("shut keyhole", GardenMotorNear.At(Things.GardenMotor.Key)).Says(Line(13)).Hidden();
        var ball = view.Collectable(HornBall, Level08Paintings.NearBall).Hidden();
        var cover = view.Framed("tarpaulin").Part(Level08Paintings.NearTarpaulin);

        steps.Click(cover).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Show(ball.Holder.Object).Move(cover.Object, cover.Object.Box!.Offset + new Vector2(-200, -640), ease: Ease.InQuad).Vanish(cover, 0.6f))
            .Hides(cover, coverFar).Shows(ball);
        ball.Shows(fork);
        steps.Drop(FrontWheel, fork).Says(Line(9)).SaysFirst("Pell_L8_BallInFork").Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(wheel)).Hides(fork, noWheel).Shows(wheel, wheelFar, exhaust);
        steps.Drop(ExhaustPipe, exhaust).Says(Line(10)).SaysFirst("Pell_L8_WheelFirst").Sounds(HouseSounds.LockNotch).Plays(0.6f, clip => clip.Appear(pipe)).Hides(exhaust, noPipe).Shows(pipe, pipeFar, links)
            .Started.Calls(script.BikeSlincerAnimCompleteAfter);
        steps.Drop(Grease, links).Later().Says(Line(11)).SaysFirst("Pell_L8_GreaseLater").Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(chain)).Hides(links, dry).Shows(chain, kick)
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L8_Wedge");
        steps.Click(kick).Says("Pell_L8_Wedge").Sounds(InterfaceSounds.WoodKnock).Plays(0.8f, clip => clip.Move(wedge.Object, wedge.Object.Box!.Offset + new Vector2(-330, -120), ease: Ease.OutQuad).Vanish(wedge, 0.6f)).Hides(wedge, kick, stays).Shows(socket);
        steps.Drop(SparkPlug, socket).Says(Line(12)).SaysFirst("Pell_L8_PlugLast").Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(plug)).Hides(socket, noPlug).Shows(plug, pull)
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L8_Signs");
        steps.Click(pull).Says("Pell_L8_Signs").Sounds(HouseSounds.LockNotch).Hides(pull, drill).Shows(hook, keyhole, ready).Completed.Calls(Hub.ShowAlphaText, "Pell_L8_Hook");
        var starts = machine.Object.Box!.Offset;
        steps.Drop(MotorKey, keyhole).Later().Says(Line(14)).SaysFirst("Pell_L8_KeyEarly").Sounds(GardenSounds.MotorCoughs).Hides(view).Shows(key).ThenCloses(0.1f)
            .Plays(2.2f, clip =>
            {
                clip.Appear(key, until: 0.2f);
                for (var shake = 0; shake < 16; shake++)
                    clip.Move(machine.Object, starts + new Vector2(shake % 2 * 5, shake % 3 * 3), 0.3f + shake * 0.11f, 0.4f + shake * 0.11f);
                clip.Move(machine.Object, starts, 2.1f, 2.2f);
            }).Completed.Calls(script.BikeKeyDragToStatueMoving);

        Sequence(28, tunnel.Group("rope runs")).Automatic().Sounds(GardenSounds.MotorPulls)
            .Plays(2.4f, clip => clip.Move(ropeFar.Object, ropeFar.Object.Box!.Offset + new Vector2(0, 9), 0.2f, 0.4f).Move(ropeFar.Object, ropeFar.Object.Box!.Offset, 0.4f, 0.6f).At(2.1f, Hub.ChangeToBG, court.Index));

        Thing Lacks(string name, SKRect place, int line) => machine.Area(name, GardenMotorNear.At(place)).Says(Line(line));

        Thing Hole(string name, SKRect place) => machine.Spot(name, GardenMotorNear.At(place)).Hidden();
    }
}
