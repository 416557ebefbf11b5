using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtSwanNiche()
    {
        var hook = court.Part(CourtRoom.HookInNiche);
        var niche = ZoomShot(15, court.Area("niche", 640, 384, 100, 164).Hidden(), SwanNiche.Ground);
        niche.Collectable(IronHook, SwanNiche.NicheHook).Hides(hook);
        var (ivy, heap) = (court.Part(CourtRoom.IvyFar), court.Part(CourtRoom.IvyHeapFar).Hidden());
        StepsOn(9, ivy).Drop(Rake).Says(Line(27)).Sounds(HouseSounds.Cloth)
            .Plays(1.4f, clip => clip.Shift(ivy, 0, -160, 0.2f, 1.2f, Ease.InQuad)
                .Vanish(ivy, 0.9f, 1.3f).Appear(heap, 0.8f, 1.2f)).Shows(niche);
    }
}

/// <summary>An iron hook on the neck of a stone swan.</summary>
internal sealed class SwanNiche() : CloseUp(GardenLight.Court)
{
    private static readonly SwanNiche View = new();
    public static Painting Ground { get; } = View.Background("swan-niche-close-up");
    public static Painting NicheHook { get; } = View.Part("niche-hook");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, new(new(220, 218, 208), Grain.Plaster));
            using (var niche = Paths.Arch(new SKRect(230, 40, 1030, 870), 360))
            {
                p.Blend(niche, new SKPoint(0, 40), new SKPoint(0, 860), new(104, 112, 126), new(172, 176, 176));
                p.Hollow(niche, 80);
                p.Raise(niche, 10);
            }
            const string neck = "M560 800C440 640 800 520 700 320C660 220 520 220 500 320";
            p.Line(Paths.Parse(neck), Marble.Color.Lit(-0.45f), 104);
            p.Line(Paths.Parse(neck), Marble.Color, 86);
            using (p.At(-18, -8))
                p.SoftLine(Paths.Parse(neck), SKColors.White.Fade(0.6f), 24, 10);
            p.Form("M460 300L360 390L470 380Z", Enamel(new(220, 156, 116)), 7);
            p.Ball(512, 290, 9, Enamel(new(50, 46, 60)));
            using (var back = Paths.Parse("M300 880C330 700 700 680 940 780L960 880Z"))
                p.Form(back, Marble.Lit(0.1f), 12, 14);
            foreach (var (x, y) in new[] { (150f, 120f), (1120, 90), (1150, 560), (130, 640) })
                using (var ivy = Paths.Oval(Paths.Rect(x - 130, y - 120, 260, 260)))
                    p.Foliage(ivy, new(74, 122, 84), 50);
        });
        s.Apart("niche-hook", p => p.Put(new Prop(CourtThings.Hook) { Turn = 10 }, 672, 760, 350, Footing.Hanging));
    }
}
