/*
 * Connects the level's buttons for hints, skips, settings and the store to GameManager, and
 * GameManager's events to the managers that act on them. A click on a puzzle or game button does
 * no work here: it only sends GameManager a request with an id. The events carry an id too, by
 * which the Find methods pick the manager to call. WireLevel subscribes to the events and wires
 * the level's own buttons, while each Wire overload handles the buttons of one manager. The two
 * directions share nothing but the ids, so a button must send the id by which its manager is
 * found.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

// Requests for help and their answers.
public sealed partial class MainContainerLevelManager
{
    public void OnClickHintButton() => GameManager.OnClickHintButton();
    public void OnClickHiddenGameHintButton(int id) => GameManager.OnClickHiddenGameHintButton(id);

    /// <summary>Shows the player's coins on all buttons for help. Help itself is free.</summary>
    public void OnUIUpdate()
    {
        // Needs PellDataManager to be set by the time the update event comes; a null there throws.
        var coins = GameManager.PellDataManager!.PellGameData.GoldCoinCount;
        foreach (var counter in Counters)
            counter.Show(coins);
    }

    /// <summary>
    /// Put together anew on each read, so managers added to the lists since the last update are
    /// included. Two puzzles and one manager of each other kind give 2 + 2*3 + 3 + 2 + 2 = 15
    /// counters.
    /// </summary>
    private IEnumerable<ValueCountButton> Counters =>
    [
        HintCountButton, VideoCountButton,
        .. PuzzleManagers.SelectMany(puzzle => new[] { puzzle.PuzzleHintText, puzzle.PuzzleVideoText, puzzle.PuzzleSkipText }),
        .. MiniGameManagers.SelectMany(game => new[] { game.MiniGamePaidHintText, game.MiniGameSkipText, game.MiniGameLoseSkipText }),
        .. SolvingManagers.SelectMany(solving => new[] { solving.SolvingHintText, solving.SolvingSkipText }),
        .. HiddenGameManagers.SelectMany(game => new[] { game.HiddenGameHintText, game.HiddenGameSkipText }),
    ];

    /// <summary>
    /// Run it once per level: += appends, so a second run would make one event call its handlers
    /// twice. A button that is null is skipped together with its handler.
    /// </summary>
    private void WireLevel()
    {
        WalkthroughButton?.Clicked.Add(() => Click(GameManager.OnClickLevelWalkthroughButton));
        WalkthroughButton?.Object.Hide();
        SettingsButton?.Clicked.Add(() => Click(GameManager.OpenSettingsPage));
        CoinButton?.Clicked.Add(() => Click(() => DataManager.Instance.GoToStore(StorePageID.Coin)));

        GameManager.OnUIUpdate += OnUIUpdate;
        // The lambdas read Hub and the level's event when the page opens or closes, not while
        // wiring.
        GameManager.OnSettingsPageOpened += () => Tell(Hub.SetIsInSettingsPage, true, OpenedSettingsPage);
        GameManager.OnSettingsPageClosed += () => Tell(Hub.SetIsInSettingsPage, false, ClosedSettingsPage);
        GameManager.OnStorePageOpened += () => Tell(Hub.SetIsInStorePage, true, OpenedStorePage);
        GameManager.OnStorePageClosed += () => Tell(Hub.SetIsInStorePage, false, ClosedStorePage);

        GameManager.OnLevelHint += () => Hub.BaseHintManager?.OnHint();
        GameManager.OnLevelSkip += OnLevelSkip;
        GameManager.OnLevelReset += OnLevelReset;
        GameManager.OnHome += OnHome;

        // An id for which no manager is found is ignored, here and in the handlers below.
        GameManager.OnPuzzleSkip += id => FindPuzzleManager(id)?.PuzzleSkip();
        GameManager.OnPuzzlePaidHint += id => FindPuzzleManager(id)?.PuzzlePaidHint();
        GameManager.OnPuzzleVideo += id => FindPuzzleManager(id)?.PuzzleWalkthrough();
        GameManager.OnPuzzleEasy += id => FindPuzzleManager(id)?.PuzzleEasyMode();
        GameManager.OnPuzzleMedium += id => FindPuzzleManager(id)?.PuzzleMediumMode();
        GameManager.OnPuzzleOutOfMovesUseHint += id => FindPuzzleManager(id)?.PuzzleOutOfMovesUseHint();
        GameManager.OnPuzzleOutOfMovesWatchAds += id => FindPuzzleManager(id)?.PuzzleOutOfMovesWatchAd();
        GameManager.OnPuzzleChallengeAccept += id => FindPuzzleManager(id)?.OnPuzzleChallengeAccept();
        GameManager.OnSolvingSkip += id => FindSolvingManager(id)?.SolvingSkip();
        GameManager.OnMiniGamePaidHint += id => FindMiniGameManager(id)?.MiniGamePaidHint();
        GameManager.OnMiniGameSkip += id => FindMiniGameManager(id)?.MiniGameSkip();
        GameManager.OnMiniGameBuy += id => FindMiniGameManager(id)?.MiniGameBuyObject();
        GameManager.OnMiniGameOutOfMovesUseHint += id => FindMiniGameManager(id)?.MiniGameOutOfMovesUseHint();
        GameManager.OnMiniGameOutOfMovesWatchAds += id => FindMiniGameManager(id)?.MiniGameOutOfMovesWatchAd();
        // Goes to the hint manager of that hidden game, not to the level's own one used for
        // OnLevelHint.
        GameManager.OnHiddenGameHint += id => FindHiddenGameManager(id)?.BaseHiddenGameHintManager?.OnHint();
        GameManager.OnHiddenGameSkip += id => FindHiddenGameManager(id)?.HiddenGameSkip();
    }

    private void Wire(PuzzleManager puzzle)
    {
        // Read once, so the puzzle needs its final id before it is wired. Wired with 3 and changed
        // to 4 afterwards, its buttons would still send 3.
        var id = puzzle.PuzzleUniqueID;
        puzzle.CoinButton?.Clicked.Add(GameManager.OpenStorePage);
        puzzle.SkipButton?.Clicked.Add(() => GameManager.OnClickPuzzleSkip(id));
        puzzle.OutOfMovesSkipButton?.Clicked.Add(() => GameManager.OnClickPuzzleSkip(id));
        // The request is handed over as an action, so AskBefore decides whether and when it runs.
        puzzle.PaidHintButton?.Clicked.Add(() => GameManager.AskBefore(() => GameManager.OnClickPuzzlePaidHint(id)));
        puzzle.WalkthroughButton?.Clicked.Add(() => GameManager.OnClickPuzzleVideo(id));
        puzzle.WalkthroughButton?.Object.Hide();
        puzzle.EasyModeButton?.Clicked.Add(() => GameManager.OnClickPuzzleEasy(id));
        puzzle.MediumModeButton?.Clicked.Add(() => GameManager.OnClickPuzzleMedium(id));
        puzzle.OutOfMovesBuyWithHintButton?.Clicked.Add(() => GameManager.OnClickPuzzleOutOfMovesUseHint(id));
        puzzle.OutOfMovesBuyWithAdsButton?.Clicked.Add(() => GameManager.OnClickPuzzleOutOfMovesWatchAds(id));
        puzzle.ChallengeAcceptButton?.Clicked.Add(() => GameManager.OnClickPuzzleChallengeAccept(id));
    }

    private void Wire(MiniGameManager game)
    {
        var id = game.MiniGameUniqueID;
        game.CoinButton?.Clicked.Add(GameManager.OpenStorePage);
        game.PaidHintButton?.Clicked.Add(() => GameManager.AskBefore(() => GameManager.OnClickMiniGamePaidHint(id)));
        foreach (var button in game.SkipButtons)
            button.Clicked.Add(() => GameManager.OnClickMiniGameSkip(id));
        // The id is fixed at wiring, but the sprite is read at the click, so a picture changed in
        // between is the one sent.
        game.BuyObjectButton?.Clicked.Add(() => GameManager.OnClickMiniGameBuy(id, game.BuyObjectSprite));
        game.OutOfMovesBuyWithHintButton?.Clicked.Add(() => GameManager.OnClickMiniGameOutOfMovesUseHint(id));
        game.OutOfMovesBuyWithAdsButton?.Clicked.Add(() => GameManager.OnClickMiniGameOutOfMovesWatchAds(id));
    }

    /// <summary>
    /// Unlike the puzzle's, this id is read at each click, so a later change is followed.
    /// </summary>
    private void Wire(SolvingManager solving) =>
        solving.SkipButton?.Clicked.Add(() => GameManager.OnClickSolvingSkip(solving.SolvingUniqueID));

    private void Wire(HiddenGameManager game) =>
        game.SkipButton?.Clicked.Add(() => GameManager.OnClickHiddenGameSkip(game.HiddenGameUniqueID));

    /// <summary>
    /// The sound starts before the request, which may open a page or throw.
    /// </summary>
    private void Click(Action request)
    {
        MainContainerAudioManager?.StartPlayingAudio(0);
        request();
    }

    /// <summary>
    /// The hub's flag is set before the level's event is raised, so listeners that ask the hub
    /// already see the new state.
    /// </summary>
    private static void Tell(Action<bool> hub, bool isOpen, SceneEvent level)
    {
        hub(isOpen);
        level.Raise();
    }
}
