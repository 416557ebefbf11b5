using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>Three tokens, and it needn't ask for whom.</summary>
    private void AtTicketMachine()
    {
        var machine = ZoomShot(27, platform.Area(PlatformRoom.TicketMachine), TicketMachineNear.Ground);
        var pay = StepsIn(20, machine, inOrder: true);
        var slot = machine.Spot("slot", TicketMachineNear.Slot);
        var ticket = machine.Framed("tray", TicketMachineNear.Tray).Collectable(Ticket, TicketMachineNear.Ticket).Hidden();
        foreach (var (i, look) in TicketMachineNear.Lit.Index())
        {
            var dot = machine.Part(look).Hidden();
            platform.FromAfar(1153, 515, width: 504, dot);
            var step = pay.Drop(Token, slot).Says(i == 0 ? Line(32) : $"Pell_L20_Tokens_{i}").Sounds(PlatformSounds.TokenFalls);
            if (i < 2)
                step.Plays(0.9f, clip => clip.Appear(dot, 0.6f, 0.7f));
            else
                step.Plays(3, clip => clip.Appear(dot, 0.6f, 0.7f).At(1, Sound(PlatformSounds.Prints).Play).Show(ticket, 1).Shift(ticket, 0, 110, 0, 0).Shift(ticket, 0, 110, 0, 1).Shift(ticket, 0, 0, 1, 2.6f)).Completed.Says(Line(33));
        }
    }
}

/// <summary>A slot, a tray, and three dots of brass. It has been waiting for somebody.</summary>
internal sealed class TicketMachineNear() : PlatformNear(1396, 560, centimetre: 5.6f, above: 3)
{
    private const float Floor = 78;

    private static readonly TicketMachineNear View = new();
    public static Painting Ground { get; } = View.Background("ticket-machine-near");
    public static Painting[] Lit { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"brass-dot-is-lit-{i}"))];
    public static Painting Ticket { get; } = View.Part("ticket-in-the-tray");

    /// <summary>For tokens, and where tickets fall.</summary>
    public static readonly SKRectI Slot = SKRectI.Create(540, 350, 180, 120), Tray = new(500, 540, 760, 670);

    protected override void Build(Set set)
    {
        Tiles(set, 0, -22, 260, 176);
        set.Put(PlatformClay.TicketMachine, 0, Floor, 0);
        set.Put(PlatformClay.PaySign, -68, -30, -16, scale: 0.8f);
        for (var i = 0; i < 3; i++)
            set.Apart($"brass-dot-is-lit-{i}", new(c => c.Ball(new(new(255, 210, 110), Grain.None) { Glow = 0.8f }, default, new System.Numerics.Vector3(3.3f, 3.3f, 1.4f))), i * 12 - 12, Floor - 108, 18.4f);
        set.Apart("ticket-in-the-tray", PlatformFinds.Ticket, 0, Floor - 40.6f, 23, 0, -8, 0, 1.3f);
    }
}
