using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace BrindleCove.Engine;

/// <summary>
/// One thing that the solver moves, or moves others by: an object with a body, or a wall. The solver is ahead of what is
/// shown by up to a step, so that motion is smooth at any frame rate.
/// </summary>
internal sealed class Solid
{
    private const float Gravity = 9.81f;
    private const float ToRadians = MathF.PI / 180;

    /// <summary>A wall that moves farther in one frame was put elsewhere and pushes nothing on its way.</summary>
    private const float LongestWay = 2;

    private readonly record struct Place(Vector2 Position, float Angle);

    private readonly World world;
    private readonly SceneObject item;
    private readonly SolverBody solver;
    private Body? body;
    private SolverBody? nail;
    private Vector2? hinge;
    private bool isThere;
    private Place shown;
    private Place shownLocal;
    private Place before;

    public Solid(World world, SceneObject item)
    {
        this.world = world;
        this.item = item;
        Shape = new(item);
        solver = new SolverBody { SleepingAllowed = false };
        world.Add(solver);
        PutHere();
    }

    public SolidShape Shape { get; }

    private Place InWorld => new(item.Position, item.Angle);
    private Place InParent => new(item.LocalPosition, item.LocalAngle);
    private Place InSolver => new(new(solver.Position.X, solver.Position.Y), solver.Rotation / ToRadians);

    public void BeginShape()
    {
        isThere = false;
        Shape.Clear();
    }

    /// <param name="newBody">None for a wall.</param>
    public void Appear(Body? newBody)
    {
        isThere = true;
        body = newBody;
    }

    /// <summary>Takes its new shape, if it has changed; false if it is gone.</summary>
    public bool EndShape()
    {
        if (!isThere)
        {
            HangFrom(null);
            world.Remove(solver);
        }
        else if (Shape.HasChanged)
            Shape.GiveTo(solver);
        return isThere;
    }

    /// <summary>Tells the solver what the game has changed since the last frame.</summary>
    public void TakeOver(float seconds)
    {
        if (body is null)
        {
            solver.BodyType = BodyType.Kinematic;
            if (seconds > 0)
                LeadHere(seconds);
            return;
        }
        if (InParent != shownLocal)
            PutHere();
        else if (InWorld != shown)
            CarryAlong();
        ApplySettings(body);
        if (body.Hinge != hinge)
            HangFrom(body.Hinge);
    }

    public void PrepareStep()
    {
        before = InSolver;
        if (body is { Motion: BodyMotion.Free })
            solver.ApplyForce(ToSolver(body.Force - new Vector2(0, Gravity * body.GravityScale * solver.Mass)));
    }

    /// <summary>Shows what the solver has done, at a share of the way through its last step.</summary>
    public void HandBack(int steps, float share)
    {
        if (body is null)
        {
            if (steps > 0)
                PutHere();
            return;
        }
        if (steps > 0)
        {
            body.Velocity = ToVector(solver.LinearVelocity);
            body.Spin = solver.AngularVelocity / ToRadians;
            body.ForgetForce();
        }
        var now = InSolver;
        if (body.Motion != BodyMotion.Fixed)
            item.Position = Vector2.Lerp(before.Position, now.Position, share);
        if (body.Motion != BodyMotion.Fixed && !body.StaysUpright)
            item.Angle = before.Angle + (now.Angle - before.Angle) * share;
        (shown, shownLocal) = (InWorld, InParent);
    }

    private void PutHere()
    {
        (shown, shownLocal) = (InWorld, InParent);
        PutTo(shown);
    }

    /// <summary>A parent has moved or turned, and the body with it.</summary>
    private void CarryAlong()
    {
        var (now, ahead) = (InWorld, InSolver);
        PutTo(new(ahead.Position + now.Position - shown.Position, ahead.Angle + Angles.Between(shown.Angle, now.Angle)));
    }

    private void PutTo(Place place)
    {
        solver.SetTransform(ToSolver(place.Position), place.Angle * ToRadians);
        before = place;
    }

    /// <summary>Leads a wall to where its object stands, so that it pushes what is in its way.</summary>
    private void LeadHere(float seconds)
    {
        var way = item.Position - InSolver.Position;
        if (way.Length() > LongestWay)
        {
            PutHere();
            way = default;
        }
        solver.LinearVelocity = ToSolver(way / seconds);
        solver.AngularVelocity = Angles.Between(InSolver.Angle, item.Angle) * ToRadians / seconds;
    }

    private void ApplySettings(Body settings)
    {
        solver.BodyType = settings.Motion switch
        {
            BodyMotion.Free => BodyType.Dynamic,
            BodyMotion.Driven => BodyType.Kinematic,
            _ => BodyType.Static,
        };
        solver.FixedRotation = settings.StaysUpright;
        if (settings.Motion == BodyMotion.Free && solver.Mass != settings.Mass)
            (solver.Inertia, solver.Mass) = (solver.Inertia * settings.Mass / solver.Mass, settings.Mass);
        foreach (var fixture in solver.FixtureList)
        {
            fixture.Friction = settings.Friction;
            fixture.Restitution = settings.Bounce;
            fixture.CollidesWith = (Category)(int)~settings.IgnoredLayers;
        }
        solver.LinearVelocity = ToSolver(settings.Velocity);
        solver.AngularVelocity = settings.Spin * ToRadians;
    }

    private void HangFrom(Vector2? place)
    {
        hinge = place;
        if (nail is not null)
            world.Remove(nail);     // and the joint with it
        nail = null;
        if (place is not { } point)
            return;
        nail = new SolverBody { Position = ToSolver(point) };
        world.Add(nail);
        world.Add(new RevoluteJoint(nail, solver, nail.Position, useWorldCoordinates: true));
    }

    private static SolverVector ToSolver(Vector2 vector) => new(vector.X, vector.Y);
    private static Vector2 ToVector(SolverVector vector) => new(vector.X, vector.Y);
}
