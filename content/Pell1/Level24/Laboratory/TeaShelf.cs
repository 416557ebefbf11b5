using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private void AtTeaShelf()
    {
        var shelf = ZoomShot(25, laboratory.Area("tea shelf", LabRoom.ShelfAt), TeaShelfView.Ground);
        shelf.Area(TeaShelfView.Tins).Says("Pell_L24_Lab_Tins");
        shelf.Area(TeaShelfView.Cup).Says("Pell_L24_Lab_Cup");
        var strainer = shelf.Collectable(Strainer, TeaShelfView.Strainer);         // hangs before them
        var seventh = shelf.Part(TeaShelfView.Salt).Says("Pell_L24_Lab_SeventhSea");

        // Velmira takes the sea that he has borrowed.
        var late = Late(laboratory);
        late.Area("his tea shelf", LabRoom.ShelfAt).Says("Pell_L24_Lab_Shelf");
        var later = ZoomShot(57, late.Area("salt on his tea shelf", LabRoom.ShelfAt), TeaShelfView.Ground).Greets("Pell_L24_Lab_Salt");
        later.Area(TeaShelfView.Tins).Says("Pell_L24_Lab_Tins");
        later.Area(TeaShelfView.Cup).Says("Pell_L24_Lab_Cup");
        var salt = later.Collectable(Salt, TeaShelfView.Salt);
        script.AfterMaltraveBloodGet.Hides(seventh);
        laboratory.FromAfar(325, 196, 262, strainer, seventh);
        late.FromAfar(325, 196, 262, salt);
    }
}

/// <summary>Tea, with footnotes.</summary>
internal sealed class TeaShelfView() : LabView(460, 300, centimetre: 13.4f, above: 5, far: 150)
{
    private static readonly TeaShelfView View = new();
    public static Painting Ground { get; } = View.Background("tea-shelf");
    public static Painting Strainer { get; } = View.Part("tea-strainer");
    public static Painting Salt { get; } = View.Part("seventh-sea-with-the-tea");
    public static Painting Tins { get; } = View.Detail("three-tins");
    public static Painting Cup { get; } = View.Detail("cup-that-is-sorry");

    protected override void Build(Set set)
    {
        const float board = 15;
        set.Shape(c =>
        {
            c.Block(LabClay.Wall.Lit(0.12f) with { IsMatt = true }, new(0, -20, -18), new(140, 90, 4), 1);
            for (var i = -4; i < 5; i++)
                for (var row = 0; row < 3; row++)
                    c.Block((row == 0 ? LabClay.Turquoise : LabClay.Enamel).Lit((i * 3 + row * 5 + 40) % 5 * 0.02f - 0.1f), new(i * 16 + row % 2 * 8, 27 + row * 9, -16), new(15.6f, 8.7f, 4), 0.6f);
            c.Block(LabClay.Turquoise, new(0, board + 1.7f, 0), new(88, 3.4f, 26), 1);
            foreach (var side in AnimalParts.Sides)
                c.Bend(Makings.Brass, 1.2f, 1, 0, new(side * 36, board + 3, 8), new(side * 36, board + 9, 2), new(side * 36, board + 16, -14));
            c.Rod(Makings.Brass, 0.8f, 0.8f, 0, new(22, -27, -16), new(22, -28, -5));            // a hook
            c.Ball(Makings.Brass, new(22, -28.6f, -4.6f), 1.2f);
        });
        set.Named("three-tins", new(c =>
        {
            foreach (var (i, tin) in LabClay.Tins.Index())
                using (c.At(i * 17 - 17, 0, 0, i * 8 - 10))
                    c.Put(tin);
        }), -10, board, 0);
        set.Named("cup-that-is-sorry", LabClay.Cup, 25, board, 1, -6);
        set.Apart("seventh-sea-with-the-tea", StudyFinds.Salt, -38.6f, board, 3, 8, scale: 0.66f);
        set.Apart("tea-strainer", new(c =>
        {
            using var hangs = c.At(0, 17.6f, 0, 62, 0, -90);
            c.Put(LabClay.Strainer);
        }), 22, -28, -5);
        set.Shape(c =>                                              // what he wrote to them
        {
            using var note = c.At(-28, -19, -15, 0, 0, -5);
            c.Block(Makings.Paper.Lit(0.1f), default, new(25, 15, 0.5f), 0.3f);
            c.Raise(LabClay.Raspberry, "* sorry", new(0, 0, 0.4f), 4.6f, 0.4f, Writing.YoungHand);
            c.Ball(LabClay.Turquoise, new(0, -6, 0.8f), 1.1f);
        });
    }
}
