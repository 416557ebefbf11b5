/*
 * Builds a sliding puzzle in which four dormice have to reach the beds with their own blankets.
 * One number from 0 to 3 stands for a blanket, its name, its bed and the dormouse that belongs
 * there, so the tables must keep the same order. House gives the places and ways to the painted
 * board as well as to the moving pieces, which keeps them in line. Arrange puts the picture down
 * first, then the mover, the nodes and the dormice.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Four felt dormice lie in the wrong beds. A corridor leads from bed to bed, and it is narrow.</summary>
public sealed class DormiceBoard : PuzzleDesign
{
    /// <summary>Pink, green, yellow and blue.</summary>
    private static readonly (SKColor Colour, string Sign)[] Blankets = [(new(226, 120, 156), "plain-circle"),
        (new(84, 164, 104), "plain-square"), (new(236, 186, 70), "round-star"), (new(76, 130, 206), "moon")];

    /// <summary>
    /// In the order of Blankets. The names also go into the names of the cutouts, so they have to
    /// differ.
    /// </summary>
    private static readonly string[] Names = ["pink", "green", "yellow", "blue"];

    /// <summary>Who lies in each bed at first.</summary>
    private static readonly int[] Mixed = [1, 3, 0, 2];

    /// <summary>
    /// The letters are the beds, places 0 to 3, at x 186, 482, 778 and 1074. Below them runs a
    /// corridor of seven places, 148 apart, with a spare one between each two beds.
    /// </summary>
    private static readonly WayMap House = new(new(186, 330), across: 148, down: 250, """
        A       B       C       D
        |       |       |       |
        o - o - o - o - o - o - o
        """);

    /// <summary>The board as it lies in its case.</summary>
    internal static readonly Painting Picture = BoardPlate.Of("dormice-board-plate", ClinicLight.Control, p =>
    {
        var house = new SKRect(60, 30, 1200, 810);
        p.Shadow(house.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Makings.Glaze(new(236, 96, 84)), house, 26, Makings.Cloth(new(222, 238, 232)));
            // Takes each way in one direction only, so no groove is cut twice. A way is a line
            // without thickness; Shrink(-71) makes it 142 wide, so the one below bed A reaches
            // from x 115 to 257.
            foreach (var (from, to) in House.Ways.Where(way => way.From < way.To).Select(way => (House.Places[way.From], House.Places[way.To])))
                plan.Slab(c, Makings.Cloth(new(84, 126, 206)), new SKRect(from.X, from.Y, to.X, to.Y).Shrink(-71), 0.2f, 9, 1.4f, cut: true);
            for (var i = 0; i < 30; i++)         // a night sky on the wallpaper
                c.Sign(Makings.Glaze(new(255, 214, 110)), i % 5 == 2 ? "moon" : "round-star", plan.At(124 + i % 15 * 72, i < 15 ? 96 + i % 2 * 26 : 706 + i % 2 * 34, 1.6f), 2.4f, 0.5f);
            // The frames hang at x 334, 630 and 926, in the wall left between the grooves. The
            // middle one shows a moon.
            for (var room = 0; room < 3; room++)          // pictures between the rooms
            {
                var (x, y) = ((House.Places[room].X + House.Places[room + 1].X) / 2, 330f);
                plan.Slab(c, Material.Brass.Lit(0.1f), Paths.Rect(x - 44, y - 52, 88, 104), 1, 2.6f, 0.4f);
                plan.Slab(c, Makings.Glaze(new(70, 96, 156)), Paths.Rect(x - 34, y - 42, 68, 84), 2, 2.8f, 0.2f);
                c.Sign(Makings.Glaze(new(255, 226, 140)), room == 1 ? "moon" : "round-star", plan.At(x, y, 2.8f), 4.4f);
            }
        });
        for (var bed = 0; bed < 4; bed++)
        {
            p.PutAt(Bed(bed).Seen(0, 74), House.Places[bed].X, House.Places[bed].Y + 66, 7.4f, Footing.Lying);
            // The same sign is on the nightcap, so bed and dormouse can be matched without the
            // colours.
            p.Cut(Blankets[bed].Sign, House.Places[bed].X, House.Places[bed].Y + 34, 46, Blankets[bed].Colour.Lit(0.5f), 1);
        }
    });

    /// <summary>A cot with a thick felt blanket.</summary>
    private static Sculpture Bed(int number) => new(c =>
    {
        var felt = new Material(Blankets[number].Colour.Lit(-0.1f), Grain.Cloth, 1.4f);
        // The board at the head is 12 high, the one at the foot 8.
        foreach (var z in new[] { -32f, 3 })
            c.Block(Material.Walnut.Lit(0.1f), new(0, -4, z), new(25, z < 0 ? 12 : 8, 2.6f), 1);
        c.Block(Material.Linen.Of(new(214, 214, 204)), new(0, -3, -14.6f), new(22, 5, 33), 2);
        c.Block(Material.Linen.Of(new(226, 226, 218)), new(0, -6, -25), new(18, 4, 9), 2);
        c.Block(felt, new(0, -5, -8), new(24, 5, 21), 2.2f);
        c.Block(felt.Lit(0.24f), new(0, -6.2f, -17.6f), new(24.2f, 4.6f, 4), 1.8f);
        for (var i = 0; i < 6; i++)
            c.Rod(Makings.Cloth(Makings.Cream), 0.35f, 0.35f, 0, new(i * 3.8f - 10.4f, -7.6f, 0.6f),
                new(i * 3.8f - 8.6f, -7.6f, 0.6f));
    });

    protected override void Arrange()
    {
        Put(Picture);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_7.DormiceBoardSolved, Audio(HouseSounds.Cloth), Use(InterfaceSounds.Hint));
        (board.FindsItsWay, board.MoveSeconds, board.Delay, board.SkipDelay) = (true, 0.22f, 2, 2);
        Nodes(House, 120, Knobs.Halo("dormice-board-open", 74, new(190, 250, 226)));
        for (var bed = 0; bed < 4; bed++)
        {
            var mouse = Put($"{Names[Mixed[bed]]} dormouse", Dormouse(Mixed[bed]), House.Places[bed], takesHits: true)
                .Object.Add<Walker>();
            (mouse.Home, mouse.Answer) = (bed, Mixed[bed]);
            Glows(mouse, Knobs.Halo("dormice-board-picked", 118, new(255, 224, 150)));
        }
        // The piece is centred on the house, whose middle is x 630.
        board.Shine = Unlit("all asleep", Asleep, new(630, 250));
    }

    /// <summary>A small snore over each bed.</summary>
    private static readonly Painting Asleep = Cutout.Piece("dormice-board-asleep", 1100, 150, p =>
    {
        for (var bed = 0; bed < 4; bed++)
            foreach (var (x, y, size) in new[] { (44f, 104f, 13f), (56, 74, 19), (70, 34, 27) })
            {
                // The piece is 1100 wide around 630, so its left edge lies at 80 on the board.
                // Taking 80 off turns a bed's x into one within the piece.
                using var snore = Paths.Parse("M0 0H1L0 1H1", House.Places[bed].X - 80 + x, y, size);
                p.Line(snore, new(52, 44, 74), 10);
                p.Line(snore, new(255, 244, 206), 5);
            }
    }, brightness: 1);

    /// <summary>Curled up, in a nightcap of the colour of the right blanket.</summary>
    private static Painting Dormouse(int number) => Cutout.Piece($"dormice-board-{Names[number]}", 164, 164, p =>
    {
        p.PutAt(Mouse(number).Seen(0, 20), 80, 150, 7, Footing.Lying);
        p.Cut(Blankets[number].Sign, 74, 44, 28, Blankets[number].Colour.Lit(0.6f), 0);
    }, brightness: 0.95f);

    /// <summary>
    /// The number only chooses the colour of the cap.
    /// </summary>
    private static Sculpture Mouse(int number) => new(c =>
    {
        Material fur = new(new(178, 152, 132), Grain.Cloth, 0.8f), cap = new(Blankets[number].Colour, Grain.Cloth),
            skin = Makings.Cloth(new(240, 158, 160));
        c.Ball(fur, new(0, -5, -1), new Vector3(9, 6, 7));
        c.Bend(skin, 1, 0.5f, 0, new(7, -3, 2), new(10, -1.6f, 5), new(7.6f, -1.2f, 9), new(3, -1.2f, 9.4f), new(1, -1.2f, 12));
        c.Ball(fur.Lit(0.05f), new(-1, -8, 4), new Vector3(6.2f, 5.2f, 5));
        c.Ball(fur.Lit(0.2f), new(-1, -6.4f, 8), new Vector3(2.9f, 2.3f, 3.4f));
        c.Ball(Makings.Glaze(new(214, 84, 104)), new(-1, -7.2f, 11.2f), 1);
        c.Block(Makings.Glaze(Makings.Cream), new(-1, -4.2f, 10.2f), new(1.5f, 1.7f, 0.5f), 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            // The head is centred on x -1, hence the -1 in the paired parts: the ears stand at 6.6
            // and -8.6.
            c.Ball(fur, new(side * 7.6f - 1, -12.4f, 2), new Vector3(4.5f, 4.6f, 1.3f));
            c.Ball(skin, new(side * 7.6f - 1, -12.2f, 3), new Vector3(3.2f, 3.3f, 0.8f));
            // The middle point lies lower than the ends, which makes a closed eye.
            c.Bend(Makings.Dark, 0.38f, 0.38f, 0, new(side * 3.6f - 2.2f, -9, 8.2f), new(side * 3.6f - 1, -8.2f, 8.7f),
                new(side * 3.6f + 0.2f, -9, 8.2f));
            foreach (var up in new[] { -1, 1 })
                c.Rod(Makings.Dark, 0.16f, 0.12f, 0, new(side * 2.4f - 1, -6.2f + up * 0.5f, 9.8f),
                    new(side * 7 - 1, -6 + up * 1.4f, 10));
        }
        c.Bend(cap, 4.6f, 1.3f, 0, new(-1, -12, 3.4f), new(0, -16, 2.6f), new(4.4f, -18.2f, 3), new(8, -15.4f, 5));
        using (c.At(-1, -11.6f, 3.6f, nod: 12))
            c.Hoop(Makings.Cloth(Makings.Cream), 0, 4.6f, 1.1f);
        c.Ball(Makings.Cloth(Makings.Cream), new(8.4f, -13.6f, 5.6f), 1.8f);
    });
}
