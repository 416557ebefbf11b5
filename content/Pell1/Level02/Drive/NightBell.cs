/*
 * Holds the night bell's play and its look. AtNightBell wires the steps: batteries wake the bell,
 * a ticket frees the button, the button wakes the telephone, and the last step clears the pane
 * before it. The NightBell set models the pillar and gives out its paintings, which the steps
 * show, hide and animate. Build adds the fixed shapes and the separate solid parts, Air the flat
 * ones, and InRoom puts the same shapes together as one sculpture for the drive.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    /// <summary>
    /// The steps belong to the close-up, but the order of play comes from what is shown: rings
    /// waits for the ticket, and window for rings. AtBatteryBox returns its first and last step, to
    /// which the bell's own changes are tied.
    /// </summary>
    private void AtNightBell()
    {
        var bell = ZoomShot(9, drive.Area("night bell", 1308, 456, 114, 268), NightBell.Ground);
        var steps = StepsIn(5, bell);
        var asleep = bell.Part(NightBell.Phone);
        var awake = bell.Part(NightBell.Awake).Hidden();
        var phone = bell.Collectable(Phone, NightBell.Awake).Hidden();
        phone.Taken.Calls(script.AfterMoblieCollected);
        var pane = bell.Part(NightBell.Pane).Says(Line(63));
        var window = bell.Area("window", 700, 90, 340, 470).Refuses(Line(13)).Hidden();
        var ticket = bell.Part(NightBell.Ticket).Hidden();
        bell.Part(NightBell.Slot);
        bell.Part(NightBell.Button);
        var rings = bell.Over(NightBell.Button).Hidden();
        var waits = bell.Area("front without a ticket", 210, 370, 410, 190).Says(Line(9));
        // Covers the front until the battery box is opened, and has its own refusal for the
        // ticket, so that trying it too early gets a fitting answer.
        var dead = bell.Area("dead front", 210, 90, 410, 470).Says(Line(8)).Refuses("Pell_L2_BellAsleep", Ticket);
        var unfinished = bell.Area("front with its foot open", 210, 90, 410, 470).Says(Line(64)).Hidden();
        var lamp = bell.Part(NightBell.Lamp).Hidden();
        var lid = ZoomShot(6, bell.Area("battery lid", 430, 680, 400, 170), BatteryBox.Ground);
        var screw = bell.Part(NightBell.Screw);
        // These four parts also appear small in the drive, so the room shows whether the telephone
        // is awake, taken or lit.
        drive.FromAfar(1292, 478, width: 130, asleep, awake, phone, lamp);

        steps.Drop(Ticket, NightBell.Slot).Later().Says(Line(8)).SaysFirst("Pell_L2_BellAsleep").Refuses(Refusal(3)).Sounds(HouseSounds.Paper)
            .Plays(0.8f, clip => clip.Appear(ticket, until: 0.2f).Vanish(ticket, 0.4f)).Hides(waits).Shows(rings);
        steps.Click(rings).Sounds(HouseSounds.Telephone)
            .Plays(2, clip => clip.Vanish(asleep, 1.2f, 1.5f).Appear(awake, 1.2f, 1.6f))
            .Hides(rings).Shows(window).Completed.Says(Line(12));
        // Swaps the picture of the woken telephone for the one that can be collected, and clears
        // the pane away. Hiding window ends access to the lock.
        steps.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Show(phone).Vanish(pane))
            .Hides(window, awake);
        script.M_1SolvingobjectsToDeactivate = [window];

        var (opened, closed) = AtBatteryBox(lid);
        // While the box is open the front says that it is unfinished; the lamp lights when the box
        // is closed again.
        opened.Hides(screw, dead).Shows(unfinished);
        closed.Hides(unfinished).Shows(screw, lamp);
        PhoneLock(window);
        PlanOfTheGarage();
    }
}

/// <summary>The night bell from near: a window with a telephone behind it, a slot for tickets, a button, and below a
/// lid.</summary>
internal sealed class NightBell() : SmallSet(SurgeryLight.Dawn, centimetre: 20, above: 4, far: 110)
{
    private static readonly Material Body = SurgeryMaterials.MintEnamel.Lit(-0.12f), Rose = Makings.Glaze(new(214, 98, 118));

    /// <summary>
    /// Must stay above the paintings: static initialisers run in textual order, and View would
    /// still be null when Ground asks it for a background. The part names have to match those in
    /// Build and Air.
    /// </summary>
    private static readonly NightBell View = new();
    public static Painting Ground { get; } = View.Background("night-bell");
    public static Painting Phone { get; } = View.Part("night-bell-phone");
    public static Painting Awake { get; } = View.Part("night-bell-awake");
    public static Painting Pane { get; } = View.Part("night-bell-pane");
    public static Painting Lamp { get; } = View.Part("night-bell-lamp-near");
    public static Painting Slot { get; } = View.Part("night-bell-slot", new SKRectI(240, 250, 590, 450));
    public static Painting Ticket { get; } = View.Part("night-bell-ticket");
    public static Painting Button { get; } = View.Part("night-bell-button");
    public static Painting Screw { get; } = View.Part("night-bell-screw");

    protected override void Behind(Painter p)
    {
        p.Blend(Whole, new(176, 150, 200), new(246, 186, 184), new(255, 222, 180));
        // The hedge starts at -20 and runs down to 900, so that its sides and foot stay out of
        // sight.
        using var hedge = Paths.Parse("M-20 900L-20 250C120 210 240 260 380 230C560 200 760 270 900 236"
            + "C1040 210 1160 250 1280 220L1280 900Z");
        p.Foliage(hedge, new(92, 140, 88), 34, new SKColor(250, 196, 196), 0.9f);
    }

    /// <summary>The whole pillar, as it stands in the drive.</summary>
    public static Sculpture InRoom { get; } = new(c =>
    {
        // The shapes are built round the window's height, with the foot at y 101. Moving them up
        // by foot sets the pillar on 0. Slot and bell stand at the same offsets as in Build, and
        // have to be moved in both places.
        const float foot = 101;
        using var there = c.At(0, -foot, 0);
        Pillar(c, foot);
        Window(c);
        Front(c);
        Lid(c);
        using (c.At(-10.6f, -4, 1.6f))
            TicketSlot(c);
        using (c.At(-10.6f, 3.6f, 1.8f))
            Bell(c);
        foreach (var y in new[] { 40f, foot - 4 })
            c.Block(SurgeryMaterials.Chrome, new(0, y, -9.6f), new(55, 3, 21), 1);
    });

    protected override void Build(Set set)
    {
        // A foot of 45 is enough here, as the close-up doesn't show the whole pillar.
        set.Shape(c => Pillar(c, 45));
        set.Shape(Window);
        set.Shape(Front);
        set.Shape(Lid);
        // Asleep and awake share one place and scale, so that the cross-fade changes the telephone
        // without moving it.
        set.Apart("night-bell-phone", Phones.Asleep, 11.4f, 7.4f, -4.6f, -6, scale: 1.2f);
        set.Apart("night-bell-awake", Phones.Awake, 11.4f, 7.4f, -4.6f, -6, scale: 1.2f);
        set.Apart("night-bell-lamp-near",
            new(c => c.Ball(Makings.Glaze(new(120, 246, 146)) with { Glow = 0.9f }, default, new Vector3(3.8f, 3.2f, 3.8f))),
            3, -17.6f, -6);
        set.Apart("night-bell-slot", new(TicketSlot), -10.6f, -4, 1.6f);
        set.Apart("night-bell-button", new(Bell), -10.6f, 3.6f, 1.8f);
        set.Apart("night-bell-screw", new(c => c.Screw(default, 1.3f)), 0, 17, 1.6f);
    }

    private static void Pillar(Clay c, float foot)
    {
        // Top at -17, bottom at foot: for 45 the centre is 14 and the height 62, which spans -17
        // to 45. The front face lies at z 0.
        c.Block(Body, new(0, (foot - 17) / 2, -10), new(53, foot + 17, 20), 6);
        // The niche for the telephone reaches back to z -8.5; the telephone stands in it at -4.6.
        c.Block(Body.Lit(-0.3f), new(12, -3, -2), new(17, 21, 13), 1.4f, cut: true);
    }

    private static void Window(Clay c)
    {
        c.Block(SurgeryMaterials.Chrome, new(12, -3, 0.4f), new(21, 25, 2), 3);
        // Cuts the frame open to the niche's own 17 by 21, which leaves a rim 2 wide. Frame and
        // niche must keep the same centre.
        c.Block(SurgeryMaterials.Chrome.Lit(-0.2f), new(12, -3, 0), new(17, 21, 12), 2, cut: true);
    }

    private static void Front(Clay c)
    {
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.12f), new(-10.6f, -3, 0.4f), new(20.4f, 25, 2), 2);
        BellSign(c, new(-10.6f, -10, 1.6f), 1);
        // Two sound waves on either side of the sign, at 5 and 6.5 from its middle. The middle
        // point lies further out than the ends, which makes them bulge away from the bell.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
                c.Bend(Rose, 0.3f, 0.3f, 0, new(-10.6f + side * (5 + i * 1.5f), -12 - i * 0.6f, 1.5f),
                    new(-10.6f + side * (5.8f + i * 1.7f), -10, 1.5f),
                    new(-10.6f + side * (5 + i * 1.5f), -8 + i * 0.6f, 1.5f));
        using (c.At(-10.6f, 3.6f, 1.4f, nod: 90))
            c.Turned(SurgeryMaterials.Chrome, "M0 0L4.6 0L4.6 -0.8L4 -1.4L3.4 -1.4L3.2 -0.6L0 -0.6Z", 0.2f);
        foreach (var (x, y) in new[] { (-19.4f, -14f), (-1.8f, -14), (-19.4f, 8), (-1.8f, 8) })
            c.Screw(new(x, y, 1.5f), 0.6f);
    }

    private static void Lid(Clay c)
    {
        c.Rod(SurgeryMaterials.Chrome, 0.9f, 0.9f, 0, new(-27, 10.9f, 0.4f), new(27, 10.9f, 0.4f));
        c.Block(SurgeryMaterials.Chrome.Lit(-0.08f), new(0, 17, 0.4f), new(20, 8.6f, 1.4f), 1);
        c.Block(SurgeryMaterials.Chrome.Lit(0.04f), new(0, 17, 0.8f), new(18, 6.6f, 1.4f), 0.8f);
        // The dark lamp. Its dome ends up at (3, -17.6, -6), where Build sets the glowing one,
        // whose size of 3.8 against 3.6 lets it cover this one when shown.
        using (c.At(3, -16.6f, -6))
        {
            c.Turned(SurgeryMaterials.Chrome, "M0 0L4.4 0L4.4 -1L0 -1Z", 0.3f);
            c.Ball(Makings.Glaze(new(66, 100, 86)), new(0, -1, 0), new Vector3(3.6f, 3, 3.6f));
        }
    }

    /// <summary>
    /// Built round its own origin, like Bell, so that it can be placed in InRoom and also stand as
    /// a part of its own.
    /// </summary>
    private static void TicketSlot(Clay c)
    {
        c.Block(SurgeryMaterials.Chrome, default, new(14.6f, 4, 1.4f), 0.7f);
        c.Block(Makings.Dark, new(0, 0, 0.6f), new(11.6f, 1.2f, 0.6f), 0.3f);
    }

    private static void Bell(Clay c)
    {
        c.Ball(Rose, default, new Vector3(3.1f, 3.1f, 1.8f));
        // White, because the sign's usual Rose would be lost on a button of the same colour.
        using (c.At(0, 0.2f, 1.5f, scale: 0.42f))
            BellSign(c, default, 1, Makings.White);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("night-bell-pane", p =>
        {
            var window = new SKRect(704, 164, 1042, 578);
            p.Fill(window, new SKColor(170, 200, 224).Fade(0.16f), 30);
            using var pane = Paths.Box(window, 30);
            // Keeps the shine within the glass: the wider band slants down to x 700, past the
            // window's edge at 704.
            using var inside = p.Inside(pane);
            foreach (var (x, width) in new[] { (740f, 60f), (830, 22) })
                using (var shine = Paths.Polygon(new(x + 150, window.Top), new(x + 150 + width, window.Top),
                    new(x - 40 + width, window.Bottom), new(x - 40, window.Bottom)))
                    p.Fill(shine, SKColors.White.Fade(0.2f));
        });
        s.Apart("night-bell-ticket", p =>
        {
            // Clips the ticket, so that what hangs beyond this rectangle isn't drawn.
            using (p.Inside(new SKRect(200, 350, 640, 500)))
                p.Put(Items.Ticket, 415, 430, 150, Footing.Hanging);
        });
    }

    private static void BellSign(Clay c, Vector3 at, float size, Material? m = null)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Cut(m ?? Rose, "M-4 2.6L4 2.6L2.8 0.8C2.8 -3 1.6 -4.4 0 -4.4C-1.6 -4.4 -2.8 -3 -2.8 0.8Z", 0.9f, 0.3f);
        c.Ball(m ?? Rose, new(0, 3.6f, 0), new Vector3(1, 0.8f, 0.5f));
    }
}
