using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Tabs side by side, of which one is open.</summary>
public sealed class Tabs : Component
{
    public SceneEvent<int> Changed { get; } = new();

    public List<PushButton> Buttons { get; set; } = [];

    /// <summary>The page of each tab, if they are objects: only that of the open tab is shown.</summary>
    public List<SceneObject> Pages { get; set; } = [];

    public int Selected
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Show();
            Changed.Raise(value);
        }
    }

    protected override void Started()
    {
        for (var i = 0; i < Buttons.Count; i++)
        {
            var index = i;
            Buttons[i].Clicked.Add(() => Selected = index);
        }
        Show();
    }

    private void Show()
    {
        for (var i = 0; i < Buttons.Count; i++)
        {
            var isOpen = i == Selected;
            Buttons[i].Object.GetBelow<Skin>(includeHidden: true)?.IsLit = isOpen;
            if (Buttons[i].Object.GetBelow<StateInk>(includeHidden: true) is { } ink)
                (ink.Normal, ink.Lit) = (isOpen ? Palette.Ink : Palette.Paper300, isOpen ? Palette.Ink : Palette.Brass100);
        }
        for (var i = 0; i < Pages.Count; i++)
            Pages[i].SelfShown = i == Selected;
    }
}
