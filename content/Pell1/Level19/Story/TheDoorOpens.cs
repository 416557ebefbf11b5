using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>The door hears who it is, and opens exactly as high as a bun and a red scarf. Behind it the morning begins.</summary>
    private SceneObject TheDoorOpens()
    {
        const float rings = 1.2f, rises = 2.4f, open = 4.8f, cat = 5.6f, she = 7.2f, outside = 9.6f, pocket = outside + 2.6f, seconds = pocket + 3.4f;
        var (room, clip) = CutScene(BeforeTheDoor.Ground, seconds);
        var leaf = room.Part(BeforeTheDoor.Leaf);
        room.Part(BeforeTheDoor.Wall);
        var (waits, matron) = (room.Part(BeforeTheDoor.Velmira), room.Part(BeforeTheDoor.CatWaits));
        Thing[] trots = [.. BeforeTheDoor.CatGoes.Select(step => room.Part(step).Hidden())];
        clip.At(rings, Sound(Keepsakes.SelasTone).Play).At(rises, Sound(WorkshopSounds.DoorRises).Play).At(rises + 1.2f, Sound(WorkshopSounds.DoorRises).Play)
            .Shift(leaf, 0, BeforeTheDoor.High, rises, open, Ease.InOutSine).At(open + 0.2f, Hub.ShowAlphaText, "Pell_L19_End_0")
            .Hide(matron, cat).At(cat, Sound(HospitalSounds.Jingle).Play).Walk(trots, cat, she + 0.8f);
        foreach (var step in trots)
            clip.Shift(step, -96, 66, cat, she + 0.8f, Ease.Linear).Scale(step, 0.55f, cat, she + 0.8f, Ease.Linear);
        clip.Shift(waits, 320, 44, she, outside - 0.3f, Ease.InOutSine).Scale(waits, 0.66f, she, outside - 0.3f, Ease.InOutSine);

        var reeds = room.Group("morning among reeds").Hidden();
        reeds.Part(MorningReeds.Ground);
        var (holds, hides) = (reeds.Part(MorningReeds.Holds), reeds.Part(MorningReeds.Hides).Hidden());
        clip.Fade(Black, 1, outside - 0.5f, outside - 0.1f).Show(reeds, outside).Fade(Black, 0, outside, outside + 0.7f)
            .Hide(holds, pocket + 0.02f).Show(hides, pocket).At(pocket, Sound(Keepsakes.SelasTone).Play)
            .Fade(Black, 1, seconds - 0.8f, seconds - 0.1f).At(seconds, script.EndCutsceneOnEnd);
        return room.Object;
    }
}

/// <summary>The round door, as large as it is, and a tunnel behind it.</summary>
internal sealed class BeforeTheDoor() : WideSet(centimetre: 4.9f, above: 3, far: 760)
{
    /// <summary>How far it goes up, in pixels: as high as Velmira.</summary>
    public const int High = 800;

    private const float Floor = 92, DoorX = 30;

    private static readonly BeforeTheDoor View = new();
    public static Painting Ground { get; } = View.Background("tunnel-behind-the-door");
    public static Painting Leaf { get; } = View.Part("round-leaf");
    public static Painting Wall { get; } = View.Part("wall-around-the-door");
    public static Painting Velmira { get; } = View.Part("velmira-before-the-door");
    public static Painting CatWaits { get; } = View.Part("matron-waits-with-her");
    public static Painting[] CatGoes { get; } = [View.Part("matron-goes-first-0"), View.Part("matron-goes-first-1")];

