using System.Collections.Concurrent;
using BrindleCove.Desktop;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests.Desktop;

public sealed class LinkDoorTests
{
    private const string Link = "https://brindle-cove.example/friends?addfriends=MZXW6";

    [Fact]
    public void OnlyAFriendsLinkReachesTheRunningGame()
    {
        var folder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        Assert.False(LinkDoor.HandOver(folder, Link));          // nobody runs

        var taken = new ConcurrentQueue<string>();
        using (new LinkDoor(folder, taken.Enqueue, new GameLog(true)))
        {
            Assert.True(SpinWait.SpinUntil(() => LinkDoor.HandOver(folder, Link), TimeSpan.FromSeconds(20)));
            foreach (var other in new[]
            {
                "", "Pell1/3", "https://brindle-cove.example/friends", "https://brindle-cove.example/friends?addfriends=", "file:///bin/sh?addfriends=MZXW6",
                Link + "\nfile:///bin/sh", Link + " and more", Link + new string('A', 2000), Link + new string('A', 100_000),
            })
                Assert.False(LinkDoor.HandOver(folder, other), other);
            Assert.False(LinkDoor.HandOver(folder + "2", Link));        // another player's game
            Assert.True(LinkDoor.HandOver(folder, Link));
        }
        Assert.Equal([Link, Link], taken);
        Assert.True(SpinWait.SpinUntil(() => !LinkDoor.HandOver(folder, Link), TimeSpan.FromSeconds(20)));
    }
}
