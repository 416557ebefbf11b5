using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_14;

/// <summary>
/// The whole picture. Velmira runs to where the player holds it. She jumps at a touch above her head, and at a flick upwards while he holds.
/// </summary>
public sealed class Guide : Component, IPressHandler, IHoldHandler
{
    private const float Nearby = 40, Away = 70, Head = 150;

    /// <summary>Between two touches she doesn't stop.</summary>
    private const float BetweenTouches = 0.08f;

    /// <summary>So far above where the pointer was just now. It forgets so many pixels a second.</summary>
    private const float Flick = 50, Forgets = 200;

    private Vector2 goal;
    private float below, sinceTouch;
    private bool isHeld, isFlicked, isTouched, leads;

    /// <summary>In whose coordinates she runs.</summary>
    public SceneObject Stage = null!;

    public void Pressed(PointerEvent pointer)
    {
        goal = Stage.WorldToLocal(pointer.World);
        (isHeld, isTouched, below) = (true, true, goal.Y);
    }

    public void Held(PointerEvent pointer)
    {
        if (isHeld)
            goal = Stage.WorldToLocal(pointer.World);
    }

    public void Released(PointerEvent pointer) => isHeld = false;

    internal void Forget() => (isHeld, isTouched, isFlicked, leads, sinceTouch) = (false, false, false, false, float.MaxValue);

    internal void Follow(float seconds)
    {
        sinceTouch = isHeld ? 0 : sinceTouch + seconds;
        below = MathF.Min(below + Forgets * seconds, goal.Y);
        if (!isHeld || goal.Y - below < Flick)
            return;
        (isFlicked, below) = (true, goal.Y);
    }

    /// <summary>Whoever has let go while she is in the air sees her land where he sent her.</summary>
    internal (int Way, bool Jumps) Leads(Player player)
    {
        var jumps = isFlicked || isTouched && goal.Y > player.Place.Y + Head;
        isFlicked = isTouched = false;
        var ahead = goal.X - player.Place.X;
        leads = (sinceTouch <= BetweenTouches || sinceTouch < float.MaxValue && leads && !player.IsOnGround) && MathF.Abs(ahead) > (leads ? Nearby : Away);
        return (leads ? MathF.Sign(ahead) : 0, jumps);
    }
}
