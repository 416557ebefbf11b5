using System.Numerics;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Game.Interface;

/// <summary>
/// Says what its object is while the pointer rests on it, until the player clicks. It looks for a place where it covers no button.
/// </summary>
public sealed class Tip : Component, IHoverHandler
{
    private const float Rest = 0.2f, Away = 14;

    private Routine? routine;
    private SceneObject? page;
    private bool isUnderPointer;

    /// <summary>Key of the words.</summary>
    public string Text { get; set; } = "";

    /// <summary>It stands to the right of its object, or where the window ends to the left: under and over it are its neighbours.</summary>
    public bool IsBeside { get; set; }

    /// <summary>It stands over its object, where what belongs to that lies under it.</summary>
    public bool IsOver { get; set; }

    /// <summary>The row in which its object stands, where it may stand at the end of that.</summary>
    public SceneObject? Row { get; set; }

    /// <summary>Fill the places in the words.</summary>
    public List<int> Numbers { get; set; } = [];

    private Tip? Outer => Object.Parent?.GetAbove<Tip>();

    /// <summary>Speaks up by itself, for so many seconds.</summary>
    public void Say(float seconds)
    {
        Speak();
        After(seconds, Hide);
    }

    /// <summary>Of several around the pointer only the innermost speaks. It hears of the pointer first.</summary>
    public void PointerEntered(PointerEvent pointer)
    {
        isUnderPointer = true;
        if (Object.AllBelow<Tip>().Any(tip => tip != this && tip.isUnderPointer))
            return;
        Outer?.Hide();
        Speak(onceItMoves: !Host.Pointer.HasMoved);
    }

    public void PointerLeft(PointerEvent pointer)
    {
        isUnderPointer = false;
        Hide();
        if (Outer is { isUnderPointer: true } outer)
            outer.Speak();
    }

    public void Hide()
    {
        Cancel(Hide);
        routine?.Stop();
        page?.Destroy();
        page = null;
    }

    /// <param name="onceItMoves">A new page has come under a pointer that rests: nobody has asked.</param>
    private void Speak(bool onceItMoves = false)
    {
        Hide();
        routine = Run(Show(onceItMoves));
    }

    private readonly record struct Area(Vector2 Min, Vector2 Max)
    {
        public bool Meets(Area other) => Min.X < other.Max.X && other.Min.X < Max.X && Min.Y < other.Max.Y && other.Min.Y < Max.Y;
    }

    private Area AreaOf(SceneObject item)
    {
        var (camera, box, middle) = (Camera.Showing(item)!, item.AddBox(), Host.Screen.Size / 2);
        return new(camera.WorldToScreen(item.LocalToWorld(box.Min)) - middle, camera.WorldToScreen(item.LocalToWorld(box.Max)) - middle);
    }

    /// <summary>Where it could stand, the best place first.</summary>
    private IEnumerable<Vector2> Places(Area own, Vector2 half)
    {
        var centre = (own.Min + own.Max) / 2;
        var (right, left, under, over) = (Right(own), Left(own), centre with { Y = own.Min.Y - Away - half.Y }, centre with { Y = own.Max.Y + Away + half.Y });
        var row = Row?.Children.Where(item => item.IsShown).Select(AreaOf).ToList() ?? [];
        return [.. IsBeside ? [right, left] : IsOver ? [over, under, right, left] : new[] { under, over, right, left }, .. row.Select(Left), .. row.Select(Right)];

        Vector2 Right(Area area) => centre with { X = area.Max.X + Away + half.X };
        Vector2 Left(Area area) => centre with { X = area.Min.X - Away - half.X };
    }

    private IEnumerator<Wait> Show(bool onceItMoves)
    {
        if (onceItMoves)
            yield return Wait.Until(() => Host.Pointer.HasMoved);
        var below = Host.Scenes.Active;
        yield return Wait.RealSeconds(Rest);
        if (Host.Scenes.Active != below)
            yield break;        // another page lies over it by now
        page = Object.Scene!.AddRoot("tip").LyingOver(Over.Question);
        page.Add<FixedSides>();
        var bubble = page.Bubble(LocalizationManager.Localize(Text, [.. Numbers]));
        var (half, own) = (bubble.Object.Box!.Size / 2, AreaOf(Object));
        var buttons = Object.Scene.Roots.SelectMany(root => root.AllBelow<PushButton>()).Where(button => Camera.Showing(button.Object) is not null).Select(button => AreaOf(button.Object)).ToList();
        var words = Object.Scene.Roots.SelectMany(root => root.AllBelow<Label>()).Where(label => label.Text is not "" && Camera.Showing(label.Object) is not null).Select(label => AreaOf(label.Object)).ToList();
        bubble.Object.LocalPosition = Places(own, half).Select(bubble.InWindow).MinBy(place =>
        {
            var area = new Area(place - half, place + half);
            return (buttons.Count(area.Meets) + (area.Meets(own) ? buttons.Count : 0), words.Count(area.Meets));
        });
        var group = bubble.Object.Add<Group>();
        group.Opacity = 0;
        group.FadeTo(1, Pace.Hover).InRealTime();
        yield return Wait.Until(() => Host.Pointer.WentDown || Host.Scenes.Active != below);
        page?.Destroy();
        page = null;
    }
}
