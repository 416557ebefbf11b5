using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A lamp from a ship. It has gone out, and its oil stands beside it.</summary>
internal sealed class ShipsLamp() : CloseUp(LibraryLight.Treasury)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Form(new SKRect(120, 740, 1140, 800), LibraryLight.Silver, 10);
            p.Put(Lanterns.Storm(Material.Copper, isLit: false), 480, 748, 690);
        });
        s.Apart("oil-beside-the-lamp", p => p.Put(LibraryThings.LampOil, 870, 746, 360));
    }
}
