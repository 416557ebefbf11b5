using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtToolBox()
    {
        ZoomShot(13, computers.Area("toolbox", 530, 790, 220, 120), ToolBox.Ground)
            .Collectable(Screwdriver, ToolBox.Screwdriver, uses: 2);
    }
}

/// <summary>Everything is gone but a screwdriver.</summary>
internal sealed class ToolBox() : CloseUp(QuayLight.Computers)
{
    private static readonly ToolBox View = new();
    public static Painting Ground { get; } = View.Background("tool-box");
    public static Painting Screwdriver { get; } = View.Part("tool-box-screwdriver");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var red = new Material(new(176, 60, 50), Grain.Metal, 1, 0.4f, 0.3f);
            p.Shape(Whole, new(new(58, 66, 84), Grain.Metal, 1, 0.4f, 0.2f));
            p.Form(new SKRect(110, 60, 1150, 800), red, 26);
            var felt = new SKRect(160, 110, 1100, 750);
            p.Shape(felt, new(new(44, 50, 66), Grain.Cloth), 10);
            p.Hollow(felt, 50, 10);
            foreach (var (icon, x, y, size, turn) in new[] { ("spanner", 330f, 300f, 210f, 40f),
                ("monkey-wrench", 570, 280, 200, 0), ("claw-hammer", 900, 300, 230, -20), ("hand-saw", 860, 610, 240, 0) })
                p.Print($"game-icons:{icon}", x, y, size, new SKColor(24, 26, 40), turn);
            foreach (var x in new[] { 300f, 960 })
                p.Form(Paths.Rect(x - 40, 786, 80, 60), Material.Steel, 10);
            p.Worn(new SKRect(110, 60, 1150, 800), 26, new(98, 96, 104));
        });
        s.Apart("tool-box-screwdriver", p => p.Put(QuayProps.Screwdriver with { Turn = 66 }, 430, 700, 300, Footing.Lying));
    }
}
