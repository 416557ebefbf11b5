using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Study;

public sealed class StudyRoom : Room
{
    public static Painting Test { get; } = new StudyRoom().Background("test");
    private static readonly Material Wood = Material.Walnut;
    private static readonly SKRect Pane = new(800, 140, 1120, 490);
    protected override Stage Stage { get; } = new(400, 40, 1540, 740);

    protected override void Light(Lighting light)
    {
        var fire = Hearth.FireOf(Stage, 140, 520);
        light.Add(fire.X, fire.Y, fire.Z, new(255, 160, 84), 1.5f, 420, 50);
        light.Add(1075, 440, 215, new(255, 196, 120), .9f, 240, 10);
        light.Add(960, 300, 30, new(120, 146, 230), .5f, 500, 100);
        light.Beams.Add(new Beam(Windows.Panes(Pane), Vector3.Normalize(new(-.2f, .62f, .8f)), new(130,160,240), .62f));
    }

    protected override void Furnish(Scenery s)
    {
        s.Floor((p, r) => p.Planks(r, Wood.Lit(.06f), 58, upright: true, length: 330));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-.2f), 90));
        s.Walls((p, r) =>
        {
            p.Papered(new(r.Left, r.Top, r.Right, 560), Material.Wallpaper);
            p.Wainscot(new(r.Left, 556, r.Right, r.Bottom), Wood);
            p.Moulding(new(r.Left, r.Top, r.Right, r.Top + 26), Wood.Lit(.1f));
        });
        s.Window(Pane, Wood, (p, r) => p.Night(r, new(.72f, .2f)));
        s.Curtains(Pane, 600, Material.Velvet, Wood);
        s.LongCaseClock(new(520, 190, 610, 740), 50, 50, Wood.Lit(.06f), 4.15f);
        s.On(s.Stage.BackWall, new(1220, 130, 1500, 340), p => p.Harbour(p.Frame(new(1240, 150, 1470, 318), Material.Brass.Of(new(176, 126, 62)), 18)));
        s.Cupboard(new(1250, 400, 1450, 740), 90, 90, Wood, hasKeyhole: true);
        s.SideBookcase(true, 70, 540, 110, 4, Wood, row => row switch { 1 => (270, 380), 2 => (120, 230), _ => null });
        s.Fireplace(140, 520, 430, Material.Granite.Of(new(160, 146, 138)), Wood);
        s.Rug(new(560, 300, 1330, 640), new(124, 36, 48), new(222, 180, 112));
        s.Desk(new(740, 566, 1130, 740), 260, 130, Wood);
        s.Stand("books", 800, 200, 74, 550);
        s.Stand("telephone", 915, 200, 76, 550);
        s.Candle(1075, 215, 96, 550);
        s.ChairFromBehind(980, 400, 110, Wood, Material.Velvet);
        s.Lay(new Prop("old-key") { Turn = 20, Relief = .3f }, 800, 560, 46);
    }
}
