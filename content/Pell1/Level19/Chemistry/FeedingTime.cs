/*
 * Holds the feeding clock from dusty dial to fallen buckle. AtFeedingClock lets the duster clear
 * the dial, which uncovers the area that opens the puzzle; solving it is reported to the script,
 * and an automatic step hides the dial and drops the buckle. FeedingTime paints the close view
 * with dust and buckle as separate parts. FeedingBoard lays out the puzzle of three hands, twelve
 * animals and four bowls on a plate of its own.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_19;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void AtFeedingClock()
    {
        var clock = ZoomShot(32, chemistry.Area("feeding clock", 1336, 176, 164, 200), FeedingTime.Ground);
        var clean = StepsIn(47, clock);
        // Hidden until the dust is gone, so the puzzle cannot be opened through it.
        var dial = clock.Area("twelve animals", 270, 40, 720, 640).Hidden();
        var buckle = clock.Collectable(Buckle, FeedingTime.Buckle).Hidden();
        // The shift of zero length puts the buckle 110 above its resting place before anything
        // moves. It falls there in 0.45 s, bounces up 16 and lies still at 0.75 s.
        StepsIn(20, clock).Automatic().Sounds(HouseSounds.MetalClang).Hides(dial).Plays(0.9f, clip => clip.Show(buckle).Shift(buckle, 0, 110, 0, 0).Shift(buckle, 0, 0, 0, 0.45f, Ease.InQuad).Shift(buckle, 0, 16, 0.45f, 0.6f).Shift(buckle, 0, 0, 0.6f, 0.75f, Ease.InQuad));
        var dust = clock.Part(FeedingTime.Dust);
        // Two short shakes to the sides, then the dust slides off while it fades. The dial is
        // shown by this same step.
        clean.Drop(Duster, dust).Says(Line(14)).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Shift(dust, 20, 0, 0, 0.2f).Shift(dust, -20, 0, 0.2f, 0.45f).Shift(dust, 30, -60, 0.45f, 1.2f).Vanish(dust, 0.3f, 1.2f)).Shows(dial);
        chemistry.FromAfar(1273, 174, width: 290, dust);
        feeding = Puzzle(3, dial, FeedingBoard.Ground, new FeedingBoard()).Tips("Pell_L19_Tip_Clock", "Pell_L19_Tip_Clock_2");
        feeding.Says(feeding.Manager.OnPuzzleOpened, "Pell_L19_Clock_Rule");
        // Arrange gives this same marker to the board; the two must stay equal.
        feeding.Solved.Calls(script.Solve, LevelManager_19.FeedingSolved);
    }
}

/// <summary>Somebody wrote down who eats when, and then it was always now.</summary>
internal sealed class FeedingTime() : ChemistryNear(1412, 280, centimetre: 8.8f, above: 0, far: 300)
{
    private static readonly FeedingTime View = new();
    public static Painting Ground { get; } = View.Background("feeding-clock");
    public static Painting Dust { get; } = View.Part("felt-of-dust");
    public static Painting Buckle { get; } = View.Part("buckle");

    protected override void Build(Set set)
    {
        set.Put(ChemistryClay.FeedingClock, 0, -7, 0);
        set.Shape(c =>
        {
            using var note = c.At(-50, 20, -2, roll: -4);
            c.Block(Makings.Paper, default, new(18, 24, 0.7f), 0.3f);
            // The line lengths come from i * 5 % 4, which gives 0, 1, 2, 3, 0. The fifth heart
            // takes the first colour again.
            for (var i = 0; i < 5; i++)
            {
                c.Heart(Makings.Glaze(ChemistryClay.Clear[i % 4]), new(-5.4f, -7 + i * 3.7f, 0.5f), 1.2f);
                c.Rod(Makings.Dark, 0.26f, 0.26f, 0, new(-2.6f, -7 + i * 3.7f, 0.5f), new(3 + i * 5 % 4, -7.2f + i * 3.7f, 0.5f));
            }
        });
        set.Apart("felt-of-dust", new(c =>
        {
            Material felt = new(new(176, 168, 182), Grain.Plaster, 0.6f, 0.7f);
            for (var i = 0; i < 110; i++)
            {
                // Turning 2.4 radians a step while the distance grows with the square root spreads
                // the tufts evenly, without rings or spokes. The last of the 110 lies about 30
                // from the middle, and the middle is at y -7 like the clock's.
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = MathF.Sqrt(i) * 2.86f;
                // The remainders vary size and depth without chance, so the dust looks the same
                // each time. The first tuft has no neighbour to melt into and gets 0.
                c.Ball(felt, new(sin * far, -7 - cos * far, 5.4f + i * 7 % 5 * 0.5f), new Vector3(3 + i % 3 * 0.7f, 2.8f + i % 4 * 0.5f, 2.2f), i == 0 ? 0 : 3);
            }
            // The face is not wiped out of the dust: its strokes are laid on top in a purple of
            // their own, two eyes and a smile.
            Material dial = new(new(112, 76, 168), Grain.None);             // somebody's finger was here
            foreach (var x in new[] { -9f, 9 })
                c.Rod(dial, 2, 2, 0, new(x, -19, 8.6f), new(x, -13, 8.6f));
            c.Bend(dial, 2, 2, 0, new(-16, -1, 8.6f), new(-9, 8, 8.6f), new(0, 11, 8.6f), new(9, 8, 8.6f), new(16, -1, 8.6f));
        }), 0, 0, 0);
        // This is where the buckle comes to rest; the fall in AtFeedingClock is counted from here.
        set.Apart("buckle", new(c =>
        {
            using (c.At(0, 0, 0, nod: -18))
                c.Put(ChemistryFinds.Buckle);
        }), 0, 40, 24, scale: 1.1f);
    }
}

/// <summary>Twelve animals round a dial, and four bowls. Three hands on the three animals of a bowl, and it fills.</summary>
public sealed class FeedingBoard : PuzzleDesign
{
    /// <summary>
    /// Radius and Face are in pixels. Dialplate divides by Unit to get its own measure, so 322
    /// becomes 32.2 there.
    /// </summary>
    private const int Radius = 322, Face = 112;
    private const float Unit = 10;

    /// <summary>Who eats from which bowl, by their places on the dial.</summary>
    private static readonly int[][] Bowls = [[10, 1, 11], [6, 9, 8], [4, 7, 5], [0, 3, 2]];

    /// <summary>
    /// In the order of Bowls, whose numbers name each of the twelve places once. A bowl and the
    /// discs behind its three animals share a colour, which shows who belongs together.
    /// </summary>
    private static readonly SKColor[] Enamel = [new(244, 132, 120), new(122, 196, 226), new(250, 206, 104), new(150, 206, 140)];

    private static readonly SKPoint Middle = new(630, 430);

    public static Painting Ground { get; } = new Dialplate().Background("feeding-board");

    private static readonly Painting Hub = Cutout.Piece("feeding-hub", 90, 90, p => p.Ball(45, 43, 34, Material.Brass), brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<FeedingClock>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_19.FeedingSolved, Audio(HouseSounds.GearTurns, InterfaceSounds.Hint), Use(HouseSounds.LockOpens));
        foreach (var (i, animal) in TwelveMouths.Names.Index())
        {
            // Place 0 is at the top and the count goes clockwise; y is subtracted because it grows
            // downwards in the picture. Place 3 gives sine 1 and cosine 0, so it lands at 952,
            // 430.
            var (x, y) = MathF.SinCos(i * MathF.Tau / TwelveMouths.Names.Length);
            Put(animal, Head(i), new(Middle.X + Radius * x, Middle.Y - Radius * y));
        }
        // From home 11 in steps of 3 the long hand meets just 11, 2, 5 and 8, and the middle one
        // from 1 in steps of 2 just the odd places. Each bowl lists one animal for the short, the
        // middle and the long hand in turn, as 6, 9, 8; a change to bowls, homes or steps must
        // keep that. Index comes before Reverse, so the short hand is still 0 though it is put
        // last.
        foreach (var (i, (name, push, home)) in new[] { ("short", 1, 9), ("middle", 2, 1), ("long", 3, 11) }.Index().Reverse())
        {
            var length = 150 + 50 * i;
            // The spot is twice as long as the hand and centred on the dial, and the hand fills
            // its upper half. Turning the spot therefore swings the hand about its lower end: the
            // short one is 150 high in a spot of 300.
            var hand = Spot($"{name} hand", Middle, 2 * length);
            Put("hand", Hand(i, length), new(length, length / 2f), takesHits: true, on: hand);
            var dial = hand.Add<Dial>();
            (dial.Push, dial.Home, dial.StandsAnywhere) = (push, home, true);
        }
        // Put after the hands so that it covers the ends where they meet.
        Put("hub", Hub, Middle);
        foreach (var (i, animals) in Bowls.Index())
        {
            // Even numbers go left and odd ones right, the first two above and the others below.
            var place = new SKPoint(i % 2 == 0 ? 128 : 1132, i < 2 ? 130 : 730);
            Put($"bowl {i}", Bowl(i, isFull: false), place);
            // The full bowl lies unlit exactly over the empty one. The spread makes a new
            // collection, so the component does not share the static table.
            var bowl = Unlit($"full {i}", Bowl(i, isFull: true), place).Object.Add<Bowl>();
            bowl.Animals = [.. animals];
        }
    }

    private static Painting Head(int number) => Cutout.Piece($"mouth-{TwelveMouths.Names[number]}", Face, Face, p =>
    {
        // Looks up the bowl that feeds this animal: 7 is in the third, so it gets the third
        // colour. An animal missing from Bowls would give -1 and fail here.
        p.Ball(Face / 2f, Face / 2f, Face / 2f - 3, new Material(Enamel[Array.FindIndex(Bowls, animals => animals.Contains(number))].Lit(0.24f), Grain.None, Gloss: 0.2f));
        p.PutAt(TwelveMouths.All[number], Face / 2f, Face / 2f + 2, 4.3f, Footing.Free);
    }, brightness: 1);

    /// <summary>The short one ends in a fish, the middle one in a bone, the long one in a carrot.</summary>
    private static Painting Hand(int number, int length) => Cutout.Piece($"{new[] { "short", "middle", "long" }[number]}-hand", 76, length, p =>
    {
        const float unit = 5;
        // From pixels to model units: 150 becomes 30. The tip is set at 9.4 less that, so the head
        // of the hand keeps its size and the shaft takes the difference.
        var long_ = length / unit;
        p.PutAt(new Sculpture(c =>
        {
            Material metal = Makings.Glaze(number == 0 ? new(70, 132, 214) : number == 1 ? new(126, 88, 160) : new(228, 88, 70));
            c.Rod(metal, 1.7f, 1.3f, 0, new(0, -1, 0), new(0, 10 - long_, 0));
            // One, two or three dots, to agree with the push numbers in Arrange.
            for (var i = 0; i <= number; i++)       // how many animals it goes on at a time
                c.Ball(AnimalParts.White, new(0, -9.4f - i * 4, 1.4f), 1.4f);
            using var tip = c.At(0, 9.4f - long_, 0);
            if (number == 0)
            {
                c.Ball(metal.Lit(0.16f), new(0, -2, 0), new Vector3(3.6f, 5.6f, 2));
                c.Cut(metal, "M0 2L4 7L-4 7Z", 1.4f, 0.4f);
                c.Ball(AnimalParts.White, new(1.4f, -4, 1.8f), 0.9f);
                c.Ball(AnimalParts.Black, new(1.4f, -4.2f, 2.6f), 0.45f);
            }
            else if (number == 1)
            {
                c.Rod(ChemistryClay.Bone.Lit(0.1f), 1.9f, 1.9f, 0, new(0, 3, 0), new(0, -4, 0));
                foreach (var (x, y) in new[] { (-1.7f, 4f), (1.7f, 4), (-1.7f, -5.4f), (1.7f, -5.4f) })
                    c.Ball(ChemistryClay.Bone.Lit(0.1f), new(x, y, 0), 2.3f, 0.6f);
            }
            else
            {
                c.Rod(Makings.Glaze(new(246, 138, 48)), 3.3f, 0.6f, 0, new(0, 4, 0), new(0, -8, 0));
                foreach (var side in new[] { -1, 0, 1 })
                    c.Rod(Makings.Green, 1, 0.5f, 0, new(0, 5, 0.6f), new(side * 3.6f, 9, 0.6f));
            }
        }), 38, length, unit, Footing.Free);
    }, brightness: 1);

    /// <summary>Who is served from it looks out of its belly.</summary>
    private static Painting Bowl(int number, bool isFull) => Cutout.Piece(isFull ? $"bowl-{number}-full" : $"bowl-{number}", 240, 280, p => p.PutAt(new Sculpture(c =>
    {
        var glaze = Makings.Glaze(Enamel[number]);
        c.Turned(glaze, "M0 0L14 0C18 -4 20 -9 20.4 -15L18.6 -15C17 -9 14 -4 0 -3Z", 0.5f);
        c.Hoop(glaze.Lit(0.24f), -15, 19.6f, 1.1f);
        // The food lies in the same even spiral as the dust on the clock. Its height falls off by
        // 0.3 for each unit outwards, from -19.5 in the middle to about -14.5 at the rim, which
        // heaps it up.
        if (isFull)
            for (var i = 0; i < 46; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = MathF.Sqrt(i) * 2.5f;
                c.Ball(Makings.Glaze(i % 4 == 0 ? new(246, 170, 84) : i % 4 == 1 ? new(208, 116, 66) : new(178, 96, 62)), new(sin * far, -19.5f + far * 0.3f, cos * far), 2.1f);
            }
        // Three faces, 12.6 apart. The middle one is set further forward because the belly bulges
        // there.
        foreach (var (i, animal) in Bowls[number].Index())
            using (c.At((i - 1) * 12.6f, -7.8f, i == 1 ? 21.4f : 18, scale: 0.68f))
            {
                c.Ball(ChemistryClay.Pale.Lit(0.2f), new(0, 0, -3), new Vector3(10, 10, 3));
                c.Put(TwelveMouths.All[animal]);
            }
        if (isFull)
            c.Heart(Makings.Glaze(new(240, 74, 84)), new(0, -30, 4), 4);
    }).Seen(0, 12), 120, 195, 5.2f, Footing.Free), brightness: 1);

    /// <summary>The dial, as large as it gets.</summary>
    private sealed class Dialplate() : SmallSet(ChemistryRoom.Near, centimetre: Unit, above: 0, far: 900)
    {
        protected override void Behind(Painter p)
        {
            p.BlurredAround(ChemistryRoom.Ground, 1412, 280, 4);
            p.Fill(Whole, new SKColor(58, 40, 96).Fade(0.35f), 0);
        }

        protected override void Build(Set set)
        {
            var radius = Radius / Unit;
            set.Shape(c =>
            {
                using (c.At(0, 0, -6, nod: 90))
                {
                    // With a radius of 32.2 the text must read 41.2 with a point, whatever the
                    // machine's language, or the path breaks.
                    c.Turned(ChemistryClay.Lilac, FormattableString.Invariant($"M0 4L{radius + 9} 4L{radius + 9} -3L0 -3Z"), 1.2f);
                    c.Turned(new(new(196, 180, 200), Grain.None, 1, 0, 0.1f), FormattableString.Invariant($"M0 -2L{radius + 7} -2L{radius + 7} -3.6L0 -3.6Z"), 0.4f);
                }
                c.Ring(Makings.Brass, new(0, 0, -2.4f), radius + 8, 1);
                // At 25.2 this ring lies just beyond the long hand, whose 250 pixels make 25
                // units.
                c.Ring(ChemistryClay.Lilac, new(0, 0, -2.4f), radius - 7, 0.5f);
                // Twelve marks, by the same angles as the heads in Arrange, so each points at an
                // animal. They run from 23.2 to 20.2, inside the ring.
                for (var i = 0; i < 12; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                    c.Rod(ChemistryClay.Lilac, 0.4f, 0.4f, 0, new(sin * (radius - 9), -cos * (radius - 9), -2.2f), new(sin * (radius - 12), -cos * (radius - 12), -2.2f));
                }
                // The ledges under the bowls. They follow the places in Arrange by hand: 128 less
                // the middle's 630 is about -50 units, and the two rows are 600 pixels or 60 units
                // apart.
                foreach (var (x, y) in new[] { (-50f, -21f), (50, -21), (-50, 39), (50, 39) })
                    c.Block(ChemistryClay.Wood.Lit(0.1f), new(x, y, -2), new(25, 2.4f, 16), 0.8f);
            });
        }
    }
}
