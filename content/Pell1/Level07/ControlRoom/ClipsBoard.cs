using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Eight clips around a grille, like the bars of a xylophone: the larger and darker, the deeper they sing.</summary>
public sealed class ClipsBoard : SolvingDesign
{
    private const int Notes = 8;

    /// <summary>In a ring, as they were screwed on: not by size.</summary>
    private static readonly int[] Ring = [3, 6, 0, 5, 2, 7, 1, 4];

    protected override void Arrange()
    {
        var board = Field.Add<L7_TriangleSelectSolving>();
        (board.AudioManager, board.WinSound) = (Audio(ClinicSounds.Clips), Use(HouseSounds.MetalClang));
        for (var i = 0; i < Notes; i++)
        {
            var place = PlaceOf(Array.IndexOf(Ring, i));
            var clip = Touchable($"clip {i}", place, 150, 150);
            var cell = clip.Add<CycleCell>();
            cell.Answer = 1;
            cell.Looks = [Put("shut", Clip(i, isOpen: false), new(75, 75), on: clip),
                Put("open", Clip(i, isOpen: true), new(75, 75), on: clip)];
            clip.Add<L7_Triangle>();
        }
    }

    private static SKPoint PlaceOf(int number)
    {
        var r = GrilleView.Opening.Shrink(-46);
        return number switch
        {
            < 3 => new(r.Left + r.Width * number / 2, r.Top),
            3 => new(r.Right, r.MidY),
            < 7 => new(r.Right - r.Width * (number - 4) / 2, r.Bottom),
            _ => new(r.Left, r.MidY),
        };
    }

    /// <summary>From the deepest to the highest.</summary>
    internal static SKColor ColourOf(int note) => SKColor.FromHsl(232 - note * 27, 74, 50 + note * 2);

    internal static float SizeOf(int note) => 1.4f - note * 0.09f;

    /// <summary>Shut, its tip points at the grille.</summary>
    private static Painting Clip(int note, bool isOpen) =>
        Cutout.Piece($"clips-board-{note}-{(isOpen ? "open" : "shut")}", 150, 150, p =>
    {
        var place = PlaceOf(Array.IndexOf(Ring, note));
        var inwards = MathF.Atan2(GrilleView.Opening.MidY - place.Y, GrilleView.Opening.MidX - place.X) * 180 / MathF.PI;
        p.Sculpt(75, 75, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90, scale: SizeOf(note)))
                c.Turned(Material.Brass, "M0 0L4.8 0L4.6 -0.8L3.9 -1L3.7 -0.5L0 -0.5Z", 0.2f);
            using (c.At(0, 0, 1, roll: inwards + (isOpen ? 180 : 0), scale: SizeOf(note) * (isOpen ? 0.8f : 1)))
                c.Cut(Makings.Glaze(isOpen ? ColourOf(note).Lit(-0.45f) : ColourOf(note)), "M5.2 0L-3.4 -3.2L-3.4 3.2Z", 2, 0.7f);
            c.Screw(new(0, 0, 2.2f), 1.2f);
        });
    }, brightness: 0.92f);
}
