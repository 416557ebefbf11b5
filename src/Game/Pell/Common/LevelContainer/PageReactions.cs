using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Lets an object react when a page opens or closes over the level, while it is shown itself.</summary>
public abstract class PageReaction : LevelComponent
{
    /// <summary>Events of the level, and what follows on each.</summary>
    protected abstract IEnumerable<(SceneEvent Page, SceneEvent Reaction)> Links(MainContainerLevelManager level);

    protected override void Enabled()
    {
        foreach (var (page, reaction) in Links(Hub.MainContainerLevelManager!))
            page.Add(reaction.Raise);
    }

    protected override void Disabled()
    {
        foreach (var (page, reaction) in Links(Hub.MainContainerLevelManager!))
            page.Remove(reaction.Raise);
    }
}

public sealed class EventOnSettingsPage : PageReaction
{
    public SceneEvent OpenedSettingsPage = new(), ClosedSettingsPage = new();

    protected override IEnumerable<(SceneEvent Page, SceneEvent Reaction)> Links(MainContainerLevelManager level) =>
        [(level.OpenedSettingsPage, OpenedSettingsPage), (level.ClosedSettingsPage, ClosedSettingsPage)];
}

public sealed class EventOnStorePage : PageReaction
{
    public SceneEvent OpenedStorePage = new(), ClosedStorePage = new();

    protected override IEnumerable<(SceneEvent Page, SceneEvent Reaction)> Links(MainContainerLevelManager level) =>
        [(level.OpenedStorePage, OpenedStorePage), (level.ClosedStorePage, ClosedStorePage)];
}
