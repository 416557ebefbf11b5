/*
 * Makes the plate puzzle and the two pictures of it that the chest shows. Every plate is a round
 * cutting from one picture: Plate() shifts Picture() behind a circle, and both the pieces in play
 * and the whole views are painted through it. Lies and Lacks hold the opening position, and
 * Arrange() and Whole() both read them, so the lid and the puzzle agree. In play, a card carries
 * the place of a plate and the face on it carries the turn.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Six plates in the lid of a picnic chest. Upright and in their order they are one picture: a monkey that eats a
/// peach.</summary>
public sealed class PicnicPlates : PuzzleDesign
{
    private const int Size = 290;

    /// <summary>Which plate lies on each place at first, and how many quarters each plate lacks.</summary>
    private static readonly int[] Lies = [2, 0, 1, 4, 3, 5], Lacks = [1, 0, 2, 0, 1, 3];

    private static readonly Painting Ground = BoardPlate.Of("picnic-plates-ground", GardenLight.Waterfall, p =>
    {
        var (chest, wicker) = (new SKRect(30, 12, 1250, 848), new Material(new(236, 176, 104), Grain.Wood, 1, 0.5f));
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, wicker, chest, 30, Makings.Glaze(new(236, 84, 72)));
            for (var i = 0; i < 30; i++)        // woven of willow
                foreach (var y in new[] { 27f, 833 })
                    using (plan.From(c, 60 + i * 40, y, 3.6f, roll: i % 2 * 60 - 30))
                        c.Ball(wicker.Lit(i % 2 * 0.14f - 0.05f), default, new Vector3(2.5f, 1.1f, 1));
            plan.Slab(c, wicker.Lit(0.1f), new(1076, 42, 1102, 818), 1, 4, 1);
            // The parities of column and row are added: 0 is pale, 1 is mixed, 2 is red. Cloth 16
            // has column 1 and row 1, so it is red. Fifteen columns end at 1075, just before the
            // bar at 1076 that parts the plates from the button.
            for (var i = 0; i < 15 * 11; i++)             // the cloth that goes with it
                plan.Slab(c, Makings.Cloth((i % 15 % 2 + i / 15 % 2) switch { 0 => new(252, 236, 214), 1 => new(240, 138, 120), _ => new(222, 70, 64) }), SKRect.Create(61 + i % 15 * 67.6f, 43 + i / 15 * 70.4f, 67.6f, 70.4f), 1, 2, 0.16f);
            // The rings are 310 wide and stand 328 apart, so 18 remain between neighbours.
            for (var i = 0; i < 6; i++)
                plan.Disc(c, wicker, Place(i).X, Place(i).Y, Size / 2f + 10, 1, 2.8f, 0.6f);
        });
    });

    /// <summary>As they lie in the chest.</summary>
    internal static readonly Painting Mixed = Whole("picnic-plates-mixed", isSolved: false);

    internal static readonly Painting Solved = Whole("picnic-plates-solved", isSolved: true);

    private static readonly Painting Glow = Knobs.Halo("picnic-plates-glow", 330, new(255, 224, 130));

    protected override void Arrange()
    {
        Put(Ground);
        // The marker and the sounds are handed over here; the rules of the game are the board's
        // own.
        var board = Field.Add<Pell_Common.Pell_Level_8.PlatesBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_8.PicnicPlatesSolved,
            Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick, HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        for (var i = 0; i < 6; i++)
            Touchable($"place {i}", Place(i), Size, Size).Add<Slot>();
        for (var i = 0; i < 6; i++)
        {
            // Turns the table round, from plate to place: plate 0 is found at index 1, so its card
            // starts at (560, 250) and has 0 as its answer. A missing plate would give -1 and land
            // outside the columns.
            var place = Array.IndexOf(Lies, i);
            var card = Touchable($"plate {i}", Place(place), Size, Size).Add<Card>();
            (card.Home, card.Answer) = (place, i);
            Glows(card, Glow);
            var face = Put("face", PlateOf(i), new(Size / 2f, Size / 2f), on: card.Object)
                .Object.Add<Pell_Common.Pell_Level_8.PlateFace>();
            // Negative, as in Whole(), where each lacking quarter turns the plate by -90 degrees.
            face.Home = -Lacks[i];
        }
        Button(Knobs.Turning("picnic-plates-turn", 130, Knobs.Claret, isClockwise: true), new(1168, 430))
            .Clicked.Calls(board.TurnPicked);
    }

    private static Painting Whole(string name, bool isSolved) => Cutout.Piece(name, 1260, 860, p =>
    {
        p.Shape(new SKRect(20, 20, 1240, 840), new(new(206, 72, 66), Grain.Cloth), 26);
        // The places are wider apart than in play and the plates 1.26 times as large, as no button
        // needs room here. The turn is looked up through Lies because Lacks goes by plate.
        for (var i = 0; i < 6; i++)
            using (p.At(240 + i % 3 * 390, 230 + i / 3 * 400, isSolved ? 0 : -90 * Lacks[Lies[i]], 1.26f))
                Plate(p, isSolved ? i : Lies[i]);
    }, brightness: 0.95f);

    /// <summary>
    /// Three in a row: place 4 has column 1 and row 1, which gives (560, 600).
    /// </summary>
    private static SKPoint Place(int number) => new(232 + number % 3 * 328, 250 + number / 3 * 350);

    private static Painting PlateOf(int number) => Cutout.Piece($"picnic-plates-{number}", Size, Size, p =>
    {
        using (p.At(Size / 2f, Size / 2f))
            Plate(p, number);
    }, brightness: 1);

    /// <summary>A part of the whole picture, about (0, 0).</summary>
    private static void Plate(Painter p, int number)
    {
        using (var rim = Paths.Circle(0, 0, 136))
            p.Form(rim, Enamel(new(255, 250, 236)), 6, 5);
        using var face = Paths.Circle(0, 0, 118);
        // One step is 236, the width of the face, so neighbouring plates show neighbouring circles
        // of the picture. Plate 0 shifts it by (236, 118) and so has (-236, -118) in its middle.
        // The whole division by 3 picks the row. Clip and shift both end before the edge is drawn.
        using (p.Inside(face))
        using (p.At((1 - number % 3) * 236, (0.5f - number / 3) * 236))
            Picture(p);
        p.Line(face, new(60, 108, 130), 5);
        p.Sink(face, 4);
    }

    private static readonly Sculpture Eater = ButtonTheMonkey.Sitting(hasButton: false, inArms: c => c.Put(OrchardThings.Peach, 0, 5, 2, scale: 0.8f));

    /// <summary>Six plates wide and high, about (0, 0).</summary>
    private static void Picture(Painter p)
    {
        p.Blend(new SKRect(-360, -240, 360, 240), new(190, 226, 228), new(244, 236, 190));
        // It grows out of the trunk at the left and ends at the right, so that no two plates can be mistaken for each other.
        using (var trunk = Paths.Parse("M-380 -260L-286 -260C-296 -120 -286 -20 -256 62C-160 84 -60 66 90 82"
            + "C160 90 220 88 304 66C230 118 160 128 90 118C-60 100 -170 126 -250 116C-284 160 -288 200 -284 260L-380 260Z"))
            p.Form(trunk, new(new(134, 96, 66), Grain.Wood), 5);
        foreach (var (x, y, turn) in new[] { (-200f, 96f, 40f), (-160, 92, -120), (206, 100, 40), (268, 84, -70),
            (304, 66, -20), (306, 68, 50) })
            p.Leaf(x, y, 84, turn, Apple);
        p.Put(Eater, 20, 92, 312, Footing.Free);
        // The middles of the two peaches fall on plates 0 and 2. They differ in height and stem,
        // which helps to tell those plates apart.
        p.Put(OrchardThings.Peach, -206, -40, 90, Footing.Free);
        p.Put(OrchardThings.Peach, 280, -60, 80, Footing.Free);
        p.Line(Paths.Parse("M-206 -130L-202 -230M280 -140L286 -230"), new(134, 96, 66), 6);
    }
}
