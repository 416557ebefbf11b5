/*
 * Plays the meeting at the window in Father's room and models the picture for it. TheyMeet stacks
 * the paintings of OneHatOneBun and drives them along one timeline: he hums, she comes, he turns,
 * they embrace, and dialogue follows. OneHatOneBun models the room as a set and takes the kitchen
 * and the figures out of it as named parts, so that the clip can fade, shift and swap them
 * separately.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level24.TowerClay;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>He hums three notes, as every night. Somebody knows the fourth.</summary>
    private SceneObject TheyMeet()
    {
        // Seconds from the start of the clip, in rising order, except near, which is a scale.
        // Later steps are offsets from these: whoever moves hug moves the zoom, the footsteps and
        // the cloth with it.
        const float hums = 0.9f, stops = 3.2f, fourth = 4.6f, turns = 5.6f, hug = 8.2f, seconds = 12.6f, near = 1.3f;
        var (stage, clip) = CutScene(OneHatOneBun.Ground, seconds);
        var all = stage.Group("all of it");
        all.Part(OneHatOneBun.Ground);
        all.Part(OneHatOneBun.Kitchen);
        var (humming, turned) = (all.Part(OneHatOneBun.Hums), all.Part(OneHatOneBun.Turns).Hidden());
        var (comes, both) = (all.Part(OneHatOneBun.Comes), all.Part(OneHatOneBun.Both));
        clip.Scale(all, near, hug - 1, seconds, Ease.InOutSine).Move(all, OneHatOneBun.Nearer(near), hug - 1, seconds, Ease.InOutSine);
        // Steps from 0 to 0 set the starting state. She fades in from 2.6 to 3.4 and slides on
        // until 4.1. The embrace begins to appear at 8.2, a tenth before the single figures begin
        // to go, so the change has no empty moment.
        clip.Fade(comes, 0, 0, 0).Fade(both, 0, 0, 0).At(hums, Sound(TowerSounds.HumsThree).Play)
            .Shift(comes, -90, 0, 0, 0).Fade(comes, 1, stops - 0.6f, stops + 0.2f).Shift(comes, 0, 0, stops - 0.6f, stops + 0.9f)
            .At(fourth, Sound(TowerSounds.TheFourth).Play).Hide(humming, turns).Show(turned, turns)
            .At(hug - 0.5f, Sound(HouseSounds.Footstep1).Play).At(hug - 0.2f, Sound(HouseSounds.Footstep2).Play)
            .Fade(both, 1, hug, hug + 0.4f).Fade(comes, 0, hug + 0.1f, hug + 0.4f).Fade(turned, 0, hug + 0.1f, hug + 0.4f).At(hug + 0.1f, Sound(HouseSounds.Cloth).Play)
            .At(seconds, Dialogues.PlayDialogue, 2);
        return stage;
    }
}

/// <summary>Two outlines before a round window, and no gap between them.</summary>
internal sealed class OneHatOneBun() : WideSet(Centimetre, above: 0, Far)
{
    private const float Centimetre = 4.4f, Far = 620, Floor = 118, Back = -150, WindowX = 10, WindowY = -62;

    /// <summary>
    /// Must stay above the paintings: static initialisers run in textual order, and each painting
    /// is made from View.
    /// </summary>
    private static readonly OneHatOneBun View = new();
    public static Painting Ground { get; } = View.Background("one-hat-one-bun");
    public static Painting Kitchen { get; } = View.Part("kitchen-behind-them", NightValley.AreaOfKitchen(Middle, Window * 2 * Size));
    public static Painting Hums { get; } = View.Part("father-hums");
    public static Painting Turns { get; } = View.Part("father-turns-round");
    public static Painting Comes { get; } = View.Part("velmira-stands-there");
    public static Painting Both { get; } = View.Part("no-gap-between-them");

    /// <summary>How the whole picture has moved when they and their window fill it.</summary>
    public static Vector2 Nearer(float near) => new((960 - 1040) * near, (470 - 540) * near);

    protected override Finish Finish { get; } = new(new SKColor(22, 20, 80), Contrast: 0.26f, Bloom: 0.6f, Corners: 0.55f);

    /// <summary>
    /// The scale at the depth of the back wall: 4.4 * 620 / 770, about 3.54, because the wall lies
    /// 150 behind depth 0.
    /// </summary>
    private static float Size => Centimetre * Far / (Far - Back);

    /// <summary>
    /// The window's middle on the picture, about (995, 320). Valley and kitchen both take it, with
    /// the same width, so they stay in line.
    /// </summary>
    private static SKPoint Middle => new(960 + WindowX * Size, 540 + WindowY * Size);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(74, 82, 152), new(62, 58, 108));
        s.Lamp(1620, 520, 220, new(255, 178, 88), 2, reach: 560, size: 40);
        s.Lamp(960, 260, 260, new(124, 160, 255), 0.7f, reach: 500, size: 200);
        s.OnBack(p => NightValley.Paint(p, Middle, Window * 2 * Size));
    }

    protected override void Air(Scenery s) => s.Apart("kitchen-behind-them", () => s.InAir(p => NightValley.Kitchen(p, Middle, Window * 2 * Size)));

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            for (var i = 0; i < 22; i++)
                for (var part = 0; part < 2; part++)
                {
                    var board = Leather.Lit(i * 5 % 7 * 0.02f - 0.05f);
                    c.Block(board, new(i * 27 - 284, part * 170 - 137, Back - 8), new(26.4f, 171, 16), 0.8f);
                    // The hole has a radius of 108 and a board reaches 13.2 to each side, so a
                    // limit of 131 catches each board it touches: i from 7 to 15. Both halves need
                    // the cut, as their seam near -52 crosses the hole.
                    if (MathF.Abs(i * 27 - 284 - WindowX) < Window + 27)
                        c.Ball(board, new(WindowX, WindowY, Back - 8), new Vector3(Window + 4, Window + 4, 900), cut: true);
                }
            for (var i = 0; i < 14; i++)
                c.Block(Wood.Lit(i * 7 % 5 * 0.035f - 0.2f) with { IsMatt = true }, new(i * 42 - 273, Floor + 5, Back + 130), new(41.2f, 10, 262), 1);
        });
        set.Put(WindowFrame, WindowX, WindowY, Back + 3);
        set.Put(CurtainAside, WindowX, WindowY, Back + 15);
        set.Put(SignalLamp, WindowX, WindowY - Window - 36, Back + 34, scale: 0.94f);
        set.Put(Bench, 196, Floor, Back + 60);
        // Heights grow downwards, and the bench's top is 80.5 above its feet.
        set.Put(Candle, 150, Floor - 80.5f, Back + 74);
        // Both his poses stand at the same place, so he doesn't jump when the clip swaps them.
        set.Apart("father-hums", Fathers.Collared(Pose.Standing with { LeftHand = new(-12, -96, 16), Tilt = 5 }), 52, Floor, -20, 168);
        set.Apart("father-turns-round", Fathers.Collared(Pose.Standing with { Look = -22, RightHand = new(19, -104, 20), Face = Feeling.Surprised }), 52, Floor, -20, -24);
        set.Apart("velmira-stands-there", Puppets.Velmira.In(Pose.Standing with { Look = 16, LeftHand = new(-10, -106, 18), Face = Fathers.Gentle }), -86, Floor, 0, 52);
        set.Apart("no-gap-between-them", Fathers.Hug, 40, Floor, -10);
    }
}
