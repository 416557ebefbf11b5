using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Where an address is that nothing opens.</summary>
public enum LinkTrouble { Nowhere, OnClipboard }

/// <summary>
/// Opens pages outside the game. Addresses also come from downloaded lists, and the system's opener would start programs
/// too.
/// </summary>
public static class Links
{
    /// <summary>True for an address that opens in the browser.</summary>
    public static bool IsPage(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https";

    /// <summary>True for an address that leads out of the game.</summary>
    public static bool IsAddress(string text) => Parse(text) is not null;

    /// <summary>Opens what the player has asked for. Where nothing can, he reads so, and the address is copied.</summary>
    /// <param name="plain">The address as people write it, if that is another.</param>
    public static bool Show(string address, string? plain = null)
    {
        if (Open(address))
            return true;
        PopUpPage.ShowPopup(OutsideServices.Current.CopyText(plain ?? address) ? LinkTrouble.OnClipboard : LinkTrouble.Nowhere);
        return false;
    }

    /// <summary>
    /// False when nothing opens it, and, with a line in the log, for anything but an absolute http, https or mailto address.
    /// </summary>
    public static bool Open(string address)
    {
        if (Parse(address) is { } uri)
            return OutsideServices.Current.OpenLink(uri);
        GameHost.Current.Log.Warning($"\"{address}\" is no address that the game opens.");
        return false;
    }

    private static Uri? Parse(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or "mailto" ? uri : null;
}
