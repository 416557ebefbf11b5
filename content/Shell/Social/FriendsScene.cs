using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The friends, a line to look for one of them, and how far to look.</summary>
public sealed class FriendsScene : SocialScene<FriendsPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["none"] = When(page => page.Friends!.Show([], "Friends_None")),
        ["three"] = When(page => page.Friends!.Show(Crowd.Of(3), "")),
        ["300"] = When(page => page.Friends!.Show(Crowd.Of(300), "")),
        ["no answer"] = When(page => page.Friends!.Fail()),
    };

    protected override void Fill(SceneObject rows, FriendsPage friends)
    {
        var head = rows.Row(24).Sized(600, 64);
        friends.Places = head.PlaceTabs();
        friends.Places.Sized(880, 58);
        head.AddChild("room").Sized(10, 10).Sharing();
        friends.SearchOurFriendsSearchInputField = head.SearchField().Sized(420, 58);
        friends.Friends = rows.PlayerList();
    }
}
