/*
 * Builds the door to the tower, near and far, and its lock. AtTowerDoor opens the near view from
 * the store, fills in the four pictures of the opening and ties the keypad to the riddle; when the
 * opening has played, the door gives way to the path into the tower. TowerDoor models frame and
 * leaf, which StoreRoom also uses for its far view. StoresKeypad draws four wheels, each with its
 * own sign.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_17;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>
    /// Null until AtTowerDoor has run, so nothing may use it earlier.
    /// </summary>
    private Solving towerLock = null!;

    private void AtTowerDoor()
    {
        var shut = store.Part(StoreRoom.TowerShut);
        var intoTower = store.Way("into the tower", tower, 1371, 369, 218, 376).Hidden();
        intoTower.Clicked.Calls(script.FindTheWhistler);
        var door = ZoomShot(28, store.Area("tower door", 1371, 369, 218, 376), TowerDoor.Ground);
        var opens = StepsIn(20, door);
        // Only the shut leaf, step 0, is seen at first; the clip below runs through the rest.
        Thing[] opening = [.. TowerDoor.Opening.Select((look, step) => step == 0 ? door.Part(look) : door.Part(look).Hidden())];
        var numbers = new StoresKeypad();
        towerLock = Riddle(1, door, numbers, tips: 2).Lacks("Pell_L17_NoCode").Recalls("Pell_L17_Recalls_Stores");
        numbers.Board.OnCompleted.Calls(script.Bg4SolvingCompleted);
        // The frames run from 0.3 to 1.3 within 1.6 seconds. The lock, the near door and the shut
        // leaf in the store are hidden together, so that the far view agrees with the near one.
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.6f, clip => clip.Frames(opening, 0.3f, 1.3f)).Hides(towerLock, door, shut).Shows(intoTower).ThenCloses(1).Completed.Says(Line(34));
        towerLock.Clue(Step(19, 0));
    }
}

/// <summary>Oak, and a swallow. Behind it something green breathes.</summary>
internal sealed class TowerDoor() : StoreView(1490, 520, centimetre: 7.4f, above: 2, far: 340)
{
    private const float Step = 112;

    private static readonly TowerDoor View = new();
    public static Painting Ground { get; } = View.Background("tower-door");
    /// <summary>
    /// The names have to match those in Build, where steps 0 to 3 open the leaf by 0, 34, 68 and
    /// 102 degrees.
    /// </summary>
    public static Painting[] Opening { get; } = [.. Enumerable.Range(0, 4).Select(step => View.Part($"tower-door-{step}"))];

    private const string Arch = "M-50 0L-50 -140C-50 -196 50 -196 50 -140L50 0Z";

    public static Sculpture Frame { get; } = new(c =>
    {
        c.Cut(StoreClay.Wall.Lit(0.1f), "M-70 0L-70 -146C-70 -226 70 -226 70 -146L70 0Z", 34, 3);
        // The cut comes after the wall it goes through, and its depth of 60 exceeds the wall's 34.
        // Leaf uses the same Arch, so the door fits the hole.
        c.Cut(StoreClay.Hole, Arch, 60, 1, cut: true);
        c.Block(new(new(150, 224, 140), Grain.None) { Glow = 0.3f }, new(0, -90, -15), new(102, 190, 2), 0.4f);
        for (var i = 0; i < 16; i++)
            c.Leaf(CourtClay.Leaf.Lit(i % 4 * 0.09f - 0.1f), new(i * 37 % 92 - 46, i < 9 ? 0 : -176 + i * 7 % 20, -8 + i % 3 * 2), 34 + i % 4 * 12, 0, 0, i < 9 ? i * 31 % 70 - 35 : 180 + i * 31 % 70 - 35);
        for (var i = 0; i < 3; i++)
            c.Bend(CourtClay.Reed, 1.4f, 1.2f, 0, new(i * 22 - 20, -190, -8), new(i * 22 - 26, -120, -7), new(i * 22 - 18, -60 - i * 12, -8));
        for (var i = 0; i < 7; i++)
            using (c.At(0, -122, 18, roll: i * 30 - 90))
                c.Block(i % 2 == 0 ? CourtClay.Yellow : StoreClay.Wall.Lit(-0.16f), new(0, -66, 0), new(24, 12, 4), 1.4f);
    });

    /// <param name="open">In degrees.</param>
    public static Sculpture Leaf(float open) => new(c =>
    {
        // Moving to x = -49, turning, then moving back by 49 makes the leaf swing on its left
        // edge, although Arch is drawn about 0.
        using var hinge = c.At(-49, 0, 10, -open);
        using var middle = c.At(49, 0, 0);
        var oak = Material.Oak.Lit(0.04f);
        c.Cut(oak, Arch, 6, 1.2f);
        for (var i = -2; i <= 2; i++)
            c.Rod(oak.Lit(-0.3f), 0.7f, 0.7f, 0, new(i * 17, -2, 3), new(i * 17, -166 + i * i * 5, 3));
        foreach (var y in new[] { -26f, -136 })
            c.Block(Material.Iron.Lit(0.2f), new(-8, y, 3.6f), new(78, 8, 2.6f), 1);
        c.Block(Material.Brass, new(0, -84, 4), new(44, 34, 3), 1.6f);
        using (c.At(0, -84, 5.8f, scale: 0.16f))
            c.Cut(Material.Brass.Lit(0.24f), Engraving.SwallowOutline, 12, 2);
        c.Ring(Material.Iron.Lit(0.3f), new(38, -80, 6), 5, 1.3f);
    });

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Put(Frame, 0, Step, -20, scale: 1.1f);
        for (var step = 0; step < 4; step++)
            set.Apart($"tower-door-{step}", Leaf(step * 34), 0, Step, -20, scale: 1.1f);
    }
}

/// <summary>How many did Father count? A dot is one, a bar is five, as on the turtles.</summary>
public sealed class StoresKeypad() : Keypad("8461", LevelManager_17.StoresKeypadSolved, hint: 83)
{
    private static readonly string[] Signs = ["bean", "cob", "cocoa", "bee"];

    /// <summary>
    /// Read with the same index as Signs, so a new sign needs a colour too.
    /// </summary>
    private static readonly Material[] Colours = [Makings.Glaze(new(176, 62, 52)), Makings.Glaze(new(222, 150, 30)), Makings.Glaze(new(124, 70, 42)), Makings.Dark];

    protected override Painting Plate { get; } = PlateOf("stores-plate", StoreView.Shade, Material.Brass, Signs.Length, Sign, floor: new(236, 220, 180), relief: "feather", body: KeypadBody.Arch);

    /// <summary>
    /// The nine faces are numbered 1 to 9, so a wheel has no zero.
    /// </summary>
    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, 9).Select(face => KeypadPaintings.Face($"shell-number-{face + 1}", face, 9, (p, i, y) => p.ShellNumber(i + 1, KeypadPaintings.Width / 2f, y, 70, new(48, 30, 38))))];

    private static void Sign(Painter p, int wheel, float x, float y) => p.Sculpt(x, y, (c, _) => StoreSigns.Raise(c, Signs[wheel], 8.4f, Colours[wheel]));
}
