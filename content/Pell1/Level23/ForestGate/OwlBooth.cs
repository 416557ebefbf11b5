/*
 * Handles the owl's window and the turnstile, from the guest card to the way onward. AtOwl lays
 * out what the owl answers and lets the card be taken from its sill; AtTurnstile takes that card,
 * turns the arms and reveals the ways to the platform. OwlNear and TurnstileNear sculpt the close
 * views, with whatever moves or disappears set apart from the background. A part is found by its
 * name, so the names in Build must match those of the paintings.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Set by AtOwl and null before it. It starts hidden, and the close shot with the card opens
    /// from it.
    /// </summary>
    private Thing owl = null!;

    /// <summary>It only looks at masks. A bare nose makes it shut its window.</summary>
    private void AtOwl()
    {
        gate.Part(ForestGateRoom.Owl);
        var shutter = gate.Part(ForestGateRoom.Shutter).Hidden();
        // Three areas share this rectangle: this one for a bare nose, one for a masked visitor,
        // and the owl itself. Which of them is visible decides the answer.
        var bareNose = unmasked.Area("owl, for later", 1340, 380, 180, 250).Says(Line(34)).Refuses("Pell_L23_OwlCoffee", Coffee).Refuses(Line(34));
        ShutsFor(bareNose, shutter);
        masked.Area("owl, done", 1340, 380, 180, 250).Says("Pell_L23_Owl_Done").Refuses("Pell_L23_OwlCoffee", Coffee);
        owl = gate.Area("owl", 1340, 380, 180, 250).Hidden();
        var card = ZoomShot(25, owl, OwlNear.Ground).Refuses("Pell_L23_OwlCoffee", Coffee).Collectable(GuestCard, OwlNear.Card);
        card.Taken.Says(Line(35));
    }

    /// <summary>Down it comes, and up again when the nose is out of sight.</summary>
    private void ShutsFor(Thing nose, Thing shutter)
    {
        var window = nose.Object.Add<Animator>();
        // The shutter starts 60 higher, falls within 0.16 seconds and knocks as it lands. It stays
        // down until 2.2, is up again at 2.5 and is hidden there, just before the clip ends at
        // 2.6.
        window.Clip("shuts", 2.6f).Show(shutter, 0).Shift(shutter, 0, 60, 0, 0).Shift(shutter, 0, 0, 0, 0.16f, Ease.InQuad).At(0.16f, Sound(GateSounds.Shutter).Play).Shift(shutter, 0, 60, 2.2f, 2.5f).Hide(shutter, 2.5f);
        nose.Clicked.Calls(window.Play, "shuts");
    }

    /// <summary>A card goes in, and three arms give way.</summary>
    private void AtTurnstile(Thing toPlatform, Thing backDoor)
    {
        var (arms, away) = (gate.Part(ForestGateRoom.Arms), gate.Part(ForestGateRoom.ArmsOpen).Hidden());
        var turnstile = ZoomShot(26, gate.Area("turnstile", 1530, 596, 190, 236), TurnstileNear.Ground);
        // Only the first position is visible at the start. ToList creates the parts here and once;
        // a lazy query would create them anew each time it is walked through.
        var arm = TurnstileNear.Arms.Select((turn, i) => i == 0 ? turnstile.Part(turn) : turnstile.Part(turn).Hidden()).ToList();
        var card = turnstile.Part(TurnstileNear.Card).Hidden();
        // The card slides up into the slot until 0.6 and fades until 0.8. Then the gear sounds and
        // the seven positions of the arms follow until 1.4, so the arms move only after the card
        // is gone.
        StepsIn(26, turnstile).Drop(GuestCard, TurnstileNear.Slot).Says(Line(36)).Sounds(InterfaceSounds.BrassLatch)
            .Plays(1.5f, clip => clip.Show(card).Shift(card, 0, -70, 0, 0).Shift(card, 0, 0, 0.1f, 0.6f).Vanish(card, 0.6f, 0.8f).At(0.8f, Sound(HouseSounds.GearTurns).Play).Frames(arm, 0.8f, 1.4f))
            .Hides(turnstile, arms).Shows(toPlatform, backDoor, away).ThenCloses();
    }
}

/// <summary>A tin owl, a stamp, and no questions.</summary>
internal sealed class OwlNear() : GateView(1420, 500, centimetre: 9.4f, above: 4, far: 200)
{
    private static readonly OwlNear View = new();
    public static Painting Ground { get; } = View.Background("owl-near");
    public static Painting Card { get; } = View.Part("guest-card-on-the-sill");

    protected override void Build(Set set)
    {
        // The height of the sill's upper face, with y growing downwards: the slab is 6 thick
        // around sill + 3. Whatever stands on it is placed at this value.
        const float sill = 28;
        set.Shape(c =>
        {
            var plank = ForestGateClay.Plank with { Carved = 1 };
            for (var i = -4; i < 4; i++)
                c.NearBlock(plank.Lit((i + 8) * 5 % 3 * 0.07f - 0.08f), new((i + 0.5f) * 19, 0, -24), new(18.6f, 104, 6), 1.4f);
            using (c.At(0, -4, -20, nod: 90))
                c.Turned(Makings.Dark.Lit(0.08f), "M0 2L34 2L34 -2.4L0 -2.4Z", 0.6f);
            c.Ring(Makings.Brass, new(0, -4, -17), 35, 3.6f);
            c.NearBlock(ForestGateClay.Oak.Lit(0.1f) with { Carved = 1 }, new(0, sill + 3, -2), new(112, 6, 36), 1.4f);
            foreach (var side in AnimalParts.Sides)
                c.Bend(Makings.Brass, 1.6f, 1.6f, 0, new(side * 44, sill + 5, -18), new(side * 44, sill + 14, -18), new(side * 44, sill + 6, 6));
        });
        set.Put(ForestGateClay.TinOwl, 2, sill, -12, 4, scale: 1.2f);
        set.Put(Finds.RubberStamp, 30, sill, 4, -20, scale: 0.9f);
        set.Put(ForestGateClay.Lantern(1, glow: 0.16f), -50, -52, -8, scale: 0.9f);
        set.Put(ForestGateClay.Lantern(3, glow: 0.16f), 51, -50, -8, scale: 0.9f);
        set.Shape(c =>
        {
            // Each card lies 1 higher than the last and is 0.9 thick, so they don't cut into each
            // other. Each is turned 7 degrees further, up to 35.
            for (var i = 0; i < 6; i++)         // all who are inside already
                using (c.At(-38 + i % 2 * 0.8f, sill - 0.6f - i, 0, i * 7, -90))
                    c.Block(ForestGateClay.Card.Lit(i % 2 * 0.05f), default, new(20, 14, 0.9f), 0.3f);
        });
        // Set apart, so that the sill is painted without it and looks empty once the card is
        // taken.
        set.Apart("guest-card-on-the-sill", ForestGateClay.GuestCard, -13, sill, 15, 8, -12, scale: 0.9f);
    }
}

/// <summary>Three arms of brass, and a mouth for cards.</summary>
internal sealed class TurnstileNear() : GateView(1190, 620, centimetre: 8.4f, above: 8, far: 220, nearer: 1.7f)
{
    private const float Soil = 70;

    /// <summary>
    /// Seven positions, 20 degrees apart. It has to stay above Arms, whose initialiser walks
    /// through it and would find null otherwise.
    /// </summary>
    private static readonly int[] Turns = [0, 20, 40, 60, 80, 100, 120];

    private static readonly TurnstileNear View = new();
    public static Painting Ground { get; } = View.Background("turnstile-near");
    public static IReadOnlyList<Painting> Arms { get; } = [.. Turns.Select(turn => View.Part($"turnstile-arms-{turn}"))];
    public static Painting Card { get; } = View.Part("card-in-the-slot");
    public static Painting Slot { get; } = View.Detail("slot-for-cards");

    protected override void Build(Set set)
    {
        set.Put(ForestGateClay.TurnstilePost, 14, Soil, 0, -10);
        // Gives the painted slot a name, so that AtTurnstile can use its outline as the place to
        // drop the card.
        set.Named("slot-for-cards", new(c => c.Block(Makings.Dark, default, new(17, 3.4f, 2), 0.4f)), 11, Soil - 66, 14.6f, -10);
        set.Put(ForestGateClay.NoseSign, 62, Soil + 60, -40, -10);
        set.Apart("card-in-the-slot", ForestGateClay.GuestCard, 11, Soil - 64, 17, -10, scale: 0.62f);
        // Same place and turn as the post, so the arms stay on it from one position to the next.
        foreach (var turn in Turns)
            set.Apart($"turnstile-arms-{turn}", ForestGateClay.TurnstileAt(turn), 14, Soil, 0, -10);
    }
}
