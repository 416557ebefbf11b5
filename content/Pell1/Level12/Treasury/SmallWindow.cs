using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Frosted glass, a gap as wide as an arm, and blackness. Something hangs in there.</summary>
internal sealed class SmallWindow() : CloseUp(LibraryLight.Treasury)
{
    private static readonly SKRect Gap = new(400, 110, 860, 730);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Plate(new SKRect(110, 50, 1150, 790), LibraryLight.Silver.Lit(-0.16f), 12, 10);
            p.Blend(Gap, new(18, 4, 16), new(46, 8, 22));
            foreach (var pane in new[] { new SKRect(150, 90, 420, 750), new SKRect(840, 90, 1110, 750) })
            {
                p.Shape(pane, new(new(176, 196, 220), Grain.Plaster, Gloss: 0.2f), 6);
                p.Raise(pane, 8, 6);
                p.Line(pane.Left + 40, pane.Bottom - 80, pane.Right - 50, pane.Top + 90, SKColors.White.Fade(0.4f), 20);
            }
            p.Hollow(Gap, 70);
        });
        s.Apart("light-in-the-gap", p =>
        {
            using var gap = Paths.Box(Gap.Shrink(20, 0));
            p.Blend(gap, new(0, 110), new(0, 730), new(54, 96, 88), new(120, 200, 160), new(50, 70, 74));
            p.Shining(gap, 0.7f);
            p.Ball(490, 214, 12, Material.Steel);
        });
        s.Apart("darkroom-key-on-its-nail", p => p.Put(LibraryThings.DarkroomKey with { Turn = 84 }, 490, 430, 150, Footing.Hanging));
        s.Apart("pole-in-the-gap", p => p.Put(LibraryThings.Pole with { Turn = -34 }, 790, 900, 680, Footing.Free));
        s.Apart("hook-on-the-pole", p => p.Put(LibraryThings.Hook with { Turn = 146 }, 566, 304, 150, Footing.Free));
        s.Apart("lamp-at-the-gap", p =>
        {
            p.Put(LibraryThings.ColdLamp, 460, 720, 200, Footing.Free);
            p.Later(q => q.Glow(460, 620, 260, new(120, 240, 180), 0.5f));
        });
    }
}
