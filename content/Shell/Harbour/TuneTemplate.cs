using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>What is heard over the cove. It takes as long to make as all that is seen there, so the title comes up without it.</summary>
public sealed class TuneTemplate : SceneDesign
{
    public override string Name => "Shell/Tune";

    protected override void Build() => Root("tune").Add(new PageMusic { Music = Use(Music.Title) });
}
