using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Dusk at a landing stage. A ship waits for forty crates, and there is one more.</summary>
internal sealed class CrateOnTheQuay() : WideSet(centimetre: 3.1f, above: 7, far: 900)
{
    private const float Quay = 116;

    private static readonly CrateOnTheQuay View = new();
    public static Painting Ground { get; } = View.Background("quay-at-dusk");
    public static Painting Chalks { get; } = View.Part("velmira-chalks");
    public static Painting LooksOut { get; } = View.Part("velmira-looks-out");
    public static Painting OpenCrate { get; } = View.Part("crate-without-lid");
    public static Painting Number { get; } = View.Part("chalk-41");
    public static Painting ShutCrate { get; } = View.Part("crate-41");
    public static Painting LeftLoader { get; } = View.Part("left-loader");
    public static Painting RightLoader { get; } = View.Part("right-loader");
    public static Painting Papers { get; } = View.Part("freight-papers");

    protected override Finish Finish { get; } = new(new SKColor(44, 26, 92), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 142, 190), new(130, 122, 164));
        s.Lamp(1540, 140, 500, new(255, 206, 130), 1, reach: 1500, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 620), new(54, 50, 112), new(136, 92, 144), new(232, 146, 128));
            Lit(p, Whole, 0.9f);
            p.Stars(new SKRect(0, 0, 1920, 300), 70, p.Dice(Whole));
            p.FeltSea(new SKRect(0, 470, 1920, 900), new(62, 84, 132), new(96, 100, 156), rows: 7, front: 6,
                () => p.PutAt(Machines.Silence.Seen(-24, 5), 560, 590, 3.1f, Footing.Free));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 28;
        set.Boards(Material.Oak.Lit(-0.04f), 0, Quay, 40, 760, 330, 14, 9);
        set.Put(Machines.Bollard, -210, Quay, 40, 20, scale: 1.1f);
        set.Shape(c =>
        {
            foreach (var (x, z, level) in new[] { (196f, -60f, 0), (280, -50, 0), (236, -56, 1) })
                using (c.At(x, Quay - level * 74, z, x % 7 * 3 - 8, scale: 0.92f))
                    c.Put(CagesRoom.Crate41);
            c.Rod(Material.Iron.Lit(0.2f), 3, 2.6f, 0, new(196, Quay, 60), new(196, Quay - 196, 60), new(176, Quay - 206, 60));
        });
        set.Put(Furniture.StormLantern, 172, Quay - 196, 60, scale: 0.9f);
        set.Apart("velmira-chalks", Puppets.Velmira.In(Pose.Standing with { RightHand = new(12, -64, 42), RightGrip = 0.8f, Look = 4, Nod = 16, Lean = 16 }, (c, pose) =>
        {
            var hand = pose.Fist(1);
            c.Rod(Makings.White, 1, 0.9f, 0, hand, hand + new Vector3(5, 1, 5));
        }), -66, Quay, 62, 66);
        set.Apart("velmira-looks-out", new(c =>
        {
            c.Put(Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-17, -76, 24), RightHand = new(17, -76, 24), IsLeaning = true, Look = -20, Nod = -2 }));
            c.CutBelow(-70);
        }), 14, Quay + 4, 0);
        set.Apart("crate-without-lid", new(c => Crate(c, hasLid: false)), 14, Quay, 20, -4);
        set.Apart("chalk-41", new(Chalk), 14, Quay, 20, -4);
        set.Apart("crate-41", new(c =>
        {
            Crate(c, hasLid: true);
            Chalk(c);
            // Out of a knot-hole hangs a thread.
            c.Bend(new(new(206, 40, 46), Grain.Cloth), 1.3f, 0.9f, 0, new(27, -26, 36), new(29, -19, 41), new(26, -8, 40), new(30, 2, 41));
        }), 14, Quay, 20, -4);
        var carries = Pose.Standing with { Lean = 16, LeftHand = new(-22, -66, 34), RightHand = new(22, -66, 34), Grip = 0.6f, Nod = 4 };
        set.Apart("left-loader", Puppets.RemovalMan.In(carries), -76, Quay, 8, 74);
        set.Apart("right-loader", Puppets.RemovalMan.In(carries with { Look = 14 }), 104, Quay, 8, -74);
    }

    private static void Crate(Clay c, bool hasLid)
    {
        var wood = Material.Oak.Lit(0.22f);
        for (var i = 0; i < 5; i++)
        {
            foreach (var z in new[] { -34, 34 })
                c.Block(wood.Lit(i % 2 * -0.07f), new(0, -8 - i * 15, z), new(92, 14, 4), 1.2f);
            foreach (var x in new[] { -45, 45 })
                c.Block(wood.Lit(i % 2 * -0.06f - 0.06f), new(x, -8 - i * 15, 0), new(4, 14, 66), 1.2f);
        }
        c.Block(new(new(64, 46, 58), Grain.None), new(0, -10, 0), new(86, 6, 64), 1);
        c.Ball(new(new(54, 38, 46), Grain.None), new(27, -26, 36), new Vector3(4, 4.6f, 0.8f));
        if (hasLid)
            for (var i = 0; i < 5; i++)
                c.Block(wood.Lit(0.06f - i % 2 * 0.05f), new(0, -78, i * 15 - 30), new(98, 5, 14.4f), 1.2f);
    }

    /// <summary>In her own hand.</summary>
    private static void Chalk(Clay c) => c.Raise(new(new(244, 240, 228), Grain.Plaster, 1, 0.8f), "41", new(-8, -26, 36.6f), 42, 0.7f, Writing.YoungHand);

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(1500, 250, 300, new(255, 206, 124), 0.5f));
        s.Apart("freight-papers", p =>
        {
            using (p.At(960, 560, -4))
            {
                p.Form(new SKRect(-330, -260, 330, 300), new(new(232, 220, 190), Grain.Paper, 1, 0.6f), 6);
                p.Engrave("game-icons:anchor", 0, -180, 110, new(70, 84, 130), depth: 1);
                p.Line(-270, -100, 270, -100, new(70, 84, 130), 4);
                p.Line(-270, 250, 270, 250, new(70, 84, 130), 4);
            }
            p.Shining(Paths.Box(new SKRect(560, 240, 1360, 920)), 0.8f);
        });
    }
}
