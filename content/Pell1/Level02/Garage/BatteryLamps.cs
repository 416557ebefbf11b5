using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_2.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The charger of the car: seven lamps in an arc, each with a tone of its own, and the battery that they fill.</summary>
public sealed class BatteryLamps : PuzzleDesign
{
    private const int Lamps = 7, Bars = 6;

    internal static readonly Painting Plate = BoardPlate.Of("battery-lamps-plate", SurgeryLight.Garage, BatteryLampsPaintings.Plate([.. Enumerable.Range(0, Lamps).Select(Lamp)], [.. Enumerable.Range(0, Bars).Select(Bar)]));

    public L2_P1_Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<L2_P1_Manager>();
        (Board.AudioManager, Board.WinSound) = (Audio([.. Chimes.Notes.Take(Lamps), HouseSounds.LockNotch]), Use(HouseSounds.LampOn));
        for (var i = 0; i < Lamps; i++)
        {
            var lamp = Spot($"lamp {i + 1}", Lamp(i), 130);
            lamp.Add<Image>().Opacity = 0;
            var cell = lamp.Add<CycleCell>();
            cell.Looks = [.. BatteryLampsPaintings.Glass.Select((glass, look) => Put($"look {look}", glass, new(65, 65), on: lamp))];
            cell.Answer = 3;
            lamp.Add<Bulbs>();
            Board.AllBulbs.Add(cell);
        }
        for (var i = 0; i < Bars; i++)
        {
            var bar = Spot($"bar {i}", Bar(i), 60).Add<CycleCell>();
            bar.Looks = [Put("empty", BatteryLampsPaintings.Bar(isFull: false), new(30, 30), on: bar.Object), Put("full", BatteryLampsPaintings.Bar(isFull: true), new(30, 30), on: bar.Object)];
            bar.Answer = 1;
            Board.EnergyBars.Add(bar);
        }
    }

    private static SKPoint Lamp(int number) => new(630 - 400 * MathF.Cos(number * MathF.PI / 6), 640 - 430 * MathF.Sin(number * MathF.PI / 6));

    private static SKPoint Bar(int number) => new(630 + (number - 2.5f) * 62, 590);
}
