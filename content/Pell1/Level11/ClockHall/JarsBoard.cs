/*
 * Builds the board on which three jars change places until they stand in order. The backdrop with
 * its clocks and scales is one static painting; Arrange lays the jar cards over it and hands the
 * swapping to SwapBoard. Place gives the painted scales and the cards the same x, so picture and
 * play stay in line.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Three jars on three scales, for seven, eight and nine o'clock. Two at a time change places.</summary>
public sealed class JarsBoard : SolvingDesign
{
    /// <summary>
    /// Below is the gap between a jar's foot and the lower edge of its picture. Jar sets the foot
    /// at 410 - 60 = 350, which is 145 under the picture's middle, and Foot adds the same 145 to
    /// 498 to put the scale at 643.
    /// </summary>
    private const int Width = 250, Height = 410, Below = 60;

    /// <summary>Where a jar stands.</summary>
    private const float Middle = 498, Foot = Middle + Height / 2f - Below;

    /// <summary>Apricot, plum, raspberry.</summary>
    private static readonly int[] Mixed = [1, 2, 0];

    private static readonly Painting Plate = BoardPlate.Of("jars-board-plate", Mood.Board, p => p.Sculpt((c, plan) =>
    {
        Material brass = ClayPlates.Gold, steel = Material.Steel.Lit(0.3f) with { Gloss = 0.4f, Strength = 0.2f };
        plan.Slab(c, Makings.Glaze(new(96, 168, 166)) with { Gloss = 0.15f }, new SKRect(0, 0, 1260, 860), -3, 0, 0.4f);
        plan.Slab(c, brass, new SKRect(-60, -60, 1320, 920), 3, 6, 1);
        c.Cut(brass, "M-57 36L-57 -20C-55 -34 -40 -38 0 -38C40 -38 55 -34 57 -20L57 36Z", 30, 0.8f, cut: true);
        c.Bend(Material.Copper.Lit(0.1f), 1, 1, 0, new(-57, 36, 6), new(-57, 0, 6), new(-57, -20, 6), new(-50, -32, 6), new(-30, -37, 6), new(0, -38, 6), new(30, -37, 6), new(50, -32, 6), new(57, -20, 6), new(57, 0, 6), new(57, 36, 6));
        for (var i = 0; i < Mixed.Length; i++)
        {
            var x = Place(i).X;
            // The hand stands at (7 + i) / 12 of a turn, so the dials show seven, eight and nine
            // from left to right.
            c.Dial(plan.At(x, 176, 1), 7.4f, Material.Copper, (7 + i) / 12f, 0);
            using (plan.From(c, x, Foot))
            {
                c.Rod(steel.Lit(-0.1f), 2.4f, 2.4f, 0, new(0, 2, 0), new(0, 18, 0));
                c.Block(steel, new(0, 1.4f, 1), new(27, 2.8f, 9), 1);
                c.Block(Makings.Glaze(new(250, 232, 196)), new(0, 8, 2.4f), new(13, 7, 2), 0.8f);
                for (var mark = -2; mark <= 2; mark++)
                    c.Rod(Makings.Dark, 0.25f, 0.25f, 0, new(mark * 2.2f, 5.6f, 3.5f), new(mark * 2.2f, mark == 0 ? 8.4f : 7.2f, 3.5f));
                c.Rod(Makings.Glaze(new(206, 60, 56)), 0.4f, 0.3f, 0, new(0, 10.6f, 3.8f), new(0, 6.4f, 3.8f));
            }
        }
    }));

    private static readonly Painting Picked = Cutout.Piece("jars-board-picked", Width, Height,
        p => p.Later(q => q.Glow(Width / 2f, Height / 2f, 200, new(150, 255, 150), 0.6f)), brightness: 1);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.PutSeconds, board.Reach) = (LevelManager_11.JarsBoardSolved, 0.5f, 150);
        (board.AudioManager, board.WinSound) =
            (Audio(HouseSounds.GlassClink, InterfaceSounds.SmallClick), Use(HouseSounds.ShipBell));
        for (var i = 0; i < Mixed.Length; i++)
            Node($"scale {i}", Place(i));
        // The index is the scale and the value the jar: jar 1 starts on scale 0, jar 2 on scale 1
        // and jar 0 on scale 2. As a jar's answer is its own number, none starts in the right
        // place, and two swaps are the fewest that solve it.
        for (var i = 0; i < Mixed.Length; i++)
        {
            var jar = Put($"jar {Mixed[i]}", Jar(Mixed[i]), Place(i), takesHits: true).Object.Add<Card>();
            (jar.Home, jar.Answer) = (i, Mixed[i]);
            Glows(jar, Picked);
        }
    }

    private static Painting Jar(int number) => Cutout.Piece($"jars-board-{number}", Width, Height, p =>
        p.PutAt(MuseumClay.Jam(number), Width / 2f, Height - Below, 21, Footing.Free),
            brightness: 1);

    /// <summary>
    /// Scale 1 is the middle one at 630, so the scales stand at 300, 630 and 960.
    /// </summary>
    private static SKPoint Place(int scale) => new(630 + (scale - 1) * 330, Middle);
}
