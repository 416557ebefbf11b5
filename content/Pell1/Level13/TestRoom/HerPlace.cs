using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

// She mixed it, and she tastes it. What counts is a stamp, and whoever has that comes by himself.
public sealed partial class Level13Scene
{
    private void AtHerPlace()
    {
        var place = test.Area("her place", 744, 500, 390, 320).Hidden();
        var view = ZoomShot(32, place, HerPlace.Ground);
        var (taste, stamps) = (StepsIn(28, view), StepsIn(30, view));
        view.Part(HerPlace.Form);
        Thing[] she = [.. HerPlace.Velmira.Select((look, i) => i == HerPlace.Waits ? view.Part(look) : view.Part(look).Hidden())];
        Thing[] signs = [.. HerPlace.Signs.Select((sign, i) => view.Part(sign, HerPlace.SignsAt[i].X, HerPlace.SignsAt[i].Y).Hidden())];
        Thing[] marks = [.. HerPlace.Marks.Select(mark => view.Part(mark).Hidden())];
        Thing[] he = [.. HerPlace.Inspector.Select(look => view.Part(look).Hidden())];
        var shine = view.Part(TastingView.Shine).Hidden();
        var cheese = view.Part(HerPlace.Cheese);
        var bell = view.Part(HerPlace.Bell);
        var form = view.Area("form without a stamp", HerPlace.Form.Area).Hidden();
        var table = view.Group("what she can try").Hidden();

        // A sip, and nothing for a long moment.
        taste.Automatic().Plays(3.6f, clip => clip.Hide(she[HerPlace.Waits]).Show(she[HerPlace.Sips]).At(0.7f, Sound(TestSounds.Slurp).Play)
            .Hide(she[HerPlace.Sips], 1.7f).Show(she[HerPlace.Waits], 1.7f)).Shows(table).Completed.Says("Pell_L13_OneByOne");
        var tries = StepsIn(31, view);
        table.Area("bell that comes last", HerPlace.Bell.Area).Says("Pell_L13_BellLast");
        var (smells, feels) = (Wakes(0, HerPlace.Flower.Area, "Pell_L13_Smells"), Wakes(2, HerPlace.Napkin, "Pell_L13_Feels"));
        var (tastes, sees) = (Wakes(3, HerPlace.Cheese.Area, "Pell_L13_Tastes"), Wakes(4, HerPlace.Candle.Area, "Pell_L13_Sees"));
        tastes.Hides(cheese);
        var rings = Once(table, smells, feels, tastes, sees).Area("bell to be heard", HerPlace.Bell.Area);
        tries.Click(rings).Sounds(TestSounds.TastingBell).Plays(7.4f, clip => HearsAndShines(clip, she, signs, bell, shine, he[HerPlace.Strict])).Hides(table).Shows(form).Completed.Says(Line(68));
        stamps.Click(form).Plays(8.6f, clip => StampsHerToo(clip, she, he, marks)).Hides(place).ThenCloses(0.4f).Started.Calls(script.ShowTask2Completed);
        script.SheTasted.Shows(place);

        Step Wakes(int sense, SKRectI at, string words)
        {
            var touch = table.Area($"for sense {sense}", at);
            var step = tries.Click(touch).Plays(2.4f, clip => Wake(clip, she, signs, sense, until: 2.4f)).Hides(touch);
            step.Started.Says(words);
            return step;
        }
    }

    /// <summary>One of her senses is there, with its tone. Its sign stays.</summary>
    private void Wake(AnimationClip clip, Thing[] she, Thing[] signs, int sense, float until) => clip
        .Hide(she[HerPlace.Waits]).Show(she[HerPlace.Wakes + sense]).At(0.1f, Sound(Chimes.Notes[sense]).Play)
        .Appear(signs[sense], 0.1f, 0.3f).Scale(signs[sense], 1.25f, 0.1f, 0.3f).Scale(signs[sense], 1, 0.3f, 0.5f)
        .Hide(she[HerPlace.Wakes + sense], until).Show(she[HerPlace.Waits], until);

    /// <summary>The last of five. Then all shines, and somebody has heard the bell, too.</summary>
    private void HearsAndShines(AnimationClip clip, Thing[] she, Thing[] signs, Thing bell, Thing shine, Thing he)
    {
        Wake(clip, she, signs, sense: 1, until: 2);
        clip.Turn(bell, -7, until: 0.1f).Turn(bell, 6, 0.1f, 0.3f).Turn(bell, -4, 0.3f, 0.5f).Turn(bell, 0, 0.5f, 0.8f)
            .Hide(she[HerPlace.Waits], 2).Show(she[HerPlace.Awake], 2).At(2, Sound(TestSounds.Awake).Play).Appear(shine, 2, 2.3f).Vanish(shine, 3.6f, 4.8f);
        foreach (var sign in signs)
            clip.Vanish(sign, 4, 4.8f);
        clip.At(4.2f, Hub.ShowAlphaText, Line(66)).At(6.5f, Sound(TestSounds.Hop).Play)
            .Show(he, 6.5f).Shift(he, 0, 150, 6.5f, 6.5f).Shift(he, 0, 0, 6.5f, 6.85f, Ease.InQuad);
    }

