/*
 * Each frame works out the flame's shape and the dusk's opacity from the clock and from fright,
 * which a flicker runs from 1 down to 0.
 */
using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>One candle lights the table. It breathes, and a mistake nearly blows it out.</summary>
public sealed class CandleLight : Component
{
    private const float Recovers = 0.9f;

    private float fright;

    public Image? Flame;

    /// <summary>The dark that the candle leaves.</summary>
    public Image? Dusk;

    public void Flicker() => this.Change(1, 0, Recovers, share => fright = share).With(Ease.InOutSine);

    protected override void Frame()
    {
        if (!Clock.Breathes && fright == 0)
            return;
        // Wrapped while still a double, since a float loses fine steps as the seconds grow.
        var time = (float)(Clock.Seconds % 1000);
        // Stays between 0 and 1, as the swings of 0.3 and 0.2 add up to 0.5.
        var breath = 0.5f + 0.3f * MathF.Sin(time * 2.3f) + 0.2f * MathF.Sin(time * 7.1f + 1);
        var shiver = fright * MathF.Sin(time * 31);
        Flame!.Object.LocalScale = new(1 - 0.35f * fright, (1 - 0.5f * fright) * (0.96f + 0.08f * breath));
        Flame.Object.LocalAngle = 3 * (breath - 0.5f) + 16 * shiver;
        Flame.Opacity = 1 - 0.3f * fright;
        // With breath, fright and shiver near 1 the sum nears 1.05, hence the clamp.
        Dusk!.Colour = Colour.White.WithOpacity(Math.Clamp(0.82f + 0.05f * breath + 0.13f * fright + 0.05f * shiver, 0, 1));
    }
}
