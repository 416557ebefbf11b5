using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common;

/// <summary>A thing of a close-up as its room shows it: it comes and goes with the thing itself.</summary>
public sealed class SeenFromAfar : Component
{
    public SceneObject? Near, Picture;

    /// <summary>Holds the thing. Whether it is open doesn't matter.</summary>
    public SceneObject? CloseUp;

    /// <summary>Of a piece that moves about on its board: where it lay at first, and how much smaller it is here.</summary>
    public Vector2 Home;

    /// <inheritdoc cref="Home"/>
    public float Scale;

    /// <summary>If it is one that changes its looks.</summary>
    public CycleCell? Cell;

    protected override void Enabled() => Follow();

    protected override void Frame() => Follow();

    private void Follow()
    {
        var item = Near!;
        while (item != CloseUp && item.SelfShown)
            item = item.Parent!;
        Picture!.SelfShown = item == CloseUp;
        Picture.LocalAngle = Near!.LocalAngle;
        if (Scale != 0)
            Picture.LocalPosition = (Near.LocalPosition - Home) * Scale;
        if (Cell?.Looks[Cell.At] is not Image look)
            return;
        Picture.Require<Image>().Picture = look.Picture;
        Picture.Box!.Size = look.Object.Box!.Size * Scale;
    }
}
