using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What the hotel's computer asks: the code of the drawn safe, then a room.</summary>
public sealed class ComputerPad() : CodePad("839648", "BG 1 Manually Computer Solving Complete")
{
    protected override Painting Plate => HotelComputer.Question;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("computer-digit", 96, HotelComputer.Bright);

    protected override IReadOnlyList<Painting> Keys => HotelComputer.Keys;

    protected override SKPoint Window(int number) => HotelComputer.Window(number);
}

/// <summary>What the mobile asks: the teeth of four keys, then the only number that it knows.</summary>
public sealed class MobilePad() : CodePad("425348", "BG 5 Mobile Solving Solved")
{
    protected override Painting Plate => MobilePanel.Front;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("mobile-digit", 64, MobilePanel.Ink);

    protected override IReadOnlyList<Painting> Keys => MobilePanel.Keys;

    protected override SKPoint Window(int number) => MobilePanel.Window(number);
}
