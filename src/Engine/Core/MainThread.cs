namespace BrindleCove.Engine;

/// <summary>
/// Work that other threads hand in, and what follows awaited tasks. It runs in order, once a frame;
/// work handed in by running work runs in the same frame.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    private readonly Queue<(SendOrPostCallback Work, object? State)> queue = new();
    private readonly GameHost host;

    internal MainThread(GameHost host) => this.host = host;

    public void Post(Action work) => Post(static state => ((Action)state!)(), work);

    public override void Post(SendOrPostCallback d, object? state)
    {
        lock (queue)
            queue.Enqueue((d, state));
    }

    public override SynchronizationContext CreateCopy() => this;

    internal void RunAll()
    {
        while (TryTake(out var item))
            host.Log.Guard(null, item, static item => item.Work(item.State));
    }

    private bool TryTake(out (SendOrPostCallback Work, object? State) item)
    {
        lock (queue)
            return queue.TryDequeue(out item);
    }
}

/// <summary>While it lasts, code runs for one game: static doors lead to it, and awaited tasks continue on its main thread.</summary>
internal readonly ref struct Turn : IDisposable
{
    private readonly SynchronizationContext? outer;

    public Turn(GameHost host)
    {
        host.Enter();
        outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(host.MainThread);
    }

    public void Dispose() => SynchronizationContext.SetSynchronizationContext(outer);
}
