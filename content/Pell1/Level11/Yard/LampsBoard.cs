using System.Numerics;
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

    private static readonly Material Enamel = Makings.Glaze(new(232, 210, 168)) with { Gloss = 0.15f }, Knob = Makings.Glaze(new(206, 66, 62)), Tip = Makings.Glaze(new(176, 104, 46)) with { Gloss = 0.4f };

    private static readonly Material Case = new(new(64, 128, 148), Grain.Metal, 1, 0.2f, 0.3f), Night = Makings.Glaze(new(44, 58, 104)) with { Gloss = 0.2f };

    private static readonly Painting Plate = BoardPlate.Of("lamps-board-plate", Mood.Board, p => p.Sculpt((c, plan) =>
    {
        var whole = new SKRect(-10, -10, 1270, 870);
        plan.Slab(c, Case, whole, 0, 4, 1);
        plan.Slab(c, Enamel, new SKRect(40, 268, 1220, 822), 1.4f, 8, 2.4f, cut: true);
        plan.Slab(c, Case.Lit(0.12f), new SKRect(40, 40, 1220, 238), 3, 4.8f, 1.6f);
        for (var i = 0; i < Dials.Length; i++)
            Sockets(c, plan, Place(i), i);
        for (var i = 0; i < Signs.Length; i++)
        {
            plan.Disc(c, ClayPlates.Gold, LampAt(i).X, LampAt(i).Y, 74, 3, 6, 0.7f);
            plan.Disc(c, Night, LampAt(i).X, LampAt(i).Y, 56, 4, 6.5f, 0.3f);
            c.Sign(Makings.Glaze(Signs[i].Colour.Lit(-0.25f)), Signs[i].Name, plan.At(LampAt(i).X, LampAt(i).Y, 6.7f), 7.4f, 1);
        }
        foreach (var (i, colour) in new[] { new SKColor(214, 66, 60), new(250, 190, 70), new(70, 130, 210) }.Index())        // to the shutter
            plan.Bend(c, Makings.Glaze(colour), 9, (Place(i).X, Place(i).Y, 2), (Place(i).X, 726 - i * 24, 2), (Place(i).X + 14, 776 - i * 24, 2), (Place(i).X + 60, 790 - i * 24, 2), (1000, 790 - i * 24, 2), (1240, 790 - i * 24, 2));
    }));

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
        p.Sculpt(0, 0, (c, plan) => Sockets(c, plan, default, number));
        Dial(p, number, isSolved ? Dials[number].Answer : Dials[number].Start);
    }

    private static void Dial(Painter p, int number, int turn)
    {
        using var turned = p.At(0, 0, turn * 360f / Drag_rotate.Places);
        p.Sculpt(0, 0, (c, _) =>
        {
            foreach (var tip in Dials[number].Tips)
                using (c.At(0, 0, 0.6f, roll: tip * 360f / Drag_rotate.Places))
                    c.Cut(Tip, "M-1.1 -7L-1.1 -11.4L-2.3 -11.4L0 -15L2.3 -11.4L1.1 -11.4L1.1 -7Z", 2, 0.4f);
            c.Cut(Knob, Makings.Cog(8, 8.2f, 9.6f, 0.2f), 4, 1.2f);
            using (c.At(0, 0, 2, nod: 90))
                c.Turned(Knob.Lit(0.14f), "M0 0L6.8 0L6.4 -0.9L0 -1.2Z", 0.4f);
            c.Sign(Makings.Glaze(new(255, 236, 196)), "clockwise-rotation", new(0, 0, 3.3f), 9, 0.6f);
        });
    }

    private static void Sockets(Clay c, Elevation plan, SKPoint middle, int dial)
    {
        using (plan.From(c, middle.X, middle.Y, 1.6f))
            c.Ring(Material.Copper.Lit(0.1f), default, Ring / plan.Unit, 0.5f);
        foreach (var (place, lamp) in Dials[dial].Sockets)
        {
            var at = middle + OnRing(place);
            plan.Disc(c, Night, at.X, at.Y, 30, 1.4f, 2.6f, 0.4f);
            c.Sign(Makings.Glaze(Signs[lamp].Colour), Signs[lamp].Name, plan.At(at.X, at.Y, 2.8f), 4.4f, 0.8f);
        }
    }

    private static Painting Lit(int number) => Cutout.Piece($"lamps-board-lit-{number}", 220, 220, p =>
    {
        p.Sculpt(110, 110, (c, _) =>
        {
            c.Ball(new(Signs[number].Colour.Lit(0.3f), Grain.None) { Glow = 0.5f }, default, new Vector3(5.7f, 5.7f, 3));
            c.Sign(Makings.Glaze(new(74, 54, 88)), Signs[number].Name, new(0, 0, 3), 6.6f, 0.8f);
        });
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
