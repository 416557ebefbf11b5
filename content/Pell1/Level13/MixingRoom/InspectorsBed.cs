using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtInspectorsBed()
    {
        var (empty, asleep) = (mixing.Part(MixingRoom.EmptyCradle).Hidden(), mixing.Part(MixingRoom.Inspector));
        var bed = ZoomShot(11, mixing.Area("cradle", 1222, 450, 200, 110), InspectorsBed.Ground);
        bed.Rest("beside the bed").Says("Pell_L13_ByTheBed");
        bed.Refuses(Line(47), Corn, Chilli, WarmSalts);
        var wake = StepsIn(6, bed);
        var still = bed.Part(InspectorsBed.Cradle);
        var cradle = bed.Collectable(Cradle, InspectorsBed.Cradle).Hidden();
        Thing[] he = [.. InspectorsBed.Waking.Select((look, awake) => awake == 0 ? bed.Part(look) : bed.Part(look).Hidden())];
        var (sock, bag, leaves) = (bed.Part(InspectorsBed.Sock).Hidden(), bed.Part(InspectorsBed.Bag).Hidden(), bed.Framed("way out").Part(InspectorsBed.WithHisBag).Hidden());
        var bubble = SnoreBubble(bed);
        wake.Drop(Popcorn, InspectorsBed.Nose).Says(Line(9)).Refuses(Line(47)).Sounds(MixingSounds.WakingUp)
            .Plays(9.6f, clip =>
            {
                clip.Hide(bubble).Show(bag);
                float[] when = [0, 1, 2, 3, 4.1f, 5.5f];
                for (var awake = 1; awake < he.Length; awake++)
                    clip.Show(he[awake], when[awake]).Hide(he[awake - 1], when[awake]);
                // Two sniffs, a stretch, and a look at the bag.
                foreach (var at in new[] { 1.1f, 1.5f })
                    clip.Shift(he[1], -7, 5, at, at + 0.12f).Shift(he[1], 0, 0, at + 0.14f, at + 0.3f);
                clip.Shift(he[3], 0, 10, 3, 3.3f).Shift(he[4], 0, 8, 4.1f, 4.6f).Shift(he[5], 0, 14, 5.5f, 5.65f).Shift(he[5], 0, 0, 5.7f, 5.9f);
                clip.Hide(he[5], 7).Hide(bag, 7).Appear(sock, 7, 7.05f).Show(leaves, 7);
                for (var hop = 0; hop < 4; hop++)
                    clip.Shift(leaves, -130 - hop * 130, 46, 7.5f + hop * 0.4f, 7.7f + hop * 0.4f).Shift(leaves, -190 - hop * 130, 0, 7.7f + hop * 0.4f, 7.9f + hop * 0.4f, Ease.InQuad);
                clip.Hide(leaves, 9.2f).Shift(sock, 0, -160, 9, 9.5f, Ease.InQuad).Vanish(sock, 9.2f, 9.5f);
            }).Hides(still, asleep).Shows(cradle, empty);
        cradle.Hides(empty);
    }

    /// <summary>It grows with each breath out.</summary>
    private static Thing SnoreBubble(Place bed)
    {
        var bubble = bed.Part(InspectorsBed.Bubble, 212, 556);
        bubble.Object.Box!.MovePivot(new(0.92f, 0.7f));
        var breathes = bubble.Object.Add<Animator>();
        breathes.Entry = "breathes";
        breathes.Clip("breathes", 3.4f).Looping().Scale(bubble, 0.24f, until: 0).Scale(bubble, 1, 0.2f, 1.7f, Ease.InOutSine).Scale(bubble, 0.24f, 1.9f, 3.2f, Ease.InOutSine);
        return bubble;
    }
}

/// <summary>The mixing cradle, and in it somebody who has slept through two explosions. Even so he looks strict.</summary>
internal sealed class InspectorsBed() : SmallSet(LabLight.MixingRoom, centimetre: 16, above: 13, far: 150)
{
    /// <summary>With all that is round it.</summary>
    public static readonly SKRectI Nose = SKRectI.Create(210, 200, 360, 320);

    private static readonly InspectorsBed View = new();
    public static Painting Ground { get; } = View.Background("inspectors-bed");
    public static Painting Cradle { get; } = View.Part("cradle-on-the-bench");

    /// <summary>Asleep, then nose, ears, paw, tongue and eyes.</summary>
    public static Painting[] Waking { get; } = [.. Enumerable.Range(0, 6).Select(awake => View.Part($"inspector-{awake}"))];

    public static Painting Bubble { get; } = Cutout.Of("snore-bubble", 110, 110, p => p.PutAt(new Sculpture(c =>
    {
        c.Ball(new(new(196, 226, 240), Grain.None, 1, 0, 1) { Clear = 0.7f }, default, 6);
        c.Ball(Makings.Glaze(new(244, 246, 244)), new(-2.4f, -2.8f, 4.6f), 0.8f);
    }).Seen(), 55, 55, 8, Footing.Free), brightness: 1);
    public static Painting Bag { get; } = View.Part("popcorn-under-his-nose");
    public static Painting WithHisBag { get; } = View.Part("inspector-with-his-popcorn");
    public static Painting Sock { get; } = View.Part("empty-sock");

