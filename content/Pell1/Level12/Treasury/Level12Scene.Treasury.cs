using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common.Pell_Level_12;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// One beam of light, which two mirrors lead to a glass case. In the case a book, in the book a recipe, in the chest a lamp that can't burn it.
public sealed partial class Level12Scene
{
    private Thing beetle = null!, bookCover = null!, firstCorner = null!, secondCorner = null!;
    private Solving chestLock = null!;

    private void Treasury()
    {
        backToStacks = LeadsOn(treasury.Way("back to the stacks", stacks, 196, 260, 130, 500), 90);
        treasury.Area("bust without a nose", 1440, 230, 100, 180).Says(Line(22));
        DarkroomDoor();
        SmallWindow();
        OnTheWalls();
        BeetleCabinet();
        Light();
        DustyGlass();
        OnTheFloor();
        ChestOfLight();
        TheBook();
    }

    private void OnTheWalls()
    {
        var general = ZoomShot(17, treasury.Area("general's bust", 1120, 196, 150, 216), Level12Paintings.GeneralsHat);
        general.Area("face", 480, 330, 300, 340).Says("Pell_L12_General");
        general.Area("paper hat", 400, 30, 470, 300).Says("Pell_L12_PaperHat");
        general.Collectable(CupboardKey, Level12Paintings.KeyUnderTheHat);
        NotTogether(Corkscrew, LampOil, "Pell_L12_OilsCork");
        var oil = treasury.Part(Level12Paintings.OilOnTheWall);
        treasury.Area("lamp that has gone out", 376, 170, 160, 206).Says("Pell_L12_ShipsLamp");
        var shelf = ZoomShot(18, treasury.Area("ship's lamp", 376, 170, 160, 206), Level12Paintings.ShipsLamp).Refuses("Pell_L12_OilsCork");
        shelf.Area("lamp", 330, 60, 300, 690).Says("Pell_L12_ShipsLamp");
        shelf.Collectable(LampOil, Level12Paintings.OilBesideTheLamp).Hides(oil);

        treasury.Part(Level12Paintings.Armour);
        var armed = treasury.Part(Level12Paintings.ArmourWithScrewdriver);
        ZoomShot(20, treasury.Area("armour", 1290, 326, 156, 420), Level12Paintings.Gauntlet).Collectable(Screwdriver, Level12Paintings.ScrewdriverInTheGauntlet, uses: 2).Hides(armed);

        treasury.Part(Level12Paintings.Showcase);
        var (withLong, withBoth) = (treasury.Part(Level12Paintings.ShowcaseLongLamp), treasury.Part(Level12Paintings.ShowcaseFull));
        var crown = ZoomShot(21, treasury.Area("showcase", 584, 186, 192, 152), Level12Paintings.CrownOfPaste);
        crown.Area("paste", 330, 330, 640, 420).Says("Pell_L12_Crown");
        var longOne = crown.Collectable(LongLamp, Level12Paintings.LongLampInTheShowcase).Hides(withLong);
        var roundOne = crown.Collectable(RoundLamp, Level12Paintings.RoundLampInTheShowcase).Hides(withBoth);
        roundOne.Taken.Calls(Hub.ShowAlphaText, "Pell_L12_NoGlass");
        longOne.Below(roundOne);
    }

