/*
 * Builds the lamp puzzle of the car's charger and paints its pieces. Arrange puts down the plate,
 * adds the manager that runs the game, and fills the manager's lists with seven lamps, six energy
 * bars and two buttons that make it milder. A lamp or bar is a CycleCell with a row of looks, and
 * its state is the number of the look. Lamp and Bar give the places in pixels both to these cells
 * and to the painted plate, so sockets and cables meet the live pieces.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_2.Puzzle_1;
using SkiaSharp;
using ButtonPlate = BrindleCove.Game.Interface.Plate;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The charger of the car: seven lamps in an arc, each with a tone of its own, and the battery that they fill.</summary>
public sealed class BatteryLamps : PuzzleDesign
{
    /// <summary>
    /// Other numbers depend on these: Lamp divides its arc by 6, Bar centres on 2.5, and Cables
    /// holds a colour for each of seven lamps.
    /// </summary>
    private const int Lamps = 7, Bars = 6;

    internal static Painting Plate { get; } = BoardPlate.Of("battery-lamps-plate", Mood.Board,
        BatteryLampsPaintings.Plate([.. Enumerable.Range(0, Lamps).Select(Lamp)], [.. Enumerable.Range(0, Bars).Select(Bar)]));

    /// <summary>
    /// Null until Arrange has run.
    /// </summary>
    public L2_P1_Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        // The seven notes take places 0 to 6 in the sound list, in the order of the lamps, and
        // LockNotch comes after them at 7.
        Board = Field.Add<L2_P1_Manager>();
        (Board.AudioManager, Board.WinSound) =
            (Audio([.. Chimes.Notes.Take(Lamps), HouseSounds.LockNotch]), Use(HouseSounds.LampOn));
        for (var i = 0; i < Lamps; i++)
        {
            var lamp = Spot($"lamp {i + 1}", Lamp(i), 130);
            lamp.Add<Image>().Opacity = 0;
            var cell = lamp.Add<CycleCell>();
            // Look 0 is dark, 1 to 3 are mint, pink and gold, and 4 is red. The answer of 3 is
            // therefore gold, the colour of the third round.
            cell.Looks =
                [.. BatteryLampsPaintings.Glass.Select((glass, look) => Put($"look {look}", glass, new(65, 65), on: lamp))];
            cell.Answer = 3;
            lamp.Add<Bulbs>();
            Board.AllBulbs.Add(cell);
        }
        for (var i = 0; i < Bars; i++)
        {
            var bar = Spot($"bar {i}", Bar(i), 60).Add<CycleCell>();
            bar.Looks = [Put("empty", BatteryLampsPaintings.Bar(isFull: false), new(30, 30), on: bar.Object),
                Put("full", BatteryLampsPaintings.Bar(isFull: true), new(30, 30), on: bar.Object)];
            // Look 1 is the full bar, so the answer is reached when the bar is filled.
            bar.Answer = 1;
            Board.EnergyBars.Add(bar);
        }
        Board.YourTurn = Put("your turn", BatteryLampsPaintings.YourTurn, new(630, 420)).Object;
        // Both buttons lie in the same place, start hidden and call the same method; they differ
        // in their text. The manager holds them in this order.
        foreach (var text in new[] { "Pell_L2_Lamps_OneBar", "Pell_L2_Lamps_AnyOrder" })
        {
            var milder = Field.Button(text, plate: ButtonPlate.Least, size: 26).At(Side.TopStart, 390, 702, 480, 64);
            milder.Object.Localized();
            milder.Clicked.Calls(Board.MakeMilder);
            milder.Object.Hide();
            Board.Milder.Add(milder);
        }
    }

    /// <summary>
    /// Half an ellipse about (630, 640), a lamp at every 30 degrees from left to right. Lamp 0 is
    /// at (230, 640), lamp 3 at the top at (630, 210), lamp 6 at (1030, 640).
    /// </summary>
    private static SKPoint Lamp(int number) =>
        new(630 - 400 * MathF.Cos(number * MathF.PI / 6), 640 - 430 * MathF.Sin(number * MathF.PI / 6));

    /// <summary>
    /// 2.5 is the middle of the numbers 0 to 5, so the row is centred on 630 and runs from 475 to
    /// 785.
    /// </summary>
    private static SKPoint Bar(int number) => new(630 + (number - 2.5f) * 62, 590);
}

/// <summary>Lamps of coloured glass in the enamel of a small car, each with a cable to the battery.</summary>
internal static class BatteryLampsPaintings
{
    /// <summary>
    /// Ten pixels to a unit. The model's x is counted from the middle of the plate, its y from the
    /// top edge downwards.
    /// </summary>
    private const float Centimetre = 10, Middle = 630;

    /// <summary>Mint, pink and gold: one for each round.</summary>
    public static readonly SKColor[] Colours = [new(130, 240, 196), new(255, 140, 170), new(255, 206, 104)];

    /// <summary>
    /// Glass, further down, reads this colour and the three rounds while the class is being set up,
    /// so they must stand above it.
    /// </summary>
    private static readonly SKColor Red = new(255, 60, 50);

    /// <summary>
    /// Taken by the lamp's index and the same from both ends. A list shorter than the lamps would
    /// throw in Build.
    /// </summary>
    private static readonly SKColor[] Cables = [Makings.Plum, Makings.Mustard, Makings.Navy, Makings.Red, Makings.Navy, Makings.Mustard, Makings.Plum];

    private static readonly Material Rim = SurgeryMaterials.PinkEnamel.Lit(-0.14f), Dark = Makings.Glaze(new(84, 92, 124)),
        Floor = SurgeryMaterials.MintEnamel, Sign = Makings.Glaze(new(104, 62, 120));

    /// <summary>Dark, in the colours of the rounds, and red.</summary>
    public static IReadOnlyList<Painting> Glass { get; } =
    [
        Cutout.Piece("battery-lamp-dark", 130, 130, p => p.PutAt(Bulb(Dark), 65, 65, Centimetre, Footing.Free)),
        .. Colours.Append(Red).Select((colour, i) => Cutout.Piece($"battery-lamp-{i + 1}", 230, 230, p =>
        {
            p.PutAt(Bulb(Makings.Glaze(colour) with { Glow = 0.75f }), 115, 115, Centimetre, Footing.Free);
            // The glow has a radius of 112, which is why a lit lamp needs a picture of 230 where
            // the dark one needs 130.
            p.Later(q => q.Glow(115, 115, 112, colour, 0.6f));
        })),
    ];

    /// <summary>A hand that lights up when the lamps have played and wait for an answer.</summary>
    public static Painting YourTurn { get; } = Cutout.Piece("battery-lamps-your-turn", 200, 200, p =>
    {
        p.Later(q => q.Glow(100, 100, 96, new(255, 224, 150), 0.45f));
        p.Engrave("game-icons:click", 100, 100, 124, new(255, 236, 186), depth: 0);
    }, brightness: 1);

    private static Sculpture Bulb(Material glass) =>
        new Sculpture(c => c.Ball(glass, default, new Vector3(4.7f, 4.7f, 3.4f))).Seen(0, 0);

    /// <summary>
    /// The two states need names of their own, as the name goes to Cutout.Piece with the picture. A
    /// bar is 46 pixels wide, so the step of 62 leaves 16 between neighbours.
    /// </summary>
    public static Painting Bar(bool isFull) => Cutout.Piece(isFull ? "battery-bar-full" : "battery-bar-empty", 60, 110, p =>
        p.PutAt(new Sculpture(c => c.Block(isFull ? Makings.Glaze(Colours[0]) with { Glow = 0.6f } : Dark.Lit(0.25f), default,
            new(4.6f, 9.6f, 3), 1.4f)).Seen(0, 0), 30, 55, Centimetre, Footing.Free));

    public static Action<Painter> Plate(IReadOnlyList<SKPoint> lamps, IReadOnlyList<SKPoint> bars) => p =>
        p.PutAt(new Sculpture(c => Build(c, lamps, bars)).Seen(0, 0), Middle, 0, Centimetre, Footing.Hanging);

    private static void Build(Clay c, IReadOnlyList<SKPoint> lamps, IReadOnlyList<SKPoint> bars)
    {
        c.Cut(Rim, "M-54 77L-54 56C-52 24 -29 5 0 5C29 5 52 24 54 56L54 77C54 80 52 81 50 81L-50 81C-52 81 -54 80 -54 77Z", 6, 2);
        // Thicker than the rim by one unit, so that the floor stands out of it. Parts on the plate
        // sit near this face, at depths from 3.4 to 3.8.
        c.Cut(Floor, "M-49 75L-49 57C-47 28 -26 10 0 10C26 10 47 28 49 57L49 75C49 76 48 76.4 47 76.4L-47 76.4C-48 76.4 -49 76 -49 75Z",
            7, 0.6f);
        foreach (var (x, y) in new[] { (-45f, 73f), (45, 73), (-33, 25.4f), (33, 25.4f) })
            c.Screw(new(x, y, 3.8f), 1.5f);
        foreach (var (x, y) in new[] { (-51.6f, 66f), (40, 21), (20, 79) })
            c.Worn(Rim, new(x, y, 3), 3);
        foreach (var (i, lamp) in lamps.Index())
        {
            var at = At(lamp, 3.6f);
            c.Ball(Makings.Dark, at, new Vector3(5, 5, 0.6f));
            c.Ring(SurgeryMaterials.CreamEnamel.Lit(-0.16f), at, 5.5f, 1.2f);
            // The direction from the lamp towards a point by the battery, near the line its cable
            // takes.
            var way = Vector3.Normalize(new Vector3(0, 66, 3.6f) - at);
            // The number goes 8 units along that way and 3.8 to the side of it, clear of the
            // cable. The sign turns over for the three lamps on the left, so that both halves
            // mirror each other: the numbers of lamps 1 and 7 both end up below their cables.
            c.Raise(Sign, $"{i + 1}", at + way * 8 + new Vector3(way.Y, -way.X, 0) * (i < 3 ? -3.8f : 3.8f) + new Vector3(0, 1.7f, 0), 5.4f, 0.9f);
        }
        // The battery is measured from its first and last bar, so the list must not be empty. Here
        // they are at x -15.5 and 15.5, and the middle is at (0, 59).
        var (first, last) = (At(bars[0], 3.4f), At(bars[^1], 3.4f));
        var middle = (first + last) / 2;
        foreach (var (i, lamp) in lamps.Index())        // outer cables come in at the sides
        {
            // The plugs stand 5.4 apart, 7 above the battery's middle and so just inside its top
            // edge. The cable starts at the socket's rim, 5 from the lamp's centre.
            var (at, plug) = (At(lamp, 3.4f), new Vector3((i - 3) * 5.4f, middle.Y - 7, 3.4f));
            var way = Vector3.Normalize(new Vector3(0, 62, 3.4f) - at);
            c.Bend(Makings.Glaze(Cables[i]), 0.7f, 0.7f, 0, at + way * 5, Vector3.Lerp(at, plug, 0.6f) - new Vector3(0, 5, 0), plug);
        }
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.2f), middle, new(last.X - first.X + 11.4f, 15.4f, 4), 2);
        c.Block(Makings.Glaze(Makings.Navy).Lit(-0.45f), middle + new Vector3(0, 0, 0.8f), new(last.X - first.X + 7.6f, 11.6f, 3.4f), 1.4f);
        // The pole starts where the case ends: half of 11.4 beyond the last bar is 5.7, and so is
        // 7.2 less half of 3.
        c.Block(Material.Brass, last + new Vector3(7.2f, 0, 0), new(3, 5.4f, 3), 1);
    }

    /// <summary>
    /// Turns a pixel place into model units: lamp 3 at (630, 210) becomes (0, 21).
    /// </summary>
    private static Vector3 At(SKPoint place, float z) => new((place.X - Middle) / Centimetre, place.Y / Centimetre, z);
}
