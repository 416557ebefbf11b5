/*
 * Turns a ticket into a puzzle and a puzzle panel into a way out to the square. In AtTurnstile the
 * ticket's clip swaps the shut lamp panel for the open one, which carries the sun puzzle.
 * FalseSunrise returns the automatic step that lights the office, and AtTurnstile lets that step
 * trade the turnstile for the way to the square. TurnstileView models the close-up whose parts
 * these steps show and hide. Both office and square must be set before AtTurnstile runs.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private Puzzle sun = null!;

    /// <summary>It opens at sunrise, and looks up to see whether there is one. So she makes it.</summary>
    private void AtTurnstile()
    {
        // Kept in a local because the sunrise has to hide it; otherwise the sun would still be
        // spoken of as before.
        var dark = office.Area("sun of lamps", 1150, 96, 410, 330).Says(Line(15));
        var turnstile = ZoomShot(9, office.Area("turnstile, shut", 1196, 541, 326, 336), TurnstileView.Ground);
        var enter = StepsIn(7, turnstile);
        turnstile.Area(TurnstileView.Eye).Says("Pell_L18_Eye");
        var waits = turnstile.Part(TurnstileView.Waits).Hidden();
        var ticket = turnstile.Part(TurnstileView.Ticket).Hidden();
        var shut = turnstile.Part(TurnstileView.PanelShut).Says("Pell_L18_Panel");
        var panel = turnstile.Part(TurnstileView.Panel).Hidden();
        // Shut and open panel get the same spot and width in the office, so the swap looks in
        // place from there too.
        office.FromAfar(1357, 646, 150, shut, panel);
        // The ticket is gone at 1, when the waiting sign starts to appear. The panels change over
        // at the same moment, 1.4, so there is neither a gap nor a double picture.
        enter.Drop(Ticket, TurnstileView.Ticket).Says(Line(12)).Sounds(ZooSounds.PrintsTicket)
            .Plays(1.8f, clip => clip.Appear(ticket, 0, 0.2f).Shift(ticket, 0, 56, 0.3f, 1).Vanish(ticket, 0.8f, 1).Appear(waits, 1, 1.2f).Hide(shut, 1.4f).Show(panel, 1.4f)).Completed.Says(Line(13));
        sun = Puzzle(1, panel, TurnstileView.Ground, new SunBoard()).Tips("Pell_L18_Hint_Sun", "Pell_L18_Hint_Sun_2").Allows(20);
        sun.Says(sun.Manager.OnPuzzleOpened, "Pell_L18_Hint_Sun");
        // Hangs on Solved, so it runs on an ordinary solution too, whatever its name suggests.
        sun.Solved.Calls(script.Puzzle1Skip);
        // 902 and 332 are measured in the turnstile's picture, but this place hangs on the panel.
        // Taking away the panel's corner makes them relative to it: with a corner at 800, 902
        // would become 102.
        new Place(this, panel.Object, turnstile).FromAfar(902 - TurnstileView.Panel.Place.X, 332 - TurnstileView.Panel.Place.Y, 291, sun);

        var toSquare = office.Way("turnstile", square, 1256, 541, 200, 336).Hidden();
        // The new way, 1256 to 1456, lies inside the turnstile's area, 1196 to 1522, so the
        // turnstile has to go when the way appears.
        FalseSunrise().Hides(turnstile, dark).Shows(toSquare).Completed.Says(Line(14));
    }

    /// <summary>Ring by ring the sun comes on, and the day with it. A cock falls for it, then everybody; then somebody notices.</summary>
    private Step FalseSunrise()
    {
        // ToList matters: the rings are walked twice, below and in the clip, and a lazy query
        // would ask the office for new parts the second time.
        var rings = TicketOffice.SunLit.Select(ring => office.Part(ring).Hidden()).ToList();
        var morning = office.Part(TicketOffice.Sunrise).Hidden();
        // These pictures lie over the office and would catch touches meant for what is beneath.
        // Append leaves the list itself alone, so the morning does not count as a ring in the
        // clip.
        foreach (var picture in rings.Append(morning))
            picture.Object.Get<Engine.Image>()!.TakesHits = false;
        return StepsOn(8, office.Group("sunrise")).Automatic().Plays(10.5f, clip =>
        {
            // Ring 0 appears from 0.6 to 0.75, ring 1 from 1.15 to 1.3. A fourth ring is done at
            // 2.4, before the morning starts at 2.7; a fifth would begin at 2.8 and overlap it.
            foreach (var (i, ring) in rings.Index())
                clip.At(0.6f + i * 0.55f, Sound(ZooSounds.BulbOn).Play).Appear(ring, 0.6f + i * 0.55f, 0.75f + i * 0.55f);
            // The last sound starts at 9.9, so the length of 10.5 must grow if anything is added
            // after it.
            clip.Appear(morning, 2.7f, 4.6f).At(4.2f, Sound(ZooSounds.Cock).Play).At(6.4f, Sound(ZooSounds.Elephant).Play).At(6.9f, Sound(ZooSounds.SeaLion).Play)
                .At(7.3f, Sound(ZooSounds.Cock).Play).At(7.9f, Sound(ZooSounds.Elephant).Play).At(9.9f, Sound(ZooSounds.Quack).Play);
        });
    }
}

/// <summary>A slot for tickets, a display, and a round eye that looks up.</summary>
internal sealed class TurnstileView() : OfficeView(1350, 700, centimetre: 13, above: 4, far: 200)
{
    private static readonly TurnstileView View = new();
    public static Painting Ground { get; } = View.Background("turnstile-near");
    /// <summary>
    /// A Detail is matched by Named in Build, a Part by Apart. AtTurnstile uses the eye as a touch
    /// area, while the parts are shown and hidden.
    /// </summary>
    public static Painting Eye { get; } = View.Detail("eye-of-the-turnstile");
    public static Painting Ticket { get; } = View.Part("ticket-in-the-turnstile");
    public static Painting Waits { get; } = View.Part("turnstile-waits-for-the-sun");
    public static Painting PanelShut { get; } = View.Part("lamp-panel-shut");
    public static Painting Panel { get; } = View.Part("lamp-panel");

    protected override void Build(Set set)
    {
        set.Shape(c =>        // a pillar of the arch
        {
            c.Block(OfficeClay.Ivory, new(32, 0, -16), new(30, 120, 20), 3);
            c.Block(OfficeClay.Coral, new(32, -27, -6), new(31, 5, 3), 1.4f);
            c.Block(OfficeClay.Coral, new(32, 29, -6), new(31, 5, 3), 1.4f);
        });
        set.Shape(c =>
        {
            c.Block(OfficeClay.Coral, new(-14, 30, 0), new(36, 70, 22), 6);
            c.Block(Brass, new(-14, -6, 0), new(39, 4, 25), 1.6f);
            // Each layer must stand further out than the one behind: the body ends at 11, this
            // block at 10.4 + 1.5 = 11.9, the glass at 12.7.
            c.Block(OfficeClay.Black, new(-14, 9, 10.4f), new(27, 14, 3), 1.4f);             // the display
            c.Block(Glass(new(60, 84, 96)), new(-14, 9, 11.2f), new(24.6f, 11.6f, 3), 0.8f);
            c.Block(Brass, new(-14, 24, 10.6f), new(26, 5.6f, 3), 1);            // the slot
            c.Block(OfficeClay.Black, new(-14, 24, 11.8f), new(20, 1.2f, 2), 0.4f);
            // The shift lasts to the end of this lambda, so the ball and arms are measured from
            // the hub. Anything that isn't must be added above this line.
            using var hub = c.At(-36, 14, 2);
            c.Ball(Brass, default, 5);
            foreach (var way in new System.Numerics.Vector3[] { new(-34, 2, 8), new(-16, 26, 18), new(-18, -22, -16) })
                c.Rod(Steel.Lit(0.2f), 2.2f, 2.2f, 0, default, way);
        });
        // Modelled round its own foot and placed at height -8, the upper face of the brass plate
        // (-6, less half of its 4).
        set.Named("eye-of-the-turnstile", new(c =>
        {
            c.Turned(Brass, "M0 0L8 0L7 -3L0 -3Z", 0.6f);
            c.Ball(OfficeClay.Ivory, new(0, -9.6f, 0), 8.4f);
            // Blue, black and glint each sit higher and further forward than the last, which keeps
            // them visible and turns the gaze upwards.
            c.Ball(OfficeFinds.Blue, new(1.6f, -13.2f, 5.6f), new System.Numerics.Vector3(4, 3.6f, 3.2f));
            c.Ball(OfficeClay.Black, new(1.9f, -14.4f, 7.3f), new System.Numerics.Vector3(2.3f, 2.1f, 1.8f));
            c.Ball(OfficeClay.Ivory, new(0.9f, -15.4f, 8.9f), 0.7f);
            c.Bend(OfficeClay.Coral, 1.3f, 1.3f, 0, new(-7.4f, -14, 4), new(0, -19.4f, 3), new(7.4f, -14, 4));
        }), -14, -8, 2);
        // Depth 13 puts it right before the display's glass, which ends at 12.7; further back it
        // would sink in.
        set.Apart("turnstile-waits-for-the-sun", new(c =>        // a ticket, yes; a sun, no
        {
            Material light = new(new(150, 236, 196), Grain.None) { Glow = 0.5f }, dim = Glaze(new(96, 128, 132));
            c.Block(light, new(-6, 0, 0), new(7.6f, 4.4f, 0.6f), 0.5f);
            c.RisingSun(dim, new(5.4f, 1.4f, 0), 2.5f);
            // The stroke's middle is at 5.4, like the sun's, and it lies 0.6 further forward so
            // that it crosses the sun out.
            c.Rod(new(new(255, 120, 96), Grain.None) { Glow = 0.5f }, 0.5f, 0.5f, 0, new(1.4f, 3.6f, 0.6f), new(9.4f, -3.6f, 0.6f));
        }), -14, 9, 13);
        set.Apart("ticket-in-the-turnstile", OfficeFinds.Ticket, -14, 31, 14.6f, scale: 0.86f);
        set.Apart("lamp-panel-shut", new(c =>
        {
            c.Block(Brass, default, new(25, 31, 3), 1.4f);
            c.Bolts(Steel, new(0, 0, 1.6f), 20, 26, 1);
            c.RisingSun(OfficeClay.Coral, new(0, 3, 1.8f), 4.6f);
        }), 32, 1, -4);
        // Same plate and position as the shut panel, so that just the contents seem to change.
        set.Apart("lamp-panel", new(c =>
        {
            c.Block(Brass, default, new(25, 31, 3), 1.4f);
            c.Block(OfficeClay.Black, new(0, 0, 1), new(21.6f, 27.6f, 3), 0.8f);
            using (c.At(0, -1, 4, scale: 0.098f))
                c.Put(SunOfLamps.Sign);
            c.Ball(OfficeClay.Burning, new(0, 11, 3), 1.5f);
            // The door turns about its own edge: the block is 24 wide and centred at -12, so it
            // runs from -24 to 0, and 0 is the hinge.
            using (c.At(-12.6f, 0, 1, -100))
                c.Block(Brass.Lit(0.1f), new(-12, 0, 0), new(24, 31, 1.4f), 0.7f);
        }), 32, 1, -4);
    }
}
