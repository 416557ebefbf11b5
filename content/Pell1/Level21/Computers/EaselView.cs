using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    /// <summary>He only wanted to wipe his brow. Nobody is hurt.</summary>
    private void AtTheGuard(Thing alone)
    {
        var afar = computers.Part(ComputersRoom.Guard);
        var guard = ZoomShot(14, computers.Area("guard", 716, 370, 296, 540), EaselView.Ground).Greets(Line(23));
        var (paints, wipes, weeps, weepsMore) = (guard.Part(EaselView.Paints), guard.Part(EaselView.Wipes).Hidden(), guard.Part(EaselView.Weeps[0]).Hidden(), guard.Part(EaselView.Weeps[1]).Hidden());
        var dry = guard.Part(EaselView.Towel);
        var damp = guard.Part(EaselView.OnionTowel).Hidden();
        const float wipe = 1.3f, weep = 2.9f, end = 6.4f;
        StepsIn(11, guard).Drop(OnionTowel, SKRectI.Create(60, 60, 1140, 740)).Says(Line(23)).Refuses("Pell_L21_SideBySide", TowelAndJuice).Sounds(HouseSounds.Cloth).Plays(end, clip =>
        {
            clip.Vanish(dry, until: 0.3f).Appear(damp, 0.2f, 0.5f)
                .Hide(paints, wipe).Vanish(damp, wipe - 0.1f, wipe).Show(wipes, wipe).At(wipe, Sound(HouseSounds.Cloth).Play);
            for (var i = 0; i < 3; i++)
                clip.Shift(wipes, -5, 3, wipe + i * 0.4f, wipe + i * 0.4f + 0.2f).Shift(wipes, 0, 0, wipe + i * 0.4f + 0.2f, wipe + i * 0.4f + 0.4f);
            clip.Hide(wipes, weep).Show(weeps, weep).At(weep + 0.4f, Hub.ShowAlphaText, Line(24));
            for (var (at, i) = (weep + 0.3f, 1); at < end - 0.4f; (at, i) = (at + 0.3f, i + 1))
                clip.Hide(i % 2 == 0 ? weepsMore : weeps, at).Show(i % 2 == 0 ? weeps : weepsMore, at).At(at, Sound(HouseSounds.WaterDrop).Play);
        }).Hides(guard, afar).Shows(alone).ThenCloses(0.2f);
    }
}

/// <summary>Bert Too from the front, with his brush, and his easel from behind. His towel hangs on a nail.</summary>
internal sealed class EaselView() : ComputersView(420, 520, centimetre: 8, above: 3, far: 300)
{
    private const float Floor = 102;

    private static readonly Vector3 Him = new(20, Floor, -10);

    private static readonly EaselView View = new();
    public static Painting Ground { get; } = View.Background("guard-near");
    public static Painting Paints { get; } = View.Part("guard-paints");
    public static Painting Wipes { get; } = View.Part("guard-wipes-his-brow");
    public static Painting[] Weeps { get; } = [View.Part("guard-weeps-0"), View.Part("guard-weeps-1")];
    public static Painting Towel { get; } = View.Part("his-towel");
    public static Painting OnionTowel { get; } = View.Part("onion-towel-on-its-nail");

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Put(ComputersClay.Tape, 82, Floor, -96, -10, scale: 0.9f);
        set.Put(Furniture.Stool, Him.X, Him.Y, Him.Z - 4, 20, scale: 1.05f);
        set.Apart("guard-paints", PaintingGuard.Paints, Him.X, Him.Y, Him.Z);
        set.Apart("guard-wipes-his-brow", PaintingGuard.Wipes, Him.X, Him.Y, Him.Z);
        for (var i = 0; i < 2; i++)
            set.Apart($"guard-weeps-{i}", PaintingGuard.Weeps(i), Him.X, Him.Y, Him.Z);
        set.Shape(c =>        // his easel
        {
            using var place = c.At(-44, 0, 16, -34);
            foreach (var side in AnimalParts.Sides)
                c.Rod(Oak, 1.9f, 1.9f, 0, new(side * 20, 70, 0), new(side * 9, -42, 0));
            c.Block(Oak.Lit(0.1f), new(0, -8, 1), new(44, 31, 1.6f), 0.4f);
            c.Block(Oak.Lit(-0.14f), new(0, 9.4f, 0), new(50, 4, 7), 1);
            c.Block(Oak.Lit(-0.14f), new(0, -24, 1), new(12, 4, 5), 1);
            c.Raise(Makings.Dark, "NO. 611", new(0, -4, 2), 5, 0.3f);
            c.Bend(Steel, 0.5f, 0.5f, 0, new(20, -12, 2), new(20, -12, 6), new(20, -13.4f, 6.6f));
        });
        set.Apart("his-towel", Hanging(new(112, 172, 202)), -29, -13, 34, -20);
        set.Apart("onion-towel-on-its-nail", Hanging(new(244, 196, 70), isDamp: true), -29, -13, 34, -20);
        set.Put(Finds.Soup, 64, 42, 30, 10, scale: 1.3f);
        set.Shape(c =>
        {
            using (c.At(66, 42, 28))
                c.Turned(GuardroomClay.Wood, "M0 0L28 0L28 3L0 3Z", 0.8f);
            for (var i = 0; i < 3; i++)
                using (c.At(76 - i * 5, 42, 22, i * 30, 0, i * 14 - 10))
                    c.Put(Finds.Paintbrush);
        });
    }

    /// <summary>By its loop, with two stripes.</summary>
    private static Sculpture Hanging(SKColor colour, bool isDamp = false) => new(c =>
    {
        var cloth = new Material(colour, Grain.Cloth, 1.5f, 1);
        c.Cut(cloth, "M0 0C3 0.2 7 1 9.6 3L10.4 34L3 35.6L-3 34.4L-10.4 35.8L-9.6 3C-7 1 -3 0.2 0 0Z", 2.4f, 1);
        foreach (var x in new[] { -4f, 0.6f, 4.6f })
            c.Rod(cloth, 0.8f, 1.1f, 1.4f, new(x, 5, 0.6f), new(x * 1.3f, 33, 0.8f));
        c.Ring(cloth, new(0, -1, 0), 1.8f, 0.5f);
        foreach (var y in new[] { 24f, 28 })
            c.Block(new(new(214, 74, 62), Grain.Cloth, 1.5f, 1), new(0, y, 0), new(20.4f, 1.8f, 4.4f), 0.6f);
        if (!isDamp)
            return;
        foreach (var (x, y) in new[] { (-3f, 16f), (4, 24), (-4, 29) })
            c.Blush(cloth, new(132, 168, 70, 220), new(x, y, 2), 3.6f);
        for (var i = 0; i < 3; i++)
            c.Ball(Glass(new(132, 184, 96)), new(i * 6 - 6, 38 + i % 2 * 3, 1), new Vector3(0.8f, 1.4f, 0.8f));
    });
}
