using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    /// <summary>His senses come on one after the other. Then he dances, and stamps whatever is near.</summary>
    private void TheTasting()
    {
        var passed = test.Area("the tasting", 744, 500, 390, 320).Hidden();
        script.Tasted.Shows(passed);
        var table = ZoomShot(25, passed, TastingView.Ground);
        var stamps = StepsIn(12, table);
        var night = table.Part(TastingView.Night).Hidden();
        Thing[] lights = [.. TastingView.Lights.Select((light, i) => table.Part(light, 60 + i * 190, 560 + i % 2 * 60).Hidden())];
        var form = table.Part(TastingView.Form).Hidden();
        Thing[] marks = [.. TastingView.Marks.Select(mark => table.Part(mark).Hidden())];
        Thing[] he = [.. TastingView.Inspector.Select(look => table.Part(look).Hidden())];
        var shine = table.Part(TastingView.Shine).Hidden();
        var onTheGlass = table.Part(TastingView.PawOnTheGlass).Hidden();

        stamps.Click(form).Plays(10, clip => StampsAll(clip, he, marks, onTheGlass)).Hides([night, passed, .. lights]).ThenCloses(0.4f).Started.Calls(script.ShowTask2Completed);
        stamps.Automatic().Plays(15, clip => ComesAwake(clip, he, night, shine, lights, form)).Shows(he[Stamps]);
    }

    private const int Tastes = 0, Waits = 1, Sniffs = 2, Listens = 3, Reaches = 4, Licks = 5, Looks = 6, Dances = 7, Spins = 11, Stamps = 15, Bangs = 16, Stares = 17, Jumps = 18;

    private void ComesAwake(AnimationClip clip, Thing[] he, Thing night, Thing shine, Thing[] lights, Thing form)
    {
        var now = -1;
        clip.Appear(night, 0, 1);
        Turn(Tastes, 0);
        clip.At(0.9f, Sound(TestSounds.Slurp).Play);
        Turn(Waits, 1.6f);
        // Nothing, for a long moment.
        Turn(Sniffs, 3);
        foreach (var at in new[] { 3.05f, 3.4f })
            clip.At(at, Sound(TestSounds.Sniff).Play).Shift(he[Sniffs], 0, 9, at, at + 0.1f).Shift(he[Sniffs], 0, 0, at + 0.12f, at + 0.25f);
        Turn(Listens, 3.9f);
        clip.At(3.9f, Sound(TestSounds.Hop).Play);
        Turn(Reaches, 4.6f);
        clip.At(4.6f, Sound(TestSounds.Hop).Play);
        Turn(Licks, 5.3f);
        clip.At(5.3f, Sound(TestSounds.Slurp).Play);
        Turn(Looks, 6);
        clip.At(6, Sound(TestSounds.Awake).Play).Appear(shine, 6, 6.2f).Vanish(shine, 7.2f, 8.2f)
            .Scale(he[Looks], 1.08f, 6, 6.15f).Scale(he[Looks], 1, 6.15f, 6.5f).At(7.4f, script.Waltz.MakesRoom);
        foreach (var (i, light) in lights.Index())
        {
            clip.Appear(light, 7.8f + i * 0.1f, 8.3f + i * 0.1f);
            for (var beat = 0; beat < 5; beat++)
                clip.Shift(light, (beat + i) % 3 * 130 - 130, (beat * 2 + i) % 3 * 40 - 40, 8.5f + beat * 1.18f, 9.6f + beat * 1.18f, Ease.InOutSine);
        }

        // A waltz: a long step and two short ones. On one leg, round, and on none.
        const float beats = 60 / 152f;
        var time = 7.9f;
        foreach (var (look, hop, right) in new[] { (0, 10, -60), (1, 24, -60), (0, 10, -60), (2, 12, 0), (3, 26, 30), (2, 12, 60), (10, 0, 60), (11, 0, 70), (12, 0, 80), (10, 0, 60), (2, 40, 0), (3, 90, -20), (2, 10, 0) })
        {
            var step = he[look < 10 ? Dances + look : Spins + look - 10];
            Turn(look < 10 ? Dances + look : Spins + look - 10, time);
            clip.Shift(step, right, 0, time, time).Shift(step, right, hop, time, time + beats * 0.45f).Shift(step, right, 0, time + beats * 0.5f, time + beats * 0.95f, Ease.InQuad);
            time += beats;
        }
        Turn(Stamps, time);
        clip.At(time, Sound(TestSounds.Squeal).Play).Shift(he[Stamps], 0, 60, time, time + 0.2f).Shift(he[Stamps], 0, 0, time + 0.2f, time + 0.4f, Ease.InQuad).Appear(form, time + 0.6f, time + 1);

        void Turn(int next, float at)
        {
            if (now >= 0)
                clip.Hide(he[now], at);
            clip.Show(he[now = next], at);
        }
    }

    /// <summary>The form, the cloth, the plate. Then he looks at whoever is watching.</summary>
    private void StampsAll(AnimationClip clip, Thing[] he, Thing[] marks, Thing onTheGlass)
    {
        var places = new (int X, int Y)[] { (-335, -10), (215, -30), (283, 120) };
        for (var i = 0; i < places.Length; i++)
        {
            var at = 0.1f + i * 1.1f;
            clip.Hide(he[Bangs], at).Show(he[Stamps], at).Shift(he[Stamps], places[i].X, places[i].Y + 90, at, at + 0.4f)
                .Hide(he[Stamps], at + 0.45f).Show(he[Bangs], at + 0.45f).Shift(he[Bangs], places[i].X, places[i].Y, at + 0.45f, at + 0.45f)
                .At(at + 0.5f, Sound(TestSounds.Stamped).Play).Show(marks[i], at + 0.55f);
        }
        clip.Hide(he[Bangs], 3.6f).Show(he[Stares], 3.6f).At(3.6f, script.Waltz.Pauses)
            .At(5, Sound(TestSounds.Squeal).Play).Shift(he[Stares], 0, 40, 5, 5.15f).Shift(he[Stares], 0, 0, 5.15f, 5.3f)
            .Hide(he[Stares], 5.4f).Show(he[Jumps], 5.4f).Shift(he[Jumps], 0, 260, 5.4f, 5.9f).Scale(he[Jumps], 2.6f, 5.4f, 5.9f, Ease.InQuad).Hide(he[Jumps], 5.9f)
            .At(5.85f, Sound(TestSounds.OnTheGlass).Play).Show(onTheGlass, 5.88f).Scale(onTheGlass, 1.25f, 5.88f, 5.88f).Scale(onTheGlass, 1, 5.88f, 6)
            .Shift(onTheGlass, 0, -70, 7.4f, 9.6f, Ease.InQuad).Hide(onTheGlass, 9.7f).At(8.4f, script.Waltz.GoesOn);
    }
}

