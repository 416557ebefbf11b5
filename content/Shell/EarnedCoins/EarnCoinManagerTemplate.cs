/*
 * Builds the layer that lies over an earn-coin game and hands its pieces to one EarnCoinManager,
 * which the build makes first and every helper then fills in. Trays for winning, losing, running
 * out of moves and starting again come from a shared tray builder and start hidden. Counters, the
 * store, the broken heart and the flying stars follow on the same page. The named states show the
 * result: each gets the manager from the finished scene and calls it as a game would.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using UTF;
using InterfaceSound = BrindleCove.Game.Interface.Sounds;

namespace BrindleCove.Content.Shell.EarnedCoins;

/// <summary>What the shell lays over each earn-coin game: the way home, the stars, and the tray for who has won or lost.</summary>
public sealed class EarnCoinManagerTemplate : SceneDesign
{
    private const int OverTheGame = 150;
    /// <summary>
    /// WayHeight is shared by the help buttons and the two places that hold them, so the rows stay
    /// as high as their buttons.
    /// </summary>
    private const float WayHeight = 116, HomeEdge = 48, HomeSize = 84;

    public override string Name => EarnedCoinsPuzzleManager.Template;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["won"] = scene => Shell(scene).AddCoinAndAnimate(15, 0, 0),
        ["won by the clock"] = scene =>
        {
            // The time, score and number of the game are not among the arguments of
            // AddCoinAndAnimate, so they are put into the shared data before it is called.
            UtilityData.dailyPuzzleState = 10;
            DataManager.Instance.gameData.LastCompletedMinigame = new() { LevelNumber = 1, Timing = 312, score = 5000, star = 2, minigameName = MiniGameType.MiniGameName.FixHex };
            Shell(scene).AddCoinAndAnimate(3, 0, 0);
        },
        ["a life lost"] = scene =>
        {
            // The inner assignment yields 2, so the current game and the only toy that takes lives
            // are the same number.
            Deployment.Current.LifeToys = [UtilityData.dailyPuzzleState = 2];
            var shell = Shell(scene);
            shell.Limits!.Show(2);
            shell.heartBrokenEffect!.IsOn = false;      // it would be gone before anybody has seen it
            shell.PuzzleReset();
        },
        ["lost"] = scene => Shell(scene).ShowPuzzleResetPanel(),
        ["no moves"] = scene => Shell(scene).ShowPuzzleOutOfMovesPanel(),
        ["once more"] = scene => Shell(scene).ShowPuzzleRestartPanel(),
        ["store"] = scene => Shell(scene).OpenStorePanel(0),
        ["solution"] = scene =>
        {
            var shell = Shell(scene);
            // The action to run on payment is empty, as this state only shows the offer.
            shell.OfferHelp(Prices.Solution, () => { });
            shell.EarnedCoins10Objs!.Lights!.Show();
        },
        ["skip"] = scene => Shell(scene).OfferHelp(Prices.Skip, () => { }),
    };

    // A game brings the camera.
    private static EarnCoinManager Shell(Scene scene)
    {
        // The root that Build made stays first in the list, which is what the next line relies on.
        // Each call adds a camera, so a state calls this once and keeps the result.
        scene.AddRoot("camera").Add<Camera>();
        return scene.Roots[0].Require<EarnCoinManager>();
    }

    protected override void Build()
    {
        var root = Root("Pell Earn Coin Manager");
        var shell = root.Add<EarnCoinManager>();
        shell.canvas = root.Put<Canvas>("shell");
        shell.canvas.Order = OverTheGame;
        var page = shell.canvas.Object;
        Won(page, shell);
        (shell.ResetPanelObj, shell.ResetBtn) = Lost(page, shell, "reset", "Mini_Reset");
        (shell.OutOfMovesObj, shell.OutOfMovesBtn) = Lost(page, shell, "out of moves", "Mini_OutOfMoves");
        // Needs the tray and button from the line above and rearranges them, so it cannot move up.
        MoreMoves(shell);
        (shell.RestartPanelObj, shell.RestartBtn) = Lost(page, shell, "restart", "Mini_Restart");
        shell.RunText = shell.RestartPanelObj.Board!.Object.Write("", TextStyles.Body.At(30).Centred().Shrinking(0.7f), Palette.Brass100).At(Side.Top, 0, 196, 760, 44);
        shell.RivalText = shell.RestartPanelObj.Board.Object.Write("", TextStyles.Body.At(26).Centred().Shrinking(0.7f), Palette.Moon).At(Side.Top, 0, 242, 760, 40);
        shell.RunPigText = Pig(shell.RestartPanelObj);

        // In the corner that the frame of the games leaves free, and over the trays.
        var counters = page.Column(16, align: Align.End, across: Align.Start).At(Side.BottomStart, 48, 48, 240, 208);
        // Starts hidden; the star and coin counters stand below it in the same column.
        shell.Limits = counters.Limits();
        // Kept because both flights of stars take this counter as their target.
        var stars = counters.Chip(Things.Star, 0).Counting(StorePageID.EarnedCoins).Object;
        counters.Chip(Things.Coin, 0).Counting(StorePageID.Coin, leastShown: 1);
        // Covers the star and coin counters, the only chips in this column. ToList fixes the
        // selection before the loop changes anything.
        foreach (var chip in counters.AllBelow<Chip>().ToList())
        {
            chip.Button!.IsOn = false;      // nobody shall end up in the store in the middle of a flight
            chip.Object.Require<Tip>().IsBeside = true;
        }
        Store(page, shell);

        shell.heartBrokenEffect = page.Symbol(Signs.BrokenHeart, Colour.Hex("#EE6468"), Palette.Claret, shade: 0.8f).At(Side.Middle, 0, 0, 280, 280).Object.Add<HeartBroken>();
        shell.heartBrokenEffect.Object.Hide();

        // Four stars, each with its own offset from the middle of the burst, so that they do not
        // lie on top of each other.
        shell.CoinCollectEffect = Flight(page, "stars", stars, new(-34, 24), new(34, 34), new(-30, -34), new(38, -26));
        // The type is spelled out because a bare default would be taken for the whole params
        // array, which is null, and the loop in Flight would fail. This way it is one star without
        // an offset.
        shell.giveCoinsEffectRuntime = Flight(page, "star", stars, default(Vector2));
        shell.silverPosition = shell.giveCoinsEffectRuntime.m_gameObject[0];
        // Comes after everything has been put on the page, so that text keys such as Mini_Again
        // are already there to be translated.
        page.Localized();
    }

    private void Won(SceneObject page, EarnCoinManager shell)
    {
        shell.winPanel = Tray(page, shell, "won", "Pell_C_B392");
        (shell.winPanel.LookSeconds, shell.winPanel.RiseSeconds, shell.winPanel.Sound) = (0.6f, 0.4f, InterfaceSound.Star3);
        var board = shell.winPanel.Board!.Object;
        // The row reads from left to right in the order of the calls: star, old sum, ribbon, new
        // sum. Both sums start empty, grow with their text and are kept in the manager's fields.
        var sum = board.Row(22, align: Align.Center).At(Side.Middle, 0, 60, 800, 150);
        sum.Thing(Things.Star).Sized(124, 124);
        shell.oldCoinText = sum.Write("", TextStyles.Display.At(96)).Sized(60, 140).Fitting();
        var ribbon = Picture(sum, TrayPaintings.Ribbon);
        ribbon.Tells("Mini_Times");
        ribbon.Write("×4", TextStyles.Heading.At(40).Centred(), Palette.Brass100).At(Side.Middle, 0, 4, 120, 60);
        shell.newCoinText = sum.Write("", TextStyles.Display.At(96)).Sized(60, 140).Fitting();
        // Takes exactly the same place as the Result row below, so only one of the two can be
        // shown at a time.
        shell.TimesText = board.Write("Mini_Times", TextStyles.Body.At(25).Centred().Shrinking(0.7f), Palette.Paper300).At(Side.Top, 0, 108, 780, 44).Object;
        shell.Result = board.Row(12, align: Align.Center).At(Side.Top, 0, 108, 780, 44);
        // Fact adds to shell.Result, so the row has to exist by now. The order of these three
        // lines is the order on screen: time, gap, score.
        shell.TimeText = Fact(Signs.Watch);
        shell.Result.AddChild("gap").Sized(24, 44);
        shell.ScoreText = Fact(Signs.Cup);
        shell.collect = board.Button("Mini_Collect", plate: Plate.Main, size: 36).At(Side.Bottom, 0, 134, 380, 92);
        shell.WonPigText = Pig(shell.winPanel);

        Label Fact(string sign)
        {
            shell.Result.Symbol(sign, Palette.Brass100, Palette.Brass500).Sized(36, 36);
            return shell.Result.Write("", TextStyles.Figure.At(28)).Sized(40, 44).Fitting();
        }
    }

    /// <summary>
    /// Takes the strip from 84 to 126 above the lower edge, just under the main buttons, which
    /// begin at 128 on the lost trays and 134 on the won one.
    /// </summary>
    private static Label Pig(Tray tray) =>
        tray.Board!.Object.Write("", TextStyles.Body.At(25).Centred().Shrinking(0.7f), Palette.Paper300).At(Side.Bottom, 0, 84, 780, 42);

    /// <summary>
    /// Passes an empty title, so the tray gets no title plate and the words stand on the board
    /// itself. The tray and its button go back as a pair, because each caller stores them in
    /// different fields.
    /// </summary>
    private (Tray Tray, PushButton Again) Lost(SceneObject page, EarnCoinManager shell, string name, string words)
    {
        var tray = Tray(page, shell, name, "");
        var board = tray.Board!.Object;
        board.Write(words, TextStyles.Heading.Centred().Shrinking(0.6f)).At(Side.Top, 0, 110, 760, 110);
        return (tray, board.Button("Mini_Again", Signs.Again, Plate.Main, size: 36).At(Side.Bottom, 0, 128, 380, 96).PressedBy(Key.R));
    }

    private Tray Tray(SceneObject page, EarnCoinManager shell, string name, string title)
    {
        var tray = page.Put<Tray>($"tray {name}").Filling();
        tray.Object.Add<Interlude>();
        // Put in before the board, so that it darkens the game but not the tray.
        tray.Shade = tray.Object.Put<Image>("shade").Filling();
        tray.Shade.Colour = Palette.Night900;
        var board = Picture(tray.Object, TrayPaintings.Tray).At(Side.Middle, 0, 0, TrayPaintings.Width, TrayPaintings.Height);
        tray.Board = board.Add<Group>();
        if (title != "")
            board.TitlePlate(title, widest: 700).At(Side.Top, 0, 12, 320, 80);
        // Where the game has its own, which the shade covers.
        shell.Home.Add(tray.Object.RoundButton(Signs.House).At(Side.TopStart, HomeEdge, HomeEdge, HomeSize, HomeSize).GoingBack());
        // Hidden only when it is complete; whoever shows a tray finds its board, shade and way
        // home in place.
        tray.Object.Hide();
        return tray;
    }

    /// <summary>Whoever has no turns left can have more on the spot.</summary>
    private static void MoreMoves(EarnCoinManager shell)
    {
        var board = shell.OutOfMovesObj!.Board!.Object;
        // The first label on the board is the heading that Lost wrote, so this must run before
        // more text is added. It shrinks to 92 to 152, which makes room for the line at 154 to 198
        // and the ways from 202 to 318.
        board.GetBelow<Label>()!.At(Side.Top, 0, 92, 760, 60);
        board.Write("Mini_MoreMoves", TextStyles.Body.At(28).Centred().Shrinking(0.7f), Palette.Brass100).At(Side.Top, 0, 154, 760, 44);
        shell.MoreMoves = Ways(board.AddChild("ways").At(Side.Top, 0, 202, 800, WayHeight));
        // Where the other trays have it, so that nobody pays by habit.
        shell.OutOfMovesBtn!.At(Side.Bottom, 0, 110, 380, 96);
    }

    private static void Store(SceneObject page, EarnCoinManager shell)
    {
        var panel = page.PopUp(940, 480, "Mini_Store", closes: true);
        var store = shell.EarnedCoins10Objs = panel.Whole!.Add<EarnedCoinStore>();
        store.Panel = panel;
        var rows = panel.Field!.Column(26, new(48, 76, 48, 40), Align.Center);
        store.GiftText = rows.Write("Mini_Hint", TextStyles.Heading.At(34).Centred().Shrinking(0.6f)).Sized(780, 60).Object.Add<LocalizeText>();
        store.Ways = Ways(rows.AddChild("ways").Sized(780, WayHeight));
        // Light below adds to this row, so it is set first. Two lights of 386 and the gap of 28
        // fill its 800.
        store.Lights = rows.Row(28).Sized(800, 60);
        // Light writes its words first, so the icon made afterwards is moved to the back of the
        // order to stand before them.
        Light("Mini_Lantern").Symbol(Signs.Lantern, Palette.Brass100, Palette.Brass500).Sized(44, 44).Object.MoveToBack();
        Light("Use_Hint").Icon(StorePageID.Hint).Sized(44, 44).MoveToBack();

        SceneObject Light(string words)
        {
            var light = store.Lights.Row(12).Sized(386, 60);
            light.Write(words, TextStyles.Note.Shrinking(0.8f) with { MaxLines = 2, WrapsFirst = true }, Palette.Paper300).Sized(330, 60);
            return light;
        }
    }

    /// <summary>
    /// Makes four ways to pay: the film, then what is saved, hints and coins, in that order from
    /// the left. Three of them take 3 × 246 + 2 × 20 = 778 and fit the store's 780, while four
    /// would need 1044.
    /// </summary>
    private static HelpWays Ways(SceneObject place)
    {
        var row = place.Row(20, align: Align.Center);
        var ways = row.Add<HelpWays>();
        var (film, face) = Way(row);
        face.Symbol(Signs.Newsreel, Palette.Brass100, Palette.Brass500).Sized(52, 52);
        face.Write("Store_Free", TextStyles.Heading.At(30).Shrinking(0.6f)).Sized(60, 52).Fitting(150);
        Foot(film, "Mini_Store_Button");
        ways.WatchAdsBtn = film;
        (ways.Saved, ways.Hints, ways.Coins) = (Price(row), Price(row), Price(row));
        return ways;
    }

    private static HelpPrice Price(SceneObject row)
    {
        var (button, face) = Way(row);
        // Sits on the button itself, while icon and price go into the row on its face. The texts
        // stay empty here, and the fields let HelpPrice fill them.
        var price = button.Object.Add<HelpPrice>();
        (price.Button, price.Face) = (button, face.Add<Group>());
        price.Icon = face.AddChild("icon").Sized(56, 56);
        price.PriceText = face.Write("", TextStyles.Figure.At(36)).Sized(40, 56).Fitting();
        price.OwnedText = Foot(button, "");
        // Hangs 10 over the corner and belongs to the face, outside the row, so it does not push
        // icon and price aside.
        price.Plus = button.Object.Require<Feel>().Face!.Surface(Skins.Plus).At(Side.TopEnd, -10, -10, 40, 40).Object;
        return price;
    }

    /// <summary>
    /// Gives back the button and an empty row in the upper part of its face for the caller to fill.
    /// The lower part is left for Foot.
    /// </summary>
    private static (PushButton Button, SceneObject Face) Way(SceneObject row)
    {
        var button = row.Cell("").Sized(246, WayHeight);
        return (button, button.Object.Require<Feel>().Face!.AddChild("price").At(Side.Top, 0, 12, 220, 60).Row(12, align: Align.Center));
    }

    private static Label Foot(PushButton button, string text) =>
        button.Object.Require<Feel>().Face!.Write(text, TextStyles.Note.Centred().Shrinking(0.8f) with { MaxLines = 1 }, Palette.Paper300).At(Side.Bottom, 0, 10, 222, 36);

    /// <summary>Stars that burst out of the tray's one and fly to their counter.</summary>
    private static CollectEffect Flight(SceneObject page, string name, SceneObject counter, params Vector2[] places)
    {
        var flight = page.Put<CollectEffect>($"flight of {name}").Filling();
        (flight.targetPosition, flight.Haste) = (counter, 2.5f);
        // The offsets count from the star on the won tray, taken as 260 left of the middle and 46
        // below it; the first of the four thus starts at -294, 70. If that tray's row moves, these
        // numbers must follow. At least one place is needed, as Build reads the first star.
        foreach (var place in places)
            flight.m_gameObject.Add(flight.Object.Thing(Things.Star).At(Side.Middle, place.X - 260, place.Y + 46, 84, 84).Object);
        flight.Object.Hide();
        return flight;
    }

    private SceneObject Picture(SceneObject parent, Painting painting)
    {
        // Takes its size from the painting, so it is shown at full scale unless the caller sets
        // another size.
        var image = parent.Put<Image>(painting.Name).Sized(painting.Width, painting.Height);
        image.Picture = Use(painting);
        return image.Object;
    }
}
