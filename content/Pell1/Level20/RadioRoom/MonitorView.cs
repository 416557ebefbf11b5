/*
 * Turns the monitor into a close-up with two tasks: open the hatch and join the wires, then plug
 * in the umbrella so that the snow gives way to a plan. AtMonitor connects the steps, AerialWires
 * describes the wire puzzle and paints its plate, and MonitorView models the close-up and its
 * loose parts. The script gets the wires and the snow as objects and is called when the puzzle is
 * done.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_20;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private Solving wires = null!;

    /// <summary>Four star screws, four loose wires, and an umbrella that always wanted to be more.</summary>
    private void AtMonitor()
    {
        var desk = ZoomShot(33, radio.Area("monitor", ScreenRoom.MonitorAt), MonitorView.Ground);
        // Two separate lists of steps in one close-up: the hatch does not count as a step of the
        // aerial.
        var (hatch, aerial) = (StepsIn(23, desk), StepsIn(27, desk));
        // Both pictures start hidden. They are also given to the room below, so that the small
        // monitor there and the close-up use the same two parts.
        var (snow, plan) = (desk.Part(MonitorView.Snow).Hidden(), desk.Part(MonitorView.Plan).Hidden());
        Flickers(snow);
        radio.FromAfar(744, 385, width: 302, snow, plan);
        var (lid, listens) = (desk.Part(MonitorView.Hatch), desk.Part(MonitorView.Listens).Hidden());
        // Snow goes from 1.3 to 1.9 and the plan comes from 1.5 to 2.1, so they overlap and the
        // glass is not bare in between. The script is called when the step starts, while Line(41)
        // waits for its completion.
        aerial.Drop(Umbrella, MonitorView.Socket).Later().Says(Line(39)).SaysFirst("Pell_L20_Hint_10").Quietly().Sounds(RadioSounds.Opens)
            .Plays(3, clip => clip.Appear(listens, 0.1f, 0.3f).At(0.9f, Sound(RadioSounds.Tunes).Play).Vanish(snow, 1.3f, 1.9f).Appear(plan, 1.5f, 2.1f).At(2.5f, Sound(RadioSounds.Wakes).Play)).Hides(desk).ThenCloses(0.6f)
            .Started.Calls(script.Afterantanaclueviwe);
        Step(27, 0).Completed.Says(Line(41));
        // The lock has to exist before the hatch is wired up, because the screwdriver's step shows
        // it and the script takes its object. It is hidden until then.
        wires = Lock(6, desk, new AerialWires(), script.OnPuzzle1Completed, tips: 10);
        wires.Hidden();
        // The lid tilts until 1.4, then slides up and away, fading from 1.6 so that it is gone
        // before it stops.
        hatch.Drop(StarScrewdriver, MonitorView.HatchAt).Says(Line(38)).Sounds(RadioSounds.Screws).Plays(1.9f, clip => clip.Turn(lid, -14, 1.1f, 1.4f).Shift(lid, 30, -260, 1.4f, 1.8f, BrindleCove.Engine.Ease.InQuad).Vanish(lid, 1.6f, 1.85f)).Shows(wires);
        (script.LooseWires, script.Snow) = (wires.Object, snow.Object);
    }
}

/// <summary>Four loose wires. Beside each terminal stands something that has the colour of its wire.</summary>
public sealed class AerialWires() : WireDesign<AerialBoard>(Ground, ("yellow", new(236, 196, 70), 2), ("blue", new(64, 104, 206), 3), ("green", new(72, 160, 84), 1), ("red", new(206, 58, 48), 0))
{
    /// <summary>
    /// The last number of each wire above is a place in this list: yellow has 2, the sun; blue 3,
    /// the wave; green 1, the leaf; red 0, the cherry. Reordering the signs without those numbers
    /// would make the hints lie. It also stands above Ground, whose painting reads it.
    /// </summary>
    private static readonly string[] Signs = ["cherry", "oak-leaf", "sun", "big-wave"];

    /// <summary>What is behind the hatch: valves that are still warm, a coil, and a dial that looks for somebody.</summary>
    private static readonly Painting Ground = BoardPlate.Of("aerial-wires-plate", ScreenRoom.Near, p =>
    {
        var box = Paths.Rect(90, 40, 1080, 780);
        p.Shadow(box.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, RadioClay.Bakelite.Lit(0.1f), box, 30, RadioClay.Bottle.Lit(-0.24f) with { Gloss = 0.1f });
            // The opening runs from 424 to 786, between the two strips at 330 and 880, whose inner
            // edges are at 405 and 805.
            plan.Slab(c, RadioClay.Bottle.Lit(-0.66f), new(424, 92, 786, 768), 0.3f, 8, 1, cut: true);
            plan.Screws(c, box, 15, 9, 4.2f);
            Innards(c, plan);
            Dial(c, plan, new(132, 104, 238, 756));
            foreach (var x in new[] { 330f, 880 })
            {
                plan.Slab(c, Makings.Brass, new SKRect(x - 75, 96, x + 75, 764), 1, 2.6f, 0.6f);
                plan.Slab(c, RadioClay.Bakelite.Lit(-0.06f), new SKRect(x - 70, 101, x + 70, 759), 1, 3, 0.8f);
            }
            for (var i = 0; i < Signs.Length; i++)
            {
                var terminal = Terminal(i);
                plan.Socket(c, RadioClay.Ivory, terminal.X, terminal.Y, 30, 3);
                // The black plate is 5 smaller on each side but rises to 3 instead of 2.6, so it
                // lies on the brass and leaves a rim.
                plan.Slab(c, Makings.Brass, Paths.Rect(BesideTerminals - 47, terminal.Y - 47, 94, 94), 1, 2.6f, 0.6f);
                plan.Slab(c, RadioClay.Black, Paths.Rect(BesideTerminals - 42, terminal.Y - 42, 84, 84), 1, 3, 0.6f);
                c.Sign(ClayPlates.Matt(new(255, 236, 190)), Signs[i], plan.At(BesideTerminals, terminal.Y, 3), 7, 1.2f);
                // A mount for the lamp that Beside puts at the same DotX and height; both have to
                // move together.
                plan.Disc(c, Makings.Brass, DotX, terminal.Y, 28, 1, 2.6f);
                plan.Disc(c, RadioClay.Bottle.Lit(-0.3f), DotX, terminal.Y, 21, 1, 3, 0.6f);
            }
        });
    });

    private static void Innards(Clay c, Elevation plan)
    {
        plan.Slab(c, RadioClay.Steel, new(440, 268, 770, 292), 0, 3, 0.5f);
        foreach (var x in new[] { 500f, 605, 710 })
            using (plan.From(c, x, 270, 1.6f, scale: 1.1f))
                c.Put(VaultClay.Valve);
        plan.Disc(c, Makings.Brass, WirePaintings.SignPlace.X, WirePaintings.SignPlace.Y, 122, 0, 1.6f, 0.5f);
        plan.Disc(c, RadioClay.Black, WirePaintings.SignPlace.X, WirePaintings.SignPlace.Y, 114, 0, 2, 0.5f);
        // Place and size of the sign come from WirePaintings in pixels, and dividing by plan.Unit
        // brings the size into the units of the clay.
        c.Sign(RadioClay.Ivory.Lit(-0.3f), "power-lightning", plan.At(WirePaintings.SignPlace.X, WirePaintings.SignPlace.Y, 2.7f), WirePaintings.SignSize / plan.Unit, 0.8f);
        // Fifteen windings, 13 apart, rise from 1.4 to 2.8 and down again, over the core below,
        // which is only 1.8 high. Alternate shades keep them apart.
        for (var i = 0; i < 15; i++)
            plan.Bend(c, Material.Copper.Lit(i % 2 * 0.08f), 6, (470 + i * 13, 566, 1.4f), (472 + i * 13, 606, 2.8f), (476 + i * 13, 648, 1.4f));
        plan.Slab(c, RadioClay.Ivory.Lit(-0.1f), new(452, 580, 676, 634), 0, 1.8f, 0.6f);
        foreach (var (i, colour) in new SKColor[] { new(226, 150, 70), new(196, 74, 56), new(96, 150, 160) }.Index())
        {
            plan.Slab(c, Makings.Glaze(colour), new(700 + i % 2 * 36, 570, 726 + i % 2 * 36, 650), 0.2f, 1.8f, 0.8f);
            // Three bars of 88 on a pitch of 106. The wire through each is 100 long, so 6 stick
            // out at either end.
            plan.Slab(c, Makings.Glaze(colour), new(452 + i * 106, 720, 540 + i * 106, 756), 0.2f, 2, 0.9f);
            plan.Bend(c, Makings.Steel, 2, (446 + i * 106, 738, 1), (546 + i * 106, 738, 1));
        }
    }

    /// <summary>Its needle stands between two stations.</summary>
    private static void Dial(Clay c, Elevation plan, SKRect place)
    {
        plan.Slab(c, Makings.Brass, place, 1, 2.8f, 0.8f);
        plan.Slab(c, new(new(255, 204, 122), Grain.None) { Glow = 0.3f }, place.Shrink(12), 1, 3, 0.5f);
        // Marks are 24 apart and every fourth is long, for a station.
        for (var i = 0; i < 25; i++)
            plan.Slab(c, RadioClay.Bakelite.Lit(-0.3f), Paths.Rect(place.Left + 22, place.Top + 34 + i * 24, i % 4 == 0 ? 44 : 24, 4), 2.8f, 3.3f, 0.1f);
        // The needle is at 262, between the long marks at 226 and 322, and clear of the short ones
        // at 250 and 274. It rises to 3.8, above the marks at 3.3.
        plan.Slab(c, RadioClay.Signal, Paths.Rect(place.Left + 12, place.Top + 262, place.Width - 24, 7), 2.8f, 3.8f, 0.2f);
    }

    protected override void Beside(int terminal, float y) => Board.Lights.Add(Put($"lamp {terminal}", WirePaintings.Light, new(DotX, y)));
}

/// <summary>It has shown nothing for years, and keeps warm all the same.</summary>
internal sealed class MonitorView() : RadioView(880, 470, Centimetre, above: 6, far: 300)
{
    /// <summary>
    /// Top is the height of the desk and BoxX the middle of the aerial box; box, hatch and umbrella
    /// all depend on them.
    /// </summary>
    private const float Centimetre = 9.6f, Top = 36, BoxX = 38;

    private static readonly MonitorView View = new();
    public static Painting Ground { get; } = View.Background("monitor-near");
    public static Painting Snow { get; } = View.Part("snow-on-the-monitor");
    public static Painting Plan { get; } = View.Part("picture-on-the-monitor");
    public static Painting Hatch { get; } = View.Part("hatch-with-star-screws");
    public static Painting Listens { get; } = View.Part("umbrella-listens");

    /// <summary>In pixels of the close-up.</summary>
    public static readonly SKRectI HatchAt = SKRectI.Create(850, 560, 290, 230), Socket = SKRectI.Create(820, 90, 340, 480);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(RadioClay.Bakelite, new(0, Top + 3, 4), new(190, 6, 66), 2);
            c.Block(new(new(64, 122, 98), Grain.Leather, 1, 0.6f, 0.1f), new(0, Top, 4), new(164, 1.4f, 52), 0.6f);
        });
        set.Put(RadioClay.AerialBox, BoxX, Top, -2);
        set.Put(RadioClay.Monitor(), -26, Top, -2, 6, scale: 1.45f);
        // Snow and plan use the monitor's own place, turn and scale, since OnTheGlass counts from
        // the monitor's foot. Change the three lines together.
        set.Apart("snow-on-the-monitor", OnTheGlass(isPlan: false), -26, Top, -2, 6, scale: 1.45f);
        set.Apart("picture-on-the-monitor", OnTheGlass(isPlan: true), -26, Top, -2, 6, scale: 1.45f);
        set.Put(Finds.Mug, 3, Top - 0.4f, 18, 50, scale: 0.9f);
        set.Apart("hatch-with-star-screws", RadioClay.Hatch, BoxX, Top, -2);
        // The umbrella begins 30 above the desk, inside the box's brass socket, which reaches from
        // 26 to 34.
        set.Apart("umbrella-listens", RadioFinds.Aerial, BoxX, Top - 30, -2, 12, scale: 0.62f);
    }

    private static Sculpture OnTheGlass(bool isPlan) => new(c =>
    {
        // The same middle as the glass in RadioClay.Monitor, and the same outline of 29 by 24, but
        // farther forward at 14.2, so that it covers the dark glass.
        using var glass = c.At(-5, -23, 14.2f);
        if (!isPlan)
        {
            c.Cut(new(new(206, 222, 216), Grain.Stone, 0.2f, 1) { Glow = 0.24f }, RadioClay.Rounded(29, 24, 6), 0.8f, 0.3f);
            // Fractions of fixed multiples scatter 110 flecks without chance: fleck 1 is at (6.6,
            // 1.5). They keep within 13 and 10.5 of the middle, inside the edge of the glass.
            for (var i = 0; i < 110; i++)
                c.Block(i % 2 == 0 ? Makings.Dark : RadioClay.Enamel, new(i * 0.75488f % 1 * 26 - 13, i * 0.56984f % 1 * 21 - 10.5f, 0.5f), new(0.8f + i % 3 * 0.5f, 0.5f, 0.3f), 0.1f);
            return;
        }
        c.Cut(new(new(36, 138, 118), Grain.None) { Glow = 0.4f }, RadioClay.Rounded(29, 24, 6), 0.8f, 0.3f);
        // The first point comes again at the end, to close the outline.
        c.Rod(RadioClay.Faint, 0.4f, 0.4f, 0, new(-10, -7, 0.6f), new(10, -7, 0.6f), new(10, 7, 0.6f), new(-10, 7, 0.6f), new(-10, -7, 0.6f));
        c.Ball(RadioClay.Light, new(-2, -1, 0.6f), new Vector3(1.6f, 1.6f, 0.6f));
    });
}
