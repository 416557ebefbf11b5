/*
 * Keeps one fixed Mood per room, made of four colours and, for some, a fifth number; nothing is
 * computed here, and the fields can't be reassigned.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The light of each room, as its close-ups show it.</summary>
internal static class QuayLight
{
    /// <summary>The last blue of the evening, and orange neon.</summary>
    public static readonly Mood Yard = new(new(142, 156, 200), new(124, 134, 176), new(255, 170, 108), new(22, 30, 88), 0.9f);

    /// <summary>
    /// Without a fifth argument Mood's own default applies, as in PrintRoom and TicketDesk; the
    /// other four rooms pass 0.85 or 0.9.
    /// </summary>
    public static readonly Mood Passage = new(new(156, 168, 156), new(138, 146, 138), new(255, 222, 156), new(16, 50, 62));

    public static readonly Mood Hall = new(new(150, 156, 194), new(132, 136, 170), new(255, 214, 160), new(26, 32, 94), 0.85f);

    public static readonly Mood PrintRoom = new(new(172, 152, 156), new(150, 130, 138), new(255, 218, 160), new(60, 26, 50));

    /// <summary>
    /// The third colour is a cool one here, where Hall and Passage have a warm yellow.
    /// </summary>
    public static readonly Mood Computers =
        new(new(138, 160, 194), new(124, 142, 174), new(190, 236, 244), new(10, 34, 78), 0.85f);

    public static readonly Mood Records = new(new(162, 150, 190), new(146, 130, 166), new(224, 220, 255), new(44, 20, 80), 0.85f);

    public static readonly Mood TicketDesk = new(new(168, 152, 172), new(148, 130, 150), new(255, 212, 152), new(64, 20, 60));
}