    /// <summary>The form, the cloth, a plate. Then he looks up.</summary>
    private void StampsHerToo(AnimationClip clip, Thing[] she, Thing[] he, Thing[] marks)
    {
        var (strict, lifts, bangs) = (he[HerPlace.Strict], he[HerPlace.Lifts], he[HerPlace.Bangs]);
        clip.Hide(strict, 0.05f);
        foreach (var (i, (x, y)) in HerPlace.StampsAt.Index())
        {
            var at = 0.1f + i * 1.1f + (i == 3 ? 1.2f : 0);
            clip.Show(lifts, at).Shift(lifts, x, y + 90, at, at + 0.4f).Hide(lifts, at + 0.45f)
                .Show(bangs, at + 0.45f).Shift(bangs, x, y, at + 0.45f, at + 0.45f).At(at + 0.5f, Sound(TestSounds.Stamped).Play).Show(marks[i], at + 0.55f);
            if (i == 2)
                clip.Hide(bangs, 3.4f).Show(strict, 3.4f).Shift(strict, x, y, 3.4f, 3.4f).Hide(strict, 4.58f);
            else if (i < 3)
                clip.Hide(bangs, at + 1.08f);
        }
        clip.Hide(she[HerPlace.Awake], 5.1f).Show(she[HerPlace.Stamped], 5.1f).At(5.2f, Sound(TestSounds.Squeal).Play)
            .Hide(bangs, 5.7f).Show(strict, 5.7f).Shift(strict, 0, 200, 5.7f, 5.7f).Shift(strict, 0, 0, 5.7f, 6, Ease.InQuad);
    }
}

/// <summary>She sits where he would sit, only larger.</summary>
internal sealed class HerPlace() : SmallSet(LabLight.TestRoom, centimetre: 9.4f, above: 10, far: 230)
{
    public const int Sips = 0, Waits = 1, Wakes = 2, Awake = 7, Stamped = 8;
    public const int Strict = 0, Lifts = 1, Bangs = 2;

    /// <summary>How deep below the middle of the picture they are.</summary>
    private const float Table = 27, Feet = 142;

    /// <summary>The size of all that is Inspector's.</summary>
    private const float Small = 0.44f;

    private static readonly Sense[] asTheyWake = [Sense.Nose, Sense.Ear, Sense.Hand, Sense.Tongue, Sense.Eye];

    private static readonly HerPlace View = new();
    public static Painting Ground { get; } = View.Background("her-place");
    public static Painting Form { get; } = View.Part("form-before-her");
    public static Painting Bell { get; } = View.Part("bell-before-her");
    public static Painting Cheese { get; } = View.Part("cheese-before-her");
    public static Painting Flower { get; } = View.Detail("flower-before-her");

    /// <summary>She wears it. It covers one button.</summary>
    public static readonly SKRectI Napkin = SKRectI.Create(490, 470, 130, 130);
    public static Painting Candle { get; } = View.Detail("candle-before-her");

    /// <summary>A sip, a pause, nose, ear, hand, tongue and eyes; awake, and stamped.</summary>
    public static Painting[] Velmira { get; } = [.. Enumerable.Range(0, 9).Select(look => View.Part($"velmira-tastes-{look}", SKRectI.Create(100, 0, 1060, 800)))];
    public static Painting[] Inspector { get; } = [.. Enumerable.Range(0, 3).Select(look => View.Part($"inspector-stamps-{look}"))];

    /// <summary>On the form, the cloth, the plate and her.</summary>
    public static Painting[] Marks { get; } = [.. Enumerable.Range(0, 4).Select(mark => View.Part($"stamped-{mark}"))];

    public static Painting[] Signs { get; } = [.. asTheyWake.Select(sense => Cutout.Of($"wakes-{sense}".ToLowerInvariant(), 190, 190, p =>
    {
        p.Later(q => q.Glow(95, 95, 92, sense.Colour(), 0.7f));
        p.PutAt(new Sculpture(c => c.Badge(sense, default, 10)).Seen(), 95, 95, 7, Footing.Free);
    }, brightness: 1))];

    public static readonly SKPointI[] SignsAt = [new(30, 400), new(110, 190), new(250, 30), new(820, 30), new(960, 190)];

