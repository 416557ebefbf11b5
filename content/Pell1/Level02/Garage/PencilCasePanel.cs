/*
 * Lets the player unzip the pencil case and take a pencil and tweezers from it. PencilsAndTweezers
 * builds the panel with both items hidden, and a click on the zip shows them and removes the
 * picture of the shut case. PencilCasePanel paints the open case as the background, with the two
 * items and the shut case as separate parts, so opening only has to change which parts are seen.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void PencilsAndTweezers()
    {
        var panel = Container(6, PencilCase, PencilCasePanel.Ground);
        var steps = StepsIn(16, panel);
        // Made before the step, because its clip has to name them.
        var (pencil, tweezers) = (panel.Collectable(Pencil, PencilCasePanel.Pencil).Hidden(),
            panel.Collectable(Tweezers, PencilCasePanel.Tweezers).Hidden());
        var zip = panel.Part(PencilCasePanel.Shut);
        steps.Click(zip).Sounds(HouseSounds.Cloth)
            .Plays(0.6f, clip => clip.Show(pencil).Show(tweezers).Vanish(zip));
        // Both items report to the same script method, so it hears of either one, in whichever
        // order they are taken.
        pencil.Taken.Calls(script.TakenFromPencilCase);
        tweezers.Taken.Calls(script.TakenFromPencilCase);
    }
}

/// <summary>The pencil case, zipped and open.</summary>
internal sealed class PencilCasePanel : ItemPanel
{
    private static readonly PencilCasePanel View = new();
    public static Painting Ground { get; } = View.Background("pencil-case-panel");
    public static Painting Pencil { get; } = View.Part("pencil-case-panel-pencil");
    public static Painting Tweezers { get; } = View.Part("pencil-case-panel-tweezers");
    public static Painting Shut { get; } = View.Part("pencil-case-panel-shut");

    protected override void Table(Painter p) => Tables.Workbench(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using var leather = Paths.Box(new SKRect(130, 200, 1130, 670), 130);
            p.Form(leather, SurgeryMaterials.PinkLeather, 9, 18);
            using var inside = Paths.Box(new SKRect(190, 280, 1070, 590), 110);
            p.Shape(inside, new Material(new(92, 158, 142), Grain.Cloth));
            p.Hollow(inside, 50);
            // Thirty teeth in each row, from x = 250 to 1004, 13 wide with gaps of 13. The two
            // rows follow the upper and lower edge of the opening at 280 and 590.
            for (var x = 250; x < 1020; x += 26)
                foreach (var y in new[] { 274f, 590 })
                    p.Fill(SKRect.Create(x, y, 13, 16), Material.Brass.Color, 3);
        });
        s.Apart("pencil-case-panel-pencil", p => p.Put(Items.Pencil with { Turn = -4 }, 620, 400, 72, Footing.Lying));
        s.Apart("pencil-case-panel-tweezers", p => p.Put(Items.Tweezers with { Turn = 5 }, 630, 560, 120, Footing.Lying));
        // The whole case as one picture, laid over the open one until the zip is clicked.
        s.Apart("pencil-case-panel-shut", p => p.Put(Items.PencilCase, 630, 690, 450, Footing.Lying));
    }
}
