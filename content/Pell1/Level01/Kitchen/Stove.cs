using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtStove()
    {
        var spot = kitchen.ByLight.Group("stove spot");
        var tonic = kitchen.ByLight.Part(KitchenRoom.Tonic).Says("Pell_L1_Tonic").Hidden();
        var stove = ZoomShot(7, spot.Area("stove", 850, 560, 180, 300).Hidden(), Stove.Ground);
        var range = stove.Group("range");
        var (pipe, pot) = (range.Over(Stove.ValveWheel), range.Spot("pot", 560, 300, 520, 420));
        var wheel = stove.Part(Stove.ValveWheel).Hidden();
        var water = stove.Part(Stove.Water).Hidden();
        Thing[] sprigs =
            [stove.Part(Stove.Sprig1).Hidden(), stove.Part(Stove.Sprig2).Hidden(), stove.Part(Stove.Sprig3).Hidden()];
        var steam = stove.Part(Stove.Steam).Hidden();

        var brewing = StepsOn(31, range, inOrder: true);
        brewing.Drop(ValveWheel, pipe).Later().Says("Pell_L1_Inter_4").Sounds(HouseSounds.GearTurns)
            .Plays(1.4f, clip => clip.Appear(wheel, until: 0.2f).Spin(wheel, -180, 0.3f, 1).Appear(water, 0.9f)
                .At(0.9f, Sound(HouseSounds.WaterDrop).Play)).SaysFirst("Pell_L1_ReadFirst").Refuses("Pell_L1_WaterFirst");
        for (var i = 0; i < 2; i++)
            AddSprig(i);
        AddSprig(2).Hides(spot).Shows(steam, tonic, garage.Part(GarageRoom.Tonic).Says("Pell_L1_TonicFlask").Hidden()).ThenCloses(1.2f).Started.Calls(script.ShowTaskOneCompleted);
        return stove;

        Step AddSprig(int i) => brewing.Drop(Hawthorn, pot).Says("Pell_L1_Inter_53").Sounds(HouseSounds.WaterDrop)
            .Plays(0.5f, clip => clip.Appear(sprigs[i]));
    }
}

/// <summary>The range: a pipe with an empty spindle at the left, the copper pot under its tap at the right.</summary>
internal sealed class Stove() : CloseUp(HouseLight.Kitchen)
{
    private const float TapX = 800, TapY = 276;

    private static readonly SKRect Pot = new(560, 440, 1080, 730);
    private static readonly SKPoint Spindle = new(270, 330);
    private static readonly Material Pipe = Material.Copper.Lit(-0.06f);

    /// <summary>The opening of the pot.</summary>
    private static readonly SKRect Mouth = new(576, 380, 1064, 500);

