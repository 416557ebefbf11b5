using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtGeneral()
    {
        var general = ZoomShot(17, treasury.Area("general's bust", 1120, 196, 150, 216), GeneralsHat.Ground);
        general.Area("face", 480, 330, 300, 340).Says("Pell_L12_General");
        general.Area("paper hat", 400, 30, 470, 300).Says("Pell_L12_PaperHat");
        general.Collectable(CupboardKey, GeneralsHat.KeyUnderTheHat);
    }
}

/// <summary>A general in a paper hat. A key looks out from below it.</summary>
internal sealed class GeneralsHat() : CloseUp(LibraryLight.Treasury)
{
    private const float Scale = 3.1f;

    private static readonly GeneralsHat View = new();
    public static Painting Ground { get; } = View.Background("generals-hat");
    public static Painting KeyUnderTheHat { get; } = View.Part("key-under-the-hat");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Treasury);
        s.OnBack(p => Near(p, q => TreasuryThings.Bust(q, hasHat: false)));
        s.ApartBehind("key-under-the-hat",
            () => s.OnBack(p => p.Put(LibraryThings.CupboardKey with { Turn = 204 }, 930, 452, 128, Footing.Free)));
        s.OnBack(p => Near(p, TreasuryThings.PaperHat));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(630 - 130 * Scale, 90, 0, Scale))
            draw(p);
    }
}
