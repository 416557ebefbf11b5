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
    private static readonly NotePanel View = new();
    public static Painting Ground { get; } = View.Background("note-panel");
    public static Painting Sheet { get; } = View.Part("note-panel-sheet");

    protected override void Arrange(Scenery s)
    {
        s.Apart("note-panel-sheet", p =>
        {
            p.Form("M330 90L930 90L934 660L800 790L326 786Z", new Material(new(252, 230, 150), Grain.Paper, 1, 0.4f), 6, 18);
            p.Form("M934 660L800 790L796 650Z", new Material(new(226, 196, 110), Grain.Paper), 4, 6);
            p.Form(new SKRect(590, 60, 670, 130), SurgeryMaterials.PinkEnamel, 30);
            foreach (var (sign, x) in new[] { ("rocking-chair", 460f), ("wind-slap", 630), ("coffee-cup", 800) })
                p.Engrave($"game-icons:{sign}", x, 200, 84, DoctorsPapers.Ink, depth: 0);
        });
    }
}
