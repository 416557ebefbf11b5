using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What the level's pages of help show. A page's number is its place here.</summary>
internal static class TipPages
{
    private const float Middle = TipPage.Width / 2f;

    public static IReadOnlyList<Painting> All { get; } =
    [
        TipPage.Of("notepad", p =>
        {
            p.Put(Items.Notepad, Middle - 150, 400, 340, Footing.Lying);
            p.Put(Items.Pencil with { Turn = -38 }, Middle + 130, 230, 34, Footing.Lying);
            p.Arrow(Middle - 250, 240, Middle - 60, 240, 9);
        }),
        TipPage.Of("fingers", p =>
        {
            p.Fill(new SKRect(Middle - 130, 40, Middle + 130, 410), new SKColor(52, 92, 140), 10);
            using (p.At(Middle, 320, scale: 0.72f))
                FilmPanel.Hand(p, raised: 3);
            foreach (var (number, x, y) in new[] { ("1", -74f, 86f), ("2", -16, 64), ("3", 46, 80) })
                p.Text(number, Middle + x, y + 10, 46, new(255, 216, 120));
        }),
        TipPage.Of("nine-dots", p =>
        {
            Dots(p, 100, dot => dot == BandageLine.Answer[0] ? TipPage.Red : TipPage.Ink);
            p.Put(Items.Bandages, Middle + 290, 380, 210, Footing.Lying);
        }),
        TipPage.Of("bandage", p =>
        {
            Dots(p, 130, dot => dot == BandageLine.Answer[0] ? TipPage.Red : TipPage.Ink);
            for (var i = 1; i < BandageLine.Answer.Length; i++)
            {
                var (from, to) = (Dot(BandageLine.Answer[i - 1], 130), Dot(BandageLine.Answer[i], 130));
                var way = new SKPoint((to.X - from.X) * 0.16f, (to.Y - from.Y) * 0.16f);
                p.Arrow(from.X + way.X, from.Y + way.Y, to.X - way.X, to.Y - way.Y);
            }
        }),
        TipPage.Of("line-four", p =>
        {
            for (var row = 0; row < 5; row++)
                for (var i = 0; i <= row; i++)
                {
                    var size = 72 - row * 12f;
                    p.Line(Middle + (i - row / 2f) * size * 1.2f - size * 0.3f, 82 + row * 76,
                        Middle + (i - row / 2f) * size * 1.2f + size * 0.3f, 82 + row * 76, TipPage.Ink, size * 0.5f);
                }
            using var ring = Paths.Oval(new SKRect(Middle - 130, 276, Middle + 130, 344));
            p.Line(ring, TipPage.Red, 7);
        }),
        TipPage.Of("own-number", p =>
        {
            p.Put(Items.Ticket, Middle - 190, 300, 170, Footing.Lying);
            p.Arrow(Middle - 30, 216, Middle + 50, 216, 9);
            Number(p, Middle + 210, "48");
        }),
        TipPage.Of("four-presses", p =>
        {
            var x = 130f;
            foreach (var (sign, value) in new[] { WaitingNumber.Complaints[1], WaitingNumber.Complaints[2],
                WaitingNumber.Complaints[2], WaitingNumber.Complaints[3] })
            {
                p.Engrave($"game-icons:{sign}", x, 180, 110, TipPage.Ink, depth: 0);
                p.Text($"{value}", x, 320, 64, TipPage.Ink);
                x += 186;
            }
        }),
    ];

    /// <summary>Eyes first, then fingers.</summary>
    public static Painting LampsFree { get; } = TipPage.Of("lamps", p =>
    {
        p.Eye(220, 222, 170, TipPage.Ink);
        p.Arrow(350, 222, 450, 222, 9);
        p.Engrave("game-icons:click", 590, 222, 170, TipPage.Ink, depth: 0);
    });

    public static Painting LampsPaid { get; } = TipPage.Of("lamps-in-order", p =>
    {
        foreach (var (round, row) in new[] { "1357", "1246", "3462" }.Select((round, row) => (round, row)))
            for (var i = 0; i < round.Length; i++)
            {
                var (x, y) = (200f + i * 140, 92 + row * 130);
                using (var lamp = Paths.Circle(x, y, 44))
                    p.Form(lamp, new Material(BatteryLampsPaintings.Colours[row], Grain.None, Gloss: 0.4f), 3, 3);
                p.Text($"{round[i]}", x, y + 17, 50, TipPage.Ink);
                if (i > 0)
                    p.Arrow(x - 92, y, x - 56, y, 5);
            }
    });

    public static Painting DoorsFree { get; } = TipPage.Of("red-ring", p =>
    {
        p.Copy(RevolvingDoorsPaintings.Figure(0), 150, 130, 1.05f);
        p.Arrow(360, 222, 470, 222, 9);
        p.Engrave("game-icons:bed", 610, 222, 190, TipPage.Ink, depth: 0);
    });

    /// <summary>The ten moves from above.</summary>
    public static Painting DoorsPaid { get; } = TipPage.Of("ten-moves", p =>
    {
        (int Figure, string Ways)[] moves =
        [
            (2, "up"), (2, "down"), (2, "up"), (2, "left"), (2, "up"),
            (1, "up"), (0, "right"), (0, "right"), (0, "up"), (0, "up"),
        ];
        for (var i = 0; i < moves.Length; i++)
        {
            var (x, y) = (130f + i % 5 * 140, i < 5 ? 130f : 320);
            p.Copy(RevolvingDoorsPaintings.Figure(moves[i].Figure), x - 46, y - 44, 0.54f);
            var way =
                moves[i].Ways switch { "up" => new SKPoint(0, -1), "down" => new(0, 1), "left" => new(-1, 0), _ => new(1, 0) };
            p.Arrow(x + way.X * 40, y + way.Y * 40, x + way.X * 72, y + way.Y * 72, 8);
            p.Text($"{i + 1}", x - 42, y - 38, 34, TipPage.Red);
        }
    });

    private static void Number(Painter p, float x, string number)
    {
        p.Fill(Paths.Rect(x - 120, 116, 240, 200), new SKColor(34, 32, 60), 18);
        p.Text(number, x, 270, 150, new(255, 216, 124));
    }

    private static SKPoint Dot(int number, float between) =>
        new(Middle + (number % 3 - 1) * between, 222 + (number / 3 - 1) * between);

    private static void Dots(Painter p, float between, Func<int, SKColor> color)
    {
        for (var i = 0; i < 9; i++)
            using (var dot = Paths.Circle(Dot(i, between).X, Dot(i, between).Y, 17))
                p.Fill(dot, color(i));
    }
}
