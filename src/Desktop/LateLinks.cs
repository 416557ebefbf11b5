using System.Collections.Concurrent;

namespace BrindleCove.Desktop;

/// <summary>Friends' links that have come when the game was ending. The next run follows them.</summary>
internal static class LateLinks
{
    private const string Key = "device links";      // of this computer: the copy with the account doesn't have it

    public static void Keep(SettingsStore settings, ConcurrentQueue<string> links)
    {
        if (links.IsEmpty)
            settings.Delete(Key);
        else
            settings.Set(Key, string.Join('\n', links));
    }

    public static void TakeUp(SettingsStore settings, ConcurrentQueue<string> links)
    {
        foreach (var link in settings.GetText(Key).Split('\n', StringSplitOptions.RemoveEmptyEntries))
            links.Enqueue(link);
    }
}
