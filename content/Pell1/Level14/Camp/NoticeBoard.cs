using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Solving recipe = null!;

    /// <summary>A secret recipe, in violet light.</summary>
    private void AtNoticeBoard()
    {
        var board = ZoomShot(7, camp.Area("notice board", 1470, 550, 196, 270), NoticeBoard.Ground);
        var read = StepsIn(5, board);
        board.Area(NoticeBoard.Postcard).Says("Pell_L14_Postcard");
        board.Area(NoticeBoard.Tag).Says("Pell_L14_Tag");
        board.Area(NoticeBoard.Scrap).Says("Pell_L14_Scrap");
        board.Area(NoticeBoard.Spoon).Says("Pell_L14_BoardSpoon");
        var blank = board.Area("blank sheet", 400, 110, 460, 670).Says(Line(13));
        read.AlsoOn(blank);
        var dark = board.Part(NoticeBoard.VioletNight).Hidden();
        var lamp = board.Part(NoticeBoard.Lamp).Says(Line(14)).Hidden();
        var halves = board.Group("torn vegetables").Hidden();
        var (up, down) = (board.Part(NoticeBoard.AwningUp), board.Part(NoticeBoard.AwningDown).Hidden());
        var early = board.Area("string of the awning, too early", 1000, 0, 170, 330).Says("Pell_L14_Awning");
        var pull = board.Area("string of the awning", 980, 0, 190, 340).AlsoTouchedAt(SKRectI.Create(0, 0, 980, 110)).Hidden();
        var soup = board.Part(NoticeBoard.Soup).Hidden();
        read.Drop(VioletLamp, NoticeBoard.Lamp).Says(Line(13)).Refuses(Line(64), Lantern).Sounds(HouseSounds.LampOn).Plays(0.5f, clip => clip.Appear(lamp)).Hides(blank, early).Shows(pull).Started.Says(Line(14));
        read.Click(pull).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Vanish(up, 0, 0.4f).Appear(down, 0, 0.4f).Appear(dark, 0.3f, 0.9f)).Hides(pull).Shows(halves);
        recipe = Lock(0, halves, new RecipeBoard(), script.IsClueViewedBG1, tips: 0);
        recipe.Says(recipe.Manager.OnSolvingCompleted, "Pell_L14_RecipeIsWhole");
        script.soupInInk = soup.Object;
    }
}

/// <summary>A white sheet, a clip beside it, and an awning against the sun.</summary>
internal sealed class NoticeBoard() : CampGround(1566, 660, centimetre: 10, above: 2, far: 240)
{
    private static readonly NoticeBoard View = new();
    public static Painting Ground { get; } = View.Background("notice-board");
    public static Painting Lamp { get; } = View.Part("lamp-on-the-board");
    public static Painting AwningUp { get; } = View.Part("awning-up");
    public static Painting AwningDown { get; } = View.Part("awning-down");
    public static Painting VioletNight { get; } = View.Part("violet-night");
    public static Painting Soup { get; } = View.Part("soup-in-violet-ink");
    public static Painting Postcard { get; } = View.Detail("postcard-on-the-board");
    public static Painting Tag { get; } = View.Detail("tag-on-the-board");
    public static Painting Scrap { get; } = View.Detail("pinned-scrap");
    public static Painting Spoon { get; } = View.Detail("spoon-on-the-board");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Material.Oak.Lit(0.1f), new(0, 0, -4), new(122, 84, 5), 1.6f);
            c.Block(Makings.Cork, new(0, 0, -2), new(112, 76, 3), 1);
            using (c.At(0, 0, 0, roll: -0.8f))
                c.Block(CampFurniture.Sheet, default, new(46, 70, 0.7f), 0.3f);
            foreach (var (x, y) in new[] { (-20f, -32f), (20, -32), (-20, 32), (20, 32) })
                c.Ball(Makings.Glaze(Makings.Red), new(x, y, 0.8f), 1.4f);
        });
        set.Named("postcard-on-the-board", new(c =>
        {
            c.Block(Makings.Paper, default, new(22, 15, 0.6f), 0.3f);
            c.Block(Makings.Glaze(Makings.Sky), new(0, -2, 0.4f), new(19, 9, 0.5f), 0.2f);
            c.Ball(Makings.Glaze(Makings.Straw), new(5, -3, 0.8f), new System.Numerics.Vector3(2, 2, 0.5f));
            c.Ball(Makings.Glaze(Makings.Teal), new(-4, 2.4f, 0.7f), new System.Numerics.Vector3(7, 1.4f, 0.5f));
        }), -42, -14, 1, roll: -7);
        set.Named("tag-on-the-board", Finds.Tag, -41, 30, 2, 0, 0, 12, 0.8f);
        set.Named("pinned-scrap", Finds.PushPin, 45, -18, 0, 0, 70, scale: 0.5f);
        set.Named("spoon-on-the-board", Finds.Spoon, 47, 32, 2, 0, 0, 14, 0.9f);
        set.Apart("awning-up", new(c => Awning(c, 1, 5)), 0, -41, 4);
        set.Apart("awning-down", new(c => Awning(c, 8, 34)), 0, -41, 4);
        set.Apart("lamp-on-the-board", CatcherFinds.VioletLamp, 32, 2, 5, -160, scale: 1.2f);
    }

    private static void Awning(Clay c, float high, float deep)
    {
        for (var i = -5; i <= 5; i++)
            c.Bend(i % 2 == 0 ? Tents.Red : Tents.Cream, 5.8f, 6, i == -5 ? 0 : 0.5f, new(i * 11, 0, 0), new(i * 11, high * 0.4f, deep * 0.6f), new(i * 11, high, deep));
        c.Rod(Material.Oak, 1.6f, 1.6f, 0, new(-62, -2, 2), new(62, -2, 2));
        c.Bend(CatcherFinds.Hemp, 0.6f, 0.6f, 0, new(42, high * 0.5f, deep), new(42.6f, high + 8, deep + 2), new(42, high + 16, deep + 2));
        c.Ball(Material.Brass, new(42, high + 17, deep + 2), 1.8f);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("violet-night", p =>
        {
            p.Fill(Whole, new SKColor(28, 14, 74).Fade(0.66f));
            using var light = Paths.Parse("M950 400L860 860L330 860L420 30L860 30Z");
            p.SoftFill(light, new SKColor(150, 96, 255).Fade(0.4f), 60);
        });
        s.Apart("soup-in-violet-ink", p =>
        {
            p.Later(q => q.Glow(950, 690, 130, new(214, 160, 255), 0.5f));
            p.Put(new Prop(Finds.Soup) { Tint = new(226, 196, 255) }, 950, 750, 110, Footing.Lying);
            p.Shining(Paths.Box(new SKRect(880, 600, 1060, 780)), 0.5f);
        });
    }
}
