/*
 * Wires the tube post into the scene and shapes all that is seen of it. TubeClay holds the layout
 * and the sculptures; TubeBoard reads both for the puzzle, while TubeCase and TubePost paint the
 * same case at two scales, near for the board and farther off for the zoom. The solved way runs
 * through places 0, 4, 5, 1, 2, 6, 10 and 11, and each piece has to open towards the one before
 * and the one after. AtTubePost begins with the muddled tubes in sight and the ordered ones
 * hidden, and the basket's clip swaps them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>
    /// Null until AtTubePost has run, so whatever uses it has to come later.
    /// </summary>
    private Puzzle tubes = null!;

    private void AtTubePost()
    {
        var post = ZoomShot(37, radio.Area("tube post", 380, 240, 220, 330), TubePost.Ground);
        var basket = StepsIn(21, post);
        // The tubes in order and the capsule are painted into the close view from the start and
        // only wait unseen. The clip on the basket shows them.
        var (order, capsule) = (post.Part(TubePost.Order).Hidden(), post.Part(TubePost.Capsule).Hidden());
        var patch = post.Collectable(Patch, TubePost.Patch).Hidden();
        Place muddle = post.Group("muddle"), far = radio.Group("muddle from afar");
        var tubing = muddle.Area("tubing", TubePost.Tubing);
        post.Greets(Line(37), of: tubing);
        // Muddle and order change places at the same moment, 0, so the case is not seen empty. The
        // capsule is moved by 12 and is back at 0.3, before the patch begins to appear at 0.4. The
        // muddle in the radio room is a group of its own and needs its own Hides.
        basket.Automatic().Sounds(HouseSounds.Cloth).Plays(1, clip => clip.Hide(muddle, 0).Show(order, 0).Show(capsule, 0)
            .Shift(capsule, 0, -12, 0, 0.14f).Shift(capsule, 0, 0, 0.14f, 0.3f).Appear(patch, 0.4f, 0.8f)).Hides(far);
        tubes = Puzzle(2, tubing, TubeCase.Ground, new TubeBoard()).Tips("Pell_L20_Hint_Tube", "Pell_L20_Hint_Tube_2");
        tubes.Says(tubes.Manager.OnPuzzleOpened, "Pell_L20_Hint_Tube");
        tubes.Solved.Calls(script.OnPuzzle2Completed);
        post.Area("mouse", TubePost.Mouse).Says("Pell_L20_Mouse");
        muddle.FromAfar(TubePost.CaseAt.Left, TubePost.CaseAt.Top, TubePost.CaseAt.Width, tubes);
        // These numbers belong with those of the next call. Taking the close view as 1260 wide, it
        // is shrunk to 347 there, so CaseAt becomes 955 * 347 / 1260 = 263 wide, at about 357 and
        // 330. Move one and the other has to follow, or the tubes jump when they are solved.
        far.FromAfar(356, 330, 264, tubes);
        radio.FromAfar(315, 301, 347, order, capsule);
    }
}

/// <summary>The works of the tube post, in centimetres from the middle of their case: twelve places, eight pieces of tube, one letter in a hurry.</summary>
internal static class TubeClay
{
    /// <summary>Of one place.</summary>
    public const float Size = 12;

    /// <summary>
    /// Y grows downwards, so Up is negative. These have to stand above Pieces, because static
    /// fields are filled in the order of the text and Pieces would otherwise copy zeros.
    /// </summary>
    private static readonly Vector3 Left = new(-1, 0, 0), Right = new(1, 0, 0), Up = new(0, -1, 0), Down = new(0, 1, 0);

    /// <summary>Where each piece belongs, and the sides to which it opens. The last two are screwed down.</summary>
    public static readonly (int Column, int Row, Vector3 From, Vector3 To)[] Pieces =
    [
        (0, 0, Left, Down), (0, 1, Up, Right), (1, 1, Left, Up), (1, 0, Down, Right), (2, 1, Up, Down), (3, 2, Left, Right),
        (2, 0, Left, Down), (2, 2, Up, Right),
    ];

    /// <summary>Which place each loose piece has at first, row by row.</summary>
    public static readonly int[] Start = [4, 8, 9, 6, 7, 3];

    /// <summary>Where each piece belongs.</summary>
    public static int Answer(int piece) => Pieces[piece].Row * 4 + Pieces[piece].Column;

    /// <summary>
    /// Undoes what Answer does: place 6 is column 6 % 4 = 2 and row 6 / 4 = 1, which lies at (6,
    /// 0).
    /// </summary>
    public static Vector3 Place(int place) => At(place % 4, place / 4);

    /// <summary>
    /// Taking off 1.5 columns and 1 row puts the middle of the grid at zero, so centres run from
    /// -18 to 18 across and from -12 to 12 down.
    /// </summary>
    private static Vector3 At(int column, int row) => new((column - 1.5f) * Size, (row - 1) * Size, 0);

    /// <summary>Loose ones have a back of wood and two knobs, the others are screwed to iron.</summary>
    public static Sculpture Piece(int number) => new(c =>
    {
        var (_, _, from, to) = Pieces[number];
        // The length of Start divides the two kinds, here and in TubeBoard, so loose pieces have
        // to come first in Pieces, and a new one needs an entry in both lists.
        var isLoose = number < Start.Length;
        c.Block(isLoose ? Oak.Of(new(238, 172, 110)) with { Strength = 0.4f } : Glaze(new(92, 122, 178)), new(0, 0, 0), new(Size - 0.5f, Size - 0.5f, 1.6f), 0.7f);
        // Both loops go over the sides, so every corner gets a knob or a screw.
        foreach (var x in AnimalParts.Sides)
            foreach (var y in AnimalParts.Sides)
                if (isLoose)
                    c.Ball(Brass.Lit(-0.1f), new(x * 4.7f, y * 4.7f, 0.9f), new Vector3(0.5f, 0.5f, 0.3f));
                else
                {
                    c.Ball(Steel.Lit(0.2f), new(x * 4.4f, y * 4.4f, 0.9f), new Vector3(0.95f, 0.95f, 0.5f));
                    // The slot of the screw lies at 1.4, the top of a head that is 0.5 high over
                    // 0.9. Any lower and the head would swallow it.
                    c.Rod(Makings.Dark, 0.16f, 0.16f, 0, new(x * 4.4f - 0.6f, y * 4.4f, 1.4f), new(x * 4.4f + 0.6f, y * 4.4f, 1.4f));
                }
        var brass = ClayPlates.Gold.Lit(isLoose ? 0.1f : -0.04f);
        Vector3 up = new(0, 0, 2);
        // Opposite ends make a straight tube, as in pieces 4 and 5. The minus zeros in -to do no
        // harm, since they compare equal to zero. The other pieces turn a corner, and (from + to)
        // * 1.05 draws their middle towards it: Left and Down give (-1.05, 1.05). Both kinds stop
        // at 5.7, just short of the cell's edge at 6.
        if (from == -to)
            c.Rod(brass, 2, 2, 0, from * 5.7f + up, to * 5.7f + up);
        else
            c.Bend(brass, 2, 2, 0, from * 5.7f + up, from * 3.4f + up, (from + to) * 1.05f + up, to * 3.4f + up, to * 5.7f + up);
        // A collar is wider than its tube, 2.5 against 2, and ends at 5.5, so a bit of tube looks
        // out beyond it.
        foreach (var end in new[] { from, to })
            c.Rod(brass.Lit(0.14f), 2.5f, 2.5f, 0, end * 4.9f + up, end * 5.5f + up);
    });

    /// <summary>The case without its pieces: where the letter waits, a basket, and what lives in the four places that no tube needs.</summary>
    public static Sculpture Case { get; } = new(c =>
    {
        c.Block(RadioClay.Bakelite.Lit(-0.1f), new(0, 0, -3.4f), new(54, 42, 4), 2.4f);
        c.Block(Brass.Lit(-0.06f), new(0, 0, -2), new(50.4f, 38.4f, 2.4f), 1.2f);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 4; column++)
                c.Block(new Material(new(52, 92, 84), Grain.Cloth, 1, 0.5f), At(column, row) - new Vector3(0, 0, 1.4f), new(Size - 0.3f, Size - 0.3f, 1.6f), 0.4f);
        // The inlet takes its height from place 0, whose piece opens to the left, and the outlet
        // further down from place 11, whose piece opens to the right. If the way through the case
        // begins or ends elsewhere, these two have to move with it.
        var inlet = At(0, 0);
        c.Rod(Brass, 2.3f, 2.3f, 0, new(-24.4f, inlet.Y, 1.6f), new(-26.4f, inlet.Y, 1.6f));
        using (c.At(-25.6f, inlet.Y, 1.6f, 0, 0, -90, 0.74f))
        {
            c.Turned(Brass.Lit(0.08f), "M0 0L2.6 0L5.6 -8L6 -9L0 -9Z", 0.4f);
            // The cut comes after the flared body, because it hollows out what already stands
            // there.
            c.Turned(Makings.Dark, "M0 -5L4 -6L5.2 -9.4L0 -9.4Z", 0.2f, cut: true);
        }
        var outlet = At(3, 2);
        c.Rod(Brass, 2.3f, 2.3f, 0, new(24.4f, outlet.Y, 1.6f), new(31, outlet.Y, 1.6f));
        c.Block(Brass.Lit(0.12f), new(32, outlet.Y - 0.2f, 1.8f), new(6.4f, 6, 6), 0.7f);        // a corner of cast brass, and a mouth like that on the left
        foreach (var x in AnimalParts.Sides)
            c.Ball(Steel.Lit(0.2f), new(32 + x * 2, outlet.Y - 1.8f, 4.9f), new Vector3(0.6f, 0.6f, 0.3f));
        // Turned by 180, the mouth looks down into the basket, which both views put at 32.6, close
        // to the 32 here.
        using (c.At(32, outlet.Y + 2.2f, 2, roll: 180, scale: 0.56f))
            c.Turned(Brass.Lit(0.08f), "M0 0L3.4 0L6.4 -6L7 -7L0 -7Z", 0.4f);
        Neighbours(c);
    });

    /// <summary>A gauge, a lamp, a small door with somebody in it, and a sign with an envelope.</summary>
    private static void Neighbours(Clay c)
    {
        // Places 3, 7, 8 and 9 are the ones that no answer uses. Start puts a loose tube on each
        // of them, so all four neighbours are covered at first and come to light as the tubes are
        // moved. A new answer or a new start has to be checked against this.
        using (c.At(At(3, 0).X, At(3, 0).Y, 0))
        {
            c.Ball(Brass, default, new Vector3(5, 5, 1));
            c.Dial(new(0, 0, 0.8f), 4.2f, Brass.Lit(0.1f), 0.62f, 0.62f);
        }
        using (c.At(At(3, 1).X, At(3, 1).Y, 0))
        {
            c.Block(RadioClay.Ivory, default, new(9.6f, 8, 0.8f), 0.6f);
            c.Block(RadioClay.Bottle, new(0, 0, 0.4f), new(7, 4.8f, 0.6f), 0.3f);
            c.Rod(RadioClay.Ivory, 0.24f, 0.24f, 0, new(-3.2f, -2.1f, 0.8f), new(0, 0.6f, 0.8f), new(3.2f, -2.1f, 0.8f));
        }
        using (c.At(At(0, 2).X, At(0, 2).Y, 0))
        {
            c.Cut(new(new(22, 28, 40), Grain.None), "M-3.6 5L-3.6 0C-3.6 -4.8 3.6 -4.8 3.6 0L3.6 5Z", 0.9f, 0.2f);
            var mouse = Cloth(new(176, 168, 176));
            c.Ball(mouse, new(0, 2.4f, 0.8f), new Vector3(2.4f, 2.6f, 1.6f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(mouse.Lit(0.05f), new(side * 2, -0.6f, 0.6f), new Vector3(1.5f, 1.5f, 0.5f));
                c.Ball(Glaze(new(240, 160, 160)), new(side * 2, -0.6f, 1.1f), new Vector3(0.9f, 0.9f, 0.2f));
                c.Ball(Makings.Dark, new(side * 0.9f, 1.7f, 2.3f), 0.34f);
            }
            c.Ball(Glaze(new(236, 120, 130)), new(0, 2.9f, 2.5f), 0.45f);
            // A sill along the lower edge of the door, where the mouse's body ends.
            c.Rod(Brass, 0.5f, 0.5f, 0, new(-4.6f, 5.2f, 0.6f), new(4.6f, 5.2f, 0.6f));
        }
        using (c.At(At(1, 2).X, At(1, 2).Y, 0))
        {
            c.Ball(Brass, default, new Vector3(3.4f, 3.4f, 0.8f));
            c.Ball(new(new(255, 92, 70), Grain.None) { Glow = 0.6f }, new(0, 0, 0.8f), new Vector3(2.2f, 2.2f, 1.4f));
        }
    }

    /// <summary>A letter travels between two caps of felt. It lies across, 10 long.</summary>
    public static Sculpture Capsule { get; } = new(c =>
    {
        c.Rod(RadioClay.Signal, 1.9f, 1.9f, 0, new(-3.4f, 0, 0), new(3.4f, 0, 0));
        foreach (var side in AnimalParts.Sides)
            c.Rod(Cloth(new(70, 122, 168)), 2.3f, 2.3f, 0, new(side * 3.4f, 0, 0), new(side * 4.2f, 0, 0));
        c.Block(RadioClay.Ivory, new(0, 0, 1.5f), new(4, 2.2f, 1), 0.4f);
        c.Ball(RadioClay.Signal.Lit(-0.2f), new(0, 0, 2), new Vector3(0.6f, 0.6f, 0.3f));
    });

    public static Sculpture Basket { get; } = new(c =>
    {
        // The rim is at -9, since Y grows downwards, and the basket narrows from 7.2 there to 5.8
        // at its floor. The comparison with -9 is exact, because the number comes straight from
        // this list.
        foreach (var (y, radius) in new[] { (-9f, 7.2f), (-6, 6.8f), (-3, 6.4f), (0, 5.8f) })
            c.Hoop(Brass.Lit(y == -9 ? 0.1f : -0.15f), y, radius, y == -9 ? 0.5f : 0.3f);
        // The wires run from the radius of the lowest hoop to that of the rim. Change one of those
        // radii and these have to change too.
        foreach (var at in Circle(14, 1, 0))
            c.Rod(Brass.Lit(-0.1f), 0.3f, 0.3f, 0, new(at.X * 5.8f, 0, at.Z * 5.8f), new(at.X * 7.2f, -9, at.Z * 7.2f));
        c.Turned(Cloth(new(52, 116, 94)), "M0 0L5.6 0L5.6 -0.8L0 -0.8Z", 0.3f);
    });
}

/// <summary>The case from near, without its pieces: the ground of the board.</summary>
internal sealed class TubeCase() : RadioView(490, 400, centimetre: 190 / TubeClay.Size, above: 0, far: 330, Mood.Board)
{
    /// <summary>
    /// Has to stand above Ground, which is made from it while the static fields are being filled.
    /// </summary>
    private static readonly TubeCase View = new();
    public static Painting Ground { get; } = View.Background("tube-case");

    protected override void Build(Set set)
    {
        TubePost.Wall(set);
        // No tubes are put in here, because the board lays its own movable ones over this picture.
        // The case has the same place and depth as in TubePost.
        set.Put(TubeClay.Case, 0, 0, -1.6f);
        set.Put(TubeClay.Basket, 32.6f, 26, 2);
    }
}

/// <summary>Brass tubes come from every floor, and all of them end in one case. Somebody has tidied it.</summary>
internal sealed class TubePost() : RadioView(490, 400, centimetre: 12, above: 0, far: 260)
{
    /// <summary>Somebody blows through a tube, and a letter rattles in it.</summary>
    public static readonly Effect Puff = new("tube-post-puff", 0.59, -21, new(600, 640, 200, 4500), () => Hiss.White(0.6, 2061).Sweep(t => 500 + 900 * t, 1.1).Shape(t => Math.Min(1, t * 20) * Math.Min(1, (0.6 - t) * 5))
        .Add(Resonator.Brass.Strike(820, 0.16, 0.3), 0.12, 0.25).Add(Resonator.Brass.Strike(960, 0.16, 0.3), 0.3, 0.2).Cut(0, 0.62).Fade(0.01, 0.1));

    /// <summary>
    /// The paintings below are made from this view, so it comes first. A name given to Part has to
    /// be the one that Build gives to Apart.
    /// </summary>
    private static readonly TubePost View = new();
    public static Painting Ground { get; } = View.Background("tube-post");
    public static Painting Order { get; } = View.Part("tubes-in-order");
    public static Painting Capsule { get; } = View.Part("capsule-in-the-basket");
    public static Painting Patch { get; } = View.Part("patch-in-the-basket");

    /// <summary>The loose tubes with all that they join, and where the picture of <see cref="TubeCase"/> would lie.</summary>
    public static readonly SKRectI Tubing = SKRectI.Create(160, 200, 910, 460), CaseAt = SKRectI.Create(152, 104, 955, 652);

    /// <summary>In its small door.</summary>
    public static readonly SKRectI Mouse = SKRectI.Create(354, 514, 120, 120);

    /// <summary>Ochre boards, and brass tubes that come from above.</summary>
    public static void Wall(Set set)
    {
        set.Wall(RadioClay.Ochre.Lit(-0.1f) with { Strength = 0.4f }, 0, 44, -9, 150, 90, 13);
        set.Shape(c =>
        {
            // The pipes keep clear of the case, which reaches 27 to each side. The index makes
            // every other pipe lighter and sets the collars of each one 2 lower than those of its
            // neighbour, from -24 at the first to -16 at the last.
            foreach (var (i, x) in new[] { -46f, -38, 38, 46, 54 }.Index())
            {
                c.Rod(Brass.Lit(i % 2 * 0.1f - 0.12f), 2.4f, 2.4f, 0, new(x, -60, -6), new(x, 60, -6));
                foreach (var y in new[] { -24f, 14 })
                    c.Rod(Brass.Lit(0.1f), 3, 3, 0, new(x, y + i * 2, -6), new(x, y + 2 + i * 2, -6));
            }
        });
    }

    protected override void Build(Set set)
    {
        Wall(set);
        set.Put(TubeClay.Case, 0, 0, -1.6f);
        set.Put(TubeClay.Basket, 32.6f, 28, 2);
        set.Apart("capsule-in-the-basket", TubeClay.Capsule, 34.4f, 18.6f, 1, 16, 0, -52, 0.9f);
        set.Apart("patch-in-the-basket", RadioFinds.Patch, 31, 19.4f, 3, 0, 66, -12, 0.6f);
        // All eight pieces at their answers, the two fixed ones as well, because the case has none
        // of its own. It is a part by itself so that the scene can keep it hidden until the tubes
        // are solved.
        set.Apart("tubes-in-order", new(c =>
        {
            for (var piece = 0; piece < TubeClay.Pieces.Length; piece++)
                using (c.At(TubeClay.Place(TubeClay.Answer(piece)).X, TubeClay.Place(TubeClay.Answer(piece)).Y, 0))
                    c.Put(TubeClay.Piece(piece));
        }), 0, 0, 0);
    }
}
