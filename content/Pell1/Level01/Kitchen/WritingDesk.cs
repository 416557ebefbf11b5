using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtWritingDesk()
    {
        var desk = ZoomShot(5, kitchen.ByLight.Area("writing desk", 1035, 560, 140, 300).Hidden(), WritingDesk.Ground);
        desk.Area("clock", 560, 330, 140, 140).Says("Pell_L1_DeskClock");
        desk.Area("desk drawers", 130, 756, 1000, 104).Says("Pell_L1_DeskDrawers");
        Reads(41, desk.Area("letter", 810, 490, 160, 130), "Pell_L1_Letter_Desk", TextStyles.OldHand);
        var recipe = desk.Collectable(Recipe, WritingDesk.Recipe).Hidden();
        var flap = desk.Shutter(WritingDesk.Flap);
        StepsIn(3, desk).Click(flap).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Show(recipe).Raise(flap)).Hides(flap);
        return desk;
    }
}

/// <summary>The roll-top desk in the alcove: pigeonholes behind the writing board, and the rolled recipe.</summary>
internal sealed class WritingDesk() : CloseUp(HouseLight.Kitchen)
{
    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(0.04f);
    private static readonly SKRect Opening = new(150, 110, 1110, 690);

    private static readonly WritingDesk View = new();
    public static Painting Ground { get; } = View.Background("writing-desk");
    /// <summary>The rolled recipe.</summary>
    public static Painting Recipe { get; } = View.Part("writing-desk-recipe");
    /// <summary>The roof of slats that covers the opening.</summary>
    public static Painting Flap { get; } = View.Part("writing-desk-flap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.KitchenTiles, 180, 180, 8, 0, 0.16f, 4);
            p.Hollow(Whole, 90);
            var body = new SKRect(96, 40, 1164, 900);
            p.Plate(body, Wood, 60, 8);
            p.Shape(Opening, Wood.Lit(-0.5f), 30);
            p.Hollow(Opening, 50, 30);
            Pigeonholes(p, new SKRect(190, 130, 1070, 470));
            p.FloorGround(new SKRect(Opening.Left, 470, Opening.Right, Opening.Bottom), 400, (q, r) =>
            {
                q.Shape(r, Wood.Lit(0.06f));
                q.Form(new SKRect(r.Left + 190, 60, r.Right - 190, 420), Material.Leather.Of(new(58, 88, 74)), 6);
            }, 1.25f);
            p.Sink(Opening, 8, 30);
            p.Put(Crockery.LiddedBowl(new(52, 58, 84)), 250, 600, 96);
            p.Put(new Prop(Finds.FountainPen) { Turn = 28 }, 980, 660, 120, Footing.Lying);
            p.Letter(new SKRect(820, 500, 960, 610), turn: 9, lines: 5);
            p.Moulding(new SKRect(60, 690, 1200, 736), Wood.Lit(0.14f));
            for (var i = 0; i < 2; i++)
                p.Drawer(new SKRect(130, 756, 1130, 880).Cell(i, 2, 1, 30), Wood);
        });
        s.Apart("writing-desk-recipe", p => p.Put(Items.Recipe with { Turn = -6 }, 590, 620, 94, Footing.Lying));
        s.Apart("writing-desk-flap", p =>
        {
            var slats = new SKRect(Opening.Left - 6, Opening.Top - 6, Opening.Right + 6, Opening.Bottom + 2);
            p.Shape(slats, Wood.Lit(-0.3f), 30);
            using (var outline = Paths.Box(slats, 30))
            using (p.Inside(outline))
                for (var y = slats.Top; y < slats.Bottom; y += 36)
                {
                    var slat = new SKRect(slats.Left, y, slats.Right, y + 35);
                    p.Shape(slat, Wood.Lit(p.Dice(slat).Between(-0.08f, 0.08f)), depth: 1.7f);
                    p.Line(slat.Left, y + 1, slat.Right, y + 1, p.Main.Color.Fade(0.3f), 2);
                    p.Line(slat.Left, y + 34, slat.Right, y + 34, Tone.Shade.Fade(0.7f), 3);
                }
            p.Hollow(slats, 26, 30, 0.7f);
            p.Handle(630, 628, 190);
        });
    }

    private static void Pigeonholes(Painter p, SKRect r)
    {
        p.Form(r.Shrink(-14), Wood.Lit(-0.1f), 6);
        var dice = p.Dice(r);
        for (var i = 0; i < 10; i++)
        {
            var hole = r.Cell(i, 5, 2, 14);
            p.Shape(hole, Wood.Lit(-0.62f));
            using (p.Inside(hole))
                for (var k = 0; k < i * 7 % 5; k++)
                {
                    var (x, top) = (hole.Left + 20 + k * 26 + dice.Between(-4, 4), hole.Top + dice.Between(30, 80));
                    using (p.At(x, hole.Bottom, dice.Between(-3, 8)))
                        p.Form(new SKRect(0, top - hole.Bottom, 16, 0), Material.Parchment.Lit(dice.Between(-0.3f, 0)),
                            1, upright: true);
                }
            p.Hollow(hole, 22);
        }
        p.Put(Finds.MantelClock, r.Left + r.Width * 0.5f, r.Bottom - 4, 130);
    }
}
