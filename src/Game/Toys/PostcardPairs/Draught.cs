using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>
/// Lifts the corner of the first card until somebody turns it, so that everybody sees what cards are for. Outdoors gusts follow: they run
/// over the table, lift some corners and nearly turn one card over. Who looks there has seen something.
/// </summary>
public sealed class Draught : Component
{
    private const float Least = 0.16f, Breeze = 0.16f, Seconds = 3.4f;

    /// <summary>From one gust to the next, and how long one holds a card.</summary>
    private const float Calm = 8, Hold = 1.5f;

    /// <summary>On its way over the table, in seconds for a pixel.</summary>
    private const float Delay = 0.0008f;

    /// <summary>How far it lifts most cards, and the first one that it catches; which share of them it catches.</summary>
    private const float Corner = 0.42f, Whole = 0.9f, Share = 0.25f;

    private readonly List<PairCard> caught = [];
    private double began;

    public PairCard? Card;

    /// <summary>Lies in the wind.</summary>
    public PairTable? Table;

    protected override void Started() => began = Clock.Seconds;

    protected override void Frame()
    {
        if (!Clock.Breathes)
            return;
        if (Card is { isOpened: true })
            Card = null;
        if (Card is { IsResting: true })
        {
            var time = (float)(Clock.Seconds % Seconds) / Seconds * MathF.Tau;
            Card.spriteRendenrer!.Lift = Least + Breeze * (0.5f - 0.5f * MathF.Cos(time)) + 0.012f * MathF.Sin(time * 9);
        }
        if (Table is null)
            return;
        if (Clock.Seconds - began > Calm)
            Rise();
        for (var i = 0; i < caught.Count; i++)
        {
            var card = caught[i];
            var since = (float)(Clock.Seconds - began) - Delay * (card.Object.LocalPosition.X + 700);
            if (card is not { isOpened: false, IsResting: true } || card == Card)
                continue;
            var height = since is > 0 and < Hold ? MathF.Sin(since / Hold * MathF.PI) : 0;
            card.spriteRendenrer!.Lift = (i == 0 ? Whole : Corner) * height + 0.015f * height * MathF.Sin(since * 27);
        }
    }

    private void Rise()
    {
        began = Clock.Seconds;
        caught.Clear();
        var closed = Table!.Cards.Where(card => card is { isOpened: false, IsResting: true }).ToArray();
        Host.Random.Shuffle(closed);
        caught.AddRange(closed.Take((int)MathF.Ceiling(Share * closed.Length)));
    }
}
