namespace Orvel_Kestrin;

/// <summary>Texts that the platform's game service keeps for a signed-in player, outside this device. Failures are exceptions.</summary>
public interface ISavedGames
{
    /// <summary>Empty for one that was never written.</summary>
    Task<string> Read(string name);

    Task Write(string name, string text);
}
