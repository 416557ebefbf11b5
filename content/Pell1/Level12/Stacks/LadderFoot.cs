using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>One wheel, and one bare axle.</summary>
internal sealed class LadderFoot() : CloseUp(LibraryLight.Stacks)
{
    public static readonly SKPoint Axle = new(866, 690);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Stacks(p);
            LibraryGrounds.Table(p, 690, Material.Granite.Of(new(132, 96, 96)));
            p.Form(new SKRect(-20, 748, 1280, 776), Material.Brass, 8);
            p.Ladder(new SKRect(330, -160, 930, 700), Material.Oak.Lit(0.12f));
            p.Put(LibraryThings.BrassWheel, 394, 770, 210, Footing.Free);
            p.Ball(Axle.X, Axle.Y - 20, 26, Material.Steel);
            p.Form(Paths.Rect(Axle.X - 12, Axle.Y - 34, 70, 26), Material.Steel, 8);
        });
        s.Apart("wheel-on-its-axle", p => p.Put(LibraryThings.BrassWheel, Axle.X, 770, 210, Footing.Free));
        s.Apart("pole-that-came-along", p => p.Put(LibraryThings.Pole with { Turn = 14 }, 640, 800, 780, Footing.Free));
    }
}
