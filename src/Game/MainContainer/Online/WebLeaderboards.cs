/*
 * Reads and writes leaderboards with JSON over the account's requests. Send lets a board be asked
 * for only after one of the two sign-ins has set IsSignedIn. Ask makes an exception of a failed
 * reply, while AddScore looks at the reply itself to tell a refusal from other failures.
 */
using System.Text;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Leaderboards at the service. Everybody may read them; times are taken from accounts alone.</summary>
public sealed class WebLeaderboards(WebGameService account) : IOnlineLeaderboards
{
    private sealed class Entry
    {
        public string id = "", name = "", metadata = "";
        public int rank = -1;
        public double score = -1;

        public LeaderboardEntry ToEntry() => new(id, name, rank, score, metadata);
    }

    private sealed class Page
    {
        public List<Entry> entries = [];
    }

    private sealed class Score
    {
        public double score;
        public string metadata = "";
    }

    public bool IsSignedIn { get; private set; }

    public async Task SignIn(string gameServiceCode)
    {
        // Cleared first, so a sign-in that throws leaves nobody signed in, even if somebody was
        // before.
        IsSignedIn = false;
        await Ask(HttpMethod.Post, $"/boards?code={Uri.EscapeDataString(gameServiceCode)}");
        IsSignedIn = true;
    }

    public Task SignInAnonymously()
    {
        // Only the flag is set; the service isn't asked.
        IsSignedIn = true;
        return Task.CompletedTask;
    }

    public Task SetPlayerName(string name) => Ask(HttpMethod.Put, $"/boards?name={Uri.EscapeDataString(name)}");

    public async Task<bool> AddScore(string board, double score, string metadata = "")
    {
        var reply = await Send(HttpMethod.Post, Address(board), Encoding.UTF8.GetString(RecordJson.Write(new Score { score = score, metadata = metadata })));
        // A refusal gives false, while other failures throw an IOException.
        if (!reply.IsRefused)
            reply.Require();
        return reply.IsSuccess;
    }

    public Task<IReadOnlyList<LeaderboardEntry>> GetScores(string board, int count = 10, bool onlyFriends = false) =>
        Read(board, FormattableString.Invariant($"?count={count}&friends={(onlyFriends ? 1 : 0)}"));

    /// <summary>
    /// Null when the page comes back without entries.
    /// </summary>
    public async Task<LeaderboardEntry?> GetPlayerScore(string board) => (await Read(board, "?own=1")).FirstOrDefault();

    private async Task<IReadOnlyList<LeaderboardEntry>> Read(string board, string which)
    {
        var page = RecordJson.Read<Page>(Encoding.UTF8.GetBytes(await Ask(HttpMethod.Get, Address(board) + which)));
        return [.. page!.entries.Select(entry => entry.ToEntry())];
    }

    /// <summary>
    /// Escaped so that a name stays one piece of the path: "a/b" becomes a%2Fb.
    /// </summary>
    private static string Address(string board) => $"/boards/{Uri.EscapeDataString(board)}";

    private async Task<string> Ask(HttpMethod method, string path) => (await Send(method, path)).Require();

    /// <summary>
    /// Paths that begin with "/boards?" pass without the flag, as SignIn needs one before it is
    /// set. Those from Address go on with a slash and don't match.
    /// </summary>
    private Task<WebReply> Send(HttpMethod method, string path, string? body = null) =>
        IsSignedIn || path.StartsWith("/boards?", StringComparison.Ordinal)
            ? account.Ask(method, path, body)
            : throw new InvalidOperationException("Nobody is signed in.");
}
