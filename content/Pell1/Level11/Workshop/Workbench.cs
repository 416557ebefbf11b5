/*
 * Sets up the close view of the workbench and paints what is seen there. In AtWorkbench a click on
 * the drawer front brings up the pulled drawer with the suction cup and the night card, and the
 * workshop then shows its drawer open too. Workbench models the scene, and its static paintings
 * ask the one View for the background or for a piece by the name that Build or Air gave it, so a
 * name has to be changed in both places.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_11_Puzzle_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtWorkbench()
    {
        var pulled = workshop.Part(WorkshopRoom.DrawerPulledOut).Hidden();
        var bench = ZoomShot(12, workshop.Area("workbench", 560, 690, 212, 96), Workbench.Ground).Refuses("Pell_L11_BenchIsFull").Stays();
        bench.Rest("tools").Says("Pell_L11_BenchTools");
        var pull = StepsIn(13, bench);
        var drawer = bench.Area("drawer", Workbench.DrawerFront.Area);
        var open = bench.Part(Workbench.PulledDrawer).Says("Pell_L11_Drawer").Hidden();
        Wheel<Rotater_P1>(bench, Workbench.DrawerWheel, Workbench.Axle, Workbench.Teeth);
        var cup = bench.Collectable(SuctionCup, Workbench.DrawerCup).Hidden();
        var card = bench.Collectable(NightCard, Workbench.DrawerNightCard).Hidden();
        // Cup and card begin to appear at 0.2, before the drawer is done at 0.5. What was clicked
        // is then hidden, and pulled is the workshop's own picture of the open drawer.
        pull.Click(drawer).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.7f, clip => clip.Appear(open, until: 0.5f).Appear(cup, 0.2f).Appear(card, 0.2f))
            .Hides(drawer).Shows(pulled);
    }
}

/// <summary>A drawer with a handle of bone.</summary>
internal sealed class Workbench() : SmallSet(MuseumLight.Workshop, centimetre: 15, above: 44, far: 150)
{
    private static readonly Material Wood = Material.Walnut.Of(new(134, 92, 58)), Felt = new(new(44, 86, 70), Grain.Cloth);

    /// <summary>
    /// Has to stand above the paintings: static members are set in the order of the text, and the
    /// paintings would find View null.
    /// </summary>
    private static readonly Workbench View = new();
    public static Painting Ground { get; } = View.Background("workbench");
    public static Painting PulledDrawer { get; } = View.Part("drawer-pulled");
    /// <summary>
    /// Teeth and Axle serve both the cog drawn in Air and the wheel set up in AtWorkbench, so
    /// picture and movement share one count and one centre.
    /// </summary>
    public const int Teeth = 21;
    public static readonly SKPoint Axle = new(1066, 142);
    public static Painting DrawerWheel { get; } = View.Part("drawer-wheel");
    public static Painting DrawerCup { get; } = View.Part("drawer-cup");
    public static Painting DrawerNightCard { get; } = View.Part("drawer-night-card");
    public static Painting DrawerFront { get; } = View.Detail("drawer-front");

    protected override void Build(Set set)
    {
        set.Boards(Wood.Lit(0.08f), 0, -14, -20, 110, 44, thick: 4);
        set.Shape(c =>
        {
            c.Block(Wood.Lit(-0.1f), new(0, 14, -3), new(110, 50, 4), 0.6f);
            // Half a unit larger than the drawer front on each side, 61 by 19 against 60 by 18, so
            // a dark gap runs round the closed drawer.
            c.Block(Makings.Dark, new(0, 4, -2), new(61, 19, 5), 0.6f);
        });
        set.Put(Finds.Vice, -34, -14, -16, turn: 20);
        set.Put(Finds.Magnifier, 10, -14, -22, nod: -80, roll: 40, scale: 0.8f);
        set.Put(Set.Lying(Finds.Paintbrush, 66), -8, -14, -8, scale: 0.8f);
        set.Shape(c => c.Block(Wood.Lit(0.2f), new(30, -18, -19), new(15, 8, 5), 0.7f));        // a wheel leans on it
        set.Named("drawer-front", new(Front), 0, 4, 1);
        // Set at the same 0, 4, 1 as the closed front, with a second Front 34 units nearer to the
        // viewer, so it reads as the same drawer pulled out.
        set.Apart("drawer-pulled", new(c =>
        {
            foreach (var x in new[] { -29f, 29 })
                c.Block(Wood, new(x, 0, 20), new(2, 15, 27), 0.5f);
            c.Block(Felt, new(0, 6, 17), new(57, 2, 34), 0.4f);
            c.Block(Wood, new(0, -1, 7.6f), new(58, 17, 1.2f), 0.4f);
            using (c.At(0, 0, 34))
                Front(c);
            // The felt is 2 thick around y 6, so its top is at 5. There the gears and the bolt
            // lie, tipped by 86 degrees until almost flat.
            foreach (var (thing, x, z, turn) in new[] { (Finds.Gear, -22f, 15f, 10f), (Finds.Gear, 21, 14, 40), (Finds.NutAndBolt, 1, 13, 0) })
                using (c.At(x, 5, z, turn, -86, 0, 0.5f))
                    c.Put(thing);
        }), 0, 4, 1);
    }

    /// <summary>What lies in the drawer is seen with it only.</summary>
    protected override void Air(Scenery s)
    {
        s.Apart("drawer-wheel", p => p.PutAt(new Sculpture(c =>
        {
            c.Cut(Material.Brass, Makings.Cog(Teeth, 5.6f, 6.6f), 1.6f, 0.3f);
            c.Ring(Material.Brass.Lit(0.12f), new(0, 0, 0.9f), 4.4f, 0.5f);
            for (var i = 0; i < 5; i++)
                using (c.At(0, 0, 0.9f, roll: i * 72))
                    c.Ball(Makings.Dark, new(0, -2.7f, 0), new Vector3(0.9f, 1.1f, 0.3f));
            c.Ball(Material.Steel, new(0, 0, 1), new Vector3(1.1f, 1.1f, 0.8f));
        }), Axle.X, Axle.Y, 14, Footing.Free));
        s.Apart("drawer-cup", p => p.Put(new Prop(MuseumThings.SuctionCup) { Turn = -64 }, 440, 690, 300, Footing.Lying));
        s.Apart("drawer-night-card", p => p.Put(new Prop(MuseumThings.NightCard) { Turn = 12 }, 800, 700, 240, Footing.Lying));
    }

    private static void Front(Clay c)
    {
        c.Block(Wood.Lit(0.12f), default, new(60, 18, 2.4f), 0.8f);
        c.Block(Wood.Lit(0.2f), new(0, 0, 0.8f), new(52, 11, 2), 0.8f);
        foreach (var x in new[] { -10f, 10 })
            c.Ball(Material.Brass, new(x, 0, 2.6f), 1.5f);
        c.Bend(Makings.Glaze(new(226, 214, 188)), 1.5f, 1.5f, 0, new(-10, 0, 3.6f), new(0, 1.4f, 5), new(10, 0, 3.6f));
    }
}
