/*
 * Shows a caller on a large screen in two short clips and paints what they need. OriskaCalls and
 * OriskaWithoutHat each open a cut scene on the same Ground, add a figure and then Glass, and hand
 * over to the script 0.1 s before the clip's length is up. OriskaOnTheScreen builds the room and
 * both figures with one camera, while Snow and Glass are flat cutouts as large as the picture. A
 * name given to View.Part must match one given to set.Apart in Build.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>Snow, then a hat in violet, much too close. She takes it off to say the hardest part.</summary>
    private SceneObject OriskaCalls()
    {
        var (screen, clip) = CutScene(OriskaOnTheScreen.Ground, 2.6f);
        var tooClose = screen.Part(OriskaOnTheScreen.TooClose);
        var snow = screen.Part(OriskaOnTheScreen.Snow);
        screen.Part(OriskaOnTheScreen.Glass);
        // The snow is set to 0.9 at once by a fade of no length, thins to 0.5 at 1.1 s, thickens
        // again and is gone at 2.1 s. She starts 40 px higher and has settled at 2.5 s, when the
        // script takes over.
        clip.At(0.1f, Sound(RadioSounds.Tunes).Play).Fade(snow, 0.9f, 0, 0).Fade(snow, 0.5f, 0.9f, 1.1f).Fade(snow, 0.9f, 1.1f, 1.2f).Fade(snow, 0, 1.3f, 2.1f)
            .Shift(tooClose, 0, -40, 0, 0).Shift(tooClose, 0, 0, 1.2f, 2.5f, Ease.InOutSine).At(2.5f, script.OriskaSpeaks);
        return screen.Object;
    }

    private SceneObject OriskaWithoutHat()
    {
        var (screen, clip) = CutScene(OriskaOnTheScreen.Ground, 1.4f);
        screen.Part(OriskaOnTheScreen.WithoutHat);
        screen.Part(OriskaOnTheScreen.Glass);
        clip.At(0, Sound(Kit.Sound.HouseSounds.Cloth).Play).At(1.3f, script.OriskaExplains);
        return screen.Object;
    }
}

/// <summary>People hold a telephone where they hear it, not where it sees them.</summary>
internal sealed class OriskaOnTheScreen() : WideSet(centimetre: 19, above: -7, far: 110)
{
    private static readonly OriskaOnTheScreen View = new();
    public static Painting Ground { get; } = View.Background("oriskas-room");
    public static Painting TooClose { get; } = View.Part("oriska-too-close");
    public static Painting WithoutHat { get; } = View.Part("oriska-without-hat");

    /// <summary>Beside what she says then.</summary>
    public static Painting Portrait { get; } = Cameo.Of("oriska-bareheaded", Cast.Oriska with { Body = WithoutHerHat }, Feeling.Worried);

    public static Painting Snow { get; } = Cutout.Of("snow-on-the-big-screen", 1920, 1080, p =>
    {
        p.Fill(new SKRect(0, 0, 1920, 1080), new SKColor(120, 168, 158));
        var dice = p.Dice(new SKRect(0, 0, 1920, 1080));
        for (var i = 0; i < 5200; i++)
        {
            var (x, y) = (dice.Between(0, 1920), dice.Between(0, 1080));
            // Flecks are about 16 by 5 px on average, so 5200 of them cover no more than about a
            // fifth of the picture, and the base colour stays visible between them.
            p.Fill(new SKRect(x, y, x + dice.Between(6, 26), y + 5), dice.Between(0, 1) < 0.5f ? new SKColor(36, 70, 74) : new SKColor(226, 244, 236));
        }
    }, brightness: 1);

    /// <summary>Lines of the screen, and its rim.</summary>
    public static Painting Glass { get; } = Cutout.Of("glass-of-the-big-screen", 1920, 1080, p =>
    {
        for (var y = 0; y < 1080; y += 8)
            p.Fill(new SKRect(0, y, 1920, y + 3), new SKColor(8, 60, 62).Fade(0.26f));
        p.Fill(new SKRect(0, 0, 1920, 1080), new SKColor(40, 200, 160).Fade(0.1f));
        // With the even-odd rule the area inside both shapes stays empty, so only the rim between
        // them is filled. The outer rectangle goes 40 px past the picture, which keeps its edge
        // out of sight.
        using var rim = Paths.Make(b =>
        {
            b.AddRect(new SKRect(-40, -40, 1960, 1120));
            b.AddRoundRect(new SKRoundRect(new SKRect(64, 40, 1856, 1040), 150));
        }, SKPathFillType.EvenOdd);
        p.Fill(rim, new SKColor(112, 60, 42));
        using var edge = Paths.Box(new SKRect(64, 40, 1856, 1040), 150);
        p.Line(edge, new SKColor(206, 158, 74), 16);
        p.Line(edge, new SKColor(255, 214, 130), 4);
    }, brightness: 1);

    protected override Finish Finish { get; } = new(new SKColor(20, 44, 84), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(138, 146, 170), new(132, 134, 166));
        s.Lamp(420, 900, 900, new(206, 196, 255), 0.9f, reach: 1500, size: 200);
        s.Lamp(1700, 200, 500, new(255, 206, 150), 0.8f, reach: 1200, size: 120);
        s.OnBack(p => p.Blend(Whole, new(86, 66, 120), new(126, 92, 140), new(80, 60, 112)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Shape(c =>        // her shelf: jars, and one photograph with its face to the wall
        {
            c.Block(Makings.Walnut, new(20, -14, -60), new(170, 4, 16), 1);
            c.Block(Makings.Walnut, new(20, 32, -60), new(170, 4, 16), 1);
        });
        // The boards' tops are at -16 and 30, where the things stand. The upper row runs from -46
        // to 74 and the lower one back from 74 to -46, so the same six things fill both in
        // opposite order.
        foreach (var (i, thing) in new[] { Finds.Honey, Finds.Urn, Finds.Teapot, Finds.Vase, Finds.Hourglass, Finds.BiscuitJar }.Index())
        {
            set.Put(thing, i * 24 - 46, -16, -60, i * 30, scale: 0.9f);
            set.Put(thing, 74 - i * 24, 30, -60, i * 50, scale: 0.9f);
        }
        // The figure ends at a cut, which must stay below the picture: 99.6 - 104 * 0.66 is about
        // 31, and even at z 0 only 540 / 19, about 28, is visible under the middle.
        set.Apart("oriska-too-close", Puppets.Oriska.In(Pose.Standing with { Look = 8, Nod = 10, Face = LooksAside }, (c, _) => c.CutBelow(-104)), -4, 99.6f, 30, 6, scale: 0.66f);
        set.Apart("oriska-without-hat", WithoutHerHat.In(Pose.Standing with { Look = -6, Nod = 12, Tilt = -5, Face = LooksAside }, (c, _) => c.CutBelow(-104)), 3, 121, 8, 4, scale: 0.8f);
    }

    private static readonly Expression LooksAside = Expression.Of(Feeling.Worried) with { Gaze = new(0.6f, 0.2f) };

    /// <summary>
    /// Worked out anew at each read, so Portrait can use it from its initialiser further up. The
    /// copy swaps only the head.
    /// </summary>
    private static Puppet WithoutHerHat => Puppets.Oriska with { Head = Bareheaded };

    /// <summary>A grey strand that nobody was meant to see.</summary>
    private static void Bareheaded(Clay c, Puppet her)
    {
        Puppets.BehindTheEars(c, her);
        Puppets.CombedUp(c, her.Hair);
        Puppets.Bun(c, her.Hair, new(0, -19.4f, -5), 1.1f);
        c.Bend(new(new(168, 160, 172), Grain.Wood, 1, 0.6f), 0.9f, 0.7f, 0, new(6.8f, -8.4f, 7.8f), new(6.3f, -13.4f, 4.2f), new(2.4f, -18, -2));
    }
}
