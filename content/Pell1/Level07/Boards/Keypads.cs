/*
 * Defines six keypads, each a Keypad with its own code, saved name, hint and painted plate. The
 * plate carries one clue above each wheel, and its callback gets the wheel's index and position.
 * Most show plain digits from the base, while the moon, song and teeth locks replace Faces. There
 * the place in the list is the digit, so its order belongs to the code.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.Boards;

/// <summary>The lock of the ear box: how many white, black and spotted sheep.</summary>
public sealed class EarKeypad() : Keypad("352", "SolvingCompletedBG1", hint: 15)
{
    /// <summary>
    /// The number of wheels has to match the length of the code, here three for 352. The index i
    /// chooses which sheep is drawn.
    /// </summary>
    internal static readonly Painting Front = PlateOf("ear-keypad-plate", ClinicLight.Gatehouse, Material.Brass.Lit(-0.08f), wheels: 3, (p, i, x, y) => ClinicFittings.Sheep(p, x - 8, y + 46, 88, i));

    protected override Painting Plate => Front;
}

/// <summary>The computer asks how deep somebody sleeps, four times in a night.</summary>
public sealed class MoonKeypad() : Keypad("5241", "ComputerSystemCompletedBG2", hint: 26)
{
    /// <summary>
    /// This plate is drawn by hand instead of by PlateOf, so it finds its wheels through WheelAt.
    /// </summary>
    internal static readonly Painting Front = BoardPlate.Of("moon-keypad-plate", ClinicLight.Control, p =>
    {
        p.Form(Paths.Rect(70, 40, 1120, 780), ClinicLight.Enamel.Lit(-0.16f), 80);
        var glass = new SKRect(130, 110, 850, 740);
        using (var screen = Paths.Box(glass, 56))
        {
            p.Blend(screen, new SKPoint(0, glass.Top), new SKPoint(0, glass.Bottom), new(38, 130, 122), new(16, 66, 80));
            // Keeps the scan lines within the rounded corners of the glass.
            using (p.Inside(screen))
                for (var y = glass.Top; y < glass.Bottom; y += 12)
                    p.Line(glass.Left, y, glass.Right, y, new SKColor(8, 40, 50).Fade(0.3f), 4);
            p.Shining(screen, 0.84f);
            p.Hollow(screen, 34, 0.7f);
        }
        for (var i = 0; i < 4; i++)
            Moon(p, i, WheelAt(i), 222, 38);
        for (var i = 0; i < 6; i++)
            p.Fill(Paths.Rect(900, 650 + i * 18, 190, 7), Tone.Shade.Fade(0.6f), 4);
        p.Ball(1130, 110, 13, new(new(130, 255, 170), Grain.None, Gloss: 0.5f));
    });

    /// <summary>They glow like all that the computer shows.</summary>
    protected override IReadOnlyList<Painting> Faces { get; } = [.. Enumerable.Range(0, 10).Select(digit => Cutout.Of($"moon-keypad-digit-{digit}", KeypadPaintings.Width, KeypadPaintings.Step * 5, p =>
    {
        var drum = new SKRect(0, 0, KeypadPaintings.Width, KeypadPaintings.Step * 5);
        p.Fill(drum, new(10, 44, 54));
        // Each face is a strip of five digits with its own in the middle. Adding 8 steps back by
        // two without going negative: for 0 the strip reads 8, 9, 0, 1, 2.
        for (var i = 0; i < 5; i++)
            p.Text($"{(digit + i + 8) % 10}", KeypadPaintings.Width / 2f, KeypadPaintings.Step * (i + 0.5f) + 28, 82, ClinicLight.Screen);
        p.Shining(Paths.Box(drum), 0.9f);
    }, brightness: 0.92f))];

    /// <summary>
    /// Spreads four wheels evenly around 511, at 262, 428, 594 and 760.
    /// </summary>
    private static float WheelAt(int number) => 511 + (number - 1.5f) * 166;

    protected override Painting Plate => Front;

    /// <summary>From a thin sickle to full.</summary>
    internal static void Moon(Painter p, int number, float x, float y, float radius)
    {
        p.Ball(x, y, radius, new(new(38, 54, 82), Grain.None));
        using var disc = Paths.Circle(x, y, radius * 0.9f);
        // The second circle runs the other way and cancels the first where they overlap, leaving a
        // lit edge on the right. Its part outside the disc would be filled too, so the clip is
        // needed. It moves left and shrinks as number grows: at radius 38 the lit part is about 11
        // wide for 0 and roughly half the disc for 1. Number 3 is simply the full disc.
        using (p.Inside(disc))
            p.Fill(number == 3 ? disc : Paths.Make(b =>
            {
                b.AddCircle(x, y, radius * 0.9f);
                b.AddCircle(x - radius * (0.34f + number * 0.5f), y, radius * (0.95f - number * 0.06f), SKPathDirection.CounterClockwise);
            }), new SKColor(255, 244, 196));
    }
}

/// <summary>The locker: who ate how many bowls of soup.</summary>
public sealed class FaceKeypad() : Keypad("9427", "Solving1CompletedBG2", hint: 43)
{
    internal static readonly Painting Front = PlateOf("face-keypad-plate", ClinicLight.Control, Material.Brass.Lit(-0.1f), wheels: 4, (p, i, x, y) => Face(p, i, x, y, 44));

    protected override Painting Plate => Front;

    /// <summary>Pipe, hat, glasses and moustache.</summary>
    internal static void Face(Painter p, int number, float x, float y, float radius)
    {
        p.Ball(x, y, radius, new(new(236, 208, 170), Grain.None));
        // Number 2 wears the spectacles, whose icon takes the place of the eyes.
        if (number != 2)
            foreach (var eye in new[] { -0.32f, 0.32f })
                p.Fill(Paths.Circle(x + eye * radius, y - radius * 0.1f, radius * 0.09f), new SKColor(60, 44, 52));
        // Must return before the tables below, which have entries only for 0 to 2; a 3 would run
        // past their end.
        if (number == 3)
        {
            // Drawn for a radius of 100 and scaled down, to 0.44 on the plate.
            using var moustache = Paths.Parse("M0 22C-12 12 -30 14 -40 28C-50 38 -62 34 -66 24C-66 50 -36 58 -18 46C-8 40 -3 34 0 32C3 34 8 40 18 46C36 58 66 50 66 24C62 34 50 38 40 28C30 14 12 12 0 22Z", x, y, radius / 100);
            p.Fill(moustache, new(56, 40, 52));
            return;
        }
        // Offsets and size are in radii. The hat at radius 44 sits 37.4 above the centre and is
        // 57.2 large.
        var (right, down, size) = new[] { (0.5f, 0.5f, 0.95f), (0, -0.85f, 1.3f), (0, -0.1f, 1.4f) }[number];
        p.Print($"game-icons:{new[] { "smoking-pipe", "top-hat", "spectacles" }[number]}", x + right * radius, y + down * radius, size * radius, new(56, 40, 52));
    }
}

/// <summary>The music case: a picture for each verse.</summary>
public sealed class SongKeypad() : Keypad("2103", "BG2BoxSolvingCompleted", hint: 52)
{
    /// <summary>
    /// A sign's index is its digit, so 2103 reads sailboat, sheep, moon, round-star. Reordering the
    /// list changes the answer, and new signs belong at the end.
    /// </summary>
    internal static readonly string[] Signs = ["moon", "sheep", "sailboat", "round-star", "owl", "candle-light"];

    internal static readonly Painting Front = PlateOf("song-keypad-plate", ClinicLight.Control, Material.Brass.Lit(-0.04f), wheels: 4, (p, i, x, y) =>
    {
        // Wheel i gets i + 1 dots, centred on x: the third has them at -22, 0 and 22.
        for (var line = 0; line <= i; line++)
            p.Ball(x + (line - i / 2f) * 22, y, 8, new(new(70, 44, 40), Grain.None));
    });

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("song-keypad", Signs);
}

/// <summary>The pantry: who locks up porridge? The queue begins at the swallow.</summary>
public sealed class PantryKeypad() : Keypad("3618", "Solving1COmpletedBG3", hint: 71, clues: 2)
{
    internal static readonly Painting Front = PlateOf("pantry-keypad-plate", ClinicLight.Records, Material.Brass.Lit(-0.06f), wheels: 4, (p, i, x, y) =>
    {
        // Only the first wheel carries the bird, which marks the end to read from.
        if (i == 0)
            p.Swallow(x - 8, y, 88, new(86, 54, 40), 3);
        else
            p.Ball(x, y, 9, new(new(86, 54, 40), Grain.None));
    });

    protected override Painting Plate => Front;
}

/// <summary>The gate: bars as long as the teeth of its key. Both begin at the swallow.</summary>
public sealed class TeethKeypad() : Keypad("1403", "BG4DoorOpen", hint: 79)
{
    internal static readonly Painting Front = PlateOf("teeth-keypad-plate", ClinicLight.Ward, ClinicLight.Steel.Lit(-0.06f), wheels: 4, (p, i, x, y) =>
    {
        if (i == 0)
            p.Swallow(x - 8, y, 88, new(40, 50, 66), 3);
        else
            p.Form(Paths.Rect(x - 40, y - 9, 80, 18), ClinicLight.Steel.Lit(0.1f), 5);
    });

    protected override Painting Plate => Front;

    /// <summary>
    /// Five faces, for digits 0 to 4, are enough for 1403; a code with a higher digit would need
    /// more. The + 1 is only in the picture's name.
    /// </summary>
    protected override IReadOnlyList<Painting> Faces { get; } = [.. Enumerable.Range(0, 5).Select(length => KeypadPaintings.Face($"teeth-keypad-{length + 1}", length, 5, Tooth))];

    private static void Tooth(Painter p, int number, float y)
    {
        // Digit 0 still shows a short tooth of 15, and each step adds 15: the code 1403 appears as
        // 30, 75, 15 and 60.
        var height = 15f * (number + 1);
        p.Fill(Paths.Rect(22, y - 40, 74, 9), new SKColor(70, 80, 96), 3);
        p.Fill(Paths.Rect(44, y - 34, 30, height), new SKColor(70, 80, 96), 4);
    }
}
