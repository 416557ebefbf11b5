namespace BrindleCove.Engine;

/// <summary>Why a disk refuses to write, as far as a player can mend it.</summary>
public enum DiskTrouble
{
    /// <summary>Nobody knows. The disk may be broken.</summary>
    Unknown,
    Full,

    /// <summary>Nobody can write there: a locked card, a disk that was mounted for reading.</summary>
    ReadOnly,

    /// <summary>This user may not write there.</summary>
    Forbidden,

    /// <summary>Another running program has the file.</summary>
    InUse,
}

public static class DiskTroubles
{
    // The numbers that the systems give: Windows first, then Linux and macOS.
    private static readonly Dictionary<int, DiskTrouble> windows = new()
    {
        [112] = DiskTrouble.Full, [39] = DiskTrouble.Full, [19] = DiskTrouble.ReadOnly, [32] = DiskTrouble.InUse, [33] = DiskTrouble.InUse,
    };

    private static readonly Dictionary<int, DiskTrouble> others = new()
    {
        [28] = DiskTrouble.Full, [122] = DiskTrouble.Full, [69] = DiskTrouble.Full, [30] = DiskTrouble.ReadOnly,
        [11] = DiskTrouble.InUse, [35] = DiskTrouble.InUse,
    };

    /// <param name="error">An <see cref="IOException"/> or <see cref="UnauthorizedAccessException"/>.</param>
    public static DiskTrouble Of(Exception error) => error is UnauthorizedAccessException
        ? DiskTrouble.Forbidden
        : (OperatingSystem.IsWindows() ? windows : others).GetValueOrDefault(error.HResult & 0xFFFF);
}
