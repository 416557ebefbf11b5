using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>
    /// He can't be caught. So she lies down, and Mum telephones, and it is quiet. Three notes come from above, and then nothing: the fourth
    /// is the player's.
    /// </summary>
    private void LieDown(StepSequence hang, Thing hammock, ZoomShot ledge, ZoomShot foot)
    {
        var lying = ledge.Group("in the hammock").Hidden();
        lying.Part(InTheHammock.Ground);
        var dusk = lying.Part(InTheHammock.Dusk);
        var lights = InTheHammock.Notes.Select(note => Unseen(lying.Part(note))).ToArray();
        var peeks = lying.Part(InTheHammock.Peeks);
        var (whistles, listens, startled) = (Unseen(lying.Part(InTheHammock.Whistles)), Unseen(lying.Part(InTheHammock.Listens)), Unseen(lying.Part(InTheHammock.Startled)));
        var rocks = lying.Group("boots");
        var (curious, glad) = (rocks.Part(InTheHammock.OnHerBoot).Hidden(), rocks.Part(InTheHammock.Glad).Hidden());
        rocks.Part(InTheHammock.Boots);
        var flies = lying.Part(InTheHammock.Flies, 162, 34).Hidden();
        Always(rocks, 5).Shift(rocks, 9, 0, 0, 0).Shift(rocks, -9, 5, 0, 2.5f, Ease.InOutSine).Shift(rocks, 9, 0, 2.5f, 5, Ease.InOutSine);

        hang.Click(hammock).Sounds(TowerSounds.Hammock).Shows(lying).Hides(threeNotes).Plays(2.7f, clip => clip.Appear(lying, 0.3f, 1.6f).At(1.9f, Sound(HouseSounds.Telephone).Play)).Started.Calls(script.LieDown);
        var (mum, velmira) = (Person("Pell_Common_Mom", Cast.Mum), Person("Pell_Common_Velmira", Cast.Velmira));
        Talk("Call", 0, mum, velmira.Glad, mum.Worried, velmira, mum.Glad).Calls(script.MumHangsUp);

        // Nothing, three notes, and a place for one more. Again and again.
        var quiet = lying.Group("quiet").Hidden();
        (script.quiet, script.birdOnTheNet, script.openRoof) = (quiet, onTheNet, tower.Part(TowerRoom.OpenRoof).Hidden());
        quiet.Area("beside the gap", 0, 0, 1260, 860).Says(Line(64));
        var gap = quiet.Part(InTheHammock.Gap);
        var waits = Always(quiet, 8.4f).Fade(gap, 0.25f, 0, 0);
        const float first = 1.8f;
        SoundRecipe[] notes = [TowerSounds.FirstNote, TowerSounds.SecondNote, TowerSounds.ThirdNote];
        for (var i = 0; i < 3; i++)
            waits.At(first + i * 0.5f, Sound(notes[i]).Play).Fade(lights[i], 0, 0, 0).Fade(lights[i], 1, first + i * 0.5f, first + i * 0.5f + 0.12f).Fade(lights[i], 0.5f, 4, 6).Fade(lights[i], 0, 7.4f, 8.2f);
        waits.Fade(peeks, 1, 0, 0).Fade(whistles, 0, 0, 0).Fade(listens, 0, 0, 0)
            .Fade(peeks, 0, first - 0.3f, first - 0.25f).Fade(whistles, 1, first - 0.3f, first - 0.25f)
            .Fade(whistles, 0, 3.5f, 3.55f).Fade(listens, 1, 3.5f, 3.55f).Fade(listens, 0, 7.9f, 7.95f).Fade(peeks, 1, 7.9f, 7.95f);
        for (var pulse = 0; pulse < 3; pulse++)
            waits.Fade(gap, 1, 3.3f + pulse * 1.5f, 3.9f + pulse * 1.5f, Ease.InOutSine).Fade(gap, 0.4f, 4.05f + pulse * 1.5f, 4.7f + pulse * 1.5f, Ease.InOutSine);
        var knows = quiet.Group("she knows it").Object.Add<Animator>();
        knows.Entry = "knows";
        knows.Clip("knows", 5).At(4.2f, Hub.ShowAlphaText, Line(64));

        hang.Click(gap).Sounds(TowerSounds.HerNote).Hides(quiet, ledge, emptyLedge, birdFarUp).Shows(foot, singers, onTheNet, fourNotes).ThenOpens(foot, 0.5f).Plays(8.6f, clip =>
        {
            clip.Fade(peeks, 0, 0, 0).Fade(whistles, 0, 0, 0).Fade(listens, 1, 0, 0).Fade(listens, 0, 0.9f, 0.95f).Fade(startled, 1, 0.9f, 0.95f).Fade(startled, 0, 1.9f, 1.95f);
            for (var i = 0; i < 4; i++)
                clip.Fade(lights[i], i < 3 ? 0.6f : 0, 0, 0).Fade(lights[i], 1, 0.02f, 0.2f).Fade(lights[i], 0, 3.4f + i * 0.2f, 4.4f + i * 0.2f);
            BeatsHisWings(clip, flies, 1.9f, 3.9f);
            clip.Vanish(dusk, 0.1f, 2.6f)
                // From his branch in a bow to the tip of her boot, larger with each beat of his wings.
                .At(1.9f, Sound(TowerSounds.Wings).Play).Scale(flies, 0.72f, 0, 0).Shift(flies, -532, 38, 0, 0).Turn(flies, 0, 0, 0).Show(flies, 1.9f)
                .Shift(flies, -270, 84, 1.9f, 2.9f, Ease.InOutSine).Scale(flies, 0.8f, 1.9f, 2.9f, Ease.InQuad).Turn(flies, -14, 1.9f, 2.9f)
                .Shift(flies, 0, 0, 2.9f, 3.9f, Ease.InOutSine).Scale(flies, 1, 2.9f, 3.9f).Turn(flies, 0, 2.9f, 3.9f).Hide(flies, 3.9f)
                .Show(curious, 3.9f).At(3.9f, Sound(TowerSounds.Lands).Play)
                .At(5.2f, Sound(TowerSounds.Chirp).Play).At(6.2f, Sound(TowerSounds.AllFour).Play).Hide(curious, 6.1f).Show(glad, 6.1f);
        }).Started.Calls(script.SheAnswers);
    }

    private void BeatsHisWings(AnimationClip clip, SceneObject bird, float from, float until)
    {
        var (up, down) = (Use(InTheHammock.Flies), Use(InTheHammock.WingsDown));
        for (var (i, time) = (0, from); time < until; i++, time += 0.17f)
            clip.Exchange(bird, i % 2 == 0 ? down : up, time);
    }

    /// <summary>It is there, and its clips let it be seen.</summary>
    private static Thing Unseen(Thing thing)
    {
        thing.Object.Require<Image>().Opacity = 0;
        return thing;
    }
}

