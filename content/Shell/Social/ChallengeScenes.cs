/*
 * Builds the pages of challenges between players: the overview with three parts, the claim of race
 * rewards, the choice of friends, the two contestants before a race, and the result. Each Build
 * creates the widgets and stores them in the page's script, which fills the empty labels later.
 * States feed those scripts with made-up players and times, so the pages can be seen without a
 * server. Earned and Sides are shared: the first serves the claim and the result, the second both
 * pages with two contestants.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell;

/// <summary>Three parts beside their names: received challenges, levels for new ones, and how the old ones went.</summary>
public sealed class ChallengesScene : SocialScene<ChallengesPage>
{
    /// <summary>
    /// Used for the template's box and for the list that places its copies, so that both agree.
    /// </summary>
    private const float RowHeight = 92;

    /// <summary>
    /// Each state selects its part by index, in the order in which Fill names them: received 0,
    /// levels 1, history 2.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["received"] = When(page =>
        {
            // The documents are made here and handed straight to the part. The last of the seven,
            // i = 6, is level 7 with a time of 900 + 83 * 6 = 1398.
            page.Parts!.Selected = 0;
            page.Parts.Pages[0].Require<ReceivedChallenges>().Show([.. Crowd.Of(7).Select((player, i) =>
                new Document<ChallengeFriends>($"{i}", default, new() { ChallengerID = player.Id, ChallengerName = player.Name, LevelNo = i + 1, TargetTimer = 900 + 83 * i }))]);
        }),
        ["levels"] = When(page => ShowLevels(page)),
        ["search"] = When(page => ShowLevels(page).ChallengeLevelSearchInputField!.Text = LocalizationManager.Localize("A Toast at Midnight")),
        ["none"] = When(page => page.Parts!.Selected = 1),
        ["history"] = When(page =>
        {
            page.Parts!.Selected = 2;
            // One result for each of the seven players below; a larger crowd would run past the
            // end of this array.
            string[] results = ["Pending", "Victory", "Defeat", "Quit", "Declined", "Victory", "Defeat"];
            // The history is passed as one text, as records of five fields: player, target, time,
            // result and a mark. The mark is "Received" for the last two players and empty for the
            // first five, but its separator is written all the same.
            page.Parts.Pages[2].Require<ChallengeHistory>().Show(string.Join(Backend.RecordSeparator, Crowd.Of(7).Select((player, i) =>
                string.Join(Backend.FieldSeparator, player.Id, ChallengeFriends.TargetOf(i + 1), 900 + 83 * i, results[i], i > 4 ? "Received" : ""))));
        }),
    };

    protected override void Fill(SceneObject rows, ChallengesPage page)
    {
        (page.Parts, var rail) = rows.Parts("Challenge_Received", "Challenge_Levels", "Challenge_History");
        // The badge hangs on the button of the first part, so it can be seen from the other parts
        // as well.
        page.Received = page.Parts.Buttons[0].Object.Badge(0).At(Side.TopEnd, -6, -6, 38, 38);
        // The note must exist before ReceivedChallenges takes it over below; both then write to
        // the same label.
        page.Note = rail.PassingNote().Sized(262, 100).Sharing();
        var received = page.Parts.Pages[0].Add<ReceivedChallenges>();
        (received.Players, received.Note) = (page.Parts.Pages[0].PlayerList(false, "Challenge_Accept", "Requests_No"), page.Note);
        Levels(page.Parts.Pages[1]);
        // Old challenges need no answer, so this list gets no button keys.
        page.Parts.Pages[2].Add<ChallengeHistory>().Players = page.Parts.Pages[2].PlayerList(false);
    }

    /// <summary>
    /// Fills the part with levels for two states and returns it, so that the search state can go on
    /// to type into its field.
    /// </summary>
    private static ChallengeLevels ShowLevels(ChallengesPage page)
    {
        // Keeps twelve times, under 12, 24 and so on to 144, rising from 797 to 1864. They have to
        // be in the DataManager before the list is fetched, or it would not contain them.
        for (var i = 1; i <= 12; i++)
            DataManager.Instance.KeepTime(12 * i, 700 + i * 97);
        page.Parts!.Selected = 1;
        var levels = page.Parts.Pages[1].Require<ChallengeLevels>();
        levels.FetchLevelCompletedList();
        return levels;
    }

    /// <summary>
    /// Puts together a search field, a scrolling list of levels with its bar, and a text for when
    /// there are none.
    /// </summary>
    private static void Levels(SceneObject column)
    {
        var levels = column.Add<ChallengeLevels>();
        var head = column.Row(20).Sized(600, 64);
        head.Write("Challenge_Levels_Text", TextStyles.Note.Shrinking(0.8f), Palette.Paper300).Sized(600, 58).Sharing();
        levels.ChallengeLevelSearchInputField = head.SearchField("Challenge_Levels_Search").Sized(340, 58);
        var area = column.Row(12, across: Align.Fill).Sized(600, 400).Sharing();
        var view = levels.ChallengeLevelScrollView = area.AddChild("levels").Sized(600, 400).Sharing().ScrollingColumn(0);
        area.BarFor(view);
        // The scrolling column brings a Stack that lays out its children. RowList places rows
        // itself by height and spacing, so the Stack goes first, or both would arrange the same
        // content.
        view.Content!.Remove(view.Content.Require<Stack>());
        levels.Rows = view.Content.Add<RowList>();
        (levels.Rows.RowHeight, levels.Rows.Spacing, levels.Rows.Template) = (RowHeight, 10, Level(column).Object);
        // The template is a real object on the page and would otherwise be seen as an empty row.
        levels.Rows.Template.Hide();
        // Written on the view and not on its content, so that it does not belong to the rows.
        levels.ChallengesLevelFriendsNoLevelText = view.Object.Write("Challenge_Levels_None", TextStyles.Body.At(30).Centred()).At(Side.Middle, 0, 0, 900, 120);
    }

    /// <summary>
    /// Makes one row as a pattern: name, watch, time and button, with both labels empty. The name
    /// shares in the free width, so long ones get whatever the rest leaves.
    /// </summary>
    private static ChallengeLevelItem Level(SceneObject column)
    {
        var cell = column.Surface(Skins.Cell).Free().At(Side.TopStart, 0, 0, 1200, RowHeight);
        var line = cell.Object.Row(20, new(28, 0, 20, 0));
        var level = cell.Object.Add<ChallengeLevelItem>();
        level.LevelName = line.Write("", TextStyles.Body.At(29).Shrinking(0.65f) with { Weight = 700 }).Sized(400, 60).Sharing();
        line.Symbol(Signs.Watch, Palette.Brass100, Palette.Brass500).Sized(36, 36);
        level.LevelTime = line.Write("", TextStyles.Figure).Sized(150, 40);
        level.ChallengeLevelButton = line.Button("Pell_C_Challenge", size: 24).Sized(250, 66);
        return level;
    }

    /// <summary>
    /// Adds a picture and an empty number behind it, and returns only the number for the caller to
    /// fill.
    /// </summary>
    internal static Label Earned(SceneObject row, Picture thing)
    {
        row.Thing(thing).Sized(64, 64);
        return row.Write("", TextStyles.Figure.At(36)).Sized(90, 64);
    }
}

/// <summary>What won races have earned.</summary>
public sealed class RaceClaimScene : PageScene<RaceClaimPage>
{
    /// <summary>
    /// Shows the page as after three won races.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>> { ["three"] = When(page => page.Show(3)) };

    protected override void Build(SceneObject page, RaceClaimPage claim)
    {
        var rows = Window(page, 820, 560, "Challenge_Claim").Field!.Column(20, new(56, 64, 56, 40));
        // Takes the spare height of the column, which keeps reward, button and note at the lower
        // edge.
        claim.CountText = rows.Write("", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }).Sharing();
        var reward = rows.Row(24, align: Align.Center).Sized(600, 84);
        claim.CoinText = ChallengesScene.Earned(reward, Things.Coin);
        claim.StarText = ChallengesScene.Earned(reward, Things.Star);
        claim.ClaimButton = rows.Button("LevelEnd_Take", plate: Plate.Main).Sized(600, 88);
        claim.Note = rows.PassingNote().Sized(600, 32);
        page.Wallet();
    }
}

/// <summary>A level and a time to beat, and the friends who could try.</summary>
public sealed class ChallengeFriendsScene : PageScene<ChallengeFriendsPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["300"] = When(page =>
        {
            // The page first gets its level and time; the 300 players then go directly into its
            // list, which tries it with far more rows than fit.
            page.ShowFriendsListForLevelChallenge(3, 1234);
            page.Friends!.Show(Crowd.Of(300), "");
        }),
    };

    protected override void Build(SceneObject page, ChallengeFriendsPage script)
    {
        var rows = Window(page, 1400, 900, "Pell_C_Challenge").Field!.Column(16, new(40, 64, 40, 28));
        var target = rows.Row(18, align: Align.Center).Sized(600, 56);
        script.LevelName = target.Write("", TextStyles.Heading.At(32).AtEnd().Shrinking(0.6f)).Sized(700, 56);
        target.Symbol(Signs.Watch, Palette.Brass100, Palette.Brass500).Sized(38, 38);
        script.LevelTime = target.Write("", TextStyles.Figure.At(32), Palette.Brass100).Sized(300, 56);
        var head = rows.Row(20).Sized(600, 64);
        script.Places = head.PlaceTabs();
        script.Places.Sized(600, 58).Sharing();
        script.SearchOurFriendsSearchInputField = head.SearchField().Sized(380, 58);
        script.Friends = rows.PlayerList(true, "Pell_C_Challenge");
        script.Note = rows.PassingNote().Sized(600, 32);
        // Made after the list but added to the head row, so it stands behind the search field: the
        // parent decides the place, and within it the order of the calls.
        script.ChallengeFriendsSendAllButton = head.RoundButton(Signs.Challenge).Sized(58, 58);
        script.ChallengeFriendsSendAllButton.Object.Tells("Challenge_All");
        // The share script reports through the page's own note, which therefore has to be made
        // before.
        script.Link = page.Add<DailyChallengeShare>();
        (script.Link.Note, script.Link.ShareBtn) = (script.Note, head.RoundButton(Signs.Link).Sized(58, 58));
        script.Link.ShareBtn.Object.Tells("Challenge_Link");
    }
}

/// <summary>Two players, a level, a time.</summary>
public sealed class VersusScene : PageScene<VersusPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["race"] = When(Show),
        ["administrator"] = When(page =>
        {
            // The page is shown first and the two extra buttons after it, so they are visible
            // whatever ShowVersusPage did with them.
            Show(page);
            page.WinButton!.Object.Show();
            page.LoseButton!.Object.Show();
        }),
    };

    /// <summary>
    /// The same invented challenge as on the result page: level 3, to be beaten in 1234.
    /// </summary>
    private static void Show(VersusPage page) =>
        page.ShowVersusPage(new() { LevelNo = 3, TargetTimer = 1234, ChallengerID = "TOWN0001", ChallengerName = "Old Tobias" });

    protected override void Build(SceneObject page, VersusPage versus)
    {
        var rows = Window(page, 1060, 720, "Challenge_Versus").Field!.Column(20, new(56, 66, 56, 44));
        versus.TargetName = rows.Write("", TextStyles.Heading.At(32).Centred().Shrinking(0.6f)).Sized(600, 48);
        (versus.Own, versus.Challenger) = Sides(rows);
        var answers = rows.Row(20).Sized(600, 96);
        versus.LoseButton = answers.Button("Pell_C_B50").Sized(230, 84);
        // The three buttons and two gaps need 900; whatever the row has beyond that goes to this
        // one.
        versus.PlayButton = answers.Button("Menu_Play", plate: Plate.Main, size: 38).Sized(400, 96).Sharing();
        versus.WinButton = answers.Button("Pell_C_B10").Sized(230, 84);
    }

    /// <summary>
    /// The order of the calls is the order on the screen: own side, symbol, other side. The second
    /// contestant is made only in the return, after the symbol, and moving it up would put both
    /// players next to each other.
    /// </summary>
    internal static (Contestant Own, Contestant Other) Sides(SceneObject rows)
    {
        var sides = rows.Row(24, align: Align.Center).Sized(600, 340).Sharing();
        var own = sides.Contestant();
        sides.Symbol(Signs.Challenge, Palette.Brass100, Palette.Brass500).Sized(110, 110);
        return (own, sides.Contestant());
    }
}

/// <summary>The same two after the race.</summary>
public sealed class ChallengeResultScene : PageScene<ChallengeResultPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["won"] = Is(isWon: true),
        ["lost"] = Is(isWon: false),
    };

    protected override void Build(SceneObject page, ChallengeResultPage result)
    {
        var rows = Window(page, 1060, 860, "Challenge_Result").Field!.Column(14, new(56, 66, 56, 44));
        result.Result = rows.Write("", TextStyles.PageTitle.Centred().Shrinking(0.6f)).Sized(600, 76).Object.Add<LocalizeText>();
        result.LevelNumberText = rows.Write("", TextStyles.Label.At(25).Centred().Shrinking(0.75f), Palette.Moon).Sized(600, 36);
        (result.Own, result.Challenger) = VersusScene.Sides(rows);
        // Reward and note share this one place of fixed height, so the buttons below do not move
        // whichever of them is seen.
        var place = rows.AddChild("reward").Sized(600, 72);
        result.Reward = place.Row(20, align: Align.Center);
        // The amounts are written once while building; this scene does not change them later.
        ChallengesScene.Earned(result.Reward, Things.Coin).Text = $"+{UtilityData.ChallengeVictoryReward}";
        ChallengesScene.Earned(result.Reward, Things.Star).Text = $"+{UtilityData.ChallengeVictoryStarReward}";
        result.Note = place.Write("Challenge_Undelivered", TextStyles.Note.Centred().Shrinking(0.8f), Palette.Brass300);
        var buttons = rows.Row(24).Sized(600, 88);
        result.MoreChallengesButton = buttons.Button("Challenge_More", Signs.Challenge).Sized(400, 88).Sharing();
        var share = result.Object.Add<LevelCompleteRewardShare>();
        share.Share = buttons.RoundButton(Signs.Camera).Sized(84, 84);
        share.Share.Object.Tells("LevelEnd_Share");
        // The whole row is handed over for hiding, and the share button is itself part of it.
        share.hideObjects = [buttons];
        result.RetryChallengeButton = buttons.Button("LevelEnd_Again", Signs.Again, Plate.Main).Sized(400, 88).Sharing();
    }

    /// <summary>
    /// Makes the state for either result. The player's time is set before Show and must fit the
    /// flag, since the two are given separately: 1100 is under the target of 1234, 1300 over it.
    /// </summary>
    private static Action<Scene> Is(bool isWon) => When(page =>
    {
        DataManager.Instance.gameData.lastLevelCompletedTime = isWon ? 1100 : 1300;
        page.Show(new() { LevelNo = 3, TargetTimer = 1234, ChallengerID = "TOWN0001", ChallengerName = "Old Tobias" }, isWon);
        // Set after Show so that it has the last word: the reward is seen only for a win.
        page.Reward!.SelfShown = isWon;
    });
}