    private void OnTheFloor()
    {
        treasury.Part(Level12Paintings.Gloves);
        var withCloth = treasury.Part(Level12Paintings.GlovesWithCloth);
        var box = ZoomShot(12, treasury.Area("glove box", 240, 770, 180, 124), Level12Paintings.GloveBox);
        box.Area("gloves", 170, 190, 550, 440).Says("Pell_L12_Gloves");
        box.Collectable(Cloth, Level12Paintings.ClothBetweenTheGloves).Hides(withCloth);

        var (openBox, shutBox) = (treasury.Part(Level12Paintings.GramophoneOpen).Hidden(), treasury.Part(Level12Paintings.Gramophone));
        var gramophone = ZoomShot(22, treasury.Area("gramophone", 1094, 776, 172, 160), Level12Paintings.GramophoneFromNear);
        gramophone.Area("horn crossed out", GramophoneView.Card).Says("Pell_L12_NoHorn");
        var open = Sequence(20, gramophone);
        var within = gramophone.Part(Level12Paintings.GramophoneFromWithin).Hidden();
        var record = gramophone.Area("record", 300, 366, 460, 150).Says("Pell_L12_Record").Hidden();
        var crank = gramophone.Collectable(Crank, Level12Paintings.CrankInTheGramophone).Hidden();
        var lid = gramophone.Part(Level12Paintings.GramophoneLid);
        open.Click(lid).Sounds(HouseSounds.DrawerOpen).Plays(0.7f, clip => clip.Appear(within, until: 0.1f).Show(crank.Holder.Object).Vanish(lid, 0.1f)).Hides(lid, shutBox).Shows(within, record, crank, openBox);

        var (still, turned) = (treasury.Part(Level12Paintings.Press), treasury.Part(Level12Paintings.PressWithBar).Hidden());
        var press = ZoomShot(23, treasury.Area("book press", 1296, 738, 204, 194), Level12Paintings.BookPress);
        var turn = Sequence(12, press);
        var plate = press.Collectable(BrassPlate, Level12Paintings.PlateFromTheBook).Hidden();
        plate.Taken.Calls(script.DotsSeen);
        var bar = press.Part(Level12Paintings.BarInThePress).Hidden();
        turn.Drop(SteelBar, SKRectI.Create(470, 20, 320, 200)).Says(Line(10)).Refuses("Pell_L12_PoleInPress", Pole).Sounds(HouseSounds.GearTurns)
            .Plays(1.5f, clip => clip.Appear(bar, until: 0.2f).Scale(bar.Object, new Vector2(0.2f, 1), 0.3f, 0.7f).Scale(bar.Object, new Vector2(1, 1), 0.7f, 1.1f).Show(plate.Holder.Object, 1.1f))
            .Hides(still).Shows(bar, plate, turned);
    }

    private void BeetleCabinet()
    {
        var open = treasury.Part(Level12Paintings.BeetleCabinetOpen).Hidden();
        var cabinet = ZoomShot(13, treasury.Area("beetle cabinet", 528, 456, 208, 290), Level12Paintings.BeetleCabinet);
        var rise = Sequence(13, cabinet);
        var key = cabinet.Collectable(GlassKey, Level12Paintings.GlassKeyOnVelvet).Hidden();
        var home = cabinet.Part(Level12Paintings.LidWithBeetleAtHome);
        beetle = cabinet.Part(Level12Paintings.LidWithRails);
        rise.Automatic().Sounds(HouseSounds.LockOpens).Plays(1.5f, clip => clip.Show(key.Holder.Object).Vanish(home, 0.7f)).Hides(beetle, home).Shows(key, open);
        var board = new BeetleBoard();
        var game = Puzzle(2, beetle, Level12Paintings.BeetleCabinet, board).Tips("Pell_L12_Hint_Beetle", "Pell_L12_Hint_Beetle_2").AsFound(beetle);
        game.Says(game.Manager.OnPuzzleOpened, "Pell_L12_How_Beetle").Says(board.Board.WentAstray, "Pell_L12_Beetle_Astray").Manager.OnPuzzleCompleted.Calls(script.Puzzle2Skip);
    }

