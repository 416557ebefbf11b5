using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_14;

/// <summary>What is heard of her.</summary>
internal enum Footfall { None, Step, Jump }

/// <summary>Velmira, from the side.</summary>
public sealed class Player : Component
{
    private const float HalfWidth = 18, Toe = 10, Before = 40;

    /// <summary>She steps up so far without a jump, and down so far without a fall.</summary>
    private const float Stair = 26, Bump = 14;

    private const float StrideSeconds = 0.11f, SquealSeconds = 0.4f, ClimbSpeed = 700, GiggleHeight = 4;

    /// <summary>A jump that is wanted a moment too early, or after the edge, is still a jump.</summary>
    private const float Early = 0.18f, Late = 0.1f;

    private float rises, stride, squeals, climbs, giggles;
    private float sinceWish, sinceGround;
    private bool runs;

    /// <summary>She keeps it until she moves again.</summary>
    private Picture? pose;

    /// <summary>A jump is 150 high, lasts 0.8 s and leads 232 far.</summary>
    public float RunningSpeed = 290, JumpingHeight = 750, Gravity = 1875;

    public Image Look = null!;

    /// <summary>It stays on the ground.</summary>
    public Drawable Shadow = null!;

    /// <summary>A foot lands, the other one passes it, a jump; and then the other way round.</summary>
    public List<Picture> Steps = [];

    public Picture Standing = null!, Jumping = null!, Squealing = null!, Sitting = null!, Cheering = null!;

    internal Vector2 Place { get; private set; }

    internal bool IsOnGround { get; private set; }

    internal void Stand(float x)
    {
        (Place, IsOnGround, runs, rises, stride, squeals, climbs) = (new(x, 0), true, false, 0, 0, 0, 0);
        (sinceWish, sinceGround, pose) = (float.MaxValue, 0, null);
        Look.Object.LocalScale = Vector2.One;
    }

    /// <param name="way">-1, 0 or 1: also in the air.</param>
    internal Footfall Move(int way, bool jumps, float seconds, Terrain ground)
    {
        sinceWish = jumps ? 0 : sinceWish + seconds;
        sinceGround = IsOnGround ? 0 : sinceGround + seconds;
        var heard = Footfall.None;
        if (sinceWish <= Early && sinceGround <= Late)
        {
            (rises, IsOnGround, sinceWish, sinceGround) = (JumpingHeight, false, float.MaxValue, float.MaxValue);
            heard = Footfall.Jump;
        }
        var (x, y) = (MathF.Max(Before, Place.X + way * RunningSpeed * seconds), Place.Y);
        if (way != 0 && ground.HeightBelow(x, HalfWidth) > y + Stair)
            x = Place.X;
        if (way == 0 && IsOnGround)
            x += BackFromTheEdge(x, y, ground) * RunningSpeed * seconds;
        runs = x != Place.X;
        var below = ground.HeightBelow(x, HalfWidth);
        if (IsOnGround && below < y - Bump)
        {
            (IsOnGround, rises) = (false, 0);
        }
        else if (IsOnGround)
        {
            Climb(below - y);
            y = below;
        }
        if (!IsOnGround)
        {
            y += rises * seconds - Gravity * seconds * seconds / 2;
            rises -= Gravity * seconds;
            if (rises <= 0 && y <= below)
            {
                Climb(below - y);
                (y, rises, IsOnGround) = (below, 0, true);
            }
        }
        (Place, pose) = (new(x, y), null);
        if (way != 0)
            Look.Object.LocalScale = new(way, 1);
        return heard == Footfall.None && Strides(seconds) ? Footfall.Step : heard;
    }

    /// <summary>Nobody stands on air. -1 and 1 lead to firm ground, 0 is where she has it under both feet.</summary>
    private static int BackFromTheEdge(float x, float y, Terrain ground)
    {
        var firm = IsFirm(-HalfWidth) ? -1 : 1;
        return IsFirm(-firm * Toe) ? 0 : firm;

        bool IsFirm(float beside) => ground.HeightBelow(x + beside, 0) >= y;
    }

    /// <summary>A stone has come under her feet: she is lifted, and doesn't leap.</summary>
    private void Climb(float height) => climbs += height > Bump ? height : 0;

    internal void Squeal() => squeals = SquealSeconds;

    /// <summary>There, or where she would have landed.</summary>
    internal void Sit(Terrain ground)
    {
        Place = Place with { Y = ground.HeightBelow(Place.X, HalfWidth) };
        (IsOnGround, rises, runs) = (true, 0, false);
        pose = Sitting;
    }

    internal void Cheer()
    {
        (IsOnGround, Place) = (true, Place with { Y = 0 });
        pose = Cheering;
    }

    internal void Show(float seconds, Terrain ground)
    {
        squeals -= seconds;
        giggles = pose == Sitting ? giggles + seconds : 0;
        climbs = MathF.Max(0, climbs - ClimbSpeed * seconds);
        Object.LocalPosition = Place + new Vector2(0, GiggleHeight * MathF.Abs(MathF.Sin(giggles * 16)) - climbs);
        var below = ground.HeightBelow(Place.X, 0);
        Shadow.Object.LocalPosition = new(Place.X, below);
        Shadow.Opacity = MathF.Max(0.25f, 1 - MathF.Abs(Place.Y - below) / 200);
        Look.Picture = pose ?? (squeals > 0 ? Squealing : !IsOnGround ? Jumping : runs ? Steps[(int)(stride / StrideSeconds) % Steps.Count] : Standing);
    }

    /// <summary>True when a foot lands.</summary>
    private bool Strides(float seconds)
    {
        if (!IsOnGround || !runs)
            return false;
        var before = (int)(stride / StrideSeconds);
        stride += seconds;
        var now = (int)(stride / StrideSeconds);
        return now != before && now % 3 == 0;
    }
}
