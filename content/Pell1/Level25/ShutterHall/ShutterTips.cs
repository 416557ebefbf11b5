using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>What the pages of help show of the hall's locks: their clues.</summary>
internal static class ShutterTips
{
    private const float Size = 0.8f;

    public static Painting Postcard { get; } = Page("tip-postcard-of-the-cove", PostcardNear.Ground);
    public static Painting Shadows { get; } = Page("tip-shadows-on-the-steel", ShutterNear.Ground);

    private static Painting Page(string name, Painting clue) => Cutout.Of(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), p => p.Copy(clue, 0, 0, Size), brightness: 0.8f);
}
