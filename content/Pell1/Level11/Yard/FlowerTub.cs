using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtFlowerTub()
    {
        var stuck = yard.Part(YardRoom.ShearsInTheTub);
        var tub = ZoomShot(0, yard.Area("flower tub", 1120, 456, 160, 160), FlowerTub.Ground);
        tub.Area("geraniums", 120, 60, 1030, 760).Says("Pell_L11_Geraniums");
        tub.Collectable(Shears, FlowerTub.Shears).Hides(stuck);
    }
}

/// <summary>Geraniums at midnight, and shears that somebody has stuck into the earth.</summary>
internal sealed class FlowerTub() : CloseUp(MuseumLight.Yard)
{
    private static readonly FlowerTub View = new();
    public static Painting Ground { get; } = View.Background("flower-tub");
    public static Painting Shears { get; } = View.Part("tub-shears");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Brick.Of(new(112, 122, 158)), 210, 84, 10);
            p.Form(new SKRect(150, 560, 1110, 830), Material.Brick.Of(new(196, 104, 76)), 30);
            p.Form(new SKRect(110, 530, 1150, 610), Material.Brick.Of(new(214, 122, 88)), 22);
            using var earth = Paths.Oval(new SKRect(170, 500, 1090, 590));
            p.Shape(earth, new(new(84, 60, 52), Grain.Leather));
            p.Hollow(earth, 20);
            YardRoom.Geraniums(p, new SKRect(150, 60, 700, 560));
            YardRoom.Geraniums(p, new SKRect(850, 190, 1130, 560));
        });
        s.Apart("tub-shears", p =>
        {
            using var above = Paths.Box(new SKRect(0, 0, 1260, 548));       // the blades are in the earth
            using (p.Inside(above))
                p.Put(new Prop(MuseumThings.Shears) { Turn = 172 }, 780, 690, 560, Footing.Hanging);
        });
    }
}
