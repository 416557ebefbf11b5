using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>Milk, dill and cloudberries, over a small flame. What becomes of them, the notebook knows.</summary>
    private void AtBench()
    {
        var read = InNotebook();
        var bench = ZoomShot(36, laboratory.Area("bench", 660, 380, 450, 190), BenchView.Ground);
        var (light, fill, cook) = (StepsIn(25, bench, inOrder: true), StepsIn(35, bench), StepsIn(33, bench, inOrder: true));
        var (flame, pan) = (bench.Part(BenchView.Flame).Hidden(), bench.Part(BenchView.EmptyPan));
        var burner = bench.Part(BenchView.BurnerInItsRing).Hidden();
        var flasks = new List<Thing>();
        var white = bench.Part(BenchView.WhiteSauce).Hidden();
        var stream = bench.Part(BenchView.Stream).Hidden();
        // What comes first lies above what comes later.
        var unfinished = bench.Area("tap, not all in", BenchView.Tap.Area).Says("Pell_L16_NotAllIn");
        var nothingBurns = bench.Area("tap, nothing burns", BenchView.Tap.Area).Says("Pell_L16_ColdPan");
        var unread = bench.Area("tap, recipe unread", BenchView.Tap.Area).Says("Pell_L16_Unread");
        script.whereTheRecipeIs = bench.Area("tap, too early", BenchView.Tap.Area).Says(Line(37));
        read.Hides(unread);
        bench.Refuses("Pell_L16_CantRead", Notebook);

        var burns = BenchView.BurnerInItsRing.Area;
        var ring = bench.Spot("ring for a burner", new(burns.Left - 30, burns.Top - 40, burns.Right + 30, burns.Bottom + 10));         // also above its wick
        light.Drop(Burner, ring).Says(Line(38)).Sounds(HouseSounds.MetalClang).Plays(0.3f, clip => clip.Appear(burner, until: 0.25f));
        var lit = light.Drop(Matches, ring).Says(Line(39)).Sounds(HouseSounds.LampOn).Plays(0.6f, clip => clip.Appear(flame, 0.2f, 0.5f)).Hides(nothingBurns);
        var tap = Once(bench, lit, read, Pours(Milk, BenchView.MilkInPlace), Pours(Dill, BenchView.DillInPlace), Pours(Berries, BenchView.BerriesInPlace)).Area("tap", BenchView.Tap.Area);
        cook.Click(tap).Sounds(HouseSounds.WaterDrop).Plays(2.2f, clip => clip
            .Appear(stream, 0.2f, 0.5f).At(1, Sound(HouseSounds.WaterDrop).Play).Appear(white, 0.7f, 1.7f).Vanish(pan, 1.6f, 1.7f).Vanish(stream, 1.8f, 2.1f)).Hides(tap, unfinished);
        var stir = cook.Drop(Cocoa, BenchView.WhiteSauce).Says(Line(41)).SaysFirst("Pell_L16_EmptyPan").Sounds(HouseSounds.WaterDrop);
        var sauce = Empties(Notebook, bench.Collectable(Sauce, BenchView.BrownSauce).Hidden());
        stir.Plays(1.1f, clip => clip.Appear(sauce, 0.2f, 0.9f).Vanish(white, 0.8f, 1));
        laboratory.FromAfar(858, 422, width: 241, [burner, flame, .. flasks, pan, white, sauce]);

        Step Pours(int flask, Painting place)
        {
            var full = bench.Part(place).Hidden();
            flasks.Add(full);
            return fill.Drop(flask, place).Says(Line(40)).Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(full, until: 0.3f).Shift(full, 0, -16, until: 0).Shift(full, 0, 0, 0.1f, 0.45f));
        }
    }
}

/// <summary>Three places with a sign, one pipe, one tap, one pan. He has built it so that it can't be done wrong.</summary>
internal sealed class BenchView() : SmallSet(LabLight.Cabin, centimetre: 11, above: 10, far: 230)
{
    private const float Top = 31, Pipe = -32;

    private static readonly Vector3 Ring = new(31, Top, 2);

