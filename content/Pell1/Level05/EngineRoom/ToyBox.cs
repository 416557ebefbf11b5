using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtToyBox()
    {
        var box = ZoomShot(2, engineRoom.Area("toy box", 698, 756, 146, 186), ToyBox.Ground);
        var slides = StepsIn(6, box);
        var open = box.Part(ToyBox.Drawer).Hidden();
        var inside = box.Group("in the drawer").Hidden();
        var chip = inside.Collectable(Chip, ToyBox.Chip);
        rings = box.Area("rings", 280, 30, 700, 700);
        slides.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Appear(open).Appear(inside, 0.3f))
            .Hides(rings);
        script.Puzzle_1_btn = rings;
        Puzzle(1, rings, ToyBox.Ground, new RingsBoard())
            .Tips("Pell_L5_Hint_Rings", "Pell_L5_Hint_Rings_2").Solved.Calls(script.Puzzle_one_OnComplet);
    }
}

/// <summary>A round tin with three rings of pictures, and a little drawer.</summary>
internal sealed class ToyBox() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly ToyBox View = new();
    public static Painting Ground { get; } = View.Background("toy-box");
    public static Painting Drawer { get; } = View.Part("toy-box-drawer");
    public static Painting Chip { get; } = View.Part("toy-box-chip");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Oak, 170, length: 1800);
            p.Ball(630, 380, 350, new(new(178, 60, 56), Grain.Metal, 1, 0.3f, 0.3f));
            foreach (var (outer, inner) in new[] { (316f, 224f), (218, 130), (124, 44) })
                p.MetalRing(630, 380, outer, inner, Material.Brass.Lit(-inner / 900));
            string[] pictures = ["rocket", "sun-cloud", "sailboat", "ringed-planet", "ringing-bell", "oak-leaf"];
            for (var ring = 0; ring < 3; ring++)
                for (var i = 0; i < 6; i++)
                {
                    var (sin, cos) = MathF.SinCos((i + ring * 0.4f) * MathF.PI / 3);
                    p.Engrave($"game-icons:{pictures[(i + ring * 2) % 6]}", 630 + sin * (270 - ring * 95),
                        380 - cos * (270 - ring * 95), 62 - ring * 8, new(96, 48, 46), 0, 1);
                }
            p.Ball(630, 380, 40, Material.Brass.Lit(0.1f));
            p.Form(new SKRect(430, 716, 830, 830), new(new(178, 60, 56), Grain.Metal, 1, 0.3f, 0.3f), 12);
            p.Ball(630, 772, 20, Material.Brass);
        });
        s.Apart("toy-box-drawer", p =>
        {
            p.Form(new SKRect(410, 640, 850, 860), new(new(150, 48, 46), Grain.Metal, 1, 0.3f, 0.3f), 12);
            var inside = new SKRect(440, 660, 820, 780);
            p.Fill(inside, new(60, 30, 46), 8);
            p.Hollow(inside, 26, 8);
            p.Ball(630, 820, 20, Material.Brass);
        });
        s.Apart("toy-box-chip", p => p.Put(ShipThings.Chip, 630, 772, 96, Footing.Lying));
    }
}
