using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_16;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>The brass figures of the thermometers: star, bell, fish and mitten.</summary>
public sealed class ThermometerKeypad() : Keypad("5982", LevelManager_16.ThermometerKeypadSolved, hint: 77)
{
    private static readonly string[] Figures = ["star", "bell", "fish", "mitten"];

    protected override Painting Plate { get; } = PlateOf("thermometer-plate", StationLight.FishStore, Material.Steel.Of(new(70, 104, 152)), Figures.Length, Sign);

    private static void Sign(Painter p, int wheel, float x, float y) => p.PutAt(new Sculpture(c => c.Figure(Figures[wheel])).Seen(-8, 6), x, y, 5.4f, Footing.Free);
}
