using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A place on deck, seen from near. The rest of the ship lies behind it, out of focus.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the deck lies behind its middle.</param>
internal abstract class DeckView(float x, float y, float centimetre, float above, float far) : SmallSet(ShipLight.Deck, centimetre, above, far)
{
    private const float Nearer = 2.2f;

    /// <summary>What is seen behind it. A thing that stands here isn't seen there as well.</summary>
    protected virtual Painting Ship => DeckRoom.Ship;

    protected override void Behind(Painter p)
    {
        var (left, top) = (Width / 2 - x * Nearer, Height / 2 - y * Nearer);
        p.Blurred(StormSea.Ground, left, top, Nearer);
        p.Blurred(StormSea.Rows[2], left, top + 480 * Nearer, Nearer);
        p.Blurred(Ship, left, top, Nearer);
        p.Blurred(DeckRoom.SockFar, left + DeckRoom.SockFar.Place.X * Nearer, top + DeckRoom.SockFar.Place.Y * Nearer, Nearer);
        p.Recede(Whole, new(34, 40, 84), 0.34f, 0.7f);
    }
}
