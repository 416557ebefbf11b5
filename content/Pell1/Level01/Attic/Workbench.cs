/*
 * Sets up the workbench close-up, where a clamp holds the plank that bars the cupboard, and draws
 * its picture. AtWorkbench gives the plank in the room and the trigger of the bench the same
 * refusal, and taking the clamp removes the plank in both views along with the barred thing. The
 * Workbench class builds the bench, tools and loose pieces in one set, from which its static
 * paintings are taken by name. Plank and clamp are modelled in the same coordinates, so their
 * measures depend on each other.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtWorkbench(Thing barred)
    {
        var plank = attic.ByLight.Part(AtticRoom.Plank).Says("Pell_L1_Inter_34");
        // Over the plank: who touches its clamp comes near.
        var bench = ZoomShot(16, attic.ByLight.Area("workbench", 640, 540, 330, 280).Hidden(), Workbench.Ground);
        AtHatBoxes(bench);
        // The plank seen from the room and the trigger over it answer alike, so it makes no
        // difference which of them is touched without the oil can.
        foreach (var near in new[] { plank, bench.Trigger })
            near.Refuses("Pell_L1_RustyClamp", OilCan);

        bench.Trigger.SaysAfterwards("Pell_L1_Bench");
        bench.Area("tools on their board", 58, 1, 651, 298).Says("Pell_L1_Inter_45").Refuses("Pell_L1_RustyTools", OilCan);
        bench.Area("jars", 83, 253, 310, 262).Says("Pell_L1_Sawdust");
        bench.Area(Workbench.Spectacles).Says("Pell_L1_Spectacles");
        bench.Area(Workbench.Brush).Says("Pell_L1_Brush");
        var plankEnd = bench.Part(Workbench.Plank);
        // Hides already takes the plank's end away, so the clip shows it again for its last
        // movement: it slides 420 units up from 0.5 to 1 second and fades from 0.9 to 1.1, before
        // the clip ends at 1.2.
        bench.Collectable(Clamp, Workbench.Clamp).Hides(plank, plankEnd, barred)
            .Plays(1.2f, clip => clip.Show(plankEnd).At(0.1f, Sound(HouseSounds.GearTurns).Play).Shift(plankEnd, 0, -420, 0.5f, 1)
                .At(0.9f, Sound(HouseSounds.DrawerShut).Play).Vanish(plankEnd, 0.9f, 1.1f))
            .Taken.Says("Pell_L1_ClampOff");
    }
}

/// <summary>The workbench. A clamp holds the end of the plank that bars the cupboard beside it.</summary>
internal sealed class Workbench() : SmallSet(HouseLight.Attic, centimetre: 13, above: 20, far: 150)
{
    private static readonly Material Wood = HouseMaterials.AtticWood.Lit(0.08f);

    /// <summary>
    /// Must stay above the paintings, whose initialisers use it in textual order. Each asks for a
    /// name that Build gives to a piece.
    /// </summary>
    private static readonly Workbench View = new();
    public static Painting Ground { get; } = View.Background("workbench");
    public static Painting Spectacles { get; } = View.Detail("workbench-spectacles");
    public static Painting Brush { get; } = View.Detail("workbench-brush");
    /// <summary>The end of the plank.</summary>
    public static Painting Plank { get; } = View.Part("workbench-plank");
    /// <summary>The clamp that holds it.</summary>
    public static Painting Clamp { get; } = View.Part("workbench-clamp");

    protected override void Build(Set set)
    {
        set.Wall(HouseMaterials.AtticWall, 0, 40, -34, 160, 90, 10);
        // The top of the bench lies at y 12, and y grows downwards. Jars, brush and spectacles
        // stand at that same 12.
        set.Boards(Wood, 0, 12, -8, 150, 50, 4);
        set.Shape(c =>
        {
            c.Block(Wood.Lit(-0.3f), new(0, 36, 0), new(150, 40, 3), 0.8f);
            c.Block(Wood.Lit(0.06f), new(-24, -18, -33), new(56, 34, 2), 0.8f);          // tools hang there
            // Three pegs for three tools. The one at -13 sits 5 units lower; the exact comparison
            // holds because x comes straight from the list.
            foreach (var x in new[] { -42f, -28, -13 })
                c.Ball(Material.Brass, new(x, x == -13 ? -26 : -31, -31), 0.8f);
            var dice = new Dice(new SKRect(3, 3, 5, 5));
            // Sixteen curled shavings lie just above the bench top. Each takes three rolls, for x,
            // z and turn, so a further roll in the loop would shift the places of those after it.
            for (var i = 0; i < 16; i++)
                using (c.At(dice.Between(-16, 30), 11.4f, dice.Between(-22, 10), dice.Between(0, 360)))
                    c.Bend(new(new(236, 200, 144), Grain.None), 0.7f, 0.4f, 0, new(0, 0, 0), new(1.6f, -1.4f, 0), new(3, -0.4f, 0.4f), new(2, 0.2f, 1));
        });
        set.Put(Finds.Spanner, -34, -8, -31);
        set.Put(Finds.Hammer, -42, -5, -31, scale: 0.9f);
        set.Put(HouseFinds.Hacksaw, -10, -16, -31);
        set.Put(HouseFinds.Jar(new(190, 184, 170), 0.4f), -40, 12, -16);
        set.Put(HouseFinds.Jar(new(150, 96, 62), 0.62f), -27, 12, -21, turn: 20);
        set.Named("workbench-spectacles", Finds.Spectacles, 38, 12, -14, turn: -24);
        set.Named("workbench-brush", Set.Lying(Finds.Paintbrush, 70), 8, 12, -20, scale: 0.7f);
        // Placed at 0, 0, 0, because its measures already are those of the bench. Centred at 10.7
        // and 2.6 thick, the plank reaches from 9.4 down to 12, where the bench top begins; the
        // nail heads at 9.3 just stand out of it.
        set.Apart("workbench-plank", new Sculpture(c =>
        {
            c.Block(Material.Oak.Lit(0.3f) with { Carved = 1 }, new(28, 10.7f, 7), new(78, 2.6f, 12), 0.6f);
            foreach (var x in new[] { -6f, 30 })
                c.Ball(Material.Iron, new(x, 9.3f, 7), new Vector3(1, 0.5f, 1));
        }), 0, 0, 0);
        set.Apart("workbench-clamp", new(Clamped), 0, 0, 0);
    }

    /// <summary>The clamp with its jaws around bench and plank, a piece of wood below the upper one.</summary>
    private static void Clamped(Clay c)
    {
        // All parts of the clamp hang on these four numbers, so it can be moved as a whole; top is
        // the smaller one because y grows downwards.
        const float x = -3, z = 11, top = 4, foot = 21.4f;
        var (paint, steel) = (Makings.Glaze(Makings.Red), Material.Steel);
        // The bow is drawn twice, the second time thinner, lighter and 1.4 nearer, as its rib. Its
        // seven points mirror each other around the middle height, (4 + 21.4) / 2 = 12.7.
        foreach (var (thick, near, red) in new[] { (1.7f, 0f, paint), (0.7f, 1.4f, paint.Lit(0.14f)) })          // cast, with a rib along it
            c.Bend(red, thick, thick, 0, new(x, top, z + near), new(x - 7, top, z + 4.4f + near), new(x - 11.6f, top + 2.4f, z + 7.6f + near), new(x - 12.4f, (top + foot) / 2, z + 8 + near),
                new(x - 11.6f, foot - 2.4f, z + 7.6f + near), new(x - 7, foot, z + 4.4f + near), new(x, foot, z + near));
        // The upper jaw reaches down to 7.3 and meets the packing wood, which fills 7.2 to 9.4 and
        // so rests on the plank. Moving one of them opens a gap in the stack.
        c.Ball(steel, new(x, top + 2, z), new Vector3(2.8f, 1.3f, 2.8f));
        c.Block(Material.Oak.Lit(0.24f), new(x + 0.6f, 8.3f, z - 1), new(12, 2.2f, 8), 0.4f);
        c.Ball(paint, new(x, foot, z), new Vector3(2.6f, 2.2f, 2.6f));
        c.Rod(steel, 1, 1, 0, new(x, 17, z), new(x, 27, z));
        // Seven rings from 17.6 to 25.4 make the thread, within the screw's 17 to 27 and short of
        // the handle at 26.
        for (var i = 0; i < 7; i++)
            c.Hoop(steel, 17.6f + i * 1.3f, 1.05f, 0.4f, x, z);
        c.Ball(steel, new(x, 16.6f, z), new Vector3(2.8f, 1.2f, 2.8f));
        c.Rod(steel.Lit(0.1f), 0.6f, 0.6f, 0, new(x - 4.6f, 26, z + 2), new(x + 4.6f, 26, z - 2));          // to turn it by
        // The knobs sit on the ends of the handle: side -1 gives x - 4.6 and z + 2, side 1 gives x
        // + 4.6 and z - 2, as in the rod above.
        foreach (var side in new[] { -1, 1 })
            c.Ball(steel.Lit(0.1f), new(x + side * 4.6f, 26, z - side * 2), 1);
    }
}
