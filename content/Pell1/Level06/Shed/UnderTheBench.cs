/*
 * Paints the close-up of the boards under a bench, with the jack as a painting of its own beside
 * the background. Build models the legs, boards and lost things in clay, and Air adds spots of
 * sunlight through Gleams. Both paintings come from the one static View, which must stand above
 * them, since static initialisers run in textual order.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A blanket, and below it a jack, curled up like a cat.</summary>
internal sealed class UnderTheBench() : SmallSet(DesertLight.Shed, centimetre: 13, above: 42, far: 150)
{
    private static readonly UnderTheBench View = new();
    public static Painting Ground { get; } = View.Background("under-the-bench-close-up");
    public static Painting Jack { get; } = View.Part("bench-jack");

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak.Of(new(128, 116, 100)), 0, 16, 0, 130, 110, boards: 7);
        set.Shape(c =>
        {
            foreach (var x in new[] { -44f, 46 })
                c.Block(Material.Oak, new(x, -18, -26), new(7, 70, 7), 1);
            c.Block(Material.Oak.Lit(-0.2f), new(0, -12, -30), new(110, 6, 4), 1);
        });
        set.Put(DesertThings.Blanket, 0, 16, 8);
        set.Put(Finds.MouseTrap, 38, 16, -6, turn: -30);
        set.Put(Finds.Tin, -41, 16, -10, turn: 20);
        set.Put(Finds.Boot, -36, 16, 18, turn: 70, scale: 0.8f);
        set.Put(Finds.Thread, 40, 16, 20, turn: 20);
        set.Apart("bench-jack", DesertThings.JackOf(10), 1, 3.6f, 8, turn: -12, scale: 1.35f);
    }

    protected override void Air(Scenery s) => s.InAir(p => Gleams(p, 6));

    /// <summary>Sun through nail holes.</summary>
    internal static void Gleams(Painter p, int count)
    {
        var dice = p.Dice(Whole, count);
        // ToArray draws the numbers here and now. Left lazy, the query would roll the dice only
        // inside the callback given to Later, and again at each run of it.
        var coins = Enumerable.Range(0, count)
            .Select(_ => (X: dice.Between(40, 1220), Y: dice.Between(30, 830), Size: dice.Between(12, 26))).ToArray();
        p.Later(q =>
        {
            foreach (var (x, y, size) in coins)
            {
                q.Glow(x, y, size * 2.4f, new(255, 206, 96), 0.5f);
                // Each spot is flattened: a size of 20 gives an oval 40 wide and 32 high.
                using var coin = Paths.Oval(Paths.Rect(x - size, y - size * 0.8f, size * 2, size * 1.6f));
                q.Fill(coin, new SKColor(255, 220, 140).Fade(0.55f));
            }
        });
    }
}
