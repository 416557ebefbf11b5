/*
 * Builds the marble puzzle: a disc that turns in steps of 60 degrees, five marbles seated on it,
 * and fixed cups round the rim. Ways holds the whole layout as angles, and the plate, the disc,
 * the tips and the playing pieces are all made from it, so a change there carries through. Row i
 * of Ways belongs to marble i of DesertThings.Marbles, which therefore needs to keep its order.
 * Arrange puts the parts on the board and hands each marble its seat and exit.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_6;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Five marbles on a wooden disc, each with a groove of its own. One exit is a dead end.</summary>
public sealed class MarblesHome : PuzzleDesign
{
    private const float Radius = 288, CupRadius = 355, Stopper = 270;

    /// <summary>
    /// Plate and Disc are made from Middle and Ways, so those two stay above them.
    /// </summary>
    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>Angles clockwise from the top: where each marble sits, where its groove ends, where its cup stands.</summary>
    internal static readonly (float Seat, float Exit, float Cup)[] Ways =
        [(0, 210, 330), (60, 150, 90), (120, 30, 210), (180, 270, 150), (240, 330, 30)];

    internal static readonly Painting Plate = BoardPlate.Of("marbles-home-plate", DesertLight.Afternoon, p =>
    {
        using (var plate = Paths.Circle(Middle.X, Middle.Y, 406))
            p.Shadow(plate, 16, 0.7f);
        var end = Marbles.At(Middle, CupRadius, Stopper);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 8;
            plan.Disc(c, Makings.Glaze(new(250, 214, 150)) with { Gloss = 0.2f }, Middle.X, Middle.Y, 412, 0, 4, 1);
            // The well for the disc is cut 6 wider than its radius, which leaves a narrow gap all
            // round.
            plan.Disc(c, Makings.Glaze(new(40, 108, 116)), Middle.X, Middle.Y, Radius + 6, 1.4f, 12, 0.4f, cut: true);
            foreach (var ring in new[] { 31.4f, 39.4f })
                c.Ring(Makings.Glaze(new(232, 112, 66)), plan.At(Middle.X, Middle.Y, 4.6f), ring, 0.5f);
            // Gold studs at 15, 45, 75 and so on. The cups and the dead end stand at multiples of
            // 30, so each stud falls between.
            for (var i = 0; i < 12; i++)
            {
                var at = Marbles.At(Middle, 355, i * 30 + 15);
                c.Ball(ClayPlates.Gold, plan.At(at.X, at.Y, 4.6f), 0.8f);
            }
            plan.Disc(c, Material.Iron.Lit(0.3f), end.X, end.Y, 44, 3, 5.4f, 0.6f);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Makings.Dark, 0.5f, 0.5f, 0, plan.At(end.X - 18, end.Y - 18 * side, 6), plan.At(end.X + 18, end.Y + 18 * side, 6));
        });
        for (var i = 0; i < Ways.Length; i++)
            p.Cup(Marbles.At(Middle, CupRadius, Ways[i].Cup), DesertThings.Marbles[i].Glass, DesertThings.Marbles[i].Sign);
    });

    internal static readonly Painting Disc = Marbles.Wheel("marbles-home-disc", Radius, [.. Ways.Select((way, i) => (way.Seat, way.Exit, DesertThings.Marbles[i].Glass))]);

    internal static readonly IReadOnlyList<Painting> Glass = [.. DesertThings.Marbles.Select(marble => Marbles.Marble($"marbles-home-{marble.Name}", marble.Glass, marble.Sign))];

    /// <summary>The disc, and the cups round it; one groove shines.</summary>
    private static Painting Tip(int way) => TipPage.Of($"groove-{DesertThings.Marbles[way].Name}", p =>
    {
        var middle = new SKPoint(TipPage.Width / 2f, 222);
        using (var disc = Paths.Circle(middle.X, middle.Y, 132))
            p.Line(disc, TipPage.Ink, 5);
        for (var i = 0; i < Ways.Length; i++)
        {
            var (seat, exit, cup) = (Marbles.At(middle, 96, Ways[i].Seat), Marbles.At(middle, 132, Ways[i].Exit),
                Marbles.At(middle, 174, Ways[i].Cup));
            var colour = DesertThings.Marbles[i].Glass;
            p.Line(seat.X, seat.Y, exit.X, exit.Y, i == way ? colour : colour.Fade(0.18f), i == way ? 15 : 9);
            p.Ball(seat.X, seat.Y, 17, DesertThings.Enamel(i == way ? colour : colour.Mix(Material.Parchment.Color, 0.7f)));
            using var ring = Paths.Circle(cup.X, cup.Y, 20);
            p.Line(ring, i == way ? colour : colour.Fade(0.25f), 8);
        }
        // Sweeps clockwise from exit to cup. Adding 360 before the remainder keeps it positive:
        // from 150 to 90 gives 300, not -60. The start loses 90 because Skia counts from three
        // o'clock, and Ways from the top.
        var (from, to) = (Ways[way].Exit, Ways[way].Cup);
        using var turn = Paths.Make(b => b.AddArc(new SKRect(middle.X - 152, middle.Y - 152, middle.X + 152, middle.Y + 152),
            from - 90, (to - from + 360) % 360));
        p.Line(turn, TipPage.Red, 5);
        var end = Marbles.At(middle, 152, to - 3);
        // Turning by the angle itself points the arrowhead along the circle: at the top, 0
        // degrees, it points right, which is clockwise.
        using (p.At(end.X, end.Y, to))
            p.Fill(Paths.Parse("M10 0L-12 -11L-12 11Z"), TipPage.Red);
    });

    /// <summary>How each marble gets home, one after the other.</summary>
    internal static IReadOnlyList<Painting> Tips { get; } = [.. new[] { 4, 0, 2, 3, 1 }.Select(Tip)];

    internal static SKPoint CupAt(float angle) => Marbles.At(Middle, CupRadius, angle);

    /// <summary>
    /// Where a seat is while the disc has not been turned; the share matches the one used for the
    /// seats in Arrange.
    /// </summary>
    internal static SKPoint SeatAt(float angle) => Marbles.At(Middle, Radius * Marbles.SeatShare, angle);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<MarbleWheel>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_6.MarblesHomeSolved, Audio(HouseSounds.LockNotch, InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        var picture = Put("disc", Disc, Middle, takesHits: true);
        picture.IsRound = true;
        // The step has to divide every way from exit to cup. Clockwise these are 120, 300, 180,
        // 240 and 60 degrees, so one step at a time to the right lines up marbles 4, 0, 2, 3 and
        // 1, the very order of the tips.
        var disc = picture.Object.Add<Dial>();
        (disc.StepDegrees, disc.StandsAnywhere) = (60, true);
        Button(Knobs.Turning("marbles-home-left", 84, Knobs.Claret, isClockwise: false), new(104, 430))
            .Clicked.Calls(disc.TurnBack);
        Button(Knobs.Turning("marbles-home-right", 84, Knobs.Claret, isClockwise: true), new(1156, 430)).Clicked.Calls(disc.Turn);
        for (var i = 0; i < Ways.Length; i++)
        {
            var ((seat, exit, cup), name) = (Ways[i], DesertThings.Marbles[i].Name);
            // Cups are nodes of the board, so they stay put while the disc turns under them.
            Node($"{name} cup", Marbles.At(Middle, CupRadius, cup));
            var marble = Put($"{name} marble", Glass[i], Middle, takesHits: true);
            marble.IsRound = true;
            // Answer is the row in Ways, which ties the marble to its own groove and cup.
            var piece = marble.Object.Add<Marble>();
            (piece.Answer, piece.Seat, piece.Exit) =
                (i, OnDisc($"{name} seat", Radius * Marbles.SeatShare, seat), OnDisc($"{name} exit", Radius, exit));
        }
        // As far out as the cups, at 270 degrees, where the plate shows the crossed rods. The
        // groove of marble 3 points here before the first turn.
        Node("dead end", Marbles.At(Middle, CupRadius, Stopper));

        SceneObject OnDisc(string name, float radius, float angle)
        {
            // A child of the disc, so seats and exits turn along with it.
            var spot = disc.Object.AddChild(name);
            spot.AddBox();
            spot.LocalPosition = Local(Marbles.At(Middle, radius, angle));
            return spot;
        }
    }
}
