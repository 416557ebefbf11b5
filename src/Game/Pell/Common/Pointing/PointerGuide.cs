using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>Shows by the pointer what a click would do, and by a soft light on what. Nobody writes that into a scene: it follows from what is there.</summary>
public sealed class PointerGuide : LevelComponent
{
    /// <summary>What only has something to say and covers more of the screen than this is the room itself, or the dark in it.</summary>
    private const float LargestThing = 0.3f;

    /// <summary>What takes clicks on so much of the screen, such as the night over an opening text, needs no light to be found.</summary>
    private const float WholeView = 0.6f;

    private readonly List<Sheen> lights = [];
    private Invitation invitation = null!;
    private SceneObject? lit;

    protected override void Started() => invitation = new(Hub);

    protected override void Disabled() => Show(PointerLook.Arrow, null);

    protected override void LateFrame()
    {
        var pointer = Host.Pointer;
        if (!pointer.IsHeld)
            Look(pointer.Target);
        else if (pointer.Look == PointerLook.Hand)
            pointer.Look = PointerLook.Grip;
        Fade(Clock.RealDelta / Pace.Hover);
    }

    private void Look(SceneObject? thing)
    {
        if (thing is not null && thing.GetAbove<Feel>() is null && invitation.Of(thing) is { } look && !(look == PointerLook.Arrow && IsLarger(thing, LargestThing)))
            Show(look, IsLarger(thing, WholeView) ? null : thing);
        else
            Show(PointerLook.Arrow, null);
    }

    private void Show(PointerLook look, SceneObject? thing)
    {
        Host.Pointer.Look = look;
        if (lit == thing)
            return;
        lit = thing;
        if (thing is not null && thing.Get<Sheen>() is null)
            thing.Add<Sheen>().Opacity = 0;
        if (thing?.Get<Sheen>() is { } light && !lights.Contains(light))
            lights.Add(light);
    }

    private void Fade(float step)
    {
        for (var i = lights.Count - 1; i >= 0; i--)
        {
            var light = lights[i];
            if (light.Exists())
                light.Opacity = Motion.Towards(light.Opacity, light.Object == lit ? 1 : 0, step);
            if (!light.Exists() || light.Opacity == 0)
                lights.RemoveAt(i);
        }
    }

    private bool IsLarger(SceneObject thing, float share) =>
        thing.Box is { } box && Area(box.Size * thing.Scale * Screen.UnitsPerWorld) > share * Area(Host.Screen.Size);

    private static float Area(Vector2 size) => size.X * size.Y;
}