    /// <summary>As the room shows it.</summary>
    public static Sculpture Asleep { get; } = new(c =>
    {
        c.Put(LabThings.Cradle);
        c.Put(InHammock(Animals.InspectorInHisSock(0)));
    });

    /// <summary>A cloth between the posts of the cradle, and who lies in it.</summary>
    private static Sculpture InHammock(Sculpture sleeper) => new(c =>
    {
        var cloth = new Material(new(70, 150, 156), Grain.Cloth, 1, 1);
        for (var fold = -5; fold <= 5; fold++)
        {
            var (sin, cos) = MathF.SinCos(fold * 0.27f);
            c.Bend(cloth, 1.5f, 1.5f, fold == -5 ? 0 : 1.2f, [.. Enumerable.Range(0, 13).Select(i => i / 6f - 1).Select(x =>
            {
                var wide = 8.8f * MathF.Pow(1 - x * x, 0.7f);
                return new Vector3(x * 25, -15.6f - 9 * x * x + cos * wide, 1 + sin * wide * 1.1f);
            })]);
        }
        using (c.At(InBed.X, InBed.Y, InBed.Z, scale: Size))
            c.Put(sleeper);
    });

    private const float Size = 0.78f;

    private static Vector3 InBed { get; } = new(-5, -9, 2);

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 1316, 480, 2.8f);

    protected override void Build(Set set)
    {
        const float y = 17;
        set.BenchTop(y);
        set.Shape(c =>
        {
            // A towel, so that the cradle doesn't slide, and what he ate before he slept.
            for (var i = 0; i < 9; i++)
                c.Block(new(i % 2 == 0 ? new(64, 150, 152) : new(236, 222, 198), Grain.Cloth, 1, 1), new(i * 6 - 24, y - 0.1f, 4), new(6.1f, 0.9f, 29), 0.3f);
            for (var i = 0; i < 24; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Rod(Makings.Glaze(new(236, 222, 198)), 0.3f, 0.2f, 0, new(side * 27, y - 0.2f, i * 1.2f - 10), new(side * 29.4f, y - 0.2f, i * 1.2f - 10.4f + i % 3 * 0.4f));
            for (var i = 0; i < 12; i++)
            {
                var (x, z) = (i * 0.618f % 1 * 26 - 14, i * 0.387f % 1 * 18 - 4);
                c.Ball(Makings.Glaze(new(246, 226, 176)), new(x, y - 1, z), 0.9f);
                c.Ball(Makings.Glaze(new(240, 206, 130)), new(x + 0.7f, y - 1.2f, z + 0.4f), 0.7f, join: 0.3f);
            }
        });
        set.Put(Slippers, 22, y, 14, turn: 52, scale: 1.25f);
        set.Put(Finds.AlarmClock, 31, y, -12, turn: -16, scale: 0.9f);
        set.Put(DontDisturb, -33, y, 8, turn: 14);
        set.Apart("cradle-on-the-bench", LabThings.Cradle, 0, y, 0);
        for (var awake = 0; awake < 6; awake++)
            set.Apart($"inspector-{awake}", InHammock(Animals.InspectorInHisSock(awake)), 0, y, 0);
        set.Apart("empty-sock", InHammock(Animals.InspectorsSock), 0, y, 0);
        set.Apart("popcorn-under-his-nose", LabThings.Popcorn, -21, y, 14, turn: 12, scale: 0.8f);
        set.Apart("inspector-with-his-popcorn", Animals.InspectorIn(RatPose.Carrying with { HasTie = false }, c =>
        {
            using (c.At(0, -8, 13.4f, scale: 0.8f))
                c.Put(LabThings.Popcorn);
        }), -10, y, 16, turn: -20, scale: Size);
    }

    /// <summary>They stand exactly side by side.</summary>
    private static Sculpture Slippers { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            var plaid = new Material(new(176, 56, 74), Grain.Cloth, 1.2f);
            c.Ball(plaid, new(side * 3.2f, -1.2f, 1), new Vector3(2.4f, 1.2f, 4.4f));
            c.Ball(plaid.Lit(0.1f), new(side * 3.2f, -2.2f, 2.8f), new Vector3(2.5f, 1.7f, 2.8f), join: 0.3f);
            c.Ball(Makings.Glaze(new(240, 226, 206)), new(side * 3.2f, -3.8f, 3.8f), 0.9f);
        }
    });

    /// <summary>A card with a moon: please don't explode.</summary>
    private static Sculpture DontDisturb { get; } = new(c =>
    {
        using var leans = c.At(0, -5, 0, 0, -12);
        c.Block(LabLight.Teal.Lit(0.1f), default, new(13, 10, 1.2f), 0.6f);
        c.Ball(Makings.Glaze(new(246, 214, 110)), new(0, 0, 0.8f), new Vector3(3.6f, 3.6f, 0.5f));
        c.Ball(LabLight.Teal.Lit(0.1f), new(1.6f, -0.8f, 1), new Vector3(3, 3, 0.6f));
    });
}
