using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The velvet under the notebook, nearer. The star lock lies on it.</summary>
internal sealed class NotebookLockPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.VelvetGround(Whole, Velvet));
    }
}
