/*
 * Paints a room of nine round screens: a ground with nine empty brass frames, and each screen as a
 * part of its own to lie over its frame. Furnish paints both, and PlaceOf gives frame and screen
 * the same centre. The number in a part's name is also its index in Screens and the number handed
 * to ControlRoom.Screen, so the three must stay in step.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Nine screens wake one by one. The last one shows a small bed in red light.</summary>
internal sealed class NineScreens : Room
{
    /// <summary>
    /// Must stay above Ground and Screens: static initialisers run from top to bottom, and both use
    /// it.
    /// </summary>
    private static readonly NineScreens View = new();
    public static Painting Ground { get; } = View.Background("nine-screens");
    public static IReadOnlyList<Painting> Screens { get; } =
    [
        View.Part("screen-0"),
        View.Part("screen-1"),
        View.Part("screen-2"),
        View.Part("screen-3"),
        View.Part("screen-4"),
        View.Part("screen-5"),
        View.Part("screen-6"),
        View.Part("screen-7"),
        View.Part("screen-8"),
    ];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(4, 22, 58), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.6f);

    /// <summary>Five over four.</summary>
    private static SKPoint PlaceOf(int number) => number < 5 ? new(272 + number * 344, 350) : new(444 + (number - 5) * 344, 730);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(90, 120, 138), new(80, 108, 130));
        s.Lamp(960, 500, 460, new(170, 240, 220), 0.4f, reach: 900, size: 200);
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1920, 1080), Material.Tile.Of(new(46, 84, 98)), 230, 150, 6, vary: 0.12f);
            for (var i = 0; i < 9; i++)
            {
                p.Ball(PlaceOf(i).X, PlaceOf(i).Y, 152, Material.Brass.Lit(-0.2f));
                using var glass = Paths.Circle(PlaceOf(i).X, PlaceOf(i).Y, 124);
                p.Fill(glass, new(16, 28, 42));
                p.Hollow(glass, 24);
            }
        });
        for (var i = 0; i < 9; i++)
        {
            // The loop has a single i, which a lambda run after the loop would see as 9. Each pass
            // captures its own copy.
            var number = i;
            s.Apart($"screen-{i}", p => ControlRoom.Screen(p, PlaceOf(number).X, PlaceOf(number).Y, 149, number));
        }
    }
}
