using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The scrapyard and its shed: all that the car needs, most of it in something that wants to be opened.
public sealed partial class Level06Scene
{
    private Thing toShed = null!, search = null!;
    private Puzzle marbles = null!, dominoes = null!;

    // ---- among stacked cars

    private void Scrapyard()
    {
        Air(scrapyard, DesertSounds.Yard, 0.6f);
        LeadsOn(scrapyard.Way("back to the station", station, 222, 440, 128, 360), 0).Sounds(HouseSounds.Footstep2);
        TapDecoration(scrapyard.Part(Level06Paintings.HubcapString).Says("Pell_L6_HubcapString"), ShakeEffect.ShakeRotation, DesertSounds.Hubcaps);
        scrapyard.Area("hubcaps on the shed", 1776, 260, 44, 230).Says("Pell_L6_HubcapString");
        scrapyard.Area("oil drum", 1730, 756, 80, 124).Says("Pell_L6_OilDrum");
        scrapyard.Area("loose wheel", 1814, 790, 106, 110).Says("Pell_L6_LooseWheel");
        AtCoach();
        AtLimousine();

        var bathtub = ZoomShot(10, scrapyard.Area("bathtub", 345, 768, 232, 160), Level06Paintings.BathtubCloseUp);
        var lift = Sequence(7, bathtub);
        var brush = bathtub.Collectable(Brush, Level06Paintings.BathtubBrush).Hidden();
        var hubcap = bathtub.Part(Level06Paintings.BathtubHubcap);
        lift.Click(hubcap).Sounds(DesertSounds.Hubcaps).Plays(0.5f, clip => clip.Show(brush.Holder.Object).Vanish(hubcap)).Hides(hubcap).Shows(brush);

        var (pliers, roll, oil, key) = (scrapyard.Part(Level06Paintings.PliersInTheCab), scrapyard.Part(Level06Paintings.RollOnTheSeat),
            scrapyard.Part(Level06Paintings.OilOnTheShelf), scrapyard.Part(Level06Paintings.KeyOnTheScarecrow));
        ZoomShot(11, scrapyard.Area("crane cab", 352, 326, 174, 190), Level06Paintings.CraneCabCloseUp).Collectable(Pliers, Level06Paintings.CranePliers, uses: 3).Hides(pliers);
        ZoomShot(13, scrapyard.Area("car seat", 568, 630, 172, 140), Level06Paintings.CarSeatCloseUp).Collectable(ToolRoll, Level06Paintings.SeatToolRoll).Hides(roll);
        ZoomShot(14, scrapyard.Area("door shelf", 562, 306, 184, 146), Level06Paintings.DoorShelfCloseUp).Collectable(OilTin, Level06Paintings.ShelfOilTin).Hides(oil);

        var (cooled, wet) = (scrapyard.Part(Level06Paintings.CanisterInTheShade), scrapyard.Part(Level06Paintings.ClothInTheShade));
        var shade = ZoomShot(15, scrapyard.Area("shade", 1170, 750, 204, 186), Level06Paintings.ShadySpotCloseUp);
        var uncover = Sequence(2, shade);
        var canister = shade.Collectable(Canister, Level06Paintings.ShadeCanister).Hidden().Hides(cooled);
        var cloth = shade.Part(Level06Paintings.ShadeCloth);
        uncover.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.5f, clip => clip.Show(canister.Holder.Object).Vanish(cloth)).Hides(cloth, wet).Shows(canister);

        var scarecrow = ZoomShot(16, scrapyard.Area("scarecrow", 866, 348, 120, 146), Level06Paintings.ScarecrowCloseUp);
        scarecrow.Area("hat with a feather", 250, 20, 760, 250).Says("Pell_L6_HatFeather");
        scarecrow.Collectable(ShedKey, Level06Paintings.ScarecrowKey).Hides(key).Taken.Calls(Hub.ShowAlphaText, Line(34));
        scrapyard.Collectable(MarbleBox, Level06Paintings.MarbleBox);
        Containers();

