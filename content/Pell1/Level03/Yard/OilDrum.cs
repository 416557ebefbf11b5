using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtOilDrum(Thing dry)
    {
        yard.Area("oil drum, done with", 765, 640, 140, 195).Says("Pell_L3_Drum");
        var drum = ZoomShot(2, yard.Area("oil drum", 765, 640, 140, 195), OilDrum.Ground);
        var fill = StepsIn(3, drum, inOrder: true);
        var thin = drum.Part(OilDrum.Thin).Hidden();
        fill.Drop(Spirit, SKRectI.Create(330, 140, 600, 600)).Says(Line(5)).Sounds(HouseSounds.WaterDrop)
            .Plays(1.2f, clip => clip.Appear(thin))
            .Started.Calls(Hub.AddCustomStringToSaveData, "ChemicalBottleInventory");
        var draw = fill.Drop(Syringe, SKRectI.Create(330, 140, 600, 600)).SaysFirst(Line(5)).Sounds(HouseSounds.WaterDrop)
            .Hides(drum, dry).ThenCloses();
        draw.Started.Calls(script.FillSyringe);
        draw.Completed.Says("Pell_L3_Filled");
    }
}

/// <summary>The open drum from above. Its oil is as thick as honey.</summary>
internal sealed class OilDrum() : CloseUp(QuayLight.Yard)
{
    private const float X = 630, Y = 440;

    private static readonly OilDrum View = new();
    public static Painting Ground { get; } = View.Background("oil-drum");
    public static Painting Thin { get; } = View.Part("oil-drum-thin");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Granite.Of(new(98, 106, 128)), 210, 130, 12, 0.5f, 0.2f, 26);
            p.Put(new Prop("game-icons:anchor") { Tint = new(70, 78, 96) }, 120, 800, 150, Footing.Lying);
            using var drum = Paths.Circle(X, Y, 392);
            p.Shadow(drum, 34, 0.8f);
            p.Shape(drum, Material.Painted.Of(new(70, 112, 130)));
            p.Raise(drum, 14);
            foreach (var ring in new[] { 366f, 340 })
                using (var line = Paths.Circle(X, Y, ring))
                    p.Line(line, Tone.Shade.Fade(0.4f), 4);
            Oil(p, new(196, 122, 44), new(108, 56, 26));
            for (var i = 0; i < 7; i++)
                p.Line(Paths.Parse($"M{400 + i * 26} {300 + i * 44}"
                    + $"C{500 + i * 20} {260 + i * 50} {640 + i * 12} {340 + i * 44} {820 - i * 8} {290 + i * 46}"),
                    new SKColor(230, 176, 96).Fade(0.5f), 9);
        });
        s.Apart("oil-drum-thin", p =>
        {
            Oil(p, new(250, 186, 78), new(186, 104, 36));
            using var shine = Paths.Parse("M430 330C470 230 600 190 700 206C590 230 500 290 470 380C450 390 430 370 430 330Z");
            p.SoftFill(shine, new SKColor(255, 244, 206).Fade(0.75f), 9);
            foreach (var (x, y, size) in new[] { (560f, 560f, 18f), (600, 590, 10), (760, 430, 13), (700, 620, 8) })
                using (var bubble = Paths.Circle(x, y, size))
                    p.Line(bubble, new SKColor(255, 238, 190).Fade(0.7f), 3);
        });
    }

    private static void Oil(Painter p, SKColor light, SKColor dark)
    {
        using var pool = Paths.Circle(X, Y, 316);
        p.Blend(pool, new SKPoint(X, Y - 316), new SKPoint(X, Y + 316), light, dark);
        p.Hollow(pool, 36);
    }
}
