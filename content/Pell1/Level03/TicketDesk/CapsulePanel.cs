using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The post capsule, open, with room for one slip of paper.</summary>
internal sealed class CapsulePanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.Apart("capsule-panel-open", p => p.Put(QuayPapers.OpenCapsule with { Turn = -8 }, 630, 560, 260, Footing.Lying));
        s.Apart("capsule-panel-shut", p => p.Put(QuayPapers.Capsule with { Turn = -8 }, 630, 570, 290, Footing.Lying));
    }
}
