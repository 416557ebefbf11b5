using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtCobbles(Thing watchman)
    {
        var cobbles = ZoomShot(7, yard.Area("cobbles", 1250, 812, 250, 120), Cobbles.Ground);
        var (toy, near) = (yard.Part(YardRoom.ToyCarInTheYard).Hidden(), cobbles.Part(Cobbles.CarBeforeHisBoots).Hidden());
        StepsIn(6, cobbles).AlsoOn(watchman).Drop(ToyCar, SKRectI.Create(60, 500, 1140, 340)).Says(Remark(8)).Refuses(Remark(0))
            .Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Appear(near)).Hides(cobbles).Shows(toy).ThenCloses()
            .Started.Calls(script.BG1ToyCarHasDragged);
        script.BG1CarBatryandtoyCarHasDropped.Hides(toy, cobbles);
    }
}

/// <summary>Four legs of a chair, two boots. One leg stands on a red hose.</summary>
internal sealed class Cobbles() : CloseUp(MuseumLight.Yard)
{
    private static readonly Cobbles View = new();
    public static Painting Ground { get; } = View.Background("cobbles");
    public static Painting CarBeforeHisBoots { get; } = View.Part("car-before-his-boots");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.FloorGround(Whole, 560,
                (q, r) => q.Blocks(r, Material.Granite.Of(new(120, 130, 164)), 150, 86, 10, 0.5f, 0.22f, 26));
            using (var hose = Paths.Parse("M-40 640C180 560 380 470 560 480C820 500 960 640 1300 600"))
            {
                using (p.At(6, 14))
                    p.Line(hose, Tone.Shade.Fade(0.7f), 58);
                p.Line(hose, new(146, 36, 40), 58);
                using (p.At(-2, -8))
                    p.SoftLine(hose, new(236, 116, 104), 16, 5);
            }
            p.PutAt(Watchman.Asleep.Seen(10, 16), 760, 600, 11.5f);
        });
        s.Apart("car-before-his-boots", p => p.Put(new Prop(MuseumThings.ToyCar), 330, 780, 210));
    }
}
