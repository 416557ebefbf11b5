/*
 * Lets the player pour coffee into the red cup in a panel with the pot. PourCoffee is called by
 * AtSmallTable, hides both cups and the stream, and waits for RedCup to be dropped. A clip then
 * lifts and tilts the pot, and afterwards the cup and the close-up of the small table are shown.
 * PotPanel paints each moving piece apart so that the clip can handle it alone.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void PourCoffee(Thing cup, ZoomShot table)
    {
        var poured = InnerPanel(0, Pot, PotPanel.Ground);
        var pour = StepsIn(2, poured);
        var (empty, full) = (poured.Part(PotPanel.EmptyCup).Hidden(), poured.Part(PotPanel.FullCup).Hidden());
        var stream = poured.Part(PotPanel.Stream).Hidden();
        var pot = poured.Part(PotPanel.Pot);
        var (right, up) = PotPanel.OverTheCup;
        // The steps lean on each other: the pot is lifted by 1 and fully tilted at 1.3, when the
        // stream starts. The full cup comes in over the empty one from 1.6 to 2.5, and the stream
        // is gone at 2.6, just as the pot begins to turn back.
        pour.Drop(RedCup, PotPanel.PlaceForCup).Says(Line(4)).Sounds(HouseSounds.GlassClink)
            .Plays(3.6f, clip => clip.Appear(empty, 0, 0.2f).Shift(pot, right, up, 0.3f, 1, Ease.InOutSine)
                .Turn(pot, -PotPanel.Tilt, 0.8f, 1.3f, Ease.InOutSine).At(1.3f, Sound(HouseSounds.WaterDrop).Play)
                .Appear(stream, 1.3f, 1.4f).Appear(full, 1.6f, 2.5f).Vanish(stream, 2.5f, 2.6f)
                .Turn(pot, 0, 2.6f, 3, Ease.InOutSine).Shift(pot, 0, 0, 2.8f, 3.4f, Ease.InOutSine))
            .Shows(cup, table).Completed.Calls(script.BG1_MakeDrinkCoffe);
        NotTogether(CoffeeTin, RedCup, "Pell_L10_DryCoffee");
    }
}

/// <summary>The pot from near. Beside it stands nothing yet.</summary>
internal sealed class PotPanel : BreakfastPanel
{
    private static readonly PotPanel View = new();
    public static Painting Ground { get; } = View.Background("pot-panel");
    public static Painting EmptyCup { get; } = View.Part("pot-panel-empty-cup");
    public static Painting FullCup { get; } = View.Part("pot-panel-cup");
    public static Painting Stream { get; } = View.Part("pot-panel-stream");
    public static Painting Pot { get; } = View.Part("pot-panel-pot");

    /// <summary>
    /// Reaches from 760 to 1160, so its middle is 960, where both cups are painted.
    /// </summary>
    public static readonly SKRectI PlaceForCup = SKRectI.Create(760, 430, 400, 330);

    /// <summary>So far it is lifted, and so many degrees it leans when it pours.</summary>
    public static readonly (float Right, float Up) OverTheCup = (250, 170);
    public const float Tilt = 46;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Line(Paths.Oval(new SKRect(820, 700, 1080, 756)), new(226, 176, 90, 150), 7);
        });
        // Both cups have the same place and size, so the full one covers the empty one without a
        // jump.
        s.Apart("pot-panel-empty-cup", p => p.Put(PensionThings.RedCup, 960, 748, 230));
        s.Apart("pot-panel-cup", p => p.Put(PensionThings.FullCup, 960, 748, 230));
        // Drawn in fixed picture coordinates for the lifted, leaning pot. A change to OverTheCup
        // or Tilt needs a new path here, or the coffee no longer meets the spout.
        s.Apart("pot-panel-stream", p => Pours(p, "M892 438C930 440 950 476 950 566"));
        s.Apart("pot-panel-pot", p => p.Put(PensionThings.Pot with { Flip = true }, 380, 748, 430));
    }

    /// <summary>Coffee on its way.</summary>
    private static void Pours(Painter p, string way)
    {
        using var path = Paths.Parse(way);
        p.Line(path, new(64, 32, 24), 20);
        p.Line(path, new(124, 68, 44), 11);
        using (p.At(-3, 0))
            p.Line(path, new(206, 150, 110), 3);
    }
}
