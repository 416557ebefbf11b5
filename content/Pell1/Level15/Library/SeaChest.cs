/*
 * Sets up the sea chest: its flag lock, the view of its inside and the corkscrew found there.
 * AtSeaChest builds the zoom on the painting of SeaChestFront, keeps that of SeaChestView hidden
 * in it, and lets the lid's steps fade in the inside together with the corkscrew. FlagLock
 * supplies the wheels, and solving it reaches the script through the callback given to Lock. The
 * method uses library, deck and Zoom(0), so they have to be set up before it runs.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_15;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Solving flagLock = null!;

    private void AtSeaChest()
    {
        var (open, shut) = (library.Part(LibraryRoom.ChestOpen).Hidden(), library.Part(LibraryRoom.ChestShut));
        var chest = ZoomShot(2, library.Area("sea chest", 1100, 725, 290, 195), SeaChestFront.Ground);
        var lid = StepsIn(5, chest);
        var inside = chest.Part(SeaChestView.Ground).Hidden();
        var corkscrew = chest.Collectable(Corkscrew, SeaChestView.Corkscrew).Hidden();
        // Close-up and room change together: the clip fades in the inside and the corkscrew from
        // 0.2 to 0.7, while Hides and Shows swap the two chests in the library. Without that pair
        // the room would go on showing a shut chest.
        lid.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.9f, clip => clip.Appear(inside, 0.2f, 0.7f).Appear(corkscrew, 0.2f, 0.7f)).Hides(shut).Shows(open);
        flagLock = Lock(3, chest, new FlagLock(), script.Main_Solvving_Box_SG_19_Solving_Completed, tips: 4).Recalls("Pell_L15_Recalls_Flags");
        chest.Greets(Line(59), of: flagLock);
        flagLock.Clue(Zoom(0).Opened).ReadFrom(deck);        // the line hangs over the deck
        script.chestLock = flagLock;
    }
}

/// <summary>Felt slippers for everybody, by size. The smallest are for a guest who isn't announced.</summary>
internal sealed class SeaChestView() : LibraryView(1220, 900, centimetre: 12.4f, above: 52, far: 130)
{
    private static readonly Material Blue = new(new(40, 112, 122), Grain.Wood, 1, 0.7f);

    /// <summary>
    /// Static members are initialised from top to bottom, so View has to stand above the two
    /// paintings made from it.
    /// </summary>
    private static readonly SeaChestView View = new();
    public static Painting Ground { get; } = View.Background("sea-chest");
    public static Painting Corkscrew { get; } = View.Part("corkscrew-among-slippers");

    protected override void Build(Set set)
    {
        set.Boards(LibraryFurniture.Wood.Lit(-0.2f), 0, 24, 0, 150, 120, 3, 6);
        set.Box(Blue, 0, 20, 4, 70, 40, 20, 2.4f, LibraryThings.Felt);
        set.Shape(c =>
        {
            using (c.At(0, 2, -19, nod: -24))                                                                  // the lid, and a list inside it
            {
                c.Block(Blue.Lit(0.08f), new(0, -17, 0), new(75, 34, 4), 1.6f);
                c.Block(Makings.Paper, new(-17, -17, 2.6f), new(26, 21, 0.8f), 0.3f);
                // The marks shrink from row to row, 1.9 wide at the first and 0.88 at the last, in
                // step with the falling sizes of the four pairs of slippers.
                for (var i = 0; i < 4; i++)
                {
                    c.Rod(Makings.Dark, 0.3f, 0.3f, 0, new(-27, -24 + i * 4.6f, 3.3f), new(-13 - i % 2 * 3, -24 + i * 4.6f, 3.3f));
                    c.Ball(Makings.Glaze(new(196, 60, 52)), new(-8, -24 + i * 4.6f, 3.2f), new Vector3(1.9f - i * 0.34f, 1.2f - i * 0.2f, 0.4f));
                }
                using (c.At(3, -29, 3, scale: 0.62f))
                    c.Put(SignalFlags.All[SignalFlags.Star]);
            }
            foreach (var x in new[] { -26, 26 })
                c.Block(Material.Brass, new(x, 9, 26.6f), new(6, 24, 1.6f), 0.6f);
            foreach (var side in new[] { -1, 1 })
                c.Bend(Makings.Cloth(new(214, 198, 160)), 1.7f, 1.7f, 0, new(side * 38, 8, -6), new(side * 45, 12, -3), new(side * 45, 12, 10), new(side * 38, 8, 14));
        });
        // The step to the next pair grows with the size of the one just set down, so that large
        // ones get more room: 0.86 moves x on by 18.3, from -23 to -4.7, and the others land near
        // 12.2 and 27.7.
        var x = -23f;
        foreach (var (colour, size) in new (SKColor, float)[] { (new(196, 84, 70), 0.86f), (new(88, 130, 140), 0.72f), (new(214, 170, 90), 0.58f), (new(140, 96, 150), 0.44f) })
        {
            set.Put(LibraryFurniture.Slippers(colour, size), x, 18, 5, nod: 4);
            x += 10 + size * 9.6f;
        }
        // Set apart under the name that View.Part asks for above; the two strings must stay the
        // same.
        set.Apart("corkscrew-among-slippers", Set.Lying(LibraryThings.Corkscrew, 76), 14, 17, -8, scale: 1.35f);
    }
}

/// <summary>Blue boards, and the lock in them.</summary>
internal sealed class SeaChestFront() : LibraryView(1220, 880, centimetre: 12.4f, above: 6, far: 260)
{
    public static Painting Ground { get; } = new SeaChestFront().Background("sea-chest-shut");

    protected override void Build(Set set) => set.Put(Furniture.SeaChest.Whole(), 0, 24, -26, scale: 1.25f);
}

/// <summary>Flags, as they hang on deck, from the mast on.</summary>
public sealed class FlagLock() : Keypad("2413", LevelManager_15.FlagLockSolved, hint: 34)
{
    /// <summary>A mast at the left, and a line that goes down from it.</summary>
    protected override Painting Plate { get; } = PlateOf("flags-plate", ShipLight.Library, Material.Brass, wheels: 4, (p, i, x, y) =>
    {
        Material rope = new(new(236, 206, 150), Grain.Wood), cloth = Makings.Cloth(new(246, 236, 214));
        p.Sculpt(x, y, (c, _) =>
        {
            // Mast and line are modelled with the first wheel only. The line is long enough to
            // pass the other wheels, which add just their cloth.
            if (i == 0)
            {
                c.Rod(Makings.Oak, 0.8f, 0.6f, 0, new(-7.4f, 7.4f, 0), new(-7.4f, -6.4f, 0));
                c.Ball(Makings.Brass, new(-7.4f, -6.6f, 0), 1);
                c.Rod(Makings.Oak, 0.4f, 0.4f, 0, new(-9.2f, -3.6f, 0.4f), new(-5.4f, -3.6f, 0.4f));
                c.Rod(rope, 0.3f, 0.3f, 0, new(-7.4f, -5.2f, 0.8f), new(56, 0.8f, 0.8f));
            }
            // Each cloth hangs 1.5 lower than the one before, to follow the line, which falls 6
            // over 63.4 units. Invariant formatting keeps the decimal point in the path under a
            // culture that writes a comma.
            c.Cut(cloth, FormattableString.Invariant($"M-2.8 {i * 1.5f - 4.6f}L3 {i * 1.5f - 4}L2.6 {i * 1.5f + 1}L-3 {i * 1.5f + 0.6f}Z"), 0.7f, 0.25f);
        });
    }, floor: new(40, 120, 134), relief: "ship-wheel", body: KeypadBody.Barrel);

    /// <summary>
    /// A flag's index in SignalFlags.All is also the number of its face, so reordering that list
    /// changes what the wheels show while the code stays as it is.
    /// </summary>
    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. SignalFlags.All.Select((_, flag) => KeypadPaintings.Face($"signal-flag-{flag}", flag, 6, (p, i, y) => p.Put(SignalFlags.All[i].Seen(0, 0), KeypadPaintings.Width / 2f, y + 35, 70, Footing.Lying)))];
}
