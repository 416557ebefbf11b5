/*
 * Puts the harbour template in a scene with a camera, so it can be seen alone.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Shell;

public sealed class HarbourTry : SceneDesign
{
    public override string Name => "Shell/HarbourTry";

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        Instance(new HarbourTemplate());
    }
}
