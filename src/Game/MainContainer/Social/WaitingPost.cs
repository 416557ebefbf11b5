using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What can wait for a player.</summary>
public enum Post { FriendRequests, Challenges, Gifts, Requests, Letters, Wins }

/// <summary>Counts what waits for the player, as long as the game runs. Badges and the start of the menu ask here.</summary>
public sealed class WaitingPost : Persistent<WaitingPost>
{
    private readonly Dictionary<Post, int> counts = [];
    private readonly HashSet<Post> fresh = [];
    private string owner = "";

    /// <summary>What the player has asked for, until a page that has several shows it.</summary>
    public Post? Wanted { get; set; }

    /// <summary>A count is another.</summary>
    public Action? Changed { get; set; }

    /// <summary>Null as long as nobody knows.</summary>
    public int? this[Post post] => counts.TryGetValue(post, out var count) ? count : null;

    /// <summary>All that waits, as far as it is known.</summary>
    public int Total => counts.Values.Sum();

    /// <summary>Something has come while the game was closed. What waits longer than that is known: badges tell of it.</summary>
    public bool IsFresh(Post post) => fresh.Contains(post);

    /// <summary>For what is counted elsewhere.</summary>
    public void Set(Post post, int count)
    {
        if (this[post] == count)
            return;
        var known = $"Waiting {post}";
        if (this[post] is null && count > Host.Settings.GetInteger(known))
            fresh.Add(post);
        counts[post] = count;
        Host.Settings.Set(known, count);
        Host.Settings.Save();
        Changed?.Invoke();
    }

    protected override void Started() => Listen();

    protected override void InstanceCreated() => Data.OnUIUpdate += Listen;

    protected override void InstanceDestroyed() => BaseDataManager.Instance?.OnUIUpdate -= Listen;

    private static DataManager Data => DataManager.Instance;

    // Whoever becomes a player, or another one, raises an update. The old listeners went with the old player.
    private void Listen()
    {
        if (owner == Data.userData.PlayerID)
            return;
        owner = Data.userData.PlayerID;
        counts.Clear();
        Changed?.Invoke();
        if (owner is "")
            return;
        var line = LiveDocuments.Instance!;
        line.Count($"PellFriendRequest/{owner}/Requests", count => Set(Post.FriendRequests, count));
        line.Count($"PellPlayerChallenges/{owner}/Challenges", count => Set(Post.Challenges, count));
        line.Count($"PellPlayers/{owner}/Sharing", count => Set(Post.Gifts, count));
        line.Count($"PellPlayers/{owner}/Requests", count => Set(Post.Requests, count));
    }
}
