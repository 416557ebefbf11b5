using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Makes a button open a page.</summary>
public sealed class PageDoor : Component
{
    /// <summary>Name of its scene.</summary>
    public string Scene { get; set; } = "";

    public bool IsWhole { get; set; }

    protected override void Created() => Object.Require<PushButton>().Clicked.Add(() => Page.Open(Host, Scene, IsWhole));
}

public static class PageDoors
{
    /// <summary>Leads to a page, by the class of its script.</summary>
    public static PushButton Opens<T>(this PushButton button) where T : Component, IPage
    {
        var door = button.Object.Add<PageDoor>();
        (door.Scene, door.IsWhole) = (T.Scene, T.IsWhole);
        return button;
    }
}
