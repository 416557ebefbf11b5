using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void CrankInParts()
    {
        var panel = Container(8, HandWheel, Velvet.Ground);
        var steps = StepsIn(8, panel, inOrder: true);
        var crank = Empties(HandWheel, panel.Collectable(Crank, HandWheelPanel.Crank).Hidden());
        var wheel = panel.Part(HandWheelPanel.Wheel);
        var rod = panel.Part(HandWheelPanel.Rod).Hidden();
        var nut = panel.Part(HandWheelPanel.Nut).AlsoTouchedAt(HandWheelPanel.Rod.Area).Hidden();
        steps.Drop(SteelRod, HandWheelPanel.Wheel).Says("Pell_L1_Inter_36").Sounds(HouseSounds.MetalClang)
            .Plays(0.6f, clip => clip.Appear(rod).Appear(nut, 0.4f));
        steps.Click(nut).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Spin(nut, 360, 0, 0.8f).Appear(crank, 0.7f)).Hides(wheel, rod, nut);
    }
}

/// <summary>The hand wheel on velvet. It needs a rod and its nut to be a crank.</summary>
internal sealed class HandWheelPanel : ItemPanel
{
    private static readonly HandWheelPanel View = new();
    /// <summary>The hand wheel with its empty hub.</summary>
    public static Painting Wheel { get; } = View.Part("hand-wheel-panel-wheel");
    /// <summary>The steel rod in the hub.</summary>
    public static Painting Rod { get; } = View.Part("hand-wheel-panel-rod");
    /// <summary>The loose nut on the rod.</summary>
    public static Painting Nut { get; } = View.Part("hand-wheel-panel-nut");
    /// <summary>The finished crank.</summary>
    public static Painting Crank { get; } = View.Part("hand-wheel-panel-crank");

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

        void Lay(string name, Action<Painter> draw) =>
            s.Apart(name, p => p.Put(WheelAndRod.Of(draw), 640, 740, 620, Footing.Lying));
    }
}
