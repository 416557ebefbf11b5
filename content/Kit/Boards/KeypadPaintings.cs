using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Ivory number wheels in a metal plate.</summary>
internal static class KeypadPaintings
{
    public const int Step = 104, Width = 118, Height = 236;

    /// <summary>From the middle of an outer wheel to the end of the bridge that holds them; the radius of the collar around the lock.</summary>
    public const float Beside = 88, Collar = 99;

    /// <summary>Within the golden line of a plain plate.</summary>
    public static readonly SKRect Inside = KeypadBodies.Plain.Shrink(49);

    private static readonly SKColor Ink = new(48, 30, 38);

    public static SKRect Window(SKPoint middle, int wide = Width) => Paths.Rect(middle.X - wide / 2f, middle.Y - Height / 2f, wide, Height);

    public static IReadOnlyList<Painting> Digits { get; } =
        [.. Enumerable.Range(0, 10).Select(digit => Face($"keypad-digit-{digit}", digit, 10, (p, i, y) => p.Text($"{i}", Width / 2f, y + 28, 82, Ink)))];

    /// <summary>Signs of the icon package for the wheels of one lock.</summary>
    public static IReadOnlyList<Painting> Signs(string name, params string[] signs) =>
        [.. signs.Select((sign, i) => Face($"{name}-{sign}", i, signs.Length, (p, i, y) => p.Cut(signs[i], Width / 2f, y, 76, Ink)))];

    /// <summary>What stands on a wheel, with two neighbours on each side, as far as a turning wheel shows them.</summary>
    /// <param name="draw">Gets the number of a face and the height of its middle.</param>
    public static Painting Face(string name, int number, int count, Action<Painter, int, float> draw) => Cutout.Of(name, Width, Step * 5, p =>
    {
        p.Shape(new SKRect(0, 0, Width, Step * 5), new Material(new(232, 214, 176), Grain.Paper, 1, 0.5f), depth: 0);
        for (var i = 0; i < 5; i++)
            draw(p, (number + i + 2 * count - 2) % count, Step * (i + 0.5f));
    }, brightness: 0.92f);

    /// <summary>From one line of a column to the next.</summary>
    public const int Line = 20;

    /// <summary>A glass with ten lines, filled up to each of them.</summary>
    /// <param name="floats">Paints what swims on it, above a place.</param>
    public static IReadOnlyList<Painting> Columns(string name, SKColor juice, Action<Painter, float, float>? floats = null) =>
        [.. Enumerable.Range(0, 10).Select(line => Cutout.Of($"{name}-{line}", Width, Height, p =>
        {
            const float left = 16, wide = 42, foot = 222, zero = 208;
            var level = zero - line * Line;
            p.Shape(new SKRect(0, 0, Width, Height), new Material(new(232, 214, 176), Grain.Paper, 1, 0.5f), depth: 0);
            using var glass = Paths.Box(new SKRect(left, 12, left + wide, foot), 20);
            p.Fill(glass, new(198, 218, 222));
            using (p.Inside(glass))
            {
                p.Fill(new SKRect(left, level, left + wide, foot), juice);
                p.Fill(new SKRect(left, level, left + wide, level + 4), juice.Lit(0.3f));
            }
            p.Hollow(glass, 5);
            p.Line(left + 10, 30, left + 10, 200, new SKColor(255, 255, 255).Fade(0.5f), 4);
            for (var mark = 0; mark < 10; mark++)
                p.Line(left + wide + 5, zero - mark * Line, left + wide + (mark == line ? 15 : 12), zero - mark * Line, Ink, mark == line ? 5 : 2);
            p.Text($"{line}", 97, Math.Clamp(level + 15, 44, 222), 42, Ink);
            floats?.Invoke(p, left + wide / 2, level + 5);
        }, brightness: 0.95f))];

    /// <summary>The wheel is round: its upper and lower end lie in the dark.</summary>
    public static Painting Shade { get; } = DrumShade.Of("keypad-shade", Width, Height);

    /// <summary>A brass plate with a number.</summary>
    public static Painting Label(int number) => Cutout.Of($"keypad-label-{number}", 130, 110, p =>
    {
        p.Plate(Paths.Rect(8, 6, 112, 92), Material.Brass, 12, 4);
        p.Text($"{number}", 64, 74, 64, Ink);
    });

