/*
 * Paints the parts of the prize wheels: the disc with or without coins, the ring around it, a
 * lamp, the tongue, and a small wheel that also serves for an icon. Disc and PlainDisc both come
 * from DiscOf, which turns the painter field by field and lets Field draw a board from Wedge with
 * the coins from Pile. Disc and ring are both measured from Radius, so they fit when laid on one
 * centre.
 */
using BrindleCove.Content.Kit;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Wheels;

/// <summary>A fairground wheel: painted boards in a walnut ring, brass pegs, and a tongue with Tavrin's swallow.</summary>
internal static class WheelPaintings
{
    /// <summary>Radius of the part that turns, and of the ring around it.</summary>
    public const int Radius = 356, Rim = 430;

    private const int Margin = 30;

    /// <summary>
    /// One colour for each field, clockwise from the top. Neighbours differ, the last and the first
    /// as well. The painters read boards[i] unchecked, so there must be at least PrizeWheel.Fields
    /// of them.
    /// </summary>
    private static readonly SKColor[] boards =
        [new(148, 44, 58), new(214, 158, 66), new(44, 62, 124), new(58, 112, 100), new(214, 158, 66), new(148, 44, 58), new(44, 62, 124), new(58, 112, 100)];

    /// <summary>Its fields stand clockwise, the first at the top. The more one pays, the higher its pile.</summary>
    public static Painting Disc { get; } = DiscOf("wheel", hasCoins: true);

    /// <summary>
    /// Without piles, the boards stay free for the icons and amounts that SpinWheelScene writes on
    /// them.
    /// </summary>
    public static Painting PlainDisc { get; } = DiscOf("plain-wheel", hasCoins: false);

    /// <summary>What holds the wheel, with a socket for each lamp.</summary>
    public static Painting Ring { get; } = Cutout.Of("wheel-ring", 2 * (Rim + Margin), 2 * (Rim + Margin), p =>
    {
        var middle = Rim + Margin;
        using var place = p.At(middle, middle);
        using (var back = Paths.Circle(0, 0, Rim - 4))
            p.Form(back, Material.Walnut.Lit(-0.5f), 2, off: 14);
        // Leaves 4 free around the disc; the inner brass, from 358 to 368, lies over the wooden
        // edge at 360.
        p.StoneRing(0, 0, Rim, Radius + 4, Material.Walnut.Lit(0.06f));
        p.MetalRing(0, 0, Rim, Rim - 10, Material.Brass);
        p.MetalRing(0, 0, Radius + 12, Radius + 2, Material.Brass);
    }, brightness: 1);

    public static Painting Lamp { get; } = Cutout.Of("wheel-lamp", 96, 96, p =>
    {
        using (var halo = Paths.Circle(48, 48, 26))
            p.SoftFill(halo, new(255, 190, 90, 190), 12);
        using var bulb = Paths.Circle(48, 48, 13);
        p.Fill(bulb, new(255, 226, 150));
        using var heart = Paths.Circle(46, 45, 7);
        p.Fill(heart, new(255, 252, 232));
    }, brightness: 1);

    /// <summary>It hangs from its upper end.</summary>
    public static Painting Tongue { get; } = Cutout.Of("wheel-tongue", 130, 190, p =>
    {
        using (var blade = Paths.Parse("M65 164C52 128 34 104 34 66A31 31 0 0 1 96 66C96 104 78 128 65 164Z"))
            p.Form(blade, Material.Brass, 6, off: 8);
        // The centre, 66 down of 190, has 0.65 of the height beneath it, so a pivot there lets the
        // tongue swing about its stone.
        using var stone = Paths.Circle(65, 66, 19);
        p.Form(stone, Material.Velvet.Of(new(176, 40, 58)), 4);
    }, brightness: 1);

