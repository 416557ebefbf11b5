using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Makes a button lead to what friends ask for.</summary>
public sealed class WishesDoor : Component
{
    protected override void Created() => Object.Require<PushButton>().Clicked.Add(() => SocialRouter.Enter(() =>
    {
        WaitingPost.Instance?.Wanted = Post.Requests;
        Section.Open(Host, GiftsPage.Scene);
    }));
}
