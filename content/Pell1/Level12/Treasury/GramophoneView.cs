using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtGramophone()
    {
        var (openBox, shutBox) = (treasury.Part(TreasuryRoom.GramophoneOpen).Hidden(), treasury.Part(TreasuryRoom.Gramophone));
        var gramophone = ZoomShot(22, treasury.Area("gramophone", 1094, 776, 172, 160), GramophoneView.Ground);
        gramophone.Area("horn crossed out", GramophoneView.Card).Says("Pell_L12_NoHorn");
        var open = StepsIn(20, gramophone);
        var within = gramophone.Part(GramophoneView.GramophoneFromWithin).Hidden();
        var record = gramophone.Area("record", 300, 366, 460, 150).Says("Pell_L12_Record").Hidden();
        var crank = gramophone.Collectable(Crank, GramophoneView.CrankInTheGramophone).Hidden();
        var lid = gramophone.Part(GramophoneView.GramophoneLid);
        open.Click(lid).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.7f, clip => clip.Appear(within, until: 0.1f).Show(crank).Vanish(lid, 0.1f))
            .Hides(shutBox).Shows(record, openBox);
    }
}

/// <summary>A gramophone without a horn. Its crank lies in it.</summary>
internal sealed class GramophoneView() : CloseUp(LibraryLight.Treasury)
{
    private const float Scale = 3.1f;

    /// <summary>Somebody has taken its horn away, and put it in writing.</summary>
    public static readonly SKRectI Card = SKRectI.Create(1092, 130, 150, 130);

    private static readonly GramophoneView View = new();
    public static Painting Ground { get; } = View.Background("gramophone-from-near");
    public static Painting GramophoneFromWithin { get; } =
        View.Part("gramophone-from-within");
    public static Painting CrankInTheGramophone { get; } =
        View.Part("crank-in-the-gramophone");
    public static Painting GramophoneLid { get; } = View.Part("gramophone-lid");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            // Beside the lid, also while it stands open.
            using (p.At(Card.MidX, Card.MidY, -6))
            {
                p.Form(Paths.Rect(-62, -52, 124, 104), Material.Parchment, 4);
                p.Engrave("game-icons:trumpet", 0, 0, 80, new(80, 50, 50), depth: 0);
                p.Line(-50, 40, 50, -40, new(196, 50, 48), 9);
            }
        });
        s.Apart("gramophone-from-within", p => Near(p, q => TreasuryThings.Gramophone(q, isOpen: true, hasCrank: false)));
        s.Apart("crank-in-the-gramophone", p => p.Put(LibraryThings.Crank with { Turn = -8 }, 870, 580, 150, Footing.Lying));
        s.Apart("gramophone-lid", p => Near(p, q => TreasuryThings.Gramophone(q, isOpen: false)));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(118, 0, 0, Scale))
            draw(p);
    }
}