    /// <summary>How far from his place he stamps.</summary>
    public static readonly (int X, int Y)[] StampsAt = [(-283, 15), (-124, 9), (129, 84), (-182, 515)];

    protected override void Behind(Painter p) => TestRoom.Behind(p, 1130, 330, 2.2f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            using var table = c.At(0, Table, 46, scale: 0.5f);
            TableThings.Cloth(0)(c);
        });
        set.Put(TableThings.Plate, 30, Table, 26, scale: Small);
        set.Named("candle-before-her", Finds.Candlestick, -44, Table, 22, scale: 0.6f);
        set.Named("flower-before-her", TableThings.Flower, -31, Table, 34, scale: 0.6f);
        set.Apart("cheese-before-her", Finds.Cheese, 30, Table - 0.8f, 26, turn: 20, scale: 0.34f);
        set.Apart("bell-before-her", TableThings.Bell, 47, Table, 24, turn: -14, scale: 0.5f);
        set.Apart("form-before-her", TableThings.Form, -10, Table - 0.4f, 40, turn: 8, scale: Small);
        foreach (var (i, look) in Looks.Index())
            set.Apart($"velmira-tastes-{i}", Puppets.Velmira.In(look, (c, pose) =>
            {
                c.CutBelow(Table - Feet);
                var button = c.Skin(new(-8, -131, 0), Vector3.UnitZ);
                using (c.At(button.X, button.Y + 5, button.Z + 0.6f, 0, -4, scale: 0.36f))
                    c.Put(TableThings.Napkin);
                if (i != Sips)
                    return;
                using var ladle = c.At(0, -145, 24, scale: 0.36f);
                c.Put(TableThings.Ladle(true, end: new(50, -14, -2)));
            }), 0, Feet, -16);
        foreach (var (i, (x, up, z)) in new[] { (-9f, 0.9f, 45f), (5, 1.1f, 47), (30, 1.2f, 26) }.Index())
            set.Apart($"stamped-{i}", TableThings.Passed, x, Table - up, z, turn: i * 9, scale: Small);
        set.Apart("stamped-3", TableThings.Passed, 0, Feet - 155, 2, nod: 90, scale: 0.5f);
        // His tie is still on the bear.
        set.Apart("inspector-stamps-0", Animals.InspectorIn(RatPose.ArmsFolded with { HasTie = false }), 16, Table, 40, turn: -24, scale: Small);
        set.Apart("inspector-stamps-1", Animals.InspectorIn(new(new(-6, -35, 7), new(6, -35, 7), new(6, -1, 5)) { HasTie = false }, c => TableThings.Stamp(c, -37)), 16, Table, 40, scale: Small);
        set.Apart("inspector-stamps-2", Animals.InspectorIn(new(new(-5, -17, 12), new(5, -17, 12), new(6, -1, 5)) { HasTie = false, Face = new() { IsAsleep = true } }, c => TableThings.Stamp(c, 0, 15)), 16, Table, 40, scale: Small);
    }

    private static IEnumerable<Pose> Looks
    {
        get
        {
            // One hand lies on the other.
            var sits = Pose.Standing with { LeftHand = new(-10, -121, 27), RightHand = new(10, -120, 25), LeftElbow = new(-1, 0.3f, 0), RightElbow = new(1, 0.3f, 0), Grip = 0.25f };
            yield return sits with { RightHand = new(18, -144, 25), RightGrip = 0.9f, Nod = 4, Face = Expression.Of(Feeling.Glad) with { Lids = 1, Gape = 1, Wide = 2, Smile = 0, Gaze = new(0, -0.6f) } };
            yield return sits with { Face = Expression.Of(Feeling.Calm) with { Gaze = new(0.8f, -0.6f) } };
            yield return sits with { Nod = -12, Face = Expression.Of(Feeling.Calm) with { Lids = 1, Brows = 1.8f } };
            yield return sits with { Tilt = 15, Look = 26, Face = Expression.Of(Feeling.Surprised) with { Gape = 0 } };
            yield return sits with { LeftHand = new(-27, -146, 20), Grip = 0, Look = -16, Face = Expression.Of(Feeling.Surprised) with { Gaze = new(-1, 0) } };
            yield return sits with { Nod = -4, Face = Expression.Of(Feeling.Glad) with { Lids = 1 } };
            yield return sits with { LeftHand = new(-28, -144, 18), RightHand = new(28, -144, 18), Grip = 0, Face = Expression.Of(Feeling.Surprised) with { Smile = 1.6f, Wide = 4 } };
            yield return sits with { Face = Feeling.Glad };
            yield return sits with { Face = Expression.Of(Feeling.Surprised) with { Gaze = new(0, 1), Gape = 1 } };
        }
    }
}
