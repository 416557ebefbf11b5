/*
 * Runs the notice board close-up, from the hanging of the lamp to the lock made of torn recipe
 * halves. AtNoticeBoard wires two steps in order: the lamp is dropped, then the awning is pulled
 * down, and this uncovers the lock. NoticeBoard paints what those steps show and hide, solid
 * things in Build and coloured light in Air, joined to its properties by the names given to Apart
 * and Part. The blank scraps and the lock's movable pieces both come from RecipeBoard.Heap.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_14;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Solving recipe = null!;

    /// <summary>In which light it hangs, also in the film.</summary>
    private Action<Place> boardFromAfar = null!;

    /// <summary>A secret recipe, in violet light.</summary>
    private void AtNoticeBoard()
    {
        var board = ZoomShot(7, camp.Area("notice board", 1470, 550, 196, 270), NoticeBoard.Ground);
        var read = StepsIn(5, board);
        var scraps = board.Part(NoticeBoard.Scraps).Says(Line(13));
        var blank = board.Area("blank sheet", 400, 110, 460, 670).Says(Line(13));
        read.AlsoOn(blank);
        var dark = board.Part(NoticeBoard.VioletNight).Hidden();
        var lamp = board.Part(NoticeBoard.Lamp).Says("Pell_L14_SheetTalks").Hidden();
        // Holds on to dark and lamp, the same parts that the steps below reveal, so a place given
        // to it later follows the close-up. It must be built after both of them.
        boardFromAfar = from =>
        {
            from.FromAfar(SKRectI.Create(1481, 612, 184, 130), dark);
            from.FromAfar(1480, 601, width: 233, lamp);
        };
        boardFromAfar(camp);
        var tooBright = board.Area("violet lamp in the sun", NoticeBoard.Lamp.Area).Says(Line(14)).Hidden();
        var (up, down) = (board.Part(NoticeBoard.AwningUp), board.Part(NoticeBoard.AwningDown).Hidden());
        // Stands in for the string until the lamp hangs; the first step then swaps it for pull, so
        // the awning cannot come down before there is a lamp. From then on the strip from x 0 to
        // 980 along the top counts as well.
        var early = board.Area("string of the awning, too early", 1000, 0, 170, 330).Says("Pell_L14_Awning").Refuses("Pell_L14_ComesDownOnce", Knife);
        var pull = board.Area("string of the awning", 980, 0, 190, 340).AlsoTouchedAt(SKRectI.Create(0, 0, 980, 110)).Refuses("Pell_L14_ComesDownOnce", Knife).Hidden();
        var soup = board.Part(NoticeBoard.Soup).Says("Pell_L14_RecipeIsWhole").Refuses("Pell_L14_NoSecret").Hidden();
        var halves = board.Group("torn vegetables").Hidden();
        var behind = halves.Object.Add<Image>();        // only for the small picture of the board on its tips
        (behind.Picture, behind.Opacity, behind.TakesHits) = (Use(NoticeBoard.AtNight), 0, false);
        read.Drop(VioletLamp, NoticeBoard.Lamp).Says(Line(13)).Refuses(Line(64), Lantern).Sounds(HouseSounds.LampOn).Plays(0.5f, clip => clip.Appear(lamp)).Hides(blank, early).Shows(pull, tooBright).Started.Says(Line(14));
        // The two awnings change over from 0 to 0.4 and the violet comes in from 0.3 to 0.9, so
        // the dark follows the cloth. The blank scraps must go here, since the halves take their
        // places.
        read.Click(pull).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Vanish(up, 0, 0.4f).Appear(down, 0, 0.4f).Appear(dark, 0.3f, 0.9f)).Hides(pull, scraps, tooBright).Shows(halves);
        recipe = Lock(0, halves, new RecipeBoard(), script.IsClueViewedBG1, tips: 0);
        // RecipeBoard.Arrange adds the Check that is looked up here, so the lock has to be made
        // first.
        recipe.Says(recipe.Manager.OnSolvingCompleted, "Pell_L14_RecipeIsWhole").Says(recipe.Manager.Rules<Check>()!.Fell, "Pell_L14_Pins");
        script.soupInInk = soup.Object;
    }
}

/// <summary>A white sheet, white scraps, a clip, and an awning against the sun.</summary>
internal sealed class NoticeBoard() : CampGround(1566, 660, centimetre: 10, above: 2, far: 240)
{
    /// <summary>
    /// Static initialisers run from top to bottom: View must stay above the properties that call
    /// it, or they would meet null.
    /// </summary>
    private static readonly NoticeBoard View = new();
    public static Painting Ground { get; } = View.Background("notice-board");
    public static Painting Lamp { get; } = View.Part("lamp-on-the-board");
    public static Painting AwningUp { get; } = View.Part("awning-up");
    public static Painting AwningDown { get; } = View.Part("awning-down");
    public static Painting VioletNight { get; } = View.Part("violet-night");
    public static Painting Soup { get; } = View.Part("soup-in-violet-ink");

    /// <summary>As the scraps are read.</summary>
    public static Painting AtNight { get; } = BoardPlate.Of("notice-board-at-night", CatcherLight.Camp, p =>
    {
        // From back to front: lamp and awning are copied after the violet and so are not tinted by
        // it.
        foreach (var layer in new[] { Ground, VioletNight, Lamp, AwningDown })
            p.Copy(layer, layer.Area.Left, layer.Area.Top, 1);
    });

    public static Painting Scraps { get; } = View.Part("blank-scraps");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Material.Oak.Lit(0.1f), new(0, 0, -4), new(122, 84, 5), 1.6f);
            c.Block(Makings.Cork, new(0, 0, -2), new(112, 76, 3), 1);
            using (c.At(0, 0, 0, roll: -0.8f))
            {
                var sheet = CampFurniture.Sheet.Of(new(206, 194, 172));
                c.Block(sheet, default, new(46, 70, 0.7f), 0.3f);
                foreach (var y in new[] { -12f, 12 })                  // folded twice
                    c.Groove(sheet.Lit(-0.1f), 0.3f, new(-23, y, 0.4f), new(0, y + 0.3f, 0.4f), new(23, y, 0.4f));
                c.Groove(sheet.Lit(-0.1f), 0.3f, new(0, -35, 0.4f), new(0.3f, 0, 0.4f), new(0, 35, 0.4f));
                c.Blush(sheet, new(196, 140, 84, 150), new(13, 22, 0.4f), 6);
                c.Blush(sheet, new(196, 140, 84, 110), new(4, 28, 0.4f), 2.4f);
                // The right ends look ragged because i * 7 % 9 gives 0, 7, 5, 3, 1, 8, 6, 4, 2:
                // each line ends between x 8 and 16, well inside the sheet's edge at 23.
                for (var i = 0; i < 9; i++)                            // somebody wrote here, and rubbed it out
                    c.Rod(sheet.Lit(-0.14f), 0.16f, 0.1f, 0, new(-17, i * 5.4f - 25, 0.4f), new(8 + i * 7 % 9, i * 5.4f - 25.4f, 0.4f));
            }
            foreach (var (x, y) in new[] { (-20f, -32f), (20, -32), (-20, 32), (20, 32) })
                c.Ball(Makings.Glaze(Makings.Red), new(x, y, 0.8f), 1.4f);
        });
        set.Apart("blank-scraps", new(c =>
        {
            // Heap counts in picture points from the corner, the set in centimetres from the
            // middle. Hence half the size is taken off and the rest divided by 10, which must
            // match centimetre: 10 above; scale 0.1 turns a paper 144 wide into 14.4.
            foreach (var scrap in RecipeBoard.Heap)
                using (c.At((scrap.Place.X - Width / 2) / 10, (scrap.Place.Y - Height / 2) / 10, 0, roll: scrap.Tilt, scale: 0.1f))
                {
                    c.Cut(CampFurniture.Sheet.Of(new(222, 208, 182)), scrap.Outline, 6, 1);
                    // The same spot as the coloured pin in RecipeBoard.Paper: -124 / 2 + 14 = -48.
                    if (scrap.HasPin)
                        c.Ball(Makings.Glaze(Makings.Cream), new(-14, -48, 8), 11);
                }
        }), 0, 0, 0);
        set.Apart("awning-up", new(c => Awning(c, 1, 5)), 0, -41, 4);
        set.Apart("awning-down", new(c => Awning(c, 8, 34)), 0, -41, 4);
        set.Apart("lamp-on-the-board", CatcherFinds.VioletLamp, 32, 2, 5, -160, scale: 1.2f);
    }

    /// <summary>
    /// One shape for both states: the front edge lies at height high and depth deep, and the string
    /// and its brass ball are reckoned from there, so they come down with the cloth. The eleven
    /// strips have their middles from x -55 to 55, within the pole's 62 on either side.
    /// </summary>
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
            p.Fill(Whole, new SKColor(40, 20, 104).Fade(0.56f));
            p.SoftFill(Paths.Box(new SKRect(70, 70, 1190, 800), 90), new SKColor(150, 96, 255).Fade(0.4f), 60);
        });
        s.Apart("soup-in-violet-ink", p =>
        {
            p.Later(q => q.Glow(950, 690, 130, new(214, 160, 255), 0.5f));
            p.Put(new Prop(Finds.Soup) { Tint = new(226, 196, 255) }, 950, 750, 110, Footing.Lying);
            p.Shining(Paths.Box(new SKRect(880, 600, 1060, 780)), 0.5f);
        });
    }
}
