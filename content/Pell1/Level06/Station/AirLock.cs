using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_6;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The lock of the cabinet, very near.</summary>
internal sealed class AirLock() : CloseUp(DesertLight.Noon)
{
    private static readonly AirLock View = new();
    public static Painting Ground { get; } = View.Background("air-lock-close-up");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, DesertThings.Enamel(new(206, 62, 50)));
        p.Form(Paths.Rect(40, 30, 1180, 800), DesertThings.Enamel(new(214, 74, 60)), 30);
    });
}

/// <summary>Air for a bus, a car, a bicycle and a tractor.</summary>
public sealed class AirKeypad() : Keypad("8241", LevelManager_6.AirKeypadSolved, hint: 26)
{
    protected override Painting Plate { get; } =
        PlateOf("air-keypad-plate", DesertLight.Noon, Makings.Glaze(new(96, 190, 198)), EnamelTable.Wanted.Length,
        (p, i, x, y) => p.Put(EnamelTable.Vehicles[EnamelTable.Wanted[i]].Look.Seen(-28, 12), x, y + 46,
            96), floor: new(244, 218, 168), relief: "car-wheel");
}
