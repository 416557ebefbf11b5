using UTF;

namespace Orvel_Kestrin;

/// <summary>What a player sees of a board.</summary>
/// <param name="Best">The first one first.</param>
/// <param name="Own">The player himself, who may stand far below them; null when he isn't on the board.</param>
public sealed record BoardView(IReadOnlyList<LeaderboardEntry> Best, LeaderboardEntry? Own = null)
{
    /// <summary>Null when the board can't be had.</summary>
    public static async Task<BoardView?> Read(string board, int count = UtilityData.LEADERBOARD_FETCH_DATA_PEOPLE, bool onlyFriends = false)
    {
        var (data, isSignedIn) = (DataManager.Instance, OutsideServices.Current.GameService.IsSignedIn);
        if (await data.AnonymousSignInGetScore(board, count, onlyFriends) is not { } best)
            return null;
        return new(best, isSignedIn ? await data.GetPlayerScore(board) : null);
    }

    /// <summary>Friends have other ranks among themselves, and some players no id.</summary>
    public bool IsOwn(LeaderboardEntry entry) => Own is not null && entry with { Rank = Own.Rank } == Own;
}
