using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private const float BlinkSeconds = 0.9f;

    /// <summary>Far away a lamp blinks four times, and again after a while.</summary>
    private void Telescope(Thing telescope)
    {
        var view = ZoomShot(43, telescope, MountainAtNight.Ground).Greets("Pell_L1_Mountain");
        var lamp = view.Part(MountainAtNight.Lamp);
        var blinks = view.Object.Add<Animator>();
        blinks.Entry = "blinks";
        var clip = blinks.Clip("blinks", 8).Looping().Fade(lamp, 0, until: 0);
        for (var start = 1.5f; start < 1.5f + 4 * BlinkSeconds; start += BlinkSeconds)
            clip.Fade(lamp, 1, start, start + 0.2f).Fade(lamp, 0, start + 0.5f, start + 0.7f);
    }
}

/// <summary>The mountain through the telescope. High up, somebody gives a sign with a lamp.</summary>
internal sealed class MountainAtNight() : CloseUp(HouseLight.Moonlight)
{
    private const float Foot = 800, High = 760;

    private static readonly SKPoint Signal = HarbourRoad.MountainSignal(600, Foot, High);

    private static readonly MountainAtNight View = new();
    public static Painting Ground { get; } = View.Background("mountain-at-night");
    /// <summary>The lamp up there. It blinks four times.</summary>
    public static Painting Lamp { get; } = View.Part("mountain-lamp");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Fill(Whole, new SKColor(6, 8, 20));
            using var view = Paths.Circle(630, 430, 400);
            using (p.Inside(view))
            {
                p.Blend(Whole, new(30, 44, 104), new(74, 96, 164), new(136, 150, 200));
                p.Clouds(new SKRect(100, 100, 1160, 420), 7, new(150, 162, 210, 70), 460, p.Dice(Whole));
            }
            p.Shining(view, 0.9f);
            using (p.Inside(view))
            {
                p.Put(Machines.Mountain.Seen(4, 3), 600, Foot, High, Footing.Free);
                p.Firs(200, 1060, 850, 150, new(16, 20, 48), p.Dice(new SKRect(200, 0, 1060, 850)));
                p.Rain(Whole, 0.3f);
            }
            p.Hollow(view, 90);
            using var rim = Paths.Circle(630, 430, 410);
            p.Line(rim, Material.Brass.Color.Lit(-0.5f), 16);
        });
        s.Apart("mountain-lamp", () => s.InAir(p =>
        {
            p.Glow(Signal.X, Signal.Y, 90, new(255, 236, 180), 0.9f);
            p.Glow(Signal.X, Signal.Y, 18, SKColors.White);
        }));
    }
}
