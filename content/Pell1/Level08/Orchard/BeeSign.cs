using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A painted bee, two rusty nails, and a corner of paper behind it.</summary>
internal sealed class BeeSign() : CloseUp(GardenLight.Orchard)
{
    public static readonly SKRectI FirstNail = SKRectI.Create(190, 110, 200, 200), SecondNail = SKRectI.Create(870, 110, 200, 200);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using var wall = Paths.Box(Whole);
            p.Cliff(wall, new(150, 152, 128), 84);
            p.FernAt(1210, 820, 230, Fern, 9);
        });
        s.Apart("sign-board", p =>
        {
            p.Put(new Prop(OrchardThings.Sheet) { Turn = 5 }, 860, 830, 300, Footing.Hanging);
            var board = new SKRect(160, 130, 1100, 740);
            p.Shadow(board, 24, 0.7f, 20);
            p.Planks(board, Ash.Lit(0.1f), 154);
            p.Raise(board, 10);
            OrchardThings.Bee(p, 640, 480, 460, -10);
        });
        s.Apart("sign-nail-1", p => Nail(p, 290));
        s.Apart("sign-nail-2", p => Nail(p, 970));
    }

    private static void Nail(Painter p, float x)
    {
        using var rust = Paths.Oval(Paths.Rect(x - 26, 200, 52, 130));
        p.SoftFill(rust, new SKColor(150, 76, 44).Fade(0.5f), 12);
        p.Ball(x, 208, 34, Rust.Lit(0.1f));
        p.Raise(Paths.Circle(x, 208, 34), 6);
    }
}