    public static Painting LockButton { get; } = Cutout.Of("keypad-lock-button", 196, 196, p =>
    {
        using (var disc = Paths.Circle(98, 96, 82))
            p.Shadow(disc, 9, 0.75f);
        p.Sculpt(98, 94, (c, plan) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Makings.Brass, "M0 0L8.2 0L8.2 -2L7 -3.2L6 -2L0 -2Z", 0.5f);
            c.Ball(Makings.Glaze(Knobs.Claret.Lit(0.12f)), new(0, 0, 1.6f), new Vector3(6.1f, 6.1f, 2.6f));
        });
    }, brightness: 0.95f);

    public static Painting Padlock(bool isOpen) => Cutout.Of(isOpen ? "keypad-open" : "keypad-shut", 90, 90, p =>
        p.Cut(isOpen ? "padlock-open" : "padlock", 45, 42, 68, Material.Brass.Color.Lit(0.4f), 4));

    /// <summary>A steel bar that goes through all wheels, with a knob at its left end.</summary>
    public static Painting Bolt(int length) => Cutout.Of($"keypad-bolt-{length}", length, 56, p => p.Sculpt(length / 2f, 27, (c, plan) =>
    {
        c.Rod(Makings.Steel.Lit(0.15f), 1, 1, 0, new(2.4f - length / 20f, 0, 0), new(length / 20f - 1.4f, 0, 0));
        c.Ball(Makings.Brass, new(2.4f - length / 20f, 0, 0.4f), 2);
    }), brightness: 0.95f);

    /// <param name="sign">Paints the sign above a wheel.</param>
    /// <param name="floor">Enamel inside the rim. The wheels have a bridge of metal then.</param>
    /// <param name="relief">A sign of the icon package that is embossed above the button.</param>
    public static Action<Painter> Plate(
        Material metal, SKPoint[] wheels, SKPoint button, Action<Painter, int, float, float> sign, Material? floor = null, string? relief = null, KeypadBody body = KeypadBody.Plain) => p =>
    {
        var clay = metal with { Gloss = 0.3f, Grain = metal.Grain == Grain.Metal ? Grain.None : metal.Grain };
        using var outline = body.Outline();
        using var hollow = body.Hollow();
        p.Shadow(outline, 16, 0.7f);
        p.Sculpt((c, plan) =>
        {
            void Lay(Material m, SKPath outer, float inset, float back, float front, float round, bool cut = false)
            {
                using var place = outer.Inset(inset + round * plan.Unit);
                place.Transform(SKMatrix.CreateScaleTranslation(1 / plan.Unit, 1 / plan.Unit, -plan.X / plan.Unit, -plan.Y / plan.Unit));
                using (c.At(0, 0, (back + front) / 2))
                    c.Cut(m, Letters.Outline(place), front - back, round, cut: cut);
            }

            Lay(clay, outline, 0, 0, 4, 1);
            Lay(floor ?? clay.Lit(-0.14f), hollow, 34, 1.6f, 8, 0.6f, cut: true);
            if (floor is not null)
                plan.Slab(c, clay, new(wheels[0].X - Beside, wheels[0].Y - 202, wheels[^1].X + Beside, wheels[0].Y + 202), 1, 2.4f, 0.8f);
            if (relief is not null)
                c.Sign(clay.Lit(0.08f), relief, plan.At(button.X, button.Y - 238, 1.6f), 16, 1.6f);
            using (var rim = hollow.Inset(16))
                foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                {
                    // From the corner of a plain plate inwards, until it lies on the rim.
                    var place = Enumerable.Range(0, 60).Select(i => KeypadBodies.Plain.Shrink(i * 4))
                        .Select(r => new SKPoint(r.MidX + x * r.Width / 2, r.MidY + y * r.Height / 2)).First(place => rim.Contains(place.X, place.Y));
                    c.Screw(plan.At(place.X, place.Y, 4.2f), 1.1f);
                }
            Lay(ClayPlates.Gold, hollow, 52, 1.2f, 1.9f, 0.2f);        // a line, inlaid
            Lay(ClayPlates.Gold, hollow, 57, 0, 9, 0.2f, cut: true);
            plan.Socket(c, clay.Lit(0.1f), button.X, button.Y, Collar / 1.32f);
            foreach (var wheel in wheels)
                plan.Window(c, clay.Lit(0.1f), Window(wheel), z: floor is null ? 1.6f : 2.4f);
        });
        for (var i = 0; i < wheels.Length; i++)
            sign(p, i, wheels[i].X, wheels[i].Y - 252);
    };
}
