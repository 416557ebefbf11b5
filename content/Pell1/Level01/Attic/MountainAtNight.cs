/*
 * Builds the view through the telescope and the blinking lamp that answers the player. Telescope()
 * opens the close-up with two groups, a dark house shown at first and a hidden answer, and the
 * script's TurnOnAllLights swaps them. Only the answer group owns the lamp and its animation.
 * MountainAtNight paints the backdrop and keeps the lamp as a separate part, so that the clip can
 * fade it without touching the mountain.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private const float BlinkSeconds = 0.9f;

    /// <summary>Once the house has light, somebody answers: far away a lamp blinks four times.</summary>
    private void Telescope(Thing telescope)
    {
        const float first = 2.4f;
        var view = ZoomShot(43, telescope, MountainAtNight.Ground);
        var (darkHouse, answer) = (view.Group("dark house"), view.Group("answer").Hidden());
        view.Greets("Pell_L1_Mountain", of: darkHouse).Greets("Pell_L1_MountainAnswers");
        script.TurnOnAllLights.Hides(darkHouse).Shows(answer);
        var lamp = answer.Part(MountainAtNight.Lamp);
        var blinks = answer.Object.Add<Animator>();
        blinks.Entry = "blinks";
        // Lasts 2.4 + 4 * 0.9 = 6 seconds. The fade that ends at 0 keeps the lamp dark until the
        // first blink. The blinks start at 2.4, 3.3, 4.2 and 5.1; each is fully lit from 0.2 to
        // 0.5 after its start and dark again at 0.7. The count of four stands in the length and in
        // the loop, so change both together.
        var clip = blinks.Clip("blinks", first + 4 * BlinkSeconds).Fade(lamp, 0, until: 0);
        for (var blink = 0; blink < 4; blink++)
            clip.Fade(lamp, 1, first + blink * BlinkSeconds, first + blink * BlinkSeconds + 0.2f)
                .Fade(lamp, 0, first + blink * BlinkSeconds + 0.5f, first + blink * BlinkSeconds + 0.7f);
    }
}

/// <summary>The mountain through the telescope. High up, somebody gives a sign with a lamp.</summary>
internal sealed class MountainAtNight() : CloseUp(HouseLight.Moonlight)
{
    private const float Foot = 800, High = 760;

    /// <summary>
    /// Worked out from the same 600, Foot and High with which Arrange puts the mountain; if they
    /// differ, the lamp leaves its slope.
    /// </summary>
    private static readonly SKPoint Signal = HarbourRoad.MountainSignal(600, Foot, High);

    /// <summary>
    /// Static initializers run from top to bottom, so View must stay above the paintings that are
    /// taken from it.
    /// </summary>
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
                // A half-faded blue over sky, mountain and firs pulls them together into night.
                // The rain comes after it and is not tinted.
                p.Fill(Whole, new SKColor(18, 24, 74).Fade(0.5f));
                p.Rain(Whole, 0.3f);
            }
            p.Hollow(view, 90);
            using var rim = Paths.Circle(630, 430, 410);
            p.Line(rim, Material.Brass.Color.Lit(-0.5f), 16);
        });
        s.Apart("mountain-lamp", () => s.InAir(p =>
        {
            p.Glow(Signal.X, Signal.Y, 130, new(255, 206, 120), 0.9f);
            p.Glow(Signal.X, Signal.Y, 44, new(255, 236, 190));
            p.Glow(Signal.X, Signal.Y, 16, SKColors.White);
        }));
    }
}
