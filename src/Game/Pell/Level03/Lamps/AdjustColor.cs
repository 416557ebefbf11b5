using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_3;

/// <summary>A buoy. It glows while light falls on it.</summary>
public sealed class AdjustColor : Component
{
    private const float FadeSpeed = 6;

    public float Radius = 38;
    public Image GlowParticles = null!;

    [Runtime] public bool IsLit { get; set; }

    protected override void LateFrame()
    {
        var goal = IsLit ? 1 : 0;
        GlowParticles.Opacity += Math.Clamp(goal - GlowParticles.Opacity, -FadeSpeed * Clock.Delta, FadeSpeed * Clock.Delta);
    }
}
