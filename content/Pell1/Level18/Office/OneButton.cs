/*
 * Sells the ticket at the machine, and paints the machine from near. AtTicketMachine wires the
 * shot: coins dropped on the slot light the button, and a click on the lit button brings out the
 * ticket, which can then be collected. OneButton builds the set behind it and hands out its
 * paintings; the names given in Build must be the same as those its static properties ask for.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>It sells one thing: tomorrow.</summary>
    private void AtTicketMachine()
    {
        var machine = ZoomShot(7, office.Area("ticket machine", 780, 545, 128, 266), OneButton.Ground);
        var buy = StepsIn(4, machine);
        // Covers the place of the button while it is dark. The coins hide it, since the lit button
        // appears on the same area.
        var early = machine.Area("button without coins", OneButton.Lit.Area).Says(Line(10));
        var lit = machine.Part(OneButton.Lit).Hidden();
        var ticket = machine.Collectable(Ticket, OneButton.Ticket).Hidden();
        // Purse and card are refused with a text of their own; only the money starts the clip that
        // shows the button.
        buy.Drop(Money, OneButton.Slot.Area).Says(Line(10)).Refuses("Pell_L18_Jingle", Purse).Refuses("Pell_L18_NoCards", Card).Sounds(ZooSounds.Coins).Plays(0.9f, clip => clip.Appear(lit, 0.6f, 0.8f)).Hides(early);
        // The ticket is first moved 46 aside in y, in no time, and only then appears and slides
        // back to 0, its painted place. In another order it would be seen to jump.
        buy.Click(lit).Sounds(ZooSounds.PrintsTicket).Plays(1.2f, clip => clip.Shift(ticket, 0, 46, 0, 0).Appear(ticket, 0.1f, 0.3f).Shift(ticket, 0, 0, 0.3f, 1)).Hides(lit).Started.Says(Line(11));
    }
}

/// <summary>A slot for coins, and one button: a rising sun.</summary>
internal sealed class OneButton() : OfficeView(860, 610, centimetre: 7.3f, above: 2, far: 300)
{
    private static readonly OneButton View = new();
    public static Painting Ground { get; } = View.Background("one-button");
    public static Painting Slot { get; } = View.Detail("coin-slot-of-the-machine");
    public static Painting Lit { get; } = View.Part("button-for-tomorrow");
    public static Painting Ticket { get; } = View.Part("ticket-for-tomorrow");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Seventeen boards, 15 apart and 14.8 wide: the slits between them are 0.2, and the
            // wall reaches from -127.5 to 127.5.
            for (var i = -8; i <= 8; i++)
                c.Block(i % 2 == 0 ? OfficeClay.Turquoise : OfficeClay.Turquoise.Lit(-0.14f), new(i * 15, 0, -18), new(14.8f, 240, 8), 1.6f);
        });
        set.Put(OfficeClay.TicketMachine, 0, 6, 0);
        set.Named("coin-slot-of-the-machine", new(c => c.Ball(Material.Brass, default, 0.6f)), -13, 20, 14);
        set.Shape(c =>        // who may go in: all who can sit still
        {
            c.Block(OfficeFinds.Sheet, new(58, -12, -13), new(36, 60, 1.2f), 0.6f);
            foreach (var (i, who) in new[] { ZooFaces.Penguin, ZooFaces.Flamingo, ZooFaces.Lion }.Index())
                using (c.At(50, -22 + i * 18, -12, scale: 0.6f))
                    c.Put(who);
            for (var i = 0; i < 3; i++)
                c.RisingSun(OfficeClay.Coral, new(66, -26 + i * 18, -12), 2.6f);
            c.Ball(Makings.Glaze(Makings.Red), new(58, -39, -12), 1.4f);
        });
        set.Shape(c =>        // plans of the zoo: take one
        {
            c.Block(OfficeClay.Bars, new(-60, 2, -12), new(34, 56, 3), 1.2f);
            foreach (var (i, paint) in new[] { OfficeClay.Coral, OfficeFinds.Sunny, OfficeFinds.Jaw }.Index())
            {
                // The placement lasts for one round of the loop, so sheets and bar share the
                // origin of their row. Sheet 2 lies foremost and alone takes the colour.
                using var row = c.At(-60, i * 18 - 14, -8);
                for (var sheet = 0; sheet < 3; sheet++)
                    c.Block(sheet == 2 ? paint : OfficeFinds.Sheet, new(sheet * 1.4f - 1.4f, -2 + sheet, sheet * 1.3f), new(24, 15, 0.8f), 0.3f);
                c.Rod(OfficeClay.Bars.Lit(0.2f), 0.8f, 0.8f, 0, new(-15, 3, 4), new(15, 3, 4));
            }
        });
        set.Apart("button-for-tomorrow", new(c =>
        {
            OfficeClay.Button(c, OfficeClay.Burning);
        }), 12, 8, 13);
        set.Apart("ticket-for-tomorrow", OfficeFinds.Ticket, 0, 52, 19, 0, -12, 0, 1.5f);
    }
}
