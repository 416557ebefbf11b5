using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A thing of a close-up as its room shows it: it comes and goes with the thing itself.</summary>
public sealed class SeenFromAfar : Component
{
    public SceneObject? Near, Picture;

    /// <summary>Holds the thing. Whether it is open doesn't matter.</summary>
    public SceneObject? CloseUp;

    protected override void Enabled() => Follow();

    protected override void Frame() => Follow();

    private void Follow()
    {
        var item = Near!;
        while (item != CloseUp && item.SelfShown)
            item = item.Parent!;
        Picture!.SelfShown = item == CloseUp && Near!.Get<Drawable>() is not { Opacity: 0 };
        Picture.LocalAngle = Near!.LocalAngle;
    }
}
