using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Study;

/// <summary>A study at night: the moon draws the window on the rug, a fire burns at the right.</summary>
internal sealed class StudyRoom : Room
{
    public const string Key = "key-on-rug";
    public const string OpenCabinet = "cabinet-open";

    private const float CabinetZ = 90, DeskTop = 550, Mantelshelf = 410, BookcaseTop = 110;
    private const int BookcaseRows = 4;

    private static readonly SKRect Window = new(800, 140, 1120, 490), Cabinet = new(1250, 400, 1450, 740);
    private static readonly Material Wood = Material.Walnut;
    private static readonly Beam Moonlight = new(Windows.Panes(Window), Vector3.Normalize(new(-0.12f, 0.62f, 0.84f)), new SKColor(196, 212, 255));

    protected override Stage Stage { get; } = new(Left: 400, Ceiling: 40, Right: 1540, Floor: 740);

    /// <summary>Where the cabinet lies in the picture.</summary>
    public SKRectI CabinetArea => SKRectI.Round(Stage.InPicture(Cabinet, CabinetZ));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 120, 160), new(84, 80, 112));
        s.Lamp(960, 300, 30, new(120, 146, 230), 0.5f, size: 100); // the sky in the window
        s.Lamp(700, 100, 900, new(176, 180, 230), 0.32f, reach: 900, size: 100);
        s.Beam(Moonlight);

        s.Floor((p, r) => p.Planks(r, Wood.Lit(0.06f), 58, upright: true, length: 330));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.2f), 90));
        s.Walls((p, r) =>
        {
            p.Papered(new SKRect(r.Left, r.Top, r.Right, 560), Material.Wallpaper);
            p.Wainscot(new SKRect(r.Left, 556, r.Right, r.Bottom), Wood);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 26), Wood.Lit(0.1f));
        });

        s.Window(Window, Wood, (p, r) => p.Night(r, moon: new SKPoint(0.72f, 0.2f)));
        s.Curtains(Window, foot: 600, Material.Velvet, Wood);
        s.LongCaseClock(new SKRect(520, 190, 610, 740), 50, 50, Wood.Lit(0.06f), hour: 4.15f);
        s.On(s.Stage.BackWall, new SKRect(1220, 130, 1500, 340), p => p.Harbour(p.Frame(new SKRect(1240, 150, 1470, 318), Material.Gilt, 18)));
        s.Cupboard(Cabinet, CabinetZ, 90, Wood, hasKeyhole: true);
        s.Apart(OpenCabinet, () => s.OpenCupboard(Cabinet, CabinetZ, 90, Wood, boards: 3, Treasures));

        s.SideBookcase(onLeft: true, 70, 540, BookcaseTop, BookcaseRows, Wood, row => row switch { 1 => (270, 380), 2 => (130, 240), _ => null });
        s.Stand("crystal-ball", 462, 325, 90, Books.Board(BookcaseTop, 740, BookcaseRows, 1));
        s.Stand("hourglass-not-done", 462, 185, 84, Books.Board(BookcaseTop, 740, BookcaseRows, 2));
        s.Fireplace(140, 520, 430, Material.Granite.Of(new(160, 146, 138)), Wood);
        s.Stand("mantelpiece-clock", 1500, 250, 90, Mantelshelf);
        s.Stand("amphora", 1500, 400, 90, Mantelshelf);

        s.Rug(new SKRect(560, 300, 1330, 700), new(124, 36, 48), new(222, 180, 112));
        s.Desk(new SKRect(740, 566, 1130, 740), 260, 130, Wood);
        s.BookPile(805, 215, 84, 4, DeskTop);
        s.Stand(Telephones.Dialled(new(150, 40, 44)), 905, 205, 66, DeskTop);
        s.Candle(1075, 215, 96, DeskTop);
        s.ChairFromBehind(1010, 390, 110, Wood, Material.Velvet);
        s.Apart(Key, () => s.Lay(new Prop(Keys.Old(Material.Brass)) { Turn = -18, Relief = 0.3f }, 850, 640, 30));

        s.Shafts(Moonlight);
        s.Motes(new SKRect(620, 300, 1200, 940), 46, new(190, 205, 255));
    }

    private static void Treasures(Scenery s, IReadOnlyList<float> boards)
    {
        s.Lamp(1350, 540, 120, new(255, 206, 130), 0.9f, reach: 110);
        s.Stand("locked", 1365, 40, 62, boards[0]);
        s.Stand("camera", 1330, 40, 52, boards[1]);
        s.Stand("hourglass-not-done", 1400, 40, 62, boards[1]);
        s.Stand("treasure-chest", 1365, 40, 90, boards[2]);
    }
}
