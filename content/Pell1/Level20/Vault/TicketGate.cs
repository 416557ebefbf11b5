/*
 * Asks for a ticket, lifts its bar and makes the door behind it open its eye. AtTicketGate wires
 * the close-up and its single drop step, which changes the close-up during the clip and the vault
 * after it. It is given the lids and the shut and open eye by Vault, and returns the hidden gate
 * so that the luggage hooks can reveal it. TicketGate models both states of the hand and the eye
 * as separate parts, because they are exchanged and not moved.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level20.VaultClay;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>It punches, it says thank you, and the door opens its eye.</summary>
    private ZoomShot AtTicketGate(Thing lids, Thing shut, Place open)
    {
        // The same gate as seen from the vault; the step swaps these two as well, so that both
        // views agree when the close-up closes.
        var (shutAfar, openAfar) = (vault.Part(VaultRoom.GateShut), vault.Part(VaultRoom.GateOpen).Hidden());
        var gate = ZoomShot(43, vault.Area("ticket gate", VaultRoom.GateAt).Hidden(), TicketGate.Ground);
        var punched = vault.Area("gate that has punched", VaultRoom.GateAt).Says(Line(62)).Hidden();
        var punch = StepsIn(30, gate);
        var (asleep, awake) = (gate.Part(TicketGate.EyeShut), gate.Part(TicketGate.EyeOpen).Hidden());
        var bar = gate.Framed("bar").Part(TicketGate.Bar);
        // The bar reaches 62 to the left of its hinge, so it has to turn about that end and not
        // about its middle.
        TurnsAbout(bar, TicketGate.Bar, TicketGate.Hinge);
        var (holds, waves) = (gate.Part(TicketGate.Holds), gate.Part(TicketGate.Waves).Hidden());
        // The hand changes at 0.9, the bar rises from 1 to 1.7, and the eye opens at 2.1, just
        // after its sound. The bar's 78 degrees leave it 12 short of upright, much as GateOpen
        // shows it from afar.
        punch.Drop(Ticket, TicketGate.Slot).Says(Line(61)).Sounds(VaultSounds.Punches)
            .Plays(3.4f, clip => clip.Hide(holds, 0.9f).Show(waves, 0.9f).At(0.9f, Sound(InterfaceSounds.BrassLatch).Play).Turn(bar, -78, 1, 1.7f, BrindleCove.Engine.Ease.InOutSine)
                .At(2, Sound(VaultSounds.EyeOpens).Play).Hide(asleep, 2.1f).Show(awake, 2.1f))
            .Hides(gate, shut, lids, shutAfar).Shows(open, openAfar, punched).ThenCloses(0.4f).Started.Says(Line(62));
        return gate;
    }
}

/// <summary>A brass hand says stop before the bar, and behind it the door pretends to sleep.</summary>
internal sealed class TicketGate() : VaultView(1180, 440, Centimetre, above: 2, far: 260)
{
    private const float Centimetre = 10.4f, PostX = 24, Foot = 78, DoorX = -52;

    private static readonly TicketGate View = new();
    public static Painting Ground { get; } = View.Background("ticket-gate");
    public static Painting EyeShut { get; } = View.Part("eye-behind-the-gate-shut");
    public static Painting EyeOpen { get; } = View.Part("eye-behind-the-gate-open");
    public static Painting Bar { get; } = View.Part("bar-of-the-gate");
    public static Painting Holds { get; } = View.Part("brass-hand-holds");
    public static Painting Waves { get; } = View.Part("brass-hand-waves");

    /// <summary>In pixels of the close-up.</summary>
    public static readonly SKRectI Slot = SKRectI.Create(700, 90, 420, 600);

    /// <summary>Where the bar turns.</summary>
    public static readonly SKPoint Hinge = new(CloseUp.Width / 2 + (PostX - 14) * Centimetre, CloseUp.Height / 2 + (Foot - 82) * Centimetre);

    protected override void Build(Set set)
    {
        // Frame, rings and both eyes share DoorX, the height -8 and the scale 0.56; they are one
        // door and have to be moved together.
        set.Put(Frame, DoorX, -8, -130, scale: 0.56f);
        for (var i = 0; i < Count; i++)
        {
            var ring = i;
            set.Put(Ring(ring), DoorX, -8, -128, 0, 0, ring * 67 - 60, 0.56f);
        }
        set.Apart("eye-behind-the-gate-shut", VaultClay.EyeShut, DoorX, -8, -122, scale: 0.56f);
        set.Apart("eye-behind-the-gate-open", VaultClay.EyeOpen, DoorX, -8, -122, scale: 0.56f);
        set.Shape(c =>
        {
            // Within the post 0 is its foot, so heights are negative from here on.
            using var post = c.At(PostX, Foot, 0);
            c.Block(Steel, new(0, -48, 0), new(34, 96, 30), 4);
            c.Block(Violet, new(0, -99, 0), new(39, 8, 35), 3);
            c.Block(Pearl, new(2, -64, 15.4f), new(25, 40, 2), 2);
            c.Block(Dusk, new(2, -75, 16.6f), new(18, 3, 2), 0.6f);
            c.Sign(Makings.Glaze(new(206, 78, 84)), "ticket", new(2, -62, 16.4f), 15, 0.8f);
            c.Ball(Gold, new(-14, -82, 16), new Vector3(4.6f, 4.6f, 2.4f));
        });
        // The bar's own 0 is its hinge. It is placed at PostX - 14 and Foot - 82, where the post
        // has its gold ball and from which Hinge is reckoned; all three have to agree, or the bar
        // swings loose of the post.
        set.Apart("bar-of-the-gate", new(c =>
        {
            c.Rod(Steel.Lit(0.3f), 2.3f, 2.3f, 0, new(0, 0, 0), new(-62, 0, 0));
            c.Block(Gold, new(-62, 0, 0), new(3, 9, 7), 1);
            // Three red bands, from -34 to -38, -43 to -47 and -52 to -56. They are 2.5 thick and
            // the rod 2.3, or they would vanish inside it.
            for (var i = 0; i < 3; i++)
                c.Rod(Makings.Glaze(new(206, 78, 84)), 2.5f, 2.5f, 0, new(-34 - i * 9, 0, 0), new(-38 - i * 9, 0, 0));
        }), PostX - 14, Foot - 82, 19);
        set.Apart("brass-hand-holds", new(c => WavingHand(c, post: 11)), PostX - 30, Foot - 78, 24, scale: 1.5f);
        // The same hand, 2 higher and rolled by 24 degrees, so that the exchange looks like a
        // wave.
        set.Apart("brass-hand-waves", new(c => WavingHand(c, post: 11)), PostX - 30, Foot - 80, 24, 0, 0, -24, 1.5f);
    }
}
