/*
 * Builds the cutscene of the flare and paints the set it plays in. TheFlare first lays the layers,
 * far ones before near ones, and then writes their keys into one clip of 25 seconds: the flare, a
 * silence, the answers one by one, and the dawn. In the last second it shows the layer from Stays,
 * and a click there plays "goes out", which ends with script.EndFlare. CoveUnderMist supplies sky,
 * railing and figures, with a separate painting for each pose, so the clip moves people by hiding
 * one and showing another. Colour tints the lights, here and in ThankYouLock.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>
    /// A golden point climbs, opens like an umbrella, and goes out. Nothing happens for three seconds. Then one light answers, and after it all of
    /// them: each says one note, and together it is the game's tune.
    /// </summary>
    private SceneObject TheFlare()
    {
        const float fires = 1.2f, opens = 3, goesOut = 5.6f, first = 8.8f, beat = 0.56f, dawn = 19.4f, seconds = 25;
        var (stage, clip) = CutScene(CoveUnderMist.Ground, seconds);
        Air(stage, AirSounds.Wind);
        var cove = stage.Group("cove");
        // CutScene has this ground already. It is put in again within the group, so that it grows
        // by 1.03 together with the lights and they stay on their places in the mist.
        cove.Part(CoveUnderMist.Ground);
        var below = cove.Part(LightsOfTheCove.OnMist, 860, 480).Hidden();
        Colour(below, new(255, 214, 120));
        // glows, who and lamps are made from LightsOfTheCove.All in the same order, so one index
        // means the same light in the three lists. They are made in separate passes for the
        // layers' sake: the glows lie under the people, and the lamps come after the valley, so
        // the dawn doesn't cover them.
        var glows = LightsOfTheCove.All.Select(light =>
        {
            var glow = cove.Part(LightsOfTheCove.OnMist, light.X - 200, light.Y - 120).Hidden();
            Colour(glow, light.Colour);
            return glow;
        }).ToList();
        var who = LightsOfTheCove.All.Select(light => cove.Part(light.Who).Hidden()).ToList();
        var valley = cove.Part(AnsweringValley.AtDawn).Hidden();
        // The picture is 160 square, so taking away 80 both ways sets its middle on the window of
        // the valley.
        var window = cove.Part(CoveUnderMist.SmallWindow, (int)AnsweringValley.Window.X - 80, (int)AnsweringValley.Window.Y - 80).Hidden();
        var lamps = LightsOfTheCove.All.Select(light =>
        {
            var lamp = cove.Part(LightsOfTheCove.OnMist, (int)light.Lamp.X - 200, (int)light.Lamp.Y - 130).Hidden();
            Colour(lamp, light.Colour);
            return lamp;
        }).ToList();

        // Each comes a little later than one hopes.
        var time = first;
        // Beats sets the number of answers, so LastMusic.Answers and LightsOfTheCove.All need at
        // least as many entries; a light beyond that stays hidden. A value of 2 puts the next
        // answer 1.12 seconds later. From 8.8 to the dawn at 19.4 there is room for not quite 19
        // beats, and more would run into AllAtOnce.
        foreach (var (i, beats) in LastMusic.Beats.Index())
        {
            // For the first light, at 8.8, the lamp springs to size by 9.2, the person appears
            // from 9.1 to 9.9, and the lamp is down to 0.24 by 9.9. It swells to 0.7 of size by
            // 10.4 and is small again at 11.1. The next light may start meanwhile, as it has parts
            // of its own.
            var (light, size) = (LightsOfTheCove.All[i], LightsOfTheCove.All[i].Size);
            // A lamp, then a hole in the mist, and there they are. The lamp says it twice, so that nobody overlooks it.
            clip.At(time, Sound(LastMusic.Answers[i]).Play).Appear(lamps[i], time, time + 0.1f).Scale(lamps[i], 0.1f, 0, 0).Scale(lamps[i], size, time, time + 0.4f, Ease.OutBack)
                .Appear(glows[i], time, time + 0.3f).Scale(glows[i], 0.2f, 0, 0).Scale(glows[i], size * 2.3f, time, time + 1.3f, Ease.OutBack)
                .Appear(who[i], time + 0.3f, time + 1.1f).Scale(lamps[i], 0.24f, time + 0.6f, time + 1.1f, Ease.InOutSine)
                .Scale(lamps[i], size * 0.7f, time + 1.3f, time + 1.6f, Ease.InOutSine).Scale(lamps[i], 0.24f, time + 1.7f, time + 2.3f, Ease.InOutSine);
            time += beats * beat;
        }
        clip.Appear(valley, dawn - 1.2f, dawn + 1.6f).Appear(window, dawn + 2.2f, dawn + 2.6f).At(dawn, Sound(LastMusic.AllAtOnce).Play);

        var ledge = stage.Group("ledge");
        ledge.Part(CoveUnderMist.Railing);
        var (pulls, waits, waves) = (ledge.Part(CoveUnderMist.VelmiraPulls), ledge.Part(CoveUnderMist.VelmiraWaits).Hidden(), ledge.Part(CoveUnderMist.VelmiraWaves).Hidden());
        var (alone, host) = (ledge.Group("his hands are his own"), ledge.Group("he holds the cake").Hidden());
        // holdsCake decides which group is seen, and the clip changes the poses inside both. The
        // loop below gives the two pairs the same keys, so whichever is shown looks up at 3, down
        // at 6.6 and up again at 9.3. Don't key the groups themselves in the clip.
        holdsCake.Hides(alone).Shows(host);
        clip.Scale(cove, 1.03f, first, seconds, Ease.InOutSine).Scale(ledge, 1.1f, first, seconds, Ease.InOutSine);          // they lean out
        clip.Hide(pulls, opens + 0.4f).Show(waits, opens + 0.4f).Hide(waits, first + 1.6f).Show(waves, first + 1.6f)
            .Turn(waves, 2.4f, first + 2, first + 2.5f, Ease.InOutSine).Turn(waves, -2.4f, first + 2.5f, first + 3, Ease.InOutSine).Turn(waves, 0, first + 3, first + 3.4f, Ease.InOutSine);
        foreach (var (down, up) in new[] { (alone.Part(CoveUnderMist.MaltraveLooksDown), alone.Part(CoveUnderMist.MaltraveLooksUp).Hidden()), (host.Part(CoveUnderMist.CakeLooksDown), host.Part(CoveUnderMist.CakeLooksUp).Hidden()) })
            clip.Hide(down, opens).Show(up, opens).Hide(up, goesOut + 1).Show(down, goesOut + 1).Hide(down, first + 0.5f).Show(up, first + 0.5f);

        // Places count y downwards, but Shift counts it upwards. The point's middle starts at
        // (660, 760) and is shifted by 370 and 500 to (1030, 260); the umbrella, 420 wide, has its
        // middle at (1030, 230), so it opens where the point arrives. Move one and the other has
        // to follow.
        var (point, umbrella) = (stage.Part(CoveUnderMist.Point, 600, 700).Hidden(), stage.Part(CoveUnderMist.Umbrella, 820, 20).Hidden());
        clip.At(fires, Sound(LastMusic.Flare).Play).Show(point, fires).Shift(point, 370, 500, fires, opens, Ease.OutQuad).Hide(point, opens + 0.1f)
            .Show(umbrella, opens).Scale(umbrella, 0.08f, 0, 0).Scale(umbrella, 1, opens, opens + 0.7f, Ease.OutBack).Turn(umbrella, -7, opens, opens + 1, Ease.InOutSine).Turn(umbrella, 6, opens + 1, opens + 2.2f, Ease.InOutSine)
            .Shift(umbrella, 30, -150, opens + 0.7f, goesOut, Ease.Linear).Fade(umbrella, 0, goesOut - 1, goesOut, Ease.InQuad)
            .Appear(below, opens, opens + 0.5f).Scale(below, 2.4f, 0, 0).Fade(below, 0, goesOut - 1.2f, goesOut, Ease.InQuad);

        // Whoever wants to find everybody has time.
        var film = stage.Object.Get<Animator>()!;
        // The Animator is the one that comes with CutScene, taken without a check for null. "goes
        // out" is handed over by name before the clip is made, so both have to be spelled alike.
        var (stays, goOn) = Stays(stage, film, "goes out");
        clip.Show(stays, seconds - 1);
        // The screen is dark at 0.8, and at 0.9 Black jumps back to 0 just as EndFlare is called.
        // Without that key it would be left at 1 when the clip ends.
        film.Clip("goes out", 0.9f).Hide(goOn).Fade(Black, 1, 0, 0.8f).Fade(Black, 0, 0.9f, 0.9f).At(0.9f, script.EndFlare);
        return stage.Object;
    }

    /// <summary>
    /// Bytes from 0 to 255 become parts of 1, so 120 turns into about 0.47. Alpha is dropped: how
    /// faint a light is comes from Fade. The thing has to carry an Image.
    /// </summary>
    private static void Colour(Thing light, SKColor colour) => light.Object.Get<Image>()!.Colour = new(colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f);
}

/// <summary>The cove from above, an hour after dawn: a sea of cotton wool, and two people at a railing who wait.</summary>
internal sealed class CoveUnderMist() : WideSet(centimetre: 3, above: 4, far: 900)
{
    /// <summary>
    /// y grows downwards, so the rail is 196 - 92 = 104 above the feet. Hands at -100 to -104 in
    /// the poses below therefore rest about on it; change Rail and they need new heights.
    /// </summary>
    private const float Ledge = 196, Rail = 92;

    private static readonly CoveUnderMist View = new();
    public static Painting Ground { get; } = View.Background("cove-under-mist");
    public static Painting Railing { get; } = View.Part("railing-and-a-rat");
    public static Painting VelmiraPulls { get; } = View.Part("velmira-fires-the-flare");
    public static Painting VelmiraWaits { get; } = View.Part("velmira-waits-for-an-answer");
    public static Painting VelmiraWaves { get; } = View.Part("velmira-waves-at-them-all");
    public static Painting MaltraveLooksDown { get; } = View.Part("maltrave-looks-down");
    public static Painting MaltraveLooksUp { get; } = View.Part("maltrave-looks-up");
    public static Painting CakeLooksDown { get; } = View.Part("maltrave-and-the-cake-look-down");
    public static Painting CakeLooksUp { get; } = View.Part("maltrave-and-the-cake-look-up");

    public static Painting Point { get; } = Cutout.Of("golden-point", 120, 120, p =>
    {
        // The last colour is quite clear at 60, the radius of the circle itself, so no rim shows.
        // The two lights further down are made the same way.
        using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(60, 60), 60, [SKColors.White, new(255, 232, 150), new SKColor(255, 190, 70).Fade(0.4f), new SKColor(255, 170, 60).Fade(0)], [0, 0.16f, 0.34f, 1], SKShaderTileMode.Clamp) };
        p.Canvas.DrawCircle(60, 60, 60, light);
    }, brightness: 1);

    /// <summary>Sparks that hang like ribs around a handle.</summary>
    public static Painting Umbrella { get; } = Cutout.Of("flare-like-an-umbrella", 420, 420, p =>
    {
        SKColor gold = new(255, 206, 96);
        using (var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(210, 190), 200, [gold.Fade(0.6f), gold.Fade(0.2f), gold.Fade(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp) })
            p.Canvas.DrawCircle(210, 190, 200, light);
        // The ribs share the top at (210, 70) and end at x = 210 + 41i, from 46 to 374, with the
        // outer ends a little lower: 200 in the middle, 216 at the sides. Keep the numbers in the
        // string whole: a fraction is written by the rules of the current culture, and a decimal
        // comma would split it in two.
        for (var i = -4; i <= 4; i++)
        {
            using var rib = Paths.Parse($"M210 70C{210 + i * 20} 76 {210 + i * 38} 116 {210 + i * 41} {200 + MathF.Abs(i) * 4}");
            p.SoftLine(rib, gold, 7, 4);
            p.Line(rib, new(255, 244, 206), 2.6f);
            using var spark = Paths.Circle(210 + i * 41, 202 + MathF.Abs(i) * 4, 6);
            p.SoftFill(spark, SKColors.White, 2);
        }
        using var handle = Paths.Parse("M210 70L210 300C210 328 178 328 178 304");
        p.SoftLine(handle, gold, 8, 5);
        p.Line(handle, new(255, 244, 206), 3);
    }, brightness: 1);

    /// <summary>Somebody is at home.</summary>
    public static Painting SmallWindow { get; } = Cutout.Of("one-small-window", 160, 160, p =>
    {
        using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new SKPoint(80, 80), 80, [new SKColor(255, 214, 120).Fade(0.8f), new SKColor(255, 190, 90).Fade(0.3f), new SKColor(255, 180, 80).Fade(0)], [0, 0.3f, 1], SKShaderTileMode.Clamp) };
        p.Canvas.DrawCircle(80, 80, 80, light);
        p.Fill(new SKRect(72, 68, 88, 92), new SKColor(255, 246, 200), 4);
    }, brightness: 1);

    protected override Finish Finish { get; } = new(new SKColor(40, 30, 100), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(122, 126, 190), new(74, 72, 142));
        s.Lamp(1700, 120, -2600, new(255, 176, 150), 0.9f, reach: 9000, size: 400);
        s.OnBack(Sky);
    }

    /// <summary>Half a sun looks over the edge.</summary>
    public static void Sky(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 420), new(26, 38, 104), new(54, 58, 136), new(122, 86, 146), new(206, 130, 136), new(244, 176, 134));
        p.Clouds(new SKRect(0, 200, 1920, 330), 14, new(216, 140, 150, 60), 420, p.Dice(Whole, 5));
        p.Blend(new SKRect(0, 400, 1920, 1080), new(236, 172, 176), new(176, 146, 196), new(110, 104, 176), new(96, 92, 164));
        Ridge(p, new(136, 104, 164), new(176, 134, 176), 470, (-40, 330), (160, 262), (330, 306), (520, 352), (790, 420));
        Ridge(p, new(120, 92, 158), new(170, 130, 176), 470, (1230, 420), (1440, 330), (1600, 286), (1760, 236), (1960, 262));
        Lit(p, Whole, 0.9f);
        // The sun reaches from 360 to 460, but above clips at 392, so its top 32 are seen. The
        // glow is painted before the clip begins and may spill over the edge. The ridges leave a
        // gap from 790 to 1230, where the sun stands.
        p.Later(q =>
        {
            q.Glow(880, 390, 300, new(255, 170, 100), 0.26f);
            using var above = q.Inside(new SKRect(0, 0, 1920, 392));
            using var sun = Paths.Circle(880, 410, 50);
            q.SoftFill(sun, new SKColor(255, 226, 176), 3);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(c => c.Mist(96));
        set.Apart("railing-and-a-rat", new(c =>
        {
            foreach (var y in new[] { Rail, Rail + 46 })
                c.Rod(Makings.Brass.Lit(-0.3f), y == Rail ? 3 : 2, y == Rail ? 3 : 2, 0, new(-360, y, 40), new(360, y, 40));
            for (var i = -4; i <= 4; i++)
            {
                c.Rod(Makings.Brass.Lit(-0.34f), 2.6f, 3, 0, new(i * 86 + 30, Rail, 40), new(i * 86 + 30, Ledge + 30, 40));
                c.Ball(Makings.Brass.Lit(-0.1f), new(i * 86 + 30, Rail - 4, 40), 4.6f);
            }
            c.Block(Makings.Brass.Lit(-0.14f), new(-104, Rail - 4, 40), new(16, 5, 9), 1.4f);                                  // a clip for a flare
            using (c.At(-97, Rail - 16, 40, roll: -90))
                c.Put(UpstairsFinds.FlareGun(isLoaded: true));
            using var rat = c.At(72, Rail - 3, 40, 170, scale: 0.9f);
            c.Put(Animals.Inspector);
        }), 0, 0, 0);
        // Velmira's poses share x, z and turn, and Maltrave's are counted from the same two, so
        // nobody jumps when the clip changes one painting for another.
        const float x = -118, z = 74;
        set.Apart("velmira-fires-the-flare", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-15, -104, 30), RightHand = new(16, -108, 30), Grip = 0.7f, Look = 8, Nod = -4 }), x, Ledge, z, 168);
        set.Apart("velmira-waits-for-an-answer", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-9, -100, 22), RightHand = new(9, -98, 23), Grip = 0.8f, Look = -18, Nod = 8 }), x, Ledge, z, 168);
        set.Apart("velmira-waves-at-them-all", Puppets.Velmira.In(Pose.Standing with { RightHand = new(34, -154, 8), RightGrip = 0.9f, RightElbow = new(1, 0.9f, 0), LeftHand = new(-12, -104, 26), Look = -26, Nod = -4 }, (c, pose) =>
        {
            // The place is asked of the pose and not written down, so the cloth goes along when
            // RightHand is changed.
            var hand = pose.Fist(1);                                         // with her handkerchief
            using var cloth = c.At(hand.X, hand.Y - 3, hand.Z, 0, 0, 16);
            c.Cut(new(new(240, 88, 92), Grain.Cloth) { Glow = 0.2f }, "M-1 1C5 -5 10 -10 17 -7C22 -5 25 -12 30 -9C28 -4 33 0 30 6C25 3 22 10 16 7C10 5 5 5 -1 1Z", 1.2f, 0.4f);
        }), x, Ledge, z, 168);
        // Each of the two holds his arms in one way, and with changes nothing but Look and Nod, so
        // between down and up the head alone moves.
        var maltrave = Pose.Standing with { LeftHand = new(-13, -100, 26), RightHand = new(13, -100, 26), Grip = 0.3f };
        var fist = Pose.Standing with { LeftHand = new(-20, -78, 8), RightHand = new(7, -112, 23), RightGrip = 1 };
        set.Apart("maltrave-looks-down", Puppets.Maltrave.In(fist with { Look = 6, Nod = 16 }), x - 116, Ledge, z + 4, 118);
        set.Apart("maltrave-looks-up", Puppets.Maltrave.In(fist with { Look = 24, Nod = -8 }), x - 116, Ledge, z + 4, 118);
        set.Apart("maltrave-and-the-cake-look-down", WithCake(maltrave with { Look = 6, Nod = 16 }), x - 116, Ledge, z + 4, 118);
        set.Apart("maltrave-and-the-cake-look-up", WithCake(maltrave with { Look = 24, Nod = -8 }), x - 116, Ledge, z + 4, 118);
    }

    /// <summary>
    /// The cake is at the height of the hands in maltrave, -100, midway between them and 14 in
    /// front. It doesn't ask the pose, so another place for the hands needs another one here.
    /// </summary>
    private static Sculpture WithCake(Pose pose) => Puppets.Maltrave.In(pose, (c, p) =>
    {
        using var cake = c.At(0, -100, 40);
        c.Put(CableCabin.Cake);
    });
}
