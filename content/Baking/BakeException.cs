namespace BrindleCove.Content.Baking;

/// <summary>Something that whoever bakes can mend: shown as one message, without a stack trace.</summary>
public sealed class BakeException(string message, Exception? cause = null) : Exception(message, cause);
