using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level09.Boards;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

// The archive: guests by number and by name, and a dark corner with a film reader.
public sealed partial class Level09Scene
{
    private Thing search = null!;
    private Step lens = null!;
    private Puzzle geese = null!;
    private Solving marbles = null!;

    private void Archive()
    {
        Air(archive, AirSounds.Rain);
        DarkCorner();
        LeadsOn(archive.Way("back into the hall", hall, 352, 420, 104, 356), 0).Sounds(HouseSounds.Footstep2);
        archive.Area("skylight", 640, 62, 560, 128).Says(Line(20));
        Monkey(archive, Level09Paintings.ButtonOnTheLadder);
        archive.Collectable(Pole, Level09Paintings.PoleByTheCabinet);
        LostProperty();
        TagBoard();
        Numbers();
        GameTable();
        Names();
        OurFather();
    }

    private void LostProperty()
    {
        search = archive.Area("lost property", 1070, 728, 370, 220);
        var table = Search(1, "HiddenGameCompleted", search, Level09Paintings.LeftBehind);
        var things = LeftBehind.Wanted.Select((thing, i) => (Level09Paintings.LeftThings[i], Level09Paintings.LeftIcons[i], thing.Marker)).ToArray();
        table.Group(things[..4]);
        table.Group(things[4..]);
        table.Completed.Calls(script.CollectitemHiddenGame);
        Remark(table.Completed, 74);
        Gift(Tag);
        script.hiddenGameManager = table.Manager;
        script.HiddenGameButton = search.Object;
    }

    private void TagBoard()
    {
        var hung = archive.Part(Level09Paintings.TagsHung).Hidden();
        var board = ZoomShot(26, archive.Area("tag board", 796, 420, 182, 230), Level09Paintings.Tags);
        board.Opened.Calls(script.InventoryBagOn);
        board.Closed.Calls(script.InventoryBagOff);
        var hooks = Sequence(13, board);
        var places = SKRectI.Create(420, 300, 290, 270);
        var (four, eight) = (board.Part(Level09Paintings.FirstHalf).Hidden(), board.Part(Level09Paintings.SecondHalf).Hidden());
        var open = board.Part(Level09Paintings.FilmDrawer).Hidden();
        var drawer = board.Spot("drawer of films", 220, 586, 820, 274).Hidden();
        hooks.Drop(Tag, places).Says(Line(25)).Sounds(InterfaceSounds.WoodKnock).Plays(0.4f, clip => clip.Appear(four)).Shows(four);
        hooks.Drop(Tag, places).Later().Says(Line(25)).Sounds(HouseSounds.DrawerOpen).Plays(1, clip => clip.Appear(eight, until: 0.3f).Appear(open, 0.4f)).Shows(eight, open, drawer, hung)
            .Started.Calls(script.OnTagDrop);

        var labels = BagSequence(drawer);
        var film = board.Collectable(Film, Level09Paintings.Film41).Hidden();
        var glass = board.Part(Level09Paintings.LensOnTheLabels).Hidden();
        lens = labels.Drop(Lens).Says(Line(46)).Sounds(HouseSounds.GlassClink).Plays(0.8f, clip => clip.Appear(glass, until: 0.3f).Appear(film, 0.4f)).Shows(film, glass);
        lens.Started.Calls(script.BagObjectsOff);
        foreach (var (thing, picture, used) in new (int, Painting, Action)[]
        {
            (Coins, Level09Paintings.CoinsLaidDown, script.RemoveSpecialObjectCoin), (PenFiller, Level09Paintings.PenFillerLaidDown, script.RemoveSpecialObjectInjection),
            (LetterKnife, Level09Paintings.LetterKnifeLaidDown, script.RemoveSpecialObjectKnife), (Pen, Level09Paintings.PenLaidDown, script.RemoveSpecialObjectPen),
        })
        {
            var laid = board.Part(picture).Hidden();
            Remark(labels.Drop(thing).Plays(0.4f, clip => clip.Appear(laid)).Shows(laid).Started, thing == Pen ? 14 : 15);
            labels.Steps[^1].Started.Calls(used);
        }
        drawer.Says(Line(46));
        script.SpecialObjectAnim = drawer.Object.Require<HiddenObjectItemPlayAnimation>();
        script.SpecialObjectAnim.IsOn = false;
    }

