/*
 * Sets up the locked drawer of the bench with its two batteries, and draws it open, shut and close
 * to its lock. AtBenchDrawer puts the lock's zoom view inside the drawer's own, and a solved code
 * is reported to the script. An automatic step then fades the front and shows what lies behind it.
 * The open drawer is modelled in BenchDrawer, its shut front is laid over it as a separate part,
 * and the keypad's plate is used both there and in the close view.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_2;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtBenchDrawer()
    {
        var drawer = ZoomShot(18, garage.Area("drawer", 402, 606, 182, 74), BenchDrawer.Ground);
        drawer.Refuses("Pell_L2_AsksMe", XRay);
        var steps = StepsIn(10, drawer);
        // Hidden while the drawer is shut, so that its line can't be had before there is something
        // to see. The batteries start hidden for the same reason.
        var rest = drawer.Area("what stays in the drawer", 120, 150, 1020, 520).Says(Line(68)).Hidden();
        var (first, second) = (drawer.Collectable(Battery, BenchDrawer.Battery1).Hidden(),
            drawer.Collectable(Battery, BenchDrawer.Battery2).Hidden());
        var front = drawer.Part(BenchDrawer.Front);
        // The area lies over the small keypad that Air copies onto the front. Both start at (420,
        // 180), so they have to move together.
        var view = ZoomShot(19, drawer.Area("drawer lock", 420, 180, 420, 290), DrawerLock.Ground);
        // Opening shows the batteries as the front fades over 0.8, takes away the way to the lock
        // and brings in the area for the remaining things.
        steps.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Show(first).Show(second).Vanish(front))
            .Hides(view).Shows(rest);

        var keypad = new DrawerKeypad();
        drawerCode = Lock(2, view, keypad, script.DrawyerSolvingCompleted).Tips(-1, 1).Lacks("Pell_L2_NoCode_Drawer");
        // The script gets the trigger of the lock's view, so that solving can switch it off.
        script.DrawerSolvingobjectsToDeactivate = [view.Trigger];
    }
}

/// <summary>The drawer of the bench, open, and its front while it is shut.</summary>
internal sealed class BenchDrawer() : SmallSet(SurgeryLight.Garage, centimetre: 17, above: 60, far: 110)
{
    /// <summary>
    /// Has to stand above the paintings, which call it as the class is set up.
    /// </summary>
    private static readonly BenchDrawer View = new();
    public static Painting Ground { get; } = View.Background("bench-drawer");
    public static Painting Battery1 { get; } = View.Part("bench-drawer-battery-1");
    public static Painting Battery2 { get; } = View.Part("bench-drawer-battery-2");
    public static Painting Front { get; } = View.Part("bench-drawer-front");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.14f), new(0, -6, -33), new(110, 4, 22), 1));
        set.Box(SurgeryMaterials.CreamEnamel.Lit(-0.12f), 0, 10, -1, 62, 36, 13, 2, Makings.Cloth(new(206, 112, 126)));
        set.Shape(c =>
        {
            // The front of the pulled-out drawer, its face at z 21.9. The handle's ends are at 22,
            // just on it.
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.08f), new(0, 4, 20.4f), new(72, 18, 3), 1.2f);
            c.Bend(Material.Brass, 1.1f, 1.1f, 0, new(-9, 1, 22), new(-8, 1.6f, 26), new(8, 1.6f, 26), new(9, 1, 22));
        });
        // The things that stay are part of the background and share a height of 9.6, the level on
        // which they lie.
        set.Put(Set.Lying(new(Finds.Scissors), 36), 17, 9.6f, 8, scale: 0.8f);
        set.Put(Set.Lying(new(Finds.Stethoscope), -30), 16, 9.6f, -9, scale: 0.75f);
        set.Put(Set.Lying(new(Finds.Plaster), 18), -22, 9.6f, 10, scale: 0.8f);
        set.Put(Set.Lying(new(Finds.Cards), -12), -21, 9.6f, -9, scale: 0.7f);
        // The batteries are kept apart from the background, since they can be taken one by one.
        // They are the same model, turned and placed differently.
        set.Apart("bench-drawer-battery-1", Set.Lying(new(OriskasThings.Battery), 68), -6, 9.6f, -3, scale: 0.95f);
        set.Apart("bench-drawer-battery-2", Set.Lying(new(OriskasThings.Battery), 50), 2, 9.6f, 9, scale: 0.95f);
    }

    protected override void Air(Scenery s) => s.Apart("bench-drawer-front", p =>
    {
        // 17 pixels to a unit is also the scale of the open drawer, so the shut front fits over
        // it. The keypad is copied after it and so lies on top.
        p.PutAt(Shut, Width / 2, Height / 2, 17, Footing.Free);
        p.Copy(DrawerKeypad.Front, 420, 180, 0.334f);
    });

    /// <summary>The bench from the front.</summary>
    private static readonly Sculpture Shut = new Sculpture(c =>
    {
        // The layers rise towards the viewer: bench at -2, cream at 1, pink at 1.7 and the inner
        // cream at 2.2. The last is one unit smaller all round, which leaves a thin pink line.
        // Stickers and plaster sit at 2.2, on that face.
        c.Block(SurgeryMaterials.MintEnamel.Lit(-0.16f), new(0, 0, -5), new(110, 80, 6), 0.6f);
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.12f), new(0, -26.4f, 3), new(110, 5, 16), 1.2f);
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.1f), new(0, 0, -1), new(63, 41, 4), 1.8f);
        c.Block(SurgeryMaterials.PinkEnamel.Lit(-0.12f), new(0, 0, 0.2f), new(57, 35, 3), 1.4f);
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.08f), new(0, 0, 0.7f), new(55, 33, 3), 1.2f);
        foreach (var (x, y, reach) in new[] { (-3f, 13f, 5f), (8, 14.6f, 4), (25, 15, 5) })          // fingers that had oil on them
            c.Blush(SurgeryMaterials.CreamEnamel.Lit(-0.08f), new(184, 168, 156), new(x, y, 2), reach);
        c.Put(OriskasThings.Sticker, -21.4f, 8.6f, 2.2f, roll: -12, scale: 0.56f);
        c.Put(OriskasThings.Sticker, 22.6f, -9.6f, 2.2f, roll: 16, scale: 0.44f);
        using (c.At(20, 12, 2.2f, roll: -24, scale: 0.62f))
            c.Put(Finds.Plaster);
        c.Bend(Material.Brass, 1.3f, 1.3f, 0, new(-12, 10, 2), new(-11, 11, 6), new(11, 11, 6), new(12, 10, 2));
        // Both ends of the handle get a brass foot, and the same pass adds the neighbouring
        // drawers, 5.5 units away from this one on either side.
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Material.Brass, new(side * 12, 10, 2.4f), new Vector3(2.4f, 2.4f, 1));
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.1f), new(side * 66, 0, -1), new(58, 41, 4), 1.8f);
        }
    }).SeenFrom(new(0, 0, 110), 0);
}

/// <summary>The front of the shut drawer around its lock, below the edge of the bench.</summary>
internal static class DrawerLock
{
    public static Painting Ground { get; } = BoardPlate.Of("drawer-lock", SurgeryLight.Garage, p => p.Sculpt((c, plan) =>
    {
        var (cream, mint, pink) = (ClayPlates.Matt(new(226, 208, 184)), ClayPlates.Matt(new(112, 176, 154)), ClayPlates.Matt(new(222, 130, 136)));
        plan.Slab(c, mint, new(-80, -80, 1340, 940), -8, -4, 0.4f);
        // Darker and 12 pixels larger than the drawer at its sides, so it shows as the gap around
        // it.
        plan.Slab(c, mint.Lit(-0.6f), new(20, 56, 1240, 900), -5, -3.4f, 0.6f);
        plan.Slab(c, cream, new(32, 66, 1228, 846), -4, 0, 1.2f);
        plan.Slab(c, pink, new(52, 84, 1208, 828), -1, 0.5f, 0.3f);
        plan.Slab(c, cream.Lit(0.04f), new(60, 92, 1200, 820), -0.4f, 0.9f, 0.4f);
        // The bench's edge comes forward to 6, beyond the drawer's face at 0.9, and so juts out
        // over it.
        plan.Slab(c, cream.Lit(-0.06f), new(-80, -120, 1340, 40), -8, 6, 1.4f);
        foreach (var x in new[] { 440f, 820 })
            plan.Disc(c, ClayPlates.Gold, x, 776, 24, 0, 2, 0.5f);
        // The handle's ends match the two discs at 440 and 820; change them together.
        plan.Bend(c, ClayPlates.Gold, 13, (440, 776, 1), (452, 780, 5), (630, 786, 6), (808, 780, 5), (820, 776, 1));
    }));
}

/// <summary>The lock of the drawer: fingers on an X-ray.</summary>
public sealed class DrawerKeypad() : Keypad("3514", LevelManager_.DrawerKeypadSolved, hint: 79)
{
    /// <summary>
    /// Four wheels, one for each digit of the code. BenchDrawer copies this same painting in small,
    /// so a change here shows on the shut drawer too.
    /// </summary>
    internal static readonly Painting Front = PlateOf("drawer-code-plate", Mood.Board,
        SurgeryMaterials.MintEnamel, wheels: 4, (p, _, x, y) => p.Raise("hand", x, y, 92, Makings.Glaze(new(86, 66, 120))), floor: new(240, 214, 190), relief: "spanner", body: KeypadBody.Ticket);

    protected override Painting Plate => Front;
}
