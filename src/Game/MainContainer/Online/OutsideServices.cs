using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// The services outside the game. Whoever starts the game puts them in; without one, the game goes on as if that service could not be reached.
/// </summary>
public sealed class OutsideServices
{
    public ICloudSave CloudSave { get; set; } = new NoCloudSave();
    public IAnalytics Analytics { get; set; } = new NoAnalytics();

    /// <summary>Those of the running game.</summary>
    public static OutsideServices Current => GameHost.Current.State<OutsideServices>();
}

/// <summary>A copy of the player's progress outside the device.</summary>
public interface ICloudSave
{
    /// <summary>Begins to copy the records, which are already saved here. Does nothing while the player is not signed in.</summary>
    void Save();
}

public interface IAnalytics
{
    void Send(string name, string parameter, string value);
}

internal sealed class NoCloudSave : ICloudSave
{
    public void Save() { }
}

internal sealed class NoAnalytics : IAnalytics
{
    public void Send(string name, string parameter, string value) { }
}
