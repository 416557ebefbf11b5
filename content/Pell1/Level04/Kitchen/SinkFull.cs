using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtSink()
    {
        var sink = ZoomShot(22, kitchen.Area("sink", 496, 500, 264, 300), SinkFull.Ground);
        var drains = StepsIn(13, sink);
        var foamInRoom = kitchen.Part(KitchenPassage.Foam);
        var wrench = sink.Collectable(Wrench, SinkFull.Wrench).Hidden();
        var foam = sink.Part(SinkFull.Foam).Says(Line(17));
        var plug = sink.Part(SinkFull.Plug);
        drains.Click(plug).Sounds(HouseSounds.WaterDrop)
            .Plays(1.5f, clip => clip.Show(wrench).Vanish(plug, until: 0.3f).Vanish(foam, 0.3f, 1.4f)
                .At(0.6f, Sound(HotelSounds.Splash).Play))
            .Hides(foamInRoom);
    }
}

/// <summary>A stone sink full of foam. Something iron lies under it.</summary>
internal sealed class SinkFull() : SmallSet(HotelLight.Kitchen, centimetre: 13.5f, above: 60, far: 150)
{
    private static readonly Material Stone = Material.Granite.Lit(0.16f),
        Wet = Material.Granite.Lit(-0.16f) with { Gloss = 0.25f }, Suds = new(new(250, 252, 255), Grain.None, 1, 0, 0.7f);

    private static readonly SinkFull View = new();
    public static Painting Ground { get; } = View.Background("sink");
    public static Painting Wrench { get; } = View.Part("sink-wrench");
    public static Painting Foam { get; } = View.Part("sink-foam");
    public static Painting Plug { get; } = View.Part("sink-plug");

    protected override void Build(Set set)
    {
        set.Tiled(-24, 0, 46);
        set.Shape(c =>
        {
            c.Block(Stone, new(0, 18, 1), new(104, 36, 50), 3);
            c.Block(Wet, new(0, 0, 2), new(75, 32, 37), 9, cut: true);
            c.Hoop(Brass, 15.8f, 3.6f, 0.9f, 13, 2);
            c.Ball(Makings.Dark, new(13, 16.2f, 2), new Vector3(3.4f, 0.6f, 3.4f));
            foreach (var x in new[] { -2f, 0, 2 })
                c.Rod(Brass, 0.4f, 0.4f, 0, new(13 + x, 15.7f, -0.8f), new(13 + x, 15.7f, 4.8f));
            Tap(c);
        });
        // A last rim of foam, where the water stood longest.
        set.Shape(c =>
        {
            for (var i = 0; i < 26; i++)
                c.Ball(Suds, new(-31 + i * 11 % 26 * (i % 3 == 0 ? 2.2f : 0.8f), 14.8f, -11 + i * 7 % 5 * 0.8f), 0.5f + i * 5 % 7 * 0.24f);
        });
        set.Put(Finds.Sponge, -42, 0, 6, turn: 74, scale: 0.62f);
        set.Put(Finds.Soap, 41.5f, 0, -4, turn: -66, scale: 0.5f);
        set.Apart("sink-wrench", Set.Lying(HotelItems.Wrench, 62), -14, 16, 4, scale: 1.2f);
        set.Apart("sink-foam", new(c =>
        {
            c.Block(Suds, new(0, 4, 2), new(76, 8, 38), 3);
            for (var i = 0; i < 60; i++)       // heaped up like cream
            {
                var (x, z) = ((i * 0.7549f + 1) % 1 - 0.5f, (i * 0.5698f + 1) % 1 - 0.5f);
                c.Ball(Suds, new(x * 72, 3 - MathF.Max(0, 1 - x * x * 5 - z * z * 4) * 5, 2 + z * 35), 4.4f + i * 0.3717f % 1 * 2, join: 2);
            }
            for (var i = 0; i < 420; i++)
            {
                // Evenly, but in no rows that one could see.
                var (x, z) = ((i * 0.7549f + MathF.Sin(i * 7.3f) * 0.05f + 1) % 1 - 0.5f,
                    (i * 0.5698f + MathF.Sin(i * 4.1f) * 0.07f + 1) % 1 - 0.5f);
                Bubble(i, x * 72, -1.2f - MathF.Max(0, 1 - x * x * 5 - z * z * 4) * 5, 2 + z * 35);
            }
            // It has run over the rim, and down in front.
            foreach (var side in new[] { -1, 1 })
            {
                for (var i = 0; i < 44; i++)
                    Bubble(i, i * 1.7f - 36.5f, -0.6f, 2 + side * (16.6f + i * 0.618f % 1 * 4));
                for (var i = 0; i < 22; i++)
                    Bubble(i, side * (36 + i * 0.618f % 1 * 4), -0.6f, i * 1.5f - 14);
            }
            for (var i = 0; i < 26; i++)
                Bubble(i, -19 + MathF.Sin(i * 2.4f) * (6 - i * 0.2f), MathF.Max(-0.4f, i * 0.7f - 7), MathF.Min(26, 20 + i * 0.6f));

            void Bubble(int i, float x, float y, float z)
            {
                var size = i * 0.3717f % 1;
                c.Ball(Suds, new(x, y, z), 0.7f + size * size * size * 1.9f, join: 0.5f);
            }
        }), 0, 0, 0);
        set.Apart("sink-plug", new(c =>
        {
            // The plug itself is somewhere below.
            using (c.At(0, -2.4f, 0, 14, -34))
                c.Ring(Brass, default, 3.4f, 0.8f);
            c.Chain(Steel.Lit(0.2f), 1.1f, new(0, -4.6f, -2), new(-1, -2.4f, -8), new(-3, -0.6f, -15), new(-5.4f, 1.4f, -25));
            for (var i = 0; i < 7; i++)
                c.Ball(Suds.Lit(i % 4 * 0.02f), new(i * 1.5f - 4.6f, 0.8f, 2.4f + i % 2), 1.3f + i % 3 * 0.5f);
        }), 14, -5.6f, 7);
    }

    /// <summary>A gutter of copper at the left, from which the water falls, and two wheels at the right.</summary>
    private static void Tap(Clay c)
    {
        var copper = Material.Copper;
        c.Rod(copper, 1.3f, 1.3f, 0, new(-22, -3, -21), new(21, -3, -21));
        c.Block(copper, new(-24, -5, -22), new(17, 11, 5), 0.8f);
        c.Block(copper, new(-24, -5.4f, -13), new(14, 4.4f, 19), 0.5f);
        c.Block(copper.Lit(-0.4f), new(-24, -7, -12), new(10.6f, 4.4f, 22), 0.3f, cut: true);
        c.Block(Glass(new(140, 186, 206)), new(-24, -5.2f, -12.6f), new(10.4f, 0.8f, 17), 0.2f);
        foreach (var (x, enamel) in new[] { (8f, new SKColor(188, 62, 54)), (21, new(62, 112, 178)) })
            using (c.At(x, -6, -20))
            {
                c.Rod(copper, 1.1f, 1.1f, 0, new(0, 4, -1), default);
                c.Hoop(Brass, 0, 3.6f, 0.8f);
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 0, i * 60))
                        c.Rod(Brass, 0.6f, 0.6f, 0, new(-3.4f, 0, 0), new(3.4f, 0, 0));
                c.Ball(Glaze(enamel), new(0, -0.6f, 0), new Vector3(1.5f, 0.9f, 1.5f));
            }
    }
}
