using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The shell's memory without its pages: a running game that holds nothing but a DataManager.</summary>
public sealed class ShellGame : IDisposable
{
    public ShellGame(IDisk? disk = null, Action? prepare = null)
    {
        Host = new GameHost(new HostOptions { IsTest = true, Disk = disk ?? new MemoryDisk() });
        prepare?.Invoke();
        Host.Scenes.Open("first scene").AddRoot("data").Add<DataManager>();
    }

    public GameHost Host { get; }
    public DataManager Data => DataManager.Instance;

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            Host.Step(1 / 60.0);
    }

    public void Dispose() => Host.Dispose();
}
