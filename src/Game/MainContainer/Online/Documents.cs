namespace Orvel_Kestrin;

/// <summary>Something that a player left for another at the service.</summary>
/// <param name="Time">When the service received it.</param>
public sealed record Document<T>(string Id, DateTime Time, T Content);

/// <summary>Documents of one kind. Each player has a place of his own for them, and reads there what others left for him.</summary>
/// <param name="root">With <paramref name="kind"/>, tells the service what these are; it knows who may write and read them.</param>
public sealed class Mailbox<T>(string root, string kind) where T : class, new()
{
    /// <summary>Leaves something in a player's place; null when it didn't arrive.</summary>
    public Task<string?> Add(string owner, T content) => LiveDocuments.Add(Place(owner), content);

    /// <summary>
    /// Leaves something once, however often it is sent with the same mark; not before all that this frame has changed is on the disk. False when
    /// the service refuses it, null without an answer.
    /// </summary>
    public Task<bool?> AddOnce(string owner, string mark, T content) => LiveDocuments.AddOnce(Place(owner), mark, content);

    /// <summary>What lies there, the oldest first; null when that can't be known. Others see only what they left themselves.</summary>
    public Task<IReadOnlyList<Document<T>>?> Load(string owner) => LiveDocuments.Load<T>(Place(owner));

    public Task<bool> Remove(string owner, string id) => LiveDocuments.Remove(Place(owner), id);

    /// <summary>
    /// Pays what a document brings, once: it goes, and for this game it is gone at once, whether or not the service has heard of it.
    /// </summary>
    public void Take(string owner, string id, Action pay) => LiveDocuments.Take(Place(owner), id, pay);

    /// <summary>Notes in a document that this player has seen it.</summary>
    public Task<bool> MarkSeen(string owner, string id) => LiveDocuments.MarkSeen(Place(owner), id);

    /// <summary>
    /// Hears all that lies there, soon and after each change, until the listener is disposed: that is, at the latest when what it
    /// updates is gone.
    /// </summary>
    public IDisposable Listen(string owner, Action<IReadOnlyList<Document<T>>> changed) =>
        LiveDocuments.Instance!.Listen(Place(owner), changed);

    private string Place(string owner) => $"{root}/{owner}/{kind}";
}
