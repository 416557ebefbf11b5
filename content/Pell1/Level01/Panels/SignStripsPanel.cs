using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The velvet under the brass box, nearer. Its works lie on it.</summary>
internal sealed class SignStripsPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.VelvetGround(Whole, Velvet));
    }
}
