using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Honey in rows, for science. On each jar a spoon is crossed out.</summary>
internal sealed class HoneyCabinet() : CloseUp(ShipLight.Cockpit)
{
    protected override void Arrange(Scenery s)
    {
        var boards = Grounds.BoardsOf(Whole, 2);
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Painted.Of(new(214, 216, 224)), 2);
            for (var i = 0; i < 4; i++)
            {
                var x = 230 + i * 266;
                p.Put(Crockery.Jar(ShipThings.Honeys[i].Lit(-0.1f), 0.8f), x, boards[0], 270);
                p.Engrave("game-icons:spoon", x, boards[0] - 100, 70, new(96, 50, 46), 30, 0);
                p.Line(x - 30, boards[0] - 70, x + 30, boards[0] - 130, new(196, 54, 48), 9);
            }
        });
        for (var i = 0; i < 4; i++)
        {
            var (x, colour) = (230 + i * 266f, new[] { 1, 3, 0, 2 }[i]);
            s.Apart($"honey-{i + 1}", p => p.Put(ShipThings.Honey(colour), x, boards[1], 300));
        }
        s.Apart("honey-door", p =>
        {
            using var glass = Paths.Box(Whole);
            p.Blend(glass, new SKPoint(0, 0), new SKPoint(1260, 860), new(210, 230, 244, 130), new(210, 230, 244, 40), new(210, 230, 244, 100));
            foreach (var edge in new[] { new SKRect(-20, -20, 50, 880), new SKRect(1210, -20, 1280, 880), new SKRect(-20, -20, 1280, 50), new SKRect(-20, 810, 1280, 880) })
                p.Form(edge, Material.Painted.Of(new(232, 234, 238)), 6, upright: edge.Height > edge.Width);
            p.Plate(new SKRect(1090, 370, 1200, 540), Material.Brass, 16, 7);
            p.Keyhole(1145, 460, 24, Material.Brass);
        });
    }
}
