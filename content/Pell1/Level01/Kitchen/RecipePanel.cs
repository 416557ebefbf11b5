/*
 * Sets up the recipe as an inner panel that starts rolled and unfolds at a click, and paints both
 * states. RecipeSheet lays the two pictures of RecipePanel over each other, with the open sheet
 * hidden, and one animation swaps them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void RecipeSheet()
    {
        var panel = InnerPanel(6, Recipe, KitchenTable.Ground);
        var sheet = panel.Part(RecipePanel.Sheet).Hidden();
        // The words hang on the sheet itself, so they are hidden and appear with it. Their width
        // of 450 stays inside the painted frame, which is 528 wide.
        Letter(sheet, "Pell_L1_Recipe", by: TextStyles.OldHand, width: 450);
        recipeRoll = panel.Part(RecipePanel.Folded).Refuses("Pell_L1_RolledUp").Sounds(HouseSounds.Paper);
        var unfold = panel.Object.Add<Animator>();
        // Roll and sheet fade across each other; the roll is hidden outright at 0.6, when the clip
        // ends.
        unfold.Clip("unfold", 0.6f).Vanish(recipeRoll).Appear(sheet).Hide(recipeRoll, at: 0.6f);
        // One click does both: it plays the clip and tells the script that the recipe has been
        // seen.
        recipeRoll.Clicked.Calls(unfold.Play, "unfold").Calls(script.BG1InnerFileHasViewd);
    }
}

/// <summary>The recipe. The game writes its words on the open sheet.</summary>
internal sealed class RecipePanel : OnTheTable
{
    /// <summary>
    /// Must stand above Sheet and Folded: static fields are set in the order of the text, and both
    /// ask View for their part.
    /// </summary>
    private static readonly RecipePanel View = new();
    /// <summary>The open sheet.</summary>
    public static Painting Sheet { get; } = View.Part("recipe-panel-sheet");
    /// <summary>The recipe, still rolled.</summary>
    public static Painting Folded { get; } = View.Part("recipe-panel-folded");

    /// <summary>
    /// The names given to Apart here are those asked for by View.Part above; change them in pairs.
    /// </summary>
    protected override void Arrange(Scenery s)
    {
        s.Apart("recipe-panel-sheet", p =>
        {
            using (var sheet = Paths.Parse("M330 70C420 60 520 82 630 72C740 62 850 80 932 70C944 190 926 300 936 430"
                + "C944 560 928 690 938 796C830 806 740 788 630 798C520 806 420 788 322 800C334 680 316 560 324 430"
                + "C332 300 316 190 330 70Z"))
            {
                p.Form(sheet, Material.Parchment, 5, 22);
                p.Hollow(sheet, 60, 0.3f);
            }
            // Two soft bends across the sheet, bowed by 8 down and then 8 up.
            foreach (var y in new[] { 250f, 610 })        // it was rolled
                using (var bend = Paths.Parse($"M330 {y}C500 {y + 8} 760 {y - 8} 930 {y}"))
                    p.SoftLine(bend, new SKColor(120, 84, 56).Fade(0.26f), 20, 9);
            using (var frame = Paths.Box(new SKRect(366, 108, 894, 760), 18))
                p.Line(frame, new SKColor(134, 70, 56).Fade(0.7f), 4);
            p.Put(Items.Hawthorn with { Turn = 24 }, 826, 262, 150, Footing.Free);
            p.Engrave("game-icons:teapot-leaves", 630, 168, 90, new(134, 70, 56), depth: 0);
        });
        s.Apart("recipe-panel-folded", p => p.Put(Items.Recipe with { Turn = -14 }, 630, 560, 250, Footing.Lying));
    }
}
