using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Reports the player's time when a level ends, and shows on a card who was fastest, whenever he looks there. A challenge is between two
/// players, so there it's absent.
/// </summary>
public sealed class LeaderboardCongratualtionPage : Component
{
    private string board = "";

    /// <summary>The card itself: it opens the whole board.</summary>
    public PushButton? OnlineLeaderboardBtn;

    /// <summary>In the place of the player's own time, as long as nobody knows him.</summary>
    public PushButton? LoginBtn;

    /// <summary>The best, and below them the player who isn't among them.</summary>
    public List<BoardLine> Lines = [];

    /// <summary>Where a cog turns until they are there.</summary>
    public SceneObject? Waiting;
    public Label? Note;

    private static DataManager Data => DataManager.Instance;

    public void EnableLeaderboard() => Page.Open<LeaderBoardEffect>(Host, page => page.ShowLeaderBoard(Data.gameData.CurrentLevel));

    public void Show(BoardView? view)
    {
        BusyCog.Show(Waiting!, false);
        Note!.Object.SelfShown = view is null or { Best: [] };
        Note.Text = LocalizationManager.Localize(view is null ? "People_No_Answer" : "Ranks_None");
        LoginBtn!.Object.SelfShown = view is { Own: null } && !OutsideServices.Current.GameService.IsSignedIn;
        var room = Lines.Count - (LoginBtn.Object.SelfShown ? 1 : 0);
        var best = view?.Best.Take(room).ToList() ?? [];
        if (view?.Own is { } own && !best.Exists(view.IsOwn))
            best = [.. best.Take(room - 1), own];
        for (var i = 0; i < Lines.Count; i++)
            Lines[i].Show(best.ElementAtOrDefault(i), i < best.Count && view!.IsOwn(best[i]));
    }

    protected override void Created()
    {
        OnlineLeaderboardBtn!.Clicked.Add(EnableLeaderboard);
        LoginBtn!.Clicked.Add(() => LoginBtn.SignIn(Report));
        Data.LeaderBoardDataFetched += LoadPlayers;
    }

    protected override void Started()
    {
        board = LevelBoards.NameOf(Data.gameData.CurrentLevel);
        var card = OnlineLeaderboardBtn!.Object;
        card.SelfShown = board is not "" && !CurrentActiveChallenge.IsInChallenge;
        if (card.SelfShown)
            Report();
    }

    protected override void Destroyed()
    {
        if (BaseDataManager.Instance is DataManager data)
            data.LeaderBoardDataFetched -= LoadPlayers;
        UtilityData.LEVEL_SKIPED = 0;
    }

    private async void Report()
    {
        BusyCog.Show(Waiting!, true);
        await Data.SignInNeighbour();
        await LevelBoards.Report(Data.gameData.CurrentLevel, isSkipped: UtilityData.LEVEL_SKIPED == 1);
        if (this.Exists())
            LoadPlayers(true);
    }

    // The whole board may have come when this card couldn't have it.
    private async void LoadPlayers(bool isThere)
    {
        var view = await BoardView.Read(board);
        if (this.Exists())
            Show(view);
    }
}
