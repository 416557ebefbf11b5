using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// Miss Quill steps back between two shelves. What she leaves is an umbrella, a thirsty fern, lost property and eight books in disorder.
public sealed partial class Level12Scene
{
    private Thing quill = null!, search = null!;
    private Solving books = null!;

    private void ReadingRoom()
    {
        Air(readingRoom, AirSounds.Rain, 0.6f);
        readingRoom.Area("window", 710, 90, 410, 470).Says("Pell_L12_Window");
        foreach (var (x, y, width, height) in new[] { (232, 90, 250, 96), (1160, 90, 530, 190), (1160, 290, 210, 130) })
            readingRoom.Area($"books at {x} {y}", x, y, width, height).Says("Pell_L12_Shelves");
        readingRoom.Area("book on the reading table", 1590, 900, 100, 76).Says("Pell_L12_OpenBook");
        BookWall();
        readingRoom.Area("lift hatch", 488, 184, 174, 224).Says(Line(20));

        var waiting = readingRoom.Part(Level12Paintings.EnvelopeInItsHole);
        ZoomShot(2, readingRoom.Area("pigeonholes", 220, 190, 256, 256), Level12Paintings.Pigeonholes).Collectable(Envelope, Level12Paintings.EnvelopeForWhoeverTidies).Hides(waiting);
        CocoaMachine();
        Fern();
        readingRoom.Area("list on the counter", 856, 580, 76, 40).Says("Pell_L12_List");
        readingRoom.Area("quill on the counter", 878, 812, 184, 94).Says("Pell_L12_Quill");
        readingRoom.Area("lamp on the counter", 728, 478, 96, 122).Says("Pell_L12_GreenLamp");
        readingRoom.Area("lamp on the reading table", 1384, 770, 180, 180).Says("Pell_L12_GreenLamp");
        readingRoom.Area("spot without dust", 966, 572, 124, 56).Says(Line(21));
        LostProperty();
        readingRoom.Part(Level12Paintings.Umbrellas);
        var full = readingRoom.Part(Level12Paintings.UmbrellasWithTheFullOne);
        var stand = ZoomShot(0, readingRoom.Area("umbrella stand", 232, 652, 172, 290), Level12Paintings.UmbrellaStand);
        stand.Area("shut umbrellas", 400, 50, 480, 520).Says("Pell_L12_Umbrellas");
        stand.Area("owl on the stand", 410, 570, 440, 290).Says("Pell_L12_StandOwl");
        stand.Collectable(Umbrella, Level12Paintings.UmbrellaFull).Hides(full).Taken.Calls(Hub.ShowAlphaText, Line(43));

        LemonCard();
        MissQuill();
    }

    private void Fern()
    {
        var (limp, upright) = (readingRoom.Part(Level12Paintings.FernLimp), readingRoom.Part(Level12Paintings.FernUpright).Hidden());
        var fern = ZoomShot(3, readingRoom.Area("fern", 1176, 420, 196, 366), Level12Paintings.Fern);
        var water = Sequence(1, fern);
        var up = fern.Part(Level12Paintings.FernLeavesUp).Hidden();
        var key = fern.Collectable(DrawerKey, Level12Paintings.KeyOnTheMoss).Hidden();
        var down = fern.Part(Level12Paintings.FernLeavesDown);
        water.Drop(Umbrella, SKRectI.Create(360, 380, 540, 300)).Says(Line(0)).Sounds(LibrarySounds.Pouring)
            .Plays(1.8f, clip => clip.Vanish(down, 0.5f, 1.2f).Appear(up, 0.7f, 1.5f).Show(key.Holder.Object)).Hides(down, limp).Shows(up, upright, key);
    }