/// <summary>The same table from near, in the light of one lamp.</summary>
internal sealed class TastingView() : SmallSet(LabLight.TestRoom, centimetre: 9.4f, above: 15, far: 240)
{
    private const float Cloth = 30;

    private static readonly SKColor[] colours = [.. Senses.All.Select(sense => sense.Colour())];

    private static readonly TastingView View = new();
    public static Painting Ground { get; } = View.Background("tasting");
    public static Painting Form { get; } = View.Part("form");

    /// <summary>From the first taste to the last jump.</summary>
    public static Painting[] Inspector { get; } = [.. Enumerable.Range(0, 19).Select(look => View.Part($"taster-{look}"))];

    /// <summary>On the form, the cloth and the plate.</summary>
    public static Painting[] Marks { get; } = [.. Enumerable.Range(0, 3).Select(mark => View.Part($"passed-{mark}"))];

    /// <summary>All is dark but for the light of the lamp.</summary>
    public static Painting Night { get; } = Cutout.Of("tasting-night", CloseUp.Width, CloseUp.Height, p =>
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateRadialGradient(new(630, 480), 640, [new(6, 10, 30, 0), new(6, 10, 30, 20), new(6, 10, 30, 190), new(6, 10, 30, 224)], [0, 0.42f, 0.74f, 1], SKShaderTileMode.Clamp);
        p.Canvas.DrawRect(SKRect.Create(CloseUp.Width, CloseUp.Height), paint);
    }, brightness: 1);

    /// <summary>For two seconds everything shines.</summary>
    public static Painting Shine { get; } = Cutout.Of("tasting-shine", CloseUp.Width, CloseUp.Height, p =>
    {
        Ray(630, 430, 700, new(255, 244, 196));
        foreach (var (i, colour) in colours.Index())
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            Ray(630 + sin * 430, 420 - cos * 290, 460, colour.Lit(0.2f));
        }

        void Ray(float x, float y, float radius, SKColor colour)
        {
            using var paint = new SKPaint();
            paint.Shader = SKShader.CreateRadialGradient(new(x, y), radius, [colour.Fade(0.62f), colour.Fade(0.26f), colour.Fade(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawRect(SKRect.Create(CloseUp.Width, CloseUp.Height), paint);
        }
    }, brightness: 1);

    /// <summary>Five spots of coloured light, for a dance.</summary>
    public static Painting[] Lights { get; } = [.. colours.Select((colour, i) => Cutout.Of($"dance-light-{i}", 420, 230, p => p.Later(q =>
    {
        using (q.In(SKMatrix.CreateScale(1, 0.52f)))
            q.Glow(210, 220, 205, colour, 0.75f);
    }), brightness: 1))];

    /// <summary>He has passed whoever holds this, too.</summary>
    public static Painting PawOnTheGlass { get; } = Cutout.Of("paw-on-the-glass", CloseUp.Width, CloseUp.Height, p =>
    {
        var ink = new SKColor(214, 36, 92);
        using (var smear = Paths.Circle(630, 430, 390))
            p.Line(smear, ink.Fade(0.9f), 34);
        foreach (var (x, y, wide, high) in new[] { (630f, 545f, 190f, 150f), (400, 400, 70, 96), (545, 270, 72, 104), (715, 270, 72, 104), (860, 400, 70, 96) })
        {
            using var pad = Paths.Oval(new SKRect(x - wide, y - high, x + wide, y + high));
            p.Fill(pad, ink.Fade(0.94f));
            using var wet = Paths.Oval(new SKRect(x - wide * 0.6f, y - high * 0.72f, x + wide * 0.1f, y - high * 0.4f));
            p.SoftFill(wet, SKColors.White.Fade(0.34f), 9);
        }
        foreach (var (x, from, to) in new[] { (500f, 660f, 800f), (690, 680, 850), (400, 480, 560), (860, 480, 600) })
            p.Line(x, from, x, to, ink.Fade(0.94f), 15);
    }, brightness: 1);

    protected override void Behind(Painter p) => TestRoom.Behind(p, 960, 540, 3);

    protected override void Build(Set set)
    {
        set.Shape(TableThings.Cloth(Cloth));
        set.Put(TableThings.Chair, -34, Cloth, -34, turn: 22);
        set.Put(TableThings.Plate, 32, Cloth, -12);
        set.Put(TableThings.Bell, 54, Cloth, -38, turn: -14);
        set.Put(Finds.Candlestick, -66, Cloth, -40);
        set.Put(TableThings.Spoon, 3, Cloth, 24, turn: 80);
        set.Apart("form", TableThings.Form, -36, Cloth - 1.4f, 16, turn: 10, scale: 0.9f);
        foreach (var (i, (x, up, z, turn)) in new[] { (-33f, 2.2f, 25f, 10f), (20, 1.4f, 28, -14), (32, 2.6f, -12, 8) }.Index())
            set.Apart($"passed-{i}", TableThings.Passed, x, Cloth - up, z, turn: turn);
        foreach (var (i, look) in Looks.Index())
            set.Apart($"taster-{i}", look.He, 0, Cloth, 0, turn: look.Turn, nod: i == 0 ? 14 : 0);
    }

    private static IEnumerable<(Sculpture He, float Turn)> Looks
    {
        get
        {
            var still = RatPose.Standing;
            yield return (LabThings.OnDuty(still with { Face = new() { Mouth = 0.5f, Nose = -10 } }), 18);
            yield return (LabThings.OnDuty(still with { Face = new() { Eyes = 1.3f } }), 0);
            yield return (LabThings.OnDuty(still with { Face = new() { Nose = 22, Eyes = 1.3f } }), 0);
            yield return (LabThings.OnDuty(still with { Face = new() { Nose = 14, Eyes = 1.3f, Ears = (-24, 30) } }), 0);
            yield return (LabThings.OnDuty(still with { Left = new(-14, -28, 8), Face = new() { Nose = 10, Eyes = 1.3f } }), 0);
            yield return (LabThings.OnDuty(still with { Left = new(-14, -28, 8), Right = new(14, -28, 8), Face = new() { Mouth = 1, Eyes = 1.3f } }), 0);
            yield return (LabThings.OnDuty(still with { Left = new(-15, -24, 9), Right = new(15, -24, 9), Face = new() { Eyes = 3.2f, Nose = 6, Ears = (-20, -20) } }), 0);
            // Steps of a waltz: he leans, he hops, on one leg, on none.
            yield return (LabThings.OnDuty(new(new(-15, -28, 5), new(11, -14, 9), new(6, -1, 5), -9) { Face = Glad }), -16);
            yield return (LabThings.OnDuty(new(new(-11, -14, 9), new(15, -28, 5), new(6, -1, 5), 9) { Face = Glad }), 16);
            yield return (LabThings.OnDuty(new(new(-15, -28, 5), new(15, -30, 5), new(13, -9, 7), 9) { Face = Glad }), 0);
            yield return (LabThings.OnDuty(new(new(-16, -30, 5), new(16, -30, 5), new(14, -10, 8), -4) { Face = Glad }), 10);
            foreach (var turn in new[] { 0, 90, 180, 270 })
                yield return (LabThings.OnDuty(new(new(-6, -34, 5), new(6, -34, 5), new(8, -6, 7)) { Face = Glad }), turn);
            yield return (LabThings.OnDuty(new(new(-6, -35, 7), new(6, -35, 7), new(6, -1, 5)) { Face = Glad }, c => TableThings.Stamp(c, -37)), 0);
            yield return (LabThings.OnDuty(new(new(-5, -17, 12), new(5, -17, 12), new(6, -1, 5)) { Face = new() { IsAsleep = true } }, c => TableThings.Stamp(c, 0, 15)), 0);
            yield return (LabThings.OnDuty(still with { Left = new(-9, -10, 9), Right = new(9, -10, 9), Face = new() { Eyes = 2 } }), 0);
            yield return (LabThings.OnDuty(new(new(-15, -24, 14), new(15, -24, 14), new(10, -6, 12)) { Face = new() { Eyes = 2.8f, Mouth = 0.5f } }), 0);
        }
    }

    private static RatFace Glad { get; } = new() { Eyes = 2.6f, Nose = 8 };
}
