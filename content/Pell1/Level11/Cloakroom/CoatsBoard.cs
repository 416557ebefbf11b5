/*
 * Lays out the sliding puzzle in which four coats travel round a ring of rail to the hooks with
 * their signs. Rail turns a small drawn map into nodes, and Hooks gives each coat a starting
 * letter and a goal letter on it. Plate paints the board from both, so the picture and the
 * playable nodes cannot drift apart. Arrange puts down the plate, the mover and the nodes, then
 * adds one walker for each coat. The index in Hooks is also the index in CloakroomRoom.Hooks,
 * which supplies cloth and sign.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The ring of rail, seen from below. Each coat wants the hook that bears its sign.</summary>
public sealed class CoatsBoard : PuzzleDesign
{
    /// <summary>Hooks stand outside: north, west, east, south.</summary>
    private static readonly WayMap Rail = new(new(310, 110), across: 160, down: 160, """
                N
                |
            o - o - o
            |       |
        W - o       o - E
            |       |
            o - o - o
                |
                S
        """);

    /// <summary>The hook where each coat hangs at first, and its own.</summary>
    private static readonly (char Start, char Home)[] Hooks = [('N', 'S'), ('W', 'E'), ('E', 'W'), ('S', 'N')];

    /// <summary>
    /// Rail and Hooks are declared above because this drawing reads both. With 160 between nodes,
    /// the map's middle is 310 + 2 * 160 = 630 across and 110 + 2 * 160 = 430 down, just where the
    /// lamp is put.
    /// </summary>
    private static readonly Painting Plate = BoardPlate.Of("coats-board-plate", Mood.Board, p =>
    {
        p.Sculpt((c, plan) =>
        {
            var (wood, brass) = (new Material(new(124, 70, 78), Grain.Wood) { Carved = 1 }, ClayPlates.Gold);
            for (var i = 0; i < 34; i++)                                  // curtains to both sides
                plan.Bend(c, Makings.Cloth(new SKColor(168, 84, 152).Lit(i % 2 * 0.1f)), 28, (i * 39 - 12, -60, -4), (i * 39 - 18 + i % 3 * 6, 430, -3.4f), (i * 39 - 12, 920, -4));
            plan.Slab(c, wood.Lit(0.16f), new SKRect(150, -60, 1110, 920), -3, 3, 1.4f);
            // The cut makes a well from 190 to 1070, and the six boards then fill it: they start
            // at 194, are 143 wide with gaps of 3, and end at 1067.
            plan.Slab(c, wood.Lit(-0.4f), new SKRect(190, -80, 1070, 940), 1, 9, 0.6f, cut: true);
            for (var i = 0; i < 6; i++)
                plan.Slab(c, wood.Lit(i * 5 % 3 * 0.05f), SKRect.Create(194 + i * 146, -80, 143, 1020), -2, 1.6f, 0.8f);
            plan.Disc(c, brass, 630, 430, 84, 1, 3.4f, 0.6f);        // the lamp that the ring goes round
            c.Ball(new(new(255, 226, 164), Grain.None) { Glow = 0.3f }, plan.At(630, 430, 3), new Vector3(7, 7, 3));
            // The sign goes to the coat's goal, not to its start. Coat 0 starts at N, so its oak
            // leaf is beside S.
            foreach (var (i, (_, home)) in Hooks.Index())
            {
                // For N and S the sign lies 140 to the right, for W and E 140 above. A coat piece
                // reaches 75 from its node, and 140 less the disc's 64 leaves 76, so the sign
                // stays uncovered.
                var (hook, sign) = (Rail.PlaceOf(home), Rail.PlaceOf(home) + BesideTheHook(home));
                plan.Bend(c, brass.Lit(-0.1f), 9, (hook.X, hook.Y, 2), (sign.X, sign.Y, 2));
                plan.Disc(c, brass, sign.X, sign.Y, 64, 1, 3, 0.5f);
                plan.Disc(c, Makings.Glaze(CloakroomRoom.Hooks[i].Cloth.Lit(-0.12f)), sign.X, sign.Y, 54, 2, 3.6f, 0.4f);
                c.Sign(Makings.Glaze(new(255, 240, 206)), CloakroomRoom.Hooks[i].Sign, plan.At(sign.X, sign.Y, 3.8f), 7.4f, 0.8f);
            }
        });
        p.Ways(Rail, ClayPlates.Gold, 14, 36);
    });

    /// <summary>Where its sign is seen though a coat hangs there.</summary>
    private static SKPoint BesideTheHook(char hook) => hook is 'N' or 'S' ? new(140, 0) : new(0, -140);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_11.CoatsBoardSolved, Audio(HouseSounds.Cloth), Use(HouseSounds.LockOpens));
        Nodes(Rail, 110, Knobs.Halo("coats-board-open", 90, new(255, 226, 150)));
        for (var i = 0; i < Hooks.Length; i++)
        {
            var coat = Put($"coat {i}", Coat(i), Rail.PlaceOf(Hooks[i].Start), takesHits: true).Object.Add<Walker>();
            (coat.Home, coat.Answer) = (Rail.Find(Hooks[i].Start), Rail.Find(Hooks[i].Home));
            Glows(coat, Knobs.Halo("coats-board-picked", 140, new(255, 204, 112)));
        }
    }

    /// <summary>A short coat with its sign as a button.</summary>
    private static Painting Coat(int number) => Cutout.Piece($"coats-board-{number}", 150, 150, p =>
    {
        var (cloth, sign) = CloakroomRoom.Hooks[number];
        p.PutAt(new Sculpture(c =>
        {
            // The coat is lowered by 80, which brings its collar to -25 and its hem to 80. The cut
            // at 29 then keeps only the top, so the piece fits its square of 150.
            using (c.At(0, 80, 0))
                c.Put(Coats.Of(cloth, weave: 0.2f));
            c.CutBelow(29);
            // The button is added after the cut and outside the shifted block, so its place is
            // counted from the piece's own middle.
            c.Ball(Makings.Glaze(new(255, 214, 128)), new(0, -3, 12), new Vector3(16, 16, 4));
            c.Sign(Makings.Dark, sign, new(0, -3, 16), 25, 2);
        }).Seen(0, 0), 75, 78, 2.2f, Footing.Free);
    }, brightness: 1);
}
