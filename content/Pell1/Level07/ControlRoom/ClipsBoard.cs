/*
 * Builds the board on which eight birds are opened one by one to free a grille, and models the
 * birds. Arrange makes a touchable clip for each note, with a shut and an open painting. A note
 * decides colour and size, while Ring decides where it sits, so the two can be changed separately.
 * Clip paints the brass mount and calls Bird, which takes its size and colour from ClipsBoard as
 * well.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Eight birds hold a grille with their beaks: the larger and darker, the deeper they sing.</summary>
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
            // Looks has shut at 0 and open at 1, so the answer is the open bird. Keep the two in
            // this order.
            cell.Answer = 1;
            cell.Looks = [Put("shut", Clip(i, isOpen: false), new(75, 75), on: clip),
                Put("open", Clip(i, isOpen: true), new(75, 75), on: clip)];
            clip.Add<L7_Triangle>();
        }
    }

    private static SKPoint PlaceOf(int number)
    {
        // The ring runs 46 outside the opening. Places 0 to 2 are along the top, 3 is at the
        // right, 4 to 6 go back along the bottom and 7 is at the left. Note 0 stands at place 2,
        // the upper right corner.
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

    /// <summary>
    /// From 1.4 for note 0 down to 0.77 for note 7.
    /// </summary>
    internal static float SizeOf(int note) => 1.4f - note * 0.09f;

    private static Painting Clip(int note, bool isOpen) => Cutout.Piece($"clips-board-{note}-{(isOpen ? "open" : "shut")}", 150, 150, p =>
    {
        var place = PlaceOf(Array.IndexOf(Ring, note));
        // The angle from the clip to the middle of the opening, in degrees. The bird at the left
        // has 0 and looks right, onto the grille; opened, it is turned by 180 and looks away.
        var inwards = MathF.Atan2(GrilleView.Opening.MidY - place.Y, GrilleView.Opening.MidX - place.X) * 180 / MathF.PI;
        p.Sculpt(75, 75, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90, scale: SizeOf(note)))
                c.Turned(Material.Brass, "M0 0L4.6 0L4.4 -0.8L3.7 -1L3.5 -0.5L0 -0.5Z", 0.2f);
            c.Bird(note, inwards + (isOpen ? 180 : 0), isOpen);
        });
    }, brightness: 1);
}

internal static class ClipBirds
{
    /// <summary>Seen from above. Shut, its beak holds the grille; open, it sings with its wings spread.</summary>
    /// <param name="roll">Where it looks: 0 is to the right.</param>
    public static void Bird(this Clay c, int note, float roll, bool isOpen)
    {
        // An open bird is a little smaller, since its wings now reach out sideways.
        using var there = c.At(0, 0, 0.6f, roll: roll, scale: ClipsBoard.SizeOf(note) * (isOpen ? 0.92f : 1));
        Material coat = Makings.Glaze(ClipsBoard.ColourOf(note)) with { Gloss = 0.3f }, wing = coat.Lit(-0.24f), beak = Makings.Glaze(new(250, 186, 70));
        foreach (var side in AnimalParts.Sides)
            c.Rod(wing, 0.9f, 0.6f, 0, new(-2, side * 0.3f, 1), new(-5, side * 1.3f, 0.9f));
        c.Ball(coat, new(-0.6f, 0, 1.4f), new Vector3(3, 2.4f, 1.9f));
        c.Ball(coat.Lit(0.1f), new(2.3f, 0, 2), new Vector3(1.8f, 1.8f, 1.7f), 0.5f);
        foreach (var side in AnimalParts.Sides)
        {
            // Three feathers a side: spread at 66, 90 and 114 degrees when open, folded back at
            // 168, 171 and 174 when shut.
            for (var i = 0; i < 3; i++)
                using (c.At(0.6f - i * 0.5f, side * 1.5f, 2.4f - i * 0.3f, roll: side * (isOpen ? 66 + i * 24 : 168 + i * 3)))
                    c.Ball(wing.Lit(i * 0.1f), new(isOpen ? 1.9f : 1.8f, 0, 0), new Vector3(2.1f, 0.8f, 0.5f));
            c.Rod(beak, 0.5f, 0.14f, 0, new(3.7f, side * 0.2f, 2), new(5.2f, side * (isOpen ? 0.8f : 0.1f), 1.6f));
            c.Ball(Makings.Dark, new(2.9f, side * 0.95f, 3.2f), 0.36f);
        }
    }
}
