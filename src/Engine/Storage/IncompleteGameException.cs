namespace BrindleCove.Engine;

/// <summary>A file that comes with the program is missing or damaged, as after half an update. What it was is for the log and the report.</summary>
public sealed class IncompleteGameException(string what, Exception? cause = null)
    : Exception("The game's files are incomplete. Install it anew.", new IOException(what, cause));