        var open = scrapyard.Part(Level06Paintings.ShedOpen).Hidden();
        toShed = LeadsOn(scrapyard.Way("into the shed", shed, 1480, 400, 200, 400), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var door = ZoomShot(17, scrapyard.Area("shed door", 1480, 400, 200, 400), Level06Paintings.ShedDoorCloseUp);
        door.Area("cloth", 964, 160, 190, 290).Says("Pell_L6_PolishingCloth");
        Sequence(11, door).Drop(ShedKey, SKRectI.Create(440, 330, 380, 480)).Says(Line(19)).Sounds(HouseSounds.LockOpens).Hides(door).Shows(open, toShed).ThenCloses();
    }

    // ---- things of the bar with something in them

    private void Containers()
    {
        Opens(0, Canister, 12, Water, Level06Paintings.PanelCanister, Level06Paintings.PanelWater, 18);
        Opens(1, OilTin, 15, Oil, Level06Paintings.PanelOilTin, Level06Paintings.PanelOil, 17);
        Opens(2, ToolRoll, 17, Spanner, Level06Paintings.PanelRoll, Level06Paintings.PanelSpanner, 16, Level06Paintings.PanelRollOpen);

        var box = Container(3, MarbleBox, Level06Paintings.Velvet);
        var rise = Sequence(13, box);
        box.Part(Level06Paintings.PanelBox);
        var wrench = Empties(MarbleBox, box.Collectable(Wrench, Level06Paintings.PanelWrench, uses: 2).Hidden());
        var lid = box.Part(Level06Paintings.PanelLid);
        var asFound = box.Part(Level06Paintings.PanelLidAsFound);
        var play = box.Area("marbles", 250, 50, 760, 760);
        rise.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.7f, clip => clip.Show(wrench.Holder.Object).Vanish(lid)).Hides(lid, asFound).Shows(wrench);
        marbles = Puzzle(1, play, Level06Paintings.Velvet, new MarblesHome()).Tips("Pell_L6_Hint_Marbles", "Pell_L6_Hint_Marbles_2", TipPages.Marbles).AsFound(asFound);
        marbles.Manager.OnPuzzleCompleted.Calls(script.BG2Puzzle1HasCompleted);
        marbles.Says(marbles.Object.GetBelow<MarbleWheel>(includeHidden: true)!.SentBack, "Pell_L6_WrongCup");
        marbles.Manager.OnPuzzleHint.Calls(script.BG2PuzzleHintChange);
        script.PuzzleImages = [.. MarblesHome.Tips.Select(picture => AddTip(marbles.Manager.PaidHintPanel!, picture))];
        script.Puzzle1hasCompleted.Hides(play);

