using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>He is polite, but he doesn't get up for nothing.</summary>
    private void Rat()
    {
        var panel = Container(5, Cheese, BarPanels.Ground);
        var cut = StepsIn(25, panel);
        var rest = panel.Part(BarPanels.PanelCutCheese).Hidden();
        var whole = panel.Part(BarPanels.PanelCheese);
        var slice = Empties(Cheese, panel.Collectable(CheeseSlice, BarPanels.PanelSlice).Hidden());
        cut.Drop(CheeseKnife, BarPanels.PanelCheese).Says(Line(48)).Sounds(GardenSounds.Snip)
            .Plays(0.7f, clip => clip.Vanish(whole, 0.2f).Appear(rest, 0.2f)).Shows(slice).Completed.Says("Pell_L8_KnifeStays");
        NotTogether(Cheese, CheeseKnife, Line(48));

        var prints = waterfall.Part(WaterfallRoom.LeavesOnSlate).Hidden();
        var slate = ZoomShot(29, waterfall.Area("slate", 1120, 692, 178, 76).Hidden(), ClaySlate.Ground);
        slate.Greets(Line(53)).Opened.Calls(script.IsclueViewedInColor);
        var rat = waterfall.Part(WaterfallRoom.RatFar);
        rat.Object.Box!.MovePivot(new(0.5f, 0));
        StepsOn(26, rat).Drop(CheeseSlice).Says(Line(46)).Refuses("Pell_L8_WholeCheese", Cheese).Sounds(GardenSounds.RatThanks)
            .Hides(rat).Shows(slate, prints)
            .Plays(2.4f, clip => clip.Turn(rat, 26, 0.3f, 0.8f, Ease.InOutSine)
                .Turn(rat, 0, 1, 1.4f, Ease.InOutSine)
                .Shift(rat, 70, 30, 1.4f, 1.7f, Ease.OutQuad)
                .Shift(rat, 330, -60, 1.7f, 2.4f, Ease.InQuad).Vanish(rat, 2.1f)
                .Appear(prints, 1.4f, 1.8f))
            .Completed.Says("Pell_L8_RatBows");
    }
}

/// <summary>Four leaves pressed into clay, a little of their colour still in them.</summary>
internal sealed class ClaySlate() : CloseUp(GardenLight.Waterfall)
{
    private static readonly ClaySlate View = new();
    public static Painting Ground { get; } = View.Background("clay-slate-close-up");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Flags(Whole, new(630, -400), new(92, 120, 128));
        p.Form("M90 120L1160 90L1190 740L70 780Z", Slate.Of(new(116, 140, 148)), 14, 24);
        p.Form("M150 180L1100 160L1120 680L140 710Z", new(new(208, 176, 144), Grain.Plaster), 10, 4);
        for (var i = 0; i < 4; i++)
        {
            using var print = WaterfallThings.Outline(i, 278 + i * 236, 420, 240);
            p.Fill(print, WaterfallThings.Leaves[i].Colour.Mix(new(190, 156, 126), i == 2 ? 0.1f : 0.3f));
            p.Sink(print, 8);
            p.Line(278 + i * 236, 340, 278 + i * 236, 510, new SKColor(120, 88, 74).Fade(0.6f), 5);
        }
        // He left his paw marks, very neatly.
        for (var i = 0; i < 5; i++)
            foreach (var toe in new[] { -12f, 0, 12 })
                p.Fill(Paths.Circle(330 + i * 150 + toe, 620 + i % 2 * 24 - MathF.Abs(toe) * 0.4f, 7), new SKColor(150, 116, 92));
    });
}
