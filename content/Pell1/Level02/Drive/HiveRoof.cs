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
        fishing.Drop(Hook, HiveRoof.FarJar).Says(Line(3)).Refuses(Refusal(1), Tea).Refuses(Refusal(8), Cane, Stick)
            .Refuses(Refusal(9), Wire).Sounds(HouseSounds.Cloth)
            .Plays(1.8f, clip => clip.Appear(hook, until: 0.3f).Vanish(far, 0.9f, 1.3f).Appear(jar, 1, 1.5f).Vanish(hook, 1.4f)
                .At(1.2f, Sound(HouseSounds.GlassClink).Play));
    }
}

/// <summary>The roof of a hive. The honey stands at its far edge, and round it a crowd of bees that are still asleep.</summary>
internal sealed class HiveRoof() : SmallSet(SurgeryLight.Dawn, centimetre: 13.4f, above: 27, far: 120)
{
    private static readonly HiveRoof View = new();
    public static Painting Ground { get; } = View.Background("hive-roof");
    public static Painting FarJar { get; } = View.Part("hive-roof-far-jar");
    public static Painting Jar { get; } = View.Part("hive-roof-jar");
    public static Painting Hook { get; } = View.Part("hive-roof-hook");

    protected override void Behind(Painter p)
    {
        p.Blend(new SKRect(0, 0, Width, 330), new(176, 150, 200), new(246, 186, 184), new(255, 222, 180));
        using (var sky = Paths.Box(new SKRect(0, 0, Width, 300)))
            p.Shining(sky, 0.8f);
        using (var hedge = Paths.Parse("M-20 900L-20 150C120 110 240 160 380 130C560 100 760 170 900 136"
            + "C1040 110 1160 150 1280 120L1280 900Z"))
            p.Foliage(hedge, new(92, 140, 88), 34, new SKColor(250, 196, 196), 0.9f);
    }

    protected override void Build(Set set)
    {
        Hive(set, SurgeryMaterials.MintEnamel, -58, 13, -32, 7);
        Hive(set, SurgeryMaterials.CreamEnamel, 60, 11, -36, -9);
        Hive(set, SurgeryMaterials.PinkEnamel, 0, 10, 0, 0);
        (float X, float Z, float Turn)[] asleep =
            [(-21, -13, 40), (-12, -8, -60), (-24, -1, 100), (-14, 4, 20), (14, -10, 130), (23, -12, -30),
            (22, 0, 70), (12, 3, -110), (-29, 12, -20), (30, 11, 30), (-30, -16, 160), (31, -4, -80)];
        foreach (var (x, z, turn) in asleep)
            set.Put(Finds.Bee, x, 10, z, turn, scale: 0.4f + (x + z) % 5 * 0.012f);
        set.Put(Finds.Bee, 19, 6, 8, 60, roll: 172, scale: 0.42f);        // on its back
        set.Apart("hive-roof-far-jar", HoneySet.Shut, 0, 10, -15, -14, scale: 1.15f);
        set.Apart("hive-roof-jar", HoneySet.Shut, 0, 10, 16, -14, scale: 1.4f);
        set.Apart("hive-roof-hook", OriskasThings.LongHook, 8, -3, 8, 104, roll: 8, scale: 1.5f);
    }

    /// <summary>A box on a box, under a roof of boards.</summary>
    private static void Hive(Set set, Material m, float x, float y, float z, float turn)
    {
        var wood = m.Lit(-0.14f) with { Grain = Grain.Wood, Strength = 0.7f };
        set.Put(new(c =>
        {
            for (var i = 0; i < 5; i++)
                c.Block(wood.Lit(i % 2 * 0.04f), new(-30 + i * 15, 1.6f, 0), new(14.8f, 3.2f, 46), 0.8f);
            foreach (var side in new[] { -1, 1 })
                c.Block(SurgeryMaterials.Chrome, new(side * 37.4f, 1.8f, 0), new(1.4f, 4, 46.8f), 0.5f);
            for (var i = 0; i < 3; i++)
            {
                c.Block(wood.Lit(-0.12f), new(0, 12 + i * 16, 0), new(68, 15, 40), 1.2f);
                c.Block(Makings.Dark, new(0, 15 + i * 16, 20), new(14, 1.8f, 1), 0.4f);
            }
        }), x, y, z, turn);
    }
}
