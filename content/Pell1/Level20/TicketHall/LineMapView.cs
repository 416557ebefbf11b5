using System.Numerics;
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
        Thing[] plates = [map.Part(LineMapView.Reed).Hidden(), map.Part(LineMapView.Ticket).Hidden()];
        foreach (var plate in plates)
            fit.Drop(StationPlate, map.Over(plate == plates[0] ? LineMapView.Reed : LineMapView.Ticket)).Says(Line(19)).Sounds(HouseSounds.MetalClang)
                .Plays(0.7f, clip => clip.Appear(plate, 0, 0.15f).Scale(plate, new Vector2(1.3f, 1.3f), 0, 0).Scale(plate, Vector2.One, 0.1f, 0.4f, Ease.InQuad)).Started.Calls(script.PlateFitted);
        var rises = fit.Automatic().Hides(map).Hides(shut).Shows(stairs, folded).ThenCloses(2);
        rises.Sounds(HallSounds.Lattice);
        rises.Started.Says(Line(20));
        rises.Completed.Says(Line(21));
    }
}

/// <summary>Seven stops on a red line. Two have lost their plates; the last one shows two screw holes, and a pale spot as wide as two digits.</summary>
internal sealed class LineMapView() : HallView(1560, 640, centimetre: 10.6f, above: 0, far: 220)
{
    private static readonly LineMapView View = new();
    public static Painting Ground { get; } = View.Background("line-map-near");
    public static Painting Reed { get; } = View.Part("reed-on-the-map");
    public static Painting Ticket { get; } = View.Part("ticket-on-the-map");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = -6; i <= 6; i++)
            {
                c.Rod(Brass.Lit(-0.2f), 1.2f, 1.2f, 0, new(i * 19 - 50, 50, -8), new(i * 19 + 50, -50, -8));
                c.Rod(Brass, 1.2f, 1.2f, 0, new(i * 19 + 50, 50, -5.6f), new(i * 19 - 50, -50, -5.6f));
            }
        });
        set.Put(HallClay.LineMap, 0, 0, 0);
        set.Apart("reed-on-the-map", StationPlates.Reed, HallClay.PlateAt(1).X, HallClay.PlateAt(1).Y, 2.6f, scale: HallClay.PlateSize);
        set.Apart("ticket-on-the-map", StationPlates.Ticket, HallClay.PlateAt(3).X, HallClay.PlateAt(3).Y, 2.6f, scale: HallClay.PlateSize);
    }
}
