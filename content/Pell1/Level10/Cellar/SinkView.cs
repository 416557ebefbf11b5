using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtSink(Place free, ZoomShot pipe)
    {
        var steam = free.Part(CellarRoom.SteamAtTheTap).Hidden();
        var sink = ZoomShot(39, free.Area("sink", 980, 520, 240, 230).Hidden(), SinkView.Ground);
        free.Area("cold tap", 980, 520, 240, 230).Says("Pell_L10_ColdTap").Object.MoveToBack();
        StepsOn(18, free.Group("tap")).Automatic().Sounds(HouseSounds.WaterDrop)
            .Plays(1.6f, clip => clip.Appear(steam, 0.2f, 1.2f)).Hides(pipe).Shows(sink);
        var brew = StepsIn(32, sink);
        Steam(sink, 380, 300, 520, 380);
        var water = sink.Part(SinkView.Water).Hidden();
        var empty = sink.Part(SinkView.EmptyCup).Hidden();
        var filled = sink.Part(SinkView.CupOfWater).Hidden();
        var cup = sink.Collectable(SecondCup, SinkView.FullCup).Hidden();
        sink.Area("tap that has run", SinkView.Tap).Says(Line(52));
        var idle = sink.Area("tap without a cup", SinkView.Tap).Says(Line(51));
        var tap = sink.Area("tap", SinkView.Tap).Hidden();
        brew.Drop(WashedCup, SinkView.BelowTheTap).Says(Line(51)).Sounds(HouseSounds.GlassClink)
            .Plays(0.4f, clip => clip.Appear(empty)).Hides(idle).Shows(tap);
        brew.Click(tap).Sounds(HouseSounds.WaterDrop)
            .Plays(1.4f, clip => clip.Appear(water, 0, 0.2f).Appear(filled, 0.4f, 1.2f).Fade(water, 0, 1.1f, 1.4f))
            .Hides(tap).ThenNext();
        brew.Drop(GoodCoffee, SinkView.BelowTheTap).Later().Says(Line(52)).SaysFirst("Pell_L10_WaterFirst")
            .Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(empty, 0.3f).Vanish(filled, 0.3f).Appear(cup, 0.2f));
    }
}

/// <summary>A stone sink with steam. Water, a cup, coffee.</summary>
internal sealed class SinkView() : CloseUp(PensionLight.Cellar)
{
    private static readonly SinkView View = new();
    public static Painting Ground { get; } = View.Background("sink-view");
    public static Painting EmptyCup { get; } = View.Part("sink-empty-cup");
    public static Painting Water { get; } = View.Part("sink-water");
    public static Painting CupOfWater { get; } = View.Part("sink-cup-of-water");
    public static Painting FullCup { get; } = View.Part("sink-full-cup");

    public static readonly SKRectI BelowTheTap = SKRectI.Create(430, 380, 420, 360), Tap = SKRectI.Create(500, 20, 300, 230);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Brick.Of(new(142, 82, 66)), 250, 112, 9);
            var stone = Material.Sandstone.Of(new(196, 182, 168));
            p.Form(new SKRect(60, 560, 1200, 900), stone, 26);
            p.Fill(Paths.Oval(new SKRect(130, 590, 1130, 780)), new(92, 88, 108));
            p.Hollow(Paths.Oval(new SKRect(130, 590, 1130, 780)), 50);
            p.Pipe(630, -40, 630, 110, 60, Material.Copper);
            p.Form("M590 90L670 90L670 150C760 150 790 190 790 260L720 260C720 220 710 210 640 210L590 210Z", Material.Brass,
                12, 12);
            p.Form("M520 66L740 66C760 66 760 110 740 110L520 110C500 110 500 66 520 66Z", Material.Brass.Lit(0.1f), 10, 10);
            p.Ball(530, 88, 24, new(new(206, 62, 50), Grain.None, Gloss: 0.5f));
            foreach (var (x, y, size) in new[] { (330f, 500f, 90f), (930, 460, 110), (240, 330, 80), (1040, 300, 90) })
                p.SoftFill(Paths.Circle(x, y, size), new SKColor(206, 222, 240).Fade(0.3f), 40);
        });
        s.Apart("sink-empty-cup", p => p.Put(PensionThings.WashedCup, 770, 716, 250));
        s.Apart("sink-water", p =>
        {
            p.Blend(new SKRect(736, 256, 774, 486), new(226, 242, 252, 220), new(170, 212, 240, 220));
            p.Later(q => q.Glow(756, 440, 150, new(210, 232, 250), 0.4f));
        });
        s.Apart("sink-cup-of-water", p => p.Put(PensionThings.CupOfWater, 770, 716, 250));
        s.Apart("sink-full-cup", p => p.Put(PensionThings.FullCup, 770, 716, 250));
    }
}
