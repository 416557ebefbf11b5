using BrindleCove.Game.Toys;

namespace Pell_Common.Pell_Extra_4;

/// <summary>
/// The balls of a level, in an order that repeats itself. A colour that hangs nowhere any more is left out, as long as another one still
/// could hit something.
/// </summary>
/// <param name="Order">'a' is the first colour.</param>
public record struct LanternBalls(string Order)
{
    private int drawn = 3;

    /// <summary>Colour of the ball that is shot, of the one beside it, and of the one that comes next.</summary>
    public int Loaded { get; private set; } = Order[0] - 'a';

    public int Spare { get; private set; } = Order[1] - 'a';

    public int Next { get; private set; } = Order[2 % Order.Length] - 'a';

    public void Swap() => (Loaded, Spare) = (Spare, Loaded);

    /// <summary>The next ball takes the place of the one that flies.</summary>
    public void Shoot(HexBallCore lanterns) => (Loaded, Next) = (Next, Draw(lanterns));

    /// <summary>Changes what has become useless.</summary>
    public void Renew(HexBallCore lanterns)
    {
        Loaded = Useful(Loaded, lanterns);
        Spare = Useful(Spare, lanterns);
        Next = Useful(Next, lanterns);
    }

    private int Useful(int colour, HexBallCore lanterns) => Hangs(colour, lanterns) ? colour : Draw(lanterns);

    private int Draw(HexBallCore lanterns)
    {
        var order = Order;
        var from = drawn;
        var way = Enumerable.Range(0, order.Length).FirstOrDefault(i => Hangs(order[(from + i) % order.Length] - 'a', lanterns));
        drawn = from + way + 1;
        return order[(from + way) % order.Length] - 'a';
    }

    private static bool Hangs(int colour, HexBallCore lanterns) => lanterns.Balls.Any(cell => lanterns.ColourOf(cell) == colour);
}
