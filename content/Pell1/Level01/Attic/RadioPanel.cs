/*
 * Lets the player open the wireless from behind and take four wires out of it. RadioWithWires()
 * wires up the panel: the back comes off first, then the wires show, and each one taken is counted
 * by the script. RadioPanel draws what is seen, with the set itself on the backdrop and the back
 * and each wire as parts that can be shown and hidden alone. The part names in Arrange must match
 * those given to View.Part.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void RadioWithWires()
    {
        var radio = InnerPanel(2, Radio, RadioPanel.Ground).ThenClosesPanel();
        Collectable[] wires =
        [
            radio.Collectable(BlueWire, RadioPanel.Blue), radio.Collectable(RedWire, RadioPanel.Red),
            radio.Collectable(CyanWire, RadioPanel.Cyan), radio.Collectable(GreenWire, RadioPanel.Green),
        ];
        // Hidden until the back is off. Each wire raises the script's count by one when taken, so
        // the script sees four calls in whatever order the player picks.
        foreach (var wire in wires)
            wire.Hidden().Taken.Calls(script.WireCollectCountAdd);
        var back = radio.Part(RadioPanel.Back).Refuses("Pell_L1_LooseBack");
        Thing[] inside = [.. wires];
        // A bare click on the back does it, and so does the screwdriver. The clip shows the change
        // over half a second; Hides and Shows then state the lasting result, so both must name the
        // same things.
        StepsIn(30, radio).Click(back).OrWith(Screwdriver).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.5f, clip =>
            {
                foreach (var wire in inside)
                    clip.Show(wire);
                clip.Vanish(back);
            })
            .Hides(back).Shows(inside);
    }
}

/// <summary>The wireless from behind, open: four wires between its valves.</summary>
internal sealed class RadioPanel : ItemPanel
{
    /// <summary>
    /// Wireless and Lid are both put with these three values. Changing them for one alone would
    /// shift the back off its opening.
    /// </summary>
    private const float Middle = 630, Foot = 726, Unit = 10;

    private static readonly Material Wood = Material.Walnut.Lit(0.16f) with { Carved = 1 }, Zinc = Makings.Glaze(new(134, 146, 152));

    private static readonly Sculpture Wireless = new(c =>
    {
        c.Block(Wood, new(0, -32, 0), new(92, 60, 30), 9);
        // Cuts the case hollow. The block reaches from -5 to 29 in depth and the case from -15 to
        // 15, so a back wall of 10 stays and the front is open.
        c.Block(Wood.Lit(-0.5f), new(0, -32, 12), new(79, 47, 34), 6, cut: true);
        foreach (var side in AnimalParts.Sides)
            c.Block(Wood.Lit(-0.3f), new(side * 28, -2.4f, 0), new(14, 4.8f, 26), 1.4f);
        c.Block(Zinc, new(0, -12, 4), new(74, 4, 18), 1.2f);
        // The valves stand at -14, the top of the zinc shelf, which is 4 thick around -12.
        // Filament and glass both scale with high: at 15 the wire rises to -9, inside a bulb that
        // is centred at -9.4.
        foreach (var (x, high) in new[] { (-31f, 15f), (-22, 12), (27, 14) })
            using (c.At(x, -14, 5))
            {
                c.Turned(Makings.Dark, "M0 0L3.4 0L3.4 -3.4L0 -3.4Z", 0.5f);
                c.Bend(new(new(255, 150, 70), Grain.None) { Glow = 0.4f }, 0.5f, 0.5f, 0, new(-1.2f, -4, 0), new(-0.8f, -high * 0.6f, 0), new(0.8f, -high * 0.6f, 0), new(1.2f, -4, 0));
                c.Ball(Material.Glass, new(0, -high * 0.56f - 1, 0), new Vector3(3.8f, high * 0.5f, 3.8f));
            }
        for (var i = 0; i < 7; i++)             // a coil
            c.Rod(Material.Copper.Lit(i % 2 * 0.1f - 0.1f), 1.2f, 1.2f, 0, new(17 + i * 2.3f, -48, 1), new(17 + i * 2.3f, -36, 1));
        c.Block(Makings.Dark, new(24, -42, -1), new(20, 9, 4), 1.4f);
        c.Ring(Zinc.Lit(-0.2f), new(-16, -40, -2), 10, 1.4f);
        c.Ball(Makings.Dark, new(-16, -40, -4), new Vector3(9, 9, 3));
    });

    /// <summary>Its latches turn by hand: no tool is needed.</summary>
    private static readonly Sculpture Lid = new(c =>
    {
        // 82 by 50 against an opening of 79 by 47, so the back overlaps it by 1.5 on each side.
        c.Block(Wood.Lit(0.1f), new(0, -32, 13), new(82, 50, 3), 1.4f);
        // Twenty slits: i % 4 gives the columns -21, -7, 7 and 21, and the whole-number division i
        // / 4 gives five rows from -44 to -20. Each cut starts at 13.1 and the lid ends at 14.5,
        // so they do not go through.
        for (var i = 0; i < 20; i++)
            c.Block(Wood.Lit(-0.6f), new(i % 4 * 14 - 21, -44 + i / 4 * 6, 14.6f), new(10, 2.2f, 3), 0.9f, cut: true);
        // The sign of x * (y + 32) compares a corner with the lid's centre at -32. Upper left and
        // lower right tilt by 40, the other two by -40, which makes the latches mirror each other.
        foreach (var (x, y) in new[] { (-38f, -53f), (38, -53), (-38, -11), (38, -11) })
            using (c.At(x, y, 15.4f, roll: x * (y + 32) > 0 ? 40 : -40))
            {
                c.Block(Material.Brass, default, new(8, 2.6f, 1.6f), 0.7f);
                c.Ball(Material.Brass.Lit(0.1f), new(0, 0, 1), 1.3f);
            }
    });

    private static readonly RadioPanel View = new();
    public static Painting Ground { get; } = View.Background("radio-panel");
    /// <summary>The blue wire.</summary>
    public static Painting Blue { get; } = View.Part("radio-panel-blue");
    /// <summary>The red wire.</summary>
    public static Painting Red { get; } = View.Part("radio-panel-red");
    /// <summary>The cyan wire.</summary>
    public static Painting Cyan { get; } = View.Part("radio-panel-cyan");
    /// <summary>The green wire.</summary>
    public static Painting Green { get; } = View.Part("radio-panel-green");
    /// <summary>Its back, shut.</summary>
    public static Painting Back { get; } = View.Part("radio-panel-back");

    protected override void Table(Painter p)
    {
        TableTops.Attic(p);
        p.Put(GrandfathersCandle.Candlestick, 80, 640, 250);
        p.Put(Finds.Yarn, 1176, 650, 130);
    }

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.PutAt(Wireless.Seen(0, 4), Middle, Foot, Unit));
        // The first row is written with f so that the tuples become floats. The with expression
        // turns a copy, and the shared item keeps its own angle.
        foreach (var (name, wire, x, y, turn) in new[]
        {
            ("blue", Items.BlueWire, 390f, 404f, -10f), ("red", Items.RedWire, 616, 384, 12),
            ("cyan", Items.CyanWire, 752, 590, -6), ("green", Items.GreenWire, 500, 594, 10),
        })
            s.Apart($"radio-panel-{name}", p => p.Put(wire with { Turn = turn }, x, y, 172, Footing.Hanging));
        s.Apart("radio-panel-back", p => p.PutAt(Lid.Seen(0, 4), Middle, Foot, Unit, Footing.Hanging));
    }
}
