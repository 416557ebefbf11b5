using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The lock of the cabinet, very near.</summary>
internal sealed class AirLock() : CloseUp(DesertLight.Noon)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, DesertThings.Enamel(new(206, 62, 50)));
        p.Form(Paths.Rect(40, 30, 1180, 800), DesertThings.Enamel(new(214, 74, 60)), 30);
    });
}
