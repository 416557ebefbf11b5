using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Fetches one file from the first server that has it. The file appears whole or not at all.</summary>
public sealed class FileDownload
{
    private readonly IDisk disk = GameHost.Current.Options.Disk;
    private readonly GameLog log = GameHost.Current.Log;
    private volatile float progress;

    /// <summary>0 to 1.</summary>
    public float Progress => progress;

    /// <param name="addresses">The servers in the order in which they are asked.</param>
    /// <param name="path">Place in the save folder.</param>
    public async Task<bool> Fetch(IEnumerable<string> addresses, string path)
    {
        foreach (var address in addresses)
        {
            progress = 0;
            if (await TryFetch(address, path))
                return true;
        }
        return false;
    }

    private async Task<bool> TryFetch(string address, string path)
    {
        try
        {
            var content = await WebClient.Current.Download(address, share => progress = share);
            disk.Write(path + ".tmp", content);
            disk.Move(path + ".tmp", path);
            return true;
        }
        catch (Exception error) when (WebClient.IsFailure(error) || error is IOException or UnauthorizedAccessException)
        {
            log.Warning($"{address} could not be fetched: {error.Message}");
            return false;
        }
    }
}
