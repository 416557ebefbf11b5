using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>Something that the player does and that changes what is seen.</summary>
public interface IChange
{
    internal InteractionState Change { get; }
}

/// <summary>Something that the player does and that may lead on by itself.</summary>
public interface IDeed : IChange
{
    internal void Follow(DoNextOnComplete next, int id, float seconds);
}

/// <summary>What follows from a deed. All of it comes back when the level is opened again.</summary>
public static class Deeds
{
    public static T Hides<T>(this T deed, params Thing[] things) where T : IChange
    {
        deed.Change.Hides(things);
        return deed;
    }

    public static T Shows<T>(this T deed, params Thing[] things) where T : IChange
    {
        deed.Change.Shows(things);
        return deed;
    }

    /// <summary>For changes that the level's script makes.</summary>
    public static InteractionState Hides(this InteractionState change, params Thing[] things)
    {
        change.objectsToHide.AddRange(things.Select(thing => thing.Object));
        return change;
    }

    public static InteractionState Shows(this InteractionState change, params Thing[] things)
    {
        change.objectsToShow.AddRange(things.Select(thing => thing.Object));
        return change;
    }

    /// <summary>Closes the open close-up after so many seconds.</summary>
    public static T ThenCloses<T>(this T deed, float seconds = 0.5f) where T : IDeed => deed.Then(DoNextOnComplete.CloseZS, -1, seconds);

    /// <summary>Closes the open panel after so many seconds.</summary>
    public static T ThenClosesPanel<T>(this T deed, float seconds = 0.5f) where T : IDeed => deed.Then(DoNextOnComplete.CloseIP, -1, seconds);

    public static T ThenOpens<T>(this T deed, ZoomShot zoom, float seconds = 0) where T : IDeed =>
        deed.Then(DoNextOnComplete.OpenZS, zoom.Record.UniqueID, seconds);

    public static T ThenOpens<T>(this T deed, InnerPanel panel, float seconds = 0) where T : IDeed =>
        deed.Then(DoNextOnComplete.OpenIP, panel.Record.UniqueID, seconds);

    internal static T Then<T>(this T deed, DoNextOnComplete next, int id, float seconds) where T : IDeed
    {
        deed.Follow(next, id, seconds);
        return deed;
    }
}