/// <summary>What she sees when she lies on her back: two boots, a net, and a star.</summary>
internal sealed class InTheHammock() : SmallSet(TowerLight.Garden, centimetre: 7.4f, above: 0, far: 170)
{
    /// <summary>Where he stands: on the toe of the right boot.</summary>
    private static readonly Vector3 Toe = new(17, 7, -62);

    private static readonly Vector3 Branch = new(-112, 4, -150);

    private static readonly InTheHammock View = new();
    public static Painting Ground { get; } = View.Background("in-the-hammock");
    public static Painting Boots { get; } = View.Part("two-boots-in-a-net");
    public static Painting Peeks { get; } = View.Part("he-peeks");
    public static Painting Whistles { get; } = View.Part("he-whistles");
    public static Painting Listens { get; } = View.Part("he-listens");
    public static Painting Startled { get; } = View.Part("he-is-startled");
    public static Painting OnHerBoot { get; } = View.Part("he-stands-on-her-boot");
    public static Painting Glad { get; } = View.Part("he-is-glad");
    public static Painting Dusk { get; } = View.Part("dusk-in-the-tower");
    public static Painting[] Notes { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"note-{i}"))];
    public static Painting Gap { get; } = View.Part("place-of-the-fourth-note");

    public static Painting Flies { get; } = Flying("he-flies", BirdMood.Flies);
    public static Painting WingsDown { get; } = Flying("he-flies-on", BirdMood.Flies with { AreWingsDown = true });

    private static Painting Flying(string name, BirdMood mood) => Cutout.Of(name, 1120, 900, p => p.PutAt(CoralBird.In(mood), 560, 450, 5.4f, Footing.Free));

    protected override void Behind(Painter p) => p.BlurredAround(TowerRoom.Ground, TowerRoom.Star.X, TowerRoom.Star.Y + 96, 1.7f, 5);

    protected override void Build(Set set)
    {
        set.Reach = 16;
        set.Shape(c =>
        {
            c.Bend(TowerClay.Bark, 5, 3.4f, 0, new(-220, Branch.Y + 16, Branch.Z - 10), new(-160, Branch.Y + 4, Branch.Z), Branch + new Vector3(0, 3, 0), Branch + new Vector3(26, -3, 0));
            for (var i = 0; i < 6; i++)
                c.Feather(TowerClay.Fern.Lit(i % 3 * 0.1f), Branch + new Vector3(i * 9 - 30, 3, 0), Branch + new Vector3(i * 10 - 36, 19 + i % 2 * 7, 6), Vector3.UnitZ, 5);
        });
        set.Apart("he-peeks", CoralBird.In(BirdMood.Shy), Branch.X, Branch.Y, Branch.Z, 26);
        set.Apart("he-whistles", CoralBird.In(BirdMood.Whistles), Branch.X, Branch.Y, Branch.Z, 26);
        set.Apart("he-listens", CoralBird.In(BirdMood.Listens), Branch.X, Branch.Y, Branch.Z, 26);
        set.Apart("he-is-startled", CoralBird.In(BirdMood.Curious with { Tilt = 0, Beak = 0.6f }), Branch.X, Branch.Y, Branch.Z, 26);
        set.Apart("two-boots-in-a-net", BootsInNet, 0, 0, 0);
        set.Apart("he-stands-on-her-boot", CoralBird.In(BirdMood.Curious), Toe.X, Toe.Y, Toe.Z, -8);
        set.Apart("he-is-glad", CoralBird.In(BirdMood.Glad), Toe.X, Toe.Y, Toe.Z, -8);
    }

    private static Sculpture BootsInNet { get; } = new(c =>
    {
        Material twine = new(new(150, 214, 140), Grain.Cloth, 0.5f, 0.6f), coat = Puppets.Velmira.Sleeves;
        Vector3 Net(float along, float aside) => new(aside * (58 - along * along * 56), 62 - along * 34 - aside * aside * (24 - along * 20), 40 - along * 190);
        for (var i = -6; i <= 6; i++)
            c.Bend(twine.Lit(Math.Abs(i) == 6 ? 0.2f : 0), Math.Abs(i) == 6 ? 1.6f : 0.7f, Math.Abs(i) == 6 ? 1.4f : 0.6f, 0, [.. Enumerable.Range(0, 11).Select(at => Net(at / 10f, i / 6f))]);
        for (var at = 0; at < 20; at++)
            c.Bend(twine.Lit(-0.1f), 0.7f, 0.7f, 0, [.. Enumerable.Range(-6, 13).Select(i => Net(at / 20f, i / 6f))]);
        c.Bend(TowerClay.Liana, 2.4f, 2.4f, 0, Net(1, 0), Net(1, 0) + new Vector3(10, -20, -20), new(70, -70, -190), new(150, -150, -200));
        // Her coat lies over both knees, in one piece.
        foreach (var x in new[] { -11f, 11, 0 })
            c.Rod(coat, 14, 12, x < 0 ? 0 : 6, new(x, 60, 60), new(x, 47, 6));
        var lap = c.Last;
        for (var i = 0; i < 4; i++)
            c.Ball(Makings.Dark, c.Skin(new(0, 52 + i * 2, 12 + i * 12), -Vector3.UnitY, on: lap), new Vector3(2.4f, 1, 2.4f));
        foreach (var x in new[] { -11f, 11, 0 })
            c.Rod(coat.Lit(-0.2f), 12.6f, 12.6f, x < 0 ? 0 : 6, new(x, 47, 6.4f), new(x, 46.4f, 3));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Puppets.Velmira.Legs, 8.4f, 6, 0, new(side * 11, 52, 40), new(side * 12.6f, 39, -6), new(side * 18, 33, -46));
            using var foot = c.At(side * 16, 34, -58, 180 + side * 14, -82);
            Boot(c);
        }
    });

    /// <summary>With a sole that looks out all round, and a sock out of it. Its toe points at the viewer.</summary>
    public static void Boot(Clay c)
    {
        var boot = Puppets.Velmira.Shoes;
        c.Rod(boot, 7.4f, 7, 0, new(0, -10, 0), new(0, 2, 0));
        c.Ball(boot, new(0, 3, 8), new Vector3(7, 6.4f, 12), join: 4);
        c.Ball(boot, new(0, 3.4f, 16), new Vector3(7.8f, 6.4f, 8.4f), join: 3);
        c.Ball(Makings.White.Lit(-0.1f), new(0, 7.4f, 8.6f), new Vector3(9.6f, 2.2f, 18.4f));          // its sole looks out all round
        c.Block(boot.Lit(-0.3f), new(0, 9.6f, -3), new(14, 5, 11), 2);
        for (var i = 0; i < 3; i++)          // and her socks out of it
            c.Hoop(Makings.Cloth(i % 2 == 0 ? new(196, 62, 56) : new(236, 214, 180)), -10.4f - i * 2.4f, 7.4f - i * 0.3f, 1.7f);
        for (var lace = 0; lace < 4; lace++)
            c.Bend(Makings.Cloth(Makings.Mustard), 0.7f, 0.7f, 0, new(-4.6f, -1.6f - lace * 0.3f, 3 + lace * 3.4f), new(0, -4.4f + lace * 0.3f, 4 + lace * 3.4f), new(4.6f, -1.6f - lace * 0.3f, 3 + lace * 3.4f));
    }

    protected override void Air(Scenery s)
    {
        s.Apart("dusk-in-the-tower", p =>
        {
            using var shade = new SKPaint { Shader = SKShader.CreateRadialGradient(new(630, 290), 640, [new SKColor(14, 84, 60, 96), new SKColor(8, 52, 62, 120), new SKColor(6, 30, 62, 196)], [0.12f, 0.4f, 1], SKShaderTileMode.Clamp) };
            p.Canvas.DrawRect(Whole, shade);
            using var all = Paths.Box(Whole);
            p.Shining(all, 1);
        });
        for (var i = 0; i < 4; i++)
        {
            var at = NotePlace(i);
            var number = i;
            s.Apart($"note-{i}", p => Note(p, at, number));
        }
        s.Apart("place-of-the-fourth-note", p =>
        {
            var at = NotePlace(3);
            using var ring = Paths.Circle(at.X, at.Y, 38);
            p.SoftLine(ring, TowerLight.Gold, 7, 1.5f);
            using var inner = Paths.Circle(at.X, at.Y, 26);
            p.Fill(inner, TowerLight.Gold.Fade(0.24f));
            p.Shining(ring, 1);
            p.Shining(inner, 1);
            p.Later(q => q.Glow(at.X, at.Y, 110, TowerLight.Gold, 0.6f));
        });
    }

    /// <summary>Drops on the liana, each higher than the one before, as they sound.</summary>
    private static SKPoint NotePlace(int note) => new(708 + note * 78, 452 - note * 99);

    private static void Note(Painter p, SKPoint at, int number)
    {
        var colour = number == 3 ? new SKColor(255, 176, 130) : new SKColor(255, 226, 120);
        foreach (var (radius, strength, blur) in new[] { (74f, 0.3f, 22f), (44, 0.5f, 11), (22, 1, 4) })
            using (var glow = Paths.Circle(at.X, at.Y, radius))
                p.SoftFill(glow, colour.Fade(strength), blur);
        using (var core = Paths.Circle(at.X, at.Y, 13))
            p.SoftFill(core, new SKColor(255, 255, 240), 2);
        using var all = Paths.Circle(at.X, at.Y, 130);
        p.Shining(all, 1);
    }
}
