using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Shows that a row goes on beyond its edge, and leads there. At the row's end it is gone.</summary>
public sealed class ScrollArrow : Component
{
    private const float Page = 0.75f, End = 0.01f;

    public ScrollView? View { get; set; }

    public PushButton? Button { get; set; }

    public bool IsForward { get; set; }

    protected override void Created() => Button!.Clicked.Add(() =>
    {
        var page = Page * View!.Object.AddBox().Width;
        View.ScrollBy(IsForward ? page : -page);
    });

    protected override void LateFrame()
    {
        var place = View!.Position.X;
        Button!.Object.SelfShown = View.CanMove && (IsForward ? place < 1 - End : place > End);
    }
}
