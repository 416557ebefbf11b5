using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>She plays dominoes against her own cupboard.</summary>
internal sealed class DominoCupboard() : CloseUp(DesertLight.Shed)
{
    protected override void Arrange(Scenery s)
    {
        var wood = Material.Mahogany.Of(new(142, 88, 62));
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, wood, 120);
            foreach (var y in new[] { 300f, 560, 810 })
                p.Form(Paths.Rect(160, y, 940, 26), Material.Oak.Lit(0.1f), 5);
            foreach (var (icon, x, y, size) in new[] { ("toolbox", 300f, 302f, 160f), ("canned-food", 520, 302, 120), ("hammer", 880, 302, 150), ("thread", 980, 562, 90), ("nut-and-bolt", 260, 562, 100), ("clamp", 330, 812, 170), ("light-bulb", 960, 812, 130) })
                p.Put(icon, x, y, size);
            UnderTheBench.Gleams(p, 6);
        });
        s.Apart("cupboard-handle", p => p.Put(new Prop(DesertThings.JackHandle), 620, 560, 170, Footing.Standing));
        s.Apart("cupboard-door", p =>
        {
            var door = Paths.Rect(110, -6, 1040, 872);
            p.Shadow(door, 16, 0.7f);
            p.Form(door, wood, 10);
            p.Panel(door.Shrink(50), wood.Lit(0.1f), 12);
            ShedRoom.Frame(p, 560, 400, 270);
            p.Knob(1080, 470, 30);
            p.Vessel(new SKRect(850, 640, 1070, 790), 0.3f, DesertThings.Enamel(new(90, 146, 170)), new(44, 60, 84));
            foreach (var (x, turn) in new[] { (900f, -24f), (950, 12), (1010, 40) })
                using (p.At(x, 660, turn))
                {
                    p.Form(Paths.Rect(-24, -52, 48, 96), Material.Parchment.Lit(0.2f), 7);
                    p.Ball(0, -28, 7, new(Tone.Shade, Grain.None));
                    p.Ball(0, 18, 7, new(Tone.Shade, Grain.None));
                }
        });
    }
}
