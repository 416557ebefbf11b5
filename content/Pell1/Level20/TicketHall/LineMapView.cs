/*
 * Wires the close-up of the line map in the hall, and models what is seen in it. AtLineMap takes
 * two plates dropped on their places; an automatic step then shifts the lattice away, swaps the
 * shut lattice in the hall for the folded one, and shows the way down to the platform. LineMapView
 * supplies the pictures: Build sets up the stairwell, the gate with the map and the two plates,
 * and the static properties take the background and the loose pieces from it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtLineMap()
    {
        var stairs = hall.Way("down the stairs", platform, TicketHallRoom.StairsAt.Left, TicketHallRoom.StairsAt.Top, TicketHallRoom.StairsAt.Width, TicketHallRoom.StairsAt.Height).Hidden();
        var folded = hall.Part(TicketHallRoom.FoldedLattice).Hidden();
        var shut = hall.Part(TicketHallRoom.Lattice);
        var map = ZoomShot(12, hall.Area("line map", TicketHallRoom.Lattice.Area), LineMapView.Ground);
        var fit = StepsIn(9, map);
        var gate = map.Framed("gate");
        var lattice = gate.Part(LineMapView.Gate);
        // Order counts here: the loop below compares with plates[0] to choose both the item and
        // the spot where it fits.
        Thing[] plates = [gate.Part(LineMapView.Reed).Hidden(), gate.Part(LineMapView.Ticket).Hidden()];
        var afar = hall.Group("plates from afar");
        afar.FromAfar(1443, 562, 214, plates);
        foreach (var plate in plates)
            fit.Drop(plate == plates[0] ? ReedPlate : TicketPlate, map.Over(plate == plates[0] ? LineMapView.Reed : LineMapView.Ticket)).Says(Line(19)).Refuses("Pell_L20_OtherStop", ReedPlate, TicketPlate).Sounds(HouseSounds.MetalClang).Shows(plate).Started.Calls(script.PlateFitted);
        var rises = fit.Automatic().Sounds(HallSounds.Lattice).Plays(4.2f, clip =>
        {
            // The plates get the same shifts as the lattice, or they would hang in the air while
            // it goes. The stretches join up: still until 2.2 s, 30 by 2.5 s, 900 by 4 s, inside a
            // clip of 4.2 s.
            foreach (var part in new[] { lattice, plates[0], plates[1] })
                clip.Shift(part, 0, 0, 0, 2.2f).Shift(part, 0, 30, 2.2f, 2.5f).Shift(part, 0, 900, 2.5f, 4, Ease.InQuad);
        }).Hides(map).Hides(shut, afar).Shows(stairs, folded).ThenCloses(0.8f);
        rises.Started.Says(Line(20));
        rises.Completed.Says(Line(21));
    }
}

/// <summary>Seven stops on a red line. Two have lost their plates; the last one shows two screw holes, and a pale spot as wide as two digits.</summary>
/// <param name="isFixed">The map belongs to what stays: plates throw their shadows on it, not on the stairs behind.</param>
internal sealed class LineMapView(bool isFixed = false) : HallView(1560, 640, centimetre: 10.6f, above: 0, far: 220)
{
    /// <summary>
    /// Both views stand above the paintings because static initialisers run from top to bottom;
    /// placed below, they would still be null when asked for a part.
    /// </summary>
    private static readonly LineMapView View = new(), Fixed = new(isFixed: true);
    public static Painting Ground { get; } = View.Background("line-map-near");
    public static Painting Gate { get; } = View.Part("gate-with-the-map");
    public static Painting Reed { get; } = Fixed.Part("reed-on-the-map");
    public static Painting Ticket { get; } = Fixed.Part("ticket-on-the-map");

    protected override void Build(Set set)
    {
        set.Shape(Stairwell);
        Sculpture gate = new(c =>
        {
            // Thirteen bars lean each way, 19 apart. The second layer lies 2.4 nearer than the
            // first, so crossing bars do not share a plane.
            for (var i = -6; i <= 6; i++)
            {
                c.Rod(Brass.Lit(-0.2f), 1.2f, 1.2f, 0, new(i * 19 - 50, 50, -8), new(i * 19 + 50, -50, -8));
                c.Rod(Brass, 1.2f, 1.2f, 0, new(i * 19 + 50, 50, -5.6f), new(i * 19 - 50, -50, -5.6f));
            }
            c.Put(HallClay.LineMap);
        });
        if (isFixed)
            set.Put(gate, 0, 0, 0);
        else
            set.Apart("gate-with-the-map", gate, 0, 0, 0);
        set.Apart("reed-on-the-map", StationPlates.Reed, HallClay.PlateAt(1).X, HallClay.PlateAt(1).Y + 8 * HallClay.PlateSize, 2.6f, scale: HallClay.PlateSize);
        set.Apart("ticket-on-the-map", HallFinds.TicketPlate, HallClay.PlateAt(3).X, HallClay.PlateAt(3).Y + 8 * HallClay.PlateSize, 2.6f, scale: HallClay.PlateSize);
    }

    /// <summary>Down to the platform. Whoever drinks something there is welcome.</summary>
    private static void Stairwell(Clay c)
    {
        c.Block(HallClay.Night, new(0, 0, -210), new(420, 320, 10), 1);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(HallClay.Night.Lit(0.1f), new(side * 88, 0, -120), new(12, 320, 190), 1);
            c.Rod(Brass, 2, 2, 0, new(side * 72, -16, -24), new(side * 72, 46, -190));
            // Posts drop 15 for 35 of depth, the same slope as the steps with 9 for 21. The panels
            // drop 13 for 35, close to the rail with 62 for 166.
            for (var i = 0; i < 5; i++)
            {
                c.Rod(Brass.Lit(-0.2f), 1.2f, 1.2f, 0, new(side * 72, 4 + i * 15, -40 - i * 35), new(side * 72, 40 + i * 15, -40 - i * 35));
                c.Block(HallClay.Milk.Lit(-0.1f), new(side * 81, 14 + i * 13, -40 - i * 35), new(3, 15, 34), 1);
            }
        }
        // A step is 22 deep but the next begins 21 farther back, so they overlap by 1 and leave no
        // slit.
        for (var i = 0; i < 8; i++)
            c.Block(HallClay.Milk.Lit(-0.12f - i * 0.05f), new(0, 42 + i * 9, -24 - i * 21), new(166, 9, 22), 1.4f);
        // Thirteen stones turn about one centre from -90 to 90 degrees. At a radius of 86, 15
        // degrees are about 22.5 long, which leaves a joint of 1.5 beside a stone 21 wide.
        for (var i = 0; i < 13; i++)
            using (c.At(0, 6, -14, roll: i * 15 - 90))
                c.Block(HallClay.Milk.Lit(i % 2 * 0.06f - 0.08f), new(0, -86, 0), new(21, 20, 12), 1.8f);
        c.Sign(new(new(255, 150, 184), Grain.None) { Glow = 0.6f }, "plain-arrow", new(0, -6, -200), 56, 2);
    }
}
