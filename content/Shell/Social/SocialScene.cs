using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>A leaf of the book about other players: one window, whose tabs lead from page to page.</summary>
public abstract class SocialScene<T> : PageScene<T> where T : Component, IPage, new()
{
    public override IReadOnlyList<string> Companions => [PellWorldFlags.Template];

    protected sealed override void Build(SceneObject page, T script)
    {
        var rows = Window(page, 1640, 930, "Neighbours").Field!.Column(18, new(40, 60, 40, 28));
        rows.SectionTabs(T.Scene).Sized(600, 68);
        Fill(rows, script);
    }

    /// <summary>Puts into the column what lies below the tabs.</summary>
    protected abstract void Fill(SceneObject rows, T script);
}
