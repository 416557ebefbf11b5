using System.Security.Cryptography;
using System.Text;

namespace Orvel_Kestrin;

/// <summary>
/// Tells a player's record from all others that meet at his account. One that was begun anew is another one, and so is a copy of the save
/// folder that goes on at another computer.
/// </summary>
internal static class SaveId
{
    public static string Of(GameData game)
    {
        if (game.saveId is "" || game.saveHome != Home(game.saveId))
        {
            game.saveHome = Home(game.saveId = Guid.NewGuid().ToString("N"));
            DataManager.Instance.SaveGameData();        // the account may hear of it before the game is killed
        }
        return game.saveId;
    }

    /// <summary>The record goes to the account, and the computer's name is nobody's business there.</summary>
    private static string Home(string id) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id + OutsideServices.Current.Machine)))[..16];
}
