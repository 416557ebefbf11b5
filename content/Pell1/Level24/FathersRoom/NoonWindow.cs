/*
 * Runs the play at Father's window: draw the curtain, pull the lamp four times, wait, and see the
 * kitchen answer. AtWindow builds five ordered steps over layers of light that start at opacity 0
 * and are faded by the clips. It returns the last step, so that other places of the room can
 * depend on it. NoonWindow makes the paintings, with the valley taken from NightValley and the
 * same arrangement as in NoonRoom.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level24.TowerClay;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>Between two blinks, as everybody knows it who has looked at the mountain from below.</summary>
    private const float Blink = 0.9f;

    /// <summary>Four pulls at the lamp, at the player's own pace. Then nothing happens for a while, and then the kitchen answers.</summary>
    private Step AtWindow()
    {
        var far = fathersRoom.Part(NoonRoom.Kitchen);
        // The room shows the same curtain, so the first step also has to change its far paintings;
        // otherwise it would look shut again after leaving the close-up.
        var (shutAfar, openAfar, through) = (fathersRoom.Part(NoonRoom.CurtainShut), fathersRoom.Part(NoonRoom.CurtainOpen).Hidden(), fathersRoom.Part(NoonRoom.ThroughCloth));
        var window = ZoomShot(41, fathersRoom.Area("window", NoonRoom.WindowAt), NoonWindow.Ground).Refuses("Pell_L24_TwoLamps", NightLight).Stays();
        window.Trigger.SaysAfterwards("Pell_L24_FarBelow");
        // In order, the steps are 0 for the curtain, 1 to 3 for the first three pulls and 4 for
        // the last. Steps[1] and Steps[^1] below rely on that.
        var wave = StepsIn(26, window, inOrder: true);
        var kitchen = window.Part(NoonWindow.Kitchen);
        // Lit by fading and not by showing, so they must be present but at opacity 0 before any
        // clip runs.
        var (answer, shine, both) = (Unlit(window.Part(NoonWindow.Answer)), Unlit(window.Part(NoonWindow.Shine)), Unlit(window.Part(NoonWindow.TwoInTheGlass)));
        var aside = window.Part(NoonWindow.CurtainOpen).Hidden();
        var curtain = window.Part(NoonWindow.Curtain);
        var cloth = window.Area("curtain to push aside", NoonWindow.Curtain.Area);
        var warm = window.Part(NoonWindow.ThroughCloth);
        window.Part(NoonWindow.LampAgain);
        var cord = window.Part(NoonWindow.Cord);
        window.Greets("Pell_L24_Curtain", of: curtain);
        var music = fathersRoom.Group("since the kitchen has answered").Hidden();
        Music(TowerMusic.SheAnswers, fadeSeconds: 3).SetParent(music, keepPlace: false);
        // Fixes the upper left corner, so the curtain gathers to its left side as its width
        // shrinks to 0.16.
        TurnsAbout(curtain, NoonWindow.Curtain, new(NoonWindow.Curtain.Area.Left, NoonWindow.Curtain.Area.Top));
        window.Area("lamp at twelve", NoonWindow.LampAt).Says("Pell_L24_Noon");
        // Four areas on one spot, one to each step. A step hides its own and shows the next, so
        // only one can be touched at a time.
        Thing[] pulls = [.. Enumerable.Range(0, 4).Select(pull => window.Area($"swallow on its cord {pull}", NoonWindow.SwallowAt).Hidden())];

        // Cloth narrows until 1.3 seconds; at that moment the gathered curtain appears and the
        // narrowed one fades away in 0.2, which covers the change.
        wave.Click(cloth).Sounds(TowerSounds.Curtain).Plays(1.6f, clip => clip.Scale(curtain, new Vector2(0.16f, 1), 0.1f, 1.3f, Ease.InOutSine).Show(aside, 1.3f).Fade(curtain, 0, 1.3f, 1.5f).Fade(warm, 0, 0.1f, 0.9f))
            .Hides(cloth, curtain, warm, shutAfar, through).Shows(pulls[0], openAfar).Started.Says(Line(27));
        for (var pull = 0; pull < 3; pull++)
        {
            // A copy for the lambda: the variable of a for loop is shared by all its rounds, and a
            // clip built later would read 3 each time.
            var note = pull;
            wave.Click(pulls[pull]).Plays(0.95f, clip => Waves(clip, note)).Hides(pulls[pull]).Shows(pulls[pull + 1]);
        }
        wave.Steps[1].Started.Says(Line(42));

        // With Blink at 0.9 the kitchen goes dark at 4.2, answers from 6.4, rests at 10, and the
        // clip ends at 13.4. Later times are built on these, so a change of one moves what
        // follows.
        const float dark = 4.2f, answers = 6.4f, rests = answers + 4 * Blink, seconds = rests + 3.4f;
        wave.Click(pulls[3]).Plays(seconds, clip =>
        {
            Waves(clip, 3).Fade(kitchen, 0, dark, dark + 0.12f).Fade(both, 0.2f, dark, answers);
            clip.At(answers, Sound(TowerSounds.HumsAlong).Play);
            // Four flashes, beginning at 6.4, 7.3, 8.2 and 9.1. Each is gone 0.68 after its start,
            // so 0.22 of darkness separates it from the next; a longer fade would soon run into
            // the following flash.
            for (var blink = 0; blink < 4; blink++)
                foreach (var light in new[] { kitchen, answer })
                    clip.Fade(light, 1, answers + blink * Blink, answers + blink * Blink + 0.16f).Fade(light, 0, answers + blink * Blink + 0.5f, answers + blink * Blink + 0.68f);
            // After the last flash the kitchen comes back to stay by 11.4, when the music starts
            // as well; the two in the glass fade last, until the very end.
            clip.Show(music, rests + 1.4f).Fade(kitchen, 1, rests + 0.5f, rests + 1.4f).Fade(both, 0, rests + 1.6f, seconds).At(rests + 1.2f, Hub.ShowAlphaText, Line(28));
        }).Hides(pulls[3]).Shows(window.Area("swallow that has waved", NoonWindow.SwallowAt).Says("Pell_L24_Waved").Sounds(TowerSounds.Pulls[3]).Hidden());
        // The fourth pull, with the answer in it. AtCollar receives this step.
        return wave.Steps[^1];

        // One pull: the cord jerks 26 away and swings back a little too far before it settles,
        // while the lamp flares and the glass shows the two. The last fade ends at 0.94, just
        // inside the 0.95 of the short clips.
        AnimationClip Waves(AnimationClip clip, int note) => clip.At(0.08f, Sound(TowerSounds.Pulls[note]).Play).Shift(cord, 0, -26, 0, 0.12f).Shift(cord, 0, 0, 0.3f, 0.62f, Ease.OutBack)
            .Fade(shine, 1, 0.1f, 0.2f).Fade(both, 0.42f, 0.1f, 0.24f).Fade(shine, 0, 0.55f, 0.86f).Fade(both, 0, 0.6f, 0.94f);

        // Needs a thing with an Image on it; without one this fails at once.
        static Thing Unlit(Thing thing)
        {
            thing.Object.Get<Image>()!.Opacity = 0;
            return thing;
        }
    }
}

/// <summary>A clock without hands, a lamp at its twelve, the sea, and one window.</summary>
internal sealed class NoonWindow() : SmallSet(NearFather.Light, Centimetre, above: 0, Far)
{
    private const float Centimetre = 3.9f, Far = 330;

    /// <summary>
    /// Before View and the paintings, for their areas are worked out from it as they are set.
    /// </summary>
    private static readonly SKPoint Middle = new(CloseUp.Width / 2f, CloseUp.Height / 2f);

    private static readonly NoonWindow View = new();
    public static Painting Ground { get; } = View.Background("noon-window");
    public static Painting Kitchen { get; } = View.Part("kitchen-by-night", NightValley.AreaOfKitchen(Middle, High));
    /// <summary>She means it.</summary>
    public static Painting Answer { get; } = View.Part("kitchen-answers", SKRectI.Create(CloseUp.Width, CloseUp.Height));
    public static Painting ThroughCloth { get; } = View.Part("kitchen-behind-the-curtain", NightValley.AreaOfKitchen(Middle, High));
    /// <summary>
    /// The whole close-up, because its largest glow has a radius of 600.
    /// </summary>
    public static Painting Shine { get; } = View.Part("lamp-shines-out", SKRectI.Create(CloseUp.Width, CloseUp.Height));
    /// <summary>One hat, one bun.</summary>
    public static Painting TwoInTheGlass { get; } = View.Part("two-in-the-glass");
    public static Painting LampAgain { get; } = View.Part("signal-lamp");
    public static Painting Cord { get; } = View.Part("swallow-on-a-cord");
    public static Painting Curtain { get; } = View.Part("curtain-before-the-cove");
    public static Painting CurtainOpen { get; } = View.Part("curtain-beside-the-cove");

    /// <summary>In pixels of the close-up.</summary>
    public static readonly SKRectI SwallowAt = SKRectI.Create(600, 360, 190, 290);

    public static readonly SKRectI LampAt = SKRectI.Create(520, 40, 200, 220);

    /// <summary>
    /// No shrinking with distance as in NoonRoom, for here the window stands about at depth 0. The
    /// valley comes out about 1.8 times as high as there.
    /// </summary>
    private static float High => Window * 2 * Centimetre;

    protected override void Behind(Painter p) => NightValley.Paint(p, Middle, High);

    protected override void Air(Scenery s)
    {
        s.Apart("kitchen-by-night", () => s.InAir(p => NightValley.Kitchen(p, Middle, High)));
        s.Apart("kitchen-behind-the-curtain", () => s.InAir(p => NightValley.ThroughCloth(p, Middle, High)));
        s.Apart("kitchen-answers", () => s.InAir(p => NightValley.Answer(p, Middle, High)));
        s.Apart("lamp-shines-out", () => s.InAir(p =>
        {
            p.Glow(Middle.X, 196, 600, new(255, 206, 128), 0.5f);
            p.Glow(Middle.X, 196, 280, new(255, 228, 168), 0.8f);
            p.Glow(Middle.X, 196, 120, new(255, 246, 220));
        }));
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Shape(c =>
        {
            // Every board is cut right after it is laid, so the round opening goes through all of
            // them.
            for (var i = 0; i < 14; i++)
                for (var part = 0; part < 2; part++)
                {
                    var board = Leather.Lit(i * 5 % 7 * 0.02f - 0.05f);
                    c.Block(board, new(i * 26 - 169, part * 130 - 65, -8), new(25.4f, 131, 16), 0.8f);
                    c.Ball(board, new(0, 0, -8), new Vector3(Window + 4, Window + 4, 900), cut: true);
                }
        });
        set.Put(WindowFrame, 0, 0, 3);
        set.Apart("two-in-the-glass", new(c =>
        {
            using (c.At(70, 0, 0, -8))
                c.Put(Fathers.Collared(Pose.Standing with { Look = -16, Face = Fathers.Gentle }));
            // She stands 6 nearer than he does, so where they overlap she is in front.
            using (c.At(26, 0, 6, -4))
                c.Put(Puppets.Velmira.In(Pose.Standing with { Look = -14, Tilt = 10, Face = Fathers.Gentle }));
        }), 0, 178, -30);
        // Offsets and scales of lamp, cord and curtains repeat those of NoonRoom, taken from the
        // window's centre and the wall. Change both, or the close-up no longer matches the room.
        set.Apart("signal-lamp", SignalLamp, 0, -Window - 36, 34, scale: 0.94f);
        set.Apart("swallow-on-a-cord", TowerClay.Cord, 13, -48, 44, scale: 1.2f);
        set.Apart("curtain-beside-the-cove", TowerClay.CurtainAside, 0, 0, 15);
        set.Apart("curtain-before-the-cove", TowerClay.Curtain, 0, 0, 15);
    }
}
