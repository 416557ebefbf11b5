/*
 * Opens close-ups of the hat stand, the sewing table and the shoe rack, and hands back what can be
 * picked up there. AtThreeStands gives each shot its place in the waggon, an area that answers
 * with a line, and one collectable. The views build their sets from the furniture in WaggonClay
 * and paint the find apart from the ground, so that it can go while the rest stays.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Hats, needles, shoes: on each of the three something was laid down for a moment, a year ago.</summary>
    private (Collectable FacePaint, Collectable Pins, Collectable Shoes) AtThreeStands()
    {
        var (paint, pins, shoes) = (waggon.Part(WaggonRoom.FacePaint), waggon.Part(WaggonRoom.Pins), waggon.Part(WaggonRoom.Shoes));
        var hats = ZoomShot(35, waggon.Area("hat stand", 560, 300, 200, 290), HatStandView.Ground);
        hats.Area("other hats", 260, 0, 780, 590).Says("Pell_L23_Waggon_8");
        var sewing = ZoomShot(36, waggon.Area("sewing table", 1299, 500, 190, 160), SewingTableView.Ground);
        sewing.Area("sewing machine", 230, 140, 660, 500).Says("Pell_L23_Waggon_6");
        var rack = ZoomShot(37, waggon.Area("shoe rack", 745, 771, 270, 166), ShoeRackView.Ground);
        rack.Area("other shoes", 160, 240, 930, 470).Says("Pell_L23_Waggon_7");
        // All three are of one type, so a swapped order would still compile; keep to the order of
        // the return type. Hides ties each find to its small copy in the room.
        return (hats.Collectable(FacePaint, HatStandView.FacePaint).Hides(paint), sewing.Collectable(Pins, SewingTableView.Pins).Hides(pins), rack.Collectable(Shoes, ShoeRackView.Shoes).Hides(shoes));
    }
}

/// <summary>A top hat is a table that can be worn.</summary>
internal sealed class HatStandView() : WaggonView(670, 440, centimetre: 12.6f, above: 12, far: 190)
{
    private const float Foot = 119;

    private static readonly HatStandView View = new();
    public static Painting Ground { get; } = View.Background("hat-stand-near");
    public static Painting FacePaint { get; } = View.Part("face-paint-on-the-top-hat");

    protected override void Build(Set set)
    {
        set.Put(WaggonClay.HatStand, 0, Foot, 0);
        var peg = WaggonClay.HatPegs[0];
        // The straw hat on peg 0 is 11.4 high and drawn at 1.15, so its crown ends 13.1 above the
        // peg. 13.4 lays the tin just on top: 119 - 98 - 13.4 = 7.6.
        set.Apart("face-paint-on-the-top-hat", WaggonFinds.FacePaint, peg.X, Foot + peg.Y - 13.4f, peg.Z, 20);
    }
}

/// <summary>The needle has stopped in the middle of a seam, and of a song.</summary>
internal sealed class SewingTableView() : WaggonView(1290, 300, centimetre: 15.4f, above: 20, far: 170)
{
    private const float Top = 14;

    private static readonly SewingTableView View = new();
    public static Painting Ground { get; } = View.Background("sewing-table-near");
    public static Painting Pins { get; } = View.Part("pins-like-a-hedgehog");

    protected override void Build(Set set)
    {
        // The table is modelled from the floor up, so its feet go to 14 + 72 = 86, and its top
        // lands on 14, where the small things lie.
        set.Put(WaggonClay.SewingTable, 0, Top + WaggonClay.SewingTop, 0);
        set.Put(Finds.Scissors, -2, Top - 0.8f, 12, 0, -86, 60, 0.8f);
        set.Put(Finds.Thread, 28, Top, -8, scale: 0.9f);
        set.Apart("pins-like-a-hedgehog", WaggonFinds.Pins, 20, Top, 9, -20, scale: 1.05f);
    }
}

/// <summary>One pair is exactly her size. The others are exactly somebody else's.</summary>
internal sealed class ShoeRackView() : WaggonView(940, 870, centimetre: 14, above: 14, far: 190)
{
    private const float Foot = 22;

    private static readonly ShoeRackView View = new();
    public static Painting Ground { get; } = View.Background("shoe-rack-near");
    public static Painting Shoes { get; } = View.Part("the-pair-that-fits");

    protected override void Build(Set set)
    {
        set.Boards(new(new(186, 128, 92), Grain.Wood, 1, 0.6f), 0, Foot, 10, 150, 70, 3, 3);
        set.Put(WaggonClay.ShoeRack, 0, Foot, 0);
        // As high as the rack's own upper shoes, in the gap they leave round x 0.
        set.Apart("the-pair-that-fits", WaggonFinds.DancingShoes, 0, Foot - 23, 2, scale: 0.82f);
    }
}