    private void LostProperty()
    {
        var drawer = ZoomShot(1, readingRoom.Area("lost property", 858, 690, 224, 120), Level12Paintings.LostProperty);
        var unlock = Sequence(2, drawer);
        search = drawer.Part(Level12Paintings.LostPropertyOpen).Hidden();
        unlock.Drop(DrawerKey, SKRectI.Create(500, 330, 260, 240)).Says(Line(1)).Sounds(HouseSounds.DrawerOpen).Plays(0.9f, clip => clip.Appear(search, 0.3f)).Shows(search);

        var jumble = Search(1, "HiddenGameCompleted", search, Level12Paintings.LostThings);
        var icons = Level12Paintings.FindIcons;
        jumble.Group(
            (Level12Paintings.LostSnowGlobe, icons[0], "BompCollectedHiddenGame"), (Level12Paintings.LostMagnifier, icons[1], "GlasscollectedHiddengame"),
            (Level12Paintings.LostMouthOrgan, icons[2], "RemotecollectedHiddengame"), (Level12Paintings.LostOperaGlasses, icons[3], "BinacularcollectedHiddengame"),
            (Level12Paintings.LostPeg, icons[4], "PincollectedHiddengame"), (Level12Paintings.LostNeedle, icons[5], "oosicollectedHiddengame"));
        jumble.Group(
            (Level12Paintings.LostPen, icons[6], "pencollectedHiddengame"), (Level12Paintings.LostKnife, icons[7], "KnifecollectedHiddengame"),
            (Level12Paintings.LostBattery, icons[8], "BatterycollectedHiddengame"), (Level12Paintings.LostScissors, icons[9], "ScissorcollectedHiddengame"),
            (Level12Paintings.LostBall, icons[10], "Bomb2collectedHiddengame"), (Level12Paintings.LostFork, icons[11], "ToolcollectedHiddengame"),
            (Level12Paintings.LostCoin, icons[12], "CoincollectedHiddengame"));
        jumble.Named("Pell_L12_Find_");
        foreach (var thing in jumble.Manager.HiddenGameObjects.SkipLast(1))
            thing.HiddenGameObject!.Get<PushButton>()!.Clicked.Calls(script.BG1HiddenGameCollectingCount);
        var whale = jumble.Part(Level12Paintings.ChinaWhale).Sounds(InterfaceSounds.Coins);        // a money box
        Sequence(9, jumble.Group("whale rolls over")).Automatic().Sounds(InterfaceSounds.Coins)
            .Plays(1.1f, clip => clip.Turn(whale.Object, 170, until: 0.9f).Move(whale.Object, whale.Object.Box!.Offset + new Vector2(-190, -90), until: 0.9f).Vanish(whale, 0.8f)).Hides(whale);
        jumble.Completed.Calls(script.AfterCompletedHiddenGame).Calls(Hub.ZoomShotManager!.CloseCurrentZoomShot);
        script.hiddengamemanager = jumble.Manager;
    }

    private void CocoaMachine()
    {
        var machine = ZoomShot(4, readingRoom.Area("cocoa machine", 506, 476, 196, 336), Level12Paintings.CocoaMachine);
        var pay = Sequence(4, machine);
        machine.Area("shut door", 530, 460, 210, 230).Says("Pell_L12_CocoaDoor");
        machine.Area("ring without a bell", 370, 230, 92, 92).Says("Pell_L12_CocoaBell");
        var (coin, open) = (machine.Part(Level12Paintings.CoinInTheSlot).Hidden(), machine.Part(Level12Paintings.CocoaDoorOpen).Hidden());
        var cup = machine.Collectable(Cocoa, Level12Paintings.CupOfCocoa).Hidden();
        pay.Drop(Coin, SKRectI.Create(740, 220, 170, 250)).Says(Line(3)).Refuses("Pell_L12_CupInHand", Envelope).Sounds(InterfaceSounds.Coins)
            .Plays(0.7f, clip => clip.Appear(coin, until: 0.2f).Move(coin.Object, coin.Object.Box!.Offset - new Vector2(0, 60), 0.2f, 0.6f).Vanish(coin, 0.4f)).Started.Calls(script.AfterdragCoin_vendingmachine);
        Sequence(35, machine.Group("cup-sized door")).Automatic().Sounds(LibrarySounds.Pouring).Plays(1.5f, clip => clip.Appear(open, 0.3f, 0.6f).Show(cup.Holder.Object, 1.2f)).Shows(open, cup);
    }

