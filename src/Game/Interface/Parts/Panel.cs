using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>A carved frame around a field of deep blue or parchment. It comes up each time its object is shown.</summary>
public sealed class Panel : Component
{
    private const float SmallAtFirst = 0.94f;

    /// <summary>Lies over everything until the panel is up: nobody has seen yet what he would press.</summary>
    private Image? cover;

    /// <summary>Raised by the close button and by <see cref="Close"/>, when the panel is gone.</summary>
    public SceneEvent Closed { get; } = new();

    /// <summary>Where its content goes: the box inside the frame.</summary>
    public SceneObject? Field { get; set; }

    public Label? Title { get; set; }
    public PushButton? CloseButton { get; set; }

    /// <summary>Has the focus when the panel comes up: the safe answer to a question.</summary>
    public Control? FirstFocus { get; set; }

    /// <summary>What goes with the panel when it closes, as the pop-up it stands in; without one the panel alone.</summary>
    public SceneObject? Whole { get; set; }

    /// <summary>It takes another's place, so the player doesn't see it coming.</summary>
    [Runtime] public bool LiesThere { get; set; }

    /// <summary>Goes away and hides what belongs to it.</summary>
    public void Close()
    {
        if (!Object.IsShown)
            return;
        Host.Sound(Sounds.PanelShut);
        var whole = Whole ?? Object;
        var group = whole.GetOrAdd<Group>();
        group.TakesHits = false;
        group.FadeTo(0, Pace.PanelCloses).With(Ease.InQuad).InRealTime().Then(() =>
        {
            whole.Hide();
            (group.Opacity, group.TakesHits) = (1, true);
            Closed.Raise();
        });
        if (!Pace.IsCalm(Host))
            Object.ScaleTo(SmallAtFirst, Pace.PanelCloses).With(Ease.InQuad).InRealTime();
    }

    protected override void Started() => CloseButton?.Clicked.Add(Close);

    protected override void Enabled()
    {
        FirstFocus?.TakeFocus();
        if (LiesThere)
            return;
        Host.Sound(Sounds.PanelOpen);
        var group = (Whole ?? Object).GetOrAdd<Group>();
        (group.Opacity, group.TakesHits) = (0, true);
        Cover();
        group.FadeTo(1, Pace.PanelOpens).InRealTime().Then(cover!.Object.Hide);
        Object.LocalScale = new(1);
        if (Pace.IsCalm(Host))
            return;
        Object.LocalScale = new(SmallAtFirst);
        Object.ScaleTo(1, Pace.PanelOpens).With(Ease.OutBack).InRealTime();
    }

    private void Cover()
    {
        if (cover is null)
        {
            cover = (Whole ?? Object).Put<Image>("cover").Filling();
            cover.Opacity = 0;
        }
        cover.Object.MoveToFront();
        cover.Object.Show();
    }
}
