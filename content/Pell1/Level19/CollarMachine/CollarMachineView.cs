using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>The machine from near. It looks at what it gets, and shows what it is about under a glass.</summary>
internal sealed class CollarMachineView() : WorkshopView(800, 250, Centimetre, above: 7, far: Far)
{
    private const float Centimetre = 9.4f, Far = 260, Foot = 32;

    /// <summary>The middle of the glass, and how large it is.</summary>
    private const float GlassX = 14, GlassY = 6, GlassZ = 36, Glass1 = 19;

    private static readonly CollarMachineView View = new();
    public static Painting Ground { get; } = View.Background("collar-machine");
    public static Painting[] Eyes { get; } = [.. Enumerable.Range(0, 4).Select(mood => View.Part($"machine-eyes-{mood}"))];
    public static Painting Wheel { get; } = View.Part("wheel-of-the-machine");
    public static Painting Tongue { get; } = View.Part("tongue-of-the-machine");
    public static Painting Hot { get; } = View.Part("soldering-machine-on-its-nest");
    public static Painting CollarBitten { get; } = View.Part("collar-in-the-mouth");
    public static Painting Glass { get; } = View.Part("glass-over-the-capsule");
    public static Painting CapsuleShut { get; } = View.Part("lid-of-the-capsule");
    public static Painting Tag { get; } = View.Part("tag-in-the-capsule");
    public static Painting Bell { get; } = View.Part("bell-in-the-capsule");
    public static Painting Lens { get; } = View.Part("lens-in-the-capsule");
    public static Painting Arc { get; } = View.Part("sparks-in-the-capsule");
    public static Painting LeverUp { get; } = View.Part("lever-up");
    public static Painting LeverDown { get; } = View.Part("lever-down");
    public static Painting OnTheTable { get; } = View.Part("collar-below-the-needle");
    public static Painting Strap { get; } = View.Part("strap-below-the-needle");
    public static Painting Buckle { get; } = View.Part("buckle-below-the-needle");
    public static Painting Treadle { get; } = View.Part("treadle");
    public static Painting Collar { get; } = View.Part("collar-that-doors-obey");
    public static Painting Slip { get; } = View.Part("delivery-slip-on-the-tongue");

    /// <summary>Where the wheel turns, in pixels.</summary>
    public static SKPoint AxleAt => new(Wheel.Area.MidX, Wheel.Area.MidY);

    protected override void Build(Set set)
    {
        set.Reach = 16;
        set.Boards(Bench.Lit(-0.1f), 0, Foot, 6, 190, 80, 4, 4);
        set.Put(MachineClay.Body, 0, Foot, 0);
        set.Put(WorkLamp, -62, Foot, -8, 30, scale: 1.2f);
        for (var i = 0; i < 4; i++)
            Machine(set, $"machine-eyes-{i}", MachineClay.Eyes(i));
        set.Apart("wheel-of-the-machine", MachineClay.Wheel, MachineClay.Axle.X, Foot + MachineClay.Axle.Y, MachineClay.Axle.Z);
        Machine(set, "tongue-of-the-machine", MachineClay.Tongue);
        set.Apart("soldering-machine-on-its-nest", WashroomFinds.SolderMachine, MachineClay.Nest.X, Foot + MachineClay.Nest.Y - 1, MachineClay.Nest.Z);
        set.Apart("collar-in-the-mouth", GuestsCollar, -30, Foot - 29, 33, 50, -20, 10);

        set.Apart("glass-over-the-capsule", new(UnderGlass), GlassX, GlassY, GlassZ);
        set.Apart("lid-of-the-capsule", new(c =>
        {
            c.Block(Gold, default, new(29, 20, 2), 6);
            c.Block(Gold.Lit(0.08f), new(0, 0, 0.8f), new(24, 15, 1.4f), 4);
            c.Ball(Tin, new(0, 0, 1.6f), new Vector3(3.4f, 3.4f, 1.4f));
            c.Block(Makings.Dark, new(0, 0, 3), new(5, 1, 0.8f), 0.2f);
        }), GlassX, GlassY, GlassZ + 4);
        set.Apart("tag-in-the-capsule", WorkshopFinds.Tag49, GlassX - 5, GlassY + 1, GlassZ + 2.4f, scale: 0.6f);
        set.Apart("bell-in-the-capsule", Keepsakes.SelasBell, GlassX + 8, GlassY + 1.4f, GlassZ + 2.4f, scale: 1.05f);
        set.Apart("lens-in-the-capsule", WorkshopFinds.Lens, GlassX + 1, GlassY + 9.6f, GlassZ + 2.6f, scale: 0.62f);
        set.Apart("sparks-in-the-capsule", new(c =>
        {
            Material spark = new(new(190, 220, 255), Grain.None) { Glow = 1 };
            for (var i = 0; i < 9; i++)
                using (c.At(0, 0, 0, 0, 0, i * 40))
                    c.Rod(spark, 0.6f, 0.1f, 0, new(0, -2, 0), new(1.6f, -5 - i % 3 * 2, 0), new(-0.4f, -9 - i % 2 * 4, 0));
        }), GlassX, GlassY, GlassZ + 6);
        set.Apart("lever-up", new(c => Lever(c, -26)), 52, Foot - 46, 14);
        set.Apart("lever-down", new(c => Lever(c, 62)), 52, Foot - 46, 14);

        var table = Foot + MachineClay.Table.Y;
        set.Apart("collar-below-the-needle", new(c =>
        {
            c.Block(DarkLeather, new(0, -1, 0), new(22, 2, 6), 0.6f);
            c.Rod(Gold, 2, 2, 0, new(-3, -2.6f, 0), new(3, -2.6f, 0));
        }), 14, table, 14);
        set.Apart("strap-below-the-needle", new(c =>
        {
            c.Block(Leather, new(0, -1.1f, 0), new(20, 2.2f, 6.2f), 0.6f);
            for (var i = 0; i < 4; i++)
                c.Ball(Makings.Dark, new(8 - i * 2.6f, -2.2f, 0), new Vector3(0.6f, 0.3f, 0.6f));
        }), 35, table, 14);
        set.Apart("buckle-below-the-needle", new(c =>
        {
            using var lies = c.At(0, -3, 0, 0, -40);
            foreach (var y in new[] { -4f, 4 })
                c.Rod(Gold, 0.8f, 0.8f, 0, new(-3.6f, y, 0), new(3.6f, y, 0));
            foreach (var x in new[] { -3.6f, 3.6f })
                c.Rod(Gold, 0.8f, 0.8f, 0, new(x, -4, 0), new(x, 4, 0));
            c.Rod(Gold.Lit(0.1f), 0.6f, 0.5f, 0, new(-3.6f, 0, 0.4f), new(4.4f, 0, 1));
        }), -2, table, 16);
        set.Apart("treadle", new(c =>
        {
            c.Block(Gold, new(0, -2, 0), new(34, 2, 16), 1.6f);
            for (var i = 0; i < 5; i++)
                c.Block(Gold.Lit(-0.24f), new(i * 6 - 12, -3, 0), new(1.6f, 0.8f, 12), 0.3f);
            using (c.At(0, -3.2f, 0, nod: -90))
                c.Sign(Makings.Dark, "paw-print", default, 9, 0.8f);
        }), 12, Foot + 1, 38, 0, 24);
        set.Apart("collar-that-doors-obey", WorkshopFinds.DoorCollar, 14, Foot - 30, 32, 40, -8, 6);
        set.Apart("delivery-slip-on-the-tongue", WorkshopFinds.Slip, -31, Foot - 3, 50, 8, 0, -10, 0.9f);
    }

