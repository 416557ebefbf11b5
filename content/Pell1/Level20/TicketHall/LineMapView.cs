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
        Thing[] plates = [gate.Part(LineMapView.Reed).Hidden(), gate.Part(LineMapView.Ticket).Hidden()];
        foreach (var plate in plates)
            fit.Drop(StationPlate, map.Over(plate == plates[0] ? LineMapView.Reed : LineMapView.Ticket)).Says(Line(19)).Sounds(HouseSounds.MetalClang).Shows(plate).Started.Calls(script.PlateFitted);
        var rises = fit.Automatic().Sounds(HallSounds.Lattice).Plays(4.2f, clip =>
        {
            foreach (var part in new[] { lattice, plates[0], plates[1] })
                clip.Shift(part, 0, 0, 0, 2.2f).Shift(part, 0, 30, 2.2f, 2.5f).Shift(part, 0, 900, 2.5f, 4, Ease.InQuad);
        }).Hides(map).Hides(shut).Shows(stairs, folded).ThenCloses(0.8f);
        rises.Started.Says(Line(20));
        rises.Completed.Says(Line(21));
    }
}

/// <summary>Seven stops on a red line. Two have lost their plates; the last one shows two screw holes, and a pale spot as wide as two digits.</summary>
/// <param name="isFixed">The map belongs to what stays: plates throw their shadows on it, not on the stairs behind.</param>
internal sealed class LineMapView(bool isFixed = false) : HallView(1560, 640, centimetre: 10.6f, above: 0, far: 220)
{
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

    /// <summary>Arch behind arch, each a little lower. At its foot hums something pink.</summary>
    private static void Stairwell(Clay c)
    {
        for (var i = 0; i < 8; i++)
        {
            var (low, z) = (6 + i * 9, -30 - i * 42f);
            var tile = i % 2 == 0 ? HallClay.Milk.Lit(-0.1f - i * 0.05f) : HallClay.Sea.Lit(0.1f - i * 0.03f);
            var thick = i == 0 ? 15 : 23;
            c.Bend(tile, thick, thick, 0, AnimalParts.Flow(new(-72, low + 130, z), new(-72, low + 20, z), new(-52, low - 32, z), new(0, low - 56, z), new(52, low - 32, z), new(72, low + 20, z), new(72, low + 130, z)));
        }
        c.Block(HallClay.Night, new(0, 130, -380), new(500, 400, 10), 1);
        Material pink = new(new(255, 140, 184), Grain.None) { Glow = 0.7f };            // drinks, at this time of the day
        c.Block(pink, new(0, 108, -340), new(84, 120, 20), 12);
        c.Block(HallClay.Enamel, new(0, 64, -329), new(62, 14, 2), 4);
        for (var i = 0; i < 8; i++)
            c.Ball(i == 5 ? HallClay.Signal : HallClay.Enamel, new(i % 4 * 15 - 22.5f, 80 + i / 4 * 13, -329), 4);
        foreach (var side in AnimalParts.Sides)
            c.Rod(Brass, 1.6f, 1.6f, 0, new(side * 44, 26, -20), new(side * 44, 104, -350));
    }
}
