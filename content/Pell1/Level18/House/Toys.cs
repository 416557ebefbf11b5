/*
 * Lets the visitor pick up things in the palm house, and builds the close views of the rattle and
 * the drum. AtToys ties each close view to its area in the large room, and hides the far copy of
 * what is taken. HouseView gives both views a blurred piece of that room as background, and offers
 * a floor with dry leaves, which DrumView uses.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>
    /// Reads house, so the large room has to be set up before this is called.
    /// </summary>
    private void AtToys()
    {
        house.Collectable(Bowl, PalmHouse.Bowl);
        house.Collectable(Bamboo, PalmHouse.Bamboo);
        house.Collectable(Knife, PalmHouse.Knife);
        // The whisk is painted twice, far and near. This handle goes to Hides below, so that
        // taking the near one clears the far one too.
        var whisk = house.Part(PalmHouse.Whisk);
        var rattle = ZoomShot(23, house.Area(PalmHouse.Rattle), RattleView.Ground).Refuses("Pell_L18_Rattle");
        rattle.Area("kitchen things", 190, 130, 980, 700).Says("Pell_L18_Rattle");
        rattle.Collectable(Whisk, RattleView.Whisk).Hides(whisk);
        var stick = house.Part(PalmHouse.Drumstick);
        Words(ZoomShot(25, house.Area(PalmHouse.Drum), DrumView.Ground), ("DrummersHat", 954, 560, 290, 260)).Collectable(Drumstick, DrumView.Drumstick).Hides(stick);
    }
}

/// <summary>A place under the dome, seen from near.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class HouseView(float x, float y, float centimetre, float above, float far) : SmallSet(ZooLight.House, centimetre, above, far)
{
    /// <summary>
    /// x and y are picture units of the large room. The drum, for instance, stands at 960 - 216 *
    /// 1.9 = 550, and DrumView passes 547.
    /// </summary>
    protected override void Behind(Painter p) => PalmHouse.Behind(p, x, y);

    /// <summary>Earth, and what has fallen on it.</summary>
    protected static void Ground(Set set, float y, float leaf = 1) => set.Shape(c =>
    {
        // The slabs overlap by 2, so that no crack shows, and their upper side lies at y.
        foreach (var (from, to, wide) in new[] { (60f, -20f, 190f), (-18, -130, 300) })        // no wider than the picture
            c.Block(HouseClay.Soil, new(0, y + 10, (from + to) / 2 * leaf), new(wide * leaf, 20, (from - to) * leaf), 0.05f, from > 0 ? 0 : 0.01f);
        for (var i = 0; i < 26; i++)        // dry ones curl like boats
        {
            Material dry = new(new SKColor(104, 136, 74).Mix(new(206, 128, 66), i * 3 % 5 * 0.25f), Grain.Leather, 0.6f, 0.4f);
            using var there = c.At((i * 0.7549f % 1 - 0.5f) * 156 * leaf, y - 2.2f * leaf, (i * 0.5698f % 1 - 0.5f) * 116 * leaf, i * 67, i % 3 * 9 - 9, i * 23 % 30 - 15, leaf * (1 + i % 4 * 0.14f));
            c.Ball(dry, default, new Vector3(3.4f, 2.4f, 6.4f));
            // Cuts a slightly larger ball out of the first, 1.7 higher. A shell remains, 1.3 thick
            // at the bottom and open above.
            c.Ball(dry.Lit(0.16f), new(0, -1.7f, 0), new Vector3(3.6f, 2.8f, 6.6f), cut: true);
            c.Bend(dry.Lit(-0.3f), 0.4f, 0.3f, 0, new(0, 0.6f, 8.4f), new(0, 1.2f, 4.6f), new(0, 1.5f, 0), new(0, 1, -4.6f));
        }
    });
}

internal sealed class RattleView() : HouseView(576, 640, centimetre: 12.4f, above: 4, far: 190)
{
    private static readonly RattleView View = new();
    public static new Painting Ground { get; } = View.Background("rattle-view");
    public static Painting Whisk { get; } = View.Part("whisk-on-a-rope");

    protected override void Build(Set set)
    {
        set.Put(HouseClay.Rattle, 0, -19, 0, scale: 1.1f);
        set.Apart("whisk-on-a-rope", HouseClay.WhiskOnRope, 0, -19, 3, scale: 1.1f);
    }
}

internal sealed class DrumView() : HouseView(547, 790, centimetre: 11, above: 34, far: 190)
{
    private static readonly DrumView View = new();
    public static new Painting Ground { get; } = View.Background("drum-view");
    public static Painting Drumstick { get; } = View.Part("stick-on-the-drum");

    protected override void Build(Set set)
    {
        // Finds the method of HouseView despite the painting of the same name here: in a call, C#
        // passes over members that can't be called.
        Ground(set, 46);
        set.Shape(c =>
        {
            for (var i = 0; i < 5; i++)
                c.Plant(new(i * 46 - 92, 46, -112 + i % 2 * 10), 46, new(70, 118, 98), 12);
        });
        set.Put(HouseClay.Drum, 0, 46, 0, scale: 1.08f);
        set.Put(Finds.Banana, -44, 46, 6, 40, scale: 1.2f);
        set.Put(Finds.Colander, 46, 46, -6, 20, scale: 1.2f);
        set.Put(Finds.Peanut, 38, 46, 22, 70, scale: 0.7f);
        // In the room the stick lies 54 above the floor. The drum is 1.08 times as large here,
        // which makes 58.3, and 46 - 58.3 is about -12.4.
        set.Apart("stick-on-the-drum", Set.Lying(HouseFinds.Drumstick, 58), 1, -12.4f, 2);
    }
}
