using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What a page of help shows about the gate: the wreath.</summary>
internal static class GateTips
{
    private const float Size = 0.8f;

    public static Painting Wreath { get; } = Cutout.Of("tip-wreath", (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), p => p.Copy(WreathNear.Ground, 0, 0, Size), brightness: 0.8f);
}
