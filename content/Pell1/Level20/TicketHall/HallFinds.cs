using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void TicketHallItems()
    {
        Item(TicketPlate, HallFinds.TicketPlate);
        Item(Whistle, HallFinds.Whistle, turn: -14);
        Item(OilCan, Finds.OilCan);
        Item(StarScrewdriver, HallFinds.StarScrewdriver, turn: 40);
        Item(Token, HallFinds.Token);
        Item(PunchedTicket, FareBoard.Ticket, turn: -8);
    }
}

/// <summary>What is found in the ticket hall, the same in its room, from near, and in the bar.</summary>
internal static class HallFinds
{
    /// <summary>The other one hangs in the pump house.</summary>
    public static Sculpture TicketPlate { get; } = StationPlates.Of("ticket");

    /// <summary>Of a conductor: brass, on a red cord. A pea is in it.</summary>
    public static Sculpture Whistle { get; } = new(c =>
    {
        var brass = Brass.Lit(0.08f);
        using (c.At(0, -7, 0, 0, 90))
            c.Turned(brass, "M0 -3L5.4 -3L6 -2L6 2L5.4 3L0 3Z", 0.6f);
        c.Block(brass, new(7.6f, -11, 0), new(11, 4, 5.4f), 0.8f);
        c.Block(Dark, new(4.4f, -13.4f, 0), new(2.6f, 2, 4), 0.3f);
        c.Ring(brass.Lit(-0.2f), new(0, -7, 3), 3.6f, 0.5f);
        c.Ball(Cork, new(0.6f, -6.6f, 2.8f), 1.7f);
        c.Ring(brass, new(-6.6f, -9, 0), 1.7f, 0.5f);
        c.Bend(Cloth(new(206, 60, 52)), 0.7f, 0.7f, 0, AnimalParts.Flow(new(-7.4f, -9.6f, 0), new(-11, -16, 0.6f), new(-5, -23, 0), new(2, -26, 0), new(7, -22, 0.6f), new(1, -18, 1), new(-5, -14, 0.8f), new(-7.4f, -9.6f, 0.3f)));
    });

    /// <summary>A green grip, and a tip like a star. Its tip is at the foot.</summary>
    public static Sculpture StarScrewdriver { get; } = new(c =>
    {
        var (steel, grip) = (Steel.Of(new(186, 196, 206)), Glaze(new(70, 168, 96)));
        c.Rod(steel, 1, 1, 0, new(0, -20, 0), new(0, -4, 0));
        foreach (var turn in new[] { 0, 90 })
            using (c.At(0, 0, 0, turn))
                c.Cut(steel.Lit(0.14f), "M0 0L2.3 -2.6L2.3 -5.6L1 -7L-1 -7L-2.3 -5.6L-2.3 -2.6Z", 0.8f, 0.2f);
        c.Turned(grip, "M0 -18L2.2 -18.4L2.4 -21L3.6 -23L3.9 -31L3 -35L0 -36Z", 0.6f);
        c.Hoop(Brass, -18.8f, 2.2f, 0.5f);
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0, i * 60))
                c.Rod(grip.Lit(0.22f), 0.55f, 0.55f, 0, new(0, -24, 3.7f), new(0, -31, 3.8f));
    });

    /// <summary>Brass with an M, and it has been weighed more often than anybody.</summary>
    public static Sculpture Token { get; } = new(c =>
    {
        var brass = Brass.Lit(0.1f);
        using (c.At(0, -6, 0, 0, 90))
            c.Turned(brass, "M0 -0.7L5.6 -0.7L6 0L5.6 0.7L0 0.7Z", 0.3f);
        c.Ring(brass.Lit(0.16f), new(0, -6, 0.6f), 5.2f, 0.5f);
        c.Raise(brass.Lit(-0.55f), "M", new(0, -6, 0.7f), 6.4f, 0.5f);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            c.Ball(brass.Lit(-0.14f), new(sin * 4.3f, -6 + cos * 4.3f, 0.8f), 0.24f);
        }
    });
}
