/*
 * Draws the level's help pages as simple diagrams in ink, with red for what matters. The main list
 * is in page order, and the paired properties give a first and a further hint for single puzzles.
 * Where it can, a page reads its answer from the puzzle's own class, so the two stay in step;
 * other patterns are written out here and have to be changed by hand with their puzzle. Digits,
 * Rack and Piece draw what several pages need.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What the level's pages of help show. A page's number is its place in the list.</summary>
internal static class TipPages
{
    private const float Middle = TipPage.Width / 2f;

    /// <summary>
    /// The order matters: putting a page in the middle shifts the numbers of those after it.
    /// </summary>
    public static IReadOnlyList<Painting> All { get; } =
    [
        TipPage.Of("drawn-safe", p =>
        {
            DeskThings.Photo(p, new SKRect(110, 40, 370, 410));
            p.Arrow(410, 222, 520, 222, 9);
            p.Engrave("game-icons:bed", 660, 222, 190, TipPage.Ink, depth: 0);
        }),
        TipPage.Of("safe-and-room", p => Digits(p, "8396", "48")),
        TipPage.Of("three-signs", p =>
        {
            p.Text("48", 170, 270, 150, TipPage.Red);
            // Rooms are counted from 41, so index 7 is room 48. Its code 356 picks signs 3, 5 and
            // 6: salmon, moon and ringing bell.
            for (var i = 0; i < 3; i++)
                p.Engrave($"game-icons:{CardKeypad.SignOf(7, i)}", 360 + i * 160, 222, 130, TipPage.Ink, depth: 0);
        }),
        TipPage.Of("button-and-gates", p =>
        {
            for (var i = 0; i < 7; i++)
            {
                // Counted from zero, so these are the first, third and sixth gates. The same test
                // colours the gate and lengthens its mark on the button.
                var isMoved = i is 0 or 2 or 5;
                p.Line(Paths.Box(Paths.Rect(110 + i * 90, 50, 62, 170), 4), isMoved ? TipPage.Red : TipPage.Ink, 7);
                // The marks run from x 350 to 470, centred on the button at 410. A moved gate gets
                // a stroke of 80, the others one of 16.
                p.Line(350 + i * 20, isMoved ? 320 : 350, 350 + i * 20, isMoved ? 400 : 366,
                    isMoved ? TipPage.Red : TipPage.Ink, 8);
            }
            p.Line(Paths.Circle(410, 358, 84), TipPage.Ink, 8);
        }),
        TipPage.Of("four-buttons", p =>
        {
            for (var i = 0; i < 6; i++)
            {
                // Indices again: the buttons that light up are those labelled 2, 3, 4 and 6.
                var isPressed = i is 1 or 2 or 3 or 5;
                p.Line(Paths.Circle(110 + i * 120, 222, 50), isPressed ? TipPage.Red : TipPage.Ink, isPressed ? 12 : 6);
                p.Text($"{i + 1}", 110 + i * 120, 244, 60, isPressed ? TipPage.Red : TipPage.Ink);
            }
        }),
        TipPage.Of("wall-and-book", p =>
        {
            // Animal and weight come from Trophies by the same index, which keeps each number
            // under its own beast.
            for (var i = 0; i < 4; i++)
            {
                p.Put(Trophies.Animal(i), 140 + i * 180, 220, 130, Footing.Lying);
                p.Text($"{Trophies.Weight(i)}", 140 + i * 180, 370, 110, TipPage.Red);
            }
        }),
        TipPage.Of("count-swallows", p => Scratches.Paint(p, new SKRect(110, 66, 720, 378), TipPage.Ink)),
        TipPage.Of("four-keys", p =>
        {
            // Two to a row: the remainder picks the column and the quotient the row, so key 3
            // lands at 450, 300.
            for (var i = 0; i < PhotoPanel.Teeth.Length; i++)
                PhotoPanel.DrawnKey(p, 130 + i % 2 * 320, 120 + i / 2 * 180, PhotoPanel.Teeth[i], 0.7f, TipPage.Ink);
        }),
        TipPage.Of("teeth-counted", p => p.Text(string.Concat(PhotoPanel.Teeth), Middle, 270, 160, TipPage.Ink)),
        TipPage.Of("call-the-room", p =>
        {
            p.Text("48", 270, 270, 150, TipPage.Ink);
            p.Arrow(400, 222, 500, 222, 9);
            p.Engrave("game-icons:phone", 620, 222, 130, TipPage.Red, depth: 0);
        }),
    ];

    public static Painting Keys { get; } = TipPage.Of("park-a-key", p =>
    {
        // Hook 4 would read 45, since labels start at 41. It is left blank and 45 appears in the
        // middle, which shows the key as moved.
        Rack(p, 222, middle: 45, left: 4);
        p.Arrow(350, 290, 392, 246, 8);
    });

    public static Painting KeysMore { get; } = TipPage.Of("walk-round", p =>
    {
        Rack(p, 222, middle: 48);
        // Starts at 130 degrees and sweeps 280, so it ends at 50 degrees, near 532, 367. The
        // arrowhead is placed by hand at that end; change the angles and it must follow. The path
        // holds native memory, hence the using.
        using var round = Paths.Make(b => b.AddArc(new SKRect(220, 32, 600, 412), 130, 280));
        p.Line(round, TipPage.Red, 7);
        p.Arrow(545, 362, 524, 384, 7);
    });

    public static Painting Hatch { get; } = TipPage.Of("hold-an-arrow", p =>
    {
        p.Engrave("game-icons:click", 230, 222, 180, TipPage.Ink, depth: 0);
        p.Arrow(380, 130, 380, 330, 12);
        p.Put(Finds.Bathtub, 600, 310, 190, Footing.Lying);
    });

    public static Painting HatchMore { get; } = TipPage.Of("way-of-the-hatch", p =>
    {
        (int X, int Y)[] way =
            [(10, 0), (8, 0), (8, 2), (10, 2), (10, 6), (8, 6), (8, 4), (6, 4), (6, 2), (4, 2), (4, 4), (2, 4), (2, 6), (0, 6)];
        p.Line(Paths.Box(new SKRect(110, 30, 720, 424)), TipPage.Ink, 6);
        // Starts at 1 because each arrow joins a point to the one before: 14 points give 13
        // arrows. Steps of 55 and 56 map the first from 690, 56 to 580, 56 and keep the whole way
        // inside the frame.
        for (var i = 1; i < way.Length; i++)
            p.Arrow(140 + way[i - 1].X * 55, 56 + way[i - 1].Y * 56, 140 + way[i].X * 55, 56 + way[i].Y * 56, 6);
    });

    public static Painting Cases { get; } = TipPage.Of("trunk-first", p =>
    {
        Piece(p, 1, 210, 300);
        p.Arrow(370, 250, 490, 250, 10);
        p.Line(Paths.Parse("M540 330L540 130C540 70 700 70 700 130L700 330"), TipPage.Ink, 9);
        p.Line(520, 334, 720, 334, TipPage.Ink, 12);
    });

    public static Painting CasesMore { get; } = TipPage.Of("where-the-luggage-waits", p =>
    {
        p.Line(60, 330, 260, 330, TipPage.Ink, 8);
        Piece(p, 1, 160, 326);
        p.Line(310, 330, 510, 330, TipPage.Ink, 8);
        Piece(p, 2, 410, 326);
        // The suitcase is drawn 96 * 0.56 = 53.8 high, so its top is at 272.2 and the bag's foot
        // at 274 rests there. The hat box stands on the vanity case in the same way. A new scale
        // in Piece means new feet here.
        Piece(p, 3, 410, 274);
        p.Line(560, 330, 760, 330, TipPage.Ink, 8);
        Piece(p, 4, 660, 326);
        Piece(p, 5, 660, 276);
        p.Arrow(160, 240, 160, 120, 9);
    });

    public static Painting Orders { get; } = TipPage.Of("what-belongs-to-a-dish", p =>
    {
        p.Put(Finds.HotDog, Middle, 200, 150, Footing.Lying);
        p.Put(Finds.Doughnut, Middle - 90, 390, 110, Footing.Lying);
        p.Put(Dinners.Sausage, Middle + 90, 380, 70, Footing.Lying);
        p.Arrow(Middle - 60, 270, Middle - 24, 226, 8);
        p.Arrow(Middle + 70, 280, Middle + 34, 226, 8);
    });

    public static Painting OrdersMore { get; } = TipPage.Of("while-it-flies", p =>
    {
        p.Put(Finds.Pizza, 230, 190, 130, Footing.Lying);
        p.Arrow(310, 120, 450, 80, 9);
        p.Engrave("game-icons:click", 580, 300, 180, TipPage.Ink, depth: 0);
    });

    private static void Digits(Painter p, string code, string room)
    {
        // Each digit takes 100, so four end at 430, short of the arrow at 500. A longer code would
        // run into it.
        for (var i = 0; i < code.Length; i++)
            p.Text($"{code[i]}", 130 + i * 100, 270, 140, TipPage.Ink);
        p.Arrow(500, 222, 560, 222, 9);
        p.Text(room, 670, 270, 140, TipPage.Red);
    }

    /// <param name="left">The hook whose key has gone to the middle.</param>
    private static void Rack(Painter p, float y, int middle, int left = -1)
    {
        // Hooks 0 to 5 are labelled 41 to 46; hook 6 is the middle one, in red, and shows whatever
        // number the caller gives.
        for (var i = 0; i < 7; i++)
        {
            var hook = DeskThings.Hooks[i];
            var at = new SKPoint(Middle + hook.X * 140, y + hook.Y * 140);
            p.Line(Paths.Circle(at.X, at.Y, 40), i == 6 ? TipPage.Red : TipPage.Ink, 7);
            // The default of -1 matches no hook, so no label is left out.
            if (i != left)
                p.Text(i == 6 ? $"{middle}" : $"{41 + i}", at.X, at.Y + 15, 42, i == 6 ? TipPage.Red : TipPage.Ink);
        }
    }

    private static void Piece(Painter p, int number, float x, float foot)
    {
        var piece = Luggage.Piece(number);
        // One scale for all five keeps their relative sizes: the trunk comes out 67 high and the
        // hat box 45.
        p.Put(piece, x, foot, piece.Bounds.Height * 0.56f, Footing.Free);
    }
}
