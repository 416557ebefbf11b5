using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Light, propellers, doors. Each guard is lifted by the switch before it.</summary>
internal sealed class Switches() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly string[] Signs = ["light-bulb", "boat-propeller", "closed-doors"];

    private static SKRect Switch(int number) => Paths.Rect(170 + number * 340, 330, 230, 420);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Petrol);
            p.Plate(new SKRect(60, 60, 1200, 820), ShipLight.Petrol.Lit(0.2f), 34, 12);
            for (var i = 0; i < Signs.Length; i++)
                p.Engrave($"game-icons:{Signs[i]}", Switch(i).MidX, 210, 150, Material.Brass.Color, 0, 3);
        });
        for (var i = 0; i < Signs.Length; i++)
        {
            var r = Switch(i);
            s.Apart($"switch-on-{i + 1}", p => p.Lever(r, isUp: true));
            s.Apart($"switch-off-{i + 1}", p => p.Lever(r, isUp: false));
            if (i > 0)
                s.Apart($"switch-guard-{i + 1}", p =>
                {
                    p.Plate(r.Shrink(-12), new(new(206, 150, 62), Grain.Metal, 1, 0.4f, 0.3f), 16, 9);
                    for (var y = r.Top + 50; y < r.Bottom - 20; y += 70)
                        p.Line(r.Left + 20, y + 50, r.Right - 20, y, new(54, 46, 52), 22);
                });
        }
    }
}
