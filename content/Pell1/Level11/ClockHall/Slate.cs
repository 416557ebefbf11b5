using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Four snails on a slate, and a hook behind it.</summary>
internal sealed class Slate() : CloseUp(MuseumLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Iron.Of(new(56, 62, 92)));
            p.Hollow(Whole, 130);
            p.Hook(630, 130, 90);
        });
        s.Apart("hook-alarm-key", p => p.Put(new Prop(MuseumThings.AlarmKey) { Turn = 84 }, 630, 560, 300, Footing.Hanging));
        s.Apart("slate-board", p =>
        {
            p.Frame(new SKRect(90, 40, 1170, 820), Material.Oak, 44);
            p.Shape(new SKRect(134, 84, 1126, 776), new(new(82, 94, 106), Grain.Stone), depth: 0.3f);
            for (var i = 0; i < 4; i++)
            {
                p.Line(Paths.Parse($"M{250 + i * 220} {560 - i % 2 * 170}q40 -90 {-60 + i * 30} -160"), new SKColor(206, 220, 226).Fade(0.5f), 22);
                p.Put("snail", 250 + i * 220, 640 - i % 2 * 170, 130, Footing.Free);
            }
        });
    }
}
