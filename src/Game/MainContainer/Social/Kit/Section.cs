using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A leaf of the book about other players.</summary>
/// <param name="Scene">Name of its page.</param>
/// <param name="Posts">What waits there for the player.</param>
public sealed record Section(string Scene, string Name, string Sign, params Post[] Posts)
{
    /// <summary>All leaves, in the order of their tabs.</summary>
    public static IReadOnlyList<Section> All { get; } =
    [
        Of<FriendsPage>("Friends", Signs.Friends, Post.FriendRequests),
        Of<ChallengesPage>("Challenges", Signs.Challenge, Post.Challenges, Post.Wins),
        Of<FirestoreChatManager>("Letters", Signs.Chat, Post.Letters),
        Of<GiftsPage>("Gifts", Signs.Gift, Post.Gifts, Post.Requests),
        Of<RankPage>("Ranks", Signs.Cup),
    ];

    /// <summary>Opens the book at a leaf. If it lies open, what lies over it goes, and it is turned.</summary>
    /// <param name="closed">Runs when the player has closed the book.</param>
    public static void Open(GameHost host, string leaf, Action? closed = null)
    {
        if (host.Scenes.IsLoaded(leaf) || host.Scenes.Find<SectionTabs>() is not { } tabs)
        {
            Page.Open(host, leaf, isWhole: false, scene => Follow(Page.In(scene)!));
            return;
        }
        var open = Page.Of(tabs);
        Page.Open(host, open.Object.Scene!.Name, isWhole: false);
        Follow(open);
        open.TurnTo(leaf);

        void Follow(Page page)
        {
            if (closed is not null)
                page.Closed.Add(closed);
        }
    }

    /// <summary>When its page comes up by itself after a start.</summary>
    public static StartUpTurn TurnOf(Post post) => post switch
    {
        Post.Gifts => StartUpTurn.SharedCoins,
        Post.FriendRequests => StartUpTurn.FriendRequests,
        Post.Challenges => StartUpTurn.Challenges,
        _ => StartUpTurn.Never,
    };

    /// <summary>The push messages that lead there.</summary>
    public static IReadOnlyList<NotificationRequestType> MessagesFor(Post post) => post switch
    {
        Post.Gifts => [NotificationRequestType.Donate],
        Post.FriendRequests => [NotificationRequestType.FriendRequest, NotificationRequestType.FriendAdded],
        Post.Requests => [NotificationRequestType.Borrow],
        Post.Challenges => [NotificationRequestType.ChallengeFriends],
        Post.Letters => [NotificationRequestType.Chat],
        _ => [],
    };

    private static Section Of<T>(string name, string sign, params Post[] posts) where T : Component, IPage => new(T.Scene, name, sign, posts);
}

/// <summary>The tabs over such a leaf. Each tells how much waits behind it.</summary>
public sealed class SectionTabs : Component
{
    public Tabs? Tabs;

    /// <summary>One for each tab.</summary>
    public List<Counter> Counts = [];

    private static WaitingPost? Waiting => WaitingPost.Instance;

    protected override void Created()
    {
        Tabs!.Changed.Add(Turn);
        Waiting?.Changed += Count;
        Count();
    }

    protected override void Destroyed() => Waiting?.Changed -= Count;

    private void Turn(int leaf) => Page.Of(this).TurnTo(Section.All[leaf].Scene);

    private void Count()
    {
        for (var i = 0; i < Counts.Count; i++)
            Counts[i].Value = Section.All[i].Posts.Sum(post => Waiting?[post] ?? 0);
    }
}
