using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// Stands before a service that has no other players yet, and lets the people of the town take part there. They have no clock of their
/// own: whatever the service is asked wakes them, and then they do what has become due.
/// </summary>
/// <param name="isBeside">Otherwise everything happens inside the call.</param>
/// <param name="log">Hears, on any thread, what kept them from something.</param>
internal sealed class Townsfolk(ServiceDatabase database, HttpMessageHandler service, bool isBeside, Action<string> log) : DelegatingHandler(service)
{
    private static readonly TimeSpan breath = TimeSpan.FromSeconds(2);

    private readonly TownCensus census = new();

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        request.RequestUri?.Host != Deployment.InsideHost || LocalWeb.IsContent(request.RequestUri) ? base.SendAsync(request, cancellationToken)
        : isBeside ? Task.Run(() => Serve(request, cancellationToken), cancellationToken)
        : Serve(request, cancellationToken);

    private async Task<HttpResponseMessage> Serve(HttpRequestMessage request, CancellationToken cancel)
    {
        var board = request.RequestUri!.AbsolutePath.Split('/') is ["", "boards", var name] ? Uri.UnescapeDataString(name) : null;
        Wake(board);
        var answer = base.SendAsync(request, cancel);
        while (await Task.WhenAny(answer, Task.Delay(breath, CancellationToken.None)) != answer)
            Wake();
        return await answer;
    }

    /// <param name="board">One that somebody looks at.</param>
    private void Wake(string? board = null)
    {
        try
        {
            database.Run(sql => Live(sql, board));
        }
        catch (Exception error)     // players are answered all the same, and the town does it later
        {
            log($"The town has slept on: {error.Message}");
        }
    }

    private bool Live(Sql sql, string? board)
    {
        census.Update(sql);
        TownLife.Answer(sql);
        TownLife.ChallengeNewFriends(sql);
        TownTalk.Listen(sql);
        TownLife.WriteUnasked(sql);
        TownVisits.Call(sql);
        TownWishes.Ask(sql);
        if (board is not null)
            TownCensus.StandOn(sql, board);
        return true;
    }
}
