using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// Stands before a service that has no other players yet, and lets the people of the town take part there. They have no clock of their
/// own: whatever the service is asked wakes them, and then they do what has become due.
/// </summary>
/// <param name="isBeside">Otherwise everything happens inside the call.</param>
internal sealed class Townsfolk(ServiceDatabase database, HttpMessageHandler service, bool isBeside) : DelegatingHandler(service)
{
    private static readonly TimeSpan breath = TimeSpan.FromSeconds(2);

    private readonly TownCensus census = new();

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        request.RequestUri?.Host != Deployment.InsideHost ? base.SendAsync(request, cancellationToken)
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
    private void Wake(string? board = null) => database.Run(sql =>
    {
        census.Update(sql);
        TownLife.Answer(sql);
        TownLife.ChallengeNewFriends(sql);
        TownTalk.Listen(sql);
        TownLife.WriteUnasked(sql);
        if (board is not null)
            TownCensus.StandOn(sql, board);
        return true;
    });
}
