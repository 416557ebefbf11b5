using System.Security.Cryptography;
using System.Text;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What a link to make friends carries.</summary>
public sealed class AddFriendsShareData
{
    public string playerId = "";
    public string invitation = "";              // issued by the service: nobody can make friends in another's name
}

/// <summary>What a link that invites a new player carries.</summary>
public sealed class ReferralData
{
    public string name = "";                    // invitation of the player who shares
    public ChallengeData Challanged = new();
    public string playerId = "";
}

/// <summary>A small record as the text behind a link: its JSON, enciphered, in Base32.</summary>
public static class ShareToken
{
    /// <summary>What stands before the token of a link. The second store calls an invitation otherwise.</summary>
    public const string AddFriendsKey = "addfriends=", ReferralKey = "referrer=", SecondStoreKey = "referrerId=";

    /// <summary>Letters of the longest link that somebody may bring.</summary>
    public const int LongestLink = 2000;

    /// <summary>Whether a text is a friend's link, and nothing else.</summary>
    public static bool IsLink(string text) => text.Length <= LongestLink && text.All(letter => letter is > ' ' and <= '~') && Links.IsPage(text)
        && new[] { AddFriendsKey, ReferralKey, SecondStoreKey }.Any(key => Find(text, key) is not "");

    public static string Write(object record)
    {
        using var cipher = MakeCipher();
        return Base32.Encode(cipher.Encrypt(RecordJson.Write(record)));
    }

    /// <summary>Null, with a line in the log, for a text that is no such token.</summary>
    public static T? Read<T>(string token) where T : class, new()
    {
        try
        {
            using var cipher = MakeCipher();
            return RecordJson.Read<T>(cipher.Decrypt(Base32.Decode(token)));
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            GameHost.Current.Log.Warning($"The link's token can't be read: {error.Message}");
            return null;
        }
    }

    /// <summary>The token behind a key of a link, which may stand in the middle of a letter; empty without one.</summary>
    public static string Find(string text, string key)
    {
        var start = text.IndexOf(key, StringComparison.Ordinal);
        return start < 0 ? "" : string.Concat(text.Skip(start + key.Length).TakeWhile(char.IsAsciiLetterOrDigit));
    }

    // Older links use the key as the vector, too.
    private static RecordCipher MakeCipher()
    {
        var key = Encoding.UTF8.GetBytes(Deployment.Current.ShareKey);
        return new RecordCipher(key, key);
    }
}
