namespace BrindleCove.Desktop;

/// <summary>The game can't start, for a reason that the player can mend. The message is one sentence that says how.</summary>
internal sealed class StartProblem(string message) : Exception(message)
{
    /// <param name="error">What the disk said; it names the file.</param>
    public static StartProblem OnDisk(Exception error) => new(DiskTroubles.Of(error) switch
    {
        DiskTrouble.Full => $"The disk is full. Make some room, then start again. ({error.Message})",
        DiskTrouble.ReadOnly => $"This disk can only be read. Make it writable, or move the game to another one. ({error.Message})",
        DiskTrouble.Forbidden => $"The game may not write here. Ask for the right, or move the game to a folder of yours. ({error.Message})",
        _ => $"The disk refuses a file of the game: {error.Message}",
    });
}
