using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A button that leads to what friends give and ask for. It is there as long as something waits.</summary>
public sealed class GiftsDoor : Component
{
    public Counter? Count;

    private static WaitingPost? Waiting => WaitingPost.Instance;

    protected override void Created()
    {
        Object.Require<PushButton>().Clicked.Add(() => SocialRouter.Enter(() => Section.Open(Host, GiftsPage.Scene)));
        Waiting?.Changed += Show;
        Show();
    }

    protected override void Destroyed() => Waiting?.Changed -= Show;

    private void Show()
    {
        Count!.Value = (Waiting?[Post.Gifts] ?? 0) + (Waiting?[Post.Requests] ?? 0);
        Object.SelfShown = Count.Value > 0;
    }
}
