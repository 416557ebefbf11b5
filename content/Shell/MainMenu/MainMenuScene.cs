/*
 * Lays out the main menu and ties its buttons to the pages they open. Build sets up the camera,
 * two templates and one page, adds the components that run the page, and lets Plates, Treats and
 * Doors fill it. MainMenuPage and the badge components receive the buttons and labels that they
 * work with later. The plates stack downwards through the field foot, which Hang moves on after
 * each one, so the order of the Hang calls is the order on the screen.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Shell.Wheels;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using UTF;

namespace BrindleCove.Content.Shell;

/// <summary>The main menu: plates that hang on chains before the harbour. Each page that it leads to is a scene of its own.</summary>
public sealed class MainMenuScene : SceneDesign
{
    /// <summary>
    /// ChainLength is the gap between two plates, so a usual plate takes 80 + 26 = 106 of the
    /// height.
    /// </summary>
    private const float PlateWidth = 480, PlateHeight = 80, ChainLength = 26;

    private static readonly Painting Chain = MenuPaintings.Chain;

    /// <summary>
    /// Top edge of the next plate, counted from the top of the page.
    /// </summary>
    private float foot;

    public override string Name => UtilityData.newMainMenuSceneName;

    /// <summary>The pages that every player opens; others are fetched when somebody wants them.</summary>
    public override IReadOnlyList<string> Companions =>
    [
        MainMenuUpdated.Scene, LevelSelectionManager.Scene, SettingsManager.Scene, BrenwickMainMenu.Scene, DailyGiftPage.Scene,
        EarnedCoinsPuzzleManager.Template,
    ];

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["all done"] = _ => ShellParts.CatchUp(),
        ["long name"] = scene =>
        {
            // An overlong name shows how the player strip, 440 wide, copes with it.
            DataManager.Instance.userData.PlayerID = "MIRA2025";
            PellUserProfileManager.Instance!.UpdatePlayerUserName("The lighthouse keeper's grand-daughter");
        },
        ["message"] = scene => PushBanner.Show(scene.Host, new() { Type = "AcceptChallengeFriends", SenderName = "Bartholomew Vantongeren" }),
    };

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        Instance(new ShellTemplate());
        Instance(new HarbourTemplate());
        var page = Page("menu");
        var menu = page.Add<MainMenuPage>();
        page.Add<ConnectionPopUps>();
        page.Add<PlayStoreUpdate>();
        page.Add<MainMenuOpenPageOrder>();
        page.Add<RaceWins>();
        page.GameTitle();
        Plates(page, menu);
        Treats(page);
        Doors(page, menu);
        page.PlayerStrip().At(Side.TopStart, 700, 36, 440, 80);
        page.Wallet();
        page.RoundButton(Signs.Cog).At(Side.TopEnd, 48, 36, 80, 80).Opens<SettingsManager>();
        page.Localized();
    }

    private void Plates(SceneObject page, MainMenuPage menu)
    {
        // Starts the stack afresh. Play covers 364 to 476, so Chapters hangs at 364 + 112 + 26 =
        // 502, Mini_Hub at 608 and Store at 714. After that foot is 820, and the note goes to 812,
        // clear of Store's lower edge at 794.
        foot = 364;
        menu.playBtn = Hang(page, menu, "Menu_Play", null, 112, Plate.Main, note: "0", size: 38);
        // Text and note belong to the button's face, so they are fetched from there for the menu
        // to hold.
        var face = menu.playBtn.Object.Require<Feel>().Face!.Require<ButtonFace>();
        (menu.PlayText, menu.PlayNote) = (face.Text!.Object.Add<LocalizeText>(), face.Note);
        Hang(page, menu, "Chapters", Signs.Book).Opens<MainMenuUpdated>();
        Hang(page, menu, "Mini_Hub", Signs.Toys).Object.Add<CupboardDoor>();
        Hang(page, menu, "Store", Signs.Bag).Opens<StorePage>();
        menu.SoonText = page.Write("Menu_Soon", TextStyles.Note.Centred().Shrinking(0.8f)).At(Side.TopStart, 96, foot - 8, PlateWidth, 36).Object;
    }

    /// <summary>What is new each day.</summary>
    private void Treats(SceneObject page)
    {
        // Three buttons and two gaps need 3 * 108 + 2 * 52 = 428 of the 480.
        var row = page.Row(52).At(Side.BottomStart, 104, 112, 480, 108);
        var gift = Treat(row, Things.Gift, "Gift").Opens<DailyGiftPage>();
        gift.Object.Add<DailyGiftBadge>().Count = gift.Badge(0);
        var pig = Treat(row, Things.Pig, "PiggyBank").Opens<PiggyBank>();
        pig.Object.Add<PiggyBankBadge>().Count = pig.Badge(0);
        var wheel = Treat(row, Use(WheelPaintings.Icon), "Wheel").Opens<FreeSpinWheel>();
        // The picture is looked up in the face by its name; if it were called anything but
        // wheel-icon, there would be nothing to add the Sway to.
        var check = wheel.Object.Add<FreeSpinWheelAnimationCheck>();
        (check.Count, check.FreeSpinWheelAnimator) = (wheel.Badge(0), wheel.Object.Require<Feel>().Face!.Child("wheel-icon")!.Add<Sway>());

        static PushButton Treat(SceneObject row, Picture thing, string name) =>
            row.RoundButton(thing, name, Palette.Claret.Lit(-0.45f)).Sized(108, 108);
    }

    /// <summary>What one looks at now and then.</summary>
    private static void Doors(SceneObject page, MainMenuPage menu)
    {
        var row = page.Row(52, align: Align.End).At(Side.BottomEnd, 84, 124, 800, 88);
        // Gets no page to open here; the button is handed to MainMenuPage instead.
        menu.MoreGamesButton = row.RoundButton(Signs.Door, "PopUp_Games").Sized(88, 88);
        row.NeighboursButton().Sized(88, 88);
        row.RoundButton(Signs.Awards, "Awards").Sized(88, 88).Opens<AchievementsPage>();
        row.RoundButton(Signs.News, "News").Sized(88, 88).Opens<GiftPromotion>();
    }

    /// <summary>A plate below the last one.</summary>
    private PushButton Hang(
        SceneObject page, MainMenuPage menu, string text, string? sign, float height = PlateHeight, Plate plate = Plate.Usual, string note = "", float size = 30)
    {
        var group = page.AddChild($"plate {text}").At(Side.TopStart, 96, foot, PlateWidth, height);
        // The first plate has nothing above it and so gets no chains. This relies on the list
        // being empty when Plates begins, and on the count being read before the group joins it.
        if (menu.allButtonSlideEfect.Count > 0)
            foreach (var x in new[] { 58f, PlateWidth - 82 })
            {
                // The chain is 48 long and starts 34 above its plate: it bridges the gap of 26,
                // with 8 over the plate above and 14 over this one. Both stand 58 from their edge,
                // as 480 - 82 + 24 = 422.
                var chain = group.Put<Image>("chain").At(Side.TopStart, x, -ChainLength - 8, Chain.Width, Chain.Height);
                (chain.Picture, chain.TakesHits) = (Use(Chain), false);
            }
        menu.allButtonSlideEfect.Add(group);
        foot += height + ChainLength;
        return group.Button(text, sign, plate, note, size).Filling();
    }
}
