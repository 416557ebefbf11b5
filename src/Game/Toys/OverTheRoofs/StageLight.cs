using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>The lamp of the cardboard theatre: blue glass for the night, yellow for the day. By day the moon hangs above the stage, out of sight.</summary>
public sealed class StageLight : Component
{
    private static readonly Colour nightGlass = new(0.04f, 0.05f, 0.24f, 0.56f), dayGlass = new(1, 0.76f, 0.34f, 0.12f);

    /// <summary>Lies over the landscape.</summary>
    public Image? Glass;

    public Image? Stars;

    public SceneObject? Moon;

    /// <summary>How far the moon is pulled up.</summary>
    public float MoonWay;

    public float Seconds = 1;

    public void Show(bool isNight)
    {
        Glass!.ColourTo(isNight ? nightGlass : dayGlass, Seconds);
        Stars!.FadeTo(isNight ? 1 : 0, Seconds);
        Moon!.MoveLocalTo(Moon!.LocalPosition + new Vector2(0, isNight ? -MoonWay : MoonWay), Seconds).With(Ease.InOutSine);
    }

    protected override void Created() => Glass!.Colour = nightGlass;
}
