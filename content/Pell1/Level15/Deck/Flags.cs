/*
 * Ties the flags' place on the deck to a close view and paints that view: a striped mast, a
 * sagging line, four flags and their pegs. On gives every point along the line, so flags and pegs
 * follow it when its curve changes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level15.DeckThings;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtFlags() => ZoomShot(0, deck.Area(DeckRoom.FlagsPlace), FlagsView.Ground).Greets(Line(8));
}

/// <summary>The line from the mast to the bow. Each flag is pegged on with a wooden peg, so that nothing knocks.</summary>
internal sealed class FlagsView() : DeckView(570, 200, centimetre: 4.6f, above: 2, far: 620)
{
    /// <summary>
    /// Stands before Ground, since static members are filled in the order they are written and
    /// Ground needs View.
    /// </summary>
    private static readonly FlagsView View = new();
    public static Painting Ground { get; } = View.Background("flags-view");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Rod(White, 8, 8, 0, new(-114, 140, 0), new(-114, -140, 0));
            for (var i = 0; i < 5; i++)
                c.Hoop(i % 2 == 0 ? Cream : Grey, -34 - i * 6, 9.4f, 3.4f, -114);
            c.Bend(Cream, 1.4f, 1.4f, 0, [.. Enumerable.Range(0, 9).Select(i => On(i / 8f))]);
        });
        foreach (var (i, flag) in new[] { SignalFlags.Stripes, SignalFlags.Half, SignalFlags.Cross, SignalFlags.Checks }.Index())
        {
            // The flags begin at shares 0.07, 0.296, 0.522 and 0.748. The last peg is then at
            // 0.893, still on the line.
            var at = On(0.07f + i * 0.226f);
            set.Put(SignalFlags.All[flag], at.X, at.Y + 2, 2, 6 - i * 4, 0, 9 - i * 2, 1.06f);
            foreach (var side in new[] { 0.025f, 0.145f })
            {
                var peg = On(0.07f + i * 0.226f + side);
                set.Shape(c => c.Block(Material.Oak.Lit(0.3f), new(peg.X, peg.Y + 2, 4), new(2.6f, 10, 3.4f), 0.8f));
            }
        }
    }

    /// <summary>
    /// Share 0 gives (-112, -52), share 1 gives (140, -8) and the middle (14, -21). As y counts
    /// downwards, the sine makes the line sag by 9.
    /// </summary>
    private static Vector3 On(float share) => new(-112 + share * 252, -52 + share * 44 + MathF.Sin(share * MathF.PI) * 9, 0);
}
