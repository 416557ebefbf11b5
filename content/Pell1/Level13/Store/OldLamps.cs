/*
 * Opens the close view of the old lamps on the wall of jars, and models it. The lamps and the jars
 * round them come from StoreFurniture.Board; the spirit is set apart, so that it can be taken
 * while the background stays as it is.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtOldLamps()
    {
        var lamps = ZoomShot(5, store.Area("old lamps", 1086, 432, 230, 78), OldLamps.Ground);
        lamps.Rest("lamps").Says("Pell_L13_Lamps");
        lamps.Area("burnt-out bulb", 1096, 500, 104, 160).Says(Line(75));
        store.FromAfar(1079, 384, width: 242, lamps.Collectable(Spirit, OldLamps.Spirit));
    }
}

/// <summary>Lamps that nobody has told of the sun lamp, and what they drank.</summary>
internal sealed class OldLamps() : SmallSet(LabLight.Store, centimetre: 12, above: 4, far: 170)
{
    private static readonly OldLamps View = new();
    public static Painting Ground { get; } = View.Background("old-lamps");
    public static Painting Spirit { get; } = View.Part("lamp-spirit");

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.Ground, -2200, -700, 2.4f);

    protected override void Build(Set set)
    {
        // Another number for kinds shifts the pattern of the jars, so this board differs from the
        // skull shelf's.
        StoreFurniture.Board(set, StoreFurniture.OldLamps, kinds: 3);
        set.Apart("lamp-spirit", LabThings.Spirit, 5, 16, 6, turn: 6, scale: 1.1f);
    }
}
