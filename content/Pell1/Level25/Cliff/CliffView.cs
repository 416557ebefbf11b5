using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A close-up of the spur. Behind it lies the place that it is about.</summary>
internal abstract class CliffView(float x, float y, float centimetre, float above, float far) : SmallSet(CliffClay.Morning, centimetre, above, far)
{
    /// <summary>Things that come and go have no halo: so nothing else may have much of one.</summary>
    protected override Finish Finish { get; } = new(CliffClay.Morning.Shadows, Contrast: 0.22f, Bloom: 0.08f, Corners: 0.35f, Grain: 1.6f);

    protected override void Behind(Painter p) => CliffRoom.Behind(p, x, y);
}
