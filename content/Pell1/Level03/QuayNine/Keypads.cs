using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The code of the rack: what the shredded page says.</summary>
public sealed class RackKeypad() : Keypad("2406", "SolvingCompletedHardDisk", hint: 125)
{
    protected override Painting Plate { get; } =
        PlateOf("rack-keypad-plate", QuayLight.Computers, Material.Steel.Lit(-0.1f), wheels: 4, (p, i, x, y) =>
        {
            using var strip = Paths.Box(Paths.Rect(x - 17, y - 34, 34, 68), 3);
            p.Shadow(strip, 4);
            p.Shape(strip, Material.Parchment, depth: 0.4f);
            p.Line(x - 8 + i % 2 * 5, y - 22, x - 8 + i % 2 * 5, y + 20, new(186, 54, 48), 5);
        });
}

/// <summary>The code of the steel cabinet. Each flag stands for a figure.</summary>
public sealed class FlagKeypad() : Keypad(Code, "SolvingCompletedBG6", hint: 127)
{
    private const string Code = "5183";

    protected override Painting Plate { get; } = PlateOf("flag-keypad-plate", QuayLight.Records, Material.Steel.Lit(-0.1f), Code.Length,
        (p, i, x, y) => p.SignalFlag(SKRect.Create(x - 48, y - 36, 96, 72), Code[i] - '0'));
}
