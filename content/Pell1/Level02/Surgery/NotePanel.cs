/*
 * Shows the doctor's note as a panel opened from the item: NotePage lays the handwritten text over
 * the sheet, and NotePanel paints that sheet apart from the table.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void NotePage()
    {
        var panel = InnerPanel(10, DoctorsNote, NotePanel.Ground);
        Letter(panel.Part(NotePanel.Sheet), "Pell_L2_Note", isHand: true);
    }
}

/// <summary>Oriska's note: three things.</summary>
internal sealed class NotePanel : ItemPanel
{
    /// <summary>
    /// Comes before the two paintings, since static initialisers run in the order of the text and
    /// both need it.
    /// </summary>
    private static readonly NotePanel View = new();
    public static Painting Ground { get; } = View.Background("note-panel");
    public static Painting Sheet { get; } = View.Part("note-panel-sheet");

    protected override void Table(Painter p) => Tables.Surgery(p);

    protected override void Arrange(Scenery s)
    {
        // The name must match the one in Sheet. The three drawings stand 170 apart, at 460, 630
        // and 800, around the middle of the sheet's upper edge: (330 + 930) / 2 = 630.
        s.Apart("note-panel-sheet", p =>
        {
            p.Form("M330 90L930 90L934 660L800 790L326 786Z", new Material(new(252, 230, 150), Grain.Paper, 1, 0.4f), 6, 18);
            // The folded corner: its long side is the slanted edge of the sheet above, from (934,
            // 660) to (800, 790), so both shapes have to change together.
            p.Form("M934 660L800 790L796 650Z", new Material(new(226, 196, 110), Grain.Paper), 4, 6);
            p.Form(new SKRect(590, 60, 670, 130), SurgeryMaterials.PinkEnamel, 30);
            // drawn with her pen: a chair, a breath, a cup
            foreach (var (drawing, x) in new[]
            {
                ("M-26 -46C-24 -20 -24 0 -22 8L22 6C24 20 24 34 26 44M-22 8C-24 22 -26 34 -30 46M-24 -14"
                    + "C-6 -16 8 -14 20 -16L22 6",
                    460f),
                ("M-46 -18C-20 -22 10 -16 22 -24C36 -34 20 -50 8 -40M-40 2C-10 -4 26 4 44 -4M-46 22C-20 16 8 24 24 18"
                    + "C40 14 44 34 28 40C20 42 14 38 14 32",
                    630),
                ("M-32 -12C-30 20 -20 34 0 34C20 34 28 20 30 -12C10 -8 -12 -8 -32 -12M30 -4C50 -8 48 20 24 18M-10 -24"
                    + "C-18 -36 -2 -40 -8 -52M10 -24C2 -36 18 -40 12 -52",
                    800),
            })
                using (var line = Paths.Parse(drawing, x, 210))
                    p.Line(line, DoctorsPapers.Ink, 6);
        });
    }
}