    protected override Finish Finish { get; } = new(new SKColor(52, 28, 90), Contrast: 0.24f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 104, 150), new(92, 84, 126));
        s.Lamp(300, 120, 900, new(255, 206, 134), 1.3f, reach: 1100, size: 90);
        s.Lamp(1110, 560, -500, new(186, 214, 236), 1, reach: 900, size: 120);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(150, 172, 196), new(206, 212, 214), new(236, 216, 196));
            p.Later(q => q.Glow(1110, 600, 320, new(220, 232, 240), 0.4f));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>
        {
            Material[] bricks = [new(new(140, 84, 88), Grain.Stone, 1, 0.5f), new(new(122, 74, 90), Grain.Stone, 1, 0.5f), new(new(156, 98, 92), Grain.Stone, 1, 0.5f)];
            for (var ring = 0; ring < 7; ring++)
                for (var i = 0; i < 18; i++)
                    using (c.At(DoorX, Floor - 86, -30 - ring * 44, 0, 0, (i + ring % 2 * 0.5f) * 20))
                        c.Block(bricks[(i * 5 + ring) % 3].Lit(ring * 0.03f), new(0, -94, 0), new(31, 15, 42), 1.4f);
            c.Block(new(new(104, 88, 104), Grain.Stone, 1, 0.6f), new(DoorX, Floor - 12, -170), new(118, 16, 300), 2);
            foreach (var side in AnimalParts.Sides)
                c.Rod(Steel.Lit(0.2f), 2, 2, 0, new(DoorX + side * 22, Floor - 21, -24), new(DoorX + side * 22, Floor - 21, -330));
            for (var i = 0; i < 9; i++)
                c.Block(Oak.Lit(-0.2f), new(DoorX, Floor - 20, -34 - i * 34), new(62, 3, 9), 1);
            Reeds(c, new(DoorX, Floor - 16, -350), 100, 34);
        });
        set.Boards(Bench.Lit(-0.1f), 0, Floor, 70, 560, 150, 4, 6);
        set.Apart("round-leaf", TunnelDoor.Leaf, DoorX, Floor - 5, -10);
        set.Apart("wall-around-the-door", new(c =>
        {
            c.Block(WorkshopClay.Wall, new(0, Floor - 140, -2), new(620, 290, 8), 1);
            using (c.At(DoorX, Floor - 84.6f, -2, nod: 90))
                c.Turned(Night, "M0 -20L82 -20L82 20L0 20Z", 0.5f, cut: true);
            using (c.At(DoorX, Floor, 4))
                c.Put(TunnelDoor.Frame);
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 6; i++)
                    c.Block(Night.Lit(i % 2 * 0.06f), new(DoorX + side * (117 + i * 26), Floor - 36, 4), new(25, 72, 5), 1);
        }), 0, 0, 0);
        set.Apart("matron-waits-with-her", Matron.Sitting(), DoorX + 44, Floor, 62, 206, scale: 1.1f);
        for (var step = 0; step < 2; step++)
            set.Apart($"matron-goes-first-{step}", Matron.Walking(step), DoorX + 24, Floor, 52, 190, scale: 1.1f);
        set.Apart("velmira-before-the-door", Puppets.Velmira.In(Pose.Standing with { Look = -12, Nod = -3, Face = Feeling.Glad }, (c, pose) => Wears(c, pose.Neck)), DoorX - 70, Floor, 66, 128);
    }

    /// <summary>Over the scarf, for doors that look twice.</summary>
    private static void Wears(Clay c, Vector3 neck)
    {
        using var there = c.At(neck.X, neck.Y + 3, neck.Z + 1, 0, 8);
        c.Turned(DarkLeather, "M12 -2L13.6 -2L13.6 2.4L12 2.4Z", 0.4f);
        using (c.At(-2, 9, 14, 0, 0, -8, 0.5f))
            c.Put(WorkshopFinds.Tag49);
        using (c.At(5, 10, 13.6f))
            c.Put(Keepsakes.SelasBell);
    }

    /// <summary>As high as they grow at the end of a tunnel.</summary>
    public static void Reeds(Clay c, Vector3 at, float wide, int count)
    {
        Material green = new(new(132, 148, 110), Grain.None, 1, 0, 0.1f), brown = new(new(128, 88, 66), Grain.Cloth);
        for (var i = 0; i < count; i++)
        {
            var (x, high) = (i * 0.7549f % 1 * wide - wide / 2, 46 + i * 17 % 31);
            var foot = at + new Vector3(x, 0, i * 7 % 12 - 6);
            c.Bend(green.Lit(i % 4 * 0.07f - 0.08f), 1.3f, 0.4f, 0, foot, foot + new Vector3(2, -high * 0.6f, 0), foot + new Vector3(7, -high, 0));
            if (i % 3 == 0)
                c.Rod(brown, 2, 2, 0, foot + new Vector3(2.6f, -high * 0.74f, 1), foot + new Vector3(4.4f, -high * 0.9f, 1));
        }
    }
}

/// <summary>Grey morning. The collar has done its work, and goes into a pocket, bell and all.</summary>
internal sealed class MorningReeds() : WideSet(centimetre: 9, above: 2, far: 480)
{
    private static readonly MorningReeds View = new();
    public static Painting Ground { get; } = View.Background("morning-among-reeds");
    public static Painting Holds { get; } = View.Part("she-holds-the-collar");
    public static Painting Hides { get; } = View.Part("it-goes-into-her-pocket");

    protected override Finish Finish { get; } = new(new SKColor(64, 54, 110), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(168, 176, 196), new(146, 146, 164));
        s.Lamp(1700, 200, 700, new(255, 220, 186), 0.8f, reach: 1500, size: 140);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(126, 148, 184), new(182, 196, 212), new(240, 212, 190), new(206, 196, 190));
            p.Later(q => q.Glow(1420, 640, 520, new(255, 226, 196), 0.3f));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Shape(c =>
        {
            Material brick = new(new(140, 88, 92), Grain.Stone, 1, 0.5f);
            for (var i = 0; i < 15; i++)        // the mouth of the tunnel
                using (c.At(-112, 60, -30, 0, 0, i * 11 - 40))
                    c.Block(brick.Lit(i % 3 * 0.07f - 0.06f), new(0, -92, 0), new(17, 19, 26), 1.4f);
            BeforeTheDoor.Reeds(c, new(40, 74, -60), 220, 60);
            BeforeTheDoor.Reeds(c, new(70, 84, -20), 130, 22);
        });
        set.Put(Matron.Sitting(CatMood.Curious), 52, 60, 6, -26, scale: 1.1f);
        Apart(set, "she-holds-the-collar", new(-5, -112, 30), 12, (c, fist) =>
        {
            using (c.At(fist.X, fist.Y - 1, fist.Z + 3, 34, scale: 0.9f))
                c.Put(WorkshopFinds.DoorCollar);
        });
        Apart(set, "it-goes-into-her-pocket", new(17, -98, 25), 6, (c, fist) =>
        {
            using (c.At(fist.X - 2, fist.Y + 6, fist.Z + 3))
                c.Put(Keepsakes.SelasBell);
        });
    }

    private static void Apart(Set set, string name, Vector3 hand, float nod, Action<Clay, Vector3> holds) =>
        set.Apart(name, Puppets.Velmira.In(Pose.Standing with { RightHand = hand, RightGrip = 0.8f, Look = 6, Nod = nod, Face = Feeling.Glad }, (c, pose) => holds(c, pose.Fist(1))), -18, 127, 20, 14);
}
