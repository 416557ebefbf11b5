using System.Runtime.InteropServices;

namespace BrindleCove.Desktop;

/// <summary>
/// The usual C library of Linux gives large pieces of memory back when they are freed, but only until the first of them was: from then
/// on it keeps their like for itself. After twelve levels freed pictures were half of the program's memory.
/// </summary>
internal static partial class FreedMemory
{
    private const int SeparateFrom = -3;        // M_MMAP_THRESHOLD; once set, it stays as it is
    private const int Bytes = 64 * 1024;
    private const int Heaps = -8;               // M_ARENA_MAX: else each thread that decodes pictures gets one, and leaves holes in it
    private const int MostHeaps = 2;

    /// <summary>To be called before the first picture is made.</summary>
    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(SeparateFrom, Bytes);
            _ = SetOption(Heaps, MostHeaps);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, without that habit.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
