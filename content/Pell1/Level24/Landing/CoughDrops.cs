using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_24;
using Pell_Common.Pell_Level_24.Puzzle_1;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>The cough drops of Station 48, five kinds, and how they lie in the door of the white box. Three are on ice: each of the animals has one.</summary>
internal static class CoughDrops
{
    public const int Columns = 10;

    /// <summary>Each by its kind, row by row, and the ice.</summary>
    public const string Lying = "2213220213012323421003043211414342110343413123240213321220223320130044", Ice = "................................#..#..#...............................";

    /// <summary>Whose they are, from the left. Scratched into the ice.</summary>
    public static readonly string[] Names = ["gorilla", "octopus", "parrot-head"];

    /// <summary>The cells under ice.</summary>
    public static IReadOnlyList<int> Frozen { get; } = [.. Ice.Index().Where(cell => cell.Item == '#').Select(cell => cell.Index)];

    public static readonly SKColor[] Colours = [new(226, 54, 62), new(84, 186, 92), new(250, 204, 62), new(240, 240, 246), new(150, 92, 206)];

    private static Material Sugar(int kind) => new(Colours[kind], Grain.Stone, 0.3f, 0.6f, 0.3f) { Glow = 0.14f };

    /// <summary>Cherry, leaf, lemon, star and berry, each ten wide.</summary>
    public static readonly IReadOnlyList<Sculpture> Kinds =
    [
        new(c =>
        {
            foreach (var (x, y) in new[] { (-1.9f, 1.4f), (2.1f, 1) })
                c.Ball(Sugar(0), new(x, y, 1.6f), new Vector3(2.5f, 2.5f, 2.2f));
            c.Bend(Sugar(1).Lit(-0.2f), 0.36f, 0.36f, 0, new(-1.9f, -0.8f, 1.8f), new(-0.6f, -3.4f, 1.8f), new(0.8f, -4.2f, 1.8f));
            c.Bend(Sugar(1).Lit(-0.2f), 0.36f, 0.36f, 0, new(2.1f, -1.2f, 1.8f), new(1.6f, -3, 1.8f), new(0.8f, -4.2f, 1.8f));
        }),
        new(c =>
        {
            c.Cut(Sugar(1), "M-4.2 3.6C-5 -1.6 -1 -4.6 4.4 -4.2C4.8 1.2 1 4.8 -4.2 3.6Z", 3, 1.1f);
            c.Rod(Sugar(1).Lit(0.4f), 0.3f, 0.2f, 0, new(-3.4f, 2.8f, 1.6f), new(3, -2.9f, 1.6f));
            c.Rod(Sugar(1).Lit(0.4f), 0.24f, 0.16f, 0, new(-1, 0.7f, 1.6f), new(-1.2f, -2, 1.6f));
            c.Rod(Sugar(1).Lit(0.4f), 0.24f, 0.16f, 0, new(0.6f, -0.8f, 1.6f), new(2.8f, -0.2f, 1.6f));
        }),
        new(c =>
        {
            c.Ball(Sugar(2), new(0, 0, 1), new Vector3(3.7f, 3.1f, 2.4f));
            c.Ball(Sugar(2), new(-3.7f, 0.9f, 1), new Vector3(1.2f, 1, 1), join: 0.9f);
            c.Ball(Sugar(2), new(3.7f, -0.9f, 1), new Vector3(1.2f, 1, 1), join: 0.9f);
        }),
        new(c => c.Cut(Sugar(3), Cog(5, 2.3f, 4.9f, 0.06f), 3, 0.9f)),
        new(c =>
        {
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = i == 0 ? default : MathF.SinCos(i * MathF.Tau / 6);
                c.Ball(Sugar(4).Lit(i % 3 * 0.05f), new(sin * 2.5f, cos * 2.5f + 0.4f, i == 0 ? 2.2f : 1.2f), i == 0 ? 2 : 1.8f);
            }
            c.Cut(Sugar(1), "M-2.4 -3.4L0 -4.9L2.4 -3.4L0 -2.6Z", 2.4f, 0.3f);
        }),
    ];

    /// <summary>All of them in their tray, ten apart, as they are found.</summary>
    public static Sculpture Tray { get; } = new(c =>
    {
        c.Block(Glaze(new(46, 52, 92)), new(0, 0, -1.4f), new(104, 74, 2), 1);
        for (var wall = 1; wall < Columns; wall++)        // each has a place of its own, as in a box of chocolates
            c.Block(Glaze(new(84, 98, 158)), new(wall * 10 - 50, 0, 0.6f), new(0.8f, 70, 3.4f), 0.3f);
        for (var wall = 1; wall < 7; wall++)
            c.Block(Glaze(new(84, 98, 158)), new(0, wall * 10 - 35, 0.6f), new(100, 0.8f, 3.4f), 0.3f);
        foreach (var (i, kind) in Lying.Index())
            using (c.At(i % Columns * 10 - 45, i / Columns * 10 - 30, 0, scale: 0.86f))
                c.Put(Kinds[kind - '0']);
        foreach (var (number, i) in Frozen.Index())
        {
            c.Block(LandingClay.Ice, new(i % Columns * 10 - 45, i / Columns * 10 - 30, 3), new(9.4f, 9.4f, 4), 1.4f);
            c.Sign(White, Names[number], new(i % Columns * 10 - 45, i / Columns * 10 - 30, 5.2f), 7.6f, 0.4f);
        }
    });
}

