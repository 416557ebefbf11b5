/*
 * Sets up the general's bust, with lines for his face and paper hat and the cupboard key below the
 * brim.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtGeneral()
    {
        var general = ZoomShot(17, treasury.Area("general's bust", 1120, 196, 150, 216), GeneralsHat.Ground);
        general.Trigger.Refuses("Pell_L12_General");
        // Face and hat meet at y 330 without overlapping, so a click there belongs to one of them.
        general.Area("face", 480, 330, 300, 340).Says("Pell_L12_General");
        general.Area("paper hat", 400, 30, 470, 300).Says("Pell_L12_PaperHat");
        // The key can be taken at once. No picture in the treasury depends on it, so nothing is
        // hidden there.
        general.Collectable(CupboardKey, GeneralsHat.KeyUnderTheHat);
    }
}

/// <summary>A general in a paper hat. A key looks out from below it.</summary>
internal sealed class GeneralsHat() : SmallSet(LibraryLight.Treasury, centimetre: 10.4f, above: 3, far: 150)
{
    private static readonly GeneralsHat View = new();
    public static Painting Ground { get; } = View.Background("generals-hat");
    public static Painting KeyUnderTheHat { get; } = View.Part("key-under-the-hat");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -2100, -420, 2.4f);

    protected override void Build(Set set)
    {
        set.Boards(LibraryLight.Silver, 0, 41, 0, 118, 34, 4, 1);
        set.Put(LibraryFurniture.General, 0, 41, 0, turn: 12);
        set.Put(Finds.Books, -41, 41, -4, turn: 20, scale: 1.2f);
        // The hourglass stands on the books: y runs downwards, and 26.6 is 14.4 above their foot
        // at 41. If the books change in height, it must change too.
        set.Put(Finds.Hourglass, -40, 26.6f, -4, turn: 20, scale: 1.1f);
        set.Put(Finds.Goblet, 39, 41, 3, scale: 1.3f);
        set.Put(Finds.Medal, 30, 41, 12, nod: -60, scale: 1.1f);
        set.Apart("key-under-the-hat", LibraryFinds.CupboardKey, 12.6f, -20, 5, turn: 12, roll: 166, scale: 1.1f);
    }
}
