using BrindleCove.Content.Kit;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Brings the words of all pages around the levels, which lie beside it, and the page that leads into a level.</summary>
public sealed class ShellTemplate : SceneDesign
{
    public override string Name => LocalizationManager.ShellWords;

    public override IReadOnlyList<string> Companions => [LoadingPage.Template];

    protected override void Build() => Root("shell");
}
