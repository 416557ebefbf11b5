using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Shelves full of jars. A syringe lies on a dish.</summary>
internal sealed class Pantry() : CloseUp(ClinicLight.Records)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Oak.Of(new(166, 132, 94)), 2);
            var boards = Grounds.BoardsOf(Whole, 2);
            for (var i = 0; i < 6; i++)
                p.Jar(150 + i * 190, boards[0] - 18, 190 + i * 37 % 60, new SKColor[] { new(214, 150, 70), new(160, 186, 90), new(226, 206, 140) }[i % 3]);
            p.Put("canned-food", 190, boards[1] - 18, 170);
            p.Put("canned-food", 330, boards[1] - 14, 170);
            p.Put("teapot", 1060, boards[1] - 14, 210);
            p.Form($"M470 {boards[1] - 56}L850 {boards[1] - 56}C830 {boards[1] - 30} 800 {boards[1] - 16} 770 {boards[1] - 16}L550 {boards[1] - 16}C520 {boards[1] - 16} 490 {boards[1] - 30} 470 {boards[1] - 56}Z", ClinicLight.Enamel, 6, 8);
        });
        s.Apart("pantry-syringe", p =>
        {
            using var above = Paths.Box(new SKRect(400, 300, 960, Grounds.BoardsOf(Whole, 2)[1] - 52));
            using (p.Inside(above))
                p.Put(ClinicItems.Syringe with { Turn = -7 }, 660, Grounds.BoardsOf(Whole, 2)[1] - 40, 88, Footing.Free);
        });
        s.Apart("pantry-doors", p =>
        {
            p.Fill(new SKRect(600, -20, 660, 900), Material.Oak.Color.Lit(-0.6f));
            foreach (var leaf in new[] { new SKRect(-20, -20, 626, 900), new SKRect(634, -20, 1280, 900) })
            {
                p.Form(leaf, Material.Oak.Of(new(176, 142, 100)), 6, upright: true);
                p.Panel(leaf.Shrink(64, 80), Material.Oak.Of(new(186, 152, 110)), 18, upright: true);
            }
            p.Copy(PantryKeypad.Front, 312, 214, 0.5f);
        });
    }
}
