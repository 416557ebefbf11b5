using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_2.Puzzle_1;
using SkiaSharp;
using ButtonPlate = BrindleCove.Game.Interface.Plate;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The charger of the car: seven lamps in an arc, each with a tone of its own, and the battery that they fill.</summary>
public sealed class BatteryLamps : PuzzleDesign
{
    private const int Lamps = 7, Bars = 6;

    internal static readonly Painting Plate = BoardPlate.Of("battery-lamps-plate", SurgeryLight.Garage,
        BatteryLampsPaintings.Plate([.. Enumerable.Range(0, Lamps).Select(Lamp)], [.. Enumerable.Range(0, Bars).Select(Bar)]));

    public L2_P1_Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<L2_P1_Manager>();
        (Board.AudioManager, Board.WinSound) =
            (Audio([.. Chimes.Notes.Take(Lamps), HouseSounds.LockNotch]), Use(HouseSounds.LampOn));
        for (var i = 0; i < Lamps; i++)
        {
            var lamp = Spot($"lamp {i + 1}", Lamp(i), 130);
            lamp.Add<Image>().Opacity = 0;
            var cell = lamp.Add<CycleCell>();
            cell.Looks =
                [.. BatteryLampsPaintings.Glass.Select((glass, look) => Put($"look {look}", glass, new(65, 65), on: lamp))];
            cell.Answer = 3;
            lamp.Add<Bulbs>();
            Board.AllBulbs.Add(cell);
        }
        for (var i = 0; i < Bars; i++)
        {
            var bar = Spot($"bar {i}", Bar(i), 60).Add<CycleCell>();
            bar.Looks = [Put("empty", BatteryLampsPaintings.Bar(isFull: false), new(30, 30), on: bar.Object),
                Put("full", BatteryLampsPaintings.Bar(isFull: true), new(30, 30), on: bar.Object)];
            bar.Answer = 1;
            Board.EnergyBars.Add(bar);
        }
        foreach (var text in new[] { "Pell_L2_Lamps_OneBar", "Pell_L2_Lamps_AnyOrder" })
        {
            var milder = Field.Button(text, plate: ButtonPlate.Least, size: 26).At(Side.TopStart, 390, 702, 480, 64);
            milder.Object.Localized();
            milder.Clicked.Calls(Board.MakeMilder);
            milder.Object.Hide();
            Board.Milder.Add(milder);
        }
    }

    private static SKPoint Lamp(int number) =>
        new(630 - 400 * MathF.Cos(number * MathF.PI / 6), 640 - 430 * MathF.Sin(number * MathF.PI / 6));

    private static SKPoint Bar(int number) => new(630 + (number - 2.5f) * 62, 590);
}

/// <summary>Lamps of coloured glass in the chrome of a small car.</summary>
internal static class BatteryLampsPaintings
{
    /// <summary>Mint, pink and gold: one for each round.</summary>
    public static readonly SKColor[] Colours = [new(130, 240, 196), new(255, 140, 170), new(255, 206, 104)];

    private static readonly SKColor Red = new(255, 60, 50);

    /// <summary>Dark, in the colours of the rounds, and red.</summary>
    public static IReadOnlyList<Painting> Glass { get; } =
    [
        Cutout.Of("battery-lamp-dark", 130, 130,
            p => p.Ball(65, 65, 46, new Material(new(92, 100, 126), Grain.None, Gloss: 0.5f))),
        .. Colours.Append(Red).Select((colour, i) => Cutout.Of($"battery-lamp-{i + 1}", 230, 230, p =>
        {
            using var glass = Paths.Circle(115, 115, 46);
            p.Ball(115, 115, 46, new Material(colour.Lit(0.2f), Grain.None, Gloss: 0.5f));
            p.Shining(glass);
            p.Later(q => q.Glow(115, 115, 112, colour, 0.75f));
        })),
    ];

    public static Painting Bar(bool isFull) => Cutout.Of(isFull ? "battery-bar-full" : "battery-bar-empty", 60, 110, p =>
    {
        var bar = new SKRect(8, 8, 52, 102);
        p.Form(bar, new Material(isFull ? Colours[0] : new(60, 66, 92), Grain.None, Gloss: 0.3f), 8);
        if (!isFull)
            return;
        using var light = Paths.Box(bar, 8);
        p.Shining(light, 0.9f);
    });

    public static Action<Painter> Plate(IReadOnlyList<SKPoint> lamps, IReadOnlyList<SKPoint> bars) => p =>
    {
        using (var plate = Paths.Parse("M90 800L90 560C110 240 340 60 630 60C920 60 1150 240 1170 560L1170 800"
            + "C1170 826 1150 840 1126 840L134 840C110 840 90 826 90 800Z"))
            p.Form(plate, SurgeryMaterials.Chrome, 10, 16);
        using (var field = Paths.Parse("M134 780L134 570C150 280 370 104 630 104C890 104 1110 280 1126 570L1126 780"
            + "C1126 792 1118 798 1106 798L154 798C142 798 134 792 134 780Z"))
        {
            p.Shape(field, SurgeryMaterials.MintEnamel);
            p.Sink(field, 6);
        }
        for (var i = 0; i < lamps.Count; i++)
        {
            var (x, y) = (lamps[i].X, lamps[i].Y);
            using (var socket = Paths.Circle(x, y, 60))
                p.Form(socket, SurgeryMaterials.Chrome, 5, 8);
            using (var hole = Paths.Circle(x, y, 48))
                p.Fill(hole, Tone.Shade);
            var way = new SKPoint(630 - x, 660 - y);
            p.Text($"{i + 1}", x + way.X / way.Length * 92, y + way.Y / way.Length * 92 + 17, 48, new(40, 84, 84));
        }
        var battery = new SKRect(bars[0].X - 56, bars[0].Y - 76, bars[^1].X + 56, bars[0].Y + 76);
        p.Plate(battery, SurgeryMaterials.Chrome, 22, 6);
        p.Form(new SKRect(battery.Right + 4, battery.MidY - 26, battery.Right + 26, battery.MidY + 26),
            SurgeryMaterials.Chrome, 6);
        p.Fill(battery.Shrink(16), new(40, 44, 70), 12);
    };
}
