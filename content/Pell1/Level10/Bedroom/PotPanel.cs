using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void PourCoffee(Thing cup, ZoomShot table)
    {
        var poured = InnerPanel(0, Pot, PotPanel.Ground);
        var pour = StepsIn(2, poured);
        var beside = poured.Part(PotPanel.Cup).Hidden();
        pour.Drop(RedCup, PotPanel.PlaceForCup).Says(Line(4)).Sounds(HouseSounds.WaterDrop).Plays(1, clip => clip.Appear(beside))
            .Shows(cup, table).Completed.Calls(script.BG1_MakeDrinkCoffe);
        NotTogether(CoffeeTin, RedCup, Line(0));
    }
}

/// <summary>The pot from near. Beside it stands nothing yet.</summary>
internal sealed class PotPanel : ItemPanel
{
    private static readonly PotPanel View = new();
    public static Painting Ground { get; } = View.Background("pot-panel");
    public static Painting Cup { get; } = View.Part("pot-panel-cup");

    public static readonly SKRectI PlaceForCup = SKRectI.Create(760, 430, 400, 330);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(PensionThings.Pot, 420, 760, 560);
            p.Line(Paths.Oval(new SKRect(810, 690, 1090, 752)), new(226, 176, 90, 150), 7);
        });
        s.Apart("pot-panel-cup", p => p.Put(PensionThings.FullCup, 960, 744, 260));
    }
}
