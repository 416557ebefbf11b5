using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_16;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Four more thermometers, below star, bell, fish and mitten. They are as warm as one wants them to be.</summary>
public sealed class ThermometerKeypad() : Keypad("5982", LevelManager_16.ThermometerKeypadSolved, hint: 77)
{
    private static readonly string[] Figures = ["star", "bell", "fish", "mitten"];

    protected override Painting Plate { get; } = PlateOf("thermometer-plate", StationLight.FishStore, Material.Steel.Of(new(150, 176, 200)), Figures.Length, Sign, floor: new(42, 92, 152), relief: "thermometer-cold", body: KeypadBody.Round);

    protected override bool HasColumns => true;

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Columns("degrees", new(214, 42, 42));

    private static void Sign(Painter p, int wheel, float x, float y) => p.PutAt(new Sculpture(c => c.Figure(Figures[wheel])).Seen(-8, 6), x, y, 5.4f, Footing.Free);
}
