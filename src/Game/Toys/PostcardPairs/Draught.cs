using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>Lifts the corner of a card until somebody turns it, so that everybody sees what cards are for.</summary>
public sealed class Draught : Component
{
    private const float Least = 0.16f, Gust = 0.16f, Seconds = 3.4f;

    public PairCard? Card;

    protected override void Frame()
    {
        if (!Clock.Breathes || Card is not { isOpened: false, IsResting: true })
            return;
        var time = (float)(Clock.Seconds % Seconds) / Seconds * MathF.Tau;
        Card.spriteRendenrer!.Lift = Least + Gust * (0.5f - 0.5f * MathF.Cos(time)) + 0.012f * MathF.Sin(time * 9);
    }
}
