using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtTicketMachine()
    {
        var machine = ZoomShot(16, garage.Area("ticket machine", 892, 322, 106, 180), TicketMachine.Ground);
        var steps = StepsIn(13, machine, inOrder: true);
        var spindle = machine.Part(TicketMachine.Spindle);
        var roll = machine.Part(TicketMachine.Roll).Hidden();
        var jam = machine.Part(TicketMachine.Jam);
        machine.Part(TicketMachine.Button);
        var waits = machine.Over(TicketMachine.Button).Says(Line(20));
        var button = machine.Over(TicketMachine.Button).Hidden();
        var ticket = machine.Collectable(Ticket, TicketMachine.Ticket).Hidden();
        ticket.Taken.Says(Line(21));
        steps.Drop(Tweezers, TicketMachine.Jam).Says(Line(19)).Sounds(HouseSounds.Paper)
            .Plays(0.7f, clip => clip.Vanish(jam, 0.2f));
        steps.Drop(Roll, TicketMachine.Spindle).Says(Line(20)).SaysFirst(Line(19)).Sounds(HouseSounds.LockNotch)
            .Plays(0.6f, clip => clip.Vanish(spindle, 0.2f).Appear(roll)).Hides(waits).Shows(button);
        steps.Click(button).Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.9f, clip => clip.At(0.2f, Sound(HouseSounds.Paper).Play).Appear(ticket, 0.3f)).Hides(button);
    }
}

/// <summary>The ticket machine from the old waiting room. An old ticket is stuck in it, and its paper is used up.</summary>
internal sealed class TicketMachine() : CloseUp(SurgeryLight.Garage)
{
    private static readonly SKPoint Drum = new(630, 260), Button_ = new(630, 740);

    private static readonly TicketMachine View = new();
    public static Painting Ground { get; } = View.Background("ticket-machine");
    public static Painting Jam { get; } = View.Part("ticket-machine-jam");
    public static Painting Spindle { get; } = View.Part("ticket-machine-spindle");
    public static Painting Roll { get; } = View.Part("ticket-machine-roll");
    public static Painting Button { get; } = View.Part("ticket-machine-button");
    public static Painting Ticket { get; } = View.Part("ticket-machine-ticket");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.Cream, depth: 0.4f);
            p.Blocks(new SKRect(0, 560, Width, Height), SurgeryMaterials.Mint, 170, 170, 7, 0, 0.06f, 8);
            p.Form(new SKRect(-20, 528, 1280, 566), SurgeryMaterials.PinkEnamel, 8);
            using (var body = Paths.Mirrored("M0 -440C220 -440 290 -330 290 -190L290 400L0 400Z", 630, 460))
                p.Form(body, SurgeryMaterials.PinkEnamel, 10, 30, upright: true);
            using (var rim = Paths.Circle(Drum.X, Drum.Y, 206))
                p.Form(rim, SurgeryMaterials.Chrome, 8, 8);
            using (var window = Paths.Circle(Drum.X, Drum.Y, 166))
            {
                p.Blend(window, new SKPoint(480, 120), new SKPoint(780, 420), new(74, 80, 112), new(38, 40, 68));
                p.Hollow(window, 36);
            }
            p.Plate(new SKRect(420, 520, 840, 640), SurgeryMaterials.Chrome, 26, 7);
            p.Fill(new SKRect(470, 562, 790, 598), Tone.Shade, 8);
            using (var socket = Paths.Circle(Button_.X, Button_.Y, 66))
                p.Form(socket, SurgeryMaterials.Chrome, 6, 6);
            using (var well = Paths.Circle(Button_.X, Button_.Y, 50))
                p.Fill(well, Tone.Shade.Lit(0.1f));
        });
        s.Apart("ticket-machine-jam", p =>
        {
            p.Form("M530 576L572 560L610 582L650 556L700 580L726 568L720 596L536 598Z", Tickets.Paper.Lit(-0.12f), 3, 2);
            foreach (var x in new[] { 574f, 612, 652 })
                p.Line(x, 566, x + 12, 594, new SKColor(150, 80, 96).Fade(0.6f), 4);
        });
        s.Apart("ticket-machine-spindle", p =>
        {
            using (var core = Paths.Circle(Drum.X, Drum.Y, 46))
                p.Form(core, Material.Steel.Lit(0.1f), 5, 8);
            p.Nut(Drum.X, Drum.Y, 22, Material.Brass);
        });
        s.Apart("ticket-machine-roll", p =>
        {
            using (var roll = Paths.Circle(Drum.X, Drum.Y, 140))
                p.Form(roll, Tickets.Paper, 6, 10);
            for (var i = 1; i < 6; i++)
                using (var layer = Paths.Circle(Drum.X, Drum.Y, 140 - i * 16))
                    p.Line(layer, new SKColor(190, 110, 124).Fade(0.5f), 3);
            using (var core = Paths.Circle(Drum.X, Drum.Y, 40))
                p.Form(core, Material.Steel, 4, 3);
        });
        s.Apart("ticket-machine-button", p =>
        {
            p.Ball(Button_.X, Button_.Y, 47, SurgeryMaterials.MintEnamel.Lit(0.1f));
            p.Engrave("game-icons:ticket", Button_.X, Button_.Y, 52, SurgeryMaterials.Cream.Color, depth: 0);
        });
        s.Apart("ticket-machine-ticket", p => p.Put(Items.Ticket with { Turn = 4 }, 630, 740, 180, Footing.Hanging));
    }
}
