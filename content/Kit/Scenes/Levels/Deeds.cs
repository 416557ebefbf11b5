using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>Something that the player does and that changes what is seen.</summary>
public interface IChange
{
    /// <summary>Whoever asks goes on to say what changes.</summary>
    internal InteractionState Begin();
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
        deed.Begin().Hides(things);
        return deed;
    }

    public static T Shows<T>(this T deed, params Thing[] things) where T : IChange
    {
        deed.Begin().Shows(things);
        return deed;
    }

    /// <summary>For changes that the level's script makes. Of what is said twice the last word counts.</summary>
    public static InteractionState Hides(this InteractionState change, params Thing[] things)
    {
        Array.ForEach(things, thing => change.Leaves(thing, isSeen: false));
        return change;
    }

    public static InteractionState Shows(this InteractionState change, params Thing[] things)
    {
        Array.ForEach(things, thing => change.Leaves(thing, isSeen: true));
        return change;
    }

    internal static void Leaves(this InteractionState change, SceneObject item, bool isSeen)
    {
        var (told, contrary) = isSeen ? (change.objectsToShow, change.objectsToHide) : (change.objectsToHide, change.objectsToShow);
        contrary.Remove(item);
        if (!told.Contains(item))
            told.Add(item);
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