    private static readonly Stove View = new();
    public static Painting Ground { get; } = View.Background("stove");
    /// <summary>The red wheel on its spindle. It can turn about the middle of its picture.</summary>
    public static Painting ValveWheel { get; } = View.Part("stove-valve-wheel");
    /// <summary>Water that runs into the pot.</summary>
    public static Painting Water { get; } = View.Part("stove-water");
    /// <summary>The first sprig in the pot.</summary>
    public static Painting Sprig1 { get; } = View.Part("stove-sprig-1");
    /// <summary>The second.</summary>
    public static Painting Sprig2 { get; } = View.Part("stove-sprig-2");
    /// <summary>The third.</summary>
    public static Painting Sprig3 { get; } = View.Part("stove-sprig-3");
    /// <summary>Steam over the pot when the tonic boils.</summary>
    public static Painting Steam { get; } = View.Part("stove-steam");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 640), HouseMaterials.KitchenTiles, 160, 160, 7, 0, 0.16f, 4);
            p.Hollow(Whole, 80, strength: 0.6f);
            p.Pipe(Spindle.X, -20, Spindle.X, 700, 52, Pipe);
            p.Pipe(Spindle.X, 170, TapX, 170, 44, Pipe);
            p.Pipe(TapX, 150, TapX, TapY - 20, 44, Pipe);
            p.Form("M772 236L828 236L820 276L780 276Z", Material.Brass, 4, 5, upright: true);
            Valve(p);
            Top(p);
            p.Vessel(Pot, 64, Material.Copper with { Gloss = 0.95f }, new SKColor(120, 70, 48), 0.86f, 0.03f, 16);
            foreach (var side in new[] { -1, 1 })
                using (p.In(SKMatrix.CreateScale(side, 1, Pot.MidX, 0)))
                {
                    p.Strand("M1060 520C1150 500 1150 590 1050 584", Material.Brass.Color, 22);
                    p.Rivet(1052, 524, 9, Material.Brass);
                    p.Rivet(1044, 580, 9, Material.Brass);
                }
        });
        s.Apart("stove-water", p =>
        {
            using (var surface = Paths.Oval(new SKRect(Mouth.Left, Mouth.Top + 14, Mouth.Right, Mouth.Bottom + 14)))
            using (p.InsideVessel(Mouth))
            {
                p.Blend(surface, new SKPoint(0, Mouth.Top), new SKPoint(0, Mouth.Bottom), new(70, 96, 108), new(126, 158, 166));
                p.Hollow(surface, 10);
            }
            foreach (var (width, strength) in new[] { (1f, 0.55f), (0.62f, 0.5f), (0.34f, 0.7f) })
                using (var ring =
                    Paths.Oval(new SKRect(TapX - 120 * width, 440 - 24 * width, TapX + 120 * width, 440 + 24 * width)))
                    p.Line(ring, new SKColor(214, 236, 240).Fade(strength), 3);
            using var jet = Paths.Parse("M786 276L814 276C810 330 810 380 814 440L786 440C790 380 790 330 786 276Z");
            p.Blend(jet, new SKPoint(786, 0), new SKPoint(814, 0), new(176, 208, 218, 200),
                new(240, 250, 252, 235), new(130, 168, 184, 200));
        });
        foreach (var (number, x, turn) in new[] { (1, 670f, -24f), (2, 890, 12), (3, 980, 34) })
            s.Apart($"stove-sprig-{number}", p =>
            {
                using (p.InsideVessel(Mouth))
                    p.Put(Items.Hawthorn with { Turn = turn }, x, 490, 190, Footing.Free);
            });
        s.Apart("stove-steam", p =>
        {
            foreach (var (wisp, width) in new[] { ("M690 400C640 330 740 280 690 200C660 140 720 100 700 40", 46f),
                ("M880 400C940 320 840 260 900 170C930 110 880 60 900 10", 54), ("M1000 410C970 340 1040 290 1000 220", 36) })
                using (var line = Paths.Parse(wisp))
                    p.SoftLine(line, new SKColor(236, 240, 240).Fade(0.34f), width, width * 0.42f);
        });
        s.Apart("stove-valve-wheel", p =>
        {
            p.Put(Items.ValveWheel with { Turn = 8 }, Spindle.X, Spindle.Y + 108, 216, Footing.Hanging);
            p.Nut(Spindle.X, Spindle.Y, 17, Material.Brass);
        });
    }

    /// <summary>The valve in the pipe. Its spindle waits for a wheel.</summary>
    private static void Valve(Painter p)
    {
        using (var body = Paths.Circle(Spindle.X, Spindle.Y, 62))
            p.Form(body, Material.Brass.Lit(-0.14f), 6, 10);
        using (var collar = Paths.Circle(Spindle.X, Spindle.Y, 40))
            p.Form(collar, Material.Brass, 4, 5);
        p.Fill(new SKRect(Spindle.X - 17, Spindle.Y - 17, Spindle.X + 17, Spindle.Y + 17), Tone.Shade, 3);
        p.Form(new SKRect(Spindle.X - 14, Spindle.Y - 14, Spindle.X + 14, Spindle.Y + 14), Material.Steel.Lit(0.2f), 2);
    }

    private static void Top(Painter p)
    {
        var iron = Material.Iron.Lit(0.06f);
        p.FloorGround(new SKRect(0, 610, 1260, 780), 300, (q, r) =>
        {
            q.Shape(r, iron);
            foreach (var x in new[] { 250f, 820 })
                foreach (var radius in new[] { 190f, 130, 70 })
                    using (var ring = Paths.Circle(x, 170, radius))
                        q.Line(ring, Tone.Shade.Fade(0.7f), 8);
        }, 1.3f);
        p.Plate(new SKRect(-20, 776, 1280, 900), iron.Lit(-0.12f), 0, 5);
        var rail = new SKRect(-20, 800, 1280, 826);
        p.Shadow(rail, 14);
        p.Shape(rail, Material.Brass, 13);
        using var glow = Paths.Oval(new SKRect(600, 690, 1040, 750));
        p.SoftFill(glow, new SKColor(255, 120, 50).Fade(0.5f), 18);
    }
}
