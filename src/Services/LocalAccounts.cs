/*
 * Signs a device in by its row in the accounts table, and stores there the code that
 * LocalLeaderboards.SignIn uses up. SignIn has to come before RequestServerCode, which only
 * updates.
 */
using System.Security.Cryptography;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>The player's account on this machine. Once signed in, it stays so.</summary>
internal sealed class LocalAccounts(ServiceDatabase database, string device, string userName) : IGameService
{
    public string UserName => userName;

    public bool IsSignedIn => database.Run(sql => sql.Value($"select device from accounts where device = {device}")) is not null;

    public Task<bool> SignIn()
    {
        database.Run(sql => sql.Do($"insert or ignore into accounts (device) values ({device})"));
        return Task.FromResult(true);
    }

    public Task<string> RequestServerCode()
    {
        var code = Convert.ToHexString(RandomNumberGenerator.GetBytes(8));
        // Overwrites the code before it, so only the newest counts; without a row nothing changes,
        // and the caller gets "".
        var isKnown = database.Run(sql => sql.Do($"update accounts set code = {code} where device = {device}")) > 0;
        return Task.FromResult(isKnown ? code : "");
    }
}
