using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The steel of the cabinet, behind its lock.</summary>
internal sealed class FlagLock() : CloseUp(QuayLight.Records)
{
    protected override void Arrange(Scenery s) => s.OnBack(p => p.Panel(Whole.Shrink(-30), Material.Steel.Of(new(112, 114, 138)), 16));
}
