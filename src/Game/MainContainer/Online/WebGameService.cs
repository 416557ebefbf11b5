using System.Security.Cryptography;
using System.Text;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// The account that a player has wherever he plays. What he signs in with comes from outside: the player's name on this machine, or a
/// ticket that the shop or the installer put into the settings file.
/// </summary>
/// <param name="ticket">Without one, nobody can sign in here.</param>
public sealed class WebGameService(string ticket) : IGameService
{
    private const string UserSetting = "account user", NameSetting = "account name", HostSetting = "account host", TicketSetting = "account ticket";

    /// <summary>Tells a ticket from others. The save folder doesn't hold it: whoever has it is the player.</summary>
    private readonly string mark = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(ticket)))[..16];

    private static SettingsStore Settings => GameHost.Current.Settings;

    /// <summary>Empty for this computer.</summary>
    private static string Host => Deployment.Keeper ?? "";

    /// <summary>Only at the host that the player has agreed to, and only he: somebody else may play here with a ticket of his own.</summary>
    public bool IsSignedIn => ticket is not "" && Settings.Has(UserSetting) && Settings.GetText(HostSetting) == Host
        && Settings.GetText(TicketSetting, otherwise: Host is "" ? mark : "") == mark;

    public string UserId => IsSignedIn ? Settings.GetText(UserSetting) : "";

    public string UserName => IsSignedIn ? Settings.GetText(NameSetting) : "";

    public async Task<bool> SignIn()
    {
        if (ticket is "" || await Ask(HttpMethod.Post, "/account") is not { IsSuccess: true } reply
            || Backend.Fields(reply.Text) is not [{ Length: > 0 } id, var name])
            return false;
        Settings.Set(UserSetting, id);
        Settings.Set(NameSetting, name);
        Settings.Set(HostSetting, Host);
        Settings.Set(TicketSetting, mark);
        Settings.Save();
        return true;
    }

    /// <summary>A service that has forgotten the player lets him sign in again.</summary>
    public async Task<string> RequestServerCode()
    {
        if (!IsSignedIn)
            return "";
        var reply = await Ask(HttpMethod.Post, "/account/code");
        if (reply.IsRefused)
        {
            Settings.Delete(UserSetting);
            Settings.Save();
        }
        return reply.Text;
    }

    /// <summary>Asks for something that belongs to the account.</summary>
    internal Task<WebReply> Ask(HttpMethod method, string path, string? body = null) =>
        Backend.Send(method, path, body, ticket);
}

/// <summary>Saved games of the account: they outlast a computer that is lost.</summary>
public sealed class WebSavedGames(WebGameService account) : ISavedGames
{
    public async Task<string> Read(string name)
    {
        var text = (await account.Ask(HttpMethod.Get, $"/saves/{name}")).Require();
        // Gateways send pages of their own, even as if all were well. Taken for a damaged copy, one would cost the player the real one.
        return text is "" or ['{', ..] ? text : throw new IOException("Something else than a saved game has come.");
    }

    public async Task Write(string name, string text) => (await account.Ask(HttpMethod.Put, $"/saves/{name}", text)).Require();
}
