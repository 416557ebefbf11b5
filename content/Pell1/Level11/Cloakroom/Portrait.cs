using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The founder, painted at seven in the morning.</summary>
internal sealed class Portrait() : CloseUp(MuseumLight.Cloakroom)
{
    private static readonly Portrait View = new();
    public static Painting Ground { get; } = View.Background("portrait");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, MuseumLight.Plum);
            Founder.Portrait(p, new SKRect(300, -14, 960, 874), 46);
        });
    }
}
