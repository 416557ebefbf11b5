using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Bamboo()
    {
        var (green, stumps) = (waterfall.Part(WaterfallRoom.GreenCanes), waterfall.Part(WaterfallRoom.Stumps).Hidden());
        var bamboo = ZoomShot(30, waterfall.Area("bamboo", 1480, 200, 200, 530), BambooNear.Ground);
        var saw = StepsIn(27, bamboo);
        var sticks = bamboo.Collectable(Sticks, BambooNear.BambooSticks).Hidden();
        var canes = bamboo.Framed("canes").Part(BambooNear.BambooCanes);
        canes.Object.Box!.MovePivot(new(0.5f, 0));
        saw.Drop(Saw, BambooNear.Canes).Says(Line(49)).Refuses(Line(49), Shears).Sounds(GardenSounds.Sawing)
            .Plays(1.7f, clip => clip.Turn(canes, -14, 0.9f, 1.5f, Ease.InQuad).Vanish(canes, 1.2f))
            .Hides(green).Shows(sticks, stumps);
    }
}

/// <summary>Six green canes, as thick as a wrist.</summary>
internal sealed class BambooNear() : CloseUp(GardenLight.Waterfall)
{
    public static readonly SKRectI Canes = SKRectI.Create(240, 60, 800, 760);

    private static readonly BambooNear View = new();
    public static Painting Ground { get; } = View.Background("bamboo-near-close-up");
    public static Painting BambooSticks { get; } = View.Part("bamboo-sticks");
    public static Painting BambooCanes { get; } = View.Part("bamboo-canes");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(70, 132, 130), new(34, 74, 80));
            for (var i = 0; i < 12; i++)
                using (p.At(30 + i * 112, 880, i % 5 - 2))
                    WaterfallThings.Stick(p, 30 + i % 4 * 10, 920, new SKColor(40, 86, 72).Lit(i % 3 * 0.1f));
            p.Flags(new SKRect(0, 720, 1260, 870), new(630, 480), new(92, 120, 128));
            for (var i = 0; i < 6; i++)
                using (p.At(300 + i * 132, 800))
                {
                    WaterfallThings.Stick(p, 78, 110);
                    p.Fill(Paths.Oval(Paths.Rect(-37, -126, 74, 32)), new(230, 236, 180));
                    p.Fill(Paths.Oval(Paths.Rect(-22, -119, 44, 18)), new(120, 140, 80));
                }
        });
        s.Apart("bamboo-sticks", p => p.Put(new Prop(WaterfallThings.Sticks) { Turn = 72 }, 640, 650, 480, Footing.Lying));
        s.Apart("bamboo-canes", p =>
        {
            for (var i = 0; i < 6; i++)
                using (p.At(300 + i * 132, 800))
                {
                    WaterfallThings.Stick(p, 78, 840, WaterfallThings.Bamboo.Lit(i % 2 * 0.1f));
                    foreach (var (y, turn) in new[] { (-330f, 24f), (-590, 156), (-640, 30) })
                        p.Leaf(0, y - i * 13, 130, turn, WaterfallThings.Bamboo.Lit(-0.16f + i % 3 * 0.1f));
                }
        });
    }
}
