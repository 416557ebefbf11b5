using System.Security.Cryptography;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>Names that nobody can guess. They hold no letters that are mistaken for digits.</summary>
internal static class Ids
{
    private const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    public static string New(int length) => RandomNumberGenerator.GetString(Letters, length);

    /// <summary>What to call somebody who hasn't said his name.</summary>
    public static string NewName() => $"Player {RandomNumberGenerator.GetInt32(100_000, 1_000_000)}";

    public static string NewPlayer()
    {
        while (true)
        {
            var id = New(PlayerId.Length);
            if (!PlayerId.IsTownsfolk(id))
                return id;
        }
    }
}