    private void DustyGlass()
    {
        treasury.Collectable(DustyMirror, Level12Paintings.DustyMirror);
        var dust = Container(2, DustyMirror, Level12Paintings.MirrorPanel);
        var wipe = Sequence(14, dust);
        var mirror = dust.Collectable(Mirror, Level12Paintings.MirrorClear).Hidden();
        mirror.Taken.Calls(script.RemoveDustglassinner);
        var blind = dust.Part(Level12Paintings.MirrorBlind);
        wipe.Drop(Cloth, Level12Paintings.MirrorBlind).Says(Line(11)).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Show(mirror.Holder.Object).Vanish(blind, 0.1f)).Hides(blind).Shows(mirror);
    }

    /// <summary>From the slit to the first mirror, to the second, to the case. Whichever is ready first waits for the other.</summary>
    private void Light()
    {
        treasury.Part(Level12Paintings.CaseOpen);
        var uncovered = treasury.Group("book without velvet");
        uncovered.Object.Hide();
        var onCushion = uncovered.Part(Level12Paintings.BookOnItsCushion);
        var (firstShut, secondShut) = (treasury.Part(Level12Paintings.CaseShut), treasury.Part(Level12Paintings.CaseShut));
        var (noMirror, mirrorIn) = (treasury.Part(Level12Paintings.FirstStandEmpty), treasury.Part(Level12Paintings.FirstStandMirror).Hidden());
        var (covered, bare) = (treasury.Part(Level12Paintings.SecondStandCovered), treasury.Part(Level12Paintings.SecondStandMirror).Hidden());
        var second = treasury.Group("beam to the second stand");
        second.Object.Hide();
        Dawns(second.Part(Level12Paintings.SecondBeam));
        var third = Dawns(second.Part(Level12Paintings.ThirdBeam)).Hidden();

        foreach (var x in new[] { 352, 1120 })
            treasury.Area($"mirror in its place at {x}", x, 446, 150, 310).Says("Pell_L12_MirrorStays");

        var display = ZoomShot(16, treasury.Area("glass case", 838, 484, 236, 256), Level12Paintings.GlassCase);
        var show = Sequence(18, display, inOrder: true);
        var volume = display.Collectable(Book, Level12Paintings.BookInTheCase).Hides(onCushion);
        var glass = display.Part(Level12Paintings.GlassOfTheCase).Touchable();
        var velvet = display.Part(Level12Paintings.VelvetOverTheBook);
        show.Click(velvet).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(velvet)).Hides(velvet).Shows(uncovered);
        show.Drop(GlassKey, SKRectI.Create(900, 270, 230, 230)).Says(Line(15)).Sounds(HouseSounds.GlassClink).Plays(0.9f, clip => clip.Vanish(glass, 0.3f)).Hides(glass);
        var shutters = new[] { 0, 1 }.Select(_ => display.Part(Level12Paintings.ShuttersOfTheCase).Says(Line(14))).ToList();

        var left = ZoomShot(14, treasury.Area("first stand", 352, 446, 150, 310), Level12Paintings.FirstStand);
        var mirror = left.Part(Level12Paintings.MirrorInTheFork).Hidden();
        Sequence(15, left).Drop(Mirror, SKRectI.Create(330, 130, 600, 560)).Says(Line(12)).Sounds(HouseSounds.GlassClink).Plays(1.1f, clip => clip.Appear(mirror, until: 0.5f))
            .Hides(left, shutters[0], firstShut, noMirror).Shows(mirror, second, mirrorIn).ThenCloses();

        var right = ZoomShot(15, treasury.Area("second stand", 1120, 446, 150, 310), Level12Paintings.SecondStand);
        var turn = Sequence(17, right, inOrder: true);
        var knob = right.Part(Level12Paintings.MirrorKnob).Hidden();
        var cloth = right.Part(Level12Paintings.ClothOverTheMirror);
        turn.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Appear(knob, 0.4f).Vanish(cloth)).Hides(cloth, covered).Shows(knob, bare).Started.Calls(Hub.ShowAlphaText, "Pell_L12_Velvet");
        turn.Click(knob).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Turn(knob.Object, 40)).Hides(right, shutters[1], secondShut).Shows(third).ThenCloses();
    }

    /// <summary>Light that comes up once somebody looks.</summary>
    private static Thing Dawns(Thing light)
    {
        var dawn = light.Object.Add<Animator>();
        dawn.Entry = "dawns";
        dawn.Clip("dawns", 1.8f).Fade(light.Object, 0, until: 0).Fade(light.Object, 1, 0.7f, 1.8f, Ease.InOutSine);
        return light;
    }

    private void ChestOfLight()
    {
        var (empty, lit, shut) = (treasury.Part(Level12Paintings.ChestEmpty).Hidden(), treasury.Part(Level12Paintings.ChestOpen).Hidden(), treasury.Part(Level12Paintings.ChestShut));
        var chest = ZoomShot(19, treasury.Area("chest", 796, 798, 258, 158), Level12Paintings.Chest);
        var open = Sequence(16, chest);
        var straw = chest.Part(Level12Paintings.ChestLidOpen).Hidden();
        var lamp = chest.Collectable(ColdLamp, Level12Paintings.ColdLampOnStraw).Hidden().Hides(lit);
        var lid = chest.Part(Level12Paintings.ChestLidShut);
        var asFound = chest.Part(Level12Paintings.ChestWheelsAsFound);
        var wheels = ZoomShot(33, chest.Area("chest lock", ChestView.Lock), Level12Paintings.Chest);
        open.Automatic().Sounds(HouseSounds.LockOpens).Plays(1.2f, clip => clip.Appear(straw, until: 0.1f).Show(lamp.Holder.Object).Vanish(lid, 0.3f)).Hides(wheels, lid, asFound, shut).Shows(straw, lamp, lit, empty);

        var keypad = new ChestKeypad();
        chestLock = Riddle(2, wheels, keypad).Tips(6, 2).Lacks("Pell_L12_NoCode_Chest", "Pell_L12_NoCode_Bed").AsFound(asFound);
        keypad.Board.OnCompleted.Calls(script.AftercompletedTressuresolving2);
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, "Number Solving 1 Side Clue Viewed");
        script.Solving2 = keypad.Board;
        var dots = wheels.Part(ChestKeypad.Dots, ChestKeypad.Bed.Left, ChestKeypad.Bed.Top).Hidden();
        Sequence(29, wheels.Spot("empty bed", ChestKeypad.Bed)).Drop(BrassPlate).Says(Line(13)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(dots)).Shows(dots).Started.Calls(script.solvingpiecedrag);
    }

    private void TheBook()
    {
        var panel = InnerPanel(6, Book, Level12Paintings.BookPanel);
        var book = script.bookAnimation = panel.Object.AddChild("pages").Add<BookAnimation>();
        (book.levelManager, book.levelManager_12) = (script, Hub);
        book.anim = book.Object.Add<Animator>();

        Place[] pages = [.. Enumerable.Range(0, 3).Select(page => panel.Group($"page {page}"))];
        Painting[] pictures = [Level12Paintings.PageOfTheBear, Level12Paintings.PageOfTheRecipe, Level12Paintings.PageOfTheMap];
        (string Text, SKRectI Place)[] words = [("Pell_L12_Book_0", BookPanel.Dedication), ("Pell_L12_Book_1", BookPanel.Recipe), ("Pell_L12_Book_2", BookPanel.Days)];
        for (var page = 0; page < pages.Length; page++)
            Words(pages[page].Part(pictures[page]), pictures[page], words[page].Text, words[page].Place);
        Bookmark(pages[1].Part(Level12Paintings.Bookmark));
        book.Pages = [.. pages.Select(page => page.Object)];
        book.Pages.ForEach(page => page.Hide());
        for (var clip = 1; clip <= 5; clip++)
            book.anim.Clip($"{clip}", 0.5f).At(0, Sound(InterfaceSounds.PageTurn).Play);
        firstCorner = Corner(pages[0], 970, book.Alpha);
        secondCorner = Corner(pages[1], 970, book.Alpha);
        Corner(pages[1], 90, book.Queen);
        Corner(pages[2], 90, book.Queen);
        bookCover = panel.Part(Level12Paintings.CoverOfTheBook).Touchable();
        bookCover.Clicked.Calls(book.EntryPlay);
        book.interactionState.Hides(bookCover).Shows(pages[0]);
    }

    /// <summary>Held up before the page, and then put into her coat, to the other four.</summary>
    private void Bookmark(Thing strip)
    {
        var (item, place) = (strip.Object, strip.Object.Box!.Offset);
        script.bookmark = item.Add<Animator>();
        script.bookmark.Clip("taken", LevelManager_12.BookmarkSeconds).At(1, Sound(HouseSounds.Paper).Play).Move(item, place + new Vector2(0, 60), 0.9f, 1.4f)
            .Move(item, place + new Vector2(-450, -200), 1.4f, 2.3f, Ease.InOutSine).Scale(item, new Vector2(1.9f, 1.9f), 1.4f, 2.3f, Ease.InOutSine)
            .Move(item, place + new Vector2(-450, -1000), 5.2f, 6, Ease.InOutSine);
    }

    /// <summary>Writes into a place of the view, on a sheet that fills some of it.</summary>
    private static void Words(Thing sheet, Painting picture, string text, SKRectI place, bool isHand = false)
    {
        Letter(sheet, text, isHand, x: place.MidX - picture.Area.MidX, width: place.Width);
        sheet.Object.GetBelow<LocalizeText>(includeHidden: true)!.Object.Box!.Offset += new Vector2(0, picture.Area.MidY - place.MidY);
    }

    private static Thing Corner(Place page, int x, Action turn)
    {
        var corner = page.Area($"corner at {x}", x, 610, 200, 200);
        corner.Clicked.Calls(turn);
        return corner;
    }

    private void SmallWindow()
    {
        NotTogether(Pole, Hook, "Pell_L12_HookLast");
        var window = ZoomShot(24, treasury.Area("small window", 1590, 90, 120, 200), Level12Paintings.SmallWindow);
        var fish = Sequence(19, window);
        var light = window.Part(Level12Paintings.LightInTheGap).Hidden();
        var (pole, hook, lamp) = (window.Part(Level12Paintings.PoleInTheGap).Hidden(), window.Part(Level12Paintings.HookOnThePole).Hidden(), window.Part(Level12Paintings.LampAtTheGap).Hidden());
        var key = window.Collectable(DarkroomKey, Level12Paintings.DarkroomKeyOnItsNail).Hidden();
        var hookless = window.Group("as long as nothing reaches so far");
        var farAway = hookless.Area("out of reach", Level12Paintings.DarkroomKeyOnItsNail.Area).Says("Pell_L12_OutOfReach").Hidden();
        var lit = treasury.Part(Level12Paintings.WindowLit).Hidden();
        var gap = SKRectI.Create(400, 110, 460, 620);
        fish.Drop(Pole, gap).Says(Line(16)).Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Appear(pole)).Shows(pole).Started.Calls(script.AfterStickdraginwindow);
        fish.Drop(Hook, gap).Later().Says(Line(17)).SaysFirst(Line(16)).Refuses("Pell_L12_NoHook", Corkscrew).Sounds(HouseSounds.LockNotch).Plays(0.6f, clip => clip.Appear(hook)).Hides(hookless).Shows(hook);
        fish.Drop(ColdLamp, gap).Says(Line(18)).Sounds(HouseSounds.LampOn).Plays(1, clip => clip.Appear(light, 0.2f).Appear(lamp, until: 0.3f).Show(key.Holder.Object, 0.6f)).Shows(light, lamp, key, farAway, lit);
    }

    private void DarkroomDoor()
    {
        var open = treasury.Part(Level12Paintings.DarkroomDoorOpen).Hidden();
        toDarkroom = LeadsOn(treasury.Way("into the darkroom", darkroom, 1572, 300, 170, 520), -90).Hidden();
        var door = ZoomShot(25, treasury.Area("door without a handle", 1566, 300, 190, 540), Level12Paintings.DarkroomDoor);
        door.Area("red light", 500, 90, 260, 260).Says("Pell_L12_RedLight");
        var enter = Sequence(21, door, inOrder: true);
        var (still, knocker) = (door.Part(Level12Paintings.KnockerInFelt).Says("Pell_L12_Knocker"), door.Part(Level12Paintings.KnockerInFelt).Hidden());
        var key = door.Part(Level12Paintings.KeyInTheDarkroomDoor).Hidden();
        enter.Drop(DarkroomKey, SKRectI.Create(760, 340, 280, 300)).Says(Line(19)).Sounds(HouseSounds.KeyInLock).Plays(1.2f, clip => clip.Appear(key, until: 0.2f).Turn(key.Object, -90, 0.4f, 1))
            .Hides(still).Shows(key, knocker).Completed.Calls(Hub.ShowAlphaText, Line(42));
        enter.Click(knocker).Sounds(HouseSounds.Footstep1).Plays(0.8f, clip => clip.Move(knocker.Object, knocker.Object.Box!.Offset + new Vector2(0, 30), until: 0.2f).Move(knocker.Object, knocker.Object.Box.Offset, 0.2f, 0.3f))
            .Hides(door).Shows(toDarkroom, open).ThenCloses().Started.Calls(script.ShowTaskTwoCompleted);
    }
}
