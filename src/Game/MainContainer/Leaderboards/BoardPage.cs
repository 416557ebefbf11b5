using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A page with the best players of one board, and the player himself at its foot.</summary>
public abstract class BoardPage : Component
{
    private BoardView shown = new([]);

    /// <summary>What the board is about.</summary>
    public Label? What;
    public PlayerList? Players;

    /// <summary>All players, or the friends.</summary>
    public Tabs? Circle;
    public PushButton? RefreshBtn, LoginBtn;

    /// <summary>Makes a picture of the board, if it can be shared.</summary>
    public PushButton? LeaderboardShareBtn;
    public PlayerRow? Own;

    protected static DataManager Data => DataManager.Instance;

    private static IGameService Account => OutsideServices.Current.GameService;

    // By his name alone: friends see the board, too.
    private static PlayerRecord You => PellUserProfileManager.Own with { Name = PellUserProfileManager.ProposedName() };

    public void Show(BoardView board)
    {
        shown = board;
        var isAlone = Circle!.Selected == 1 && board.Best.All(board.IsOwn);
        Players!.Show(isAlone ? [] : [.. board.Best.Select(entry => board.IsOwn(entry) ? You : ToPlayer(entry))], "Ranks_None");
        ShowOwn();
    }

    /// <summary>Null when the board can't be had.</summary>
    protected abstract Task<BoardView?> Read(bool onlyFriends);

    /// <summary>At the end of a row.</summary>
    protected abstract void ShowScore(PlayerRow row, double score);

    /// <summary>Key of the sentence for a player who isn't on the board.</summary>
    protected virtual string WhyNot => "Board_None";

    protected async void Refresh()
    {
        var circle = Circle!.Selected;
        (Players!.Again!.IsInteractable, RefreshBtn!.IsBusy) = (false, true);
        Players.Wait();
        ShowOwn();
        await Data.SignInNeighbour();
        var board = await Read(onlyFriends: circle == 1);
        if (!this.Exists() || circle != Circle.Selected)
            return;
        (Players.Again.IsInteractable, RefreshBtn.IsBusy) = (true, false);
        if (board is null)
        {
            Show(shown with { Best = [] });
            Players.Fail();
        }
        else
        {
            Show(board);
            Data.LeaderBoardDataFetched?.Invoke(true);
        }
    }

    protected override void Created()
    {
        Players!.Dress = (row, place) => Dress(row, shown.Best[place], shown.IsOwn(shown.Best[place]));
        Players.Opened = Open;
        Players.Again!.Clicked.Add(Refresh);
        RefreshBtn!.Clicked.Add(Refresh);
        LoginBtn!.Clicked.Add(() => LoginBtn.SignIn(Refresh));
        Circle!.Changed.Add(_ =>
        {
            Show(shown with { Best = [] });
            Refresh();
        });
    }

    protected override void Started() => Refresh();

    /// <summary>Who stands on a board. He looks as he did then, until the service tells how he looks now.</summary>
    internal static PlayerRecord ToPlayer(LeaderboardEntry entry)
    {
        var looks = ScoreMetadata.Read(entry.Metadata);
        return PlayerRecord.Hearsay(entry.PlayerId, entry.PlayerName) with { Avatar = looks.playerAvatar, Country = looks.country };
    }

    // Boards can be read by somebody whom nobody knows yet. Players can't.
    private void Open(int place)
    {
        var player = Players!.Players[place];
        if (PlayerId.IsValid(player.Id) && !shown.IsOwn(shown.Best[place]))
            SocialRouter.Enter(() => Page.Open<OtherPlayerPage>(Host, page => page.Show(PellUserProfileData.Current.Meet(player))));
    }

    private void Dress(PlayerRow row, LeaderboardEntry entry, bool isOwn)
    {
        row.ShowRank(entry.Rank + 1);
        row.Whole!.Object.Require<Skin>().IsLit = isOwn;
        row.Mark!.Object.Show();
        ShowScore(row, entry.Score);
    }

    private void ShowOwn()
    {
        Own!.Show(You);
        if ((shown.Best.FirstOrDefault(shown.IsOwn) ?? shown.Own) is { } entry)
            Dress(Own, entry, isOwn: true);
        else
        {
            Own.Mark!.Object.Hide();
            Own.Tell(RefreshBtn!.IsBusy ? "" : LocalizationManager.Localize(Account.IsSignedIn ? WhyNot : "PopUp_SignIn_Text"));
        }
        LoginBtn!.Object.SelfShown = shown.Own is null && !Account.IsSignedIn;
        LeaderboardShareBtn?.IsInteractable = shown.Best.Count > 0;
    }
}
