using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Warm light in a hatch. A beak opens wider than the chick.</summary>
internal sealed class Feeding : Room
{
    private static readonly SKRect Opening = new(330, 130, 1590, 840);

    private static readonly SKColor Night = new(58, 34, 40);

    private static readonly Feeding View = new();
    public static Painting Ground { get; } = View.Background("feeding");
    public static Painting PimAtTheHatch { get; } = View.Part("pim-at-the-hatch");
    public static Painting ChickHungry { get; } = View.Part("chick-hungry");
    public static Painting ChickFull { get; } = View.Part("chick-full");
    public static Painting SyringeAtTheBeak { get; } = View.Part("syringe-at-the-beak");
    public static Painting EmptySyringe { get; } = View.Part("empty-syringe");
    public static Painting KeyOnTheRail { get; } = View.Part("key-on-the-rail");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(40, 20, 70), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 116, 156), new(100, 104, 146));
        s.Lamp(960, 500, 400, new(255, 206, 120), 0.7f, reach: 640, size: 240);
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1920, 1080), ClinicLight.Tile.Of(new(196, 214, 226)), 200, 140, 6, vary: 0.06f);
            p.Plate(Opening.Shrink(-46), Material.Oak, 12, 10);
            using var light = Paths.Box(Opening, 6);
            p.Blend(light, new SKPoint(0, Opening.Top), new SKPoint(0, Opening.Bottom), new(255, 206, 112),
                new(255, 232, 164), new(240, 168, 84));
            using (p.Inside(light))
            {
                p.Line(Opening.Left, 220, Opening.Right, 220, Night.Lit(0.2f), 10);
                foreach (var (x, size) in new[] { (430f, 62f), (1440, 58) })
                {
                    p.Line(x, 220, x, 290, Night.Lit(0.2f), 9);
                    p.SoftFill(Paths.Circle(x, 290 + size, size), Night.Lit(0.2f), 3);
                }
            }
            p.Shining(light, 0.9f);
            p.Hollow(light, 34, 0.6f);
            p.Form(new SKRect(250, 836, 1670, 900), Material.Oak.Lit(0.2f), 10);
        });
        s.Apart("pim-at-the-hatch", p => Pim(p, Hungry.Without(0)));
        s.Apart("chick-hungry", p => Pim(p, Hungry.Only(0)));
        s.Apart("chick-full", p => Pim(p, Fed.Only(0)));
        s.Apart("syringe-at-the-beak",
            p => p.Put(new Prop(ClinicItems.Feeder(5, isFull: true)) { Flip = true, Turn = 16 }, 490, 610, 170, Footing.Free));
        s.Apart("empty-syringe",
            p => p.Put(new Prop(ClinicItems.Feeder(0, isFull: false)) { Flip = true, Turn = 16 }, 490, 610, 170, Footing.Free));
        s.Apart("key-on-the-rail", p =>
        {
            p.Line(560, 212, 560, 262, Night.Lit(0.2f), 9);
            p.Put(ClinicItems.GateKey with { Turn = 90 }, 572, 484, 150, Footing.Free);
        });
    }

    private static readonly Sculpture Hungry = ClinicFittings.Pim(isHungry: true), Fed = ClinicFittings.Pim(isHungry: false);

    private static void Pim(Painter p, Sculpture pim) => ClinicFittings.PutPim(p, pim, 1240, 1330, 8.6f);
}
