using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The works of the tea lift: a hatch, a drum held by one nut, and a lever. On an enamel plate a basket and a peach.</summary>
internal sealed class WinchBox() : CloseUp(GardenLight.Tunnel)
{
    public static readonly SKRectI Hatch = SKRectI.Create(110, 250, 400, 520), Nut = SKRectI.Create(560, 380, 280, 280), Plate = SKRectI.Create(400, 330, 460, 290);

    public static readonly SKPoint Pivot = new(1010, 660);

    private static readonly Material Box = Ash.Of(new(164, 108, 74));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Box, 130);
            p.Form(Paths.Rect(330, 40, 600, 180), Enamel(new(240, 232, 206)), 24);
            p.Put(WaterfallThings.Basket(), 500, 202, 136, Footing.Free);
            p.Put(OrchardThings.Peach, 750, 202, 140, Footing.Free);
            p.Text("+", 626, 150, 80, new(96, 70, 66));
            var hatch = SKRect.Create(Hatch.Location, Hatch.Size);
            p.Form(hatch.Shrink(-18), Material.Iron.Lit(0.2f), 14);
            p.Blend(hatch, new(24, 30, 48), new(52, 62, 82));
            p.Hollow(hatch, 44);
            foreach (var x in new[] { 200f, 420 })
                p.Strand($"M{x} 250L{x} 770", Hemp.Color, 13);
            p.MetalRing(700, 520, 150, 104, Material.Brass.Lit(-0.1f));
            for (var i = 0; i < 8; i++)
                using (p.At(700, 520, i * 45))
                    p.Form(Paths.Rect(-10, -112, 20, 70), Material.Brass, 4);
            p.Ball(700, 520, 54, Material.Steel);
            p.Form(Paths.Rect(930, 620, 170, 150), Material.Iron.Lit(0.15f), 18);
        });
        s.Apart("winch-nut", p => p.Nut(700, 520, 48, Material.Steel.Lit(0.2f)));
        s.Apart("winch-spanner", p => p.Put(TunnelThings.Spanner with { Turn = 100 }, 818, 660, 330, Footing.Lying));
        s.Apart("winch-lever", p =>
        {
            p.Line(Pivot.X, Pivot.Y, 1010, 380, Material.Steel.Color.Lit(-0.4f), 40);
            p.Line(Pivot.X, Pivot.Y, 1010, 380, Material.Steel.Color.Lit(0.1f), 29);
            p.Ball(Pivot.X, Pivot.Y, 44, Material.Brass);
            p.Ball(1010, 366, 50, Enamel(new(206, 54, 48)));
        });
        s.Apart("winch-tray", p =>
        {
            using (var tray = Paths.Oval(new SKRect(140, 510, 480, 610)))
                p.Form(tray, Material.Brass, 9, 8);
            using (var well = Paths.Oval(new SKRect(170, 522, 450, 590)))
            {
                p.Shape(well, Ash);
                p.Sink(well, 7);
            }
            p.Put(TunnelThings.CoatButton, 310, 572, 78, Footing.Lying);
        });
        s.Apart("winch-hand", p =>
        {
            using (p.Inside(new SKRect(Hatch.Left, Hatch.Top, Hatch.Right, Hatch.Bottom)))
                p.Put(new Prop(Monkey.ReachingDown) { Turn = 0 }, 310, 530, 460, Footing.Free);
        });
        s.Apart("winch-lid", p =>
        {
            p.Planks(Whole, Box.Lit(0.06f), 142, upright: true, length: 1200);
            p.Raise(Whole, 14);
            p.Form(Paths.Rect(330, 40, 600, 180), Enamel(new(240, 232, 206)), 24);
            p.Put(WaterfallThings.Basket(), 500, 202, 136, Footing.Free);
            p.Put(OrchardThings.Peach, 750, 202, 140, Footing.Free);
            p.Text("+", 626, 150, 80, new(96, 70, 66));
            p.Plate(SKRect.Create(Plate.Location, Plate.Size), Material.Brass, 26, 8);
            for (var i = 0; i < 4; i++)
            {
                ChalkWall.Sign(p, i, 460 + i * 112, 400, 56, new(84, 56, 40), 5);
                Digit(p, i, '0');
            }
            foreach (var y in new[] { 90f, 700 })
                p.Hinge(Paths.Rect(30, y, 56, 110));
        });
        s.Apart("winch-numbers", p =>
        {
            for (var i = 0; i < 4; i++)
                Digit(p, i, Boards.WinchKeypad.Code[i]);
        });
    }

    private static void Digit(Painter p, int wheel, char digit)
    {
        var x = 460 + wheel * 112f;
        p.Form(Paths.Rect(x - 42, 450, 84, 120), Enamel(new(240, 226, 190)), 8);
        p.Text($"{digit}", x, 540, 84, new(52, 34, 40));
    }
}
