using System.Net;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Answer to a web request. A failed one has an error and no text.</summary>
/// <param name="IsRefused">The server has understood, but doesn't know the asker, or not as somebody who may do this.</param>
public sealed record WebReply(string Text, string? Error = null, bool IsRefused = false)
{
    public bool IsSuccess => Error is null;

    /// <summary>The text, where a failure is an exception.</summary>
    public string Require() => IsSuccess ? Text : throw new IOException(Error);
}

/// <summary>Web requests. Each answers exactly once, on the main thread.</summary>
public sealed class WebClient
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <summary>In bytes, but for files: four times the largest save.</summary>
    private const int LongestAnswer = 16 << 20;

    private readonly HttpClient http = new(OutsideServices.Current.Web, disposeHandler: false)
    {
        Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LongestAnswer,
    };

    /// <summary>That of the running game.</summary>
    public static WebClient Current => GameHost.Current.State<WebClient>();

    public static IEnumerator<Wait> Get(string address, Action<WebReply> answer) =>
        Send(() => new HttpRequestMessage(HttpMethod.Get, address), answer);

    /// <summary>Sends an HTML form.</summary>
    public static IEnumerator<Wait> Post(string address, IEnumerable<KeyValuePair<string, string>> fields, Action<WebReply> answer) =>
        Send(() => new HttpRequestMessage(HttpMethod.Post, address) { Content = new FormUrlEncodedContent(fields) }, answer);

    /// <summary>The same for a routine.</summary>
    /// <param name="request">Made when it is sent: an address from a setting can be malformed.</param>
    public static IEnumerator<Wait> Send(Func<HttpRequestMessage> request, Action<WebReply> answer)
    {
        var reply = Current.Ask(request);
        yield return Wait.For(reply);
        answer(reply.Result);
    }

    /// <param name="request">Made when it is sent: an address from a setting can be malformed.</param>
    /// <param name="received">Sees the reply's headers first.</param>
    public async Task<WebReply> Ask(
        Func<HttpRequestMessage> request, Action<HttpResponseMessage>? received = null, CancellationToken cancel = default)
    {
        try
        {
            using var limit = CancellationTokenSource.CreateLinkedTokenSource(cancel);
            limit.CancelAfter(Patience);
            using var response = await http.SendAsync(request(), limit.Token);
            received?.Invoke(response);
            var text = await response.Content.ReadAsStringAsync(limit.Token);
            return response.IsSuccessStatusCode ? new(text) : new("", $"HTTP {(int)response.StatusCode} {response.ReasonPhrase}", response.StatusCode is HttpStatusCode.Forbidden);
        }
        catch (Exception error)     // whoever waits for an answer gets one, whatever has gone wrong
        {
            return new("", error.Message);
        }
    }

    /// <summary>The content of a file. Only the caller knows when he has waited long enough.</summary>
    /// <param name="limit">No more bytes are taken.</param>
    /// <param name="progress">Hears how many bytes have arrived, and of how many if the server says so, on any thread.</param>
    public async Task<byte[]> Download(string address, long limit, Action<long, long?> progress, CancellationToken cancel = default)
    {
        using var response = await http.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, cancel);
        response.EnsureSuccessStatusCode();
        var length = response.Content.Headers.ContentLength;
        await using var source = await response.Content.ReadAsStreamAsync(cancel);
        using var content = new MemoryStream();
        var part = new byte[1 << 16];
        for (int count; (count = await source.ReadAsync(part, cancel)) > 0;)
        {
            content.Write(part, 0, count);
            if (content.Length > limit)
                throw new IOException($"The file is longer than the {limit} bytes that were expected.");
            progress(content.Length, length);
        }
        return content.ToArray();
    }

    /// <summary>What can go wrong on the way: no network, no answer, an address that is none.</summary>
    public static bool IsFailure(Exception error) =>
        error is HttpRequestException or OperationCanceledException or UriFormatException or InvalidOperationException or IOException;
}
