/*
 * Stages two cut scenes before a gate at the mountain's edge, out of pictures that AtTheGate
 * sculpts from one set. AManInAGate plays a single clip that ends in a talk. TheFirstQuestion is a
 * chain: a clip starts the first talk, its end plays the clip "looks up", that starts the
 * question, the question's end plays "gold", and that starts the answer, which ends the scene.
 * AtTheGate keeps each pose, flask and light as a picture of its own, so the clips only hide,
 * show, fade and move them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>Whoever steps out of the door sees a lighthouse. It has a stick.</summary>
    private SceneObject AManInAGate(params Speaker[] who)
    {
        const float up = 1.6f;
        // Talk has to come before the clip, which plays the last entry of dialogueList and means
        // this one. A further Talk in between would be played instead.
        Talk("Gate", 0, who).Calls(script.EndMeeting);
        var (stage, clip) = CutScene(AtTheGate.Ground, 3.2f);
        Air(stage, AirSounds.Wind, 0.7f);
        stage.Part(AtTheGate.Cloudy);
        stage.Part(AtTheGate.GreenLamp);
        var (waits, bars) = (stage.Part(AtTheGate.MaltraveWaits), stage.Part(AtTheGate.MaltraveBars).Hidden());
        var she = stage.Part(AtTheGate.VelmiraComes);
        // She starts 260 to the left and arrives at 1.6 seconds, the moment in which the waiting
        // man is swapped for the one who bars the way.
        clip.Scale(stage, 1.3f, 0.2f, 2.8f, Ease.InOutSine).Shift(she, -260, 0, 0, 0).Shift(she, 0, 0, 0.2f, up, Ease.OutQuad).At(0.4f, Sound(HouseSounds.Footstep1).Play).At(0.9f, Sound(HouseSounds.Footstep2).Play)
            .Hide(waits, up).Show(bars, up).At(up, Sound(HouseSounds.Cloth).Play).At(3, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        return stage.Object;
    }

    /// <summary>The first question of his life. Then three seconds in which nobody says anything, and a flask that has heard it.</summary>
    private SceneObject TheFirstQuestion(Speaker[] before, Speaker[] answer)
    {
        const float gold = 2.6f, breathes = 3.8f, stamps = 4.8f, near = 1.56f, right = 200, up = 176;
        var told = Talk("Ask", 0, before[..^1]);
        // Read after the first talk and before the next two, so that these are first + 1 and first
        // + 2. The order of the three calls must stay.
        var first = Dialogues.dialogueList.Count - 1;
        var asked = Talk("Ask", before.Length - 1, before[^1]);
        Talk("Ask", before.Length, answer).Calls(script.OnEndReached);
        var (stage, clip) = CutScene(AtTheGate.Ground, 2.6f);
        Air(stage, AirSounds.Wind, 0.5f);
        var shine = stage.Part(AtTheGate.GoldShines).Hidden();
        var (cloudy, clear, green) = (stage.Part(AtTheGate.Cloudy), stage.Part(AtTheGate.Gold).Hidden(), stage.Part(AtTheGate.GreenLamp));
        var (sits, looksUp, sees) = (stage.Part(AtTheGate.MaltraveSits), stage.Part(AtTheGate.MaltraveLooksUp).Hidden(), stage.Part(AtTheGate.MaltraveSeesGold).Hidden());
        stage.Part(AtTheGate.VelmiraListens);
        var (rat, breath, folded) = (stage.Part(AtTheGate.Inspector), stage.Part(AtTheGate.InspectorBreathes).Hidden(), stage.Part(AtTheGate.InspectorIsContent).Hidden());
        clip.Scale(stage, 1.26f, 0.1f, 2.2f, Ease.InOutSine).At(2.4f, Dialogues.PlayDialogue, first);

        var film = stage.Object.Get<Animator>()!;
        // Clips are called by name, and no compiler notices when this text and the one given to
        // film.Clip differ.
        told.Calls(film.Play, "looks up");
        // Nobody stands far away when something is asked for the first time.
        film.Clip("looks up", 2).Scale(stage, near, 0.1f, 1.8f, Ease.InOutSine).Shift(stage, right, up, 0.1f, 1.8f, Ease.InOutSine).Hide(sits, 0.7f).Show(looksUp, 0.7f).At(0.7f, Sound(HouseSounds.Cloth).Play).At(1.8f, Dialogues.PlayDialogue, first + 1);
        asked.Calls(film.Play, "gold");
        // Scale and shift are set at second 0 to where "looks up" left them, or the view would
        // jump. Gold appears from 2.6 to 3.5 over the cloudy flask, which goes only then, so the
        // post is never empty. Green fades from 3.2 to 3.4, and he sees it at 3.3. The inspector's
        // three pictures take turns at 3.8 and 4.8, before the answer at 6.2.
        film.Clip("gold", 6.4f).Scale(stage, near, 0, 0).Shift(stage, right, up, 0, 0).Appear(clear, gold, gold + 0.9f).Hide(cloudy, gold + 0.9f).Appear(shine, gold, gold + 1.8f).Fade(green, 0, gold + 0.6f, gold + 0.8f).At(gold, Sound(LastMusic.AllFour).Play).Hide(looksUp, gold + 0.7f).Show(sees, gold + 0.7f)
            .Hide(rat, breathes).Show(breath, breathes).Hide(breath, stamps).Show(folded, stamps).At(stamps, Sound(InterfaceSounds.WoodKnock).Play)
            .At(6.2f, Dialogues.PlayDialogue, first + 2);
        return stage.Object;
    }
}

/// <summary>The edge of the mountain, seen by somebody who would like to pass.</summary>
internal sealed class AtTheGate() : WideSet(centimetre: 3.1f, above: 5, far: 640)
{
    private const float Floor = 148, GateX = 36, PostX = -66;

    /// <summary>
    /// Stands first because the paintings below call it while the class is being initialised, in
    /// the order of the text.
    /// </summary>
    private static readonly AtTheGate View = new();
    public static Painting Ground { get; } = View.Background("gate-before-nothing");
    public static Painting GreenLamp { get; } = View.Part("last-green-lamp-at-the-gate", SKRectI.Create(860, 0, 420, 300));
    public static Painting Cloudy { get; } = View.Part("cloudy-flask-on-its-post");
    public static Painting Gold { get; } = View.Part("gold-flask-on-its-post");
    public static Painting GoldShines { get; } = View.Part("gold-shines-on-everybody", SKRectI.Create(0, 0, 1920, 1080));
    public static Painting MaltraveWaits { get; } = View.Part("maltrave-like-a-lighthouse");
    public static Painting MaltraveBars { get; } = View.Part("maltrave-with-his-stick-up");
    public static Painting MaltraveSits { get; } = View.Part("maltrave-out-of-breath");
    public static Painting MaltraveLooksUp { get; } = View.Part("maltrave-looks-up-and-asks");
    public static Painting MaltraveSeesGold { get; } = View.Part("maltrave-sees-gold");
    public static Painting VelmiraComes { get; } = View.Part("velmira-comes-to-the-gate");
    public static Painting VelmiraListens { get; } = View.Part("velmira-listens");
    public static Painting Inspector { get; } = View.Part("inspector-listens-to-it");
    public static Painting InspectorBreathes { get; } = View.Part("inspector-breathes-on-his-stamp");
    public static Painting InspectorIsContent { get; } = View.Part("inspector-is-content");

    protected override Finish Finish { get; } = new(new SKColor(50, 36, 100), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(156, 144, 180), new(126, 104, 136));
        // Shines from behind the set at the same x as the sun painted on the back, so edges are
        // lit from where the sun is seen.
        s.Lamp(1500, 300, -900, new(255, 200, 140), 1.5f, reach: 4200, size: 200);
        s.Lamp(1110, 330, 300, new(255, 214, 176), 0.8f, reach: 260, size: 40);        // on his face
        s.Lamp(300, 0, 1100, new(220, 210, 250), 0.5f, reach: 2600, size: 200);
        s.OnBack(p =>
        {
            DawnOverMist.Paint(p, Whole, new(1500, 380));
            Lit(p, Whole, 0.9f);
            p.Later(q => q.Glow(1500, 372, 460, new(255, 180, 100), 0.34f));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            using var below = c.At(0, -78, -150, scale: 1.4f);
            c.Mist(96);
        });
        set.Shape(c =>
        {
            // Five rows of ten stones with a joint of 1 between them, odd rows moved by 30. The
            // remainders give a fixed unevenness: tops lie within 1 of Floor, and shades go from
            // -0.14 to 0.04. Row 1, stone 2 has 11 % 7 = 4, so -0.02.
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 10; i++)
                    c.Block(CliffClay.Rock.Lit((row * 5 + i * 3) % 7 * 0.03f - 0.14f), new(i * 66 - 297 + row % 2 * 30, Floor + 9 + (i * 7 + row) % 3, 96 - row * 52), new(65, 20, 51), 5);
        });
        // The gate's own lamp stays dark, since its light is a separate picture that the second
        // scene can fade out.
        set.Put(CliffClay.Gate(isLampLit: false), GateX, Floor, -46);
        set.Put(CliffClay.GatePost, PostX, Floor, -16);
        set.Put(CliffClay.GatePost, GateX + 108, Floor, -16);
        set.Put(CliffClay.Bench, -216, Floor, -60, 20);
        // Since y grows downwards, taking the post's height off Floor gives its upper end, where
        // flask and inspector stand.
        const float top = Floor - CliffClay.Post;
        // Both flasks share place and scale, so one can fade in exactly over the other.
        set.Apart("cloudy-flask-on-its-post", WakingDrops.Cloudy, PostX - 4, top, -12, scale: 1.7f);
        set.Apart("gold-flask-on-its-post", WakingDrops.Gold, PostX - 4, top, -12, scale: 1.7f);
        set.Apart("inspector-listens-to-it", Animals.Inspector, PostX + 15, top, -8, -34, scale: 0.7f);
        set.Apart("inspector-breathes-on-his-stamp", Animals.InspectorIn(new RatPose(new(-4, -23, 13), new(6, -22, 14), new(6, -1, 5)) { Face = new() { Mouth = 0.6f, Nose = 8 } }, Stamp), PostX + 15, top, -8, -34, scale: 0.7f);
        set.Apart("inspector-is-content", Animals.InspectorIn(RatPose.ArmsFolded with { Face = new() { Nose = -6 } }), PostX + 17, top, -8, -34, scale: 0.7f);
        set.Apart("maltrave-like-a-lighthouse", Puppets.Maltrave.Standing, GateX, Floor, -30, -14);
        set.Apart("maltrave-with-his-stick-up", CliffClay.InTheGate, GateX, Floor, -30, -14);
        // This and the two asking poses stand on the same spot with the same turn, so only his
        // bearing changes when they are swapped.
        set.Apart("maltrave-out-of-breath", CliffClay.Sits, GateX + 26, Floor, 4, -24);
        set.Apart("maltrave-looks-up-and-asks", CliffClay.Asks(Expression.Of(Feeling.Worried) with { Brows = 2, Frown = -3.4f, Lids = -0.3f }), GateX + 26, Floor, 4, -24);
        set.Apart("maltrave-sees-gold", CliffClay.Asks(Expression.Of(Feeling.Surprised) with { Frown = -2.4f, Lids = -0.4f, Smile = 1.6f, Gape = 2.4f }), GateX + 26, Floor, 4, -24);
        set.Apart("velmira-comes-to-the-gate", Puppets.Velmira.In(Pose.Walking with { LeftHand = new(-20, -78, -8), RightHand = new(16, -104, 24), Look = 10, Face = Feeling.Worried }), -158, Floor, 40, 62);
        set.Apart("velmira-listens", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-7, -102, 21), RightHand = new(7, -100, 23), Grip = 0.7f, Look = 14, Nod = 4, Face = Feeling.Calm }), -148, Floor, 24, 44);
    }

    private static void Stamp(Clay c)
    {
        // Fixed numbers, not taken from the RatPose it is used with: a change to that pose needs a
        // new place here.
        using var there = c.At(2, -25, 18, 0, 0, -70);
        c.Turned(Material.Oak, "M0 0L2.6 0L2.4 -1.6L0.9 -2.6L0.9 -6L1.9 -8L0 -9.6Z", 0.3f);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("last-green-lamp-at-the-gate", p => p.Later(q =>
        {
            // This glow spans 885 to 1245 across and reaches down to 254, within the rectangle
            // given for it at View.Part. A larger one needs a larger rectangle.
            q.Glow(1065, 74, 180, new(120, 255, 180), 0.7f);
            using var lamp = Paths.Oval(new SKRect(1037, 46, 1093, 106));
            q.SoftFill(lamp, new SKColor(130, 255, 176), 5);
        }));
        s.Apart("gold-shines-on-everybody", p => p.Later(q =>
        {
            // Centred on the flask: x is PostX - 4 = -70, and at 3.1 pixels a unit from the middle
            // at 960 that is about 743. If the post moves, this has to follow by hand.
            q.Glow(742, 540, 760, new(255, 196, 90), 0.42f);
            q.Glow(742, 540, 170, new(255, 226, 150), 0.4f);
        }));
    }
}
