using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_11;

/// <summary>
/// A lens over a dark picture: what lies below it is bright, and nearer. It follows the pointer, and leads on who rests. The cut-scene around it
/// waits until everything was seen.
/// </summary>
public sealed class PhotoLens : LevelComponent
{
    private const float Nearness = 1.3f, Quickness = 8, SecondsToSee = 0.35f, SecondsToRest = 4;

    private readonly HashSet<PhotoSight> seen = [];
    private Vector2 pointer, goal;
    private float rested, watched;
    private bool isLooking, isAllTold;

    /// <summary>The round opening, the bright picture in it, and the rim around it.</summary>
    public SceneObject Glass = null!, Bright = null!, Rim = null!;

    public Animator CutScene = null!;

    /// <summary>Said when the player has the lens in his hand, and once everything was seen.</summary>
    public string FirstWords = "", LastWords = "";

    /// <summary>One more part of the picture has told what it is.</summary>
    public SceneEvent Seen = new();

    private List<PhotoSight> Sights => [.. Object.AllBelow<PhotoSight>()];

    private bool IsRead => Hub.AlphaTextManager is not { IsBeingRead: true };

    public void Look()
    {
        (isLooking, CutScene.Speed, pointer) = (true, 0, Host.Pointer.Position);
        Hub.ShowAlphaText(FirstWords);
    }

    protected override void Enabled() => Put(goal = Glass.LocalPosition);

    protected override void Disabled()
    {
        (isLooking, isAllTold, rested, watched, CutScene.Speed) = (false, false, 0, 0, 1);
        seen.Clear();
    }

    protected override void Frame()
    {
        if (!isLooking)
            return;
        Follow();
        if (!IsRead)
            return;
        if (isAllTold)
            (isLooking, CutScene.Speed) = (false, 1);
        else if (seen.Count == Sights.Count)
            TellTheRest();
        else
            See();
    }

    private void Follow()
    {
        rested = Host.Pointer.Position != pointer ? 0 : IsRead ? rested + Clock.Delta : rested;
        pointer = Host.Pointer.Position;
        if (rested < SecondsToRest)
            goal = Camera.Showing(Object) is { } camera && Host.Pointer.IsInWindow ? Object.WorldToLocal(camera.ScreenToWorld(pointer)) : goal;
        else if (IsRead && Sights.Find(sight => !seen.Contains(sight)) is { } next)
            goal = Object.WorldToLocal(next.Object.Middle);
        Put(Vector2.Lerp(Glass.LocalPosition, goal, 1 - MathF.Exp(-Quickness * Clock.Delta)));
    }

    private void See()
    {
        var under = Sights.Find(sight => !seen.Contains(sight) && sight.Object.Box!.Contains(Glass.Middle));
        watched = under is null ? 0 : watched + Clock.Delta;
        if (under is null || watched < SecondsToSee)
            return;
        watched = 0;
        seen.Add(under);
        Hub.ShowAlphaText(under.Words);
        Seen.Raise();
    }

    private void TellTheRest()
    {
        isAllTold = true;
        Hub.ShowAlphaText(LastWords);
    }

    private void Put(Vector2 place)
    {
        Glass.LocalPosition = Rim.LocalPosition = place;
        (Bright.LocalPosition, Bright.LocalScale) = (-Nearness * place, new(Nearness));
    }
}

/// <summary>A part of the picture that says something to who looks at it.</summary>
public sealed class PhotoSight : Component
{
    public string Words = "";
}
