using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using System.Numerics;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtToyBox()
    {
        var box = ZoomShot(2, engineRoom.Area("toy box", 698, 706, 146, 236), ToyBox.Ground);
        box.Area("toy car", 0, 680, 300, 180).Says(Line(124));
        box.Area("marbles", 1000, 680, 260, 180).Says(Line(124));
        var slides = StepsIn(6, box);
        var open = box.Part(ToyBox.Drawer).Hidden();
        var inside = box.Group("in the drawer").Hidden();
        var chip = inside.Collectable(Chip, ToyBox.Chip);
        rings = box.Area("rings", 280, 30, 700, 700).Refuses(Line(139));
        slides.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Appear(open).Appear(inside, 0.3f))
            .Hides(rings);
        script.Puzzle_1_btn = rings;
        Puzzle(1, rings, ToyBox.Ground, new RingsBoard())
            .Tips("Pell_L5_Hint_Rings", "Pell_L5_Hint_Rings_2").Solved.Calls(script.Puzzle_one_OnComplet);
    }
}

/// <summary>A round tin with three rings of pictures, and a little drawer.</summary>
internal sealed class ToyBox() : SmallSet(ShipLight.EngineRoom, centimetre: 14, above: 3, far: 150)
{
    private static readonly Material Tin = Makings.Glaze(new(156, 66, 58));

    private static readonly ToyBox View = new();
    public static Painting Ground { get; } = View.Background("toy-box");
    public static Painting Drawer { get; } = View.Part("toy-box-drawer");
    public static Painting Chip { get; } = View.Part("toy-box-chip");

    /// <summary>As it stands in the engine room.</summary>
    public static Sculpture InRoom { get; } = new(c =>
    {
        using var there = c.At(0, -30.2f, 0);
        Standing(c);
        for (var ring = 0; ring < 3; ring++)
            for (var i = 0; i < 6 - ring; i++)
            {
                var (sin, cos) = MathF.SinCos((i + ring * 0.4f) * MathF.Tau / (6 - ring));
                var far = ring switch { 0 => 18.6f, 1 => 12.2f, _ => 6 };
                c.Ball(Makings.Glaze(new[] { Makings.Red, Makings.Navy, Makings.Cream }[(i + ring) % 3]), new(sin * far, -3.6f - cos * far, -5), new Vector3(2, 2, 1));
            }
    });

    protected override void Build(Set set)
    {
        set.Wall(Material.Oak.Lit(-0.1f), 0, 50, -16, 190, 130, 9);
        set.Shape(Standing);
        set.Put(Finds.ToyCar, -35, 30, 0, turn: 40, scale: 0.9f);
        set.Put(Finds.Marbles, 34, 30, 0, scale: 0.8f);
        set.Apart("toy-box-drawer", new(c =>
        {
            c.Block(Tin.Lit(-0.16f), new(0, 0, 0), new(30, 9, 15), 1);
            c.Block(Makings.Dark, new(0, -2.4f, -1), new(26, 9, 11), 0.6f, cut: true);
            c.Ball(Material.Brass, new(0, 1, 8), 1.4f);
        }), 0, 24, 9);
        set.Apart("toy-box-chip", ShipThings.Chip.Sculpture!, 0, 20.8f, 8.6f, nod: -40, scale: 0.78f);
    }

    private static void Standing(Clay c)
    {
        using (c.At(0, -3.6f, -8, 0, 90))
        {
            c.Turned(Tin, "M0 8L25 8L25 -1L24 -2.4L22.6 -2.4L22.4 0L0 0Z", 0.6f);
            c.Turned(Material.Brass, "M16 1L22.4 1L22.4 -0.6L16 -1.4Z", 0.3f);
            c.Turned(Material.Brass.Lit(-0.12f), "M9.4 1L15.6 1L15.6 -1.6L9.4 -2.4Z", 0.3f);
            c.Turned(Material.Brass.Lit(-0.04f), "M0 1L9 1L9 -2.6L3 -3.4L2.6 -5L0 -5Z", 0.3f);
        }
        c.Block(Tin.Lit(-0.1f), new(0, 24.6f, -6), new(32, 11, 14), 1.4f);
        c.Block(Tin.Lit(0.08f), new(0, 24.6f, 1), new(27, 7.4f, 2), 0.8f);
        c.Ball(Material.Brass, new(0, 24.6f, 3), 1.4f);
    }

    protected override void Air(Scenery s) => s.OnBack(p =>
    {
        for (var ring = 0; ring < 3; ring++)
            for (var i = 0; i < 6 - ring; i++)
            {
                var (sin, cos) = MathF.SinCos((i + ring * 0.4f) * MathF.Tau / (6 - ring));
                var far = ring switch { 0 => 256, 1 => 166, _ => 78 };
                p.Enamel((i + ring * 2) % 6, 630 + sin * far, 380 - cos * far, 84 - ring * 16);
            }
    });
}
