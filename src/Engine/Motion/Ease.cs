namespace BrindleCove.Engine;

/// <summary>How a change is spread over its time. None named means <see cref="OutQuad"/>.</summary>
public enum Ease { OutQuad, Linear, InOutSine, InQuad, InFlash, InOutQuad, InBack, OutBack, OutElastic }

public static class Eases
{
    private const float Overshoot = 1.70158f;

    /// <summary>The share of the change that is done at a share of the time, 0 to 1; exact at both ends.</summary>
    public static float At(this Ease ease, float t)
    {
        if (t <= 0)
            return 0;
        if (t >= 1)
            return 1;
        return ease switch
        {
            Ease.Linear => t,
            Ease.InOutSine => (1 - MathF.Cos(MathF.PI * t)) / 2,
            Ease.InQuad or Ease.InFlash => t * t,
            Ease.InOutQuad => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
            Ease.InBack => (Overshoot + 1) * t * t * t - Overshoot * t * t,
            Ease.OutBack => 1 + (Overshoot + 1) * MathF.Pow(t - 1, 3) + Overshoot * MathF.Pow(t - 1, 2),
            Ease.OutElastic => MathF.Pow(2, -10 * t) * MathF.Sin((10 * t - 0.75f) * MathF.Tau / 3) + 1,
            _ => 1 - (1 - t) * (1 - t),
        };
    }
}
