using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtSkeleton(Place corner)
    {
        var skeleton = ZoomShot(21, corner.Area("skeleton", 1232, 380, 114, 370), SkeletonHand.Ground);
        var steps = StepsIn(20, skeleton);
        var open = skeleton.Part(SkeletonHand.Open).Hidden();
        var figure = skeleton.Collectable(Figure, SkeletonHand.Figure).Hidden();
        var hand = skeleton.Part(SkeletonHand.Shut);
        steps.Click(hand).Says(Line(24)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.8f, clip => clip.Vanish(hand, 0.2f, 0.5f).Appear(open, 0.2f, 0.5f).Appear(figure, 0.5f)
                .At(0.4f, Sound(InterfaceSounds.WoodKnock).Play));
    }
}

/// <summary>The skeleton in its sun hat, one hand held out.</summary>
internal sealed class SkeletonHand() : CloseUp(SurgeryLight.Neon)
{
    private static readonly SKColor Bone = new(246, 234, 208);

    private static readonly SkeletonHand View = new();
    public static Painting Ground { get; } = View.Background("skeleton-hand");
    public static Painting Shut { get; } = View.Part("skeleton-hand-shut");
    public static Painting Open { get; } = View.Part("skeleton-hand-open");
    public static Painting Figure { get; } = View.Part("skeleton-hand-figure");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, SurgeryMaterials.WaitingRoomPaper, 170);
            p.Hollow(Whole, 100);
            p.Put(new Prop(Kit.Surgeries.Skeleton(Bone)), 360, 1560, 1500, Footing.Hanging);
            p.Put(new Prop(Kit.Surgeries.SunHat(new(206, 88, 104))), 322, 260, 260, Footing.Hanging);
            using (var patch = Paths.Oval(new SKRect(560, 440, 800, 700)))
            using (p.Inside(patch))
                p.Papered(Whole, SurgeryMaterials.WaitingRoomPaper, 170);
            foreach (var (line, width) in new[] { ("M486 640C560 660 640 640 700 600", 30f),
                ("M492 612C570 630 640 612 694 576", 22) })
                p.Strand(line, Bone, width);
        });
        s.Apart("skeleton-hand-shut", p =>
        {
            Palm(p);
            for (var i = 0; i < 4; i++)
                Finger(p, $"M{806 - i * 4} {500 + i * 40}C{880} {486 + i * 40} {896} {530 + i * 38} {830} {536 + i * 36}", 26);
            Finger(p, "M740 640C790 690 840 660 850 620", 28);
        });
        s.Apart("skeleton-hand-open", p =>
        {
            Palm(p);
            for (var i = 0; i < 4; i++)
                Finger(p,
                    $"M{806 - i * 6} {510 + i * 36}C{900 + i * 8} {470 + i * 44} {980 + i * 6} {462 + i * 54} {1050 - Math.Abs(i - 1) * 30} {470 + i * 62}",
                    26);
            Finger(p, "M740 640C780 700 850 760 910 770", 28);
        });
        s.Apart("skeleton-hand-figure", p => p.Put(Items.Figure with { Turn = 74 }, 850, 690, 240, Footing.Hanging));
    }

    private static void Palm(Painter p)
    {
        for (var i = 0; i < 4; i++)
            p.Strand($"M700 {574 + i * 12}C740 {560 + i * 20} 770 {530 + i * 34} 806 {506 + i * 38}", Bone, 26);
        p.Strand("M700 610C716 630 730 636 740 642", Bone, 26);
    }

    private static void Finger(Painter p, string line, float width)
    {
        p.Strand(line, Bone, width);
        using var path = Paths.Parse(line);
        using var measure = new SKPathMeasure(path);
        foreach (var share in new[] { 0.02f, 0.42f, 0.74f })
        {
            var joint = measure.GetPosition(measure.Length * share);
            p.Ball(joint.X, joint.Y, width * 0.64f, new Material(Bone, Grain.Plaster, 0.5f, 0.2f));
        }
    }
}
