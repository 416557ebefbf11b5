using SDL;
using static SDL.SDL3;

namespace BrindleCove.Desktop;

/// <summary>The last words of a game that can't go on.</summary>
internal static unsafe class Notice
{
    /// <summary>Writes to the terminal, and opens a message box for players who started the game without one.</summary>
    public static void Show(string text)
    {
        Console.Error.WriteLine(text);
        var somebodyLooks = Environment.GetEnvironmentVariable("CI") is null;
        if (Console.IsErrorRedirected && somebodyLooks)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Brindle Cove", text, null);
    }
}
