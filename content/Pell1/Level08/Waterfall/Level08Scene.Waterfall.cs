using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level08.Boards;
using BrindleCove.Engine;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The waterfall: a hungry rat, a cabinet of colours, water that steps aside, and a weaver's bench.
public sealed partial class Level08Scene
{
    private Puzzle plates = null!;
    private Solving colours = null!, channels = null!, weaving = null!;

    private void Waterfall()
    {
        Air(waterfall, GardenSounds.Fall, 0.7f);
        IsThereFirst(waterfall, Level08Paintings.MonkeyOnRock);
        var cool = waterfall.Part(Level08Paintings.CheeseInSpring);
        ZoomShot(26, waterfall.Area("spring", 232, 766, 190, 100), Level08Paintings.ColdSpringCloseUp).Collectable(Cheese, Level08Paintings.SpringCheese).Hides(cool);
        waterfall.Area("empty hammock", 430, 506, 236, 130).Says("Pell_L8_Hammock");
        var drawing = waterfall.Part(Level08Paintings.PatternInHammock);
        var hammock = ZoomShot(27, waterfall.Area("hammock", 430, 506, 236, 130), Level08Paintings.RedHammockCloseUp);
        hammock.Opened.Calls(script.IsclueViewedInBamboo);
        hammock.Collectable(Pattern, Level08Paintings.HammockPattern).Hides(drawing).Taken.Calls(script.PatternIsTaken);
        var pattern = InnerPanel(6, Pattern, Level08Paintings.Velvet);
        pattern.Part(Level08Paintings.PanelPattern);
        pattern.Opened.Calls(script.IsclueViewedInBamboo);
        Chest();
        Rat();
        Cabinet();
        Sluice();
        Bamboo();
        WeaversBench();
    }

    private void Chest()
    {
        var opened = waterfall.Part(Level08Paintings.ChestOpen).Hidden();
        var chest = ZoomShot(28, waterfall.Area("picnic chest", 698, 752, 190, 100), Level08Paintings.PicnicChestCloseUp);
        var open = Sequence(22, chest);
        chest.Area("bread", 810, 490, 190, 180).Says("Pell_L8_Picnic");
        chest.Area("cup", 250, 500, 170, 160).Says("Pell_L8_Picnic");
        var knife = chest.Collectable(CheeseKnife, Level08Paintings.ChestKnife).Hidden();
        var shut = chest.Framed("lid");
        var lid = shut.Group("lid with its plates");
        lid.Part(Level08Paintings.ChestLid);
        script.platesInOrder = lid.Part(Level08Paintings.ChestPlates).Hidden().Object;
        var strapped = shut.Area("plates", CloseUps.PicnicChest.Plates);
        open.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(1.7f, clip => clip.Show(knife.Holder.Object).Move(lid.Object, lid.Object.Box!.Offset + new Vector2(0, 880), 1, ease: Ease.InQuad)).Hides(lid).Shows(knife, opened);
        plates = Puzzle(2, strapped, Level08Paintings.PicnicChestCloseUp, new PicnicPlates()).Tips("Pell_L8_Hint_Plates", "Pell_L8_Hint_Plates_2", GardenTips.Branch, GardenTips.Upright);
        plates.Says(plates.Manager.OnPuzzleOpened, "Pell_L8_How_Plates").Manager.OnPuzzleCompleted.Calls(script.Bg4PuzzleCompleted);
        script.puzzleBg4TriggerBtn = strapped.Object;
    }

    /// <summary>He is polite, but he doesn't get up for nothing.</summary>
    private void Rat()
    {
        var panel = Container(5, Cheese, Level08Paintings.Velvet);
        var cut = Sequence(25, panel);
        var rest = panel.Part(Level08Paintings.PanelCutCheese).Hidden();
        var whole = panel.Part(Level08Paintings.PanelCheese);
        var slice = Empties(Cheese, panel.Collectable(CheeseSlice, Level08Paintings.PanelSlice).Hidden());
        cut.Drop(CheeseKnife, Level08Paintings.PanelCheese).Says(Line(48)).Sounds(GardenSounds.Snip).Plays(0.7f, clip => clip.Vanish(whole, 0.2f).Appear(rest, 0.2f)).Hides(whole).Shows(rest, slice).Completed.Calls(Hub.ShowAlphaText, "Pell_L8_KnifeStays");
        NotTogether(Cheese, CheeseKnife, Line(48));

        var prints = waterfall.Part(Level08Paintings.LeavesOnSlate).Hidden();
        var slate = ZoomShot(29, waterfall.Area("slate", 1120, 692, 178, 76).Hidden(), Level08Paintings.ClaySlateCloseUp);
        slate.Greets(Line(53)).Opened.Calls(script.IsclueViewedInColor);
        var rat = waterfall.Part(Level08Paintings.Rat);
        rat.Object.Box!.MovePivot(new(0.5f, 0));
        var sits = rat.Object.Box.Offset;
        Sequence(26, rat).Drop(CheeseSlice).Says(Line(46)).Refuses("Pell_L8_WholeCheese", Cheese).Sounds(GardenSounds.RatThanks).Hides(rat).Shows(slate, prints)
            .Plays(2.4f, clip => clip.Turn(rat.Object, 26, 0.3f, 0.8f, Ease.InOutSine).Turn(rat.Object, 0, 1, 1.4f, Ease.InOutSine).Move(rat.Object, sits + new Vector2(70, 30), 1.4f, 1.7f, Ease.OutQuad)
                .Move(rat.Object, sits + new Vector2(330, -60), 1.7f, 2.4f, Ease.InQuad).Vanish(rat, 2.1f).Appear(prints, 1.4f, 1.8f)).Completed.Calls(Hub.ShowAlphaText, "Pell_L8_RatBows");
    }

