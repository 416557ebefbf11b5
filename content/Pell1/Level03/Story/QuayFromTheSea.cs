using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The quay at midnight. The removal men look for a piano, then up. The sign goes out, letter by letter.</summary>
internal sealed class QuayFromTheSea : Room
{
    private const float Quay = 700;

    private static readonly SKColor Stone = new(44, 50, 92);

    private const string Sign = "QUAY9";

    private static readonly int[] Places = [930, 1060, 1180, 1296, 1470];

    private static readonly QuayFromTheSea View = new();
    public static Painting Ground { get; } = View.Background("quay-from-the-sea");
    public static Painting Piano { get; } = View.Part("quay-piano");
    public static Painting Nine { get; } = Letter("9");
    public static Painting ManSearching { get; } = View.Part("quay-man-searching");
    public static Painting ManComing { get; } = View.Part("quay-man-coming");
    public static Painting MenLookingUp { get; } = View.Part("quay-men-looking-up");
    public static Painting[] Letters { get; } =
    [
        Letter("Q"),
        Letter("U"),
        Letter("A"),
        Letter("Y"),
    ];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(18, 26, 84), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 160, 206), new(130, 140, 186));
        s.Lamp(900, 520, 260, new(255, 190, 112), 1.2f, reach: 620, size: 40);
        s.OnBack(p =>
        {
            var dice = p.Dice(new SKRect(0, 0, 1920, 1080));
            p.Blend(new SKRect(0, 0, 1920, Quay), new(12, 18, 56), new(24, 38, 90), new(52, 66, 120));
            p.Stars(new SKRect(0, 0, 1920, 420), 130, dice);
            p.Moon(330, 190, 54, new(150, 176, 255));
            p.Clouds(new SKRect(0, 120, 1920, 440), 8, new(50, 62, 116, 130), 520, dice);
            Shed(p);
            Crane(p);
            p.Blend(new SKRect(0, Quay, 1920, Quay + 90), Stone, new(28, 32, 68));
            for (var x = 20; x < 1920; x += 96)
                p.Line(x, Quay + 14, x, Quay + 88, new SKColor(16, 18, 44).Fade(0.5f), 3);
            p.Blend(new SKRect(0, Quay + 88, 1920, 1080), new(34, 48, 100), new(14, 20, 58));
            for (var i = 0; i < 90; i++)
            {
                var (x, y, half) = (dice.Between(0, 1920), dice.Between(Quay + 100, 1070), dice.Between(14, 70));
                p.Line(x - half, y, x + half, y, new SKColor(150, 170, 230).Fade(dice.Between(0.06f, 0.26f)), 3);
            }
            LightOfTheDoor(p, dice);
            using var all = Paths.Box(new SKRect(0, 0, 1920, 1080));
            p.Shining(all, 0.9f);
        });
        s.OnBack(p =>       // they have come by car
        {
            p.PutAt(Machines.RedCar.Seen(12, 4), 300, Quay + 16, 3.3f);
            p.PutAt(Puppets.Velmira.Standing.Seen(38, 4), 690, Quay + 12, 0.98f);
            p.PutAt(Dog.Biscuit.Sitting.Seen(30, 4), 750, Quay + 14, 0.98f);
        });
        for (var i = 0; i < 5; i++)
        {
            var (letter, x) = (Sign[i].ToString(), Places[i]);
            s.Apart($"quay-letter-{letter}", p =>
            {
                QuayMaterials.NeonText(p, letter, x, 360, 170);
                for (var wave = 0; wave < 5; wave++)
                {
                    var (half, y) = (40 - wave * 6, Quay + 116 + wave * 30);
                    p.Line(x - half, y, x + half, y, QuayMaterials.Neon.Fade(0.6f - wave * 0.1f), 7);
                }
                using var glints = Paths.Box(Paths.Rect(x - 60, Quay + 100, 120, 170));
                p.Shining(glints);
            });
        }
        s.Apart("quay-piano", p => p.Put(new Prop(GrandPiano.Whole.Seen(-8, 4)) { Turn = 3 }, 780, 356, 110, Footing.Free));
        s.Apart("quay-man-searching", p => p.PutAt(Workmen.Carrying.Seen(60, 2), 1120, Quay + 6, 0.86f));
        s.Apart("quay-man-coming", p => p.PutAt(Workmen.LeavingToo.Seen(-60, 2), 1560, Quay + 6, 0.86f));
        s.Apart("quay-men-looking-up", p =>
        {
            p.PutAt(Workmen.Wondering.Seen(-40, 2), 1120, Quay + 6, 0.86f);
            p.PutAt(Workmen.WonderingToo.Seen(-46, 2), 1230, Quay + 6, 0.86f);
        });
    }

    /// <summary>On the wet stones before it, and broken by the waves.</summary>
    private static void LightOfTheDoor(Painter p, Dice dice)
    {
        SKColor warm = new(255, 190, 106);
        using (var fan = Paths.Polygon(new(1130, Quay), new(1240, Quay), new(1290, Quay + 90), new(1080, Quay + 90)))
            p.SoftFill(fan, warm.Fade(0.5f), 9);
        for (var y = Quay + 98; y < 1070; y += 11)
        {
            var half = dice.Between(24, 74);
            var x = 1185 + dice.Between(-16, 16);
            p.Line(x - half, y, x + half, y, warm.Fade(0.7f * (1070 - y) / 290 + 0.1f), 6);
        }
    }

    /// <summary>With all of its light, which on so dark a sky must end nowhere.</summary>
    private static Painting Letter(string letter) => View.Part($"quay-letter-{letter}", SKRectI.Create(Places[Sign.IndexOf(letter, StringComparison.Ordinal)] - 200, 100, 400, 880));

    private static void Shed(Painter p)
    {
        var shed = new SKRect(820, 430, 1640, Quay);
        p.Blocks(shed, QuayMaterials.Brick.Of(new(74, 56, 92)), 46, 19, 3);
        p.Fill(new SKRect(shed.Left - 20, 410, shed.Right + 20, 436), new(30, 28, 62));
        var door = Paths.Rect(1130, 500, 110, 200);
        p.Plate(door.Shrink(-10), Material.Granite.Of(new(70, 66, 104)), 3, 4);
        p.Blend(door, new(244, 196, 116), new(204, 142, 84));
        p.Hollow(door, 16);
        foreach (var x in new[] { 900f, 1000, 1330, 1430, 1530 })
        {
            var window = Paths.Rect(x, 520, 60, 70);
            p.Plate(window.Shrink(-6), Material.Painted.Of(new(62, 82, 116)), 2, 3);
            for (var i = 0; i < 4; i++)
                p.Blend(window.Cell(i, 2, 2, 5), new(52, 68, 124), new(26, 30, 70));
        }
        foreach (var x in new[] { 900f, 1200, 1500 })
            p.Line(x, 412, x, 340, new(30, 28, 62), 9);
        p.Line(840, 384, 1580, 384, new(30, 28, 62), 8);
    }

    private static void Crane(Painter p)
    {
        var steel = new SKColor(26, 28, 62);
        foreach (var x in new[] { 560f, 640 })
            p.Line(x, Quay, x, 90, steel, 12);
        for (var y = Quay; y > 130; y -= 70)
        {
            p.Line(560, y, 640, y - 70, steel, 5);
            p.Line(640, y, 560, y - 70, steel, 5);
        }
        p.Line(500, 100, 860, 100, steel, 13);
        p.Line(780, 100, 780, 220, steel, 4);
        foreach (var x in new[] { 730f, 830 })
            p.Line(780, 216, x, 270, steel, 4);
    }
}
