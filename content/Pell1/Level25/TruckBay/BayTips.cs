using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Help with the three columns: what they ask, and where it is answered.</summary>
internal static class BayTips
{
    private const float Size = 0.8f;

    public static Painting Tracks { get; } = Cutout.Of("tip-muddy-tailgate", (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), p => p.Copy(Tailgate.Ground, 0, 0, Size), brightness: 0.8f);
}
