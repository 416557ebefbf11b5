using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtHiveRoof()
    {
        var jarInRoom = drive.Part(DriveRoom.Honey);
        var hives = ZoomShot(3, drive.Area("hives", 1435, 420, 330, 260), HiveRoof.Ground);
        var fishing = StepsIn(2, hives);
        var far = hives.Part(HiveRoof.FarJar);
        var jar = hives.Collectable(Honey, HiveRoof.Jar).Hidden().Hides(jarInRoom);
        var hook = hives.Part(HiveRoof.Hook).Hidden();
        fishing.Drop(Hook, HiveRoof.FarJar).Says(Line(3)).Refuses(Refusal(1), Tea).Sounds(HouseSounds.Cloth)
            .Plays(1.8f, clip => clip.Appear(hook, until: 0.3f).Vanish(far, 0.9f, 1.3f).Appear(jar, 1, 1.5f).Vanish(hook, 1.4f)
                .At(1.2f, Sound(HouseSounds.GlassClink).Play));
    }
}

/// <summary>The roof of a hive. The honey stands at its far edge, behind a row of bees that are still asleep.</summary>
internal sealed class HiveRoof() : CloseUp(SurgeryLight.Dawn)
{
    private static readonly HiveRoof View = new();
    public static Painting Ground { get; } = View.Background("hive-roof");
    public static Painting FarJar { get; } = View.Part("hive-roof-far-jar");
    public static Painting Jar { get; } = View.Part("hive-roof-jar");
    public static Painting Hook { get; } = View.Part("hive-roof-hook");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, Width, 380), new(196, 158, 206), new(252, 190, 186), new(255, 222, 180));
            using (var sky = Paths.Box(new SKRect(0, 0, Width, 330)))
                p.Shining(sky, 0.8f);
            using (var hedge = Paths.Parse("M-20 420L-20 210C120 170 240 220 380 190C560 160 760 230 900 196"
                + "C1040 170 1160 210 1280 180L1280 420Z"))
                p.Foliage(hedge, new(92, 140, 88), 34, new SKColor(250, 196, 196), 0.9f);
            using (var roof = Paths.Polygon(new(210, 330), new(1050, 330), new(1330, 740), new(-70, 740)))
            {
                p.Shadow(roof, 20);
                p.Shape(roof, SurgeryMaterials.PinkEnamel with { Grain = Grain.Wood, Strength = 0.4f }, depth: 0.5f);
                using (p.Inside(roof))
                    for (var i = 1; i < 7; i++)
                        p.Line(210 + i * 120, 330, -70 + i * 200, 740, Tone.Shade.Fade(0.3f), 5);
                p.Raise(roof, 7);
            }
            p.Form(new SKRect(-70, 734, 1330, 800), SurgeryMaterials.PinkEnamel.Lit(-0.1f), 8);
            p.Shape(new SKRect(0, 800, Width, Height), SurgeryMaterials.PinkEnamel.Lit(-0.4f));
            for (var i = 0; i < 8; i++)
                Bee(p, 250 + i * 108, 560 + i % 3 * 10, i % 2 == 0 ? 1 : -1);
        });
        s.Apart("hive-roof-far-jar", p => p.Put(Items.Honey, 630, 420, 250));
        s.Apart("hive-roof-jar", p => p.Put(Items.Honey, 630, 730, 400));
        s.Apart("hive-roof-hook", p => p.Put(Items.Hook with { Turn = -104 }, 760, 560, 110, Footing.Free));
    }

    /// <summary>A round bee with folded wings and shut eyes.</summary>
    private static void Bee(Painter p, float x, float y, int way)
    {
        using var place = p.In(new SKMatrix(way, 0, x, 0, 1, y, 0, 0, 1));
        using (var ground = Paths.Oval(new SKRect(-44, 16, 44, 36)))
            p.SoftFill(ground, Tone.Shade.Fade(0.5f), 6);
        using (var body = Paths.Oval(new SKRect(-40, -26, 36, 28)))
        {
            p.Form(body, new Material(new(242, 180, 62), Grain.Cloth, 0.5f, 0.5f), 3, 2);
            using (p.Inside(body))
                foreach (var stripe in new[] { -22f, 0, 20 })
                    p.Fill(Paths.Rect(stripe - 5, -30, 10, 60), new SKColor(74, 48, 50).Fade(0.9f));
            p.Raise(body, 3);
        }
        using (var head = Paths.Circle(38, 4, 18))
            p.Form(head, new Material(new(96, 62, 58), Grain.Cloth, 0.4f, 0.5f), 2, 2);
        using (var lid = Paths.Parse("M38 4C42 9 48 9 51 4"))
            p.Line(lid, new(250, 220, 170), 2.6f);
        foreach (var lean in new[] { -16f, 6 })
            using (p.At(-4, -20, lean))
            using (var wing = Paths.Oval(new SKRect(-46, -20, 8, 2)))
            {
                p.Fill(wing, new SKColor(240, 246, 255).Fade(0.6f));
                p.Line(wing, new SKColor(160, 170, 200).Fade(0.7f), 1.6f);
            }
    }
}
