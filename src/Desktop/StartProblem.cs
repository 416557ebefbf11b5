namespace BrindleCove.Desktop;

/// <summary>The game can't start, for a reason that the player can mend. The message is one sentence that says how.</summary>
internal sealed class StartProblem(string message) : Exception(message);
