using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The ledge from near. A basket on two ropes comes up, and business begins.</summary>
internal sealed class Trade : OpenAir
{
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
        s.OnBack(p =>
        {
            p.Blend(Whole, new(140, 168, 188), new(188, 204, 208), new(206, 208, 200));
            for (var layer = 0; layer < 3; layer++)
                p.Firs(600, 1960, 860 + layer * 130, 320 - layer * 40,
                    new SKColor(112, 140, 148).Mix(new(214, 222, 220), 0.7f - layer * 0.2f), p.Dice(Whole, layer));
            p.Blend(new SKRect(600, 1080, 1960, 1100), new(112, 140, 148), new(112, 140, 148));
            // Steps lead up into the mist, along a shoulder of the rock.
            using (var shoulder =
                Paths.Parse("M1230 1100C1250 960 1300 900 1318 760L1340 716L1668 168C1740 120 1820 110 1940 90L1940 1100Z"))
                p.Cliff(shoulder, new SKColor(112, 132, 148), 50);
            for (var i = 0; i < 13; i++)
                p.Form(Paths.Rect(1340 + i * 26, 690 - i * 44, 300 - i * 12, 46),
                    Slate.Of(new SKColor(146, 164, 174).Mix(new(220, 226, 222), i * 0.07f)), 4);
            p.Mist(new SKRect(900, 60, 2000, 600), 0.3f);
            using (var wall = Paths.Parse("M-20 -20L640 -20C700 120 620 260 700 400L660 700L1000 730L1000 1100L-20 1100Z"))
                p.Cliff(wall, new(82, 104, 124), 54);
            using (var ledge = Paths.Parse("M-20 684L1010 676L1060 708L980 780L380 800L-20 790Z"))
            {
                p.Shadow(ledge, 40, 0.7f);
                p.Form(ledge, Slate.Of(new(132, 152, 166)), 10);
            }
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
        s.Apart("trade-pebble", p => p.Ball(Palm.X, Palm.Y - 14, 17, Slate.Of(new(156, 170, 178))));
        s.Apart("trade-spoon", p => p.Put(new Prop(Finds.Spoon) { Turn = 40 }, Palm.X + 54, Palm.Y + 36, 130, Footing.Free));
    }

    private const float Centimetre = 10;

    /// <summary>What he offers lies there.</summary>
    private static readonly SKPoint Palm = new(806, Foot - 144);

    private static void Monkey(Painter p, Sculpture monkey) => p.PutAt(monkey, 620, Foot, Centimetre);

    private static void Tray(Painter p)
    {
        foreach (var (x, to) in new[] { (1140f, 1090f), (1420, 1470) })
            p.Line(x, 470, to, 690, Hemp.Color.Lit(0.2f), 10);
        using var tray = Paths.Oval(new SKRect(1070, 650, 1490, 740));
        p.Form(tray, Material.Brass.Lit(0.05f), 11, 12);
    }
}