    /// <summary>A lamp without a bulb, a switch without a lamp, and a machine that would like both.</summary>
    private void DarkCorner()
    {
        var lit = archive.Part(Level09Paintings.ArchiveLit).Hidden();
        var noReader = archive.Area("something with two reels", 1350, 450, 260, 274).Says(Line(27));
        var reader = ZoomShot(28, archive.Area("film reader", 1350, 450, 260, 274).Hidden(), Level09Paintings.FilmReader);
        var noBulb = archive.Area("dead switch", 1270, 468, 68, 72).Says(Line(26)).Sounds(HouseSounds.LockNotch);
        var knob = ZoomShot(24, archive.Area("switch", 1270, 468, 68, 72).Hidden(), Level09Paintings.CornerSwitch);
        var turned = knob.Part(Level09Paintings.PorcelainKnobOn).Hidden();
        var porcelain = knob.Part(Level09Paintings.PorcelainKnob);
        porcelain.Object.Box!.MovePivot(new(0.5f, 0.5f));
        Sequence(16, knob).Click(porcelain).Sounds(HouseSounds.LampOn).Plays(0.3f, clip => clip.Turn(porcelain.Object, -90)).Hides(porcelain, knob, noReader).Shows(turned, lit, reader).ThenCloses();

        var lamp = ZoomShot(25, archive.Area("lamp", 1394, 300, 190, 120), Level09Paintings.LampFromBelow);
        var bulb = lamp.Part(Level09Paintings.BulbInTheLamp).Hidden();
        Sequence(15, lamp).Drop(Bulbs, SKRectI.Create(430, 220, 400, 400)).Says(Line(28)).Sounds(HouseSounds.GlassClink).Plays(0.7f, clip => clip.Appear(bulb)).Hides(lamp, noBulb).Shows(bulb, knob).Completed.Calls(script.OnLightZs);
        FilmReader(reader);
    }

