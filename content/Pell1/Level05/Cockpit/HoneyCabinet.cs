using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtHoneyCabinet()
    {
        var cabinet = ZoomShot(30, cockpit.Area("honey cabinet", 1540, 396, 172, 320), HoneyCabinet.Ground);
        cabinet.Area("honey behind glass", 50, 50, 1160, 760).Says(Line(93));
        var unlock = StepsIn(31, cabinet);
        (int Item, Painting Picture)[] honeys =
        [
            (RedHoney, HoneyCabinet.Honey1), (GreenHoney, HoneyCabinet.Honey2),
            (YellowHoney, HoneyCabinet.Honey3), (PinkHoney, HoneyCabinet.Honey4),
        ];
        var behindGlass = cabinet.Group("flasks behind glass");
        foreach (var (_, picture) in honeys)
            behindGlass.Part(picture);
        var flasks = honeys.Select((honey, i) =>
            cabinet.Collectable(honey.Item, honey.Picture).Hides(cockpit.Part(CockpitRoom.HoneyInTheCabinet[i])).Hidden())
                .ToList();
        var door = cabinet.Part(HoneyCabinet.Door);
        var open = unlock.Drop(TinyKey, SKRectI.Create(900, 300, 340, 340)).Says(Line(52)).Sounds(HouseSounds.KeyInLock)
            .Hides(door, behindGlass)
            .Plays(0.9f, clip =>
        {
            foreach (var flask in flasks)
                clip.Show(flask);
            clip.Vanish(door, 0.3f);
        });
        foreach (var flask in flasks)
            open.Shows(flask);
    }
}

/// <summary>Honey in rows, for science. On each jar a spoon is crossed out.</summary>
internal sealed class HoneyCabinet() : SmallSet(ShipLight.Cockpit, centimetre: 14, above: 6, far: 150)
{
    private static readonly HoneyCabinet View = new();
    public static Painting Ground { get; } = View.Background("honey-cabinet");
    public static Painting Honey1 { get; } = View.Part("honey-1");
    public static Painting Honey2 { get; } = View.Part("honey-2");
    public static Painting Honey3 { get; } = View.Part("honey-3");
    public static Painting Honey4 { get; } = View.Part("honey-4");
    public static Painting Door { get; } = View.Part("honey-door");

    /// <summary>Not for breakfast.</summary>
    private static Sculpture Jar(SKColor honey) => new(c =>
    {
        c.Turned(Makings.Glass(honey.Lit(-0.05f)), "M0 0L5 0C5.6 -1 5.6 -10 5 -11.4L0 -11.4Z", 0.5f);
        c.Garment(Material.Linen, 0.7f, 0, (new(0, -14.6f, 0), 3.8f, 3.8f), (new(0, -13.6f, 0), 4.6f, 4.6f),
            (new(0, -10.6f, 0), 6, 6));
        c.Hoop(Makings.Cloth(honey), -12.4f, 5, 0.4f);
        using (c.At(0, -5.4f, 5.4f, 0, 90))
            c.Turned(Material.Parchment, "M0 -0.4L3.4 -0.4L3.4 0.4L0 0.4Z", 0.15f);
        using (c.At(0, -5.4f, 6, 0, 0, 24))
        {
            c.Ball(Makings.Dark, new(0, -1.5f, 0), new Vector3(0.8f, 1.1f, 0.3f));
            c.Rod(Makings.Dark, 0.28f, 0.28f, 0, new(0, -0.6f, 0), new(0, 2.4f, 0));
        }
        c.Rod(Makings.Glaze(Makings.Red), 0.32f, 0.32f, 0, new(-2.2f, -7.6f, 6.2f), new(2.2f, -3.2f, 6.2f));
    });

    protected override void Build(Set set)
    {
        var white = Material.Painted.Of(new(168, 176, 196)) with { Carved = 1 };
        set.Shape(c =>
        {
            c.WallCase(white, white.Lit(-0.3f), 0, 0, 84, 54, 26);
            c.Block(white.Lit(0.06f), new(0, 0, -13), new(83, 2.4f, 25), 0.6f);
        });
        for (var i = 0; i < 4; i++)
        {
            set.Put(Jar(ShipThings.Honeys[i]), -28.6f + i * 19, -1.2f, -12 - i % 2 * 3, turn: i * 7 - 10, scale: 1.36f);
            set.Apart($"honey-{i + 1}", ShipThings.Honey(new[] { 1, 3, 0, 2 }[i]).Sculpture!, -28.6f + i * 19, 26.6f,
                -9 - i % 2 * 2, scale: 1.24f);
        }
    }

    protected override void Air(Scenery s) => s.Apart("honey-door", p =>
    {
        using var glass = Paths.Box(Whole);
        p.Blend(glass, new SKPoint(0, 0), new SKPoint(1260, 860), new(210, 230, 244, 120),
            new(210, 230, 244, 30), new(210, 230, 244, 90));
        foreach (var edge in new[] { new SKRect(-20, -20, 50, 880), new SKRect(1210, -20, 1280, 880),
            new SKRect(-20, -20, 1280, 50), new SKRect(-20, 810, 1280, 880) })
            p.Form(edge, Material.Painted.Of(new(186, 192, 208)), 6, upright: edge.Height > edge.Width);
        p.Plate(new SKRect(1090, 370, 1200, 540), Material.Brass, 16, 7);
        p.Keyhole(1145, 460, 24, Material.Brass);
    });
}
