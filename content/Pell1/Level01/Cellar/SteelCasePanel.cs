/*
 * Sets up the steel case, whose saw is won through the lamp puzzle on its lid, and paints the case
 * open and shut. SteelCaseWithSaw ties the pictures to the scene: the button over the lid leads to
 * the puzzle, Solved goes on to the script, and an automatic step uncovers the saw. SteelCasePanel
 * paints all three pictures in one Arrange, where the names given to Apart must match those asked
 * for with Part.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void SteelCaseWithSaw()
    {
        var box = Container(13, SteelCase, SteelCasePanel.Ground);
        var steps = StepsIn(19, box);
        // The saw stays hidden until the step's clip shows it, since the lid still lies over the
        // hollow.
        var saw = Empties(SteelCase, box.Collectable(Hacksaw, SteelCasePanel.Hacksaw).Hidden());
        var lid = box.Part(SteelCasePanel.Lid);
        lampsButton = box.Over(SteelCasePanel.Lid).Refuses("Pell_L1_LampsOnTheLid");
        var lamps = Puzzle(3, lampsButton, SteelCasePanel.Ground, new LampCase())
            .Tips("Pell_L1_Hint_Lamps", "Pell_L1_Hint_Lamps_2", PuzzleTips.OneSwitch, PuzzleTips.FourSwitches);
        lamps.Says(lamps.Manager.OnPuzzleOpened, "Pell_L1_AllLamps");
        lamps.Manager.HintUniqueID = 115;
        lamps.Solved.Calls(script.BG3PuzzleHasCompleted);
        steps.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(0.8f, clip => clip.Show(saw).Vanish(lid))
            .Hides(lampsButton);
    }
}

/// <summary>The steel case, open: grey felt with a hollow for a saw.</summary>
internal sealed class SteelCasePanel : OnTheBench
{
    private const float Foot = 790, Scale = 4.2f;

    /// <summary>
    /// This has to stand above the pictures: static fields are set in the order of the text, and
    /// the pictures call View.
    /// </summary>
    private static readonly SteelCasePanel View = new();
    public static Painting Ground { get; } = View.Background("steel-case-panel");
    public static Painting Hacksaw { get; } = View.Part("steel-case-panel-hacksaw");
    /// <summary>Its lid with the place for the lamps.</summary>
    public static Painting Lid { get; } = View.Part("steel-case-panel-lid");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Containers.SteelCase(q =>
            {
                var inside = new SKRect(-104, -138, 104, -12);
                q.Shape(inside, Material.Linen.Of(new(54, 124, 128)), 6);
                q.Hollow(inside, 12, 6);
                q.Sink(inside, 2.4f, 6);
            }), 630, Foot, 176 * Scale, Footing.Lying);
        });
        s.Apart("steel-case-panel-hacksaw", p => p.Put(Items.Hacksaw with { Turn = -5 }, 630, 560, 220, Footing.Hanging));
        // Foot and size, 176 * 4.2 = 739.2, are those of the open case on the ground, so the lid
        // covers it without a shift.
        s.Apart("steel-case-panel-lid", p => p.Put(Items.SteelCase, 630, Foot, 176 * Scale, Footing.Lying));
    }
}
