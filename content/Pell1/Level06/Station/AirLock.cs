/*
 * Paints the cabinet's door from very near, as the ground behind its lock, and defines the keypad
 * that is solved there. AirLock models door, sand and hose on one plan in picture coordinates.
 * AirKeypad draws its plate from EnamelTable, so its wheels ask for the vehicles named there.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_6;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The door of the cabinet, very near, and what the desert has left on it.</summary>
internal sealed class AirLock() : CloseUp(DesertLight.Noon)
{
    private static readonly AirLock View = new();
    public static Painting Ground { get; } = View.Background("air-lock-close-up");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.BlurredAround(StationRoom.Ground, 1000, 560);
        p.Sculpt((c, plan) =>
        {
            Material red = DesertThings.Enamel(new(206, 62, 50)), sand = new(new(238, 196, 128), Grain.Stone, 0.7f, 0.4f);
            plan.Slab(c, red.Lit(-0.2f), new(22, -60, 1238, 826), -6, -1, 2);
            plan.Slab(c, red, new(60, 28, 1200, 790), -2, 1.4f, 2.4f);
            plan.Slab(c, DesertThings.Enamel(DesertCars.Cream), new(78, 46, 1182, 772), 0, 1.9f, 1.6f);
            plan.Slab(c, red.Lit(0.06f), new(88, 56, 1172, 762), 0, 2.3f, 1.4f);
            foreach (var y in new[] { 130f, 610 })
                plan.Hinge(c, Material.Steel, 54, y, 110, 1.4f);
            // What the wind has left on its foot.
            for (var i = 0; i < 16; i++)
                c.Ball(sand.Lit(i % 3 * 0.05f), plan.At(i * 86 - 20, 856 - MathF.Sin(i * 0.9f) * 14, 2), new Vector3(9, 4.4f, 6), i == 0 ? 0 : 3);
            // Scattered by remainders, not by dice, so the pebbles lie the same each time. Since
            // 397 and 1240 share no factor, all 24 get a different x: number 3 lies at 1191,
            // number 4 at 348.
            for (var i = 0; i < 24; i++)
                c.Ball(Material.Sandstone.Lit(i % 4 * 0.08f - 0.2f), plan.At(i * 397 % 1240, 824 + i * 7 % 26, 8), new Vector3(0.7f + i % 3 * 0.4f, 0.6f, 0.6f));
            // The hose, on its hook again.
            foreach (var x in new[] { 1206f, 1240 })
                plan.Bend(c, MachineParts.Rubber.Lit(0.3f), 11, (1228, 244, 4), (x, 290, 4), (x - 6, 560, 5), (x, 690, 4), (1230, 742, 4));
            c.Ball(Material.Brass, plan.At(1228, 240, 5), new Vector3(3, 2.4f, 3));
            using (plan.From(c, 30, 720, 5, turn: 20, scale: 1.1f))
                c.Put(Finds.OilCan);
        });
        p.Put(new Prop(DesertThings.Lizard) { Turn = -74 }, 1214, 150, 60, Footing.Free);
    });
}

/// <summary>Air for a bus, a car, a bicycle and a tractor.</summary>
public sealed class AirKeypad() : Keypad("8241", LevelManager_6.AirKeypadSolved, hint: 26)
{
    protected override Painting Plate { get; } =
        PlateOf("air-keypad-plate", DesertLight.Noon, Makings.Glaze(new(96, 190, 198)), EnamelTable.Wanted.Length,
        (p, i, x, y) => p.Put(EnamelTable.Vehicles[EnamelTable.Wanted[i]].Look.Seen(-28, 12), x, y + 46,
            96), floor: new(244, 218, 168), relief: "car-wheel", body: KeypadBody.Round);
}
