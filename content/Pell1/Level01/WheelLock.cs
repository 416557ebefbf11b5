using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>
/// The two code locks of the house: a plate with four windows, a sign above each, and the lock button below. Digits, arrows and
/// button are pictures of their own, because they change.
/// </summary>
internal static class WheelLock
{
    public const int Count = 4;

    public const float SignHeight = 134;

    /// <summary>Size of a digit as it stands in its window.</summary>
    public const int DigitWidth = 150, DigitHeight = 190;

    /// <summary>Where the lock button lies.</summary>
    public static readonly SKRect Button = SKRect.Create(550, 628, 160, 160);

    private static readonly SKRect Plate = new(90, 26, 1170, 834);

    /// <summary>The window of a wheel. Its arrows lie above and below it, 68 high.</summary>
    public static SKRect Window(int number) => SKRect.Create(195 + number * 240, 262, DigitWidth, DigitHeight);

    public static SKRect UpArrow(int number) => SKRect.Create(Window(number).MidX - 50, Window(number).Top - 72, 100, 64);

    public static SKRect DownArrow(int number) => SKRect.Create(Window(number).MidX - 50, Window(number).Bottom + 8, 100, 64);

    /// <param name="signs">One above each wheel; an empty one leaves its place free.</param>
    public static void Paint(Painter p, Material metal, IReadOnlyList<string> signs)
    {
        p.Plate(Plate, metal, 30, 9);
        p.Sink(Plate.Shrink(22), 4, 20);
        p.Rivets(Plate, 44, 13, metal);
        for (var i = 0; i < Count; i++)
        {
            var window = Window(i);
            p.Form(new SKRect(window.Left - 22, SignHeight - 62, window.Right + 22, window.Bottom + 88), metal.Lit(-0.18f), 18);
            p.Fill(window.Shrink(-6), Tone.Shade, 12);
            if (i < signs.Count && signs[i] != "")
                p.Engrave(signs[i], window.MidX, SignHeight, 96, metal.Color.Lit(-0.74f), depth: 4);
        }
        using var seat = Paths.Circle(Button.MidX, Button.MidY, 84);
        p.Form(seat, metal.Lit(-0.2f), 7, 8);
    }

    /// <summary>A wheel as its window shows it.</summary>
    public static Painting Digit(int digit) => Cutout.Of($"wheel-digit-{digit}", DigitWidth, DigitHeight, p => p.NumberWheel(SKRect.Create(DigitWidth, DigitHeight), digit));

    public static Painting Arrow(string name, bool isUp) => Cutout.Of(name, 100, 64, p =>
    {
        using var arrow = Paths.Parse(isUp ? "M50 8L88 52C70 46 30 46 12 52Z" : "M50 52L88 8C70 14 30 14 12 8Z");
        p.Form(arrow, Material.Brass.Lit(0.12f), 3, 4);
    });

    public static Painting LockButton(string name, bool isOpen) => Cutout.Of(name, 160, 160, p =>
    {
        using (var rim = Paths.Circle(80, 78, 68))
            p.Form(rim, Material.Steel with { Gloss = 0.8f }, 4, 6);
        p.Ball(80, 78, 54, new Material(isOpen ? new(104, 176, 92) : new(186, 54, 44), Grain.None, Gloss: 0.35f));
        p.Engrave(isOpen ? "game-icons:padlock-open" : "game-icons:padlock", 80, 76, 60, new(255, 240, 214), depth: 2);
    });
}