        var purse = Container(4, Purse, Level06Paintings.Velvet);
        var unclasp = Sequence(18, purse);
        var inside = purse.Part(Level06Paintings.PanelPurseOpen).Hidden();
        var coin = Empties(Purse, purse.Collectable(Coin, Level06Paintings.PanelCoin).Hidden());
        var shut = purse.Part(Level06Paintings.PanelPurse);
        unclasp.Click(shut).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Vanish(shut).Appear(inside).Show(coin.Holder.Object)).Hides(shut).Shows(inside, coin);
    }

    /// <summary>One of several pictures on the same page. The level's script shows them in turn.</summary>
    private SceneObject AddTip(SceneObject page, Painting picture)
    {
        var image = page.Thing(Use(picture)).At(Side.Top, 0, 32, TipPage.Width, TipPage.Height).Object;
        image.Hide();
        return image;
    }

    /// <summary>Something tight that the pliers open.</summary>
    /// <param name="around">What is seen round the content, if that isn't the thing itself.</param>
    private void Opens(int id, int container, int sequence, int content, Painting shut, Painting inside, int line, Painting? around = null)
    {
        var panel = Container(id, container, Level06Paintings.Velvet);
        var open = Sequence(sequence, panel);
        var spread = around is null ? null : panel.Part(around).Hidden();
        var piece = Empties(container, panel.Collectable(content, inside).Hidden());
        var closed = panel.Part(shut);
        var step = open.Drop(Pliers, shut.Area).Says(Line(line)).Sounds(HouseSounds.GearTurns).Hides(closed).Shows(piece);
        if (spread is not null)
            step.Shows(spread);
    }

    private void AtLimousine()
    {
        var onWheels = scrapyard.Group("limousine on its wheels");
        onWheels.Part(Level06Paintings.Limousine);
        var (bare, jackedUp) = (onWheels.Part(Level06Paintings.LimousineBareHub).Hidden(), onWheels.Part(Level06Paintings.LimousineJacked).Hidden());
        var onBricks = scrapyard.Part(Level06Paintings.LimousineOnBricks).Hidden();
        var limousine = ZoomShot(12, scrapyard.Area("limousine", 780, 640, 390, 186), Level06Paintings.LimousineCloseUp).Stays();     // the jack is still in it
        var strip = Sequence(9, limousine, inOrder: true);
        var (sill, hub) = (SKRectI.Create(800, 560, 380, 270), SKRectI.Create(230, 290, 480, 480));
        var body = limousine.Framed("beside the car").Group("car");
        body.Part(Level06Paintings.LimousineBody);
        var wheel = body.Collectable(Wheel, Level06Paintings.LimousineWheel).Hidden();
        var tight = body.Part(Level06Paintings.LimousineWheelOn);
        var jack = limousine.Part(Level06Paintings.LimousineJack).Hidden();
        var handle = limousine.Part(Level06Paintings.LimousineHandle).Hidden();
        var free = limousine.Area("jack to take", 840, 620, 340, 200).Hidden();
        wheel.Shows(free, bare);
        strip.Drop(Jack, sill).Says(Line(20)).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(jack)).Shows(jack, jackedUp);
        strip.Drop(JackHandle, sill).Says(Line(7)).Sounds(HouseSounds.GearTurns).Plays(1.5f, clip => Lifts(clip, body, jack, handle)).Shows(handle);
        strip.Drop(Wrench, hub).Says(Line(21)).Sounds(HouseSounds.GearTurns).Hides(tight).Shows(wheel);
        strip.Click(free).Sounds(DesertSounds.Sigh).Plays(1.2f, clip => LetsDown(clip, body, jack, handle)).Hides(onWheels, jack, handle, free).Shows(onBricks).Started
            .Calls(script.BG2TwoObjectsHaveCollectedAgain).Calls(script.BG2TyreAndotherObjectsHaveCollected).Calls(Hub.ShowAlphaText, Line(22));
        wheel.Taken.Calls(script.BG2TyreAndotherObjectsHaveCollected);
    }

    private void AtCoach()
    {
        scrapyard.Area("coach", 1016, 296, 386, 274).Says("Pell_L6_Coach");
        scrapyard.Area("suitcases", 1110, 250, 150, 46).Says("Pell_L6_Coach");
        var hold = scrapyard.Part(Level06Paintings.OpenHold).Hidden();
        var coach = ZoomShot(18, scrapyard.Area("old coach", 1016, 290, 386, 280), Level06Paintings.OldCoachCloseUp);
        var open = Sequence(8, coach);
        search = coach.Part(Level06Paintings.CoachLens).Hidden();
        var flap = coach.Part(Level06Paintings.CoachFlap);
        open.Click(flap).Sounds(HouseSounds.DoorOpen).Plays(0.6f, clip => clip.Vanish(flap).Appear(search)).Hides(flap).Shows(search);

        var luggage = Search(1, "BG2HiddenGameHasCompleted", search, Level06Paintings.LostProperty);
        foreach (var group in Enumerable.Range(0, LostProperty.Wanted.Count).Chunk(5))
            luggage.Group([.. group.Select(i => (Level06Paintings.LostThings[i], Level06Paintings.LostIcons[i], $"{LostProperty.Wanted[i].Marker}HasCollectedHidden"))]);
        luggage.Completed.Calls(script.BG2HiddenGameHasCompleted);
        script.hiddengamemanager = luggage.Manager;
        script.HiddenGameCompletedState.Hides(coach, search).Shows(hold);
    }

    // ---- under a roof with a hundred nail holes

    private void Shed()
    {
        Air(shed, AirSounds.Hum, 0.3f);
        LeadsOn(shed.Way("out into the sun", scrapyard, 1546, 300, 170, 540), 0).Sounds(HouseSounds.Footstep2);
        TapDecoration(shed.Part(Level06Paintings.Teapot).Says("Pell_L6_Teapot"), ShakeEffect.Shakeposition, HouseSounds.GlassClink);
        Dust(shed, 300, 360, 1100, 500);
        shed.Area("two hoses", 380, 320, 180, 146).Says("Pell_L6_Hoses");
        shed.Area("one hose", 1292, 320, 72, 146).Says("Pell_L6_Hoses");
        shed.Area("toolbox", 346, 576, 86, 76).Says("Pell_L6_Toolbox");
        shed.Area("hammer and clamp", 496, 585, 144, 66).Says("Pell_L6_Hammer");
        shed.Area("outline on the wall", 566, 462, 36, 108).Says("Pell_L6_Outline");
        shed.Area("calendar", 836, 380, 90, 130).Says("Pell_L6_Calendar");
        shed.Area("lathe", 1250, 590, 250, 240).Says("Pell_L6_Lathe");
        var (curled, trophy) = (shed.Part(Level06Paintings.JackBelowTheBench), shed.Part(Level06Paintings.NozzleOnTheWall));
        ZoomShot(19, shed.Area("bench", 286, 676, 236, 184), Level06Paintings.UnderTheBenchCloseUp).Collectable(Jack, Level06Paintings.BenchJack).Hides(curled);
        ZoomShot(20, shed.Area("hose wall", 606, 310, 226, 140), Level06Paintings.HoseWallCloseUp).Collectable(Nozzle, Level06Paintings.HosesNozzle).Hides(trophy);

        var emptied = shed.Group("open cupboard");
        emptied.Object.Hide();
        emptied.Part(Level06Paintings.CupboardOpen);
        var handleInside = emptied.Part(Level06Paintings.HandleInTheCupboard);
        var cupboard = ZoomShot(21, shed.Area("domino cupboard", 950, 352, 250, 430), Level06Paintings.DominoCupboardCloseUp);
        cupboard.Opened.Calls(script.SeeCupboard);
        var open = Sequence(14, cupboard);
        var shelves = cupboard.Area("shelves", 160, 120, 940, 700).Says("Pell_L6_Shelves").Hidden();
        var handle = cupboard.Collectable(JackHandle, Level06Paintings.CupboardHandle).Hidden().Hides(handleInside);
        var door = cupboard.Part(Level06Paintings.CupboardDoor);
        var square = cupboard.Area("domino frame", 270, 110, 820, 700);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(handle.Holder.Object).Vanish(door)).Hides(door).Shows(handle, emptied, shelves);
        dominoes = Puzzle(2, square, CupboardDominoes.Ground, new CupboardDominoes())
            .Tips("Pell_L6_Hint_Dominoes", "Pell_L6_Hint_Dominoes_2", TipPages.Dominoes, TipPages.FirstDominoes).AgainstTheClock(seconds: 180, script.AskedForChallenge);
        dominoes.Manager.OnPuzzleChallengeAccepted.Calls(script.TryDominoesInTime);
        dominoes.Manager.OnPuzzleCompleted.Calls(script.BG3Puzzle2HasCompleted);
        script.challange = dominoes.Limits;
        script.Puzzle2hasCompleted.Hides(square);
    }
}
