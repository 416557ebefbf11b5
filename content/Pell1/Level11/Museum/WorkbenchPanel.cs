using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Things of the bar on the museum's workbench, with a mat of felt for what is fine.</summary>
internal abstract class WorkbenchPanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Planks(Whole, Material.Oak.Of(new(152, 104, 84)), 172, length: 4000);
        p.Runner(new(-20, 56, 1280, 804), new(58, 70, 98), new(202, 160, 104));
        p.Lay(Finds.Paintbrush, 1180, 260, 210, 16);
        p.Lay(Finds.Gear, 90, 826, 118, 10);
    }
}