    private void FilmReader(ZoomShot reader)
    {
        var read = Sequence(17, reader, inOrder: true);
        var house = SKRectI.Create(150, 420, 280, 290);
        var film = reader.Part(Level09Paintings.FilmOnTheReel).Hidden();
        var (open, bright) = (reader.Part(Level09Paintings.LampHouseOpen).Hidden(), reader.Part(Level09Paintings.ReaderLit).Hidden());
        var page = reader.Part(Level09Paintings.ReaderPage).Hidden();
        var shut = reader.Part(Level09Paintings.LampHouseShut);
        var flap = reader.Area("lamp house", house).Hidden();
        var turn = reader.Area("knob", 440, 664, 160, 160).Hidden();
        read.Drop(Film, SKRectI.Create(160, 90, 280, 270)).Says(Line(29)).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(film)).Shows(film, flap);
        read.Click(flap).Sounds(InterfaceSounds.BrassLatch).Plays(0.4f, clip => clip.Vanish(shut).Appear(open)).Hides(flap, shut).Shows(open);
        read.Drop(Bulbs, house).Says(Line(30)).Sounds(HouseSounds.LampOn).Plays(0.6f, clip => clip.Appear(bright)).Shows(bright, turn);
        read.Click(turn).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Appear(page, 0.4f)).Hides(turn).Shows(page).Started.Calls(script.FileNumberViwed);
    }

    private void Numbers()
    {
        var openFar = archive.Part(Level09Paintings.NumbersOpen).Hidden();
        var cabinet = ZoomShot(30, archive.Area("cabinet of numbers", 496, 412, 250, 374), Level09Paintings.CabinetOfNumbers);
        var open = Sequence(20, cabinet);
        var files = cabinet.Area("sixty files", 90, 110, 1080, 680).Says(Line(31)).Hidden();
        var inTheRow = cabinet.Part(Level09Paintings.File48InTheRow);
        // It can be found by who knows what to look for.
        var known = cabinet.Group("number 48");
        known.Object.Hide();
        script.collectButton = known.Object;
        var back = Level09Paintings.File48InTheRow.Area;
        var feather = known.Area("file with a feather", back.Left, back.Top, back.Width, back.Height);
        var fat = cabinet.Framed("in the row").Part(Level09Paintings.FatFile);
        var shutter = cabinet.Shutter(Level09Paintings.PondShutter);
        var asFound = cabinet.Part(Level09Paintings.GeeseAsFound);
        var ponds = cabinet.Area("ponds", 90, 110, 1080, 680);
        var row = fat.Object.Box!.Offset;
        Remark(open.Click(fat).Sounds(VillaSounds.Content).Plays(2.8f, clip => clip.Move(fat.Object, row + new Vector2(0, 70), until: 0.6f).Move(fat.Object, row, 2.2f, 2.8f)).Started, 32);

        // She takes it off the shelf and holds it for a while, before it goes where all the other things are.
        var others = cabinet.Part(Level09Paintings.RowInShadow).Hidden();
        var file = cabinet.Collectable(NumberFile, Level09Paintings.File48Held).Hidden();
        file.Hides(inTheRow, feather, others);
        var (held, pulled) = (file.Holder.Object, inTheRow.Object.Box!.Offset);
        var find = Sequence(32, cabinet).Click(feather).Sounds(HouseSounds.Paper).Plays(2.8f, clip => clip
            .Move(inTheRow.Object, pulled + new Vector2(0, 90), 0, 0.9f, Ease.InOutSine).Vanish(inTheRow, 0.9f, 1.2f)
            .Appear(others, 0.9f, 1.9f).Appear(file, 0.9f, 1.4f).Scale(held, 0.4f, until: 0).Scale(held, 1, 0.9f, 1.9f)).Hides(feather, inTheRow, files).Shows(file, others);
        find.Started.Calls(script.HoldBreath);
        Remark(find.Started, 73);
        Remark(open.Automatic().Sounds(VillaSounds.Shutter).Plays(1.4f, clip => clip.Raise(shutter)).Hides(shutter, ponds, asFound).Shows(files, openFar).Completed, 44);

        geese = Puzzle(2, ponds, GeeseFlySouth.Ground, new GeeseFlySouth()).Tips("Pell_L9_Hint_Geese", "Pell_L9_Hint_Geese_2", TipPages.Geese, TipPages.GeeseWay).AgainstTheClock(150, script.OnPuzzleChallengeShown_1).AsFound(asFound);
        geese.Says(geese.Manager.OnPuzzleOpened, "Pell_L9_Geese");
        geese.Manager.OnPuzzleCompleted.Calls(script.Puzzle2Completed);
        script.puzzle_2ch = geese.Limits;
    }

    private void GameTable()
    {
        archive.Part(Level09Paintings.MarblesOnTheTable);
        var covered = archive.Part(Level09Paintings.Tablecloth);
        var table = ZoomShot(27, archive.Area("game table", 724, 652, 342, 170), Level09Paintings.GameTable);
        var play = Sequence(18, table);
        var board = ZoomShot(31, table.Area("marbles", 333, 14, 594, 556).Hidden(), LockGrounds.Table);
        var (start, home) = (table.Part(Level09Paintings.MarblesAtTheStart), table.Part(Level09Paintings.MarblesInTheirPockets).Hidden());
        var drawer = table.Part(Level09Paintings.TableDrawerOpen).Hidden();
        var key = table.Collectable(CabinetKey, Level09Paintings.KeyInTheTable).Hidden();
        var cloth = table.Framed("on the table").Part(Level09Paintings.GreenCloth);
        play.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Move(cloth.Object, cloth.Object.Box!.Offset - new Vector2(0, 900), 0, 0.9f, Ease.InQuad)).Hides(cloth, covered).Shows(board);
        play.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.9f, clip => clip.Hide(start.Object).Show(home.Object).Appear(drawer, 0.2f, 0.6f).Appear(key, 0.5f)).Hides(board, start).Shows(home, drawer, key);

        board.Greets("Pell_L9_Hint_7");
        marbles = Riddle(4, board, new MarbleBoard()).Tips(7, 2);
        marbles.Manager.CanShowSolvingCanvas = true;
        marbles.Manager.OnSolvingCompleted.Calls(script.SolvingBg_3Completed);
    }

    private void Names()
    {
        var pulled = archive.Part(Level09Paintings.NameDrawerOut).Hidden();
        var cabinet = ZoomShot(29, archive.Area("cabinet of names", 1046, 392, 218, 334), Level09Paintings.CabinetOfNames);
        var unlock = Sequence(19, cabinet);
        var names = cabinet.Part(Level09Paintings.NamesUnlocked).Says(Line(34)).Hidden();
        var key = cabinet.Part(Level09Paintings.KeyInTheNames).Hidden();
        // It opens for who knows whom to look for.
        var noon = cabinet.Group("his drawer");
        noon.Object.Hide();
        script.collect_2Button = noon.Object;
        var shut = noon.Area("Mr Noon", 827, 512, 367, 154);
        var open = noon.Group("open drawer");
        open.Object.Hide();
        open.Part(Level09Paintings.NoonDrawer);
        var file = open.Collectable(NoonFile, Level09Paintings.FileOfMrNoon);
        open.Part(Level09Paintings.NoonFront);
        file.Hides(pulled);
        unlock.Drop(CabinetKey, SKRectI.Create(460, 10, 340, 170)).Says(Line(33)).Sounds(HouseSounds.KeyInLock).Plays(0.9f, clip => clip.Appear(key, until: 0.3f).Appear(names, 0.4f)).Shows(key, names).Started.Calls(script.DropKey);
        Sequence(30, cabinet).Click(shut).Sounds(HouseSounds.DrawerOpen).Plays(0.6f, clip => clip.Appear(open)).Hides(shut).Shows(open, pulled);
    }

    private void OurFather()
    {
        var number = InnerPanel(4, NumberFile, Level09Paintings.VillaPanels);
        var look = Sequence(22, number);
        var page = number.Part(Level09Paintings.PanelPage).Hidden();
        Writes(page, "Pell_L9_File_0", TextStyles.Body.At(44), new(0, 60), 0);
        Writes(page, "Pell_L9_File_1", TextStyles.Body.At(44), new(0, -100), 0);
        Writes(page, "Pell_L9_File_2", TextStyles.Heading.At(54), new(150, -250), 7);      // in another hand
        var cover = number.Part(Level09Paintings.PanelFile48);
        var opens = look.Click(cover).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Vanish(cover).Appear(page)).Hides(cover).Shows(page);
        opens.Started.Calls(script.TavrinNameViwed);
        Remark(opens.Completed, 35);
        number.Closed.Calls(script.WhichGirl);

        var folder = InnerPanel(5, NoonFile, Level09Paintings.VillaPanels).ThenClosesPanel();
        var untie = Sequence(23, folder);
        folder.Part(Level09Paintings.PanelFolder);
        var strips = folder.Part(Level09Paintings.PanelPhoto).Hidden();
        var photo = folder.Collectable(Photo, Level09Paintings.PanelPhoto).Hidden();
        var (envelope, ribbon) = (folder.Part(Level09Paintings.PanelEnvelope).Hidden(), folder.Part(Level09Paintings.PanelRibbon));
        untie.Click(ribbon).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(ribbon, until: 0.4f).Appear(envelope, 0.3f)).Hides(ribbon).Shows(envelope);
        // It lies there until she has seen enough of it.
        Remark(untie.Click(envelope).Sounds(HouseSounds.Paper).Plays(0.8f, clip => clip.Vanish(envelope, until: 0.4f).Appear(strips, 0.3f)).Hides(envelope).Shows(strips).Completed, 45);
        Remark(Sequence(31, folder).Click(strips).Sounds(HouseSounds.Paper).Hides(strips).Shows(photo).Started, 64);
        photo.Taken.Calls(script.ShowTask3Completed);
    }

    private static void Writes(Thing page, string text, TextStyle style, Vector2 place, float angle)
    {
        var words = page.Object.Write("", style.Centred(), Palette.Ink).At(Side.Middle, place.X, place.Y, 700, 150).Object;
        words.Add<LocalizeText>().LocalizationKey = text;
        words.LocalAngle = angle;
    }
}
