using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    /// <summary>Returns the step that ends the repair.</summary>
    /// <param name="oldSmall">The fans as they are seen below the bonnet.</param>
    private Step AtEngine(ZoomShot engine, Thing oldSmall, Thing newSmall)
    {
        var repair = StepsIn(3, engine, inOrder: true);
        var (fan, oilHole, waterHole) = (SKRectI.Create(150, 220, 420, 420), SKRectI.Create(710, 240, 180, 180),
            SKRectI.Create(950, 240, 180, 180));
        var oldFan = engine.Part(Engine.EngineOldFan);
        var looseFan = engine.Part(Engine.LooseFan).Hidden();
        var newFan = engine.Part(Engine.EngineNewFan).Hidden();
        var oil = engine.Part(Engine.OilIn).Hidden();
        var water = engine.Part(Engine.WaterIn).Hidden();
        var caps = engine.Part(Engine.EngineCaps);
        var capsOff = engine.Part(Engine.CapsOff).Hidden();
        var openCaps = engine.Area("caps", 710, 240, 420, 180).Hidden();
        var capsWait = engine.Area("caps before the fan", 710, 240, 420, 180).Says("Pell_L6_FanFirst");
        var closeCaps = engine.Area("caps to put back", 710, 590, 370, 200).Hidden();
        repair.Drop(Spanner, fan).Says(Line(3)).Sounds(HouseSounds.GearTurns).Hides(oldFan).Shows(looseFan);
        repair.Click(looseFan).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Vanish(looseFan))
            .Hides(oldSmall);
        repair.Drop(EngineFan, fan).Says(Line(4)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(newFan))
            .Hides(capsWait).Shows(openCaps, newSmall);
        repair.Click(openCaps).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Vanish(caps, 0, 0.3f).Appear(capsOff, 0.3f))
            .Hides(openCaps).Started.Calls(script.BG1EngineCapsHasopened);
        repair.Drop(Oil, oilHole).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(oil))
            .Started.Calls(script.BG1DroppedAlloils);
        repair.Drop(Water, waterHole).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(water))
            .Started.Calls(script.BG1DroppedAlloils);
        var close = repair.Click(closeCaps).Later().Sounds(HouseSounds.LockOpens).Hides(capsOff, closeCaps).Shows(caps);
        close.Started.Calls(script.BG1Carmechshowearrly);
        close.Completed.Calls(script.BG1EngineHasFixedandAirHasFilled).Calls(Hub.ZoomShotManager!.CloseAllZoomShots, 0.6f);
        script.CloseCapsInEngineZS = closeCaps;
        return close;
    }
}

/// <summary>A fan with one blade left, and two caps: a drop of oil, a drop of water.</summary>
internal sealed class Engine() : CloseUp(DesertLight.Noon)
{
    public static readonly SKPoint Fan = new(360, 430), OilHole = new(800, 330), WaterHole = new(1040, 330);

    private static readonly Engine View = new();
    public static Painting Ground { get; } = View.Background("engine-close-up");
    public static Painting EngineOldFan { get; } = View.Part("engine-old-fan");
    public static Painting LooseFan { get; } = View.Part("engine-loose-fan");
    public static Painting EngineNewFan { get; } = View.Part("engine-new-fan");
    public static Painting EngineCaps { get; } = View.Part("engine-caps");
    public static Painting CapsOff { get; } = View.Part("engine-caps-off");
    public static Painting OilIn { get; } = View.Part("engine-oil-in");
    public static Painting WaterIn { get; } = View.Part("engine-water-in");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, new(new(74, 84, 98), Grain.Metal));
            p.Hollow(Whole, 70);
            Block(p);
        });
        s.Apart("engine-old-fan", OldFan);
        s.Apart("engine-loose-fan",
            p => p.Put(new Prop(DesertThings.Fan(1)) { Turn = 34 }, Fan.X - 20, Fan.Y + 270, 420, Footing.Hanging));
        s.Apart("engine-new-fan", NewFan);
        s.Apart("engine-caps", Caps);
        s.Apart("engine-caps-off", p =>
        {
            Cap(p, 800, 680, new(236, 184, 58));
            Cap(p, 990, 700, new(56, 116, 190));
        });
        s.Apart("engine-oil-in", p => Level(p, OilHole, new(226, 160, 50)));
        s.Apart("engine-water-in", p => Level(p, WaterHole, new(110, 190, 232)));
    }

    internal static void Block(Painter p)
    {
        p.Form(Paths.Rect(120, 180, 500, 520), Material.Steel.Of(new(132, 140, 150)), 30);
        for (var y = 220; y < 680; y += 40)
            p.Line(150, y, 590, y, new SKColor(60, 64, 82).Fade(0.8f), 11);
        p.Ball(Fan.X, Fan.Y, 60, Material.Iron.Lit(0.1f));
        p.Form(Paths.Rect(660, 210, 520, 400), DesertThings.Enamel(new(204, 74, 58)), 34);
        p.Form(Paths.Rect(690, 470, 460, 110), DesertThings.Enamel(new(186, 60, 48)), 14);
        foreach (var (hole, colour) in new[] { (OilHole, new SKColor(240, 190, 70)), (WaterHole, new(120, 186, 240)) })
        {
            using var ring = Paths.Circle(hole.X, hole.Y, 82);
            p.Form(ring, Material.Steel.Lit(0.2f), 8, 6);
            using var dark = Paths.Circle(hole.X, hole.Y, 58);
            p.Fill(dark, new(24, 20, 34));
            p.Hollow(dark, 16);
            p.Cut("drop", hole.X, 525, 84, colour, 3);
        }
        p.Strand("M640 640C700 760 900 620 1010 720C1080 780 1160 740 1240 700", new(52, 46, 62), 30);
        p.Strand("M60 140C200 80 500 160 700 90C860 40 1100 100 1200 60", new(196, 74, 60), 18);
        foreach (var x in new[] { 220f, 330, 440 })
            p.Form(Paths.Rect(x, 124, 40, 66), Material.Brass, 8, upright: true);
    }

    internal static void OldFan(Painter p) => PutFan(p, 1);

    internal static void NewFan(Painter p) => PutFan(p, 4);

    private static void PutFan(Painter p, int blades) =>
        p.PutAt(DesertThings.Fan(blades), Fan.X, Fan.Y + DesertThings.Axle * 20, 20, Footing.Hanging);

    internal static void Caps(Painter p)
    {
        Cap(p, OilHole.X, OilHole.Y, new(236, 184, 58));
        Cap(p, WaterHole.X, WaterHole.Y, new(56, 116, 190));
    }

    private static void Cap(Painter p, float x, float y, SKColor colour)
    {
        using var disc = Paths.Circle(x, y, 76);
        p.Shadow(disc, 12, 0.8f);
        p.Ball(x, y, 76, DesertThings.Enamel(colour));
        p.Raise(disc, 7);
        p.Form(Paths.Rect(x - 62, y - 15, 124, 30), DesertThings.Enamel(colour.Lit(0.15f)), 12);
    }

    private static void Level(Painter p, SKPoint hole, SKColor colour)
    {
        using var full = Paths.Circle(hole.X, hole.Y, 56);
        p.Shape(full, DesertThings.Enamel(colour));
        p.Hollow(full, 12);
        p.SoftLine(Paths.Parse($"M{hole.X - 28} {hole.Y - 14}"
            + $"C{hole.X - 10} {hole.Y - 34} {hole.X + 10} {hole.Y - 34} {hole.X + 26} {hole.Y - 20}"),
            SKColors.White.Fade(0.8f), 7, 2);
    }
}
