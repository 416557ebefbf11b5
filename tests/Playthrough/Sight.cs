using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Playthrough;

/// <summary>What a player sees that he can touch.</summary>
public static class Sight
{
    /// <summary>What answers at a place on the screen; none where something covers it.</summary>
    public static SceneObject? ThingAt(this GameHost host, Vector2 screen)
    {
        if (host.Pointer.ElementsAt(screen) is not [var top, ..])
            return null;
        for (var item = top.Object; item is not null; item = item.Parent)
        {
            if (item.Get<IClickHandler>() is not null || item.Get<IDragHandler>() is not null)
                return item.Get<Control>() is { Answers: false } ? null : item;
        }
        return null;
    }

    public static bool CanPress(this GameHost host, PushButton? button) =>
        button is { IsOnAndShown: true, Answers: true } && Camera.Showing(button.Object) is { } camera
        && host.ThingAt(camera.WorldToScreen(button.Object.Box!.Centre)) == button.Object;

    public static IEnumerable<T> InScenes<T>(this GameHost host) where T : class =>
        host.Scenes.All.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<T>());

    /// <summary>The button with which a page goes on.</summary>
    public static PushButton? MainButton(this GameHost host) =>
        host.InScenes<PushButton>().FirstOrDefault(button => button.IsMain && host.CanPress(button));
}
