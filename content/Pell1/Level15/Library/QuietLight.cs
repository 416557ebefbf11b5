using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The light of the rooms below deck, as close-ups have it.</summary>
internal static class QuietLight
{
    /// <summary>Under a green lamp.</summary>
    public static readonly Mood Library = new(new(166, 154, 172), new(134, 118, 142), new(255, 216, 156), new(34, 30, 70));

    /// <summary>Grey daybreak, far above.</summary>
    public static readonly Mood Hold = new(new(142, 164, 172), new(104, 122, 130), new(214, 232, 236), new(16, 44, 50));
}

/// <summary>A place in the library, seen from near; behind it lies the room, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class LibraryView(float x, float y, float centimetre, float above, float far = 150) : SmallSet(QuietLight.Library, centimetre, above, far)
{
    protected override void Behind(Painter p) => p.Blurred(LibraryRoom.Ground, Width / 2 - x * 2.2f, Height / 2 - y * 2.2f, 2.2f);
}
