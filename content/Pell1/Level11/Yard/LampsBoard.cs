using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Level_11.puzzle_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The switch box: three dials with three copper tips each, and six lamps that all want current.</summary>
public sealed class LampsBoard : PuzzleDesign
{
    private const float Ring = 168;

    internal static readonly (string Name, SKColor Colour)[] Signs =
        [("sun", new(250, 196, 70)), ("oak-leaf", new(110, 196, 110)), (BoardSigns.Cloud, new(206, 216, 236)),
            ("round-star", new(250, 146, 90)), ("drop", new(96, 170, 246)), ("moon", new(196, 150, 240))];

    private const int Sun = 0, Leaf = 1, Cloud = 2, Star = 3, Drop = 4, Moon = 5;

    /// <summary>Tips, sockets and turns count clockwise from the top, in twenty-first parts of a round.</summary>
    private static readonly (int[] Tips, (int Place, int Lamp)[] Sockets, int Start, int Answer)[] Dials =
    [
        ([0, 7, 16], [(1, Sun), (3, Leaf), (5, Sun), (9, Cloud), (12, Star), (14, Drop), (16, Cloud)], 4, 14),
        ([0, 8, 11], [(1, Sun), (3, Moon), (7, Sun), (12, Star), (15, Leaf), (18, Drop), (20, Drop)], 8, 1),
        ([0, 6, 14], [(0, Leaf), (2, Cloud), (6, Drop), (8, Sun), (13, Moon), (15, Sun), (18, Star)], 16, 7),
    ];

    private static readonly Painting Plate = BoardPlate.Of("lamps-board-plate", MuseumLight.Yard, p =>
    {
        p.Plate(new SKRect(16, 16, 1244, 844), Material.Steel.Of(new(112, 122, 152)), 40, 12);
        p.Fill(new SKRect(56, 250, 1204, 800), new(48, 54, 82), 26);
        p.Hollow(new SKRect(56, 250, 1204, 800), 40, 26);
        for (var i = 0; i < Dials.Length; i++)
        {
            using (p.At(Place(i).X, Place(i).Y))
                Sockets(p, i);
        }
        for (var i = 0; i < Signs.Length; i++)
        {
            p.Ball(LampAt(i).X, LampAt(i).Y, 68, Material.Brass);
            p.Ball(LampAt(i).X, LampAt(i).Y, 54, new(new(70, 70, 96), Grain.None, Gloss: 0.4f));
            p.Cut(Signs[i].Name, LampAt(i).X, LampAt(i).Y, 62, Signs[i].Colour.Lit(-0.25f), 0);
        }
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<manager>();
        (board.AudioManager, board.WinSound, board.Delay, board.SkipDelay) =
            (Audio(HouseSounds.LockNotch), Use(HouseSounds.LampOn), 1.8f, 1.8f);
        for (var i = 0; i < Signs.Length; i++)
            board.Lamps.Add(Unlit($"lamp {i}", Lit(i), LampAt(i)));
        for (var i = 0; i < Dials.Length; i++)
        {
            var picture = Put($"dial {i}", Tips(i), Place(i), takesHits: true);
            picture.IsRound = true;
            var dial = picture.Object.Add<Drag_rotate>();
            (dial.StepDegrees, dial.Home, dial.Answer) = (360f / Drag_rotate.Places, Dials[i].Start, Dials[i].Answer);
            dial.Tips = [.. Dials[i].Tips];
            dial.Contacts = [.. Dials[i].Sockets.OrderBy(socket => socket.Place)
                .Select(socket => Unlit($"contact {i} {socket.Place}", Knobs.Halo("lamps-board-contact", 110, new(255, 236, 170)),
                    Place(i) + OnRing(socket.Place)))];
            dial.Sockets = [.. Enumerable.Range(0, Drag_rotate.Places)
                .Select(place => Dials[i].Sockets.Where(socket => socket.Place == place).Select(socket => socket.Lamp)
                    .DefaultIfEmpty(-1).First())];
        }
    }

    /// <summary>They reach the middle of the sockets.</summary>
    private static Painting Tips(int number) => Cutout.Piece($"lamps-board-dial-{number}", 300, 300, p =>
    {
        using (p.At(150, 150))
            Dial(p, number, turn: 0);
    }, brightness: 0.95f);

    /// <summary>A dial as it stands at first, or once all lamps shine, with its sockets around it.</summary>
    internal static void Dial(Painter p, int number, bool isSolved)
    {
        Sockets(p, number);
        Dial(p, number, isSolved ? Dials[number].Answer : Dials[number].Start);
    }

    private static void Dial(Painter p, int number, int turn)
    {
        using var turned = p.At(0, 0, turn * 360f / Drag_rotate.Places);
        foreach (var tip in Dials[number].Tips)
            using (p.At(0, 0, tip * 360f / Drag_rotate.Places))
                p.Form("M-24 -76L-5 -140L0 -146L5 -140L24 -76Z", Material.Copper.Lit(0.1f), 3, 4);
        // Bakelite, with a grip of twelve notches.
        using var grip = Paths.Make(b => b.AddPoly([.. Enumerable.Range(0, 96).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i / 96f * MathF.Tau);
            var out1 = 88 + 6 * MathF.Cos(i * MathF.Tau / 8);
            return new SKPoint(sin * out1, -cos * out1);
        })], true));
        p.Form(grip, new(new(222, 208, 176), Grain.None, Gloss: 0.2f), 5, 5);
        p.Engrave("game-icons:clockwise-rotation", 0, 0, 104, new(70, 62, 84), 0, 1);
    }

    private static void Sockets(Painter p, int dial)
    {
        p.Ball(0, 0, 120, Material.Steel.Of(new(96, 106, 140)));
        using (var ring = Paths.Circle(0, 0, Ring))
            p.Line(ring, Material.Copper.Color.Lit(-0.3f), 7);
        foreach (var (place, lamp) in Dials[dial].Sockets)
        {
            var at = OnRing(place);
            p.Ball(at.X, at.Y, 27, new(Signs[lamp].Colour, Grain.None));
            p.Cut(Signs[lamp].Name, at.X, at.Y, 34, new(40, 40, 70), 0);
        }
    }

    private static Painting Lit(int number) => Cutout.Piece($"lamps-board-lit-{number}", 220, 220, p =>
    {
        p.Ball(110, 110, 54, new(Signs[number].Colour.Lit(0.35f), Grain.None));
        p.Shining(Paths.Circle(110, 110, 56));
        p.Cut(Signs[number].Name, 110, 110, 62, new(60, 50, 76), 0);
        p.Later(q => q.Glow(110, 110, 108, Signs[number].Colour, 0.6f));
    }, brightness: 1);

    private static SKPoint Place(int dial) => new(630 + (dial - 1) * 386, 526);

    private static SKPoint LampAt(int lamp) => new(630 + (lamp - 2.5f) * 190, 140);

    private static SKPoint OnRing(int place)
    {
        var (sin, cos) = MathF.SinCos(place * MathF.Tau / Drag_rotate.Places);
        return new(sin * Ring, -cos * Ring);
    }
}
