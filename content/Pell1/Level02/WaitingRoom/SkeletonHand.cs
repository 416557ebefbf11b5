/*
 * Sets up the skeleton's hand, which opens at a click and gives up a small figure. AtSkeleton
 * makes the zoom shot and its one step; SkeletonHand models the body as background, and the shut
 * hand, the open hand and the figure apart, so that a clip can exchange them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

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
        // The shut hand fades while the open one comes, both from 0.2 to 0.5, and at 0.5 the loose
        // figure takes the place of the one held in the shut hand.
        steps.Click(hand).Says(Line(24)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.8f, clip => clip.Vanish(hand, 0.2f, 0.5f).Appear(open, 0.2f, 0.5f).Appear(figure, 0.5f)
                .At(0.4f, Sound(InterfaceSounds.WoodKnock).Play));
    }
}

/// <summary>The skeleton in its sun hat, one hand held out.</summary>
internal sealed class SkeletonHand() : SmallSet(SurgeryLight.Neon, centimetre: 11, above: 4, far: 150)
{
    /// <summary>
    /// Body, hands and figure share X, Y and the turn of 6; if one differed, the hand would leave
    /// the arm.
    /// </summary>
    private const float X = -14, Y = 122;

    private static readonly SkeletonHand View = new();
    public static Painting Ground { get; } = View.Background("skeleton-hand");
    public static Painting Shut { get; } = View.Part("skeleton-hand-shut");
    public static Painting Open { get; } = View.Part("skeleton-hand-open");
    public static Painting Figure { get; } = View.Part("skeleton-hand-figure");

    protected override void Build(Set set)
    {
        set.PaperedWall(80, -30, 200, 11);
        set.NeonRing(44, -34, -26, 13);
        set.Put(new(Skeletons.Body), X, Y, 0, turn: 6);
        set.Apart("skeleton-hand-shut", new(c =>
        {
            Skeletons.Hand(c, 1);
            using (Skeletons.InHand(c))
            using (c.At(0, 2, 1, roll: 78, scale: 0.8f))
                c.Put(Patients.Of());
        }), X, Y, 0, turn: 6);
        set.Apart("skeleton-hand-open", new(c => Skeletons.Hand(c, 0.1f)), X, Y, 0, turn: 6);
        set.Apart("skeleton-hand-figure", new(c =>
        {
            using (Skeletons.InHand(c))
            using (c.At(0, 2, 1, roll: 78, scale: 0.8f))
                c.Put(Patients.Of());
        }), X, Y, 0, turn: 6);
    }

    /// <summary>
    /// The halo has picture coordinates and the ring in Build those of the set, so moving one means
    /// moving the other by hand.
    /// </summary>
    protected override void Air(Scenery s) => s.NeonHalo(1046, 98, 120);
}
