using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>The foot of a post. Whoever has a ladder sees the box on it.</summary>
internal sealed class NestingBox() : CloseUp(VillaLight.Garden)
{
    private static readonly Material Wood = Material.Oak.Of(new(206, 152, 110)), Post = Material.Oak.Of(new(150, 118, 128));

    /// <summary>The small door, which is a lock first.</summary>
    public static readonly SKRect Door = new(470, 430, 790, 690);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Lawn(Whole with { Bottom = 1500 }, 1200);
            p.Form(Paths.Rect(584, 700, 92, 260), Post, 8, upright: true);
            p.Form(Paths.Rect(350, 196, 560, 540), Wood, 12, upright: true);
            p.Form("M350 206L630 40L910 206Z", Wood.Lit(-0.1f), 6);
            p.Form("M240 236L630 -40L1020 236L970 300L630 66L290 300Z", Material.Painted.Of(new(190, 78, 86)), 12, 18);
            using (var hole = Paths.Circle(630, 328, 72))
            {
                p.Fill(hole, new(34, 24, 44));
                p.Hollow(hole, 22);
            }
            p.Swallow(840, 290, 44, Material.Brass.Color.Lit(0.1f), 2);
            p.Form(Paths.Rect(596, 408, 68, 16), Post, 6);
            p.Fill(Door, new(58, 36, 44));
            for (var i = 0; i < 26; i++)
                p.Leaf(500 + i * 10.6f, 676, 60, -60 - i * 3, new SKColor(112, 84, 88).Lit(i % 3 * 0.1f - 0.1f));
            p.Hollow(Door, 34);
        });
        s.Apart("rod-in-the-box", p => p.Put(new Prop(VillaThings.Rod) { Turn = 6 }, 630, 676, 34, Footing.Lying));
        s.Apart("half-in-the-box", p => p.Put(new Prop(VillaThings.Half(isFirst: true)) { Turn = -6 }, 630, 678, 176, Footing.Lying));
        s.Apart("box-door", p =>
        {
            p.Form(Door, Wood.Lit(0.14f), 10);
            foreach (var y in new[] { 470f, 610 })
                p.Hinge(Paths.Rect(Door.Left - 26, y, 44, 60), Material.Brass);
            p.Copy(Boards.BirdKeypad.Small, Door.Left + 34, Door.Top + 42, 0.2f);
        });
        s.Apart("post-foot", p =>
        {
            p.Lawn(Whole, 330, 120);
            p.Form(Paths.Rect(584, 40, 92, 630), Post, 8, upright: true);
            p.Form("M420 -30L840 -30L790 62L470 62Z", Wood.Lit(-0.35f), 8, 14);      // the box, from below
            p.Form("M300 -30L440 -30L400 34L330 24ZM820 -30L960 -30L930 24L860 34Z", Material.Painted.Of(new(190, 78, 86)).Lit(-0.2f), 5, 8);
            p.Form("M560 640L700 640L730 720L530 720Z", VillaMaterials.Stone, 8, 10);
            p.Grass(new SKRect(420, 660, 840, 760), 80, new(92, 142, 116), 40);
        });
        s.Apart("ladder-at-the-post", p => p.Put(new Prop(VillaThings.Ladder) { Turn = 4 }, 640, 790, 900, Footing.Free));
    }
}
