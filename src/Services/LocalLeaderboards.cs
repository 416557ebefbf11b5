/*
 * Keeps times per board and device in the service database, and ranks them whenever they are read.
 * AddScore needs a sign-in first, by a code from LocalAccounts or anonymously; reading and naming
 * don't ask for one. Failures come back as failed tasks.
 */
using System.Globalization;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>Leaderboards of everybody who plays on this machine. The lowest time is the best.</summary>
internal sealed class LocalLeaderboards(ServiceDatabase database, string device) : IOnlineLeaderboards
{
    private const int PageLength = 10;

    public bool IsSignedIn { get; private set; }

    public Task SignIn(string gameServiceCode)
    {
        // A code proves its player once.
        var isValid = gameServiceCode is not ""
            && database.Run(sql => sql.Do($"update accounts set code = '' where device = {device} and code = {gameServiceCode}")) > 0;
        IsSignedIn = isValid;
        return isValid ? Task.CompletedTask : Task.FromException(new InvalidOperationException("The code is not valid any more."));
    }

    public Task SignInAnonymously()
    {
        IsSignedIn = true;
        return Task.CompletedTask;
    }

    public Task SetPlayerName(string name)
    {
        // Reaches only rows that are there already, on all boards.
        database.Run(sql => sql.Do($"update scores set name = {name} where device = {device}"));
        return Task.CompletedTask;
    }

    public Task AddScore(string board, double score)
    {
        if (!IsSignedIn)
            return Task.FromException(new InvalidOperationException("Nobody is signed in."));
        // With 700 stored, 650 replaces it and 720 leaves it.
        database.Run(sql => sql.Do($"""
            insert into scores (board, device, score) values ({board}, {device}, {score})
            on conflict do update set score = min(score, excluded.score)
            """));
        return Task.CompletedTask;
    }

    public Task<IReadOnlyList<LeaderboardEntry>> GetScores(string board) =>
        Task.FromResult<IReadOnlyList<LeaderboardEntry>>([.. Rank(board).Take(PageLength)]);

    /// <summary>
    /// Searches the whole board, so a player behind the first page is found with his true rank.
    /// </summary>
    public Task<LeaderboardEntry> GetPlayerScore(string board) =>
        Rank(board).FirstOrDefault(entry => entry.PlayerId == device) is { } entry
        ? Task.FromResult(entry)
        : Task.FromException<LeaderboardEntry>(new InvalidOperationException($"The player has no score on {board}."));

    /// <summary>
    /// Ranks count from 0, and the device breaks ties: times 610, 610 and 640 get 0, 1 and 2.
    /// </summary>
    private IEnumerable<LeaderboardEntry> Rank(string board) => database
        .Run(sql => sql.Rows($"select device, name, score from scores where board = {board} order by score, device"))
        .Select((row, rank) => new LeaderboardEntry(row[0], row[1], rank, double.Parse(row[2], CultureInfo.InvariantCulture)));
}
