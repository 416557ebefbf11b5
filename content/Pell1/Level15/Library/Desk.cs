using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtDesk()
    {
        var desk = ZoomShot(13, library.Area("desk", 1240, 500, 225, 270), DeskView.Ground);
        desk.Area(DeskView.Letters).Says("Pell_L15_DearMother");
        desk.Area(DeskView.Pens).Says("Pell_L15_Pens");
        desk.Area(DeskView.Ink).Says("Pell_L15_Ink");
        desk.Area(DeskView.Stamp).Says("Pell_L15_Stamp");
        desk.Area(DeskView.DarkGlasses).Says("Pell_L15_DarkGlasses");
        desk.Collectable(Nozzle, DeskView.Nozzle);
    }
}

/// <summary>Letters that are never sent, and pens. One wears a brass cap.</summary>
internal sealed class DeskView() : LibraryView(1370, 640, centimetre: 21, above: 56, far: 100)
{
    private static readonly DeskView View = new();
    public static Painting Ground { get; } = View.Background("desk");
    public static Painting Nozzle { get; } = View.Part("nozzle-on-a-pen");
    public static Painting Letters { get; } = View.Detail("letters-to-mother");
    public static Painting Pens { get; } = View.Detail("pens-in-a-tray");
    public static Painting Ink { get; } = View.Detail("ink-on-the-desk", Finds.Inkwell);
    public static Painting Stamp { get; } = View.Detail("stamp-on-the-desk", Finds.RubberStamp);
    public static Painting DarkGlasses { get; } = View.Detail("glasses-on-the-desk", Finds.Spectacles);

    protected override void Build(Set set)
    {
        set.Boards(LibraryFurniture.Wood.Lit(0.04f), 0, 8, 0, 84, 64, 4, 4);
        set.Shape(c =>
        {
            c.Block(LibraryThings.RedLeather.Lit(-0.1f), new(-8, 7.6f, 3), new(40, 1, 30), 0.4f);
            c.Block(LibraryThings.Gold, new(-8, 7.5f, 3), new(37, 1.1f, 27), 0.3f);
            c.Block(LibraryThings.RedLeather, new(-8, 7.4f, 3), new(36, 1.2f, 26), 0.3f);
        });
        set.Named("letters-to-mother", new(c =>
        {
            foreach (var (i, turn) in new[] { -12f, 6, -3 }.Index())
                using (c.At(-12 + i, 6.6f - i * 0.5f, 3, turn, -90))
                {
                    c.Block(Makings.Paper.Lit(i * 0.05f - 0.05f), default, new(17, 22, 0.5f), 0.1f);
                    if (i == 2)
                        for (var line = 0; line < 7; line++)                                                    // "Dear Mother", and no more
                            c.Rod(Makings.Dark, 0.14f, 0.14f, 0, new(-6.4f, line * 2.4f - 7.6f, 0.3f), new(line == 0 ? 0 : 6 - line % 3 * 1.7f, line * 2.4f - 7.6f, 0.3f));
                }
        }), 0, 0, 0);
        set.Named("pens-in-a-tray", new(c =>
        {
            c.Block(LibraryFurniture.Wood.Lit(0.18f), new(16, 6.6f, 3), new(18, 2.8f, 27), 1);
            c.Block(LibraryThings.Felt, new(16, 4.6f, 3), new(15, 2.4f, 24), 0.6f, cut: true);
            foreach (var (i, colour) in new SKColor[] { new(60, 90, 120), new(186, 54, 48), new(60, 110, 80), new(214, 170, 90) }.Index())
            {
                var x = 11 + i * 3.5f;
                c.Rod(Makings.Glaze(colour), 0.95f, 0.8f, 0, new(x, 4.7f, 11), new(x, 4.7f, i == 2 ? -3 : -4));
                if (i != 2)
                    c.Rod(LibraryThings.Gold, 0.8f, 0.1f, 0, new(x, 4.7f, -4), new(x, 4.7f, -8));
            }
        }), 0, 0, 0);
        set.Put(Finds.Inkwell, 12, 7, -16, scale: 0.86f);
        set.Put(Finds.RubberStamp, -25, 7, -13, turn: 20, scale: 0.72f);
        set.Put(Finds.Spectacles, -2, 6, 16, turn: 12, scale: 0.74f);
        set.Apart("nozzle-on-a-pen", new(c =>
        {
            using (c.At(18, 4.7f, -1.6f, nod: -90))
                c.Put(LibraryThings.Nozzle);
        }), 0, 0, 0);
    }
}
