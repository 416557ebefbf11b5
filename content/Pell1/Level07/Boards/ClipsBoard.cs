/*
 * Lays out eight clips around a grille as a puzzle in which every clip has to be opened. Arrange
 * makes one touchable cell for each entry of Colours and gives it a shut and an open picture. Ring
 * decides where a clip sits, and PlaceOf turns that position into a point, which Clip uses again
 * to aim the triangle.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level07.CloseUps;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.Boards;

/// <summary>Eight triangular clips around a grille: two green, three blue, three brown.</summary>
public sealed class ClipsBoard : SolvingDesign
{
    /// <summary>
    /// The index is the clip's number, and the length sets how many clips are made. Ring must hold
    /// each index exactly once: for a missing one IndexOf gives -1, and PlaceOf would put the clip
    /// to the left of the grille.
    /// </summary>
    private static readonly SKColor[] Colours = [new(96, 196, 120), new(96, 196, 120), new(104, 158, 230), new(104, 158, 230), new(104, 158, 230), new(196, 140, 92), new(196, 140, 92), new(196, 140, 92)];

    /// <summary>In a ring, as they were screwed on: not by colour.</summary>
    private static readonly int[] Ring = [0, 2, 5, 3, 1, 6, 4, 7];

    protected override void Arrange()
    {
        var board = Field.Add<L7_TriangleSelectSolving>();
        (board.AudioManager, board.WinSound) = (Audio([.. Chimes.Notes, InterfaceSounds.Star1]), Use(HouseSounds.MetalClang));
        for (var i = 0; i < Colours.Length; i++)
        {
            // Looks Ring up backwards, from clip to position: clip 1 stands at index 4 and so goes
            // to the bottom right corner.
            var place = PlaceOf(Array.IndexOf(Ring, i));
            var clip = Touchable($"clip {i}", place, 130, 130);
            var cell = clip.Add<CycleCell>();
            // The index of the open picture in Looks below; swapping the two pictures would turn
            // the puzzle round.
            cell.Answer = 1;
            cell.Looks = [Put("shut", Clip(i, isOpen: false), new(65, 65), on: clip), Put("open", Clip(i, isOpen: true), new(65, 65), on: clip)];
            clip.Add<L7_Triangle>();
        }
    }

    private static SKPoint PlaceOf(int number)
    {
        // The negative shrink widens the opening by 46, so the clips sit outside it. Positions run
        // clockwise from the top left: 0 to 2 along the top, 3 on the right, 4 to 6 back along the
        // bottom, 7 on the left.
        var r = GrilleView.Opening.Shrink(-46);
        return number switch
        {
            < 3 => new(r.Left + r.Width * number / 2, r.Top),
            3 => new(r.Right, r.MidY),
            < 7 => new(r.Right - r.Width * (number - 4) / 2, r.Bottom),
            _ => new(r.Left, r.MidY),
        };
    }

    /// <summary>Shut, its tip points at the grille.</summary>
    private static Painting Clip(int number, bool isOpen) => Cutout.Of($"clips-board-{number}-{(isOpen ? "open" : "shut")}", 130, 130, p =>
    {
        var place = PlaceOf(Array.IndexOf(Ring, number));
        // The triangle is drawn with its tip along +x, so this angle aims it at the middle. At the
        // top centre the difference is straight down and gives 90 degrees. An open clip adds 180
        // and points away.
        var inwards = MathF.Atan2(GrilleView.Opening.MidY - place.Y, GrilleView.Opening.MidX - place.X) * 180 / MathF.PI;
        p.Ball(65, 65, 46, ClinicLight.Steel.Lit(-0.1f));
        using (p.At(65, 65, inwards + (isOpen ? 180 : 0), isOpen ? 0.78f : 1))
            p.Form("M50 0L-30 -44L-30 44Z", ClinicLight.Enamelled(isOpen ? Colours[number].Lit(-0.45f) : Colours[number]), 6, 6);
        p.Screw(65, 65, 13, Material.Brass, isOpen ? 100 : 10);
    }, brightness: 0.92f);
}
