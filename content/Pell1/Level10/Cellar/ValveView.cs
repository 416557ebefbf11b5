using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The wheel of the valve from near, before its pipe.</summary>
internal sealed class ValveView() : CloseUp(PensionLight.Cellar)
{
    private static readonly ValveView View = new();
    public static Painting Ground { get; } = View.Background("valve-view");

    public const int AxleY = 520;

    protected override void Arrange(Scenery s) => s.OnBack(p => PipeView.Pipe(p, AxleY));
}