    private static void Machine(Set set, string name, Sculpture part) => set.Apart(name, part, 0, Foot, 0);

    /// <summary>On an arm of brass: an open capsule, much larger than it is, with places for a tag, a bell and a lens.</summary>
    private static void UnderGlass(Clay c)
    {
        c.Ball(new(new(196, 214, 236), Grain.None, 1, 0, 0.5f), new(0, 0, -3), new Vector3(Glass1, Glass1, 2));
        c.Ring(Brass, new(0, 0, -1), Glass1, 1.8f);
        c.Rod(Brass, 1.4f, 1.4f, 0, new(13, -14, -2), new(22, -24, -12));
        c.Block(DarkLeather, new(0, 0, -2), new(37, 14, 2), 0.8f);
        c.Block(Gold, new(0, 2, 0), new(29, 23, 4), 7);
        c.Block(Gold.Lit(-0.34f), new(0, 2, 1.4f), new(25.4f, 19.4f, 3), 5.4f);
        using (c.At(-5, -1.4f, 2.8f, scale: 0.68f))        // places that say who belongs there
            c.Cut(Makings.Dark, WorkshopClay.Bone, 0.7f, 0.2f);
        c.Cut(Makings.Dark, "M5 2.6L11 2.6L10 -2C9.6 -4 6.4 -4 6 -2Z", 6.4f, 0.3f);
        c.Ball(Makings.Dark, new(1, 6.4f, 2.6f), new Vector3(3.8f, 3.8f, 0.6f));
    }

    private static void Lever(Clay c, float roll)
    {
        c.Ball(Gold.Lit(-0.1f), default, new Vector3(4, 4, 2.4f));
        using var _ = c.At(0, 0, 2, 0, 0, roll);
        c.Rod(Gold, 1.3f, 1.1f, 0, default, new(0, -15, 0));
        c.Ball(Glaze(Red), new(0, -17, 0), 3.2f);
    }
}

/// <summary>Straps of all lengths, rolled up like snails in their beds.</summary>
internal sealed class StrapDrawer() : WorkshopView(1140, 800, centimetre: 13, above: 58, far: 150)
{
    private static readonly StrapDrawer View = new();
    public static Painting Ground { get; } = View.Background("drawer-of-straps");
    public static Painting Strap { get; } = View.Part("strap-that-fits");

    protected override void Build(Set set)
    {
        set.Reach = 10;
        set.Box(LilacWood, 0, 14, 0, wide: 78, deep: 40, high: 12, lining: Felt.Lit(-0.1f));
        set.Shape(c =>
        {
            foreach (var x in new[] { -13f, 13 })
                c.Block(LilacWood.Lit(-0.1f), new(x, 9, 0), new(1.6f, 11, 40), 0.5f);
        });
        Material[] leathers = [DarkLeather.Lit(0.1f), Felt.Lit(0.1f), Leather.Lit(0.2f), Glaze(new(80, 150, 150)), Leather.Lit(-0.1f)];
        foreach (var (i, (x, z)) in new[] { (-32f, -10f), (-20, -11), (-31, 9), (-20, 10), (20, -11), (32, -9), (21, 10), (32, 10), (-6, -13), (6, -13) }.Index())
            set.Put(new(c =>
            {
                for (var ring = 0; ring < 3; ring++)
                    using (c.At(0, -2.6f, 0))
                        c.Turned(leathers[i % 5].Lit(ring * 0.05f), $"M{1.1f + ring * 1.7f} -2.4L{2.2f + ring * 1.7f} -2.4L{2.2f + ring * 1.7f} 2.4L{1.1f + ring * 1.7f} 2.4Z", 0.2f);
            }), x, 12, z, i * 50);
        set.Apart("strap-that-fits", Set.Lying(WorkshopFinds.Strap, 20), 0, 11.6f, 4, scale: 0.76f);
    }
}
