using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtSkip()
    {
        var (covered, aside) = (yard.Part(YardRoom.NetOverTheSkip), yard.Part(YardRoom.NetOverTheEdge).Hidden());
        var skip = ZoomShot(5, yard.Area("skip", 1510, 632, 290, 232), Skip.Ground);
        var pull = StepsIn(9, skip);
        heap = skip.Area("second choice", 60, 80, 1140, 700).Hidden();
        var net = skip.Part(Skip.Net);
        pull.Click(net).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(net)).Hides(covered).Shows(heap, aside)
            .Started.Says("Pell_L11_LaidOut");

        SearchSkip(skip);
    }
}

/// <summary>Old things that the museum has second thoughts about, under a net.</summary>
internal sealed class Skip() : CloseUp(MuseumLight.Yard)
{
    private static readonly Skip View = new();
    public static Painting Ground { get; } = View.Background("skip");
    public static Painting Net { get; } = View.Part("net");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Brick.Of(new(98, 108, 146)), 210, 84, 10);
            foreach (var (thing, x, foot, height, turn) in new[] { (Finds.Harp, 250f, 620f, 480f, -10f),
                (Finds.MantelClock, 520, 610, 330, 6), (Finds.Violin, 760, 640, 440, 24), (Finds.PostHorn, 1010, 600, 270, -18),
                (Finds.Accordion, 400, 700, 230, -8), (Finds.Vase, 640, 710, 260, 10), (Finds.Sled, 900, 720, 220, 14),
                (Finds.Boot, 1130, 700, 200, 0), (Finds.Candlestick, 160, 690, 210, -14) })
                p.Put(new Prop(thing) { Turn = turn }, x, foot, height, Footing.Free);
            p.Form(new SKRect(-20, 640, 1280, 900), new(new(196, 152, 70), Grain.Metal, 1, 0.6f, 0.2f), 6);
            p.Form(new SKRect(-20, 624, 1280, 676), new(new(220, 178, 92), Grain.Metal), 10);
        });
        s.Apart("net", p =>
        {
            using var cover = Paths.Parse("M-20 700C60 180 360 60 660 84C960 60 1200 200 1280 700Z");
            using (p.Inside(cover))
            {
                p.Fill(Whole, new SKColor(40, 62, 60).Fade(0.34f));
                foreach (var (color, off) in new[] { (Tone.Shade.Fade(0.6f), 5f), (new SKColor(146, 172, 138), 0) })
                    for (var i = -12; i < 24; i++)
                    {
                        p.Line(i * 74 + off, off, i * 74 + 860 + off, 860 + off, color, 9);
                        p.Line(i * 74 + off, 860 + off, i * 74 + 860 + off, off, color, 9);
                    }
            }
            p.Line(cover, new(176, 198, 160), 14);
        });
    }
}
