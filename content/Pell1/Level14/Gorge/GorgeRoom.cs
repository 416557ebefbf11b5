/*
 * Lays out the gorge as one picture and hands out its paintings: the ground, parts that come and
 * go, and details seen close. The paintings are asked from a single View by name, and Furnish
 * places the things under the same names, by way of OverIt, Yard and Vents. Stands turns a spot in
 * the picture into a place in the room, while OnLedge and Hung set things at fixed heights. States
 * that exclude each other, such as the barrier shut and open, are both placed, each apart, so that
 * either can be shown.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Two walls, and between them a blade of sun. Through the crack leads a road, over it a rope.</summary>
internal sealed class GorgeRoom : Room
{
    /// <summary>
    /// Centimetre is how many units of the room one centimetre of a sculpture takes, and Level is
    /// the y at which the floor meets the back.
    /// </summary>
    private const float Centimetre = 1.3f, Level = 690;

    private static readonly SKColor Sun = new(255, 224, 168);

    /// <summary>
    /// Has to stand above the paintings, for static members are set from top to bottom and each of
    /// these calls needs View.
    /// </summary>
    private static readonly GorgeRoom View = new();
    /// <summary>
    /// A name asked by Part is placed with s.Apart, and one asked by Detail with s.Named. Both
    /// spellings must stay equal, so rename them in pairs.
    /// </summary>
    public static Painting Ground { get; } = View.Background("gorge");
    public static Painting SteamLeft { get; } = View.Part("steam-left");
    public static Painting SteamRight { get; } = View.Part("steam-right");
    public static Painting BarrierShut { get; } = View.Part("barrier-shut");
    public static Painting BarrierOpen { get; } = View.Part("barrier-open");
    public static Painting KeyOnItsNail { get; } = View.Part("key-on-its-nail");
    public static Painting BasketWithMarmot { get; } = View.Part("basket-with-marmot");
    public static Painting BasketFree { get; } = View.Part("basket-free");
    public static Painting BasketOnTheRope { get; } = View.Part("basket-on-the-rope");
    public static Painting MarmotBeside { get; } = View.Part("marmot-beside");
    public static Painting DogInDisorder { get; } = View.Part("dog-in-disorder");
    public static Painting DogInOrder { get; } = View.Part("dog-in-order");
    public static Painting Cart { get; } = View.Detail("cart");
    public static Painting NearShaft { get; } = View.Part("near-shaft");
    public static Painting ToolboxShut { get; } = View.Part("toolbox-shut");
    public static Painting ToolboxOpen { get; } = View.Part("toolbox-open");
    public static Painting MulePost { get; } = View.Detail("mule-post");
    public static Painting LineOnThePost { get; } = View.Part("line-on-the-post");
    public static Painting Whetstone { get; } = View.Detail("whetstone");
    public static Painting Barrel { get; } = View.Detail("lying-barrel");
    public static Painting OpenHatch { get; } = View.Part("open-hatch");
    public static Painting HatOnThePost { get; } = View.Part("hat-on-the-post");
    public static Painting Vice { get; } = View.Detail("vice-trunk");

    protected override Stage Stage { get; } = new(Left: -1400, Ceiling: -900, Right: 3320, Floor: Level) { Eye = new SKPoint(960, 470) };

    protected override Finish Finish { get; } = new(new SKColor(64, 30, 92), Contrast: 0.18f, Bloom: 0.46f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(158, 152, 204), new(158, 138, 178));
        s.Lamp(940, 80, 200, Sun, 1.3f, reach: 620, size: 60);
        s.Lamp(300, -300, 1100, new(255, 214, 176), 0.5f, reach: 1300, size: 120);
        s.Lamp(900, 150, 1330, new(255, 222, 196), 0.62f, reach: 900, size: 160);
        s.OnBack(Sky);
        // The cliffs are painted on the back but have depth of their own. The eye is turned into
        // their measure: (470 - 690) / 1.3 is about -169, so they share the horizon of the room.
        s.OnBack(p => p.PutAt(Cliffs.SeenFrom(new(0, (470 - Level) / Centimetre, 1500 / Centimetre), 0), 960, Level, Centimetre, Footing.Free));
        s.On(s.Stage.FloorPlane, new SKRect(-1400, 0, 3320, 1050), Earth);
        s.OnBack(p =>
        {
            // The rope is drawn twice, a broad dark line and a thin light one 2 higher, which
            // looks like light on its upper side.
            p.Line(Paths.Parse("M-10 96Q760 300 1586 262"), new(74, 48, 66), 6);
            p.Line(Paths.Parse("M-10 94Q760 298 1586 260"), new(222, 178, 128), 2.4f);
        });
        OverIt(s);
        Yard(s);
        Vents(s);
        s.InAir(p =>
        {
            // The beam is 820 to 950 wide at y = 700, close to where the bright blade in Earth
            // begins, at 850 to 960. If one moves, so should the other.
            using var blade = Paths.Parse("M896 -10L1000 -10L950 700L640 1090L260 1090L820 700Z");
            p.SoftFill(blade, Sun.Fade(0.13f), 16);
        });
        s.Apart("steam-left", () => Clouds(s, (310, 800, 1.35f), (600, 870, 1), (250, 1020, 1.2f), (540, 1080, 0.9f)));
        s.Apart("steam-right", () => Clouds(s, (1560, 820, 1.5f), (1290, 900, 1.1f), (1690, 1050, 1.2f), (1400, 1090, 1)));
        s.Motes(new SKRect(500, 300, 1100, 960), 40, Sun);
    }

    /// <summary>Ledge, mast, barrier; the winch house below them, and a basket that is taken.</summary>
    private static void OverIt(Scenery s)
    {
        Stands(s, Ledge, 1640, 700);
        s.Apart("barrier-open", () => OnLedge(s, GorgeClay.Barrier(1), 1650));
        s.Apart("barrier-shut", () => OnLedge(s, GorgeClay.Barrier(0), 1650));
        OnLedge(s, GorgeClay.RopeMast, 1560);
        Stands(s, GorgeClay.WinchHouse, 1290, 722, -6);
        // Same place, turn and size as the winch house, since the open hatch has to cover the shut
        // one exactly.
        s.Apart("open-hatch", () => Stands(s, GorgeClay.OpenHatch, 1290, 722, -6));
        // PutIn takes the scale as it is, without Centimetre. At 3 the key is more than twice as
        // large as life beside the rest at 1.3.
        s.Apart("key-on-its-nail", () => s.PutIn(CatcherFinds.RustyKey, 1166, 590, 100, 3, hangs: true));
        s.Apart("basket-with-marmot", () => Stands(s, GorgeClay.BasketWithMarmot, 1330, 930, -8, 0.74f));
        // Both baskets share one spot, so that the marmot can leave without the basket moving.
        s.Apart("basket-free", () => Stands(s, GorgeClay.Basket, 1330, 930, -8, 0.74f));
        s.Apart("marmot-beside", () => Stands(s, Marmot.Waving, 1490, 900, -24, 1.1f));
        s.Apart("basket-on-the-rope", () => s.PutIn(GorgeClay.HangingBasket, 1010, 392, 60, 0.78f, hangs: true));
    }

    private static void Yard(Scenery s)
    {
        Stands(s, GorgeClay.MineMouth, 350, 702, 6);
        Stands(s, GorgeClay.SignFrame, 620, 706);
        s.Apart("dog-in-disorder", () => Hung(s, GorgeClay.Dog(DogBoard.Start)));
        s.Apart("dog-in-order", () => Hung(s, GorgeClay.Dog(0, 1, 2, 3, 4, 5)));
        Stands(s, GorgeClay.TornTape(1), 800, 720);
        Stands(s, GorgeClay.TornTape(-1), 1096, 722);
        s.Named("cart", () => Stands(s, GorgeClay.Cart, 740, 800, 22));
        // Cart and shaft are modelled round one origin, so they fit only while these three numbers
        // are the same for both.
        s.Apart("near-shaft", () => Stands(s, GorgeClay.NearShaft, 740, 800, 22));
        s.Apart("toolbox-shut", () => Stands(s, GorgeClay.Toolbox, 440, 812, 10));
        s.Apart("toolbox-open", () => Stands(s, GorgeClay.ToolboxOpen, 440, 812, 10));
        s.Named("mule-post", () => Stands(s, GorgeClay.MulePost, 226, 846));
        // The hat's own origin is its brim. This small sculpture lifts it by 126 to the head of
        // the post, so that it can stand on the same foot as the post itself.
        s.Apart("hat-on-the-post", () => Stands(s, new(c =>
        {
            using var top = c.At(0, -126, 0, 14, 0, 7);
            c.Put(GorgeClay.MuleHat);
        }), 226, 846));
        s.Apart("line-on-the-post", () => Stands(s, GorgeClay.LineOnThePost, 226, 846));
        s.Named("whetstone", () => Stands(s, GorgeClay.Whetstone, 620, 946, 14));
        s.Named("lying-barrel", () => Stands(s, GorgeClay.LyingBarrel, 356, 966, 12));
        s.Named("vice-trunk", () => Stands(s, GorgeClay.ViceTrunk, 960, 960, -10));
        Stands(s, GorgeClay.GoodsCrate, 1580, 800, -20);
        Stands(s, Finds.Cactus, 1690, 830, -20, 3.4f);
    }

    /// <summary>Stands a thing where its foot is in the picture.</summary>
    private static void Stands(Scenery s, Sculpture thing, float x, float foot, float turned = 0, float scale = 1)
    {
        // How much larger a thing looks at this foot than at the back: 690 gives 1, and 800 gives
        // 330 / 220 = 1.5. The foot must lie below the eye's height of 470, for there the divisor
        // becomes 0.
        var near = (foot - s.Stage.Eye.Y) / (Level - s.Stage.Eye.Y);
        // Undoes the perspective. For the cart, at 740 and 800, x becomes 960 - 220 / 1.5, about
        // 813, and the depth a third of the stage's distance, so that it appears just where it was
        // asked for.
        s.Furnish(thing, s.Stage.Eye.X + (x - s.Stage.Eye.X) / near, s.Stage.Distance * (1 - 1 / near), turned, Centimetre * scale);
    }

    /// <summary>
    /// 196 up is just above the top of Ledge, which reaches 200 - 6 = 194. This y is in the room,
    /// not in the picture as with Stands.
    /// </summary>
    private static void OnLedge(Scenery s, Sculpture thing, float x) => s.PutIn(thing, x, Level - 196 * Centimetre, 40, Centimetre * 0.92f);

    /// <summary>On the boards of the sign.</summary>
    private static void Hung(Scenery s, Sculpture dog) => s.PutIn(dog, 644, Level - 188 * Centimetre, 108, Centimetre, hangs: true);

    /// <summary>What a close-up has behind it, from a place of the gorge on.</summary>
    public static void Behind(Painter p, float x, float y)
    {
        // The veil comes after the blurred picture, so it dims the whole ground behind the
        // close-up.
        p.Blurred(Ground, x, y, 2.4f);
        p.Fill(new SKRect(0, 0, CloseUp.Width, CloseUp.Height), new SKColor(104, 76, 112).Fade(0.4f));
    }

    private static void Sky(Painter p)
    {
        // Ends at 700, a little below the floor line at 690, so that no strip stays bare between
        // sky and earth.
        var sky = new SKRect(0, 0, 1920, 700);
        p.Blend(sky, new(58, 142, 204), new(128, 190, 214), new(248, 222, 176));
        p.Shining(Paths.Box(sky), 0.95f);
    }

    private static Sculpture Cliffs { get; } = new(c =>
    {
        var rock = GorgeClay.Brick;
        (float X, float Z, float Wide, float High, int Number)[] towers =
        [
            (60, -1700, 700, 560, 2), (-250, -900, 380, 900, 3), (330, -1000, 460, 980, 8), (-240, -420, 330, 760, 5), (250, -460, 320, 800, 12),
            (-780, -120, 420, 700, 61), (-600, -60, 420, 700, 21), (-300, -90, 330, 720, 26), (240, -80, 300, 720, 31), (520, -60, 380, 740, 36), (800, -20, 300, 720, 41),
        ];
        // The farther a tower, the paler: beyond -800 half of the light colour is mixed in, beyond
        // -300 a quarter, and the near ones keep the plain rock.
        foreach (var (x, z, wide, high, number) in towers)
            c.Tower(z < -800 ? rock.Mix(new(250, 196, 160), 0.5f) : z < -300 ? rock.Mix(new(236, 160, 136), 0.25f) : rock, new(x, 10, z), new(wide, high, 160), number, 0.92f, 0.5f);
    });

    private static Sculpture Ledge { get; } = new(c =>
    {
        c.Tower(GorgeClay.Brick.Lit(0.05f), new(0, 6, -10), new(270, 200, 110), 50, 0.96f, 0.5f);
        c.Rubble(GorgeClay.Brick.Lit(0.08f), new(-110, 2, 50), 60, 12);
    });

    /// <summary>Red earth, the tracks of a truck, and across both the sun.</summary>
    private static void Earth(Painter p)
    {
        var ground = new SKRect(-1400, 0, 3320, 1050);
        p.Shape(ground, new(new(214, 146, 116), Grain.Stone, 2, 0.8f));
        // Each track is 44 wide at the back and 60 in front. The slanting marks are drawn too
        // long, from x - 40 to x + 220, and Inside trims them to the track. Both x are whole
        // numbers, so they enter the path without a decimal sign.
        foreach (var x in new[] { 880f, 1000 })
            using (var track = Paths.Parse($"M{x} 0C{x} 300 {x + 30} 500 {x + 120} 1050L{x + 180} 1050C{x + 90} 500 {x + 56} 300 {x + 44} 0Z"))
            {
                p.Fill(track, new SKColor(150, 84, 82).Fade(0.5f));
                using (p.Inside(track))
                    for (var y = 0; y < 1050; y += 26)
                        p.Line(x - 40, y + 20, x + 220, y, new SKColor(120, 62, 74).Fade(0.5f), 8);
            }
        using (var blade = Paths.Parse("M850 0L960 0L940 260L700 1050L240 1050L770 260Z"))
        {
            p.SoftFill(blade, new SKColor(255, 222, 170).Fade(0.85f), 7);
            p.Shining(blade, 0.55f);
        }
        var dice = p.Dice(ground);
        for (var i = 0; i < 150; i++)
        {
            var (x, y, size) = (dice.Between(-100, 2000), dice.Between(6, 1000), dice.Between(4, 15));
            // The shadow first, then the stone on it. With a size of 10 the stone is 20 wide and
            // the shadow 26 from the same left edge, so it shows on the right and in front.
            p.SoftFill(Paths.Oval(Paths.Rect(x - size, y - size * 0.4f, size * 2.6f, size * 1.3f)), new SKColor(84, 42, 84).Fade(0.4f), 2);
            p.Form(Paths.Oval(Paths.Rect(x - size, y - size, size * 2, size * 1.5f)), new(new SKColor(206, 122, 98).Lit(dice.Between(-0.2f, 0.24f)), Grain.Stone), 2);
        }
    }

    /// <summary>The ground boils here, and says so.</summary>
    private static void Vents(Scenery s)
    {
        foreach (var (x, y, size) in new[] { (1036f, 734f, 0.6f), (846f, 752f, 0.75f) })
            Stands(s, GorgeClay.SteamVent, x, y, x, size);
    }

    /// <summary>All that one sees before one has made up one's mind.</summary>
    private static void Clouds(Scenery s, params (float X, float Y, float Size)[] banks) => s.OnBack(p =>
    {
        // Here too x is handed on to the view, so banks at different places don't look alike.
        foreach (var (x, y, size) in banks)
            p.PutAt(GorgeClay.SteamBank.Seen(x, 4), x, y, size * 1.7f, Footing.Free);
        p.Shining(Paths.Box(new SKRect(0, 0, 1920, 1080)), 0.9f);
    });
}
