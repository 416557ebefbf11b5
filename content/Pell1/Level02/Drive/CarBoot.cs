using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtCarBoot()
    {
        var boot = ZoomShot(1, drive.Area("boot", 640, 650, 110, 230).AlsoTouchedAt(SKRectI.Create(560, 812, 190, 166)).SaysAfterwards(Line(97)), CarBoot.Ground);
        boot.Trigger.Refuses("Pell_L2_NoFlatTyre", Pump);       // its rear wheel is meant
        var steps = StepsIn(0, boot);
        var stick = boot.Collectable(Stick, CarBoot.Stick).Hidden();
        stick.Taken.Says(Line(54));
        var lid = boot.Shutter(CarBoot.Lid);
        var keyhole = boot.Part(CarBoot.Lock);
        steps.Drop(CarKeys, CarBoot.Lock).Says(Line(1)).Sounds(HouseSounds.KeyInLock)
            .Plays(1.4f, clip => clip.Show(stick).Vanish(keyhole, 0.5f, 0.7f).Raise(lid, 0.6f)
                .At(0.6f, Sound(HouseSounds.DoorOpen).Play))
            .Hides(lid);
    }
}

/// <summary>The back of the old car, patched like its side. Under the lid lie a rug and a stick.</summary>
internal sealed class CarBoot() : SmallSet(SurgeryLight.Dawn, centimetre: 10.6f, above: 10, far: 170)
{
    private static readonly Material Paint = Makings.Glaze(new(172, 42, 40)) with { Gloss = 0.4f },
        Rug = Makings.Cloth(new(70, 118, 128)),
        Fringe = Makings.Cloth(new(224, 178, 92));

    /// <summary>A fold of the rug from the side.</summary>
    private const string Fold = "M-10 -2.6L10 -2.6C13.4 -2.6 13.4 2.6 10 2.6L-10 2.6C-13.4 2.6 -13.4 -2.6 -10 -2.6Z";

    private static readonly CarBoot View = new();
    public static Painting Ground { get; } = View.Background("car-boot");
    public static Painting Stick { get; } = View.Part("car-boot-stick");
    public static Painting Lid { get; } = View.Part("car-boot-lid");
    public static Painting Lock { get; } = View.Part("car-boot-lock");

    protected override void Behind(Painter p)
    {
        p.Blend(new SKRect(0, 0, Width, 400), new(176, 150, 200), new(246, 186, 184), new(255, 222, 180));
        using var hedge = Paths.Parse("M-20 900L-20 150C120 110 240 160 380 130C560 100 760 170 900 136"
            + "C1040 110 1160 150 1280 120L1280 900Z");
        p.Foliage(hedge, new(92, 140, 88), 34, new SKColor(250, 196, 196), 0.9f);
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Paint, new(0, 10, -30), new(116, 72, 62), 15);
            c.Block(Paint, new(0, -34, -52), new(92, 50, 40), 14, join: 12);
            c.Block(Paint.Lit(-0.6f), new(0, -2, -14), new(84, 34, 44), 5, cut: true);
        });
        set.Shape(c =>
        {
            c.Block(Makings.Glaze(new(120, 150, 166)), new(0, -40, -33), new(64, 22, 3), 6);
            c.Bend(SurgeryMaterials.Chrome, 1, 1, 0, new(-33, -28, -31), new(0, -27.4f, -30), new(33, -28, -31));
            c.Patch(Fringe, Makings.Paper, new(40, 29.4f, 1.4f), 8, roll: -9);
            foreach (var side in new[] { -1, 1 })
            {
                using (c.At(side * 49, 14, 0.4f, turn: side * 16))
                {
                    c.Ball(SurgeryMaterials.Chrome, default, new Vector3(6.4f, 8.4f, 2));
                    c.Ball(Makings.Glaze(new(206, 34, 34)) with { Glow = 0.1f }, new(0, -1, 1.6f), new Vector3(4.9f, 5.6f, 2));
                    c.Ball(Makings.Glaze(Makings.Apricot), new(0, 5.4f, 1), new Vector3(3.4f, 1.7f, 1.6f));
                }
                c.Rod(SurgeryMaterials.Chrome, 2.4f, 2.4f, 0, new(side * 24, 30, 5), new(side * 24, 41, 6));
            }
            c.Bend(SurgeryMaterials.Chrome, 3.6f, 3.6f, 0, new(-62, 36, -6), new(-54, 37, 4), new(0, 37, 6),
                new(54, 37, 4), new(62, 36, -6));
            c.Block(Makings.White, new(0, 25, 1.8f), new(28, 9, 1.2f), 0.6f);
        });
        set.Shape(c =>
        {
            for (var fold = 0; fold < 3; fold++)          // one soft rug, laid together twice
                using (c.At(-9 + fold * 1.4f, 12 - fold * 4.8f, -15 + fold * 0.7f, turn: fold % 2 * 3 - 2, roll: fold % 2 - 0.5f))
                    foreach (var (from, to, isBand) in new[] { (-27f, -19f, false), (-19, -16.4f, true), (-16.4f, -13, false), (-13, -11.4f, true), (-11.4f, 10, false),
                        (10, 11.6f, true), (11.6f, 15, false), (15, 17.6f, true), (17.6f, 27, false) })
                        using (c.At((from + to) / 2, 0, 0, turn: 90))
                            c.Cut((isBand ? Fringe.Lit(-0.12f) : Rug).Lit(fold * 0.05f), Fold, to - from, 0.02f);
            for (var i = 0; i < 18; i++)
                c.Rod(Fringe, 0.5f, 0.35f, 0, new(-35 + i * 3, 12.6f, -3), new(-35.4f + i * 3, 15.6f, -1.4f));
        });
        set.Put(Finds.Basket, 27, 12, -16, 24, scale: 0.8f);
        set.Apart("car-boot-stick", OriskasThings.Stick, -33, 6, -1, roll: 79, scale: 1.9f);
        set.Apart("car-boot-lid", new(c =>
        {
            c.Block(Paint.Lit(0.05f), new(0, -2, 0.4f), new(93, 42, 7), 3.4f);
            c.Rod(SurgeryMaterials.Chrome, 0.8f, 0.8f, 0, new(0, -19, 4), new(0, 4, 4));
            c.Block(SurgeryMaterials.Chrome, new(0, 10, 4.2f), new(24, 8, 3), 3);
            foreach (var x in new[] { -27f, 27 })
                c.Block(SurgeryMaterials.Chrome, new(x, -21, 0), new(7, 5, 5), 1.4f);
            c.Patch(Makings.Cloth(new(104, 150, 172)), Makings.Paper, new(-29, 6, 3.8f), 7, roll: 14);
        }), 0, 0, 0);
        set.Apart("car-boot-lock", new(c =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Material.Brass, "M0 0L3.2 0L3.2 -1L2.6 -1.6L0 -1.6Z", 0.3f);
            c.Ball(Makings.Dark, new(0, -0.6f, 1.6f), new Vector3(0.8f, 0.8f, 0.4f));
            c.Block(Makings.Dark, new(0, 0.6f, 1.6f), new(0.7f, 2, 0.5f), 0.1f);
        }), 0, 10, 5.6f);
    }

    protected override void Air(Scenery s) => s.OnBack(p => p.Text("HARROW", 630, 710, 50, new(60, 50, 70), by: Writing.Sign));
}
