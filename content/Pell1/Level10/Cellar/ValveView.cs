/*
 * Paints the pipe of the valve close up by handing the work to PipeView, after turning the axle's
 * pixel height into centimetres counted from the middle of the picture.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The wheel of the valve from near, before its pipe.</summary>
internal sealed class ValveView() : SmallSet(PensionLight.Cellar, PipeView.Centimetre, above: 4, far: 170)
{
    private static readonly ValveView View = new();
    /// <summary>
    /// Needs View, so it stands below it: static initialisers run from top to bottom.
    /// </summary>
    public static Painting Ground { get; } = View.Background("valve-view");

    public const int AxleY = 520;

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Brick.Of(new(70, 44, 46)));

    protected override void Build(Set set) => PipeView.Pipe(set, (AxleY - Height / 2) / PipeView.Centimetre);
}
