/*
 * Lets the player lift a table leg off the folded map that props it up, and take the map.
 * AtTableLeg swaps whole pictures of the leg: on its map, lifted, and barefoot once the map is
 * gone. The same click changes the table in the cell behind, so both views agree. TableLegView
 * builds those poses from one Leg and one Folded map.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtTableLeg()
    {
        var (limps, stands) = (cell.Part(CellRoom.TableLimps).Hidden(), cell.Part(CellRoom.TableStands));
        var leg = ZoomShot(3, cell.Area("table leg", CellRoom.ShortLeg).AlsoTouchedAt(CellRoom.TableStands.Area), TableLegView.Ground).Refuses("Pell_L21_UsedToLimping", Map);
        leg.Trigger.SaysAfterwards("Pell_L21_Barefoot");
        leg.Area(TableLegView.Spoon).Says("Pell_L21_Spoon");
        var raise = StepsIn(2, leg);
        var map = leg.Collectable(Map, TableLegView.Map).Hidden();
        var lifted = leg.Part(TableLegView.Lifted).Hidden();
        var (down, barefoot) = (leg.Part(TableLegView.OnItsMap), leg.Part(TableLegView.Barefoot).Hidden());
        leg.Greets(Line(5), of: down);
        // Taking the map sets the leg down: the lifted pose gives way to the barefoot one, with a
        // knock.
        map.Hides(lifted).Shows(barefoot).Taken.Calls(Sound(InterfaceSounds.WoodKnock).Play);
        // The loose map is shown at once, under the old pose, and is already in place when that
        // pose fades. The distant table limps from this click on, even if the map is still lying
        // there.
        raise.Click(down).Sounds(HouseSounds.Footstep1).Plays(0.6f, clip => clip.Show(map).Appear(lifted, until: 0.3f).Vanish(down, 0.1f, 0.4f)).Hides(stands).Shows(limps);
    }
}

/// <summary>The shortest leg of the house, and its shoe.</summary>
internal sealed class TableLegView() : CellView(880, 760, centimetre: 15, above: 17, far: 190)
{
    private const float Ground0 = 17;

    private static readonly TableLegView View = new();
    public static Painting Ground { get; } = View.Background("table-leg-near");
    public static Painting Map { get; } = View.Part("map-as-a-shoe");
    public static Painting OnItsMap { get; } = View.Part("leg-on-its-map");
    public static Painting Lifted { get; } = View.Part("leg-lifted");
    public static Painting Barefoot { get; } = View.Part("leg-without-its-map");
    public static Painting Spoon { get; } = View.Detail("spoon-in-the-cell");

    protected override void Build(Set set)
    {
        Flags(set, Ground0, 240, 190, -30);
        set.Shape(c =>
        {
            c.Rod(CellFurniture.Wood.Lit(-0.12f), 5, 3.6f, 0, new(44, -70, -52), new(44, Ground0, -52));
            // The remainders scatter the crumbs without chance: i * 7 % 12 gives 0, 7, 2, 9, 4,
            // 11, 6 as extra depth.
            for (var i = 0; i < 7; i++)        // what falls from a table that limps
                c.Ball(i % 3 == 0 ? Green : Crust, new(-34 + i * 9.4f, Ground0 - 0.4f, 14 + i * 7 % 12), new System.Numerics.Vector3(1.2f, 0.8f, 1));
        });
        set.Named("spoon-in-the-cell", Finds.Spoon, 27, Ground0, 14, 20, -86, -40, 1.2f);
        set.Put(Finds.Snail, -32, Ground0, 2, 30, scale: 0.7f);
        set.Apart("map-as-a-shoe", Folded, -1, Ground0, 6);
        set.Apart("leg-lifted", new(c => Leg(c, -13)), 0, Ground0, 0, roll: 4);
        set.Apart("leg-without-its-map", new(c => Leg(c, 0)), 0, Ground0, 0, roll: 3);
        set.Apart("leg-on-its-map", new(c =>
        {
            // The same offset as the loose map above, so the map does not jump when the leg is
            // lifted.
            using (c.At(-1, 0, 6))
                c.Put(Folded);
            Leg(c, -3);
        }), 0, Ground0, 0);
    }

    private static Sculpture Folded { get; } = new(c =>
    {
        using (c.At(0, 0, 0, 12, scale: 1.7f))
            c.Put(Set.Lying(CellFinds.Map));
    });

    /// <summary>
    /// Foot is the height of the sole, and negative values lie above the floor: 0 stands on it, -3
    /// on the map, -13 in the air. The block is centred at foot - 31 and 62 high, so it ends
    /// exactly at foot.
    /// </summary>
    private static void Leg(Clay c, float foot)
    {
        c.Block(CellFurniture.Wood.Lit(0.04f), new(0, foot - 31, 2), new(10, 62, 10), 0.8f);
        c.Block(Makings.Hide.Lit(-0.1f), new(0, foot - 3, 2), new(11.4f, 6, 11.4f), 0.8f);
    }
}
