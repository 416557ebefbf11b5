using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtShredder()
    {
        var emptyInRoom = printRoom.Part(PrintRoom.EmptyBin).Hidden();
        var hangingInRoom = printRoom.Part(PrintRoom.PageInTheShredder);
        var shredder = ZoomShot(15, printRoom.Area("shredder", 270, 570, 195, 285), Shredder.Ground);
        var spit = StepsIn(14, shredder);
        var heap = shredder.Collectable(Strips, Shredder.Strips).Hidden().Shows(emptyInRoom);
        shredder.Opened.Calls(script.LookIntoBin);
        var bin = shredder.Part(Shredder.BinWindow);
        var (hanging, clean) = (shredder.Group("hanging page"), shredder.Group("clean mouth"));
        clean.Object.Hide();
        script.Print = [hanging, clean];
        hanging.Part(Shredder.Page);
        hanging.Area("full bin", 300, 400, 660, 420).Says(Line(30));
        var mouth = ZoomShot(16, hanging.Area("mouth", 300, 0, 660, 200), ShredderMouth.Ground);
        mouth.Collectable(LastPage, ShredderMouth.Page).Hides(hangingInRoom).Taken.Calls(script.PrintPaperCollected);
        spit.Automatic().Sounds(QuaySounds.Burp).Plays(0.9f, clip => clip.Show(heap).Vanish(bin, 0.3f))
            .Completed.Says("Pell_L3_Strips");
    }
}

/// <summary>The shredder from near. It choked on the last page, and its bin won't open before that is out.</summary>
internal sealed class Shredder() : CloseUp(QuayLight.PrintRoom)
{
    private static readonly SKRect Bin = new(330, 420, 930, 790);

    private static readonly Shredder View = new();
    public static Painting Ground { get; } = View.Background("shredder");
    public static Painting Strips { get; } = View.Part("shredder-strips");
    public static Painting BinWindow { get; } = View.Part("shredder-bin");
    public static Painting Page { get; } = View.Part("shredder-page");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Brick.Of(new(146, 104, 80)), 210, 90, 12);
            p.Form(new SKRect(230, 250, 1030, 900), Material.Painted.Of(new(104, 112, 118)), 26);
            p.Form("M190 270L240 90C250 56 276 40 310 40L950 40C984 40 1010 56 1020 90L1070 270Z",
                new(new(46, 44, 58), Grain.None, Gloss: 0.45f), 6, 16);
            p.Fill(new SKRect(350, 130, 910, 176), Tone.Shade, 18);
            for (var x = 376; x < 880; x += 58)
                p.Form(Paths.Rect(x, 136, 42, 32), Material.Steel, 6, upright: true);
            p.Ball(980, 220, 17, new(new(168, 52, 46), Grain.None, Gloss: 0.5f));
            p.Plate(Bin.Shrink(-26), Material.Steel.Lit(-0.2f), 20, 8);
            p.Fill(Bin, new(46, 42, 58), 10);
            p.Hollow(Bin, 40);
        });
        s.Apart("shredder-strips", p => OfficeMachines.Shreds(p, new SKRect(400, 560, 860, 760), 130));
        s.Apart("shredder-bin", p =>
        {
            using var pane = Paths.Box(Bin, 10);
            using (p.Inside(pane))
            {
                p.Fill(Bin, new(56, 50, 66));
                OfficeMachines.Shreds(p, new SKRect(Bin.Left, Bin.Top + 120, Bin.Right, Bin.Bottom), 190);
                p.SoftLine(Paths.Parse("M360 760L620 430"), SKColors.White.Fade(0.25f), 60, 16);
            }
            p.Hollow(pane, 26);
            p.Handle(630, 800, 190, Material.Steel);
        });
        s.Apart("shredder-page", p => PrintRoom.HangingPage(p, 630, 170, 3.1f));
    }
}

/// <summary>Its rollers, and between them the last page.</summary>
internal sealed class ShredderMouth() : CloseUp(QuayLight.PrintRoom)
{
    private static readonly ShredderMouth View = new();
    public static Painting Ground { get; } = View.Background("shredder-mouth");
    public static Painting Page { get; } = View.Part("shredder-mouth-page");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, new(new(52, 50, 64), Grain.Metal, 1, 0.5f, 0.3f));
            var slot = new SKRect(90, 480, 1170, 740);
            p.Plate(slot.Shrink(-40), new(new(74, 72, 90), Grain.Metal, 1, 0.5f, 0.3f), 40, 12);
            p.Fill(slot, Tone.Shade, 30);
            p.Hollow(slot, 50, 30);
            for (var i = 0; i < 9; i++)
            {
                var wheel = Paths.Rect(124 + i * 114, 500, 100, 220);
                p.Form(wheel, Material.Steel, 18, upright: true);
                for (var y = wheel.Top + 18; y < wheel.Bottom - 10; y += 26)
                    p.Line(wheel.Left + 8, y, wheel.Right - 8, y + 8, Tone.Shade.Fade(0.55f), 6);
            }
        });
        s.Apart("shredder-mouth-page", p =>
        {
            using var page = Paths.Parse("M300 610L330 60C480 20 780 90 930 40L960 610L900 650L850 606L800 656L740 610"
                + "L690 660L630 612L570 656L520 606L470 652L410 610L360 654Z");
            p.Form(page, Material.Parchment.Of(new(242, 234, 214)), 4, 18);
            using (p.Inside(page))
            {
                QuayProps.Writing(p, new SKRect(390, 130, 870, 420), 6, 14);
                p.Engrave("game-icons:sailboat", 630, 510, 130, new(178, 58, 50), 0, 0);
            }
        });
    }
}