    /// <summary>The wheel from far.</summary>
    public static Figure Small { get; } = new(new SKRect(-100, -200, 100, 0), p =>
    {
        using var middle = p.At(0, -100);
        for (var i = 0; i < PrizeWheel.Fields; i++)
            using (p.At(0, 0, i * PrizeWheel.FieldDegrees))
            using (var board = Wedge(92))
                p.Shape(board, new(boards[i].Lit(0.08f), Grain.None), depth: 0);
        p.MetalRing(0, 0, 100, 86, Material.Brass);
        using var hub = Paths.Circle(0, 0, 22);
        p.Form(hub, Material.Brass, 5);
    });

    /// <summary>
    /// Takes Small as a value, so it must stay below it: static initialisers run from top to
    /// bottom.
    /// </summary>
    public static Painting Icon { get; } = ItemIcon.Of("wheel-icon", new Prop(Small) { Relief = 0.2f });

    private static Painting DiscOf(string name, bool hasCoins) => Cutout.Of(name, 2 * (Radius + 4), 2 * (Radius + 4), p =>
    {
        using var middle = p.At(Radius + 4, Radius + 4);
        for (var i = 0; i < PrizeWheel.Fields; i++)
            using (p.At(0, 0, i * PrizeWheel.FieldDegrees))
                Field(p, boards[i], hasCoins ? Pile(FreeSpinWheel.PrizeOf(i + 1)) : []);
        p.MetalRing(0, 0, Radius, Radius - 16, Material.Brass);
        // The half step puts rods and pegs on the borders, since each board is centred on its own
        // angle.
        for (var i = 0; i < PrizeWheel.Fields; i++)
            using (p.At(0, 0, (i + 0.5f) * PrizeWheel.FieldDegrees))
            {
                // Begins at -340, where the brass edge ends, and stops at -60, under the hub of 64
                // that is painted later.
                p.Line(0, 16 - Radius, 0, -60, Material.Brass.Color.Lit(-0.3f), 7);
                p.Line(-1, 16 - Radius, -1, -60, Material.Brass.Color.Lit(0.35f), 3);
                p.Rivet(0, 9 - Radius, 10, Material.Brass);
            }
        p.MetalRing(0, 0, 82, 62, Material.Brass);
        using var hub = Paths.Circle(0, 0, 64);
        p.Form(hub, Material.Walnut, 5);
        p.Swallow(0, 0, 84, Material.Brass.Color);
    }, brightness: 1);

    private static void Field(Painter p, SKColor colour, (float X, float Y)[] coins)
    {
        using var board = Wedge(Radius);
        p.Shape(board, Material.Painted.Of(colour), upright: true, depth: 0.4f);
        p.Hollow(board, 16, 0.5f);
        foreach (var (x, y) in coins)
            p.Put(new Prop("coin") { Relief = 0.4f }, x, y, 52, Footing.Lying);
    }

    /// <summary>
    /// A sector centred on the top. With fields of 45 degrees and radius 356 it runs from the
    /// middle to (-136, -329), then along the arc from -112.5 to -67.5 degrees, where -90 points
    /// up. The line ends where the arc starts, so no extra edge appears. The caller disposes of the
    /// path.
    /// </summary>
    private static SKPath Wedge(float radius) => Paths.Make(b =>
    {
        var (sin, cos) = MathF.SinCos(PrizeWheel.FieldDegrees / 2 * MathF.PI / 180);
        b.MoveTo(0, 0);
        b.LineTo(-radius * sin, -radius * cos);
        b.ArcTo(new SKRect(-radius, -radius, radius, radius), -90 - PrizeWheel.FieldDegrees / 2, PrizeWheel.FieldDegrees, false);
        b.Close();
    });

    /// <summary>
    /// The first arm that fits wins, so 40 fails &lt; 40 and gets three coins. Anything under 20
    /// gets one, and 100 or more gets five. The row nearer the hub comes first, so the coins beyond
    /// are painted over it.
    /// </summary>
    private static (float X, float Y)[] Pile(int prize) => prize switch
    {
        < 20 => [(0, -130)],
        < 40 => [(-27, -140), (27, -140)],
        < 60 => [(-27, -122), (27, -122), (0, -166)],
        < 100 => [(-27, -122), (27, -122), (-27, -168), (27, -168)],
        _ => [(-27, -112), (27, -112), (-52, -158), (0, -158), (52, -158)],
    };

}
