using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void Lighthouse()
    {
        var (drawings, wall) = AtCrayonWall();
        ward.Area("glowing lighthouse", 1066, 440, 80, 180).Says("Pell_L7_LampTurns");
        var lamp = ZoomShot(16, ward.Area("lighthouse lamp", 1060, 440, 90, 190), LampView.Ground);
        var wind = StepsIn(16, lamp);
        var lit = lamp.Part(LampView.LampLit).Hidden();
        var key = lamp.Part(LampView.LampKey).Hidden();
        wind.Drop(WindingKey, SKRectI.Create(500, 630, 260, 190)).Says(Line(18)).Sounds(HouseSounds.KeyInLock)
            .Plays(0.5f, clip => clip.Appear(key));
        wind.Click(key).Sounds(HouseSounds.GearTurns).Plays(1.8f, clip =>
        {
            for (var i = 0; i < 4; i++)
                clip.Turn(key, -180 * (i + 1), i * 0.4f, i * 0.4f + 0.34f, Ease.InOutSine);
            clip.Appear(lit, 1.1f, 1.6f).At(0.6f, Sound(HouseSounds.GearTurns).Play);
        }).Hides(lamp).Shows(lit, drawings, wall).Started.Calls(script.SwitchOn);
    }
}

/// <summary>A lighthouse, like ours. It is clockwork.</summary>
internal sealed class LampView() : CloseUp(ClinicLight.Ward)
{
    private static readonly LampView View = new();
    public static Painting Ground { get; } = View.Background("lamp");
    public static Painting LampKey { get; } = View.Part("lamp-key");
    public static Painting LampLit { get; } = View.Part("lamp-lit");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile.Of(new(196, 214, 226)), 260, 190, 10, vary: 0.07f);
            p.Form(new SKRect(160, 770, 1100, 900), ClinicLight.Enamelled(new(226, 234, 240)), 20);
            Lamp(p, isLit: false);
            p.Keyhole(630, 712, 40, Material.Brass);
        });
        s.Apart("lamp-key", p => p.Put(ClinicItems.WindingKeyFromTheFront, 630, 790, 150, Footing.Free));
        s.Apart("lamp-lit", p =>
        {
            Lamp(p, isLit: true);
            p.Later(q =>
            {
                foreach (var outline in new[] { "M600 96L-200 -150L-200 340Z", "M660 96L1460 -150L1460 340Z" })
                    using (var beam = Paths.Parse(outline))
                        q.SoftFill(beam, ClinicLight.Red.Fade(0.3f), 22);
            });
        });
    }

    private static void Lamp(Painter p, bool isLit)
    {
        using (p.At(630, 770, 0, 3.9f))
            ClinicFittings.LighthouseLamp(p, isLit, hasKey: false);
    }
}
