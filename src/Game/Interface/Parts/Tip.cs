using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Game.Interface;

/// <summary>Says what its object is while the pointer rests on it.</summary>
public sealed class Tip : Component, IHoverHandler
{
    private const float Rest = 0.2f, Away = 14;

    private Routine? routine;
    private SceneObject? page;

    /// <summary>Key of the words.</summary>
    public string Text { get; set; } = "";

    /// <summary>It stands to the right of its object, or where the window ends to the left, not under it. What has no room under its object stands over it.</summary>
    public bool IsBeside { get; set; }

    /// <summary>It stands over its object, where what belongs to that lies under it.</summary>
    public bool IsOver { get; set; }

    /// <summary>Fill the places in the words.</summary>
    public List<int> Numbers { get; set; } = [];

    /// <summary>Speaks up by itself, for so many seconds.</summary>
    public void Say(float seconds)
    {
        Hide();
        routine = Run(Show());
        After(seconds, Hide);
    }

    public void PointerEntered(PointerEvent pointer)
    {
        Hide();
        routine = Run(Show());
    }

    public void PointerLeft(PointerEvent pointer) => Hide();

    public void Hide()
    {
        Cancel(Hide);
        routine?.Stop();
        page?.Destroy();
        page = null;
    }

    private IEnumerator<Wait> Show()
    {
        yield return Wait.RealSeconds(Rest);
        page = Object.Scene!.AddRoot("tip").LyingOver(Over.Question);
        page.Add<FixedSides>();
        var bubble = page.Bubble(LocalizationManager.Localize(Text, [.. Numbers]));
        var (camera, about) = (Camera.Showing(Object)!, Object.Box!);
        var (foot, centre) = (camera.WorldToScreen(Object.LocalToWorld(about.Min)) - Host.Screen.Size / 2, camera.WorldToScreen(about.Centre) - Host.Screen.Size / 2);
        var half = bubble.Object.Box!.Size / 2;
        var aside = centre.X - foot.X + Away + half.X;
        if (centre.X + aside + half.X > Host.Screen.Size.X / 2)
            aside = -aside;
        var under = centre.Y - foot.Y + Away + half.Y;
        if (IsOver || centre.Y - under - half.Y < -Host.Screen.Size.Y / 2)
            under = -under;
        bubble.MoveTo(IsBeside ? new(centre.X + aside, centre.Y) : new(centre.X, centre.Y - under));
        var group = bubble.Object.Add<Group>();
        group.Opacity = 0;
        group.FadeTo(1, Pace.Hover).InRealTime();
    }
}
