using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// Opens pages outside the game. Addresses also come from downloaded lists, and the system's opener would start programs
/// too.
/// </summary>
public static class Links
{
    /// <summary>True for an address that opens in the browser.</summary>
    public static bool IsPage(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https";

    /// <summary>
    /// False when nothing opens it, and, with a line in the log, for anything but an absolute http, https or mailto address.
    /// </summary>
    public static bool Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or "mailto")
            return OutsideServices.Current.OpenLink(uri!);
        GameHost.Current.Log.Warning($"\"{address}\" is no address that the game opens.");
        return false;
    }
}
