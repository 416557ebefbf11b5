using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A picture of the night camera in six pieces. They slide over the lit glass into a frame that is open at its
/// top.</summary>
public sealed class FilmBoard : PuzzleDesign
{
    private const int Across = 172, Down = 148;

    private static readonly WayMap Glass = new(new(286, 128), Across, Down, """
        o - o - o - o - o
        |   |   |   |   |
        o - o - o - o - o
        |   |   |   |   |
        o   o - o - o   o
        |   |   |   |   |
        o   o - o - o   o
        |               |
        o - o - o - o
        """);

    /// <summary>Nodes of the frame, and where the piece of each lies at first.</summary>
    private static readonly (int Goal, int Start)[] Pieces = [(11, 5), (12, 9), (13, 0), (16, 15), (17, 1), (18, 4)];

    /// <summary>Dark glass: the strips shine upon it.</summary>
    private static readonly Material Milk = Makings.Glaze(new(66, 88, 104));

    private static readonly Painting Picture = BoardPlate.Of("film-board-plate", ClinicLight.Records, p =>
    {
        var (table, field) = (new SKRect(140, 10, 1120, 850), new SKRect(186, 44, 1074, 816));
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Makings.Oak.Of(new(206, 138, 84)) with { Carved = 1 }, table, 44, Milk);
            plan.Screws(c, table, 22, 9, 4.1f);
            foreach (var (from, to) in Glass.Ways.Where(way => way.From < way.To))          // grooves
                plan.Rail(c, Makings.Glaze(new(156, 214, 206)), Glass.Places[from], Glass.Places[to], 4, 0, 1.6f);
        });
        var frame = Frame;
        using (p.Inside(frame))
        using (p.At(frame.MidX, frame.MidY, 0, Scale))
        {
            Still(p);
            p.Fill(new SKRect(-900, -900, 900, 900), Milk.Color.Fade(0.6f));      // how it should look, faintly
        }
        p.Shining(Paths.Box(field), 0.5f);                     // a lamp below the glass
        p.Fit(Finds.Magnifier, 990, 706, 150);
        foreach (var edge in new[] { new SKRect(frame.Left - 16, frame.Top - 6, frame.Left - 2, frame.Bottom + 14),
            new SKRect(frame.Right + 2, frame.Top - 6, frame.Right + 16, frame.Bottom + 14),
            new SKRect(frame.Left - 16, frame.Bottom + 2, frame.Right + 16, frame.Bottom + 16) })
            p.Form(edge, ClayPlates.Gold, 5);
    });

    private const float Scale = 0.62f;

    private static SKRect Frame => new(Glass.Places[11].X - Across / 2f, Glass.Places[11].Y - Down / 2f,
        Glass.Places[13].X + Across / 2f, Glass.Places[18].Y + Down / 2f);

    protected override void Arrange()
    {
        Put(Picture);
        var board = Field.Add<SavePoints>();
        (board.AudioManager, board.WinSound, board.MoveSeconds, board.FindsItsWay) =
            (Audio(InterfaceSounds.SmallClick), Use(InterfaceSounds.Hint), 0.16f, true);
        Nodes(Glass, 130);
        board.Spawnobject = Put("block", Cutout.Piece("film-board-block", Across, Down, p =>
        {
            p.Form(Paths.Rect(8, 8, Across - 16, Down - 16), Material.Oak, 10);
            foreach (var x in new[] { 30, Across - 30 })
                foreach (var y in new[] { 30, Down - 30 })
                    p.Screw(x, y, 9, Material.Brass, x + y);
        }, brightness: 0.95f), Glass.Places[8]).Object;
        board.Spawnobject.Hide();
        var pieces = new List<Walker>();
        foreach (var (goal, start) in Pieces)
        {
            var piece = Put($"piece {goal}", Piece(goal), Glass.Places[start], takesHits: true).Object.Add<Walker>();
            (piece.Home, piece.Answer) = (start, goal);
            Glows(piece, Picked);
            pieces.Add(piece);
        }
        // The upper and the lower half of each column belong together.
        for (var i = 0; i < 3; i++)
        {
            var (upper, lower) = (Glass.Places[Pieces[i].Goal], Glass.Places[Pieces[i + 3].Goal]);
            board.tileList.Add(new() { tiles = [pieces[i], pieces[i + 3]],
                glowObject = Unlit($"glow {i}", Joined, new(upper.X, (upper.Y + lower.Y) / 2)) });
        }
        board.Difficulty = Field.Tabs("Pell_L7_Film_Easy", "Pell_L7_Film_Hard").At(Side.TopStart, 490, 748, 280, 56);
        board.Difficulty.Object.Localized();
    }

    private static readonly Painting Picked = Cutout.Piece("film-board-picked", Across, Down, p =>
    {
        using var edge = Paths.Box(Paths.Rect(5, 5, Across - 10, Down - 10), 6);
        p.Line(edge, new(255, 204, 110), 8);
        p.Shining(Paths.Box(new SKRect(0, 0, Across, Down)));
    }, brightness: 1);

    private static readonly Painting Joined = Cutout.Piece("film-board-joined", Across + 40, 2 * Down + 40, p =>
    {
        using var edge = Paths.Box(Paths.Rect(24, 24, Across - 8, 2 * Down - 8), 6);
        p.Line(edge, new(255, 226, 150), 5);
        p.Shining(Paths.Box(new SKRect(0, 0, Across + 40, 2 * Down + 40)));
    }, brightness: 1);

    private static Painting Piece(int goal) => Cutout.Piece($"film-board-{goal}", Across, Down, p =>
    {
        var place = Glass.Places[goal];
        using (p.Inside(Paths.Rect(3, 3, Across - 6, Down - 6)))
        using (p.At(Frame.MidX - place.X + Across / 2f, Frame.MidY - place.Y + Down / 2f, 0, Scale))
        {
            Still(p);
        }
        // A strip of film: dark edges with holes.
        foreach (var y in new[] { 3f, Down - 21 })
        {
            p.Fill(Paths.Rect(3, y, Across - 6, 18), new(24, 22, 34));
            for (var x = 10f; x < Across - 16; x += 20)
                p.Fill(Paths.Rect(x, y + 4, 11, 10), new(246, 226, 176), 2);
        }
        p.Raise(Paths.Rect(3, 3, Across - 6, Down - 6), 4);
    }, brightness: 1);

    /// <summary>Somebody stands in the corridor.</summary>
    private static void Still(Painter p)
    {
        NightFilm.Corridor(p);
        using (p.At(6, 186, 0, 1.5f))
            NightFilm.Far(p);
    }
}
