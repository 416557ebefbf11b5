using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>The computer: first it asks for a number, then it shows a plan of the house.</summary>
internal sealed class Screen() : CloseUp(ClinicLight.Control)
{
    private static readonly SKRect Glass = new(170, 80, 1090, 730);
    private static readonly SKColor Line = new(190, 255, 230);

    /// <summary>The ward on the plan.</summary>
    public static readonly SKRect Ward = new(560, 190, 800, 420);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(Whole, Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
        p.Form(new SKRect(90, 14, 1170, 812), ClinicLight.Enamel.Lit(-0.16f), 80);
        using var glass = Paths.Box(Glass, 60);
        p.Blend(glass, new SKPoint(0, Glass.Top), new SKPoint(0, Glass.Bottom), new(38, 130, 122), new(16, 66, 80));
        using (p.Inside(glass))
        {
            for (var y = Glass.Top; y < Glass.Bottom; y += 12)
                p.Line(Glass.Left, y, Glass.Right, y, new SKColor(8, 40, 50).Fade(0.3f), 4);
            Plan(p);
        }
        p.Shining(glass, 0.84f);
        p.Hollow(glass, 34, 0.7f);
        p.Ball(1040, 770, 15, new(new(130, 255, 170), Grain.None, Gloss: 0.5f));
    });

    /// <summary>Gatehouse, control room, ward and records, and two ways into the ward.</summary>
    private static void Plan(Painter p)
    {
        foreach (var r in new[] { new SKRect(240, 470, 460, 640), Ward, new SKRect(860, 230, 1020, 420) })
            using (var room = Paths.Box(r, 6))
                p.Line(room, Line, 9);
        using (var drum = Paths.Circle(600, 556, 92))
            p.Line(drum, Line, 9);
        p.Line(460, 556, 508, 556, Line, 9);
        p.Line(800, 320, 860, 320, Line, 9);
        using (var duct = Paths.Parse("M524 502C500 440 510 330 556 310"))      // narrow and round about
            p.Line(duct, Line.Fade(0.75f), 6);
        for (var i = 0; i < 3; i++)
            p.Line(620, 464 - i * 16, 656, 464 - i * 16, Line, 6);
        p.Engrave("game-icons:bed", Ward.MidX, Ward.MidY, 110, Line, 0, 0);
        p.Fill(Paths.Circle(Ward.MidX + 84, Ward.MidY - 70, 15), ClinicLight.Red);
        p.Later(q => q.Glow(Ward.MidX + 84, Ward.MidY - 70, 70, ClinicLight.Red, 0.9f));
        p.Print("game-icons:character", 600, 556, 80, Line);
        p.Print("game-icons:person-in-bed", 350, 556, 90, Line);
        p.Print("game-icons:film-strip", 940, 326, 80, Line);
    }
}
