using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The notebook, shut, with the line lock on its cover.</summary>
internal sealed class NotebookPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.Notebook, 630, 770, 680, Footing.Lying);
        });
        s.Apart("notebook-panel-page", p => p.Plate(Paths.Rect(250, 100, 760, 660), Material.Parchment));
    }
}
