/*
 * Makes the close view of the cellar's tool drawer: a lid to be clicked away, odd things that
 * answer with a text, and a knife to take. AtToolDrawer gives the pictures their behaviour, while
 * ToolDrawer models the whole drawer in Build. Part and Detail fetch their pictures by the names
 * that Build gives to Apart and Named, so a name must be changed in both places. In the models y
 * grows downwards, so a smaller y lies higher.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtToolDrawer(Place things)
    {
        var drawer = ZoomShot(20, things.Area("tool drawer", 600, 520, 190, 120), ToolDrawer.Ground);
        drawer.Area(ToolDrawer.NutAndBolt).Says("Pell_L1_SmallBolts");
        drawer.Area(ToolDrawer.Candle).Says("Pell_L1_Candle");
        drawer.Area(ToolDrawer.Pencil).Says("Pell_L1_Pencil");
        drawer.Area(ToolDrawer.Stone).Says("Pell_L1_Stone");
        drawer.Area(ToolDrawer.TapeMeasure).Says("Pell_L1_TapeMeasure");
        drawer.Area(ToolDrawer.Key).Says("Pell_L1_RustyKey").Sounds(HouseSounds.MetalClang);
        // The knife is hidden while the drawer is shut; the clip that takes the lid away also
        // shows it.
        var knife = drawer.Collectable(TinKnife, ToolDrawer.TinKnife).Hidden();
        var shut = drawer.Part(ToolDrawer.Shut).Refuses("Pell_L1_KnobAndNoLock");
        StepsIn(11, drawer).Click(shut).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.6f, clip => clip.Show(knife).Vanish(shut));
    }
}

/// <summary>The tool drawer in the cellar under its sliding lid: everything has rusted but the tin knife.</summary>
internal sealed class ToolDrawer() : SmallSet(HouseLight.Cellar, centimetre: 15, above: 60, far: 120)
{
    private static readonly Material Wood = Material.Walnut.Lit(0.16f) with { Carved = 1 }, Rust = new(new(150, 84, 54), Grain.Stone, 0.6f, 0.8f);

    private static readonly ToolDrawer View = new();
    public static Painting Ground { get; } = View.Background("tool-drawer");
    public static Painting TinKnife { get; } = View.Part("tool-drawer-tin-knife");
    public static Painting NutAndBolt { get; } = View.Detail("tool-drawer-bolt");
    public static Painting Candle { get; } = View.Detail("tool-drawer-candle");
    public static Painting Pencil { get; } = View.Detail("tool-drawer-pencil");
    public static Painting Stone { get; } = View.Detail("tool-drawer-stone");
    public static Painting TapeMeasure { get; } = View.Detail("tool-drawer-tape-measure");
    /// <summary>Rusted through.</summary>
    public static Painting Key { get; } = View.Detail("tool-drawer-key");
    /// <summary>The lid before it is pushed away.</summary>
    public static Painting Shut { get; } = View.Part("tool-drawer-shut");

    protected override void Behind(Painter p)
    {
        // The blurred cellar has to be painted before the half-transparent shade, which darkens
        // it.
        p.Blurred(CellarRoom.Ground, -1400, -1100, 2.4f);
        p.Fill(Whole, Tone.Shade.Fade(0.5f));
    }

    protected override void Build(Set set)
    {
        set.Chest(Wood, 0, 10, -24, 74, 15);
        set.Box(Wood, 0, 10, 0, 70, 42, 13, 2, new(new(92, 100, 88), Grain.Cloth));
        set.Named("tool-drawer-candle", new(CandleStub), -20, 9, -2);
        // OldKey is modelled upright, and the nod of -90 lays it flat on the bottom of the drawer.
        set.Named("tool-drawer-key", new(OldKey), 8, 9, 13, turn: 14, nod: -90);
        set.Named("tool-drawer-tape-measure", Finds.TapeMeasure, -24, 10, 13, turn: -18, scale: 0.9f);
        set.Named("tool-drawer-pencil", Set.Lying(Finds.Pencil, -30), 22, 10, -6, scale: 0.8f);
        set.Named("tool-drawer-bolt", Finds.NutAndBolt, -28, 10, -12, turn: 30, scale: 0.5f);
        set.Named("tool-drawer-stone", Finds.PetRock, 30, 10, 12, scale: 0.5f);
        set.Apart("tool-drawer-tin-knife", Set.Lying(HouseFinds.TinKnife, 62), 4, 10, -2, scale: 1.2f);
        // The lid is apart from the ground because it vanishes on its own. It hangs at y = -4,
        // above the things at 9 and 10.
        set.Apart("tool-drawer-shut", new Sculpture(c =>
        {
            // Five boards, 15 from middle to middle and 14.8 wide, leave narrow joints and reach
            // from -37.4 to 37.4. With a depth of 44 the lid covers the box of 70 by 42.
            for (var i = 0; i < 5; i++)
                c.Block(Wood.Lit(0.08f), new(-30 + i * 15, 0, 0), new(14.8f, 1.8f, 44), 0.5f);
            // The battens lie on the upper side: their tops are at -2.2, those of the boards at
            // -0.9.
            foreach (var z in new[] { -14f, 14 })
                c.Block(Wood.Lit(-0.05f), new(0, -1.4f, z), new(71, 1.6f, 4), 0.5f);
            c.Ball(Material.Brass, new(0, -3.4f, 4), new Vector3(3, 2.4f, 3));
            // The boards are 1.8 thick, so -0.9 is their upper face, and the nod of -90 lays the
            // sign down on it.
            using (c.At(-19, -0.9f, 1, turn: 8, nod: -90))          // burnt in, so that nobody looks for spoons
                c.Sign(Wood.Lit(-0.55f), "hammer-nails", default, 15, 0.4f);
            using (c.At(20, -0.9f, 2, turn: -6, nod: -90))
                c.Sign(Wood.Lit(-0.55f), "screwdriver", default, 13, 0.4f);
        }), 0, -4, 0);
    }

    /// <summary>In its saucer; it has burned for many a search.</summary>
    private static void CandleStub(Clay c)
    {
        // The outline is turned around the upright axis, x being the radius: the saucer is 7 wide
        // from the middle to its lip, which stands 1.4 above its foot.
        c.Turned(Makings.Glaze(new(92, 134, 150)), "M0 0L6 0L7 -1.4L6 -1.2L0 -0.8Z", 0.3f);
        // The rim of the wax rises to -5.6 while its middle stays at -5, which leaves the hollow
        // around the wick.
        c.Turned(Makings.Glaze(new(238, 226, 196)), "M0 -0.8L3 -0.8L2.6 -5L1.6 -5.6L0 -5Z", 0.4f);
        // The wick starts at -4.8, just inside the wax, so that no gap shows below it.
        c.Bend(Makings.Dark, 0.24f, 0.2f, 0, new(0, -4.8f, 0), new(0.2f, -6.2f, 0), new(0.9f, -6.8f, 0));
    }

    private static void OldKey(Clay c)
    {
        c.Ring(Rust, new(0, -9, 0), 2.8f, 0.8f);
        // The shaft begins at -6.4, within the thickness of the ring, whose lower side is at about
        // -6.2.
        c.Rod(Rust, 0.8f, 0.8f, 0, new(0, -6.4f, 0), new(0, 7, 0));
        // The two teeth begin at x = 0.4, inside the shaft with its radius of 0.8, and so grow out
        // of it.
        foreach (var y in new[] { 4f, 6.4f })
            c.Block(Rust, new(1.9f, y, 0), new(3, 1.4f, 1.2f), 0.3f);
    }
}
