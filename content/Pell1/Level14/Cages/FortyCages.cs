using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private const float FirstDoor = 0.9f, NextDoor = 0.3f;

    /// <summary>What is heard before the wave, and from then on.</summary>
    private Place quiet = null!, march = null!;

    /// <summary>Where the columns of the wall begin and end in the room, from left to right.</summary>
    private static readonly int[] ColumnEdges = [380, 616, 738, 859, 979, 1098, 1215, 1332, 1600];

    /// <summary>Forty doors open in one wave. Nobody comes out. Then they all look at the goat.</summary>
    /// <returns>What is there once they have gone quiet: all of them, looking at the goat; and the goat. And the end of the long bar, seen from near.</returns>
    private (Thing Staring, Place Awake, Thing EndOfTheBar) AtFortyCages()
    {
        var columns = Enumerable.Range(0, CageWall.Columns).Select(i => cages.Framed($"column {i}", new(ColumnEdges[i], 0, ColumnEdges[i + 1], 1080))).ToList();
        Thing[] shut = [.. columns.Select(column => column.Part(CagesRoom.Shut))], open = [.. columns.Select(column => column.Part(CagesRoom.Open).Hidden())];
        var staring = cages.Part(CagesRoom.Staring).Hidden();
        var goatsBox = cages.Part(CagesRoom.GoatInHerBox);
        var awake = cages.Group("awake").Hidden();
        awake.Part(CagesRoom.GoatFree);

        (quiet, march) = (cages.Group("quiet"), cages.Group("march").Hidden());
        var row = ZoomShot(30, cages.Area("forty cages", 500, 165, 965, 550), CagesFromNear.Ground).Greets(Line(45)).Refuses(Line(52), Chisel, Hammer);
        foreach (var (caged, line) in new[] { (CageWall.Button, 46), (CageWall.Hat, 47), (CageWall.Bottle, 48), (CageWall.Doormat, 49), (CageWall.Beard, 50), (CageWall.Bear, 93) })
            row.Area($"box {caged}", CagesFromNear.BoxOf(caged)).Says(Line(line));

        var end = row.Area("end of the long bar, on the wall", 1120, 690, 140, 150);
        end.Clicked.Calls(script.ToTheBarsEnd);
        var goat = cages.Area("goat in her cage", 752, 520, 170, 290).Talks().Says("Pell_L14_CagedGoat").Refuses(Line(52), Chisel, Hammer).Refuses("Pell_L14_GoatBehindBars");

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
        }).Hides(row, quiet, goat).Shows(march).Completed.Says(Line(54));
        return (staring, awake, end);
    }
}

/// <summary>Forty boxes with numbers. Most are somebody, and some only had fur.</summary>
internal sealed class CagesFromNear() : SmallSet(CatcherLight.Faces, Centimetre, above: 3, far: 1100)
{
    private const float Centimetre = 2.24f, Foot = 158;

    private static readonly CagesFromNear View = new();
    public static Painting Ground { get; } = View.Background("cages-from-near");

    protected override void Behind(Painter p) => p.Blend(Whole, new SKColor(176, 140, 176), new SKColor(236, 172, 150), new SKColor(250, 210, 146));

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(new(226, 182, 122), Grain.Stone, 1.5f, 0.6f), new(0, Foot + 22, 20), new(700, 40, 260), 3));
        set.Put(CageWall.Boxes(hasNumbers: true), 0, Foot, 0);
        set.Shape(c =>
        {
            using var wall = c.At(0, Foot, 0);
            CageWall.Guests(c, null);
            CageWall.Doors(c, areOpen: false);
            CageWall.LongBar(c);
        });
    }

    /// <summary>Where a box is seen.</summary>
    public static SKRectI BoxOf(int number)
    {
        var at = CageWall.PlaceOf(number);
        return SKRectI.Create((int)(Width / 2 + at.X * Centimetre) - 60, (int)(Height / 2 + (at.Y + Foot) * Centimetre) - 114, 120, 108);
    }
}
