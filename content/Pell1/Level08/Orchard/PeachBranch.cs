using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A ripe peach in a net against birds. Its cord is tied at the left, its stalk holds on above.</summary>
internal sealed class PeachBranch() : CloseUp(GardenLight.Orchard)
{
    /// <summary>Whoever cuts anywhere here means the cord, and later the stalk.</summary>
    public static readonly SKRectI Net = SKRectI.Create(330, 100, 600, 720);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(240, 228, 160), new(196, 214, 128), new(150, 184, 92));
            foreach (var (x, y, size) in new[] { (200f, 700f, 240f), (1080, 640, 300), (1120, 160, 220) })
                using (var far = Paths.Circle(x, y, size))
                    p.SoftFill(far, Apple.Lit(0.1f).Fade(0.5f), 70);
            p.Strand("M-30 60C260 140 520 80 800 130C1000 160 1150 100 1290 60", new(124, 88, 64), 62);
            foreach (var (x, y, width, height) in new[] { (-80f, -70f, 480f, 260f), (840, -80, 520, 270) })
                using (var crown = Paths.Oval(Paths.Rect(x, y, width, height)))
                    p.Foliage(crown, Apple, 54);
        });
        s.Apart("branch-peach", p =>
        {
            p.Strand("M640 130C636 190 630 220 632 270", new(124, 88, 64), 17);
            p.Put(OrchardThings.Peach, 630, 740, 500, Footing.Free);
        });
        s.Apart("branch-net", p => OrchardRoom.Net(p, 630, 520, 320));
    }
}