    private static readonly BenchView View = new();
    public static Painting Ground { get; } = View.Background("bench-view");
    public static Painting Tap { get; } = View.Detail("bench-tap");
    public static Painting BurnerInItsRing { get; } = View.Part("burner-in-its-ring");
    public static Painting Flame { get; } = View.Part("flame-on-the-bench");
    public static Painting MilkInPlace { get; } = View.Part("milk-in-place");
    public static Painting DillInPlace { get; } = View.Part("dill-in-place");
    public static Painting BerriesInPlace { get; } = View.Part("berries-in-place");
    public static Painting Stream { get; } = View.Part("sauce-runs");
    public static Painting EmptyPan { get; } = View.Part("empty-pan");
    public static Painting WhiteSauce { get; } = View.Part("white-sauce");
    public static Painting BrownSauce { get; } = View.Part("brown-sauce");

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 900, 400);

    protected override void Build(Set set)
    {
        var white = new Material(new(230, 224, 206), Grain.None, 1, 0, 0.6f);
        set.Boards(LabFurniture.Wood, 0, Top, 0, 128, 52, 4, 4);
        set.Shape(c =>
        {
            for (var row = 0; row < 5; row++)
                for (var column = 0; column < 9; column++)
                    c.Block(LabFurniture.Tile.Lit((row + column) % 3 * 0.03f), new(column * 15 - 60, Top - 8 - row * 15, -26), new(14.6f, 14.6f, 2), 1);
        });
        set.Put(Pipes, 0, Top, 0);
        set.Named("bench-tap", Cock, 0, Top, 0);
        set.Put(Finds.Spoon, 52, Top, 16, 0, -84, 60, 0.8f);
        set.Put(Finds.Lemon, -48, Top, 12, 20, scale: 0.8f);
        set.Apart("burner-in-its-ring", LabFinds.Burner, Ring.X, Ring.Y, Ring.Z, 40);
        set.Apart("flame-on-the-bench", new(c =>        // a crown of flames, which looks out between the legs
        {
            foreach (var at in Makings.Circle(7, 4.6f, 0))
                using (c.At(at.X, at.Y, at.Z, scale: 0.6f))
                    c.Put(LabFinds.Flame);
        }), Ring.X, Ring.Y - 9.4f, Ring.Z);
        foreach (var (i, (name, flask)) in new[] { ("milk", LabFinds.Milk), ("dill", LabFinds.Dill), ("berries", LabFinds.Berries) }.Index())
            set.Apart($"{name}-in-place", flask, Places[i], Top + Pipe - 22, 0, roll: 180);
        set.Apart("empty-pan", LabFinds.Pan(null), Ring.X, Ring.Y - 17, Ring.Z, -24);
        set.Apart("white-sauce", LabFinds.Pan(white), Ring.X, Ring.Y - 17, Ring.Z, -24);
        set.Apart("brown-sauce", LabFinds.Sauce, Ring.X, Ring.Y - 17, Ring.Z, -24);
        set.Apart("sauce-runs", new(c => c.Rod(white, 0.8f, 0.5f, 0, default, new(0, 7, 0))), 32, Top + Pipe + 7, 0);
    }

    private static readonly float[] Places = [-40, -18, 4];

    /// <summary>Three funnels over their signs, a pipe, and a ring for the pan. The ground is the bench.</summary>
    public static Sculpture Pipes { get; } = new(c =>
    {
        Material glass = new(new(150, 200, 200), Grain.None, 1, 0, 1) { Clear = 0.5f };
        foreach (var x in new[] { -52f, 14 })
            c.Rod(LabFinds.Iron, 1.4f, 1.4f, 0, new(x, 0, -6), new(x, Pipe - 4, -6));
        c.Rod(glass, 2.4f, 2.4f, 0, new(-53, Pipe, 0), new(26, Pipe, 0));
        foreach (var (i, x) in Places.Index())
        {
            using (c.At(x, Pipe, 0))
                c.Turned(Material.Brass, "M0 0L2.6 0L2.8 -4L5 -7L0 -7Z", 0.5f);
            // what belongs there
            c.Block(Makings.White, new(x, Pipe + 11, 3), new(13, 13, 1.4f), 1.6f);
            c.Rod(Material.Brass, 0.4f, 0.4f, 0, new(x, Pipe, 2.6f), new(x, Pipe + 6, 3));
            using var sign = c.At(x, Pipe + 11, 4, scale: 1.5f);
            if (i == 0)
                LabFinds.Cow(c);
            else if (i == 1)
                LabFinds.Twig(c, new(0, 3, 0.3f), 5.6f);
            else
                LabFinds.Berry(c, new(0, 0.6f, 0.3f), 2.3f);
        }
        using (c.At(Ring.X, 0, Ring.Z, 60))
        {
            foreach (var at in Makings.Circle(3, 11, 0))
                c.Rod(LabFinds.Iron, 0.9f, 0.9f, 0, at * 1.2f, at with { Y = -16 });
            c.Hoop(LabFinds.Iron, -16, 11, 1);
            c.Hoop(Material.Brass.Lit(-0.2f), -0.6f, 9, 0.7f);                 // the size of a burner
        }
        using (c.At(-12, 0, -14))
            c.Put(LabFurniture.Necked(new(168, 84, 196), 1.2f, -8));
        using (c.At(54, 0, -6, scale: 0.8f))
            c.Put(Finds.Salt);
    });

    /// <summary>Its tap, in the same place.</summary>
    public static Sculpture Cock { get; } = new(c =>
    {
        using var place = c.At(25, Pipe, 0, scale: 1.1f);
        c.Rod(Material.Brass, 2.8f, 2.8f, 0, new(-5, 0, 0), new(2, 0, 0));
        c.Bend(Material.Steel, 2.6f, 2, 0, new(1, 0, 0), new(5, 0, 0), new(6.4f, 2.4f, 0), new(6.4f, 4, 0));
        using (c.At(6.4f, 6, 0))
            c.Turned(Material.Steel, "M0 0L3 0L3 -2.4L0 -2.4Z", 0.2f);
        c.Rod(Material.Brass, 1.2f, 1.2f, 0, new(1, -2, 0), new(1, -6.4f, 0));
        c.Rod(Makings.Glaze(new(200, 60, 46)), 1.6f, 1.6f, 0, new(-4.4f, -7.4f, 0), new(6.4f, -7.4f, 0));
    });
}
