/*
 * Sets up the close view of the crayon wall in the ward and paints its pictures. AtCrayonWall
 * makes the zoom shot, keeps both red-lit halves hidden, and lets a touch on either area fade its
 * half in. CrayonWall paints the ground, the two lit halves and a crayon on a string, and leaves
 * the drawing itself to Crayon. Ground and lit halves share one placement, so the lit strokes lie
 * on top of the green ones.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>In red light red crayon vanishes, and the green one can be read.</summary>
    private (Thing Drawings, ZoomShot Wall) AtCrayonWall()
    {
        ward.Area("red and green crayon", 800, 280, 330, 200).Says(Line(19));
        var drawings = ward.Part(WardRoom.DrawingsInRedLight).Hidden();
        var wall = ZoomShot(17, ward.Area("tiled wall", 800, 280, 330, 200).Hidden(), CrayonWall.Ground).Stays();
        wall.Refuses("Pell_L7_CrayonSticks").Opened.Calls(script.TurnTheLight);
        var shine = StepsIn(17, wall);
        var (lightAbove, lightBelow) = (wall.Part(CrayonWall.UpperInRed).Hidden(), wall.Part(CrayonWall.LowerInRed).Hidden());
        // Who draws the light down from where it is lit already means the rest.
        lower = wall.Area("crayon below", SKRectI.Round(CrayonWall.Lower)).AlsoTouchedAt(SKRectI.Round(CrayonWall.Upper));
        upper = wall.Area("crayon above", SKRectI.Round(CrayonWall.Upper));
        Shine(upper, lightAbove);
        Shine(lower, lightBelow);
        TapDecoration(wall.Part(CrayonWall.CrayonOnAString).Says("Pell_L7_Crayons"), ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        // The ward's own red-light drawings go back still hidden; showing them is left to the
        // caller.
        return (drawings, wall);

        // Hiding the touched area keeps a lit half from being lit again, and uncovers the second
        // touch place of the lower area.
        void Shine(Thing touch, Thing light) => shine.Click(touch).Sounds(HouseSounds.LampOn)
            .Plays(0.6f, clip => clip.Appear(light)).Hides(touch);
    }
}

/// <summary>Red and green crayon on tiles. Where the red light falls, only green is left.</summary>
internal sealed class CrayonWall() : CloseUp(ClinicLight.Ward)
{
    /// <summary>
    /// The halves meet where the drawing's middle lands: 84 + 380 * 0.91 is about 430. They have to
    /// move with the placement in Arrange.
    /// </summary>
    public static readonly SKRect Upper = new(40, 20, 1180, 430), Lower = new(40, 430, 1180, 840);

    private static readonly CrayonWall View = new();
    public static Painting Ground { get; } = View.Background("crayon-wall");
    public static Painting UpperInRed { get; } = View.Part("upper-in-red");
    public static Painting LowerInRed { get; } = View.Part("lower-in-red");

    public static Painting CrayonOnAString { get; } = View.Part("crayon-on-a-string");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using var place = p.At(84, 84, 0, 0.91f);
            Tiles(p, new(196, 212, 222));
            Crayon.Tangle(p);
        });
        // The names are those given to Part above, and must change together with them.
        foreach (var (name, isUpper) in new[] { ("upper-in-red", true), ("lower-in-red", false) })
            s.Apart(name, p =>
            {
                using var place = p.At(84, 84, 0, 0.91f);
                // The tiles go in as a callback because InRed has to paint them inside its own
                // layer, under the light.
                Crayon.InRed(p, isUpper, () => Tiles(p, new(255, 222, 206)));
                p.Shining(Paths.Box(Crayon.Whole.Shrink(-200)), 0.3f);
            });
        s.Apart("crayon-on-a-string", p =>
        {
            p.Strand("M1216 0C1212 90 1218 190 1216 262", new(214, 202, 170), 6);
            p.Put(Stub, 1216, 420, 170, Footing.Hanging);
        });
    }

    private static readonly Sculpture Stub = new(c =>
    {
        var wax = Makings.Glaze(new(196, 48, 42));
        c.Turned(wax, "M0 0L0.7 0L2.2 -4L2.2 -20L0 -20Z", 0.4f);
        c.Turned(Makings.Cloth(new(226, 196, 150)) with { Grain = Grain.Paper }, "M0 -6L2.5 -6L2.5 -17L0 -17Z", 0.2f);
        c.Ring(Makings.Cloth(new(214, 202, 170)), new(0, -20.4f, 0), 1.2f, 0.5f);
    });

    /// <summary>
    /// Starts one whole tile outside the drawing and has no shift between rows, so the joints fall
    /// on multiples of the tile size, just where Crayon thins the wax.
    /// </summary>
    private static void Tiles(Painter p, SKColor colour) =>
        p.Blocks(new SKRect(-Crayon.TileWide, -Crayon.TileHigh, Crayon.TileWide * 7, Crayon.TileHigh * 6),
            ClinicLight.Tile.Of(colour),
            Crayon.TileWide, Crayon.TileHigh, 7, shift: 0, vary: 0.07f);
}
