using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>First light. The land ends flat as a plate; the sky lies on it once more, and far out a wheel turns over one lit window.</summary>
internal sealed class MarshRoom() : WideSet(centimetre: 2, above: Above, far: Far)
{
    private const float Above = 3.5f, Far = 1150, Ground0 = 118, Horizon = 400;

    private static readonly SKPoint Sun = new(836, 372);

    /// <summary>The wind wheel turns about it.</summary>
    public static SKPointI Axle { get; } = new(1516, 197);

    /// <summary>A fork without its long shadow, and a mill that needs nobody.</summary>
    public static readonly SKRectI PostAt = SKRectI.Create(996, 460, 150, 385), MillAt = SKRectI.Create(1396, 90, 210, 550);

    private static StageLens Lens => new(Centimetre: 2, Above, Far, Ground0);

    private static readonly MarshRoom View = new();
    public static Painting Ground { get; } = View.Background("marsh");
    public static Painting WithoutPost { get; } = View.Background("marsh-without-post", without: "mooring-post");
    public static Painting Wheel { get; } = Cutout.Of("wind-wheel", 288, 288, p => p.PutAt(MarshClay.WindWheel.Seen(-10, Above), 144, 144, 1.42f, Footing.Free), brightness: 1);
    public static Painting Stone { get; } = View.Part("stone-on-the-mud");
    public static Painting Driftwood { get; } = View.Part("driftwood-on-the-mud");
    public static Painting FirstBoard { get; } = View.Part("first-board");
    public static Painting FirstBoardUp { get; } = View.Part("first-board-up");
    public static Painting Pole { get; } = View.Part("pole-reaches");
    public static Painting Glitter { get; } = View.Part("glitter");
    public static Painting Birds { get; } = Cutout.Of("seven-curlews", 220, 90, p =>
    {
        for (var i = 0; i < 7; i++)
        {
            var (x, y) = (110 + (i - 3) * 29f, 18 + MathF.Abs(i - 2.4f) * 13);
            using var wings = Paths.Parse(FormattableString.Invariant($"M{x - 9} {y - 4}Q{x - 4} {y - 7} {x} {y}Q{x + 4} {y - 7} {x + 9} {y - 3}"));
            p.SoftLine(wings, new SKColor(82, 74, 118), 2.6f, 0.6f);
        }
    }, brightness: 1);
    public static Painting GullFlies { get; } = Cutout.Of("gull-is-surprised", 190, 160, p => p.PutAt(MarshClay.GullFlies.Seen(16, 4), 95, 130, 3.1f, Footing.Free), brightness: 1);
    public static Painting Gull { get; } = View.Part("gull-on-the-mud");
    public static Painting Boat { get; } = View.Detail("sunk-boat");
    public static Painting Sign { get; } = View.Detail("turn-back");

