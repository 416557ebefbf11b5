/*
 * Builds the kiosk's close-up, where the player finds the key that AtGate asks for. AtKiosk lays
 * remarks over the things on the counter, lets the bell shake and clink, and makes the key
 * collectable. The Kiosk class models the board of hooks and the counter, with the key as a
 * separate part so that it can be taken.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtKiosk()
    {
        var hubcap = station.Part(StationRoom.KioskHubcap);
        var kiosk = ZoomShot(1, station.Area("kiosk", 1400, 356, 230, 230), Kiosk.Ground);
        kiosk.Area("telephone", 40, 500, 300, 230).Says("Pell_L6_Telephone");
        kiosk.Area("cap and coffee", 800, 520, 400, 250).Says("Pell_L6_Coffee");
        TapDecoration(kiosk.Area(Kiosk.Bell).Says("Pell_L6_DeskBell"), ShakeEffect.ShakeScale, HouseSounds.GlassClink);
        kiosk.Area("newspaper", 560, 690, 210, 90).Says("Pell_L6_Newspaper");
        // Taking the key also removes the hubcap from the station view, so the far picture changes
        // with the near one.
        kiosk.Collectable(GateKey, Kiosk.Key).Hides(hubcap);
    }
}

/// <summary>Twenty empty hooks, and one key that nobody pockets.</summary>
internal sealed class Kiosk() : SmallSet(DesertLight.Noon, centimetre: 10.4f, above: 9, far: 190)
{
    /// <summary>
    /// The counter top and the things on it share this height. The telephone, cap and newspaper
    /// areas in AtKiosk are fixed rectangles and don't follow when it changes.
    /// </summary>
    private const float Counter = 27;

    private static readonly Kiosk View = new();
    public static Painting Ground { get; } = View.Background("kiosk-close-up");
    public static Painting Bell { get; } = View.Detail("kiosk-bell", Finds.DeskBell);
    public static Painting Key { get; } = View.Part("kiosk-key");

    protected override void Build(Set set)
    {
        var blue = Material.Painted.Of(new(96, 136, 142));
        set.Wall(blue, 0, 60, -30, 150, 130, 11);
        set.Shape(c =>
        {
            c.Block(Material.Oak.Lit(0.08f), new(0, -13, -28), new(116, 46, 3), 1.2f);
            c.Block(Material.Oak.Lit(-0.1f), new(0, -37, -26), new(122, 4, 7), 1);
            for (var i = 0; i < 20; i++)
            {
                // Whole-number division picks the row and the remainder the column. Hook 13 is
                // column 3 of row 1, so x is -49.5 + 33 = -16.5 and y is -28 + 21 = -7.
                var (x, y) = (-49.5f + i % 10 * 11, -28 + i / 10 * 21f);
                c.Ball(Material.Brass, new(x, y - 2, -26), new Vector3(1.5f, 1.5f, 0.7f));
                c.Bend(Material.Brass, 0.5f, 0.5f, 0, new(x, y - 2, -25.6f), new(x, y, -24),
                    new(x, y + 2.4f, -23), new(x, y + 1, -21.4f));
            }
        });
        set.Boards(Material.Oak.Lit(0.2f), 0, Counter, 2, 150, 56, thick: 5, boards: 3);
        set.Put(Finds.Telephone, -43, Counter, -6, turn: 20);
        set.Put(DesertThings.Cap, 27, Counter, 8, turn: 20, scale: 0.86f);
        set.Put(Finds.Mug, 47, Counter, 0, turn: 14, scale: 0.9f);
        set.Put(Finds.DeskBell, -18, Counter, 17, scale: 0.8f);
        set.Put(Finds.Cactus, 53, Counter, -18, scale: 0.7f);
        set.Put(Set.Lying(Finds.Newspaper, 30), 2, Counter, 16, turn: 10);
        // The x matches column 4 of the hooks (-49.5 + 44), and depth -20 is just in front of the
        // hook tips at -21.4. Move the key along with the hooks.
        set.Apart("kiosk-key", DesertThings.GateKey, -5.5f, 14, -20, scale: 1.42f);
    }
}
