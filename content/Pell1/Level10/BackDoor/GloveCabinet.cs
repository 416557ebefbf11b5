using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The drawer below the gloves.</summary>
internal sealed class GloveCabinet() : CloseUp(PensionLight.BackDoor)
{
    private static readonly GloveCabinet View = new();

    public static Painting Ground { get; } = View.Background("glove-cabinet");
    public static Painting Tooth { get; } = View.Part("glove-cabinet-tooth", SKRectI.Create(659, 354, 230, 210));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, PensionLight.Wood.Of(new(206, 142, 74)), new(60, 92, 76));
            p.Put(Kit.Gloves.Rubber(new(232, 176, 80)), 330, 600, 300, Footing.Lying);
        });
        s.Apart("glove-cabinet-tooth", p => p.Put(PensionThings.Tooth with { Turn = 12 }, 780, 520, 160, Footing.Lying));
    }
}