/// <summary>A door full of cough drops. Three alike melt the ice on them, and ring.</summary>
public sealed class DropsBoard : PuzzleDesign
{
    private const int Cell = 100, Drop = 92;

    private static readonly SKRect Tray = new(122, 72, 1138, 788);

    private static readonly IReadOnlyList<Painting> Kinds = [.. new[] { "cherry", "leaf", "lemon", "star", "berry" }.Select((name, kind) =>
        Cutout.Piece($"cough-drop-{name}", Drop, Drop, p => p.PutAt(CoughDrops.Kinds[kind], Drop / 2f, Drop / 2f, 8.2f, Footing.Free), brightness: 0.96f))];

    /// <summary>The white door, and brass below the ice.</summary>
    internal static Painting Ground { get; } = BoardPlate.Of("cough-drops-tray", LandingView.Light, p =>
    {
        Material felt = new(new(86, 104, 172), Grain.Cloth, 1, 0.6f), gold = new(new(250, 176, 84), Grain.Cloth, 1, 0.6f);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 4;
            for (var i = 0; i < CoughDrops.Lying.Length; i++)        // each has a place of its own, as in a box of chocolates
            {
                var lining = CoughDrops.Frozen.Contains(i) ? gold : felt.Lit((i + i / CoughDrops.Columns) % 2 * 0.06f);
                plan.Slab(c, lining, Paths.Rect(PlaceOf(i).X - Cell / 2f, PlaceOf(i).Y - Cell / 2f, Cell, Cell), -2, 1.6f, 0.5f);
                c.Ball(lining.Lit(-0.42f), plan.At(PlaceOf(i).X, PlaceOf(i).Y, 2), new Vector3(4.6f, 4.6f, 2.6f), cut: true);
            }
        });
    });

    /// <summary>What falls in from above comes from behind it.</summary>
    private static Painting Frame { get; } = BoardPlate.Of("cough-drops-frame", LandingView.Light, p =>
    {
        p.Sculpt((c, plan) =>
        {
            c.Reach = 6;
            var (door, dice) = (Glaze(new(250, 238, 214)) with { Gloss = 0.1f, Glow = 0.06f }, p.Dice(Tray));
            plan.Slab(c, door, new SKRect(-30, -30, 1290, 890), 1, 4, 0.6f);
            plan.Slab(c, door.Lit(-0.06f), Tray, -4, 20, 0.9f, cut: true);
            foreach (var x in new[] { 60f, 1200 })
            {
                plan.Disc(c, LandingClay.Help, x, 430, 44, 3.4f, 5, 0.4f);
                LandingClay.CrossOn(c, plan.At(x, 430, 5.2f), 5.4f);
                foreach (var y in new[] { 210f, 320, 540, 650 })
                    c.Emblem("snowflake-1", plan.At(x, y, 4), y is 210 or 650 ? 7 : 4.6f, new(150, 200, 232));
            }
            for (var i = 0; i < 4; i++)        // a rim of help's green
            {
                SKPoint[] corners = [new(Tray.Left - 14, Tray.Top - 14), new(Tray.Right + 14, Tray.Top - 14), new(Tray.Right + 14, Tray.Bottom + 14), new(Tray.Left - 14, Tray.Bottom + 14)];
                plan.Bend(c, LandingClay.Help, 6, (corners[i].X, corners[i].Y, 4), (corners[(i + 1) % 4].X, corners[(i + 1) % 4].Y, 4));
            }
            foreach (var (i, (x, wide, high)) in new[] { (20f, 15f, 7f), (190, 17, 4), (420, 20, 3), (1240, 16, 8), (1060, 17, 4.4f), (830, 20, 2.6f) }.Index())
                c.Ball(new(new(232, 240, 252), Grain.Plaster, 1, 0.4f) { Glow = 0.16f }, plan.At(x, 868, 4), new Vector3(wide, high, 3), i is 0 or 3 ? 0 : 3);
            plan.Bend(c, Glaze(new(250, 252, 255)) with { Gloss = 0, Glow = 0.16f }, 28, (-40, 4, 4), (300, 6, 4.6f), (700, -2, 4), (1000, 8, 4.6f), (1300, 0, 4));
            for (var i = 0; i < 30; i++)
            {
                var (x, length) = (i * 43 + dice.Between(-12, 12), dice.Between(20, 54));
                c.Rod(Glaze(new(186, 226, 250)) with { Glow = 0.12f }, 1.5f, 0.3f, 0, plan.At(x, 16, 4.4f), plan.At(x, 20 + length * 0.8f, 4.4f));
            }
        });
    });

    private static readonly Painting Picked = Cutout.Piece("cough-drop-picked", Cell, Cell, p => p.Later(q => q.Glow(Cell / 2f, Cell / 2f, 50, new(255, 244, 206), 0.9f)), brightness: 1);

    /// <summary>Sugar and splinters, for the moment in which it rings.</summary>
    private static readonly Painting Burst = Cutout.Piece("cough-drop-bursts", 180, 180, p => p.Later(q =>
    {
        q.Glow(90, 90, 88, new(255, 240, 200), 1);
        using (var heart = Paths.Circle(90, 90, 26))
            q.SoftFill(heart, new SKColor(255, 252, 240), 8);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            var (near, far) = (36 + i % 3 * 8, 66 + i % 4 * 6);
            q.Line(90 + sin * near, 90 + cos * near, 90 + sin * far, 90 + cos * far, new SKColor(255, 252, 240), 8 - i % 3 * 2);
        }
    }), brightness: 1);

    private static readonly Painting Frost = Cutout.Piece("cough-drop-frost", Cell, Cell, p => p.Fill(Paths.Rect(3, 3, 94, 94), new SKColor(84, 132, 196), 18), brightness: 1);

    private static readonly IReadOnlyList<Painting> Ice = [.. CoughDrops.Names.Select(name => Cutout.Piece($"cough-drop-on-ice-{name}", Cell, Cell, p =>
    {
        using var block = Paths.Box(new SKRect(4, 4, 96, 96), 18);
        p.Blend(block, new SKPoint(0, 0), new SKPoint(100, 100), new SKColor(226, 246, 255).Fade(0.7f), new SKColor(140, 204, 246).Fade(0.36f), new SKColor(196, 232, 255).Fade(0.66f));
        p.Line(block, new SKColor(244, 252, 255).Fade(0.95f), 4);
        foreach (var crack in new[] { "M12 34L34 26L44 40L66 30", "M34 26L30 10", "M90 62L70 70L58 88", "M70 70L74 90" })
        {
            using var line = Paths.Parse(crack);
            p.Line(line, new SKColor(255, 255, 255).Fade(0.8f), 2.4f);
        }
        p.Sculpt(66, 66, (c, _) => Head(c, name), 8);
    }, brightness: 1))];

    /// <summary>Whose drop it is: he looks out of the ice.</summary>
    private static void Head(Clay c, string name)
    {
        var (skin, face) = name switch
        {
            "gorilla" => (Glaze(new(74, 72, 92)), Glaze(new(190, 156, 140))), "octopus" => (Glaze(new(236, 110, 150)), Glaze(new(250, 160, 180))), _ => (Glaze(new(250, 96, 70)), Glaze(new(255, 200, 70))),
        };
        c.Ball(skin, new(0, -0.4f, 0), new Vector3(3.1f, 3.2f, 2));
        if (name == "gorilla")
        {
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(skin, new(side * 3.1f, -0.2f, 0), 0.9f);
                c.Ball(face, new(side * 1, -0.7f, 1.5f), new Vector3(1.2f, 1.2f, 0.8f));
            }
            c.Ball(face, new(0, 1.2f, 1.5f), new Vector3(2, 1.4f, 1.1f));
        }
        else if (name == "octopus")
            for (var i = 0; i < 4; i++)
                c.Bend(skin.Lit(0.06f), 0.8f, 0.5f, 0, new(i * 1.5f - 2.25f, 1.6f, 0.6f), new(i * 1.9f - 2.85f, 3.2f, 1), new(i * 2.2f - 2.9f, 3.4f, 1.4f));
        else
        {
            c.Ball(face, new(0, 0.9f, 2), new Vector3(1, 1.5f, 1.1f));
            foreach (var x in new[] { -0.9f, 0, 0.9f })
                c.Ball(skin.Lit(0.16f), new(x, -3.8f, 0), new Vector3(0.5f, 1.3f, 0.5f));
        }
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(White.Lit(0.1f), new(side * 1.15f, -0.9f, 2), 0.72f);
            c.Ball(Dark, new(side * 1.05f, -0.9f, 2.6f), 0.36f);
        }
    }

    /// <summary>All ice gone.</summary>
    private static readonly Painting Gold = Cutout.Piece("cough-drops-thawed", CloseUp.Width, CloseUp.Height, p => p.Later(q =>
    {
        foreach (var i in CoughDrops.Frozen)
            q.Glow(PlaceOf(i).X, PlaceOf(i).Y, 96, new(255, 206, 110), 0.66f);
    }), brightness: 1);

    public ShapesManager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Field.Add<ClipArea>();
        Put(Ground);
        Board = Field.Add<ShapesManager>();
        (Board.Marker, Board.Delay, Board.Columns) = (LevelManager_24.DropsBoardSolved, 1.6f, CoughDrops.Columns);
        (Board.AudioManager, Board.WinSound) = (Audio([LandingSounds.DropMoves, LandingSounds.DropTaken, LandingSounds.DropStays, LandingSounds.IceCracks, .. FourNotes.OnGlass]), Use(FourNotes.Clock));
        foreach (var (i, ice) in CoughDrops.Ice.Index())
        {
            var cell = Touchable($"cell {i}", PlaceOf(i), Cell, Cell);
            Board.Bursts.Add(Unlit("burst", Burst, new(Cell / 2f, Cell / 2f), cell));
            if (ice == '#')
                (cell.Add<Block>().Frost = Looks(cell, Frost)).Answer = 1;
            else
                cell.Add<Slot>();
        }
        foreach (var (i, kind) in CoughDrops.Lying.Index())
        {
            var drop = Touchable($"drop {i}", PlaceOf(i), Cell, Cell).Add<Shape>();
            Glows(drop, Picked);
            drop.Kind = Looks(drop.Object, [.. Kinds]);
            (drop.Home, drop.Answer, drop.StandsAnywhere) = (i, i, true);
            (drop.Kind.Home, drop.Kind.StandsAnywhere) = (kind - '0', true);
            drop.Kind.Answer = drop.Kind.Home;
        }
        foreach (var (number, block) in Board.Object.AllBelow<Block>(includeHidden: true).ToList().Index())
        {
            var i = CoughDrops.Frozen[number];
            block.Ice = Looks(Spot($"ice {i}", PlaceOf(i)), Ice[number]);
            block.Ice.Answer = 1;
            Board.Above.Add(block.Ice.Object);
        }
        var frame = Put(Frame);
        Board.Above.Add(frame.Object);
        Board.Shine = Unlit("thawed", Gold, new(CloseUp.Width / 2f, CloseUp.Height / 2f));
        Board.Above.Add(Board.Shine.Object);
    }

    private CycleCell Looks(SceneObject thing, params Painting[] looks)
    {
        var changes = thing.Add<CycleCell>();
        changes.Looks = [.. looks.Select(look => Put(look.Name, look, new(Cell / 2f, Cell / 2f), on: thing))];
        return changes;
    }

    private static SKPoint PlaceOf(int cell) => new(180 + Cell * (cell % CoughDrops.Columns), 130 + Cell * (cell / CoughDrops.Columns));
}
