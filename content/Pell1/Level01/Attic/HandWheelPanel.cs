using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The hand wheel on velvet. It needs a rod and its nut to be a crank.</summary>
internal sealed class HandWheelPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        Lay("hand-wheel-panel-rod", WheelAndRod.Rod);
        Lay("hand-wheel-panel-wheel", WheelAndRod.Wheel);
        Lay("hand-wheel-panel-nut", p => WheelAndRod.Nut(p, isTight: false));
        Lay("hand-wheel-panel-crank", p =>
        {
            WheelAndRod.Rod(p);
            WheelAndRod.Wheel(p);
            WheelAndRod.Nut(p, isTight: true);
        });

        void Lay(string name, Action<Painter> draw) => s.Apart(name, p => p.Put(WheelAndRod.Of(draw), 640, 740, 620, Footing.Lying));
    }
}
