using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>Candle light, one hat, one bun, no gap between them. After seven years nobody has to say anything at once.</summary>
    private SceneObject TheyMeet()
    {
        const float seconds = 5;
        var (stage, clip) = CutScene(OneHatOneBun.Ground, seconds);
        var (stands, comes) = (stage.Part(OneHatOneBun.FatherTurns), stage.Part(OneHatOneBun.SheStands));
        var both = stage.Part(OneHatOneBun.Both).Hidden();
        clip.Shift(comes, -220, 0, 0, 0).Shift(comes, 0, 0, 0.5f, 1.6f, Ease.InOutSine).Hide(stands, 2.2f).Hide(comes, 2.2f).Show(both, 2.2f).At(2.2f, Sound(HouseSounds.Cloth).Play).At(seconds - 0.1f, Dialogues.PlayDialogue, Together);
        return stage.Object;
    }
}

/// <summary>A round window, a candle, and the shadow of a feather.</summary>
internal sealed class OneHatOneBun() : WideSet(centimetre: 5.8f, above: 1, far: 460)
{
    private const float Floor = 126;

    private static readonly OneHatOneBun View = new();
    public static Painting Ground { get; } = View.Background("candle-and-round-window");
    public static Painting FatherTurns { get; } = View.Part("father-turns-round");
    public static Painting SheStands { get; } = View.Part("velmira-stands-there");
    public static Painting Both { get; } = View.Part("one-hat-one-bun");

    protected override Finish Finish { get; } = new(new SKColor(44, 22, 70), Contrast: 0.22f, Bloom: 0.7f, Corners: 0.56f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 92, 126), new(96, 74, 104));
        s.Lamp(560, 610, 260, new(255, 190, 96), 1.3f, reach: 1200, size: 70);
        s.Lamp(1100, 180, -100, new(150, 170, 255), 0.5f, reach: 900, size: 120);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(14, 18, 66), new(34, 44, 112));
            p.Stars(new SKRect(600, 0, 1500, 700), 170, p.Dice(Whole));
            Lit(p, Whole, 0.9f);
            p.Later(q =>
            {
                q.Glow(1180, 470, 46, new(255, 200, 110), 0.9f);           // in all that night a single warm dot
                using var dot = Paths.Circle(1180, 470, 4);
                q.Fill(dot, new SKColor(255, 240, 200));
            });
        });
    }

    protected override void Build(Set set)
    {
        Material wall = new(new(134, 96, 84), Grain.Plaster, 1, 0.6f), wood = new(new(128, 78, 54), Grain.Wood, 1, 0.6f);
        set.Reach = 22;
        set.Shape(c =>
        {
            c.Block(wall, new(0, -20, -126), new(620, 330, 10), 1);
            using (c.At(16, -56, -126, 0, 90))
                c.Turned(wall, "M0 -30L86 -30L86 30L0 30Z", 0.2f, cut: true);
            c.Ring(Makings.Brass, new(16, -56, -120), 87, 4);
            for (var i = 0; i < 12; i++)                                    // like the face of a clock
                using (c.At(16, -56, -118, 0, 0, i * 30))
                    c.Block(Makings.Brass, new(0, -79, 0), new(i % 3 == 0 ? 5 : 2.6f, 13, 3), 0.8f);
            for (var i = -5; i < 6; i++)
                c.Block(wood.Lit(i * i % 3 * 0.04f - 0.04f), new(i * 56, Floor + 6, -20), new(55.4f, 12, 240), 1.2f);
            c.Block(wood.Lit(0.1f), new(-86, Floor - 74, -60), new(84, 6, 44), 1.4f);
            foreach (var side in AnimalParts.Sides)
                c.Rod(wood, 4, 3, 0, new(-86 + side * 36, Floor - 72, -60), new(-86 + side * 36, Floor, -60));
            for (var i = 0; i < 7; i++)                                     // seven used ones, in a row
                c.Rod(Makings.White, 1.6f, 1.8f, 0, new(-112 + i * 6.4f, Floor - 77, -46), new(-112 + i * 6.4f, Floor - 79 - i % 3, -46));
        });
        set.Put(Finds.Candlestick, -66, Floor - 77, -52, scale: 1.1f);
        set.Apart("father-turns-round", Puppets.Father.In(Pose.Standing with { LeftHand = new(-26, -100, 16), RightHand = new(26, -100, 16), Grip = 0, Look = -20, Face = Feeling.Surprised }), 62, Floor, -20, -34);
        set.Apart("velmira-stands-there", StoryClay.Velmira(Pose.Standing with { LeftHand = new(-20, -78, 8), RightHand = new(18, -80, 10), Look = 10, Nod = -6, Face = Feeling.Glad }), -20, Floor, 4, 52);
        set.Apart("one-hat-one-bun", new(c =>
        {
            using (c.At(15, 0, -4, -64))
                c.Put(Puppets.Father.In(Pose.Standing with { Lean = 5, LeftHand = new(-13, -124, 38), RightHand = new(15, -108, 38), Grip = 0.1f, Nod = 16, Tilt = -8, Face = Expression.Of(Feeling.Glad) with { Lids = 1 } }));
            using (c.At(-15, 0, 4, 66))
                c.Put(StoryClay.Velmira(Pose.Standing with { Lean = 5, LeftHand = new(-14, -112, 38), RightHand = new(14, -122, 38), Grip = 0.1f, Nod = 8, Tilt = 10, Face = Expression.Of(Feeling.Glad) with { Lids = 1 } }));
        }), 24, Floor, -6);
    }
}
