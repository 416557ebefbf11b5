/*
 * Sets the Pension's street for the arrival and for the waiter's errand. It moves the house of
 * AuroraStreet right and down, and Air adds the car, the rain and the parts that the story moves:
 * runner, suitcase, door, bowler, hedge and waiter. The names given to Apart must match those
 * asked of View.Part. The open and the shut door are both made from the base's Leaf and fitted to
 * Door.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level08;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The street from behind a hedge. The car has been waiting since the soup.</summary>
internal sealed class HouseFront() : AuroraStreet(right: 90, down: 195)
{
    private static readonly HouseFront View = new();
    public static Painting Ground { get; } = View.Background("pension-front");
    public static IReadOnlyList<Painting> Velmira { get; } =
        [View.Part("front-velmira-0"), View.Part("front-velmira-1"), View.Part("front-velmira-2")];
    public static Painting Suitcase { get; } = View.Part("front-suitcase");
    public static Painting DoorOpen { get; } = View.Part("front-door-open");
    public static Painting DoorShut { get; } = View.Part("front-door-shut");
    public static Painting Bowler { get; } = View.Part("front-bowler");
    public static Painting Hedge { get; } = View.Part("front-hedge");
    public static IReadOnlyList<Painting> Waiter { get; } =
        [View.Part("front-waiter-0"), View.Part("front-waiter-1"), View.Part("front-waiter-2")];

    /// <summary>
    /// The leaf at the house's scale: 90 * 1.583 is about 142 wide, and 180 * 1.583 about 285 high.
    /// </summary>
    private static readonly SKRect Door = new(1160, 578, 1302, 862);

    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(new Prop(Car) { Flip = true }, 1690, 1030, 250);
            p.Later(q => q.Glow(1480, 930, 150, new(255, 230, 160), 0.8f));
        });
        s.InAir(p => p.Rain(Whole));
        s.Apart("front-door-open", p =>
        {
            p.Glimpse(Door, StairsRoom.Ground, x: 900, air: new(255, 206, 112));
            // Placed by its hinge at the left edge, and after the glimpse, so that it stands
            // before the stairs. The shut leaf has its origin in the middle and takes MidX.
            p.PutAt(OpenLeaf, Door.Left, Door.Bottom, Pixels, Footing.Free);
        });
        s.Apart("front-door-shut", p => p.PutAt(Leaf, Door.MidX, Door.Bottom, Pixels, Footing.Free));
        // From Mum, full of stamps. It goes in with her.
        s.Apart("front-suitcase", p => p.Put(Furnishings.Suitcase, 1340, 884, 96));
        // Velmira above asks for steps 0 to 2, so Run has to hold at least three poses. The loop's
        // variables are new in each round, so each delegate keeps its own pose.
        foreach (var (step, pose) in Pose.Run.Index())
            s.Apart($"front-velmira-{step}", p => p.Put(Companions.VelmiraWithButton(pose).Seen(212), 1230, 1030, 306));
        // He rises behind the hedge, looks up, and sinks.
        s.Apart("front-bowler",
            p => p.Put(NightPeople.Burglar(Pose.Standing with { Look = 34, Nod = -14 }, (c, j) => c.CutBelow(j.Neck.Y + 26)),
            990, 880, 210, Footing.Free));
        // Its crowns are centred from x -40 to 1040, which takes in the bowler at 990. It has to
        // be laid over him for the hiding to work.
        s.Apart("front-hedge", p => p.PutAt(Hedgerow, 500, 1110, 5, Footing.Free));
        // One cup, no file.
        foreach (var step in Enumerable.Range(0, 3))
            s.Apart($"front-waiter-{step}",
                p => p.Put(NightPeople.Waiter(Pose.Run[step] with { Lean = 3, Wind = 6 }, PensionThings.FullCup).Seen(56),
                1300, 1046, 356));
    }

    private static readonly Sculpture OpenLeaf = new(c =>
    {
        // Read from the inside out: the leaf is first shifted by 45, half its width, so that its
        // edge lies on the axis, and then turned. The other way round it would spin about its
        // middle.
        using (c.At(0, 0, 0, -112))
        using (c.At(45, 0, 0))
            c.Put(Leaf);
    });

    private static readonly Sculpture Hedgerow = new(c =>
    {
        for (var i = 0; i < 9; i++)
            c.Crown(new(i * 27 - 108, -20 - i % 3 * 4, i % 2 * 8), new(24, 34, 16), new SKColor(52, 100, 92).Lit(i % 3 * 0.08f), 150, 9);
    });

    /// <summary>Black, long, and nobody gets out.</summary>
    internal static Sculpture Car { get; } = new(c =>
    {
        Material paint = Makings.Glaze(new(44, 50, 92)) with { Gloss = 0.8f }, rubber = Makings.Glaze(new(28, 28, 44));
        Machines.Finned(c, paint, paint.Lit(-0.2f), (end, side) =>
        {
            // Laid on its side, because a turned shape stands upright. The tyre's radius is 10.6
            // and the axle 10 above the ground, so it sinks in a little and shows no gap.
            using var wheel = c.At(end * 32, -10, side * 20, nod: 90);
            c.Turned(rubber, "M0 -3L10.6 -3L10.6 3L0 3Z", 1.2f);
            c.Turned(Material.Steel, "M0 -4L5 -4L5 4L0 4Z", 0.8f);
        });
    });
}
