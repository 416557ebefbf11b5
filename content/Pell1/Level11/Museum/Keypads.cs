using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The tool chest: how many soups of each kind the watchman has had.</summary>
public sealed class SoupKeypad() : Keypad("4723", "BG1SolvingHasCompleted", hint: 7)
{
    protected override Painting Plate { get; } =
        PlateOf("soup-keypad-plate", MuseumLight.Yard, Material.Brass.Lit(-0.1f), ToolChest.SoupSigns.Length, (p, i, x, y) => p.Put(ToolChest.SoupSigns[i], x, y + 42, 84, Footing.Free));
}

/// <summary>The iron cabinet: how many stars each picture of the dome has.</summary>
public sealed class StarKeypad() : Keypad("5938", "BG4NumberSolvingSolved", hint: 119)
{
    internal static readonly int[] Pictures = [2, 5, 0, 4];

    protected override Painting Plate { get; } = PlateOf("star-keypad-plate", MuseumLight.Hall, Material.Steel.Of(new(96, 108, 158)), Pictures.Length, (p, i, x, y) =>
    {
        var (sign, _) = ClockHallRoom.Sky[Pictures[i]];
        p.Ball(x, y, 58, Material.Painted.Of(new(30, 42, 104)));
        if (sign == "swallow")
            p.Swallow(x, y, 84, new(206, 226, 255), 0);
        else
            p.Print($"game-icons:{sign}", x, y, 82, new(206, 226, 255));
    });
}
