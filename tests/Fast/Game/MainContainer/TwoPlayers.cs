using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Services;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Two players on one machine, each in a game of his own. Their games share the stand-ins' file, and nobody else is there.</summary>
public class TwoPlayers : IDisposable
{
    private readonly HostOptions? content;
    private readonly Dictionary<string, WebLine> lines = [];
    private readonly string folder = Directory.CreateTempSubdirectory("brindle-cove-").FullName;

    /// <summary>Where the service's file lies.</summary>
    protected string Folder => folder;

    protected ShellGame Ada { get; private set; }
    protected ShellGame Ben { get; private set; }

    /// <param name="content">Scenes and fonts, for tests that open pages.</param>
    protected TwoPlayers(HostOptions? content = null)
    {
        this.content = content;
        Ben = Join("Ben");
        Ada = Join("Ada");
    }

    public virtual void Dispose()
    {
        Ada.Dispose();
        Ben.Dispose();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static string Id(ShellGame game) => game.Data.userData.PlayerID;

    /// <summary>Both games run, a little at a time.</summary>
    protected void Wait(float seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            Ada.Step();
            Ben.Step();
        }
    }

    /// <summary>Nothing that one of them asks is answered, until it is again.</summary>
    protected void Silence(ShellGame game, bool isSilent = true) => LineOf(game).IsSilent = isSilent;

    protected WebLine LineOf(ShellGame game) => lines[game == Ada ? "Ada" : "Ben"];

    protected void Befriend() => Befriend(Ben);

    /// <summary>Makes Ada another friend.</summary>
    protected void Befriend(ShellGame friend)
    {
        var invitation = Post(friend, DatabaseLink.URLGetInvitationLink, ("PlayerID", Id(friend)));
        Post(Ada, DatabaseLink.URLAddFriendsInDBLink, ("PlayerID", Id(Ada)), ("FriendPlayerID", Id(friend)), ("Invitation", invitation));
    }

    /// <summary>What the service answers to one of them.</summary>
    protected static string Post(ShellGame game, string script, params (string, string)[] fields)
    {
        game.Host.Enter();
        var answer = Backend.Ask(script, fields);
        return answer.IsCompleted ? answer.Result : throw new TimeoutException(script);
    }

    /// <summary>What comes of something that one of them does.</summary>
    protected static T Do<T>(ShellGame game, Func<Task<T>> deed)
    {
        Task<T>? task = null;
        game.Host.MainThread.Post(() => task = deed());
        for (var frame = 0; frame < 60 && task is not { IsCompleted: true }; frame++)
            game.Step();
        return task is { IsCompleted: true } ? task.Result : throw new TimeoutException();
    }

    protected static T Open<T>(ShellGame game) where T : Component, IPage
    {
        game.Host.Enter();
        Page.Open<T>(game.Host);
        game.Hand.Wait(1);
        return game.Host.Scenes.Find<T>()!;
    }

    protected static void Press(ShellGame game, Control control)
    {
        game.Host.Enter();
        game.Hand.Click(control.Object).Wait(1);
    }

    /// <summary>Both games end without a warning, and come up again with what is on their disks.</summary>
    /// <param name="meanwhile">Happens to the service's file while nobody plays.</param>
    protected void Kill(Action<string>? meanwhile = null)
    {
        var disks = new[] { Ada, Ben }.Select(game => ((MemoryDisk)game.Disk).Copy()).ToArray();
        Ada.Dispose();
        Ben.Dispose();
        meanwhile?.Invoke(Path.Combine(folder, "services.db"));
        (Ada, Ben) = (Open("Ada", disks[0]), Open("Ben", disks[1]));
    }

    private ShellGame Open(string name, IDisk? disk = null)
    {
        var game = new ShellGame(disk, _ => Install(name), content: content);
        game.Step(5);
        game.Do(static () => PellUserProfileManager.Instance!.Refresh());     // as the menu does
        return game;
    }

    protected ShellGame Join(string name)
    {
        var game = Open(name);
        Assert.True(Do(game, () => PellUserProfileManager.Instance!.CreateNewUser(name, 0)));
        return game;
    }

    // The people of the town stand before the service. Here the two have it to themselves, as with a real server.
    private void Install(string name)
    {
        LocalServices.Install(Path.Combine(folder, "services.db"), folder, name);
        OutsideServices.Current.Web = ((DelegatingHandler)OutsideServices.Current.Web).InnerHandler!;
        (lines[name] = new()).Enter();
    }
}
