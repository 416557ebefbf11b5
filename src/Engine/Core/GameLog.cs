using System.Diagnostics.CodeAnalysis;

namespace BrindleCove.Engine;

/// <summary>The log of a running game. It keeps the last lines for a crash report.</summary>
public sealed class GameLog(bool throwFailures)
{
    private const int Kept = 200;
    private readonly Queue<string> lines = new();

    /// <summary>Hears every line as it is written.</summary>
    public event Action<string>? Written;

    public IReadOnlyCollection<string> LastLines
    {
        get
        {
            lock (lines)
                return [.. lines];
        }
    }

    public void Info(string text) => Write(text);
    public void Warning(string text) => Write("warning: " + text);
    public void Error(string text) => Write("error: " + text);

    /// <summary>Does something whose failure must not end the frame.</summary>
    /// <param name="source">The component or object that it happens to.</param>
    /// <returns>It didn't fail.</returns>
    [SuppressMessage("Design", "CA1031", Justification = "One failing step must not end the frame.")]
    internal bool Guard<T>(object? source, T subject, Action<T> deed)
    {
        try
        {
            deed(subject);
            return true;
        }
        catch (Exception error) when (Failure(source, error))
        {
            return false;
        }
    }

    /// <summary>For an exception filter: logs the failure, and tells whether the frame goes on. Tests see it thrown.</summary>
    /// <param name="source">The component or object that it happened to.</param>
    internal bool Failure(object? source, Exception error)
    {
        Error($"{source?.ToString() ?? "a call"} failed: {error}");
        return !throwFailures;
    }

    /// <summary>Something that the game must not do but survives; tests see it thrown.</summary>
    internal void Misuse(Component source, string text)
    {
        Warning($"{source}: {text}");
        if (throwFailures)
            throw new InvalidOperationException($"{source}: {text}");
    }

    private void Write(string line)
    {
        lock (lines)
        {
            lines.Enqueue(line);
            if (lines.Count > Kept)
                lines.Dequeue();
        }
        Written?.Invoke(line);
    }
}
