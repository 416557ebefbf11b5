/*
 * Paints the trade on the ledge: a mossy slab with the monkey on it, and beside it a basket
 * between two ropes. The background holds rock, steps, ropes and ledge; everything that appears,
 * vanishes or travels in LearnsToCount is a part of its own. Poses of the monkey share one place
 * through Monkey, and both baskets share their tray through Tray, so the clip can exchange them on
 * the spot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The ledge from near. A basket on two ropes comes up, and business begins.</summary>
internal sealed class Trade : OpenAir
{
    /// <summary>
    /// The height at which the monkey stands; Palm is reckoned from it, so the offered things
    /// follow when it changes.
    /// </summary>
    public const int Foot = 690;

    private static readonly Trade View = new();
    public static Painting Ground { get; } = View.Background("trade");
    public static Painting TradeButton { get; } = View.Part("trade-button");
    public static Painting TradeMonkey { get; } = View.Part("trade-monkey");
    public static Painting TradeMonkeyAsks { get; } = View.Part("trade-monkey-asks");
    public static Painting TradeMonkeyWonders { get; } = View.Part("trade-monkey-wonders");
    public static Painting TradeBasket { get; } = View.Part("trade-basket");
    public static Painting TradeMonkeyInTheBasket { get; } = View.Part("trade-monkey-in-the-basket");
    public static Painting TradePebble { get; } = View.Part("trade-pebble");
    public static Painting TradeSpoon { get; } = View.Part("trade-spoon");

    protected override Finish Finish { get; } = new(new SKColor(18, 34, 66), Contrast: 0.24f, Bloom: 0.3f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(184, 194, 206), new(150, 162, 180));
        s.Lamp(1560, 60, 700, new(255, 240, 204), 0.3f, reach: 1100, size: 90);
        // The order is the depth: the mist comes after the steps and so veils them, but before the
        // walls and the ledge, which stay clear.
        s.OnBack(p =>
        {
            p.Blurred(RiverGate.Ground, -60, -120, 2.5f, 8);
            p.Recede(Whole, new(186, 204, 210), 0.3f);
            // Steps lead up into the mist, along a shoulder of the rock.
            using (var shoulder =
                Paths.Parse("M1230 1100C1250 960 1300 900 1318 760L1340 716L1668 168C1740 120 1820 110 1940 90L1940 1100Z"))
            using (p.Inside(shoulder))
                p.PutAt(GardenClay.StoneWall(76, 108, new(126, 138, 148), 9, 4), 1590, 1110, Centimetre, Footing.Free);
            p.PutAt(Steps, 1480, 736, Centimetre, Footing.Free);
            p.Mist(new SKRect(1000, 40, 2000, 480), 0.24f);
            p.PutAt(GardenClay.StoneWall(70, 112, new(112, 116, 126), 11, 5), 314, 1112, Centimetre, Footing.Free);
            p.PutAt(GardenClay.StoneWall(36, 38, new(104, 108, 120), 11, 6), 830, 1112, Centimetre, Footing.Free);
            // The slab's upper face is 9.1 above its foot, 91 at this scale, so 776 brings it to
            // 685, just about Foot. Its right end, 510 + 540 = 1050, leaves the ropes at 1140 and
            // 1420 free.
            p.PutAt(Ledge, 510, 776, Centimetre, Footing.Free);
            p.FernAt(150, 700, 190, Fern, 9);
            p.FernAt(900, 690, 110, Fern.Lit(0.1f), 7);
            foreach (var x in new[] { 1140f, 1420 })
                p.Strand($"M{x} -20L{x} 1100", Hemp.Color.Lit(0.1f), 14);
            // What he has collected so far.
            foreach (var (x, y) in new[] { (230f, 724f), (262, 736), (340, 732), (210, 744) })
                p.Ball(x, y, 13, Material.Brick.Lit(-0.1f));
        });
        s.Apart("trade-button", p => p.Put(TunnelThings.CoatButton, 300, 712, 46, Footing.Lying));
        s.Apart("trade-monkey", p => Monkey(p, Thief.HugsTheLock.Seen(20)));
        s.Apart("trade-monkey-asks", p => Monkey(p, Thief.Asks.Seen(10)));
        s.Apart("trade-monkey-wonders", p => Monkey(p, ButtonTheMonkey.Wondering(FathersLock.Held)));
        // Basket and tray form one part, so they rise together. The next part has the same places,
        // which lets the clip swap the peach for the monkey at 16 s while the tray seems to stay.
        s.Apart("trade-basket", p =>
        {
            Tray(p);
            p.PutAt(WaterfallThings.BasketWithPeach, 1280, 694, Centimetre * 1.3f, Footing.Free);
        });
        s.Apart("trade-monkey-in-the-basket", p =>
        {
            Tray(p);
            p.PutAt(WaterfallThings.BasketWith(ButtonTheMonkey.Sitting(hasButton: true, FathersLock.Held)), 1280, 694, Centimetre, Footing.Free);
        });
        // Pebble and spoon are placed from Palm, which fits the hand of the asking pose; a change
        // to that pose or its turn needs a new Palm.
        s.Apart("trade-pebble", p => p.Ball(Palm.X, Palm.Y - 14, 17, Slate.Of(new(156, 170, 178))));
        s.Apart("trade-spoon", p => p.Put(new Prop(Finds.Spoon) { Turn = 40 }, Palm.X + 54, Palm.Y + 36, 130, Footing.Free));
    }

    private const float Centimetre = 10;

    /// <summary>As deep as a monkey needs it, and mossy at its edge.</summary>
    private static readonly Sculpture Ledge = new Sculpture(c =>
    {
        c.Block(Slate.Of(new(146, 160, 168)), new(0, -4.6f, 0), new(108, 9, 26), 2.6f);
        // Two clumps of thirteen. The whole division i / 13 adds nothing to the first and 40 to
        // the second, so they run from -52 to -28 and from 14 to 38. The first ball of each clump
        // gets 0 as its last argument, the others 1.
        for (var i = 0; i < 26; i++)
            c.Ball(GardenClay.Moss.Lit(i % 3 * 0.06f), new(-52 + i * 2 + i / 13 * 40, -8.8f, 8 + i * 5 % 5), new Vector3(2.6f, 1.2f, 2.4f), i % 13 == 0 ? 0 : 1);
    }).Seen(0, 10);

    private static readonly Sculpture Steps = new Sculpture(c =>
    {
        // Each step is 4.6 thick but only 4.4 higher than the last, so no gap opens between them.
        // Going up they also get narrower, lighter and farther back.
        for (var i = 0; i < 13; i++)
            c.Block(Slate.Of(new SKColor(150, 164, 172).Lit(i % 3 * 0.06f + i * 0.016f)), new(i * 2.4f, -2.3f - i * 4.4f, -i * 3), new(32 - i, 4.6f, 9), 1.1f);
    }).Seen(0, 8);

    /// <summary>What he offers lies there.</summary>
    private static readonly SKPoint Palm = new(806, Foot - 144);

    private static void Monkey(Painter p, Sculpture monkey) => p.PutAt(monkey, 620, Foot, Centimetre);

    private static void Tray(Painter p)
    {
        // These strands start on the lines of the background ropes and spread by 50 to the tray's
        // sides. Its middle, 1280, lies halfway between the ropes.
        foreach (var (x, to) in new[] { (1140f, 1090f), (1420, 1470) })
            p.Strand($"M{x} 470L{to} 690", Hemp.Color.Lit(0.2f), 12);
        p.PutAt(Handover.Tray, 1280, 716, 6.6f, Footing.Free);
    }
}
