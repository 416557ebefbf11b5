using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>A round tin with three rings of pictures, and a little drawer.</summary>
internal sealed class ToyBox() : CloseUp(ShipLight.EngineRoom)
{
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
                    p.Engrave($"game-icons:{pictures[(i + ring * 2) % 6]}", 630 + sin * (270 - ring * 95), 380 - cos * (270 - ring * 95), 62 - ring * 8, new(96, 48, 46), 0, 1);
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
