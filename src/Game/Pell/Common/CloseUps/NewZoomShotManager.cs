namespace Pell_Common;

/// <summary>Keeps zoom shots inside zoom shots: closing one returns to the one that it was opened from.</summary>
public sealed class NewZoomShotManager : ZoomShotManager
{
    private readonly Stack<ZoomShots> outer = new();

    protected override void Open(ZoomShots zoom, bool animate, bool isNested)
    {
        if (!zoom.CanClick)
            return;
        if (!isNested)
            outer.Clear();
        else if (OpenedZoomShot is { } open && open != zoom)
            outer.Push(open);
        base.Open(zoom, animate, isNested);
    }

    internal override Action PutAside()
    {
        var around = outer.Reverse().ToArray();
        var bringBack = base.PutAside();
        return () =>
        {
            bringBack();
            Array.ForEach(around, outer.Push);
        };
    }

    protected override void ForgetOuter() => outer.Clear();

    protected override void Close(bool animate)
    {
        if (OpenedZoomShot is { } inner && outer.TryPop(out var zoom))
            Return(inner, zoom);
        else
            base.Close(animate);
    }

    private void Return(ZoomShots inner, ZoomShots zoom)
    {
        PutAway();
        PutUp(zoom);
        CoverLevel();
        inner.OnZoomShotClosed.Raise();
        HasOpened(zoom, hasGrown: false);
    }
}
