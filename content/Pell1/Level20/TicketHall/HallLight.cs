using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Day comes through glass bricks and a marsh: it's green, and it moves.</summary>
internal static class HallLight
{
    public static readonly Mood Hall = new(new(176, 190, 160), new(142, 150, 140), new(255, 236, 170), new(22, 52, 62), 0.9f);
}
