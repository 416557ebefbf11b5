/*
 * Gives the player the code of the toolbox. RubbedNotepad builds the panel behind the notepad and
 * one step in which the pencil changes the blank page for the rubbed one, while NotepadPanel
 * paints the pad itself and both pages. The clue for toolboxCode hangs on opening the panel, not
 * on the rubbing, and AtToolbox must have run before, or toolboxCode is still null.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void RubbedNotepad()
    {
        var pad = InnerPanel(7, Notepad, NotepadPanel.Ground);
        var rub = StepsIn(17, pad).Drop(Pencil, NotepadPanel.Rubbed).Says(Line(16)).Sounds(HouseSounds.Paper);
        var blank = pad.Part(NotepadPanel.Page);
        var rubbed = pad.Part(NotepadPanel.Rubbed).Hidden();
        // The clip needs both pages, so it is added to the step only after they exist. One fades
        // in while the other goes, so the pad is never left bare.
        rub.Plays(1.2f, clip => clip.Appear(rubbed).Vanish(blank).At(0.5f, Sound(HouseSounds.Paper).Play));
        toolboxCode.Clue(pad.Opened).KnownAs("ToolBoxSolving");        // good eyes need no pencil
        rub.Completed.Says(Line(17));
        rub.Thing.SaysAfterwards(Line(17));
    }
}

/// <summary>A blank notepad. Rubbed with a pencil, it shows what was written on the sheet before.</summary>
internal sealed class NotepadPanel : ItemPanel
{
    private static readonly SKRect Sheet = new(330, 90, 930, 800);

    private static readonly NotepadPanel View = new();
    public static Painting Ground { get; } = View.Background("notepad-panel");
    public static Painting Page { get; } = View.Part("notepad-panel-page");
    public static Painting Rubbed { get; } = View.Part("notepad-panel-rubbed");

    protected override void Table(Painter p) => Tables.Workbench(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // Counts down so that the lowest sheet is painted first: i = 5 lies 15 to the right,
            // 20 down and darkest, and i = 0 comes last, exactly on Sheet.
            for (var i = 5; i >= 0; i--)
                p.Form(new SKRect(Sheet.Left + i * 3, Sheet.Top + i * 4, Sheet.Right + i * 3, Sheet.Bottom + i * 4),
                    new Material(new SKColor(220, 208, 188).Lit(-0.04f * i), Grain.Paper, 1, 0.4f), 8);
            p.Form(new SKRect(Sheet.Left - 6, Sheet.Top - 20, Sheet.Right + 6, Sheet.Top + 84),
                new Material(SurgeryMaterials.PinkEnamel.Color, Grain.Leather, 0.8f, 0.5f), 12);
            p.Engrave("game-icons:hospital-cross", 630, Sheet.Top + 32, 70, new(255, 244, 230), depth: 0);
        });
        s.Apart("notepad-panel-page", p =>
        {
            // pressed through: barely seen
            foreach (var (digit, x) in new[] { ("2", 430f), ("7", 560), ("4", 690), ("1", 810) })
            {
                // A faint light copy, 1.5 off, under an even fainter dark one makes each digit
                // look dented. The digits stand here and again on the rubbed page, and both must
                // spell the code of ToolboxKeypad.
                p.Text(digit, x + 1.5f, 501.5f, 170, SKColors.White.Fade(0.16f));
                p.Text(digit, x, 500, 170, new SKColor(150, 130, 140).Fade(0.05f));
            }
        });
        s.Apart("notepad-panel-rubbed", p =>
        {
            var dice = p.Dice(Sheet);
            using (var patch = Paths.Parse("M356 330C420 290 560 320 640 296C760 270 860 300 906 320"
                + "C914 420 900 520 908 590C800 620 700 590 600 616C500 630 420 600 352 604C346 500 360 420 356 330Z"))
            using (p.Inside(patch))
                for (var i = 0; i < 190; i++)
                {
                    // Runs from 250 to 703.6, beyond the patch at both ends, and each stroke
                    // climbs 110 to the right; the clip to the patch trims what sticks out.
                    var y = 250 + i * 2.4f;
                    p.Line(340 + dice.Between(-10, 20), y + 60, 920 + dice.Between(-20, 10), y - 50,
                        new SKColor(84, 82, 100).Fade(dice.Between(0.35f, 0.7f)), dice.Between(2, 5));
                }
            // Painted after the strokes, since they would otherwise cover the pale digits.
            foreach (var (digit, x) in new[] { ("2", 430f), ("7", 560), ("4", 690), ("1", 810) })
                p.Text(digit, x, 516, 180, new(252, 246, 232));
        });
    }
}
