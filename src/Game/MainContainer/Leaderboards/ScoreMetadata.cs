using System.Text;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>How a player looks, sent along with his score.</summary>
public sealed class ScoreMetadata
{
    public int playerAvatar;
    public string country = "";

    public static string Write(UserData user) => Write(user.PlayerUserImage, user.PlayerCountryVisibility == 1 ? user.PlayerCountry : "");

    public static string Write(int avatar, string country) =>
        Encoding.UTF8.GetString(RecordJson.Write(new ScoreMetadata { playerAvatar = avatar, country = country }));

    /// <summary>The same looks for everybody who sent none, or something else.</summary>
    public static ScoreMetadata Read(string metadata)
    {
        try
        {
            return metadata is "" ? new() : RecordJson.Read<ScoreMetadata>(Encoding.UTF8.GetBytes(metadata)) ?? new();
        }
        catch (FormatException)
        {
            return new();
        }
    }
}
