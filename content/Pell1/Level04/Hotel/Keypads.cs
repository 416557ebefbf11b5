using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The lock of the card drawer: the three signs of room 48.</summary>
public sealed class CardKeypad() : Keypad(Code, "BG 1 Solving 2 Completed", hint: 18)
{
    internal const string Code = "356";

    internal static readonly string[] Signs = ["bed", "umbrella", "top-hat", "salmon", "key", "moon", "ringing-bell", "teapot"];

    /// <summary>Of rooms 41 to 48, as the computer lists them.</summary>
    private static readonly string[] Rooms = ["012", "427", "160", "753", "241", "607", "534", "356"];

    internal static readonly Painting Front = PlateOf("card-keypad-plate", HotelLight.Reception, Material.Brass.Lit(-0.04f), wheels: 3, (p, i, x, y) =>
    {
        if (i == 1)
            p.Text("48", x, y + 28, 84, Material.Brass.Color.Lit(-0.7f));
    });

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("card-keypad", Signs);

    internal static string SignOf(int room, int place) => Signs[Rooms[room][place] - '0'];
}

/// <summary>The lock of the angler's cabinet: who hangs on the wall, and what he weighed.</summary>
public sealed class AnglerKeypad() : Keypad(Code, "BG 4 Manually Solving Complete", hint: 72, clues: 2)
{
    internal const string Code = "3581";

    internal static readonly Painting Front = PlateOf("angler-keypad-plate", HotelLight.Lounge, Material.Brass.Lit(-0.08f), wheels: 4,
        (p, i, x, y) => Trophies.Shield(p, i, x, y - 2, 0.5f, isEmpty: true));

    protected override Painting Plate => Front;
}

/// <summary>The lock of the wardrobe: how many swallows on a day of sun, of rain and of snow.</summary>
public sealed class WardrobeKeypad() : Keypad("153", "BG 5 Manually Solving Complete", hint: 95)
{
    internal static readonly string[] Weather = ["sun", "raining", "snowing"];

    internal static readonly Painting Front = PlateOf("wardrobe-keypad-plate", HotelLight.Room, Material.Brass.Lit(-0.04f), Weather);

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } = [.. Enumerable.Range(0, 9).Select(count => KeypadPaintings.Face($"wardrobe-swallows-{count + 1}", count, 9, Swallows))];

    /// <summary>They sit in rows of three.</summary>
    private static void Swallows(Painter p, int number, float y)
    {
        var (count, rows) = (number + 1, number / 3 + 1);
        for (var i = 0; i < count; i++)
        {
            var inRow = Math.Min(3, count - i / 3 * 3);
            p.Swallow(KeypadPaintings.Width / 2f + (i % 3 - (inRow - 1) / 2f) * 33, y + (i / 3 - (rows - 1) / 2f) * 28, 28, new(62, 34, 44), 0);
        }
    }
}
