/*
 * Lets the player punch a time card to open the tool locker, and builds the clock's close-up.
 * AtTimeClock runs two steps in order: the dropped card appears and the bell rings, then the
 * locker opens by itself and shows the spanner. The moving things are separate parts of the
 * TimeClock set, so each step only has to show or hide them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtTimeClock(Place inside, Thing lockerInRoom)
    {
        var clock = ZoomShot(6, inside.Area("time clock", 585, 270, 210, 520), TimeClock.Ground);
        var punch = StepsIn(5, clock);
        // Spanner, card and open door all start hidden, and the steps below bring them out.
        var spanner = clock.Collectable(Spanner, TimeClock.Spanner).Hidden();
        var card = clock.Part(TimeClock.Card).Hidden();
        var swung = clock.Part(TimeClock.OpenDoor).Hidden();
        clock.Area("lever", 765, 250, 90, 170).Sounds(HouseSounds.ShipBell).Says("Pell_L3_Lever");
        // The touch area comes from the painted detail and not from numbers, so it goes with the
        // cards if they are moved in Build.
        clock.Area(TimeClock.Cards).Says("Pell_L3_Cards");
        clock.Area("keys", 20, 182, 196, 304).Says("Pell_L3_Keys");
        var locker = clock.Part(TimeClock.Door);
        // The card is in by 0.3 and the bell follows at 0.5, so it rings as an answer to the
        // punch.
        punch.Drop(TimeCard, SKRectI.Create(250, 60, 550, 420)).Says(Line(15)).Sounds(HouseSounds.LockNotch)
            .Plays(1, clip => clip.Appear(card, until: 0.3f).At(0.5f, Sound(HouseSounds.ShipBell).Play))
            .ThenNext().Started.Calls(script.PlayAnimationCard);
        // The shut door fades while the open one appears, both until 0.2. The door in the passage
        // is hidden too, so that the room agrees with the close-up.
        punch.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(0.7f, clip => clip.Show(spanner).Vanish(locker, until: 0.2f).Appear(swung, until: 0.2f))
            .Hides(lockerInRoom).Completed.Says(Line(16));
    }
}

/// <summary>The time clock: who punches in may open the tool locker below. Beside it hang the cards of two who live
/// here.</summary>
internal sealed class TimeClock() : SmallSet(QuayLight.Passage, centimetre: 12.6f, above: 4, far: 170)
{
    private static readonly TimeClock View = new();
    public static Painting Ground { get; } = View.Background("time-clock");
    public static Painting Cards { get; } = View.Detail("time-clock-others");
    public static Painting Spanner { get; } = View.Part("time-clock-spanner");
    public static Painting Card { get; } = View.Part("time-clock-card");
    public static Painting Door { get; } = View.Part("time-clock-door");
    public static Painting OpenDoor { get; } = View.Part("time-clock-door-open");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(168, 162, 128)));

    protected override void Build(Set set)
    {
        set.Shape(c => QuaySets.Wainscot(c, 10));
        set.Put(OfficeMachines.TimeClock.Body, -9, 34, 0);
        set.Put(OfficeMachines.TimeClockSlot, -9, 34, 0);
        set.Named("time-clock-others", new(c =>
        {
            c.Block(QuaySets.Green.Lit(0.2f), new(0, 0, 0), new(14, 42, 3), 0.8f);
            // Two cards, at -6 and 13, tilted by -2 and 2 degrees, each with a brass strip across
            // it.
            for (var i = 0; i < 2; i++)
                using (c.At(0, 2 + i * 19 - 8, 1.4f, 0, 0, i * 4 - 2))
                {
                    c.Put(QuayThings.TimeCard);
                    c.Block(Material.Brass, new(0, -1.6f, 1), new(11, 4, 1), 0.4f);
                }
        }), 31, -6, 2);
        set.Shape(c => c.Bend(Material.Brass, 0.9f, 0.7f, 0, new(-40, -16, 0), new(-40, -15, 4), new(-40, -17, 5.4f)));
        set.Put(Finds.KeyRing, -40, 3, 4, scale: 1.3f);
        set.Apart("time-clock-spanner", new(c =>
        {
            using (c.At(-5.8f, 18, 0, roll: 0, scale: 0.78f))
                c.Put(Finds.Spanner);
        }), -9, 12, 2);
        // The card is cut at -8, so that it seems to stick in the clock.
        set.Apart("time-clock-card", new(c =>
        {
            c.Put(QuayThings.TimeCard);
            c.CutBelow(-8);
        }), -9, 9.6f, 12, 0, 0, 2);
        // Shut and open door share the place of the clock's body and slot. All four must move
        // together, or the door no longer meets its frame.
        set.Apart("time-clock-door", OfficeMachines.TimeClock.Shut, -9, 34, 0);
        set.Apart("time-clock-door-open", OfficeMachines.TimeClock.Open, -9, 34, 0);
    }
}
