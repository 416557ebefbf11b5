using System.Security.Cryptography;
using System.Text;

namespace BrindleCove.Content.Baking;

/// <summary>
/// Lets one thread of one program at a time change a folder or a file: two that start in a fresh clone would make the same things, in
/// each other's way. Who only reads needs no turn, since files come whole.
/// </summary>
internal sealed class Turn : IDisposable
{
    private readonly Mutex mutex;

    /// <summary>Waits for the turn.</summary>
    /// <param name="tells">Says on the console that there is something to wait for.</param>
    public Turn(string path, bool tells = false)
    {
        var name = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(path)))[..16];
        mutex = new($"brindle-cove-{name}", new NamedWaitHandleOptions { CurrentSessionOnly = false });     // two terminals are two sessions
        try
        {
            if (mutex.WaitOne(tells ? TimeSpan.FromSeconds(1) : Timeout.InfiniteTimeSpan))
                return;
            Console.WriteLine("Another program is baking here. Waiting for it.");
            mutex.WaitOne();
        }
        catch (AbandonedMutexException)
        {
            // The other one was killed. What it has finished stays, and the rest is made now.
        }
    }

    public void Dispose()
    {
        mutex.ReleaseMutex();
        mutex.Dispose();
    }
}