    /// <summary>Blank, until it gets warm.</summary>
    private void LemonCard()
    {
        var letter = Container(0, Envelope, Level12Paintings.EnvelopePanel);
        var warm = Sequence(3, letter, inOrder: true);
        var blank = letter.Part(Level12Paintings.CardBlank).Hidden();
        var card = letter.Collectable(WarmCard, Level12Paintings.CardWarm).Hidden();
        card.Taken.Calls(script.BookSolving1Clueviewed).Calls(script.Removecarryobjinner).Calls(Hub.ShowAlphaText, "Pell_L12_Plan");
        var cup = letter.Part(Level12Paintings.CocoaOnTheCard).Hidden();
        var envelope = letter.Area("envelope", Level12Paintings.EnvelopeShut.Area);
        var shut = letter.Group("envelope and words");
        Words(shut.Part(Level12Paintings.EnvelopeShut), Level12Paintings.EnvelopeShut, "Pell_L12_Letter", SKRectI.Create(330, 520, 600, 130), isHand: true);
        warm.Click(envelope).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Appear(blank, 0.1f, 0.4f).Vanish(shut, 0.1f, 0.6f)).Hides(envelope, shut).Shows(blank).Started.Calls(Hub.ShowAlphaText, Line(2));
        warm.Drop(Cocoa, Level12Paintings.CardBlank).Says(Line(2)).Sounds(HouseSounds.Paper)
            .Plays(2, clip => clip.Appear(cup, until: 0.3f).Show(card.Holder.Object, 0.9f).Vanish(cup, 1.5f)).Hides(blank).Shows(card);
        InnerPanel(8, WarmCard, Level12Paintings.EnvelopePanel).Part(Level12Paintings.CardWarm);
        Hub.InventoryObjectManager!.FindInventoryObject(WarmCard)!.IsWhole = true;
    }

    private void BookWall()
    {
        var (muddled, ordered, open) = (readingRoom.Part(Level12Paintings.MuddledBacks), readingRoom.Part(Level12Paintings.OrderedBacks).Hidden(), readingRoom.Part(Level12Paintings.OpenShelf).Hidden());
        toStacks = LeadsOn(readingRoom.Way("into the stacks", stacks, 1384, 236, 240, 540), 0).Hidden();
        var wall = ZoomShot(5, readingRoom.Area("eight tall books", 1384, 300, 316, 346), Level12Paintings.EightBooks);
        wall.Area("board beside the books", 1026, 60, 210, 740).Says("Pell_L12_Board");
        var plan = wall.Part(Level12Paintings.CardBesideTheBooks).Says("Pell_L12_Pinned").Hidden();
        Sequence(36, wall).Drop(WarmCard, Level12Paintings.CardBesideTheBooks).Sounds(HouseSounds.Paper).Plays(0.6f, clip => clip.Appear(plan, until: 0.3f)).Shows(plan).Started.Calls(Hub.ShowAlphaText, "Pell_L12_Pinned");
        Sequence(8, wall).Automatic().Sounds(HouseSounds.DoorOpen).Hides(wall).Shows(toStacks, open).ThenCloses(1).Started.Calls(script.ShowTaskOneCompleted);
        books = Riddle(1, wall, new BookBoard(), tips: 0);
        books.Manager.OnSolvingOpened.Calls(Hub.ShowAlphaText, "Pell_L12_How_Books");
        books.Manager.OnSolvingCompleted.Calls(script.Onbooksolvingcompleted);
        books.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "Bg1SidehintHasViewd");
        books.Manager.SolvingSideHint = wall.Part(Level12Paintings.CardBesideTheBooks).Hidden().Object;
        // Behind the close-up it waits until somebody can see it.
        open.Object.Box!.MovePivot(new(0, 0.5f));
        script.shelfSwings = readingRoom.Group("hinge").Object.Add<Animator>();
        var wheel = readingRoom.Part(Level12Paintings.WheelBehindTheBooks).Hidden();
        script.wheelBehindBooks = wheel.Object;
        script.shelfSwings.Clip("opens", 5).Scale(open.Object, new Vector2(0.02f, 1), until: 0).Scale(open.Object, new Vector2(1, 1), 2, 4, Ease.InOutSine).Appear(wheel, 3.4f, 4);
        script.Booksolving = books.Manager;
        script.bookbtn = wall.Area("picture of what", 92, 110, 866, 614).Says(Line(4)).Object;
        (script.normalbook, script.glowbookanswer) = (muddled.Object, ordered.Object);
    }

    private void MissQuill()
    {
        var leaving = readingRoom.Part(Level12Paintings.MissQuill).Hidden();
        var counter = readingRoom.Group("Miss Quill");
        script.libraryakkaBG = counter.Object;
        counter.Part(Level12Paintings.MissQuill);
        quill = counter.Area("whatever is touched", 0, 120, 1920, 960).Talks();
        quill.Clicked.Calls(script.Enabledialoguepanel);
        Sequence(0, readingRoom.Group("between two shelves")).Automatic().Plays(1.4f, clip => clip.Show(leaving.Object).Vanish(leaving, 0.3f)).Hides(leaving).Started.Calls(script.characterhide);
    }
}
