/*
 * Hides a board of twenty figures behind a poster and lets the punched ticket pick out four of
 * them. AtPoster wires two steps in order: lift the poster, then lay the ticket on the board.
 * FareBoard models board, poster and ticket, and both the figures and the holes get their
 * positions from Place, so they line up when the ticket lies at the board's middle.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtPoster()
    {
        var afar = hall.Part(TicketHallRoom.Poster);
        var fares = ZoomShot(15, hall.Area("poster", TicketHallRoom.Poster.Area).SaysAfterwards(Line(70)), FareBoard.Ground);
        // The order matters: the ticket belongs on the figures, and they are covered until the
        // poster has gone.
        var read = StepsIn(7, fares, inOrder: true);
        var ticket = fares.Part(FareBoard.TicketOnTheFigures).Hidden();
        hall.FromAfar(TicketHallRoom.FaresAt.Left, TicketHallRoom.FaresAt.Top, TicketHallRoom.FaresAt.Width, ticket);
        var poster = fares.Part(FareBoard.PosterNear);
        fares.Greets(Line(13), of: poster);
        // The poster swings until 0.35, then slides away and fades from 0.75 on. Its small picture
        // in the hall is hidden too, so both views agree.
        var lift = read.Click(poster).Sounds(HouseSounds.Paper).Plays(1, clip => clip.Turn(poster, 9, 0, 0.35f).Shift(poster, 60, -700, 0.35f, 1).Vanish(poster, 0.75f, 1)).Hides(afar);
        lift.Completed.Says(Line(14));
        // The painting is both the drop target and the ticket's resting place. The ticket is first
        // set off by 40 and 46, then slides home to 0 between 0.3 and 0.8.
        var lay = read.Drop(PunchedTicket, FareBoard.TicketOnTheFigures).Says(Line(14)).Sounds(HouseSounds.Paper)
            .Plays(0.9f, clip => clip.Appear(ticket, 0, 0.2f).Shift(ticket, 40, 46, 0, 0).Shift(ticket, 0, 0, 0.3f, 0.8f));
        lay.Completed.Says(Line(70));
    }
}

/// <summary>"You will not travel." Behind it stand the fares, five columns and four rows; one corner is cut off.</summary>
internal sealed class FareBoard() : SmallSet(HallLight.Hall, centimetre: 22, above: 0, far: 170)
{
    /// <summary>Of one figure.</summary>
    private const float Cell = 4.6f;

    /// <summary>
    /// Read five to a row: 38164, 92507, 64831, 07952. Case indexes 0 to 19, so a shorter string
    /// would throw.
    /// </summary>
    private const string Figures = "38164925076483107952";

    /// <summary>Upright, with its upper right corner cut off, about the middle.</summary>
    private const string Outline = "M-14 11.5L-14 -11.5L9.6 -11.5L14 -7.1L14 11.5Z";

    private static readonly Material Card = new(new(232, 186, 96), Grain.Paper, 1, 0.7f), Print = new(new(150, 84, 54), Grain.None);

    /// <summary>Circle, square, triangle and star, as a conductor's pliers punch them. Each is about 4 wide.</summary>
    public static readonly string[] Holes =
    [
        "M-1.95 0C-1.95 -2.6 1.95 -2.6 1.95 0C1.95 2.6 -1.95 2.6 -1.95 0Z", "M-1.85 -1.85L1.85 -1.85L1.85 1.85L-1.85 1.85Z", "M0 -2.5L2.5 1.9L-2.5 1.9Z",
        "M0 -2.6L0.75 -0.9L2.5 -0.75L1.2 0.5L1.6 2.2L0 1.3L-1.6 2.2L-1.2 0.5L-2.5 -0.75L-0.75 -0.9Z",
    ];

    /// <summary>
    /// View comes before the paintings that use it. Case, Poster and Ticket are set further down,
    /// so Build must not run while these initialisers are still at work.
    /// </summary>
    private static readonly FareBoard View = new();
    public static Painting Ground { get; } = View.Background("fares");
    public static Painting PosterNear { get; } = View.Part("poster-near");
    public static Painting TicketOnTheFigures { get; } = View.Part("ticket-on-the-figures");

    /// <summary>Brass around white enamel.</summary>
    public static Sculpture Case { get; } = new(c =>
    {
        c.Block(Brass, default, new(42, 35, 1.6f), 1.4f);
        c.Block(HallClay.Pine.Lit(-0.1f), new(0, 0, 0.5f), new(38.6f, 31.6f, 1.6f), 1);
        // This blue shape is the enamel's outline grown by 1 at the sides, top and bottom, which
        // leaves a rim. The enamel is thicker, and its face at 1.9 carries the figures.
        c.Cut(HallClay.Sea, "M-15 12.5L-15 -12.5L10.2 -12.5L15 -7.7L15 12.5Z", 3.2f, 0.4f);
        c.Cut(HallClay.Enamel, Outline, 3.8f, 0.4f);
        for (var i = 0; i < 20; i++)
            c.Raise(HallClay.Sea, $"{Figures[i]}", Place(i % 5, i / 5) + new Vector3(0, 1.15f, 1.9f), 3.2f, 0.4f);
        foreach (var x in AnimalParts.Sides)
            foreach (var y in AnimalParts.Sides)
                c.Ball(Brass.Lit(0.2f), new(x * 19.8f, y * 16.4f, 1), 0.6f);
    });

    /// <summary>It hangs over them by one drawing pin.</summary>
    public static Sculpture Poster { get; } = new(c =>
    {
        c.Block(HallClay.Sea, new(0, 0.4f, 2.8f), new(36, 30, 0.6f), 0.3f);
        c.Block(HallClay.Enamel, new(-4.6f, 0.4f, 3), new(24.6f, 27.6f, 0.6f), 0.3f);
        c.Sign(HallClay.Sea, "subway-train", new(-4.6f, 0.6f, 3.4f), 18, 0.4f);
        // The turn by 45 degrees ends with this block, so only the red bar slants.
        using (c.At(-4.6f, 0.6f, 3.8f, roll: 45))
            c.Block(HallClay.Signal, default, new(27, 2.4f, 0.6f), 0.3f);
        c.QuestionMark(new(13, 1, 3.3f), 15);
        c.Ball(HallClay.Signal, new(0, -12.6f, 3.8f), 1.1f);
    });

    /// <summary>Old cardboard for a whole season, punched by somebody who liked shapes. As large as the fares, its middle at 0.</summary>
    public static Sculpture Ticket { get; } = new(c =>
    {
        c.Cut(Card, Outline, 0.7f, 0.25f);
        // Index pairs each cell with the hole of the same number, so a fifth cell would need a
        // fifth shape. On the board these cells hold 4, 0, 7 and 2. The cutter is 4 deep against
        // card of 0.7, so it goes right through.
        foreach (var (i, (column, row)) in new[] { (4, 0), (3, 1), (1, 3), (4, 3) }.Index())
            using (c.At(Place(column, row).X, Place(column, row).Y, 0))
                c.Cut(Card, Holes[i], 4, 0.05f, cut: true);
        c.Sign(Print, "subway-train", new(-7.6f, -5.2f, 0.36f), 8, 0.3f);
        foreach (var y in new[] { 0.4f, 2.2f })
            c.Block(Print, new(-8, y, 0.3f), new(7, 0.5f, 0.3f), 0.1f);
        c.Sign(Print, "reed", new(2.6f, 6.6f, 0.36f), 5, 0.3f);
        c.Block(HallClay.Signal, new(0, -10, 0.2f), new(18, 0.8f, 0.5f), 0.2f);
    });

    /// <summary>
    /// Centres five columns and four rows on 0: cell (0, 0) lies at (-9.2, -6.9) and cell (4, 3) at
    /// (9.2, 6.9).
    /// </summary>
    private static Vector3 Place(int column, int row) => new((column - 2) * Cell, (row - 1.5f) * Cell, 0);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Odd rows move over by half a tile. Abs is needed because -3 % 2 is -1 in C#, which
            // would push those rows the other way. Adding 40 keeps the shade's remainder from
            // going negative; its smallest dividend is 16.
            for (var row = -3; row <= 3; row++)
                for (var i = -3; i <= 3; i++)
                    c.Block(HallClay.Butter.Lit((i * 5 + row * 3 + 40) % 5 * 0.025f - 0.1f), new((i + MathF.Abs(row % 2) * 0.5f) * 17, row * 8.5f, -4), new(16.6f, 8.1f, 5), 0.7f);
        });
        set.Put(Case, 0, 0, 0);
        set.Apart("ticket-on-the-figures", Ticket, 0, 0, 2.6f);
        set.Apart("poster-near", Poster, 0, 0, 0, roll: -2);
    }
}
