using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The leaf about who has won the most stars, or finished the most levels: everywhere or near the player, among all or among his friends.</summary>
public sealed class RankPage : Component, IPage
{
    public static string Scene => "Shell/Ranks";

    public PlayerList? Players;
    public PlaceTabs? Places;

    /// <summary>All players, or the friends.</summary>
    public Tabs? Circle;

    /// <summary>Stars, or finished levels.</summary>
    public Tabs? Merit;
    public PushButton? Refresh;

    /// <summary>The player himself, whose place may be far below those of the list.</summary>
    public PlayerRow? Own;

    private static PellUserProfileData Known => PellUserProfileData.Current;
    private (string, string)[] Wanted => [.. Places!.ToForm(onlyFriends: Circle!.Selected == 1), ("OrderBy", Merit!.Selected == 1 ? "levels" : "stars")];

    public void Show(RankList ranks)
    {
        var isNew = Players!.Players.Count == 0;
        Players.Show(ranks.Players, "Ranks_None");
        if (isNew && ranks.OwnRank > 1)
            Players.LookAt(ranks.OwnRank - 2);      // whom he could pass next
        ShowOwn(ranks.OwnRank);
    }

    protected override void Created()
    {
        Players!.Dress = (row, place) => Places!.TellPlace(row, Players.Players[place]);
        Players.Again!.Clicked.Add(GetAllPlayersRank);
        Places!.Tabs!.Changed.Add(_ => SetAllPlayersRank());
        Circle!.Changed.Add(_ => SetAllPlayersRank());
        Merit!.Changed.Add(_ => SetAllPlayersRank());
        Refresh!.Clicked.Add(() =>
        {
            GetAllPlayersRank();
            PellUserProfileManager.Instance!.FetchRank();
        });
    }

    protected override void Started() => SetAllPlayersRank();

    private void SetAllPlayersRank()
    {
        Show(new([], 0));
        if (Known.RanksOf(Wanted) is { } ranks)
            Show(ranks);
        else
            GetAllPlayersRank();
    }

    private async void GetAllPlayersRank()
    {
        var wanted = Wanted;
        Players!.Wait();
        var ranks = await Known.FetchRanks(wanted);
        if (!this.Exists() || !wanted.SequenceEqual(Wanted))
            return;
        if (ranks is null)
            Players.Fail();
        else
            Show(ranks);
    }

    private void ShowOwn(int rank)
    {
        var own = PellUserProfileManager.Own;
        Own!.Show(own with { Rank = rank, Name = $"{own.Name} ({LocalizationManager.Localize("Pell_C_B313")})" });
        Places!.TellPlace(Own, own);
        if (DataManager.Instance.userData.PlayerCountryVisibility == 0)
            Own.Tell("");
    }
}
