using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private const float FirstDoor = 0.9f, NextDoor = 0.3f;

    /// <summary>What is heard before the wave, and from then on.</summary>
    private Place quiet = null!, march = null!;

    /// <summary>Where the columns of the wall begin and end in the room, from left to right.</summary>
    private static readonly int[] ColumnEdges = [400, 656, 760, 866, 972, 1078, 1184, 1290, 1520];

    /// <summary>Forty doors open in one wave. Nobody comes out. Then they all look at the goat.</summary>
    /// <returns>What is there once they have gone quiet: all of them, looking at the goat; and the goat.</returns>
    private (Thing Staring, Place Awake) AtFortyCages()
    {
        var columns = Enumerable.Range(0, CageWall.Columns).Select(i => cages.Framed($"column {i}", new(ColumnEdges[i], 0, ColumnEdges[i + 1], 1080))).ToList();
        Thing[] shut = [.. columns.Select(column => column.Part(CagesRoom.Shut))], open = [.. columns.Select(column => column.Part(CagesRoom.Open).Hidden())];
        var staring = cages.Part(CagesRoom.Staring).Hidden();
        var goatsBox = cages.Part(CagesRoom.GoatInHerBox);
        var awake = cages.Group("awake").Hidden();
        awake.Part(CagesRoom.GoatFree);

        (quiet, march) = (cages.Group("quiet"), cages.Group("march").Hidden());
        var row = ZoomShot(30, cages.Area("forty cages", 556, 210, 840, 480), CagesFromNear.Ground).Greets(Line(45)).Refuses(Line(52), Chisel, Hammer);
        row.Opened.Calls(script.CagesSeen);
        foreach (var (caged, line) in new[] { (CagesFromNear.Button, 46), (CagesFromNear.Hat, 47), (CagesFromNear.Bottle, 48), (CagesFromNear.Doormat, 49), (CagesFromNear.Beard, 50), (CagesFromNear.Bear, 93) })
            row.Area(caged).Says(Line(line)).Refuses(Line(line));

        StepsOn(27, cages.Group("forty doors")).Automatic().Plays(7.4f, clip =>
        {
            for (var i = 0; i < columns.Count; i++)
            {
                var at = FirstDoor + i * NextDoor;
                clip.At(at, Sound(HouseSounds.MetalClang).Play).Show(open[i], at).Hide(shut[i], at);
            }
            clip.Show(awake, FirstDoor + 3 * NextDoor).Hide(goatsBox, FirstDoor + 3 * NextDoor).Show(staring, 6);
            foreach (var column in open)
                clip.Hide(column, 6);
            clip.At(6, Sound(InterfaceSounds.WoodKnock).Play);
        }).Hides(row, quiet).Shows(march).Completed.Says(Line(54));
        return (staring, awake);
    }
}

/// <summary>Forty boxes with numbers. Most are somebody, and some only had fur.</summary>
internal sealed class CagesFromNear() : SmallSet(CatcherLight.Cages, centimetre: 2.46f, above: 3, far: 1100)
{
    private static readonly CagesFromNear View = new();
    public static Painting Ground { get; } = View.Background("cages-from-near");
    public static Painting Button { get; } = Box("button", CageWall.Button);
    public static Painting Hat { get; } = Box("hat", CageWall.Hat);
    public static Painting Bottle { get; } = Box("bottle", CageWall.Bottle);
    public static Painting Doormat { get; } = Box("doormat", CageWall.Doormat);
    public static Painting Beard { get; } = Box("beard", CageWall.Beard);
    public static Painting Bear { get; } = Box("bear", CageWall.Bear);

    protected override void Behind(Painter p) => p.Fill(Whole, new SKColor(232, 170, 140));

    protected override void Build(Set set)
    {
        set.Put(CageWall.Boxes(hasNumbers: true), 0, 136, 0);
        set.Shape(c =>
        {
            using var wall = c.At(0, 136, 0);
            CageWall.Guests(c, null);
            CageWall.Doors(c, areOpen: false);
            CageWall.LongBar(c);
        });
    }

    /// <summary>Where a box is seen.</summary>
    private static Painting Box(string name, int number)
    {
        var at = CageWall.PlaceOf(number);
        return new($"cage-of-{name}", 130, 116, _ => throw new InvalidOperationException()) { Place = new((int)(Width / 2 + at.X * 2.46f) - 65, (int)(Height / 2 + (at.Y + 136) * 2.46f) - 122) };
    }
}
