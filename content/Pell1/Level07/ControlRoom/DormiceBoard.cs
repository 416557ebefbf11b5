using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Four felt dormice lie in the wrong beds. A corridor leads from bed to bed, and it is narrow.</summary>
public sealed class DormiceBoard : PuzzleDesign
{
    /// <summary>Pink, green, yellow and blue.</summary>
    private static readonly (SKColor Colour, string Sign)[] Blankets = [(new(232, 138, 168), "plain-circle"),
        (new(104, 178, 118), "plain-square"), (new(238, 196, 92), "round-star"), (new(96, 146, 214), "moon")];

    private static readonly string[] Names = ["pink", "green", "yellow", "blue"];

    /// <summary>Who lies in each bed at first.</summary>
    private static readonly int[] Mixed = [1, 3, 0, 2];

    private static readonly WayMap House = new(new(186, 330), across: 148, down: 250, """
        A       B       C       D
        |       |       |       |
        o - o - o - o - o - o - o
        """);

    /// <summary>The board as it lies in its case.</summary>
    internal static readonly Painting Picture = BoardPlate.Of("dormice-board-plate", ClinicLight.Control, p =>
    {
        p.Plate(new SKRect(60, 50, 1200, 790), Material.Oak, 40, 12);
        p.Corridors(House, Material.Velvet.Of(new(70, 104, 112)), 122);
        for (var bed = 0; bed < 4; bed++)
        {
            var at = House.Places[bed];
            p.Form(Paths.Rect(at.X - 76, at.Y - 176, 152, 54), Material.Walnut, 16);
            p.Form(Paths.Rect(at.X - 66, at.Y - 130, 132, 186), new(Blankets[bed].Colour, Grain.Cloth), 20);
            p.Form(Paths.Rect(at.X - 52, at.Y - 124, 104, 52), Material.Linen.Lit(0.5f), 20);
            p.Cut(Blankets[bed].Sign, at.X, at.Y - 148, 40, Blankets[bed].Colour.Lit(0.5f), 1);
        }
    });

    protected override void Arrange()
    {
        Put(Picture);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) =
            ("PuzzleCompletedBG2", Audio(HouseSounds.Cloth), Use(InterfaceSounds.Hint));
        (board.FindsItsWay, board.MoveSeconds, board.Delay, board.SkipDelay) = (true, 0.22f, 2, 2);
        Nodes(House, 120, Knobs.Halo("dormice-board-open", 74, new(190, 250, 226)));
        for (var bed = 0; bed < 4; bed++)
        {
            var mouse = Put($"{Names[Mixed[bed]]} dormouse", Dormouse(Mixed[bed]), House.Places[bed], takesHits: true)
                .Object.Add<Walker>();
            (mouse.Home, mouse.Answer) = (bed, Mixed[bed]);
            Glows(mouse, Knobs.Halo("dormice-board-picked", 118, new(255, 224, 150)));
        }
        board.Shine = Unlit("all asleep", Asleep, new(630, 250));
    }

    /// <summary>A small snore over each bed.</summary>
    private static readonly Painting Asleep = Cutout.Of("dormice-board-asleep", 1100, 150, p =>
    {
        for (var bed = 0; bed < 4; bed++)
            foreach (var (x, y, size) in new[] { (44f, 104f, 13f), (56, 74, 19), (70, 34, 27) })
            {
                using var snore = Paths.Parse("M0 0H1L0 1H1", House.Places[bed].X - 80 + x, y, size);
                p.Line(snore, new(52, 44, 74), 10);
                p.Line(snore, new(255, 244, 206), 5);
            }
    }, brightness: 1);

    /// <summary>Curled up, in a nightcap of the colour of the right blanket.</summary>
    private static Painting Dormouse(int number) => Cutout.Of($"dormice-board-{Names[number]}", 124, 124, p =>
    {
        var (colour, sign) = Blankets[number];
        var fur = new Material(new(178, 142, 108), Grain.Cloth, 0.7f);
        p.Strand("M92 92C116 96 118 70 104 62", new(178, 142, 108), 12);
        using (var body = Paths.Oval(new SKRect(18, 42, 106, 114)))
            p.Form(body, fur, 4, 7);
        p.Ball(44, 58, 13, fur.Lit(0.1f));
        p.Ball(80, 58, 13, fur.Lit(0.1f));
        foreach (var x in new[] { 46f, 74 })
            p.Line(Paths.Parse($"M{x - 8} 84q8 8 16 0"), new(60, 40, 44), 4);
        p.Ball(61, 95, 5, new(new(90, 54, 60), Grain.None));
        p.Form("M28 62C30 26 52 8 88 8C104 10 112 22 108 36C100 28 92 30 90 38L94 62C72 52 50 52 28 62Z",
            new(colour, Grain.Cloth), 3, 5);
        p.Ball(107, 38, 9, new(new(250, 248, 240), Grain.Cloth));
        p.Cut(sign, 62, 40, 26, colour.Lit(0.7f), 0);
    }, brightness: 0.95f);
}
