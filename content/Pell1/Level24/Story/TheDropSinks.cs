/*
 * Plays two films in front of one flask. In OneDropSinks a drop turns it cloudy, a man appears
 * behind it and a conversation begins; in StillCloudy colours and gold pass through a flask that
 * ends as grey as it started, and a second clip, green, waits for the talk to be over. FlaskNear
 * supplies both with parts modelled in place, mostly several poses of one figure, and the films
 * hide one as they show the next. A part's name in View.Part must match the name in Build or Air.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>One drop sinks through the raspberry, and it turns grey. Behind the flask stands somebody tall, who for a moment looks small.</summary>
    private SceneObject OneDropSinks()
    {
        // The named times are the hinges of the film, and sounds and swaps are reckoned from them.
        // Move one and what belongs to it follows.
        const float sinks = 1, grey = 2.1f, comes = 3.4f, seconds = 5;
        var (stage, clip) = CutScene(FlaskNear.Ground, seconds);
        var (stands, bends) = (stage.Part(FlaskNear.Maltrave).Hidden(), stage.Part(FlaskNear.MaltraveBends).Hidden());
        var (hopes, caught) = (stage.Part(FlaskNear.Dorric), stage.Part(FlaskNear.DorricCaught).Hidden());
        var (raspberry, cloudy) = (stage.Part(FlaskNear.Raspberry), stage.Part(FlaskNear.Cloudy).Hidden());
        var drop = stage.Part(FlaskNear.TakenDrop).Hidden();
        // The drop starts 190 away and reaches its modelled place at 2.1, when the flask begins to
        // cloud. The raspberry flask stays until 3, when the cloudy one has fully appeared over
        // it; hidden sooner, it would leave a half-clear flask.
        clip.Show(drop, sinks - 0.2f).Shift(drop, 0, 190, 0, 0).Shift(drop, 0, 0, sinks, grey, Ease.InOutSine).At(sinks, Sound(HouseSounds.WaterDrop).Play).Hide(drop, grey + 0.4f)
            .At(grey, Sound(LabSounds.GoesCloudy).Play).Appear(cloudy, grey, grey + 0.9f).Hide(raspberry, grey + 0.9f)
            .Appear(stands, comes, comes + 0.7f).At(comes, Sound(HouseSounds.Footstep2).Play).Hide(hopes, comes + 0.8f).Show(caught, comes + 0.8f).At(seconds - 0.1f, Dialogues.PlayDialogue, Caught);

        // While they talk he bends down to it.
        var thinks = stage.Object.AddChild("what he sees in it").Add<Animator>();
        // A second animator on a child runs beside the film. The film is over after 5 seconds and
        // this clip lasts 30, so he can bend down at 10.5 and rise at 16 while the conversation
        // goes on.
        thinks.Entry = "thinks";
        thinks.Clip("thinks", 30).Hide(stands, 10.5f).Show(bends, 10.5f).Hide(bends, 16).Show(stands, 16);
        return stage.Object;
    }

    /// <summary>Colours run together, for a moment it is gold, and then as grey as before. Inspector breathes on his stamp, looks, and puts it away.</summary>
    private (SceneObject Film, Animator Plays) StillCloudy()
    {
        const float mixes = 1.2f, grey = 4.2f, breathes = 5, looks = 6.4f, away = 8, seconds = 9.2f;
        var (stage, clip) = CutScene(FlaskNear.Ground, seconds);
        var (heard, green) = (stage.Part(FlaskNear.MaltraveHeard).Hidden(), stage.Part(FlaskNear.GreenLamp).Hidden());
        // Two lists in step: the same index is the same person, waiting and hoping. The loop below
        // swaps them in pairs.
        Thing[] wait = [stage.Part(FlaskNear.DorricWaits), stage.Part(FlaskNear.VelmiraWaits)], hope = [stage.Part(FlaskNear.Dorric).Hidden(), stage.Part(FlaskNear.VelmiraHopes).Hidden()];
        var cloudy = stage.Part(FlaskNear.Cloudy);
        // ToList makes the parts now, before the gold and the Inspector join the stage. Left lazy,
        // they would be made in the loop, after them.
        var colours = FlaskNear.Colours.Select(look => stage.Part(look).Hidden()).ToList();
        var gold = stage.Part(FlaskNear.Gold).Hidden();
        var (stamp, up, folded) = (stage.Part(FlaskNear.Inspector), stage.Part(FlaskNear.InspectorBreathes).Hidden(), stage.Part(FlaskNear.InspectorFolds).Hidden());
        // The colours are shown but clear at first, then rise to 0.7 one after the other, 0.6
        // seconds apart. The first fades from 1.9 to 2.3 while the second comes up from 1.8 to
        // 2.2, so they run into each other.
        foreach (var (i, colour) in colours.Index())
            clip.Show(colour).Fade(colour, 0, 0, 0).Fade(colour, 0.7f, mixes + i * 0.6f, mixes + i * 0.6f + 0.4f).Fade(colour, 0, mixes + i * 0.6f + 0.7f, mixes + i * 0.6f + 1.1f).At(mixes + i * 0.6f, Sound(HouseSounds.GlassClink).Play);
        // Hope comes at 2.9, when the gold is almost full, and goes at 4.9, when it has almost
        // faded.
        for (var i = 0; i < wait.Length; i++)
            clip.Hide(wait[i], mixes + 1.7f).Show(hope[i], mixes + 1.7f).Hide(hope[i], grey + 0.7f).Show(wait[i], grey + 0.7f);
        // The cloudy flask is not hidden at any point; gold merely lies over it from 2.6 and fades
        // off by 5.1. The stamp's three poses change at 5, 6.4 and 8, one hidden as the next is
        // shown.
        clip.Appear(gold, mixes + 1.4f, mixes + 1.8f).Fade(gold, 0, grey, grey + 0.9f).At(grey, Sound(LabSounds.GoesCloudy).Play).Hide(stamp, breathes).Show(up, breathes).Hide(up, looks).Show(stamp, looks).Hide(stamp, away).Show(folded, away).At(away, Sound(HouseSounds.Cloth).Play)
            .At(seconds - 0.1f, Dialogues.PlayDialogue, OneHour);
        var film = stage.Object.Get<Animator>()!;
        // Sets the folded pose again, so the clip looks right without leaning on where the first
        // one stopped. Lamp and listener appear together at 0.4. Black is full at 4.4 and stays so
        // when the script is called at 4.6.
        film.Clip("green", 4.6f).Hide(stamp).Show(folded).Appear(green, 0.4f, 0.6f).Appear(heard, 0.4f, 0.6f).At(0.4f, Sound(HouseSounds.LampOn).Play).Fade(Black, 1, 3.2f, 4.4f).At(4.6f, script.AsleepUnderOneScarf);
        return (stage.Object, film);
    }
}

/// <summary>The flask from so near that people behind it are as large as it is.</summary>
internal sealed class FlaskNear() : WideSet(centimetre: 13, above: 3, far: 210)
{
    /// <summary>
    /// Top is the upper side of the table: the board is 6 thick and centred 3 below it. X is the
    /// middle of stand and flask.
    /// </summary>
    private const float Top = 30, X = -4;

    /// <summary>
    /// Initialised first, because the paintings below, Colours among them, are asked of it.
    /// </summary>
    private static readonly FlaskNear View = new();
    public static Painting Ground { get; } = View.Background("flask-and-what-is-behind-it");
    public static Painting Raspberry { get; } = View.Part("flask-is-raspberry");
    public static Painting Cloudy { get; } = View.Part("flask-is-cloudy");
    public static Painting Gold { get; } = View.Part("flask-is-gold");
    public static Painting TakenDrop { get; } = View.Part("drop-that-was-taken");
    /// <summary>
    /// Two names, colour-0 and colour-1, for the two colours that Build picks out. The counts must
    /// agree.
    /// </summary>
    public static Painting[] Colours { get; } = [.. Enumerable.Range(0, 2).Select(i => View.Part($"colour-{i}-runs-through"))];
    public static Painting Maltrave { get; } = View.Part("maltrave-behind-the-flask");
    public static Painting MaltraveBends { get; } = View.Part("maltrave-bends-down-to-it");
    public static Painting MaltraveHeard { get; } = View.Part("maltrave-has-heard-everything");
    public static Painting Dorric { get; } = View.Part("dorric-hopes");
    public static Painting DorricCaught { get; } = View.Part("dorric-is-caught");
    public static Painting DorricWaits { get; } = View.Part("dorric-waits-for-gold");
    public static Painting VelmiraWaits { get; } = View.Part("velmira-waits-for-gold");
    public static Painting VelmiraHopes { get; } = View.Part("velmira-hopes");
    public static Painting Inspector { get; } = View.Part("inspector-with-his-stamp");
    public static Painting InspectorBreathes { get; } = View.Part("inspector-breathes-on-it");
    public static Painting InspectorFolds { get; } = View.Part("inspector-without-his-stamp");
    public static Painting GreenLamp { get; } = View.Part("green-lamp-far-behind");

    protected override Finish Finish { get; } = new(new SKColor(16, 22, 80), Contrast: 0.2f, Bloom: 0.62f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(124, 140, 184), new(102, 104, 154));
        s.Lamp(500, 160, 700, new(140, 246, 236), 0.95f, reach: 1700, size: 120);
        s.Lamp(1600, 500, 500, new(255, 170, 180), 0.45f, reach: 1200, size: 120);
        s.OnBack(p =>
        {
            // The background is the laboratory's own painting, blurred and then darkened, so
            // changes to that room show here too.
            p.BlurredAround(LabRoom.Ground, 1060, 430, 2.2f);
            p.Fill(Whole, new SKColor(24, 24, 72).Fade(0.46f));
        });
    }

    protected override void Build(Set set)
    {
        // The flask's foot rests on the ring of the stand. The 1.5 is the scale at which the stand
        // is set down below, and the two have to stay equal.
        const float foot = Top + LabClay.Ring * 1.5f;
        set.Reach = 12;
        set.Shape(c =>
        {
            c.Block(LabClay.Enamel.Lit(-0.08f), new(0, Top + 3, -6), new(220, 6, 70), 1.4f);
            c.Block(Makings.Brass.Lit(-0.1f), new(0, Top + 3, 29.4f), new(220, 2, 1.6f), 0.5f);
            c.Block(LabClay.Turquoise, new(0, Top + 24, 22), new(220, 34, 8), 1);
        });
        set.Put(LabClay.RingStand, X, Top, 0, scale: 1.5f);
        // Raspberry, cloudy and gold share place and scale, so one can fade over another without
        // the outline moving.
        set.Apart("flask-is-raspberry", WakingDrops.Raspberry, X, foot, 0, scale: 1.7f);
        set.Apart("flask-is-cloudy", WakingDrops.Cloudy, X, foot, 0, scale: 1.7f);
        set.Apart("drop-that-was-taken", new(c => c.Ball(new(new(255, 178, 70), Grain.None) { Glow = 0.9f }, default, new Vector3(1.3f, 1.7f, 1))), X, foot - 4, 13);
        set.Apart("flask-is-gold", WakingDrops.Gold, X, foot, 0, scale: 1.7f);
        // The colour is a shade larger than the flask, 1.72 against 1.7, and 0.6 nearer, so it
        // covers the flask's contents and does not share a surface with them.
        foreach (var (i, colour) in new[] { RingView.Given[0], RingView.Given[2] }.Index())
            set.Apart($"colour-{i}-runs-through", new(c => c.Turned(new Material(colour, Grain.None, 1, 0, 0.8f) { Glow = 0.7f, Clear = 0.25f }, "M0 -0.3L3 -0.3C7.1 -1.2 7.3 -7 6.2 -9.4L0 -9.4Z", 0.3f)), X, foot, 0.6f, scale: 1.72f);
        set.Apart("maltrave-behind-the-flask", Puppets.Maltrave.In(Pose.Standing with { LeftHand = new(-10, -86, -16), RightHand = new(10, -86, -16), Look = -10, Nod = 12, Face = Feeling.Stern }), 58, 146, -120, -14);
        set.Apart("maltrave-bends-down-to-it", Puppets.Maltrave.In(Pose.Standing with { Lean = 30, LeftHand = new(-10, -76, 24), RightHand = new(12, -78, 26), Grip = 0.1f, Look = -16, Nod = -8, Tilt = -6, Face = Feeling.Worried }), 82, 140, -118, -38);
        // He stands at -300, far behind the other two poses at about -120, and so looks much
        // smaller.
        set.Apart("maltrave-has-heard-everything", Puppets.Maltrave.In(Pose.Standing with { RightHand = new(27, -128, 22), RightElbow = new(1, 0.6f, -0.2f), Grip = 0.7f, Look = -12, Face = Feeling.Stern }), 128, 146, -300, -16);
        // The shared pose. Each with makes a changed copy, so a correction here reaches the three
        // figures of him except where one states its own value, as the caught one does for hands,
        // head and grip.
        var dorric = Pose.Standing with { LeftHand = new(-14, -112, 24), RightHand = new(12, -114, 26), Grip = 0.6f, Look = 16, Nod = 8 };
        set.Apart("dorric-hopes", Puppets.DorricWith(rat: false).In(dorric with { Face = Feeling.Glad }), -58, 135, -86, 24);
        set.Apart("dorric-is-caught", Puppets.DorricWith(rat: false).In(dorric with { Face = Feeling.Surprised, Look = 18, Nod = -4, LeftHand = new(-17, -116, 24), LeftElbow = new(-0.2f, 1, -0.2f), RightHand = new(16, -118, 25), RightElbow = new(0.2f, 1, -0.2f), Grip = 0.2f }), -62, 135, -86, 10);
        set.Apart("dorric-waits-for-gold", Puppets.DorricWith(rat: false).In(dorric with { Face = Feeling.Worried }), -58, 135, -86, 24);
        set.Apart("velmira-waits-for-gold", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-14, -108, 22), RightHand = new(18, -80, 8), Look = -18, Nod = 8, Face = Feeling.Worried }), 52, 135, -86, -20);
        // Same place and turn as when she waits. The left hand is 8 higher and the head nods 2
        // instead of 8, which is enough to show hope.
        set.Apart("velmira-hopes", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-14, -116, 22), RightHand = new(18, -80, 8), Look = -18, Nod = 2, Face = Feeling.Glad }), 52, 135, -86, -20);
        set.Apart("inspector-with-his-stamp", Animals.Inspector, 32, Top, 12, -24, scale: 0.62f);
        set.Apart("inspector-breathes-on-it", Animals.InspectorIn(new RatPose(new(-4, -23, 13), new(6, -22, 14), new(6, -1, 5)) { Face = new() { Mouth = 0.6f, Nose = 8 } }, c => Stamp(c, new(2, -25, 18), -70)), 32, Top, 12, -34, scale: 0.62f);
        // The stamp is still modelled in this pose, but at his side and away from his folded arms.
        set.Apart("inspector-without-his-stamp", Animals.InspectorIn(RatPose.ArmsFolded with { Face = new() { Nose = 14, Ears = (30, 34) } }, c => Stamp(c, new(-13, -6, 2), 16)), 32, Top, 12, -24, scale: 0.62f);
    }

    /// <summary>
    /// Origin and roll are set first, so the stamp is built upright and the caller tilts it: -70
    /// when he breathes on it, 16 when it is put aside.
    /// </summary>
    private static void Stamp(Clay c, Vector3 at, float roll)
    {
        using var there = c.At(at.X, at.Y, at.Z, 0, 0, roll);
        c.Turned(Material.Oak, "M0 0L2.6 0L2.4 -1.6L0.9 -2.6L0.9 -6L1.9 -8L0 -9.6Z", 0.3f);
        c.Block(LabClay.Raspberry, new(0, 0.6f, 0), new(5, 1, 4), 0.3f);
    }

    /// <summary>
    /// The lamp is a part and not painted into the ground, so it can stay dark until the green clip
    /// brings it in. Glow and bright core share one centre and must be moved together.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("green-lamp-far-behind", p => p.Later(q =>
    {
        q.Glow(1788, 492, 420, new(90, 255, 160), 0.85f);
        using var lamp = Paths.Circle(1788, 492, 22);
        q.SoftFill(lamp, new SKColor(220, 255, 232), 4);
    }));
}
