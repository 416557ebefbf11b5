/*
 * Sets up the close view of the desk drawer and paints what lies in it. AtDeskDrawer makes the
 * zoom, the readable letter, the cogs and the notebook to be taken, all from the static pictures
 * of DeskDrawer. Those come from one View, whose Build lays out the drawer and whose Air adds the
 * cogs. Things and pictures find each other by name strings, so a name changed in one place must
 * be changed in the other.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using Pell_Common.Pell_Level_1.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtDeskDrawer()
    {
        var drawer = ZoomShot(35, workshop.Area("desk drawer", 430, 620, 260, 190), DeskDrawer.Ground).Refuses("Pell_L1_NotPutBack").Stays();
        Reads(42, drawer.Area(DeskDrawer.Letter), "Pell_L1_Letter_Drawer", TextStyles.OldHand);
        // ToList makes the wheels at once, in the order of Places. The lines below pick them by
        // index, and a lazy query would make new ones at each reading.
        var wheels = DeskDrawer.Wheels.Select((wheel, i) =>
            Wheel<InteractCircle>(drawer, wheel, DeskDrawer.Places[i].Axle, DeskDrawer.Places[i].Teeth)).ToList();
        wheels[0].Touches = wheels[1..];
        // The small wheels mesh with the large one but not with each other: their axles are about
        // 180 apart while their radii add up to 86. Wheels 0 and 1 are 111 apart against radii of
        // 117, so their teeth overlap.
        wheels[1].Touches = wheels[2].Touches = [wheels[0]];
        drawer.Collectable(Notebook, DeskDrawer.Notebook);
    }
}

/// <summary>The drawer of Grandfather's desk: pens, clock springs and wheels.</summary>
internal sealed class DeskDrawer() : SmallSet(HouseLight.Workshop, centimetre: 17, above: 64, far: 110)
{
    /// <summary>
    /// Stands above the pictures, because static initialisers run in written order and the pictures
    /// call it.
    /// </summary>
    private static readonly DeskDrawer View = new();
    public static Painting Ground { get; } = View.Background("desk-drawer");
    public static Painting Letter { get; } = View.Detail("desk-drawer-letter");

    /// <summary>The large one turns both others. They lie flat, over the felt.</summary>
    public static readonly (int Teeth, SKPoint Axle, float Radius)[] Places =
        [(18, new(930, 560), 70), (12, new(1036, 592), 47), (10, new(860, 630), 39)];

    /// <summary>
    /// Keeps the order of Places, since AtDeskDrawer pairs picture and axle by index. The teeth are
    /// part of the name, so no two wheels may have the same count.
    /// </summary>
    public static IReadOnlyList<Painting> Wheels { get; } =
        [.. Places.Select(place => View.Part($"desk-drawer-wheel-{place.Teeth}"))];

    /// <summary>His notebook with the swallow.</summary>
    public static Painting Notebook { get; } = View.Part("desk-drawer-notebook");

    protected override void Behind(Painter p) => p.Blurred(WorkshopRoom.Ground, -900, -1500, 2.4f);

    protected override void Build(Set set)
    {
        set.Chest(HouseMaterials.WorkshopWood.Lit(0.04f), 0, 9, -21.6f, 66, 13);
        set.Box(HouseMaterials.WorkshopWood.Lit(0.1f), 0, 9, 0, 62, 38, 11, 1.8f, new(new(70, 104, 80), Grain.Cloth));
        set.Named("desk-drawer-letter", HouseFinds.Letter, -19, 8.6f, -5, turn: 8);
        set.Put(Set.Lying(Finds.FountainPen, 66), -14, 8, 7, scale: 0.74f);
        set.Shape(c =>
        {
            Spring(c, new(17, 7.6f, -10), 6, 4);
            Spring(c, new(27, 7.6f, -2), 3.4f, 3);
        });
        set.Put(Finds.PocketWatch, -2, 9, -7.4f, nod: -80, scale: 0.8f);
        set.Apart("desk-drawer-notebook", Set.Lying(HouseFinds.Notebook, 8), 3, 9, 2, scale: 0.9f);
    }

    protected override void Air(Scenery s)
    {
        // The scale is radius / 10, so a radius of 70 gives 7 and one of 39 gives 3.9.
        foreach (var (teeth, axle, radius) in Places)
            s.Apart($"desk-drawer-wheel-{teeth}", p => p.PutAt(new Sculpture(c =>
            {
                c.Cut(Material.Brass, Makings.Cog(teeth, 8.4f, 10), 1.6f, 0.2f);
                c.Ring(Material.Brass.Lit(-0.14f), new(0, 0, 0.9f), 5.6f, 0.5f);
                c.Ball(Material.Steel, new(0, 0, 1.2f), 2.2f);
            }).Seen(0, 0), axle.X, axle.Y, radius / 10, Footing.Lying));
    }

    /// <summary>A clock spring that has come loose.</summary>
    private static void Spring(Clay c, Vector3 at, float radius, int turns) =>
        c.Rod(Material.Steel.Lit(0.1f), 0.32f, 0.32f, 0, [.. Enumerable.Range(1, turns * 12).Select(i =>
        {
            // Twelve points a turn, 30 degrees apart, with the distance growing evenly up to
            // radius. Radius 6 with 4 turns makes 48 points: the twelfth lies 1.5 out, the last 6.
            // Y does not change, so the coil lies flat.
            var ((sin, cos), far) = (MathF.SinCos(i * MathF.Tau / 12), radius * i / (turns * 12));
            return at + new Vector3(cos * far, 0, sin * far);
        })]);
}
