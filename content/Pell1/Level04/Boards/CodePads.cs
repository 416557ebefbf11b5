using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04.Boards;

/// <summary>What the hotel's computer asks: the code of the drawn safe, then a room.</summary>
public sealed class ComputerPad() : CodePad("839648", "BG 1 Manually Computer Solving Complete")
{
    protected override Painting Plate { get; } = PlateOf("computer-pad-plate", HotelLight.Reception, HotelMaterials.Enamel.Of(new(222, 206, 174)), 6, (p, i, x, y) =>
    {
        var ink = new SKColor(96, 62, 54);
        if (i == 1)
        {
            p.Line(Paths.Box(Paths.Rect(x + 22, y - 44, 80, 86), 8), ink, 6);
            p.Line(Paths.Circle(x + 62, y + 14, 14), ink, 5);
            for (var digit = 0; digit < 4; digit++)
                p.Line(x + 34 + digit * 18, y - 30, x + 34 + digit * 18, y - 16, ink, 7);
        }
        if (i == 4)
            p.Cut("bed", x + 62, y, 84, ink, 0);
    });
}

/// <summary>What the mobile asks: the teeth of four keys, then the only number that it knows.</summary>
public sealed class MobilePad() : CodePad("425348", "BG 5 Mobile Solving Solved")
{
    protected override Painting Plate { get; } = PlateOf("mobile-pad-plate", HotelLight.Room, new(new(84, 98, 136), Grain.None, Gloss: 0.25f), 6, (p, i, x, y) =>
    {
        if (i < 4)
            p.Cut("key", x, y, 62, new(214, 226, 240), 0);
        if (i == 4)
            p.Cut("bed", x + 62, y, 84, new(214, 226, 240), 0);
    });
}
