/*
 * Sets up the red box: three clues about what animals like, the box itself, and the lock of dishes
 * that gives up the flare gun. Opening a clue reports to the script; the solved lock triggers an
 * automatic step that takes the lid away. AtRedBox also creates the daylight group and gives each
 * thing that can still hang in the room a second picture in it. LikesLock takes its looks and
 * places from RedBoxNear, whose PixelOf turns measures on the lid into pixels, so lock and
 * painting stay aligned.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_25;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level25.UpstairsFinds;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>
    /// Assigned when AtRedBox builds the riddle. Until then it is null, in spite of its type.
    /// </summary>
    private Solving likes = null!;

    /// <summary>"In case of help", locked by a man who never asks. It opens for whoever has asked three animals what they like.</summary>
    private void AtRedBox()
    {
        ZoomShot(28, control.Area("card on the wall", Level25.ControlRoom.CardAt), OctopusCardNear.Ground).Greets("Pell_L25_Shake").Opened.Calls(script.OctopusLikes);
        ZoomShot(29, control.Area("drawer with folders", Level25.ControlRoom.DrawerAt), BirdFolder.Ground).Greets("Pell_L25_Whistle").Opened.Calls(script.BirdLikes);
        control.Area("second drawer", Level25.ControlRoom.TakenAt).Says("Pell_L25_Taken").Sounds(HouseSounds.LockNotch);
        control.Area("third drawer", Level25.ControlRoom.GivenAt).Says("Pell_L25_Given").Sounds(HouseSounds.LockNotch);
        var notes = control.Collectable(Notes, Level25.ControlRoom.Notes);
        // The third clue is inside the notes, so they have to be picked up before the gorilla's
        // likes can be read.
        var panel = InnerPanel(4, Notes, NightWatch.Ground);
        panel.Opened.Calls(script.GorillaLikes);
        panel.Opened.Says("Pell_L25_NightWatch");

        var hangs = control.Collectable(RedBox, Level25.ControlRoom.RedBox);
        hangs.Taken.Says(Line(40));
        var cake = control.Collectable(Cake, Level25.ControlRoom.Cake);
        cake.Taken.Says(Line(39));
        // Created before the calls to StaysByDay, which put their groups into it. It stays hidden
        // until the lever on the desk is pulled.
        byDay = control.Group("by day").Hidden();
        byDay.Part(Level25.ControlRoom.Day);
        var notesByDay = StaysByDay(notes, Level25.ControlRoom.NotesByDay);
        StaysByDay(hangs, Level25.ControlRoom.RedBoxByDay);
        StaysByDay(cake, Level25.ControlRoom.CakeByDay);

        var box = Container(9, RedBox, RedBoxNear.Ground);
        // Hidden at first, so that it can't be taken before the lid is off.
        var gun = Empties(RedBox, box.Collectable(EmptyGun, RedBoxNear.Gun).Hidden());
        // The lid that moves away is one painting with the dishes already on it, so a single shift
        // carries them all.
        var front = box.Framed("lid of the red box", SKRectI.Create(CloseUp.Width, CloseUp.Height)).Part(RedBoxNear.Solved);
        var dishes = new LikesLock();
        likes = Riddle(5, box, dishes, tips: 8).Recalls("Pell_L25_NoLikes");
        dishes.Board.KeyLockButtonPress = "Pell_L25_WrongLikes";
        dishes.Board.OnCompleted.Calls(script.NumSolvingBg_4Completed);
        script.Bg_4NumSolving = dishes.Board;
        // Runs without a click. The gun is shown before the lid starts to move at 0.3, so it
        // already lies there as it is uncovered. Both pictures of the notes go as well, by night
        // and by day, in case nobody ever took them.
        StepsIn(42, box).Automatic().Sounds(HouseSounds.DrawerOpen).Plays(1.3f, clip => clip.Show(gun).Shift(front, 0, -900, 0.3f, 1.2f, Ease.InQuad)).Hides(likes, front, notes, notesByDay).Shows(gun);
    }

    private Place byDay = null!;

    /// <summary>What nobody has taken yet stands in the sun, too.</summary>
    private Place StaysByDay(Collectable thing, Painting look)
    {
        // A group within byDay is seen only when neither is hidden. So a thing taken at night has
        // its daylight picture hidden at once and is missing when the sun comes in.
        var place = byDay.Group($"{look.Name} is still there");
        place.Part(look);
        thing.Hides(place);
        return place;
    }
}

/// <summary>Three animals on a lid, and below each a dish. The lifebelt opens it, if everybody has what he likes.</summary>
public sealed class LikesLock() : ShapedLock("214", LevelManager_25.LikesLockSolved, hint: 105)
{
    protected override SoundRecipe Turns => HouseSounds.GlassClink;

    protected override Painting Plate => RedBoxNear.Lid;

    protected override (Painting Look, SKPoint Place) Latch => (RedBoxNear.Belt, RedBoxNear.PixelOf(0, LifebeltY));

    /// <summary>
    /// Each part of the lock can show the same six dishes; only PlaceOf tells the parts apart.
    /// </summary>
    protected override IReadOnlyList<Painting> SidesOf(int part) => RedBoxNear.Dishes;

    /// <summary>
    /// Counted from 0, so the middle part 1 lands on 0 and its neighbours one distance to the left
    /// and right.
    /// </summary>
    protected override SKPoint PlaceOf(int part) => RedBoxNear.PixelOf((part - 1) * BetweenDishes, DishY);

    /// <summary>
    /// Measured from the middle of a dish. A dish painting reaches 130 pixels from there, so at 142
    /// the arrows have their middles outside it.
    /// </summary>
    protected override (SKPoint Back, SKPoint On) ArrowsOf(int part) => (new(-48, 142), new(48, 142));

    protected override void Arrange()
    {
        base.Arrange();
        Board.NumberOfClues = [true, true, true];       // who has met the three needs no card
    }
}

/// <summary>The lid fills the view, as it hung on the wall. Behind it lies what calls for help.</summary>
internal sealed class RedBoxNear() : SmallSet(ControlNear.Light, Size, above: 0, far: 420)
{
    /// <summary>
    /// Size is the pixels for one unit of the set and goes both to the base class and into PixelOf.
    /// With two different values the dishes would no longer sit on the lid.
    /// </summary>
    private const float Size = 26, Foot = 15;

    private const int Reach = 130;

    private static readonly RedBoxNear View = new();
    public static Painting Ground { get; } = View.Background("red-box-open");
    public static Painting Gun { get; } = View.Part("flare-gun-in-its-bed");
    public static Painting Lid { get; } = View.Part("lid-as-it-hung");
    public static Painting Solved { get; } = View.Part("lid-with-what-they-like");
    public static Painting Belt { get; } = View.Part("lifebelt-on-the-lid", Around(PixelOf(0, LifebeltY), 110));
    /// <summary>
    /// All six are cut out around the middle column, where Build puts them, one picture each. The
    /// lock then sets them down in whichever column it needs.
    /// </summary>
    public static Painting[] Dishes { get; } = [.. Enumerable.Range(0, 6).Select(like => View.Part($"dish-{like}", Around(PixelOf(0, DishY), Reach)))];

    /// <summary>
    /// Heights are measured from the foot of the lid, upwards negative. With Foot at 15, the point
    /// (0, -15) is the middle of the close-up, and (1, -15) lies 26 pixels to its right.
    /// </summary>
    public static SKPoint PixelOf(float x, float y) => new(CloseUp.Width / 2f + x * Size, CloseUp.Height / 2f + (Foot + y) * Size);

    private static SKRectI Around(SKPoint middle, int reach) => SKRectI.Create((int)middle.X - reach, (int)middle.Y - reach, reach * 2, reach * 2);

    protected override void Behind(Painter p) => p.BlurredAround(ControlRoom.Ground, 430, 460);

    protected override void Build(Set set)
    {
        set.Reach = 5;
        set.Shape(c =>
        {
            Material tin = Makings.Glaze(new(206, 54, 46)), felt = new(new(62, 84, 132), Grain.Cloth, 1.3f);
            c.Block(tin, new(0, 0, -5), new(34, 30, 10), 1.6f);
            // Cuts the hollow out of the block above. That block goes from -10 to 0 and the cut
            // begins at -6, which leaves a back 4 thick and walls of 1.3. The felt then fills -6
            // to -4.
            c.Block(tin, new(0, 0, -1), new(31.4f, 27.4f, 10), 1, cut: true);
            c.Block(felt, new(0, 0, -5), new(31.4f, 27.4f, 2), 0.8f);
            for (var i = 0; i < 8; i++)
                c.Rod(felt.Lit(0.1f), 0.2f, 0.2f, 0, new(i * 4 - 14, -13, -4), new(i * 4 - 14, 13, -4));
        });
        set.Put(Finds.Megaphone, 10, 12, -2.6f, 0, 0, 10, 0.3f);
        set.Apart("flare-gun-in-its-bed", FlareGun(isLoaded: false), 1, 2.6f, -1.8f, 0, 0, -10, 0.88f);
        // The three numbers are painted in and not read from LevelManager_25.LikesLockSolved, so a
        // new answer for the lock has to be carried over here by hand.
        set.Apart("lid-with-what-they-like", new(c => RedLid(c, 2, 1, 4)), 0, Foot, 0);
        set.Apart("lid-as-it-hung", new(c => RedLid(c, 0, 0, 0)), 0, Foot, 0.1f);
        for (var like = 0; like < 6; like++)
        {
            // The builder captures a variable, not a value, and a for loop has just one. Without
            // this copy, builders that run after the loop would all see 6.
            var one = like;
            set.Apart($"dish-{like}", new(c => DishWith(c, one)), 0, Foot + DishY, 2.6f);
        }
        set.Apart("lifebelt-on-the-lid", new(c => Lifebelt(c, default, 2.6f, 0.72f)), 0, Foot + LifebeltY, 2.6f);
    }
}

/// <summary>A card for guests, and a towel, for he is wet.</summary>
internal sealed class OctopusCardNear() : ControlNear(274, 400, centimetre: 10, above: 0, far: 320)
{
    public static Painting Ground { get; } = new OctopusCardNear().Background("octopus-card-near");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        set.Shape(c =>
        {
            // Boards 51.4 wide at steps of 52, which leaves a dark gap of 0.6 between them.
            for (var i = 0; i < 3; i++)
                c.Block(ControlClay.Ink.Lit(i % 2 * 0.05f + 0.1f), new(i * 52 - 40, 0, -7), new(51.4f, 110, 12), 1.6f);
            foreach (var y in new[] { -32f, 34 })
                foreach (var x in new[] { -60f, -18, 36 })
                    c.Ball(Makings.Brass, new(x, y, -0.6f), 1.6f);
            Material towel = new(new(240, 224, 196), Grain.Cloth, 1.5f);
            c.Bend(Makings.Brass, 0.9f, 0.9f, 0, new(46, -25, -1), new(46, -25, 4), new(46, -29, 5));
            // Six folds start 0.9 apart at the hook and end 3.8 apart, so the towel fans out. The
            // first has no join, the others melt into their neighbour.
            for (var i = 0; i < 6; i++)
                c.Rod(towel.Lit(i % 2 * 0.05f - 0.05f), 2, 2.7f, i == 0 ? 0 : 2, new(46 + (i - 2.5f) * 0.9f, -24, 3), new(46 + (i - 2.5f) * 3.4f, -8, 3 + i % 2), new(46 + (i - 2.5f) * 3.8f, 22, 2.6f));
            for (var stripe = 0; stripe < 3; stripe++)
                c.Block(Makings.Cloth(new(190, 84, 62)), new(46, 13 + stripe * 3, 4.4f), new(23, 1.3f, 3), 0.5f);
        });
        set.Put(ControlClay.OctopusCard, -12, -3, 0, roll: -2);
    }
}

/// <summary>A folder for each guest. In the uppermost somebody has written down what he sings.</summary>
internal sealed class BirdFolder() : ControlNear(250, 780, centimetre: 12.4f, above: 58, far: 190)
{
    public static Painting Ground { get; } = new BirdFolder().Background("folder-of-a-bird");

    protected override void Build(Set set)
    {
        const float bottom = 15;
        set.Reach = 12;
        set.Box(ControlClay.Velvet.Lit(0.06f) with { Grain = Grain.Metal }, 0, bottom, -4, wide: 78, deep: 48, high: 20, lining: ControlClay.Ink);
        set.Shape(c =>
        {
            // Each folder stands 2.2 further forward than the last and is shifted by -2, 0 or 2 in
            // turn, so that the edges behind stay visible.
            foreach (var (i, colour) in new SKColor[] { new(236, 196, 128), new(126, 176, 190), new(232, 122, 96), new(168, 186, 130), new(236, 196, 128), new(186, 150, 190) }.Index())
                c.Block(new(colour, Grain.Paper, 1, 0.5f), new(i % 3 * 2 - 2, bottom - 9, -25 + i * 2.2f), new(70, 19, 1), 0.4f);
            // One is open on top of the others.
            using var folder = c.At(0, bottom - 16, 3, 0, -74);
            c.Block(new(new(240, 140, 104), Grain.Paper, 1, 0.5f), default, new(72, 33, 0.8f), 0.4f);
            foreach (var side in AnimalParts.Sides)
                using (c.At(side * 17.4f, 0, 0.7f, roll: side * 1.6f))
                    c.Block(UpstairsFinds.Sheet, default, new(32, 29, 0.5f), 0.2f);
            using (c.At(-17.4f, 1, 1, scale: 10))
                UpstairsFinds.CoralPortrait(c);
            Material ink = Makings.Glaze(new(62, 44, 72));
            for (var line = 0; line < 5; line++)
                c.Rod(ink, 0.16f, 0.16f, 0, new(3.4f, 6 - line * 3.2f, 1.1f), new(31.4f, 6 - line * 3.2f, 1.1f));
            // The numbers are steps on the staff, and a step of 1.6 is half the distance between
            // two lines. Height 1 gives 6, the lowest line; 5 gives -0.4, the middle line; 4 and 6
            // fall between lines.
            foreach (var (i, height) in new[] { 1, 4, 5, 6 }.Index())
            {
                var at = new Vector3(8 + i * 6.4f, 7.6f - height * 1.6f, 1.3f);
                c.Ball(ink, at, new Vector3(1.7f, 1.3f, 0.5f));
                c.Rod(ink, 0.26f, 0.26f, 0, at + new Vector3(1.5f, 0, 0), at + new Vector3(1.5f, -8, 0));
            }
        });
    }
}

/// <summary>Eleven nights, drawn by somebody who had nothing else to do. There was always a lamp, and he always sat next to it.</summary>
internal sealed class NightWatch() : ControlNear(540, 640, centimetre: 15.4f, above: 0, far: 320)
{
    public static Painting Ground { get; } = new NightWatch().Background("eleven-nights");

    protected override void Build(Set set)
    {
        set.Reach = 8;
        set.Shape(c =>
        {
            for (var i = 0; i < 4; i++)
                c.NearBlock(ControlClay.Wood.Lit(i % 2 * 0.05f - 0.05f), new(0, i * 15 - 22.5f, -4), new(90, 14.8f, 4), 0.6f);
            c.Block(Makings.Oak, new(0, 0, -1), new(62, 50, 1.4f), 0.8f);
            using (c.At(0, 0, 0, roll: 0.8f))
                c.Block(UpstairsFinds.Sheet.Lit(-0.06f), new(0, 1, 0), new(58, 46, 0.5f), 0.2f);
            c.Block(UpstairsFinds.Sheet, new(0, 1, 0.3f), new(57, 45, 0.5f), 0.2f);
            c.Block(Makings.Steel, new(0, -23.4f, 1.4f), new(18, 4, 2.4f), 1);
            Material ink = Makings.Glaze(new(70, 56, 76)), light = Makings.Glaze(new(240, 160, 40));
            for (var night = 0; night < 11; night++)
            {
                // Four nights to a row: night 10 is in column 2 of row 2, at 6.8 and 14.8. The
                // remainder tilts each cell by -3 to 3, so the drawings look done by hand but
                // don't change between builds.
                using var cell = c.At(night % 4 * 13.6f - 20.4f, night / 4 * 13.4f - 12, 0.7f, roll: night * 5 % 7 - 3);
                c.Ball(new(new(255, 226, 140), Grain.Paper), new(3.4f, 0.6f, -0.1f), new Vector3(4, 4.6f, 0.2f));
                c.Sign(ink, "gorilla", new(-2.4f, 0, 0), 7.4f, 0.3f);
                c.Sign(light, "old-lantern", new(3.6f, 0.6f, 0), 5.6f, 0.35f);
                c.Rod(ink, 0.14f, 0.14f, 0, new(-5.6f, 4.6f, 0), new(5.6f, 4.9f, 0));
            }
            // Eleven nights leave the twelfth cell empty, and the heart sits exactly there: 3 *
            // 13.6 - 20.4 across and 2 * 13.4 - 12 down.
            c.Heart(Makings.Glaze(new(206, 66, 66)), new(20.4f, 14.8f, 0.7f), 3.4f);
        });
        set.Put(Finds.Cap, 36, 20, 2, -20, 0, 0, 0.8f);
    }
}