    protected override Finish Finish { get; } = new(new SKColor(58, 50, 108), Contrast: 0.2f, Bloom: 0.4f, Corners: 0.34f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(172, 176, 200), new(150, 142, 166));
        s.Lamp(-1500, -1300, 2600, new(255, 222, 204), 0.8f, reach: 9000, size: 500);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Horizon), new(104, 128, 174), new(146, 158, 194), new(200, 162, 186), new(236, 154, 146));
            p.Blend(new SKRect(0, Horizon, 1920, 1080), new(232, 158, 152), new(196, 160, 186), new(140, 152, 190), new(96, 116, 162));
            foreach (var (x, y, size) in new[] { (250f, 250f, 2.3f), (560, 196, 1.5f), (1236, 262, 1.8f), (1790, 226, 2.6f) })
                p.PutAt(MarshClay.Cloud.Seen(0, 0), x, y, size, Footing.Free);
            Lit(p, Whole, 0.8f);
            Twice(p, MarshClay.PumpHouse.Seen(-10, Above), 1492, 640, 668);
            Twice(p, MarshClay.TurnBack.Seen(8, Above), 1236, 640, 660);
            Twice(p, MarshClay.Post.Seen(6, Above), 1062, 826, 830);
            p.Later(q => MorningSun.Rises(q, Sun, Horizon, size: 52, pieces: 26));
        });
    }

    /// <summary>What stands in the marsh stands there twice.</summary>
    /// <param name="y">With <paramref name="x"/>: its foot in the picture.</param>
    /// <param name="water">Where its image begins.</param>
    private static void Twice(Painter p, Sculpture thing, float x, float y, float water)
    {
        using var faint = new SKPaint { Color = SKColors.White.Fade(0.42f), ImageFilter = SKImageFilter.CreateBlur(1.2f, 4) };
        p.Canvas.SaveLayer(faint);
        p.Canvas.Translate(0, water);
        p.Canvas.Scale(1, -0.9f);
        p.PutAt(thing, x, 0, 2 * Far / (Far - Lens.On(x, y).Z), Footing.Free);
        p.Canvas.Restore();
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Banks);
        set.Shape(Far1);
        var (x, z) = Lens.On(1492, 640);
        set.Put(MarshClay.PumpHouse, x, Ground0 - 4, z, -10);
        Boards(set);
        (x, z) = Lens.On(1236, 640);
        set.Named("turn-back", MarshClay.TurnBack, x, Ground0, z, 8);
        (x, z) = Lens.On(1062, 826);
        set.Named("mooring-post", MarshClay.Post, x, Ground0 - 4, z, 6);
        (x, z) = Lens.On(500, 800);
        set.Named("sunk-boat", new(c =>
        {
            MarshClay.Boat(c);
            MarshClay.BowDeck(c);
        }), x, Ground0 + 18, z, 24, 15, -8);
        (x, z) = Lens.On(600, 930);
        set.Apart("stone-on-the-mud", MarshFinds.Stone, x, Ground0 - 5, z, scale: 1.5f);
        (x, z) = Lens.On(830, 886);
        set.Apart("driftwood-on-the-mud", Set.Lying(MarshFinds.Driftwood, 74), x, Ground0 - 4, z, scale: 1.05f);
        set.Shape(Near);
    }

    /// <summary>Silver mud between the pools, in strips that are no larger than a view.</summary>
    private static void Banks(Clay c)
    {
        (float X, float Y, float Wide, float Deep)[] banks =
        [
            (420, 890, 460, 74), (820, 920, 460, 70), (1180, 880, 330, 66), (300, 1050, 600, 70), (960, 1070, 700, 60), (1560, 1060, 600, 60), (1500, 664, 330, 80),
            (1250, 650, 170, 34), (1700, 800, 320, 60), (240, 640, 320, 40), (620, 560, 260, 30), (1010, 520, 260, 26), (1300, 480, 380, 30), (380, 480, 420, 30), (1760, 520, 420, 40), (760, 452, 420, 24),
        ];
        foreach (var (i, (px, py, wide, deep)) in banks.Index())
        {
            var (x, z) = Lens.On(px, py);
            var size = (Far - z) / 2300;
            foreach (var (mud, edge) in new[] { (MarshClay.WetMud, 9f), (MarshClay.Mud.Lit(py < 600 ? 0.08f : 0), 0) })
                for (var part = 0; part < 5; part++)
                {
                    var off = (part - 2) * 0.34f;
                    c.Ball(mud, new(x + off * wide * size, Ground0 + 3 + edge / 3, z + MathF.Sin(part * 2.1f + i) * deep * 0.5f),
                        new Vector3(wide * size * 0.3f + edge, 8, deep * (1.4f - MathF.Abs(off) * 0.8f) + edge), part == 0 ? 0 : 12);
                }
        }
    }

    /// <summary>The dyke where the tunnel ends, and reeds as far as one can see.</summary>
    private static void Far1(Clay c)
    {
        foreach (var (px, py, wide, count) in new[] { (230f, 640f, 260f, 30), (470, 470, 500, 40), (1160, 470, 460, 40), (1690, 560, 300, 40), (1330, 612, 90, 14), (760, 440, 500, 30), (1660, 690, 150, 18) })
        {
            var (x, z) = Lens.On(px, py);
            c.Reeds(new(x, Ground0, z), wide, 50, count, 78);
        }
    }

    /// <summary>Five of them, each on its log, from the mud to the door.</summary>
    private static void Boards(Set set)
    {
        foreach (var (i, (px, py)) in new[] { (1226f, 830f), (1296, 786), (1352, 750), (1398, 722), (1436, 700) }.Index())
        {
            var (x, z) = Lens.On(px, py);
            var board = new Sculpture(c =>
            {
                c.Rod(MarshClay.Grey, 7, 7, 0, new(0, 10, -24), new(0, 10, 24));
                using (c.At(0, 0, 0, 0, 0, i % 2 * 8 - 4))
                    c.Put(MarshClay.Board(i is 2 or 4 ? 2 : 1));
            });
            if (i > 0)
            {
                set.Put(board, x, Ground0 - 14, z, 36);
                continue;
            }
            set.Apart("first-board", board, x, Ground0 - 14, z, 30);
            set.Apart("first-board-up", new(c =>
            {
                c.Rod(MarshClay.Grey, 7, 7, 0, new(0, 10, -24), new(0, 10, 24));
                using (c.At(0, -14, 0, 0, 0, 62))
                    c.Put(MarshClay.Board(1));
            }), x, Ground0 - 14, z, 30);
            set.Apart("pole-reaches", MarshFinds.SoundingPole, x - 176, Ground0 - 26, z + 130, -14, 0, 80, 1.3f);
            set.Apart("gull-on-the-mud", MarshClay.Gull, x - 40, Ground0 - 4, z + 40, scale: 1.5f);
        }
    }

    /// <summary>Against the light, close enough to tickle.</summary>
    private static void Near(Clay c)
    {
        var dark = MarshClay.Green.Of(new(74, 92, 98));
        foreach (var (px, py, wide, count) in new[] { (96f, 1050f, 90f, 22), (1800, 1060, 110, 26) })
        {
            var (x, z) = Lens.On(px, py);
            c.Reeds(new(x, Ground0 + 10, z), wide, 30, count, 104, dark);
        }
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(Tracks);
        s.Apart("glitter", p => p.Later(q =>
        {
            for (var i = 0; i < 26; i++)
            {
                var y = Horizon + 10 + i * i * 0.5f;
                var x = Sun.X + MathF.Sin(i * 2.1f) * (40 + i * 4);
                using var spark = Paths.Oval(Paths.Rect(x - 12 - i * 0.8f, y, 24 + i * 1.6f, 2.6f + i * 0.16f));
                q.SoftFill(spark, new SKColor(255, 244, 224).Fade(0.9f), 1);
            }
        }));
        s.InAir(p =>
        {
            foreach (var (y, high, strength) in new[] { (Horizon + 4, 26f, 0.4f), (Horizon + 60, 26, 0.16f), (Horizon - 30, 40, 0.16f) })
                using (var fog = Paths.Oval(Paths.Rect(-200, y - high, 2320, high * 2)))
                    p.SoftFill(fog, new SKColor(250, 190, 184).Fade(strength), 16);
        });
    }

    /// <summary>A crate on two wheels has come as far as the water. A cat has not.</summary>
    private static void Tracks(Painter p)
    {
        var wet = new SKColor(66, 52, 82);
        foreach (var wheel in new[] { "M330 1080C470 1020 690 990 776 912", "M476 1080C600 1030 800 1000 866 920" })
            using (var way = Paths.Parse(wheel))
            {
                p.SoftLine(way, wet.Fade(0.34f), 15, 2);
                p.SoftLine(way, wet.Fade(0.3f), 5, 1);
            }
        for (var i = 0; i < 11; i++)
        {
            var (x, y) = (1190 - i * 33f, 1066 - MathF.Sin(i / 10f * MathF.PI) * 70 + i % 2 * 13);
            using var pad = Paths.Oval(Paths.Rect(x - 7, y - 4, 14, 8));
            p.SoftFill(pad, wet.Fade(0.55f), 1);
            for (var toe = -1; toe < 2; toe++)
                using (var dot = Paths.Oval(Paths.Rect(x + toe * 6 - 2.5f, y - 10 + MathF.Abs(toe) * 2, 5, 4)))
                    p.SoftFill(dot, wet.Fade(0.55f), 0.6f);
        }
    }
}
