/*
 * Builds the glove puzzle: two turning discs with six gloves on each, joined by belts, and a hook
 * with pictures of the wanted pairs. Arrange puts down the ground, makes both discs through
 * Turntable, links them to each other and then fills the hook, which needs the gloves that the
 * discs gave back. Turning and checking are left to Manager, Disk, Glove and Hook, which get their
 * settings here. Left, Right and Wanted hold the puzzle itself, and Draw paints the gloves for
 * ground, discs and hook alike.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_10;
using Pell_Common.Pell_Level_10.Solving_02;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Left gloves on one disc, right gloves on the other. A belt takes the right one along with the left one; a crossed belt
/// turns the left one back. A picture on the hook shows which pair is wanted at the top.</summary>
public sealed class GloveBoard : SolvingDesign
{
    /// <summary>
    /// In pixels: the side of the square disc picture, and how far from its middle the gloves sit.
    /// </summary>
    private const int Disc = 560, Radius = 186;

    /// <summary>
    /// Glove numbers by place, clockwise from the top. A move turns both discs by one place, the
    /// same way or opposite ways, so the sum of their turns stays even. A pair can therefore meet
    /// at the top only if its two places add up to an even number: glove 2 has places 1 and 3,
    /// glove 5 has 4 and 2, glove 4 has 3 and 5. Check this before changing the order.
    /// </summary>
    private static readonly int[] Left = [1, 2, 3, 4, 5, 6], Right = [3, 6, 5, 2, 1, 4], Wanted = [2, 5, 4];

    private static readonly Material Wood = new(new(236, 176, 104), Grain.Wood, 1, 0.5f);

    public static Painting Ground { get; } = BoardPlate.Of("glove-board-plate", PensionLight.BackDoor, p =>
    {
        p.Sculpt((c, plan) =>
        {
            var plate = Paths.Rect(8, 14, 1244, 832);
            plan.Tray(c, Wood.Lit(-0.2f), plate, 28, Makings.Glaze(new(78, 108, 200)));
            // Seven columns by four rows. The shade goes by (column + 2 * row) % 3, so patches
            // side by side or one above the other always differ; i = 8 is column 1, row 1, and
            // gets 3 % 3 = 0, thus -0.08.
            for (var i = 0; i < 28; i++)            // lined with what was left of many gloves
                plan.Slab(c, Makings.Cloth(new SKColor(82, 114, 190).Lit((i % 7 + i / 7 * 2) % 3 * 0.1f - 0.08f)), SKRect.Create(38 + i % 7 * 169.4f, 44 + i / 7 * 193.5f, 168, 192), 0.6f, 2.3f, 1.1f);
            // Two belts: a straight one above, and a crossed one below.
            foreach (var (from, to) in new[] { (-130, -130), (-60, -60), (60, 130), (130, 60) })
                Belt(c, plan, new(540, DiscAt(0).Y + from), new(720, DiscAt(1).Y + to));
            // The marks stand at 250, just over the rim of the discs at 530 - 264 = 266, and point
            // out the place that counts as the top.
            foreach (var x in new[] { DiscAt(0).X, DiscAt(1).X })
                using (plan.From(c, x, 250, 2.4f))
                    c.Cut(Makings.Glaze(new(246, 194, 78)), "M-8.4 0L-8.4 -9C-8.4 -14 8.4 -14 8.4 -9L8.4 0Z", 2, 0.7f);
            plan.Slab(c, Material.Brass, Paths.Rect(616, 36, 28, 70), 2, 4, 0.8f);
            plan.Slab(c, Makings.Glaze(new(252, 242, 216)), Paths.Rect(530, 90, 200, 160), 2, 3.2f, 0.5f);
        });
        foreach (var x in new[] { DiscAt(0).X, DiscAt(1).X })
            Turntable(p, x, DiscAt(0).Y);
        // Seen on the page of help only: the gloves of the discs lie over them.
        foreach (var (number, cards) in new[] { Left, Right }.Index())
            for (var i = 0; i < cards.Length; i++)
            {
                // Place i is i * 60 degrees clockwise from the top, hence sin for x and minus cos
                // for y. Draw wants the foot of the glove and not its middle, so 60 is added: a
                // mitten 196 high at scale 0.6 is about 118, and half of that is near 60.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
                Draw(p, cards[i], isRight: number == 1, DiscAt(number).X + sin * (Radius - 12), DiscAt(number).Y - cos * (Radius - 12) + 60, 0.6f);
            }
    });

    /// <summary>
    /// The offsets given by the ground make the belts: -130 and -60 keep their height from disc to
    /// disc, while 60 and 130 change places and so cross.
    /// </summary>
    private static void Belt(Clay c, Elevation plan, SKPoint from, SKPoint to)
    {
        plan.Bend(c, Makings.Hide, 9, (from.X, from.Y, 2), (to.X, to.Y, 2));
        c.Stitches(Makings.Cloth(Makings.Straw), 11, plan.At(from.X, from.Y, 2.9f), plan.At(to.X, to.Y, 2.9f), 0.16f);
    }

    private static readonly Painting Wheel = Cutout.Piece("glove-board-disc", Disc, Disc, p => Turntable(p, Disc / 2f, Disc / 2f), brightness: 0.95f);

    /// <summary>
    /// Paints a bare disc, for the ground and for Wheel; the other Turntable puts a working one on
    /// the board. The shadow follows Disc, but the wooden profile is a fixed string out to 26.4, so
    /// the two have to be changed together.
    /// </summary>
    private static void Turntable(Painter p, float x, float y)
    {
        using (var shadow = Paths.Circle(x, y + 3, Disc / 2f - 16))
            p.Shadow(shadow, 9, 0.6f);
        p.Sculpt(x, y, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Wood, "M0 0L26.4 0L26.4 -2L25 -2.4L24.4 -1.8L0 -1.8Z", 0.4f);
            // The extra 30 degrees put the grooves halfway between the gloves, which sit at
            // multiples of 60.
            for (var i = 0; i < 6; i++)
                using (c.At(0, 0, 1.9f, roll: i * 60 + 30))
                    c.Rod(Wood.Lit(-0.42f), 0.3f, 0.3f, 0, new(0, -6, 0), new(0, -24, 0));
            using (c.At(0, 0, 1.6f, nod: 90))
                c.Turned(Material.Brass, "M0 0L4.4 0L3.6 -1.6L0 -2.2Z", 0.5f);
        });
    }

    private static SKPoint DiscAt(int number) => new(306 + number * 648, 530);

    /// <summary>
    /// The name holds kind, side and size, so different pictures get different names. At size 170
    /// the foot is at 156 and the scale 0.71, which leaves room for the cuff below.
    /// </summary>
    private static Painting Glove(int kind, bool isRight,
        int size) => Cutout.Piece($"glove-{kind}-{(isRight ? "right" : "left")}-{size}", size, size,
        p => Draw(p, kind, isRight, size / 2f, size * 0.92f, size / 240f), brightness: 1);

    /// <summary>1 oven glove, 2 red mitten, 3 lace, 4 rubber, 5 leather, 6 wool with stripes.</summary>
    private static void Draw(Painter p, int kind, bool isRight, float x, float foot, float scale)
    {
        using var place = p.At(x, foot, 0, scale);
        // The shapes are those of a right glove, and a left one is their mirror image. This has to
        // follow At, so that the glove is mirrored about its own x and not about the edge of the
        // picture.
        p.Canvas.Scale(isRight ? 1 : -1, 1);
        // Kinds run from 1 to 6; any other number fails at this index.
        var color = new SKColor[] { new(240, 196, 92), new(206, 52, 56), new(250, 246, 240), new(92, 196, 186), new(126, 74, 46),
            new(96, 116, 190) }[kind - 1];
        var isMitten = kind is 1 or 2;
        using var hand = Paths.Parse(isMitten
            ? "M-34 0L-36 -60C-52 -78 -74 -96 -72 -116C-68 -130 -50 -124 -36 -104"
                + "C-46 -150 -30 -196 6 -196C44 -194 52 -140 38 -66L34 0Z"
            : Gloves.Hand);
        p.Form(hand,
            new(color, kind == 5 ? Grain.Leather : kind == 4 ? Grain.None : Grain.Cloth, 0.6f, 0.6f, kind == 4 ? 0.5f : 0), 4, 5);
        // Stripes and dots are laid out wider than the hand and are cut off at its outline. The
        // cuff comes after this block, as it is broader than the wrist.
        using (p.Inside(hand))
        {
            if (kind == 1)
                for (var i = 0; i < 6; i++)
                    p.Line(-80, -20 - i * 34, 60, -60 - i * 34, new(206, 120, 60), 5);
            if (kind == 3)
                for (var i = 0; i < 24; i++)
                    p.Fill(Paths.Circle(-48 + i % 5 * 24, -10 - i / 5 * 34, 7), new(178, 160, 190));
            if (kind == 6)
                for (var i = 0; i < 6; i++)
                    p.Fill(Paths.Rect(-80, -200 + i * 36, 160, 15), new(250, 216, 120));
        }
        p.Form(new SKRect(-38, -16, 38, 10), new(color.Lit(kind == 3 ? -0.2f : 0.2f), Grain.Cloth), 8);
    }

    protected override void Arrange()
    {
        Put(Ground);
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_10.GloveBoardSolved,
            Audio(InterfaceSounds.WoodKnock, InterfaceSounds.Star1), Use(HouseSounds.LockOpens));
        // Both discs must exist before they can be linked, since each one names the other. The
        // lists of gloves keep the order of Left and Right, on which the lookup for the hook
        // depends.
        var (left, one) = Turntable(0, Left);
        var (right, other) = Turntable(1, Right);
        (board.Disk1, board.Disk2) = (left, right);
        (left.Takes, right.TurnsBack) = ([right], [left]);

        var hook = board.Hook = Spot("hook", new(630, 170)).Add<Hook>();
        (hook.Order, hook.Answer) = ([.. Wanted], Wanted.Length);
        foreach (var pair in Wanted)
        {
            hook.Pictures.Add(Put($"wanted {pair}", Pair(pair), new(630, 170)));
            // Adds two gloves for each wanted pair, left before right, in the order of Wanted. For
            // 5 these are one[4] and other[2]. A number missing from Left or Right would give
            // index -1 and throw.
            hook.Found.AddRange([one[Array.IndexOf(Left, pair)], other[Array.IndexOf(Right, pair)]]);
        }
    }

    private static Painting Pair(int kind) => Cutout.Piece($"glove-pair-{kind}", 190, 150, p =>
    {
        Draw(p, kind, isRight: false, 54, 134, 0.58f);
        Draw(p, kind, isRight: true, 136, 134, 0.58f);
    }, brightness: 1);

    private (Disk Disk, List<Drawable> Gloves) Turntable(int number, int[] cards)
    {
        var picture = Put($"disc {number}", Wheel, DiscAt(number), takesHits: true);
        picture.IsRound = true;
        var disk = picture.Object.Add<Disk>();
        (disk.StepDegrees, disk.Seconds, disk.Cards) = (60, 0.35f, [.. cards]);
        var gloves = new List<Drawable>();
        for (var i = 0; i < cards.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            // The position is counted from the corner of the disc picture, and the glove hangs on
            // the disc so that it turns along. Place 1 comes to about (441, 187).
            var glove = Put($"glove {cards[i]}", Glove(cards[i], isRight: number == 1, 170),
                new(Disc / 2f + sin * Radius, Disc / 2f - cos * Radius), on: disk.Object, takesHits: true);
            // Card is the place on the disc and not the glove number: glove 6 on the right disc
            // has Card 1.
            var touch = glove.Object.Add<Glove>();
            (touch.Disk, touch.Card) = (disk, i);
            // A glove is turned as far as its place, so its fingers point outwards and it stands
            // upright once that place is at the top.
            glove.Object.LocalAngle = -60 * i;
            gloves.Add(glove);
        }
        return (disk, gloves);
    }
}
