/*
 * Wires a first-aid box that is opened by turning the cross on its door, and the cough-drop puzzle
 * that can be reached afterwards. AtWhiteBox lays the closed box, the open one and the puzzle's
 * area over one another in the animal house and switches between them as the door slides away.
 * FirstAidView models the same box from near and yields its paintings, with door, cross, vials,
 * lamp, plasters and note apart, so that they can move or be taken. Progress goes to the level's
 * script through the events of vials, steps and puzzle.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Game.Interface;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private Puzzle drops = null!;

    /// <summary>
    /// A white box with a cross that turns. Dorric is allowed one cough drop a day. Later it stands with the animals, before their gate:
    /// somebody has carried it in who would never say so. Who likes may melt the ice on three of its drops, one for each of them.
    /// </summary>
    private void AtWhiteBox()
    {
        // Corner of the closed box in the animal house. The open one is 37 wider to the left, for
        // its door, and so is placed from the same numbers.
        const int left = 1636, top = 580;
        var far = animalHouse.Part(LandingRoom.BoxOpen, left - 37, top + 3).Says("Pell_L24_Landing_BoxIsOpen").Hidden();
        var sweets = animalHouse.Area("cough drops on ice", left, top, LandingRoom.BoxShut.Width, LandingRoom.BoxShut.Height).Refuses("Pell_L24_OneADay").Hidden();
        var frozen = animalHouse.Part(LandingRoom.BoxShut, left, top);
        var box = ZoomShot(5, animalHouse.Area("first-aid box", left, top, LandingRoom.BoxShut.Width, LandingRoom.BoxShut.Height), FirstAidView.Ground);
        var melt = StepsIn(3, box);
        var inside = box.Group("inside");
        // Hidden as a group before it is filled; the melting step shows the contents all at once.
        inside.Hidden();
        inside.Area(FirstAidView.Stethoscope).Says("Pell_L24_Box_Stethoscope");
        inside.Area(FirstAidView.Teapot).Says("Pell_L24_Box_Teapot");
        Letter(inside.Part(FirstAidView.Note).Says("Pell_L24_Landing_Note").Sounds(HouseSounds.Paper), "Pell_L24_Note_O", by: TextStyles.OldHand.At(42), width: 214, y: 0);
        // ToList matters: the vials are gone through twice below, and a lazy Select would create
        // new collectables each time, whose Taken nobody listens to.
        var vials = FirstAidView.Vials.Select(vial => inside.Collectable(Vial, vial)).ToList();
        foreach (var vial in vials)
            vial.Taken.Calls(script.TakeVials);
        var (lamp, plasters) = (inside.Collectable(Battery, FirstAidView.Lamp), inside.Collectable(Plasters, FirstAidView.Plasters, uses: 2));
        var front = box.Framed("door opens", SKRectI.Create(0, 0, CloseUp.Width, CloseUp.Height));
        var (shut, cross) = (front.Part(FirstAidView.Door).Says("Pell_L24_OneADay"), front.Part(FirstAidView.Cross));
        animalHouse.BehindFromAfar(shut, SKRectI.Create(113, 79, 1076, 707), SKRectI.Create(1687, 622, 136, 104), things: [.. vials.Select(vial => (Thing)vial), lamp, plasters]);
        // Gives the cross its own middle as pivot, without which the quarter turn below would
        // swing it off its disc.
        TurnsAbout(cross, FirstAidView.Cross, FirstAidView.CrossAt);
        // The contents appear first, so that they are already there behind the moving door. Door
        // and cross are separate parts and need the same shift and time to look like one piece.
        melt.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Show(inside).Shift(shut, -1250, 0, 0, 0.9f).Shift(cross, -1250, 0, 0, 0.9f)).Hides(shut, cross, frozen).Shows(inside, far, sweets).Started.Says(Line(18));
        // Both bars of the cross are alike, so after 90 degrees it looks as it did before, and the
        // door can slide off from there.
        StepsIn(42, box).Click(cross).Sounds(HouseSounds.LockOpens).Plays(0.8f, clip => clip.Turn(cross, -90, 0, 0.6f)).Started.Calls(script.WhiteBoxOpens);
        box.Greets("Pell_L24_Landing_Frozen", of: shut);
        script.coughDrops = sweets;
        // Kept in a variable because its Moved event is wired below, beside those of the puzzle's
        // manager.
        var cough = new DropsBoard();
        drops = Puzzle(1, sweets, DropsBoard.Ground, cough).Tips("Pell_L24_Hint_Drops", "Pell_L24_Hint_Drops_2");
        drops.Says(drops.Manager.OnPuzzleOpened, "Pell_L24_Hint_Drops");
        cough.Board.Moved.Calls(script.CoughDropsBegun);
        drops.Manager.OnPuzzleOpened.Calls(script.CoughDropsOpened);
        drops.Solved.Calls(script.BG1_PuzzleCompleted);
    }
}

/// <summary>Three vials like candles, a tin of plasters, and Oriska's three things. Before them a door full of sweets, under ice.</summary>
internal sealed class FirstAidView() : WinterView(1694, 560, centimetre: 12.4f, above: 0, far: 220)
{
    /// <summary>
    /// Must stay first: the paintings below are set in written order and call it.
    /// </summary>
    private static readonly FirstAidView View = new();
    public static Painting Ground { get; } = View.Background("first-aid-near");
    public static Painting Stethoscope { get; } = View.Detail("stethoscope-in-the-box", Finds.Stethoscope);
    public static Painting Teapot { get; } = View.Detail("teapot-in-the-box", Finds.Teapot);
    public static Painting Door { get; } = View.Part("first-aid-door");
    public static Painting Cross { get; } = View.Part("first-aid-cross");
    public static Painting Note { get; } = View.Part("first-aid-note");
    public static Painting Plasters { get; } = View.Part("plasters-in-the-box");
    public static Painting Lamp { get; } = View.Part("lamp-in-the-box");
    /// <summary>
    /// Count and names must agree with the loop in Build that sets the vials apart.
    /// </summary>
    public static IReadOnlyList<Painting> Vials { get; } = [.. Enumerable.Range(0, 3).Select(vial => View.Part($"vial-in-the-box-{vial}"))];

    /// <summary>The middle of the cross, in pixels.</summary>
    public static readonly SKPoint CrossAt = new(1059, 430);

    protected override void Build(Set set)
    {
        var box = LandingClay.Enamel;
        set.Shape(c =>
        {
            // One factor serves two walls, an upright one at 45 and a level one at 32, so the loop
            // closes the frame.
            foreach (var side in AnimalParts.Sides)
            {
                c.NearBlock(box, new(side * 45, 0, -8), new(5, 66, 26), 1.4f);
                c.NearBlock(box, new(0, side * 32, -8), new(94, 5, 26), 1.4f);
            }
            c.NearBlock(box.Lit(-0.24f), new(0, 0, -20), new(90, 62, 2), 0.4f);
            c.NearBlock(box.Lit(-0.1f), new(0, 3, -9), new(86, 1.6f, 20), 0.5f);
            c.Ball(LandingClay.Snow, new(6, -36, -6), new System.Numerics.Vector3(52, 5, 12));
            c.Block(Oak, new(-17, -1, -8), new(34, 6.6f, 8), 1);        // a rack
            // i * 5 % 7 runs through 0, 5, 3, 1, 6, 4, 2 before it repeats, so neighbours differ:
            // the icicles are 3 to 9 long without any chance in it.
            for (var i = 0; i < 11; i++)
                c.Rod(LandingClay.Ice, 1.2f, 0.2f, 0, new(i * 8 - 40, 33, 4), new(i * 8 - 40, 36 + i * 5 % 7, 4));
        });
        // Centres fall at -27.4, -17 and -6.6, evenly about the middle of the rack at -17, which
        // is 34 wide.
        for (var vial = 0; vial < 3; vial++)
            set.Apart($"vial-in-the-box-{vial}", LandingFinds.Vial, vial * 10.4f - 27.4f, -2, -7, vial * 20, scale: 1.5f);
        set.Apart("lamp-in-the-box", DorricsBicycle.Lamp(isLit: true), 31, -4, -9, -10, scale: 0.66f);
        set.Put(Finds.Stethoscope, -26, 29, -10, 10, scale: 1.1f);
        set.Put(Finds.Teapot, 6, 29, -12, -20, scale: 0.86f);
        set.Apart("plasters-in-the-box", LandingFinds.Plasters, 32, 29, -6, -8, scale: 1.24f);
        set.Apart("first-aid-note", new(c =>
        {
            c.Block(Paper.Lit(0.1f), default, new(20, 17, 0.5f), 0.2f);
            c.Bow(Cloth(new(150, 104, 196)), new(0, -8.4f, 0.8f), 3);
        }), 17, -13.6f, -14, roll: -3);
        set.Apart("first-aid-door", new(c =>
        {
            c.NearBlock(box, new(0, 0, 6), new(95, 68, 4), 2);
            // Two heaps of three, left and right. The first of each, 0 and 3, gets 0 as its last
            // argument and so begins afresh instead of running into the heap before.
            foreach (var (i, (x, y, wide, high)) in new[] { (-45f, 33f, 10f, 5.6f), (-34, 34.4f, 11, 4), (-20, 35, 12, 3), (45, 33, 9, 7), (36, 34.6f, 11, 4.4f), (23, 35.2f, 10, 2.6f) }.Index())        // snow, from when it hung outside
                c.Ball(LandingClay.Snow, new(x, y, 8), new System.Numerics.Vector3(wide, high, 2), i is 0 or 3 ? 0 : 3);
            foreach (var side in AnimalParts.Sides)        // a rim
            {
                c.NearBlock(box.Lit(0.06f), new(side * 46.8f, 0, 8.4f), new(1.8f, 67, 3), 0.8f);
                c.NearBlock(box.Lit(0.06f), new(0, side * 32.6f, 8.4f), new(94, 2.4f, 3), 0.8f);
            }
            // From -40 to 16, over the tray and clear of the cross at 33; lengths go from 2.4 to
            // 5.7 by the same trick as inside.
            for (var i = 0; i < 9; i++)        // it still drips
                c.Rod(LandingClay.Ice, 1.1f, 0.2f, 0, new(i * 7 - 40, -30, 10.4f), new(i * 7 - 40, -27.6f + i * 5 % 7 * 0.55f, 10.4f));
            c.NearBlock(box.Lit(-0.3f), new(-13, 0, 7.6f), new(66, 49, 2), 1);
            using (c.At(-13, 0, 9.4f, scale: 0.6f))
                c.Put(CoughDrops.Tray);
            // Tipped by 90 degrees, the turned disc faces the viewer. Its radius of 12 leaves room
            // for the cross, whose corners reach about 10 from the middle, at any angle.
            using (c.At(33, 0, 7.6f, nod: 90))
                c.Turned(LandingClay.Help, "M0 0L12 0L12 -1.4L0 -1.4Z", 0.5f);
        }), 0, 0, 0);
        // Stands at 33 like the disc on the door, and apart from it, so that it can turn while the
        // disc stays.
        set.Apart("first-aid-cross", new(c => LandingClay.CrossOn(c, new(0, 0, 1), 19)), 33, 0, 9.6f);
    }
}
