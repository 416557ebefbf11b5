using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>The lock of the chest: three animals. The recipe says who comes when, and a plate that belongs over the wheels says it again.</summary>
public sealed class ChestKeypad() : Keypad("402", "AftercompletedTressuresolving2", hint: 82, clues: 2)
{
    /// <summary>The empty bed over the wheels.</summary>
    public static readonly SKRectI Bed = SKRectI.Create(262, 114, 498, 154);

    /// <summary>What belongs there.</summary>
    public static Painting Dots { get; } = Cutout.Of("chest-keypad-dots", 498, 154, p => LibraryThings.DrawDots(p, new SKRect(8, 6, 486, 142)));

    protected override Painting Plate { get; } = PlateOf("chest-keypad-plate", LibraryLight.Treasury, Material.Brass.Lit(-0.06f), wheels: 3, (p, i, _, _) =>
    {
        if (i > 0)
            return;
        var bed = SKRect.Create(Bed.Location, Bed.Size);
        p.Fill(bed, new(60, 40, 44), 16);
        p.Hollow(bed, 18, 16);
        p.Sink(bed, 5, 16);
    });

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("chest-keypad", "octopus", "snail", "egyptian-bird", "bee", "gorilla", "owl");
}

/// <summary>The lock of the plate cabinet: who came along, and how many days it is to their animals.</summary>
public sealed class PlateKeypad() : Keypad(Code, "AftercompletedFinalNumSolving", hint: 133, clues: 2)
{
    internal const string Code = "7395";

    protected override Painting Plate { get; } = PlateOf("plate-keypad-plate", LibraryLight.Darkroom, Material.Brass, wheels: 4, (p, i, x, y) =>
    {
        ThreeFriends.Wearer(p, i, x, y, 118, new(58, 28, 36));
        if (i == 0)
            p.Swallow(972, 660, 60, new(90, 50, 40), 2);
    });
}
