/*
 * Runs the ticket machine as three steps in a fixed order: tweezers pull out the jammed paper, a
 * new roll goes on the spindle, and the button then gives the ticket. AtTicketMachine changes
 * hotspots and parts as the steps are done. TicketMachine models the close-up, with each thing
 * that changes set apart from the background, and InRoom is the whole machine for the garage.
 * Body, Fittings and Axle are shared, so that the views and the loose parts fit each other.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtTicketMachine()
    {
        var machine = ZoomShot(16, garage.Area("ticket machine", 892, 322, 106, 180), TicketMachine.Ground);
        machine.Area("stethoscope", 983, 115, 192, 372).Says("Pell_L2_Stethoscope");
        // inOrder makes the steps wait for one another, so the roll cannot go in while the old
        // ticket is stuck.
        var steps = StepsIn(13, machine, inOrder: true);
        var spindle = machine.Part(TicketMachine.Spindle);
        var roll = machine.Part(TicketMachine.Roll).Hidden();
        // The garage gets the same roll, so it has to exist by now. The frame runs from x = 831 to
        // 1055 and so encloses the hotspot of the machine, 892 to 998.
        garage.FromAfar(831, 334, width: 224, roll);
        var jam = machine.Part(TicketMachine.Jam);
        // Only the picture is wanted here. What a click on it does is left to the two hotspots
        // laid over it next.
        machine.Part(TicketMachine.Button);
        // Shares its place with the hidden button below: this one only talks, until the roll is in
        // and the second step swaps the two.
        var waits = machine.Over(TicketMachine.Button).Says(Line(20));
        var button = machine.Over(TicketMachine.Button).Hidden();
        var ticket = machine.Collectable(Ticket, TicketMachine.Ticket).Hidden();
        ticket.Taken.Says(Line(21));
        steps.Drop(Tweezers, TicketMachine.Jam).Says(Line(19)).Sounds(HouseSounds.Paper)
            .Plays(0.7f, clip => clip.Vanish(jam, 0.2f));
        steps.Drop(Roll, TicketMachine.Spindle).Says(Line(20)).SaysFirst(Line(19)).Sounds(HouseSounds.LockNotch)
            .Plays(0.6f, clip => clip.Vanish(spindle, 0.2f).Appear(roll)).Hides(waits).Shows(button);
        // The button hides its own hotspot, so the machine gives one ticket. The paper is heard at
        // 0.2, inside the clip, when the latch has already sounded.
        steps.Click(button).Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.9f, clip => clip.At(0.2f, Sound(HouseSounds.Paper).Play).Appear(ticket, 0.3f)).Hides(button);
    }
}

/// <summary>The ticket machine from the old waiting room. An old ticket is stuck in it, and its paper is used up.</summary>
internal sealed class TicketMachine() : SmallSet(SurgeryLight.Garage, centimetre: 14.6f, above: 5, far: 120)
{
    private static readonly Material Paper = Tickets.Paper.Lit(-0.1f);

    private static readonly TicketMachine View = new();
    public static Painting Ground { get; } = View.Background("ticket-machine");
    public static Painting Jam { get; } = View.Part("ticket-machine-jam");
    public static Painting Spindle { get; } = View.Part("ticket-machine-spindle");
    public static Painting Roll { get; } = View.Part("ticket-machine-roll");
    public static Painting Button { get; } = View.Part("ticket-machine-button");
    public static Painting Ticket { get; } = View.Part("ticket-machine-ticket");

    /// <summary>As it hangs in the garage.</summary>
    public static Sculpture InRoom { get; } = new(c =>
    {
        Body(c);
        Fittings(c);
        // The button, which Fittings leaves out because the close-up has it as a loose part. Keep
        // its place and size equal to those in Build.
        c.Ball(SurgeryMaterials.MintEnamel.Lit(-0.04f), new(0, 20.6f, 7.6f), new Vector3(3.6f, 3.6f, 2));
    });

    protected override void Build(Set set)
    {
        set.TiledWall(8, 48, -14, 140, 12);
        set.Shape(Body);
        set.Shape(Fittings);
        set.Shape(c => c.Rod(SurgeryMaterials.Chrome, 0.9f, 0.9f, 0, new(33, -19, -13), new(33, -19, -8), new(33, -20.6f, -7)));
        set.Put(Finds.Stethoscope, 33, 4, -9, 8, scale: 0.95f);
        set.Put(new(c =>
        {
            c.Block(SurgeryMaterials.Chrome, new(0, -9, -1), new(19, 19, 2), 2);
            c.Block(Makings.Glaze(new(70, 96, 132)), new(0, -9, 0), new(15.6f, 15.6f, 1.4f), 1);
        }), -33, -8, -11);
        set.Apart("ticket-machine-jam", new(c =>
        {
            // Six scraps, tilted by plain arithmetic instead of chance, so the crumple is the same
            // each time. For i = 1 the angles are 47 % 60 - 30 = 17, 31 - 25 = 6 and 53 - 40 = 13.
            for (var i = 0; i < 6; i++)
                using (c.At(-6 + i * 2.3f, 0.3f - i % 2 * 0.9f, 0.4f + i % 3 * 0.5f, i * 47 % 60 - 30,
                    i * 31 % 50 - 25, i * 53 % 80 - 40))
                    c.Block(Paper.Lit(i % 2 * -0.1f), default, new(3.8f, 2.6f, 0.5f), 0.2f);
        }), 0, 8.6f, 8.4f);
        set.Apart("ticket-machine-spindle", new(Axle), 0, -11, 2);
        set.Apart("ticket-machine-roll", new(c =>
        {
            // The roll is turned around an upright axis, so it is tipped by 90 to show its flat
            // side. Its profile runs from radius 3, the hole for the axle, to 9.6, which stays
            // inside the round window of 11.4 that Body cuts.
            using (c.At(0, 0, 0, nod: 90))
            {
                c.Turned(Tickets.Edge, "M3 0L9.6 0L9.6 -6L3 -6Z", 0.3f);
                // Five hoops, at radius 4.2 to 9, stand for the layers of wound paper.
                for (var i = 0; i < 5; i++)
                    c.Hoop(Tickets.Paper.Lit(-0.3f), -6.3f, 4.2f + i * 1.2f, 0.24f);
            }
            // The picture of the bare spindle vanishes when the roll appears, so the roll has to
            // bring its own axle.
            using (c.At(0, 0, 2))
                Axle(c);
        }), 0, -11, 1);
        set.Apart("ticket-machine-button", new(c =>
        {
            c.Ball(SurgeryMaterials.MintEnamel.Lit(-0.04f), default, new Vector3(3.6f, 3.6f, 2));
            c.Cut(Makings.White, "M-1.9 -1.2L1.9 -1.2L1.9 -0.4L1.4 0L1.9 0.4L1.9 1.2L-1.9 1.2L-1.9 0.4L-1.4 0L-1.9 -0.4Z",
                4.4f, 0.1f);
        }), 0, 20.6f, 7.6f);
    }

    private static void Axle(Clay c)
    {
        c.Rod(Material.Steel, 2.2f, 2.2f, 0, new(0, 0, -1), new(0, 0, 5));
        using (c.At(0, 0, 5, scale: 0.8f))
            c.Cut(Material.Brass, Makings.Hexagon, 2, 0.2f);
    }

    /// <summary>
    /// The case with its round window. The cut is centred at y = -11, as are the chrome ring in
    /// Fittings, the spindle and the roll; move one and the others must follow.
    /// </summary>
    private static void Body(Clay c)
    {
        c.Cut(SurgeryMaterials.PinkEnamel.Lit(-0.1f), "M-20 36L-20 -11C-20 -24 -11 -30 0 -30C11 -30 20 -24 20 -11L20 36Z",
            14, 3.4f);
        c.Ball(Makings.Glaze(new(46, 46, 76)), new(0, -11, 7), new Vector3(11.4f, 11.4f, 8), cut: true);
    }

    private static void Fittings(Clay c)
    {
        c.Ring(SurgeryMaterials.Chrome, new(0, -11, 7), 12.4f, 1.5f);
        c.Block(SurgeryMaterials.Chrome.Lit(-0.05f), new(0, 9, 7), new(28, 8, 2), 1.8f);
        c.Block(Makings.Dark, new(0, 9, 7.8f), new(22, 2.6f, 1), 0.6f);
        using (c.At(0, 20.6f, 7, nod: 90))
            c.Turned(SurgeryMaterials.Chrome, "M0 0L4.8 0L4.8 -1L4 -1.6L3.6 -0.6L0 -0.6Z", 0.2f);
        foreach (var (x, y) in new[] { (-15.6f, 3f), (15.6f, 3), (-15.6f, 26), (15.6f, 26) })
            c.Screw(new(x, y, 7), 0.9f);
    }

    /// <summary>
    /// The ticket is a flat figure and not a model, so it is painted here, placed in the
    /// coordinates of the picture and not of the set.
    /// </summary>
    protected override void Air(Scenery s) =>
        s.Apart("ticket-machine-ticket", p => p.Put(Items.Ticket with { Turn = 4 }, 630, 742, 180, Footing.Hanging));
}
