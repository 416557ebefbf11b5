/*
 * A riddle board with six flowers on a ring and a knob in the middle. Arrange lays out the plate,
 * the flowers as keys and the knob, and gives the order to a ConfirmedOrder, which does the
 * judging. Flowers have a number of their own and a place on the ring, and Around translates
 * between the two. Place turns a place into a point, for the plate's sockets and the keys alike.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Six enamel flowers round a knob. They are touched as they wake, and then the knob.</summary>
public sealed class FlowerBoard : SolvingDesign
{
    /// <summary>Flowers of the wet sheet, clockwise from the top.</summary>
    internal static readonly int[] Around = [4, 0, 3, 5, 1, 2];

    private static readonly Painting Plate = BoardPlate.Of("flower-board-plate", GardenLight.Orchard, p =>
    {
        using (var shadow = Paths.Circle(630, 434, 408))
            p.Shadow(shadow, 16, 0.6f);
        p.Sculpt((c, plan) =>
        {
            plan.Disc(c, Material.Brass, 630, 430, 412, 0, 3.6f, 1.2f);
            plan.Disc(c, Makings.Glaze(new(92, 178, 112)), 630, 430, 374, 1.4f, 9, 0.8f, cut: true);
            // Uses the same middle and the same radius of 262 as Arrange, so that each socket lies
            // under its flower. Change both together.
            for (var i = 0; i < 6; i++)
            {
                // A stalk with its leaves leads from the knob to each flower.
                var (at, middle) = (Place(i, 630, 430, 262), Place(i, 630, 430, 130));
                plan.Bend(c, Makings.Glaze(new(52, 124, 76)), 9, (630, 430, 1.6f), (middle.X, middle.Y, 1.8f), (at.X, at.Y, 1.6f));
                foreach (var side in AnimalParts.Sides)
                    c.Leaf(Makings.Glaze(new(62, 144, 84)), plan.At(middle.X, middle.Y, 1.8f), 5.2f, roll: i * 60 + side * 62);
                plan.Socket(c, Material.Brass.Lit(0.08f), at.X, at.Y, 82, inside: Makings.Glaze(new(255, 248, 224)));
            }
        });
    });

    private static readonly Painting Knob = Cutout.Piece("flower-board-knob", 260, 260,
        p => p.Put(OrchardThings.Knob, 128, 242, 226, Footing.Hanging), brightness: 0.95f);

    private static readonly Painting Awake = Knobs.Halo("flower-board-awake", 210, new(255, 236, 130)),
        Wrong = Knobs.Halo("flower-board-wrong", 210, new(255, 70, 50));

    /// <summary>
    /// Null until Arrange has run.
    /// </summary>
    public ConfirmedOrder Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<ConfirmedOrder>();
        (Board.Marker, Board.WinSound) = (LevelManager_8.FlowerBoardSolved, Use(HouseSounds.LockOpens));
        // The answer is flowers 0 to 5 in turn, but the board wants places. Flower 0 stands at
        // place 1 and flower 1 at place 4, so the order becomes 1, 4, 5, 2, 0, 3. Each flower must
        // occur in Around, or IndexOf would give -1.
        Board.Order = [.. Enumerable.Range(0, 6).Select(flower => Array.IndexOf(Around, flower))];
        // Notes are sorted by place, so that each matches its key, and the refusal comes after
        // them as the seventh sound.
        Board.AudioManager = Audio([.. Around.Select(flower => Chimes.Notes[flower]), InterfaceSounds.Refused]);
        // The attempt is put to the board by the knob, not by the last flower.
        Button(Knob, new(630, 430)).Clicked.Calls(Board.Ask);
        for (var i = 0; i < 6; i++)
        {
            var place = Place(i, 630, 430, 262);
            // The loop runs by place, clockwise from the top, and the places in Order rely on
            // that.
            var key = Put($"flower {OrchardThings.Flowers[Around[i]].Name}", FlowerOf(Around[i]), place, takesHits: true)
                .Object.Add<OrderKey>();
            (key.Right, key.Wrong) = (Unlit($"awake {i}", Awake, place), Unlit($"wrong {i}", Wrong, place));
        }
    }

    /// <summary>Where one of them stands on its ring.</summary>
    internal static SKPoint Place(int number, float x, float y, float radius)
    {
        // Sine for x and minus cosine for y make 0 the top and count clockwise, as y grows
        // downwards. With middle 630, 430 and radius 262, number 0 is at 630, 168 and number 1 at
        // about 857, 299.
        var (sin, cos) = MathF.SinCos(number * MathF.Tau / 6);
        return new(x + sin * radius, y - cos * radius);
    }

    private static Painting FlowerOf(int flower) => Cutout.Piece($"flower-board-{OrchardThings.Flowers[flower].Name}", 180, 180, p =>
    {
        using (var field = Paths.Circle(90, 88, 80))
            p.Fill(field, new(255, 250, 232));
        using (var shadow = Paths.Circle(92, 94, 52))
            p.Shadow(shadow, 7, 0.4f);
        OrchardThings.PutFlower(p, flower, 90, 88, 146);
    }, brightness: 0.95f);
}