    private void Cabinet()
    {
        var opened = waterfall.Part(Level08Paintings.CabinetOpen).Hidden();
        var cabinet = ZoomShot(31, waterfall.Area("cabinet", 1300, 404, 174, 346), Level08Paintings.LeafCabinetCloseUp);
        var open = Sequence(24, cabinet);
        cabinet.Area("flower pots", 840, 460, 290, 110).Says("Pell_L8_Pots");
        cabinet.Area("fern", 150, 290, 250, 274).Says("Pell_L8_Fern");
        cabinet.Area("top hat", 880, 600, 200, 210).Says("Pell_L8_TopHat");
        var shears = cabinet.Collectable(Shears, Level08Paintings.CabinetShears, uses: 3).Hidden();
        var door = cabinet.Framed("door").Part(Level08Paintings.CabinetDoor);
        var plate = ZoomShot(33, cabinet.Area("colour plate", CloseUps.LeafCabinet.Plate), Level08Paintings.LeafPlateCloseUp);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(shears.Holder.Object).Move(door.Object, door.Object.Box!.Offset + new Vector2(1230, 0), 0.2f, ease: Ease.InQuad)).Hides(plate, door).Shows(shears, opened);
        var leaves = new LeafBoard();
        colours = Riddle(4, plate, leaves, tips: 4);
        plate.Greets("Pell_L8_How_Leaves");
        leaves.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L8_WrongLeaves");
        colours.Manager.OnSolvingCompleted.Calls(script.Bg4ColorSolvingDoorOpenAnim);
        (script.solvingManagerInColorBg4, script.unknownLeaves) = (colours.Manager, Unknown(plate, 47));
    }

    /// <summary>Behind the water lies a stair, the short way back to the tunnel.</summary>
    private void Sluice()
    {
        var (fall, thin) = (waterfall.Group("fall"), waterfall.Group("fall aside"));
        fall.Part(Level08Paintings.Fall).Says(Line(54));
        thin.Part(Level08Paintings.FallAside);
        thin.Object.Hide();
        Streams(fall, SKRectI.Create(742, 0, 192, 672));
        Streams(thin, SKRectI.Create(666, 0, 74, 672));
        Steam(waterfall, 838, 664, 230, 20);
        var steps = tunnel.Part(Level08Paintings.StairToWaterfall).Hidden();
        var down = LeadsOn(waterfall.Way("stair behind the water", tunnel, 762, 380, 152, 290), 0).Sounds(HouseSounds.Footstep2).Hidden();
        var up = LeadsOn(tunnel.Way("stair to the waterfall", waterfall, 1690, 570, 120, 232), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var sluice = ZoomShot(32, waterfall.Area("sluice", 980, 400, 134, 190), Level08Paintings.SluiceNearCloseUp);
        var turn = Sequence(23, sluice);
        var runs = sluice.Part(Level08Paintings.SluiceRuns).Hidden();
        script.waterRuns = runs.Object;
        var saw = sluice.Collectable(Saw, Level08Paintings.SluiceSaw).Hidden();
        var water = sluice.Framed("fall").Part(Level08Paintings.SluiceWater);
        var gutters = ZoomShot(35, sluice.Area("channels", CloseUps.SluiceNear.Gutters), Level08Paintings.GuttersCloseUp);
        turn.Automatic().Sounds(GardenSounds.WaterTurns).Plays(1.6f, clip => clip.Show(saw.Holder.Object).Move(water.Object, water.Object.Box!.Offset + new Vector2(-560, 0), 0.2f, ease: Ease.InOutSine))
            .Hides(gutters, water, fall).Shows(saw, runs, thin, steps, down, up).Completed.Calls(Hub.ShowAlphaText, Line(55));
        channels = Riddle(3, gutters, new SlateChannels(), tips: 6);
        gutters.Greets("Pell_L8_How_Channels");
        channels.Manager.CanShowSolvingCanvas = true;
        channels.Manager.OnSolvingCompleted.Calls(script.Bg4WaterFallAnim);
    }

    /// <summary>Lets water run down within its bed, without end.</summary>
    private static void Streams(Place fall, SKRectI bed)
    {
        var sheet = Rooms.WaterfallRoom.Stream;
        var water = fall.Framed("bed", bed).Group("water");
        foreach (var part in new[] { 0, -1 })
            water.Part(sheet, bed.Left, part * sheet.Height).Object.Name = $"stream {part}";
        var runs = water.Object.Add<Animator>();
        runs.Entry = "runs";
        runs.Clip("runs", 1.1f).Looping().Move(water.Object, new(0, -sheet.Height), ease: Ease.Linear);
    }

    private void Bamboo()
    {
        var (green, stumps) = (waterfall.Part(Level08Paintings.GreenCanes), waterfall.Part(Level08Paintings.Stumps).Hidden());
        var bamboo = ZoomShot(30, waterfall.Area("bamboo", 1480, 200, 200, 530), Level08Paintings.BambooNearCloseUp);
        var saw = Sequence(27, bamboo);
        var sticks = bamboo.Collectable(Sticks, Level08Paintings.BambooSticks).Hidden();
        var canes = bamboo.Framed("canes").Part(Level08Paintings.BambooCanes);
        canes.Object.Box!.MovePivot(new(0.5f, 0));
        saw.Drop(Saw, CloseUps.BambooNear.Canes).Says(Line(49)).Refuses(Line(49), Shears).Sounds(GardenSounds.Sawing)
            .Plays(1.7f, clip => clip.Turn(canes.Object, -14, 0.9f, 1.5f, Ease.InQuad).Vanish(canes, 1.2f)).Hides(canes, green).Shows(sticks, stumps);
    }

    private void WeaversBench()
    {
        var (ring, done) = (waterfall.Part(Level08Paintings.FrameOnBench).Hidden(), waterfall.Part(Level08Paintings.BasketOnBench).Hidden());
        var place = SKRectI.Create(1490, 744, 206, 180);
        var bench = ZoomShot(39, waterfall.Area("weaver's bench", place), Level08Paintings.WeaversBenchCloseUp);
        var bend = Sequence(34, bench);
        foreach (var (x, y) in CloseUps.WeaversBench.Hoops)
            bench.Area($"hoop at {x}", x - 110, y - 110, 220, 220).Says("Pell_L8_Hoops");
        var hoop = bench.Part(Level08Paintings.BenchVine).Hidden();
        bend.Drop(Vine, CloseUps.WeaversBench.Hoop).Says(Line(50)).Refuses("Pell_L8_RimFirst", Sticks).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Appear(hoop)).Shows(hoop, ring).Completed.Calls(script.Bg4BambooSolvingOpen);

        var frame = ZoomShot(40, waterfall.Area("weaving frame", place).Hidden(), Level08Paintings.WeavingFrameCloseUp);
        var lay = Sequence(38, frame);
        var empty = frame.Part(Level08Paintings.FrameRing);
        var notches = frame.Group("notches");
        notches.Object.Hide();
        notches.Object.Add<DropRefusal>().Text = "Pell_L8_SticksOnly";
        lay.Drop(Sticks, SKRectI.Create(36, 90, 1130, 690)).Says(Line(51)).Sounds(InterfaceSounds.WoodKnock).Hides(empty).Shows(notches).Completed.Calls(Hub.ShowAlphaText, "Pell_L8_How_Notches");
        var basket = new BasketBoard();
        weaving = Riddle(5, notches, basket, tips: 8);
        basket.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L8_WrongNotches");
        weaving.Manager.OnSolvingCompleted.Calls(script.Bg4BambooSolvingCompleted);
        (script.solvingmanagerBamboo, script.unknownNotches) = (weaving.Manager, Unknown(notches, 52));

        var finished = ZoomShot(36, waterfall.Area("finished basket", place).Hidden(), Level08Paintings.FinishedBasketCloseUp);
        finished.Collectable(Basket, Level08Paintings.FinishedBasket).Hides(done).Taken.Calls(script.CageCollect).Calls(script.CageCollectAndFruitCollect);
        (script.bambooSolvingZsCloseBtn, script.bambooSolvingRopeDragAfterOpenBtn, script.bambooSolvingCompletedBtnOpen) = (bench.Trigger.Object, frame.Trigger.Object, finished.Trigger.Object);
        script.BasketIsDone.Hides(ring).Shows(done);
    }
}
