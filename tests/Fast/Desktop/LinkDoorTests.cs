/*
 * Tests how a second start of the game passes a friends link to the game that already runs.
 * LinkDoor listens on a named pipe whose name comes from the player's folder and gives each
 * accepted link to a callback; HandOver is the calling side and returns whether the link was
 * taken. PlayerFolder.Open joins both ends when the folder is in use, and LateLinks carries links
 * over to the next game through its settings. The callback runs on another thread than the test,
 * hence the concurrent queues and the waiting with a limit.
 */
using System.Collections.Concurrent;
using System.IO.Pipes;
using System.Net.Sockets;
using System.Text;
using BrindleCove.Desktop;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests.Desktop;

public sealed class LinkDoorTests
{
    private const string Link = "https://brindle-cove.example/friends?addfriends=MZXW6";

    /// <summary>Nobody gives up because the machine is busy.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromMinutes(2);

    [Fact]
    public void OnlyAFriendsLinkReachesTheRunningGame()
    {
        var folder = NewFolder();
        Assert.False(HandOver(folder));     // nobody runs

        var taken = new ConcurrentQueue<string>();
        using (new LinkDoor(folder, taken.Enqueue, new GameLog(true), patience))
        {
            Assert.True(SpinWait.SpinUntil(() => HandOver(folder), patience));
            // None of these may reach the callback: no link at all, a link without a code, another
            // scheme, a second line or words after a good link, and good links made far too long.
            foreach (var other in new[]
            {
                "", "Pell1/3", "https://brindle-cove.example/friends", "https://brindle-cove.example/friends?addfriends=", "file:///bin/sh?addfriends=MZXW6",
                Link + "\nfile:///bin/sh", Link + " and more", Link + new string('A', 2000), Link + new string('A', 100_000),
            })
                Assert.False(HandOver(folder, other), other);
            Assert.False(HandOver(folder + "2"));       // another player's game
            Assert.True(HandOver(folder));
        }
        // One link is from the wait for the door to open, the other from the last call; the
        // refused ones left nothing.
        Assert.Equal([Link, Link], taken);
        Assert.True(SpinWait.SpinUntil(() => !HandOver(folder), patience));
    }

    /// <summary>The game was too busy: the second start has given up, and its link is read after that.</summary>
    [Fact]
    public void ACallerWhoHasLeftHoldsNobodyUp()
    {
        var folder = NewFolder();
        var (taken, log) = (new ConcurrentQueue<string>(), new GameLog(true));
        var caller = new NamedPipeClientStream(".", LinkDoor.NameOf(folder), PipeDirection.InOut);
        // Declared before the door and so disposed after it, because the door's callback waits on
        // it.
        using var hasCalled = new ManualResetEventSlim();
        using var door = new LinkDoor(folder, link =>
        {
            // Holds the door until the link is fully written, then hangs up, so that the answer
            // finds nobody.
            hasCalled.Wait();
            caller.Dispose();
            taken.Enqueue(link);
        }, log, patience);
        caller.Connect(patience);
        caller.Write(Encoding.UTF8.GetBytes(Link + '\n'));
        hasCalled.Set();
        // The first caller never got its answer, so the same link is now confirmed without
        // reaching the callback again. The hand-over after this one counts as a new call.
        Assert.True(SpinWait.SpinUntil(() => HandOver(folder), patience));
        Assert.Equal([Link], taken);        // it was the same call
        Assert.True(HandOver(folder));
        Assert.Equal([Link, Link], taken);
        Assert.Empty(log.LastLines);        // the door stood open all the time
    }

    /// <summary>Another user of the computer can put something there that answers nobody, and connecting to it blocks.</summary>
    [Fact]
    public async Task NothingInThePlaceOfTheDoorHoldsAStartUp()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Its pipes have no places in a folder.");
        var folder = NewFolder();
        // On Unix, .NET keeps a named pipe as a socket file with this prefix in the temporary
        // folder, so the squatter sits just where HandOver will connect.
        var place = new UnixDomainSocketEndPoint(Path.Combine(Path.GetTempPath(), "CoreFxPipe_" + LinkDoor.NameOf(folder)));
        using var squatter = NewSocket();
        squatter.Bind(place);
        squatter.Listen(0);
        using var first = NewSocket();
        first.Connect(place);       // the queue is full
        var end = TestContext.Current.CancellationToken;
        // HandOver blocks its thread, so it runs on another one; if its own limit of 0.1 seconds
        // failed, WaitAsync would end the test after 20 seconds instead of letting it hang.
        Assert.False(await Task.Run(() => LinkDoor.HandOver(folder, Link, limit: TimeSpan.FromSeconds(0.1)), end).WaitAsync(TimeSpan.FromSeconds(20), end));

        static Socket NewSocket() => new(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
    }

    /// <summary>Or the second start would open the game once more, with a link that was followed already.</summary>
    [Fact]
    public void WhoeverWasHeardIsToldSoThoughTheGameCloses()
    {
        var (folder, taken, door) = (NewFolder(), new ConcurrentQueue<string>(), default(LinkDoor));
        // The variable has to exist before the lambda that captures it. Dispose is called from
        // inside the callback, so it must not wait for that callback, and the caller must still
        // get its answer.
        door = new(folder, link =>
        {
            taken.Enqueue(link);
            door!.Dispose();
        }, new GameLog(true), patience);
        Assert.True(SpinWait.SpinUntil(() => HandOver(folder), patience));
        Assert.False(HandOver(folder));
        Assert.Equal([Link], taken);
    }

    /// <summary>The next start waits until the last game has gone, and a game that goes on may take the link after all.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALinkIsNotLostBetweenTwoGames(bool isClosing)
    {
        var folder = NewFolder();
        var taken = new ConcurrentQueue<string>();
        var other = PlayerFolder.Open(folder, "", pause: static () => Assert.Fail("Nobody has it."))!;
        LinkDoor? door = null;
        // Open finds the folder taken and calls pause while it waits. If the other game closes,
        // Open gets the folder and the link stays with the new game, so nothing is handed over. If
        // it opens its door instead, the link goes through that and Open returns null. Pause may
        // run repeatedly, hence the ??= and the need for a repeatable Dispose.
        using (var next = PlayerFolder.Open(folder, Link, pause: () =>
        {
            if (isClosing)
                other.Dispose();
            else
                door ??= new LinkDoor(folder, taken.Enqueue, new GameLog(true), patience);
        }, patience))
            Assert.Equal(isClosing, next is not null);
        Assert.Equal(isClosing ? [] : [Link], taken);
        door?.Dispose();
        other.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void WhatComesTooLateIsFollowedNextTime()
    {
        var disk = new MemoryDisk();
        using (var game = new GameHost(new() { IsTest = true, Disk = disk }))
        {
            LateLinks.Keep(game.Settings, new([Link, Link + "A"]));
            game.Close();
        }
        // The first round finds both links in their order and then keeps an emptied queue, so the
        // second round must find none.
        foreach (var expected in new string[][] { [Link, Link + "A"], [] })
        {
            using var game = new GameHost(new() { IsTest = true, Disk = disk });
            var links = new ConcurrentQueue<string>();
            LateLinks.TakeUp(game.Settings, links);
            Assert.Equal(expected, links);
            links.Clear();
            LateLinks.Keep(game.Settings, links);
            game.Close();
        }
    }

    private static bool HandOver(string folder, string link = Link) => LinkDoor.HandOver(folder, link, patience);

    /// <summary>
    /// Only makes up a path and creates nothing; the random name also keeps the pipes of different
    /// tests apart.
    /// </summary>
    private static string NewFolder() => Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
}
