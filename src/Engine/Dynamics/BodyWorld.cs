/*
 * Runs the solver for a scene once a frame. Step first matches the solids to the bodies and
 * colliders it is given, lets each solid tell the solver what the game has changed, makes as many
 * whole steps as the time allows and then hands the results back. Time too short for a step stays
 * in waiting for the next frame. A Solid keeps its entry only while a shown body or a solid
 * collider accounts for it.
 */
using nkast.Aether.Physics2D.Dynamics;

namespace BrindleCove.Engine;

/// <summary>The bodies of one scene and everything solid around them, in steps of a fiftieth of a second.</summary>
internal sealed class BodyWorld(Scene scene)
{
    private const float StepSeconds = 0.02f;
    private const double Tolerance = 1e-6;

    // Each body has a gravity of its own.
    private readonly World world = new(nkast.Aether.Physics2D.Common.Vector2.Zero);
    private readonly Dictionary<SceneObject, Solid> solids = [];
    private readonly List<SceneObject> gone = [];
    private double waiting;

    public Scene Scene => scene;

    public void Step(float seconds, List<Body> bodies, List<Collider> colliders)
    {
        CollectSolids(bodies, colliders);
        waiting += seconds;
        // A first frame of 0.05 s makes two steps and leaves 0.01, handed back as a share of 0.5.
        // The tolerance counts a step that rounding left a hair short; the rest can then fall
        // below zero, hence the Max.
        var steps = (int)((waiting + Tolerance) / StepSeconds);
        waiting = Math.Max(0, waiting - steps * StepSeconds);

        foreach (var solid in solids.Values)
            solid.TakeOver(steps * StepSeconds);
        for (var i = 0; i < steps; i++)
        {
            foreach (var solid in solids.Values)
                solid.PrepareStep();
            world.Step(StepSeconds);
        }
        foreach (var solid in solids.Values)
            solid.HandBack(steps, (float)(waiting / StepSeconds));
    }

    private void CollectSolids(List<Body> bodies, List<Collider> colliders)
    {
        foreach (var solid in solids.Values)
            solid.BeginShape();
        foreach (var body in bodies)
        {
            if (body.IsOnAndShown && body.Object.Scene == scene)
                SolidOf(body.Object).Appear(body);
        }
        foreach (var collider in colliders)
        {
            if (!collider.IsThere || collider.IsTrigger || collider.Object.Scene != scene)
                continue;
            // A body that is off or hidden counts as none, so its colliders become walls, each
            // under its own object.
            var body = collider.Object.GetAbove<Body>() is { IsOnAndShown: true } above ? above : null;
            var solid = SolidOf(body?.Object ?? collider.Object);
            solid.Appear(body);
            solid.Shape.Add(collider);
        }
        foreach (var (item, solid) in solids)
        {
            if (!solid.EndShape())
                gone.Add(item);
        }
        foreach (var item in gone)
            solids.Remove(item);
        gone.Clear();
    }

    private Solid SolidOf(SceneObject item)
    {
        if (!solids.TryGetValue(item, out var solid))
            solids.Add(item, solid = new Solid(world, item));
        return solid;
    }
}
