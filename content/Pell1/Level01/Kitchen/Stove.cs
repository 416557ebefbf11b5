using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private const float BrewingSeconds = 7.5f;

    private ZoomShot AtStove()
    {
        var spot = kitchen.ByLight.Group("stove spot");
        var tonic = kitchen.ByLight.Part(KitchenRoom.Tonic).Says("Pell_L1_Tonic").Hidden();
        var stove = ZoomShot(7, spot.Area("stove", 850, 560, 180, 300).Hidden(), Stove.Ground);
        stove.Area("gas", 60, 610, 400, 120).Says("Pell_L1_Gas");
        var range = stove.Group("range");
        var (pipe, pot) = (range.Over(Stove.ValveWheel), range.Spot("pot", 560, 300, 520, 420));
        var wheel = stove.Part(Stove.ValveWheel).Hidden();
        var water = stove.Part(Stove.Water).Hidden();
        Thing[] sprigs =
            [stove.Part(Stove.Sprig1).Hidden(), stove.Part(Stove.Sprig2).Hidden(), stove.Part(Stove.Sprig3).Hidden()];
        var tonicInThePot = stove.Part(Stove.Tonic).Hidden();
        var (flames, steam) = (stove.Part(Stove.Flames).Hidden(), stove.Part(Stove.Steam).Hidden());
        Thing[] flask = [.. Stove.Flask.Select(filled => stove.Part(filled).Hidden())];
        var ladle = stove.Part(Stove.Ladle).Hidden();

        var brewing = StepsOn(31, range, inOrder: true);
        brewing.Drop(ValveWheel, pipe).Later().Says("Pell_L1_Inter_4").Sounds(HouseSounds.GearTurns)
            .Plays(1.4f, clip => clip.Appear(wheel, until: 0.2f).Spin(wheel, -180, 0.3f, 1).Appear(water, 0.9f)
                .At(0.9f, Sound(HouseSounds.WaterDrop).Play)).SaysFirst("Pell_L1_ReadFirst")
            .Refuses("Pell_L1_WheelTooBig", HandWheel).Refuses("Pell_L1_WaterFirst");
        for (var i = 0; i < 2; i++)
            AddSprig(i);
        // The tap is shut, the gas lit; what was water is medicine, and fills the flask.
        AddSprig(2, BrewingSeconds, clip => clip.Spin(wheel, 180, 0.7f, 1.3f).At(0.7f, Sound(HouseSounds.GearTurns).Play)
                .Appear(flames, 1.4f, 1.8f).Vanish(water, 1.1f, 1.5f).Appear(tonicInThePot, 1, 3).Appear(steam, 2, 3)
                .At(2, Hub.ShowAlphaText, "Pell_L1_TenMinutes")
                .Show(flask[0], 3.8f).At(3.8f, Sound(HouseSounds.GlassClink).Play).Appear(ladle, 4.2f, 4.5f).Frames(flask, 4.5f, 5.7f).At(4.5f, Sound(HouseSounds.WaterDrop).Play)
                .At(5.2f, Sound(HouseSounds.WaterDrop).Play).Vanish(ladle, 5.9f, 6.2f).At(6.2f, Sound(HouseSounds.GlassClink).Play))
            .Hides(spot).Shows(tonic, garage.Part(GarageRoom.Tonic).Says("Pell_L1_TonicFlask").Hidden()).ThenCloses(0.6f)
            .Started.Calls(script.ShowTaskOneCompleted);
        stove.Trigger.SaysAfterwards("Pell_L1_Tonic");
        return stove;

        Step AddSprig(int i, float seconds = 0.5f, Action<AnimationClip>? then = null) =>
            brewing.Drop(Hawthorn, pot).Says("Pell_L1_Inter_53").Sounds(HouseSounds.WaterDrop).Plays(seconds, clip =>
            {
                clip.Appear(sprigs[i], until: 0.5f);
                then?.Invoke(clip);
            });
    }
}

/// <summary>The range: a pipe with an empty spindle at the left, the copper pot under its tap at the right.</summary>
internal sealed class Stove() : CloseUp(HouseLight.Kitchen)
{
    private const float TapX = 800, TapY = 276, FlaskX = 424;
    private const int Levels = 4;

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

    /// <summary>The hawthorn has coloured the water, and the tap is shut.</summary>
    public static Painting Tonic { get; } = View.Part("stove-tonic");
    /// <summary>Gas burns below the pot.</summary>
    public static Painting Flames { get; } = View.Part("stove-flames");
    /// <summary>The flask for the tonic, from empty to full.</summary>
    public static IReadOnlyList<Painting> Flask { get; } = [.. Enumerable.Range(0, Levels).Select(level => View.Part($"stove-flask-{level}"))];
    /// <summary>A ladle, pouring into the flask.</summary>
    public static Painting Ladle { get; } = View.Part("stove-ladle");

    /// <summary>The tonic, wherever it is seen.</summary>
    public static readonly SKColor Red = new(196, 60, 60);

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
        s.Apart("stove-tonic", p =>
        {
            using var surface = Paths.Oval(new SKRect(Mouth.Left, Mouth.Top + 14, Mouth.Right, Mouth.Bottom + 14));
            using (p.InsideVessel(Mouth))
            {
                p.Blend(surface, new SKPoint(0, Mouth.Top), new SKPoint(0, Mouth.Bottom), Red.Lit(-0.4f).Fade(0.8f), Red.Lit(0.2f).Fade(0.72f));
                p.Hollow(surface, 10);
                foreach (var (x, y, size) in new[] { (690f, 452f, 12f), (742, 476, 8), (850, 440, 10), (930, 466, 13), (804, 484, 7) })
                    using (var bubble = Paths.Oval(new SKRect(x - size, y - size * 0.5f, x + size, y + size * 0.5f)))
                        p.Line(bubble, Red.Lit(0.6f).Fade(0.8f), 2.4f);
            }
        });
        s.Apart("stove-flames", p =>
        {
            for (var i = 0; i < 13; i++)
            {
                var (x, high) = (624 + i * 33f, 30 + i * 7 % 4 * 5f);
                var y = 738 - MathF.Pow((i - 6) / 6f, 2) * 16;
                using var tongue = Paths.Parse("M-10 0C-14 -40 -3 -60 0 -100C3 -60 14 -40 10 0Z", x, y, high / 100);
                using var flame = Paths.Parse("M-30 0C-38 -40 -9 -60 0 -100C9 -60 38 -40 30 0Z", x, y, high / 100);
                p.Blend(flame, new SKPoint(0, y - high), new SKPoint(0, y), new(150, 210, 255, 210), new(50, 96, 230, 230));
                p.Shining(flame);
                p.Fill(tongue, new SKColor(226, 244, 255, 220));
            }
            p.Later(q => q.Glow(820, 726, 250, new(90, 140, 255), 0.3f));
        });
        for (var level = 0; level < Levels; level++)
        {
            var full = level * 0.19f;
            s.Apart($"stove-flask-{level}", p => p.Flask(FlaskX, 742, 290, Red, full));
        }
        s.Apart("stove-ladle", p =>
        {
            p.Strand($"M{FlaskX + 2} 418C{FlaskX + 6} 430 {FlaskX + 4} 450 {FlaskX + 2} 560", Red.Lit(0.1f), 9);
            p.Put(new Prop(Finds.Ladle) { Turn = 64 }, FlaskX + 52, 464, 230, Footing.Free);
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
    }
}
